// The joints of the elven hunter. He stands with his bow drawn: the near hand rests on the string.
import type { Foot } from '../../motions/feet.ts';
import type { FirmLeg } from '../../motions/firm_feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { move_point, type Point, place } from '../../tools/shapes.ts';
import { lean_of } from '../shared/limbs.ts';
import { BOW, GRIP, LOWER_END, NOCK, UPPER_END } from './bow.ts';

/** Corrections to what is painted above the hips: it is 4 pixels too low, and trunk and skirt are a tenth too wide. */
export const LIFTED = place(0, -4);
export const SLIM = [0.9, 0, 0, 1, 0.8, -4] as const;

const lifted = (point: Point) => move_point(LIFTED, point);
const upper_end = lifted(move_point(BOW, UPPER_END));
const lower_end = lifted(move_point(BOW, LOWER_END));
const nock = lifted(NOCK);
const straight: Point = [(upper_end[0] + lower_end[0]) / 2, (upper_end[1] + lower_end[1]) / 2];
/** The distance from the drawn string to the straight one. */
export const FORWARD: Point = [straight[0] - nock[0], straight[1] - nock[1]];
export const STRING_TURNS = { upper: lean_of(upper_end, nock), lower: lean_of(nock, lower_end) };

export const rig: Rig = {
  joints: {
    hips: { at: [4, -92] },
    head: { at: [11, -150], on: 'hips' },
    cloak: { at: [0, -146], on: 'hips' },
    near_upper_arm: { at: [-12, -143], on: 'hips' },
    near_forearm: { at: [-41, -158], on: 'near_upper_arm' },
    near_hand: { at: nock, on: 'nock' },
    held_arrow: { at: nock, on: 'near_hand' },
    far_upper_arm: { at: [22, -143], on: 'hips' },
    far_forearm: { at: [52, -140], on: 'far_upper_arm' },
    far_hand: { at: lifted(GRIP), on: 'hips' },
    bow: { at: lifted(GRIP), on: 'far_hand' },
    nock: { at: nock, on: 'bow' },
    upper_end: { at: upper_end, on: 'bow' },
    lower_end: { at: lower_end, on: 'bow' },
    upper_string: { at: upper_end },
    lower_string: { at: lower_end },
    near_thigh: { at: [-4, -89], on: 'hips' },
    near_shin: { at: [-20, -53], on: 'near_thigh' },
    near_foot: { at: [-40, -17] },
    far_thigh: { at: [9, -89], on: 'hips' },
    far_shin: { at: [35, -58], on: 'far_thigh' },
    far_foot: { at: [42, -21] },
  },
  limbs: [
    { upper: 'near_upper_arm', lower: 'near_forearm', end: 'near_hand', free: true, stretch: 1.1 },
    { upper: 'far_upper_arm', lower: 'far_forearm', end: 'far_hand', free: true, stretch: 1.1 },
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot', free: true },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot', free: true },
  ],
  spans: { upper_string: ['upper_end', 'nock'], lower_string: ['lower_end', 'nock'] },
};

export const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: [-40, -17],
  ground: 1,
  height: 18,
  heel: 7,
  ball: 17,
};
export const FAR_FOOT: Foot = {
  joint: 'far_foot',
  ankle: [42, -21],
  ground: -3,
  height: 18,
  heel: 7,
  ball: 17,
};
export const STIFF_LEGS: readonly FirmLeg[] = [
  { hip: 'near_thigh', knee: 'near_shin', foot: NEAR_FOOT },
  { hip: 'far_thigh', knee: 'far_shin', foot: FAR_FOOT },
];
