// Small things that are painted without details of their own: trims, straps, fittings of metal.
import type { Colour } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import type { Polygon } from '../../tools/shapes.ts';

export function plain(
  layer: Layer,
  shape: Polygon,
  material: PieceStyle['material'],
  colour: Colour,
  roundness: number,
  outline?: number,
) {
  paint_piece(layer, shape, { material, colour, roundness, outline });
}
