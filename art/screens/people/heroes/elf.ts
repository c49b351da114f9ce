// Elves: leaves, green cloaks, a long bow.
import { darker } from '../../../tools/colour.ts';
import { FACTIONS } from '../../../tools/factions.ts';
import { fabric, pick, shoulders } from '../costume.ts';
import { hide, skin_of } from '../fabrics.ts';
import { circlet } from '../headgear.ts';
import type { Hero } from '../hero.ts';
import { legs } from '../legwear.ts';
import { belt, cloak, type Sex, scales, skirt, torso } from '../wardrobe.ts';
import { longbow } from '../weapons.ts';

export const elf = (sex: Sex): Hero => {
  const { main, second, metal, extra } = FACTIONS.elf;
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin: '#f0c8a0',
        hair: '#e2c070',
        hair_style: 'mane',
        ears: 'pointed',
        hat: circlet(metal, '#7fd060'),
        face: { iris: ['#1f4a2c', '#6fb060'], stubble: '#f0c8a0', red_strength: 0.2 },
      },
      {
        sex: 'woman',
        skin: '#f6d2ae',
        hair: '#c8682c',
        hair_style: 'braided',
        ears: 'pointed',
        lips: '#c45a50',
        face: { iris: ['#1f4a2c', '#6fb060'] },
      },
    ),
    behind: (layer) => cloak(layer, darker(main, 0.3, '#0e3a2c')),
    legs: (layer) => legs(layer, { thigh: fabric('#6f7a4a'), shin: hide(extra, 7), boots: extra }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, trim: second, hem: -62, spread: 24, ragged: true });
      torso(layer, sex, { ...fabric(main), roundness: 14 });
      scales(layer, sex, '#4f9a4a', true);
      belt(layer, extra, metal);
    },
    arms: { upper: fabric(second), fore: fabric(second), hand: skin_of('#f0c8a0'), bracer: hide(extra) },
    gloves: { colour: '#8a5f38' },
    shoulders: shoulders(hide('#3f8a48', 8), metal),
    weapon: (layer) => longbow(layer, '#9a6a3a', metal),
  };
};
