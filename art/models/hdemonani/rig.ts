// The joints of the demon. He is painted larger than he appears on the field.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import type { Point } from '../../tools/shapes.ts';

/**
 * Turns the units the demon is painted in into those of the rig. The joints pass through at(), so
 * a changed size moves them together.
 */
export const SIZE = 0.772;
/**
 * For example, at(-64, -38) gives -49.408, -29.336; negative y is up.
 */
export const at = (x: number, y: number): Point => [x * SIZE, y * SIZE];

/** The legs end at the hock; everything below it is the foot. */
export const rig: Rig = {
  joints: {
    body: { at: at(0, -100) },
    hips: { at: at(0, -100), on: 'body' },
    chest: { at: at(0, -100), on: 'hips' },
    head: { at: at(42, -176), on: 'chest' },
    near_arm: { at: at(-16, -168), on: 'chest' },
    near_forearm: { at: at(-78, -170), on: 'near_arm' },
    near_hand: { at: at(-84, -211), on: 'near_forearm' },
    far_arm: { at: at(60, -158), on: 'chest' },
    far_forearm: { at: at(86, -129), on: 'far_arm' },
    far_hand: { at: at(120, -134), on: 'far_forearm' },
    near_thigh: { at: at(-9, -100), on: 'hips' },
    near_shin: { at: at(-25, -53), on: 'near_thigh' },
    near_foot: { at: at(-64, -38) },
    far_thigh: { at: at(20, -100), on: 'hips' },
    far_shin: { at: at(57, -66), on: 'far_thigh' },
    far_foot: { at: at(44, -36) },
  },
  limbs: [
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot' },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot' },
  ],
};

/**
 * The ankle repeats the near_foot joint, and the height is the way from ankle to ground: 1 -
 * (-29.336) = 30.336, the same as 38 * SIZE + 1. Change ankle, ground and height together.
 */
export const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: at(-64, -38),
  ground: 1,
  height: 38 * SIZE + 1,
  heel: 8,
  ball: 22,
};
/**
 * The same sum with the ground at -2: 36 * SIZE - 2 = 25.792.
 */
export const FAR_FOOT: Foot = {
  joint: 'far_foot',
  ankle: at(44, -36),
  ground: -2,
  height: 36 * SIZE - 2,
  heel: 8,
  ball: 22,
};
