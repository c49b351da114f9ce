// How the goblin moves: short legs that must hurry, long arms that swing, and no manners.
import { between } from '../../motions/key_poses.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, NEAR_FOOT } from './rig.ts';

/** Tumbles onto his back, rolls half over, and lies still. */
const die: Motion = {
  poses: between(
    {
      2: { hips: { x: -4, y: 1, turn: -14 }, head: -10, near_arm: -8, far_arm: -20 },
      5: {
        hips: { x: -10, y: 4, turn: -52 },
        head: -14,
        near_arm: 46,
        near_forearm: -30,
        club: -6,
        far_arm: -60,
        near_foot: { x: 20, y: -14, turn: -30 },
        far_foot: { x: 22, y: -26, turn: -50 },
      },
      8: {
        hips: { x: -12, y: 30, turn: -102 },
        head: 6,
        near_arm: 90,
        near_forearm: -60,
        club: -20,
        far_arm: -84,
        near_foot: { x: 44, y: -16, turn: -78 },
        far_foot: { x: 22, y: -40, turn: -84 },
      },
      9: { hips: { x: -12, y: 26, turn: -94 }, far_arm: -70 },
      11: {
        hips: { x: -12, y: 30, turn: -86 },
        head: -4,
        near_arm: 88,
        near_forearm: -62,
        club: -18,
        far_arm: -96,
        near_foot: { x: 58, y: 22, turn: -84 },
        far_foot: { x: 28, y: 10, turn: -88 },
      },
    },
    11,
    { stays: true },
  ),
};

const back: Motion = {
  poses: between(
    {
      3: {
        hips: { x: -8, y: 2, turn: -18 },
        head: -14,
        near_arm: 24,
        far_arm: -40,
        near_foot: { x: -3, y: -1, turn: -6 },
        far_foot: { x: -4, y: -4, turn: -12 },
      },
      5: { hips: { x: -4, y: 2, turn: -10 }, head: 4 },
    },
    8,
  ),
};

const SCRATCHING: Pose = {
  hips: { x: 5, y: 3, turn: 9 },
  head: 14,
  near_arm: 16,
  near_forearm: -10,
  club: 20,
  far_arm: { turn: -56, x: -2 },
  far_forearm: -44,
};
/** Scratches behind his far ear until he has caught what lives there. */
const free2: Motion = {
  poses: between(
    {
      12: {
        hips: { x: 2, y: 2, turn: 4 },
        head: -10,
        near_arm: 14,
        near_forearm: -10,
        club: 20,
        far_arm: { turn: -40, x: 0 },
      },
      24: SCRATCHING,
      26: { ...SCRATCHING, far_forearm: -28 },
      28: SCRATCHING,
      30: { ...SCRATCHING, far_forearm: -26 },
      32: SCRATCHING,
      34: { ...SCRATCHING, far_forearm: -28 },
      36: SCRATCHING,
      38: { ...SCRATCHING, far_forearm: -26 },
      // Caught it.
      40: SCRATCHING,
      42: SCRATCHING,
      48: { head: -6, far_forearm: -20 },
    },
    54,
  ),
};

const CROUCHING: Pose = {
  hips: { x: 2, y: 13, turn: 7 },
  head: -4,
  near_arm: -18,
  near_forearm: 0,
  club: 0,
  far_arm: 16,
  far_forearm: 10,
  near_foot: { x: 0, y: 0, turn: 0 },
  far_foot: { x: 0, y: 0, turn: 0 },
};
/** Jumps for joy and waves his arms and the club. */
const free1: Motion = {
  poses: between(
    {
      12: CROUCHING,
      16: {
        hips: { x: 2, y: -6, turn: 0 },
        near_foot: { x: 0, y: 0, turn: 0 },
        far_foot: { x: 0, y: 0, turn: 0 },
      },
      28: {
        hips: { x: 0, y: -46, turn: -4 },
        head: -12,
        near_arm: 54,
        near_forearm: 14,
        club: 16,
        far_arm: -74,
        far_forearm: -24,
        near_foot: { x: 2, y: -36, turn: 18 },
        far_foot: { x: 2, y: -40, turn: 14 },
      },
      34: { club: -10, far_forearm: 0 },
      46: {
        near_foot: { x: 0, y: 0, turn: 0 },
        far_foot: { x: 0, y: 0, turn: 0 },
        hips: { x: 2, y: 2, turn: 4 },
      },
      50: CROUCHING,
      53: CROUCHING,
    },
    63,
  ),
};

