// The joints of the barbarian. Everything above his belt is painted upright and leans into the fight.
import { type HeroMeasures, hero_feet, hero_rig, leaning } from '../../rigs/hero.ts';
import { move_point, type Point, turn_around } from '../../tools/shapes.ts';

export const LEAN = turn_around(4, -92, 0.1);
export const NEAR = { shoulder: [-19, -138], elbow: [-25, -103], hand: [15, -93] } satisfies Record<
  string,
  Point
>;
export const FAR = { shoulder: [40, -138], elbow: [60, -112], hand: [62, -130] } satisfies Record<
  string,
  Point
>;
export const NEAR_LEG = { hip: [-8, -92], knee: [-26.5, -54.6], ankle: [-50, -19] } satisfies Record<
  string,
  Point
>;
export const FAR_LEG = { hip: [16, -92], knee: [49, -64], ankle: [50, -26] } satisfies Record<string, Point>;
export const AXE_LEAN = 0.9;

/** Returns the point on the shaft that is `up` pixels above the near hand. */
export function on_shaft(up: number): Point {
  return [NEAR.hand[0] + Math.sin(AXE_LEAN) * up, NEAR.hand[1] - Math.cos(AXE_LEAN) * up];
}

export const measures: HeroMeasures = {
  waist: [4, -92],
  neck: move_point(LEAN, [14, -148]),
  collar: move_point(LEAN, [-4, -144]),
  near_arm: leaning(LEAN, NEAR),
  far_arm: leaning(LEAN, FAR),
  near_leg: NEAR_LEG,
  far_leg: FAR_LEG,
  arm_stretch: 1.5,
  carries: 'near_hand',
};
export const rig = hero_rig(measures);
export const feet = hero_feet(measures, 1, -7);
