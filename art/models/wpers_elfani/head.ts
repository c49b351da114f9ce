// The elven heroine's face, and copper hair that flies in the wind, in the units of `face`.

import { womans_face } from '../../people/faces/womans_face.ts';
import { braid } from '../../people/hair/braid.ts';
import { darker, lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place } from '../../tools/shapes.ts';
import { spot, stroke } from '../../tools/strokes.ts';
import { GOLD, gilt } from '../shared/elf_hero/stuff.ts';
import { HEAD_LINE } from '../shared/face.ts';
import { long_ear } from '../shared/fine_face.ts';
import { tress } from '../shared/hair.ts';
import { leaf } from '../shared/leaf.ts';

export const SKIN = '#f8d0ac';

export const BLUSH = '#e0705c';

export const LINE = '#5a2420';

const HAIR = '#c9561f';

const LASHES = '#24100f';

const BROWS = '#7a2e16';

function head_in_units(layer: Layer) {
  const fire = { light: '#ffb45c', dark: '#6e1f14' };
  const deep = darker(HAIR, 0.25, '#5a1410');
  for (const [points, width] of [
    ['-10,-36 -52,-26 -70,20 -112,40 -150,30', 30],
    ['-10,-16 -44,10 -62,56 -104,84 -148,84', 32],
    ['-8,0 -26,30 -32,56 -46,84', 24],
  ] as const)
    tress(layer, points, width, deep, fire);
  paint_piece(layer, outline('22,-52 4,-60 -22,-56 -42,-38 -46,-8 -36,24 -18,32 -8,8 0,-28 26,-40'), {
    material: 'hair',
    colour: deep,
    roundness: 18,
    outline: HEAD_LINE,
  });
  // Her face as on the full screens, but with heavier lashes and brows, so that they still show at game size.
  womans_face(layer, {
    skin: SKIN,
    hair: '#a8441c',
    iris: '#4fb04a',
    lips: '#c8605a',
    shadow: '#8a6a4c',
    brows: -0.9,
    smile: 0.3,
    slant: 0.14,
  });
  draw_on(layer, (pen) => {
    stroke(pen, '-10,1.6 -6,-3 1,-4.4 9,2.6', 3.2, LASHES, 1, [0.5, 0.3]);
    stroke(pen, '22.6,2.6 27,-3.8 31,-3.2 35.6,0', 2.8, LASHES, 1, [0.3, 0.5]);
    spot(pen, 3, 4.4, 3.4, 3.2, '#a8ff8c', 0.75);
    spot(pen, 29, 4.2, 2.8, 3, '#a8ff8c', 0.75);
    stroke(pen, '11,-4.6 4,-9.6 -4,-11.4 -13,-8.6', 2.6, BROWS, 0.9, [0.9, 0.1]);
    stroke(pen, '21.6,-4.6 26,-9.8 30,-11 35.4,-9.6', 2.4, BROWS, 0.9, [0.9, 0.1]);
  });
  tress(layer, '20,-48 32,-44 38,-22 40,2 52,26', 9, HAIR, fire);
  tress(layer, '22,-47 0,-62 -30,-54 -50,-26 -66,6', 20, deep, { ...fire, root: 0.3 });
  tress(layer, '22,-46 -4,-54 -30,-34 -44,4 -72,40 -118,56', 22, HAIR, { ...fire, root: 0.3 });
  tress(layer, '20,-46 -2,-46 -22,-24 -32,16 -48,50 -80,74', 20, lighter(HAIR, 0.1), { ...fire, root: 0.3 });
  tress(layer, '18,-45 2,-42 -12,-22 -22,6 -26,44 -52,80', 14, lighter(HAIR, 0.16), { ...fire, root: 0.3 });
  // A braid from the brow to behind the ear, held by a golden leaf.
  braid(layer, '24,-42 8,-42 -8,-30 -22,-14 -40,2 -54,22', 11, lighter(HAIR, 0.06), GOLD);
  draw_within(layer, place(-15, 6, -0.05, 0.92), () => long_ear(layer, SKIN, BLUSH, LINE));
  paint_piece(layer, ellipse(-16, 18, 3.4, 4.6), { ...gilt, outline: 1.6 });
  tress(layer, '8,-36 -4,-22 -7,4 -4,30 -16,54', 9, lighter(HAIR, 0.2), fire);
  for (const [tip, width] of [
    [[-2, -62], 12],
    [[-18, -50], 11],
    [[10, -64], 10],
  ] as const)
    leaf(layer, [6, -40], tip, width, '#e0b040', { material: 'metal', tip: '#fff0a0', outline: 1.8 });
}

export const head = (layer: Layer) =>
  draw_within(layer, place(18, -187, 0.02, 0.36), () => head_in_units(layer));
