// Demons: horns, wings, embers under the skin.
import { darker } from '../../../tools/colour.ts';
import { FACTIONS } from '../../../tools/factions.ts';
import type { Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { outline } from '../../../tools/shapes.ts';
import { type Pen, RAISED, spot, stroke } from '../../../tools/strokes.ts';
import { pick, shoulders } from '../costume.ts';
import { hide, plate, skin_of } from '../fabrics.ts';
import { paint_horn } from '../head.ts';
import type { Hero } from '../hero.ts';
import { legs } from '../legwear.ts';
import { belt, muscles, type Sex, skirt, torso } from '../wardrobe.ts';
import { spear } from '../weapons.ts';

export const demon = (sex: Sex): Hero => {
  const { main, second, metal, extra, glow } = FACTIONS.demon;
  const skin = pick(sex, '#c8402c', '#d45a3c');
  const horns = (layer: Layer) => paint_horn(layer, '-8,-44,16 -26,-74,13 -14,-100,7 6,-106,1', '#5a4640');
  const horn_behind = (layer: Layer) =>
    paint_horn(layer, '24,-46,13 40,-74,11 36,-98,6 20,-108,1', '#4a3a38');
  /** Cracks that glow from inside. */
  const embers = (pen: Pen) => {
    for (const crack of [
      '-14,-134 -9,-126 -12,-118 -5,-110',
      '9,-136 12,-127 8,-119 14,-112',
      '-3,-106 2,-100 -1,-93',
      '-9,-126 -3,-123 1,-126',
    ]) {
      stroke(pen, crack, 4.4, '#7a1010', 0.9);
      stroke(pen, crack, 2.4, glow, 1);
    }
  };
  return {
    person: pick<Hero['person']>(
      sex,
      {
        sex: 'man',
        skin,
        hair: '#2c1c22',
        hair_style: 'crest',
        beard: 'goatee',
        ears: 'pointed',
        glowing_eyes: glow,
        face: { red: '#7a1414', gaunt: 0.4 },
        hat: horns,
        hat_behind: horn_behind,
      },
      {
        sex: 'woman',
        skin,
        hair: '#2c1620',
        hair_style: 'flowing',
        ears: 'pointed',
        lips: '#6a1018',
        glowing_eyes: glow,
        face: { red: '#9a1c14' },
        hat: horns,
        hat_behind: horn_behind,
      },
    ),
    behind: (layer) => {
      for (const side of [-1, 1]) {
        const at = (x: number) => x * side;
        const wing = `${at(8)},-128 ${at(26)},-164 ${at(50)},-176,1 ${at(53)},-140 ${at(51)},-104,1 ${at(42)},-118 ${at(36)},-92,1 ${at(28)},-108 ${at(18)},-88,1 ${at(10)},-104`;
        paint_piece(layer, outline(wing), {
          ...hide(darker(main, 0.35, '#2a0c1c'), 7),
          relief: (pen) => {
            for (const [x, y] of [
              [50, -106],
              [36, -94],
              [18, -90],
            ])
              stroke(
                pen,
                `${at(24)},-160 ${at((24 + x) / 2 + 4)},${(y - 160) / 2} ${at(x)},${y}`,
                3.4,
                RAISED,
                1,
                [0.8, 0.2],
              );
          },
        });
      }
    },
    legs: (layer) =>
      legs(layer, { thigh: hide(second, 10), shin: plate('#4a3436', 7), boots: '#2c1c22', knees: metal }),
    body: (layer) => {
      skirt(layer, sex, { colour: second, hem: -54, spread: 26, ragged: true, material: 'leather' });
      torso(layer, sex, {
        ...skin_of(skin, 14),
        relief: sex === 'man' ? muscles : undefined,
        glaze: sex === 'man' ? embers : undefined,
      });
      if (sex === 'woman') {
        paint_piece(
          layer,
          outline('-20,-134,1 -8,-128 0,-122 9,-128 20,-134,1 16,-112 17,-94,1 -16,-94,1 -15,-112'),
          {
            ...plate('#4a3436', 8),
            relief: (pen) => {
              spot(pen, -8, -122, 9, 8, RAISED, 0.9);
              spot(pen, 9, -122, 8, 8, RAISED, 0.9);
            },
            paint: (pen) => stroke(pen, '-20,-133 -8,-127 0,-121 9,-127 20,-133', 3, extra, 1, [1, 1]),
          },
        );
      }
      belt(layer, '#2c1c22', metal);
    },
    arms: { upper: skin_of(skin, 8), fore: skin_of(skin, 7), hand: skin_of(skin), bracer: plate('#4a3436') },
    gloves: { colour: darker(skin, 0.2), material: 'skin' },
    shoulders: shoulders(plate('#4a3436'), metal, 3),
    weapon: (layer) => spear(layer, '#8a7a78', '#3a2424', 'trident'),
  };
};
