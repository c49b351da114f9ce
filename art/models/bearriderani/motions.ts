// How the bear and his rider move: half a ton that rolls as it runs, and a dwarf who holds on and strikes.
import { four_leg_motions, GALLOP, type Leg } from '../../motions/four_legs.ts';
import { between } from '../../motions/key_poses.ts';
import type { Motion } from '../../tools/figure.ts';
import { foot, type LegName } from './rig.ts';

/** The bear collapses on his belly, and the dwarf falls forward over his neck. */
const die: Motion = {
  poses: between(
    {
      4: { bear: { x: -6, y: 2, turn: -7 }, rider: -10, rider_head: -12, bear_head: -16, near_arm: -14 },
      6: {
        bear: { x: -2, y: 34, turn: 2 },
        rider: 20,
        near_fore_foot: { x: 40, y: -6, turn: -20 },
        far_fore_foot: { x: 30, y: -4, turn: -16 },
        near_hind_foot: { x: -22, y: -2, turn: 30 },
        far_hind_foot: { x: -20, y: -2, turn: 30 },
      },
      8: {
        bear: { x: 2, y: 56, turn: 2 },
        rider: { turn: 66, x: 10, y: 4 },
        near_forearm: 4,
        rider_thigh: -20,
        near_fore_foot: { x: 62, y: 2, turn: -12 },
        far_fore_foot: { x: 40, y: 4, turn: -10 },
        near_hind_foot: { x: -44, y: 0, turn: 70 },
        far_hind_foot: { x: -40, y: 0, turn: 66 },
      },
      9: { bear: { x: 2, y: 52, turn: 1 }, rider: { turn: 90, x: 18, y: 18 } },
      11: {
        bear: { x: 2, y: 57, turn: 2 },
        bear_head: { turn: -3, y: -2 },
        rider: { turn: 96, x: 22, y: 18 },
        rider_head: -12,
        near_arm: 8,
        near_forearm: 4,
        club: 6,
        rider_thigh: -44,
        near_fore_foot: { x: 64, y: 4, turn: -8 },
        far_fore_foot: { x: 42, y: 6, turn: -8 },
        near_hind_foot: { x: -46, y: 2, turn: 76 },
        far_hind_foot: { x: -42, y: 2, turn: 70 },
      },
    },
    11,
    { stays: true },
  ),
};

const back: Motion = {
  poses: between(
    {
      2: { bear: { x: -6, y: 1, turn: -5 }, bear_head: -12, rider: -10, near_arm: -12, rider_head: -8 },
      5: {
        bear: { x: -11, y: 3, turn: -9 },
        bear_head: -24,
        rider: -16,
        near_arm: -30,
        rider_head: -14,
        near_fore_foot: { x: -3, y: -12, turn: 14 },
      },
      8: { bear: { x: -4, y: 3, turn: 2 }, bear_head: 6, rider: 5, near_fore_foot: { x: 0, y: 0, turn: 0 } },
    },
    12,
  ),
};

const SWAYED = { bear: { x: 4, y: 4, turn: 1 } };
/** The bear shifts from paw to paw, then rears to his full height; the dwarf leans forward and keeps his seat. */
const free2: Motion = {
  poses: between(
    {
      5: { bear: { x: -3, y: 3, turn: 0 }, bear_head: 5 },
      10: { ...SWAYED, bear_head: 8, rider: 0, near_arm: 0 },
      16: { bear: { x: -3, y: 7, turn: 4 }, bear_head: 12, rider: -3 },
      30: {
        bear: { x: 8, y: -5, turn: -40 },
        bear_head: -4,
        rider: { turn: 45, x: 8 },
        rider_head: -6,
        near_arm: -24,
        near_fore_foot: { x: -42, y: -74, turn: 82 },
        far_fore_foot: { x: -30, y: -88, turn: 66 },
        tail: 14,
      },
      34: {
        bear: { x: 8, y: -4, turn: -38 },
        bear_head: 10,
        near_arm: -34,
        near_fore_foot: { x: -34, y: -82, turn: 60 },
        far_fore_foot: { x: -36, y: -80, turn: 84 },
      },
      43: {
        bear: { x: 4, y: 8, turn: 4 },
        bear_head: 14,
        rider: 6,
        near_fore_foot: { x: 0, y: 0, turn: 0 },
        far_fore_foot: { x: 0, y: 0, turn: 0 },
      },
      46: { ...SWAYED, bear_head: 8, rider: 0, near_arm: 0 },
    },
    54,
  ),
};

