// The joints of the elf.
import { place } from '../../tools/shapes.ts';
import { elf_rig } from '../shared/elf_hero/rig.ts';

export const NEAR_LEG = { hip: [-6, -106], knee: [-23, -62], ankle: [-44, -18], girth: 1 } as const;
export const FAR_LEG = { hip: [11, -106], knee: [37, -66], ankle: [45, -22], girth: 0.95 } as const;
export const NEAR_ARM = { shoulder: [-12, -163], elbow: [-45, -165], hand: [-38, -203] } as const;
export const FAR_ARM = { shoulder: [22, -161], elbow: [52, -156], hand: [87, -160] } as const;
export const BOW = place(87, -160, 0.1);

export const elf = elf_rig({
  waist: [5, -112],
  near_arm: NEAR_ARM,
  far_arm: FAR_ARM,
  near_leg: NEAR_LEG,
  far_leg: FAR_LEG,
  bow: BOW,
  dagger: [-16, -98],
});
