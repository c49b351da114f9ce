// The joints of wolf and rider. The rider has two halves, one in front of the wolf and one behind it, which always move
// together.
import type { Foot } from '../../motions/feet.ts';
import type { Joint, Limb, Rig } from '../../rigs/rig.ts';
import { combine, type Matrix, move_point, type Point, place } from '../../tools/shapes.ts';

const SIZE = place(0, 0, 0, 0.95);
/** The trunk stands a little higher than it is drawn, and the legs are longer to match. */
export const TRUNK = combine(SIZE, place(0, -7));
export const LEG: Matrix = combine(SIZE, [1, 0, 0, 1.07, 0, 0]);
/** Where the goblin's hips are (`SEAT`), and the hand with the cleaver, measured from the hips (`HAND`). */
export const SEAT = combine(SIZE, place(0, -113));
export const HAND = place(-28, -51, 0.32);
/** Where the blade meets iron. */
export const BLOW = move_point(combine(SEAT, HAND), [6, -48]);

const trunk = (x: number, y: number): Point => move_point(TRUNK, [x, y]);
const leg = (x: number, y: number): Point => move_point(LEG, [x, y]);
const rider = (x: number, y: number): Point => move_point(SEAT, [x, y]);

/** Hip or shoulder, knee or elbow, hock or wrist, and the ball of the paw. */
const LEGS = {
  near_hind: [leg(-52, -92), leg(-27, -61), leg(-75, -38), leg(-66, -7)],
  far_hind: [leg(-26, -86), leg(-9, -57), leg(-43, -39), leg(-34, -12)],
  near_fore: [leg(47, -98), leg(42, -60), leg(64, -37), leg(67, -7)],
  far_fore: [leg(35, -92), leg(24, -59), leg(22, -35), leg(21, -12)],
} as const;
export type LegName = keyof typeof LEGS;
const names = Object.keys(LEGS) as LegName[];

export const rig: Rig = {
  joints: {
    mount: { at: [-2.8, -82.8] },
    wolf: { at: [-11.2, -33.2], on: 'mount' },
    wolf_head: { at: trunk(62, -92), on: 'wolf' },
    tail: { at: trunk(-60, -94), on: 'wolf' },
    rider: { at: [-5.3, -98.6], on: 'mount' },
    rider_far: { at: [-6.4, -97.6], on: 'mount' },
    rider_head: { at: rider(12, -36), on: 'rider' },
    near_thigh: { at: rider(0, 5), on: 'rider' },
    near_shin: { at: rider(28, 17), on: 'near_thigh' },
    near_arm: { at: rider(5, -31), on: 'rider' },
    near_forearm: { at: rider(-20, -26), on: 'near_arm' },
    cleaver: { at: rider(-28, -51), on: 'near_forearm' },
    far_arm: { at: rider(18, -32), on: 'rider_far' },
    far_forearm: { at: rider(37, -19), on: 'far_arm' },
    far_thigh: { at: rider(8, 3), on: 'rider_far' },
    far_shin: { at: rider(34, 15), on: 'far_thigh' },
    ...Object.fromEntries(
      names.flatMap((name): [string, Joint][] => {
        const [root, knee, hock, paw] = LEGS[name];
        return [
          [`${name}_upper`, { at: root, on: 'wolf' }],
          [`${name}_lower`, { at: knee }],
          [`${name}_hock`, { at: hock, on: `${name}_cannon` }],
          [`${name}_cannon`, { at: paw, on: `${name}_paw` }],
          [`${name}_paw`, { at: paw }],
        ];
      }),
    ),
  },
  limbs: names.map(
    (name): Limb => ({ upper: `${name}_upper`, lower: `${name}_lower`, end: `${name}_hock`, stretch: 1.2 }),
  ),
};

export const paw = (name: LegName): Foot => ({
  joint: `${name}_paw`,
  ankle: LEGS[name][3],
  ground: name.startsWith('far') ? -5 : 0,
  height: 7,
  heel: 6,
  ball: 10,
});
