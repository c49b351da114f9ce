// A hammer larger than the head of its owner.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { place, tube } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { GOLD, hem, plate, scratches, WARM_LIP } from '../shared/war_gear.ts';
import { STEEL, TEAL } from './colours.ts';
import { HAMMER_LEAN, NEAR } from './rig.ts';

/** The hammer with the near hand at the origin and the block of steel above it. */
export function weapon(layer: Layer) {
  // The frame has its origin at NEAR.hand and is turned by HAMMER_LEAN, so all points below are
  // measured from the grip, with negative y towards the block. thrown.ts takes back this same
  // shift and turn, so both must go on using the same two constants.
  draw_within(layer, place(...NEAR.hand, HAMMER_LEAN), () => {
    // The handle is painted first and runs up to y -40, past the lower edges of the block at -34
    // and -37, so its end is hidden.
    paint_piece(layer, tube('0,44,7.4 0,0,7.6 0,-40,7.4', 8), {
      material: 'wood',
      colour: '#7a4a2c',
      roundness: 3.6,
      outline: 1.2,
      lip: WARM_LIP,
      relief_height: 1.8,
      relief: (pen) => {
        // The wrapping climbs 4.4 a turn: turn 0 starts at y 20 and turn 13 at -37.2, where the
        // block covers it.
        for (let turn = 0; turn < 14; turn++)
          stroke(pen, `-5,${20 - turn * 4.4} 5,${17 - turn * 4.4}`, 1.2, SUNK, 0.9, [1, 1]);
      },
    });
    plate(layer, '-6,38,1 6,38,1 7,46,1 0,54,1 -7,46,1', GOLD, undefined, { roundness: 4 });
    hem(layer, '-5,24,4 5,24,4');
    // The far side of the block, then its face.
    plate(layer, '-30,-74,1 34,-74,1 38,-68,1 38,-40,1 30,-34,1 -30,-34,1', '#5a657c', undefined, {
      roundness: 3,
      outline: 1.4,
    });
    plate(layer, '-24,-72,1 24,-72,1 24,-37,1 -24,-37,1', STEEL, [[0, -73], [0, -36], 0.34], {
      roundness: 4,
      outline: 1.2,
    });
    for (const side of [-1, 1]) {
      // Mirrors the right cap into the left one: x(20) gives 20 for side 1 and -20 for side -1.
      const x = (value: number) => value * side;
      plate(
        layer,
        `${x(20)},-77,1 ${x(34)},-77,1 ${x(38)},-72,1 ${x(38)},-37,1 ${x(34)},-32,1 ${x(20)},-32,1`,
        STEEL,
        [[0, -78], [0, -31], 0.3],
        {
          roundness: 5,
          outline: 1.3,
          paint: (pen) =>
            scratches(pen, [
              [x(30), -62],
              [x(28), -44],
            ]),
        },
      );
      hem(
        layer,
        [
          [x(20), -76, 4],
          [x(20), -33, 4],
        ],
        GOLD,
      );
    }
    plate(layer, '0,-70,1 14,-54.6,1 0,-39,1 -14,-54.6,1', GOLD, undefined, { roundness: 5, outline: 1.2 });
    // Half as wide as the gold lozenge beneath it, so a gold rim stays visible.
    plate(layer, '0,-62,1 7,-54.6,1 0,-47,1 -7,-54.6,1', TEAL, undefined, { roundness: 4, outline: 1 });
    plate(layer, '-8,-37,1 8,-37,1 7,-27,1 -7,-27,1', GOLD, undefined, { roundness: 3 });
  });
}
