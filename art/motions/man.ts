// Motions that are much the same for every man: he is thrown back by a blow, falls on his back, lunges, breathes. Their
// key poses only move `hips`, `chest`, `head` and the feet; merge those of arms, weapon and clothes into them.
import { fields_of, type JointPose } from '../rigs/rig.ts';
import { type Foot, raise_heel } from './feet.ts';
import type { KeyPoses } from './key_poses.ts';

/** Throws the body back from a blow, furthest at frame `peak`. Strength 1 bends it by 14 degrees. */
export function recoil(peak: number, frames: number, strength = 1): KeyPoses {
  const forward = peak + Math.round((frames - peak) * 0.45);
  return {
    [Math.ceil(peak / 2)]: { hips: { x: -5 * strength, y: 1 }, chest: -9 * strength, head: -10 * strength },
    [peak]: { hips: { x: -9 * strength, y: 3 }, chest: -14 * strength, head: -17 * strength },
    [forward]: { hips: { x: -4 * strength, y: 4 }, chest: -5 * strength, head: -4 * strength },
    [Math.min(forward + 2, frames - 1)]: { hips: { x: 0, y: 2 }, chest: strength, head: 2 * strength },
  };
}

/** Adapts key poses to a body whose trunk is one piece: the hips lean as far as the chest would. */
export const with_stiff_back = (keys: KeyPoses): KeyPoses =>
  Object.fromEntries(
    Object.entries(keys).map(([frame, { chest, ...pose }]) => {
      if (chest === undefined) return [frame, pose];
      const hips = fields_of(pose.hips);
      return [frame, { ...pose, hips: { ...hips, turn: (hips.turn ?? 0) + (fields_of(chest).turn ?? 0) } }];
    }),
  );

export interface Fall {
  /** Frame in which the back meets the ground, and the last one. */
  landed: number;
  frames: number;
  near_foot: Foot;
  far_foot: Foot;
  /** How far the hips sink until they lie on the ground. */
  depth: number;
  /** From hip to ankle. */
  leg_length: number;
}

/** Lets the body fall on its back, away from the enemy. It bounces off the ground once. */
export function fall_back({ landed, frames, near_foot, far_foot, depth, leg_length }: Fall): KeyPoses {
  const at = (share: number) => Math.max(1, Math.round(landed * share));
  const rebound = landed + Math.round((frames - landed) * 0.4);
  /** Returns the pose of a foot with its toes up and its ankle at `x`, `lift` pixels above the ground. */
  const lying = (foot: Foot, x: number, lift: number, turn: number): JointPose => ({
    x: x - foot.ankle[0],
    y: foot.ground - lift - foot.ankle[1],
    turn,
  });
  const reach = leg_length - 18;
  return {
    [at(0.17)]: { hips: { x: -4, y: 2, turn: -2 }, chest: -12, head: -16 },
    [at(0.42)]: {
      hips: { x: -14, y: depth * 0.13, turn: -12 },
      chest: -20,
      head: -10,
      [near_foot.joint]: { x: 0, y: 0, turn: 4 },
      [far_foot.joint]: { x: -2, y: -10, turn: -18 },
    },
    [at(0.75)]: {
      hips: { x: -16, y: depth * 0.62, turn: -58 },
      chest: -20,
      [near_foot.joint]: lying(near_foot, reach * 0.3, 30, -40),
      [far_foot.joint]: lying(far_foot, reach * 0.88, 50, -66),
    },
    [landed]: {
      hips: { x: -14, y: depth, turn: -92 },
      chest: -11,
      head: -14,
      [near_foot.joint]: lying(near_foot, reach * 0.95, 22, -78),
      [far_foot.joint]: lying(far_foot, reach * 1.07, 32, -86),
    },
    [rebound]: {
      hips: { x: -15, y: depth - 4, turn: -83 },
      chest: -2,
      head: -32,
      [near_foot.joint]: lying(near_foot, reach, 11, -78),
      [far_foot.joint]: lying(far_foot, reach * 1.07, 12, -84),
    },
    [frames]: {
      hips: { x: -15, y: depth, turn: -90 },
      chest: -5,
      head: -25,
      [near_foot.joint]: lying(near_foot, reach, 11, -78),
      [far_foot.joint]: lying(far_foot, reach * 1.07, 12, -84),
    },
  };
}

export interface Lunge {
  /** Frame in which the blow lands; ten more let the body settle. */
  hit: number;
  front_foot: Foot;
  rear_foot: Foot;
  /** How far the front foot steps towards the enemy. */
  reach: number;
}

/** Puts the body behind a blow: the weight goes back, then forward with a step, and returns slowly. */
export function lunge({ hit, front_foot, rear_foot, reach }: Lunge): KeyPoses {
  const foot = front_foot.joint;
  const rear = rear_foot.joint;
  const standing = { x: 0, y: 0, turn: 0 };
  const stepped = { x: reach, y: 0, turn: 0 };
  return {
    [Math.ceil(hit / 2)]: { hips: { x: -10, y: 3 }, chest: -12, head: 6 },
    [hit - 3]: { hips: { x: -7, y: 2 }, chest: -12, [foot]: standing, [rear]: standing },
    [hit - 1]: {
      hips: { x: reach * 0.42, y: 0 },
      chest: 6,
      head: 2,
      [foot]: { x: reach * 0.82, y: -6, turn: -8 },
    },
    [hit]: {
      hips: { x: reach * 0.75, y: 7 },
      chest: 17,
      head: -6,
      [foot]: stepped,
      [rear]: raise_heel(rear_foot, reach * 0.6),
    },
    [hit + 1]: { hips: { x: reach * 0.87, y: 10 }, chest: 21, head: -10 },
    [hit + 3]: {
      hips: { x: reach * 0.87, y: 11 },
      chest: 22,
      head: -12,
      [foot]: stepped,
      [rear]: raise_heel(rear_foot, reach * 0.7),
    },
    [hit + 7]: { hips: { x: reach * 0.35, y: 5 }, chest: 9, head: -5 },
    [hit + 8]: { [foot]: { x: reach * 0.38, y: -5, turn: -4 } },
    [hit + 9]: { [rear]: standing },
    [hit + 10]: { [foot]: standing },
  };
}

/** Takes two slow breaths, while the eyes go once over the field. */
export function breathe(frames: number, depth = 2.5): KeyPoses {
  const at = (share: number) => Math.round(frames * share);
  return {
    [at(0.26)]: { hips: { y: depth }, chest: 2, head: -2 },
    [at(0.5)]: { hips: { y: depth * 0.2 }, chest: -0.5, head: 9 },
    [at(0.76)]: { hips: { y: depth }, chest: 2, head: -3 },
  };
}
