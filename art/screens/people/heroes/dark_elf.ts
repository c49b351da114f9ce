// Dark elves: thorns of violet steel.
import { darker } from '../../../tools/colour.ts';
import { FACTIONS } from '../../../tools/factions.ts';
import { RAISED, stroke } from '../../../tools/strokes.ts';
import { fabric, pick, shoulders } from '../costume.ts';
import { plate, skin_of } from '../fabrics.ts';
import { circlet } from '../headgear.ts';
import type { Hero } from '../hero.ts';
import { legs } from '../legwear.ts';
import { belt, cloak, type Sex, skirt, torso } from '../wardrobe.ts';
import { spear } from '../weapons.ts';

export const dark_elf = (sex: Sex): Hero => {
  const { main, second, metal, glow } = FACTIONS.dark_elf;
  const skin = pick(sex, '#8f80ac', '#a090bc');
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin,
        hair: '#e6e4f0',
        hair_style: 'mane',
        ears: 'pointed',
        glowing_eyes: glow,
        face: { gaunt: 0.5, stubble: skin, red: '#7a2a6a' },
      },
      {
        sex: 'woman',
        skin,
        hair: '#f0eef8',
        hair_style: 'flowing',
        ears: 'pointed',
        lips: '#7a1f56',
        glowing_eyes: glow,
        face: { red: '#9a3a7a' },
        hat: circlet(metal, main),
      },
    ),
    behind: (layer) => cloak(layer, darker(main, 0.2, '#1c0e2c'), 'torn'),
    legs: (layer) =>
      legs(layer, { thigh: fabric(second), shin: plate('#5a4a72', 7), boots: '#3a2e4c', knees: '#7a6a94' }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, hem: -58, spread: 25, ragged: true });
      torso(layer, sex, {
        ...plate('#4c3f66', 14),
        relief: (pen) => {
          for (const y of [-132, -122, -112, -102])
            stroke(pen, `-22,${y} 1,${y + 9} 22,${y}`, 2.6, RAISED, 0.9, [0.3, 0.3]);
        },
        paint: (pen) => stroke(pen, '-21,-138 0,-124 21,-138', 3, glow, 0.7, [0.4, 0.4]),
      });
      belt(layer, '#241a34', metal);
    },
    arms: { upper: skin_of(skin, 7), fore: fabric(second), hand: skin_of(skin), bracer: plate('#5a4a72') },
    gloves: { colour: '#3a2e4c' },
    shoulders: shoulders(plate('#5a4a72'), metal, 3),
    weapon: (layer) => spear(layer, metal, '#3a2440', 'glaive'),
  };
};
