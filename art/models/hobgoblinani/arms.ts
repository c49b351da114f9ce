// Arms that nearly reach the ground, one of them ending in a claw.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, type Pen, SUNK, spot } from '../../tools/strokes.ts';
import { grasping_hand } from '../shared/grasping_hand.ts';
import { forearm, on_limb, rows, upper_arm } from '../shared/greenskin.ts';
import { HIDE, ware } from './kitchen.ts';

export const NEAR_SHOULDER: Point = [-17, -86];
/**
 * The upper arm ends and the forearm begins at this one point, so moving it keeps the two joined.
 */
export const NEAR_ELBOW: Point = [-47, -70];
const NEAR_WRIST: Point = [-62, -96];
export const FAR_SHOULDER: Point = [28, -86];
export const FAR_ELBOW: Point = [52, -68];
const FAR_WRIST: Point = [78, -80];

export const near_upper_arm = (layer: Layer) =>
  on_limb(layer, NEAR_SHOULDER, NEAR_ELBOW, 0.9, () => upper_arm(layer, HIDE), true);

/** A colander for a shoulder plate. */
export function colander(layer: Layer) {
  draw_within(layer, place(-20, -90, -0.25), () => {
    ware(layer, '-17,5,1 -17,-7 -9,-16 2,-18 13,-13 18,-3 17,8,1 0,12', {
      colour: '#9aa5b8',
      roundness: 13,
      outline: 1.1,
      lip: { width: 1, opacity: 0.7 },
      relief_height: 1.6,
      relief_blur: 0.3,
      // Relief and paint ask holes() for the same positions, so the dents and the dark holes
      // coincide.
      relief: (pen) => holes(pen, (x, y) => spot(pen, x, y, 1.9, 1.7, SUNK, 1)),
      paint: (pen) => holes(pen, (x, y) => fill(pen, ellipse(x, y, 1.25, 1.1), '#1c1a2c')),
    });
    // The rim goes over the lower edge of the bowl.
    ware(layer, tube('-19,5,5 0,11.6,5.4 19,8,5', 8), { colour: '#c6d0de', roundness: 2.6, outline: 0.9 });
  });
}

/**
 * Rows hold y, half the row's width and the number of holes. The holes are spread evenly from
 * -half to +half and rise by 0.5 for each step away from the middle, so the rows sag like the
 * bowl. The row 6,11,5 starts at -11,5, passes 0,6 and ends at 11,5. A row needs at least two
 * holes, since the spacing divides by count - 1.
 */
function holes(pen: Pen, draw: (x: number, y: number) => void) {
  pen.save();
  for (const [y, half, count] of rows('-13,5,3 -8.6,10,5 -3.8,13,6 1.2,14,7 6,11,5'))
    for (let each = 0; each < count; each++)
      draw(-half + (2 * half * each) / (count - 1), y + Math.abs(each - (count - 1) / 2) * -0.5);
  pen.restore();
}

export const near_forearm = (layer: Layer) =>
  on_limb(
    layer,
    NEAR_ELBOW,
    NEAR_WRIST,
    1.06,
    () => {
      forearm(layer, HIDE);
      // Three turns of cloth, 6 apart and about as wide, so they lie close together. They are
      // painted after the forearm and on top of it.
      for (const y of [22, 28, 34])
        paint_piece(layer, tube(`-9.4,${y - 1},5.6 0,${y + 1.6},6 9,${y - 1},5.6`, 6, false), {
          material: 'cloth',
          colour: '#d8c8a0',
          roundness: 2.8,
          outline: 0.8,
        });
    },
    true,
  );

export const far_upper_arm = (layer: Layer) =>
  on_limb(layer, FAR_SHOULDER, FAR_ELBOW, 0.9, () => upper_arm(layer, HIDE));

/**
 * The hand comes after the forearm and covers its end. It sits at 80,-81, just beyond the wrist.
 * The near forearm has no hand of its own, because club.ts paints that fist.
 */
export function far_forearm(layer: Layer) {
  on_limb(layer, FAR_ELBOW, FAR_WRIST, 1, () => forearm(layer, HIDE, { open_at: [[7, -5, 8]] }));
  draw_within(layer, place(FAR_WRIST[0] + 2, FAR_WRIST[1] - 1, -0.35, 0.95), () =>
    grasping_hand(layer, HIDE.colour),
  );
}
