// How the skeleton bowman moves: stiff and careful, the long bow always in the way.
import { add } from '../../motions/blend.ts';
import { bow_shot } from '../../motions/bow_shot.ts';
import { on_firm_feet, on_stiff_legs } from '../../motions/firm_feet.ts';
import { between, type KeyPoses } from '../../motions/key_poses.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { HAND } from './arms.ts';
import { ARROW_FOOT, ARROW_LEAN, BOW_LEAN } from './bow.ts';
import { FAR_LEG, NEAR_LEG, rig } from './rig.ts';

const LEGS = [NEAR_LEG, FAR_LEG];

const back: Motion = {
  poses: on_stiff_legs(
    rig,
    LEGS,
    between(
      {
        2: { hips: { turn: -12, x: -7 }, head: -16, near_upper_arm: 16, far_upper_arm: -8 },
        4: { hips: { turn: -20, x: -12.5 }, head: -6, near_upper_arm: 34, far_upper_arm: -20 },
        5: { head: 14 },
        6: { head: -7, near_upper_arm: 10 },
        7: { head: 9, far_upper_arm: 6 },
        8: { hips: { turn: -4, x: -3 }, head: -4, near_upper_arm: -5 },
        9: { far_upper_arm: -2, head: 3, near_upper_arm: 2 },
      },
      11,
    ),
    [FAR_LEG],
  ),
};

/** Leans forward to look along the field, then back, and shakes himself. */
const free2: Motion = {
  poses: on_stiff_legs(
    rig,
    LEGS,
    between(
      {
        8: { hips: { x: 6.6, turn: 6 }, head: -16, near_upper_arm: -14, near_forearm: 12 },
        13: { head: -16 },
        20: { hips: { x: -5.2, turn: -4 }, head: 12, near_upper_arm: 8, near_forearm: 0 },
        23: { head: 6 },
        24: { head: 14 },
        25: { head: 6 },
        26: { head: 13 },
      },
      36,
    ),
  ),
};

/** Scratches his skull, the bow lowered. */
const free1: Motion = {
  poses: between(
    {
      10: { near_upper_arm: -96, near_forearm: 20, far_upper_arm: 9 },
      12: { near_upper_arm: -92, near_forearm: 12 },
      14: { near_upper_arm: -98, near_forearm: 22 },
      16: { near_upper_arm: -92, near_forearm: 12 },
      18: { near_upper_arm: -98, near_forearm: 22 },
      20: { near_upper_arm: -92, near_forearm: 12, far_upper_arm: 9 },
      22: { near_upper_arm: -96, near_forearm: 20 },
      33: { near_forearm: 0 },
    },
    34,
  ),
};

/** Falls on his back, the bow beside him; his head rolls away. */
const die: Motion = {
  poses: on_firm_feet(
    rig,
    LEGS,
    between(
      {
        1: { hips: { x: 1.2, y: 4.6, turn: -4.8 } },
        3: {
          head: -20,
          near_upper_arm: 50,
          far_upper_arm: -30,
          near_foot: { x: 4, y: -8 },
          far_foot: { x: 0, y: 0 },
        },
        6: {
          hips: { x: 10, y: 44, turn: -52 },
          near_upper_arm: 70,
          near_forearm: 60,
          near_foot: { x: 40, y: -24 },
          far_foot: { x: 30, y: 0 },
        },
        8: {
          hips: { x: 22, y: 92, turn: -94 },
          head: { turn: 24, x: 0, y: 0 },
          near_foot: { x: 88, y: -14 },
          far_foot: { x: 104, y: -12 },
        },
        10: {
          hips: { x: 25.8, y: 99.4, turn: -105 },
          head: { turn: -54, x: -3, y: -24 },
          near_upper_arm: 30,
          near_forearm: 104,
          far_upper_arm: { turn: 4, width: 0.3 },
          near_foot: { x: 104, y: 0 },
          far_foot: { x: 142, y: 0 },
        },
      },
      10,
      { stays: true },
    ),
  ),
};

