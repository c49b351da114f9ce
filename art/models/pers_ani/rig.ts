// The joints of the knight. Everything above his belt is painted upright and leans into the fight.
import { type HeroMeasures, hero_feet, hero_rig, leaning } from '../../rigs/hero.ts';
import { move_point, type Point, turn_around } from '../../tools/shapes.ts';

export const LEAN = turn_around(2, -92, 0.11);
export const NEAR = { shoulder: [-9, -137], elbow: [10, -108], hand: [49, -117] } satisfies Record<
  string,
  Point
>;
export const FAR = { shoulder: [30, -136], elbow: [47, -107], hand: [77, -96] } satisfies Record<
  string,
  Point
>;
export const NEAR_LEG = { hip: [-6, -90], knee: [-24, -54], ankle: [-47, -19] } satisfies Record<
  string,
  Point
>;
export const FAR_LEG = { hip: [12, -90], knee: [43, -62], ankle: [42, -25] } satisfies Record<string, Point>;
export const SWORD_LEAN = 0.86;

/** The crossbow on his back: the middle of its stock, and its lean in radians. */
export const CROSSBOW: Point = [-38, -160];
export const CROSSBOW_LEAN = -0.62;

const measures: HeroMeasures = {
  waist: [2, -92],
  neck: move_point(LEAN, [13, -150]),
  collar: move_point(LEAN, [4, -144]),
  near_arm: leaning(LEAN, NEAR),
  far_arm: leaning(LEAN, FAR),
  near_leg: NEAR_LEG,
  far_leg: FAR_LEG,
};

export const rig = hero_rig(measures, {
  joints: {
    crossbow: { at: move_point(LEAN, CROSSBOW), on: 'chest' },
    bolt: { at: [106, -124] },
  },
});
export const feet = hero_feet(measures);
export const FAR_HAND = measures.far_arm.hand;
