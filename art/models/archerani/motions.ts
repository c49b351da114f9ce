// How the castle's bowman moves. His near hand rests on the string and moves with it. Its poses are measured from
// there, also when it reaches for an arrow in his belt, draws the bow or takes the sword.
import { bow_shot } from '../../motions/bow_shot.ts';
import { on_firm_feet, on_stiff_legs } from '../../motions/firm_feet.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { lunge, with_stiff_back } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, NEAR_FOOT, rig, STIFF_LEGS } from './rig.ts';

/**
 * Builds the bowman's motions from sparse tables of poses keyed by frame number, which `between`
 * turns into a full run of the given length. Stepping back and dying also pass through the leg
 * helpers, which take the rig and `STIFF_LEGS`, while the attack first merges its own keys into
 * those of a ready-made lunge. Shooting comes whole from `bow_shot` and gets its strings switched
 * on top. All of it meets in `motions`, where each motion is stored under its name.
 */
const back: Motion = {
  poses: on_stiff_legs(
    rig,
    STIFF_LEGS,
    between(
      {
        2: { hips: { turn: -11, x: -6 }, head: -10, near_upper_arm: 10, far_upper_arm: -8 },
        3: { hips: { turn: -16, x: -10 }, head: -14, near_upper_arm: 16, far_upper_arm: -16 },
        5: { hips: { turn: -6, x: -5 }, head: 2, near_upper_arm: 4 },
        6: { far_upper_arm: 4, head: 5 },
      },
      8,
    ),
  ),
};

/**
 * The arm that holds the bow out, shared by frames 15 to 30. It is spread first in those keys, so
 * that what follows can replace a part of it: frame 21 turns the forearm to -26 and the head to 4
 * but keeps the upper arm at -24. Frames 28 and 30 are equal, which holds the pose for a moment.
 */
const HELD_OUT = { head: -5, far_upper_arm: -24, far_forearm: -14 };
/** Lets go of the string and holds the bow out in front of him, to see whether it has warped. */
const free2: Motion = {
  poses: between(
    {
      5: { near_upper_arm: 10, head: 6 },
      15: { ...HELD_OUT, near_upper_arm: 46 },
      21: { ...HELD_OUT, far_forearm: -26, head: 4 },
      28: { ...HELD_OUT, near_upper_arm: 46 },
      30: { ...HELD_OUT, near_upper_arm: 46 },
      45: { near_upper_arm: 0, far_forearm: 0, head: 1, far_upper_arm: 1 },
    },
    46,
  ),
};

/**
 * No offset at all: the hand sits on its joint, which hangs on the nock, so it follows the string
 * when the nock is pulled.
 */
const ON_STRING = { x: 0, y: 0 };
/**
 * The string's swing after it is let go. The entries are used in the order 1, 2, 0: in frames 17
 * to 19 the nock goes from -9 to 2.4, back to -1.4 and then to rest at 0. Frames 62 to 64 do the
 * same after the longer pull of -15.
 */
const LET_GO = { 0: { x: 0 }, 1: { x: 2.4 }, 2: { x: -1.4 } };
/** Tries the string twice, and straightens his helmet in between. */
const free1: Motion = {
  poses: between(
    {
      12: { far_upper_arm: -3, near_hand: ON_STRING, nock: { x: 0 } },
      16: { nock: { x: -9 } },
      17: { nock: LET_GO[1] },
      18: { nock: LET_GO[2] },
      19: { nock: LET_GO[0] },
      20: { near_hand: { x: -4, y: 2 }, far_upper_arm: 2, nock: { x: 0 } },
      31: { near_hand: { x: -11, y: -60 } },
      34: { near_hand: { x: -15, y: -58 } },
      43: { near_hand: { x: -12, y: -60 }, far_upper_arm: 4 },
      52: { near_hand: ON_STRING, nock: { x: 0 }, far_upper_arm: 0 },
      59: { nock: { x: -15 } },
      61: { nock: { x: -15 } },
      62: { nock: LET_GO[1] },
      63: { nock: LET_GO[2] },
      64: { nock: LET_GO[0], near_hand: { x: -5, y: 1 }, far_upper_arm: -2 },
      70: { nock: { x: 0 } },
    },
    80,
  ),
};

/**
 * The frame numbers 1 to 17, counted from one like the keys. They are handed over for both shins
 * in `die`, so the length here has to change together with the length of that motion.
 */
const ALL_FRAMES = Array.from({ length: 17 }, (_, index) => index + 1);
/**
 * He falls on his back and bounces a little: the hips turn to -103 by frame 9, come back to -95 at
 * frame 11 and settle at -100 from frame 14. Their height goes the same way, from 90 to 84 to
 * 90.4. Frames 14 and 17 repeat the same hips, so only the head, arms and feet still move at the
 * end.
 */
