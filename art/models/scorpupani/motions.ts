// How the scorpion moves: the legs take turns, the body glides, and the tail shows what comes next.
import { ease } from '../../motions/blend.ts';
import { between } from '../../motions/key_poses.ts';
import { CELL } from '../../motions/walk.ts';
import type { JointPose, Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { foot_of, LEGS } from './rig.ts';

/** Turns the five rings of the tail and the sting by these degrees, beginning at the root. */
const tail = (...turns: number[]): Pose =>
  Object.fromEntries(turns.map((turn, index) => [`tail${index + 1}`, turn]));

/** The pose when he is struck: the tail whips back, and the claws come up in front of the face. */
const FLINCH: Pose = {
  trunk: { x: -3, y: 2, turn: -3 },
  ...tail(-8, -6, -6, -8, -10, -10),
  near_arm: 10,
  near_forearm: -38,
  near_claw: -18,
  far_arm: -10,
  far_forearm: 0,
  far_claw: -14,
};
const back: Motion = { poses: between({ 4: FLINCH, 7: { ...tail(3, 2, 2, 3, 2, 4) } }, 11) };

const each_foot = (pose: (leg: string) => JointPose): Pose =>
  Object.fromEntries(Object.keys(LEGS).map((leg) => [foot_of(leg), pose(leg)]));

/** Where the trunk comes to lie. */
const LYING = { x: 7, y: 20, turn: 2 };
/** Curls the legs up like those of a dead spider: the feet leave the ground, and the knees stand above the back. */
const curled = (share: number): Pose => ({
  ...Object.fromEntries(Object.keys(LEGS).map((leg) => [`hip${leg}`, { y: -14 * share }])),
  ...each_foot((leg) => {
    const { hip, foot } = LEGS[Number(leg)];
    const outwards = Math.sign(foot[0] - hip[0]) * 34;
    return {
      x: (hip[0] + LYING.x + outwards - foot[0]) * share,
      y: (hip[1] + LYING.y - 14 - foot[1]) * share,
    };
  }),
});
/** The tail falls over behind him. */
const die: Motion = {
  poses: between(
    {
      3: FLINCH,
      6: { trunk: { x: 2, y: 10, turn: 2 }, ...tail(-20, -8, -10, -8, 0, -14), ...curled(0), far_arm: 12 },
      10: {
        trunk: { x: 6, y: 22, turn: 3 },
        ...tail(-50, -22, -36, -26, -8, -44),
        ...curled(0.7),
        near_arm: 2,
        near_forearm: -4,
        near_claw: 8,
        far_arm: 46,
        far_forearm: 30,
        far_claw: 18,
      },
      11: { trunk: { x: 6.5, y: 19, turn: 2 } },
      13: {
        trunk: LYING,
        ...tail(-54, -19, -35, -29, -9, -50),
        ...curled(1),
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

/** The frame in which each foot touches down: neighbours take turns, and so do the two sides. */
const TOUCHES_DOWN: Record<string, number> = { 1: 0, 2: 4, 3: 1, 4: 5, 5: 4, 6: 0, 7: 5, 8: 1 };

/**
 * Gives four feet one pose and the other four another. In a leap four feet go along with the body first, then the other
 * four; the leap back works in the same way.
 */
const leap = (first: JointPose, second: JointPose) =>
  each_foot((leg) => (TOUCHES_DOWN[leg] < 4 ? first : second));
const STOOD = { x: 0, y: 0 };
const LEAPT = { x: 31, y: 0 };

const HIT = 9;
/** The claws hold the enemy while the sting comes over the head. The last six frames swing it back. */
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
      6: leap(STOOD, STOOD),
      7: {
        trunk: { x: 4, y: 1, turn: 0 },
        ...tail(22, 4, -6, -8, -2, -24),
        ...leap({ x: 14, y: -12 }, STOOD),
      },
      8: leap(LEAPT, { x: 16, y: -12 }),
      [HIT]: {
        trunk: { x: 33, y: 4, turn: 4 },
        ...tail(58, 8, -12, -20, -2, -44),
        near_arm: -6,
        near_forearm: 6,
        near_claw: 10,
        far_arm: -14,
        far_forearm: 14,
        far_claw: 10,
        ...leap(LEAPT, LEAPT),
      },
      11: { trunk: { x: 34, y: 5, turn: 4 }, ...tail(60, 9, -11, -19, 0, -34) },
      12: leap(LEAPT, LEAPT),
      13: leap({ x: 16, y: -9 }, LEAPT),
      14: leap(STOOD, { x: 16, y: -9 }),
      15: {
        trunk: { x: 8, y: 2, turn: 2 },
        ...tail(33, 2, 0, 0, 0, 29),
        near_arm: -2,
        far_arm: 6,
        ...leap(STOOD, STOOD),
      },
    },
    20,
  ),
  events: { 6: { sound: 'attack/hand_weapon' }, [HIT]: { attacker: 1 } },
};

/** Ticks for each cell, and frames in which every leg takes one step. */
const SPEED = 8;
const CYCLE = 8;
/** Frames for which a foot stands on the ground, and how far it reaches to both sides meanwhile. */
const STANDING = 3;
const REACH = (CELL / SPEED) * (STANDING / 2);
const LIFT = 15;

/**
 * Returns by how much a foot is set closer to the body than in the stance. Otherwise the outer feet couldn't reach out.
 */
const drawn_in = (leg: string) => (LEGS[Number(leg)].hip[0] - LEGS[Number(leg)].foot[0]) * 0.3;

function step_of(leg: string, frame: number): JointPose {
  const phase = (frame - TOUCHES_DOWN[leg] + 2 * CYCLE) % CYCLE;
  const middle = drawn_in(leg);
  if (phase <= STANDING) return { x: middle + REACH - (phase / STANDING) * 2 * REACH, y: 0 };
  const swing = (phase - STANDING) / (CYCLE - STANDING);
  return { x: middle - REACH + 2 * REACH * ease(swing), y: -LIFT * Math.sin(Math.PI * swing) };
}

/** Rolls the body from one set of four legs to the other. Claws and tail keep the balance. */
function carry(frame: number, share: number): Pose {
  const angle = (frame / CYCLE) * Math.PI * 2;
  const sway = Math.sin(angle) * share;
  return {
    trunk: { x: 3 * share, y: -3 * share + 2 * Math.cos(2 * angle) * share, turn: 1.5 * share + 1.5 * sway },
    ...tail(-3 * share + 2 * sway, 2 * sway, -2 * share, 2 * sway, 3 * share, 5 * sway),
    near_arm: -3 * share + 4 * sway,
    far_arm: -3 * share - 4 * sway,
  };
}

const START = CYCLE;
const LENGTH = START + CYCLE;

function stride(frame: number): Pose {
  const share = Math.min(1, frame / 4);
  const feet = each_foot((leg) => {
    const { x = 0, y = 0 } = step_of(leg, frame);
    return { x: x * share, y: y * share };
  });
  return { ...carry(frame, share), ...feet };
}

const STOP = 6;
/** Brings him to a halt: four feet go back to their places first, then the other four. */
function settle(frame: number): Pose {
  const feet = each_foot((leg) => {
    const { x = 0, y = 0 } = step_of(leg, LENGTH);
    const begins = TOUCHES_DOWN[leg] < CYCLE / 2 ? STOP / 2 : 0;
    const t = Math.min(1, Math.max(0, (frame - begins) / (STOP / 2)));
    return { x: x * (1 - ease(t)), y: y * (1 - t) - (LIFT / 2) * Math.sin(Math.PI * t) };
  });
  return { ...carry(LENGTH + frame, 1 - frame / STOP), ...feet };
}

const step = { sound: 'step1', sound_vol: 50 };
const walk: Motion = {
  poses: Array.from({ length: LENGTH }, (_, index) => stride(index + 1)),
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
const stopwalk: Motion = { poses: Array.from({ length: STOP }, (_, index) => settle(index + 1)) };

export const motions: Record<string, Motion> = { die, back, free2, free1, stopwalk, walk, attack };
