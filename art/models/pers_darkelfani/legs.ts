// Greaves that run up into thorns, and pointed shoes of steel.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { sleeve } from '../shared/cloth.ts';
import { metal } from '../shared/steel.ts';
import { COOL_LIP, NIGHT, SILVER, VIOLET_STEEL } from './colours.ts';

interface Leg {
  thigh: string;
  creases: readonly string[];
  knee: Point;
  ankle: Point;
  foot: readonly [x: number, y: number, turn: number];
  size: number;
}
export const NEAR: Leg = {
  thigh: '-6,-94,22 -12,-82,22 -22,-62,15.6',
  creases: ['-28,-84 -14,-78 2,-84', '-30,-72 -20,-68 -8,-74'],
  knee: [-22, -62],
  ankle: [-58, -24],
  foot: [-61, -6, 0.36],
  size: 1.04,
};
export const FAR: Leg = {
  thigh: '14,-108,22 32,-92,21 48,-70,14.6',
  creases: ['18,-92 32,-86 44,-92', '30,-80 42,-74 54,-80'],
  knee: [48, -70],
  ankle: [46, -26],
  foot: [47, -7, 0],
  size: 1,
};

/** A pointed shoe of steel in three lames, with the origin on the ground below the ankle. */
export function leg3(layer: Layer, { foot: [x, y, turn], size }: Leg) {
  draw_within(layer, place(x, y, turn, size), () => {
    metal(
      layer,
      outline('-7,-21 5,-21 7,-14 12,-10 19,-7.6 26,-5 36,-4,1 27,1 10,1 3,-0.6 0,1.4,1 -8,1.4,1 -9.4,-7'),
      VIOLET_STEEL,
      6,
      {
        edge_softness: 0.12,
        open_at: [[-1, -20, 9]],
        relief_height: 2,
        relief: (pen) => {
          for (const line of ['1,-17 7,-10 7,0', '8,-13 13,-7 13,1', '15,-10 20,-5 19,1'])
            stroke(pen, line, 1.8, SUNK, 0.9, [1, 1]);
        },
      },
    );
    metal(layer, tube('-9,-17,3 0,-15,3.4 8,-18,3'), SILVER, 1.6, { outline: 0.8 });
  });
}

/** A greave that runs up into a thorn over the knee. */
export function leg2(layer: Layer, { knee: [kx, ky], ankle: [ax, ay], size }: Leg) {
  const l = Math.hypot(ax - kx, ay - ky) / size;
  draw_within(layer, place(kx, ky, Math.atan2(kx - ax, ay - ky), size), () => {
    sleeve(layer, `0,-2,15 -2.6,${l * 0.36},16 0,${l},11.4`, NIGHT, [], { open_at: [[0, l + 5, 8]] });
    metal(
      layer,
      outline(
        `-7,6 -5,0 6,-3 8.4,4 8,${l * 0.4} 6,${l * 0.94},1 -3,${l * 0.94},1 -7,${l * 0.5} -8.6,${l * 0.3}`,
      ),
      VIOLET_STEEL,
      6,
      {
        edge_softness: 0.12,
        relief_height: 2.6,
        relief: (pen) => stroke(pen, `4,0 3,${l * 0.4} 3,${l * 0.9}`, 2.4, RAISED, 1, [0.6, 0.6]),
      },
    );
    for (const y of [l * 0.52, l * 0.9])
      metal(layer, tube(`-7,${y},2.6 0,${y + 2},3 7.6,${y - 1},2.6`), SILVER, 1.4, { outline: 0.7 });
    metal(layer, outline('-8.6,2 -4,-6 3,-9 13,-19,1 11.6,-6 9.4,4 2,9 -5,8'), '#9a8ecc', 7, {
      edge_softness: 0.12,
      relief_height: 3,
      relief: (pen) => stroke(pen, '-6,2 2,-1 11,-14', 2.4, RAISED, 0.9, [0.4, 0.2]),
      glaze: (pen) => stroke(pen, '-7,7 2,8.4 9,3.4 11.4,-6', 1.8, '#e4e6f6', 0.95, [0.6, 0.2]),
    });
  });
}

export const leg1 = (layer: Layer, { thigh, creases }: Leg) =>
  sleeve(layer, thigh, NIGHT, creases, { roundness: 11, lip: COOL_LIP });
