// How the elven hunter moves: light on his feet, and with his arrow always pointed at the enemy.
import { drawn_bow_shot } from '../../motions/bow_shot.ts';
import { on_stiff_legs } from '../../motions/firm_feet.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { fall_back, lunge, with_stiff_back } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, FORWARD, NEAR_FOOT, rig, STIFF_LEGS } from './rig.ts';

const [x, y] = FORWARD;
/** Moves `nock` to where it is when the string isn't drawn. */
const STRAIGHT = { x, y };
/**
 * Moves the near hand while the string is straight. The hand moves with `nock`, so that distance is taken off again.
 */
const hand = (right: number, down: number, turn = 0) => ({ x: right - x, y: down - y, turn });

/** Leans back from the blow like a sapling, and swings forward again. */
const back: Motion = {
  poses: on_stiff_legs(
    rig,
    STIFF_LEGS,
    between(
      {
        2: { hips: -8, head: -12, near_upper_arm: 4, far_upper_arm: -4 },
        5: { hips: -17, head: 4, near_upper_arm: 10, far_upper_arm: -8 },
        7: { hips: -5, head: 6 },
      },
      9,
    ),
  ),
};

const die: Motion = {
  poses: between(
    merge_keys(
      with_stiff_back(
        fall_back({
          landed: 11,
          frames: 13,
          near_foot: NEAR_FOOT,
          far_foot: FAR_FOOT,
          depth: 76,
          leg_length: 80,
        }),
      ),
      {
        2: { nock: STRAIGHT, near_upper_arm: -6, near_forearm: -16, cloak: 4 },
        6: {
          near_upper_arm: -56,
          near_forearm: -80,
          far_hand: { x: -6, y: -12, turn: -16 },
          cloak: { turn: -20, width: 1 },
        },
        10: {
          near_upper_arm: -104,
          near_forearm: -128,
          far_hand: { x: -8, y: -12, turn: -4 },
          cloak: { turn: 0, width: 0.6 },
        },
        13: {
          near_upper_arm: -112,
          near_forearm: -148,
          far_hand: { x: -42, y: 10, turn: 10 },
          nock: STRAIGHT,
          cloak: { turn: 8, width: 0.5 },
        },
      },
    ),
    13,
    { stays: true },
  ),
};

const LOW = { hips: { x: 7, y: 10, turn: 8 }, head: -6, far_hand: { x: 0, y: 2, turn: 2 } };
/** Crouches and takes aim, keeps as still as a tree, and rises again: it was nothing. */
const free2: Motion = {
  poses: between(
    {
      12: { ...LOW, near_foot: { x: 0, y: 0, turn: 0 }, far_foot: { x: 0, y: 0, turn: 0 } },
      24: { ...LOW, hips: { x: 7.4, y: 10.4, turn: 8.8 } },
      34: LOW,
      38: LOW,
      46: { hips: { x: 2, y: 4, turn: 2 }, head: 8, far_hand: { x: 0, y: 3, turn: 3 } },
      52: { head: 10 },
    },
    62,
  ),
};

/** Takes two breaths with the string at his cheek. */
const free1: Motion = {
  poses: between(
    {
      12: { hips: { y: 2, turn: 0.8 }, far_hand: { y: -1 }, nock: { x: -2 }, cloak: 2 },
      24: { hips: { y: 0, turn: 0 }, head: 5, far_hand: { y: 0 }, nock: { x: 0 }, cloak: -2 },
      36: { hips: { y: 2, turn: 0.8 }, far_hand: { y: -1 }, nock: { x: -2 }, cloak: 2 },
    },
    48,
  ),
};

const attack: Motion = {
  poses: between(
    merge_keys(with_stiff_back(lunge({ hit: 12, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 34 })), {
      // He eases the string forward, and his hand goes to the sword.
      2: { nock: STRAIGHT, near_forearm: { bend: 1 } },
      3: { near_hand: hand(34, 18, 10), near_forearm: { bend: 0 } },
      5: { near_hand: hand(0, 50, 40), near_forearm: { bend: -1 }, far_hand: { x: -10, y: 6, turn: 14 } },
      7: { near_hand: hand(18, 0, -40), near_forearm: { bend: 0 } },
      9: { near_hand: hand(-32, -30, -70), near_forearm: { bend: 1 }, cloak: -4 },
      10: { near_hand: hand(-30, -34, -76), near_forearm: { bend: 1 } },
      11: { near_hand: hand(16, -38, -30), near_forearm: { bend: 0 } },
      12: {
        near_hand: hand(46, -4, 4),
        near_forearm: { bend: -0.5 },
        far_hand: { x: -26, y: 14, turn: 30 },
        cloak: 14,
      },
      14: { near_hand: hand(42, 10, 24), near_forearm: { bend: -1 }, far_hand: { x: -26, y: 14, turn: 30 } },
      19: { near_hand: hand(0, 48, 40), cloak: -3, far_hand: { x: -6, y: 4, turn: 8 } },
      21: { near_hand: hand(34, 22, 10), near_forearm: { bend: -1 } },
      23: { nock: STRAIGHT, near_hand: { x: 0, y: 0, turn: 0 }, near_forearm: { bend: 0 } },
      25: { near_forearm: { bend: 1 } },
    }),
    28,
  ),
  shown: {
    4: { 'downhand/arrow/arrow': 0 },
    6: { 'downhand/sword': 1 },
    20: { 'downhand/sword': 0 },
    22: { 'downhand/arrow/arrow': 1 },
  },
  events: { 10: { sound: 'attack/small_weapon' }, 12: { attacker: 1 } },
};

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  shoot: drawn_bow_shot({
    forward: FORWARD,
    quiver: [-34, 46],
    held: 'downhand/arrow/arrow',
    flying: 'all/arrow',
  }),
  attack,
  ...walk_motions({
    feet: [FAR_FOOT, NEAR_FOOT],
    speed: 24,
    cycle: 24,
    reach: [42, -42],
    lift: 13,
    carriage: {
      hips: { x: 2, y: 6, turn: 6 },
      head: -4,
      far_hand: { x: -8, y: 14, turn: 20 },
      nock: { x: x * 0.35, y: y * 0.35 },
      cloak: 6,
    },
    swing: { far_hand: { x: 2, turn: 2 } },
    bounce: { hips: { y: -2.5 }, cloak: 3 },
  }),
};
