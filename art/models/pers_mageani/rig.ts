// The joints of the wizard. He is painted at the size of any man and then enlarged by a tenth. Below the shoulders he
// leans back.
import { type ArmPoints, type HeroMeasures, hero_feet, hero_rig } from '../../rigs/hero.ts';
import { combine, type Matrix, move_point, type Point, place } from '../../tools/shapes.ts';
import { type RobedLeg, robed_leg } from '../shared/robes/legs.ts';

export const SIZE = 1.1;
const LEAN = 0.13;
export const HERO = place(0, 0, 0, SIZE);
export const LEANING: Matrix = combine(HERO, [1, 0, -LEAN, 1, -140 * LEAN, 0]);

/**
 * In its own space the staff stands upright with the far hand at the origin, the star at y -62 and its foot at y 106.
 */
export const STAFF = place(43, -109, 0.167);
export const HEAD = place(2, -170, 0.05, 0.36);
export const FAR_LEG: RobedLeg = { hip: [-10, -88], knee: [-7, -54], ankle: [-9, -23], size: 0.95 };
export const NEAR_LEG: RobedLeg = { hip: [-18, -88], knee: [-32, -50], ankle: [-56, -17], size: 1 };

const at = (x: number, y: number): Point => move_point(HERO, [x, y]);
const near_arm: ArmPoints = { shoulder: at(-14, -137), elbow: at(-39, -117), hand: at(-61, -125) };
const far_arm: ArmPoints = { shoulder: at(14, -137), elbow: at(27, -115), hand: at(43, -109) };
export const STAR = move_point(HERO, move_point(STAFF, [2, -62]));

const measures: HeroMeasures = {
  waist: move_point(LEANING, [-4, -96]),
  neck: at(0, -149),
  collar: at(-4, -144),
  near_arm,
  far_arm,
  near_leg: robed_leg(NEAR_LEG, SIZE),
  far_leg: robed_leg(FAR_LEG, SIZE),
  arm_stretch: 1.3,
  planted: 'far_hand',
};
export const rig = hero_rig(measures, {
  joints: { star: { at: STAR, on: 'far_hand' }, robe: { at: measures.waist, on: 'hips' } },
});
export const feet = hero_feet(measures, 1, -5);
