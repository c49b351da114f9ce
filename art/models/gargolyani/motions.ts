// How the gargoyle moves: crouching like a cat on a roof, and on wings that should be too heavy for it.
import { on_firm_feet } from '../../motions/firm_feet.ts';
import { flying_motions } from '../../motions/fly.ts';
import { between } from '../../motions/key_poses.ts';
import type { Motion } from '../../tools/figure.ts';
import { LEGS, rig } from './rig.ts';

/** Rears back, topples forward, and buries itself under its wings. */
const die: Motion = {
  poses: between(
    {
      5: {
        body: { x: -6, y: -6, turn: -13 },
        head: -18,
        near_arm: -50,
        far_arm: -26,
        near_leg: 13,
        far_leg: 13,
        near_wing: { turn: 12, width: 0.8 },
        far_wing: { turn: -10, width: 0.8 },
        tail: 16,
        near_forearm: 0,
        far_forearm: 0,
      },
      // The wings flip over between two frames: seen edge-on they would only be a line.
      8: { near_wing: { turn: 50, width: 0.4 }, far_wing: { turn: -52, width: 0.4 } },
      9: {
        body: { x: 14, y: 14, turn: 22 },
        head: 10,
        near_arm: -30,
        far_arm: -60,
        near_wing: { turn: 62, width: -0.34 },
        far_wing: { turn: -66, width: -0.3 },
        tail: 30,
      },
      13: {
        body: { x: 24, y: 14, turn: 40 },
        head: 6,
        near_arm: 6,
        near_forearm: -66,
        far_arm: -34,
        far_forearm: 30,
        near_leg: -36,
        far_leg: -42,
        near_shin: 44,
        far_shin: 52,
        near_wing: { turn: 104, width: -0.84 },
        far_wing: { turn: -110, width: -0.7 },
        tail: -88,
      },
      14: { body: { x: 26, y: 17, turn: 47 } },
      16: { body: { x: 28, y: 22, turn: 56 } },
    },
    16,
    { stays: true },
  ),
};

const back: Motion = {
  poses: between(
    {
      2: { body: -16, head: -14, near_arm: 6, near_leg: 14, far_leg: 14 },
      4: {
        body: -30,
        head: 14,
        near_arm: -30,
        near_forearm: 24,
        far_arm: -34,
        far_forearm: 20,
        near_leg: 30,
        far_leg: 30,
        tail: 34,
      },
    },
    7,
  ),
};

const STANDING = { near_foot: { x: 0, y: 0 }, far_foot: { x: 0, y: 0 } };
/** Hops on the spot, and lands as heavily as it should. */
const free2: Motion = {
  poses: on_firm_feet(
    rig,
    LEGS,
    between(
      {
        8: { body: { x: 6, y: 4, turn: 5 }, head: 12, near_hand: { x: 6, y: 0 }, far_arm: 14, tail: -10 },
        14: { body: { x: 4, y: 2, turn: 2 }, ...STANDING, near_hand: { x: 2, y: -6 }, far_arm: 0, tail: 4 },
        28: {
          body: { x: 0, y: -44, turn: -4 },
          head: -14,
          near_hand: { x: 16, y: -66, turn: -20 },
          far_arm: -40,
          near_foot: { x: 3, y: -32, turn: 20 },
          far_foot: { x: 3, y: -32, turn: 20 },
          tail: 40,
        },
        35: { body: { x: 0, y: -22 }, tail: 74, near_hand: { x: 12, y: -38, turn: -10 }, far_arm: -48 },
        39: { near_foot: { x: 0, y: -1, turn: 0 }, far_foot: { x: 0, y: -1, turn: 0 } },
        41: {
          body: { x: 5, y: 4, turn: 6 },
          head: 10,
          near_hand: { x: 2, y: 0, turn: 0 },
          ...STANDING,
          far_arm: 8,
          tail: 20,
        },
      },
      44,
    ),
  ),
};

