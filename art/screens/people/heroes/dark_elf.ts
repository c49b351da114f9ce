// Dark elves: violet steel with thorns, never the same on both sides.
import { darker } from '../../../tools/colour.ts';
import { FACTIONS } from '../../../tools/factions.ts';
import { RAISED, stroke } from '../../../tools/strokes.ts';
import { cloth, plate } from '../fabrics.ts';
import { circlet } from '../headgear.ts';
import type { Hero, Wear } from '../hero.ts';
import { high_collar } from '../wardrobe/finery.ts';
import { boot_leg, bracer, foot, plate_shin, spiked } from '../wardrobe/limbs.ts';
import { belt, cloak, layers, panel, skirt, trunk } from '../wardrobe/trunk.ts';
import { raised, sabre, spear } from '../weapons.ts';

const { main, second, metal, glow } = FACTIONS.dark_elf;
const IRON = '#5a4a72';

/** Thorns on the near shoulder only. */
const one_shoulder: Wear = (layer, body, side) => {
  if (side === 'near') spiked(plate(IRON), metal, 3)(layer, body, side);
};

const breastplate = trunk({
  ...plate('#4c3f66', 12),
  relief: (pen) => {
    for (const y of [-30, -22, -14, -6])
      stroke(pen, `-20,${y - 4} 2,${y + 5} 20,${y - 4}`, 2.4, RAISED, 0.9, [0.3, 0.3]);
  },
  paint: (pen) => stroke(pen, '-19,-36 2,-22 18,-36', 2.2, glow, 0.8, [0.4, 0.4]),
});

const dressed = {
  leg: cloth(second),
  arm: cloth(second, 6),
  fore_arm: bracer(plate(IRON), metal),
  glove: { colour: '#3a2e4c' },
  stature: { width: 0.93, height: 1.02, head: 0.98 },
  shoulder: one_shoulder,
  chest: breastplate,
} satisfies Partial<Hero>;

const man: Hero = {
  person: {
    sex: 'man',
    ageless: true,
    skin: '#9486b4',
    hair: '#e6e4f0',
    hair_style: 'smooth',
    ears: 'pointed',
    iris: '#e84ac0',
    shadow: '#4a2a5c',
    red: '#7a2a6a',
    stubble: '#9486b4',
    red_strength: 0.3,
    gaunt: 0.2,
    brows: -0.8,
    smile: 0.4,
  },
  build: 'man',
  stance: 'twin',
  ...dressed,
  behind: cloak(darker(main, 0.2, '#1c0e2c'), { ragged: true }),
  shin: plate_shin('#6a5a84'),
  foot: foot(plate('#4c3f66'), true),
  hips: layers(skirt({ colour: main, hem: 44, spread: 20, ragged: true }), belt('#241a34', metal)),
  near_hand: raised(sabre(metal, '#241a34', 62, '#b9c0d6')),
  far_hand: sabre(metal, '#241a34', 62, '#b9c0d6'),
};

const woman: Hero = {
  person: {
    sex: 'woman',
    skin: '#a797c6',
    hair: '#f0eef8',
    hair_style: 'ponytail',
    ears: 'pointed',
    iris: '#e84ac0',
    lips: '#8a1f62',
    shadow: '#6a1f62',
    red: '#a83a8a',
    brows: -0.8,
    smile: 0.5,
    hat: circlet(metal, main),
  },
  build: 'woman',
  stance: 'staff',
  ...dressed,
  behind: cloak(darker(main, 0.2, '#1c0e2c'), { ragged: true }),
  shin: boot_leg('#3a2e4c', 2, IRON),
  foot: foot({ material: 'leather', colour: '#3a2e4c' }),
  hips: layers(
    skirt({ colour: main, hem: 36, spread: 18, ragged: true }),
    panel(second, metal, 62, { half: 5 }),
    belt('#241a34', metal),
  ),
  collar: high_collar(main, metal),
  far_hand: spear(metal, '#3a2440', 'glaive'),
};

export const dark_elf = { man, woman };
