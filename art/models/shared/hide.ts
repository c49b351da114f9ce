// The hide of beasts: muscles under short hair, long locks, shaggy fur, hooves.
import { type Colour, css, darker, lighter, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import {
  line_through,
  outline,
  type Point,
  type Points,
  read_points,
  type SpinePoint,
  tube,
} from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke, trace } from '../../tools/strokes.ts';

export type Box = readonly [left: number, top: number, right: number, bottom: number];

/** Draws short strokes of hair along the muscles. `flow` returns the direction of the hair at a point, in radians. */
export function short_hair(
  pen: Pen,
  [left, top, right, bottom]: Box,
  flow: (x: number, y: number) => number,
  colours: readonly Colour[],
  { count = 300, length = 6, width = 0.55, opacity = 0.3, seed = 4 } = {},
) {
  const random = seeded_random(seed);
  for (let hair = 0; hair < count; hair++) {
    const x = left + random() * (right - left);
    const y = top + random() * (bottom - top);
    const angle = flow(x, y) + (random() - 0.5) * 0.35;
    const long = length * (0.6 + 0.8 * random());
    const [across, down] = [Math.cos(angle) * long, Math.sin(angle) * long];
    const line: Point[] = [
      [x, y],
      [x + across * 0.5 - down * 0.06, y + down * 0.5 + across * 0.06],
      [x + across, y + down],
    ];
    stroke(pen, line, width * (0.6 + 0.8 * random()), colours[hair % colours.length], opacity);
  }
}

/** Draws a colour that grows from nothing at one point to full strength at another. */
export function blend(pen: Pen, from: Point, to: Point, colour: Colour, opacity: number) {
  const gradient = pen.createLinearGradient(...from, ...to);
  gradient.addColorStop(0, css(colour, 0));
  gradient.addColorStop(1, css(colour, opacity));
  pen.fillStyle = gradient;
  pen.fillRect(-999, -999, 1998, 1998);
}

/** A soft ridge in the relief, given as `[points, width, strength]`. With a strength below 0 it is a valley. */
export type Muscle = readonly [points: Points<Point>, width: number, strength: number];

export function muscles(pen: Pen, list: readonly Muscle[]) {
  for (const [points, width, strength] of list) {
    const colour = strength > 0 ? RAISED : SUNK;
    for (const share of [1, 0.6, 0.3]) {
      stroke(pen, points, width * share, colour, Math.abs(strength) * 0.4);
    }
  }
}

interface LockStyle {
  line?: number;
  strands?: number;
  shadow?: number;
  /** Shares of the width from root to tip. */
  taper?: readonly number[];
  /** The colour that the lock grows out of. */
  roots?: Colour;
}

/** Paints a long lock of a tail, a mane or the hair around a hoof, from root to tip. */
export function long_lock(
  layer: Layer,
  points: Points<Point>,
  width: number,
  colour: Colour,
  { line = 0.8, strands = 5, shadow = 0.3, taper = [0.45, 1, 0.8, 0.06], roots }: LockStyle = {},
) {
  const spine = read_points(points);
  const width_at = (index: number) => {
    const along = (index / (spine.length - 1)) * (taper.length - 1);
    const from = Math.min(taper.length - 2, Math.floor(along));
    return width * (taper[from] + (taper[from + 1] - taper[from]) * (along - from));
  };
  const beside = (side: number) => {
    const smooth = line_through(spine, 4);
    return smooth.map(([x, y], index): Point => {
      const [ax, ay] = smooth[Math.max(0, index - 1)];
      const [bx, by] = smooth[Math.min(smooth.length - 1, index + 1)];
      const far = Math.hypot(bx - ax, by - ay) || 1;
      const reach = (side * width_at((index / (smooth.length - 1)) * (spine.length - 1))) / 2;
      return [x + ((by - ay) / far) * reach, y - ((bx - ax) / far) * reach];
    });
  };
  const sides = Array.from({ length: strands }, (_, index) => ((index + 0.5) / strands - 0.5) * 1.7);
  paint_piece(
    layer,
    tube(
      spine.map(([x, y], index) => [x, y, width_at(index)] as const),
      8,
    ),
    {
      material: 'hair',
      colour,
      roundness: width * 0.5,
      outline: line,
      outline_colour: darker(colour, 0.75),
      shadow,
      shadow_blur: 1,
      relief_height: width * 0.22,
      relief_blur: 0.12,
      relief: (pen) => {
        for (const [index, side] of sides.entries())
          stroke(pen, beside(side), width * 0.16, index % 2 ? RAISED : SUNK, 0.8);
      },
      paint: (pen) => {
        for (const [index, side] of sides.entries())
          stroke(
            pen,
            beside(side),
            width * 0.12,
            index % 2 ? lighter(colour, 0.28, '#e8a868') : darker(colour, 0.45),
            0.6,
          );
        const [root, next] = spine;
        if (roots)
          blend(pen, [(root[0] + next[0]) / 2, (root[1] + next[1]) / 2], [root[0], root[1]], roots, 0.95);
      },
    },
  );
}

