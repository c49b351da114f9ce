// Dwarves: broad, braided, in thick plates.
import { FACTIONS } from '../../../tools/factions.ts';
import { SUNK, stroke } from '../../../tools/strokes.ts';
import { DARK_LEATHER, fabric, LEATHER, pick, shoulders } from '../costume.ts';
import { hide, mail_style, plate } from '../fabrics.ts';
import { circlet, helmet } from '../headgear.ts';
import type { Hero } from '../hero.ts';
import { legs } from '../legwear.ts';
import { belt, cloak, type Sex, skirt, tabard, torso } from '../wardrobe.ts';
import { war_hammer } from '../weapons.ts';

export const dwarf = (sex: Sex): Hero => {
  const { main, second, metal, extra } = FACTIONS.dwarf;
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin: '#e2a074',
        hair: '#c8682c',
        hair_style: 'mane',
        beard: 'braided',
        face: { red_strength: 0.45 },
        hat: helmet(metal, extra),
      },
      {
        sex: 'woman',
        skin: '#eeb088',
        hair: '#a84a1c',
        hair_style: 'braided',
        lips: '#b8483c',
        face: { red_strength: 0.4 },
        hat: circlet(extra, main),
      },
    ),
    build: pick(sex, { width: 1.2, height: 0.74, head: 1.12 }, { width: 1.08, height: 0.74, head: 1.08 }),
    behind: (layer) => cloak(layer, second),
    legs: (layer) =>
      legs(layer, { thigh: fabric('#5a4a44'), shin: plate(metal, 8), boots: '#5a4034', knees: metal }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, trim: extra, hem: -50, spread: 27 });
      torso(layer, sex, {
        ...plate(metal, 14),
        relief: (pen) => {
          for (const y of [-128, -116, -104])
            stroke(pen, `-24,${y} 0,${y + 2} 24,${y}`, 2.4, SUNK, 1, [1, 1]);
          stroke(pen, '1,-138 1,-94', 2, SUNK, 0.9, [1, 1]);
        },
        paint: (pen) => stroke(pen, '-24,-137 0,-130 24,-137', 4, extra, 1, [1, 1]),
      });
      belt(layer, DARK_LEATHER, extra);
      tabard(layer, second, extra, -52);
    },
    arms: { upper: mail_style(), fore: fabric(second), hand: hide(LEATHER), bracer: plate(metal) },
    gloves: { colour: '#7a4c2c' },
    shoulders: shoulders(plate(metal), extra),
    weapon: (layer) => war_hammer(layer, metal, extra, '#6b4a30'),
  };
};
