// The bare skin and the muscles of monsters: limbs built around a bone, domes of muscle, invisible seams between limbs.
import { type Colour, css, darker, lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import {
  type CurvePoint,
  line_through,
  type Point,
  type Points,
  type Polygon,
  read_points,
  tube,
} from '../../tools/shapes.ts';
import { fill, type Pen, SUNK, stroke } from '../../tools/strokes.ts';

/** A point on the bone, then how far the flesh stands out in front of it (or above it) and behind it (or below it). */
export type BonePoint = readonly [x: number, y: number, before: number, behind: number];

/**
 * Makes a smooth line of the bone, and finds points beside it: `across` is the distance from the bone, positive in
 * front of it; `along` moves the point further along the bone.
 */
export function bone_line(points: Points<BonePoint>) {
  const bone = read_points(points);
  const middle = line_through(
    bone.map(([x, y]): CurvePoint => [x, y]),
    10,
  );
  const [before, behind] = ([2, 3] as const).map((side) =>
    line_through(
      bone.map((point, index): CurvePoint => [index * 30, point[side]]),
      10,
    ).map(([, width]) => width),
  );
  const last = middle.length - 1;
  const at = (index: number, across: number, along = 0): Point => {
    const [ax, ay] = middle[Math.max(0, index - 1)];
    const [bx, by] = middle[Math.min(last, index + 1)];
    const length = Math.hypot(bx - ax, by - ay) || 1;
    const [dx, dy] = [(bx - ax) / length, (by - ay) / length];
    return [middle[index][0] + dy * across + dx * along, middle[index][1] - dx * across + dy * along];
  };
  /** Returns a line along the limb at a share of its width: 1 is the front edge, -1 the back edge. */
  const beside = (share: number): Point[] =>
    middle.map((_, index) => at(index, share * (share > 0 ? before[index] : behind[index])));
  return { before, behind, last, at, beside };
}

/**
 * Returns the outline of a limb around its bone. A calf is thick behind and flat in front; a tube would make a sausage
 * of it.
 */
export function flesh_limb(points: Points<BonePoint>): Point[] {
  const { before, behind, last, at, beside } = bone_line(points);
  const cap = (index: number, way: number) =>
    Array.from({ length: 13 }, (_, step): Point => {
      const angle = (Math.PI * (step + 1)) / 14;
      const across = Math.cos(angle) * way;
      const reach = (before[index] + behind[index]) * 0.46 * way;
      return at(index, across * (across > 0 ? before[index] : behind[index]), Math.sin(angle) * reach);
    });
  return [...beside(1), ...cap(last, 1), ...beside(-1).reverse(), ...cap(0, -1)];
}

/**
 * Returns the style of a limb that continues in its neighbour: no outline between them, hardly any shadow, and the
 * light runs from one into the other.
 */
export const joined = (neighbour: Polygon, x: number, y: number, radius: number): Partial<PieceStyle> => ({
  runs_into: [neighbour],
  open_at: [[x, y, radius]],
  shadow: 0.12,
});

export interface FleshStyle extends Partial<PieceStyle> {
  colour: Colour;
  /** Muscles, each a spine with widths that are small at both ends: `'0,0,2 10,4,12 20,6,2'`. */
  muscles?: readonly string[];
  /** How far the muscles stand out: 0 to 1. */
  brawn?: number;
  /** Lines between the muscles and how wide they are. */
  furrows?: readonly (readonly [line: string, width: number])[];
}

/**
 * Draws a dome over a spine with widths. Where two domes meet, a sharp valley remains, and that separates the muscles.
 */
function dome(pen: Pen, muscle: string, strength: number) {
  const spine = read_points<readonly [number, number, number]>(muscle);
  const middle = spine[Math.floor(spine.length / 2)];
  pen.save();
  pen.globalCompositeOperation = 'lighten';
  for (let step = 0; step < 12; step++) {
    const share = 1 - step / 12;
    const height = Math.sqrt(1 - share * share);
    const grey = Math.round(128 + 120 * strength * height);
    const long = 0.45 + 0.55 * share;
    const shrunk = spine.map(
      ([x, y, width]) =>
        [middle[0] + (x - middle[0]) * long, middle[1] + (y - middle[1]) * long, width * share] as const,
    );
    fill(pen, tube(shrunk, 8), `#${grey.toString(16).repeat(3)}`);
  }
  pen.restore();
}

/** Paints bare skin over muscles: each muscle is a dome with a warm top, and dark lines separate them. */
export function flesh(
  layer: Layer,
  shape: Polygon,
  { muscles = [], furrows = [], brawn = 0.7, relief, paint, ...style }: FleshStyle,
) {
  paint_piece(layer, shape, {
    material: 'skin',
    roundness: 10,
    relief_height: 8,
    relief_blur: 0.7,
    gloss: 0.35,
    rim: 0.5,
    outline: 1.3,
    outline_colour: '#260a14',
    ...style,
    relief: (pen) => {
      for (const muscle of muscles) dome(pen, muscle, brawn);
      for (const [line, width] of furrows) stroke(pen, line, width, SUNK, 0.8);
      relief?.(pen);
    },
    paint: (pen) => {
      if (muscles.length) pen.fillStyle = css(darker(style.colour, 0.4, '#5a0c24'), 0.35);
      if (muscles.length) pen.fillRect(-999, -999, 1998, 1998);
      for (const muscle of muscles) {
        const spine = read_points<readonly [number, number, number]>(muscle);
        const slimmer = (share: number) => spine.map(([x, y, width]) => [x, y, width * share] as const);
        fill(pen, tube(slimmer(0.92), 8), style.colour, 0.5);
        fill(pen, tube(slimmer(0.7), 8), style.colour, 0.6);
        fill(pen, tube(slimmer(0.36), 8), lighter(style.colour, 0.22, '#ffa860'), 0.35);
      }
      for (const [line, width] of furrows) stroke(pen, line, width * 0.9, darker(style.colour, 0.6), 0.55);
      paint?.(pen);
    },
  });
}
