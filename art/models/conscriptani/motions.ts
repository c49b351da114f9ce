// How the recruit moves: with more zeal than skill, and the bill is heavier than he thought.
import { on_firm_feet, on_stiff_legs } from '../../motions/firm_feet.ts';
import { between } from '../../motions/key_poses.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_LEG, NEAR_LEG, rig } from './rig.ts';

const LEGS = [NEAR_LEG, FAR_LEG];
/** Pixels per unit in which the figure's data measure the movements of the body. */
const UNIT = 0.38;

const die: Motion = {
  poses: on_firm_feet(
    rig,
    LEGS,
    between(
      {
        1: { hips: { x: -0.8, y: 1, turn: -10 }, near_arm: 8 },
        2: { hips: { x: -1.8, y: 2.4, turn: -20 }, near_foot: { x: 0, y: 0 }, far_foot: { x: 4, y: -6 } },
        4: {
          hips: { x: -6, y: 10, turn: -40 },
          near_arm: 24,
          near_forearm: 0,
          weapon: 0,
          near_foot: { x: 14, y: 0 },
          far_foot: { x: 22, y: -22 },
        },
        6: {
          hips: { x: -8, y: 32, turn: -70 },
          near_foot: { x: 52, y: -12 },
          far_foot: { x: 40, y: -18, turn: -40 },
        },
        8: {
          hips: { x: -9, y: 125 * UNIT, turn: -89 },
          near_arm: 36,
          near_forearm: 26,
          weapon: 28,
          near_foot: { x: 108, y: 4, turn: -70 },
          far_foot: { x: 70, y: 0, turn: -80 },
        },
      },
      8,
      { stays: true },
    ),
  ),
};

const back: Motion = {
  poses: on_stiff_legs(
    rig,
    LEGS,
    between(
      {
        1: { hips: { x: -2, turn: -6 } },
        2: { hips: { x: -6, turn: -15.6 }, near_arm: 10 },
        3: { hips: { x: -11, turn: -30 }, head: -10, near_arm: 18, near_forearm: -10, weapon: 8 },
        4: { hips: { x: -9, turn: -24 } },
        5: { hips: { x: -7, turn: -18 }, head: 2 },
        6: { hips: { x: -4, turn: -12 }, near_arm: 4 },
        7: { hips: { x: -2, turn: -6 } },
      },
      8,
    ),
  ),
};

/** Lifts the bill over his head and waves it at the enemy. */
const free1: Motion = {
  poses: between(
    {
      12: { near_arm: -77.4, weapon: -31, near_forearm: 0 },
      18: { near_arm: -95.2, weapon: -16, near_forearm: 14 },
      24: { near_arm: -77.4, weapon: -31, near_forearm: 6 },
      30: { near_arm: -95.2, weapon: -16, near_forearm: 14 },
    },
    46,
  ),
};

/** Looks down his coat to check that everything is still there. */
const free2: Motion = {
  poses: between(
    {
      12: { head: 26, near_arm: 19.6, near_forearm: -19 },
      18: { head: 33, near_arm: -23.3, near_forearm: 26 },
      22: { head: 24 },
      25: { head: 30 },
    },
    34,
  ),
};

const RETURN = 5 * UNIT;
const attack: Motion = {
  poses: on_firm_feet(
    rig,
    LEGS,
    between(
      {
        4: {
          hips: { x: -6, y: 10 * UNIT, turn: -6 },
          near_arm: 43.7,
          near_forearm: -40,
          weapon: -30,
          head: 6,
          near_foot: { x: 0, y: 0 },
          far_foot: { x: 0, y: 0 },
        },
        6: { far_foot: { x: 14, y: -8 } },
        9: {
          hips: { x: 40 * UNIT, y: 8, turn: 14 },
          near_arm: -76.4,
          near_forearm: 50,
          weapon: 0,
          head: -8,
          near_foot: { x: 0, y: 0 },
          far_foot: { x: 26, y: 0 },
        },
        11: {
          hips: { x: 38 * UNIT, y: 8, turn: 14 },
          near_arm: -70,
          near_forearm: 46,
          far_foot: { x: 26, y: 0 },
        },
        14: { far_foot: { x: 12, y: -6 } },
        16: { hips: { x: RETURN, y: 0, turn: 0 }, far_foot: { x: 0, y: 0 } },
        17: { near_arm: 0, near_forearm: 0 },
      },
      17,
    ),
    { near_shin: [5, 6, 7, 8, 9], far_shin: [5, 6, 7, 8, 9] },
  ),
};

const gait = walk_motions({
  feet: [FAR_LEG.foot, NEAR_LEG.foot],
  speed: 10,
  cycle: 14,
  start: 21,
  reach: [30, -36],
  lift: 16,
  carriage: { hips: { x: 2, y: 3, turn: 5 } },
  swing: { near_arm: 8 },
  bounce: { hips: { y: -2.5 } },
  stop: 5,
});

/** Keeps the far hand on the pole in every frame. */
const gripping = (motion: Motion): Motion => ({
  ...motion,
  poses: motion.poses.map((pose) => ({ ...pose, far_hand: 0 })),
});

export const motions: Record<string, Motion> = {
  die: gripping(die),
  back: gripping(back),
  free2: gripping(free2),
  free1: gripping(free1),
  stopwalk: gripping({ ...gait.stopwalk, poses: on_firm_feet(rig, LEGS, gait.stopwalk.poses) }),
  walk: gripping({ ...gait.walk, poses: on_firm_feet(rig, LEGS, gait.walk.poses) }),
  attack2: gripping(attack),
  attack: gripping(attack),
};
