// The joints of the foot soldier. Each foot is one piece with its shin.
import type { FirmLeg } from '../../motions/firm_feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { ELBOW, FAR_SHOULDER, SHOULDER } from './arms.ts';
import { FAR_HIP, FAR_KNEE, HIP, KNEE } from './body.ts';

export const rig: Rig = {
  joints: {
    body: { at: [-9.92, -115.28] },
    trunk: { at: [-9.92, -115.28], on: 'body' },
    head: { at: [4.56, -148.48], on: 'body' },
    near_arm: { at: SHOULDER, on: 'body' },
    near_forearm: { at: ELBOW, on: 'near_arm' },
    far_arm: { at: FAR_SHOULDER, on: 'body' },
    near_leg: { at: HIP, on: 'body' },
    near_thigh: { at: HIP, on: 'near_leg' },
    near_shin: { at: KNEE, on: 'near_leg' },
    far_leg: { at: FAR_HIP, on: 'body' },
    far_thigh: { at: FAR_HIP, on: 'far_leg' },
    far_shin: { at: FAR_KNEE, on: 'far_leg' },
  },
  limbs: [],
};

export const NEAR_LEG: FirmLeg = {
  hip: 'near_leg',
  knee: 'near_shin',
  foot: {
    joint: 'near_foot',
    ankle: [-69.4, -17.8],
    ground: 0.6,
    height: 11,
    heel: 7,
    ball: 17,
    flat: -29.7,
  },
};
export const FAR_LEG: FirmLeg = {
  hip: 'far_leg',
  knee: 'far_shin',
  foot: { joint: 'far_foot', ankle: [10.5, -15.5], ground: -6, height: 9.5, heel: 7, ball: 15 },
};
