// How the dark elf moves: with much grace, and no mercy.
import { hero_back, hero_cast, hero_death, hero_rest, hero_walk } from '../../motions/hero.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { lunge } from '../../motions/man.ts';
import type { Motion } from '../../tools/figure.ts';
import { as_facts } from '../../tools/model_facts.ts';
import { numbers } from '../shared/whole_figure.ts';
import facts from './facts.json' with { type: 'json' };
import { feet } from './rig.ts';

const back = hero_back({
  1: { near_hand: { x: -3, y: 4, turn: -8 }, far_hand: { x: -4, turn: -8 }, near_tail: 4, far_tail: 3 },
  4: {
    near_hand: { x: -6, y: 16, turn: -18 },
    far_hand: { x: -10, y: 2, turn: -24 },
    near_tail: 14,
    far_tail: 10,
  },
  7: { near_hand: { x: 2, y: 6 }, far_hand: { x: -3, y: 3, turn: -4 }, near_tail: -6, far_tail: -5 },
});

const free1 = hero_rest(46, {
  12: { near_hand: { y: 3, turn: 6 }, far_hand: { y: 2, turn: 2 }, near_tail: 4, far_tail: -3 },
  23: { near_hand: { x: 1, y: -3, turn: -8 }, far_hand: { y: -1, turn: -3 }, near_tail: -3, far_tail: 3 },
  35: { near_hand: { y: 2, turn: 5 }, far_hand: { y: 2, turn: 2 }, near_tail: 3, far_tail: -2 },
});

/** He looks along the blade and lets the star wander over it. */
const LEVEL = { far_hand: { x: -14, y: -18, turn: -44 }, chest: -4, head: 6 };
const free2: Motion = {
  poses: between(
    {
      5: { far_hand: { x: 3, y: 5, turn: 6 }, chest: 3, hips: { y: 2 } },
      14: { ...LEVEL, near_hand: { x: 8, y: 12, turn: 16 }, near_tail: 5, far_tail: 4 },
      22: { ...LEVEL, near_hand: { x: 2, y: 4, turn: -12 }, near_tail: -4, far_tail: -3 },
      30: { ...LEVEL, near_hand: { x: 9, y: 12, turn: 18 }, near_tail: 4, far_tail: 3 },
      40: { far_hand: { x: 2, y: 3, turn: 3 }, chest: 1, head: 0, near_hand: { x: 0, y: 3, turn: 4 } },
    },
    46,
  ),
  pictures: {
    ...Object.fromEntries(numbers(15, 32).map((frame) => [frame, { udar: frame + 32 }])),
    33: { udar: 0 },
  },
};

const shine = (from: number) =>
  Object.fromEntries(numbers(0, 8).map((step) => [from + step * 2, { weapon: step < 8 ? 25 + step : 0 }]));
type Pictures = NonNullable<Motion['pictures']>;
const together = (...tables: Pictures[]): Pictures => {
  const all: Pictures = {};
  for (const table of tables)
    for (const [frame, shown] of Object.entries(table))
      all[Number(frame)] = { ...all[Number(frame)], ...shown };
  return all;
};

const casting = hero_cast({
  gathers: 6,
  release: 20,
  frames: 32,
  sound: 'cast/darkelf_cast',
  light: 'magia',
  pictures: numbers(33, 46),
  keys: {
    6: {
      far_hand: { x: -10, y: -14, turn: -50 },
      near_hand: { x: 4, y: 6, turn: 10 },
      chest: -4,
      hips: { x: -3, y: 3 },
    },
    14: {
      far_hand: { x: -22, y: -40, turn: -112 },
      near_hand: { x: 0, y: -6, turn: -16 },
      chest: -8,
      head: -8,
      near_tail: 8,
      far_tail: 6,
    },
    17: { far_hand: { x: -24, y: -42, turn: -118 }, chest: -9, head: -8, hips: { x: -4, y: 2 } },
    20: {
      far_hand: { x: 8, y: -24, turn: -44 },
      near_hand: { x: 6, y: 16, turn: 20 },
      chest: 9,
      head: -3,
      hips: { x: 7, y: 5 },
      near_tail: 16,
      far_tail: 12,
    },
    24: {
      far_hand: { x: 8, y: -22, turn: -42 },
      near_hand: { x: 6, y: 14, turn: 16 },
      chest: 9,
      hips: { x: 7, y: 5 },
      near_tail: -4,
      far_tail: -3,
    },
  },
});

