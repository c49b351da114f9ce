// The joints of the orc. He turns around his breast; hips and legs follow.
import type { Foot } from '../../motions/feet.ts';
import type { FirmLeg } from '../../motions/firm_feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { combine, type Matrix, move_point, type Point, place, turn_around } from '../../tools/shapes.ts';
import { FAR_ARM, grip_of, NEAR_ARM } from './arms.ts';
import { J } from './body.ts';

/** He is painted upright and larger than he appears on the field. From the belt up he leans into the fight. */
export const STANDING: Matrix = place(0, 0, 0, 0.83);
export const LEANING: Matrix = combine(STANDING, turn_around(4, -84, 0.08));
export const CHEST: Matrix = combine(STANDING, turn_around(4, -84, 0.18));
const low = (point: Point): Point => move_point(STANDING, point);
const high = (point: Point): Point => move_point(LEANING, point);

export const NEAR_GRIP = high(grip_of(NEAR_ARM));
/** The middle of the axe in his near hand. The free axe turns around this point. */
export const FREE_AXE: Point = [NEAR_GRIP[0] - 20, NEAR_GRIP[1] - 13];

export const rig: Rig = {
  joints: {
    hips: { at: [15.5, -97.2] },
    head: { at: high([26, -138]), on: 'hips' },
    near_arm: { at: high(J.near_shoulder), on: 'hips' },
    near_forearm: { at: high(J.near_elbow), on: 'near_arm' },
    near_axe: { at: NEAR_GRIP, on: 'near_forearm' },
    far_arm: { at: high(J.far_shoulder), on: 'hips' },
    far_forearm: { at: high(J.far_elbow), on: 'far_arm' },
    far_axe: { at: high(grip_of(FAR_ARM)), on: 'far_forearm' },
    // The axe that he throws. On its way to an enemy `whirl` spins it.
    free_axe: { at: FREE_AXE, on: 'hips' },
    whirl: { at: FREE_AXE, on: 'free_axe' },
    near_thigh: { at: low(J.near_hip), on: 'hips' },
    near_shin: { at: low(J.near_knee), on: 'near_thigh' },
    near_foot: { at: low(J.near_ankle) },
    far_thigh: { at: low(J.far_hip), on: 'hips' },
    far_shin: { at: low(J.far_knee), on: 'far_thigh' },
    far_foot: { at: low(J.far_ankle) },
  },
  limbs: [
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot', free: true, stretch: 1.1 },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot', free: true, stretch: 1.1 },
  ],
};

export const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: low(J.near_ankle),
  ground: -1,
  height: 15.6,
  heel: 7,
  ball: 16,
};
export const FAR_FOOT: Foot = {
  joint: 'far_foot',
  ankle: low(J.far_ankle),
  ground: -5,
  height: 14,
  heel: 7,
  ball: 15,
};

export const NEAR_LEG: FirmLeg = { hip: 'near_thigh', knee: 'near_shin', foot: NEAR_FOOT };
export const FAR_LEG: FirmLeg = { hip: 'far_thigh', knee: 'far_shin', foot: FAR_FOOT };
