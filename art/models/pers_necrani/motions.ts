// How the necromancer moves: slowly, except for the scythe.
import { hero_back, hero_cast, hero_death, hero_rest, hero_walk } from '../../motions/hero.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { lunge } from '../../motions/man.ts';
import type { Motion } from '../../tools/figure.ts';
import { as_facts } from '../../tools/model_facts.ts';
import { numbers } from '../shared/whole_figure.ts';
import facts from './facts.json' with { type: 'json' };
import { feet } from './rig.ts';

/**
 * Keys are frame numbers, and their values are offsets from the standing pose. The recoil is
 * strongest at frame 4: the near hand goes from -5 to -15 and is back at -6 by frame 7.
 */
const back = hero_back({
  1: { near_hand: { x: -5, turn: -5 }, far_hand: { x: -2, y: 6, turn: 10 } },
  4: { near_hand: { x: -15, y: -3, turn: -18 }, far_hand: { x: -4, y: 26, turn: 40 } },
  7: { near_hand: { x: -6, turn: -5 }, far_hand: { x: -1, y: 8, turn: 12 } },
});

/**
 * A slow rest of 50 frames. The robe leans one way at 13 and by the same amount the other way at
 * 25, so the sway stays balanced; the far hand rises and sinks with it.
 */
const free1 = hero_rest(50, {
  13: { far_hand: { y: 4, turn: 5 }, robe: 0.6 },
  25: { far_hand: { x: -1, y: -5, turn: -6 }, robe: -0.6 },
  38: { far_hand: { y: 3, turn: 4 } },
});

/** He lifts the scythe and lets the raven look over the field. */
const free2: Motion = {
  poses: between(
    {
      3: { near_hand: { x: 1, y: 3, turn: 3 }, chest: 2, hips: { y: 2 } },
      10: { near_hand: { x: 2, y: -33, turn: -21 }, chest: -5, head: -11, far_hand: { x: 2, y: 4, turn: 6 } },
      14: { near_hand: { x: 3, y: -32, turn: -18 }, chest: -5, head: -11, far_hand: { x: 2, y: 4, turn: 6 } },
      17: { near_hand: { x: 4, y: -34, turn: 4 } },
      19: { near_hand: { x: 3, y: -32, turn: -2 }, chest: -5, head: -11, far_hand: { x: 2, y: 4, turn: 6 } },
      25: { near_hand: { x: 1, y: 2, turn: 2 }, chest: 2, head: 4, hips: { y: 2 } },
    },
    29,
  ),
};

/**
 * The fifteen pictures match the fifteen frames from gathers at 5 up to release at 20. Pictures 27
 * to 35 let the fire grow, 34 and 35 then repeat to keep it burning at full size, and 36 and 37
 * begin the spreading ring. If gathers or release moves, the length of this list has to change
 * with it. The far hand rises until frame 17 and is thrown forward at 20.
 */
const casting = hero_cast({
  gathers: 5,
  release: 20,
  frames: 34,
  sound: 'cast/necr_cast',
  light: 'magia',
  pictures: [...numbers(27, 35), 34, 35, 34, 35, 36, 37],
  keys: {
    5: { far_hand: { x: -8, y: 8, turn: 6 }, chest: 3, head: 4, hips: { y: 3 } },
    14: {
      far_hand: { x: -4, y: -28, turn: -10 },
      chest: -6,
      head: -8,
      near_hand: { x: -4, y: -2, turn: -5 },
    },
    17: { far_hand: { x: -8, y: -32, turn: -16 }, chest: -8, head: -8, hips: { x: -3, y: 2 } },
    20: {
      far_hand: { x: 14, y: -8, turn: 30 },
      chest: 7,
      head: -2,
      hips: { x: 4, y: 4 },
      near_hand: { x: 5, turn: 5 },
    },
    24: {
      far_hand: { x: 15, y: -4, turn: 34 },
      chest: 8,
      hips: { x: 4, y: 4 },
      near_hand: { x: 5, turn: 5 },
    },
  },
});
/**
 * Builds on casting, so the order of the spreads matters: entries written later replace those for
 * the same frame. Frames 20 to 25 show pictures 37 to 42 of the ring while larm3 shows the closed
 * hand, picture 26. At 26 the ring is removed and the open hand, 63, takes over; at 31 the zero
 * brings back the usual hand with its flame. The ring fades through 70, 45 and 20, and opacity
 * returns to 100 at 26 so that the part does not stay faint.
 */
const cast: Motion = {
  ...casting,
  pictures: {
    ...casting.pictures,
    // What is left of the spell spreads and vanishes. The hand is empty until the flame returns.
    ...Object.fromEntries(numbers(20, 25).map((frame) => [frame, { magia: frame + 17, larm3: 26 }])),
    26: { magia: 0, larm3: 63 },
    31: { larm3: 0 },
  },
  opacity: { 23: { magia: 70 }, 24: { magia: 45 }, 25: { magia: 20 }, 26: { magia: 100 } },
};

