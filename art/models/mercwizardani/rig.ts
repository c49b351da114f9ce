// The joints of the wizard. The staff goes where a pose puts it, and the arm that holds it follows.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { move_point, type Point, place } from '../../tools/shapes.ts';
import type { Leg } from '../shared/booted_legs.ts';
import { STAFF } from './staff.ts';

export const NEAR_LEG: Leg = { hip: [-8, -86], knee: [-16, -50], ankle: [-34, -17], size: 1 };
export const FAR_LEG: Leg = { hip: [10, -86], knee: [30, -54], ankle: [34, -23], size: 0.95 };

/** Makes the whole figure smaller: with hat and star he would be taller than all others. */
export const SIZE = place(0, 0, 0, 0.88);
const at = (point: Point) => move_point(SIZE, point);

export const rig: Rig = {
  joints: {
    hips: { at: at([2, -92]) },
    head: { at: at([14, -148]), on: 'hips' },
    cloak: { at: at([6, -142]), on: 'hips' },
    cape: { at: at([0, -140]), on: 'hips' },
    near_arm: { at: at([-6, -136]), on: 'hips' },
    near_forearm: { at: at([-34, -119]), on: 'near_arm' },
    far_arm: { at: at([25, -137]), on: 'hips' },
    far_forearm: { at: at([54, -122]), on: 'far_arm' },
    staff: { at: at(move_point(STAFF, [0, 0])), on: 'hips' },
    near_leg: { at: at(NEAR_LEG.hip), on: 'hips' },
    near_shin: { at: at(NEAR_LEG.knee) },
    near_foot: { at: at(NEAR_LEG.ankle) },
    far_leg: { at: at(FAR_LEG.hip), on: 'hips' },
    far_shin: { at: at(FAR_LEG.knee) },
    far_foot: { at: at(FAR_LEG.ankle) },
  },
  limbs: [
    { upper: 'far_arm', lower: 'far_forearm', end: 'staff', stretch: 1.2 },
    { upper: 'near_leg', lower: 'near_shin', end: 'near_foot' },
    { upper: 'far_leg', lower: 'far_shin', end: 'far_foot' },
  ],
};

const boot = { height: 16, heel: 8, ball: 15 };
export const NEAR_FOOT: Foot = { joint: 'near_foot', ankle: at(NEAR_LEG.ankle), ground: 1, ...boot };
export const FAR_FOOT: Foot = { joint: 'far_foot', ankle: at(FAR_LEG.ankle), ground: -4, ...boot };
