// The joints of the dark elf.
import { type ArmPoints, type HeroMeasures, hero_feet, hero_rig } from '../../rigs/hero.ts';
import { move_point, place } from '../../tools/shapes.ts';

export const NEAR_ARM: ArmPoints = { shoulder: [-8, -150], elbow: [-46, -143], hand: [-61, -182] };
export const FAR_ARM: ArmPoints = { shoulder: [32, -150], elbow: [58, -124], hand: [80, -142] };

const measures: HeroMeasures = {
  waist: [6, -102],
  neck: [26, -163],
  collar: [4, -150],
  near_arm: NEAR_ARM,
  far_arm: FAR_ARM,
  near_leg: { hip: [-6, -94], knee: [-22, -62], ankle: [-58, -24] },
  far_leg: { hip: [16, -102], knee: [48, -70], ankle: [46, -26] },
  arm_stretch: 1.3,
};
/** The far hand holds the blade. In its own space the blade lies along x, with the hand at the origin. */
export const BLADE_TURN = 0.8;
export const BLADE = place(...FAR_ARM.hand, BLADE_TURN);
/** A point beyond the pommel, where his magic gathers. */
export const POMMEL = move_point(BLADE, [-48, 0]);

export const HEAD = place(32, -184, 0.06, 0.37);

export const rig = hero_rig(measures, {
  joints: {
    near_tail: { at: [0, -152], on: 'chest' },
    far_tail: { at: [2, -134], on: 'chest' },
    pommel: { at: POMMEL, on: 'far_hand' },
    spark: { at: [-62, -204], on: 'near_hand' },
  },
});
export const feet = hero_feet(measures, 1, -5);
