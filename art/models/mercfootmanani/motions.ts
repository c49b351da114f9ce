// How the swordsman moves. Both hands stay on the grip: the far arm follows the near hand by itself.
import type { Foot } from '../../motions/feet.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { breathe, fall_back, lunge, recoil } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Motion } from '../../tools/figure.ts';

/**
 * The ankles repeat the rest positions of the foot joints in the rig, so a change there has to be
 * made here too.
 */
const FAR_FOOT: Foot = { joint: 'far_foot', ankle: [41, -20], ground: -4, height: 16, heel: 9, ball: 13 };
/**
 * `flat` cancels the 9.7 degrees that the figure gives as the `turn` of this foot, whose heel is
 * raised at rest.
 */
const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: [-45, -18],
  ground: 2,
  height: 17,
  heel: 10,
  ball: 13,
  flat: -9.7,
};

/**
 * The sword is knocked back by 12 degrees at frame 4 and returns. The cloak swings further out and
 * then past its rest, from 9 to -3, so it seems to trail behind the body.
 */
const back: Motion = {
  poses: between(
    merge_keys(recoil(4, 11), {
      2: { near_hand: { x: -2, y: -4, turn: -6 }, cloak: 4 },
      4: { near_hand: { x: -6, y: -2, turn: -12 }, cloak: 9 },
      7: { near_hand: { x: -4, y: 3, turn: -4 }, cloak: -3 },
      9: { cloak: -2 },
    }),
    11,
  ),
};

/**
 * Frame 10 appears three times, as `hit`, as a key and as an event, and these must agree or the
 * blow lands beside the picture. From frame 7 to 10 the sword turns from -70 to 52, that is 122
 * degrees in three frames, and the sound starts with that swing.
 */
const attack: Motion = {
  poses: between(
    merge_keys(lunge({ hit: 10, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 32 }), {
      // Up over the shoulder, past the head and down.
      5: { near_hand: { x: -42, y: -38, turn: -62 }, cloak: -4 },
      7: { near_hand: { x: -40, y: -46, turn: -70 } },
      9: { near_hand: { x: 4, y: -44, turn: 0 }, cloak: 10 },
      10: { near_hand: { x: 18, y: -10, turn: 52 } },
      11: { near_hand: { x: 11, y: 11, turn: 74 }, cloak: 16 },
      13: { near_hand: { x: 6, y: 13, turn: 74 }, cloak: 4 },
      17: { near_hand: { x: 4, y: 12, turn: 50 }, cloak: -4 },
    }),
    22,
  ),
  events: { 7: { sound: 'attack/large_weapon' }, 10: { attacker: 1 } },
};

const free1: Motion = {
  poses: between(
    merge_keys(breathe(45), {
      12: { near_hand: { y: 3, turn: 3 }, cloak: 2 },
      22: { near_hand: { y: 0, turn: -1 }, cloak: -1.5 },
      34: { near_hand: { y: 3, turn: 3 }, cloak: 1.5 },
    }),
    45,
  ),
};

/** Both arms up, the sword hanging down behind the head. */
const RAISED = {
  hips: { x: -6, y: 1 },
  chest: -12,
  near_hand: { x: -72, y: -91, turn: -128 },
  near_upper_arm: { x: 2, y: -3 },
  far_upper_arm: { x: -12, y: -18 },
};

/**
 * The spread copies whole joints, so a key that changes `near_hand` must give x, y and turn again,
 * as frame 22 does. The empty pose at the end moves no joint and brings the figure back to rest.
 */
const free2: Motion = {
  poses: [
    ...between(
      {
        4: { hips: { y: 3 }, chest: 4, near_hand: { x: 3, y: 8, turn: 8 }, cloak: -2 },
        10: { chest: -5, near_hand: { x: -14, y: -66, turn: -34 }, far_upper_arm: { x: -4, y: -8 } },
        16: { ...RAISED, head: 8, cloak: 6 },
        22: { ...RAISED, head: 14, chest: -10, near_hand: { x: -71, y: -89, turn: -134 } },
        28: { ...RAISED, head: 6, cloak: 4 },
        33: { hips: { x: 0, y: 3 }, chest: 2, near_hand: { x: -10, y: -54, turn: -24 }, cloak: -3 },
      },
      38,
    ),
    {},
  ],
};

/**
 * `landed` matches the key at 12, where the cloak starts to flatten, and `frames` matches the last
 * key and the length. The leg length is the near thigh and shin of the rig added up, about 38.6 +
 * 42.8.
 */
const die: Motion = {
  poses: between(
    merge_keys(
      fall_back({
        landed: 12,
        frames: 22,
        near_foot: NEAR_FOOT,
        far_foot: FAR_FOOT,
        depth: 74,
        leg_length: 81,
      }),
      {
        2: { near_hand: { x: 2, y: -6, turn: 4 } },
        5: { cloak: -6 },
        9: { near_hand: { x: -8, y: 2, turn: 24 } },
        12: { near_hand: { x: -14, y: 8, turn: 34 }, cloak: { turn: -14, width: 0.75 } },
        // The sword tips over towards the feet.
        19: { near_hand: { x: -16, y: 10, turn: 130 } },
        22: { near_hand: { x: -16, y: 10, turn: 150 }, cloak: { turn: -12, width: 0.7 } },
      },
    ),
    22,
    { stays: true },
  ),
};

/**
 * The walk is spread in last, so a motion of the same name from it would replace one listed above.
 * In the carriage the chest leans 9 and the head -5; as the head rides on the chest, it tips
 * forward by only 4.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  ...walk_motions({
    feet: [FAR_FOOT, NEAR_FOOT],
    speed: 12,
    cycle: 12,
    reach: [41, -43],
    lift: 16,
    carriage: { hips: { x: 2, y: 5 }, chest: 9, head: -5, near_hand: { x: -9, y: 7, turn: 2 }, cloak: 10 },
    swing: { near_hand: { x: 4, turn: 3 }, chest: 2 },
    bounce: { hips: { y: -4 }, cloak: 5, near_hand: { y: 3 } },
  }),
};