/** Drags a claw over the ground and shakes the dust out of its wings. */
const free1: Motion = {
  poses: on_firm_feet(
    rig,
    LEGS,
    between(
      {
        1: STANDING,
        8: { body: { x: 4, y: 4, turn: 4 }, head: 12, near_hand: { x: 14, y: -7, turn: -10 }, tail: 8 },
        11: { near_hand: { x: 14, y: 0, turn: 6 } },
        17: { body: { x: -3, y: 3, turn: -2 }, head: 16, near_hand: { x: -9, y: 0, turn: 10 }, tail: 14 },
        20: { near_hand: { x: 0, y: 0, turn: 0 }, near_wing: 0, far_wing: 0, head: 0 },
        24: {
          near_wing: { turn: -10, width: 0.86 },
          far_wing: { turn: 8, width: 0.86 },
          head: -12,
          tail: -6,
        },
        26: { near_wing: { turn: 9, width: 1 }, far_wing: { turn: -7, width: 1 }, near_fingers: -6 },
        28: { near_wing: { turn: -9, width: 0.88 }, far_wing: { turn: 8, width: 0.88 }, near_fingers: 6 },
        30: {
          near_wing: { turn: 8, width: 1 },
          far_wing: { turn: -6, width: 1 },
          near_fingers: -5,
          head: -14,
        },
        33: { near_wing: { turn: -4, width: 0.95 }, far_wing: { turn: 3, width: 0.95 }, near_fingers: 0 },
        40: STANDING,
      },
      40,
    ),
  ),
};

/** Swings the near arm far back, and tears down with it in a leap. */
const attack: Motion = {
  poses: on_firm_feet(
    rig,
    LEGS,
    between(
      {
        1: STANDING,
        5: {
          body: { x: -8, y: 3, turn: 4 },
          head: 10,
          near_hand: { x: -16, y: -14, turn: 10 },
          far_arm: 20,
          near_wing: { turn: 10, width: 0.9 },
          far_wing: { turn: -8, width: 0.9 },
          ...STANDING,
        },
        8: {
          body: { x: -7, y: -2, turn: -20 },
          head: 12,
          near_hand: { x: -24, y: -120, turn: -90 },
          far_arm: -26,
          ...STANDING,
        },
        10: {
          body: { x: 18, y: -12, turn: -8 },
          near_hand: { x: 34, y: -126, turn: -70 },
          near_wing: { turn: -26, width: 1 },
          far_wing: { turn: 20, width: 1 },
          near_foot: { x: 13, y: -10 },
          far_foot: { x: 24, y: -12 },
          tail: 30,
        },
        12: {
          body: { x: 36, y: 3, turn: 11 },
          head: -8,
          near_hand: { x: 66, y: -44, turn: 4 },
          far_arm: 20,
          near_foot: { x: 25, y: 0 },
          far_foot: { x: 36, y: 0 },
          tail: 10,
        },
        14: {
          body: { x: 38, y: 9, turn: 15 },
          near_hand: { x: 50, y: 0, turn: 10 },
          near_wing: -8,
          far_wing: 6,
        },
        16: { near_foot: { x: 25, y: 0 }, far_foot: { x: 36, y: 0 }, near_hand: { x: 48, y: 0, turn: 8 } },
        19: {
          body: { x: 15, y: -3, turn: 0 },
          near_hand: { x: 18, y: -16, turn: 0 },
          near_foot: { x: 8, y: -10 },
          far_foot: { x: 13, y: -10 },
        },
        21: {
          ...STANDING,
          body: { x: 2, y: 3, turn: 4 },
          near_hand: { x: 0, y: 0, turn: 0 },
          near_wing: 5,
          far_wing: -4,
        },
      },
      24,
    ),
  ),
  events: { 9: { sound: 'attack/hand_weapon' }, 12: { attacker: 1 } },
};

const FLYING = {
  near_leg: 14,
  near_shin: 16,
  far_leg: 22,
  far_shin: 20,
  near_arm: -26,
  near_forearm: -10,
  far_arm: 20,
  tail: -14,
};
/** The wings beat down, and the whole stone body rises. */
const flight = flying_motions({
  speed: 5,
  cycle: 10,
  start: 1,
  stop: 8,
  sound: 'run/krylo',
  sound_volume: 50,
  beat: {
    0: {
      ...FLYING,
      body: { x: 4, y: -38, turn: 24 },
      head: -20,
      near_wing: { turn: 8, width: 1 },
      far_wing: { turn: -16, width: 1 },
      near_fingers: 6,
      far_fingers: -6,
    },
    5: {
      ...FLYING,
      body: { x: 4, y: -52, turn: 20 },
      head: -15,
      near_wing: { turn: -82, width: 0.84 },
      far_wing: { turn: 62, width: 0.84 },
      near_fingers: -14,
      far_fingers: 14,
      tail: 2,
      near_leg: 6,
      far_leg: 14,
    },
    8: {
      near_fingers: 24,
      far_fingers: -20,
      near_wing: { turn: -30, width: 0.7 },
      far_wing: { turn: 20, width: 0.7 },
    },
  },
});
const SPREAD = { 'rkrylo/kr3': 1, 'lkrylo/kr3': 1 } as const;

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  ...flight,
  walk: { ...flight.walk, shown: { 3: SPREAD } },
  attack,
};
