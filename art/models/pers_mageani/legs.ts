// Soft shoes with curled toes.

import { lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fold } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { GOLD } from '../shared/elf_hero/stuff.ts';
import { hanging_cloth } from '../shared/robes/cloth.ts';
import { legging, type RobedLeg } from '../shared/robes/legs.ts';
import { SHOES } from './colours.ts';

/**
 * The thigh narrows from 24 to 15, and the shin below starts at 15 again, so the two meet at the
 * knee without a step. At the far leg's size of 0.95 that is 22.8 to 14.25.
 */
export const leg1 = (layer: Layer, { hip, knee, size }: RobedLeg) =>
  legging(layer, hip, knee, [24 * size, 15 * size], '#3d3566');

/** The shin lies over the foot, so the cuff of the shoe is painted with the shin. */
export function leg2(layer: Layer, { knee, ankle: [x, y], size }: RobedLeg) {
  // Ends 2 above the ankle, where the cuff painted next hides the end of the legging.
  legging(layer, knee, [x, y - 2], [15 * size, 10 * size], '#3d3566');
  draw_within(layer, place(x, y, 0.1, size), () => {
    hanging_cloth(
      layer,
      '-8,-7,1 -1,-4.6 7,-7,1 8.6,1,1 4,-0.6 1,5,1 -3,0.6 -8.6,3,1',
      lighter(SHOES, 0.14),
      {},
      { roundness: 4 },
    );
    // The gold rim follows the upper edge of the cuff and has to come after the cloth.
    plain(layer, tube('-8.2,-7,4 -1,-4.8,4.4 7.2,-7,4'), 'metal', GOLD, 2, 0.9);
  });
}

/** Soft shoes with curled toes and a gold cuff. */
export function leg3(layer: Layer, { ankle: [x, y], size }: RobedLeg) {
  // The origin lies 18 below the ankle, at the sole, so scaling the shoe leaves its sole where it
  // is. The near ankle at y -17 puts it at 1, the far one at -23 puts it at -5.
  draw_within(layer, place(x, y + 18, 0, size), () => {
    paint_piece(
      layer,
      outline(
        '-7,-19 5,-19 7,-13 12,-10 18,-8 23,-8 25,-12 22,-16,1 29,-14 29.4,-6 24,-1 11,-0.4 4,-1.4 1,0.6 -8.4,0.6 -9.6,-7',
      ),
      {
        material: 'leather',
        colour: SHOES,
        roundness: 6,
        relief_height: 3,
        lip: { width: 0.9, opacity: 0.4, colour: '#d0b0ff' },
        relief: (pen) => {
          fold(pen, '2,-16 8,-11 8,-4', 2);
          fold(pen, '8,-12 14,-8 14.6,-3', 1.6);
        },
      },
    );
  });
}
