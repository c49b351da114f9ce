// The joints of the centaur: a horse on four legs of three bones each, and a man who turns at the waist.
import type { Rig } from '../../rigs/rig.ts';
import { combine, move_point, type Point, place, turn_around } from '../../tools/shapes.ts';
import { lean_of } from '../shared/limbs.ts';
import * as bow from './bow.ts';
import { LIFT } from './legs.ts';

/** Scales him to his size on the field: he is painted as large as a man on a horse. */
export const SMALL = place(0, 0, 0, 0.84);
export const LIFTED = combine(SMALL, place(0, LIFT));
/** The far hind leg is a copy of the near one, turned forward at the hip. Its hoof is put flat on the ground again. */
const FORWARD = combine(place(13, -7), turn_around(-48, -100, -0.24));
export const FAR_HIND = combine(SMALL, FORWARD);
const far_fetlock = move_point(FORWARD, [-65, -15]);
export const FAR_HOOF = combine(SMALL, place(far_fetlock[0] + 65, far_fetlock[1] + 15));
/** The far shoulder is a copy of the near one, a little further forward. */
export const FAR_SHOULDER = combine(SMALL, place(8, -4));

const leg = (name: string, space: typeof SMALL, [hip, knee, hock, fetlock]: readonly Point[]) => ({
  [`${name}_thigh`]: { at: move_point(space, hip), on: 'horse' },
  [`${name}_shank`]: { at: move_point(space, knee) },
  [`${name}_hock`]: { at: move_point(space, hock), on: `${name}_cannon` },
  [`${name}_cannon`]: { at: move_point(space, fetlock), on: `${name}_hoof` },
  [`${name}_hoof`]: { at: move_point(space, fetlock) },
});
const HIND: readonly Point[] = [
  [-48, -102],
  [-32, -76],
  [-69, -51],
  [-65, -15],
];
const FORE: readonly Point[] = [
  [40, -98],
  [30, -72],
  [37, -46],
  [36, -15],
];
const LIFTED_FORE: readonly Point[] = [
  [48, -100],
  [44, -86],
  [83, -79],
  [73, -44],
];

const lifted = (x: number, y: number) => move_point(LIFTED, [x, y]);
const upper_tip = lifted(...bow.UPPER_TIP);
const lower_tip = lifted(...bow.LOWER_TIP);
export const STRING_TURN = lean_of(upper_tip, lower_tip);
export const NOCK = lifted(...bow.NOCK);
const HAND = lifted(-25, -117);
/** The distance from the near hand, which rests on the quiver, to the string. */
export const TO_STRING = { x: NOCK[0] - HAND[0], y: NOCK[1] - HAND[1] };

const limb = (name: string) => ({
  upper: `${name}_thigh`,
  lower: `${name}_shank`,
  end: `${name}_hock`,
  stretch: 1.2,
});

export const rig: Rig = {
  joints: {
    ground: { at: [0, -80] },
    horse: { at: move_point(SMALL, HIND[0]), on: 'ground' },
    tail: { at: lifted(-66, -100), on: 'horse' },
    tail_locks: { at: lifted(-66, -100), on: 'tail' },
    waist: { at: lifted(32, -114), on: 'horse' },
    head: { at: lifted(44, -178), on: 'waist' },
    near_upper_arm: { at: lifted(12, -163), on: 'waist' },
    near_forearm: { at: lifted(-20, -150), on: 'near_upper_arm' },
    near_hand: { at: HAND, on: 'nock' },
    held_arrow: { at: HAND, on: 'near_hand' },
    far_upper_arm: { at: lifted(54, -164), on: 'waist' },
    far_forearm: { at: lifted(73, -154), on: 'far_upper_arm' },
    far_hand: { at: lifted(...bow.GRIP), on: 'waist' },
    bow: { at: lifted(...bow.GRIP), on: 'far_hand' },
    nock: { at: NOCK, on: 'bow' },
    upper_tip: { at: upper_tip, on: 'bow' },
    lower_tip: { at: lower_tip, on: 'bow' },
    upper_string: { at: upper_tip },
    lower_string: { at: lower_tip },
    ...leg('near_hind', SMALL, HIND),
    ...leg('far_hind', FAR_HIND, HIND),
    ...leg('near_fore', SMALL, FORE),
    ...leg('far_fore', SMALL, LIFTED_FORE),
  },
  limbs: [
    { upper: 'near_upper_arm', lower: 'near_forearm', end: 'near_hand', free: true, stretch: 1.15 },
    { upper: 'far_upper_arm', lower: 'far_forearm', end: 'far_hand', free: true, stretch: 1.15 },
    limb('near_hind'),
    limb('far_hind'),
    limb('near_fore'),
    limb('far_fore'),
  ],
  spans: { upper_string: ['upper_tip', 'nock'], lower_string: ['lower_tip', 'nock'] },
};
