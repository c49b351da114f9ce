// How the gremlin moves: quick, and a little too fond of his rod. He has no knees, so he toddles and hops.
import { blend, ease } from '../../motions/blend.ts';
import { between } from '../../motions/key_poses.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';

/** He is flung onto his back, legs up. */
const die: Motion = {
  poses: between(
    {
      2: { hips: { x: -4, y: 1, turn: -8 } },
      5: {
        hips: { x: -12, y: 4, turn: -34 },
        head: -40,
        near_leg: -64,
        far_leg: -57,
        far_arm: -70,
        near_arm: -30,
        rod: -20,
      },
      9: { hips: { x: -27, y: 24, turn: -84 }, far_arm: -140, rod: 70 },
      10: { hips: { x: -30, y: 30, turn: -100, width: 0.8 } },
      11: { hips: { x: -31, y: 26, turn: -97 } },
      12: {
        hips: { x: -32, y: 30, turn: -100, width: 0.74 },
        head: 0,
        near_leg: 27,
        far_leg: 0,
        far_arm: -145,
        near_arm: -20,
        rod: 120,
      },
    },
    12,
    { stays: true },
  ),
};

const back: Motion = {
  poses: between(
    {
      2: { hips: { x: -4, turn: -12 }, near_arm: -50, head: -20, far_arm: -20 },
      4: { hips: { x: -7, turn: -20 }, near_arm: -80, head: -30, far_arm: -34, near_leg: 12, far_leg: 16 },
    },
    8,
  ),
};

/** Holds the crystal up to his loupe, shakes the rod, and gives it a tap. */
const free2: Motion = {
  poses: between(
    {
      12: { hips: { x: 4, turn: 4 }, near_arm: -50, rod: -12, head: { x: 2, turn: 19 }, far_arm: 40 },
      18: {
        hips: { x: 8, turn: 8 },
        near_arm: { turn: 13, x: 0 },
        rod: -74,
        head: { x: 4, turn: 10 },
        far_arm: 62,
        far_forearm: 0,
      },
      21: { rod: -66, near_arm: 8 },
      23: { rod: -76, far_forearm: -9 },
      25: { rod: -68, far_forearm: 0 },
      27: { rod: -72, near_arm: 10, head: { x: 3, turn: 12 } },
    },
    36,
  ),
};

/** Raises the rod to the sky, then the other hand: who is the greatest? */
const free1: Motion = {
  poses: between(
    {
      12: { near_arm: -84, head: -14, far_arm: -12, far_leg: 8 },
      18: { near_arm: { turn: -114, x: 17 }, rod: 25, far_arm: -50 },
      21: { far_arm: -96 },
      24: { near_arm: { turn: -114, x: 17 }, rod: 25, head: -14, far_arm: -107, far_leg: 18 },
      30: { far_arm: -96, near_arm: -96 },
    },
    40,
  ),
};

/**
 * Degrees by which each leg is spread in the stance, by which it swings in a stride, and by which he then leans
 * forward.
 */
const SPREAD = 25;
const STRIDE = 30;
const LEAN = 10;

/** Hip, heel and toes of each leg in the stance. */
const NEAR = {
  hip: [-8, -34],
  sole: [
    [-32, 0],
    [-2, 1],
  ],
} as const;
const FAR = {
  hip: [8, -34],
  sole: [
    [14, -5],
    [42, -5],
  ],
} as const;

/** Returns how far a foot reaches below the ground when its leg turns at the hip. */
function depth({ hip, sole }: typeof NEAR | typeof FAR, degrees: number) {
  const angle = (degrees * Math.PI) / 180;
  const reach = sole.map(([x, y]) => (x - hip[0]) * Math.sin(angle) + (y - hip[1]) * Math.cos(angle));
  return Math.max(...reach) + hip[1] - sole[0][1];
}

/** A pose of his toddle: both legs swing, the one in the air is drawn up, and he rises and sinks on the other. */
function stride(phase: number): Pose {
  const swing = Math.cos(phase * 2 * Math.PI);
  const lifted = Math.sin(phase * 2 * Math.PI) * 9;
  const near = { turn: STRIDE * swing - SPREAD, lift: Math.max(0, lifted) };
  const far = { turn: SPREAD - STRIDE * swing, lift: Math.max(0, -lifted) };
  const sunk = Math.max(depth(NEAR, near.turn) - near.lift, depth(FAR, far.turn) - far.lift);
  return {
    hips: { x: 2, y: -sunk, turn: LEAN },
    near_leg: { turn: near.turn - LEAN, y: -near.lift },
    far_leg: { turn: far.turn - LEAN, y: -far.lift },
    near_arm: 10 * swing - 6,
    rod: -5 * swing + 4,
    far_arm: 30 * swing + 10,
  };
}

/** Frames of a cycle of two steps, and of the way from the stance into it. */
const CYCLE = 10;
const START = 14;
const walk: Motion = {
  poses: Array.from({ length: START + CYCLE }, (_, index) => {
    const frame = index + 1;
    return blend({ head: frame < 4 ? 4.8 : 0 }, stride((frame - START) / CYCLE + 2), ease(frame / 4));
  }),
};
const stopwalk: Motion = {
  poses: [1, 2, 3, 4, 5].map((frame) => blend(stride(0), {}, ease(frame / 5))),
};

