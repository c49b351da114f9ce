// How the dwarf fights: he throws his hammer and it comes back to him, or he strikes the ground and wakes the rock.
import { between, merge_keys } from '../../motions/key_poses.ts';
import { lunge } from '../../motions/man.ts';
import type { Motion } from '../../tools/figure.ts';
import { numbers } from '../shared/whole_figure.ts';
import { ERUPTION } from './magic.ts';
import { feet } from './rig.ts';
import { SPINNING } from './thrown.ts';

/**
 * On the way down the elbow goes over his shoulder. At the end it hangs below the arm, where it doesn't hide his beard.
 */
const OVER = { bend: 1 };
const UNDER = { bend: -1 };
const DRAWN_BACK = { x: -8, y: 4 };
const UP = { x: 26, y: -44, turn: 4 };
const ON_THE_GROUND = { x: 94, y: 48, turn: 122 };
export const cast: Motion = {
  poses: between(
    {
      5: {
        near_hand: { x: -3, y: 10, turn: -10 },
        far_hand: { x: -3, y: 4, turn: 6 },
        chest: 4,
        head: 4,
        hips: { x: -2, y: 5 },
      },
      13: {
        near_hand: UP,
        far_hand: { x: 4, y: -16, turn: -30 },
        chest: -7,
        head: -8,
        hips: { x: -3, y: 0 },
      },
      17: {
        near_hand: { ...UP, turn: -6 },
        far_hand: { x: 4, y: -18, turn: -34 },
        chest: -11,
        head: -8,
        hips: { x: -5, y: 1 },
      },
      19: {
        near_hand: { x: 78, y: -20, turn: 70 },
        near_forearm: OVER,
        near_upper_arm: { x: 0, y: 0 },
        chest: 8,
        head: -2,
        hips: { x: 5, y: 4 },
      },
      20: {
        near_hand: ON_THE_GROUND,
        near_forearm: UNDER,
        near_upper_arm: DRAWN_BACK,
        far_hand: { x: -14, y: 4, turn: 20 },
        chest: 17,
        head: -8,
        hips: { x: 8, y: 9 },
      },
      28: {
        near_hand: ON_THE_GROUND,
        far_hand: { x: -12, y: 4, turn: 18 },
        chest: 17,
        head: -12,
        hips: { x: 8, y: 9 },
      },
      31: { near_forearm: UNDER, near_upper_arm: DRAWN_BACK },
      32: { near_hand: { x: 62, y: -34, turn: 46 }, near_forearm: OVER },
      35: {
        near_hand: { x: 16, y: -26, turn: 4 },
        near_upper_arm: { x: 0, y: 0 },
        chest: 4,
        head: -2,
        hips: { x: 2, y: 4 },
      },
      37: {
        near_hand: { x: -2, y: 6, turn: -6 },
        far_hand: { x: 0, y: 2, turn: 2 },
        chest: -1,
        hips: { x: 0, y: 2 },
      },
    },
    40,
  ),
  pictures: {
    ...Object.fromEntries(ERUPTION.map((picture, step) => [20 + step, { magia: picture }])),
    [20 + ERUPTION.length]: { magia: 0 },
  },
  opacity: { 30: { magia: 70 }, 31: { magia: 35 }, 32: { magia: 100 } },
  events: { 6: { sound: 'cast/gnom_cast' }, 20: { attacker: 1, waiting_start: 1 } },
};

