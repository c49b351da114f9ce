// The hunter's short sword.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { place, tube } from '../../tools/shapes.ts';
import { thorn } from '../shared/details.ts';
import { NOCK } from './bow.ts';
import { GOLD, hide } from './colours.ts';

export function sword(layer: Layer) {
  paint_piece(layer, tube('12,-95,6.4 -10,-78,6.4 -31,-64,5.4 -47,-57,3'), {
    ...hide,
    colour: '#8a3a2c',
    roundness: 3,
  });
  thorn(layer, '-40,-60 -47,-57 -56,-54.6', 7, GOLD);
  for (const points of ['-4,-87,2.6 -6,-78,3', '-29,-69,2.6 -31,-60,3'])
    paint_piece(layer, tube(points, 6, false), {
      material: 'metal',
      colour: GOLD,
      roundness: 1.5,
      outline: 0.8,
    });
}

/** The drawn sword, pointing right. It is painted where the near fist is in the stance: on the string. */
export const held_sword = (layer: Layer) =>
  draw_within(layer, place(...NOCK), () => {
    thorn(layer, '6,0 30,-3 72,3', 10.6, '#d4e0e8', { edge_softness: 0.1, outline: 1.1 });
    paint_piece(layer, tube('-9,0.6,4.6 6,0,5'), { ...hide, colour: '#8a3a2c', roundness: 2.4 });
    paint_piece(layer, tube('5,-4.6,3.2 7,0,4.4 5,4.6,3.2'), {
      material: 'metal',
      colour: GOLD,
      roundness: 2,
      outline: 0.8,
    });
  });
