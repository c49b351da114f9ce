// The joints of the dancer. Her arms turn at their joints, the blades in her hands.
import type { Foot } from '../../motions/feet.ts';
import type { FirmLeg } from '../../motions/firm_feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { move_point, type Point, place } from '../../tools/shapes.ts';
import { FAR_GRIP, NEAR_GRIP } from './blades.ts';

/** Lifts everything above the hips, which is painted 7 pixels too low. */
export const LIFTED = place(0, -7);

export const WHIRL: Point = [94.4, -154.7];

export const rig: Rig = {
  joints: {
    hips: { at: [-4.5, -95] },
    head: { at: [9, -156], on: 'hips' },
    braid: { at: [0, -180], on: 'head' },
    skirt: { at: [2, -98], on: 'hips' },
    near_upper_arm: { at: [-10, -149], on: 'hips' },
    near_forearm: { at: [-35, -165], on: 'near_upper_arm' },
    near_blade: { at: move_point(LIFTED, NEAR_GRIP), on: 'near_forearm' },
    far_upper_arm: { at: [19, -145], on: 'hips' },
    far_forearm: { at: [44, -130], on: 'far_upper_arm' },
    far_blade: { at: move_point(LIFTED, FAR_GRIP), on: 'far_forearm' },
    /** The whirling disc in front of her, as far away as the figure's data require. */
    whirl: { at: WHIRL, on: 'hips' },
    near_thigh: { at: [-5, -90], on: 'hips' },
    near_shin: { at: [13, -55], on: 'near_thigh' },
    near_foot: { at: [-14, -17] },
    far_thigh: { at: [10, -90], on: 'hips' },
    far_shin: { at: [40, -62], on: 'far_thigh' },
    far_foot: { at: [62, -25] },
  },
  limbs: [
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot', free: true },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot', free: true },
  ],
};

/** She stands on her toes. */
export const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: [-14, -17],
  ground: 0,
  height: 17,
  heel: 7,
  ball: 20,
};
export const FAR_FOOT: Foot = {
  joint: 'far_foot',
  ankle: [62, -25],
  ground: -5,
  height: 18,
  heel: 7,
  ball: 20,
  flat: -17,
};
export const STIFF_LEGS: readonly FirmLeg[] = [
  { hip: 'near_thigh', knee: 'near_shin', foot: NEAR_FOOT },
  { hip: 'far_thigh', knee: 'far_shin', foot: FAR_FOOT },
];
