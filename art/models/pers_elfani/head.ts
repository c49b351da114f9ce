// The elf's face and golden hair, in the units of `face`.

import { darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, spot } from '../../tools/strokes.ts';
import { gem, gilt } from '../shared/elf_hero/stuff.ts';
import { HEAD_LINE } from '../shared/face.ts';
import { elf_face, long_ear } from '../shared/fine_face.ts';
import { tress } from '../shared/hair.ts';

export const SKIN = '#f2c8a0';

export const BLUSH = '#cc6a4c';

export const LINE = '#4a2420';

const HAIR = '#e6bd5e';

function head_in_units(layer: Layer) {
  const gold = { light: '#fff2b8', dark: '#94641e' };
  const deep = darker(HAIR, 0.22, '#6a3c14');
  for (const [points, width] of [
    ['-8,-30 -38,-14 -46,24 -42,62 -58,104', 26],
    ['-8,-20 -28,4 -30,40 -28,74 -38,112', 24],
  ] as const)
    tress(layer, points, width, deep, gold);
  paint_piece(layer, outline('24,-52 4,-60 -22,-55 -40,-36 -44,-8 -38,24 -20,34 -8,8 0,-28 26,-40'), {
    material: 'hair',
    colour: deep,
    roundness: 18,
    outline: HEAD_LINE,
  });
  elf_face(layer, {
    skin: SKIN,
    blush: BLUSH,
    lips: '#b8604c',
    brow: '#9a6c2c',
    lid: '#8a4a38',
    iris: ['#1f6a34', '#a8f070'],
    lines: [LINE, '#9a5840'],
    man: true,
    open: 0.74,
    slant: 0.06,
    nose: 1.2,
    fierce: 0.5,
    relief: (pen) => {
      spot(pen, -6, 30, 15, 10, RAISED, 0.36, -0.7);
      spot(pen, 14, 20, 8, 10, RAISED, 0.2);
    },
    paint: (pen) => spot(pen, -4, 24, 16, 16, '#ffdcb4', 0.55, -0.5),
    outline:
      '2,-49 20,-45 30,-32 34,-16 36,-9 34,0 36,9 35,18 32.4,28 30,40 25,50 16,53 6,48 -6,37 -15,24 -20,8 -28,-10 -25,-34 -12,-47',
  });
  tress(layer, '26,-46 34,-36 38,-18 39,6 46,34', 8, HAIR, gold);
  tress(layer, '26,-46 8,-60 -18,-56 -38,-34 -46,6', 20, deep, { ...gold, root: 0.3 });
  tress(layer, '26,-45 6,-52 -16,-44 -32,-18 -38,22 -50,70', 20, HAIR, { ...gold, root: 0.3 });
  tress(layer, '24,-43 4,-46 -10,-34 -20,-8 -22,24 -30,64', 16, lighter(HAIR, 0.12), { ...gold, root: 0.3 });
  draw_within(layer, place(-17, 4, -0.02), () => long_ear(layer, SKIN, BLUSH, LINE));
  tress(layer, '10,-40 -4,-28 -9,0 -8,30 -14,66', 10, lighter(HAIR, 0.16), gold);
  // The circlet.
  paint_piece(layer, tube('-43,-10,3 -34,-21,5 -12,-30,6.4 12,-33,6.6 28,-31,6 37,-25,3.4'), {
    ...gilt,
    roundness: 3,
    outline: HEAD_LINE * 0.7,
  });
  gem(layer, 23, -32, 5, 1.8);
}

export const head = (layer: Layer) =>
  draw_within(layer, place(20, -193, 0.04, 0.37), () => head_in_units(layer));
