// Barbarians: bare skin, fur, knotted leather, heavy iron.
import { FACTIONS } from '../../../tools/factions.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { outline } from '../../../tools/shapes.ts';
import { type Pen, RAISED, spot, stroke } from '../../../tools/strokes.ts';
import { DARK_LEATHER, FUR } from '../costume.ts';
import { bare_arm, hide, skin_of } from '../fabrics.ts';
import type { Hero, Wear } from '../hero.ts';
import { fur_mantle, harness, muscles } from '../wardrobe/finery.ts';
import { boot_leg, bracer, foot, fur_boot } from '../wardrobe/limbs.ts';
import { belt, layers, panel, skirt, trunk } from '../wardrobe/trunk.ts';
import { axe } from '../weapons.ts';

const { main, metal } = FACTIONS.barbarian;
const BOOTS = '#6b4028';

const dressed = (skin: string) =>
  ({
    leg: skin_of(skin, 8),
    shin: fur_boot(BOOTS, FUR),
    foot: foot(hide(BOOTS)),
    arm: bare_arm(skin),
    fore_arm: bracer(hide(BOOTS), metal),
    glove: { colour: skin, material: 'skin' },
  }) satisfies Partial<Hero>;

const MANS_SKIN = '#d08e5e';

const man: Hero = {
  person: {
    sex: 'man',
    skin: MANS_SKIN,
    hair: '#3a2420',
    hair_style: 'shaggy',
    beard: 'braided',
    rings: metal,
    brows: -1,
  },
  build: 'brute',
  stance: 'shoulder',
  ...dressed(MANS_SKIN),
  hips: layers(
    skirt({ colour: main, hem: 40, spread: 21, ragged: true }),
    panel(DARK_LEATHER, metal, 36, { half: 7 }),
    belt(DARK_LEATHER, metal),
  ),
  chest: layers(trunk({ ...skin_of(MANS_SKIN, 13), relief: muscles }), harness(DARK_LEATHER, metal)),
  collar: fur_mantle(FUR),
  near_hand: axe(metal, '#6b4a30', { up: 54, down: 34, size: 0.84 }),
};

const WOMANS_SKIN = '#dc9c6c';

/** Blue stripes below the eyes. */
const war_paint = (pen: Pen) => {
  for (const line of [
    '-14,12 -2,14 9,12',
    '-13,17 -3,19.6 7,18',
    '26,13 31,14 36,12',
    '26,18.6 31,19.4 35,17.4',
  ])
    stroke(pen, line, 3, '#2f6f9a', 0.85, [0.5, 0.4]);
};

const leather_top: Wear = (layer) =>
  paint_piece(
    layer,
    outline('-14,-31,1 -7,-28 2,-24 9,-28 14.4,-31,1 15,-20 12.4,-12 1,-8 -12,-12 -14.4,-20'),
    {
      ...hide(main, 8),
      relief_height: 6,
      relief: (pen) => {
        spot(pen, -5.4, -20, 8.4, 8, RAISED, 0.9);
        spot(pen, 8.6, -20, 7.4, 8, RAISED, 0.9);
      },
      paint: (pen) => stroke(pen, '-14,-30.6 -7,-27 2,-23 9,-27 14.4,-30.6', 2.2, DARK_LEATHER, 1, [1, 1]),
    },
  );

const woman: Hero = {
  person: {
    sex: 'woman',
    skin: WOMANS_SKIN,
    hair: '#b0481c',
    hair_style: 'wild',
    iris: '#4a90b0',
    lips: '#b0483c',
    brows: -0.7,
    smile: 0.4,
    paint: war_paint,
  },
  build: 'woman',
  stance: 'twin',
  ...dressed(WOMANS_SKIN),
  shin: boot_leg(BOOTS, 8),
  hips: layers(skirt({ colour: main, hem: 36, spread: 18, ragged: true }), belt(DARK_LEATHER, metal)),
  chest: layers(trunk(skin_of(WOMANS_SKIN, 12)), leather_top),
  collar: fur_mantle(FUR),
  near_hand: axe(metal, '#6b4a30', { up: 40, down: 18, size: 0.8, blades: [1] }),
  far_hand: axe(metal, '#6b4a30', { up: 40, down: 18, size: 0.8, blades: [-1] }),
};

export const barbarian = { man, woman };
