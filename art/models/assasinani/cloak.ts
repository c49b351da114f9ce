// The killer's cloak with its five barbs, and the tails of his coat.
import { type Colour, darker } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';
import { spot, stroke } from '../../tools/strokes.ts';
import { folds } from '../shared/cloth.ts';
import { GLOW, PINK_LIP, PLUM, SILVER } from './colours.ts';

/** The hem, along the five barbs. */
const HEM = '-108,-112 -88,-94 -116,-82 -88,-74 -108,-50 -76,-55 -88,-26 -58,-41 -58,-14 -36,-36';

/** By level: the cloth, its deepest folds, the light on its crests, and the hem. */
const CLOTHS = [
  { cloth: PLUM, deep: '#2a0c34', light: '#e04a9a', hem: undefined },
  { cloth: '#5a2a94', deep: '#1a0c3c', light: '#a87af0', hem: SILVER },
  { cloth: '#3a2450', deep: '#120a20', light: '#ff6ad4', hem: GLOW },
] as const;

/**
 * All three levels share one outline and one set of folds; the level only picks a row of CLOTHS,
 * and its type 0 | 1 | 2 keeps the index inside the three rows.
 */
export function cloak(layer: Layer, level: 0 | 1 | 2) {
  const { cloth, deep, light, hem } = CLOTHS[level];
  // From -108,-112 to -36,-36 these points repeat HEM, with a third number 1 on the five tips.
  // Move a barb here and HEM must follow, or the coloured hem leaves the edge of the cloth.
  const shape = outline(
    '24,-134 4,-137 -16,-126 -38,-110 -66,-102 -108,-112,1 -88,-94 -116,-82,1 -88,-74 -108,-50,1 -76,-55 -88,-26,1 -58,-41 -58,-14,1 -36,-36 -8,-66 16,-100',
  );
  paint_piece(layer, shape, {
    material: 'cloth',
    colour: cloth,
    roundness: 13,
    bulge: 0.75,
    relief_height: 9,
    relief_blur: 1.2,
    lip: PINK_LIP,
    relief: (pen) =>
      folds(
        pen,
        [
          '-4,-130 -40,-104 -100,-108',
          '0,-124 -42,-92 -106,-80',
          '4,-118 -38,-78 -98,-54',
          '8,-112 -28,-66 -80,-32',
          '12,-106 -14,-62 -52,-22',
        ],
        [
          '-2,-127 -42,-98 -92,-94',
          '2,-120 -40,-84 -92,-72',
          '6,-114 -32,-70 -78,-52',
          '10,-108 -20,-62 -60,-38',
        ],
        8,
      ),
    paint: (pen) => {
      spot(pen, 6, -96, 42, 46, deep, 0.85);
      spot(pen, -74, -92, 40, 22, light, 0.3);
      // Level 0 has no hem colour, so its edge stays bare; levels 1 and 2 get SILVER and GLOW. The
      // stroke comes after both spots so that they don't tint it.
      if (hem) stroke(pen, HEM, 5, hem, 0.95, [1, 1]);
    },
  });
}

/** The tails of the coat, which hang over the legs. */
export function coat_tails(layer: Layer) {
  const tail = (points: string, ridge: string, valley: string, hem: string, colour: Colour) =>
    paint_piece(layer, outline(points), {
      material: 'cloth',
      colour,
      roundness: 7,
      relief_height: 6,
      relief_blur: 0.8,
      lip: PINK_LIP,
      relief: (pen) => folds(pen, [ridge], [valley], 4.6),
      paint: (pen) => {
        // The spot has fixed coordinates, so both tails take their darkness from the same place
        // near their tops, around y -78.
        spot(pen, 0, -78, 26, 14, '#1c0c2c', 0.8);
        // Each hem runs about 3 units above the lower edge of its tail: 27,-43 in the outline
        // becomes 27,-46 here.
        stroke(pen, hem, 2, SILVER, 1, [1, 1]);
      },
    });
  // Painted first and darker, so the second tail lies over it where they meet.
  tail(
    '2,-84 18,-82 26,-66 34,-50 38,-36,1 27,-43 18,-38,1 12,-52 4,-66',
    '14,-80 22,-62 30,-44',
    '9,-80 14,-62 20,-46',
    '10,-54 17.4,-41 27,-46 36,-40',
    darker(PLUM, 0.2),
  );
  tail(
    '-17,-84 -2,-86 2,-68 2,-52 8,-34,1 -5,-42 -14,-32,1 -17,-46 -30,-42,1 -24,-64',
    '-8,-82 -8,-62 -4,-42',
    '-13,-82 -15,-62 -14,-44',
    '-28,-45 -16,-49 -13,-35.6 -5,-45 5,-38',
    PLUM,
  );
}
