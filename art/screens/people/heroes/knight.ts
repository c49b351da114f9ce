// Knights: polished steel and blue cloth.
import { FACTIONS } from '../../../tools/factions.ts';
import { RAISED, SUNK, stroke } from '../../../tools/strokes.ts';
import { DARK_LEATHER, STEEL } from '../costume.ts';
import { cloth, mail_style, plate } from '../fabrics.ts';
import type { Hero } from '../hero.ts';
import { emblem } from '../wardrobe/emblem.ts';
import { gorget } from '../wardrobe/finery.ts';
import { foot, pauldron, plate_arm, plate_shin, plate_thigh } from '../wardrobe/limbs.ts';
import { belt, cloak, layers, skirt, trunk } from '../wardrobe/trunk.ts';
import { sword } from '../weapons.ts';

const { main, second, metal } = FACTIONS.knight;

const steel_limbs = {
  leg: mail_style(),
  thigh: plate_thigh(STEEL),
  shin: plate_shin(STEEL),
  foot: foot(plate('#7b889e'), true),
  arm: mail_style(),
  fore_arm: plate_arm(STEEL),
  glove: { colour: '#8a96ac', material: 'metal' },
  shoulder: pauldron(plate(STEEL), metal),
} satisfies Partial<Hero>;

const man: Hero = {
  person: {
    sex: 'man',
    skin: '#e8ab7a',
    hair: '#6b3d20',
    hair_style: 'cropped',
    beard: 'trimmed',
    ears: 'round',
  },
  build: 'man',
  stance: 'guard',
  ...steel_limbs,
  behind: cloak(second),
  hips: layers(skirt({ colour: main, trim: metal, hem: 46, spread: 21 }), belt(DARK_LEATHER, metal)),
  chest: layers(
    trunk({ ...cloth(main, 13), paint: (pen) => emblem(pen, 'knight', 1, -19, 25, metal) }),
    gorget(STEEL, metal),
  ),
  far_hand: sword(metal, DARK_LEATHER, second, { length: 88, hands: 2 }),
};

const woman: Hero = {
  person: {
    sex: 'woman',
    skin: '#f0bd92',
    hair: '#b8702e',
    hair_style: 'long_braid',
    iris: '#4a88b8',
    smile: 0.6,
  },
  build: 'woman',
  stance: 'ready',
  ...steel_limbs,
  behind: cloak(second),
  hips: layers(skirt({ colour: main, trim: metal, hem: 40, spread: 19 }), belt(DARK_LEATHER, metal)),
  chest: layers(
    trunk({
      ...plate(STEEL, 13),
      relief: (pen) => {
        stroke(pen, '2,-38 2.6,-20 1,2', 2.4, RAISED, 0.9, [0.5, 0.8]);
        for (const y of [-8, -3]) stroke(pen, `-14,${y} 1,${y + 3} 14,${y}`, 1.6, SUNK, 0.9, [1, 1]);
      },
    }),
    gorget(STEEL, metal),
  ),
  near_hand: sword(metal, DARK_LEATHER, main, { length: 80 }),
};

export const knight = { man, woman };
