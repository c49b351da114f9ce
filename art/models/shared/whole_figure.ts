// Pictures that show a whole figure in one pose as a single piece, when it fades away in death, rushes at the enemy or
// comes out of nowhere. Each picture is a little more blurred than the one before.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { type Pose, pose_rig } from '../../rigs/rig.ts';
import { type ExtraPicture, type Figure, parts_in_stance, type StancePart } from '../../tools/figure.ts';
import { type PaintedFigure, paint_figure } from '../../tools/figure_painting.ts';
import { draw_on, painted_area } from '../../tools/painting.ts';

export type FigureBody = Omit<Figure, 'motions'>;

/** Resolution of the painted figure. It is low, because blurred pictures need no fine lines. */
const PIXELS_PER_UNIT = 2;
/** How far a snapshot reaches beyond its room, to find out what doesn't fit into the room. */
const AROUND = 60;
/** How far the figure may reach beyond its room: this much still fits into the edge of the picture. */
const EDGE = 2;
const painted = new WeakMap<FigureBody, PaintedFigure & { stance: StancePart[] }>();

function parts_of(figure: FigureBody) {
  let parts = painted.get(figure);
  if (!parts) {
    const stance = parts_in_stance(figure);
    const view = { room: figure.room, pixels_per_unit: PIXELS_PER_UNIT };
    parts = { stance, ...paint_figure({ ...figure, motions: {} }, stance, view) };
    painted.set(figure, parts);
  }
  return parts;
}

export interface Snapshot {
  pose: Pose;
  /** The room that the pose needs: left, top, right, bottom. */
  room: Figure['room'];
  /** Stacking order, if it isn't that of the facts. */
  order?: readonly number[];
  without?: readonly string[];
}

function take_snapshot(figure: FigureBody, { pose, room, order, without = [] }: Snapshot): Canvas {
  const { stance, layers } = parts_of(figure);
  const { facts, rig } = figure;
  const [left, top, right, bottom] = room;
  const canvas = createCanvas((right - left) * PIXELS_PER_UNIT, (bottom - top) * PIXELS_PER_UNIT);
  const pen = canvas.getContext('2d');
  const { joint } = pose_rig(rig, pose);
  for (const id of (order ?? facts.depths).slice(1).reverse()) {
    const layer = layers.get(id);
    const { joint: joint_name, name } = stance[id];
    if (!layer || !facts.parts[id].visible || without.includes(name)) continue;
    pen.setTransform(PIXELS_PER_UNIT, 0, 0, PIXELS_PER_UNIT, -left * PIXELS_PER_UNIT, -top * PIXELS_PER_UNIT);
    if (joint_name) {
      const { a, b, c, d, tx, ty } = joint(joint_name);
      pen.transform(a, b, c, d, tx, ty);
    }
    const { area, painting } = layer;
    pen.translate(painting.left + area.left / PIXELS_PER_UNIT, painting.top + area.top / PIXELS_PER_UNIT);
    pen.scale(1 / PIXELS_PER_UNIT, 1 / PIXELS_PER_UNIT);
    pen.drawImage(layer.canvas, 0, 0);
  }
  return canvas;
}

/** Warns on which sides the figure reaches out of its room. `seen` is the room of the whole snapshot. */
function report_cuts(
  name: string,
  first: number,
  snapshot: Canvas,
  seen: Figure['room'],
  room: Figure['room'],
) {
  const area = painted_area(snapshot);
  if (!area) return;
  const [left, top] = [seen[0] + area.left / PIXELS_PER_UNIT, seen[1] + area.top / PIXELS_PER_UNIT];
  const beyond = {
    'on the left': room[0] - left,
    'at the top': room[1] - top,
    'on the right': left + area.width / PIXELS_PER_UNIT - room[2],
    'at the bottom': top + area.height / PIXELS_PER_UNIT - room[3],
  };
  for (const [side, pixels] of Object.entries(beyond)) {
    if (pixels > EDGE) console.warn(`${name}, picture ${first}: cuts ${Math.round(pixels)} px ${side}`);
  }
}

