// The sash, and the quiver that hangs behind the hip.

import type { Colour } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { ellipse, place } from '../../tools/shapes.ts';
import { fill, fold, SUNK, stroke } from '../../tools/strokes.ts';
import { cord, plate, strip } from '../shared/desert.ts';
import { INDIGO, LEATHER, RED, WORN } from './colours.ts';

export function belt(layer: Layer) {
  const shafts: [number, number, Colour][] = [
    [-0.34, 18, RED],
    [0.36, 17, '#f0e4c8'],
    [-0.14, 23, '#f0e4c8'],
    [0.12, 22, RED],
  ];
  for (const [turn, long, colour] of shafts)
    draw_within(layer, place(-41, -55, turn - 1.27), () => {
      cord(layer, `0,4,1.8 0,${-long},1.8`, 'wood', '#c99a5c', 0.9, { outline: 0.7 });
      const vane = `0,${11 - long},1 -4.4,${7 - long},1 -4.6,${-long - 3},1 0,${-long},1 4.6,${-long - 3},1 4.4,${7 - long},1`;
      plate(layer, vane, 'cloth', colour, 2.4, {
        outline: 0.8,
        relief_height: 1.4,
        relief: (pen) => {
          for (let y = -long; y < 10 - long; y += 2.6)
            for (const side of [5, -5]) stroke(pen, `0,${y + 2.6} ${side},${y - 1}`, 0.8, SUNK, 0.8, [1, 1]);
        },
      });
    });
  strip(layer, '-10,-45,8 -24,-49,12 -36,-53.4,14.6 -44,-56.4,17', 'leather', LEATHER, 6, {
    outline: 1.1,
    lip: WORN,
    relief_height: 2,
    relief: (pen) => {
      stroke(pen, '-20,-42 -22,-55', 1.4, SUNK, 0.8, [1, 1]);
      stroke(pen, '-36,-45 -39,-62', 1.4, SUNK, 0.8, [1, 1]);
    },
    paint: (pen) => {
      stroke(pen, '-16,-46 -28,-51 -44,-56', 5, INDIGO, 0.9, [1, 1]);
      for (let x = -40; x < -16; x += 6)
        fill(pen, ellipse(x + 2.4, -53 + (x + 28) * 0.34, 2.6, 1.8, 0.3), '#f0c04a');
    },
  });
  cord(layer, '-41.4,-64.6,3 -45.4,-57,3.6 -46.8,-48.4,3', 'leather', '#a8703c', 1.8, {
    outline: 0.9,
    lip: WORN,
  });
  plate(layer, '-25,-68,1 -14,-62 -2,-60.6 10,-64,1 11,-56 -1,-52 -15,-53 -27,-59,1', 'cloth', RED, 5, {
    relief_height: 3.4,
    relief_blur: 0.4,
    outline: 1,
    lip: { width: 0.8, opacity: 0.3, colour: '#ffb090' },
    relief: (pen) => {
      fold(pen, '-25,-65 -10,-58.6 10,-61', 1.8, 0.8);
      fold(pen, '-25,-61 -9,-55 10,-58', 1.6, 0.7);
    },
  });
  for (const tail of ['2,-57,6 6,-46,8 4,-34,9 8,-25,8', '0,-57,6 -2,-46,8 -6,-36,8 -5,-29,7'])
    strip(layer, tail, 'cloth', RED, 4, {
      bulge: 0.5,
      relief_height: 2.2,
      relief_blur: 0.25,
      outline: 0.9,
      relief: (pen) => stroke(pen, tail.replace(/,[\d.]+(?= |$)/g, ''), 1.6, SUNK, 0.8, [0.4, 1]),
      paint: (pen) => {
        for (const y of [-36, -32.6])
          stroke(pen, `-10,${y + 1} 0,${y} 14,${y + 1}`, 1.5, '#f4d890', 1, [1, 1]);
      },
    });
  plate(layer, '-4,-61 3,-63 7,-58 4,-52 -3,-52 -6,-56', 'cloth', RED, 4, {
    outline: 0.9,
    relief_height: 2.4,
    relief: (pen) => {
      for (const crease of ['-4,-60 -1,-56 -3,-53', '1,-62 2,-57 1,-53', '6,-60 4,-57 4,-53'])
        stroke(pen, crease, 1.5, SUNK, 0.9);
    },
  });
}
