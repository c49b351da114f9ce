// Colours and surfaces of the mailed swordsman.
import { chain_mail } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline } from '../../tools/shapes.ts';
import { fill, stroke } from '../../tools/strokes.ts';

export const BLUE = '#2f5fb4';
export const CRIMSON = '#b02730';
export const GOLD = '#dda94a';
export const CREAM = '#e6dcc6';
export const STEEL = '#8d9bb2';
export const SKIN = '#f0b684';
export const GINGER = '#b8702a';

export const PLATE: PieceStyle = {
  material: 'metal',
  colour: STEEL,
  roundness: 6,
  outline: 1.1,
  lip: { width: 1, opacity: 0.7 },
  shadow: 0.5,
};
/** Mail that is darker than the plates beside it. White mail next to white steel would look like one surface. */
export const mail = (...ring: Parameters<typeof chain_mail>): PieceStyle => ({
  ...chain_mail(...ring),
  colour: '#4b566f',
  exposure: -0.12,
});
export const TRIM: PieceStyle = {
  material: 'metal',
  colour: GOLD,
  roundness: 2,
  outline: 0.8,
  lip: { width: 0.6, opacity: 0.5 },
};

/** The castle of his lord: three merlons, a gate, two windows. Drawn around the origin, 20 wide and 26 high. */
export function tower(layer: Layer, size: number) {
  draw_within(layer, [size, 0, 0, size, 0, 0], () => {
    const walls = outline(
      '-11,-14,1 -6.4,-14,1 -6.4,-10,1 -2.4,-10,1 -2.4,-14,1 2.4,-14,1 2.4,-10,1 6.4,-10,1 6.4,-14,1 11,-14,1 11,-4,1 8,-1,1 8.6,10,1 12,14,1 -12,14,1 -8.6,10,1 -8,-1,1 -11,-4,1',
    );
    paint_piece(layer, walls, {
      ...TRIM,
      roundness: 2,
      outline: 0.9 / size,
      paint: (pen) => {
        stroke(pen, '-11,-5 0,-4.6 11,-5', 0.9, '#7a4a1c', 0.9, [1, 1]);
        for (const x of [-4, 4]) fill(pen, ellipse(x, -1, 1.1, 2), '#4a2414');
        fill(pen, outline('-3.6,14,1 -3.6,8 0,4.4 3.6,8 3.6,14,1'), '#4a2414');
      },
    });
  });
}
