// The joints of the dune raider. His near hand rests on the string and moves with it.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { move_point, type Point, place } from '../../tools/shapes.ts';
import { ELBOW } from './arms.ts';
import { GRIP, LOWER_TIP, NOCK, UPPER_TIP } from './bow.ts';

/**
 * The scale of the whole man. The drawings are made in unscaled coordinates, and the joints below
 * are brought to the same size through at.
 */
export const SIZE = place(0, 0, 0, 0.93);
/**
 * Turns a point of the drawing into a point of the rig: -4,-60 becomes -3.72,-55.8. A joint
 * written without it would sit beside its drawing.
 */
export const at = (x: number, y: number): Point => move_point(SIZE, [x, y]);

const NEAR_ANKLE = at(-38, -12);
const FAR_ANKLE = at(20, -15);

/**
 * The near hand hangs on a long chain: hips, far hand, bow, nock, near hand, held arrow. Moving
 * the nock therefore pulls the hand and the arrow along, and moving the far hand carries the bow
 * and whatever hangs on it. The two strings have no parent. They are spanned between a tip of the
 * bow and the nock, so they follow when the bow bends or the string is drawn.
 */
export const rig: Rig = {
  joints: {
    hips: { at: at(-4, -60) },
    head: { at: at(0, -99), on: 'hips' },
    near_upper_arm: { at: at(-18, -93), on: 'hips' },
    near_forearm: { at: at(...ELBOW) },
    near_hand: { at: at(...NOCK), on: 'nock' },
    held_arrow: { at: at(...NOCK), on: 'near_hand' },
    far_upper_arm: { at: at(10, -91), on: 'hips' },
    far_forearm: { at: at(34, -90) },
    far_hand: { at: at(...GRIP), on: 'hips' },
    bow: { at: at(...GRIP), on: 'far_hand' },
    upper_bow: { at: at(...GRIP), on: 'bow' },
    lower_bow: { at: at(...GRIP), on: 'bow' },
    nock: { at: at(...NOCK), on: 'bow' },
    upper_tip: { at: at(...UPPER_TIP), on: 'upper_bow' },
    lower_tip: { at: at(...LOWER_TIP), on: 'lower_bow' },
    upper_string: { at: at(...UPPER_TIP) },
    lower_string: { at: at(...LOWER_TIP) },
    near_thigh: { at: at(-17, -57), on: 'hips' },
    near_shin: { at: at(-23, -38) },
    near_foot: { at: NEAR_ANKLE },
    far_thigh: { at: at(7, -60), on: 'hips' },
    far_shin: { at: at(22, -42) },
    far_foot: { at: FAR_ANKLE },
  },
  limbs: [
    { upper: 'near_upper_arm', lower: 'near_forearm', end: 'near_hand', stretch: 1.2 },
    { upper: 'far_upper_arm', lower: 'far_forearm', end: 'far_hand', stretch: 1.2 },
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot', stretch: 1.12 },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot', stretch: 1.12 },
  ],
  spans: { upper_string: ['upper_tip', 'nock'], lower_string: ['lower_tip', 'nock'] },
};

const bare = { height: 11, heel: 8, ball: 24 };
export const NEAR_FOOT: Foot = { joint: 'near_foot', ankle: NEAR_ANKLE, ground: 0, ...bare };
/**
 * The ankle has been scaled by at, while ground is written directly. The -3 matches the far foot,
 * which is drawn higher than the near one.
 */
export const FAR_FOOT: Foot = { joint: 'far_foot', ankle: FAR_ANKLE, ground: -3, ...bare };
