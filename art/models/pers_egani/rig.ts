// The joints of the pharaoh. He is painted at the size of any man and then enlarged by a twentieth.
import { type HeroMeasures, hero_feet, hero_rig } from '../../rigs/hero.ts';
import { move_point, type Point, place } from '../../tools/shapes.ts';

const SIZE = 1.05;
export const HERO = place(0, 0, 0, SIZE);
/** In their own spaces staff and flail stand upright, with the fist at the origin. */
export const STAFF = place(64, -112, 0.025);
export const FLAIL = place(-44, -147, -1.15);
export const HEAD = place(24, -170, 0.06, 0.36);

const at = (x: number, y: number): Point => move_point(HERO, [x, y]);
const on_staff = (up: number): Point => move_point(HERO, move_point(STAFF, [0, -up]));

const measures: HeroMeasures = {
  waist: at(5, -95),
  neck: at(16, -148),
  collar: at(8, -142),
  near_arm: { shoulder: at(0, -137), elbow: at(-27, -125), hand: at(-43, -146) },
  far_arm: { shoulder: at(27, -138), elbow: at(40, -109), hand: at(64, -112) },
  near_leg: { hip: at(-6, -90), knee: at(-18, -56), ankle: at(-42, -20) },
  far_leg: { hip: at(12, -90), knee: at(30, -58), ankle: at(27, -21) },
  arm_stretch: 1.2,
  planted: 'far_hand',
};
/** The sun on the staff, and the origin of the staff's part. */
export const SUN = on_staff(91);
export const STAFF_POINT = on_staff(25);
export const rig = hero_rig(measures);
export const feet = hero_feet(measures, 1, -4);
