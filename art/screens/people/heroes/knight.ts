// Knights: polished steel over blue cloth.
import { FACTIONS } from '../../../tools/factions.ts';
import { RAISED, SUNK, stroke } from '../../../tools/strokes.ts';
import { DARK_LEATHER, pick, STEEL, shoulders } from '../costume.ts';
import { mail_style, plate } from '../fabrics.ts';
import type { Hero } from '../hero.ts';
import { legs } from '../legwear.ts';
import { belt, cloak, type Sex, skirt, tabard, torso } from '../wardrobe.ts';
import { sword } from '../weapons.ts';

export const knight = (sex: Sex): Hero => {
  const { main, second, metal } = FACTIONS.knight;
  return {
    person: pick(
      sex,
      { sex: 'man', skin: '#e8ab7a', hair: '#6b3d20', hair_style: 'cropped', beard: 'trimmed' },
      { sex: 'woman', skin: '#f0bd92', hair: '#b8702e', hair_style: 'braided', lips: '#c04a44' },
    ),
    behind: (layer) => cloak(layer, second),
    legs: (layer) =>
      legs(layer, { thigh: plate(STEEL, 9), shin: plate(STEEL, 8), boots: '#7b889e', knees: STEEL }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, trim: metal, hem: -56, spread: 25 });
      torso(layer, sex, {
        ...plate(STEEL, 16),
        relief: (pen) => {
          stroke(pen, '1,-140 2,-118 1,-94', 3, RAISED, 0.9, [0.5, 0.8]);
          for (const y of [-106, -100]) stroke(pen, `-20,${y} 1,${y + 4} 20,${y}`, 1.8, SUNK, 0.9, [1, 1]);
        },
        paint: (pen) => stroke(pen, '-23,-138 0,-129 23,-138', 3, metal, 1, [1, 1]),
      });
      belt(layer, DARK_LEATHER, metal);
      tabard(layer, main, metal, -48);
    },
    arms: { upper: mail_style(), fore: plate(STEEL, 6), hand: plate(STEEL) },
    gloves: { colour: '#7b889e', material: 'metal' },
    shoulders: shoulders(plate(STEEL), metal),
    weapon: (layer) => sword(layer, metal, DARK_LEATHER),
  };
};
