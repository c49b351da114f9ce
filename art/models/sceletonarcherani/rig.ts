// The joints of the skeleton bowman. Both arms hang free until a pose says where the hands are.
import type { FirmLeg } from '../../motions/firm_feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import * as arms from './arms.ts';
import * as body from './body.ts';
import * as bow from './bow.ts';

export const rig: Rig = {
  joints: {
    hips: { at: [-8.23, -102.76] },
    head: { at: [13, -133], on: 'hips' },
    near_upper_arm: { at: arms.SHOULDER, on: 'hips' },
    near_forearm: { at: arms.ELBOW, on: 'near_upper_arm' },
    near_hand: { at: arms.HAND, on: 'nock' },
    arrow: { at: bow.ARROW_FOOT, on: 'near_hand' },
    far_upper_arm: { at: arms.FAR_SHOULDER, on: 'hips' },
    far_forearm: { at: bow.FAR_ELBOW, on: 'far_upper_arm' },
    far_hand: { at: bow.GRIP, on: 'hips' },
    nock: { at: bow.NOCK, on: 'far_forearm' },
    upper_tip: { at: bow.UPPER_TIP, on: 'far_forearm' },
    lower_tip: { at: bow.LOWER_TIP, on: 'far_forearm' },
    upper_string: { at: bow.NOCK },
    lower_string: { at: bow.NOCK },
    near_leg: { at: body.HIP, on: 'hips' },
    near_shin: { at: body.KNEE, on: 'near_leg' },
    far_leg: { at: body.FAR_HIP, on: 'hips' },
    far_shin: { at: body.FAR_KNEE, on: 'far_leg' },
  },
  limbs: [
    { upper: 'near_upper_arm', lower: 'near_forearm', end: 'near_hand', free: true },
    { upper: 'far_upper_arm', lower: 'far_forearm', end: 'far_hand', free: true },
  ],
  spans: { upper_string: ['nock', 'upper_tip'], lower_string: ['nock', 'lower_tip'] },
};

export const NEAR_LEG: FirmLeg = {
  hip: 'near_leg',
  knee: 'near_shin',
  foot: { joint: 'near_foot', ankle: [7, -11], ground: 1, height: 12, heel: 7, ball: 17 },
};
export const FAR_LEG: FirmLeg = {
  hip: 'far_leg',
  knee: 'far_shin',
  foot: { joint: 'far_foot', ankle: [-35, -19], ground: -5, height: 9.4, heel: 6.4, ball: 15, flat: -25 },
};
