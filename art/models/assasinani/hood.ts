// A pointed hood; the ear comes out through a slit.
import { lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { folds } from '../shared/cloth.ts';
import { lock } from '../shared/hair.ts';
import { PINK_LIP, PLUM, SILVER, SKIN } from './colours.ts';

/**
 * Also the outline of the backing in head.ts, where the mask takes 0.8 of it, about 2.08.
 */
export const LINE = 2.6;

/**
 * Hood, ear, rings and hair are painted in that order, each over the last. The slit is not cut out
 * of the cloth: the root of the ear simply lies on top of it.
 */
export function hood(layer: Layer) {
  // From 24,64 on, the points run back up along the opening for the face, so the face stays free
  // although the hood is painted over it.
  const shape = outline(
    '45,-10,1 44,-30 33,-50 10,-68 -10,-78 -34,-88,1 -38,-70 -50,-48 -57,-24 -56,0 -50,28 -52,58 -10,70 24,64 12,57 2,46 -6,32 -12,16 -14,0 -10,-12 2,-19 18,-22 36,-19',
  );
  paint_piece(layer, shape, {
    material: 'cloth',
    colour: PLUM,
    roundness: 17,
    outline: LINE,
    relief_height: 9,
    relief_blur: 0.9,
    lip: { ...PINK_LIP, width: 2.4 },
    shadow: 0.6,
    shadow_blur: 3,
    relief: (pen) => {
      stroke(pen, '42,-18 26,-36 0,-36 -22,-20 -26,10 -16,44', 8, RAISED, 0.6, [0.4, 0.6]);
      folds(
        pen,
        ['30,-46 4,-60 -30,-60 -48,-24'],
        [
          '36,-38 8,-50 -20,-46 -38,-18 -38,16',
          '-4,-72 -22,-72 -34,-84',
          '-46,6 -36,28 -28,54',
          '-26,22 -18,38 -6,54',
        ],
        6,
      );
    },
    paint: (pen) => {
      spot(pen, -34, 36, 30, 34, '#2a0c34', 0.7);
      // The silver band follows the opening in the other direction, about 3 units into the cloth:
      // -14,0 in the outline becomes -17,1 here. Reshape the two together.
      stroke(
        pen,
        '44,-11 36,-21 18,-24.4 1,-22 -13,-13 -17,1 -15,17 -9,34 0,48 12,59',
        3,
        SILVER,
        0.95,
        [1, 1],
      );
    },
  });
  // The ear comes out through a slit.
  paint_piece(layer, outline('-20,-12 -34,-24 -58,-40 -96,-56,1 -80,-34 -60,-14 -42,2 -26,10 -18,4'), {
    material: 'skin',
    colour: lighter(SKIN, 0.1, '#e0d0ff'),
    roundness: 7,
    outline: LINE,
    relief_height: 6,
    shadow: 0.5,
    relief: (pen) => stroke(pen, '-24,-4 -46,-20 -80,-44', 10, SUNK, 0.9),
    paint: (pen) => spot(pen, -42, -16, 24, 8, '#6a3a78', 0.6, 0.6),
  });
  // Two rings sit on the lower edge of the ear. The hole of 2.2 in a radius of 5 leaves a band 2.8
  // wide.
  for (const [x, y] of [
    [-44, 0],
    [-54, -8],
  ] as const)
    paint_piece(layer, ellipse(x, y, 5), {
      material: 'metal',
      colour: SILVER,
      roundness: 2,
      holes: [ellipse(x, y, 2.2)],
      outline: 1.6,
    });
  // The darker lock goes first so that the paler one lies over it. Both hang below the hood, to y
  // 92 and 76.
  lock(layer, '-9,-8 -18,24 -12,56 4,92', 12, '#cfc8e4', '#8a80b0');
  lock(layer, '-7,-12 -10,22 -4,46 -8,76', 9, '#f2eefc', '#8a80b0');
}