/** The club comes over his head in a great arc, and its weight pulls him along. */
const attack: Motion = {
  poses: between(
    {
      5: {
        hips: { x: -10, y: 4, turn: -15 },
        head: 8,
        near_arm: -30,
        near_forearm: -10,
        club: -22,
        far_arm: -20,
        far_forearm: -14,
        far_foot: { x: 0, y: 0, turn: 0 },
        near_foot: { x: 0, y: 0, turn: 0 },
      },
      7: {
        hips: { x: -9, y: 3, turn: -18 },
        near_arm: -32,
        club: -26,
        far_foot: { x: 8, y: -12, turn: -14 },
      },
      9: {
        hips: { x: 12, y: -3, turn: 4 },
        near_arm: 66,
        near_forearm: 0,
        club: -10,
        far_foot: { x: 28, y: -5 },
      },
      10: {
        hips: { x: 24, y: 5, turn: 18 },
        near_arm: { turn: 146, x: 10, y: 5 },
        near_forearm: -30,
        club: -14,
        far_foot: { x: 31, y: 0, turn: 0 },
      },
      11: {
        hips: { x: 28, y: 9, turn: 24 },
        head: -12,
        near_arm: { turn: 212, x: 12, y: 11 },
        near_forearm: -96,
        club: -24,
        far_arm: -24,
        far_forearm: -10,
        near_foot: { x: 8, y: -4, turn: 18 },
      },
      14: {
        hips: { x: 29, y: 10, turn: 25 },
        near_arm: { turn: 214, x: 12, y: 12 },
        near_forearm: -96,
        club: -26,
        far_arm: -20,
        far_foot: { x: 31, y: 0, turn: 0 },
        near_foot: { x: 9, y: -4, turn: 18 },
      },
      18: {
        hips: { x: 12, y: 4, turn: 8 },
        near_arm: { turn: 66, x: 2, y: 0 },
        near_forearm: -14,
        club: 0,
        far_foot: { x: 14, y: -7, turn: -6 },
      },
      20: { far_foot: { x: 0, y: 0, turn: 0 }, near_foot: { x: 0, y: 0, turn: 0 } },
    },
    22,
  ),
  events: { 7: { sound: 'attack/medium_weapon' }, 11: { attacker: 1 } },
};

const gait = walk_motions({
  feet: [FAR_FOOT, NEAR_FOOT],
  speed: 16,
  cycle: 9,
  start: 18,
  reach: [30, -28],
  lift: 12,
  roll: [10, 22],
  carriage: { hips: { x: 2, y: 2, turn: 5 }, near_arm: -6, far_arm: 14, far_forearm: 8 },
  swing: { hips: { turn: 4 }, near_arm: 9, far_arm: 12, head: -4 },
  bounce: { hips: { y: -3.5 }, club: 4 },
});
/** Ticks per cell in the first frames of a walk, while he is getting up to speed. */
const RUN_UP = [24, 22, 20, 18];

/** Stretches the trousers down to the boots in every pose. The rig only does so when a pose names the knees. */
const trousered = (motion: Motion): Motion => ({
  ...motion,
  poses: motion.poses.map((pose) => ({ ...pose, near_knee: 0, far_knee: 0 })),
});

export const motions: Record<string, Motion> = {
  die: trousered(die),
  back: trousered(back),
  free2: trousered(free2),
  free1: trousered(free1),
  stopwalk: trousered(gait.stopwalk),
  walk: trousered({ ...gait.walk, speeds: gait.walk.poses.map((_, index) => RUN_UP[index] ?? 16) }),
  attack: trousered(attack),
};
