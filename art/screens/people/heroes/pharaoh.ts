// The river kings: white linen, gold, striped headcloths.
import { lighter } from '../../../tools/colour.ts';
import { FACTIONS } from '../../../tools/factions.ts';
import { all, bead_collar, fabric, type Paint, pick } from '../costume.ts';
import { plate, skin_of } from '../fabrics.ts';
import { circlet, nemes } from '../headgear.ts';
import type { Hero } from '../hero.ts';
import { legs, sandals } from '../legwear.ts';
import { belt, cloak, muscles, type Sex, skirt, tabard, torso } from '../wardrobe.ts';
import { staff } from '../weapons.ts';

export const pharaoh = (sex: Sex): Hero => {
  const { main, second, metal, extra, glow } = FACTIONS.pharaoh;
  const skin = pick(sex, '#a8683e', '#b8784a');
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin,
        hair: '#1c1418',
        hair_style: 'none',
        face: { stubble: skin, lines: ['#3a1410', '#2a0e10', '#6a3420'] },
        hat: nemes(main, second, metal),
      },
      {
        sex: 'woman',
        skin,
        hair: '#1c1418',
        hair_style: 'flowing',
        lips: '#a03a34',
        hat: circlet(metal, glow),
      },
    ),
    behind: pick<Paint | undefined>(sex, undefined, (layer) => cloak(layer, lighter(main, 0.2, '#ffffff'))),
    legs: all(
      (layer) => legs(layer, { thigh: skin_of(skin, 10), shin: skin_of(skin, 8) }),
      (layer) => sandals(layer, skin, metal),
    ),
    body: (layer) => {
      skirt(layer, sex, { colour: main, trim: metal, hem: pick(sex, -54, -12), spread: pick(sex, 25, 23) });
      torso(layer, sex, { ...skin_of(skin, 14), relief: sex === 'man' ? muscles : undefined });
      if (sex === 'woman') torso(layer, sex, { ...fabric(main), roundness: 12 });
      belt(layer, metal, second);
      tabard(layer, second, metal, pick(sex, -50, -30));
    },
    arms: { upper: skin_of(skin, 8), fore: skin_of(skin, 7), hand: skin_of(skin), bracer: plate(metal) },
    gloves: { colour: skin, material: 'skin' },
    weapon: (layer) => staff(layer, 'ankh', metal, glow, '#1f5f9a'),
    collar: bead_collar([metal, second, extra, '#3fb0a0']),
  };
};
