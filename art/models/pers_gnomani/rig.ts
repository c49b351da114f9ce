// The joints of the dwarf: short legs below a barrel.
import { type ArmPoints, type HeroMeasures, hero_feet, hero_rig, leaning } from '../../rigs/hero.ts';
import { combine, move_point, place, turn_around } from '../../tools/shapes.ts';

/** Raises everything from the belt up above where it is painted. Above the belt he also leans into the fight. */
export const LIFTED = place(0, -9);
export const LEAN = combine(LIFTED, turn_around(4, -56, 0.07));
export const NEAR: ArmPoints = { shoulder: [-30, -99], elbow: [-58, -88], hand: [-62, -117] };
export const FAR: ArmPoints = { shoulder: [38, -96], elbow: [56, -76], hand: [80, -84] };
export const HAMMER_LEAN = -0.5;

export const measures: HeroMeasures = {
  waist: [4, -62],
  neck: move_point(LEAN, [10, -100]),
  collar: [0, -112],
  near_arm: leaning(LEAN, NEAR),
  far_arm: leaning(LEAN, FAR),
  near_leg: { hip: [-13, -50], knee: [-21, -30], ankle: [-33, -10] },
  far_leg: { hip: [20, -52], knee: [37, -38], ankle: [39, -16] },
  arm_stretch: 1.35,
};
export const rig = hero_rig(measures);
export const feet = hero_feet(measures, 1, -5);
