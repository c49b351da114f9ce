// The joints of the recruit. The far arm is one piece that stretches from the shoulder to the pole, wherever the pole
// goes.
import type { FirmLeg } from '../../motions/firm_feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { combine, move_point, type Point, place, turn_around } from '../../tools/shapes.ts';
import * as joints from './joints.ts';

/** Scales him to his size on the field: he is painted as tall as any man, but is a small one. */
export const SMALL = place(0, 0, 0, 0.8);
/** From the waist up he leans into the thrust. */
export const LEANING = combine(SMALL, turn_around(2, -92, 0.075));

const upper = (point: Point) => move_point(LEANING, point);
const lower = (point: Point) => move_point(SMALL, point);

export const rig: Rig = {
  joints: {
    hips: { at: [1.6, -73.6] },
    head: { at: upper([22.4, -150]), on: 'hips' },
    near_arm: { at: upper(joints.SHOULDER), on: 'hips' },
    near_forearm: { at: upper(joints.ELBOW), on: 'near_arm' },
    weapon: { at: upper(joints.HAND), on: 'near_forearm' },
    far_shoulder: { at: upper(joints.FAR_SHOULDER), on: 'hips' },
    far_hand: { at: upper(joints.FAR_HAND), on: 'weapon' },
    far_arm: { at: upper(joints.FAR_SHOULDER) },
    near_leg: { at: lower(joints.HIP), on: 'hips' },
    near_shin: { at: lower(joints.KNEE), on: 'near_leg' },
    far_leg: { at: lower(joints.FAR_HIP), on: 'hips' },
    far_shin: { at: lower(joints.FAR_KNEE), on: 'far_leg' },
  },
  limbs: [],
  spans: { far_arm: ['far_shoulder', 'far_hand'] },
};

export const NEAR_LEG: FirmLeg = {
  hip: 'near_leg',
  knee: 'near_shin',
  foot: { joint: 'near_foot', ankle: lower(joints.ANKLE), ground: 1, height: 15, heel: 7, ball: 15 },
};
export const FAR_LEG: FirmLeg = {
  hip: 'far_leg',
  knee: 'far_shin',
  foot: { joint: 'far_foot', ankle: lower(joints.FAR_ANKLE), ground: -3, height: 12, heel: 7, ball: 15 },
};
