// Arms with tattooed thorns, cuffs and fists.

import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type Point, place } from '../../tools/shapes.ts';
import { fill, SUNK, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { fist, forearm, on_limb, piece, rows, upper_arm } from '../shared/greenskin.ts';
import { AXE_SIZE, axe, type Level } from './axe.ts';
import { J } from './body.ts';
import { HIDE, LEATHER } from './colours.ts';

/**
 * Turns the joints of an arm into functions that paint its upper arm, its forearm with cuff and
 * fist, and the axe it holds. Each function takes an arm first and returns one that waits for a
 * layer, so the same code serves both sides. Fist and axe share one grip point and one lean and
 * therefore stay together, although they are separate pictures.
 */
interface Arm {
  shoulder: Point;
  elbow: Point;
  wrist: Point;
  /** Lean of the axe in radians. */
  lean: number;
  /**
   * Scales upper arm, forearm and fist, but not the axe, which keeps its own size in either hand.
   */
  girth: number;
}

export const NEAR_ARM: Arm = {
  shoulder: J.near_shoulder,
  elbow: J.near_elbow,
  wrist: J.near_wrist,
  lean: -1,
  girth: 1,
};

export const FAR_ARM: Arm = {
  shoulder: J.far_shoulder,
  elbow: J.far_elbow,
  wrist: J.far_wrist,
  lean: 0.62,
  girth: 0.8,
};

/** The middle of the fist: a little beyond the wrist. */
export const grip_of = ({ elbow: [ex, ey], wrist: [x, y] }: Arm): Point => [
  x + (x - ex) * 0.2,
  y + (y - ey) * 0.2,
];

export const upper_arm_of =
  ({ shoulder, elbow, girth }: Arm) =>
  (layer: Layer) =>
    on_limb(
      layer,
      shoulder,
      elbow,
      girth,
      () =>
        // A tattoo of thorns.
        upper_arm(layer, HIDE, {
          glaze: (pen) => {
            stroke(pen, '-13,-1 -4,5 5,5 14,-2', 3, '#231a30', 0.8, [0.7, 0.7]);
            // Each row gives x, y and length of a thorn hanging from the band: '-9,2,9' becomes a
            // triangle with its base from x -11 to -7 at y 2 and its tip at -8.4,11.
            for (const [x, y, far] of rows('-9,2,9 -3,5,12 4,5,12 10,2,9'))
              fill(
                pen,
                [
                  [x - 2, y],
                  [x + 2, y],
                  [x + 0.6, y + far],
                ],
                '#231a30',
                0.8,
              );
            stroke(pen, '-11,-8 -3,-2 5,-2 12,-9', 1.8, '#231a30', 0.75, [0.4, 0.4]);
          },
        }),
      true,
    );

/**
 * For the near arm the grip lies a fifth of the forearm beyond the wrist: from elbow -39,-134 and
 * wrist -43,-166 it comes to -43.8,-172.4.
 */
export const held_axe = (arm: Arm, level: Level) => (layer: Layer) =>
  draw_within(layer, place(...grip_of(arm), arm.lean, AXE_SIZE), () => axe(layer, level));

export const forearm_of = (arm: Arm, open_at: readonly [number, number, number]) => (layer: Layer) => {
  on_limb(
    layer,
    arm.elbow,
    arm.wrist,
    arm.girth * 0.96,
    () => {
      forearm(layer, HIDE, { open_at: [open_at] });
      piece(layer, '-9,16 0,18 10,16 8,38 0,40 -7.4,38', {
        material: 'leather',
        colour: LEATHER,
        roundness: 7,
        lip: WORN_LEATHER,
        relief_height: 2,
        relief: (pen) => {
          // The grooves run between the rivets, which sit at y 20, 28 and 35.
          for (const y of [23, 31]) stroke(pen, `-10,${y} 0,${y + 2} 10,${y}`, 1.4, SUNK, 0.9, [1, 1]);
        },
      });
      for (const y of [20, 28, 35]) rivet(layer, 1, y, 1.4, '#c6d0de');
    },
    true,
  );
  // Painted last, over the end of the forearm, and outside the limb's own coordinates because the
  // grip is given in those of the whole orc.
  draw_within(layer, place(...grip_of(arm), arm.lean, arm.girth * 0.84), () => fist(layer, HIDE));
};
