// Where the orc's joints are as he is painted: larger than he appears on the field.
import type { Point } from '../../tools/shapes.ts';

export const J = {
  near_shoulder: [-6, -138],
  near_elbow: [-39, -134],
  near_wrist: [-43, -166],
  far_shoulder: [36, -134],
  far_elbow: [61, -110],
  far_wrist: [90, -117],
  near_hip: [-5, -88],
  near_knee: [-21, -53],
  near_ankle: [-41, -20],
  far_hip: [14, -88],
  far_knee: [39, -58],
  far_ankle: [42, -23],
} satisfies Record<string, Point>;
