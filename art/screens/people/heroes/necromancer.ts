// Necromancers: bone and charcoal cloth, light in the eyes.
import { FACTIONS } from '../../../tools/factions.ts';
import { stroke } from '../../../tools/strokes.ts';
import { cloth } from '../fabrics.ts';
import { hood, hood_behind, tiara } from '../headgear.ts';
import type { Hero } from '../hero.ts';
import { light } from '../regalia.ts';
import { brooch, fur_mantle, ribs } from '../wardrobe/finery.ts';
import { foot, spiked, wide_sleeve } from '../wardrobe/limbs.ts';
import { belt, cloak, layers, panel, skirt, trunk } from '../wardrobe/trunk.ts';
import { spear, staff } from '../weapons.ts';

const { main, second, extra, metal, glow } = FACTIONS.necromancer;
const ROBE = '#2c3442';
const BONE = { material: 'bone', colour: extra, roundness: 8 } as const;

const robed = {
  foot: foot({ material: 'leather', colour: '#3a3034' }),
  arm: cloth(main, 6),
} satisfies Partial<Hero>;

const man: Hero = {
  person: {
    sex: 'man',
    skin: '#c9c4b4',
    hair: '#d8d6d0',
    hair_style: 'none',
    beard: 'goatee',
    glowing_eyes: glow,
    gaunt: 1,
    age: 0.8,
    red_strength: 0.15,
    hat: hood(ROBE, second),
    hat_behind: hood_behind(ROBE),
  },
  build: 'man',
  stance: 'cast',
  ...robed,
  behind: cloak('#232a36', { ragged: true }),
  hips: layers(
    skirt({ colour: ROBE, hem: 94, spread: 29, ragged: true }),
    panel(second, metal, 72),
    belt('#3a2c2a', metal),
  ),
  chest: layers(trunk(cloth(main, 13)), ribs(extra)),
  fore_arm: wide_sleeve(main, second),
  glove: { colour: '#cfcaba', material: 'skin' },
  shoulder: spiked(BONE, metal, 3),
  near_hand: light(glow, 'flame'),
  far_hand: staff('skull', metal, glow, '#4a3a34'),
};

const woman: Hero = {
  person: {
    sex: 'woman',
    skin: '#dcd8d2',
    hair: '#221e2c',
    hair_style: 'straight',
    lips: '#5a2448',
    shadow: '#4a5a64',
    iris: '#4ad89a',
    red_strength: 0.25,
    gaunt: 0.3,
    smile: 0.4,
    brows: -0.4,
    hat: tiara(extra, second),
  },
  build: 'woman',
  stance: 'staff',
  ...robed,
  behind: cloak('#232a36', { ragged: true }),
  hips: layers(
    skirt({ colour: ROBE, hem: 92, spread: 25, ragged: true }),
    panel(second, metal, 80, { half: 6 }),
    belt('#3a2c2a', extra),
  ),
  chest: layers(
    trunk({ ...cloth(main, 11), paint: (pen) => stroke(pen, '2,-40 2,-16 2,4', 9, second, 1, [1, 0.6]) }),
    brooch(extra, glow, 2, -12),
  ),
  collar: fur_mantle({ middle: '#343c4c', tips: '#5f7a80', roots: '#14161f' }),
  glove: { colour: '#d4d0c8', material: 'skin' },
  shoulder: spiked(BONE, metal, 2),
  far_hand: spear('#aab4b8', '#4a3a34', 'scythe'),
};

export const necromancer = { man, woman };
