// The joints of the peasant. His far hand holds the shaft, and the far arm follows it.
import type { FirmLeg } from '../../motions/firm_feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { move_point, type Point, place } from '../../tools/shapes.ts';
import * as joints from './joints.ts';

/** Makes him smaller: he is painted at the size of any man, but is a small one. */
export const SMALL = place(0, 0, 0, 0.8);
const small = (point: Point) => move_point(SMALL, point);

export const rig: Rig = {
  joints: {
    hips: { at: [7.46, -70.97] },
    head: { at: small([22, -143]), on: 'hips' },
    near_arm: { at: small(joints.SHOULDER), on: 'hips' },
    near_forearm: { at: small(joints.ELBOW), on: 'near_arm' },
    weapon: { at: small(joints.HAND), on: 'near_forearm' },
    far_upper_arm: { at: small(joints.FAR_SHOULDER), on: 'hips' },
    far_forearm: { at: small(joints.FAR_ELBOW) },
    far_hand: { at: small(joints.FAR_HAND), on: 'weapon' },
    near_leg: { at: small(joints.HIP), on: 'hips' },
    near_shin: { at: small(joints.KNEE), on: 'near_leg' },
    far_leg: { at: small(joints.FAR_HIP), on: 'hips' },
    far_shin: { at: small(joints.FAR_KNEE), on: 'far_leg' },
  },
  limbs: [{ upper: 'far_upper_arm', lower: 'far_forearm', end: 'far_hand', stretch: 1.4 }],
};

export const NEAR_LEG: FirmLeg = {
  hip: 'near_leg',
  knee: 'near_shin',
  foot: { joint: 'near_foot', ankle: small(joints.ANKLE), ground: 1.5, height: 10, heel: 8, ball: 15 },
};
export const FAR_LEG: FirmLeg = {
  hip: 'far_leg',
  knee: 'far_shin',
  foot: { joint: 'far_foot', ankle: small(joints.FAR_ANKLE), ground: -3, height: 10, heel: 8, ball: 15 },
};
