// How the peasant moves: he has mown all his life and knows no other way to fight.
import { on_firm_feet, on_stiff_legs } from '../../motions/firm_feet.ts';
import { between } from '../../motions/key_poses.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_LEG, NEAR_LEG, rig } from './rig.ts';

const LEGS = [NEAR_LEG, FAR_LEG];

const die: Motion = {
  poses: on_firm_feet(
    rig,
    LEGS,
    between(
      {
        1: { hips: { x: -3, y: 1, turn: -10 }, near_arm: 6 },
        2: { hips: { x: -8, y: 4, turn: -20 }, near_foot: { x: 0, y: 0 }, far_foot: { x: 6, y: -4 } },
        4: {
          hips: { x: -20, y: 15, turn: -40 },
          near_arm: 20,
          near_forearm: 0,
          weapon: 0,
          near_foot: { x: 4, y: -14 },
          far_foot: { x: 26, y: -10 },
        },
        6: { hips: { x: -31, y: 36, turn: -70 }, near_foot: { x: 12, y: -16 }, far_foot: { x: 56, y: -16 } },
        8: {
          hips: { x: -37.6, y: 47.5, turn: -89 },
          near_arm: 34,
          near_forearm: 10,
          weapon: 84,
          near_foot: { x: 14, y: 4 },
          far_foot: { x: 74, y: 5 },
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
        1: { hips: { x: -2, turn: -8 } },
        3: { hips: { x: -10, turn: -30 }, head: -12, near_arm: 20, near_forearm: -10, weapon: 8 },
        5: { hips: { x: -6, turn: -18 }, head: 4 },
        7: { hips: { x: -2, turn: -6 }, near_arm: 3 },
      },
      8,
    ),
    [NEAR_LEG],
  ),
};

/** Mows the air twice to show the enemy what is coming. */
const free1: Motion = {
  poses: between(
    {
      12: { near_arm: -52, near_forearm: 0, weapon: -22 },
      18: { near_arm: -66, near_forearm: 14, weapon: -30 },
      24: { near_arm: -46, near_forearm: 6, weapon: 14 },
      30: { near_arm: -66, near_forearm: 14, weapon: -30 },
      36: { near_arm: -40, near_forearm: 4, weapon: 12 },
    },
    46,
  ),
};

/** Nods off over his scythe and wakes with a start. */
const free2: Motion = {
  poses: between(
    {
      12: { head: 18, near_arm: 14, near_forearm: -12 },
      20: { head: 33, near_arm: 21, near_forearm: -22 },
      22: { head: 30 },
      25: { head: -12, near_arm: -12, near_forearm: 10 },
      29: { head: -6 },
    },
    34,
  ),
};

/** The blade goes up over his shoulder, then down and through. */
const attack: Motion = {
  poses: on_firm_feet(
    rig,
    LEGS,
    between(
      {
        4: {
          hips: { x: -7, y: 3.8, turn: -8 },
          near_arm: -62,
          near_forearm: 4,
          weapon: -34,
          head: 8,
          near_foot: { x: 0, y: 0 },
          far_foot: { x: 0, y: 0 },
        },
        6: { near_arm: -70, weapon: -40, near_foot: { x: 8, y: -8 } },
        9: {
          hips: { x: 15.2, y: 7, turn: 12 },
          near_arm: -34,
          near_forearm: 12,
          weapon: 36,
          head: -8,
          near_foot: { x: 18, y: 0 },
          far_foot: { x: 0, y: 0 },
        },
        10: { hips: { x: 16, y: 8, turn: 16 }, near_arm: -16, weapon: 36 },
        12: {
          hips: { x: 15, y: 8, turn: 15 },
          near_arm: -6,
          near_forearm: 10,
          weapon: 28,
          near_foot: { x: 18, y: 0 },
        },
        15: { near_foot: { x: 6, y: -5 } },
        17: { hips: { x: 0, y: 0, turn: 0 }, near_foot: { x: 0, y: 0 } },
      },
      17,
    ),
  ),
};

const gait = walk_motions({
  feet: [NEAR_LEG.foot, FAR_LEG.foot],
  speed: 10,
  cycle: 14,
  start: 21,
  reach: [30, -36],
  lift: 14,
  carriage: { hips: { x: 2, y: 3, turn: 5 } },
  swing: { near_arm: 7 },
  bounce: { hips: { y: -2.5 } },
  stop: 5,
});

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  stopwalk: { ...gait.stopwalk, poses: on_firm_feet(rig, LEGS, gait.stopwalk.poses) },
  walk: { ...gait.walk, poses: on_firm_feet(rig, LEGS, gait.walk.poses) },
  attack2: attack,
  attack,
};
