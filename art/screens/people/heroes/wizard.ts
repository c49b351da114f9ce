// Wizards: long robes, a star on the staff.
import { lighter } from '../../../tools/colour.ts';
import { FACTIONS } from '../../../tools/factions.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { outline } from '../../../tools/shapes.ts';
import { stroke } from '../../../tools/strokes.ts';
import { fabric, pick } from '../costume.ts';
import { skin_of } from '../fabrics.ts';
import { circlet } from '../headgear.ts';
import type { Hero } from '../hero.ts';
import { legs } from '../legwear.ts';
import { belt, cloak, type Sex, skirt, tabard, torso } from '../wardrobe.ts';
import { staff } from '../weapons.ts';

export const wizard = (sex: Sex): Hero => {
  const { main, second, metal, extra, glow } = FACTIONS.wizard;
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin: '#e6b48c',
        hair: '#e4e2e6',
        hair_style: 'mane',
        beard: 'long',
        hat: circlet(metal, glow),
      },
      {
        sex: 'woman',
        skin: '#f2c8a4',
        hair: '#3a2450',
        hair_style: 'flowing',
        lips: '#b44a6a',
        hat: circlet(metal, glow),
      },
    ),
    behind: (layer) => cloak(layer, extra),
    legs: (layer) => legs(layer, { thigh: fabric(main), shin: fabric(main), boots: '#54357c' }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, trim: metal, hem: -5, spread: 31 });
      torso(layer, sex, {
        ...fabric(main),
        roundness: 14,
        paint: (pen) => {
          stroke(pen, '-10,-146 2,-118 1,-92', 6, second, 1, [1, 1]);
          stroke(pen, '12,-146 3,-118 3,-92', 6, second, 1, [1, 1]);
        },
      });
      belt(layer, metal, glow);
      tabard(layer, second, metal, -14);
    },
    arms: { upper: fabric(main), fore: fabric(second), hand: skin_of('#e6b48c'), wide: lighter(main, 0.08) },
    gloves: { colour: '#e9b48a', material: 'skin' },
    weapon: (layer) => staff(layer, 'star', metal, glow, '#6b4a2c'),
    collar: (layer) =>
      paint_piece(layer, outline('-24,-138 -12,-152,1 0,-140 13,-152,1 25,-138 12,-128 0,-122 -12,-128'), {
        ...fabric(second),
        outline: 1,
        paint: (pen) => stroke(pen, '-23,-137 -11,-129 0,-123 12,-129 24,-137', 2.6, metal, 1, [1, 1]),
      }),
  };
};
