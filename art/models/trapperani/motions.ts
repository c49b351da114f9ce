// How the trapper moves: like a frog that has learned to use tools.
import { between } from '../../motions/key_poses.ts';
import { walk_motions } from '../../motions/walk.ts';
import { below_its_hip } from '../../motions/wide_stance.ts';
import type { JointPose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, NEAR_FOOT, rig } from './rig.ts';

/**
 * Moves the near knee out along the thigh, by a share of the thigh's length. In the stance the thigh comes towards the
 * viewer; as he falls, more of it can be seen.
 */
function longer_thigh(share: number): JointPose {
  const [hip, knee] = [rig.joints.near_thigh.at, rig.joints.near_knee.at];
  return { x: (knee[0] - hip[0]) * share, y: (knee[1] - hip[1]) * share };
}

/** Tips over backwards and rolls on his neck. */
const die: Motion = {
  poses: between(
    {
      1: { body: { x: -1.9, y: -1.4, turn: -15 } },
      // Each foot goes round its hip, never through it.
      3: { near_foot: { x: 32, y: 4, turn: -20 }, far_foot: { x: 9, y: -14, turn: -30 } },
      4: { near_foot: { x: 52, y: -11, turn: -40 } },
      5: {
        body: { x: -9.6, y: -6.8, turn: -77 },
        head: 0,
        near_arm: 26,
        spear: 20,
        far_arm: -48,
        near_knee: longer_thigh(0),
        near_foot: { x: 60, y: -37, turn: -60 },
        far_foot: { x: 11, y: -60, turn: -60 },
      },
      6: { body: { x: -10.6, y: 5.3, turn: -89 }, near_knee: longer_thigh(0.083) },
      9: {
        body: { x: -14, y: 41.6, turn: -124 },
        head: 26,
        near_arm: 60,
        near_forearm: -30,
        spear: 60,
        far_arm: -110,
        fishes: 30,
        near_knee: longer_thigh(0.336),
        near_foot: { x: 71, y: -5, turn: -84 },
        far_foot: { x: 2, y: -26, turn: -96 },
      },
    },
    9,
    { stays: true },
  ),
};

const back: Motion = {
  poses: between(
    {
      2: { body: { x: -3.4, turn: -18 }, head: -6 },
      3: {
        body: { x: -5.2, y: -1.2, turn: -35 },
        head: -10,
        near_arm: 20,
        spear: 29,
        far_arm: -26,
        far_forearm: -10,
        near_foot: { x: 0, y: 0, turn: 0 },
        far_foot: { x: -3, y: -9, turn: -16 },
      },
      5: { body: { x: -3, turn: -21 }, far_foot: { x: 0, y: 0, turn: 0 } },
    },
    8,
  ),
};

const CROUCHING = {
  body: { x: 5.2, y: 15.6, turn: 6 },
  near_foot: { x: 0, y: 0, turn: 0 },
  far_foot: { x: 0, y: 0, turn: 0 },
};
/** Jumps straight up like a frog. */
const free2: Motion = {
  poses: between(
    {
      4: { ...CROUCHING, near_arm: -10, far_arm: 10, head: 0, far_forearm: 0 },
      6: { near_foot: { x: 0, y: 0, turn: 0 }, far_foot: { x: 0, y: 0, turn: 0 } },
      12: {
        body: { x: 9.2, y: -59.2, turn: -16 },
        head: 16,
        near_arm: 26,
        near_forearm: 10,
        far_arm: -30,
        far_forearm: -40,
        fishes: -24,
        near_foot: { x: 4, y: -54, turn: 34 },
        far_foot: { x: 4, y: -40, turn: 24 },
      },
      18: { near_foot: { x: 0, y: -2, turn: 0 }, far_foot: { x: 0, y: -2, turn: 0 } },
      20: { ...CROUCHING, near_arm: -8, far_arm: 12, head: 0, far_forearm: 0, fishes: 14 },
      23: { fishes: -8 },
    },
    32,
  ),
};

/** Shows what he would do: spear up, trap open, twice. */
const free1: Motion = {
  poses: between(
    {
      12: { near_arm: 30, near_forearm: -10, spear: 20, far_arm: -26, far_forearm: -30, head: -12 },
      16: { near_arm: 4, near_forearm: 24, head: 6, far_arm: -10 },
      24: { near_arm: 30, near_forearm: -10, spear: 20, far_arm: -26, head: -12 },
      28: { near_arm: 4, near_forearm: 24, head: 6, far_arm: -10 },
      36: { near_arm: 28, near_forearm: -10, spear: 20, far_arm: -24, far_forearm: -30, head: -12 },
    },
    48,
  ),
};

/** Gathers himself, hops, and stabs down from above. */
const attack: Motion = {
  poses: between(
    {
      5: {
        body: { x: -5, y: 12, turn: -8 },
        head: 8,
        near_arm: 16,
        near_forearm: -20,
        spear: 0,
        far_arm: 14,
        near_foot: { x: 0, y: 0, turn: 0 },
        far_foot: { x: 0, y: 0, turn: 0 },
      },
      8: {
        body: { x: 12, y: -24, turn: -10 },
        near_arm: 34,
        near_forearm: -10,
        spear: 40,
        far_arm: -34,
        far_forearm: -20,
        near_foot: { x: 10, y: -24, turn: 30 },
        far_foot: { x: 18, y: -22, turn: 20 },
      },
      11: {
        body: { x: 34, y: 6, turn: 14 },
        head: -8,
        near_arm: { turn: 172, x: 8 },
        near_forearm: -40,
        spear: -28,
        far_arm: 12,
        far_forearm: 10,
        near_foot: { x: 27, y: 0, turn: 0 },
        far_foot: { x: 36, y: 0, turn: 0 },
      },
      12: { body: { x: 36, y: 11, turn: 18 }, near_arm: { turn: 178, x: 10 } },
      15: {
        body: { x: 35, y: 11, turn: 17 },
        near_arm: { turn: 176, x: 10 },
        near_forearm: -40,
        near_foot: { x: 27, y: 0, turn: 0 },
        far_foot: { x: 36, y: 0, turn: 0 },
      },
      18: {
        body: { x: 16, y: -12, turn: 0 },
        near_arm: { turn: 50, x: 2 },
        near_foot: { x: 12, y: -16, turn: 16 },
        far_foot: { x: 16, y: -16, turn: 14 },
      },
      20: {
        body: { x: 1, y: 8, turn: 3 },
        near_arm: { turn: 4, x: 0 },
        near_foot: { x: 0, y: 0, turn: 0 },
        far_foot: { x: 0, y: 0, turn: 0 },
      },
    },
    23,
  ),
  events: { 8: { sound: 'attack/medium_weapon' }, 11: { attacker: 1 } },
};

const gait = walk_motions({
  feet: [below_its_hip(FAR_FOOT, 22), below_its_hip(NEAR_FOOT, -22)],
  speed: 12,
  cycle: 12,
  reach: [24, -24],
  lift: 9,
  roll: [10, 30],
  carriage: { body: { x: 3, y: -9, turn: 9 }, head: -6, near_arm: 6, spear: 14, far_arm: 8 },
  swing: { body: { turn: 3 }, near_arm: 7, far_arm: -8, fishes: 12 },
  bounce: { body: { y: -3 }, head: 3, fishes: 8 },
  step_sound: 'step1',
  step_volume: 50,
});
/** Ticks for each cell while he gets going. */
const RUN_UP = [24, 22, 20, 18, 16, 14, 13];

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  ...gait,
  walk: { ...gait.walk, speeds: gait.walk.poses.map((_, index) => RUN_UP[index] ?? 12) },
  attack,
};
