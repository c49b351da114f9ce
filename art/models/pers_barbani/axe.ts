// The great axe.

import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { plate, scratches, WARM_LIP } from '../shared/war_gear.ts';
import { GLOW, IRON } from './colours.ts';
import { AXE_LEAN, NEAR } from './rig.ts';

/** The axe with the near hand at the origin and its blades up. */
export function weapon(layer: Layer) {
  // Everything inside is drawn in the axe's own frame: the grip is 0,0, up the shaft is negative
  // y, and the place call alone adds the lean of 0.9 radians. A point 0,-50 here is the one that
  // on_shaft(50) returns in rig.ts, so hand and lean must be the same in both.
  draw_within(layer, place(...NEAR.hand, AXE_LEAN), () => {
    paint_piece(layer, tube('0,30,6.6 0.6,0,6.6 0,-50,6.4 0,-122,6', 8), {
      material: 'wood',
      colour: '#7a4c2c',
      roundness: 3.2,
      outline: 1.2,
      lip: WARM_LIP,
      relief_height: 1.6,
      // The winding is 26 short slanted strokes, 4 apart, each rising 3 from left to right. The
      // first runs from y 16 to 13, the last from -84 to -87, where it meets the lower edge of the
      // iron fitting.
      relief: (pen) => {
        for (let turn = 0; turn < 26; turn++)
          stroke(pen, `-4,${16 - turn * 4} 4,${13 - turn * 4}`, 1.1, SUNK, 0.9, [1, 1]);
      },
    });
    plate(layer, '-5,26,1 5,26,1 6,34 0,43,1 -6,34', IRON, undefined, { roundness: 4 });
    // The same blade is drawn right, then mirrored left. Both come before the fitting, which
    // covers their inner ends at x 4 and -4.
    for (const side of [1, -1]) blade(layer, side);
    plate(
      layer,
      '-7,-118,1 -4,-124 0,-140,1 4,-124 7,-118,1 7,-90,1 0,-84,1 -7,-90,1',
      '#5d667c',
      [[-7, -100], [7, -100], 0.5],
      { roundness: 3 },
    );
    // Eight above and eight below -104, the height on which the blades are centred.
    for (const y of [-112, -96]) rivet(layer, 0, y, 2, '#aab4c8');
  });
}

/** A blade with a worn edge and signs that glow in the iron. */
function blade(layer: Layer, side: number) {
  // Mirrors a point and lifts it to the axe head. A missing third number becomes a corner of 0:
  // with side -1, '14,-11' gives [-14, -115, 0].
  const at = (points: string) =>
    points.split(' ').map((point): [number, number, number] => {
      const [x, y, corner = 0] = point.split(',').map(Number);
      return [x * side, -104 + y, corner];
    });
  const line = (points: string) => at(points).map(([x, y]): Point => [x, y]);
  paint_piece(
    layer,
    outline(
      at(
        '4,-9,1 14,-11 22,-20 27,-37,1 36,-22 40,-6 39.4,1,1 37,3,1 39.6,6,1 38,18 32,33,1 23,19 14,11 4,9,1',
      ),
    ),
    {
      material: 'metal',
      colour: '#8591a8',
      roundness: 10,
      gloss: 0.6,
      edge_softness: 0.06,
      outline: 1.3,
      relief_height: 2.4,
      relief: (pen) => {
        stroke(pen, line('8,-6 18,-9 25,-19 28,-28'), 1.8, SUNK, 0.9, [0.6, 0.3]);
        stroke(pen, line('8,6 18,9 25,17 30,25'), 1.8, SUNK, 0.9, [0.6, 0.3]);
      },
      // The spot takes plain numbers, so it has to apply side and -104 itself.
      paint: (pen) => {
        stroke(pen, line('27,-35 35,-21 39,-4 37,16 32,31'), 4.6, '#eef3fb', 0.9, [0.3, 0.3]);
        spot(pen, 6 * side, -104, 15, 16, '#3e4458', 0.7);
        scratches(pen, line('26,-10 30,12'));
      },
      // Each sign is stroked twice, first wide and faint, then thin and bright on top, which makes
      // the halo.
      glaze: (pen) => {
        for (const mark of ['17,-9 17,0 17,9', '17,-2 20,-5 24,-9', '17,5 20,2 24,-2']) {
          stroke(pen, line(mark), 4, GLOW, 0.25, [0.6, 0.6]);
          stroke(pen, line(mark), 1.6, '#d8f4ff', 0.95, [0.7, 0.7]);
        }
      },
    },
  );
}
