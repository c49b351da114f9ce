// The face in the hood.

import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline } from '../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { folds } from '../shared/cloth.ts';
import { plain } from '../shared/details.ts';
import { face } from '../shared/face.ts';
import { tuft } from '../shared/hair.ts';
import { GLOW, GREEN, HOOD, LINE, SKIN } from './colours.ts';

/**
 * Painted from back to front: lining, face, eyes and shadow, hair, and the hood last, so that its
 * rim covers the rear edge of the lining and the face.
 */
export function face_in_hood(layer: Layer) {
  // The dark inside of the hood.
  plain(
    layer,
    outline('12,-60 -20,-58 -44,-36 -50,0 -44,50 10,64 34,48 43,10 42,-34 30,-52'),
    'cloth',
    '#10131e',
    16,
    LINE,
  );
  // Eyes, ear and mouth are left out here because the next pass paints glowing sockets and a thin
  // mouth line in their place, and the hood covers the side of the head.
  face(layer, {
    skin: SKIN,
    hair: '#d8d6d0',
    red: '#6a5a78',
    red_strength: 0.3,
    stubble: '#77746e',
    gaunt: 1,
    without: ['eyes', 'ear', 'mouth'],
    lines: ['#3c2a34', '#2c1c28', '#6a5560'],
    seed: 31,
    relief: (pen) => {
      for (const line of ['2,9 10,11 16,8', '0,-24 12,-26 26,-23', '6,14 10,24 9,34'])
        stroke(pen, line, 2, SUNK, 0.8);
    },
  });
  // With source-atop, paint lands only where the layer already has some, so glow and shadow cannot
  // spill past the lining and the face. Both must therefore be painted before this pass.
  draw_on(
    layer,
    (pen) => {
      // Deep sockets, light inside them.
      spot(pen, 3, 1, 15, 9, '#1c1428', 0.95);
      spot(pen, 29, 1, 10, 8, '#1c1428', 0.95);
      // The glow is wider than the dark socket under it, 19 by 11 against 15 by 9, so light also
      // falls on the rim. The pale eye shapes and white points follow, or the glow would tint
      // them.
      spot(pen, 3, 1, 19, 11, GLOW, 0.9);
      spot(pen, 29, 1, 14, 10, GLOW, 0.9);
      fill(pen, outline('-5,1.4,1 1,-2.6 8,-1.8 11,2.6,1 4,4.4 -1,4'), '#d4ffe8');
      fill(pen, outline('24.4,2.6,1 28,-1.8 32,-2 34.6,1.4,1 31,4.2 27,4.2'), '#d4ffe8');
      fill(pen, ellipse(4, 0.8, 2.6, 1.8), '#ffffff');
      fill(pen, ellipse(30, 0.8, 2, 1.6), '#ffffff');
      stroke(pen, '10,35 17,33.6 24,34.4 31,33.4', 2.2, '#2c1c28', 1);
      // The hood throws its shadow on brow and cheek.
      spot(pen, -18, -10, 20, 54, '#141428', 0.65);
      spot(pen, 8, -42, 40, 20, '#141428', 0.75);
    },
    'source-atop',
  );
  // Two brows, three strands of beard and two of moustache. They come after the source-atop pass
  // because the beard must hang free: the lining ends at y 64, the middle strand at 92.
  for (const [points, width] of [
    ['17,-3 9,-9 -2,-12 -16,-12', 6],
    ['22,-3 28,-8 34,-10 41,-10', 5.4],
    ['14,46 9,56 12,68 20,82', 9],
    ['24,46 27,58 26,70 22,86', 9],
    ['19,44 17,58 20,74 23,92', 9],
    ['21,27 12,28 4,36 0,50', 7],
    ['24,27 32,28 37,36 40,48', 6.4],
  ] as const)
    tuft(layer, points, width, '#dcdcd8', '#7c7e90');
  hood(layer);
}

function hood(layer: Layer) {
  const cloth = {
    material: 'cloth',
    colour: HOOD,
    outline: LINE,
    relief_blur: 1,
    lip: { width: 2.2, opacity: 0.4, colour: '#a8bcd8' },
  } as const;
  // One closed outline runs round the outside of the hood and returns along its opening, which
  // leaves the face uncovered.
  paint_piece(
    layer,
    outline(
      '47,-18,1 45,-40 32,-60 10,-74 -16,-76 -40,-80 -62,-74,1 -50,-62 -60,-34 -62,0 -64,30 -74,58,1 -52,66 -40,86,1 -22,72 0,80,1 10,62 0,46 -12,28 -17,6 -15,-14 -6,-28 10,-36 30,-36',
    ),
    {
      ...cloth,
      roundness: 14,
      relief_height: 9,
      relief: (pen) => {
        folds(
          pen,
          ['42,-34 18,-54 -10,-46 -26,-18 -26,20 -10,56', '10,-68 -24,-66 -44,-40 -50,0 -52,40'],
          ['30,-48 4,-62 -24,-52 -38,-20 -38,24 -30,60', '-40,-74 -54,-50 -58,-10'],
          8,
        );
      },
      paint: (pen) => {
        // This trim follows the returning half of the outline point by point, just inside the
        // cloth; change the two together.
        stroke(pen, '47,-19 30,-37 10,-37 -8,-29 -17,-14 -19,6 -14,28 -2,47 9,62', 6, GREEN, 1, [0.9, 0.9]);
        spot(pen, -44, 30, 26, 50, '#10131e', 0.6);
      },
    },
  );
}
