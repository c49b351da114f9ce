// How the knight moves: he salutes with his sword, shoots with the crossbow, and dies leaning on the blade.
import { hero_back, hero_cast, hero_death, hero_rest, hero_walk } from '../../motions/hero.ts';
import { between, type KeyPoses, merge_keys } from '../../motions/key_poses.ts';
import { lunge } from '../../motions/man.ts';
import type { Motion } from '../../tools/figure.ts';
import { as_facts } from '../../tools/model_facts.ts';
import facts from './facts.json' with { type: 'json' };
import { feet } from './rig.ts';
import { shoot } from './shot.ts';

/**
 * Gives the knight's motions as key poses and hands them out by name in motions. A key is a frame
 * number counted from 1, and its values are offsets and turns from the standing pose; between
 * works out the poses for the frames up to the given length. Stepping back, resting, casting,
 * walking and dying go through the hero_ helpers, which get his own keys or measures. Two motions
 * also change the painted body: the attack shows pictures 45 to 54 on frames 7 to 16, the arrival
 * 55 to 67 on frames 1 to 13, and both set body 0 on the frame after.
 */
const back = hero_back({
  1: { far_hand: { x: -4, y: -6, turn: -10 }, near_hand: { x: -4, y: 2, turn: -4 }, cloak: 3 },
  4: {
    far_hand: { x: -16, y: -34, turn: -70 },
    near_hand: { x: -8, y: 6, turn: -16 },
    cloak: 9,
    crossbow: -4,
  },
  7: { far_hand: { x: -6, y: -10, turn: -20 }, near_hand: { x: -2, y: 6, turn: -2 }, cloak: -4 },
  9: { far_hand: { x: 0, y: 2, turn: 2 }, near_hand: { y: 2, turn: 2 }, cloak: 2 },
});

/** Salutes: both hands lift the upright sword before his face and up to heaven, then the right one swings it back. */
const free2: Motion = {
  poses: between(
    {
      5: { near_hand: { x: 4, y: 6, turn: -14 }, far_hand: { x: -8, y: 6, turn: -10 }, chest: -2, head: 5 },
      13: {
        near_hand: { x: 2, y: -4, turn: -58 },
        far_hand: { x: -24, y: -16, turn: -20 },
        chest: -3,
        head: 18,
        hips: { y: 2 },
        cloak: -2,
      },
      16: { near_hand: { x: 2, y: -2, turn: -58 }, far_hand: { x: -24, y: -14, turn: -20 }, head: 20 },
      25: {
        near_hand: { x: 4, y: -36, turn: -56 },
        far_hand: { x: -22, y: -48, turn: -24 },
        chest: -6,
        head: -18,
        hips: { y: -1 },
        cloak: 4,
      },
      28: {
        near_hand: { x: 4, y: -37, turn: -56 },
        far_hand: { x: -22, y: -49, turn: -24 },
        chest: -6,
        head: -20,
      },
      32: {
        near_hand: { x: 14, y: -18, turn: -10 },
        far_hand: { x: -4, y: -10, turn: -8 },
        chest: 2,
        head: -4,
      },
      35: {
        near_hand: { x: 6, y: 5, turn: 10 },
        far_hand: { x: 1, y: 2, turn: 0 },
        chest: 2,
        cloak: -3,
        hips: { y: 2 },
      },
    },
    38,
  ),
};

/**
 * A slow breath over 45 frames. Y grows downwards, so the hands sink at 12, rise a little above
 * their rest at 22, and sink again at 34.
 */
const free1 = hero_rest(45, {
  12: { near_hand: { y: 3, turn: 5 }, far_hand: { y: 3, turn: 3 }, cloak: 3 },
  22: { near_hand: { x: 1, y: -1, turn: -4 }, far_hand: { x: 2, y: -3, turn: -8 }, cloak: -2 },
  34: { near_hand: { y: 3, turn: 4 }, far_hand: { y: 2, turn: 4 }, cloak: 2.5 },
});

/**
 * Keys 13 and 17 share these hands, so from one to the other the grip on the planted sword keeps
 * its offsets while the hips sink from 6 to 8 and the head drops from 20 to 27. With different
 * numbers in the two keys the sword would slide under him.
 */
const PLANTED = { near_hand: { x: 5, y: -5, turn: 124 }, far_hand: { x: -18, y: -37, turn: 30 } };
/** He staggers, sets the point of the sword on the ground and leans on it with both hands. */
const fall: KeyPoses = {
  3: {
    near_hand: { x: -6, y: 4, turn: -18 },
    far_hand: { x: -10, y: -6, turn: -30 },
    chest: -7,
    head: -12,
    cloak: 6,
  },
  7: { near_hand: { x: 6, y: -14, turn: -10 }, far_hand: { x: -14, y: -20, turn: -8 }, chest: 2, head: 6 },
  11: {
    near_hand: { x: 14, y: -16, turn: 96 },
    far_hand: { x: -8, y: -32, turn: 20 },
    chest: 6,
    head: 14,
    cloak: -4,
  },
  13: { ...PLANTED, hips: { x: 3, y: 6 }, chest: 11, head: 20, cloak: -2 },
  17: { ...PLANTED, hips: { x: 4, y: 8 }, chest: 12, head: 27, cloak: 0 },
};
/**
 * The last key, 17, is also the length, so the last pose in the array is the final one, leaning on
 * the sword; stays keeps him there instead of taking him back to standing. If the fall gets
 * longer, change the key and the length together.
 */
