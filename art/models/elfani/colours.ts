// Colours and surfaces of the elven hunter, and the leaf that he wears everywhere.
import type { lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';

export const SKIN = '#eec49c';
export const BLUSH = '#c06448';
export const LINE = '#4a2420';
export const HAIR = '#e8cf86';
export const LEAF = '#2f8a50';
export const AUTUMN = '#e08a2c';
export const LEATHER = '#7a4c2a';
export const DARK = '#4c3020';
export const LINEN = '#e6d4a0';
export const GOLD = '#d9a94c';
export const ANTLER = '#d8bf94';
export const TROUSERS = '#5a5a3a';
export const VEIN = '#f0d870';
export const DARK_GLOVE = '#80502c';
const WORN = { width: 0.9, opacity: 0.4, colour: '#ffd0a0' };

export const hide = {
  material: 'leather',
  colour: LEATHER,
  roundness: 7,
  relief_height: 3,
  lip: WORN,
} satisfies PieceStyle;

export const skin = {
  material: 'skin',
  colour: SKIN,
  outline_colour: LINE,
  grain: 0.02,
} satisfies PieceStyle;

/** A small leaf that grows upwards from the origin. */
export function leaf(layer: Layer, colour: ReturnType<typeof lighter> | string) {
  paint_piece(layer, outline('0,1,1 4.4,-5 3.4,-10 0,-16,1 -3.4,-10 -4.4,-5'), {
    material: 'cloth',
    colour,
    roundness: 3,
    outline: 0.8,
    relief_height: 2,
    relief_blur: 0.2,
    lip: { width: 0.6, opacity: 0.5 },
    relief: (pen) => stroke(pen, '0,0 0,-14', 1.3, SUNK, 1),
  });
}
