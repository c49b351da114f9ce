// Bare legs in a long stride, golden sandals.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, spot, stroke } from '../../tools/strokes.ts';
import { flesh, flesh_limb, joined } from '../shared/flesh.ts';
import { GOLDEN } from '../shared/robes/cloth.ts';
import { skin, TURQUOISE } from './colours.ts';

const NEAR_THIGH = flesh_limb('-6,-90,13,13 -12,-72,11.6,12 -17,-59,8,8.4 -19,-52,5,5');

const NEAR_SHIN = flesh_limb('-17,-58,7,7.4 -22,-47,7.2,9 -30,-36,6,9.4 -38,-25,4.6,5.6 -42,-18,4.6,4.8');

const FAR_THIGH = flesh_limb('12,-90,12,12 22,-73,11,11 28,-61,7.4,7.6 30,-54,4.6,4.6');

const FAR_SHIN = flesh_limb('29,-62,7,7 31,-50,6.8,8.4 30,-39,5.6,8.6 28,-28,4.4,5.2 27,-20,4.4,4.6');

/** A bare foot in a golden sandal, with the origin on the ground below the ankle. */
function foot(layer: Layer, x: number, y: number, size: number, lean: number) {
  draw_within(layer, place(x, y, 0, size), () => {
    paint_piece(layer, outline('-9.6,-3,1 2,-2.4 14,-3.4 27,-3,1 27,1,1 10,0.6 3,1.8 -9.4,1.8,1'), {
      material: 'leather',
      colour: '#a8682c',
      roundness: 2,
      outline: 0.9,
    });
    const flat = { ...skin, muscles: [], material: 'skin', roundness: 6 } as const;
    paint_piece(
      layer,
      outline(
        `${-4.8 + lean * 1.2},-24 ${4.6 + lean * 1.2},-24 ${6 + lean * 0.5},-15 12,-10.6 19,-7.6 23,-5.4 23.4,-2.6 10,-2 1,-2 -7.6,-2 -9,-7 ${-6.4 + lean * 0.4},-14`,
      ),
      {
        ...flat,
        open_at: [[lean, -23, 9]],
        relief: (pen) => {
          spot(pen, -1, -14, 4, 4, RAISED, 0.8);
          stroke(pen, '6,-12 14,-8 20,-5', 2, RAISED, 0.5);
        },
      },
    );
    for (const [dx, dy, wide] of [
      [20.4, -5, 4],
      [22.4, -3.6, 4.4],
    ] as const)
      paint_piece(layer, tube(`${dx - 2},${dy - 0.6},${wide} ${dx + 3},${dy + 0.4},${wide * 0.9}`, 5), {
        ...flat,
        roundness: 2,
        outline: 0.6,
      });
    for (const strap of ['-7.6,-12,3.6 0,-9.6,4 8,-12.4,3.6', '5,-3,3.4 11,-6.6,3.8 16.6,-8.8,3.4'])
      paint_piece(layer, tube(strap, 6), { ...GOLDEN, roundness: 1.8, outline: 0.7 });
    paint_piece(layer, ellipse(11, -8.4, 2.6), {
      material: 'leather',
      colour: TURQUOISE,
      roundness: 2,
      outline: 0.7,
      gloss: 0.8,
    });
  });
}

export const lleg1 = (layer: Layer) =>
  flesh(layer, FAR_THIGH, {
    ...skin,
    roundness: 10,
    ...joined(FAR_SHIN, 31, -56, 11),
    muscles: ['20,-80,6 27,-70,14 32,-60,5'],
  });

export const lleg2 = (layer: Layer) =>
  flesh(layer, FAR_SHIN, {
    ...skin,
    ...joined(FAR_THIGH, 30, -60, 12),
    fade: { from: [27.4, -25], to: [27, -17] },
    muscles: ['25,-54,3 25,-44,9 26,-32,3', '32,-60,5 32.6,-56,9 33,-52,5', '33,-50,2 33,-40,5 31,-26,2'],
  });

export const lleg3 = (layer: Layer) => foot(layer, 27, -4, 0.95, 0);

export const rleg1 = (layer: Layer) =>
  flesh(layer, NEAR_THIGH, {
    ...skin,
    roundness: 11,
    ...joined(NEAR_SHIN, -19, -53, 12),
    muscles: ['-4,-84,6 -8,-70,15 -14,-58,5'],
  });

export const rleg2 = (layer: Layer) =>
  flesh(layer, NEAR_SHIN, {
    ...skin,
    ...joined(NEAR_THIGH, -18, -56, 12),
    fade: { from: [-39, -23], to: [-44, -15] },
    muscles: [
      '-26,-50,4 -34,-40,11 -40,-28,3',
      '-17,-57,5 -17,-53,10 -18,-49,5',
      '-18,-47,2 -26,-36,6 -38,-23,2',
    ],
  });

export const rleg3 = (layer: Layer) => foot(layer, -46, 1, 1, 5);
