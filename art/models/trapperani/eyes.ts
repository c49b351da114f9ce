// The eyes: lamps of a night animal, half shut by sly lids.

import { darker } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { ellipse, outline } from '../../tools/shapes.ts';
import { fill, spot, stroke, trace } from '../../tools/strokes.ts';
import { piece, skin } from '../shared/greenskin.ts';
import { HIDE, LINE } from './poacher.ts';

export function eyes(layer: Layer) {
  const eye = (x: number, y: number, wide: number, high: number) => {
    draw_on(layer, (pen) => {
      const ball = ellipse(x, y, wide, high);
      spot(pen, x, y, wide * 1.7, high * 1.6, '#fff27a', 0.5);
      fill(pen, ellipse(x, y, wide + 1.4, high + 1.4), '#14202a');
      fill(pen, ball, '#f0b428');
      pen.save();
      trace(pen, ball);
      pen.clip();
      spot(pen, x + 1, y + high * 0.5, wide * 1.1, high * 1.1, '#fff9a0', 1);
      for (let ray = 0; ray < 14; ray++)
        stroke(
          pen,
          `${x + Math.cos(ray * 0.45) * 3},${y + Math.sin(ray * 0.45) * 3} ${x + Math.cos(ray * 0.45) * wide},${y + Math.sin(ray * 0.45) * high}`,
          0.8,
          '#c8781c',
          0.5,
        );
      fill(
        pen,
        outline(`${x + 2},${y - high * 0.8},1 ${x + 4.2},${y} ${x + 2},${y + high * 0.8},1 ${x - 0.2},${y}`),
        '#120c14',
      );
      spot(pen, x, y - high, wide * 1.3, high * 0.7, '#3a2418', 0.8);
      pen.restore();
      fill(pen, ellipse(x - wide * 0.34, y - high * 0.2, wide * 0.2), '#ffffff');
    });
  };
  eye(4, -4, 12, 11.4);
  eye(33, -6, 8.6, 10.4);
  for (const lid of [
    '-13,-8 -8,-18 6,-20 16,-13 20,-4 12,-7 2,-10 -6,-9',
    '23,-4 27,-15 36,-19 43,-14 43,-8 36,-11 30,-9',
  ])
    piece(layer, lid, {
      ...skin(HIDE, { colour: darker(HIDE.colour, 0.08) }),
      roundness: 4,
      outline: LINE * 0.6,
      shadow: 0.6,
      relief_height: 2,
      paint: (pen) => spot(pen, 4, -17, 12, 3, HIDE.light, 0.6),
    });
}
