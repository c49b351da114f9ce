// The joints of the jackal warrior. The shield goes where a pose puts it, and the far arm follows.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { move_point, type Point, turn_around } from '../../tools/shapes.ts';
import { SHIELD } from './shield.ts';
import { GRIP } from './sword.ts';

/** Everything above the belt leans into the fight. */
export const LEANING = turn_around(0, -95, 0.05);
/**
 * Takes a point as measured on the upright body and leans it with the rest. The hip joint is the
 * centre of that turn, so it needs no correction.
 */
const upper = (x: number, y: number): Point => move_point(LEANING, [x, y]);

const NEAR_ANKLE: Point = [-25, -14];
const FAR_ANKLE: Point = [29, -19];

/**
 * The far hand hangs on the shield, so moving the shield draws that arm along. The grip and the
 * shield's centre are given in final positions and do not pass through the lean.
 */
export const rig: Rig = {
  joints: {
    hips: { at: [0, -95] },
    head: { at: upper(10, -150), on: 'hips' },
    near_upper_arm: { at: upper(-13, -140), on: 'hips' },
    near_forearm: { at: upper(-39, -109) },
    near_hand: { at: GRIP, on: 'hips' },
    far_upper_arm: { at: upper(24, -140), on: 'hips' },
    far_forearm: { at: upper(42, -113) },
    far_hand: { at: upper(72, -105), on: 'shield' },
    shield: { at: SHIELD, on: 'hips' },
    near_thigh: { at: [-4, -96], on: 'hips' },
    near_shin: { at: [-2, -61] },
    near_foot: { at: NEAR_ANKLE },
    far_thigh: { at: [12, -98], on: 'hips' },
    far_shin: { at: [36, -67] },
    far_foot: { at: FAR_ANKLE },
  },
  limbs: [
    { upper: 'near_upper_arm', lower: 'near_forearm', end: 'near_hand', stretch: 1.12 },
    { upper: 'far_upper_arm', lower: 'far_forearm', end: 'far_hand', stretch: 1.2 },
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot' },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot' },
  ],
};

/**
 * The height is the distance from ankle to ground and must fit both feet: 0 less -14 and -5 less
 * -19 both give 14.
 */
const sandal = { height: 14, heel: 9, ball: 18 };
export const NEAR_FOOT: Foot = { joint: 'near_foot', ankle: NEAR_ANKLE, ground: 0, ...sandal };
export const FAR_FOOT: Foot = { joint: 'far_foot', ankle: FAR_ANKLE, ground: -5, ...sandal };
