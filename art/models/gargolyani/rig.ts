// The joints of the gargoyle. Each foot is in one piece with its shin. The near hand rests on the ground when a pose
// places it there.
import type { FirmLeg } from '../../motions/firm_feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { combine, move_point, type Point, place } from '../../tools/shapes.ts';
import { FAR_ARM, NEAR_ARM } from './arms.ts';
import { FAR_LEG, NEAR_LEG } from './legs.ts';
import { FAR_WING, NEAR_WING } from './wings.ts';

/**
 * Scales the gargoyle to its size on the field: it is painted larger. The body shrinks less than the wings, or it would
 * look too small beside them.
 */
const SIZE = place(0, 0, 0, 0.8);
export const BODY = combine(SIZE, place(0, 0, 0, 1.14));
export const FAR_LEG_PLACE = combine(BODY, place(0, -5));
const shrunk = ([x, y]: Point, right: number, down: number) =>
  combine(SIZE, combine(place(x + right, y + down, 0, 0.82), place(-x, -y)));
export const NEAR_WING_PLACE = shrunk(NEAR_WING.shoulder, -1, -15);
export const FAR_WING_PLACE = shrunk(FAR_WING.shoulder, 2, -16);

const body = (point: Point) => move_point(BODY, point);
const far_leg = (point: Point) => move_point(FAR_LEG_PLACE, point);
const near_wing = (point: Point) => move_point(NEAR_WING_PLACE, point);
const far_wing = (point: Point) => move_point(FAR_WING_PLACE, point);

export const rig: Rig = {
  joints: {
    body: { at: [-11, -50] },
    head: { at: body([34, -114]), on: 'body' },
    tail: { at: body([-32, -50]), on: 'body' },
    near_arm: { at: body(NEAR_ARM.shoulder), on: 'body' },
    near_forearm: { at: body(NEAR_ARM.elbow), on: 'near_arm' },
    near_hand: { at: body(NEAR_ARM.wrist) },
    far_arm: { at: body(FAR_ARM.shoulder), on: 'body' },
    far_forearm: { at: body(FAR_ARM.elbow), on: 'far_arm' },
    near_leg: { at: body(NEAR_LEG.hip), on: 'body' },
    near_shin: { at: body(NEAR_LEG.knee), on: 'near_leg' },
    far_leg: { at: far_leg(FAR_LEG.hip), on: 'body' },
    far_shin: { at: far_leg(FAR_LEG.knee), on: 'far_leg' },
    near_wing: { at: near_wing(NEAR_WING.shoulder), on: 'body' },
    near_fingers: { at: near_wing(NEAR_WING.wrist), on: 'near_wing' },
    far_wing: { at: far_wing(FAR_WING.shoulder), on: 'body' },
    far_fingers: { at: far_wing(FAR_WING.wrist), on: 'far_wing' },
  },
  limbs: [{ upper: 'near_arm', lower: 'near_forearm', end: 'near_hand', free: true, stretch: 1.12 }],
};

const talons = { height: 18, heel: 8, ball: 13 };
export const LEGS: readonly FirmLeg[] = [
  {
    hip: 'near_leg',
    knee: 'near_shin',
    foot: { joint: 'near_foot', ankle: body(NEAR_LEG.ankle), ground: 0, ...talons },
  },
  {
    hip: 'far_leg',
    knee: 'far_shin',
    foot: { joint: 'far_foot', ankle: far_leg(FAR_LEG.ankle), ground: -5, ...talons },
  },
];