interface HoofStyle {
  colour?: Colour;
  shoe?: Colour;
}

/** Paints a hoof that points to the right: the fetlock at the origin, the ground at y 13. */
export function hoof(layer: Layer, { colour = '#5a4d4c', shoe }: HoofStyle = {}) {
  const wall = '-6,1 0,-1 6,1 8.4,5 11.4,12.4,1 -7.4,12.4,1 -8.2,8';
  paint_piece(layer, outline(wall), {
    material: 'bone',
    colour,
    roundness: 5,
    outline: 1.1,
    gloss: 0.35,
    relief_height: 1.6,
    relief_blur: 0.2,
    lip: { width: 0.8, opacity: 0.35, colour: '#ffe0c0' },
    paint: (pen) => {
      blend(pen, [0, 7], [0, 13], darker(colour, 0.6), 0.7);
      for (const y of [4, 6.4, 8.8])
        stroke(pen, `-9,${y + 1} 1,${y + 0.5} 11,${y - 1}`, 0.5, darker(colour, 0.5), 0.5, [0.5, 0.5]);
      stroke(pen, '3,1 7,6 10,12', 2, lighter(colour, 0.4), 0.5, [0.6, 0.4]);
    },
  });
  if (shoe) {
    paint_piece(layer, outline('-8,11.4,1 11.2,11.4,1 12,13,1 -8,13,1'), {
      material: 'metal',
      colour: shoe,
      roundness: 1.4,
      outline: 0.8,
    });
  }
}

/** Paints a piece of hide with its muscles. It has little gloss, or it would shine like a sausage. */
export function hide(
  layer: Layer,
  shape: Points<readonly [number, number, number?]>,
  colour: Colour,
  { ridges = [], ...style }: Partial<PieceStyle> & { ridges?: readonly Muscle[] },
) {
  paint_piece(layer, outline(shape), {
    material: 'hair',
    colour,
    roundness: 8,
    gloss: 0.16,
    relief_height: 4,
    relief_blur: 0.9,
    outline: 1.15,
    outline_colour: darker(mix(colour, '#3a1420', 0.3), 0.7),
    relief: (pen) => muscles(pen, ridges),
    ...style,
  });
}

interface ShaggyRow {
  line: Points<Point>;
  count: number;
  length: number;
  width: number;
  /** Directions of the first and the last lock in radians; 0 is right, pi / 2 down. */
  from: number;
  to: number;
}

interface ShaggyStyle {
  seed?: number;
  /** Width of the outlines. */
  line?: number;
  tips?: Colour;
}

/**
 * Paints shaggy hair in rows, the lowest first. Every tuft fades out at its root, so that it seems to grow out of what
 * lies below.
 */
export function shaggy_fur(
  layer: Layer,
  rows: readonly ShaggyRow[],
  colour: Colour,
  style: ShaggyStyle = {},
) {
  const random = seeded_random(style.seed ?? 3);
  for (const { line, count, length, width, from, to } of rows) {
    const ground = line_through(read_points<Point>(line), 12);
    const order = Array.from({ length: count }, (_, index) => ({ index, rank: random() }));
    order.sort((a, b) => a.rank - b.rank);
    for (const { index } of order) {
      const share = (index + 0.2 + 0.6 * random()) / count;
      const root = ground[Math.min(ground.length - 1, Math.round(share * (ground.length - 1)))];
      const angle = from + (to - from) * share + (random() - 0.5) * 0.4;
      grown_tuft(
        layer,
        root,
        angle,
        length * (0.75 + 0.5 * random()),
        width * (0.8 + 0.5 * random()),
        colour,
        style,
        random,
      );
    }
  }
}

