// The saucepan that the goblin wears as a helmet, with an arrow stuck in it.

import { lighter } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { piece, rows } from '../shared/greenskin.ts';
import { COPPER, ware } from './kitchen.ts';

export function saucepan(layer: Layer) {
  ware(layer, tube('-32,-34,9 -52,-42,8 -72,-46,9 -90,-45,12', 8), {
    colour: '#3c3b4a',
    roundness: 5,
    holes: [ellipse(-89, -45.4, 2.8)],
    relief_height: 2,
    relief: (pen) => stroke(pen, '-36,-36 -56,-43 -80,-46', 3, SUNK, 0.8, [0.6, 0.6]),
  });
  ware(layer, '-40,-20,1 -43,-44 -38,-66,1 -16,-73 10,-75 34,-70,1 46,-50 50,-26,1 28,-12 0,-9 -22,-12', {
    roundness: 10,
    relief_height: 6,
    relief_blur: 1,
    grain: 0.1,
    relief: (pen) => {
      spot(pen, 22, -48, 13, 10, SUNK, 1, 0.4);
      stroke(pen, '14,-56 24,-46 34,-42', 3, SUNK, 0.7);
      spot(pen, -22, -32, 8, 6, SUNK, 0.9);
      stroke(pen, '-40,-62 -14,-67 12,-68 36,-64', 2.4, RAISED, 0.9, [1, 1]);
    },
    paint: (pen) => {
      spot(pen, -26, -58, 18, 8, '#ffb878', 0.6);
      for (const [x, y, high] of rows('-30,-50,20 2,-54,16 40,-44,18')) {
        spot(pen, x, y, 5, high, '#5ca088', 0.6);
        spot(pen, x, y - 8, 8, 6, '#5ca088', 0.6);
      }
      spot(pen, 24, -28, 34, 12, '#5a2a2c', 0.5);
      for (const scratch of ['-18,-40 -4,-46', '-14,-34 2,-42', '6,-30 16,-26', '30,-58 38,-52'])
        stroke(pen, scratch, 1.1, '#ffd8a8', 0.8);
    },
  });
  ware(layer, tube('-42,-19,8.6 -20,-11,9 4,-8,9.4 28,-11,9 52,-25,8.6', 8), {
    colour: lighter(COPPER, 0.12),
    roundness: 4.4,
  });
  for (const [x, y] of rows('-36,-38 -30,-28')) rivet(layer, x, y, 3, '#c6d0de');
  // An arrow that has hit the pan.
  paint_piece(layer, tube('14,-64,3.4 20,-78,3.4 25,-90,3.2', 6), {
    material: 'wood',
    colour: '#9a7040',
    roundness: 1.6,
    outline: 1.4,
  });
  for (const side of [-1, 1])
    piece(
      layer,
      `22,-82 ${25 + side * 8},${-90 + side * 2.6} ${29 + side * 7},${-101 + side * 2.6},1 27,-94`,
      { material: 'cloth', colour: '#d8402c', roundness: 2, outline: 1.3 },
    );
}
