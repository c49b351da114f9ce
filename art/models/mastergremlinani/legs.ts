// Trousers, wrapped shins, and large bare feet with three toes.

import { lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { fold, SUNK, stroke } from '../../tools/strokes.ts';
import { BLUE, CLAW, cloth, GOLD, HIDE, hide, LILAC, metal, VIOLET } from './materials.ts';

function wrapped_shin(layer: Layer, shin: string) {
  paint_piece(layer, tube(shin), {
    ...cloth({ colour: LILAC, roundness: 5 }),
    relief_height: 2.4,
    relief: (pen) => {
      const [, [x, y]] = shin.split(' ').map((point) => point.split(',').map(Number));
      for (const down of [-5, -1, 3, 7])
        stroke(
          pen,
          [
            [x - 8, y + down - 1.4],
            [x, y + down + 1],
            [x + 8, y + down - 1],
          ],
          1.2,
          SUNK,
          0.9,
          [1, 1],
        );
    },
  });
}

function trousers(layer: Layer, spine: string) {
  paint_piece(layer, tube(spine), {
    ...cloth({ colour: BLUE, roundness: 8 }),
    relief: (pen) => {
      const [, [x, y]] = spine.split(' ').map((point) => point.split(',').map(Number));
      fold(
        pen,
        [
          [x - 9, y - 4],
          [x, y - 1],
          [x + 9, y - 5],
        ],
        2.8,
      );
      fold(
        pen,
        [
          [x - 8, y + 3],
          [x, y + 5],
          [x + 8, y + 2],
        ],
        2.4,
      );
    },
  });
}

/** Three long toes with claws, with the origin on the ground below the ankle. */
function foot(layer: Layer, x: number, y: number, size: number) {
  draw_within(layer, place(x, y, 0, size), () => {
    paint_piece(layer, outline('-9,-4 -6,-13 2,-14 9,-9 18,-7 22,-3 14,0 -6,0'), hide({ roundness: 6 }));
    for (const [spine, tip] of [
      ['8,-7,7 17,-8,6.4 24,-5.4,5.6', [27, -4.6]],
      ['5,-4.6,7 14,-4.6,6.6 20.6,-2,5.8', [23.6, -1.2]],
      ['0,-3,7 8,-2.4,6.6 14,0.4,5.8', [17, 1.2]],
    ] as const) {
      paint_piece(
        layer,
        tube(spine, 7),
        hide({ colour: lighter(HIDE, 0.06), roundness: 3.2, outline: 0.9, shadow_blur: 0.6 }),
      );
      const [tip_x, tip_y] = tip;
      paint_piece(
        layer,
        outline([
          [tip_x - 2.6, tip_y - 2.6],
          [tip_x + 1, tip_y - 2],
          [tip_x + 5, tip_y + 1.6, 1],
          [tip_x - 1.6, tip_y + 1.4],
        ]),
        { material: 'bone', colour: CLAW, roundness: 1.6, outline: 0.7 },
      );
    }
  });
}

interface Leg {
  thigh: string;
  shin: string;
  ground: readonly [x: number, y: number, size: number];
}
const NEAR: Leg = {
  thigh: '-8,-34,19 -19,-27,18.6 -24,-18,14',
  shin: '-24,-20,12 -25,-13,12 -24,-7,10',
  ground: [-24, 0, 1],
};
const FAR: Leg = {
  thigh: '8,-34,17 19,-29,17 23,-20,13',
  shin: '23,-22,11 23,-15,11.4 22,-10,9.4',
  ground: [22, -5, 0.94],
};

/** Slippers with a bell; at level 2 they have wings, too. */
function slipper(layer: Layer, [x, y, size]: Leg['ground'], level: 1 | 2) {
  draw_within(layer, place(x, y, 0, size), () => {
    if (level === 2)
      for (const feather of [
        '-6,-13,7 -17,-19,6 -27,-19,1',
        '-6,-10,7 -16,-13,6 -24,-11,1',
        '-6,-7,6 -14,-7,5 -20,-4,1',
      ])
        paint_piece(layer, tube(feather), {
          ...cloth({ colour: '#e8fbff', roundness: 3 }),
          outline_colour: '#2a5c8c',
        });
    paint_piece(layer, outline('-10,-4 -7,-14 3,-15 10,-10 20,-9 28,-12 32,-18,1 34,-10 28,-2 14,0 -7,0'), {
      ...cloth({ colour: level === 2 ? '#2fa8d8' : VIOLET, roundness: 6, outline: 1.1 }),
      relief: (pen) => fold(pen, '2,-14 10,-7 20,-5', 3),
      paint: (pen) => stroke(pen, '-10,-1.6 10,-1.6 28,-3', 3, GOLD, 1, [1, 1]),
    });
    paint_piece(layer, ellipse(32, -18, 3.4), metal({ roundness: 3 }));
    paint_piece(layer, tube('-9,-13,5 -2,-11.6,5.4 5,-13.4,5'), metal({ roundness: 2.4 }));
  });
}

function shod(leg: Leg, level: 0 | 1 | 2) {
  return (layer: Layer) => {
    if (!level) foot(layer, ...leg.ground);
    wrapped_shin(layer, leg.shin);
    if (level) slipper(layer, leg.ground, level);
  };
}

export const near_trousers = (layer: Layer) => trousers(layer, NEAR.thigh);
export const far_trousers = (layer: Layer) => trousers(layer, FAR.thigh);
export const near_foot = (level: 0 | 1 | 2) => shod(NEAR, level);
export const far_foot = (level: 0 | 1 | 2) => shod(FAR, level);
