// How the swordsman moves. Both hands stay on the grip: the far arm follows the near hand by itself.
import { type Foot, planted } from '../../motions/feet.ts';
import { between } from '../../motions/key_poses.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Motion } from '../../tools/figure.ts';

const FAR_FOOT: Foot = { joint: 'far_foot', ankle: [41, -20], ground: -4, height: 16, heel: 9, ball: 13 };
const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: [-45, -18],
  ground: 2,
  height: 17,
  heel: 10,
  ball: 13,
  flat: -9.7,
};
const STANDING = planted([FAR_FOOT, NEAR_FOOT]);

const back: Motion = {
  poses: between(
    {
      2: { hips: { x: -5, y: 1 }, chest: -9, head: -10, near_hand: { x: -2, y: -4, turn: -6 }, cloak: 4 },
      4: { hips: { x: -9, y: 3 }, chest: -14, head: -17, near_hand: { x: -6, y: -2, turn: -12 }, cloak: 9 },
      7: { hips: { x: -4, y: 4 }, chest: -5, head: -4, near_hand: { x: -4, y: 3, turn: -4 }, cloak: -3 },
      9: { hips: { x: 0, y: 2 }, chest: 1, head: 2, cloak: -2 },
    },
    11,
  ),
};

const attack: Motion = {
  poses: between(
    {
      // Wind-up: the weight goes back, the sword up over the shoulder.
      5: {
        hips: { x: -10, y: 3 },
        chest: -12,
        head: 6,
        near_hand: { x: -42, y: -38, turn: -62 },
        cloak: -4,
      },
      7: {
        hips: { x: -6, y: 2 },
        chest: -12,
        near_hand: { x: -40, y: -46, turn: -70 },
        far_foot: { x: 0, y: 0, turn: 0 },
      },
      9: {
        hips: { x: 14, y: 0 },
        chest: 6,
        head: 2,
        near_hand: { x: 4, y: -44, turn: 0 },
        far_foot: { x: 26, y: -6, turn: -8 },
        cloak: 10,
      },
      10: {
        hips: { x: 24, y: 7 },
        chest: 18,
        head: -6,
        near_hand: { x: 22, y: -10, turn: 52 },
        far_foot: { x: 32, y: 0, turn: 0 },
      },
      11: { hips: { x: 28, y: 10 }, chest: 22, head: -10, near_hand: { x: 14, y: 14, turn: 82 }, cloak: 16 },
      13: {
        hips: { x: 28, y: 11 },
        chest: 23,
        head: -12,
        near_hand: { x: 8, y: 20, turn: 92 },
        cloak: 4,
        far_foot: { x: 32, y: 0, turn: 0 },
      },
      17: { hips: { x: 12, y: 5 }, chest: 10, head: -5, near_hand: { x: 4, y: 12, turn: 50 }, cloak: -4 },
      18: { far_foot: { x: 12, y: -5, turn: -4 } },
      20: { far_foot: { x: 0, y: 0, turn: 0 } },
    },
    22,
  ),
  events: { 7: { sound: 'attack/large_weapon' }, 10: { attacker: 1 } },
};

const free1: Motion = {
  poses: between(
    {
      12: { ...STANDING, hips: { y: 2.5 }, chest: 2, head: -2, near_hand: { y: 3, turn: 3 }, cloak: 2 },
      22: { ...STANDING, hips: { y: 0.5 }, chest: -0.5, head: 9, cloak: -1.5 },
      34: { hips: { y: 2.5 }, chest: 2, head: -3, near_hand: { y: 3, turn: 3 }, cloak: 2 },
    },
    45,
  ),
};

const free2: Motion = {
  poses: between(
    {
      4: { hips: { y: 3 }, chest: 4, near_hand: { x: 3, y: 8, turn: 8 } },
      10: { hips: { x: -3, y: 1 }, chest: -6, near_hand: { x: -16, y: -52, turn: -34 } },
      16: { hips: { x: -6, y: 1 }, chest: -12, head: 8, near_hand: { x: -46, y: -66, turn: -96 }, cloak: 6 },
      22: { chest: -11, head: 12, near_hand: { x: -45, y: -64, turn: -100 } },
      28: { hips: { x: -6, y: 2 }, chest: -12, head: 6, near_hand: { x: -46, y: -66, turn: -95 }, cloak: 4 },
      34: { hips: { x: 0, y: 3 }, chest: 2, near_hand: { x: -6, y: -30, turn: -20 } },
    },
    39,
  ),
};

const die: Motion = {
  poses: between(
    {
      3: { hips: { x: -6, y: 4 }, chest: -14, head: -14, near_hand: { x: -4, y: -6, turn: 10 } },
      7: { hips: { x: -18, y: 22 }, chest: -46, head: -12, near_foot: { x: 12, y: 0, turn: 10 } },
      12: {
        hips: { x: -22, y: 76 },
        chest: -103,
        head: -10,
        near_hand: { x: -16, y: 12, turn: 34 },
        near_foot: { x: 60, y: 0, turn: -30 },
        far_foot: { x: 14, y: -6, turn: -40 },
        cloak: { turn: -30, height: 0.8 },
      },
      16: { hips: { x: -24, y: 72 }, chest: -85, head: -32 },
      22: {
        hips: { x: -24, y: 77 },
        chest: -95,
        head: -25,
        near_hand: { x: -20, y: 8, turn: 150 },
        near_foot: { x: 64, y: 0, turn: -40 },
        far_foot: { x: 18, y: 0, turn: -50 },
        cloak: { turn: -30, height: 0.7 },
      },
    },
    22,
    { stays: true },
  ),
};

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  ...walk_motions({
    feet: [FAR_FOOT, NEAR_FOOT],
    speed: 12,
    cycle: 12,
    reach: [41, -43],
    lift: 16,
    carriage: { hips: { x: 2, y: 5 }, chest: 9, head: -5, near_hand: { x: -12, y: 4, turn: -26 }, cloak: 10 },
    swing: { near_hand: { x: 4, turn: 3 }, chest: 2 },
    bounce: { hips: { y: -4 }, cloak: 5, near_hand: { y: 3 } },
  }),
};
