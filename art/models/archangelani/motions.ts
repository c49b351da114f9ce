// How the archangel moves: he never hurries, and his wings show what he is about to do.
import { flying_motions } from '../../motions/fly.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { breathe, lunge, recoil } from '../../motions/man.ts';
import type { Motion } from '../../tools/figure.ts';
import { AURA_STEPS } from './light.ts';
import { FAR_FOOT, NEAR_FOOT } from './rig.ts';

/** Lowers and spreads both wings by the given degrees, or raises them when negative. Their arms turn half as far. */
const wings = (near: number, far = near) => ({
  near_wing: -near,
  near_wing_arm: -near / 2,
  far_wing: far,
  far_wing_arm: far / 2,
});

const back: Motion = {
  poses: between(
    merge_keys(recoil(4, 11), {
      2: { near_hand: { x: -2, y: -4, turn: -6 }, cloak: 5, ...wings(10) },
      4: { near_hand: { x: -6, y: -2, turn: -14 }, cloak: 11, ...wings(24, 18) },
      7: { near_hand: { x: -4, y: 3, turn: -4 }, cloak: -4, ...wings(-6) },
    }),
    11,
  ),
};

const SOUL_RISES = [0, 9.6, 38, 84.2, 146.4, 222.2, 308.6, 402.4, 500, 625, 750, 875, 1000];
const FIRST_LIGHT = 15;
const fallen = between(
  {
    2: { hips: { x: -4, y: 2 }, chest: -10, head: -12, ...wings(-8) },
    5: {
      hips: { x: 2, y: 34, turn: 4 },
      chest: 8,
      head: 10,
      near_foot: { x: -6, y: 6, turn: 34 },
      far_foot: { x: -18, y: -2, turn: 10 },
      near_hand: { x: -2, y: 10, turn: 20 },
      cloak: { turn: 0, height: 0.8 },
      ...wings(20),
    },
    8: {
      hips: { x: 12, y: 50, turn: 30 },
      chest: 16,
      head: 6,
      near_foot: { x: -18, y: 9, turn: 60 },
      far_foot: { x: -62, y: 13, turn: 56 },
      near_hand: { x: -6, y: -30, turn: -10 },
      near_wing: { turn: -50, size: 1 },
      far_wing: { turn: -6, size: 1 },
      cloak: { turn: -10, height: 0.65 },
    },
    10: {
      hips: { x: 24, y: 84, turn: 88 },
      chest: 14,
      head: -22,
      near_foot: { x: -14, y: 8, turn: 74 },
      far_foot: { x: -92, y: 12, turn: 74 },
      near_hand: { x: -26, y: -66, turn: -60 },
      near_wing: { turn: -128, size: 0.9 },
      far_wing: { turn: -66, size: 0.9 },
      near_wing_arm: -120,
      far_wing_arm: -64,
      cloak: { turn: -70, width: 0.8, height: 0.9 },
    },
    12: {
      hips: { x: 24, y: 81, turn: 85 },
      near_wing: { turn: -116, size: 0.9 },
      far_wing: { turn: -58, size: 0.9 },
    },
    14: {
      hips: { x: 24, y: 85, turn: 90 },
      chest: 12,
      head: -16,
      near_foot: { x: -14, y: 10, turn: 78 },
      far_foot: { x: -94, y: 14, turn: 78 },
      near_hand: { x: -26, y: -66, turn: -62 },
      near_wing: { turn: -136, size: 0.85 },
      far_wing: { turn: -76, size: 0.85 },
      near_wing_arm: -132,
      far_wing_arm: -76,
      cloak: { turn: -76, width: 0.7 },
    },
  },
  31,
  { stays: true },
);
/** Sinks to his knees and falls on his face under his wings. Then his soul rises in a shaft of light. */
const die: Motion = {
  poses: fallen.map((pose, index) => {
    const since = index + 1 - FIRST_LIGHT;
    return {
      ...pose,
      soul: { y: -0.3 * (SOUL_RISES[Math.max(0, since - 4)] ?? 0) },
      beam: { height: Math.min(1, 0.6 + 0.1 * Math.max(0, since)) },
    };
  }),
  shown: { 14: { nimbus: 0 }, [FIRST_LIGHT]: { soul: 1, svet: 1 }, 31: { soul: 0, svet: 0 } },
  opacity: {
    21: { svet: 96.875 },
    22: { svet: 93.75 },
    23: { svet: 89.84375 },
    24: { svet: 85.15625 },
    25: { svet: 80.078125 },
    26: { svet: 75 },
  },
};

