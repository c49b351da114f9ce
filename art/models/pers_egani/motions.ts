// How the pharaoh moves: he never yields to a blow. His staff calls the sun, his flail keeps time.
import { hero_cast, hero_death, hero_rest, hero_walk } from '../../motions/hero.ts';
import { between } from '../../motions/key_poses.ts';
import type { Motion } from '../../tools/figure.ts';
import { as_facts } from '../../tools/model_facts.ts';
import { numbers } from '../shared/whole_figure.ts';
import facts from './facts.json' with { type: 'json' };
import { feet } from './rig.ts';

/** He stands still: blows don't move him, and he never strikes one himself. */
const still: Motion = { poses: [{}] };

const free1 = hero_rest(48, {
  12: { near_hand: { y: 3, turn: 8 } },
  20: { near_hand: { x: -2, y: -2, turn: -10 } },
  28: { near_hand: { x: 1, y: 2, turn: 7 } },
  38: { near_hand: { y: 2, turn: -6 } },
});

const LIFTED = { x: -14, y: -66, turn: -6 };
const PRAYING = { chest: -10, head: -15, near_hand: { x: 4, y: 8, turn: 18 }, hips: { x: -2, y: 1 } };
/** He lifts the sun to its father in the sky and waits for an answer. */
const free2: Motion = {
  poses: between(
    {
      4: { far_hand: { x: 0, y: 0, turn: 1 }, chest: 1, head: 2, hips: { y: 1 } },
      19: { ...PRAYING, far_hand: LIFTED },
      24: { far_hand: { x: -17, y: -68, turn: -12 } },
      31: { far_hand: LIFTED },
      35: { ...PRAYING, far_hand: LIFTED },
    },
    45,
  ),
};

const casting = hero_cast({
  gathers: 6,
  release: 20,
  frames: 36,
  sound: 'cast/pmage_cast',
  light: 'magia',
  pictures: numbers(58, 74),
  keys: {
    5: {
      far_hand: { x: -2, y: -6, turn: -2 },
      near_hand: { x: 2, y: 6, turn: 14 },
      chest: 2,
      hips: { y: 3 },
    },
    14: {
      far_hand: { x: -12, y: -42, turn: -8 },
      near_hand: { x: -2, y: -10, turn: -20 },
      chest: -7,
      head: -9,
    },
    17: {
      far_hand: { x: -14, y: -46, turn: -10 },
      near_hand: { x: -4, y: -14, turn: -30 },
      chest: -9,
      head: -9,
      hips: { x: -3, y: 2 },
    },
    20: {
      far_hand: { x: 10, y: -4, turn: 12 },
      near_hand: { x: 8, y: 6, turn: 40 },
      chest: 7,
      head: -3,
      hips: { x: 5, y: 5 },
    },
    25: {
      far_hand: { x: 10, y: -3, turn: 11 },
      near_hand: { x: 8, y: 4, turn: 24 },
      chest: 7,
      head: -3,
      hips: { x: 5, y: 5 },
    },
  },
});
const cast: Motion = {
  ...casting,
  // At the release the sun opens its wings.
  pictures: {
    ...casting.pictures,
    ...Object.fromEntries(numbers(20, 33).map((frame) => [frame, { magia: frame + 5 }])),
    34: { magia: 0 },
  },
  opacity: { 28: { magia: 80 }, 30: { magia: 55 }, 32: { magia: 30 }, 34: { magia: 100 } },
};

const AIMED = { far_hand: { x: 18, y: -34, turn: 38 }, chest: 8, head: -5, hips: { x: 6, y: 5 } };
const shoot: Motion = {
  poses: between(
    {
      6: {
        far_hand: { x: -22, y: -26, turn: -24 },
        near_hand: { x: 2, y: 8, turn: 16 },
        chest: -9,
        head: 2,
        hips: { x: -5, y: 3 },
      },
      8: { far_hand: { x: -24, y: -28, turn: -28 }, chest: -10, head: 3, hips: { x: -6, y: 3 } },
      11: { ...AIMED, near_hand: { x: -2, y: -6, turn: -34 } },
      17: { ...AIMED, near_hand: { x: -2, y: 4, turn: 10 } },
      24: { far_hand: { x: 4, y: -12, turn: 8 }, chest: 2, hips: { x: 1, y: 2 } },
    },
    32,
  ),
  pictures: {
    7: { shoot: 23 },
    9: { shoot: 24 },
    ...Object.fromEntries(numbers(11, 26).map((frame) => [frame, { shoot: frame + 31 }])),
    27: { shoot: 0 },
  },
  opacity: { 20: { shoot: 60 }, 24: { shoot: 25 }, 27: { shoot: 100 } },
  flight: { part: 'arrow', start: 12, hit: 21, from: [146, -226] },
  events: { 11: { sound: 'attack/darkelf_shoot' }, 21: { attacker: 1 } },
};

/** He draws the staff towards himself, then it pulls him down. */
export const collapse = between(
  {
    5: {
      far_hand: { x: -10, y: -4, turn: -19 },
      chest: -5,
      head: -8,
      near_hand: { x: -2, y: -6, turn: -16 },
      hips: { x: -3, y: 2 },
    },
    9: { far_hand: { x: -4, y: 8, turn: 20 }, chest: 4, head: 8, near_hand: { x: 6, y: 14, turn: 20 } },
    13: {
      hips: { x: 3, y: 14 },
      chest: 11,
      head: 15,
      far_hand: { x: 2, y: 36, turn: 54 },
      near_hand: { x: 22, y: 50, turn: 60 },
    },
  },
  13,
  { stays: true },
);

const { walk, stopwalk } = hero_walk({
  feet: [feet.far, feet.near],
  speed: 13,
  reach: [34, -42],
  lift: 14,
  carriage: { hips: { x: 2, y: 4 }, chest: 3, head: -2, far_hand: { x: 2, y: -5, turn: 2 } },
  swing: { far_hand: { x: 8, y: 2, turn: 5 }, near_hand: { x: -4, turn: 8 }, chest: 2 },
  bounce: { hips: { y: -3 }, near_hand: { y: 2, turn: 4 } },
});

export const motions: Record<string, Motion> = {
  die: hero_death(as_facts(facts), collapse),
  back: still,
  free2,
  free1,
  stopwalk,
  walk,
  shoot,
  cast,
  attack2: still,
  attack: still,
};