/**
 * Averages copies of the picture that lie side by side, spread over `reach` pixels to both sides. Each round doubles
 * their number.
 */
function smear(canvas: Canvas, reach: number, is_across: boolean): Canvas {
  const rounds = Math.min(4, Math.max(1, Math.ceil(Math.log2(reach))));
  let smeared = canvas;
  for (let round = 0; round < rounds; round++) {
    const shift = (reach * 2 ** round) / (2 ** rounds - 1);
    const doubled = createCanvas(canvas.width, canvas.height);
    const pen = doubled.getContext('2d');
    pen.globalCompositeOperation = 'lighter';
    pen.globalAlpha = 0.5;
    for (const side of [-shift, shift]) pen.drawImage(smeared, is_across ? side : 0, is_across ? 0 : side);
    smeared = doubled;
  }
  return smeared;
}

/** Blurs by `across` and `down` pixels to each side, in two passes, so that no single copy can be seen. */
function soften(canvas: Canvas, across: number, down: number): Canvas {
  let soft = canvas;
  for (const share of [0.56, 0.44]) {
    if (across > 0.3) soft = smear(soft, across * share, true);
    if (down > 0.3) soft = smear(soft, down * share, false);
  }
  return soft;
}

export interface Blur {
  /** Pixels by which the figure grows on each side (`across`, `down`), and by which it has moved to the right (`x`). */
  across: number;
  down: number;
  x?: number;
}

/** Returns the numbers of pictures from `first` to `last`, both included. */
export const numbers = (first: number, last: number, step = 1) =>
  Array.from({ length: Math.floor((last - first) / step) + 1 }, (_, index) => first + index * step);

/**
 * Makes pictures that the part `body` shows. `blur` returns how blurred each one is; its share runs from 0 (the first
 * picture) to 1 (the last).
 */
export function whole_figures(
  figure: FigureBody,
  pictures: readonly number[],
  snapshot: Snapshot,
  blur: (share: number) => Blur,
): Record<number, ExtraPicture> {
  const blurs = pictures.map((_, step) => blur(step / (pictures.length - 1)));
  const [left, top, right, bottom] = snapshot.room;
  const room_for = (across: number, down: number) =>
    [left - across, top - down, right + across, bottom + down].map(Math.round) as [
      number,
      number,
      number,
      number,
    ];
  const seen = room_for(
    Math.max(...blurs.map(({ across }) => across)) + AROUND,
    Math.max(...blurs.map(({ down }) => down)) + AROUND,
  );
  let taken: Canvas | undefined;
  return Object.fromEntries(
    blurs.map(({ across, down, x = 0 }, step) => {
      const room = room_for(across + EDGE, down + EDGE);
      const picture: ExtraPicture = {
        shown_by: 'body',
        room: [room[0] + x, room[1], room[2] + x, room[3]],
        draw: (layer) => {
          if (!taken) {
            taken = take_snapshot(figure, { ...snapshot, room: seen });
            report_cuts(figure.name, pictures[0], taken, seen, snapshot.room);
          }
          const soft = soften(taken, across * PIXELS_PER_UNIT, down * PIXELS_PER_UNIT);
          draw_on(layer, (pen) => {
            pen.imageSmoothingQuality = 'high';
            pen.drawImage(soft, seen[0] + x, seen[1], seen[2] - seen[0], seen[3] - seen[1]);
          });
        },
      };
      return [pictures[step], picture];
    }),
  );
}

/**
 * Makes the pictures of a death, in which the last pose of the collapse dissolves. By the last picture the figure has
 * grown by about `across` pixels to each side, and by `down` up and down.
 */
export const fading = (
  figure: FigureBody,
  first: number,
  last: number,
  snapshot: Snapshot,
  across: number,
  down: number,
) =>
  whole_figures(figure, numbers(first, last), snapshot, (share) => ({
    across: 0.4 + across * share ** 1.4,
    down: 0.4 + down * share ** 1.4,
  }));
