// The joints of two bodies that move separately: the dwarf sits on the bear, and the bear stands on four paws.
import type { Foot } from '../../motions/feet.ts';
import type { Joint, Limb, Rig } from '../../rigs/rig.ts';
import { combine, type Matrix, move_point, type Point, place } from '../../tools/shapes.ts';

const SIZE = place(0, 0, 0, 0.86);
/** The trunk stands a little higher than it is painted, and the legs are longer to match. */
export const TRUNK = combine(SIZE, place(0, -9));
export const LEG: Matrix = combine(SIZE, [1, 0, 0, 1.08, 0, 0]);
/** Places the dwarf's hips on the bear. */
export const SEAT = combine(SIZE, place(-6, -127));

const trunk = (x: number, y: number): Point => move_point(TRUNK, [x, y]);
const leg = (x: number, y: number): Point => move_point(LEG, [x, y]);
const rider = (x: number, y: number): Point => move_point(SEAT, [x, y]);

/** For each leg: shoulder or hip, elbow or knee, and the joint above the paw. */
const LEGS = {
  near_fore: [leg(56, -102), leg(53, -59), leg(74, -15)],
  far_fore: [leg(86, -98), leg(92, -60), leg(107, -22)],
  near_hind: [leg(-58, -96), leg(-40, -56), leg(-74, -15)],
  far_hind: [leg(-16, -92), leg(-4, -58), leg(-20, -22)],
} as const;
export type LegName = keyof typeof LEGS;
const names = Object.keys(LEGS) as LegName[];

export const rig: Rig = {
  joints: {
    bear: { at: trunk(-52, -88) },
    bear_head: { at: trunk(68, -90), on: 'bear' },
    tail: { at: trunk(-88, -98), on: 'bear' },
    rider: { at: rider(0, 6), on: 'bear' },
    rider_head: { at: rider(4, -42), on: 'rider' },
    rider_thigh: { at: rider(0, 6), on: 'rider' },
    rider_shin: { at: rider(27, 15), on: 'rider_thigh' },
    near_arm: { at: rider(-10, -33), on: 'rider' },
    near_forearm: { at: rider(-38, -31), on: 'near_arm' },
    club: { at: rider(-44, -60), on: 'near_forearm' },
    far_arm: { at: rider(18, -34), on: 'rider' },
    far_forearm: { at: rider(40, -19), on: 'far_arm' },
    ...Object.fromEntries(
      names.flatMap((name): [string, Joint][] => {
        const [root, middle, end] = LEGS[name];
        return [
          [`${name}_upper`, { at: root, on: 'bear' }],
          [`${name}_lower`, { at: middle }],
          [`${name}_foot`, { at: end }],
          [`${name}_paw`, { at: end, on: `${name}_foot` }],
        ];
      }),
    ),
  },
  limbs: names.map(
    (name): Limb => ({
      upper: `${name}_upper`,
      lower: `${name}_lower`,
      end: `${name}_foot`,
      // The far legs may stretch further: nobody sees how long they are.
      stretch: name.startsWith('far') ? 1.3 : 1.12,
    }),
  ),
};

export const foot = (name: LegName): Foot => ({
  joint: `${name}_foot`,
  ankle: LEGS[name][2],
  ground: name.startsWith('far') ? -6 : 0,
  height: 14,
  heel: 10,
  ball: 14,
});