/** Raises the wings and lifts the sword over his head, then brings everything down at once. */
const attack: Motion = {
  poses: between(
    merge_keys(lunge({ hit: 11, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 34 }), {
      6: { near_hand: { x: -40, y: -36, turn: -74 }, cloak: -4, ...wings(-16) },
      8: { near_hand: { x: -40, y: -46, turn: -84 }, ...wings(-20) },
      9: { blade: { size: 1 } },
      10: { blade: { size: 1.02 }, near_hand: { x: 4, y: -42, turn: -20 }, cloak: 12, ...wings(10) },
      11: { blade: { size: 1.35 }, near_hand: { x: 18, y: -10, turn: 28 }, ...wings(34) },
      12: { blade: { size: 1.23 }, near_hand: { x: 11, y: 8, turn: 42 }, cloak: 18, ...wings(44) },
      13: { blade: { size: 1.12 } },
      14: { blade: { size: 1 }, near_hand: { x: 6, y: 11, turn: 46 }, cloak: 6, ...wings(38) },
      18: { near_hand: { x: 4, y: 12, turn: 30 }, cloak: -4, ...wings(8) },
    }),
    23,
  ),
  // The pictures of the stroke differ in size. `blade` has a matching size above, so that each is shown as large as it
  // was painted.
  shown: { 10: { fire: 1 }, 14: { fire: 0 } },
  pictures: { 10: { fire: 45 }, 11: { fire: 48 }, 12: { fire: 47 }, 13: { fire: 46 }, 14: { fire: 0 } },
  opacity: { 13: { fire: 50 }, 14: { fire: 100 } },
  events: { 6: { sound: 'attack/angel_attack' }, 9: { sound: 'attack/large_weapon' }, 11: { attacker: 1 } },
};

const free1: Motion = {
  poses: between(
    merge_keys(breathe(48), {
      12: { near_hand: { y: 3, turn: 2 }, cloak: 2, ...wings(5) },
      24: { near_hand: { y: 0, turn: -1 }, cloak: -2, ...wings(-3) },
      36: { near_hand: { y: 3, turn: 2 }, cloak: 2, ...wings(5) },
    }),
    48,
  ),
};

const PRAYING = { near_hand: { x: 8, y: -24, turn: -50 }, head: 12, chest: -2 };
const FIRST_SPARK = 9;
/** Lifts the sword in front of his face and prays, while light rises around him. */
const free2: Motion = {
  poses: between(
    {
      8: { ...PRAYING, ...wings(-6), cloak: -2 },
      20: { ...PRAYING, head: 14, hips: { y: 2 }, ...wings(16), cloak: 4 },
      34: { ...PRAYING, hips: { y: 0 }, ...wings(4) },
    },
    46,
  ),
  pictures: Object.fromEntries([
    ...Array.from({ length: AURA_STEPS }, (_, step) => [FIRST_SPARK + step, { magia: 49 + step }]),
    [FIRST_SPARK + AURA_STEPS, { magia: 0 }],
  ]),
};

/** Stretched out in the air, his legs behind him. */
const IN_FLIGHT = {
  chest: 6,
  head: -16,
  near_foot: { x: 2, y: -26, turn: 46 },
  far_foot: { x: -54, y: -26, turn: 40 },
  near_hand: { x: -4, y: 6, turn: 10 },
};
const WINGS_UP = { ...IN_FLIGHT, hips: { x: 4, y: -24, turn: 14 }, cloak: 22, ...wings(-12) };

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  ...flying_motions({
    speed: 7,
    cycle: 8,
    start: 2,
    beat: {
      0: WINGS_UP,
      3: { ...IN_FLIGHT, hips: { x: 4, y: -38, turn: 16 }, cloak: 32, ...wings(58, 50) },
      5: { cloak: 28 },
      8: WINGS_UP,
    },
    sound: 'run/krylo',
  }),
};
