// The leaf mail, the skirt, the cloak with the quiver.

import { darker } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { shoulder_leaves } from '../shared/elf_hero/arms.ts';
import { flying_cloak } from '../shared/elf_hero/cloak.ts';
import { arrow, knife, quiver } from '../shared/elf_hero/gear.ts';
import { cloth, DEEP, GOLD, gem, hide } from '../shared/elf_hero/stuff.ts';
import { chest_form, leaf_mail, leather_belt, skirt } from '../shared/elf_hero/tunic.ts';
import { limb } from '../shared/limbs.ts';
import { BLUSH, LINE, SKIN } from './head.ts';

/** The cloak with the quiver on it: the picture of the trunk has no room for the quiver. */
export function cloak(layer: Layer) {
  flying_cloak(
    layer,
    [
      [-2, -166],
      [-26, -128],
      [-50, -82],
      [-104, -54],
    ],
    [13, 27, 33],
    '#176048',
    '#dccb8c',
  );
  // The next arrow is already half out of the quiver, with his hand on it.
  draw_within(layer, place(-50, -229, 1.15), () => arrow(layer, 50, '#f6f0dc', false));
  draw_within(layer, place(-29, -184, -0.42), () =>
    quiver(layer, 62, [
      [4.6, 23, 0.12, '#6cc050'],
      [-1, 27, -0.02, '#f6f0dc'],
      [3, 17, 0.2, '#f6f0dc'],
    ]),
  );
}

export function tors(layer: Layer) {
  paint_piece(layer, limb('14,-182,7,7 12,-172,7.4,7.6 10,-164,10,11'), {
    material: 'skin',
    colour: darker(SKIN, 0.14, BLUSH),
    outline_colour: LINE,
    roundness: 7,
  });
  const trunk = outline(
    '-19,-158 -12,-167 2,-172 14,-168 25,-168 32,-160 33,-146 30,-132 25,-119 25,-106 4,-102 -14,-106 -13,-122 -17,-136 -20,-148',
  );
  paint_piece(layer, trunk, { ...cloth, colour: DEEP, roundness: 14 });
  leaf_mail(layer, 8, (row) => [8.4 - row * 0.55, -155 + row * 6.6, 24 - Math.abs(row - 0.8) * 1.2]);
  chest_form(layer, [
    [34, -130, 14, 42, -0.5],
    [4, -112, 32, 13, -0.5],
    [-2, -146, 18, 15, 0.34],
    [20, -148, 10, 12, 0.16],
  ]);
  // The strap of the quiver crosses the breast.
  paint_piece(layer, tube('-12,-168,5 6,-144,5.4 24,-114,5', 8, false), {
    ...hide,
    colour: '#6b3d22',
    roundness: 2.4,
    paint: (pen) => stroke(pen, '-12,-168 6,-144 24,-114', 1, GOLD, 0.9, [1, 1]),
  });
  // The collar of the cloak, and its clasp.
  const collar = outline(
    '-16,-166 -6,-174 4,-180,1 10,-170 20,-166 27,-176,1 33,-164 27,-157 15,-154 2,-157 -10,-158',
  );
  paint_piece(layer, collar, {
    ...cloth,
    roundness: 5,
    relief: (pen) => {
      stroke(pen, '-10,-166 4,-162 16,-160', 4, RAISED, 0.8);
      stroke(pen, '-6,-161 6,-158 18,-158', 2.4, SUNK, 0.8);
    },
    paint: (pen) => stroke(pen, '-17,-165 -6,-173.6 4,-180 10,-169.6 20,-165.6 27,-176', 2, GOLD, 1, [1, 1]),
  });
  gem(layer, 17, -160, 3.6);
}

export function belt(layer: Layer) {
  const shape = outline(
    '-15,-115 26,-115 32,-102 38,-94 46,-82,1 36,-87 31,-74,1 21,-86 14,-69,1 5,-85 -5,-66,1 -13,-84 -26,-68,1 -27,-85 -44,-78,1 -32,-94 -22,-105',
  );
  skirt(
    layer,
    shape,
    '46,-83 36,-88.2 31,-75.6 21,-87.4 14,-70.8 5,-86.4 -5,-67.8 -13,-85.4 -26,-69.6 -27,-86.2 -44,-79',
    ['-11,-112 -20,-96 -34,-80', '-3,-112 -7,-94 -8,-68', '8,-112 11,-94 14,-72', '17,-112 23,-98 31,-78'],
  );
  leather_belt(layer, [-14.4, 25.6], -114, 14);
}

export const nozh = (layer: Layer) => draw_within(layer, place(-6, -106, 0.28, 0.95), () => knife(layer));

export const plecho = (layer: Layer) =>
  shoulder_leaves(layer, [
    [[0, -168], [-15, -143], 15],
    [[2, -170], [-36, -179], 15],
    [[3, -170], [-34, -158], 18],
  ]);
