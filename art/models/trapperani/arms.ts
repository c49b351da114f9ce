// Long thin arms, a rag around one wrist.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Point, place, tube } from '../../tools/shapes.ts';
import { fist } from '../shared/greenskin.ts';
import { HIDE, thin } from './poacher.ts';

/** Joints, in units of the drawing. */
export const J = {
  near_shoulder: [-9, -87],
  near_elbow: [-36, -74],
  near_wrist: [-45, -99],
  far_shoulder: [24, -86],
  far_elbow: [46, -70],
  far_wrist: [68, -78],
  near_hip: [-16, -52],
  near_knee: [-37, -63],
  near_ankle: [-34, -17],
  far_hip: [18, -51],
  far_knee: [47, -62],
  far_ankle: [40, -21],
} satisfies Record<string, Point>;

export const far_upper_arm = (layer: Layer) => thin(layer, J.far_shoulder, J.far_elbow, 0.95);

export function far_forearm(layer: Layer) {
  thin(layer, J.far_elbow, J.far_wrist, 0.9);
  draw_within(layer, place(72, -80, 1.3, 0.8), () => fist(layer, HIDE));
}

export const near_upper_arm = (layer: Layer) => thin(layer, J.near_shoulder, J.near_elbow, 1.1);

export function near_forearm(layer: Layer) {
  thin(layer, J.near_elbow, J.near_wrist, 1, { open_at: [[6, -4, 6]] });
  paint_piece(layer, tube('-48,-86,4 -42,-84,4.4 -36,-87,4', 6, false), {
    material: 'cloth',
    colour: '#c23a2c',
    roundness: 2,
    outline: 0.9,
  });
}