const die: Motion = {
  poses: on_firm_feet(
    rig,
    STIFF_LEGS,
    between(
      {
        1: { hips: { x: 1.9, y: 1.1, turn: -5 } },
        2: { near_upper_arm: 34, near_forearm: -24, far_upper_arm: -26, far_forearm: 0 },
        // Both feet slip out from under him.
        3: { hips: { x: -4, y: 0, turn: -16 }, near_foot: { x: 0, y: 0 }, far_foot: { x: 8, y: -10 } },
        4: { hips: { x: -7, y: 0, turn: -28 }, near_foot: { x: 34, y: -4 } },
        5: { hips: { x: -9, y: 14, turn: -42 }, near_foot: { x: 70, y: -18 }, far_foot: { x: 40, y: -40 } },
        8: {
          near_upper_arm: 34,
          near_forearm: -24,
          far_upper_arm: { turn: -26, width: 1 },
          far_forearm: 30,
          head: 0,
        },
        9: {
          hips: { x: -10, y: 90, turn: -103 },
          head: 14,
          near_foot: { x: 88, y: -8 },
          far_foot: { x: 56, y: -14 },
        },
        11: {
          hips: { x: -10, y: 84, turn: -95 },
          head: -16,
          far_forearm: 36,
          near_foot: { x: 88, y: 0 },
          far_foot: { x: 60, y: 0 },
        },
        14: { hips: { x: -9.5, y: 90.4, turn: -100 }, far_forearm: 36 },
        17: {
          hips: { x: -9.5, y: 90.4, turn: -100 },
          head: -10,
          near_upper_arm: 6,
          near_forearm: -10,
          far_upper_arm: { turn: 4, width: 0.5 },
          far_forearm: 36,
          near_foot: { x: 88, y: 6 },
          far_foot: { x: 60, y: 8 },
        },
      },
      17,
      { stays: true },
    ),
    { near_shin: ALL_FRAMES, far_shin: ALL_FRAMES },
  ),
};

/**
 * `held` and `flying` name the pictures of the arrow in his hand and of the arrow in the air, so
 * they must match the names of the figure's parts. The keys under `also` add to the shot the reach
 * to the belt: the hand is near the quiver at frame 6 and halfway back by frame 8.
 */
const shoot = bow_shot({
  quiver: { x: -54, y: 22 },
  raised: { x: 5, y: -15, turn: 5 },
  pull: 29,
  bend: 7,
  held: 'rdownhand/arrow',
  flying: 'all/arrow',
  also: {
    4: { near_forearm: { bend: 1 } },
    6: { near_hand: { x: -50, y: 10, turn: -20 }, near_forearm: { bend: 1 } },
    8: { near_hand: { x: -26, y: 8, turn: -10 } },
  },
});
/**
 * While the string is drawn to his cheek it runs in front of him: frames 12 to 19 show the one that belongs to the near
 * arm.
 */
const STRINGS = {
  12: { 'rdownhand/struna1': 1, 'rdownhand/struna2': 1, 'ldownhand/struna1': 0, 'ldownhand/struna2': 0 },
  20: { 'rdownhand/struna1': 0, 'rdownhand/struna2': 0, 'ldownhand/struna1': 1, 'ldownhand/struna2': 1 },
} as const;

/**
 * The blow falls on frame 11, and that number stands in three places that must agree: `hit` for
 * the lunge, the key that brings the hand forward, and the `attacker` event. The sword in his hand
 * is shown from frame 4, just after the hand has gone to the hilt, until frame 20 hides it again.
 * The bend of the forearm runs 1, 0, -1, 0, 1, so it passes through zero whenever it changes
 * sides.
 */
const attack: Motion = {
  poses: between(
    merge_keys(with_stiff_back(lunge({ hit: 11, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 30 })), {
      // The hand goes to the hilt, back over the shoulder, and down.
      3: { near_hand: { x: -8, y: 14, turn: 10 }, far_hand: { x: -2, y: 4, turn: 10 } },
      6: {
        near_hand: { x: -50, y: -34, turn: -50 },
        near_forearm: { bend: 1 },
        far_hand: { x: -8, y: 14, turn: 26 },
      },
      8: { near_hand: { x: -54, y: -44, turn: -64 }, near_forearm: { bend: 0 } },
      10: { near_hand: { x: -8, y: -42, turn: 20 }, near_forearm: { bend: -1 } },
      11: { near_hand: { x: 24, y: -14, turn: 40 }, far_hand: { x: -14, y: 20, turn: 34 } },
      14: {
        near_hand: { x: 16, y: 14, turn: 58 },
        near_forearm: { bend: 0 },
        far_hand: { x: -14, y: 20, turn: 34 },
      },
      19: {
        near_hand: { x: -10, y: 14, turn: 10 },
        near_forearm: { bend: 1 },
        far_hand: { x: -2, y: 6, turn: 8 },
      },
    }),
    23,
  ),
  shown: { 4: { 'rdownhand/sword': 1 }, 20: { 'rdownhand/sword': 0 } },
  events: { 8: { sound: 'attack/small_weapon' }, 11: { attacker: 1 } },
};

/**
 * `STRINGS` is spread after the shot's own `shown`, so its entries for frames 12 and 20 replace
 * whole entries with the same number and are not merged into them. `multishoot` is the same shot
 * with two more arrows named in its flight. The walking motions are spread last, so a name they
 * share with an earlier entry would win.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  shoot: { ...shoot, shown: { ...shoot.shown, ...STRINGS } },
  multishoot: {
    ...shoot,
    shown: { ...shoot.shown, ...STRINGS },
    flight: { ...shoot.flight!, others: ['arrow1', 'arrow2'] },
  },
  attack,
  ...walk_motions({
    feet: [FAR_FOOT, NEAR_FOOT],
    speed: 15,
    cycle: 15,
    reach: [30, -34],
    lift: 14,
    carriage: {
      hips: { x: 1, y: 4, turn: 6 },
      head: -4,
      near_hand: { x: 0 },
      far_hand: { x: -4, y: 8, turn: 8 },
    },
    swing: { far_hand: { x: 3, turn: 3 } },
    bounce: { hips: { y: -3 }, far_hand: { y: 2 } },
  }),
};
