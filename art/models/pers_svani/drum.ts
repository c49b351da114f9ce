// A frame drum with the stag of the sky on its skin.
import type { Colour } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../tools/strokes.ts';
import { ribbons } from './stuff.ts';

export function drum(layer: Layer) {
  ribbons(layer, [
    ['-44,-84 -50,-70 -48,-58 -56,-46', 5.4, '#2f7f8c'],
    ['-37,-82 -40,-67 -37,-55 -42,-42', 5.4, '#f3e6c4'],
  ]);
  draw_within(layer, place(-33, -98, -0.25), () => {
    paint_piece(layer, ellipse(0, 0, 18.4, 19.6), {
      material: 'wood',
      colour: '#a4582c',
      roundness: 4,
      outline: 1.2,
      lip: { width: 1, opacity: 0.4, colour: '#ffd8a0' },
    });
    paint_piece(layer, ellipse(0, 0, 15, 16.2), {
      material: 'leather',
      colour: '#f0dcae',
      roundness: 4,
      bulge: 0.5,
      outline: 0.9,
      gloss: 0.08,
      paint: (pen) => {
        spot(pen, 4, 5, 18, 18, '#b07a44', 0.6);
        pen.translate(-0.6, 1);
        pen.scale(1.12, 1.12);
        sky_stag(pen);
      },
    });
  });
}

export function sky_stag(pen: Pen, ink: Colour = '#a8281c') {
  fill(pen, outline('-8,0 -3,-2.4 4,-2.4 7,-6,1 11,-5 8.6,-1 6,3 -4,4 -8,3'), ink);
  for (const leg of ['-6,2 -9,8 -7,12', '-3,3 -2,8 -4,12', '3,3 6,7 4,11', '5,2 9,5 11,9'])
    stroke(pen, leg, 1.9, ink, 1, [1, 0.6]);
  for (const horn of ['7,-6 4,-10 -2,-11 -7,-9', '3.6,-10 3,-13', '-1,-11 -2.4,-14', '7.6,-6 8,-10 11,-12'])
    stroke(pen, horn, 1.7, ink, 1, [1, 0.5]);
}
