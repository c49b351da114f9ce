// The antler bow, its string, and the arrow.

import { css, lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { move_point, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { at_each, thorn } from '../shared/details.ts';
import { fingers } from '../shared/hands.ts';
import { ANTLER, AUTUMN, DARK, DARK_GLOVE, GOLD, hide, LEAF, leaf } from './colours.ts';

/** Where the far hand holds the bow, how far the bow leans, and where the near hand holds the string. */
export const GRIP: Point = [80, -136];

/**
 * In radians. The bow, the strings and the far hand are built on it, so the angle is to be changed
 * here alone.
 */
export const TILT = 0.2;
/**
 * Like GRIP, this is a point in the hunter's own coordinates, not in those of the bow.
 */
export const NOCK: Point = [4, -149];
/**
 * Carries a point of the upright bow, with its grip at the origin, to the place where he holds it.
 * Whatever is written in the bow's coordinates has to pass through it.
 */
export const BOW = place(...GRIP, TILT, 0.855);
/**
 * The ends of the string, in the bow's coordinates. They lie on the antler close to its tips and
 * mirror each other, as the two halves of the bow do. A new curve for the antler needs new ends.
 */
export const UPPER_END: Point = [-19, -86];
export const LOWER_END: Point = [-19, 86];

/** Levels 0 to 2: antler, dark antler with gold, and white antler from the oldest stag. */
const HORNS = [
  { horn: ANTLER, root: '#6e4424', tip: '#fff4d8', ring: GOLD },
  { horn: '#a8703c', root: '#4a2414', tip: '#ffd070', ring: '#ffd060' },
  { horn: '#eef2e2', root: '#8aa878', tip: '#ffffff', ring: '#ffd060' },
] as const;

/** The grip, with the fingers of the far hand. The rest of that hand lies behind it. */
export const grip = (layer: Layer) =>
  draw_within(layer, BOW, () => {
    // The leather runs from y -11 to 11 and so spans the join of the two halves of the bow, which
    // start at -2 and 2. The fingers come after it and close over it.
    paint_piece(layer, tube('0,-11,8 0,11,8', 6, false), {
      ...hide,
      colour: DARK,
      roundness: 4,
      outline: 0.9,
    });
    draw_within(layer, place(0, 0, 0, 0.8), () => fingers(layer, { colour: DARK_GLOVE }));
  });

export function bow(layer: Layer, level: 0 | 1 | 2) {
  const { horn, root, tip, ring } = HORNS[level];
  draw_within(layer, BOW, () => {
    // One half is drawn with its tip upwards, and the matrix multiplies y by side, so the second
    // pass gives the lower half as a mirror image. A change to the shapes below therefore shows at
    // both ends.
    for (const side of [1, -1])
      draw_within(layer, [1, 0, 0, side, 0, 0], () => {
        const antler = {
          material: 'bone',
          outline: 1.1,
          outline_colour: '#3c2418',
        } satisfies Partial<PieceStyle>;
        // The two side points go first, so that the main beam covers their roots.
        thorn(layer, '-8,-56 6,-64 14,-78', 7, horn, antler);
        thorn(layer, '-17,-74 -7,-84 -5,-97', 6, horn, antler);
        paint_piece(layer, tube('0,-2,8.4 2,-22,8 -4,-46,7.4 -15,-68,6 -20,-84,4.6 -27,-97,2'), {
          ...antler,
          colour: horn,
          roundness: 4,
          relief_height: 1.6,
          relief_blur: 0.2,
          relief: (pen) => {
            stroke(pen, '1,-10 2,-26 -4,-48 -15,-69', 1.5, SUNK, 0.9, [1, 0]);
            stroke(pen, '-2,-14 -1,-30 -7,-50', 1.2, SUNK, 0.7);
          },
          paint: (pen) => {
            // The darker colour is centred on the grip and the pale one close to the tip, so the
            // horn brightens outwards along the beam.
            spot(pen, 0, 0, 12, 44, root, 0.9);
            spot(pen, -24, -94, 10, 14, tip, 0.8);
          },
        });
        // The third number turns a ring to stand across the beam at that place. The rings and
        // leaves come last, as they are wrapped around the finished antler.
        at_each(layer, '1.6,-20,0 -8,-55,-0.45 -18.6,-80,-0.3', () =>
          paint_piece(layer, tube('-4.6,0,4.4 4.6,0,4.4', 6, false), {
            material: 'metal',
            colour: ring,
            roundness: 2,
            outline: 0.8,
          }),
        );
        at_each(layer, '5,-30,0.9,1 -2,-38,-1,0.8 -9,-64,1,0.85', () =>
          leaf(layer, lighter(LEAF, 0.15, '#b8e050')),
        );
      });
  });
}

/**
 * Takes an end of the string and returns the function that draws that half. The end is moved
 * through BOW first, while NOCK is already in the hunter's coordinates. Both halves finish at
 * NOCK, so they meet where the hand pulls.
 */
const half_string = (end: Point) => (layer: Layer) =>
  draw_on(layer, (pen) => {
    // The wider dark line has to be first: its edges stay visible on both sides of the pale one as
    // an outline.
    stroke(pen, [move_point(BOW, end), NOCK], 2.1, '#4a3a2c', 0.9, [1, 1]);
    stroke(pen, [move_point(BOW, end), NOCK], 1.2, '#fff6dc', 1, [1, 1]);
  });

export const upper_string = half_string(UPPER_END);
export const lower_string = half_string(LOWER_END);

/** The angle of the drawn arrow, in radians. */
export const ARROW_LEAN = Math.atan2(GRIP[1] - 1 - NOCK[1], GRIP[0] - NOCK[0]);

/**
 * The given point is the rear end of the arrow, and turn is in radians. With ARROW_LEAN, which
 * comes from 12 down over 76 across, or about 0.157, the arrow points from the string to just
 * above the grip. That distance is about 77, so the tip at 79.6 reaches a little past the bow.
 */
export function arrow(layer: Layer, [x, y]: Point, turn: number) {
  draw_within(layer, place(x, y, turn), () => {
    paint_piece(layer, tube('0,0,2.2 67,0,2.2', 6, false), {
      material: 'wood',
      colour: '#a87844',
      roundness: 1.2,
      outline: 0.8,
    });
    // The head begins at 61, before the shaft ends at 67, and hides the end of the wood.
    thorn(layer, '61,0 69,0 79.6,0', 7, '#c8d4e0', { edge_softness: 0.1 });
    // The two feathers mirror each other across the shaft: the pale one lies above it, the autumn
    // one below.
    for (const side of [-1, 1])
      paint_piece(
        layer,
        outline([
          [2, 0, 1],
          [0, 2.6 * side, 1],
          [14, 2.6 * side],
          [20, 0, 1],
        ]),
        {
          material: 'cloth',
          colour: side < 0 ? '#f4ecd0' : AUTUMN,
          roundness: 2,
          outline: 0.7,
        },
      );
  });
}

/** The green gleam that a flying arrow leaves in the air. */
export const trail = (layer: Layer, [x, y]: Point) =>
  draw_on(layer, (pen) => {
    // The gradient spans exactly the 100 units of the strip below, from nothing at x - 70 to its
    // brightest at x + 30. As the arrow starts at x, the bright end lies along its rear part. A
    // new length has to be set in both places.
    const fade = pen.createLinearGradient(x - 70, y, x + 30, y);
    fade.addColorStop(0, css(LEAF, 0));
    fade.addColorStop(1, css('#e8ffb0', 0.8));
    pen.fillStyle = fade;
    pen.fillRect(x - 70, y - 1.4, 100, 2.8);
  });
