// Where the warrior's joints are as he is painted: larger than he appears on the field.
import { type Matrix, type Point, place } from '../../tools/shapes.ts';

/** Joints, in units of the drawing. */
export const J = {
  near_shoulder: [-22, -134],
  near_elbow: [-51, -108],
  near_wrist: [-50, -74],
  far_shoulder: [36, -132],
  far_elbow: [63, -110],
  far_wrist: [84, -135],
  near_hip: [-12, -76],
  near_knee: [-26, -44],
  near_ankle: [-41, -18],
  far_hip: [20, -76],
  far_knee: [42, -50],
  far_ankle: [44, -22],
} satisfies Record<string, Point>;

/** The space of the iron on his near shoulder. */
export const NEAR_SHOULDER: Matrix = place(-25, -140, 0.24, 0.92);
