// The joints of the trapper. His body is drawn larger than its pictures.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { combine, move_point, type Point, place, turn_around } from '../../tools/shapes.ts';
import { J } from './arms.ts';
import { GRIP } from './spear.ts';

export const SIZE = place(0, 0, 0, 0.765);
export const LEANING = combine(SIZE, turn_around(4, -48, 0.1));
export const HEAD = place(17, -107, -0.05, 0.435);

/** Shrinks a drawing towards a point, for pictures that are smaller than they are drawn. */
export const smaller = ([x, y]: Point, size: number) => combine(place(x, y, 0, size), place(-x, -y));

export const lower = (point: Point) => move_point(SIZE, point);
export const upper = (point: Point) => move_point(LEANING, point);

export const rig: Rig = {
  joints: {
    body: { at: [4.6, -58] },
    head: { at: upper([12, -92]), on: 'body' },
    near_arm: { at: upper(J.near_shoulder), on: 'body' },
    near_forearm: { at: upper(J.near_elbow), on: 'near_arm' },
    spear: { at: upper(GRIP), on: 'near_forearm' },
    far_arm: { at: upper(J.far_shoulder), on: 'body' },
    far_forearm: { at: upper(J.far_elbow), on: 'far_arm' },
    fishes: { at: lower([-3, -46]), on: 'body' },
    near_thigh: { at: lower(J.near_hip), on: 'body' },
    near_knee: { at: lower(J.near_knee), on: 'near_thigh' },
    near_breeches: { at: lower(J.near_hip) },
    near_calf: { at: lower(J.near_knee) },
    near_shin: { at: lower(J.near_knee) },
    near_foot: { at: lower(J.near_ankle) },
    far_thigh: { at: lower(J.far_hip), on: 'body' },
    far_shin: { at: lower(J.far_knee) },
    far_foot: { at: lower(J.far_ankle) },
  },
  limbs: [
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot', stretch: 1.2 },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot', stretch: 1.2 },
  ],
  // The near knee can move out along its thigh, which then looks longer; the shin reaches from there to the foot. A
  // pose that moves the body has to put the near foot somewhere too, or the shin goes with the thigh.
  spans: { near_breeches: ['near_thigh', 'near_knee'], near_calf: ['near_knee', 'near_foot'] },
};

const bare = { height: 13, heel: 7, ball: 16 };
export const NEAR_FOOT: Foot = { joint: 'near_foot', ankle: lower(J.near_ankle), ground: 0, ...bare };
export const FAR_FOOT: Foot = { joint: 'far_foot', ankle: lower(J.far_ankle), ground: -4, ...bare };
