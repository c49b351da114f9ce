// How the foot soldier moves: light and dry, every stop followed by a rattle.
import { fall_apart } from '../../motions/fall_apart.ts';
import { on_firm_feet, on_stiff_legs } from '../../motions/firm_feet.ts';
import { between, type KeyPoses } from '../../motions/key_poses.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { ELBOW } from './arms.ts';
import { FAR_KNEE, KNEE } from './body.ts';
import { FAR_LEG, NEAR_LEG, rig } from './rig.ts';

const LEGS = [NEAR_LEG, FAR_LEG];

const back: Motion = {
  poses: on_stiff_legs(
    rig,
    LEGS,
    between(
      {
        2: { body: { turn: -12, x: -8 }, head: -14, near_arm: 14, near_forearm: 8, far_arm: -10 },
        4: { body: { turn: -20, x: -13.6 }, head: -8, near_arm: 30, near_forearm: 22, far_arm: -24 },
        5: { head: 12 },
        6: { head: -6, near_forearm: -10 },
        7: { head: 8, near_arm: -4, far_arm: 8 },
        8: { body: { turn: -4, x: -3 }, head: -4, near_forearm: 6 },
        9: { far_arm: -3, head: 3, near_arm: 2 },
      },
      11,
    ),
    [NEAR_LEG],
  ),
};

const free2: Motion = {
  poses: on_stiff_legs(
    rig,
    LEGS,
    between(
      {
        8: { body: { x: 7.2, turn: 5 }, head: -21, near_arm: -36, near_forearm: 24, far_arm: 6 },
        11: { head: -18 },
        12: { head: -21 },
        15: { far_arm: -5 },
        20: { body: { x: -5.6, turn: -3 }, head: 15, near_arm: 6, near_forearm: 0, far_arm: -5 },
        23: { head: 12, near_arm: 3 },
        24: { head: 15, near_arm: 6 },
      },
      36,
    ),
  ),
};

/** Beats the blade against the shield over his head, until sparks fly. */
const free1: Motion = {
  poses: between(
    {
      12: { near_arm: -85, near_forearm: 88, far_arm: -90 },
      13: { near_arm: -85 },
      15: { near_arm: -88, near_forearm: 96, far_arm: -88 },
      18: { near_arm: -85, near_forearm: 134, far_arm: -90 },
      21: { near_arm: -85, near_forearm: 134, far_arm: -90 },
      25: { near_arm: -78, near_forearm: 112, far_arm: -82 },
      36: { near_forearm: 0 },
    },
    37,
  ),
};

const blow: KeyPoses = {
  4: { near_arm: -100, near_forearm: 84, head: -6, far_arm: 10 },
  7: {
    body: { turn: 15, x: -2 },
    near_arm: -173,
    near_forearm: 136,
    head: -12,
    far_arm: -14,
    far_foot: { x: 0, y: 0 },
  },
  9: { far_foot: { x: 22, y: -7 } },
  10: { near_arm: -104 },
  11: {
    body: { turn: 28, x: 36 },
    near_arm: -64,
    near_forearm: 204,
    head: -12,
    far_arm: -14,
    far_foot: { x: 40, y: 0 },
  },
  12: { body: { turn: 27, x: 24.2 }, near_arm: -60, near_forearm: 202, far_foot: { x: 40, y: 0 } },
  15: {
    body: { turn: 14, x: 11 },
    near_arm: -34,
    near_forearm: 150,
    head: 2,
    far_arm: 5,
    far_foot: { x: 20, y: -7 },
  },
  17: { far_foot: { x: 0, y: 0 } },
};

const SWING = 7;
const blow_poses = between(blow, 18);
const attack: Motion = {
  // He winds up on stiff legs; then the front knee bends into the blow.
  poses: [
    ...on_stiff_legs(rig, LEGS, blow_poses.slice(0, SWING)),
    ...on_firm_feet(rig, [FAR_LEG], on_stiff_legs(rig, [NEAR_LEG], blow_poses.slice(SWING))),
  ],
};

/** His legs are swept from under him. Knees and elbows hold together; everything else comes apart. */
const die: Motion = {
  poses: fall_apart(
    rig,
    [
      { joint: 'trunk', to: [-60.3, -9.7], turn: -115, start: 1, land: 7, bounce: 3 },
      { joint: 'head', to: [-41.4, 7.5], turn: -96, land: 7, bounce: 12 },
      { joint: 'far_arm', to: [0.6, -23.9], turn: -24, start: 1, land: 7, bounce: 3 },
      { joint: 'near_arm', point: ELBOW, to: [-18, 15], turn: 58, land: 7, bounce: 4 },
      { joint: 'near_forearm', to: [-18, 15], turn: 112, land: 7, bounce: 4 },
      { joint: 'near_leg', point: KNEE, to: [20, -8], turn: -110, land: 7, bounce: 4 },
      { joint: 'near_thigh', point: KNEE, to: [20, -8], turn: -129, land: 7, bounce: 4 },
      { joint: 'far_leg', point: FAR_KNEE, to: [9, -24], turn: -69, land: 6, bounce: 4 },
      { joint: 'far_thigh', point: FAR_KNEE, to: [9, -24], turn: -81, land: 6, bounce: 4 },
    ],
    10,
  ),
};

/** Leans the body into the run. It hardly rises, and only sinks a little in the middle of each step. */
function carried(frame: number): Pose {
  const down =
    frame < 8 ? 0 : [0.7, 1.3, 2, 2, 2, 2, 2, 2, 2, 1.3, 0.7, 0, 0, 0, 0, 0, 0, 0][(frame - 8) % 18];
  return { body: { turn: 16, x: 6.4, y: down } };
}

const { walk, stopwalk } = walk_motions({
  feet: [FAR_LEG.foot, NEAR_LEG.foot],
  speed: 7,
  cycle: 18,
  start: 22,
  reach: [44, -58],
  lift: 20,
  carriage: { near_arm: -8 },
  swing: { near_arm: 26 },
  stop: 5,
});

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  // In this attack the spark goes out one frame earlier.
  attack2: { poses: [...attack.poses, {}] },
  walk: {
    poses: on_firm_feet(
      rig,
      LEGS,
      walk.poses.map((pose, index) => ({ ...pose, ...carried(index + 1) })),
    ),
  },
  stopwalk: {
    poses: on_firm_feet(
      rig,
      LEGS,
      stopwalk.poses.map((pose, index) => ({
        ...pose,
        body: { turn: [9, 6, 3, 1, 0][index], x: [3.6, 2.4, 1.2, 0.4, 0][index] },
      })),
    ),
  },
};
