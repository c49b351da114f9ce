// How the zombie moves: everything heavy, late and a little too far. The near foot drags behind.
import { ease } from '../../motions/blend.ts';
import { stand } from '../../motions/feet.ts';
import { on_firm_feet, on_stiff_legs } from '../../motions/firm_feet.ts';
import { between } from '../../motions/key_poses.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_LEG, NEAR_LEG, rig } from './rig.ts';

const LEGS = [NEAR_LEG, FAR_LEG];

/** The blow makes him rear up, then he topples over backwards and lies still. Only the flies go on. */
const die: Motion = {
  poses: between(
    {
      1: { body: { y: -1, turn: -2 }, head: -2.2, far_arm: -5.2, near_arm: -6.1, far_leg: -6.1, near_leg: 1 },
      5: {
        body: { x: 0, y: -10, turn: -20 },
        head: -19.8,
        far_arm: -50,
        near_arm: -60,
        near_hand: 0,
        far_leg: -60.2,
        near_leg: 19,
        near_shin: 0,
      },
      6: { body: { x: 0.9, y: -5.3, turn: -24 }, near_hand: 2.5 },
      13: {
        body: { x: 15.1, y: 70.3, turn: -90 },
        head: -39.8,
        far_arm: 50,
        near_arm: 30,
        near_hand: 39.8,
        far_leg: 29.8,
        near_leg: -30.8,
        near_shin: 23.4,
      },
    },
    33,
    { stays: true },
  ),
};

const back: Motion = {
  poses: [
    ...between(
      {
        1: {
          body: { y: -1, turn: -3 },
          head: -4.2,
          far_arm: { turn: -6.2, size: 1.012 },
          near_arm: 5,
          near_forearm: 1,
          near_hand: 1.2,
          near_leg: 2,
          far_leg: 3.2,
        },
        5: {
          body: { y: -10, turn: -30 },
          head: -39.8,
          far_arm: { turn: -60.1, size: 1.116 },
          near_arm: 50,
          near_forearm: 10,
          near_hand: 10,
          near_leg: 29,
          far_leg: 29.8,
        },
      },
      12,
    ),
    ...Array<Pose>(21).fill({}),
  ],
};

const LEANT_BACK: Pose = {
  body: { x: -3, y: -0.5, turn: 4 },
  head: -23.8,
  far_leg: { turn: -7, x: -1, y: 1.5 },
  near_leg: { turn: -9.8, x: -0.6, y: 0.7 },
  far_arm: 13.1,
  near_arm: 4,
};

/** One slow sway, forward and back. */
const free2: Motion = {
  poses: between(
    {
      1: { body: { x: 0.9, turn: -0.5 }, far_leg: { turn: 2.2, y: -0.2 } },
      15: { far_arm: -3.9, near_arm: -3.8 },
      16: {
        body: { x: 7, y: 0, turn: -5 },
        head: 8,
        far_leg: { turn: 16.8, x: 0, y: -2.8 },
        near_leg: { turn: 11, x: 0, y: 0 },
        far_arm: -3.9,
        near_arm: -3.8,
      },
      48: LEANT_BACK,
      49: LEANT_BACK,
      64: { body: { x: 0, y: 0, turn: 0 }, near_arm: 0 },
    },
    65,
  ),
};

/** The burst of flies: its first frame, its first picture, and the number of its pictures, one for each frame. */
const BURST = { first: 17, picture: 31, count: 30 };

