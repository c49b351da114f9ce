// The hunter's head: long fair hair under a twig with leaves, and green paint over the eyes. Drawn in the units of
// `face`.

import { darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { stroke } from '../../tools/strokes.ts';
import { at_each } from '../shared/details.ts';
import { HEAD_LINE } from '../shared/face.ts';
import { elf_face, long_ear } from '../shared/fine_face.ts';
import { tress } from '../shared/hair.ts';
import { BLUSH, GOLD, HAIR, LEAF, LINE, leaf, SKIN } from './colours.ts';

export function head(layer: Layer) {
  const gold = { light: '#fff6cc', dark: '#9a7434' };
  for (const [points, width] of [
    ['-20,-20 -48,0 -70,18 -112,20', 22],
    ['-18,-4 -44,22 -64,46 -104,58', 22],
    ['-18,8 -34,34 -46,62 -76,86', 20],
  ] as const)
    tress(layer, points, width, darker(HAIR, 0.2, '#6a4a20'), gold);
  paint_piece(layer, outline('22,-54 -4,-60 -30,-50 -44,-28 -43,-2 -34,22 -18,28 -6,4 2,-30 26,-40'), {
    material: 'hair',
    colour: darker(HAIR, 0.3, '#6a4a20'),
    roundness: 18,
    outline: HEAD_LINE,
  });
  elf_face(layer, {
    skin: SKIN,
    blush: BLUSH,
    lips: '#b8604c',
    brow: '#a8803c',
    lid: '#2f5a34',
    iris: ['#2a6a34', '#b8f070'],
    lines: [LINE, '#9a5840'],
    man: true,
    open: 0.78,
    slant: 0.06,
    nose: 1.16,
    fierce: 0.45,
    outline:
      '2,-49 20,-45 30,-32 34,-16 36,-9 34,0 36,9 35,18 32,28 29,39 24,48 15,51 5,46 -7,36 -16,23 -20,8 -28,-10 -25,-34 -12,-47',
    // The hunter's paint: a band of leaf green over the eyes.
    paint: (pen) => {
      stroke(pen, '-24,2 0,4 20,8 40,2', 15, '#3f7440', 0.7, [1, 1]);
      stroke(pen, '-10,14 -6,20 -4,27', 3, '#3f7440', 0.75, [0.8, 0]);
      stroke(pen, '0,15 2,20 3,25', 2.6, '#3f7440', 0.75, [0.8, 0]);
    },
  });
  tress(layer, '33,-25 27,-44 6,-58 -26,-56', 15, darker(HAIR, 0.08, '#6a4a20'), { ...gold, root: 0.3 });
  tress(layer, '28,-30 14,-46 -10,-52 -40,-40', 17, HAIR, { ...gold, root: 0.3 });
  tress(layer, '14,-34 -4,-40 -24,-38 -48,-20', 17, HAIR, { ...gold, root: 0.3 });
  tress(layer, '0,-30 -16,-30 -32,-20 -52,6', 17, lighter(HAIR, 0.1), { ...gold, root: 0.3 });
  tress(layer, '-10,-24 -22,-14 -30,6 -40,34', 14, HAIR, gold);
  draw_within(layer, place(-18, 4, -0.12), () => long_ear(layer, SKIN, BLUSH, LINE));
  // A thin braid in front of the ear, and a twig with leaves as a circlet.
  tress(layer, '-8,-20 -13,4 -12,30 -17,58', 9, lighter(HAIR, 0.15), gold);
  for (const y of [22, 42])
    paint_piece(layer, tube(`-17,${y},5 -8,${y + 1},5`, 6, false), {
      material: 'metal',
      colour: GOLD,
      roundness: 2,
      outline: 1.4,
    });
  paint_piece(layer, tube('-34,-16,3 -14,-28,4.4 10,-34,4.4 33,-27,3'), {
    material: 'wood',
    colour: '#8a5c30',
    roundness: 2.2,
    outline: HEAD_LINE * 0.7,
  });
  at_each(layer, '-26,-20,-1.3,1 -12,-28,-1,1.2 2,-32,-0.7,1.2 24,-31,0.7,1', () =>
    leaf(layer, lighter(LEAF, 0.1, '#b8e050')),
  );
}
