// How wolf and rider move: the wolf does what he wants, the goblin acts as if it had been his idea.
import { four_leg_motions, GALLOP, type Leg } from '../../motions/four_legs.ts';
import { between, type KeyPoses } from '../../motions/key_poses.ts';
import { fields_of } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { type LegName, paw } from './rig.ts';

/** Makes the far half of the rider move with the near one. */
const both_halves = (keys: KeyPoses): KeyPoses =>
  Object.fromEntries(
    Object.entries(keys).map(([frame, pose]) => [
      frame,
      pose.rider === undefined ? pose : { ...pose, rider_far: fields_of(pose.rider) },
    ]),
  );

/** The wolf rears and throws the goblin, then collapses in front of him. */
const die: Motion = {
  poses: between(
    both_halves({
      7: {
        wolf: { x: -4, y: -14, turn: -30 },
        wolf_head: -10,
        rider: { x: -14, y: -8, turn: -30 },
        rider_head: -18,
        near_arm: -20,
        cleaver: 60,
        near_fore_paw: { x: -30, y: -62, turn: 30 },
        near_fore_cannon: { turn: 40 },
        far_fore_paw: { x: -14, y: -76, turn: 20 },
        far_fore_cannon: { turn: 40 },
        near_hind_paw: { x: 0, y: 0, turn: 0 },
        far_hind_paw: { x: 0, y: 0, turn: 0 },
      },
      8: { rider: { x: -19, y: -6, turn: -44 } },
      9: { rider: { x: -28, y: 2, turn: -66 } },
      10: {
        wolf: { x: 8, y: 10, turn: -20 },
        rider: { x: -38, y: 22, turn: -100 },
        cleaver: 60,
        near_thigh: 30,
        near_shin: 0,
        far_thigh: 30,
        far_shin: 0,
      },
      12: {
        wolf: { x: 22, y: 56, turn: -6 },
        rider: { x: -46, y: 62, turn: -124 },
        near_fore_paw: { x: 52, y: 2, turn: -70 },
        near_fore_cannon: { turn: 0 },
        far_fore_paw: { x: 64, y: 0, turn: -66 },
        far_fore_cannon: { turn: 0 },
      },
      13: { wolf: { x: 26, y: 65, turn: -1 }, rider: { x: -46, y: 58, turn: -122 } },
      14: {
        wolf: { x: 27.7, y: 69.2, turn: 0 },
        wolf_head: { turn: 24, y: -8 },
        tail: 10,
        rider: { x: -46, y: 60, turn: -125 },
        rider_head: 10,
        near_arm: 20,
        near_forearm: -20,
        cleaver: 90,
        far_arm: -100,
        near_thigh: 84,
        near_shin: 24,
        far_thigh: 92,
        far_shin: 20,
        near_fore_paw: { x: 56, y: 4, turn: -76 },
        far_fore_paw: { x: 68, y: 2, turn: -70 },
        near_hind_paw: { x: -22, y: 4, turn: 60 },
        near_hind_cannon: { turn: 0 },
        far_hind_paw: { x: -18, y: 4, turn: 56 },
        far_hind_cannon: { turn: 0 },
      },
    }),
    14,
    { stays: true },
  ),
};

const back: Motion = {
  poses: between(
    both_halves({
      7: {
        wolf: { x: -6, y: -13, turn: -23 },
        wolf_head: 22,
        rider: { x: -13, y: -10, turn: -20 },
        rider_head: -18,
        near_arm: -20,
        cleaver: -30,
        near_fore_paw: { x: -16, y: -46, turn: 20 },
        near_fore_cannon: { turn: 36 },
        far_fore_paw: { x: 2, y: -54, turn: 10 },
        far_fore_cannon: { turn: 40 },
      },
    }),
    14,
  ),
};

