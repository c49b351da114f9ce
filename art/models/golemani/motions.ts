// How the giant moves: tons of metal that take their time, and then cannot be stopped.
import { raise_heel } from '../../motions/feet.ts';
import { between } from '../../motions/key_poses.ts';
import { walk_motions } from '../../motions/walk.ts';
import { below_its_hip } from '../../motions/wide_stance.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, NEAR_FOOT } from './rig.ts';

/** Pixels per unit in which the figure's data measure the movements of the body. */
const UNIT = 0.4;

/** On his knees, with the shins flat on the ground behind them. */
const KNEELING: Pose = {
  near_foot: { x: -17, y: 8, turn: 150 },
  far_foot: { x: -32, y: 10, turn: 150 },
};

/** Sinks to his knees, stays there for a moment, and topples on his back. */
const die: Motion = {
  poses: between(
    {
      4: {
        hips: { y: 14 * UNIT },
        head: 6,
        near_foot: { x: 0, y: 0, turn: 0 },
        far_foot: { x: 0, y: 0, turn: 0 },
      },
      6: { near_foot: { x: -9, y: -17, turn: 50 }, far_foot: { x: -16, y: -15, turn: 50 } },
      8: { hips: { y: 100 * UNIT }, head: 24, ...KNEELING },
      10: {
        hips: { x: 0, y: 100 * UNIT, turn: 0, width: 1 },
        head: 30,
        near_arm: -12,
        far_arm: 40,
        mace: 10,
        blade: 0,
        far_forearm: 0,
        ...KNEELING,
      },
      13: { hips: { x: -16, y: 132 * UNIT, turn: -38 }, far_arm: -30, near_arm: -30 },
      15: { hips: { x: -26, y: 196 * UNIT, turn: -86, width: 0.66 }, far_arm: -20 },
      16: { hips: { x: -27, y: 186 * UNIT, turn: -84 }, mace: -20 },
      18: {
        hips: { x: -28, y: 200 * UNIT, turn: -90, width: 0.62 },
        head: 50,
        near_arm: -40,
        mace: 6,
        far_arm: 40,
        far_forearm: 24,
        blade: 34,
        near_foot: { x: 0, y: 0, turn: 12 },
        far_foot: { x: 0, y: 0, turn: 4 },
      },
    },
    18,
    { stays: true },
  ),
};

const STANDING = { near_foot: { x: 0, y: 0 }, far_foot: { x: 0, y: 0 } };
const back: Motion = {
  poses: between(
    {
      1: STANDING,
      2: { hips: { x: -5, turn: -13 }, head: -8, near_arm: 6, far_arm: -4 },
      5: {
        hips: { x: -13, y: 6, turn: -30 },
        head: 10,
        near_arm: 26,
        near_forearm: -14,
        mace: -12,
        far_arm: 22,
      },
      6: { hips: { x: -11, turn: -24 } },
      7: { hips: { x: -8, turn: -18 }, near_arm: 10, mace: 10 },
      8: { hips: { x: -5, turn: -12 }, head: 4 },
      9: { hips: { x: -2, turn: -6 }, ...STANDING },
    },
    10,
  ),
};

/** Something is stuck in his shoulders: he rolls them until it gives. */
const free2: Motion = {
  poses: between(
    {
      12: { near_arm: { x: 9, y: -9, turn: 4 }, far_arm: { x: -6, y: 8, turn: 6 }, head: 13 },
      24: { near_arm: { x: -7, y: 7, turn: -4 }, far_arm: { x: 5, y: -7, turn: -5 }, head: 13 },
    },
    36,
  ),
};

/** Lifts both weapons to the sky. */
const free1: Motion = {
  poses: between(
    {
      0: { near_arm: 0 },
      8: { head: -10, near_arm: 0 },
      20: { far_arm: -58 },
      28: { near_arm: 146 },
      32: { far_arm: -66 },
      40: { near_arm: 154, head: -10 },
    },
    48,
  ),
};

/** Swings the cleaver up behind his head and brings it down with all his weight. The mace keeps the balance. */
const attack: Motion = {
  poses: between(
    {
      6: {
        hips: { x: -13, y: 5, turn: -14 },
        near_arm: -20,
        mace: -14,
        far_arm: { x: -4, y: -8, turn: -46 },
        far_forearm: -16,
        blade: -12,
        head: 8,
        near_foot: { x: 0, y: 0 },
        far_foot: { x: 0, y: 0, turn: 0 },
      },
      8: {
        hips: { x: -11, y: 4, turn: -15 },
        far_arm: { x: -4, y: -10, turn: -54 },
        far_forearm: -18,
        blade: -18,
        far_foot: { x: 8, y: -16, turn: -8 },
      },
      10: {
        hips: { x: 10, y: 5, turn: 6 },
        near_foot: { x: 0, y: 0, turn: 0 },
        far_arm: -30,
        far_forearm: 0,
        blade: 6,
        far_foot: { x: 32, y: -8, turn: -4 },
      },
      11: { hips: { x: 22, y: 13, turn: 16 }, far_foot: { x: 36, y: 0, turn: 0 } },
      12: {
        hips: { x: 27, y: 18, turn: 21 },
        near_foot: raise_heel(NEAR_FOOT, 26),
        near_arm: 44,
        mace: 16,
        far_arm: { x: 8, y: 4, turn: 2 },
        far_forearm: 24,
        blade: 28,
        head: -14,
      },
      15: {
        hips: { x: 27, y: 19, turn: 22 },
        near_foot: raise_heel(NEAR_FOOT, 28),
        far_arm: 4,
        blade: 32,
        near_arm: 38,
        far_foot: { x: 36, y: 0 },
      },
      19: {
        hips: { x: 12, y: 8, turn: 9 },
        near_foot: { x: 0, y: 0, turn: 0 },
        far_foot: { x: 17, y: -9, turn: -4 },
        near_arm: 4,
      },
      21: { far_foot: { x: 0, y: 0, turn: 0 } },
    },
    23,
  ),
  events: { 7: { sound: 'attack/medium_weapon' }, 12: { attacker: 1 } },
};

/** His trunk stays as steady as a tower, while the shoulders heave with every step. */
const gait = walk_motions({
  feet: [below_its_hip(FAR_FOOT, 17), below_its_hip(NEAR_FOOT, -17)],
  speed: 14,
  cycle: 13,
  start: 16,
  reach: [35, -35],
  lift: 15,
  roll: [4, 16],
  carriage: { near_arm: -6, far_arm: 6, far_forearm: 10 },
  swing: { near_arm: { turn: 17, x: -3 }, far_arm: { turn: 12, x: 3 } },
  bounce: { near_arm: { y: -2.5 }, far_arm: { y: -2.5 } },
  stop: 5,
});

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  ...gait,
};
