// The dune raider's thin arms, bound with leather and linen.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { combine, type Point, place, read_points, turn_around } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { bare_skin, cord, plate, wound_linen } from '../shared/desert.ts';
import { knife } from '../shared/knife.ts';
import { claw_finger } from './bow.ts';
import { LEATHER, LINEN, SKIN, WORN } from './colours.ts';

/**
 * The near arm is painted with the string drawn to his cheek. In the stance it reaches forward to the string, so the
 * matrices below turn it there.
 */
const SHOULDER: Point = [-18, -93];
const DRAWN_ELBOW: Point = [-42, -70];
export const ELBOW: Point = [4, -68];
const UPPER_ARM = turn_around(...SHOULDER, -1.534);
const FOREARM = combine(
  place(ELBOW[0] - DRAWN_ELBOW[0], ELBOW[1] - DRAWN_ELBOW[1]),
  turn_around(...DRAWN_ELBOW, -0.084),
);
const HAND = place(44, -1);

export function far_upper_arm(layer: Layer) {
  bare_skin(
    layer,
    '4,-97 14,-98 24,-96 35,-94 37,-87 28,-84 16,-82 6,-84',
    SKIN,
    '9 .9 10,-92 22,-91 32,-90; 2.4 -.7 14,-86 24,-86 34,-87',
    { roundness: 7 },
  );
}

export function far_forearm(layer: Layer) {
  bare_skin(
    layer,
    '31,-94 38,-96 48,-99 58,-99.6 59,-92 50,-88 40,-85 31,-86',
    SKIN,
    '6 .9 36,-91 46,-94 56,-96',
    { roundness: 6 },
  );
  wound_linen(layer, [42, -92], [55, -95.4], [13, 9], 4, LINEN);
}

export function far_hand(layer: Layer) {
  bare_skin(layer, '54,-101 60,-103 66,-100 67,-92 63,-87 56,-89', SKIN, '', { roundness: 4 });
}

const SHOULDER_CAP = '-8,-100 -17,-104 -26,-100 -32,-92 -32,-87,1 -26,-84 -18,-82 -10,-84,1 -6,-92';

export function near_upper_arm(layer: Layer) {
  draw_within(layer, UPPER_ARM, () => near_muscles(layer));
  // A cap of old leather with a fringe.
  for (const fringe of [
    '-28,-89,4 -33,-84,3 -34,-80,2',
    '-24,-86,4 -28,-81,3 -29,-76,2',
    '-19,-84,4 -22,-78,3 -22,-73,2',
  ])
    cord(layer, fringe, 'leather', '#9c5c30', 1.8, { outline: 0.7 });
  plate(layer, SHOULDER_CAP, 'leather', LEATHER, 7, {
    relief_height: 2.4,
    outline: 1.1,
    lip: WORN,
    relief: (pen) => {
      stroke(pen, '-16,-103 -20,-94 -21,-84', 1.6, SUNK, 0.8, [1, 1]);
      stroke(pen, '-10,-98 -13,-91 -13,-84', 1.6, SUNK, 0.8, [1, 1]);
      stroke(pen, '-24,-100 -28,-93 -29,-86', 1.6, SUNK, 0.8, [1, 1]);
    },
    paint: (pen) => stroke(pen, '-31,-89.6 -25,-86.6 -18,-84.6 -9,-86.4', 1, '#f0c880', 0.9, [1, 1]),
  });
  for (const [x, y] of read_points<Point>('-25,-93 -17,-92 -10.4,-92')) rivet(layer, x, y, 1.7);
}

function drawn_forearm(layer: Layer) {
  bare_skin(
    layer,
    '-45,-73 -39,-79 -28,-84 -18,-91 -11,-96 -6,-90 -13,-83 -22,-74 -32,-67 -39,-65.6 -43,-67',
    SKIN,
    '7 .9 -34,-76 -26,-80 -16,-88; 2.4 -.7 -34,-70 -24,-76 -14,-85; 5 1 -43,-73 -41,-69 -37,-68; 1.4 -1 -39,-76 -37,-72 -37,-68',
    {
      roundness: 6,
      paint: (pen) => {
        spot(pen, -42, -70, 7, 6, '#c07a30', 0.6);
        for (const [x, y] of read_points<Point>('-33,-76 -30,-72 -36,-74'))
          spot(pen, x, y, 1.2, 1.1, '#5c5020', 0.8);
      },
    },
  );
  plate(layer, '-31,-83,1 -22,-90 -13.4,-96,1 -7,-89.6,1 -14,-82 -23,-73,1', 'leather', LEATHER, 6, {
    outline: 1,
    lip: WORN,
    relief_height: 2,
    relief: (pen) => {
      stroke(pen, '-26,-87 -18,-78', 1.4, SUNK, 0.9, [1, 1]);
      stroke(pen, '-20,-92 -12,-84', 1.4, SUNK, 0.9, [1, 1]);
    },
  });
}

function drawn_hand(layer: Layer) {
  plate(layer, '-15,-92 -10,-99 -3,-100 0,-95 -2,-88 -8,-85', 'skin', SKIN, 5, { outline: 1 });
  for (const [y, bend] of read_points<Point>('-98.6,0 -94.6,1 -90.6,2'))
    claw_finger(layer, `-9,${y + 1} -2,${y} 2,${y + 2.6 - bend * 0.6}`);
}

function near_muscles(layer: Layer) {
  bare_skin(
    layer,
    '-9,-99 -19,-101 -27,-95 -32,-87 -39,-80 -45,-72 -42,-67 -36,-67 -29,-71 -22,-79 -11,-86',
    SKIN,
    '12 .9 -13,-95 -21,-95 -26,-89; 7 .9 -24,-89 -31,-82 -37,-75; 2.2 -.8 -14,-88 -21,-85 -28,-89',
    { roundness: 7 },
  );
}

export const near_forearm = (layer: Layer) => draw_within(layer, FOREARM, () => drawn_forearm(layer));
export const near_hand = (layer: Layer) => draw_within(layer, HAND, () => drawn_hand(layer));
/** The dagger that he uses at close range. */
export const dagger = (layer: Layer) => draw_within(layer, place(37, -94, -0.2, 1.5), () => knife(layer));
