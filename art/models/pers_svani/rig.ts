// The joints of the shaman.
import { type HeroMeasures, hero_feet, hero_rig } from '../../rigs/hero.ts';
import { place } from '../../tools/shapes.ts';
import type { Leg } from './legs.ts';

export const NEAR_LEG: Leg = { hip: [-8, -100], knee: [-25.5, -59], ankle: [-47, -18], size: 1 };
export const FAR_LEG: Leg = { hip: [12, -100], knee: [42, -65], ankle: [49, -22], size: 0.95 };
/** In its own space the sabre points up, with the near hand at the origin. */
export const SABRE_TURN = 0.5;
export const SABRE = place(-39, -208, SABRE_TURN);

const measures: HeroMeasures = {
  waist: [4, -108],
  neck: [14, -168],
  collar: [0, -158],
  near_arm: { shoulder: [-13, -157], elbow: [-47, -171], hand: [-39, -208] },
  far_arm: { shoulder: [24, -155], elbow: [50, -141], hand: [79, -158] },
  near_leg: NEAR_LEG,
  far_leg: FAR_LEG,
  arm_stretch: 1.25,
};
export const PALM = measures.far_arm.hand;
export const rig = hero_rig(measures, { joints: { coat: { at: measures.waist, on: 'hips' } } });
export const feet = hero_feet(measures, 1, -4);
