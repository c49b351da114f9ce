// The belt with a star, and a skirt in points.

import { type Colour, darker } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { spot, stroke } from '../../tools/strokes.ts';
import { metal } from '../shared/bright_metal.ts';
import { folds } from '../shared/cloth.ts';
import { COOL_LIP, DARK, GLOW, PINK_LIP, PLUM, SILVER } from './colours.ts';

export function belt(layer: Layer) {
  const flap = (
    shape: string,
    ridges: readonly string[],
    valleys: readonly string[],
    hem: string,
    colour: Colour,
  ) =>
    paint_piece(layer, outline(shape), {
      material: 'cloth',
      colour,
      roundness: 7,
      rim: 0.15,
      relief_height: 7,
      relief_blur: 0.8,
      lip: PINK_LIP,
      relief: (pen) => folds(pen, ridges, valleys, 5),
      paint: (pen) => {
        spot(pen, 4, -100, 30, 16, '#2a0c34', 0.8);
        stroke(pen, hem, 4, SILVER, 1, [0.7, 0.7]);
      },
    });
  flap(
    '6,-106 27,-105 36,-90 44,-72 52,-60,1 38,-64 31,-52,1 23,-68 12,-62',
    ['20,-102 30,-82 42,-64', '14,-102 19,-82 27,-62'],
    ['17,-102 24,-82 33,-64'],
    '50,-60 38,-64 31,-54 23,-68 12,-62',
    darker(PLUM, 0.22),
  );
  flap(
    '-15,-107 14,-103 18,-86 21,-70 26,-50,1 13,-61 5,-45,1 -3,-64 -14,-57,1 -15,-74 -34,-75,1 -25,-90',
    ['-8,-104 -16,-88 -28,-76', '0,-102 -4,-84 -11,-62', '9,-102 12,-80 18,-56'],
    ['-4,-102 -10,-86 -17,-70', '5,-102 5,-80 5,-54'],
    '25,-52 13,-61 5,-47 -3,-64 -14,-59 -15,-74 -33,-75',
    PLUM,
  );
  paint_piece(layer, tube('-17,-106,8 6,-101,9 29,-105,8', 8, false), {
    material: 'leather',
    colour: DARK,
    roundness: 3.6,
    lip: COOL_LIP,
  });
  metal(
    layer,
    outline(
      '8,-112,1 13,-106 23,-109,1 18,-101 22,-93,1 14,-95 10,-84,1 6,-95 -2,-94,1 2,-101 -2,-110,1 5,-107',
    ),
    SILVER,
    4,
    {
      edge_softness: 0.08,
    },
  );
  paint_piece(layer, ellipse(10, -101, 3.6, 4), {
    material: 'metal',
    colour: GLOW,
    roundness: 3.6,
    outline: 0.8,
  });
}
