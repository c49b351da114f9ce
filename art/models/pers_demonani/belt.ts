// A ragged skirt of hide, a red panel, a bronze buckle.
import { type Colour, darker } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, read_points, tube } from '../../tools/shapes.ts';
import { fold, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { metal } from '../shared/steel.ts';
import { BRONZE, LEATHER, WARM_LIP } from './colours.ts';

/**
 * Paints the demon's hide skirt, the red panel over it and the strap with its rivets and buckle.
 * Pieces go on from the deepest outwards, so the strap hides the top edges of skirt and panel, and
 * the buckle lies over everything else. The local `flap` gives both pieces of hide the same
 * leather and creases, with the colour as the one optional choice.
 */
export function belt(layer: Layer) {
  const flap = (shape: string, lines: readonly string[], colour: Colour = LEATHER) =>
    paint_piece(layer, outline(shape), {
      material: 'leather',
      colour,
      roundness: 6,
      relief_height: 6,
      relief_blur: 0.7,
      outline_colour: '#1a0c14',
      rim: 0.05,
      lip: WARM_LIP,
      relief: (pen) => {
        for (const line of lines) fold(pen, line, 4, 0.7);
      },
    });
  // The far flap is darker and painted first, so it seems to hang behind.
  flap(
    '14,-100 32,-101 42,-88 50,-72,1 40,-78 36,-64,1 28,-74 20,-68',
    ['24,-98 32,-84 40,-68'],
    darker(LEATHER, 0.2),
  );
  flap('-24,-104 2,-99 4,-80 1,-62,1 -6,-72 -12,-56,1 -18,-72 -29,-63,1 -30,-79 -38,-78,1 -30,-92', [
    '-16,-100 -20,-84 -25,-68',
    '-6,-98 -7,-82 -10,-64',
  ]);
  paint_piece(layer, outline('0,-99 20,-99 25,-80 29,-62 33,-44,1 24,-50 18,-37,1 11,-49 3,-44,1 2,-70'), {
    material: 'cloth',
    colour: '#c4261e',
    roundness: 7,
    rim: 0.1,
    relief_height: 7,
    relief_blur: 0.8,
    lip: { width: 1, opacity: 0.35, colour: '#ff9a70' },
    relief: (pen) => {
      fold(pen, '6,-98 7,-74 7,-44', 5, 0.8);
      fold(pen, '15,-98 19,-74 20,-44', 5, 0.8);
    },
    paint: (pen) => {
      stroke(pen, '3,-97 5,-70 4,-42', 2.2, '#e8a040', 1, [1, 1]);
      stroke(pen, '17,-97 22,-70 26,-44', 2.2, '#e8a040', 1, [1, 1]);
      // Comes after the gold stripes, so the shade under the strap falls on them as well as on the
      // red cloth.
      spot(pen, 10, -98, 18, 8, '#3a0818', 0.7);
    },
  });
  paint_piece(layer, tube('-24,-103,10 4,-97,11 32,-103,10', 8, false), {
    material: 'leather',
    colour: '#54342e',
    roundness: 4.4,
    lip: WARM_LIP,
    relief_height: 2,
    relief: (pen) => stroke(pen, '-24,-100 4,-94 32,-100', 1, SUNK, 0.9, [1, 1]),
  });
  // The rivets leave x from 3 to 19 free, since the buckle fills that stretch.
  for (const [x, y] of read_points<readonly number[]>('-16,-101.4 -7,-99.4 26,-101'))
    metal(layer, ellipse(x, y, 2.6), BRONZE, 2, { outline: 0.7 });
  // The inner outline is cut out of the bronze, so the strap and panel painted earlier show
  // through the frame.
  metal(layer, outline('3,-105,1 18,-105.6,1 19,-90,1 3.6,-89.4,1'), BRONZE, 2.6, {
    holes: [outline('7,-101.4,1 14.4,-101.8,1 15,-94,1 7.4,-93.6,1')],
  });
}
