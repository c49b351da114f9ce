// The joints of the imp. In a somersault all of him turns around the middle of his body.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { FIRE } from './fire.ts';

/**
 * Sets out the joints as a tree: each has its place in the resting picture and, after "on", the
 * joint that carries it, so a turn of the body takes everything but the feet along. The feet hang
 * on nothing and can stay on the ground while the hips move, and the limbs tell which thigh and
 * shin have to reach them. The fire rides on the far forearm, so turning the hand alone doesn't
 * move it.
 */
export const rig: Rig = {
  joints: {
    body: { at: [6, -56] },
    hips: { at: [4, -38], on: 'body' },
    chest: { at: [4, -40], on: 'hips' },
    head: { at: [14, -78], on: 'chest' },
    near_wing: { at: [-8, -60], on: 'chest' },
    far_wing: { at: [20, -70], on: 'chest' },
    near_arm: { at: [-5, -70], on: 'chest' },
    near_forearm: { at: [-5, -45], on: 'near_arm' },
    near_hand: { at: [33, -41], on: 'near_forearm' },
    far_arm: { at: [20, -70], on: 'chest' },
    far_forearm: { at: [41, -55], on: 'far_arm' },
    far_hand: { at: [68, -59], on: 'far_forearm' },
    fire: { at: FIRE, on: 'far_forearm' },
    tail: { at: [-8, -40], on: 'hips' },
    barb: { at: [-60, -18], on: 'tail' },
    near_thigh: { at: [-10, -40], on: 'hips' },
    near_shin: { at: [11, -23], on: 'near_thigh' },
    near_foot: { at: [-12, -8] },
    far_thigh: { at: [12, -40], on: 'hips' },
    far_shin: { at: [38, -27], on: 'far_thigh' },
    far_foot: { at: [21, -12] },
  },
  limbs: [
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot', free: true },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot', free: true },
  ],
};

/**
 * The ankle must match the joint near_foot above. Its y plus the height gives the ground: -8 + 8 =
 * 0.
 */
export const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: [-12, -8],
  ground: 0,
  height: 8,
  heel: 7,
  ball: 16,
};
/**
 * The far foot stands a little higher in the picture: -12 + 8 puts its ground at -4.
 */
export const FAR_FOOT: Foot = {
  joint: 'far_foot',
  ankle: [21, -12],
  ground: -4,
  height: 8,
  heel: 7,
  ball: 16,
};