/** He hops at the enemy and brings the rod down on him. */
const attack: Motion = {
  poses: between(
    {
      4: {
        hips: { x: -7, y: 0, turn: -10 },
        near_arm: 20,
        rod: -60,
        head: -6,
        near_leg: 6,
        far_leg: 12,
        far_arm: 20,
      },
      6: { hips: { x: -7, y: 2, turn: -14 }, near_arm: 26, rod: -80, near_leg: 8, far_leg: 14 },
      9: {
        hips: { x: 16, y: -20, turn: 2 },
        near_arm: -40,
        rod: -70,
        near_leg: 16,
        far_leg: -22,
        far_arm: -60,
      },
      11: {
        hips: { x: 32, y: 0, turn: 16 },
        near_arm: -34,
        rod: 34,
        head: 4,
        near_leg: -16,
        far_leg: -16,
        far_arm: -80,
      },
      13: {
        hips: { x: 33, y: 1, turn: 18 },
        near_arm: -30,
        rod: 36,
        near_leg: -18,
        far_leg: -18,
        far_arm: -70,
      },
      15: { hips: { x: 32, y: 0, turn: 10 }, near_arm: -24, rod: 30, near_leg: -10, far_leg: -10 },
      18: { hips: { x: 14, y: -12, turn: -4 }, near_leg: 10, far_leg: 8, far_arm: -10, rod: 0 },
      20: { hips: { x: 0, y: 0, turn: -3 }, near_leg: 3, far_leg: 3, near_arm: 0 },
    },
    22,
  ),
  events: { 7: { sound: 'attack/medium_weapon', sound_vol: 60 }, 11: { attacker: 1 } },
};

const RELEASE = 11;
const HIT = RELEASE + 8;
/** His trunk keeps still: the bolt of light is attached to it and would fly askew. */
const shoot: Motion = {
  poses: between(
    {
      4: { near_arm: 10, rod: -4, head: 4, far_hand: 0 },
      8: { near_arm: -14, rod: 24, head: { x: 3, turn: 8 }, far_leg: -5, far_hand: 0 },
      [RELEASE - 1]: { near_arm: -14, rod: 28, head: { x: 3, turn: 9 }, far_leg: -5 },
      [RELEASE]: { near_arm: { turn: 4, x: -5 }, rod: -8, head: { x: -2, turn: -6 }, far_leg: -12 },
      [RELEASE + 1]: { near_arm: { turn: 10, x: -8 }, rod: -24, head: { x: -4, turn: -14 } },
      [RELEASE + 4]: { near_arm: { turn: 2, x: -3 }, rod: -6, head: { x: 0, turn: -4 }, far_leg: -4 },
      [RELEASE + 7]: { near_arm: { turn: 0, x: 0 }, rod: 3, head: 4, far_leg: 0, far_hand: 0 },
    },
    HIT + 10,
  ),
  pictures: { [RELEASE - 1]: { flare: 32 }, [RELEASE + 2]: { flare: 0 } },
  opacity: {
    [RELEASE - 1]: { flare: 60 },
    [RELEASE]: { flare: 100 },
    [RELEASE + 1]: { flare: 55 },
    [RELEASE + 2]: { flare: 100 },
  },
  flight: { part: 'arrow', start: RELEASE, hit: HIT, from: [92, -58] },
  events: { [RELEASE]: { sound: 'attack/grem_shoot' }, [HIT]: { attacker: 1 } },
};

const SPELL = 14;
/** Whirls the rod up until the crystal bursts with light. */
const cast: Motion = {
  poses: between(
    {
      5: { hips: { x: -3, turn: -5 }, near_arm: 16, rod: 24, head: 8, far_arm: 20 },
      10: { hips: { x: 0, turn: -2 }, near_arm: -70, rod: -6, head: -6, far_arm: -60, far_leg: 3 },
      13: { hips: { x: 2, turn: 0 }, near_arm: { turn: -112, x: 16 }, rod: 24, head: -14, far_arm: -112 },
      [SPELL]: { hips: { x: 4, turn: 3 }, near_arm: { turn: -106, x: 17 }, rod: 36, far_arm: -104 },
      18: { hips: { x: 4, turn: 4 }, near_arm: { turn: -102, x: 16 }, rod: 38, head: -10, far_arm: -100 },
    },
    SPELL + 12,
  ),
  pictures: { 11: { flare: 32 }, 20: { flare: 0 } },
  opacity: {
    11: { flare: 30 },
    12: { flare: 50 },
    13: { flare: 75 },
    [SPELL]: { flare: 100 },
    17: { flare: 70 },
    18: { flare: 45 },
    19: { flare: 20 },
    20: { flare: 100 },
  },
  events: { 6: { sound: 'cast/grem_cast' }, [SPELL]: { attacker: 1, waiting_start: 1 } },
};

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  stopwalk,
  walk,
  shoot,
  cast,
  attack,
};
