// The joints of the hound: four legs, each with its lowest bone in one piece with the paw.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { type Matrix, move_point, type Point } from '../../tools/shapes.ts';
import { FIRE } from './fire.ts';

/** Makes the hound stand low: the legs are short, the trunk sinks between them, and the head hangs lower still. */
const short = (x: number): Matrix => [1, 0, 0, 0.95, x, 0];
export const LEGS = { near: short(0), far_hind: short(-9), far_fore: short(-14) };
export const TRUNK_AT: Matrix = [1, 0, 0, 1, 0, 5];
/** Moves the collar in front of the shoulder, which would hide it. */
export const COLLAR_AT: Matrix = [1, 0, 0, 1, 8, 5];
export const HEAD_AT: Matrix = [1, 0, 0, 1, 10, 15];

/** Height above the ground at which the paw turns. */
const ANKLE = 6;
const leg = (name: string, space: Matrix, hip: Point, knee: Point, hock: Point, [x, y]: Point) => ({
  [`${name}_thigh`]: { at: move_point(space, hip), on: 'body' },
  [`${name}_shin`]: { at: move_point(space, knee) },
  [`${name}_hock`]: { at: move_point(space, hock), on: `${name}_paw` },
  [`${name}_paw`]: { at: move_point(space, [x, y - ANKLE]) as Point },
});
const limb = (name: string) => ({
  upper: `${name}_thigh`,
  lower: `${name}_shin`,
  end: `${name}_hock`,
  stretch: 1.12,
});

export const rig: Rig = {
  joints: {
    body: { at: [-10, -82] },
    hind_half: { at: [0, -82], on: 'body' },
    tail: { at: [-62, -86], on: 'body' },
    neck: { at: [50, -84], on: 'body' },
    head: { at: [84, -82], on: 'neck' },
    jaw: { at: [88, -64], on: 'head' },
    fire: { at: FIRE, on: 'head' },
    ...leg('near_fore', LEGS.near, [30, -96], [23, -62], [33, -35], [35, 0]),
    ...leg('far_fore', LEGS.far_fore, [72, -92], [71, -62], [95, -37], [97, -5]),
    ...leg('near_hind', LEGS.near, [-50, -92], [-27, -62], [-76, -37], [-66, 0]),
    ...leg('far_hind', LEGS.far_hind, [-34, -90], [-9, -58], [-43, -38], [-34, -5]),
  },
  limbs: [limb('near_fore'), limb('far_fore'), limb('near_hind'), limb('far_hind')],
};

export const paw = (name: string, ground: number): Foot => ({
  joint: `${name}_paw`,
  ankle: rig.joints[`${name}_paw`].at,
  ground,
  height: ground - rig.joints[`${name}_paw`].at[1],
  heel: 4,
  ball: 16,
});
