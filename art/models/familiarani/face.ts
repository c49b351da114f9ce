// The imp's grin, and his eyes: one wide open, the other squinting.
import { mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline } from '../../tools/shapes.ts';
import { fill, spot } from '../../tools/strokes.ts';
import { flesh, SKIN, WINE } from './skin.ts';

/** Width of the outlines, in the units that the face is painted in: 100 from chin to crown. */
export const LINE = 2.3;

export function grin(layer: Layer) {
  const mouth = '-26,6,1 -12,17 8,23 26,23 40,17 48,5,1 46,22 37,35 22,41 4,38 -13,26';
  paint_piece(layer, outline(mouth), {
    material: 'skin',
    colour: '#4a0c1c',
    roundness: 6,
    bulge: -1,
    outline: LINE * 0.8,
    shadow: 0,
    glaze: (pen) => {
      spot(pen, 18, 40, 20, 10, '#e0484c', 1);
      const teeth = [
        [-17, 12, 8, 8],
        [-9, 16, 9, 9],
        [0, 19, 9.4, 8],
        [9, 21, 9.4, 12],
        [18.6, 22, 9, 8],
        [34, 19, 8, 11],
        [41, 14, 7, 8],
      ] as const;
      for (const [x, y, width, long] of teeth)
        fill(
          pen,
          outline([
            [x - width / 2, y - 5, 1],
            [x + width / 2, y - 4, 1],
            [x + 0.8, y + long, 1],
          ]),
          '#fff0c4',
        );
      for (const [x, y, long] of [
        [2, 39, 9],
        [14, 42, 8],
        [33, 39, 10],
      ] as const)
        fill(
          pen,
          outline([
            [x - 4, y, 1],
            [x + 4, y + 1, 1],
            [x, y - long, 1],
          ]),
          '#e8cc98',
        );
    },
  });
}

/** One eye wide open, the other squinting: they give him all his character. */
export function eyes(layer: Layer) {
  draw_on(layer, (pen) => {
    fill(pen, outline('-8,-8 -4,-20 7,-25 16,-18 18,-6,1 8,1 -3,0'), '#3a0c20');
    fill(pen, outline('-6,-8 -2,-18 7,-22 14,-16 16,-7 7,-1 -2,-2'), '#fff0a0');
    spot(pen, 4, -4, 11, 7, '#ffb030', 0.8);
    fill(pen, ellipse(8.6, -10, 4.6, 5.4), '#e04a18');
    fill(pen, ellipse(9.4, -10, 2, 4.6), '#2a0814');
    fill(pen, ellipse(6.4, -13.4, 1.7), '#ffffff');
    fill(pen, outline('28,-8,1 33,-16 41,-17 43,-9 37,-4'), '#3a0c20');
    fill(pen, outline('30,-8 34,-14 40,-15 41,-9 36,-6'), '#fff0a0');
    fill(pen, ellipse(37, -10, 2.8, 3.6), '#e04a18');
    fill(pen, ellipse(37.6, -10, 1.3, 3), '#2a0814');
  });
  const brow = (points: string) =>
    flesh(layer, outline(points), { colour: mix(SKIN, WINE, 0.3), roundness: 4, outline: LINE * 0.6 });
  brow('-14,-24 -2,-33 11,-29 21,-16 22,-9 15,-15 6,-22 -4,-24');
  brow('27,-10 31,-20 41,-25 46,-21 40,-17 33,-12');
}
