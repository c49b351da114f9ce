// The joints of the minotaur. He is painted larger than he appears on the field; above the belt he leans into the
// fight.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { combine, type Matrix, move_point, type Point, place, turn_around } from '../../tools/shapes.ts';
import { FAR_GRIP, NEAR_GRIP } from './arms.ts';

export const LOW: Matrix = place(0, 0, 0, 0.8);
export const HIGH: Matrix = combine(LOW, combine(place(0, -8), turn_around(8, -98, 0.06)));
const low = (x: number, y: number): Point => move_point(LOW, [x, y]);
const high = (x: number, y: number): Point => move_point(HIGH, [x, y]);

/**
 * The facts fix how far the far axe is from the origin of its hand. With the origin here, the axe turns around its
 * grip.
 */
const [grip_x, grip_y] = high(...FAR_GRIP);
export const FAR_KIST: Point = [grip_x - 2.3, grip_y - 22.8];

export const rig: Rig = {
  joints: {
    hips: { at: [13.2, -87.6] },
    chest: { at: low(16, -102), on: 'hips' },
    head: { at: high(34, -178), on: 'chest' },
    near_arm: { at: high(-14, -174), on: 'chest' },
    near_forearm: { at: high(-44, -134), on: 'near_arm' },
    near_hand: { at: high(-58, -98), on: 'near_forearm' },
    near_axe: { at: high(...NEAR_GRIP), on: 'near_hand' },
    far_arm: { at: high(58, -158), on: 'chest' },
    far_forearm: { at: high(79, -134), on: 'far_arm' },
    far_hand: { at: high(99, -132), on: 'far_forearm' },
    far_axe: { at: high(...FAR_GRIP), on: 'far_hand' },
    tail: { at: low(-20, -98), on: 'hips' },
    near_thigh: { at: low(-5, -104), on: 'hips' },
    near_shin: { at: low(0, -62), on: 'near_thigh' },
    near_foot: { at: low(-34, -39) },
    far_thigh: { at: low(24, -104), on: 'hips' },
    far_shin: { at: low(66, -78), on: 'far_thigh' },
    far_foot: { at: low(38, -45) },
    /** Turns the hoof alone while the leg hangs free. */
    far_hoof: { at: low(38, -45), on: 'far_foot' },
  },
  limbs: [
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot', free: true, stretch: 1.12 },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot', free: true, stretch: 1.12 },
  ],
};

export const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: low(-34, -39),
  ground: 0,
  height: 31,
  heel: -2,
  ball: 18,
};
export const FAR_FOOT: Foot = {
  joint: 'far_foot',
  ankle: low(38, -45),
  ground: -5,
  height: 31,
  heel: -2,
  ball: 18,
};
