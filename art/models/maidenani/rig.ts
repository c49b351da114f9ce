// The joints of the dark elven warrior. She stands in a lunge: the near leg in front, the far one on its toes.
import type { Foot } from '../../motions/feet.ts';
import type { FirmLeg } from '../../motions/firm_feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import type { Point } from '../../tools/shapes.ts';
import { FAR_GRIP, FAR_TURN, NEAR_GRIP, NEAR_TURN } from './weapons.ts';

const on_blade = ([x, y]: Point, turn: number, away: number): Point => [
  x + Math.sin(turn) * away,
  y - Math.cos(turn) * away,
];
/** Where the blades gleam. */
export const NEAR_FLARE = on_blade(NEAR_GRIP, NEAR_TURN, 62);
export const FAR_FLARE = on_blade(FAR_GRIP, FAR_TURN, 44);

export const rig: Rig = {
  joints: {
    hips: { at: [2, -80] },
    head: { at: [24, -136], on: 'hips' },
    mane: { at: [24, -158], on: 'head' },
    skirt: { at: [3, -86], on: 'hips' },
    near_upper_arm: { at: [2, -130], on: 'hips' },
    near_forearm: { at: [-25, -110], on: 'near_upper_arm' },
    near_blade: { at: NEAR_GRIP, on: 'near_forearm' },
    far_upper_arm: { at: [31, -123], on: 'hips' },
    far_forearm: { at: [56, -107], on: 'far_upper_arm' },
    far_blade: { at: FAR_GRIP, on: 'far_forearm' },
    near_thigh: { at: [7, -73], on: 'hips' },
    near_shin: { at: [38, -59], on: 'near_thigh' },
    near_foot: { at: [29, -17] },
    far_thigh: { at: [-4, -78], on: 'hips' },
    far_shin: { at: [-34, -52], on: 'far_thigh' },
    far_foot: { at: [-66, -28] },
  },
  limbs: [
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot', free: true },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot', free: true },
  ],
};

export const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: [29, -17],
  ground: 0,
  height: 17,
  heel: 7,
  ball: 18,
};
export const FAR_FOOT: Foot = {
  joint: 'far_foot',
  ankle: [-66, -28],
  ground: -4,
  height: 18,
  heel: 7,
  ball: 20,
  flat: -14,
};
export const STIFF_LEGS: readonly FirmLeg[] = [
  { hip: 'near_thigh', knee: 'near_shin', foot: NEAR_FOOT },
  { hip: 'far_thigh', knee: 'far_shin', foot: FAR_FOOT },
];