const THROWN = { x: 94, y: 30, turn: 96 };
export const shoot: Motion = {
  poses: between(
    {
      5: {
        near_hand: { x: -4, y: 6, turn: -24 },
        far_hand: { x: 4, y: -8, turn: -16 },
        chest: -8,
        head: 5,
        hips: { x: -5, y: 3 },
      },
      8: {
        near_hand: { x: -2, y: -4, turn: -40 },
        far_hand: { x: 5, y: -10, turn: -20 },
        chest: -12,
        head: 7,
        hips: { x: -7, y: 3 },
      },
      10: { near_hand: { x: 44, y: -46, turn: 20 }, chest: -2, head: 2, hips: { x: 0, y: 2 } },
      11: { near_forearm: OVER, near_upper_arm: { x: 0, y: 0 } },
      12: {
        near_hand: THROWN,
        near_forearm: UNDER,
        near_upper_arm: DRAWN_BACK,
        far_hand: { x: -16, y: 6, turn: 24 },
        chest: 11,
        head: -6,
        hips: { x: 8, y: 5 },
      },
      15: {
        near_hand: { x: 78, y: 48, turn: 124 },
        far_hand: { x: -14, y: 6, turn: 20 },
        chest: 12,
        head: -8,
        hips: { x: 8, y: 6 },
      },
      20: { near_hand: { x: 8, y: 40, turn: 60 }, near_forearm: UNDER, near_upper_arm: DRAWN_BACK },
      22: { near_forearm: OVER },
      // He reaches up, and the hammer is back in his hand.
      24: {
        near_upper_arm: { x: 0, y: 0 },
        near_hand: { x: 22, y: -40, turn: 14 },
        far_hand: { x: -2, y: 2, turn: 4 },
        chest: -3,
        head: -4,
        hips: { x: 0, y: 1 },
      },
      27: { near_hand: { x: 14, y: -30, turn: 2 }, chest: -4, hips: { x: -2, y: 4 } },
      32: { near_hand: { x: -1, y: 5, turn: -5 }, chest: 2, hips: { x: 0, y: 3 } },
    },
    36,
  ),
  shown: { 12: { weapon: 0 }, 23: { weapon: 1 } },
  opacity: { 23: { weapon: 25 }, 24: { weapon: 60 }, 25: { weapon: 100 } },
  pictures: {
    ...Object.fromEntries(
      numbers(12, 21).map((frame) => [frame, { 'all/arrow': SPINNING[(frame - 12) % SPINNING.length] }]),
    ),
    22: { 'all/arrow': 0 },
  },
  flight: { part: 'all/arrow', start: 12, hit: 21, from: [96, -122] },
  events: { 10: { sound: 'attack/medium_weapon' }, 21: { attacker: 1 } },
};

/** He vanishes in one place and strikes in another. */
export const attack: Motion = {
  poses: between(
    merge_keys(lunge({ hit: 14, front_foot: feet.far, rear_foot: feet.near, reach: 16 }), {
      8: { near_hand: UP },
      11: { near_hand: { ...UP, turn: -8 } },
      13: { near_forearm: OVER, near_upper_arm: { x: 0, y: 0 } },
      14: {
        near_hand: { x: 94, y: 38, turn: 104 },
        near_forearm: UNDER,
        near_upper_arm: DRAWN_BACK,
        far_hand: { x: -14, y: 4, turn: 20 },
      },
      17: { near_hand: { x: 92, y: 50, turn: 114 } },
      19: { near_forearm: UNDER, near_upper_arm: DRAWN_BACK },
      20: { near_hand: { x: 62, y: -36, turn: 48 }, near_forearm: OVER },
      23: { near_hand: { x: 22, y: -34, turn: 6 }, near_upper_arm: { x: 0, y: 0 } },
    }),
    28,
  ),
  pictures: {
    ...Object.fromEntries(numbers(38, 46).map((picture, step) => [1 + step, { body: picture }])),
    10: { body: 0 },
  },
  events: { 1: { sound: 'run/gnom_teleport' }, 12: { sound: 'attack/medium_weapon' }, 14: { attacker: 1 } },
};

const RIG = { teleport: 1, stolb: 1, voronka: 1 } as const;
/** Light breaks out of the rock, and he comes out with it. */
export const arrive: Motion = {
  poses: Array.from({ length: 22 }, () => ({})),
  shown: { 1: RIG, 22: { teleport: 0, stolb: 0, voronka: 0 } },
  pictures: {
    ...Object.fromEntries(
      [...numbers(47, 53), ...numbers(59, 65)].map((picture, step) => [2 + step, { body: picture }]),
    ),
    1: { body: 47 },
    16: { body: 0 },
  },
  opacity: Object.fromEntries(
    numbers(1, 22).map((frame) => [
      frame,
      {
        teleport: frame < 22 ? Math.round(100 * Math.sin((Math.PI * frame) / 22)) : 0,
        body: Math.min(100, frame * 7),
      },
    ]),
  ),
  events: { 1: { sound: 'run/gnom_teleport' } },
};
