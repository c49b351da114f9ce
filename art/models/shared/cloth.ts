// Cloth: hanging folds, quilted coats, sleeves, trouser legs and veils.
import { type Colour, css, darker, lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type CurvePoint, outline, type Point, type Points, ribbon, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, stroke } from '../../tools/strokes.ts';

/** Draws the folds of hanging cloth: wide ridges and narrower valleys. All start thin, where the cloth is held. */
export function folds(pen: Pen, ridges: readonly string[], valleys: readonly string[], width: number) {
  for (const line of ridges) stroke(pen, line, width, RAISED, 0.75, [0.2, 0.7]);
  for (const line of valleys) stroke(pen, line, width * 0.6, SUNK, 0.95, [0.1, 0.65]);
}

/** Draws the parallel seams of quilted cloth, from one line to another. The strips between them swell. */
export function quilting(pen: Pen, from: readonly Point[], to: readonly Point[], strips: number) {
  for (let strip = 0; strip <= strips; strip++) {
    const line = (t: number) =>
      from.map(([x, y], index): Point => [x + (to[index][0] - x) * t, y + (to[index][1] - y) * t]);
    stroke(pen, line(strip / strips), 1.3, SUNK, 0.8, [1, 1]);
    stroke(pen, line((strip + 0.5) / strips), 2.6, RAISED, 0.4, [1, 1]);
  }
}

/** Paints a sleeve or a trouser leg: a tube with creases across it. Each crease is given as a line. */
export function sleeve(
  layer: Layer,
  spine: string,
  colour: Colour,
  creases: readonly string[],
  more: Partial<PieceStyle> = {},
) {
  paint_piece(layer, tube(spine), {
    material: 'cloth',
    colour,
    roundness: 8,
    relief_height: 5,
    relief_blur: 0.6,
    lip: { width: 0.9, opacity: 0.25, colour: '#fff0d8' },
    relief: (pen) => folds(pen, [], creases, 4),
    ...more,
  });
}

export interface VeilStyle extends Partial<PieceStyle> {
  trim?: Colour;
  folds?: number;
  /** Colour where the cloth is fastened to the body. */
  root?: Colour;
}

/**
 * Paints a strip of light cloth that streams along a path, with folds along its length. The three numbers are half its
 * width at the root, in the middle and at the hem.
 */
export function veil(
  layer: Layer,
  way: Points<Point>,
  [first, middle, last]: readonly [number, number, number],
  colour: Colour,
  style: VeilStyle = {},
) {
  const { trim, folds = 4, root = darker(colour, 0.5), ...piece } = style;
  const at = ribbon(way, (t) =>
    t < 0.5
      ? first + (middle - first) * Math.sin(t * Math.PI)
      : middle + (last - middle) * (1 - Math.cos((t - 0.5) * Math.PI)),
  );
  const corner = (t: number, side: number): CurvePoint => [...at(t, side), 1];
  const hem: CurvePoint[] = [
    corner(0.9, 1),
    at(0.91, 0.6),
    corner(1, 0.25),
    at(0.9, -0.1),
    corner(0.96, -0.5),
    at(0.86, -0.7),
    corner(0.88, -1),
  ];
  const shape = outline(
    [
      corner(0, 1),
      ...[0.15, 0.35, 0.55, 0.75].map((t) => at(t, 1 + 0.12 * Math.sin(t * 14))),
      ...hem,
      ...[0.7, 0.5, 0.3, 0.12].map((t) => at(t, -1 + 0.12 * Math.sin(t * 12))),
      corner(0, -1),
    ],
    8,
  );
  const line = (side: number, from: number, to: number) =>
    [0, 0.25, 0.5, 0.75, 1].map((t) => at(from + (to - from) * t, side + 0.1 * Math.sin(t * 5)));
  const [start, end] = [at(0, 0), at(1, 0)];
  paint_piece(layer, shape, {
    material: 'cloth',
    colour,
    roundness: middle * 0.5,
    bulge: 0.5,
    relief_height: middle * 0.66,
    relief_blur: middle * 0.1,
    lip: { width: 1, opacity: 0.4, colour: lighter(colour, 0.5) },
    relief: (pen) => {
      for (let fold = 0; fold < folds; fold++) {
        // No two folds are alike. They start close together where the cloth is held, and fan out to the hem.
        const uneven = Math.sin(fold * 2.4 + way.length * 1.7 + middle);
        const side = 0.85 - (1.7 * (fold + 0.3 + uneven * 0.25)) / folds;
        const wide = ((middle * 2) / folds) * (1 + uneven * 0.4);
        stroke(pen, line(side, 0.02 + 0.12 * (1 - uneven), 0.98), wide * 0.6, SUNK, 0.75, [0.05, 0.35]);
        stroke(pen, line(side + 0.9 / folds, 0.02, 1 - 0.12 * (uneven + 1)), wide, RAISED, 0.7, [0.15, 0.8]);
      }
    },
    paint: (pen) => {
      const slope = pen.createLinearGradient(...start, ...end);
      slope.addColorStop(0, css(root, 0.85));
      slope.addColorStop(0.4, css(colour, 0));
      slope.addColorStop(1, css(lighter(colour, 0.3), 0.35));
      pen.fillStyle = slope;
      pen.fillRect(-999, -999, 1998, 1998);
      // Light shines through the thin cloth on the crests.
      for (let fold = 0; fold < folds; fold += 2)
        stroke(
          pen,
          line(0.7 - (1.5 * fold) / folds, 0.25, 0.95),
          middle * 0.2,
          lighter(colour, 0.35, '#ffffff'),
          0.3,
        );
      if (trim) stroke(pen, outline(hem, 6).slice(0, 37), 3.6, trim, 1, [1, 1]);
    },
    ...piece,
  });
}
