// Bare legs in boots and fur.

import { fur, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { boot } from '../shared/boots.ts';
import type { Muscle } from '../shared/hide.ts';
import { FUR } from '../shared/palette.ts';
import { down_limb, dusk, muscled_skin, WARM_LIP } from '../shared/war_gear.ts';
import { BOOTS, IRON, SKIN } from './colours.ts';
import { FAR_LEG, NEAR_LEG } from './rig.ts';

/**
 * Two broad muscles with a groove between them, then a fold above the knee and the kneecap below
 * it.
 */
const THIGH: readonly Muscle[] = [
  ['7,-4 9,16 7,34', 13, 0.9],
  ['-7,0 -8,16 -4,34', 10, 0.7],
  ['-1,2 1,18 1,34', 3, -0.9],
  ['-6,40 1,38 8,41', 2.4, -0.8],
  ['1,44 2,46 3,48', 9, 0.7],
];

/**
 * Serves both legs, with the hip at the origin. It reaches down to y 48, while the knees are about
 * 42 and 43 from the hips, so the skin runs on behind the boot and no gap opens at the joint.
 */
const thigh = (layer: Layer) =>
  muscled_skin(layer, '-13,-6 0,-12 13,-6 17,8 15,24 10,37 9,48 -7,48 -9,36 -14,22 -16,6', SKIN, THIGH, {
    roundness: 12,
    paint: (pen) => dusk(pen, 0, -2, 22, 18, 0.6),
  });

/** A boot wound with straps, fur at its top, with the origin at the knee. */
function shin(layer: Layer) {
  // The leather ends at y 43, about the distance from knee to ankle. The outline is open there, so
  // that the shaft runs on into the foot.
  paint_piece(layer, outline('-10,6 10,6 10.6,16 8.4,30 6.6,43 -6.6,43 -8.6,32 -12.6,20'), {
    material: 'leather',
    colour: BOOTS,
    roundness: 8,
    relief_height: 3,
    lip: WARM_LIP,
    open_at: [[0, 43, 9]],
  });
  // The first two straps slope in opposite ways and cross near 0,25, where the rivet below holds
  // them.
  for (const strap of [
    '-12.6,20,3.6 0,26,4 9.6,24,3.6',
    '10,17,3.6 0,24,4 -10.4,28,3.6',
    '-9,36,3.6 0,39,4 7.6,36,3.6',
  ])
    paint_piece(layer, tube(strap, 8), {
      material: 'leather',
      colour: '#3c2218',
      roundness: 1.8,
      outline: 0.8,
    });
  rivet(layer, 0, 25, 2, IRON);
  // The lower row is listed first and the upper one, with its own length of 11, second. Together
  // they hide the edge of the leather at y 6.
  const row = { length: 12, width: 9, from: 2.1, to: 1 };
  fur(
    layer,
    [
      { ...row, line: '-12,6 0,9 11,5', count: 8 },
      { ...row, line: '-10,1 0,3 9,0', count: 7, length: 11 },
    ],
    FUR,
    7,
  );
}

/**
 * The near leg is drawn at 1.02 and the far one at 0.96 and 0.94, which puts the far one deeper in
 * the picture.
 */
export const rleg1 = (layer: Layer) =>
  down_limb(layer, NEAR_LEG.hip, NEAR_LEG.knee, () => thigh(layer), 1.02);

export const rleg2 = (layer: Layer) =>
  down_limb(layer, NEAR_LEG.knee, NEAR_LEG.ankle, () => shin(layer), 1.02);

/**
 * The near boot stands 19 below its ankle, as the far one does: -19 to 0 here, -26 to -7 there. If
 * an ankle moves in rig.ts, its boot has to be moved by hand.
 */
export const rleg3 = (layer: Layer) =>
  draw_within(layer, place(-49, 0, 0.04, 1.18), () => boot(layer, BOOTS));

export const lleg1 = (layer: Layer) => down_limb(layer, FAR_LEG.hip, FAR_LEG.knee, () => thigh(layer), 0.96);

export const lleg2 = (layer: Layer) => down_limb(layer, FAR_LEG.knee, FAR_LEG.ankle, () => shin(layer), 0.94);

/**
 * Higher in the picture and smaller than the near boot, since this foot stands further away.
 */
export const lleg3 = (layer: Layer) => draw_within(layer, place(51, -7, 0, 1.1), () => boot(layer, BOOTS));