/** Paints a tuft of three pointed strands that hang together. */
function grown_tuft(
  layer: Layer,
  root: Point,
  angle: number,
  length: number,
  width: number,
  colour: Colour,
  { line = 0.4, tips = lighter(colour, 0.45, '#f0b090') }: ShaggyStyle,
  random: () => number,
) {
  const tone = random() > 0.5 ? lighter(colour, random() * 0.16, '#f0b090') : darker(colour, random() * 0.3);
  const bend = (random() - 0.5) * 0.7;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const at = (along: number, side: number): Point => {
    const across = side * width + bend * along * along * length;
    return [root[0] + cos * along * length - sin * across, root[1] + sin * along * length + cos * across];
  };
  const tip = (along: number, side: number) => [...at(along, side), 1] as const;
  const [short, long] = [0.66 + random() * 0.2, 0.7 + random() * 0.2];
  const shape = [
    at(-0.15, -0.1),
    at(0.28, -0.44),
    tip(short, -0.5),
    at(short - 0.12, -0.18),
    tip(1, 0.04),
    at(long - 0.1, 0.2),
    tip(long, 0.52),
    at(0.28, 0.44),
    at(-0.15, 0.1),
  ];
  paint_piece(layer, outline(shape, 6), {
    material: 'fur',
    colour: tone,
    roundness: width * 0.55,
    outline: line,
    outline_colour: darker(colour, 0.78),
    shadow: 0.26,
    shadow_blur: 0.9,
    rim: 0.12,
    fade: { from: at(0.34, 0), to: at(-0.12, 0) },
    relief_height: width * 0.13,
    relief_blur: 0.15,
    relief: (pen) => {
      for (let hair = -3; hair <= 3; hair++) {
        const strand = [
          at(0, hair * 0.1),
          at(0.4, hair * 0.15),
          at(0.9 - 0.07 * Math.abs(hair), hair * 0.14),
        ];
        stroke(pen, strand, width * 0.1, hair % 2 ? SUNK : RAISED, 0.75);
      }
    },
    paint: (pen) => spot(pen, ...at(0.95, 0), length * 0.5, length * 0.5, tips, 0.55),
  });
}

/** Clears a part beyond a line, gradually: it is whole at `from` and gone at `to`. */
export const end_at = (layer: Layer, from: Point, to: Point) =>
  draw_on(layer, (pen) => blend(pen, from, to, '#000000', 1), 'destination-out');

/**
 * Ends a leg bone in a round head: clears what lies beyond the joint in a direction (radians, 0 is right), except for a
 * disc around the joint. Two bones that are cut out of one drawing in this way turn against each other without a gap.
 */
export const round_end = (layer: Layer, joint: Point, direction: number, radius: number) =>
  draw_on(
    layer,
    (pen) => {
      pen.translate(...joint);
      pen.rotate(direction);
      pen.beginPath();
      pen.rect(0, -999, 1998, 1998);
      pen.moveTo(0, -radius);
      pen.arc(0, 0, radius, -Math.PI / 2, Math.PI / 2);
      pen.closePath();
      pen.fillStyle = '#000000';
      pen.fill('evenodd');
    },
    'destination-out',
  );

/**
 * Cuts a bone out of the drawing of a whole leg: only what lies on this tube stays. Its round ends reach under the next
 * bones.
 */
export const cut_bone = (layer: Layer, spine: Points<SpinePoint>) =>
  draw_on(
    layer,
    (pen) => {
      trace(pen, tube(spine));
      pen.rect(-999, -999, 1998, 1998);
      pen.fillStyle = '#000000';
      pen.fill('evenodd');
    },
    'destination-out',
  );
