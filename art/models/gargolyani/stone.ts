// Carved stone that has stood in the rain for centuries: facets, pits, cracks, and moss.

import { type Colour, darker, mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type Random, seeded_random } from '../../tools/random.ts';
import {
  type CurvePoint,
  line_through,
  outline,
  type Point,
  type Points,
  type Polygon,
  type SpinePoint,
  tube,
} from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

export const STONE = '#a9aab0';

export const DARK = '#6f7183';

/** The skin of the wings is another, darker stone. */
export const SHEET = '#777790';

export const CLAW = '#3c3a4c';

export const HORN = '#b9ad98';

export const MOSS = '#71893a';

export const GLOW = '#7fe6ff';

export const BRONZE = '#bf8238';

/** Breaks corners out of an outline, which makes a skin look like a slab. */
function chipped(polygon: Polygon, count: number, size: number, random: Random): Point[] {
  const points = polygon.map(([x, y]): [number, number] => [x, y]);
  const area = points.reduce((sum, [x, y], index) => {
    const [u, v] = points[(index + 1) % points.length];
    return sum + x * v - u * y;
  }, 0);
  for (let chip = 0; chip < count; chip++) {
    const middle = Math.floor(random() * points.length);
    const [x, y] = points[middle];
    const before = points[(middle - 1 + points.length) % points.length];
    const after = points[(middle + 1) % points.length];
    const length = Math.hypot(after[0] - before[0], after[1] - before[1]) || 1;
    const side = area > 0 ? 1 : -1;
    const depth = size * (0.4 + 0.8 * random());
    points[middle] = [
      x - (side * (after[1] - before[1]) * depth) / length,
      y + (side * (after[0] - before[0]) * depth) / length,
    ];
  }
  return points;
}

interface Carving extends Partial<PieceStyle> {
  chips?: number;
  chip_size?: number;
  /** Cracks as lines through points. */
  cracks?: readonly string[];
  /** Moss that grows on top: x, y, half width, half height. */
  green?: readonly (readonly [number, number, number, number])[];
}

/** A piece of carved stone with flat chisel facets, pits, cracks and broken edges. */
export function carve(layer: Layer, shape: Polygon, wishes: Carving) {
  const { chips = 0, chip_size = 1.6, cracks = [], green = [], relief, paint, ...style } = wishes;
  const random = seeded_random(Math.round(Math.abs(shape[0][0] * 71 + shape[0][1] * 37)) + shape.length);
  const columns = shape.map(([x]) => x);
  const rows = shape.map(([, y]) => y);
  const [left, top] = [Math.min(...columns), Math.min(...rows)];
  const [width, height] = [Math.max(...columns) - left, Math.max(...rows) - top];
  const pit_count = Math.min(34, Math.round((width * height) / 130));
  const anywhere = (): Point => [left + random() * width, top + random() * height];
  const colour = style.colour ?? STONE;
  // The chisel marks stay equally shallow, however high the muscles rise.
  const shallow = 4 / (style.relief_height ?? 4);
  paint_piece(layer, chips ? chipped(shape, chips, chip_size, random) : shape, {
    material: 'stone',
    colour,
    roundness: 8,
    edge_softness: 0.08,
    outline: 1.1,
    grain: 0.08,
    brush: 0.6,
    exposure: 0.08,
    relief_height: 4,
    relief_blur: 0.45,
    lip: { width: 0.9, opacity: 0.4, colour: '#f4ead8' },
    ...style,
    relief: (pen) => {
      for (let facet = 0; facet < pit_count * 0.8; facet++) {
        const [x, y] = anywhere();
        const size = 4 + 9 * random();
        const turn = random() * 6;
        const corner = (angle: number, far: number): Point => [
          x + Math.cos(turn + angle) * size * far,
          y + Math.sin(turn + angle) * size * far,
        ];
        fill(
          pen,
          [corner(0, 1), corner(1.4, 0.8), corner(2.9, 1.1), corner(4.4, 0.7)],
          random() < 0.5 ? RAISED : SUNK,
          0.15 * shallow,
        );
      }
      relief?.(pen);
      for (let pit = 0; pit < pit_count; pit++)
        spot(pen, ...anywhere(), 0.6 + random(), 0.5 + 0.8 * random(), SUNK, 0.5 * shallow);
      for (const crack of cracks) stroke(pen, crack, 1.5, SUNK, 1, [0.8, 0]);
    },
    paint: (pen) => {
      for (let stain = 0; stain < pit_count * 0.3; stain++)
        spot(
          pen,
          ...anywhere(),
          5 + 8 * random(),
          4 + 6 * random(),
          random() < 0.5 ? '#b8a988' : '#5c6684',
          0.22,
        );
      // Rain has washed dark and pale streaks down the stone.
      for (let streak = 0; streak < width / 9; streak++) {
        const [x, y] = anywhere();
        const long = 6 + 14 * random();
        stroke(
          pen,
          [
            [x, y],
            [x + 0.6, y + long * 0.5],
            [x - 0.4, y + long],
          ],
          1 + 1.6 * random(),
          random() < 0.4 ? '#dcd8cc' : '#4c4e68',
          0.3,
        );
      }
      paint?.(pen);
      for (const [x, y, across, down] of green) {
        spot(pen, x, y, across, down, MOSS, 0.75);
        for (let dot = 0; dot < across * 1.6; dot++) {
          const angle = random() * 6.3;
          const far = Math.sqrt(random());
          spot(
            pen,
            x + Math.cos(angle) * across * far,
            y + Math.sin(angle) * down * far,
            1.5,
            1.2,
            random() < 0.5 ? '#b4c85a' : '#4f6a2c',
            0.8,
          );
        }
      }
      for (const crack of cracks) stroke(pen, crack, 1.1, darker(colour, 0.75), 0.85, [0.8, 0]);
    },
  });
}