const SITTING = {
  mount: { x: -22.4, y: -1.62, turn: -36 },
  wolf: { x: -16.6, y: 21 },
  tail: 100,
  near_fore_paw: { x: -38, y: 0, turn: 0 },
  far_fore_paw: { x: -12, y: 0, turn: 0 },
  // The wolf sits on his hocks: the lowest bones lie flat behind the paws, and the thighs stand out as haunches.
  near_hind_paw: { x: 24, y: 0, turn: 0 },
  near_hind_cannon: -68,
  far_hind_paw: { x: 12, y: 0, turn: 0 },
  far_hind_cannon: -66,
};
/** The wolf sits down and howls; the goblin first slides, then joins in with his cleaver. */
const free2: Motion = {
  poses: between(
    both_halves({
      16: { ...SITTING, wolf_head: -19, rider: 4, near_arm: 0 },
      28: {
        ...SITTING,
        wolf_head: -31,
        rider: { turn: 20 },
        near_arm: -30,
        near_forearm: -14,
        rider_head: -10,
      },
      34: { wolf_head: -27, near_arm: -46 },
      40: {
        ...SITTING,
        wolf_head: -19,
        rider: { turn: 36 },
        near_arm: -16,
        near_forearm: 0,
        cleaver: -6,
        rider_head: -24,
      },
      52: {
        mount: { x: 0, y: 0, turn: 0 },
        wolf: { x: 0, y: 0 },
        tail: 0,
        wolf_head: 0,
        near_fore_paw: { x: 0, y: 0, turn: 0 },
        far_fore_paw: { x: 0, y: 0, turn: 0 },
        near_hind_paw: { x: 0, y: 0, turn: 0 },
        near_hind_cannon: 0,
        far_hind_paw: { x: 0, y: 0, turn: 0 },
        far_hind_cannon: 0,
        rider: { turn: 18 },
        near_arm: -8,
      },
    }),
    64,
  ),
};

/** The wolf growls at nothing and shakes himself; the goblin holds on to his cap. */
const free1: Motion = {
  poses: between(
    both_halves({
      8: { wolf: { y: 3 }, wolf_head: { turn: 14, y: 4 }, tail: -10, rider: 2 },
      16: { wolf: { y: 4 }, wolf_head: { turn: 17, y: 5 }, rider_head: 12, near_arm: 8, tail: -12 },
      20: { wolf_head: { turn: -6, y: 0 }, wolf: { y: 1 }, rider: -3, rider_head: -6 },
      22: { wolf_head: 10, tail: 16, rider: 4, wolf: { y: 1, turn: 1.4 } },
      24: { wolf_head: -8, tail: -14, rider: -4, wolf: { y: 1, turn: -1.4 }, near_arm: -8 },
      26: { wolf_head: 9, tail: 14, rider: 4, wolf: { y: 1, turn: 1.2 } },
      28: { wolf_head: -5, tail: -8, rider: -3, wolf: { y: 0, turn: -1 } },
      32: { wolf_head: 0, tail: 3, rider: 0, rider_head: -8, near_arm: 10 },
      38: { rider_head: 10, near_arm: -4 },
    }),
    46,
  ),
};

