// Sleeves rolled up over bare forearms.
import { lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { along } from '../shared/limbs.ts';
import { SHIRT, SKIN } from './colours.ts';
import { ELBOW, FAR_ELBOW, FAR_HAND, FAR_SHOULDER, HAND, SHOULDER } from './joints.ts';
import { wool } from './trunk.ts';

/**
 * Shared by both upper arms. It is drawn lying flat, with x running from the shoulder at 0 to the
 * elbow at `length`, and y across the arm. The cloth begins 11 before the shoulder and ends 3 past
 * the elbow, so the joints stay covered when the arm bends.
 */
function sleeve(layer: Layer, from: Point, to: Point, half: number) {
  along(layer, from, to, (length) => {
    paint_piece(
      layer,
      outline(
        `-8,${-half} ${length * 0.4},${-half * 1.24} ${length + 1},${-half} ${length + 3},0 ${length + 1},${half} ${length * 0.4},${half * 1.2} -8,${half} -11,0`,
      ),
      {
        material: 'cloth',
        colour: SHIRT,
        roundness: half,
        relief_height: 6,
        relief_blur: 0.7,
        // The creases stretch with the length, but their distance from the middle is fixed. They
        // suit the half width of 8.5 that both callers pass; with 5, most of the lowest crease
        // would lie outside the cloth.
        relief: (pen) => {
          stroke(pen, `-6,-5 ${length * 0.5},-2 ${length},-5`, 3, SUNK, 0.8);
          stroke(pen, `0,1.7 ${length * 0.5},3.4 ${length},0`, 3.4, RAISED, 0.8);
          stroke(pen, `2,6 ${length * 0.6},7.4 ${length},3.4`, 2.6, SUNK, 0.8);
        },
      },
    );
  });
}

/** A bare, sinewy forearm, wide below the elbow and flat at the wrist, with the sleeve rolled up above it. */
function bare_forearm(layer: Layer, from: Point, to: Point) {
  // Widths are fixed and places along the arm are shares of its length, so one shape serves the
  // near arm, about 37 long, and the far one, about 28.5. On the near arm the thickest place is at
  // x 9.
  along(layer, from, to, (length) => {
    const shape = `0,-6 ${length * 0.24},-9 ${length * 0.6},-6.6 ${length},-4.6 ${length + 2},0 ${length},4.8 ${length * 0.6},5.8 ${length * 0.22},7.6 0,6 -1,0`;
    paint_piece(layer, outline(shape), {
      material: 'skin',
      colour: SKIN,
      roundness: 7,
      relief_height: 4,
      relief_blur: 0.5,
      outline_colour: '#5a2a26',
      relief: (pen) => {
        spot(pen, length * 0.24, -3.4, length * 0.26, 4, RAISED, 0.7);
        spot(pen, length * 0.24, 3.6, length * 0.24, 3, RAISED, 0.5);
        stroke(pen, `2,0.6 ${length * 0.3},0.4 ${length * 0.6},1.4`, 1.5, SUNK, 0.6);
        // Two sinews, mirrored about the middle, run from 60% of the length to the wrist.
        for (const y of [-1.6, 1.6])
          stroke(pen, `${length * 0.6},${y * 0.8} ${length * 0.8},${y} ${length},${y * 0.8}`, 1, RAISED, 0.7);
      },
    });
    // The sleeve, rolled up twice.
    paint_piece(layer, outline('-6,-8,1 -1,-10.4 5,-9.6 8,-7,1 9.4,0 8,6.6,1 4,9.4 -2,9.8 -6,8,1 -4,0'), {
      material: 'cloth',
      colour: lighter(SHIRT, 0.16),
      roundness: 5,
      relief_height: 4,
      relief_blur: 0.5,
      lip: { width: 0.9, opacity: 0.35, colour: '#c8dcff' },
      // The sunk line and the raised one beside it, both right across the cloth, part it into two
      // turns. The short creases break up each turn.
      relief: (pen) => {
        stroke(pen, '1,-12 3.6,0 0.6,12', 1.8, SUNK, 1, [1, 1]);
        stroke(pen, '4.6,-11 7,0 4.4,11', 2.4, RAISED, 0.8, [1, 1]);
        for (const crease of ['-5,-5 -1,-3 1,-4', '-4,3 0,4 2,3', '4,-4 7,-3', '4,4 7,3'])
          stroke(pen, crease, 1.3, SUNK, 0.8);
      },
    });
  });
}

/**
 * The wool is given in the coordinates of the figure, not along the arm. If SHOULDER moves, the
 * sleeve follows by itself but these points must be moved by hand.
 */
export const near_upper_arm = (layer: Layer) => {
  sleeve(layer, SHOULDER, ELBOW, 8.5);
  // Wool around the armhole.
  wool(layer, '-14,-124 -13,-134 -5,-140 3,-139 9,-131');
};
export const near_forearm = (layer: Layer) => bare_forearm(layer, ELBOW, HAND);
export const far_upper_arm = (layer: Layer) => sleeve(layer, FAR_SHOULDER, FAR_ELBOW, 8.5);
export const far_forearm = (layer: Layer) => bare_forearm(layer, FAR_ELBOW, FAR_HAND);

/** A bracer over the near forearm. */
export const bracer = (layer: Layer, level: 1 | 2) =>
  along(layer, ELBOW, HAND, (length) => {
    // The bracer covers 34% to 90% of the forearm. With a length of 37 that is x 12.6 to 33.3,
    // clear of the rolled sleeve, which ends at 9.4.
    const shape = `${length * 0.34},-8.4,1 ${length * 0.86},-6,1 ${length * 0.9},5.6,1 ${length * 0.34},7.4,1`;
    paint_piece(layer, outline(shape), {
      material: level === 1 ? 'leather' : 'metal',
      colour: level === 1 ? '#7a4a2c' : '#b4c0d2',
      roundness: 6,
      outline: 1,
      lip: { width: 0.9, opacity: 0.5 },
    });
    // Bands near both ends, at about x 15.5 and 29.6 on this arm. Their middle is pushed 1 towards
    // the hand, so they seem to curve around it.
    for (const share of [0.42, 0.8])
      paint_piece(
        layer,
        tube(`${length * share},-8,3 ${length * share + 1},0,3.4 ${length * share},7,3`, 6, false),
        {
          material: 'metal',
          colour: level === 1 ? '#b98a54' : '#e0b050',
          roundness: 1.6,
          outline: 0.7,
        },
      );
  });
