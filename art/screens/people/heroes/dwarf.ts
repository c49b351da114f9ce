// Dwarves: broad and braided, in thick square plates.
import { FACTIONS } from '../../../tools/factions.ts';
import { SUNK, stroke } from '../../../tools/strokes.ts';
import { DARK_LEATHER, LEATHER } from '../costume.ts';
import { cloth, hide, mail_style, plate } from '../fabrics.ts';
import { circlet, helmet } from '../headgear.ts';
import type { Hero } from '../hero.ts';
import { pouch } from '../wardrobe/finery.ts';
import { boot_leg, bracer, creased, foot, pauldron } from '../wardrobe/limbs.ts';
import { belt, cloak, layers, panel, skirt, trunk } from '../wardrobe/trunk.ts';
import { axe, hammer, raised } from '../weapons.ts';

const { main, second, metal, extra } = FACTIONS.dwarf;
const BOOTS = '#5a4034';

const plates = trunk({
  ...plate(metal, 12),
  relief: (pen) => {
    for (const y of [-28, -17, -6]) stroke(pen, `-22,${y} 1,${y + 2} 22,${y}`, 2.2, SUNK, 1, [1, 1]);
    stroke(pen, '2,-40 2,4', 1.8, SUNK, 0.9, [1, 1]);
  },
  paint: (pen) => stroke(pen, '-20,-36 2,-30 19,-36', 3.4, extra, 1, [1, 1]),
});

const dressed = {
  behind: cloak(second, { breadth: 0.9 }),
  leg: creased(cloth('#5a4a44'), 10, 24),
  shin: boot_leg(BOOTS, 8, metal),
  foot: foot(hide(BOOTS)),
  arm: mail_style(),
  fore_arm: bracer(plate(metal), extra),
  glove: { colour: '#7a4c2c' },
  shoulder: pauldron(plate(metal), extra),
  chest: plates,
} satisfies Partial<Hero>;

const man: Hero = {
  person: {
    sex: 'man',
    skin: '#e2a074',
    hair: '#c8682c',
    hair_style: 'mane',
    beard: 'braided',
    rings: extra,
    red_strength: 1.6,
    brows: -0.3,
    hat: helmet(metal, extra),
  },
  build: 'man',
  stance: 'shoulder',
  stature: { width: 1.12, height: 0.82, head: 1.2 },
  ...dressed,
  hips: layers(
    skirt({ colour: main, trim: extra, hem: 46, spread: 22 }),
    panel(second, extra, 44),
    belt(DARK_LEATHER, extra),
    pouch(LEATHER, -11),
  ),
  near_hand: hammer(metal, extra, '#6b4a30', { up: 44, down: 34, size: 0.84 }),
};

const woman: Hero = {
  person: {
    sex: 'woman',
    skin: '#f0b48c',
    hair: '#b0541c',
    hair_style: 'two_braids',
    rings: extra,
    iris: '#4a9a8a',
    red_strength: 1.7,
    smile: 1,
    brows: 0.3,
    hat: circlet(extra, main),
  },
  build: 'woman',
  stance: 'guard',
  stature: { width: 1.18, height: 0.82, head: 1.22 },
  ...dressed,
  hips: layers(skirt({ colour: main, trim: extra, hem: 46, spread: 21 }), belt(DARK_LEATHER, extra)),
  far_hand: raised(axe(metal, '#6b4a30', { up: 84, down: 26 })),
};

export const dwarf = { man, woman };
