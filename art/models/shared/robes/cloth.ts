// Robes: cloth that hangs in folds, embroidered bands, stars, gold.
import { type Colour, darker, lighter } from '../../../tools/colour.ts';
import type { Layer } from '../../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../../tools/piece.ts';
import { type CurvePoint, outline, type Point, type Points, read_points } from '../../../tools/shapes.ts';
import { fill, type Pen, stroke } from '../../../tools/strokes.ts';
import { folds } from '../cloth.ts';

export const GOLD = '#dfa53c';

/** Polished gold; the pale lip keeps its upper edge bright. */
export const GOLDEN = {
  material: 'metal',
  colour: GOLD,
  outline: 0.9,
  lip: { width: 0.7, opacity: 0.5, colour: '#fff4c0' },
} satisfies PieceStyle;

export interface Folds {
  ridges?: readonly string[];
  valleys?: readonly string[];
  width?: number;
}

/** Paints a hanging piece of cloth with its folds. */
export function hanging_cloth(
  layer: Layer,
  shape: Points<CurvePoint>,
  colour: Colour,
  { ridges = [], valleys = [], width = 6 }: Folds,
  more: Partial<PieceStyle> = {},
) {
  paint_piece(layer, outline(shape), {
    material: 'cloth',
    colour,
    roundness: 10,
    relief_height: 8,
    relief_blur: 0.9,
    lip: { width: 1, opacity: 0.35, colour: lighter(colour, 0.55) },
    relief: (pen) => folds(pen, ridges, valleys, width),
    ...more,
  });
}

/** Draws an embroidered band along a line: bright thread, a dark seam below it, a lit edge above. */
export function band(pen: Pen, line: Points<Point>, width: number, colour: Colour = GOLD) {
  const moved = (down: number) => read_points(line).map(([x, y]): Point => [x, y + down]);
  stroke(pen, moved(0.5), width + 1.4, darker(colour, 0.72), 0.9, [1, 1]);
  stroke(pen, line, width, colour, 1, [1, 1]);
  stroke(pen, moved(-width * 0.24), width * 0.3, lighter(colour, 0.6), 0.9, [1, 1]);
}

/** Draws a star with `points` rays; `waist` is how far the notches reach out. */
export function star(pen: Pen, x: number, y: number, size: number, colour: Colour, points = 4, waist = 0.3) {
  const shape = Array.from({ length: points * 2 }, (_, index): Point => {
    const angle = (index * Math.PI) / points;
    const reach = index % 2 ? size * waist : size;
    return [x + Math.sin(angle) * reach, y - Math.cos(angle) * reach];
  });
  fill(pen, shape, colour);
}
