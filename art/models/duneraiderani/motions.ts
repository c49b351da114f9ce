// How the dune raider moves: low over the sand, on feet that never sink in.
import { bow_shot } from '../../motions/bow_shot.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { fall_back, lunge, recoil, with_stiff_back } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import { below_its_hip } from '../../motions/wide_stance.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, NEAR_FOOT } from './rig.ts';

/**
 * The keys for the hands are merged over the fall, so they must fit its timing: both hands have a
 * key at 10, the frame in which he lands. The length 17 stands in fall_back, in the last key and
 * in between, and has to be changed in the three places together. Frame 13 gives just the far hand
 * a key, a small bounce after the landing, while the near hand passes from its pose at 10 to that
 * at 17.
 */
const die: Motion = {
  poses: between(
    merge_keys(
      with_stiff_back(
        fall_back({
          landed: 10,
          frames: 17,
          near_foot: NEAR_FOOT,
          far_foot: FAR_FOOT,
          depth: 46,
          leg_length: 46,
        }),
      ),
      {
        2: { near_hand: { x: -10, y: 4, turn: 0 }, far_hand: { x: 0, y: -6, turn: -6 } },
        6: { near_hand: { x: -40, y: -26, turn: 20 }, far_hand: { x: -6, y: -18, turn: -10 } },
        10: { near_hand: { x: -34, y: -14, turn: 30 }, far_hand: { x: -10, y: -14, turn: -6 } },
        13: { far_hand: { x: -14, y: -8, turn: 6 } },
        17: { near_hand: { x: -32, y: -12, turn: 30 }, far_hand: { x: -14, y: -4, turn: -4 } },
      },
    ),
    17,
    { stays: true },
  ),
};

/**
 * The hands are thrown furthest at frame 4, the first number given to recoil, so the arms and the
 * body reach their extreme together. At 7 the far hand has swung slightly past its rest position,
 * to a turn of 3, which makes the arm look loose. The length 11 appears in recoil and in between
 * and must stay the same in both.
 */
const back: Motion = {
  poses: between(
    merge_keys(with_stiff_back(recoil(4, 11)), {
      2: { near_hand: { x: -8, y: 4 }, far_hand: { x: -2, y: -6, turn: -8 } },
      4: { near_hand: { x: -16, y: 9 }, far_hand: { x: -4, y: -10, turn: -14 } },
      7: { near_hand: { x: -4, y: 2 }, far_hand: { x: 0, y: 2, turn: 3 } },
    }),
    11,
  ),
};

/**
 * The pose that stays the same while he looks about. Spreading it into the keys from 9 to 38 holds
 * the hips and hands still, so between those frames just the head turns: to -10 at 16, held near
 * there until 24, then to 10 at 32 and held until 38. The near hand and the head are brought back
 * at 46. A change made here alters the whole look, not one frame of it.
 */
const LOOKING = {
  hips: { x: 6, y: 5, turn: 7 },
  near_hand: { x: -12, y: -46, turn: 10 },
  far_hand: { x: -2, y: 20, turn: 28 },
};
/** Shades his eyes with a hand and looks into the wind. */
const free2: Motion = {
  poses: between(
    {
      9: { ...LOOKING, head: 4 },
      16: { ...LOOKING, head: -10 },
      24: { ...LOOKING, head: -9 },
      32: { ...LOOKING, head: 10 },
      38: { ...LOOKING, head: 9 },
      46: { near_hand: { x: -8, y: 6, turn: 0 }, head: 0 },
    },
    52,
  ),
};

/** Plucks the string to hear whether it is dry. */
const free1: Motion = {
  poses: between(
    {
      8: { far_hand: { x: -6, y: -8, turn: -4 }, near_hand: { x: 0, y: 0 }, nock: { x: 0 }, head: 4 },
      14: { nock: { x: -12 }, near_hand: { x: 0 }, head: 8 },
      15: { nock: { x: 3 }, near_hand: { x: -14, y: 3 } },
      16: { nock: { x: -2 } },
      17: { nock: { x: 1.4 } },
      18: { nock: { x: -1 } },
      19: { nock: { x: 0 }, near_hand: { x: -12, y: 4 }, head: 14 },
      30: { far_hand: { x: -9, y: -10, turn: -6 }, near_hand: { x: -12, y: 4 }, head: 16 },
      36: { near_hand: { x: 0, y: 0 }, head: -2 },
    },
    44,
  ),
};

/** Stabs upwards with the dagger. */
const attack: Motion = {
  poses: between(
    merge_keys(with_stiff_back(lunge({ hit: 11, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 30 })), {
      3: { near_hand: { x: -30, y: 34, turn: 20 }, far_hand: { x: -4, y: 6, turn: 10 } },
      5: { near_hand: { x: -44, y: 36, turn: 30 } },
      8: { near_hand: { x: -66, y: 12, turn: 20 }, far_hand: { x: -10, y: 14, turn: 24 } },
      10: { near_hand: { x: -8, y: 4, turn: -10 } },
      11: { near_hand: { x: 30, y: -24, turn: -36 }, far_hand: { x: -16, y: 22, turn: 34 } },
      14: { near_hand: { x: 27, y: -22, turn: -38 }, far_hand: { x: -16, y: 22, turn: 34 } },
      18: { near_hand: { x: -30, y: 30, turn: 16 }, far_hand: { x: -4, y: 8, turn: 10 } },
      20: { near_hand: { x: -18, y: 20, turn: 6 } },
    }),
    23,
  ),
  shown: { 5: { dagger: 1 }, 18: { dagger: 0 } },
  events: { 8: { sound: 'attack/small_weapon' }, 11: { attacker: 1 } },
};

/**
 * The names by which the motions are found. The walk is spread in last, so a name it shares with
 * an entry above would replace that entry. In the shot, the list of frames becomes an object with
 * one key per frame, for example 4 with near_forearm bend 1, and the bend is repeated through the
 * shot so that the elbow has no frame in which to drift. The feet of the walk are given far first,
 * then near, with offsets of 9 and -9 from their hips.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  shoot: bow_shot({
    quiver: { x: -84, y: 24 },
    raised: { x: 3, y: -4, turn: 0 },
    pull: 40,
    bend: 5,
    held: 'body/arrow',
    flying: 'all/arrow',
    // Keeps the elbow low during the whole shot.
    also: Object.fromEntries(
      [4, 6, 10, 15, 17, 18, 25, 32].map((frame) => [frame, { near_forearm: { bend: 1 } }]),
    ),
  }),
  attack,
  ...walk_motions({
    feet: [below_its_hip(FAR_FOOT, 9), below_its_hip(NEAR_FOOT, -9)],
    speed: 10,
    cycle: 10,
    reach: [26, -28],
    lift: 12,
    roll: [6, 20],
    carriage: {
      hips: { x: 2, y: 7, turn: 10 },
      head: -8,
      near_hand: { x: -10, y: 8 },
      far_hand: { x: -6, y: 12, turn: 20 },
    },
    swing: { near_hand: { x: 5 }, far_hand: { x: -4, turn: 3 } },
    bounce: { hips: { y: -3.5 }, head: 2 },
    step_sound: 'step1',
  }),
};