/** Strikes at his flies, far too slowly. */
const free1: Motion = {
  poses: on_stiff_legs(
    rig,
    LEGS,
    between(
      {
        8: { body: { turn: 2 }, head: -10, far_arm: -34, far_forearm: -40 },
        13: { head: -22, far_arm: -62, far_forearm: -74, near_hand: 6 },
        17: { body: { x: -4, turn: -7 }, head: -30, far_arm: -84, far_forearm: -58 },
        22: { body: { x: 3, turn: 5 }, head: 8, far_arm: -20, far_forearm: -6, near_hand: -5 },
        27: { body: { x: 1, turn: 2 }, head: 14, far_arm: 10, far_forearm: 8 },
        34: { head: -20, far_arm: -8 },
        44: { body: { x: -1, turn: -2 }, head: -24, far_arm: 4, far_forearm: 0 },
      },
      56,
    ),
  ),
  pictures: {
    ...Object.fromEntries(
      Array.from({ length: BURST.count }, (_, index) => [
        BURST.first + index,
        { muhi: BURST.picture + index },
      ]),
    ),
    [BURST.first + BURST.count]: { muhi: 0 },
  },
};

/** Leans back with the fork, then falls forward into the thrust. */
const attack: Motion = {
  poses: on_firm_feet(
    rig,
    [FAR_LEG],
    on_stiff_legs(
      rig,
      [NEAR_LEG],
      between(
        {
          9: {
            body: { x: -8, turn: -10 },
            head: 4,
            near_arm: 44,
            near_forearm: -26,
            near_hand: -6,
            far_arm: 14,
            far_foot: { x: 0, y: 0, turn: 0 },
          },
          11: { body: { x: -9, turn: -12 }, near_arm: 48, near_forearm: -30, near_hand: -16 },
          12: { far_foot: { x: 8, y: -5, turn: 0 } },
          14: {
            body: { x: 17, turn: 16 },
            head: -8,
            near_arm: -50,
            near_forearm: 18,
            near_hand: 4,
            far_arm: -24,
            far_foot: { x: 24, y: 0, turn: 0 },
          },
          16: {
            body: { x: 20, turn: 20 },
            near_arm: -54,
            head: -12,
            far_foot: { x: 24, y: 0, turn: 0 },
          },
          20: { body: { x: 15, turn: 15 }, head: 4, near_arm: -30, near_forearm: 12, near_hand: -2 },
          24: { far_foot: { x: 10, y: -4, turn: 0 } },
          27: { far_foot: { x: 0, y: 0, turn: 0 } },
        },
        30,
      ),
    ),
  ),
  events: { 10: { sound: 'attack/medium_weapon', sound_vol: 70 }, 14: { attacker: 1 } },
};

const CYCLE = 16;
/** Ticks for each cell: he gets going slowly. */
const SPEEDS = [32, 29, 26, 24, 22, 20, 19, 18, 17];
const SPEED = 16;

const { walk, stopwalk } = walk_motions({
  feet: [FAR_LEG.foot, NEAR_LEG.foot],
  speed: SPEED,
  cycle: CYCLE,
  reach: [29, -25],
  lift: 11,
  carriage: { body: { x: 3, y: 5, turn: 7 }, head: -6, near_hand: 8 },
  swing: { body: { turn: -6 }, head: 9, far_arm: 9, near_arm: 7, near_hand: -5 },
  bounce: { body: { y: -2.5 } },
  stop: 8,
  step_sound: 'step1',
  step_volume: 60,
});

/**
 * Drags the near foot. It is pulled up while the other foot carries him, and stays behind otherwise; it never leaves
 * the ground.
 */
function drag(frame: number): Pose {
  const phase = (frame / CYCLE) % 1;
  const pulled = ease(phase / 0.45) - ease((phase - 0.5) / 0.4);
  const started = ease(frame / 4);
  return {
    near_foot: stand(NEAR_LEG.foot, -37 + started * (-3 + 19 * pulled), started * 22 * (1 - pulled)),
  };
}

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  walk: {
    ...walk,
    poses: on_firm_feet(
      rig,
      LEGS,
      walk.poses.map((pose, index) => ({ ...pose, ...drag(index + 1) })),
    ),
    speeds: walk.poses.map((_, index) => SPEEDS[index] ?? SPEED),
  },
  stopwalk: { poses: on_firm_feet(rig, LEGS, stopwalk.poses), speeds: stopwalk.poses.map(() => SPEED) },
};
