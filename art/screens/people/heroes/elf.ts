// Elves: leaves, green cloaks, long bows.
import { darker } from '../../../tools/colour.ts';
import { FACTIONS } from '../../../tools/factions.ts';
import { draw_within } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { place, tube } from '../../../tools/shapes.ts';
import { cloth, hide } from '../fabrics.ts';
import { circlet } from '../headgear.ts';
import type { Hero, Wear } from '../hero.ts';
import { brooch, scales } from '../wardrobe/finery.ts';
import { boot_leg, bracer, creased, foot, leafy } from '../wardrobe/limbs.ts';
import { belt, cloak, layers, skirt, trunk } from '../wardrobe/trunk.ts';
import { arrows, bow } from '../weapons.ts';

const { main, second, metal, extra } = FACTIONS.elf;

/** The quiver on the back, with its opening over the near shoulder. */
const quiver: Wear = (layer) =>
  draw_within(layer, place(-21, -47, -0.35), () => {
    arrows(second)(layer);
    paint_piece(layer, tube('0,12,13 0,50,11', 6, false), hide(extra, 6));
    paint_piece(layer, tube('0,12,14 0,16,14', 4, false), hide(metal, 3));
  });

const dressed = {
  leg: creased(cloth('#6f7a4a'), 8, 20, 30),
  shin: boot_leg(extra, 6, '#8a6a3c'),
  foot: foot(hide(extra)),
  arm: creased(cloth(second, 5), 8, 20),
  fore_arm: bracer(hide(extra), metal),
  glove: { colour: '#8a5f38' },
  stature: { width: 0.93, height: 1.02, head: 0.98 },
  shoulder: leafy('#3f8a48', metal),
  chest: layers(trunk(cloth(main, 12)), scales('#4f9a4a', true)),
} satisfies Partial<Hero>;

const man: Hero = {
  person: {
    sex: 'man',
    ageless: true,
    skin: '#f0c8a0',
    hair: '#e2c070',
    hair_style: 'smooth',
    ears: 'pointed',
    iris: '#5aa050',
    age: 0,
    brows: -0.1,
    red_strength: 0.6,
    stubble: '#f0c8a0',
    hat: circlet(metal, '#7fd060'),
  },
  build: 'man',
  stance: 'reach',
  ...dressed,
  behind: layers(cloak(darker(main, 0.3, '#0e3a2c')), quiver),
  hips: layers(skirt({ colour: main, hem: 42, spread: 20, ragged: true }), belt(extra, metal)),
  collar: brooch(metal, '#7fd060', 2, -37),
  far_hand: bow('#9a6a3a', metal),
};

const woman: Hero = {
  person: {
    sex: 'woman',
    skin: '#f6d2ae',
    hair: '#c8622a',
    hair_style: 'half_up',
    ears: 'pointed',
    iris: '#5aa050',
    lips: '#c8605a',
    brows: -0.2,
    smile: 0.3,
  },
  build: 'woman',
  stance: 'draw',
  ...dressed,
  behind: layers(cloak(darker(main, 0.3, '#0e3a2c')), quiver),
  hips: layers(skirt({ colour: main, hem: 38, spread: 18, ragged: true }), belt(extra, metal)),
  far_hand: bow('#9a6a3a', metal, true),
};

export const elf = { man, woman };
