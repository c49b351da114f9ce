// Arms: one under a great shoulder plate, one in steel from the elbow on.

import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, stroke } from '../../tools/strokes.ts';
import { thorn } from '../shared/details.ts';
import { palm, slim_fist, thumb } from '../shared/hands.ts';
import { limb } from '../shared/limbs.ts';
import { DARK_STEEL, GLOW, hide, plate, SKIN, skin, TIPPED } from './colours.ts';
import { FAR_GRIP, FAR_TURN, NEAR_GRIP, NEAR_TURN } from './weapons.ts';

const NEAR_UPPER = limb('2,-130,6.6,7 -11,-121,6,6 -25,-110,4.8,5');
const NEAR_LOWER = limb('-25,-110,5,5 -36,-107,5,5 -50,-102,3.4,3.4');
const FAR_UPPER = limb('31,-123,6,6 42,-114,5.4,5.4 56,-107,4.6,4.6');

/** The bare near arm under a great shoulder plate with thorns. She wears such a plate on this side only. */
export function near_upper_arm(layer: Layer) {
  paint_piece(layer, NEAR_UPPER, { ...skin, roundness: 6, runs_into: [NEAR_LOWER] });
  paint_piece(layer, tube('-21,-121,4 -17,-115,4.4 -15,-109,4', 8, false), {
    ...hide,
    roundness: 2,
    outline: 0.8,
  });
  const lame = (shape: string, edge: string) =>
    paint_piece(layer, outline(shape), {
      ...plate,
      colour: DARK_STEEL,
      relief_height: 2,
      relief: (pen) => stroke(pen, edge, 3.4, RAISED, 0.9, [1, 1]),
      paint: (pen) => stroke(pen, edge, 2.6, '#c4cbe4', 1, [1, 1]),
    });
  lame(
    '-20,-125,1 -12,-128 4,-128 14,-124 10,-116 2,-112,1 -8,-116',
    '-20,-124 -8,-116.6 2,-112.6 10,-116.6 14,-123',
  );
  thorn(layer, '-8,-136 -20,-146 -24,-166', 11, DARK_STEEL, TIPPED);
  thorn(layer, '2,-140 -6,-154 -3,-176', 12, DARK_STEEL, TIPPED);
  lame(
    '-22,-130,1 -14,-141 -2,-145 12,-142 20,-132 15,-124 4,-120,1 -8,-123',
    '-22,-129.4 -8,-123.6 4,-120.6 15,-124.6 20,-132',
  );
  thorn(layer, '-12,-130 -28,-132 -42,-143', 10, DARK_STEEL, TIPPED);
  paint_piece(layer, outline('-14,-136,1 -6,-144 6,-146 17,-140 20,-131 12,-129 2,-126,1 -6,-130'), {
    ...plate,
    colour: '#6a62a0',
    roundness: 8,
    relief_height: 2,
    relief: (pen) => {
      stroke(pen, '4,-146 4,-138 2,-128', 2.4, RAISED, 1, [0.2, 0.8]);
      stroke(pen, '13,-142 13,-136 10,-130', 2, RAISED, 0.8, [0.2, 0.8]);
    },
    paint: (pen) => {
      stroke(pen, '-14,-135 -5,-129 2,-126.4 12,-129.6 21,-131', 2.6, GLOW, 0.9, [1, 1]);
      for (const [x, y] of SCRATCHES)
        stroke(pen, `${x},${y} ${x + 3},${y + 2} ${x + 4.6},${y + 4.6}`, 0.8, '#d8d4f4', 0.9);
    },
  });
  for (const [x, y] of [
    [-9, -134.6],
    [3, -130],
    [15, -133.6],
  ] as const)
    rivet(layer, x, y, 1.5, '#e4e8f4');
}

const SCRATCHES = [
  [-8, -141],
  [-3, -139],
  [7, -137],
  [9, -142],
  [15, -138],
] as const;

export function near_forearm(layer: Layer) {
  paint_piece(layer, NEAR_LOWER, {
    ...skin,
    roundness: 5,
    runs_into: [NEAR_UPPER],
    open_at: [[-21.6, -112, 6]],
  });
  paint_piece(layer, limb('-31,-108.4,5.6,5.8 -40,-105.6,5,5 -48,-102.6,4,4'), {
    ...hide,
    roundness: 5,
    outline: 0.9,
    paint: (pen) => {
      for (const x of [-33, -38, -43])
        stroke(pen, `${x - 3},-100 ${x},-106 ${x + 2},-112`, 1.2, GLOW, 0.7, [1, 1]);
    },
  });
  draw_within(layer, place(...NEAR_GRIP, NEAR_TURN), () => slim_fist(layer, SKIN));
}

export const far_upper_arm = (layer: Layer) => {
  paint_piece(layer, FAR_UPPER, { ...skin, roundness: 5 });
};

/** Unlike the upper arm, the far forearm wears steel. */
export function far_forearm(layer: Layer) {
  draw_within(layer, place(...FAR_GRIP, FAR_TURN, 0.78), () => {
    palm(layer, { colour: SKIN, material: 'skin' });
    thumb(layer, { colour: SKIN, material: 'skin' });
  });
  paint_piece(layer, limb('55,-107,5,5.2 66,-112,5,5 77,-119,3.6,3.6'), { ...hide, runs_into: [FAR_UPPER] });
  paint_piece(layer, limb('60,-111,3,3.4 67,-114.6,3.4,3 75,-119,2,2'), { ...plate, roundness: 3 });
}
