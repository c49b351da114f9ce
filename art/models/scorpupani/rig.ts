// The joints of the scorpion. Each foot stands on the ground by itself; hip and knee follow.
import type { Rig } from '../../rigs/rig.ts';
import type { Point } from '../../tools/shapes.ts';
import { FAR_LEGS, type Leg, NEAR_LEGS } from './legs.ts';
import { TAIL } from './tail.ts';

/** The legs by their numbers in the battle's files. */
export const LEGS: Record<number, Leg> = Object.fromEntries(
  [...NEAR_LEGS, ...FAR_LEGS].map((leg, index) => [index + 1, leg]),
);
export const foot_of = (leg: number | string) => `foot${leg}`;

const tail = Object.fromEntries(
  TAIL.map((at, index): [string, { at: Point; on: string }] => [
    `tail${index + 1}`,
    { at, on: index ? `tail${index}` : 'trunk' },
  ]),
);
const legs = Object.entries(LEGS).flatMap(([leg, { hip, knee, foot }]) => [
  [`hip${leg}`, { at: hip, on: 'trunk' }],
  [`knee${leg}`, { at: knee }],
  [foot_of(leg), { at: foot }],
]);

export const rig: Rig = {
  joints: {
    trunk: { at: [10, -42] },
    near_arm: { at: [37, -27], on: 'trunk' },
    near_forearm: { at: [64, -13], on: 'near_arm' },
    near_claw: { at: [87.7, -1.4], on: 'near_forearm' },
    far_arm: { at: [50, -46], on: 'trunk' },
    far_forearm: { at: [55, -61], on: 'far_arm' },
    far_claw: { at: [74, -87], on: 'far_forearm' },
    ...tail,
    ...Object.fromEntries(legs),
  },
  limbs: Object.keys(LEGS).map((leg) => ({
    upper: `hip${leg}`,
    lower: `knee${leg}`,
    end: foot_of(leg),
    stretch: 1.5,
  })),
};
