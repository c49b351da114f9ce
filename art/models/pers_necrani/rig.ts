// The joints of the necromancer. He is painted at the size of any man and then enlarged by a tenth.
import { type HeroMeasures, hero_feet, hero_rig } from '../../rigs/hero.ts';
import { move_point, type Point, place } from '../../tools/shapes.ts';
import { type RobedLeg, robed_leg } from '../shared/robes/legs.ts';

const SIZE = 1.1;
export const HERO = place(0, 0, 0, SIZE);
/** In its own space the scythe stands upright, with the near hand at the origin. */
export const SCYTHE = place(18, -108.5, 0.302);
export const HEAD = place(9, -160, 0.16, 0.36);
export const FAR_LEG: RobedLeg = { hip: [4, -86], knee: [17, -54], ankle: [22, -22], size: 0.95 };
export const NEAR_LEG: RobedLeg = { hip: [-12, -86], knee: [-20, -50], ankle: [-42, -17], size: 1 };

const at = (x: number, y: number): Point => move_point(HERO, [x, y]);
const measures: HeroMeasures = {
  waist: at(0, -96),
  neck: at(4, -144),
  collar: at(-4, -144),
  near_arm: { shoulder: at(-12, -136), elbow: at(-12, -102), hand: at(18, -108.5) },
  far_arm: { shoulder: at(20, -134), elbow: at(34, -116), hand: at(53, -121) },
  near_leg: robed_leg(NEAR_LEG, SIZE),
  far_leg: robed_leg(FAR_LEG, SIZE),
  arm_stretch: 1.25,
  planted: 'near_hand',
};
export const rig = hero_rig(measures, { joints: { robe: { at: measures.waist, on: 'hips' } } });
export const feet = hero_feet(measures, 1, -5);
/** The flame over the far hand. */
export const FLAME = at(67, -146);
