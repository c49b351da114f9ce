// How the scorpion moves: the feet patter, the body glides, and the tail says what comes next.
import { ease } from '../../motions/blend.ts';
import { between } from '../../motions/key_poses.ts';
import { CELL } from '../../motions/walk.ts';
import type { JointPose, Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { foot_of, LEGS } from './rig.ts';

/** Turns of the five rings and of the sting, from the root on. */
const tail = (...turns: number[]): Pose =>
  Object.fromEntries(turns.map((turn, index) => [`tail${index + 1}`, turn]));

/** Struck: the tail whips back, the claws come up before the face. */
const FLINCH: Pose = {
  trunk: { x: -3, y: 2, turn: -3 },
  ...tail(-8, -6, -6, -8, -10, -10),
  near_arm: 10,
  near_forearm: -38,
  near_claw: -18,
  far_arm: -10,
  far_claw: -14,
};
const back: Motion = { poses: between({ 4: FLINCH, 7: { ...tail(3, 2, 2, 3, 2, 4) } }, 11) };

/** The legs give way, then the tail falls over behind him. */
const splayed = (share: number): Pose =>
  Object.fromEntries(
    Object.entries(LEGS).map(([leg, { foot }]) => [
      foot_of(leg),
      { x: (foot[0] - 15) * 0.14 * share, y: share },
    ]),
  );
const die: Motion = {
  poses: between(
    {
      3: FLINCH,
      6: { trunk: { x: 2, y: 10, turn: 2 }, ...tail(-20, -8, -10, -8, 0, -14), ...splayed(0.4), far_arm: 12 },
      10: {
        trunk: { x: 6, y: 22, turn: 3 },
        ...tail(-50, -22, -36, -26, -8, -44),
        ...splayed(1),
        near_arm: 2,
        near_forearm: -4,
        near_claw: 8,
        far_arm: 46,
        far_forearm: 30,
        far_claw: 18,
      },
      11: { trunk: { x: 6.5, y: 19, turn: 2 } },
      13: {
        trunk: { x: 7, y: 20, turn: 2 },
        ...tail(-54, -19, -35, -29, -9, -50),
        ...splayed(1),
        near_arm: 4,
        near_forearm: -8,
        near_claw: 12,
        far_arm: 52,
        far_forearm: 26,
        far_claw: 14,
      },
    },
    13,
    { stays: true },
  ),
};

/** Sways, and opens and shuts his claws one after the other. */
const free1: Motion = {
  poses: between(
    {
      10: { trunk: { y: 2 }, ...tail(3, 3, 2, 2, 3, 6), near_claw: -12, far_arm: 5 },
      16: { near_claw: 4, far_claw: -14 },
      22: { trunk: { y: -1 }, ...tail(-3, -3, -2, -2, -3, -6), near_forearm: -6, far_claw: 6 },
      30: { near_claw: -12, far_arm: -5 },
      34: { trunk: { y: 2 }, ...tail(2, 2, 2, 3, 3, 8), near_claw: 3, far_claw: -8 },
    },
    44,
  ),
};

/** Lifts himself on his legs, spreads his claws and threatens with the sting. */
const THREAT: Pose = {
  trunk: { x: -4, y: -9, turn: -9 },
  near_arm: -14,
  near_forearm: -26,
  near_claw: -10,
  far_arm: -18,
  far_claw: -10,
};
const free2: Motion = {
  poses: between(
    {
      10: { ...THREAT, ...tail(10, 4, 2, 0, 4, 10) },
      15: { ...tail(16, 8, 4, 2, 6, 2) },
      19: { ...tail(8, 3, 0, -2, 0, 14), near_claw: 4 },
      23: { ...tail(16, 8, 4, 2, 6, 2), near_claw: -12 },
      28: { ...THREAT, ...tail(8, 3, 1, 0, 2, 8) },
    },
    42,
  ),
};

/** The claws hold, the sting comes over the head; the last six frames swing it back. */
const HIT = 9;
const attack: Motion = {
  poses: between(
    {
      5: {
        trunk: { x: -12, y: 4, turn: 2 },
        ...tail(-12, -8, -6, -6, -8, -12),
        near_arm: 12,
        near_forearm: -30,
        far_arm: -8,
      },
      7: { trunk: { x: 4, y: 1, turn: 0 }, ...tail(22, 4, -6, -8, -2, -24) },
      [HIT]: {
        trunk: { x: 33, y: 4, turn: 4 },
        ...tail(58, 8, -12, -20, -2, -44),
        near_arm: -6,
        near_forearm: 6,
        near_claw: 10,
        far_arm: -14,
        far_forearm: 14,
        far_claw: 10,
      },
      11: { trunk: { x: 34, y: 5, turn: 4 }, ...tail(60, 9, -11, -19, 0, -34) },
      15: { trunk: { x: 8, y: 2, turn: 2 }, ...tail(33, 2, 0, 0, 0, 29), near_arm: -2, far_arm: 6 },
    },
    20,
  ),
  events: { 6: { sound: 'attack/hand_weapon' }, [HIT]: { attacker: 1 } },
};

/** Ticks for each cell, frames for a step of all legs, and how far a foot reaches out. */
const SPEED = 8;
const CYCLE = 4;
const REACH = CELL / SPEED;
const LIFT = 9;
/** Four legs stand while the other four swing. */
const FIRST_FOUR = [1, 3, 6, 8];

function patter(leg: number, frame: number): JointPose {
  const phase = (frame / CYCLE + (FIRST_FOUR.includes(leg) ? 0 : 0.5)) % 1;
  if (phase < 0.5) return { x: REACH - phase * 4 * REACH, y: 0 };
  const swing = (phase - 0.5) * 2;
  return { x: -REACH + 2 * REACH * ease(swing), y: -LIFT * Math.sin(Math.PI * swing) };
}

function stride(frame: number, share = 1): Pose {
  const feet = Object.keys(LEGS).map((leg): [string, JointPose] => {
    const { x = 0, y = 0 } = patter(Number(leg), frame);
    return [foot_of(leg), { x: x * share, y: y * share }];
  });
  const sway = Math.sin((frame / CYCLE) * Math.PI * 2) * share;
  return {
    trunk: { x: 3 * share, y: -2 * share + sway, turn: 1.5 * share },
    ...tail(-3 * share + sway, 2 * sway, -2 * share, 2 * sway, 3 * share, 4 * sway),
    near_arm: -3 * share + 2 * sway,
    far_arm: -3 * share - 2 * sway,
    ...Object.fromEntries(feet),
  };
}

const START = 8;
const LENGTH = 16;
const step = { sound: 'step1', sound_vol: 50 };
const walk: Motion = {
  poses: Array.from({ length: LENGTH }, (_, index) => stride(index + 1, Math.min(1, (index + 1) / 4))),
  events: {
    1: step,
    5: step,
    [START]: { swalk: 1 },
    9: step,
    13: step,
    [LENGTH]: { swalk: 1, goto: START },
    [LENGTH + 1]: step,
  },
  speeds: Array.from({ length: LENGTH }, () => SPEED),
};
const stopwalk: Motion = {
  poses: Array.from({ length: 5 }, (_, index) => stride(index + 1, 1 - (index + 1) / 5)),
};

export const motions: Record<string, Motion> = { die, back, free2, free1, stopwalk, walk, attack };
