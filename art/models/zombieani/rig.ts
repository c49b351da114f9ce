// The joints of the zombie. His legs are attached in the middle of the thighs, where the smock ends; when he walks
// they swing from the hips above.
import type { FirmLeg } from '../../motions/firm_feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import * as arms from './arms.ts';
import * as body from './body.ts';

export const rig: Rig = {
  joints: {
    body: { at: [-5.02, -76.88] },
    head: { at: [31, -140], on: 'body' },
    near_arm: { at: arms.SHOULDER, on: 'body' },
    near_forearm: { at: arms.ELBOW, on: 'near_arm' },
    near_hand: { at: arms.HAND, on: 'near_forearm' },
    far_arm: { at: arms.FAR_SHOULDER, on: 'body' },
    far_forearm: { at: arms.FAR_ELBOW, on: 'far_arm' },
    near_hip: { at: [-10, -82], on: 'body' },
    near_leg: { at: body.HIP, on: 'near_hip' },
    near_shin: { at: body.KNEE, on: 'near_leg' },
    far_hip: { at: [-7, -80], on: 'body' },
    far_leg: { at: body.FAR_HIP, on: 'far_hip' },
    far_shin: { at: body.FAR_KNEE, on: 'far_leg' },
  },
  limbs: [],
};

export const NEAR_LEG: FirmLeg = {
  hip: 'near_hip',
  knee: 'near_shin',
  foot: { joint: 'near_foot', ankle: body.ANKLE, ground: 2, height: 16, heel: 8, ball: 23 },
};
export const FAR_LEG: FirmLeg = {
  hip: 'far_hip',
  knee: 'far_shin',
  foot: { joint: 'far_foot', ankle: body.FAR_ANKLE, ground: -5, height: 14, heel: 8, ball: 18 },
};
