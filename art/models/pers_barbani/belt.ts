// The belt, and what hangs from it.

import { darker } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { drape, dusk, hem, plate, WARM_LIP } from '../shared/war_gear.ts';
import { IRON, LEATHER, ORANGE } from './colours.ts';

/**
 * Painted from back to front: rags, leather flap, belt, buckle. The hanging pieces start at about
 * y -95, behind the belt, so its band hides their upper edges. Painted earlier, the belt would be
 * cut by them.
 */
export function belt(layer: Layer) {
  // Paints one piece of torn cloth. Each fold is a path and its width, and goes into the relief,
  // so it shapes the light on the cloth and not its colour.
  const rag = (points: string, folds: readonly (readonly [string, number])[]) =>
    paint_piece(layer, outline(points), {
      material: 'cloth',
      colour: '#d0601c',
      roundness: 7,
      relief_height: 7,
      relief_blur: 0.9,
      outline: 1.2,
      lip: { width: 1, opacity: 0.35, colour: '#ffc890' },
      relief: (pen) => drape(pen, folds),
      // The shading has fixed places in the figure's coordinates, not in the rag's. Both rags get
      // the same dark under the belt and the same darker orange near y -56, so they look like one
      // garment.
      paint: (pen) => {
        dusk(pen, 6, -92, 34, 14, 0.6);
        spot(pen, 0, -56, 50, 12, darker(ORANGE, 0.4), 0.5);
      },
    });
  rag(
    '-15,-95,1 8,-95,1 6,-74 0,-58,1 -5,-66 -12,-52,1 -19,-62 -30,-50,1 -34,-61 -46,-58,1 -36,-72 -26,-84',
    [
      ['-10,-92 -20,-74 -38,-58', 5],
      ['-4,-92 -10,-74 -22,-54', 5],
      ['2,-92 0,-76 -6,-58', 4.4],
    ],
  );
  rag('16,-95,1 29,-94,1 37,-80 46,-62,1 37,-64 35,-52,1 26,-62 20,-54,1 14,-74', [
    ['22,-92 26,-76 28,-58', 4.6],
    ['27,-92 34,-76 40,-62', 4],
  ]);
  paint_piece(layer, outline('2,-94,1 21,-94,1 25,-70 25,-50,1 14,-38,1 2,-49,1 1,-70'), {
    material: 'leather',
    colour: '#6b4028',
    roundness: 5,
    relief_height: 3,
    outline: 1.2,
    lip: WARM_LIP,
    relief: (pen) =>
      drape(
        pen,
        [
          ['8,-92 8,-70 8,-46', 3],
          ['17,-92 18,-70 18,-46', 3],
        ],
        0.6,
      ),
  });
  // Follows the sides and the tip of the flap above, from 1,-70 down to 14,-39 and up to 25,-70.
  // If that outline moves, these points must move with it.
  hem(layer, '1,-70,3 2,-50,3 14,-39,3.2 25,-50,3 25,-70,3', IRON, { roundness: 1.8 });
  for (const [x, y] of [
    [13, -74],
    [13, -62],
    [13, -51],
  ] as const)
    rivet(layer, x, y, 2.2, IRON);
  paint_piece(layer, tube('-17,-95,10 4,-90,11 31,-95,10', 10, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 4.4,
    outline: 1.1,
    lip: WARM_LIP,
    relief_height: 2,
    // Two seams, 3 above and 3 below the belt's middle line: at x 4 the middle is at -90 and the
    // seams are at -93 and -87.
    relief: (pen) => {
      stroke(pen, '-17,-98 4,-93 31,-98', 1, SUNK, 0.9, [1, 1]);
      stroke(pen, '-17,-92 4,-87 31,-92', 1, SUNK, 0.9, [1, 1]);
    },
  });
  for (const x of [-10, -3]) rivet(layer, x, -93 + x * -0.1, 1.8, IRON);
  plate(layer, '5,-98,1 21,-98,1 22,-83,1 13,-79,1 4,-83,1', IRON, [[4, -90], [22, -90], 0.5], {
    outline: 1.2,
    roundness: 4,
  });
  // The stone sits in the middle of the buckle: x 13 is halfway between its top corners at 5 and
  // 21.
  paint_piece(layer, ellipse(13, -89.6, 3.4), {
    material: 'leather',
    colour: '#3f8fc0',
    roundness: 3,
    gloss: 1,
    outline: 0.8,
  });
}
