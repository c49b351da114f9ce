// A leather cap with an iron band and a crest of dyed hair that blows back.
import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { fold, SUNK, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { clump } from '../shared/clump.ts';
import { BRASS, FACE_LINE, IRON, LEATHER, ORANGE } from './gear.ts';

export function cap(layer: Layer) {
  for (const [points, width] of [
    ['2,-52 -16,-62 -38,-64 -62,-54', 15],
    ['4,-56 -12,-72 -34,-78 -58,-74', 15],
    ['8,-58 -2,-76 -22,-88 -46,-90', 14],
    ['-2,-50 -20,-54 -36,-50 -52,-38', 12],
  ] as const)
    clump(layer, points, width, ORANGE, { tip: '#ffb04a', root: '#5c1c14', outline: 1.6, fade: undefined });
  paint_piece(layer, outline('-31,-18 -32,-34 -20,-50 2,-57 24,-51 38,-36 42,-20,1 28,-27 8,-30 -14,-25'), {
    material: 'leather',
    colour: LEATHER,
    roundness: 15,
    outline: FACE_LINE,
    relief_height: 4,
    lip: { ...WORN_LEATHER, width: 2 },
    relief: (pen) => {
      stroke(pen, '6,-57 10,-44 12,-30', 3, SUNK, 0.9, [1, 1]);
      fold(pen, '-22,-40 -14,-34 -12,-27', 3);
    },
  });
  paint_piece(layer, tube('-33,-20,9 -12,-27,9.5 10,-31,9.5 28,-28,9 43,-20,8', 8), {
    material: 'metal',
    colour: IRON,
    roundness: 3.4,
    outline: FACE_LINE * 0.8,
  });
  for (const [x, y] of [
    [-22, -24],
    [0, -29.6],
    [20, -29.6],
    [36, -24],
  ] as const)
    rivet(layer, x, y, 2.6, BRASS);
  paint_piece(layer, outline('2,-54 8,-56 9,-50 3,-48'), {
    material: 'metal',
    colour: BRASS,
    roundness: 3,
    outline: 1.6,
  });
}
