// The joints of the fairy. She never stands: her limbs hang from her body and swing with it.
import type { Rig } from '../../rigs/rig.ts';
import { type Matrix, move_point, type Point } from '../../tools/shapes.ts';
import { JOINTS } from './limbs.ts';

/** The point around which she turns, a little below her belt. */
export const BODY: Point = [7.08, -94.72];

/** Scales her to the size of her pictures: she is painted a little larger. */
const SIZE = 0.94;
export const SMALL: Matrix = [SIZE, 0, 0, SIZE, BODY[0] * (1 - SIZE), BODY[1] * (1 - SIZE)];

const painted: Rig['joints'] = {
  body: { at: BODY },
  head: { at: [24, -136], on: 'body' },
  hair: { at: [21, -158], on: 'head' },
  skirt: { at: [17.4, -102.6], on: 'body' },
  near_arm: { at: JOINTS.near_shoulder, on: 'body' },
  near_forearm: { at: JOINTS.near_elbow, on: 'near_arm' },
  near_hand: { at: JOINTS.near_wrist, on: 'near_forearm' },
  far_arm: { at: JOINTS.far_shoulder, on: 'body' },
  far_forearm: { at: JOINTS.far_elbow, on: 'far_arm' },
  far_hand: { at: JOINTS.far_wrist, on: 'far_forearm' },
  near_leg: { at: JOINTS.near_hip, on: 'body' },
  near_shin: { at: JOINTS.near_knee, on: 'near_leg' },
  far_leg: { at: JOINTS.far_hip, on: 'body' },
  far_shin: { at: JOINTS.far_knee, on: 'far_leg' },
};

export const rig: Rig = {
  joints: {
    ...Object.fromEntries(
      Object.entries(painted).map(([name, joint]) => [name, { ...joint, at: move_point(SMALL, joint.at) }]),
    ),
    /** The light of the sprite's spell. No joint carries it, because it leaves her. */
    spell: { at: [45.1, -86.6] },
  },
  limbs: [],
};