const shoot: Motion = {
  poses: between(
    {
      6: {
        far_hand: { x: -14, y: 4, turn: 22 },
        near_hand: { x: 4, y: 4, turn: 8 },
        chest: -8,
        hips: { x: -5, y: 4 },
      },
      8: { far_hand: { x: -16, y: 4, turn: 26 }, chest: -9, hips: { x: -6, y: 4 }, near_tail: -4 },
      // From below the blade cuts the air open.
      11: {
        far_hand: { x: 6, y: -34, turn: -62 },
        near_hand: { x: -4, y: 20, turn: -20 },
        chest: 7,
        head: -4,
        hips: { x: 7, y: 4 },
        near_tail: 18,
        far_tail: 12,
      },
      13: { far_hand: { x: 0, y: -44, turn: -92 }, chest: 4, hips: { x: 7, y: 3 } },
      19: {
        far_hand: { x: 0, y: -40, turn: -86 },
        near_hand: { x: -3, y: 16, turn: -14 },
        chest: 4,
        hips: { x: 6, y: 3 },
        near_tail: -5,
        far_tail: -4,
      },
      26: { far_hand: { x: 1, y: -8, turn: -18 }, chest: 1, hips: { x: 1, y: 2 } },
    },
    33,
  ),
  pictures: shine(4),
  flight: { part: 'arrow', start: 11, hit: 20 },
  events: { 10: { sound: 'attack/darkelf_shoot' }, 20: { attacker: 1 } },
};

const attack: Motion = {
  poses: between(
    merge_keys(lunge({ hit: 10, front_foot: feet.far, rear_foot: feet.near, reach: 30 }), {
      5: { far_hand: { x: -22, y: -36, turn: -120 }, near_hand: { x: 2, y: 4 } },
      7: { far_hand: { x: -24, y: -38, turn: -132 } },
      10: { far_hand: { x: 4, y: -18, turn: -46 }, near_tail: 18, far_tail: 14 },
      12: { far_hand: { x: 4, y: -14, turn: -34 } },
      18: { far_hand: { x: 1, y: -4, turn: -8 }, near_tail: -4 },
    }),
    24,
  ),
  events: { 8: { sound: 'attack/medium_weapon' }, 10: { attacker: 1 } },
};

/** Once more he lifts the blade; then it sinks, and he bows over it. */
export const collapse = between(
  {
    5: {
      far_hand: { x: -6, y: -14, turn: -18 },
      chest: -4,
      head: 4,
      near_hand: { x: 2, y: 6, turn: 8 },
      near_tail: 6,
    },
    13: {
      hips: { x: 2, y: 14 },
      chest: 11,
      head: 15,
      far_hand: { x: -22, y: 30, turn: -48 },
      near_hand: { x: 0, y: 56, turn: -34 },
      near_tail: -16,
      far_tail: -14,
    },
  },
  13,
  { stays: true },
);

const { walk, stopwalk } = hero_walk({
  feet: [feet.far, feet.near],
  speed: 11,
  reach: [44, -46],
  lift: 16,
  carriage: {
    hips: { x: 2, y: 6 },
    chest: 6,
    head: -4,
    far_hand: { x: -2, y: -4, turn: -10 },
    near_tail: 8,
    far_tail: 6,
  },
  swing: { far_hand: { x: 4, turn: 3 }, near_hand: { x: -3 }, chest: 2 },
  bounce: { hips: { y: -4 }, near_tail: 5, far_tail: -4 },
});

export const motions: Record<string, Motion> = {
  die: hero_death(as_facts(facts), collapse),
  back,
  free2,
  free1,
  stopwalk,
  walk,
  shoot,
  cast: { ...casting, pictures: together(casting.pictures ?? {}, shine(8)) },
  attack,
};