/** The bear has picked up a scent, and the dwarf looks for its owner. */
const free1: Motion = {
  poses: between(
    {
      8: { bear: { y: 3, turn: 2 }, bear_head: { turn: 26, y: 5 }, rider: -2, rider_head: 4 },
      12: { bear_head: { turn: 30, y: 6 } },
      15: { bear_head: { turn: 25, y: 5 } },
      18: { bear_head: { turn: 31, y: 6 }, rider_head: -8, near_arm: 8, near_forearm: 6 },
      21: { bear_head: { turn: 26, y: 5 } },
      30: {
        bear: { y: 0, turn: -3 },
        bear_head: { turn: -14, y: -2 },
        rider: 4,
        rider_head: 8,
        near_arm: -10,
      },
      38: { bear_head: -10, near_arm: -14, near_forearm: -4, tail: 10 },
      41: { tail: -8 },
      44: { tail: 8 },
    },
    52,
  ),
};

/** The bear rears up halfway, then comes down with paws and teeth while the club strikes. */
const attack: Motion = {
  poses: between(
    {
      5: {
        bear: { x: -9, y: 5, turn: 2 },
        bear_head: 10,
        rider: -10,
        near_arm: -16,
        near_forearm: -14,
        club: -10,
        near_hind_foot: { x: 0, y: 0 },
        far_hind_foot: { x: 0, y: 0 },
      },
      9: {
        bear: { x: 8, y: 0, turn: -22 },
        bear_head: -12,
        rider: 8,
        near_arm: -20,
        near_forearm: -20,
        club: -22,
        near_fore_foot: { x: 16, y: -64, turn: -14 },
        far_fore_foot: { x: 6, y: -44, turn: 20 },
        near_hind_foot: { x: 0, y: 0 },
      },
      11: {
        near_arm: 110,
        near_forearm: -20,
        club: -10,
        rider: { turn: 10, x: 4 },
        rider_head: -8,
        near_fore_foot: { x: 44, y: -48, turn: -20 },
      },
      12: {
        bear: { x: 28, y: 7, turn: 3 },
        bear_head: 14,
        rider: { turn: 24, x: 18 },
        rider_head: -22,
        near_arm: 172,
        near_forearm: -84,
        club: 8,
        near_fore_foot: { x: 40, y: 0, turn: 0 },
        far_fore_foot: { x: 26, y: 0, turn: 0 },
        near_hind_foot: { x: 2, y: -3, turn: 16 },
      },
      13: {
        bear: { x: 30, y: 11, turn: 5 },
        bear_head: 24,
        near_arm: 176,
        club: 12,
        rider: { turn: 28, x: 20 },
      },
      16: {
        bear: { x: 30, y: 10, turn: 4 },
        bear_head: 12,
        rider: { turn: 26, x: 19 },
        rider_head: -22,
        near_arm: 174,
        near_forearm: -84,
        club: 12,
        near_fore_foot: { x: 40, y: 0, turn: 0 },
        far_fore_foot: { x: 26, y: 0, turn: 0 },
      },
      20: {
        bear: { x: 12, y: 4, turn: -3 },
        rider: { turn: 4, x: 2 },
        near_arm: 60,
        near_forearm: -34,
        near_fore_foot: { x: 16, y: -10, turn: 8 },
        near_hind_foot: { x: 0, y: 0, turn: 0 },
      },
      22: { near_fore_foot: { x: 0, y: 0, turn: 0 }, far_fore_foot: { x: 10, y: -8, turn: 6 } },
    },
    25,
  ),
  events: { 9: { sound: 'attack/large_weapon' }, 12: { attacker: 1 } },
};

const leg = (name: LegName, front: number, rear: number): Leg => ({
  foot: foot(name),
  cannon: `${name}_paw`,
  phase: GALLOP[name],
  reach: [foot(name).ankle[0] + front, foot(name).ankle[0] + rear],
});
const gait = four_leg_motions({
  legs: [
    leg('near_hind', 0, -26),
    leg('far_hind', 20, -30),
    leg('near_fore', 36, -30),
    leg('far_fore', 26, -36),
  ],
  speed: 10,
  cycle: 12,
  start: 12,
  stop: 7,
  lift: 10,
  lean: 16,
  fold: 56,
  carriage: { bear: { x: 0, y: 6 }, bear_head: 6, rider: 8, near_arm: 10 },
  swing: { bear: { turn: 4 }, bear_head: -7, rider: -5, near_arm: 6, tail: 8 },
  bounce: { bear: { y: 4 }, rider: { y: 2.5 }, rider_head: -3 },
  speeds: [24, 22, 20, 18, 16, 14, 12, 11],
  sound: 'step3',
  beats: [0, 0.42],
});

export const motions: Record<string, Motion> = { die, back, free2, free1, ...gait, attack };
