// How the guard moves: like a door that has learned to walk. He lets the weight of his axe do the work.
import { type Foot, raise_heel } from '../../motions/feet.ts';
import { between } from '../../motions/key_poses.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { rig } from './rig.ts';

const boot = (joint: string): Foot => {
  const { at } = rig.joints[joint];
  return { joint, ankle: at, ground: at[1], height: 0, heel: 8, ball: 17 };
};
const NEAR_BOOT = boot('near_boot');
const FAR_BOOT = boot('far_boot');

/**
 * Directions of the near upper arm, the forearm and the axe as they are painted. `arm` poses them by such directions,
 * in degrees: 0 is forward, 90 down.
 */
const PAINTED = { upper_arm: 146.3, forearm: 124.3, axe: -99.2 };
function arm(upper_arm: number, forearm: number, axe: number): Pose {
  return {
    near_arm: upper_arm - PAINTED.upper_arm,
    near_forearm: forearm - PAINTED.forearm - (upper_arm - PAINTED.upper_arm),
    fist: axe - PAINTED.axe - (forearm - PAINTED.forearm),
  };
}

const die: Motion = {
  poses: between(
    {
      1: { body: { x: -3.6, y: 3.4, turn: -7 } },
      4: {
        body: { x: -26.2, y: 24.4, turn: -49 },
        head: -8,
        far_arm: 34,
        far_forearm: -46,
        near_boot: { x: 8, y: 0, turn: -8 },
        far_boot: { x: 2, y: -14, turn: -32 },
      },
      6: { body: { x: -31, y: 50, turn: -78 }, ...arm(238, 246, -98) },
      8: {
        body: { x: -35, y: 72.4, turn: -99 },
        ...arm(262, 270, -84),
        near_boot: { x: 36, y: -5, turn: -84 },
      },
      9: { body: { x: -35.4, y: 70.4, turn: -94 } },
      11: {
        body: { x: -35.4, y: 72.2, turn: -97 },
        ...arm(262, 269, -84),
        near_boot: { x: 37, y: -3, turn: -86 },
        far_boot: { x: -7, y: -18, turn: -94 },
      },
    },
    11,
    { stays: true },
  ),
};

/** Ducks behind his shield. */
const back: Motion = {
  poses: between(
    {
      3: {
        body: { x: 7.37, y: -1.8, turn: 10 },
        head: 19,
        far_arm: -46,
        far_forearm: -20,
        shield: 52,
        near_arm: -22,
        near_boot: raise_heel(NEAR_BOOT, 12),
        far_boot: { x: 4, turn: 0 },
      },
      6: {
        body: { x: 7.37, y: -1.8, turn: 10 },
        head: 9,
        far_arm: -28,
        far_forearm: -20,
        shield: 52,
        near_arm: -12,
        near_boot: raise_heel(NEAR_BOOT, 12),
        far_boot: { x: 4, turn: 0 },
      },
    },
    13,
  ),
};

const UP = arm(258, 280, -84);
/** Lifts the axe over his head and shakes it at the enemy. */
const free1: Motion = {
  poses: between(
    {
      8: { ...arm(190, 215, -110), body: { y: 1, turn: -3 } },
      18: { ...UP, body: { y: -1, turn: -5 }, head: -14, far_arm: -20, shield: 12, shoulder: 20 },
      22: { ...arm(268, 296, -62) },
      26: { ...UP },
      30: {
        ...arm(268, 296, -62),
        head: -14,
        far_arm: -24,
        shield: 14,
        shoulder: 20,
        body: { y: -1, turn: -5 },
      },
      39: { ...arm(190, 210, -106), body: { y: 1, turn: 1 }, head: 2 },
    },
    46,
  ),
};

/** Raises the shield and looks out over its edge, for a long time. */
const free2: Motion = {
  poses: between(
    {
      18: { far_arm: -24, shield: 18, near_arm: 10 },
      26: { far_arm: -30, shield: 18, near_arm: 14, head: -12 },
      34: { far_arm: -24, shield: 18, near_arm: 10, head: 4 },
    },
    50,
  ),
};

const attack: Motion = {
  poses: between(
    {
      3: { ...arm(200, 230, -122), body: { x: -2, y: 1, turn: -2 } },
      // The boots have no shafts, so the heel must follow the hem of the mail when it rises.
      6: {
        ...arm(250, 285, -160),
        body: { x: 8, y: -1, turn: 6 },
        far_arm: 14,
        shoulder: 30,
        near_boot: raise_heel(NEAR_BOOT, 20),
      },
      7: { ...arm(262, 296, -152), far_boot: { x: 6, y: -7, turn: -8 } },
      9: { ...arm(345, 335, -30), body: { x: 20, y: 1, turn: 11 }, far_boot: { x: 24, y: 0, turn: 0 } },
      10: {
        ...arm(366, 354, 8),
        body: { x: 26, y: 4, turn: 16 },
        head: -8,
        far_arm: 4,
        near_boot: raise_heel(NEAR_BOOT, 20, 8),
      },
      12: { ...arm(374, 361, 16), body: { x: 27, y: 5, turn: 17 }, shoulder: 10, far_boot: { x: 24, y: 0 } },
      14: {
        ...arm(440, 420, -4),
        body: { x: 14, y: 2, turn: 8 },
        far_boot: { x: 14, y: -5 },
        near_boot: raise_heel(NEAR_BOOT, 12, 3),
      },
      17: { ...arm(506.3, 484.3, -99.2), body: 0, far_boot: 0 },
    },
    17,
  ),
};

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  ...walk_motions({
    feet: [FAR_BOOT, NEAR_BOOT],
    speed: 9,
    cycle: 10,
    start: 15,
    reach: [26, -28],
    lift: 9,
    roll: [12, 22],
    carriage: { body: { x: 3, y: 1, turn: 6 }, near_arm: -6, far_forearm: -14, shield: 16, head: 3 },
    swing: { near_arm: 5, body: { turn: 2 } },
    bounce: { body: { y: -3 } },
    stop: 5,
    step_volume: 100,
  }),
  attack2: attack,
  attack,
};
