// The joints of the giant. His legs turn at their joints, unless a pose places the feet.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { move_point, type Point, turn_around } from '../../tools/shapes.ts';
import { FAR_ARM, NEAR_ARM } from './arms.ts';
import * as legs from './legs.ts';

/** The whole trunk leans into the fight. */
export const LEANING = turn_around(2, -92, 0.07);
const upper = (point: Point) => move_point(LEANING, point);

export const rig: Rig = {
  joints: {
    hips: { at: [6, -90] },
    head: { at: upper([23.4, -150.4]), on: 'hips' },
    near_arm: { at: upper(NEAR_ARM.shoulder), on: 'hips' },
    near_forearm: { at: upper(NEAR_ARM.elbow), on: 'near_arm' },
    mace: { at: upper(NEAR_ARM.wrist), on: 'near_forearm' },
    far_arm: { at: upper(FAR_ARM.shoulder), on: 'hips' },
    far_forearm: { at: upper(FAR_ARM.elbow), on: 'far_arm' },
    blade: { at: upper(FAR_ARM.wrist), on: 'far_forearm' },
    near_leg: { at: legs.NEAR_LEG.hip, on: 'hips' },
    near_shin: { at: legs.NEAR_LEG.knee, on: 'near_leg' },
    near_foot: { at: legs.NEAR_LEG.ankle },
    far_leg: { at: legs.FAR_LEG.hip, on: 'hips' },
    far_shin: { at: legs.FAR_LEG.knee, on: 'far_leg' },
    far_foot: { at: legs.FAR_LEG.ankle },
  },
  limbs: [
    { upper: 'near_leg', lower: 'near_shin', end: 'near_foot', free: true },
    { upper: 'far_leg', lower: 'far_shin', end: 'far_foot', free: true },
  ],
};

export const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: legs.NEAR_LEG.ankle,
  ground: 0,
  height: 17,
  heel: 16,
  ball: 20,
};
export const FAR_FOOT: Foot = { ...NEAR_FOOT, joint: 'far_foot', ankle: legs.FAR_LEG.ankle, ground: -5 };