/**
 * The pose at the end of the swing, shared by shoot and attack, so a change here alters both.
 * Attack uses it at 12 and again at 15 to hold the blow; shoot spreads it into new objects to add
 * its own far hand.
 */
const SWUNG = { near_hand: { x: 24, y: -16, turn: 62 }, chest: 9, head: -5, hips: { x: 6, y: 5 } };
/**
 * The skull starts at frame 11, just after the swing begins to land. Steps 0 to 3 give pictures 64
 * to 67 on frames 11 to 14; the extra 2 then moves 68 to 70 to frames 17 to 19, so the largest
 * skull, 67, stays for three frames. The hit of the flight and the attacker event share frame 20
 * and must move together, and the picture is cleared one frame later.
 */
const shoot: Motion = {
  poses: between(
    {
      6: {
        near_hand: { x: -12, y: -26, turn: -34 },
        chest: -8,
        head: 3,
        hips: { x: -5, y: 3 },
        far_hand: { x: 2, y: 8 },
      },
      8: { near_hand: { x: -14, y: -28, turn: -40 }, chest: -10, head: 4, hips: { x: -6, y: 3 } },
      11: { ...SWUNG, far_hand: { x: -14, y: 18, turn: -10 } },
      13: { near_hand: { x: 22, y: -8, turn: 74 }, chest: 11, head: -6, hips: { x: 6, y: 6 } },
      18: { ...SWUNG, far_hand: { x: -10, y: 14, turn: -8 } },
      25: { near_hand: { x: 4, y: -10, turn: 10 }, chest: 2, hips: { x: 1, y: 2 } },
    },
    32,
  ),
  pictures: Object.fromEntries([
    ...numbers(64, 70).map((picture, step) => [11 + step + (step > 3 ? 2 : 0), { arrow: picture }]),
    [21, { arrow: 0 }],
  ]),
  flight: { part: 'arrow', start: 11, hit: 20 },
  events: { 10: { sound: 'attack/large_weapon' }, 20: { attacker: 1 } },
};

/** He goes up in smoke, strikes from it, and takes shape again. */
const attack: Motion = {
  poses: between(
    merge_keys(lunge({ hit: 12, front_foot: feet.far, rear_foot: feet.near, reach: 20 }), {
      8: { near_hand: { x: -14, y: -28, turn: -40 } },
      12: SWUNG,
      15: SWUNG,
    }),
    26,
  ),
  pictures: Object.fromEntries([
    ...numbers(43, 49).map((picture, step) => [4 + step, { body: picture }]),
    [11, { body: 0 }],
    ...numbers(50, 62, 2).map((picture, step) => [15 + step, { body: picture }]),
    [22, { body: 0 }],
  ]),
  events: { 4: { sound: 'run/necr_teleport' }, 11: { sound: 'attack/large_weapon' }, 12: { attacker: 1 } },
};

/** He sinks forward, and the blade comes down over him. */
export const collapse = between(
  {
    // The end of the shaft stays on the ground.
    2: { near_hand: { x: -3, y: -8, turn: -6 }, chest: -3, head: -6, far_hand: { y: -4, turn: -8 } },
    4: { near_hand: { x: -5, y: -12, turn: -24 } },
    7: {
      ground: { size: 0.96 },
      hips: { x: 3, y: 18 },
      chest: 14,
      head: 21,
      near_hand: { x: -18, y: 19, turn: -56 },
      far_hand: { x: -32, y: 34, turn: 36 },
      robe: { turn: -4, height: 0.82 },
    },
  },
  7,
  { stays: true },
);

/**
 * The far foot is given first, then the near one. The hand values in carriage hold for the whole
 * walk, while swing and bounce move around them.
 */
const { walk } = hero_walk({
  feet: [feet.far, feet.near],
  speed: 11,
  reach: [24, -34],
  lift: 10,
  carriage: { hips: { y: -2 }, chest: 4, head: -2, near_hand: { x: 2, y: -5, turn: 2 }, robe: -6 },
  swing: { near_hand: { x: 7, y: 2, turn: 5 }, far_hand: { x: -3 }, chest: 1.5 },
  bounce: { hips: { y: -2.5 }, far_hand: { y: 2 } },
});

/** He rises from the ground at the place where he was going. */
const arrive: Motion = {
  poses: Array.from({ length: 15 }, () => ({})),
  pictures: {
    ...Object.fromEntries(numbers(71, 84).map((picture, step) => [1 + step, { body: picture }])),
    15: { body: 0 },
  },
  opacity: Object.fromEntries(
    numbers(1, 15).map((frame) => [frame, { body: Math.round((frame / 15) * 100) }]),
  ),
  events: { 1: { sound: 'run/necr_teleport' } },
};

/**
 * The motions under the names by which they are looked up. Stopwalk is the arrival: its poses are
 * empty because pictures 71 to 84 stand in for the body on frames 1 to 14, with opacity rising
 * from 7 at frame 1 to 100 at 15, where the body itself returns. Die takes the same collapse that
 * is exported on its own.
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
