// Cloth: folds that hang, quilted coats, sleeves and trouser legs.
import type { Colour } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type Point, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, stroke } from '../../tools/strokes.ts';

/** Folds of hanging cloth: a wide ridge, and a valley beside it; both start thin where the cloth is held. */
export function folds(pen: Pen, ridges: readonly string[], valleys: readonly string[], width: number) {
  for (const line of ridges) stroke(pen, line, width, RAISED, 0.75, [0.2, 0.7]);
  for (const line of valleys) stroke(pen, line, width * 0.6, SUNK, 0.95, [0.1, 0.65]);
}

/** Parallel seams of quilted cloth between two lines; each strip swells. */
export function quilting(pen: Pen, from: readonly Point[], to: readonly Point[], strips: number) {
  for (let strip = 0; strip <= strips; strip++) {
    const line = (t: number) =>
      from.map(([x, y], index): Point => [x + (to[index][0] - x) * t, y + (to[index][1] - y) * t]);
    stroke(pen, line(strip / strips), 1.3, SUNK, 0.8, [1, 1]);
    stroke(pen, line((strip + 0.5) / strips), 2.6, RAISED, 0.4, [1, 1]);
  }
}

/** A sleeve or a trouser leg: a tube with creases across it, given as lines. */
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
