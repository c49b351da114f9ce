// Colours and surfaces of the archangel.
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse } from '../../tools/shapes.ts';
import { fill, spot } from '../../tools/strokes.ts';

export const GOLD = '#cf943c';
export const STEEL = '#a3b3cb';
export const BLUE = '#2f5fb4';
export const CRIMSON = '#b02730';
export const HAIR = '#b4692a';

/**
 * The type makes `roundness` a plain, required number, so a style that spreads PLATE has one even
 * if it sets none. Put own values after the spread, or PLATE overrides them.
 */
export const PLATE: Omit<PieceStyle, 'roundness'> & { roundness: number } = {
  material: 'metal',
  colour: GOLD,
  roundness: 5,
  outline: 1.1,
  lip: { width: 0.9, opacity: 0.55 },
  shadow: 0.5,
};

/**
 * The `lip` is replaced as a whole, not merged, so both of its values are given again.
 */
export const INNER = { ...PLATE, outline: 0.8, lip: { width: 0.7, opacity: 0.5 } };

/**
 * A golden setting with a stone of 0.7 times its radius on top: a radius of 5.4 gives a stone of
 * 3.78. The soft light at the lower right and the sharp glint at the upper left scale with it.
 */
export function gem(layer: Layer, x: number, y: number, radius: number) {
  paint_piece(layer, ellipse(x, y, radius), {
    material: 'metal',
    colour: '#f4d27c',
    roundness: 2,
    outline: 0.6,
  });
  paint_piece(layer, ellipse(x, y, radius * 0.7), {
    material: 'leather',
    colour: '#2a6be0',
    roundness: radius * 0.7,
    gloss: 1,
    outline: 0.4,
    glaze: (pen) => {
      spot(pen, x + radius * 0.25, y + radius * 0.3, radius * 0.5, radius * 0.4, '#9fe0ff', 0.9);
      fill(pen, ellipse(x - radius * 0.25, y - radius * 0.28, radius * 0.16), '#ffffff', 0.95);
    },
  });
}
