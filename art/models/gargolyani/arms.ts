// The gargoyle's arms, which reach to the ground, and its hands with four claws.

import { type Colour, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { along } from '../shared/limbs.ts';
import { BRONZE, between, bone, carve, claw, DARK, GLOW, STONE } from './stone.ts';

/** An open hand with four claws around the origin. The fingers point along x. */
function talons(layer: Layer, colour: Colour) {
  // The thumb comes first, so that the palm painted after it covers its root.
  carve(layer, tube('-2,5,8 6,12,7 12,12,5', 8), { colour, roundness: 3.4, outline: 0.9 });
  // The claw starts at x 10, two units inside the thumb's end, so no gap opens between them.
  claw(layer, '10,12.4,5 17,12,4 22,7,0.8');
  carve(layer, outline('-9,-8 2,-10 9,-6 10,4 3,9 -8,8'), { colour, roundness: 7, outline: 1 });
  // Each pair is the root of a finger and how far it veers from there. The upper finger starts at
  // y -7.5, rises to -14.5 and ends at -12.1, while the lowest bends slightly down, so the hand
  // spreads like a fan.
  for (const [y, lift] of [
    [-7.5, -7],
    [-2.6, -3],
    [2.6, 1.6],
  ]) {
    carve(
      layer,
      tube(
        [
          [4, y, 8],
          [14, y + lift, 7.4],
          [22, y + lift * 0.8 + 1, 5.6],
        ],
        8,
      ),
      { colour, roundness: 3.6, outline: 0.9 },
    );
    // The claw begins two units before the finger ends and has the same width there, 5.6. Its tip
    // drops by about 9, so the claws hook downwards: that of the upper finger ends near y 0.
    claw(layer, [
      [20, y + lift * 0.8 + 0.6, 5.6],
      [29, y + lift * 0.6 + 2, 4.4],
      [35, y + lift * 0.2 + 9, 0.8],
    ]);
  }
}

/**
 * The three points are in body coordinates. Upper arm and forearm both read the same elbow, which
 * keeps them joined. The turn of the hand is separate and does not follow when the wrist is moved.
 */
interface Arm {
  shoulder: Point;
  elbow: Point;
  wrist: Point;
  hand_turn: number;
}
/**
 * The near arm hangs down, with its wrist at y -18, close to the ground.
 */
export const NEAR_ARM: Arm = { shoulder: [8, -98], elbow: [22, -54], wrist: [54, -18], hand_turn: 0.42 };
/**
 * The far arm is raised: its wrist lies higher than its elbow. Its forearm is about 29 units long
 * against 48 on the near side, so anything measured in shares of the length shrinks with it.
 */
export const FAR_ARM: Arm = { shoulder: [40, -98], elbow: [66, -70], wrist: [92, -82], hand_turn: -0.25 };

/**
 * The talons are drawn around the origin, so the wrist becomes the root of the palm.
 */
export const hand = (layer: Layer, { wrist, hand_turn }: Arm) =>
  draw_within(layer, place(...wrist, hand_turn, 0.95), () => talons(layer, STONE));

/**
 * Lays a stone bone from elbow to wrist, with a list of positions and widths for either side. The
 * lists begin at -0.16, before the elbow, so that the forearm overlaps the upper arm and the joint
 * stays closed when it bends. The spur comes last and hangs on the elbow point by fixed offsets,
 * not by the direction of the arm.
 */
export function forearm(layer: Layer, { elbow, wrist }: Arm) {
  const colour = STONE;
  // Positions are shares of the way from elbow to wrist, so the relief fits the near and the far
  // arm without numbers of its own.
  const at = (t: number): Point => between(elbow, wrist, t);
  carve(
    layer,
    bone(
      elbow,
      wrist,
      [
        [-0.16, 7],
        [0.08, 12],
        [0.3, 13.5],
        [0.62, 9],
        [1, 7],
      ],
      [
        [-0.16, 7],
        [0.1, 9],
        [0.36, 10.5],
        [0.66, 7.5],
        [1, 6.5],
      ],
    ),
    {
      colour,
      roundness: 10,
      chips: 2,
      relief_height: 6,
      relief: (pen) => {
        stroke(pen, [at(0), at(0.4), at(0.9)], 3.4, SUNK, 0.6);
        // The raised spot is shifted right and up from the middle line, to lie beside the groove
        // and not on it.
        const [a, b] = at(0.3);
        spot(pen, a + 5, b - 4, 9, 9, RAISED, 0.6);
      },
    },
  );
  // The elbow ends in a spur.
  carve(
    layer,
    outline([
      [elbow[0] - 5, elbow[1] - 7],
      [elbow[0] - 21, elbow[1] + 1, 1],
      [elbow[0] - 7, elbow[1] + 9],
      [elbow[0] + 4, elbow[1] + 4],
    ]),
    { colour: DARK, roundness: 5, outline: 1 },
  );
}

/**
 * Paints two pieces over each other: the arm itself, then the shoulder muscle, which reaches from
 * well above the shoulder to about two thirds of the arm. The muscle must come second, because its
 * edge and shadow fall on the arm.
 */
export function upper_arm(layer: Layer, { shoulder, elbow }: Arm) {
  const colour = STONE;
  // A point along the arm, pushed sideways by off. With off 7 it moves 7 to the right and 2.1 up;
  // a negative off goes left and down. The push keeps this direction whatever the slope of the
  // arm.
  const up = (t: number, off = 0): Point => {
    const [x, y] = between(shoulder, elbow, t);
    return [x + off, y - off * 0.3];
  };
  // The widths run on to 1.12, past the elbow, to meet the forearm, which begins before it.
  carve(
    layer,
    bone(
      shoulder,
      elbow,
      [
        [0, 12],
        [0.3, 14],
        [0.6, 14.5],
        [0.85, 10],
        [1.12, 7],
      ],
      [
        [0, 12],
        [0.35, 14],
        [0.65, 12],
        [0.9, 10],
        [1.12, 8],
      ],
    ),
    {
      colour,
      roundness: 12,
      chips: 2,
      relief_height: 7,
      relief_blur: 0.6,
      relief: (pen) => {
        stroke(pen, [up(0.4, 0), up(0.7, -1), up(1, 1)], 3.6, SUNK, 0.7);
        spot(pen, ...up(0.62, 7), 7, 11, RAISED, 0.7);
      },
    },
  );
  // The shoulder muscle lies over the arm like a shield.
  carve(
    layer,
    bone(
      shoulder,
      elbow,
      [
        [-0.42, 6],
        [-0.2, 17],
        [0.12, 20],
        [0.4, 14],
        [0.68, 2],
      ],
      [
        [-0.42, 6],
        [-0.2, 16],
        [0.12, 18],
        [0.4, 12],
        [0.68, 1],
      ],
    ),
    {
      colour: lighter(colour, 0.12),
      exposure: 0.16,
      roundness: 16,
      bulge: 1.1,
      chips: 3,
      relief_height: 5,
      relief_blur: 0.6,
      shadow: 0.55,
      // Shares below 0 lie above the shoulder point, where the muscle begins; the groove starts
      // there and fades out near its lower end.
      relief: (pen) => {
        stroke(pen, [up(-0.3, 6), up(0.1, 5), up(0.55, 1)], 4, SUNK, 0.45);
        spot(pen, ...up(0, -5), 9, 14, RAISED, 0.5);
      },
      green: [[shoulder[0] - 5, shoulder[1] - 13, 14, 7]],
    },
  );
}

/** A shackle, with what is left of the chain. */
export function shackle(layer: Layer, x: number, y: number, turn: number) {
  // The links are painted before the ring, so the top one, which reaches up to about y 9.4, tucks
  // in behind the ring's edge at 10.
  draw_within(layer, place(x, y, turn), () => {
    // The third number turns the link. Its hole gets the same centre and turn, so the rim stays
    // even; the middle link lies nearly crosswise, as links in a chain do.
    for (const [dx, dy, a] of [
      [-1, 14, 0.2],
      [-3, 20, 1.2],
      [-2, 27, 0.1],
    ])
      paint_piece(layer, ellipse(dx, dy, 3, 4.6, a), {
        material: 'metal',
        colour: '#8a5a34',
        roundness: 1.4,
        outline: 0.8,
        holes: [ellipse(dx, dy, 1.2, 2.4, a)],
      });
    paint_piece(layer, outline('-6,-10,1 5,-10,1 6.4,0 5,10,1 -6,10,1 -4.6,0'), {
      material: 'metal',
      colour: BRONZE,
      roundness: 4,
      outline: 1.1,
      lip: { width: 0.8, opacity: 0.5 },
      relief_height: 2,
      // Both grooves bow by 1.4 in the middle, exactly like the sides of the ring, so they run
      // parallel to its edges.
      relief: (pen) => {
        stroke(pen, '-3.4,-10 -2,0 -3.4,10', 1.4, SUNK, 1, [1, 1]);
        stroke(pen, '2.4,-10 3.8,0 2.4,10', 1.4, SUNK, 1, [1, 1]);
      },
    });
  });
}

/** A bronze bracer with thorns that stick out behind it. The better one glows. */
export function bracer(layer: Layer, { elbow, wrist }: Arm, level: 1 | 2) {
  // In here x runs from the elbow towards the wrist and y across the arm. Lengths are given as
  // shares, so one bracer fits both arms, but the widths are fixed.
  along(layer, elbow, wrist, (length) => {
    // Side 1 or -1 picks the edge of the arm. The two thorns on one side stand between the three
    // on the other. A tip lies 9 units back from its x, so the thorns lean towards the elbow; at
    // level 2 they reach out to 25 instead of 20.
    for (const [x, side] of [
      [0.2, 1],
      [0.42, 1],
      [0.64, 1],
      [0.3, -1],
      [0.54, -1],
    ])
      paint_piece(
        layer,
        outline([
          [length * x - 5, side * 7, 1],
          [length * x - 9, side * (level === 2 ? 25 : 20), 1],
          [length * x + 5, side * 7, 1],
        ]),
        { material: 'metal', colour: level === 2 ? GLOW : '#c6d0de', roundness: 2.4, outline: 1 },
      );
    // The band goes over the thorns and hides their roots, which start at 7 while the band is 9 to
    // 12 wide on each side.
    paint_piece(
      layer,
      outline([
        [length * 0.1, -11, 1],
        [length * 0.8, -9, 1],
        [length * 0.86, 0],
        [length * 0.8, 9, 1],
        [length * 0.1, 12, 1],
        [length * 0.04, 0],
      ]),
      {
        material: 'metal',
        colour: level === 2 ? '#e0b050' : BRONZE,
        roundness: 8,
        outline: 1.1,
        lip: { width: 0.9, opacity: 0.6 },
        relief_height: 2.4,
        relief: (pen) =>
          stroke(
            pen,
            [
              [length * 0.1, 0],
              [length * 0.8, 0],
            ],
            3,
            RAISED,
            1,
            [1, 1],
          ),
        // This runs for both levels but paints nothing at level 1. The glowing line is shorter and
        // thinner than the raised ridge below it, so a rim of metal stays visible around it.
        glaze: (pen) => {
          if (level === 2)
            stroke(
              pen,
              [
                [length * 0.2, 0],
                [length * 0.7, 0],
              ],
              2.4,
              GLOW,
              1,
              [1, 1],
            );
        },
      },
    );
  });
}
