// The joints of the spearman. Both hands hold the spear: the far one follows the near one.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { type Matrix, move_point, type Point } from '../../tools/shapes.ts';

/** He is drawn larger than his pictures are; this shrinks him. */
const SIZE = 0.86;
export const SMALL: Matrix = [SIZE, 0, 0, SIZE, 0, 0];
const small = (x: number, y: number): Point => move_point(SMALL, [x, y]);

export const FIST = small(-11, -65);
/** Where the spear points, in radians. */
export const AIM = -0.24;

export const rig: Rig = {
  joints: {
    hips: { at: [18.67, -72.8] },
    head: { at: small(12, -106), on: 'hips' },
    near_upper_arm: { at: small(-10, -99), on: 'hips' },
    near_forearm: { at: small(-36, -78) },
    near_hand: { at: FIST, on: 'hips' },
    far_upper_arm: { at: small(27, -101), on: 'hips' },
    far_forearm: { at: small(43, -92) },
    far_hand: { at: small(52, -80.5), on: 'near_hand' },
    near_thigh: { at: small(-8, -46), on: 'hips' },
    near_shin: { at: small(-23.5, -27.5) },
    near_foot: { at: small(-41, -12) },
    far_thigh: { at: small(12, -48), on: 'hips' },
    far_shin: { at: small(37, -34) },
    far_foot: { at: small(36, -13) },
  },
  limbs: [
    { upper: 'near_upper_arm', lower: 'near_forearm', end: 'near_hand', stretch: 1.25 },
    { upper: 'far_upper_arm', lower: 'far_forearm', end: 'far_hand', stretch: 1.8 },
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot', stretch: 1.3 },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot', stretch: 1.3 },
  ],
};

const foot = (joint: string, ground: number): Foot => {
  const { at } = rig.joints[joint];
  return { joint, ankle: at, ground, height: ground - at[1], heel: 8, ball: 15 };
};
export const NEAR_FOOT = foot('near_foot', 0);
export const FAR_FOOT = foot('far_foot', -3.5);
