// Big locks for manes, beasts and whiskers.

import { type Colour, css, darker, lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import {
  type CurvePoint,
  line_through,
  outline,
  type Point,
  type Points,
  read_points,
} from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';

/** Paints one big lock of a mane as a piece of its own: it swells, bends and ends in two or three points. */
export function clump(
  layer: Layer,
  spine: Points<Point>,
  width: number,
  colour: Colour,
  style: Partial<PieceStyle> & { tip?: Colour; root?: Colour; seed?: number } = {},
) {
  const { tip = lighter(colour, 0.25), root = darker(colour, 0.42), ...piece } = style;
  const line = read_points(spine);
  const random = seeded_random(Math.round(Math.abs(line[0][0] * 31 + line[0][1] * 17)) + 3);
  const middle = line_through(
    line.map(([x, y]): CurvePoint => [x, y]),
    8,
  );
  const last = middle.length - 1;
  /** Returns a point at a share of the length and a share of half the width. */
  const at = (along: number, side: number): Point => {
    const index = Math.min(last, Math.round(along * last));
    const [ax, ay] = middle[Math.max(0, index - 1)];
    const [bx, by] = middle[Math.min(last, index + 1)];
    const length = Math.hypot(bx - ax, by - ay) || 1;
    const across = side * width * 0.5;
    return [
      middle[index][0] - ((by - ay) / length) * across,
      middle[index][1] + ((bx - ax) / length) * across,
    ];
  };
  const corner = (along: number, side: number): CurvePoint => [...at(along, side), 1];
  const [a, b] = [0.74 + random() * 0.14, 0.7 + random() * 0.16];
  const shape = outline(
    [
      at(0, -0.5),
      at(0.28, -1),
      at(0.55, -0.95),
      corner(a, -0.86),
      at(a - 0.1, -0.42),
      corner(1, 0.04),
      at(b - 0.08, 0.4),
      corner(b, 0.9),
      at(0.5, 0.98),
      at(0.28, 0.95),
      at(0, 0.5),
    ],
    6,
  );
  const strand = (side: number, from: number, to: number) => [
    at(from, side * 0.8),
    at((from + to) / 2, side),
    at(to, side * 0.75),
  ];
  paint_piece(layer, shape, {
    material: 'fur',
    colour,
    roundness: width * 0.45,
    bulge: 0.6,
    outline: 0.5,
    outline_colour: darker(colour, 0.6),
    shadow: 0.3,
    shadow_blur: 1,
    rim: 0.08,
    relief_height: width * 0.12,
    relief_blur: 0.3,
    fade: { from: at(0.34, 0), to: at(0.02, 0) },
    relief: (pen) => {
      stroke(pen, strand(-0.45, 0.15, 0.8), width * 0.16, RAISED, 0.6);
      stroke(pen, strand(-0.1, 0.1, 0.85), width * 0.13, SUNK, 0.6);
      stroke(pen, strand(0.25, 0.2, 0.9), width * 0.16, RAISED, 0.5);
      stroke(pen, strand(0.6, 0.15, 0.75), width * 0.12, SUNK, 0.5);
    },
    paint: (pen) => {
      const slope = pen.createLinearGradient(...line[0], ...line[line.length - 1]);
      slope.addColorStop(0, css(root, 0.9));
      slope.addColorStop(0.5, css(colour, 0));
      slope.addColorStop(1, css(tip, 0.9));
      pen.fillStyle = slope;
      pen.fillRect(-999, -999, 1998, 1998);
      stroke(pen, strand(-0.5, 0.3, 0.85), width * 0.07, tip, 0.5);
      stroke(pen, strand(0.12, 0.3, 0.95), width * 0.07, tip, 0.4);
      stroke(pen, strand(0.4, 0.2, 0.8), width * 0.06, root, 0.4);
    },
    ...piece,
  });
}
