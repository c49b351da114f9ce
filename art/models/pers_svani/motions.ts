// How the shaman moves: as if he heard a drum.
import { hero_back, hero_death, hero_rest, hero_walk } from '../../motions/hero.ts';
import { between } from '../../motions/key_poses.ts';
import type { Motion } from '../../tools/figure.ts';
import { as_facts } from '../../tools/model_facts.ts';
import facts from './facts.json' with { type: 'json' };
import { arrive, attack, cast, shoot } from './fight.ts';
import { feet } from './rig.ts';

const back = hero_back({
  1: { near_hand: { x: -3, y: 2, turn: -4 }, far_hand: { x: -4, y: -4, turn: -8 } },
  4: { near_hand: { x: -6, y: 8, turn: -16 }, far_hand: { x: -14, y: -22, turn: -40 } },
  7: { near_hand: { x: -1, y: 5, turn: -2 }, far_hand: { x: -5, y: -6, turn: -10 } },
});

/** He sways; the open hand feels its way through the air. */
const free1 = hero_rest(48, {
  12: { near_hand: { x: 1, y: 3, turn: 5 }, far_hand: { x: -3, y: 5, turn: 8 }, coat: 1.5 },
  24: { near_hand: { x: -1, y: -2, turn: -5 }, far_hand: { x: 2, y: -6, turn: -10 }, coat: -1.5 },
  36: { near_hand: { x: 1, y: 3, turn: 4 }, far_hand: { x: -2, y: 4, turn: 7 }, coat: 1 },
});

const CRANE = {
  hips: { x: 22, y: -1 },
  chest: -6,
  head: 2,
  near_foot: { x: 68, y: -34, turn: 18 },
  near_hand: { x: 14, y: -12, turn: 40 },
  far_hand: { x: -2, y: -22, turn: -24 },
  coat: -5,
};
/** He stands like a crane: on one leg, the sabre over his head, as still as the bird. */
const free2: Motion = {
  poses: between(
    {
      3: {
        hips: { x: 4, y: 5 },
        chest: 4,
        head: 4,
        near_foot: { x: 0, y: 0, turn: 8 },
        far_hand: { x: -3, y: 8, turn: 10 },
      },
      10: { ...CRANE, near_hand: { x: 15, y: -14, turn: 46 } },
      15: CRANE,
      21: { ...CRANE, head: -3, near_hand: { x: 14, y: -12, turn: 42 } },
      29: {
        hips: { x: 6, y: 4 },
        chest: 2,
        near_foot: { x: 12, y: -8, turn: 6 },
        far_hand: { x: 0, y: 4, turn: 6 },
        coat: 3,
      },
      31: { near_foot: { x: 0, y: 0, turn: 0 } },
    },
    36,
  ),
};

/** The sabre comes down on his near side, and he sinks onto it. */
export const collapse = between(
  {
    2: {
      hips: { x: -2, y: 4 },
      chest: -7,
      head: -10,
      near_hand: { x: -10, y: 26, turn: 0 },
      near_forearm: { bend: 0 },
      far_hand: { x: -8, y: -10, turn: -20 },
    },
    4: {
      near_hand: { x: -10, y: 84, turn: 60 },
      near_forearm: { bend: -1 },
      chest: 2,
      head: 6,
      hips: { x: 0, y: 15 },
    },
    6: {
      ground: { x: 12, size: 0.82 },
      hips: { x: 2, y: 26 },
      chest: 10,
      head: 20,
      near_hand: { x: 41, y: 118, turn: 93 },
      near_forearm: { bend: -1 },
      far_hand: { x: -34, y: 40, turn: 60 },
      coat: { turn: -8, width: 0.62 },
      near_foot: { x: 16, y: 0, turn: 12 },
      far_foot: { x: -4, y: 0, turn: 0 },
    },
  },
  6,
  { stays: true },
);

const { walk } = hero_walk({
  feet: [feet.far, feet.near],
  speed: 11,
  reach: [38, -40],
  lift: 14,
  carriage: { hips: { x: 2, y: 4 }, chest: 5, head: -3, near_hand: { x: 2, y: 5, turn: -6 }, coat: 4 },
  swing: { near_hand: { x: 4, turn: 4 }, far_hand: { x: -9, y: 4, turn: 8 }, chest: 2 },
  bounce: { hips: { y: -3 }, near_hand: { y: 3 }, coat: 3 },
});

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