const shot = bow_shot({
  quiver: { x: -44, y: -26 },
  raised: { x: 7, y: -18, turn: 0 },
  pull: 26,
  bend: 0,
  held: 'telo/arrow',
  flying: 'telo/arrow',
  upright: true,
  leaves: [74, -119],
});
/** Brings the arrow to the fingers of the near hand. It is painted upright, away from the hand. */
const TO_HAND: Pose = {
  arrow: { x: HAND[0] + 8 - ARROW_FOOT[0], y: HAND[1] - ARROW_FOOT[1], turn: 90 + BOW_LEAN - ARROW_LEAN },
};
const shoot: Motion = {
  ...shot,
  poses: on_firm_feet(
    rig,
    LEGS,
    shot.poses.map(({ held_arrow, ...pose }) => add({ ...pose, arrow: held_arrow }, TO_HAND)),
  ),
};

/** Puts the bow aside and stabs with the knife from his rope. */
const stab: KeyPoses = {
  4: { hips: { x: -3, y: 2 }, near_upper_arm: 34, near_forearm: 40, far_upper_arm: 20 },
  8: {
    hips: { x: -7, y: 3, turn: -6 },
    near_upper_arm: 62,
    near_forearm: -44,
    far_upper_arm: 34,
    near_foot: { x: 0, y: 0 },
  },
  10: { near_foot: { x: 14, y: -7 } },
  12: {
    hips: { x: 18, y: 7, turn: 14 },
    near_upper_arm: -62,
    near_forearm: 70,
    head: -8,
    far_upper_arm: 40,
    near_foot: { x: 24, y: 0 },
  },
  14: { hips: { x: 20, y: 8, turn: 15 }, near_upper_arm: -60, near_forearm: 66, near_foot: { x: 24, y: 0 } },
  17: { near_foot: { x: 10, y: -6 } },
  19: { near_upper_arm: 34, near_forearm: 40, far_upper_arm: 20, near_foot: { x: 0, y: 0 } },
};
const attack: Motion = {
  poses: on_firm_feet(rig, LEGS, between(stab, 24)),
  shown: { 4: { knife: 1 }, 19: { knife: 0 } },
  events: { 8: { sound: 'attack/small_weapon', sound_vol: 60 }, 12: { attacker: 1 } },
};

const { walk, stopwalk } = walk_motions({
  feet: [FAR_LEG.foot, NEAR_LEG.foot],
  speed: 9,
  cycle: 14,
  start: 20,
  reach: [33, -45],
  lift: 18,
  carriage: {},
  swing: { near_upper_arm: 24, far_upper_arm: -6 },
  stop: 5,
});
/** Leans the body forward within three frames, and lets it bob with the steps. */
const carried = (frame: number): Pose => {
  const lean = Math.min(1, Math.min(frame, 3) / 3 + Math.max(0, frame - 4) / 3);
  const bob = [2.2, 2.2, 1.6, 0.6, 0, 0, 0.4, 1.6, 2.4, 2, 0.8, 0.2, 1.2, 2.2][(frame - 1) % 14];
  return {
    hips: { x: 5 * lean, y: frame < 7 ? -lean : bob, turn: 12 * lean },
    near_forearm: 22 * Math.min(1, frame / 3),
    far_forearm: -10 * Math.min(1, Math.max(0, frame - 3) / 3),
  };
};

/** Lifts the far foot before the leg swings forward, because the far knee doesn't bend during the swing. */
const folded = (frame: number): Pose => ({
  far_foot: { y: -({ 10: 6, 11: 15, 12: 24 }[((frame - 1) % 14) + 1] ?? 0) },
});

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  shoot,
  attack,
  walk: {
    poses: on_firm_feet(
      rig,
      LEGS,
      walk.poses.map((pose, index) => add({ ...pose, ...carried(index + 1) }, folded(index + 1))),
      { near_shin: [1, 2, 3, 4, 5, 6], far_shin: [1, 2, 3, 13, 14, 15, 27, 28, 29] },
    ),
  },
  stopwalk: {
    poses: on_firm_feet(
      rig,
      LEGS,
      stopwalk.poses.map((pose, index) => {
        const left = [0.75, 0.5, 0.25, 0.08, 0][index];
        return {
          ...pose,
          hips: { x: 5 * left, turn: 12 * left },
          near_forearm: 22 * left,
          far_forearm: -10 * left,
        };
      }),
    ),
  },
};
