// How the shaman fights: a sun on his palm, the power of a charm, and a blade that he dances with.
import { hero_cast } from '../../motions/hero.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { lunge } from '../../motions/man.ts';
import type { Motion } from '../../tools/figure.ts';
import { numbers } from '../shared/whole_figure.ts';
import { feet } from './rig.ts';

const SPREAD = { x: -6, y: 14, turn: -46 };
export const cast = hero_cast({
  gathers: 5,
  release: 22,
  frames: 34,
  sound: 'cast/pmage_cast',
  light: 'magia',
  // The sun grows in his hand and bursts when he lets it go.
  pictures: [...numbers(25, 32), 33, 33, 34, 34, 35, 35, 36, 38, 41, 43, 45],
  keys: {
    5: {
      far_hand: { x: -20, y: 20, turn: 20 },
      near_hand: { x: -2, y: 6, turn: -14 },
      chest: 4,
      head: 6,
      hips: { x: -2, y: 5 },
    },
    14: {
      far_hand: { x: 3, y: -22, turn: -10 },
      near_hand: SPREAD,
      chest: -6,
      head: -6,
      hips: { x: -3, y: 1 },
      coat: 3,
    },
    19: {
      far_hand: { x: 2, y: -27, turn: -14 },
      near_hand: SPREAD,
      chest: -9,
      head: -8,
      hips: { x: -6, y: 2 },
      coat: 5,
    },
    22: {
      far_hand: { x: 12, y: -6, turn: 16 },
      near_hand: { x: -8, y: 18, turn: -60 },
      chest: 9,
      head: -6,
      hips: { x: 7, y: 5 },
      coat: -6,
    },
    26: {
      far_hand: { x: 12, y: -3, turn: 18 },
      near_hand: { x: -8, y: 18, turn: -58 },
      chest: 9,
      head: -6,
      hips: { x: 7, y: 5 },
      coat: 2,
    },
  },
});

export const shoot: Motion = {
  poses: between(
    {
      4: {
        far_hand: { x: -26, y: 4, turn: -10 },
        near_hand: { x: -2, y: 4, turn: -10 },
        chest: -4,
        head: 5,
        hips: { x: -4, y: 3 },
      },
      8: {
        far_hand: { x: -34, y: -12, turn: -40 },
        near_hand: { x: -3, y: 6, turn: -18 },
        chest: -10,
        head: 6,
        hips: { x: -8, y: 4 },
        coat: 3,
      },
      11: {
        far_hand: { x: 13, y: -8, turn: 24 },
        near_hand: { x: -8, y: 16, turn: -44 },
        chest: 10,
        head: -6,
        hips: { x: 8, y: 5 },
        coat: -7,
      },
      13: { far_hand: { x: 13, y: -4, turn: 32 }, chest: 11, head: -7, hips: { x: 8, y: 6 } },
      19: {
        far_hand: { x: 11, y: -4, turn: 24 },
        near_hand: { x: -7, y: 14, turn: -38 },
        chest: 9,
        head: -5,
        hips: { x: 7, y: 5 },
        coat: 2,
      },
      27: {
        far_hand: { x: 1, y: 3, turn: 4 },
        near_hand: { x: 0, y: 3, turn: 2 },
        chest: 2,
        hips: { x: 1, y: 3 },
      },
    },
    32,
  ),
  shown: { 2: { 'body/arrow': 1 }, 11: { 'body/arrow': 0 } },
  pictures: {
    2: { 'body/arrow': 24 },
    ...Object.fromEntries(
      numbers(11, 20).map((frame) => [frame, { 'all/arrow': 27 + ((frame - 11) % 4), 'body/arrow': 0 }]),
    ),
    21: { 'all/arrow': 0 },
  },
  flight: { part: 'all/arrow', start: 11, hit: 20, from: [116, -166] },
  events: { 9: { sound: 'attack/darkelf_shoot' }, 20: { attacker: 1 } },
};

/** A leap too quick for the eye, and a cut from above. */
export const attack: Motion = {
  poses: between(
    merge_keys(lunge({ hit: 14, front_foot: feet.far, rear_foot: feet.near, reach: 28 }), {
      7: { near_hand: { x: -4, y: 2, turn: -40 }, far_hand: { x: -8, y: 4 } },
      11: { near_hand: { x: 0, y: -6, turn: -60 }, near_forearm: { bend: 1 } },
      14: {
        near_forearm: { bend: -1 },
        near_hand: { x: 66, y: 66, turn: 64 },
        far_hand: { x: -30, y: 14, turn: 30 },
        coat: -8,
      },
      17: { near_hand: { x: 62, y: 84, turn: 88 }, coat: 3 },
      // The blade goes on round behind him, so that no ribbon crosses his face.
      20: { near_hand: { x: 14, y: 110, turn: 170 } },
      22: { near_hand: { x: -44, y: 72, turn: 250 }, near_forearm: { bend: -1 } },
      23: { near_forearm: { bend: 1 } },
      24: { near_hand: { x: -34, y: 24, turn: 310 } },
      28: { near_hand: { x: 0, y: 0, turn: 360 } },
    }),
    28,
  ),
  pictures: {
    ...Object.fromEntries(numbers(46, 57).map((picture, step) => [1 + step, { body: picture }])),
    13: { body: 0 },
  },
  events: { 12: { sound: 'attack/medium_weapon' }, 14: { attacker: 1 } },
};

/** The wind carries him to where he was going. */
export const arrive: Motion = {
  poses: Array.from({ length: 14 }, () => ({})),
  pictures: {
    ...Object.fromEntries(numbers(58, 69).map((picture, step) => [1 + step, { body: picture }])),
    13: { body: 0 },
  },
  opacity: Object.fromEntries(numbers(1, 13).map((frame) => [frame, { body: Math.min(100, frame * 9) }])),
};
