// A white beard, brows like wings.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fill, SUNK, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { face } from '../shared/face.ts';
import { lock, tuft } from '../shared/hair.ts';
import { GOLD, GREY, LINE, SKIN, WHITE } from './cloth.ts';
import { hat } from './hat.ts';

export function head(layer: Layer) {
  plain(
    layer,
    outline('0,-40 -26,-36 -40,-12 -42,20 -48,56,1 -34,48 -28,62,1 -14,44 -6,10'),
    'hair',
    GREY,
    13,
    LINE,
  );
  for (const [points, width] of [
    ['-16,-18 -30,4 -36,30 -50,62', 13],
    ['-13,-14 -22,8 -26,34 -34,68', 12],
    ['-12,-10 -16,10 -18,32 -22,58', 9],
  ] as const)
    lock(layer, points, width, WHITE, '#8684a4');
  face(layer, {
    skin: SKIN,
    hair: '#d8d6e4',
    red_strength: 0.45,
    stubble: '#9a8078',
    iris: ['#1c6a9c', '#8ae0ff'],
    gaunt: 0.85,
    without: ['mouth', 'brows'],
    seed: 12,
    relief: (pen) => {
      for (const line of ['-12,3 -18,6 -22,12', '-12,1 -19,1 -24,4', '2,9 10,10 16,7', '1,-20 12,-22 26,-19'])
        stroke(pen, line, 1.8, SUNK, 0.7);
    },
  });
  beard(layer);
  // Brows like wings.
  for (const [points, width] of [
    ['17,-5 8,-10 -4,-12 -20,-20', 7],
    ['15,-3 6,-7 -6,-7 -18,-12', 5.4],
    ['23,-5 29,-10 36,-11 46,-17', 6],
  ] as const)
    tuft(layer, points, width, WHITE, '#8684a4');
  hat(layer);
}

function beard(layer: Layer) {
  plain(
    layer,
    outline('-18,8,1 -12,22 2,32 20,30 34,30 36,44 34,66 24,96 10,126,1 0,100 -12,74 -20,44'),
    'hair',
    GREY,
    12,
    LINE,
  );
  const locks: readonly (readonly [string, number, string])[] = [
    ['-17,12 -18,36 -14,62 -10,86', 12, GREY],
    ['34,34 38,54 34,76 36,98', 12, GREY],
    ['-12,24 -10,52 -4,80 -4,110', 14, WHITE],
    ['28,40 32,64 26,92 24,122', 14, WHITE],
    ['-4,34 0,62 6,96 2,134', 14, '#f4f2f8'],
    ['22,42 22,72 18,104 14,142', 15, WHITE],
    ['10,42 10,72 12,100 6,128', 13, '#f4f2f8'],
  ];
  for (const [points, width, colour] of locks) lock(layer, points, width, colour, '#8684a4');
  draw_on(layer, (pen) => {
    fill(pen, outline('13,34 20,32 29,34 27,39 20,40.6 14,39'), '#8c3c38');
    stroke(pen, '12,34.6 20,34 30,34.6', 1.6, '#3a1418', 1, [0.4, 0.4]);
  });
  lock(layer, '22,26 10,27 -2,38 -10,58', 10, '#f4f2f8', '#8684a4');
  lock(layer, '23,26 32,27 40,38 46,56', 9, WHITE, '#8684a4');
  draw_within(layer, place(12, 108, 0.1), () =>
    plain(layer, tube('-10,0,8 0,2,9 10,0,8', 6), 'metal', GOLD, 4, LINE * 0.7),
  );
}