/** A leap with open jaws; the cleaver comes down over them. */
const attack: Motion = {
  poses: between(
    both_halves({
      5: {
        wolf: { x: -14, y: 12, turn: 3 },
        wolf_head: 10,
        rider: { x: -14, y: 10, turn: -8 },
        near_arm: -16,
        near_forearm: -12,
        cleaver: -14,
        tail: -10,
        near_fore_paw: { x: 0, y: 0, turn: 0 },
        far_fore_paw: { x: 0, y: 0, turn: 0 },
        near_hind_paw: { x: 0, y: 0, turn: 0 },
        far_hind_paw: { x: 0, y: 0, turn: 0 },
      },
      9: {
        wolf: { x: 24, y: -22, turn: -20 },
        wolf_head: -8,
        rider: { x: 18, y: -24, turn: -6 },
        near_arm: -20,
        near_forearm: -16,
        cleaver: -20,
        tail: 40,
        near_fore_paw: { x: 36, y: -66, turn: -14 },
        near_fore_cannon: { turn: 30 },
        far_fore_paw: { x: 54, y: -60, turn: -10 },
        far_fore_cannon: { turn: 30 },
        near_hind_paw: { x: 10, y: -4, turn: 30 },
        far_hind_paw: { x: 14, y: -4, turn: 30 },
      },
      11: { near_arm: 80, near_forearm: -10, cleaver: -6, rider: { x: 36, y: -10, turn: 12 } },
      12: {
        wolf: { x: 42, y: 2, turn: 2 },
        wolf_head: 14,
        rider: { x: 42, y: 2, turn: 22 },
        rider_head: -12,
        near_arm: 160,
        near_forearm: -86,
        cleaver: -44,
        near_fore_paw: { x: 50, y: 0, turn: 0 },
        near_fore_cannon: { turn: 0 },
        far_fore_paw: { x: 46, y: 0, turn: 0 },
        far_fore_cannon: { turn: 0 },
        near_hind_paw: { x: 26, y: -6, turn: 30 },
        far_hind_paw: { x: 28, y: -6, turn: 30 },
      },
      14: {
        wolf: { x: 44, y: 8, turn: 5 },
        wolf_head: 20,
        rider: { x: 44, y: 8, turn: 26 },
        near_arm: 168,
        cleaver: -38,
        tail: 10,
        near_hind_paw: { x: 34, y: 0, turn: 0 },
        far_hind_paw: { x: 34, y: 0, turn: 0 },
      },
      16: {
        near_arm: 164,
        near_forearm: -86,
        cleaver: -40,
        near_fore_paw: { x: 50, y: 0, turn: 0 },
        far_fore_paw: { x: 46, y: 0, turn: 0 },
        near_hind_paw: { x: 34, y: 0, turn: 0 },
        far_hind_paw: { x: 34, y: 0, turn: 0 },
      },
      20: {
        wolf: { x: 18, y: -4, turn: -5 },
        wolf_head: 0,
        rider: { x: 16, y: -3, turn: -2 },
        near_arm: 24,
        near_fore_paw: { x: 16, y: -14, turn: 8 },
        far_fore_paw: { x: 14, y: -14, turn: 8 },
        near_hind_paw: { x: 8, y: -6, turn: 6 },
        far_hind_paw: { x: 8, y: -6, turn: 6 },
      },
      22: {
        wolf: { x: 2, y: 5, turn: 0 },
        rider: { x: 2, y: 5, turn: 2 },
        near_arm: 0,
        near_fore_paw: { x: 0, y: 0, turn: 0 },
        far_fore_paw: { x: 0, y: 0, turn: 0 },
        near_hind_paw: { x: 0, y: 0, turn: 0 },
        far_hind_paw: { x: 0, y: 0, turn: 0 },
      },
    }),
    25,
  ),
  pictures: {
    12: { fire: 58 },
    13: { fire: 59 },
    14: { fire: 60 },
    15: { fire: 61 },
    16: { fire: 62 },
    17: { fire: 63 },
    18: { fire: 0 },
  },
  events: { 9: { sound: 'attack/medium_weapon' }, 12: { attacker: 1 } },
};

const leg = (name: LegName, front: number, rear: number): Leg => ({
  foot: paw(name),
  cannon: `${name}_cannon`,
  phase: GALLOP[name],
  reach: [paw(name).ankle[0] + front, paw(name).ankle[0] + rear],
});
const gait = four_leg_motions({
  legs: [
    leg('near_hind', 12, -24),
    leg('far_hind', 26, -40),
    leg('near_fore', 34, -34),
    leg('far_fore', 44, -20),
  ],
  speed: 5,
  cycle: 10,
  start: 10,
  stop: 7,
  lift: 9,
  lean: 32,
  fold: 10,
  carriage: {
    wolf: { x: 0, y: 0 },
    wolf_head: 6,
    tail: 36,
    rider: { x: 2, y: 4, turn: 12 },
    rider_far: { x: 2, y: 4, turn: 12 },
    near_arm: -6,
  },
  swing: {
    wolf: { turn: 4 },
    wolf_head: -6,
    tail: 10,
    rider: { turn: -4, y: -2 },
    rider_far: { turn: -4, y: -2 },
    near_arm: 8,
  },
  bounce: { wolf: { y: 5 }, rider: { y: 6 }, rider_far: { y: 6 }, rider_head: -4 },
  sound: 'step3',
  beats: [0, 0.42],
});

export const motions: Record<string, Motion> = { die, back, free2, free1, ...gait, attack };
