// Demons: horns, wings, embers under the skin.

import { paint_horn } from '../../../people/head.ts';
import { darker } from '../../../tools/colour.ts';
import { FACTIONS } from '../../../tools/factions.ts';
import type { Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { outline } from '../../../tools/shapes.ts';
import { type Pen, RAISED, spot, stroke } from '../../../tools/strokes.ts';
import { bare_arm, hide, plate, skin_of } from '../fabrics.ts';
import type { Hero, Wear } from '../hero.ts';
import { light } from '../regalia.ts';
import { muscles } from '../wardrobe/finery.ts';
import { bracer, foot, plate_shin, spiked } from '../wardrobe/limbs.ts';
import { belt, layers, panel, skirt, trunk } from '../wardrobe/trunk.ts';
import { spear } from '../weapons.ts';

const { main, second, metal, extra, glow } = FACTIONS.demon;
const IRON = '#4a3436';

const horns = {
  hat: (layer: Layer) => paint_horn(layer, '-8,-44,16 -28,-72,13 -18,-98,7 2,-106,1', '#5a4640'),
  hat_behind: (layer: Layer) => paint_horn(layer, '24,-46,13 42,-72,11 40,-96,6 24,-106,1', '#4a3a38'),
};

const wings: Wear = (layer) => {
  for (const side of [-1, 1]) {
    const at = (x: number) => x * side;
    const wing = `${at(8)},-26 ${at(22)},-64 ${at(40)},-78,1 ${at(43)},-40 ${at(43)},4,1 ${at(36)},-12 ${at(34)},18,1 ${at(28)},-2 ${at(18)},14,1 ${at(10)},-4`;
    paint_piece(layer, outline(wing), {
      ...hide(darker(main, 0.35, '#2a0c1c'), 7),
      relief: (pen) => {
        for (const [x, y] of [
          [42, 0],
          [33, 14],
          [18, 10],
        ])
          stroke(
            pen,
            `${at(26)},-62 ${at((26 + x) / 2 + 4)},${(y - 62) / 2} ${at(x)},${y}`,
            3.4,
            RAISED,
            1,
            [0.8, 0.2],
          );
      },
    });
  }
};

/** Cracks that glow from inside. */
const embers = (pen: Pen) => {
  const cracks = [
    '-17,-30 -13,-26 -14,-21 -9,-17 -10,-11',
    '-14,-21 -18,-17 -17,-12',
    '-9,-17 -5,-19 -3,-16',
    '16,-31 11,-27 13,-21 8,-17 10,-10',
    '13,-21 16,-17 15,-12',
    '-1,-8 3,-4 1,1 4,5',
    '3,-4 7,-3 8,0',
  ];
  for (const [width, colour, opacity] of [
    [5, '#6a0c10', 0.7],
    [2.6, glow, 0.9],
    [1.1, '#fff2c0', 0.95],
  ] as const)
    for (const crack of cracks) stroke(pen, crack, width, colour, opacity, [0.3, 0]);
};

const dressed = (skin: string) =>
  ({
    behind: wings,
    leg: hide(second, 8),
    shin: plate_shin(IRON),
    foot: foot(plate('#3a2a2c'), true),
    arm: bare_arm(skin),
    fore_arm: bracer(plate(IRON), metal),
    glove: { colour: darker(skin, 0.15), material: 'skin' },
    shoulder: spiked(plate(IRON), metal, 3),
  }) satisfies Partial<Hero>;

const MANS_SKIN = '#c8402c';

const man: Hero = {
  person: {
    sex: 'man',
    skin: MANS_SKIN,
    hair: '#2c1c22',
    hair_style: 'crest',
    beard: 'goatee',
    ears: 'pointed',
    glowing_eyes: glow,
    red: '#7a1414',
    gaunt: 0.6,
    brows: -1,
    ...horns,
  },
  build: 'brute',
  stance: 'cast',
  ...dressed(MANS_SKIN),
  hips: layers(
    skirt({ colour: second, hem: 44, spread: 21, ragged: true, material: 'leather' }),
    panel(main, metal, 48),
    belt('#2c1c22', metal),
  ),
  chest: trunk({ ...skin_of(MANS_SKIN, 13), relief: muscles, glaze: embers }),
  near_hand: light(glow, 'flame'),
  far_hand: spear('#8a7a78', '#3a2424', 'trident'),
};

const WOMANS_SKIN = '#d8583c';

const breastplate: Wear = (layer) =>
  paint_piece(
    layer,
    outline('-14.4,-32,1 -7,-27 2,-21 9,-27 14.4,-32,1 15,-20 11,-10 9.6,4,1 -9.6,4,1 -11,-10 -14.6,-20'),
    {
      ...plate(IRON, 8),
      relief_height: 5,
      relief: (pen) => {
        spot(pen, -5.4, -20, 8.4, 8, RAISED, 0.9);
        spot(pen, 8.6, -20, 7.4, 8, RAISED, 0.9);
      },
      paint: (pen) => stroke(pen, '-14.4,-31 -7,-26 2,-20 9,-26 14.4,-31', 2.6, extra, 1, [1, 1]),
    },
  );

const woman: Hero = {
  person: {
    sex: 'woman',
    skin: WOMANS_SKIN,
    hair: '#34141e',
    hair_style: 'slick',
    ears: 'pointed',
    iris: '#ffb030',
    lips: '#7a1018',
    shadow: '#5a1018',
    red: '#9a1c14',
    brows: -1,
    smile: 0.8,
    ...horns,
  },
  build: 'woman',
  stance: 'staff',
  ...dressed(WOMANS_SKIN),
  hips: layers(
    skirt({ colour: second, hem: 38, spread: 18, ragged: true, material: 'leather' }),
    panel(main, metal, 60, { half: 5 }),
    belt('#2c1c22', metal),
  ),
  chest: layers(trunk(skin_of(WOMANS_SKIN, 12)), breastplate),
  far_hand: spear('#8a7a78', '#3a2424', 'trident'),
};

export const demon = { man, woman };
