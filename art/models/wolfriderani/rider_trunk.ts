// The goblin on the wolf, in leather and fur. Origin at his hips.

import { darker } from '../../tools/colour.ts';
import { fur, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { fold, RAISED, spot, stroke } from '../../tools/strokes.ts';
import { boot, WORN_LEATHER } from '../shared/boots.ts';
import { BRASS, IRON, LEATHER } from './gear.ts';

export function torso(layer: Layer) {
  paint_piece(layer, outline('-13,4 -15,-10 -10,-25 -1,-37 12,-40 22,-34 25,-20 20,-6 17,5 2,8'), {
    material: 'leather',
    colour: '#b08a5c',
    roundness: 12,
    relief_height: 6,
    relief_blur: 0.7,
    lip: { ...WORN_LEATHER, opacity: 0.25 },
    relief: (pen) => {
      fold(pen, '-12,-10 0,-14 14,-10', 3, 0.4);
      fold(pen, '-12,-4 2,-7 16,-4', 2.6, 0.35);
    },
    paint: (pen) => spot(pen, 16, -6, 16, 20, '#5a1a1c', 0.5),
  });
  paint_piece(layer, tube('-11.4,-25,5.4 4,-15,5.6 22,-7,5.4', 8, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 2.6,
    outline: 0.8,
    lip: WORN_LEATHER,
  });
  rivet(layer, 0, -19.4, 1.8);
  rivet(layer, 10, -13, 1.8);
  paint_piece(layer, tube('-15.4,0,7 2,4.6,7.6 19.4,1,7', 8, false), {
    material: 'leather',
    colour: darker(LEATHER, 0.35),
    roundness: 3,
    outline: 0.9,
    lip: WORN_LEATHER,
  });
  paint_piece(layer, ellipse(7, 4.4, 4.4), {
    material: 'metal',
    colour: BRASS,
    roundness: 2.6,
    outline: 0.8,
  });
  fur(
    layer,
    [
      { line: '-12,-28 0,-25 12,-25 24,-30', count: 9, length: 10, width: 8, from: 2.3, to: 0.9 },
      { line: '-8,-35 2,-33 12,-33 22,-36', count: 8, length: 9, width: 8, from: 2.5, to: 0.8 },
    ],
    { middle: '#6b5348', tips: '#c9ae84', roots: '#2c1e20' },
    7,
  );
}

export function thigh(layer: Layer) {
  paint_piece(layer, tube('-4,5,19 12,8,19 28,16,13.4'), {
    material: 'leather',
    colour: '#59423c',
    roundness: 8,
    relief_height: 4,
    lip: WORN_LEATHER,
    relief: (pen) => {
      fold(pen, '2,-5 6,2 4,10', 2.6);
      fold(pen, '14,-4 17,4 14,12', 2.6);
    },
  });
  paint_piece(layer, outline('22,9 31,8 37,15 34,24 26,25 21,18'), {
    material: 'metal',
    colour: IRON,
    roundness: 5,
    outline: 0.9,
    relief_height: 1.6,
    relief: (pen) => stroke(pen, '25,11 31,17 30,24', 2, RAISED, 0.8),
  });
}

export function shin(layer: Layer) {
  draw_within(layer, place(16, 60, 0.12, 0.78), () => boot(layer, '#54331f'));
  paint_piece(layer, tube('28,17,13 25,31,13 17,46,9.5'), {
    material: 'cloth',
    colour: '#c9ae84',
    roundness: 6,
    relief_height: 3,
    relief: (pen) => {
      for (const y of [24, 31, 38])
        fold(
          pen,
          [
            [14 + (46 - y) * 0.3, y - 1],
            [22 + (46 - y) * 0.2, y + 2],
            [32, y - 2],
          ],
          1.8,
        );
    },
    paint: (pen) => {
      stroke(pen, '16,27 24,34 34,31', 2.4, LEATHER, 1, [1, 1]);
      stroke(pen, '14,35 21,42 30,38', 2.4, LEATHER, 1, [1, 1]);
    },
  });
}
