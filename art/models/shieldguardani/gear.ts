// Shield and axe.

import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, SUNK, stroke } from '../../tools/strokes.ts';
import { fist } from '../shared/hands.ts';

import { ridge, scratches } from '../shared/war_gear.ts';
import { BRIGHT_LIP, COPPER, copper, GOLD, steel, TEAL } from './iron.ts';
/**
 * Paints the shield. It stands on its lower edge and is turned so that it looks narrow. The origin is in its middle.
 */
export function shield(layer: Layer) {
  const plate =
    '-17,-46,1 -11,-46,1 -11,-52,1 9,-50,1 9,-44,1 16,-43,1 17,0 16,42,1 9,43,1 9,49,1 -11,52,1 -11,46,1 -17,46,1 -19,0';
  draw_within(layer, place(-4, 1), () =>
    paint_piece(layer, outline(plate), { ...copper, colour: '#5c3a2c', outline: 1.4 }),
  );
  paint_piece(layer, outline(plate), { ...copper, roundness: 5, outline: 1.3, relief_height: 2 });
  paint_piece(
    layer,
    outline(
      '-12,-40,1 -6.6,-40,1 -6.6,-46,1 5,-45,1 5,-38.6,1 11,-38,1 12,0 11,37,1 5,37.6,1 5,44,1 -6.6,46,1 -6.6,40,1 -12,40,1 -13.4,0',
    ),
    {
      material: 'metal',
      colour: TEAL,
      roundness: 5,
      outline: 1,
      relief_height: 6,
      relief: (pen) => ridge(pen, [-14, 0], [13, 0], 0.5),
      paint: (pen) =>
        scratches(pen, [
          [-6, -28],
          [4, 26],
          [-8, 30],
        ]),
    },
  );
  // The face of an ancestor, cut in steps: brow, nose, moustache, beard.
  paint_piece(layer, outline('-12.6,-19,1 11.6,-18,1 11.6,-4,1 -12.6,-4,1'), {
    ...copper,
    colour: '#0c3a48',
    roundness: 2,
    bulge: -0.6,
  });
  for (const points of [
    '-11.6,-14,1 -4.4,-10.4,1 -4.4,-5,1 -11.6,-6.4,1',
    '3,-10.4,1 10.2,-14,1 10.2,-6.4,1 3,-5,1',
  ])
    paint_piece(layer, outline(points), {
      ...copper,
      colour: '#ffd27a',
      roundness: 1,
      outline: 0.6,
      exposure: 0.4,
    });
  for (const points of [
    '-12.6,4,1 -7.4,4,1 -7.4,20,1 -10,20,1 -10,15,1 -12.6,15,1',
    '5.6,4,1 11,4,1 11,15,1 8.4,15,1 8.4,20,1 5.6,20,1',
    '-6,4,1 4.4,4,1 4.4,26,1 2,26,1 2,33,1 -3.6,33,1 -3.6,26,1 -6,26,1',
    '-13,-2,1 -5,-2,1 -5,-5,1 3.6,-5,1 3.6,-2,1 11.4,-2,1 11.4,4,1 3,4,1 3,2,1 -4.4,2,1 -4.4,4,1 -13,4,1',
    '-13,-25,1 11.8,-25,1 11.8,-17,1 2.2,-13,1 2.2,-7,1 4.6,-7,1 4.6,-2,1 -6,-2,1 -6,-7,1 -3.6,-7,1 -3.6,-13,1 -13,-17,1',
  ])
    paint_piece(layer, outline(points), { ...copper, colour: GOLD, roundness: 2.6, outline: 0.9 });
  // Its helmet.
  paint_piece(layer, outline('-10,-32,1 -5,-32,1 -5,-37,1 4,-36,1 4,-31.4,1 9,-31,1 9,-27,1 -10,-27,1'), {
    ...copper,
    roundness: 2.6,
    outline: 0.9,
  });
  for (const [x, y] of [
    [-14.6, -30],
    [-15.6, 0],
    [-14.6, 30],
    [13.6, -28],
    [14.4, 0],
    [13.6, 28],
  ] as const)
    rivet(layer, x, y, 1.7, GOLD);
}

