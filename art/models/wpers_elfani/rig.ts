// The joints of the elven heroine. She is slimmer than the elf and holds her bow higher.
import { place } from '../../tools/shapes.ts';
import { elf_rig } from '../shared/elf_hero/rig.ts';

export const NEAR_LEG = { hip: [-5, -103], knee: [-20, -60], ankle: [-42, -17], girth: 0.88 } as const;
export const FAR_LEG = { hip: [11, -103], knee: [36, -65], ankle: [46, -21], girth: 0.84 } as const;
export const NEAR_ARM = { shoulder: [-8, -157], elbow: [-40, -161], hand: [-39, -193] } as const;
export const FAR_ARM = { shoulder: [19, -155], elbow: [48, -154], hand: [82, -165] } as const;
export const BOW = place(82, -165, -0.04, 0.98);

export const elf = elf_rig({
  waist: [5, -107],
  near_arm: NEAR_ARM,
  far_arm: FAR_ARM,
  near_leg: NEAR_LEG,
  far_leg: FAR_LEG,
  bow: BOW,
  dagger: [-15.1, -94.4],
});
