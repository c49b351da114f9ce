// The dark elf's joints: a star over the near hand, the long blade in the far one.
import { type HeroMeasures, hero_feet, hero_rig } from '../../rigs/hero.ts';
import { move_point, type Point, place } from '../../tools/shapes.ts';

/** The far hand at the origin, the blade along x. */
export const GRIP: Point = [80, -142];
export const WEAPON = place(...GRIP, 0.8);
/** A point of the blade. */
export const on_blade = (along: number): Point => move_point(WEAPON, [along, 0]);

const measures: HeroMeasures = {
  waist: [6, -102],
  neck: [20, -160],
  collar: [4, -154],
  near_arm: { shoulder: [-8, -150], elbow: [-46, -143], hand: [-61, -182] },
  far_arm: { shoulder: [32, -150], elbow: [58, -124], hand: GRIP },
  near_leg: { hip: [-4, -98], knee: [-22, -62], ankle: [-58, -24] },
  far_leg: { hip: [18, -98], knee: [48, -70], ankle: [46, -26] },
  arm_stretch: 1.2,
};
export const rig = hero_rig(measures, {
  joints: { near_tail: { at: [-12, -146], on: 'chest' }, far_tail: { at: [4, -144], on: 'chest' } },
});
export const feet = hero_feet(measures, 1, -6);
