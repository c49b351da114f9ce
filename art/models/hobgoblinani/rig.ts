// The joints of the goblin. Shin and boot are one piece that stands on the ground. The baggy trousers stretch from the
// hip down to it, however far that is.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { move_point, type Point, turn_around } from '../../tools/shapes.ts';
import * as arms from './arms.ts';
import { GRIP } from './club.ts';
import { FAR_LEG, NEAR_LEG } from './legs.ts';

export const LEANING = turn_around(2, -46, 0.08);
const upper = (point: Point) => move_point(LEANING, point);

export const rig: Rig = {
  joints: {
    hips: { at: [2, -48] },
    head: { at: upper([8, -92]), on: 'hips' },
    near_arm: { at: upper(arms.NEAR_SHOULDER), on: 'hips' },
    near_forearm: { at: upper(arms.NEAR_ELBOW), on: 'near_arm' },
    club: { at: upper([GRIP[0] + 4.9, GRIP[1] + 1.2]), on: 'near_forearm' },
    far_arm: { at: upper(arms.FAR_SHOULDER), on: 'hips' },
    far_forearm: { at: upper(arms.FAR_ELBOW), on: 'far_arm' },
    near_hip: { at: NEAR_LEG.hip, on: 'hips' },
    near_foot: { at: NEAR_LEG.ankle },
    near_knee: { at: NEAR_LEG.knee, on: 'near_foot' },
    near_thigh: { at: NEAR_LEG.hip },
    far_hip: { at: FAR_LEG.hip, on: 'hips' },
    far_foot: { at: FAR_LEG.ankle },
    far_knee: { at: FAR_LEG.knee, on: 'far_foot' },
    far_thigh: { at: FAR_LEG.hip },
  },
  limbs: [],
  spans: { near_thigh: ['near_hip', 'near_knee'], far_thigh: ['far_hip', 'far_knee'] },
};

const boot = { height: 15, heel: 8, ball: 16 };
export const NEAR_FOOT: Foot = { joint: 'near_foot', ankle: NEAR_LEG.ankle, ground: 0, ...boot };
export const FAR_FOOT: Foot = { joint: 'far_foot', ankle: FAR_LEG.ankle, ground: -5, ...boot };
