// The giant's arms of iron rings under heavy pauldrons. They are wider at the wrist than at the elbow.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { along } from '../shared/limbs.ts';
import {
  BLADE,
  between,
  EDGE,
  ENAMEL,
  forge,
  GOLD,
  IRON,
  joint,
  PLATE,
  ridge,
  shine,
  TRIM,
} from './metal.ts';

/**
 * Joints of one arm in upright coordinates, where y grows downwards. The lean is added in
 * golemani.ts, so it must not be worked into these points.
 */
interface Arm {
  shoulder: Point;
  elbow: Point;
  wrist: Point;
}
/**
 * This arm hangs: each joint lies lower than the one before.
 */
export const NEAR_ARM: Arm = { shoulder: [-38, -136], elbow: [-64, -108], wrist: [-72, -80] };
/**
 * The forearm is raised here, with the wrist at -128 above the elbow at -112.
 */
export const FAR_ARM: Arm = { shoulder: [46, -134], elbow: [66, -112], wrist: [88, -128] };

function rings(layer: Layer, shoulder: Point, elbow: Point, width: number) {
  // Inside the callback x runs along the arm from the shoulder and y runs across it, so the rings
  // need no angles of their own.
  along(layer, shoulder, elbow, (length) => {
    // Counts down from the elbow end, so that each ring overlaps the one below it. A length of 30
    // gives rings at 30, 24.6, 19.2, 13.8, 8.4 and 3: one sits exactly at the lower end, and the
    // uneven rest falls at the shoulder, under the pauldron.
    for (let x = length; x >= 0; x -= 5.4)
      paint_piece(
        layer,
        tube([
          [x - 1, -width / 2, 6],
          [x + 1, 0, 7],
          [x - 1, width / 2, 6],
        ]),
        { material: 'metal', colour: IRON, roundness: 3, outline: 0.8 },
      );
  });
}

/** A vambrace that is wider at the wrist than at the elbow, so that the weight sits in front. */
function vambrace(layer: Layer, elbow: Point, wrist: Point, width: number) {
  along(layer, elbow, wrist, (length) => {
    // Measures across the arm are shares of this half width, so one shape serves both arms. A
    // width of 30 gives 12.9 near the elbow and 18 at the wrist.
    const w = width / 2;
    forge(
      layer,
      outline([
        [-9, -w * 0.95, 1],
        [length * 0.2, -w * 0.86],
        [length * 0.92, -w * 1.2, 1],
        [length + 3, 0],
        [length * 0.92, w * 1.2, 1],
        [length * 0.2, w * 0.86],
        [-3, w * 0.6],
        [-5, 0],
      ]),
      {
        ...PLATE,
        roundness: 7,
        bulge: 0.8,
        relief_height: w * 0.36,
        relief_blur: 0.7,
        relief: (pen) => ridge(pen, w * 1.15, 0.5),
        // The golden band runs out to 1.5 w, past the plate's 1.2 w, so that it reaches both edges
        // without a gap.
        paint: (pen) => {
          stroke(
            pen,
            [
              [length * 0.86, -w * 1.5],
              [length * 0.96, 0],
              [length * 0.86, w * 1.5],
            ],
            5,
            GOLD,
            1,
            [1, 1],
          );
        },
      },
    );
    // Share changes only the width of the badge; its two tips stay where they are. With w at 15
    // the shares 1.24 and 0.8 reach 9.3 and 6 to each side, so the rim shows along the flanks and
    // runs out towards the tips.
    const badge = (share: number): [number, number, number][] => [
      [length * 0.04, 0, 1],
      [length * 0.3, -w * 0.5 * share, 1],
      [length * 0.7, -w * 0.5 * share, 1],
      [length * 0.8, 0, 1],
      [length * 0.7, w * 0.5 * share, 1],
      [length * 0.3, w * 0.5 * share, 1],
    ];
    // The rim goes down first and the enamel covers its middle.
    forge(layer, outline(badge(1.24)), { ...TRIM, roundness: 2 });
    forge(layer, outline(badge(0.8)), {
      ...PLATE,
      colour: ENAMEL,
      roundness: 3,
      outline: 0.8,
      relief_height: 2.4,
      relief: (pen) => ridge(pen, w * 0.5, 0.5),
    });
    // At 0.84 w the rivets sit between the badge, which ends at 0.62 w, and the edge of the plate.
    for (const y of [-0.84, 0.84]) rivet(layer, length * 0.5, y * w, 1.4, EDGE);
  });
}

