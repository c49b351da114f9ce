// The joints of the warrior. He turns around the middle of his trunk; the flail has joints of its own.
import type { Foot } from '../../motions/feet.ts';
import type { Pendulum } from '../../motions/pendulum.ts';
import type { Rig } from '../../rigs/rig.ts';
import { type Matrix, move_point, type Point, place } from '../../tools/shapes.ts';
import { J } from './body.ts';
import { BENDS, GRIP } from './flail.ts';

/** He is drawn larger than he appears on the field, and a little too far to the right. */
export const SPACE: Matrix = place(-7, 0, 0, 0.94);
const at = (point: Point): Point => move_point(SPACE, point);

export const rig: Rig = {
  joints: {
    hips: { at: [-1.4, -96.8] },
    /** Carries the rest of his body, and only moves when he lies on the ground. */
    trunk: { at: [-1.4, -96.8], on: 'hips' },
    head: { at: [14.8, -140], on: 'trunk' },
    near_arm: { at: at(J.near_shoulder), on: 'trunk' },
    near_forearm: { at: at(J.near_elbow), on: 'near_arm' },
    near_hand: { at: at(GRIP), on: 'near_forearm' },
    chain: { at: at(BENDS.handle), on: 'near_hand' },
    lower_chain: { at: at(BENDS.chain), on: 'chain' },
    ball: { at: at(BENDS.ball), on: 'lower_chain' },
    far_arm: { at: at(J.far_shoulder), on: 'trunk' },
    far_forearm: { at: at(J.far_elbow), on: 'far_arm' },
    near_thigh: { at: at(J.near_hip), on: 'trunk' },
    near_shin: { at: at(J.near_knee), on: 'near_thigh' },
    near_foot: { at: at(J.near_ankle) },
    far_thigh: { at: at(J.far_hip), on: 'trunk' },
    far_shin: { at: at(J.far_knee), on: 'far_thigh' },
    far_foot: { at: at(J.far_ankle) },
  },
  limbs: [
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot', stretch: 1.14 },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot', stretch: 1.14 },
  ],
};

/** The middle of the handle. */
const [grip_x, grip_y] = at(GRIP);
export const HANDLE_AT: Point = [grip_x - 10.8, grip_y - 12.4];

export const FLAIL: Pendulum = { joint: 'chain', weight: at(BENDS.ball) };

export const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: at(J.near_ankle),
  ground: 0,
  height: 17,
  heel: 9,
  ball: 20,
};
export const FAR_FOOT: Foot = {
  joint: 'far_foot',
  ankle: at(J.far_ankle),
  ground: -5,
  height: 16,
  heel: 9,
  ball: 19,
};
