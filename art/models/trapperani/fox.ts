// The fox skin on the trapper's head: its snout stands over the brow, and its tail hangs down his back. Also his tongue
// and his beard.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { clump } from '../shared/clump.ts';
import { furrow, piece, skin } from '../shared/greenskin.ts';
import { hairy, type Lie, pelt } from '../shared/pelt.ts';
import { CREAM, FOX, HIDE, LINE } from './poacher.ts';

export function fox(layer: Layer) {
  const fox_ear = (points: string, inside: string) => {
    piece(layer, points, {
      material: 'fur',
      colour: '#b8501e',
      roundness: 5,
      outline: LINE * 0.8,
      relief_height: 4,
      relief: (pen) => stroke(pen, inside, 7, SUNK, 1, [1, 0]),
      paint: (pen) => {
        stroke(pen, inside, 7, '#2c1a1e', 0.95, [1, 0.1]);
      },
    });
  };
  fox_ear('18,-52 20,-68 26,-80,1 33,-66 34,-50', '26,-52 26,-62 26,-74');
  const lie: Lie = [
    [50, -32, 190],
    [20, -46, 195],
    [-10, -46, 170],
    [-24, -24, 120],
    [10, -26, 185],
  ];
  pelt(
    layer,
    hairy(
      outline(
        '-33,-14 -30,-36 -14,-54 8,-61 26,-57 38,-47 52,-40 61,-34 58,-27 46,-24 32,-20 12,-22 -8,-19 -20,-12',
      ),
      lie,
      7,
      7,
      3,
      [[56, -33, 14]],
    ),
    {
      lie,
      lock: [11, 6],
      roundness: 12,
      outline: LINE * 0.9,
      shadow: 0.65,
      shadow_blur: 2.4,
      shag: 0.6,
      relief_height: 6,
      seed: 5,
      colour_at: (x, y) => (y > -30 + (x > 30 ? -4 : 4) && x > 6 ? CREAM : x < -22 ? '#a8441c' : FOX),
      paint: (pen) => {
        stroke(pen, '18,-40 25,-37 33,-39', 2.6, '#1c1218', 1);
        stroke(pen, '20,-44 27,-46', 2, '#8a3418', 0.8);
      },
    },
  );
  paint_piece(layer, ellipse(59, -32.6, 5, 4.4), {
    material: 'leather',
    colour: '#241c26',
    roundness: 4,
    outline: 1.2,
    gloss: 0.9,
  });
  fox_ear('-12,-50 -14,-66 -8,-84,1 4,-70 10,-54', '-2,-54 -5,-66 -7,-76');
}

/** Paints the tail of the fox, which hangs down his back. */
export function fox_tail(layer: Layer) {
  for (const [points, width, tip] of [
    ['-10,-34 -40,-26 -54,4 -46,44', 24, CREAM],
    ['-8,-30 -30,-14 -42,16 -32,50', 22, CREAM],
    ['-10,-30 -44,-20 -62,8 -58,30', 18, '#7a2c1c'],
  ] as const)
    clump(layer, points, width, FOX, { tip, root: '#6a2418', outline: 1.4 });
}

/** Paints the tongue and the beard. */
export function beard(layer: Layer) {
  tongue(layer);
  for (const [points, width] of [
    ['2,39 0,50 5,62 2,74', 8],
    ['14,41 15,54 12,66 15,80', 9],
    ['8,41 8,54 9,66 5,78', 8],
  ] as const)
    clump(layer, points, width, '#d8dcd0', {
      tip: '#ffffff',
      root: '#7a8a84',
      outline: 1.1,
      fade: undefined,
    });
}

export function tongue(layer: Layer) {
  piece(layer, '12,28 20,26 27,28 33,36 33,46 28,50 23,45 20,37 13,34', {
    ...skin(HIDE, { colour: '#d0566a' }),
    roundness: 4,
    outline: LINE * 0.6,
    gloss: 0.7,
    relief_height: 2.4,
    relief: (pen) => furrow(pen, '16,30 25,35 28,46', 1.8, 1),
  });
}
