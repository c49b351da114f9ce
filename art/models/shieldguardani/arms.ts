// The dwarf guard's arms in mail and plate.

import { lighter } from '../../tools/colour.ts';
import { chain_mail, rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { RAISED, stroke } from '../../tools/strokes.ts';

import { scratches } from '../shared/war_gear.ts';
import { COPPER, copper, GOLD, STEEL, steel } from './iron.ts';
export function far_upper_arm(layer: Layer) {
  paint_piece(layer, tube('28,-112,25 42,-99,24 49,-88,19'), {
    ...chain_mail(38, -100, 26, 4.4, 0.6),
    roundness: 11,
  });
  paint_piece(layer, outline('18,-126 34,-130 50,-118 56,-101,1 44,-98 30,-104,1'), {
    ...steel,
    colour: '#8a95aa',
    outline: 1.1,
  });
  paint_piece(layer, tube('30,-103,4 44,-98,4.4 56,-101,4', 6, false), {
    ...copper,
    colour: GOLD,
    roundness: 2,
  });
}

export const far_forearm = (layer: Layer) =>
  paint_piece(layer, tube('50,-89,14 58,-87,14 65,-86,13'), { ...steel, colour: '#7c879c', roundness: 7 });

export function near_upper_arm(layer: Layer) {
  paint_piece(layer, tube('-27,-112,21 -42,-102,21 -52,-95,18'), {
    ...chain_mail(-40, -104, 28, 4.4, 0.5),
    roundness: 12,
  });
}

export function near_forearm(layer: Layer) {
  paint_piece(layer, outline('-64,-104 -46,-106,1 -44,-92 -58,-74,1 -74,-82,1 -70,-96'), {
    ...steel,
    roundness: 9,
    relief_height: 3,
    relief: (pen) => stroke(pen, '-52,-102 -60,-90 -67,-78', 4, RAISED, 0.9, [1, 1]),
    paint: (pen) => stroke(pen, '-76,-84 -66,-80 -56,-76', 4.6, COPPER, 1, [1, 1]),
  });
  rivet(layer, -56, -97, 1.6, GOLD);
}

export function shoulder_plates(layer: Layer) {
  for (const [points, colour] of [
    ['-62,-99,1 -58,-116 -40,-128 -16,-126 -8,-110,1 -24,-104 -44,-96', STEEL],
    ['-58,-108,1 -53,-122 -36,-132 -14,-130 -7,-118,1 -22,-112 -42,-105', lighter(STEEL, 0.12)],
    ['-50,-118,1 -45,-129 -30,-137 -12,-134 -7,-125,1 -20,-120 -36,-114', COPPER],
  ] as const)
    paint_piece(layer, outline(points), {
      ...steel,
      colour,
      outline: 1.1,
      relief_height: 2,
      paint: (pen) =>
        scratches(pen, [
          [-48, -108],
          [-30, -118],
        ]),
    });
  for (const [x, y] of [
    [-55, -103],
    [-36, -102.6],
    [-17, -108],
  ] as const)
    rivet(layer, x, y, 1.8, GOLD);
}
