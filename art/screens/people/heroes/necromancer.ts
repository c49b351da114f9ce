// Necromancers: bone and charcoal cloth, light in the eyes.
import { FACTIONS } from '../../../tools/factions.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { tube } from '../../../tools/shapes.ts';
import { fabric, pick, shoulders } from '../costume.ts';
import { skin_of } from '../fabrics.ts';
import { crown, hood, hood_behind } from '../headgear.ts';
import type { Hero } from '../hero.ts';
import { legs } from '../legwear.ts';
import { belt, cloak, type Sex, skirt, tabard, torso } from '../wardrobe.ts';
import { staff } from '../weapons.ts';

export const necromancer = (sex: Sex): Hero => {
  const { main, second, extra, metal, glow } = FACTIONS.necromancer;
  const robe = '#2c3442';
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin: '#c9c4b4',
        hair: '#d8d6d0',
        hair_style: 'none',
        beard: 'goatee',
        glowing_eyes: glow,
        face: { gaunt: 0.9, red_strength: 0.08 },
        hat: hood(robe, second),
        hat_behind: hood_behind(robe),
      },
      {
        sex: 'woman',
        skin: '#d6d2c6',
        hair: '#201c28',
        hair_style: 'flowing',
        lips: '#4a2440',
        glowing_eyes: glow,
        face: { gaunt: 0.3, red_strength: 0.06 },
        hat: crown(extra, second),
      },
    ),
    behind: (layer) => cloak(layer, '#232a36', 'torn'),
    legs: (layer) => legs(layer, { thigh: fabric(robe), shin: fabric(robe), boots: '#3a3034' }),
    body: (layer) => {
      skirt(layer, sex, { colour: robe, hem: -8, spread: 31, ragged: true });
      torso(layer, sex, { ...fabric(main), roundness: 14 });
      // ribs of old bone over the chest
      for (const y of [-132, -124, -116, -108]) {
        const half = pick(sex, 19, 15) - (y + 132) * 0.16;
        for (const side of [-1, 1]) {
          paint_piece(
            layer,
            tube(`${side * 2},${y},3.4 ${side * half * 0.6},${y - 3},4 ${side * half},${y + 3},2.4`),
            { material: 'bone', colour: extra, roundness: 2, outline: 0.9 },
          );
        }
      }
      paint_piece(layer, tube('0.5,-138,5 0.5,-102,4'), {
        material: 'bone',
        colour: extra,
        roundness: 2.4,
        outline: 0.9,
      });
      belt(layer, '#3a2c2a', metal);
      tabard(layer, second, metal, -26);
    },
    arms: { upper: fabric(robe), fore: fabric(robe), hand: skin_of('#c9c4b4'), wide: main },
    gloves: { colour: '#cfcaba', material: 'skin' },
    shoulders: shoulders({ material: 'bone', colour: extra, roundness: 8 }, metal, 3),
    weapon: (layer) => staff(layer, 'skull', metal, glow, '#4a3a34'),
  };
};
