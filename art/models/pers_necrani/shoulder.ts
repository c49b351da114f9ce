// The skull of a horned beast over the shoulder, its teeth on the upper arm.

import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { horn } from '../shared/claws.ts';
import { bone, GLOW } from './colours.ts';

export function plecho(layer: Layer) {
  const spike = { colour: '#cdbb92', root: '#5a4038', tip: '#fff6dc', rings: 6, gloss: 0.3 };
  horn(layer, '-1,-143,9 -4,-156,8 -13,-168,5 -27,-174,0.6', spike);
  for (let tooth = 0; tooth < 6; tooth++) {
    const x = -31 + tooth * 4.6;
    const y = -111 - Math.min(tooth, 3) * 1.4 - Math.max(0, tooth - 3) * 2;
    paint_piece(
      layer,
      tube(`${x},${y},4.4 ${x + 0.4},${y + 5},3.6 ${x + 1.2},${y + (tooth === 1 ? 14 : 9)},0.8`, 5),
      {
        ...bone,
        colour: '#f4ead0',
        roundness: 2,
        outline: 0.8,
      },
    );
  }
  paint_piece(
    layer,
    outline(
      '9,-134 6,-145 -5,-151 -17,-148 -24,-140 -31,-129 -39,-118 -39,-110 -33,-106,1 -26,-110 -19,-113 -13,-115 -9,-121 0,-121 7,-125',
    ),
    {
      ...bone,
      roundness: 13,
      outline: 1.2,
      shadow: 0.6,
      relief_height: 7,
      relief_blur: 0.5,
      relief: (pen) => {
        stroke(pen, '-26,-132 -17,-139 -6,-137 0,-131', 5, RAISED, 0.9);
        stroke(pen, '-24,-117 -14,-120 -2,-125', 4, RAISED, 0.8);
        stroke(pen, '-34,-118 -28,-126 -22,-133', 3, RAISED, 0.7);
        stroke(pen, '2,-148 0,-141 4,-137 2,-130', 1.1, SUNK, 1);
        spot(pen, 2, -127, 7, 5, SUNK, 0.5);
      },
      paint: (pen) => {
        spot(pen, 4, -126, 14, 9, '#8a6a4c', 0.7);
        spot(pen, -20, -112, 18, 5, '#8a6a4c', 0.6);
      },
      glaze: (pen) => {
        fill(pen, outline('-20,-129,1 -13,-133 -5,-130 -5,-125 -11,-122 -18,-124'), '#1c1018');
        fill(pen, outline('-35,-114 -31,-119 -28,-118 -31,-113'), '#2a1a20');
        stroke(pen, '-19,-124.6 -11,-121.4 -5,-124.6', 1.2, '#fff3cf', 0.7);
        spot(pen, -12, -127, 6, 4, GLOW, 0.75);
        fill(pen, ellipse(-12, -127.2, 1.7, 1.3), '#eafff4');
      },
    },
  );
  horn(layer, '-10,-143,10 -19,-156,9 -30,-164,6 -43,-164,0.6', spike);
}
