// Legs in wrappings, boots with bone.

import { lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { boot, boot_top } from '../shared/boots.ts';
import { plain } from '../shared/details.ts';
import { legging, type RobedLeg } from '../shared/robes/legs.ts';
import { BOOTS, bone } from './colours.ts';

/**
 * The thigh narrows to 15 times size at the knee, the width at which leg2 begins, so the two
 * pieces meet without a step. For the far leg, at 0.95, that is 14.25.
 */
export const leg1 = (layer: Layer, { hip, knee, size }: RobedLeg) =>
  legging(layer, hip, knee, [24 * size, 15 * size], '#3c3a48');

/** The shin lies over the foot, so the top of the boot is painted with the shin. */
export function leg2(layer: Layer, { knee, ankle: [x, y], size }: RobedLeg) {
  legging(layer, knee, [x, y - 2], [15 * size, 11 * size], '#6e6254', true);
  // Painted after the shin so that the boot top covers its lower end.
  draw_within(layer, place(x, y, 0.12, size), () =>
    boot_top(layer, 16.4, 10, lighter(BOOTS, 0.2, '#c09070')),
  );
}

/**
 * The foot's origin lies 18 below the ankle, and size does not scale that distance: the near ankle
 * at -17 gives 1, the far one at -22 gives -4.
 */
export const leg3 = (layer: Layer, { ankle: [x, y], size }: RobedLeg) =>
  draw_within(layer, place(x, y + 18, 0, size), () => {
    boot(layer, BOOTS);
    for (const strap of ['-8.6,-9,3.4 1,-6.4,3.6 10,-11,3.4'])
      plain(layer, tube(strap, 6), 'leather', '#7a5844', 1.8, 0.8);
    paint_piece(layer, outline('17,-9,1 24,-6 26.4,-2,1 18,-2,1 15.6,-5'), { ...bone, roundness: 3 });
  });