/** Three lames under an enamelled cap with a horn. */
function pauldron(layer: Layer, x: number, y: number, size: number, turn: number) {
  draw_within(layer, place(x, y, turn, size), () => {
    // The lower and narrower lame is painted first, so that the wider one above overlaps it.
    for (const [dy, width] of [
      [20, 20],
      [12, 24],
    ]) {
      forge(
        layer,
        outline([
          [-width, dy - 12],
          [0, dy - 18],
          [width, dy - 12],
          [width * 1.02, dy + 2, 1],
          [0, dy + 9],
          [-width * 1.02, dy + 2, 1],
        ]),
        {
          ...PLATE,
          roundness: 5,
          paint: (pen) =>
            stroke(
              pen,
              [
                [-width * 1.1, dy + 0.6],
                [0, dy + 7.4],
                [width * 1.1, dy + 0.6],
              ],
              3,
              GOLD,
              1,
              [1, 1],
            ),
        },
      );
    }
    // The horn is painted before the cap, which hides its base and leaves only the point sticking
    // out.
    forge(layer, outline('-24,-12,1 -37,-30,1 -12,-22,1'), {
      ...PLATE,
      colour: BLADE,
      roundness: 5,
      exposure: 0.15,
    });
    forge(layer, outline('-31,5,1 -28,-10 -16,-22,1 3,-28,1 21,-19,1 29,-7 32,5,1 16,10 0,14,1 -16,10'), {
      ...PLATE,
      colour: ENAMEL,
      roundness: 9,
      outline: 1.3,
      relief_height: 7,
      relief_blur: 0.8,
      relief: (pen) => {
        // The two fills overlap in the lower right quarter, which therefore sinks deepest. The
        // raised strokes then run along the borders between the quarters.
        fill(pen, outline('2,-40,1 50,-40,1 50,30,1 0,30,1'), SUNK, 0.35);
        fill(pen, outline('-40,-7,1 0,-3,1 40,-7,1 40,30,1 -40,30,1'), SUNK, 0.3);
        stroke(pen, '-34,-8 0,-3.6 34,-8', 2.6, RAISED, 0.8, [1, 1]);
        stroke(pen, '2,-28 1,-8 0,14', 4, RAISED, 1, [0.4, 1]);
      },
      paint: (pen) => {
        stroke(pen, '-34,1 -16,6.6 0,9.4 16,6.6 34,1', 6, GOLD, 1, [1, 1]);
        // Follows the same path as the upright ridge in the relief, so the gold lies on the raised
        // line. Move both together.
        stroke(pen, '2,-28 1,-8 0,14', 3.6, GOLD, 1, [1, 1]);
      },
    });
    for (const [px, py] of [
      [-21, 3.6],
      [-10, 7],
      [11, 7],
      [22, 3.6],
    ])
      rivet(layer, px, py, 1.5, EDGE);
  });
}

export function near_upper_arm(layer: Layer) {
  rings(layer, NEAR_ARM.shoulder, between(NEAR_ARM.elbow, NEAR_ARM.shoulder, 0.2), 21);
  // The pauldron has its own position, not one taken from the shoulder. If the shoulder moves,
  // this must be moved by hand.
  pauldron(layer, -42, -138, 1, -0.4);
}

export function far_upper_arm(layer: Layer) {
  rings(layer, FAR_ARM.shoulder, between(FAR_ARM.elbow, FAR_ARM.shoulder, 0.2), 18);
  // Smaller and tilted the other way, as it sits on the far side.
  pauldron(layer, 50, -138, 0.76, 0.4);
}

export function near_forearm(layer: Layer) {
  // The order matters: the joint lies at the bottom, the vambrace begins a little past it, and the
  // light comes last so that it also falls on the metal.
  joint(layer, ...NEAR_ARM.elbow, 12);
  vambrace(layer, between(NEAR_ARM.elbow, NEAR_ARM.wrist, 0.25), NEAR_ARM.wrist, 30);
  shine(layer, ...NEAR_ARM.elbow, 17, 0.35);
}

export function far_forearm(layer: Layer) {
  joint(layer, ...FAR_ARM.elbow, 10);
  vambrace(layer, between(FAR_ARM.elbow, FAR_ARM.wrist, 0.3), FAR_ARM.wrist, 23);
  shine(layer, ...FAR_ARM.elbow, 15, 0.35);
}
