// The joints of the demon. Both hands move with the trident.
import { type HeroMeasures, hero_feet, hero_rig, leaning } from '../../rigs/hero.ts';
import { combine, move_point, type Point, place, turn_around } from '../../tools/shapes.ts';

/** Raises the belt above where it is painted. Everything above the belt also leans into the fight. */
export const LIFT = place(0, -8);
export const LEAN = combine(LIFT, turn_around(4, -98, 0.07));

const GRIP: Point = [-16, -107];
export const FAR_GRIP = 106;
const SLOPE = -0.32;
/** In its own space the trident lies along x, with the near hand at the origin. */
export const TRIDENT = place(...GRIP, SLOPE);
export const TRIDENT_TURN = SLOPE + 0.07;

const far_hand = move_point(TRIDENT, [FAR_GRIP, 0]);
export const measures: HeroMeasures = {
  waist: [4, -105],
  neck: move_point(LEAN, [26, -166]),
  collar: move_point(LEAN, [-4, -160]),
  near_arm: leaning(LEAN, { shoulder: [-12, -154], elbow: [-47, -126], hand: GRIP }),
  far_arm: leaning(LEAN, { shoulder: [38, -154], elbow: [66, -120], hand: far_hand }),
  near_leg: { hip: [-6, -97], knee: [-11, -68], ankle: [-50, -14] },
  far_leg: { hip: [22, -103], knee: [65, -85], ankle: [57, -20] },
  arm_stretch: 1.4,
};
/** The point between the prongs where the fire burns. */
export const FORK = move_point(LEAN, move_point(TRIDENT, [146, 0]));

export const rig = hero_rig(measures, {
  joints: {
    trident: { at: measures.near_arm.hand, on: 'chest' },
    near_hand: { at: measures.near_arm.hand, on: 'trident' },
    far_hand: { at: measures.far_arm.hand, on: 'trident' },
    fork: { at: FORK, on: 'trident' },
    tail: { at: [-14, -98], on: 'hips' },
    // Fire in the air, which doesn't move with him.
    blaze: { at: [0, 0] },
  },
});
export const feet = hero_feet(measures, 0, -7);
