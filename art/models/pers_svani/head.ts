// The shaman's head: black braids, white clay on the cheeks.
import { lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { stroke } from '../../tools/strokes.ts';
import { face } from '../shared/face.ts';
import { tress, tuft } from '../shared/hair.ts';
import { hat } from './hat.ts';
import { bronze, HAIR, LINE, SKIN } from './stuff.ts';

export function head_in_units(layer: Layer) {
  // Black braids behind, with rings of bronze.
  for (const [points, width] of [
    ['-20,0 -38,22 -44,50 -58,84', 20],
    ['-14,6 -26,34 -28,64 -38,96', 17],
  ] as const)
    tress(layer, points, width, HAIR, { light: '#7a6a80', dark: '#120c14' });
  for (const [x, y, turn] of [
    [-45, 56, 0.3],
    [-31, 70, 0.24],
  ])
    draw_within(layer, place(x, y, turn), () =>
      paint_piece(layer, tube('-8,0,8 8,0,8', 6, false), {
        ...bronze,
        colour: '#e8b448',
        roundness: 3.6,
        outline: 1.8,
      }),
    );
  paint_piece(layer, outline('8,-46 -20,-44 -38,-24 -40,4 -30,28 -16,30 -10,8 0,-24'), {
    material: 'hair',
    colour: HAIR,
    roundness: 14,
    outline: LINE,
  });
  face(layer, {
    skin: SKIN,
    hair: '#241a1c',
    red: '#a83c24',
    red_strength: 0.34,
    stubble: '#a87850',
    iris: ['#3a2a1c', '#c88a3a'],
    gaunt: 0.3,
    seed: 31,
    paint: (pen) => {
      // White clay below the eyes, a red sun between the brows.
      for (const line of ['-17,10 -5,15.4 10,14', '26,13 32,14.6 38,11'])
        stroke(pen, line, 5.4, '#fff6e4', 1, [0.7, 0.7]);
      for (const x of [-12, -5, 2]) stroke(pen, `${x},21 ${x + 0.6},26`, 3.2, '#fff6e4', 0.95, [0.8, 0.5]);
    },
  });
  for (const [points, width] of [
    ['-2,-40 -12,-28 -17,-16 -18,-4', 13],
    ['-10,-40 -24,-24 -28,-8 -27,8', 13],
  ] as const)
    tuft(layer, points, width, HAIR, HAIR);
  paint_piece(layer, ellipse(-20, 22, 5, 6), {
    ...bronze,
    colour: '#f0c050',
    outline: 1.6,
    holes: [ellipse(-20, 22, 2.2, 3)],
  });
  const pale = lighter(HAIR, 0.16, '#8a6a60');
  tuft(layer, '14,43 16,51 18,60 19,72', 7, HAIR, HAIR);
  tuft(layer, '24,43 23,51 21,60 19,73', 7, HAIR, HAIR);
  tuft(layer, '19,43 19,52 20,62 19,77', 6, pale, HAIR);
  tuft(layer, '21,26 12,27 5,36 1,56', 7.6, HAIR, HAIR);
  tuft(layer, '23,26 31,28 35,37 36,54', 7, pale, HAIR);
  hat(layer);
}

export const head = (layer: Layer) =>
  draw_within(layer, place(21, -188, 0.04, 0.39), () => head_in_units(layer));
