// The joints of the skeleton crossbowman. Some bones have joints of their own, so that they can fall out.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import * as arms from './arms.ts';
import * as body from './body.ts';

/**
 * The feet hang on nothing, so the hips can sway while the feet stay planted. The far hand hangs
 * on the near hand and goes along when the crossbow moves. Bones such as near_thigh share their
 * point with the limb joint that carries them: ordinary motions turn near_leg, and only the fall
 * moves the bone alone. Limbs therefore name the carrying joints as their upper parts.
 */
export const rig: Rig = {
  joints: {
    hips: { at: [-13.39, -101.91] },
    trunk: { at: [-13.39, -101.91], on: 'hips' },
    collar: { at: [-9, -130], on: 'hips' },
    head: { at: [1.59, -137.79], on: 'hips' },
    sword: { at: [-25, -86], on: 'hips' },
    near_arm: { at: arms.SHOULDER, on: 'hips' },
    near_upper_bone: { at: arms.SHOULDER, on: 'near_arm' },
    near_forearm: { at: arms.ELBOW, on: 'near_arm' },
    near_lower_bone: { at: arms.ELBOW, on: 'near_forearm' },
    near_hand: { at: arms.HAND, on: 'hips' },
    crossbow: { at: arms.HAND, on: 'near_hand' },
    far_arm: { at: arms.FAR_SHOULDER, on: 'hips' },
    far_upper_bone: { at: arms.FAR_SHOULDER, on: 'far_arm' },
    far_forearm: { at: arms.FAR_ELBOW, on: 'far_arm' },
    far_hand: { at: arms.FAR_HAND, on: 'near_hand' },
    far_grip: { at: arms.FAR_HAND, on: 'far_hand' },
    near_leg: { at: body.HIP, on: 'hips' },
    near_thigh: { at: body.HIP, on: 'near_leg' },
    near_shin: { at: body.KNEE, on: 'near_leg' },
    near_foot: { at: body.ANKLE },
    far_leg: { at: body.FAR_HIP, on: 'hips' },
    far_thigh: { at: body.FAR_HIP, on: 'far_leg' },
    far_shin: { at: body.FAR_KNEE, on: 'far_leg' },
    far_foot: { at: body.FAR_ANKLE },
  },
  limbs: [
    { upper: 'near_arm', lower: 'near_forearm', end: 'near_hand', free: true, stretch: 1.2 },
    { upper: 'far_arm', lower: 'far_forearm', end: 'far_hand', free: true, stretch: 1.2 },
    { upper: 'near_leg', lower: 'near_shin', end: 'near_foot', bend: -1, free: true },
    { upper: 'far_leg', lower: 'far_shin', end: 'far_foot', free: true },
  ],
};

/**
 * Heights grow downwards, so ground 2 puts this foot eight units lower in the picture than the far
 * one at -6, closer to the viewer.
 */
export const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: body.ANKLE,
  ground: 2,
  height: 15,
  heel: 8,
  ball: 13,
};
/**
 * A little smaller than the near foot in height, heel and ball, as suits the foot further away.
 */
export const FAR_FOOT: Foot = {
  joint: 'far_foot',
  ankle: body.FAR_ANKLE,
  ground: -6,
  height: 14,
  heel: 7,
  ball: 11,
};
