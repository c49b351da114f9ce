// Barbarians: fur, bare skin, a heavy axe.
import { FACTIONS } from '../../../tools/factions.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { outline, tube } from '../../../tools/shapes.ts';
import { RAISED, spot } from '../../../tools/strokes.ts';
import { DARK_LEATHER, FUR, pick } from '../costume.ts';
import { hide, skin_of } from '../fabrics.ts';
import type { Hero } from '../hero.ts';
import { legs } from '../legwear.ts';
import { belt, fur_mantle, muscles, type Sex, skirt, torso } from '../wardrobe.ts';
import { battle_axe } from '../weapons.ts';

export const barbarian = (sex: Sex): Hero => {
  const { main, metal } = FACTIONS.barbarian;
  const skin = pick(sex, '#d08e5e', '#dc9c6c');
  return {
    person: pick(
      sex,
      { sex: 'man', skin, hair: '#3a2420', hair_style: 'wild', beard: 'braided' },
      { sex: 'woman', skin, hair: '#a5421c', hair_style: 'wild', lips: '#b0483c' },
    ),
    legs: (layer) => legs(layer, { thigh: skin_of(skin, 10), shin: hide('#6b4028', 7), boots: '#6b4028' }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, hem: -62, spread: 25, ragged: true });
      torso(layer, sex, { ...skin_of(skin, 14), relief: sex === 'man' ? muscles : undefined });
      if (sex === 'woman') {
        paint_piece(layer, outline('-19,-131,1 -8,-129 0,-126 9,-129 19,-131,1 17,-115 1,-111 -16,-115'), {
          ...hide(main),
          roundness: 7,
          relief: (pen) => {
            spot(pen, -8, -122, 9, 8, RAISED, 0.9);
            spot(pen, 9, -122, 8, 8, RAISED, 0.9);
          },
        });
      }
      paint_piece(layer, tube('-22,-132,6.5 0,-112,6.5 19,-96,6.5'), {
        ...hide(DARK_LEATHER, 3),
        outline: 0.9,
      });
      belt(layer, DARK_LEATHER, metal);
    },
    arms: { upper: skin_of(skin, 8), fore: skin_of(skin, 7), hand: skin_of(skin), bracer: hide('#6b4028') },
    gloves: { colour: skin, material: 'skin' },
    weapon: (layer) => battle_axe(layer, metal, '#6b4a30'),
    collar: (layer) => fur_mantle(layer, FUR),
  };
};
