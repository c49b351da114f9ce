// How the orc moves: like a drawn bow, always about to leap.
import { on_stiff_legs } from '../../motions/firm_feet.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { lunge, with_stiff_back } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, FAR_LEG, FREE_AXE, NEAR_FOOT, NEAR_LEG, rig } from './rig.ts';

/** For sequences that may only turn hips and breast: his legs stay stiff, and his feet on the ground. */
const on_his_legs = (poses: readonly Pose[]) => on_stiff_legs(rig, [NEAR_LEG, FAR_LEG], poses);

const back: Motion = {
  poses: on_his_legs(
    between(
      {
        3: { hips: { turn: -9 }, head: -10, near_arm: 14, far_arm: -16 },
        7: { hips: { turn: -20 }, head: -14, near_arm: 40, near_forearm: -20, far_arm: -56 },
        11: { hips: { turn: -2 }, head: 8, near_arm: 2, far_arm: 6 },
      },
      15,
    ),
  ),
};

/** Sinks to his knees, axes still up, then falls on his face. */
const die: Motion = {
  poses: between(
    {
      1: { hips: { x: -1, y: 1.7 }, head: -10, near_thigh: -5, near_shin: 12, far_shin: 10 },
      5: {
        hips: { x: -3, y: 12, turn: -7 },
        head: -22,
        near_arm: 24,
        far_arm: -34,
        near_thigh: -18,
        near_shin: 65,
        far_shin: 60,
      },
      7: { hips: { x: -2, y: 22, turn: -6 }, near_thigh: -21, near_shin: 88, far_shin: 84 },
      10: {
        hips: { x: 0, y: 36, turn: -4 },
        head: -4,
        near_arm: -10,
        near_forearm: 0,
        far_arm: 6,
        far_forearm: -20,
        near_thigh: -20,
        near_shin: 108,
        far_thigh: 0,
        far_shin: 112,
      },
      14: {
        hips: { x: 6, y: 74, turn: 58 },
        head: -20,
        near_arm: -60,
        near_forearm: -16,
        far_arm: -60,
        near_thigh: -46,
        near_shin: 50,
        far_thigh: 16,
        far_shin: 30,
      },
      16: { hips: { x: 3, y: 99, turn: 94 }, head: -16, near_arm: -100, far_arm: -104, far_forearm: 0 },
      17: { hips: { x: 3, y: 97, turn: 89 } },
      18: {
        hips: { x: 3, y: 102.6, turn: 92 },
        head: -24,
        near_arm: -96,
        near_forearm: -44,
        far_arm: -116,
        far_forearm: 4,
        near_thigh: -38,
        near_shin: 10,
        far_thigh: 18,
        far_shin: -20,
      },
    },
    18,
    { stays: true },
  ),
};

/** Puts the free axe at a point of the figure. Poses measure from its place in the hand. */
const axe_at = (x: number, y: number) => ({ x: x - FREE_AXE[0], y: y - FREE_AXE[1] });

/** Throws an axe up, watches it turn, and catches it. */
const free2: Motion = {
  poses: between(
    {
      1: { far_arm: 0 },
      6: { far_forearm: -8 },
      12: { near_arm: 88, head: -18, far_arm: 10, far_forearm: -6 },
      13: { near_arm: 92, free_axe: { ...axe_at(42, -167.5), turn: 92 } },
      17: { near_arm: 98 },
      24: { near_arm: 84, near_forearm: 0, free_axe: axe_at(44, -225.6), head: -18, far_arm: 4 },
      36: {
        near_arm: 92,
        near_forearm: -8,
        free_axe: { ...axe_at(42, -160.7), turn: 806 },
        head: -6,
        far_arm: 4,
      },
      40: { near_arm: 98, near_forearm: -8 },
      48: {
        near_arm: 94,
        near_forearm: -2,
        free_axe: { ...axe_at(42, -166), turn: 812 },
        far_forearm: -6,
      },
      56: { near_arm: 34, near_forearm: 6, head: 8, far_arm: -4 },
    },
    64,
  ),
  shown: {
    13: { 'rhand/downhand/axe': 0, 'rhand/downhand/axe/w0': 0, arrow: 1, 'arrow/w0': 1 },
    49: { 'rhand/downhand/axe': 1, 'rhand/downhand/axe/w0': 1, arrow: 0, 'arrow/w0': 0 },
  },
};

