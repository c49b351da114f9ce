// How the warrior moves: hardly at all, and everything gives way. The ball swings by itself.
import { between, merge_keys } from '../../motions/key_poses.ts';
import { breathe, lunge, with_stiff_back } from '../../motions/man.ts';
import { let_swing } from '../../motions/pendulum.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, FLAIL, NEAR_FOOT, rig } from './rig.ts';

const STILL = { x: 0, y: 0, turn: 0 };
const STANDING: Pose = { near_foot: STILL, far_foot: STILL };
const swinging = (poses: readonly Pose[]) =>
  let_swing(
    rig,
    poses.map((pose) => ({ ...STANDING, ...pose })),
    FLAIL,
  );

const back: Motion = {
  poses: swinging(
    between(
      {
        3: { hips: { turn: -5 }, head: -4, near_arm: 8, far_arm: -8 },
        7: { hips: { turn: -20 }, head: -10, near_arm: 30, near_forearm: 10, far_arm: -30 },
        12: { hips: { turn: -4 }, head: 4, near_arm: 4, far_arm: -2 },
      },
      15,
    ),
  ),
};

/** Where the trunk is in each frame of the fall: x, y, turn. */
const FALL = [
  [-5.2, 1.8, -11.8],
  [-10.4, 3.5, -23.5],
  [-15.6, 5.3, -35.2],
  [-20.7, 7, -47],
  [-20.7, 13.9, -57.9],
  [-20.7, 24, -74],
  [-20.7, 38.1, -95.8],
  [-20.7, 57.2, -126],
  [-18.9, 65.6, -114.8],
  [-18, 69, -109.1],
  [-17.5, 71.5, -106.3],
  [-17.2, 73, -105],
] as const;
const flung = between(
  {
    4: {
      head: -24,
      near_arm: 20,
      near_hand: 20,
      chain: 70,
      far_arm: -50,
      near_foot: { x: 8, y: 0, turn: -6 },
      far_foot: { x: -6, y: -12, turn: -24 },
    },
    // The flail flies over him and comes to lie at his feet.
    8: {
      trunk: { x: 6, width: 1 },
      head: 10,
      near_arm: 30,
      near_forearm: 10,
      near_hand: 64,
      chain: 40,
      far_arm: -70,
      near_foot: { x: 66, y: -26, turn: -70 },
      far_foot: { x: 0, y: -34, turn: -86 },
    },
    // His fat spreads under its own weight.
    9: { trunk: { x: 6, width: 0.84 }, head: 14, near_arm: 0, far_arm: -84 },
    10: { trunk: { x: 6, width: 0.92 } },
    12: {
      trunk: { x: 4, width: 0.86 },
      head: { x: -15, y: 5, turn: -16 },
      near_arm: -36,
      near_forearm: 50,
      near_hand: 224,
      chain: 118,
      lower_chain: 10,
      far_arm: -104,
      far_forearm: 0,
      near_foot: { x: 100, y: 2, turn: -74 },
      far_foot: { x: 28, y: 0, turn: -86 },
    },
  },
  12,
  { stays: true },
);
const die: Motion = {
  poses: FALL.map(([x, y, turn], index) => ({ ...flung[index], hips: { x, y, turn } })),
};

const REAR: Pose = {
  hips: { x: -19.4, y: -6.6, turn: -20 },
  near_foot: STILL,
  far_foot: { x: -8, y: -9, turn: -14 },
  near_arm: -105,
  near_forearm: 25,
  far_arm: -24,
};
const MIDDLE: Pose = {
  hips: { x: -0.5, y: -7, turn: -10 },
  near_foot: STILL,
  far_foot: STILL,
  near_arm: -110,
};
const FORE: Pose = {
  hips: { x: 15.4, y: -4.4, turn: -12 },
  near_foot: { x: 30, y: -26, turn: -16 },
  far_foot: STILL,
  near_arm: -118,
  near_forearm: 20,
  far_arm: -36,
};
/** Dances a war dance: arms raised, he rocks from one leg to the other. */
const free2: Motion = {
  poses: swinging(
    between(
      {
        8: { ...REAR, head: -10, near_hand: 195, far_forearm: -10 },
        12: MIDDLE,
        16: { ...FORE, near_hand: 170 },
        20: MIDDLE,
        24: { ...REAR, near_hand: 195, far_forearm: -4 },
        28: MIDDLE,
        32: { ...FORE, near_hand: 170 },
        36: MIDDLE,
        40: { ...REAR, head: -10, near_hand: 210 },
        45: { hips: { x: -5, y: 1, turn: -3 }, ...STANDING, head: 2 },
      },
      48,
    ),
  ),
};

/** Lets the ball circle a little, and pats his belly. */
const free1: Motion = {
  poses: swinging(
    between(
      merge_keys(breathe(54, 3), {
        6: { near_arm: 8, near_hand: -12 },
        11: { near_arm: -8, near_hand: 12 },
        17: { near_arm: 10, near_hand: -14 },
        23: { near_arm: -4, near_hand: 6, far_arm: 0 },
        29: { near_arm: 0, near_hand: 0, far_arm: 44, far_forearm: 50 },
        33: { far_arm: 38, far_forearm: 44 },
        36: { far_arm: 46, far_forearm: 52, head: 8 },
        40: { far_arm: 38, far_forearm: 44 },
        43: { far_arm: 45, far_forearm: 51 },
      }),
      54,
    ),
  ),
};

const HIT = 14;
/** The ball comes over his head and drags him after it. */
const attack: Motion = {
  poses: swinging(
    between(
      merge_keys(
        with_stiff_back(lunge({ hit: HIT, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 26 })),
        {
          4: { near_arm: -14, near_hand: 10 },
          8: { near_arm: 50, near_forearm: -10, near_hand: -20, far_arm: -16 },
          10: { near_arm: 104, near_forearm: 0, near_hand: -50 },
          12: { near_arm: 170, near_forearm: 24, near_hand: -90 },
          13: { near_arm: 200, near_forearm: 40, near_hand: -116 },
          [HIT]: { near_arm: 224, near_forearm: 50, near_hand: -140, far_arm: 24 },
          [HIT + 2]: { near_arm: 240, near_forearm: 44, near_hand: -140 },
          [HIT + 4]: { near_arm: 236, near_forearm: 40, near_hand: -130 },
          [HIT + 9]: { near_arm: 120, near_forearm: 10, near_hand: -60, far_arm: 0 },
          [HIT + 14]: { near_arm: 8, near_forearm: 0, near_hand: -4 },
        },
      ),
      HIT + 18,
    ),
  ),
  events: { 9: { sound: 'attack/large_weapon' }, [HIT]: { attacker: 1 } },
};

const SPEED = 13;
const { walk, stopwalk } = walk_motions({
  feet: [FAR_FOOT, NEAR_FOOT],
  speed: SPEED,
  cycle: 12,
  reach: [38, -36],
  lift: 12,
  roll: [8, 28],
  carriage: { hips: { x: 4, y: 5, turn: 6 }, head: -4, near_arm: 8, chain: -14, far_arm: 10 },
  swing: { hips: { turn: 4 }, near_arm: -8, chain: 22, far_arm: 10 },
  bounce: { hips: { y: -4 }, head: 2, lower_chain: 8 },
});

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  walk: { ...walk, speeds: walk.poses.map(() => SPEED) },
  stopwalk: { ...stopwalk, speeds: stopwalk.poses.map(() => SPEED) },
};
