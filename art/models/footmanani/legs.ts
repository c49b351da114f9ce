// The swordsman's legs in mail, with plates over shin, knee and foot.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { boot } from '../shared/boots.ts';
import { along, calf_shape, thigh_shape } from '../shared/limbs.ts';
import { GOLD, mail, PLATE, TRIM } from './colours.ts';

/**
 * Paints each leg in three parts: a thigh in mail with the knee cup, a shin behind a steel plate,
 * and an armoured shoe. Near and far legs use the same helpers with different joints, so a change
 * to a helper shows on both. The rig takes its pivots from the points below, and thigh and shin
 * are painted along the line between them. Their shapes stretch with that length, while the cup
 * and the shoe are only placed and turned or scaled.
 */
export const HIP: Point = [-5, -88];
export const KNEE: Point = [-20, -53];
export const ANKLE: Point = [-44, -18];
export const FAR_HIP: Point = [14, -88];
export const FAR_KNEE: Point = [39, -58];
export const FAR_ANKLE: Point = [42, -20];

/** The thigh lies in front of the shin, so the cup that hides the knee joint belongs to the thigh. */
function thigh(layer: Layer, hip: Point, knee: Point, turn: number) {
  along(layer, hip, knee, (length) =>
    paint_piece(layer, thigh_shape(length, 1.02), mail(length / 2, 0, 34, 4.2, 1.4)),
  );
  // Placed outside `along`, so the cup has its own turn instead of the slope of the thigh. It sits
  // 1 in front of the joint.
  knee_cup(layer, [knee[0] + 1, knee[1]], turn);
}

/** Mail behind, and in front a forged plate with a ridge along the shin. */
function greave(layer: Layer, knee: Point, ankle: Point) {
  along(layer, knee, ankle, (length) => {
    paint_piece(layer, calf_shape(length), {
      ...mail(length / 2, 0, 30, 3.8, 1.5),
      open_at: [[length + 2, 0, 9]],
      // Two straps around the calf, drawn on the mail at the back. With the near shin's length of
      // about 42.4 they lie at 14.4 and 30.5.
      glaze: (pen) => {
        for (const x of [0.34, 0.72])
          stroke(pen, `${length * x},0 ${length * x + 1},6 ${length * x},14`, 3, '#4a2a1c', 1, [1, 1]);
      },
    });
    // Negative y is the front of the shin here. The middle of the plate scales with the length,
    // but its lower end keeps a fixed overhang of up to 4.4 past the ankle.
    paint_piece(
      layer,
      outline(
        `2,-9.4,1 ${length * 0.3},-8.6 ${length * 0.7},-7 ${length + 3},-8.4,1 ${length + 4.4},-1 ${length + 2},4.6,1 ${length * 0.66},2.6 ${length * 0.34},5.6 2,5,1`,
      ),
      {
        ...PLATE,
        roundness: 4,
        relief_height: 4,
        relief_blur: 0.5,
        relief: (pen) => stroke(pen, `0,-3 ${length * 0.5},-3.4 ${length + 6},-3`, 4.6, RAISED, 1, [1, 1]),
        paint: (pen) => stroke(pen, `${length + 1},-10 ${length + 2.6},-2 ${length},6`, 2.2, GOLD, 1, [1, 1]),
      },
    );
  });
}

function knee_cup(layer: Layer, [x, y]: Point, turn: number) {
  draw_within(layer, place(x, y, turn), () => {
    // The golden fan goes under the steel cup, which leaves just its outer rim in view.
    paint_piece(layer, outline('-13,-4,1 -8,-7 -4,0 -8,8 -13,5,1 -11,0'), { ...TRIM, outline: 0.9 });
    paint_piece(layer, outline('-9,-7,1 -1,-11.6 8,-8,1 10.6,0 8,8,1 0,11.6 -8,8,1 -10,0'), {
      ...PLATE,
      roundness: 6,
      relief_height: 4,
      relief_blur: 0.5,
      relief: (pen) => {
        stroke(pen, '0,-12 3,0 0,12', 2.6, RAISED, 1, [0.6, 0.6]);
        stroke(pen, '-11,4.4 0,7 11,4', 1.2, SUNK, 1, [1, 1]);
      },
      paint: (pen) => {
        stroke(pen, '-11,-8 -1,-10.4 11,-8', 2, GOLD, 1, [1, 1]);
        stroke(pen, '-11,9 0,10.4 11,9', 2, GOLD, 1, [1, 1]);
      },
    });
  });
}

/** Steel lames over a leather shoe. */
function sabaton(layer: Layer) {
  boot(layer, '#5a3a2a');
  // Listed from the toe to the ankle, so each lame overlaps the one in front of it: the second
  // ends at x = 18 and covers the start of the first at 10.
  for (const lame of [
    '10,-11,1 17,-9 24,-5.4 26,-2.4,1 11,-2.6,1',
    '4,-15,1 11,-12.6 17,-9.6 18,-2.6,1 5,-2.8,1',
    '-6,-20 4,-21 9,-14 11,-2.8,1 -1,-3,1 -5,-10',
  ])
    paint_piece(layer, outline(lame), { ...PLATE, roundness: 4, outline: 0.9, exposure: 0.05 });
}

/**
 * The last number turns the knee cup to suit the pose of this leg; the far leg needs only -0.1.
 */
export const near_thigh = (layer: Layer) => thigh(layer, HIP, KNEE, 0.42);
export const near_shin = (layer: Layer) => greave(layer, KNEE, ANKLE);
export const near_foot = (layer: Layer) => draw_within(layer, place(-41, 1, 0, 0.95), () => sabaton(layer));
export const far_thigh = (layer: Layer) => thigh(layer, FAR_HIP, FAR_KNEE, -0.1);
export const far_shin = (layer: Layer) => greave(layer, FAR_KNEE, FAR_ANKLE);
/**
 * Smaller than the near foot and 5 higher, which sets it further back on the ground. If the ankle
 * points move, the places of both feet have to be moved by hand.
 */
export const far_foot = (layer: Layer) => draw_within(layer, place(42, -4, 0, 0.9), () => sabaton(layer));