const BENT_BACK = { turn: -12 };
/** Beats the air with both axes and dares the enemy to come. */
const free1: Motion = {
  poses: on_his_legs(
    between(
      {
        6: { hips: { turn: -7 }, near_arm: 26, far_arm: -60 },
        12: { hips: BENT_BACK, head: -16, near_arm: 58, far_arm: -112 },
        13: { hips: BENT_BACK, near_arm: 56, far_arm: -108, far_forearm: 0 },
        18: { hips: { turn: 2 }, near_arm: 0, far_arm: -30, far_forearm: 10 },
        24: { hips: { turn: 11 }, head: -16, near_arm: -76, far_arm: 36, far_forearm: 10 },
        33: { hips: { turn: 2 }, head: 4, near_arm: 6, far_arm: -6 },
      },
      40,
    ),
  ),
};

const HIT = 11;
/** One axe comes from behind his head, the other close after it. The first goes on down and back, clear of his face. */
const attack: Motion = {
  poses: between(
    merge_keys(with_stiff_back(lunge({ hit: HIT, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 36 })), {
      5: { near_arm: 14, near_forearm: -14, near_axe: -14, far_arm: 26 },
      8: { near_arm: 46, near_forearm: -20, near_axe: -20, far_arm: 34 },
      9: { near_arm: 96, near_forearm: -40 },
      10: { near_arm: 130, near_forearm: -60, near_axe: 4 },
      [HIT]: { near_arm: 198, near_forearm: -84, near_axe: 20, far_arm: 24 },
      [HIT + 1]: { near_arm: 202, near_forearm: -70, near_axe: 34 },
      [HIT + 3]: { near_arm: 204, near_forearm: -54, near_axe: 30, far_arm: -34, far_forearm: -24 },
      [HIT + 5]: { near_arm: 226, far_arm: 18, far_forearm: 10, far_axe: 30 },
      [HIT + 8]: { near_arm: 300, near_forearm: -20, near_axe: 10, far_axe: 4 },
      [HIT + 11]: { near_arm: 350, near_forearm: -4 },
      [HIT + 13]: { near_arm: 360 },
    }),
    HIT + 13,
  ),
  events: { 8: { sound: 'attack/medium_weapon' }, [HIT]: { attacker: 1 } },
};

const STILL = { x: 0, y: 0, turn: 0 };
/** Keeps his feet where they are, so that his legs follow them. */
const STANDING: Pose = { near_foot: STILL, far_foot: STILL };

const RELEASE = 10;
const LANDED = RELEASE + 10;
/**
 * The axe whirls to its target. Until it hits, his trunk keeps still: the axe is attached to it and would fly askew.
 */
const shoot: Motion = {
  poses: between(
    {
      5: {
        hips: { x: -6, y: 3, turn: -12 },
        head: 6,
        near_arm: 30,
        near_forearm: -24,
        near_axe: -20,
        far_arm: -14,
      },
      7: { hips: { x: -5, y: 3, turn: -12 }, near_arm: 36, near_forearm: -30, near_axe: -26, far_arm: -10 },
      [RELEASE]: {
        hips: STILL,
        head: 0,
        near_arm: 136,
        near_forearm: -70,
        near_axe: 0,
        far_arm: 26,
        whirl: 66,
      },
      [RELEASE + 1]: { near_arm: 186, near_forearm: -66 },
      [RELEASE + 3]: { near_arm: 204, near_forearm: -50, far_arm: 30 },
      [LANDED]: { hips: STILL, near_arm: 230, near_forearm: -40, far_arm: 10, whirl: 1506 },
      // He takes another axe from his back.
      [LANDED + 4]: {
        hips: { x: -2, y: 2, turn: -5 },
        near_arm: 400,
        near_forearm: 50,
        head: 6,
        whirl: 1506,
      },
      [LANDED + 7]: { near_arm: 410, near_forearm: 40 },
      [LANDED + 14]: { near_arm: 360 },
    },
    LANDED + 14,
  ).map((pose) => ({ ...STANDING, ...pose })),
  shown: { [RELEASE]: { 'rhand/downhand/axe': 0 }, [LANDED + 6]: { 'rhand/downhand/axe': 1 } },
  flight: { part: 'arrow', start: RELEASE, hit: LANDED, from: [36, -158] },
  events: { [RELEASE - 1]: { sound: 'attack/hand_weapon' }, [LANDED]: { attacker: 1 } },
};

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  shoot,
  attack,
  ...walk_motions({
    feet: [FAR_FOOT, NEAR_FOOT],
    speed: 12,
    cycle: 12,
    reach: [42, -42],
    lift: 14,
    carriage: { hips: { x: 3, y: 5, turn: 9 }, head: -6, near_arm: -14, far_arm: 20 },
    swing: { hips: { turn: 2 }, near_arm: -14, far_arm: 14 },
    bounce: { hips: { y: -4 }, near_axe: 7, far_axe: -7 },
    step_sound: 'step1',
  }),
};
