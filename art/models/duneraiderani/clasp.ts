// The clasp of the dune raider's turban: the skull of a vulture, with two of its feathers.

import type { Colour } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, line_through, type Point, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { plate } from '../shared/desert.ts';
import { blend } from '../shared/hide.ts';
import { LINE } from './colours.ts';

const SKULL = '6,-58 16,-64 27,-60 33,-51 41,-44 43,-33,1 37,-37 30,-40 20,-40 9,-45';

export function clasp(layer: Layer) {
  const feather = (spine: string, colour: Colour) => {
    const shaft = spine.replace(/,[\d.]+(?= |$)/g, '');
    const line = line_through(
      shaft.split(' ').map((point) => point.split(',').map(Number) as unknown as Point),
      6,
    );
    paint_piece(layer, tube(spine, 8), {
      material: 'fur',
      colour,
      roundness: 6,
      bulge: 0.6,
      outline: LINE * 0.7,
      relief_height: 2.4,
      relief_blur: 0.2,
      relief: (pen) => {
        for (const [index, [x, y]] of line.entries())
          for (const side of [-1, 1])
            stroke(
              pen,
              `${x},${y} ${x + side * 8},${y - 7 + side}`,
              1.6,
              index % 2 ? SUNK : RAISED,
              0.8,
              [1, 0.6],
            );
      },
      paint: (pen) => {
        const [x, y] = line[line.length - 1];
        spot(pen, x, y, 22, 22, '#f6ecd8', 1);
        stroke(pen, shaft, 2.2, '#e8d8b8', 1, [1, 0.2]);
      },
    });
  };
  feather('14,-52,4 2,-78,13 -22,-100,14 -50,-110,2', '#4c3238');
  feather('16,-54,4 12,-84,13 -4,-110,14 -26,-128,2', '#5c3c40');
  plate(layer, SKULL, 'bone', '#f0e6c8', 7, {
    outline: LINE * 0.8,
    relief_height: 4,
    relief: (pen) => {
      spot(pen, 23, -51, 5, 5, SUNK, 1);
      stroke(pen, '30,-43 36,-42', 1.6, SUNK, 1);
    },
    paint: (pen) => {
      fill(pen, ellipse(23, -51, 4.4, 4.6), '#2a1420');
      stroke(pen, '31,-46 35,-43.6', 2, '#4a2c28', 1);
      blend(pen, [36, -44], [43, -34], '#5c3c30', 0.8);
    },
  });
}
