// A young face with kohl around the eyes, under the striped headcloth.

import { darker } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, SUNK, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { face } from '../shared/face.ts';
import { GOLDEN } from '../shared/robes/cloth.ts';
import { BLUE, LINE, LINEN, SKIN } from './colours.ts';

export function face_and_cloth(layer: Layer) {
  cloth_behind(layer);
  face(layer, {
    skin: SKIN,
    hair: '#1c1418',
    red: '#a8402c',
    red_strength: 0.16,
    stubble: SKIN,
    iris: ['#3a2412', '#a8702c'],
    gaunt: 0.1,
    without: ['ear', 'brows'],
    lines: ['#4a1c18', '#3c1414', '#74382a'],
    seed: 41,
    eye_white: '#f0e4d0',
    relief: (pen) => {
      // He is young, so the creases of the shared face are filled in again.
      for (const line of ['12,19 8,27 9,37', '-2,-27 12,-29 28,-26', '0,-21 13,-23 29,-20'])
        stroke(pen, line, 4.4, '#808080', 1, [1, 1]);
    },
  });
  draw_on(layer, (pen) => {
    // Kohl, drawn out to the temple.
    stroke(pen, '-13,3 -5,-2.4 4,-3 11,2.6', 2.6, '#14101c', 1, [0.8, 0.5]);
    stroke(pen, '-15,4 -4,4.4 5,5.4 10,3', 1.6, '#14101c', 1, [1, 0.4]);
    stroke(pen, '24,2.4 29,-2.6 35,0', 2.2, '#14101c', 1, [0.5, 0.6]);
    stroke(pen, '-14,-8 -4,-12.6 7,-10.6 16,-5', 3.6, '#1c1418', 1, [0.3, 0.8]);
    stroke(pen, '22,-5 28,-10 36,-10', 3.2, '#1c1418', 1, [0.8, 0.3]);
  });
  nemes(layer);
}

const striped = (layer: Layer, shape: string, lines: readonly string[], width = 6.4) =>
  paint_piece(layer, outline(shape), {
    material: 'cloth',
    colour: LINEN,
    roundness: 12,
    outline: LINE,
    relief_height: 5,
    relief_blur: 0.7,
    lip: { width: 2, opacity: 0.4, colour: '#ffffff' },
    relief: (pen) => {
      for (const line of lines) stroke(pen, line, width, SUNK, 0.5, [1, 1]);
    },
    paint: (pen) => {
      for (const line of lines) stroke(pen, line, width, BLUE, 1, [1, 1]);
    },
  });

const cloth_behind = (layer: Layer) =>
  plain(
    layer,
    outline('30,-40 -10,-50 -40,-20 -40,50 -10,66 20,54 34,20'),
    'cloth',
    darker(BLUE, 0.5),
    14,
    LINE,
  );

function nemes(layer: Layer) {
  striped(
    layer,
    '39,-26,1 37,-44 22,-60 0,-66 -24,-60 -44,-40 -56,-10 -66,24 -74,52,1 -54,62 -36,62 -18,56,1 -13,30 -12,6 -9,-12 0,-25 16,-31',
    [
      '-70,38 -44,46 -14,42',
      '-64,20 -40,28 -12,26',
      '-59,2 -36,10 -12,9',
      '-53,-16 -32,-8 -11,-8',
      '-44,-36 -26,-26 -7,-20',
      '-30,-54 -12,-42 5,-28',
      '-8,-64 6,-50 19,-32',
      '14,-62 24,-50 31,-30',
    ],
  );
  // The lappet that falls on the chest.
  striped(layer, '-22,30 -12,24 -4,44 4,68 8,104,1 -3,110 -16,106,1 -18,72', [
    '-20,44 -10,48 -4,43',
    '-19,58 -8,62 1,57',
    '-18,72 -5,76 5,71',
    '-17,86 -4,90 7,85',
    '-16,100 -3,104 8,99',
  ]);
  paint_piece(layer, tube('-14,-8,8 0,-25,8.6 18,-32,8.6 38,-28,8'), {
    ...GOLDEN,
    roundness: 4,
    outline: LINE * 0.7,
  });
  // The small snake on his brow.
  paint_piece(layer, tube('29,-30,7 27,-42,10 31,-54,13 34,-62,8 42,-64,5', 8), {
    ...GOLDEN,
    roundness: 4,
    outline: LINE * 0.7,
  });
  draw_on(layer, (pen) => fill(pen, ellipse(31, -51, 3, 4), '#d03a30'));
}
