// Riders of the steppe: quilted coats, fur hats, a sabre.
import { FACTIONS } from '../../../tools/factions.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { outline, tube } from '../../../tools/shapes.ts';
import { SUNK, stroke } from '../../../tools/strokes.ts';
import { fabric, pick, shoulders } from '../costume.ts';
import { hide, skin_of } from '../fabrics.ts';
import { fur_hat } from '../headgear.ts';
import type { Hero } from '../hero.ts';
import { legs } from '../legwear.ts';
import { fur_mantle, type Sex, skirt, torso } from '../wardrobe.ts';
import { sabre } from '../weapons.ts';

export const steppe = (sex: Sex): Hero => {
  const { main, second, metal, extra } = FACTIONS.steppe;
  const quilted = {
    ...fabric(main),
    roundness: 14,
    relief: (pen: Parameters<NonNullable<ReturnType<typeof hide>['relief']>>[0]) => {
      for (let line = -6; line < 7; line++) {
        stroke(pen, `${line * 8 - 20},-145 ${line * 8 + 24},-90`, 1.6, SUNK, 0.9, [1, 1]);
        stroke(pen, `${line * 8 + 20},-145 ${line * 8 - 24},-90`, 1.6, SUNK, 0.9, [1, 1]);
      }
    },
  };
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin: '#d29a64',
        hair: '#241a1c',
        hair_style: 'cropped',
        beard: 'goatee',
        face: { eye_height: 4.2 },
        hat: fur_hat(extra, metal),
      },
      {
        sex: 'woman',
        skin: '#e0ac78',
        hair: '#241a1c',
        hair_style: 'flowing',
        lips: '#b8483c',
        hat: fur_hat(extra, metal),
      },
    ),
    legs: (layer) => legs(layer, { thigh: fabric('#5a4238'), shin: hide('#7a4a2c', 7), boots: '#7a4a2c' }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, trim: extra, hem: -44, spread: 28 });
      torso(layer, sex, {
        ...quilted,
        paint: (pen) => {
          stroke(pen, '-12,-146 6,-128 13,-108 10,-92', 5, extra, 1, [1, 1]);
        },
      });
      paint_piece(layer, tube('-19,-95,10 0,-91,11 19,-95,10'), { ...fabric(extra), outline: 1 });
      paint_piece(layer, outline('-12,-90,1 -5,-90,1 -6,-72 -10,-56,1 -17,-60,1 -14,-74'), {
        ...fabric(extra),
        outline: 1,
      });
    },
    arms: { upper: quilted, fore: fabric(main), hand: skin_of('#d29a64'), bracer: hide(second) },
    gloves: { colour: '#7a4a2c' },
    shoulders: shoulders(hide('#6b4432', 8), metal),
    weapon: (layer) => sabre(layer, metal, second),
    collar: (layer) => fur_mantle(layer, { middle: '#5c4638', tips: '#a58a6c', roots: '#241a1c' }),
  };
};
