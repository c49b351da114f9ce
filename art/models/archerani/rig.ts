// The joints of the castle's bowman. Arms and legs turn at their joints, unless a pose places the hand or foot.

import type { Foot } from '../../motions/feet.ts';
import type { FirmLeg } from '../../motions/firm_feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { move_point, type Point } from '../../tools/shapes.ts';
import type { Leg } from '../shared/booted_legs.ts';
import { lean_of } from '../shared/limbs.ts';
import * as bow from './bow.ts';
import { BUILD } from './colours.ts';

/**
 * Sets out the skeleton that the motions move. Points measured on the unscaled drawing pass
 * through `built` or `at`, which apply `BUILD`, so a hip at -9, -84 becomes a joint at -8.19,
 * -81.06. The hips and the head are written as finished positions and skip that step. The bow's
 * points come from its own module, which keeps the joints on the painted grip, nock and tips.
 */
const built = (x: number, y: number) => move_point(BUILD, [x, y]);

/**
 * Both legs are given in units before `BUILD`, and `at` scales them where they become joints.
 * Passing in points that are already scaled would shrink them twice.
 */
export const FAR_LEG: Leg = { hip: [11, -84], knee: [27, -54], ankle: [29, -23], size: 0.95 };
export const NEAR_LEG: Leg = { hip: [-9, -84], knee: [-17, -51], ankle: [-34, -17], size: 1 };
const at = (point: Point) => built(...point);

/**
 * Measured between the tips after scaling. `BUILD` narrows more than it shortens, so the string's
 * lean is not quite the bow's own `LEAN`.
 */
export const STRING_TURN = lean_of(at(bow.UPPER_TIP), at(bow.LOWER_TIP));

/**
 * The far hand carries the bow, the bow carries the nock, and the nock carries the near hand, so
 * moving the far hand takes the whole group along. The feet and the two string halves have no
 * parent: feet stay put while the hips move, and each string half is stretched between its tip and
 * the nock by `spans`. Only the arms have a `stretch`.
 */
export const rig: Rig = {
  joints: {
    hips: { at: [-3.84, -99.37] },
    head: { at: [13.6, -149.6], on: 'hips' },
    cloak: { at: built(4, -143), on: 'hips' },
    near_upper_arm: { at: built(-7, -134), on: 'hips' },
    near_forearm: { at: built(-3, -102), on: 'near_upper_arm' },
    near_hand: { at: at(bow.NOCK), on: 'nock' },
    held_arrow: { at: at(bow.NOCK), on: 'near_hand' },
    far_upper_arm: { at: built(24, -136), on: 'hips' },
    far_forearm: { at: built(43, -118), on: 'far_upper_arm' },
    far_hand: { at: at(bow.GRIP), on: 'hips' },
    bow: { at: at(bow.GRIP), on: 'far_hand' },
    upper_bow: { at: at(bow.GRIP), on: 'bow' },
    lower_bow: { at: at(bow.GRIP), on: 'bow' },
    nock: { at: at(bow.NOCK), on: 'bow' },
    upper_tip: { at: at(bow.UPPER_TIP), on: 'upper_bow' },
    lower_tip: { at: at(bow.LOWER_TIP), on: 'lower_bow' },
    upper_string: { at: at(bow.UPPER_TIP) },
    lower_string: { at: at(bow.LOWER_TIP) },
    near_thigh: { at: at(NEAR_LEG.hip), on: 'hips' },
    near_shin: { at: at(NEAR_LEG.knee), on: 'near_thigh' },
    near_foot: { at: at(NEAR_LEG.ankle) },
    far_thigh: { at: at(FAR_LEG.hip), on: 'hips' },
    far_shin: { at: at(FAR_LEG.knee), on: 'far_thigh' },
    far_foot: { at: at(FAR_LEG.ankle) },
  },
  limbs: [
    { upper: 'near_upper_arm', lower: 'near_forearm', end: 'near_hand', free: true, stretch: 1.12 },
    { upper: 'far_upper_arm', lower: 'far_forearm', end: 'far_hand', free: true, stretch: 1.12 },
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot', free: true },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot', free: true },
  ],
  spans: { upper_string: ['upper_tip', 'nock'], lower_string: ['lower_tip', 'nock'] },
};

/**
 * Y grows downwards, so a ground of -4 puts this foot 5 units higher than the near one, which
 * stands at 1. The height fits the scaled ankle: -22.2 is about 18 above -4.
 */
export const FAR_FOOT: Foot = {
  joint: 'far_foot',
  ankle: at(FAR_LEG.ankle),
  ground: -4,
  height: 18,
  heel: 8,
  ball: 16,
};
export const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: at(NEAR_LEG.ankle),
  ground: 1,
  height: 17,
  heel: 8,
  ball: 16,
};
/** The legs for motions in which the knees keep their bend. */
export const STIFF_LEGS: readonly FirmLeg[] = [
  { hip: 'near_thigh', knee: 'near_shin', foot: NEAR_FOOT },
  { hip: 'far_thigh', knee: 'far_shin', foot: FAR_FOOT },
];
