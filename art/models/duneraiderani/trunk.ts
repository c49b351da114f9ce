// The dune raider's shirt with a woven border and a ragged hem, and scales over it if he was paid.
import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { type Point, read_points } from '../../tools/shapes.ts';
import { fold, spot, stroke } from '../../tools/strokes.ts';
import { plate, strip } from '../shared/desert.ts';
import { BRASS, INDIGO, LEATHER, LINEN, WORN } from './colours.ts';

const SHIRT =
  '-24,-90 -15,-98 -2,-100 9,-96 14,-87 12,-75 9,-64 13,-54 20,-45,1 12,-47 9,-39,1 2,-45 -4,-35,1 -10,-44 -17,-34,1 -21,-43 -30,-39,1 -28,-52 -24,-66 -26,-79';

export function shirt(layer: Layer) {
  plate(layer, SHIRT, 'cloth', LINEN, 13, {
    relief_height: 5.5,
    relief_blur: 0.6,
    outline: 1.15,
    // The first three folds run from the shoulders towards the strap and the waist. The five in
    // the loop hang down into the skirt, spread like the points of the hem.
    relief: (pen) => {
      fold(pen, '-18,-92 -10,-80 2,-70', 3, 0.6);
      fold(pen, '-23,-84 -15,-73 -3,-65', 2.8, 0.6);
      fold(pen, '10,-90 7,-78 0,-68', 2.8, 0.6, -1);
      for (const line of [
        '-20,-59 -24,-49 -26,-40',
        '-13,-57 -15,-47 -17,-36',
        '-5,-57 -4,-47 -5,-36',
        '2,-57 5,-48 8,-40',
        '7,-58 11,-52 17,-46',
      ])
        fold(pen, line, 2.6, 0.8);
    },
    // The border repeats the zigzag of the hem, 3 to 5 units higher: the hem's corner at -17,-34
    // becomes -17,-39 here. If SHIRT gets a new hem, this line needs the same change. The thin
    // gold goes over the broad indigo.
    paint: (pen) => {
      const border = '-30,-43 -21,-47 -17,-39 -10,-48 -4,-40 2,-49 9,-43 12,-51 20,-48';
      stroke(pen, border, 3.2, INDIGO, 1, [1, 1]);
      stroke(pen, border, 0.9, '#f0c04a', 1, [1, 1]);
      spot(pen, 2, -90, 18, 14, '#7a4a34', 0.5);
      spot(pen, 6, -64, 16, 10, '#8a5a34', 0.4);
    },
  });
  const strap = '-18,-96,5 -9,-84,5.4 0,-72,5.4 5,-60,5';
  strip(layer, strap, 'leather', LEATHER, 2.2, {
    outline: 0.9,
    lip: WORN,
    // The pale line is the strap's own course shifted by about 1.6 to the right and up, which puts
    // it near one edge like a seam.
    paint: (pen) => stroke(pen, '-16.4,-97.4 -7.4,-85.6 1.6,-73.6 6.6,-61', 0.8, '#f0c880', 0.9, [1, 1]),
  });
  // The rivets lie on the middle line of the strap, so they must move with it.
  for (const [x, y] of read_points<Point>('-12,-88 -6,-80 -0.6,-72')) rivet(layer, x, y, 1.5);
}

/** Bronze scales sewn on leather. The better ones are gilded and have a turquoise collar. */
export function scales(layer: Layer, level: 1 | 2) {
  // The leather backing goes first and shows through between the scales.
  plate(
    layer,
    '-22,-92 -14,-98 -2,-99 9,-95 13,-86 11,-74 9,-65,1 -4,-62 -22,-65,1 -25,-79',
    'leather',
    '#5c3520',
    10,
    {
      outline: 1.1,
    },
  );
  // The rows are laid from the bottom up, so that an upper row overlaps the one below, as real
  // scales do. A scale is 8.4 high and the rows are 6 apart, which leaves an overlap of 2.4. Odd
  // rows start 3 further right, close to half the step of 6.2, so the joints are staggered: row 1
  // has scales at -17, -10.8, -4.6, 1.6 and 7.8.
  for (let row = 4; row >= 0; row--)
    for (let x = -20 + (row % 2) * 3; x < 11; x += 6.2)
      plate(
        layer,
        `${x - 3.4},${-93 + row * 6},1 ${x + 3.4},${-93 + row * 6},1 ${x + 3.2},${-88 + row * 6} ${x},${-84.6 + row * 6} ${x - 3.2},${-88 + row * 6}`,
        'metal',
        level === 2 ? '#f0c04a' : '#b8783c',
        2.4,
        { outline: 0.7, shadow: 0.4, shadow_blur: 0.6 },
      );
  // Level 1 ends here without a collar. The collar has to come after the scales, because it covers
  // the upper edge of the top row.
  if (level === 1) return;
  strip(layer, '-19,-92,6 -6,-88,6.4 10,-91,6', 'metal', BRASS, 2.6, { outline: 1 });
  for (const [x, y] of read_points<Point>('-15,-91 -9,-89.4 -3,-88.8 3,-89.4 8,-90.8'))
    rivet(layer, x, y, 2.2, '#2fc0c8');
}
