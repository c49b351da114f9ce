// How the dwarf moves: slowly to begin with, and then nothing stops him.
import { hero_back, hero_death, hero_rest, hero_walk } from '../../motions/hero.ts';
import { between } from '../../motions/key_poses.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { as_facts } from '../../tools/model_facts.ts';
import facts from './facts.json' with { type: 'json' };
import { arrive, attack, cast, shoot } from './fight.ts';
import { feet } from './rig.ts';

/**
 * The numbers are offsets from the rest pose, with negative y upwards. The blow peaks at key 4,
 * where the free hand flies up by 26 while the hammer hand sinks by 10; key 7 brings both nearly
 * home.
 */
const back = hero_back({
  1: { near_hand: { x: -3, y: 2, turn: -4 }, far_hand: { x: -3, y: -4, turn: -10 } },
  4: { near_hand: { x: -7, y: 10, turn: -12 }, far_hand: { x: -8, y: -26, turn: -50 } },
  7: { near_hand: { x: -1, y: 5, turn: 2 }, far_hand: { x: -3, y: -6, turn: -10 } },
});

/**
 * The keys lie at about a quarter, a half and three quarters of the 50. The hands sink, rise and
 * sink again by 4 pixels at most, which keeps the breathing slow and heavy.
 */
const free1 = hero_rest(50, {
  13: { near_hand: { y: 4, turn: 4 }, far_hand: { x: -1, y: 3, turn: 4 } },
  25: { near_hand: { x: 1, y: -2, turn: -5 }, far_hand: { x: 1, y: -2, turn: -5 } },
  38: { near_hand: { y: 3, turn: 3 }, far_hand: { x: -1, y: 2, turn: 4 } },
});

/**
 * Used at keys 16 and 31 of free2, so a change here moves both ends of the shake. The keys between
 * them name the near hand alone and swing its turn between 40 and 26.
 */
const BELLOWING: Pose = {
  near_hand: { x: 36, y: -46, turn: 30 },
  far_hand: { x: 0, y: -6, turn: -16 },
  chest: -3,
  head: -13,
  hips: { y: 0 },
};
/** He raises the hammer, shakes it at the enemy and bellows. */
const free2: Motion = {
  poses: between(
    {
      4: {
        near_hand: { x: -3, y: 10, turn: -10 },
        far_hand: { x: -2, y: 4, turn: 6 },
        chest: 4,
        head: 4,
        hips: { y: 4 },
      },
      11: {
        near_hand: { x: 28, y: -42, turn: 20 },
        far_hand: { x: 4, y: -12, turn: -30 },
        chest: -6,
        head: -7,
        hips: { y: 0 },
      },
      16: BELLOWING,
      20: { near_hand: { x: 38, y: -38, turn: 40 } },
      24: { near_hand: { x: 35, y: -48, turn: 26 } },
      28: { near_hand: { x: 38, y: -38, turn: 40 } },
      31: BELLOWING,
      39: {
        near_hand: { x: 0, y: 6, turn: -5 },
        far_hand: { x: 0, y: 3, turn: 4 },
        chest: 3,
        head: 3,
        hips: { y: 4 },
      },
    },
    43,
  ),
};

/** He clutches his head; the hammer pulls him down. */
export const collapse = between(
  {
    2: {
      near_hand: { x: -5, y: 2, turn: -10 },
      far_hand: { x: -4, y: -14, turn: -30 },
      chest: -7,
      head: -10,
      hips: { x: -3, y: 1 },
    },
    6: {
      near_hand: { x: -6, y: 20, turn: -44 },
      far_hand: { x: -28, y: -50, turn: -100 },
      chest: 2,
      head: 12,
      hips: { x: 0, y: 6 },
    },
    9: {
      near_hand: { x: -6, y: 40, turn: -96 },
      far_hand: { x: -38, y: -48, turn: -130 },
      chest: 8,
      head: 22,
      hips: { x: 2, y: 16 },
    },
  },
  9,
  { stays: true },
);

/**
 * The carriage sets the stoop, with hips 6 lower and the chest bent by 7. The bounce is smaller
 * and gives the hips and the near hand opposite signs, -3 and 3, so body and hammer work against
 * each other.
 */
const { walk } = hero_walk({
  feet: [feet.far, feet.near],
  speed: 12,
  reach: [17, -16],
  roll: [8, 20],
  lift: 8,
  carriage: { hips: { x: 3, y: 6 }, chest: 7, head: -4, near_hand: { x: 2, y: 5, turn: 8 } },
  swing: { near_hand: { x: 4, turn: 4 }, far_hand: { x: -8, y: 2, turn: 8 }, chest: 3 },
  bounce: { hips: { y: -3 }, near_hand: { y: 3 } },
});

/**
 * The keys are plain strings to the compiler, so a misspelt name would still compile. The stopwalk
 * entry holds arrive, and die is built from collapse together with the facts.
 */
export const motions: Record<string, Motion> = {
  die: hero_death(as_facts(facts), collapse),
  back,
  free2,
  free1,
  stopwalk: arrive,
  walk,
  shoot,
  cast,
  attack,
};
