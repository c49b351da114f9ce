// The short horn bow.

import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, move_point, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { spot, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { BRONZE, GOLD } from './colours.ts';

/**
 * The origin is the grip. Position and tilt equal those of the far palm and fingers in arms.ts, so
 * a change here has to be made there too, or the bow leaves the hand.
 */
export const BOW = place(93, -158, 0.12);

const in_bow = (x: number, y: number) => move_point(BOW, [x, y]);
export const GRIP = in_bow(0, 0);
/**
 * Both tips and `NOCK` share the local x of -15.4, so the string is straight at rest.
 */
export const UPPER_TIP = in_bow(-15.4, -55);
export const LOWER_TIP = in_bow(-15.4, 55);
/** The point at which the string is drawn back. */
export const NOCK = in_bow(-15.4, 0);

/** Levels 0 to 2: horn, lacquered wood with gold, bone with red bindings. */
const HORNS = [
  { wood: '#7a3c20', tip: '#f0dcae', binding: BRONZE },
  { wood: '#a8281c', tip: '#ffd060', binding: '#ffd060' },
  { wood: '#eadfc0', tip: '#c03a2c', binding: '#c03a2c' },
] as const;

/** One limb of the bow, upwards (-1) or downwards (1). */
export function bow_limb(layer: Layer, side: -1 | 1, level: 0 | 1 | 2) {
  const { wood, tip, binding } = HORNS[level];
  draw_within(layer, BOW, () => {
    // The points describe the lower limb, and `side` mirrors them: 71 becomes -71 for the upper
    // one. Both limbs end at 0,0 with width 6, so they meet in the grip without a step.
    const spine = (
      [
        [-2, 71, 2.6],
        [-8, 64, 4],
        [-13, 54, 5],
        [-10, 40, 6.6],
        [-2, 25, 7.4],
        [2.4, 11, 6.6],
        [0, 0, 6],
      ] as const
    ).map(([x, y, width]) => [x, y * side, width] as const);
    paint_piece(layer, tube(spine, 8), {
      material: 'wood',
      colour: wood,
      roundness: 3.4,
      outline: 1.2,
      lip: { width: 1, opacity: 0.5, colour: '#ffd8a0' },
      paint: (pen) => {
        spot(pen, -4, 68 * side, 10, 9, tip, 1);
        spot(pen, -9, 46 * side, 6, 9, GOLD, 0.7);
      },
    });
    // A mirrored ring needs its turn mirrored as well as its y, or it would sit askew on one of
    // the limbs.
    for (const [x, y, turn] of [
      [-12.6, 52, 0.1],
      [-4.6, 30, 0.4],
    ] as const)
      paint_piece(layer, ellipse(x, y * side, 4.4, 2.2, turn * side), {
        material: 'metal',
        colour: binding,
        roundness: 2,
        outline: 0.7,
      });
  });
}

/** A string between two points, two pixels wide. */
export const string = (layer: Layer, from: Point, to: Point) =>
  draw_on(layer, (pen) => {
    // The dark line goes first and is wider, which leaves an edge of 0.45 on either side of the
    // pale one.
    stroke(pen, [from, to], 2.2, '#4a3a2c', 1, [1, 1]);
    stroke(pen, [from, to], 1.3, '#fff8e4', 1, [1, 1]);
  });

/** An arrow with its nock at the given point. */
export function arrow(layer: Layer, [x, y]: Point, turn = 0) {
  draw_within(layer, place(x, y, turn), () => {
    // The shaft runs to 82 and the head starts at 80, so the head, painted later, covers the end
    // of the shaft.
    plain(layer, tube('-1,0,2.4 82,0,2.4', 4), 'wood', '#c9a468', 1, 0.9);
    plain(layer, outline('80,-4.4,1 98,0,1 80,4.4,1 84,0,1', 3), 'metal', '#c6d0de', 2, 0.9);
    plain(layer, outline('2,0,1 5,-4.4,1 18,-4,1 22,0,1 18,4,1 5,4.4,1', 3), 'cloth', '#c0313a', 2, 0.9);
  });
}
