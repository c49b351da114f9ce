// The bodies of the heroes: measures, and the outlines of their parts, each part in a space of its own.
import type { Point } from '../../../tools/shapes.ts';

export interface Build {
  sex: 'man' | 'woman';
  /** In the space of the chest, whose origin is the waist. */
  chest: string;
  shoulders: { near: Point; far: Point };
  neck: Point;
  neck_width: number;
  /** In the space of the hips, whose origin is the waist too. */
  hips: string;
  legs: { near: Point; far: Point };
  /** In the spaces of the bones. The outer side of a near limb is on the left. */
  upper_arm: string;
  fore_arm: string;
  thigh: string;
  shin: string;
  /** One unit of the head, in units of the body. */
  head: number;
  hand: number;
}

/** Length of each bone in its own space. */
export const BONES = { upper_arm: 27, fore_arm: 24, thigh: 38, shin: 38 };

export const BUILDS = {
  man: {
    sex: 'man',
    chest:
      '-12.4,3 -13.4,-6 -17,-17 -20.4,-27 -20,-33 -13,-38 -6,-42 8,-42 13.4,-38 17.6,-33 18.6,-27 16,-16 12.6,-6 12.4,3',
    shoulders: { near: [-18, -31], far: [15.6, -31] },
    neck: [2, -40],
    neck_width: 13.5,
    hips: '-12.4,-3 -13.6,5 -14.6,14 -13,23 -2,27 0,27 12,23 14,14 13.4,5 12.6,-3',
    legs: { near: [-7, 13], far: [7, 13] },
    upper_arm: '-6.6,-6 -8.4,3 -7.4,12 -6,20 -5.2,29 5,29 5.6,20 7,11 7,2 4,-7',
    fore_arm: '-5,-4 -6.6,4 -6,11 -4,20 -3.6,26 3.6,26 4,20 5.8,10 6.2,3 5,-4',
    thigh: '-5.6,-9 -8,0 -9.6,12 -8.8,26 -7.2,34 -6,40 6,40 7.2,34 8.6,24 9.6,12 9,0 7,-9',
    shin: '-5,-4 -7,3 -8.4,12 -7.2,22 -4.8,33 -4.6,41 4.4,41 4.6,32 6.6,20 7.8,11 7,3 5,-4',
    head: 0.335,
    hand: 0.95,
  },
  /** For bare, muscular bodies. */
  brute: {
    sex: 'man',
    chest:
      '-13,3 -14.4,-6 -19,-17 -23,-27 -22.6,-34 -14.6,-39.4 -7,-44 9,-44 15,-39.4 20.6,-34 21.6,-27 18.4,-16 13.6,-6 13.2,3',
    shoulders: { near: [-21, -31.6], far: [19, -31.6] },
    neck: [2, -41],
    neck_width: 16,
    hips: '-13,-3 -14,5 -15,14 -13.4,23 -2,27 0,27 12.4,23 14.4,14 14,5 13.2,-3',
    legs: { near: [-7.4, 13], far: [7.4, 13] },
    upper_arm: '-8,-7 -10.6,2 -9.6,11 -7.4,20 -6,29 5.8,29 6.8,20 8.8,11 8.6,2 5,-8',
    fore_arm: '-6,-4 -8,4 -7.4,11 -4.8,20 -4.2,26 4.2,26 4.8,20 7,10 7.6,3 6,-4',
    thigh: '-6,-9 -8.6,0 -10.6,12 -9.8,26 -8,34 -6.6,40 6.6,40 8,34 9.6,24 10.6,12 10,0 8,-9',
    shin: '-5.6,-4 -7.8,3 -9.4,12 -8,22 -5.4,33 -5,41 4.8,41 5.2,32 7.4,20 8.8,11 7.8,3 5.6,-4',
    head: 0.335,
    hand: 1.05,
  },
  woman: {
    sex: 'woman',
    chest:
      '-9,3 -9.2,-4 -11.6,-12 -14.4,-20 -14.6,-27 -13.4,-32.4 -7,-35.6 -3,-40 7,-40 10.4,-35.6 13.6,-32.4 14.6,-27 15,-19.6 12,-11 9.4,-4 9.4,3',
    shoulders: { near: [-12.6, -30], far: [12.6, -30] },
    neck: [2, -37],
    neck_width: 9,
    hips: '-9,-3 -11.6,4 -14,13 -13.4,22 -2,26 0,26 12,22 13.4,13 11.4,4 9.4,-3',
    legs: { near: [-6.6, 12], far: [6.4, 12] },
    upper_arm: '-4.6,-5 -5.8,3 -5.2,12 -4.4,20 -4,29 4,29 4.4,20 5,11 5,2 3,-6',
    fore_arm: '-4,-4 -4.8,4 -4.4,10 -3,20 -2.7,26 2.7,26 3,20 4.2,10 4.6,3 4,-4',
    thigh: '-5.6,-9 -7.8,0 -9,12 -8,26 -6.2,34 -5,40 5,40 6.2,34 7.8,24 9,12 8.6,0 7,-9',
    shin: '-4.2,-4 -5.8,3 -7,12 -6,22 -3.8,33 -3.7,41 3.6,41 3.7,32 5.6,20 6.6,11 5.8,3 4.2,-4',
    head: 0.315,
    hand: 0.76,
  },
} satisfies Record<string, Build>;

export type BuildName = keyof typeof BUILDS;
