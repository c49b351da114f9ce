// The joints of the guard. His boots stand on the ground by themselves; everything else turns with his body.
import type { Rig } from '../../rigs/rig.ts';
import { type Matrix, move_point, type Point } from '../../tools/shapes.ts';

/** He is drawn larger than his pictures are; this shrinks him. */
const SIZE = 0.88;
export const SMALL: Matrix = [SIZE, 0, 0, SIZE, 0, 0];
const small = (x: number, y: number): Point => move_point(SMALL, [x, y]);

export const FIST = small(-69, -72);
/** How far the axe leans back, in radians. */
export const AXE_LEAN = -0.16;

export const rig: Rig = {
  joints: {
    body: { at: [-13.1, -70.6] },
    head: { at: small(4, -118), on: 'body' },
    near_arm: { at: small(-24, -114), on: 'body' },
    shoulder: { at: small(-26, -116), on: 'near_arm' },
    near_forearm: { at: small(-54, -94), on: 'near_arm' },
    fist: { at: FIST, on: 'near_forearm' },
    far_arm: { at: [2.6, -102.6], on: 'body' },
    far_forearm: { at: small(49, -88), on: 'far_arm' },
    shield: { at: small(73, -72), on: 'far_forearm' },
    near_boot: { at: small(-25, 0) },
    far_boot: { at: small(23, -5) },
  },
  limbs: [],
};
