// The joints of the gremlin. His legs have no knees. Both hands hold the rod, unless a pose gives one something else to
// do.
import type { Rig } from '../../rigs/rig.ts';
import { move_point } from '../../tools/shapes.ts';
import { FAR_GRIP, GRIP } from './rod.ts';

export const rig: Rig = {
  joints: {
    hips: { at: [0, -34] },
    head: { at: [6, -66], on: 'hips' },
    near_arm: { at: [-10, -62], on: 'hips' },
    rod: { at: [-27, -41], on: 'near_arm' },
    far_arm: { at: [14, -62], on: 'hips' },
    far_forearm: { at: [20, -50], on: 'far_arm' },
    far_hand: { at: move_point(GRIP, [FAR_GRIP, 0]), on: 'rod' },
    near_leg: { at: [-8, -34], on: 'hips' },
    far_leg: { at: [8, -34], on: 'hips' },
  },
  limbs: [{ upper: 'far_arm', lower: 'far_forearm', end: 'far_hand', free: true, stretch: 1.5 }],
};
