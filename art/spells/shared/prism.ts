// Long bodies with flat faces, and cracks: the shapes into which ice and rock break.
import type { Colour } from '../../tools/colour.ts';
import { type Random, seeded_random } from '../../tools/random.ts';
import type { Point, Polygon } from '../../tools/shapes.ts';
import { fill, type Pen, stroke } from '../../tools/strokes.ts';
import { between } from './light.ts';

export interface PrismStyle {
  seed?: number;
  /** 0 is a clean crystal, .2 a broken rock. */
  rough?: number;
  /** Where the cuts across the body lie along its length: 0 is the foot, 1 the tip. */
  cuts?: readonly number[];
  /** Width at each cut, as a share of the full width. */
  widths?: readonly number[];
  /** Where the edges between the faces run: -1 is the left outline, 1 the right one. */
  edges?: readonly number[];
  /** How far the body bends to one side like a claw, as a share of its length. */
  bend?: number;
  /** Breaks every face in two. The number says how much the halves differ in brightness. */
  broken?: number;
}

export interface Face {
  shape: Polygon;
  /** From -1 (turned away from the light) to 1 (turned towards it). */
  lit: number;
}

/** Builds a long body with flat faces from its foot to its tip. */
export function prism(foot: Point, tip: Point, width: number, style: PrismStyle = {}) {
  const {
    seed = 1,
    rough = 0.05,
    cuts = [0, 0.3, 0.72],
    widths = [0.8, 1, 0.7],
    edges = [-0.35, 0.3],
    bend = 0,
    broken = 0,
  } = style;
  const random = seeded_random(seed * 7919 + 13);
  for (let skip = 0; skip < 5; skip++) random();
  const [along_x, along_y] = [tip[0] - foot[0], tip[1] - foot[1]];
  const length = Math.hypot(along_x, along_y);
  // `across` points to the right of a body that stands upright.
  const across: Point = [-along_y / length, along_x / length];
  const at = (side: number, along: number): Point => {
    const off = side * width * 0.5 + bend * length * 4 * along * (1 - along);
    return [foot[0] + along_x * along + across[0] * off, foot[1] + along_y * along + across[1] * off];
  };
  const wobble = (amount: number) => (random() - 0.5) * 2 * amount;
  const columns = [-1, ...edges, 1];
  const rows = cuts.map((cut, index) =>
    columns.map((column) =>
      at(
        column * widths[index] + wobble(rough * widths[index]),
        cut + (index ? wobble(rough * 0.4 + 0.02) : 0),
      ),
    ),
  );
  const faces: Face[] = [];
  for (let row = 0; row < rows.length; row++) {
    for (let column = 0; column < columns.length - 1; column++) {
      const middle = (columns[column] + columns[column + 1]) / 2;
      const upper = rows[row + 1];
      const shape = upper
        ? [rows[row][column], rows[row][column + 1], upper[column + 1], upper[column]]
        : [rows[row][column], rows[row][column + 1], tip];
      const leaning = upper ? 0 : 0.2;
      const towards = -(across[0] * 0.62 + across[1] * 0.78) * middle * 1.35;
      const lit = towards + leaning + wobble(0.16);
      if (!broken || !upper) {
        faces.push({ shape, lit: between(lit, -1, 1) });
        continue;
      }
      const [a, b, c, d] = shape;
      const halves =
        random() < 0.5
          ? [
              [a, b, c],
              [a, c, d],
            ]
          : [
              [a, b, d],
              [b, c, d],
            ];
      const way = random() < 0.5 ? broken : -broken;
      halves.forEach((half, index) => {
        faces.push({ shape: half, lit: between(lit + (index ? way : -way), -1, 1) });
      });
    }
  }
  const outer = [
    ...rows.map((row) => row[0]),
    tip,
    ...rows.map((row) => row[columns.length - 1]).reverse(),
  ] as const;
  const ridges = edges.map((_, edge) => [...rows.map((row) => row[edge + 1]), tip]);
  return { outer, faces, ridges, at, random };
}

/** Draws a crack that wanders and gets thinner. */
export function crack(
  pen: Pen,
  from: Point,
  to: Point,
  width: number,
  colour: Colour,
  opacity: number,
  random: Random,
) {
  const steps = 5;
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
  const points = Array.from({ length: steps + 1 }, (_, step): Point => {
    const t = step / steps;
    const off = step && step < steps ? (random() - 0.5) * length * 0.2 : 0;
    return [
      from[0] + (to[0] - from[0]) * t - ((to[1] - from[1]) / length) * off,
      from[1] + (to[1] - from[1]) * t + ((to[0] - from[0]) / length) * off,
    ];
  });
  for (let step = 0; step < steps; step++) {
    const [a, b] = [points[step], points[step + 1]];
    const thick = width * (1 - step / steps);
    const side: Point = [(-(b[1] - a[1]) * thick) / length, ((b[0] - a[0]) * thick) / length];
    fill(
      pen,
      [[a[0] - side[0] * 2, a[1] - side[1] * 2], b, [a[0] + side[0] * 2, a[1] + side[1] * 2]],
      colour,
      opacity,
    );
    stroke(pen, [a, b], thick * 0.7, colour, opacity, [1, 0.6]);
  }
}