interface AxeLook {
  size: number;
  blade: string;
  inlay: string;
  stone: string;
}
const AXES: readonly AxeLook[] = [
  { size: 0.79, blade: '#c2ccda', inlay: COPPER, stone: '#38b4bc' },
  { size: 0.82, blade: '#dde6f0', inlay: '#f0bc4a', stone: '#e03a50' },
  { size: 0.845, blade: '#f2c65c', inlay: TEAL, stone: '#7ff4ff' },
];

/** The point from which the battle measures the axe: on its shaft, below the fist. It is given relative to the fist. */
export const AXE_ORIGIN: Point = [-4.45, 29.6];

export const axe = (layer: Layer, level: 0 | 1 | 2) =>
  draw_within(layer, place(0, 0, 0, AXES[level].size), () => paint_axe(layer, AXES[level]));

/** Paints two blades on a shaft as long as he is tall. The origin lies in the fist, and the blades are at the top. */
function paint_axe(layer: Layer, { blade: steel_colour, inlay, stone }: AxeLook) {
  paint_piece(layer, tube('0,40,6 0,0,6 0,-50,6 0,-96,6.4', 8), {
    material: 'wood',
    colour: '#7a4a2c',
    roundness: 3,
    outline: 1.2,
    relief_height: 1.6,
    relief: (pen) => stroke(pen, '-1,36 1,0 -1,-60', 1.2, SUNK, 0.8),
  });
  paint_piece(layer, tube('0,26,8 0,0,8 0,-22,8', 6, false), {
    material: 'leather',
    colour: '#4e2e22',
    roundness: 3.6,
    outline: 1,
  });
  for (const y of [-22, 26])
    paint_piece(
      layer,
      tube(
        [
          [-4.4, y, 4.6],
          [4.4, y, 4.6],
        ],
        4,
        false,
      ),
      { ...copper, roundness: 2 },
    );
  paint_piece(layer, outline('-5,34,1 5,34,1 6,42,1 0,50,1 -6,42,1'), { ...copper, colour: GOLD });
  for (const side of [1, -1]) {
    const blade = (
      [
        [3, -92, 1],
        [14, -94],
        [24, -104],
        [31, -118, 1],
        [38, -104],
        [41, -86],
        [39, -68],
        [31, -53, 1],
        [24, -66],
        [14, -75],
        [3, -77, 1],
      ] as const
    ).map(([x, y, corner = 0]) => [x * side, y, corner] as const);
    paint_piece(layer, outline(blade), {
      material: 'metal',
      colour: steel_colour,
      roundness: 6,
      bulge: 0.7,
      edge_softness: 0.06,
      outline: 1.3,
      lip: BRIGHT_LIP,
      relief_height: 3,
      relief: (pen) => {
        const edge = [
          [29 * side, -114],
          [33 * side, -86],
          [29 * side, -58],
        ] as const;
        stroke(pen, edge, 3, SUNK, 0.8, [0.5, 0.5]);
      },
      paint: (pen) => {
        fill(
          pen,
          outline([
            [8 * side, -90, 1],
            [17 * side, -91, 1],
            [24 * side, -85, 1],
            [17 * side, -79, 1],
            [8 * side, -80, 1],
          ]),
          inlay,
        );
        scratches(pen, [
          [34 * side, -94],
          [30 * side, -72],
        ]);
      },
    });
  }
  paint_piece(layer, outline('-7,-100,1 7,-100,1 7,-70,1 -7,-70,1'), {
    ...copper,
    colour: GOLD,
    roundness: 5,
  });
  paint_piece(layer, outline('-5,-100,1 0,-120,1 5,-100,1'), {
    ...steel,
    colour: '#c2ccda',
    roundness: 4,
    outline: 1.1,
  });
  rivet(layer, 0, -85, 3.4, stone);
}

export const hand = (layer: Layer) =>
  draw_within(layer, place(0, 0, 0, 1.13), () => fist(layer, { colour: '#a87040' }));