export const collapse = between(fall, 17, { stays: true });

/**
 * Keys 6, 15 and 18 share this place for the sword hand, so it keeps still while the far hand
 * rises from -14 to -68.
 */
const LOWERED = { x: -22, y: 20, turn: 62 };
/**
 * The throw is the jump between keys 18 and 20: the chest goes from -10 to 8 and the far hand from
 * -6 to 20 across. Key 20 is also the release, so the two numbers have to move together, or the
 * spell would leave before or after the gesture.
 */
const cast = hero_cast({
  gathers: 6,
  release: 20,
  frames: 31,
  sound: 'cast/knight_cast',
  light: 'magia',
  pictures: Array.from({ length: 15 }, (_, step) => 30 + step),
  keys: {
    6: {
      near_hand: LOWERED,
      far_hand: { x: -8, y: -14, turn: -24 },
      chest: -5,
      head: 4,
      hips: { x: -3, y: 2 },
    },
    15: { near_hand: LOWERED, far_hand: { x: -2, y: -66, turn: -58 }, chest: -8, head: -6, cloak: 5 },
    18: {
      near_hand: LOWERED,
      far_hand: { x: -6, y: -68, turn: -64 },
      chest: -10,
      head: -6,
      hips: { x: -5, y: 3 },
    },
    20: { far_hand: { x: 20, y: -42, turn: -30 }, chest: 8, head: -6, hips: { x: 6, y: 3 }, cloak: 12 },
    23: {
      near_hand: LOWERED,
      far_hand: { x: 21, y: -38, turn: -26 },
      chest: 9,
      head: -7,
      hips: { x: 6, y: 3 },
      cloak: -3,
    },
  },
});

/** He rushes at the enemy, strikes, and is back before the dust has settled. */
const attack: Motion = {
  poses: between(
    merge_keys(lunge({ hit: 10, front_foot: feet.far, rear_foot: feet.near, reach: 30 }), {
      5: { near_hand: { x: -24, y: -48, turn: -80 }, far_hand: { x: -6, y: 4 }, cloak: -4 },
      7: { near_hand: { x: -26, y: -50, turn: -90 } },
      10: { near_hand: { x: 22, y: 4, turn: 44 }, far_hand: { x: -18, y: 10, turn: 20 }, cloak: 14 },
      13: { near_hand: { x: 18, y: 16, turn: 60 }, cloak: 4 },
      18: { near_hand: { x: 6, y: 8, turn: 14 } },
    }),
    22,
  ),
  pictures: Object.fromEntries([
    ...[45, 46, 47, 48, 49, 50, 51, 52, 53, 54].map((picture, index) => [7 + index, { body: picture }]),
    [17, { body: 0 }],
  ]),
  events: { 7: { sound: 'attack/medium_weapon' }, 11: { attacker: 1 } },
};

/**
 * The carriage is the bearing he keeps while walking, with the hips 5 lower than when he stands;
 * the bounce has a negative y for the hips, so it lifts them.
 */
const { walk } = hero_walk({
  feet: [feet.far, feet.near],
  speed: 11,
  reach: [40, -42],
  lift: 15,
  carriage: { hips: { x: 2, y: 5 }, chest: 6, head: -4, near_hand: { x: -4, y: 8, turn: 6 }, cloak: 8 },
  swing: { near_hand: { x: 5, turn: 4 }, far_hand: { x: -10, y: -3, turn: 8 }, chest: 2 },
  bounce: { hips: { y: -3.5 }, cloak: 5, near_hand: { y: 3 } },
});

/** He takes shape out of thin air where he was going, so nobody sees him stop. */
const arrive: Motion = {
  poses: Array.from({ length: 14 }, () => ({})),
  pictures: {
    ...Object.fromEntries(Array.from({ length: 13 }, (_, index) => [index + 1, { body: 55 + index }])),
    14: { body: 0 },
  },
  opacity: {
    1: { body: 6 },
    3: { body: 12 },
    5: { body: 18 },
    7: { body: 24 },
    9: { body: 29 },
    10: { body: 33.203125 },
    11: { body: 50 },
    12: { body: 66.40625 },
    13: { body: 83.203125 },
    14: { body: 100 },
  },
};

/**
 * The names on the left are the ones that the figure is given, and they can differ from the names
 * used above: the arrival goes out as stopwalk.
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