/** Cushions of moss along a line. */
export function moss(layer: Layer, line: Points<CurvePoint>, count: number, size: number) {
  const path = line_through(line, 12);
  const random = seeded_random(Math.round(Math.abs(path[0][0] * 13 + path[0][1])) + 5);
  const cushions = Math.round(count * 2.2);
  for (let index = 0; index < cushions; index++) {
    const [on_x, on_y] = path[Math.floor(((index + random()) / cushions) * (path.length - 1))];
    const [x, y] = [on_x + (random() - 0.5) * size, on_y + random() * size * 1.1];
    const radius = size * (0.35 + 0.75 * random());
    const bumps = 13;
    const shape = outline(
      Array.from({ length: bumps }, (_, bump): CurvePoint => {
        const angle = (bump / bumps) * Math.PI * 2;
        const far = radius * (0.72 + 0.5 * random());
        return [
          x + Math.cos(angle) * far * 1.3,
          y + Math.sin(angle) * far * (Math.sin(angle) > 0 ? 0.9 : 0.6),
        ];
      }),
      5,
    );
    paint_piece(layer, shape, {
      material: 'fur',
      colour: mix(MOSS, random() < 0.5 ? '#97ad48' : '#4c6630', random() * 0.6),
      roundness: radius * 0.8,
      outline: 0.35,
      shadow: 0.35,
      shadow_blur: 0.7,
      relief_height: 1.6,
      relief: (pen) => {
        for (let dot = 0; dot < radius * 5; dot++)
          spot(
            pen,
            x + (random() - 0.5) * radius * 2.6,
            y + (random() - 0.5) * radius * 1.8,
            0.8,
            0.8,
            random() < 0.5 ? RAISED : SUNK,
            0.8,
          );
      },
    });
  }
}

/** A pointed claw of darker stone. */
export const claw = (layer: Layer, points: Points<SpinePoint>, colour: Colour = CLAW) =>
  paint_piece(layer, tube(points, 8), {
    material: 'stone',
    colour,
    roundness: 2,
    outline: 0.8,
    gloss: 0.4,
    lip: { width: 0.6, opacity: 0.5, colour: '#c9d2e4' },
  });

export const between = (a: Point, b: Point, t: number): Point => [
  a[0] + (b[0] - a[0]) * t,
  a[1] + (b[1] - a[1]) * t,
];

/**
 * The outline of a limb that isn't a tube. `one` and `other` say how far it bulges on each side of its bone, as [along,
 * width]. When the limb hangs down, `one` is the right side.
 */
export function bone(
  from: Point,
  to: Point,
  one: readonly (readonly [number, number])[],
  other: readonly (readonly [number, number])[],
  size = 1,
): Point[] {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const length = Math.hypot(dx, dy);
  const at = (t: number, side: number): CurvePoint => [
    from[0] + dx * t + (dy / length) * side * size,
    from[1] + dy * t - (dx / length) * side * size,
  ];
  return outline(
    [...one.map(([t, width]) => at(t, width)), ...[...other].reverse().map(([t, width]) => at(t, -width))],
    8,
  );
}
