// The bright metal that heroes wear, and a hand around a shaft.
import type { Colour } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type Polygon, place } from '../../tools/shapes.ts';
import { type FistStyle, fist } from './hands.ts';

export const metal = (
  layer: Layer,
  shape: Polygon,
  colour: Colour,
  roundness: number,
  more: Partial<PieceStyle> = {},
) =>
  paint_piece(layer, shape, {
    material: 'metal',
    colour,
    roundness,
    outline: 1,
    lip: { width: 0.9, opacity: 0.62 },
    ...more,
  });

/** Paints a fist around a shaft that lies along x; `more` is drawn over it in the space of the hand. */
export function fist_on_shaft(layer: Layer, along: number, size: number, style: FistStyle, more = () => {}) {
  draw_within(layer, place(along, 0, Math.PI / 2, size), () => {
    fist(layer, style);
    more();
  });
}
