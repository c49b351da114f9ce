// The swordsman's arms, in mail and plate.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, read_points, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, stroke } from '../../tools/strokes.ts';
import { fist } from '../shared/hands.ts';
import { along } from '../shared/limbs.ts';
import { BLUE, CRIMSON, GOLD, mail, PLATE, TRIM } from './colours.ts';
import { behind_shield } from './shield.ts';

/**
 * Paints both arms, the shoulder plate and the near hand, and fixes the points where the near arm
 * bends. The rig takes its pivots from these points and the drawings stretch between them, so one
 * change moves both. The near arm is painted along each bone, with x running from the upper joint
 * to the lower. The far arm is painted in figure coordinates and passed through `behind_shield`.
 * The flash on the blade is also placed from the hand and the lean given here.
 */
export const SHOULDER: Point = [-4, -139];
/**
 * The upper arm is about 41.4 long: 41 across and 6 down from the shoulder.
 */
export const ELBOW: Point = [-45, -133];
/**
 * The hand is straight above the elbow, so the forearm has a length of 32.
 */
export const HAND: Point = [-45, -165];
/**
 * Fifty degrees to the left of upright, in radians. A point 100 up the blade lies about 77 to the
 * left of the hand and 64 above it.
 */
export const SWORD_LEAN = (-50 * Math.PI) / 180;

/**
 * The tube starts 4 before the shoulder and ends 2 past the elbow, so that the sleeve still
 * overlaps its neighbours when the arm bends.
 */
export function near_upper_arm(layer: Layer) {
  along(layer, SHOULDER, ELBOW, (length) =>
    paint_piece(
      layer,
      tube(`-4,0,21 ${length * 0.5},0,20 ${length + 2},0,16`),
      mail(length / 2, 0, 32, 4.2, 1.5),
    ),
  );
}

/** A bowl with rays, over two lames down the arm with golden hems. The better bowl is gilded. */
export function shoulder_plate(layer: Layer, gilded = false) {
  const bowl = gilded ? { ...PLATE, colour: '#e0b050' } : PLATE;
  const rim = gilded ? '#f4f6ff' : GOLD;
  draw_within(layer, place(-9, -138, 0.05, 0.83), () => {
    // Style shared by both lames. The second one replaces `paint`, because its golden hem follows
    // another edge.
    const lame = {
      ...PLATE,
      roundness: 4,
      outline: 1,
      paint: (pen: Pen) => stroke(pen, '-25,-14 -23,0 -19,13', 1.8, GOLD, 1, [1, 1]),
    };
    paint_piece(layer, outline('-23,-11,1 -12,-12 -9,10 -17,12,1 -22.4,2'), lame);
    paint_piece(layer, outline('-18.6,-13,1 -8,-14 -5,12 -13,14,1 -18,3'), {
      ...lame,
      paint: (pen) => stroke(pen, '-20,-16 -18.6,1 -14,16', 1.8, GOLD, 1, [1, 1]),
    });
    // Painted after the lames, from the lowest upwards, so that each plate overlaps the one below
    // it on the arm.
    paint_piece(layer, outline('-14,-12 -5,-17 6,-15 15,-8 17,2 11,11 0,14.6 -9,13 -14,3'), {
      ...bowl,
      roundness: 10,
      bulge: 0.85,
      relief_height: 2.8,
      relief: (pen) => {
        // Every ray runs from the middle to a point on the rim, by way of 0.55 of that point: for
        // 14,10 it passes 7.7,5.5.
        for (const [x, y] of read_points<Point>('-15,-3 -10,14 3,16 14,10 19,-2 6,-17 -7,-17'))
          stroke(pen, `1,-1 ${x * 0.55},${y * 0.55} ${x},${y}`, 2.2, RAISED, 0.9, [0.2, 1]);
      },
      paint: (pen) => stroke(pen, '-13,-13 -13.4,3 -8.4,11.8 0,13 10.4,9.6 16,2 15,-8', 3.4, rim, 1, [1, 1]),
    });
    // The boss covers the spot at 1,-1 where all the rays meet.
    paint_piece(layer, ellipse(1, -1.6, 4.6), { ...TRIM, roundness: 4 });
    paint_piece(layer, ellipse(1, -1.6, 2.2), {
      material: 'metal',
      colour: gilded ? BLUE : CRIMSON,
      roundness: 2,
      outline: 0.5,
    });
  });
}

export function near_forearm(layer: Layer) {
  along(layer, ELBOW, HAND, (length) => {
    paint_piece(
      layer,
      tube(`-2,0,17 ${length * 0.4},0,16 ${length},0,11`),
      mail(length / 2, 0, 26, 3.8, 1.5),
    );
    // The plate begins at 0.28 of the length, about 9 from the elbow, and leaves mail in view
    // above it.
    paint_piece(
      layer,
      outline(
        `${length * 0.28},-9.4,1 ${length * 0.7},-8 ${length},-7.6,1 ${length + 1.4},0 ${length},7.4,1 ${length * 0.7},7.4 ${length * 0.28},9,1 ${length * 0.24},0`,
      ),
      {
        ...PLATE,
        roundness: 6,
        relief_height: 2.6,
        relief: (pen) =>
          stroke(pen, `${length * 0.2},-1 ${length * 0.6},-1 ${length + 4},-1`, 2.8, RAISED, 1, [1, 1]),
        paint: (pen) => {
          stroke(pen, `${length * 0.34},-12 ${length * 0.3},0 ${length * 0.34},12`, 2.4, GOLD, 1, [1, 1]);
        },
      },
    );
  });
  // A cup over the elbow, with a fan at its side.
  draw_within(layer, place(...ELBOW, -0.3, 0.88), () => {
    // The cup is set on the elbow point with a turn of its own, outside `along`, and comes last to
    // hide the upper end of the forearm.
    paint_piece(layer, outline('-12,-2 -8,-10 2,-11 9,-6 10,3 4,10 -6,10 -12,6'), {
      ...PLATE,
      roundness: 8,
      relief_height: 3,
      relief: (pen) => {
        stroke(pen, '9,-10 -1,0 -12,8', 2.4, RAISED, 1, [0.5, 0.5]);
      },
      paint: (pen) => stroke(pen, '8.4,-8 9.4,3 3.4,9 -6,9.2 -12,5', 3, GOLD, 1, [1, 1]),
    });
    rivet(layer, -1, 0, 2);
  });
}

/**
 * Moves the origin into the hand and turns it with the sword, so that negative y runs up the
 * blade.
 */
export const on_sword = (layer: Layer, draw: () => void) =>
  draw_within(layer, place(...HAND, SWORD_LEAN), draw);

export const near_hand = (layer: Layer) =>
  on_sword(layer, () => draw_within(layer, place(0, 2, 0, 0.92), () => fist(layer, { colour: '#95603a' })));

export const far_upper_arm = (layer: Layer) =>
  behind_shield(layer, () =>
    paint_piece(layer, tube('30,-138,17 38,-127,16 42,-114,13'), mail(38, -126, 24, 3.8, 0.6)),
  );
/**
 * Starts at y = -116, a little above the lower end of the upper arm at -114, so the two overlap at
 * the elbow. It hangs on the shield joint, the upper arm on its own.
 */
export const far_forearm = (layer: Layer) =>
  behind_shield(layer, () =>
    paint_piece(layer, tube('38,-116,12 42,-106,11 43,-100,10'), mail(40, -108, 24, 3.8, 0.6)),
  );
