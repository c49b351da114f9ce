// How the centaur moves: the horse carries the man, and both fight.
import type { Foot } from '../../motions/feet.ts';
import { four_leg_motions, GALLOP, type Leg } from '../../motions/four_legs.ts';
import { between } from '../../motions/key_poses.ts';
import type { Motion } from '../../tools/figure.ts';
import { rig, TO_STRING } from './rig.ts';

/**
 * Describes one hoof for the gait generator. The resting place comes from the rig, so `name` has
 * to be the start of a joint that ends in `_hoof`. The parameter is a plain string, so the
 * compiler won't catch a wrong name; reading `.at` of a joint that isn't there throws as soon as
 * this module loads. Height, heel and ball are the same for all four hooves, and only the ground
 * and `flat` differ.
 */
const hoof = (name: string, ground: number, flat = 0): Foot => ({
  joint: `${name}_hoof`,
  ankle: rig.joints[`${name}_hoof`].at,
  ground,
  height: 13,
  heel: 6,
  ball: 10,
  flat,
});
/**
 * Joins a hoof to its cannon and to its place in the gallop. The name must be a key of `GALLOP`,
 * which supplies the phase. `flat` has two effects: it is passed on to the hoof, and any value but
 * 0 also sets `upright` to -17. Only the far foreleg uses it, with -28.6, because that leg is
 * drawn lifted while the others are drawn standing. `front` is the larger x: the near foreleg goes
 * from 68 to 4, a stride of 64, and the near hind leg from -28 to -66, a stride of 38.
 */
const leg = (name: keyof typeof GALLOP, ground: number, front: number, rear: number, flat = 0): Leg => ({
  foot: hoof(name, ground, flat),
  cannon: `${name}_cannon`,
  upright: flat ? -17 : 0,
  phase: GALLOP[name],
  reach: [front, rear],
});

/**
 * The raised forelegs and tilted body that `back` and `attack` start from. Both spread it first,
 * and a later key replaces the whole entry instead of merging with it. `back` keeps all five
 * entries in pose 5. `attack` sets its own horse and forehooves in pose 8, so only the cannon
 * turns of 30 and 20 come from here. A change to the horse's turn of -30 thus alters `back` alone.
 * Whoever uses it also has to set the forelegs down again, as pose 10 of `back` does.
 */
const REARED = {
  horse: { turn: -30, x: 4, y: 2 },
  near_fore_hoof: { x: 8, y: -52, turn: 50 },
  near_fore_cannon: { turn: 30 },
  far_fore_hoof: { x: -6, y: -30, turn: 20 },
  far_fore_cannon: { turn: 20 },
};
/** Rears up and comes down again. */
const back: Motion = {
  poses: between(
    {
      2: { horse: { turn: -12, x: -2, y: 0 }, head: -10, tail: 8, near_fore_hoof: { x: 0, y: -8, turn: 10 } },
      5: { ...REARED, head: 12, tail: 26, tail_locks: 10 },
      7: { horse: { turn: -22, x: 2, y: 2 }, head: 4 },
      10: {
        horse: { turn: 2, x: 0, y: 2 },
        head: 8,
        tail: -8,
        near_fore_hoof: { x: 0, y: 0, turn: 0 },
        near_fore_cannon: { turn: 0 },
        far_fore_hoof: { x: 0, y: 2, turn: 0 },
        far_fore_cannon: { turn: 0 },
      },
    },
    12,
  ),
};

/** Draws back and collapses on folded legs. Last of all, the man falls forward. */
const die: Motion = {
  poses: between(
    {
      4: {
        ground: { x: -34, y: 2 },
        horse: { turn: -8 },
        head: -16,
        near_upper_arm: -14,
        far_upper_arm: -20,
        near_hind_hoof: { x: -6, y: 0, turn: 0 },
        far_hind_hoof: { x: -12, y: 0, turn: 0 },
        near_fore_hoof: { x: -10, y: -4, turn: 14 },
        far_fore_hoof: { x: -26, y: 8, turn: 0 },
      },
      8: {
        ground: { x: -34, y: 56 },
        horse: { turn: 4 },
        tail: 16,
        near_hind_hoof: { x: 46, y: 6, turn: -70 },
        near_hind_cannon: { turn: -20 },
        far_hind_hoof: { x: 40, y: 6, turn: -70 },
        far_hind_cannon: { turn: -20 },
        near_fore_hoof: { x: -46, y: 5, turn: 80 },
        near_fore_cannon: { turn: 10 },
        far_fore_hoof: { x: -18, y: 30, turn: 40 },
        far_fore_cannon: { turn: 36 },
        waist: 0,
        head: -16,
      },
      12: {
        ground: { x: -34, y: 58 },
        horse: { turn: 3 },
        waist: 98,
        head: 10,
        near_upper_arm: -50,
        near_forearm: -40,
        far_upper_arm: 20,
        far_forearm: -30,
        tail: 22,
      },
    },
    12,
    { stays: true },
  ),
};

/** Steps aside, lifts his bow to the sky and shakes it. */
const free2: Motion = {
  poses: between(
    {
      6: { horse: { x: -4, y: 1 }, near_hind_hoof: { x: -4, y: -7, turn: 12 }, tail: 6 },
      12: {
        horse: { x: -8, y: 1 },
        near_hind_hoof: { x: -9, y: 0, turn: 0 },
        far_fore_hoof: { x: -2, y: 8, turn: -8 },
        far_upper_arm: -34,
        tail: -4,
      },
      16: {
        horse: { x: -9, y: 1 },
        far_fore_hoof: { x: -3, y: 4, turn: -4 },
        near_hind_hoof: { x: -9, y: 0, turn: 0 },
        tail: 0,
      },
      22: { far_upper_arm: -66, far_forearm: 0, near_upper_arm: -30, head: -12 },
      26: { far_upper_arm: -58, head: -14 },
      29: { far_upper_arm: -70, near_upper_arm: -40 },
      32: { far_upper_arm: -62, near_upper_arm: -34, head: -12 },
      34: {
        horse: { x: -9, y: 1 },
        far_fore_hoof: { x: -3, y: 4, turn: -4 },
        near_hind_hoof: { x: -9, y: 0, turn: 0 },
        far_upper_arm: -62,
        near_upper_arm: -34,
        head: -12,
        tail: 0,
      },
      40: { near_hind_hoof: { x: -4, y: -7, turn: 12 }, tail: 6, head: 4 },
    },
    46,
  ),
};

/** Paws the ground, while the tail swats flies. */
const free1: Motion = {
  poses: between(
    {
      5: { far_fore_hoof: { x: 8, y: 10, turn: -20 }, far_fore_cannon: { turn: -14 }, tail: -6, head: 8 },
      9: { far_fore_hoof: { x: -10, y: 24, turn: -10 }, far_fore_cannon: { turn: 4 }, horse: { y: 1 } },
      13: { far_fore_hoof: { x: 2, y: -3, turn: 4 }, far_fore_cannon: { turn: 0 }, tail: 14, tail_locks: 10 },
      17: { far_fore_hoof: { x: 8, y: 10, turn: -20 }, far_fore_cannon: { turn: -14 }, tail: -8, head: 6 },
      21: { far_fore_hoof: { x: -10, y: 24, turn: -10 }, far_fore_cannon: { turn: 4 }, tail_locks: -8 },
      25: { far_fore_hoof: { x: 0, y: 0, turn: 0 }, far_fore_cannon: { turn: 0 }, tail: 12 },
      34: { horse: { y: 1.6 }, head: -5, tail: -4, far_upper_arm: 3 },
    },
    46,
  ),
};

/**
 * The frame in which the string is let go. Poses, visible parts, sound and flight all count from
 * it, but the drawing poses at 3 to 14 are fixed numbers. The hold is at `RELEASE - 1`, now 15;
 * with a smaller value it would fall on the drawing pose at 14 or before it.
 */
const RELEASE = 16;
/**
 * Frame 25, so the arrow flies for nine frames. The end of the flight, the attacker event and the
 * length of the motion (35) all follow it. The arm returns at `HIT + 2`, which has to stay later
 * than its swing at `RELEASE + 7`: now 27 and 23.
 */
const HIT = RELEASE + 9;
/** The pose with the near hand on the string, which is drawn back by `back` pixels. */
const on_string = (back: number, turn = 0) => ({
  near_hand: { ...TO_STRING, turn },
  nock: { x: -back, y: 0 },
});
/**
 * The bow hand has this same pose at 9, 14, 15 and 16, so the bow is steady while the string is
 * drawn and let go. It is lowered again only at `HIT + 2`.
 */
const RAISED = { x: 4, y: -3, turn: -6 };
/**
 * The near hand fetches an arrow, `held_arrow` turns from 130 over 60 to 0, and the hand meets the
 * string at 9. From 10 to 14 the nock goes back 36 pixels; at the release it springs 3 past its
 * rest and settles two frames later. `struna` gives way to `struna1` and `struna2` at 10, before
 * the nock moves, and returns at 18, when the nock is at 0 again. The arrow in the hand vanishes
 * in the very frame in which the flying one starts, so those two entries have to stay together.
 */
const shoot: Motion = {
  poses: between(
    {
      3: { near_hand: { x: 4, y: -8, turn: -10 }, waist: -2, held_arrow: 130 },
      6: { near_hand: { x: 24, y: -30, turn: -30 }, held_arrow: 60 },
      9: { ...on_string(0), far_hand: RAISED, waist: 1, held_arrow: 0, near_forearm: { bend: 1 } },
      10: { ...on_string(0), near_forearm: { bend: 0.6 } },
      14: { ...on_string(36), far_hand: RAISED, waist: -4, head: 3, near_forearm: { bend: -1 } },
      [RELEASE - 1]: { ...on_string(36), far_hand: RAISED, waist: -4, head: 3, near_forearm: { bend: -1 } },
      [RELEASE]: {
        near_hand: { x: TO_STRING.x - 44, y: TO_STRING.y - 2, turn: -10 },
        nock: { x: 3, y: 0 },
        far_hand: RAISED,
        waist: -4,
        near_forearm: { bend: -1 },
      },
      [RELEASE + 2]: { nock: { x: 0, y: 0 }, tail: 8 },
      [RELEASE + 3]: { near_forearm: { bend: -1 } },
      // The arm swings down and back. It is stretched out while the elbow changes sides.
      [RELEASE + 7]: {
        near_hand: { x: TO_STRING.x - 24, y: TO_STRING.y + 40, turn: -10 },
        near_forearm: { bend: 0 },
      },
      [HIT + 2]: {
        near_hand: { x: 20, y: -10, turn: 0 },
        near_forearm: { bend: 1 },
        far_hand: { x: 2, y: 0, turn: 0 },
      },
    },
    HIT + 10,
  ),
  shown: {
    3: { 'downhand/arrow': 1 },
    10: { struna: 0, struna1: 1, struna2: 1 },
    [RELEASE]: { 'downhand/arrow': 0 },
    [RELEASE + 2]: { struna: 1, struna1: 0, struna2: 0 },
  },
  flight: { part: 'all/arrow', start: RELEASE, hit: HIT },
  events: {
    10: { sound: 'attack/bowtetiva', sound_vol: 60 },
    [RELEASE]: { sound: 'attack/arrow' },
    [HIT]: { attacker: 1 },
  },
};

/** Rears up, and comes down on the enemy with both forehooves. */
const attack: Motion = {
  poses: between(
    {
      3: { horse: { turn: 4, x: -6, y: 5 }, waist: 6, head: -6, tail: -6 },
      8: {
        ...REARED,
        near_hind_hoof: { x: 0, y: 0, turn: 0 },
        far_hind_hoof: { x: 0, y: 0, turn: 0 },
        horse: { turn: -38, x: 8, y: 4 },
        waist: 10,
        head: 14,
        tail: 30,
        near_fore_hoof: { x: 30, y: -72, turn: 40 },
        far_fore_hoof: { x: 8, y: -56, turn: 10 },
      },
      10: {
        horse: { turn: -34, x: 12, y: 4 },
        near_fore_hoof: { x: 44, y: -78, turn: 20 },
        near_fore_cannon: { turn: 10 },
        far_fore_hoof: { x: 22, y: -52, turn: -20 },
      },
      11: {
        horse: { turn: -24, x: 22, y: 3 },
        waist: 14,
        near_fore_hoof: { x: 84, y: -80, turn: -44 },
        near_fore_cannon: { turn: -14 },
        far_fore_hoof: { x: 50, y: -68, turn: -66 },
        far_fore_cannon: { turn: -10 },
      },
      12: {
        horse: { turn: -8, x: 22, y: 2 },
        waist: 16,
        head: -4,
        tail: -10,
        near_fore_hoof: { x: 62, y: -34, turn: -24 },
        near_fore_cannon: { turn: -20 },
        far_fore_hoof: { x: 34, y: 0, turn: -40 },
        far_fore_cannon: { turn: -10 },
        near_hind_hoof: { x: 12, y: -7, turn: 10 },
        far_hind_hoof: { x: 10, y: -5, turn: 10 },
      },
      14: {
        near_hind_hoof: { x: 18, y: 0, turn: 0 },
        far_hind_hoof: { x: 17, y: 0, turn: 0 },
        horse: { turn: 3, x: 22, y: 6 },
        near_fore_hoof: { x: 40, y: 0, turn: 0 },
        near_fore_cannon: { turn: -8 },
        far_fore_hoof: { x: 18, y: 28, turn: -28 },
      },
      17: {
        near_fore_hoof: { x: 40, y: 0, turn: 0 },
        near_hind_hoof: { x: 18, y: 0, turn: 0 },
        far_hind_hoof: { x: 17, y: 0, turn: 0 },
        waist: 4,
      },
      20: {
        near_fore_hoof: { x: 18, y: -8, turn: 14 },
        near_fore_cannon: { turn: 10 },
        horse: { turn: 0, x: 9, y: 2 },
        near_hind_hoof: { x: 8, y: -6, turn: 10 },
        far_hind_hoof: { x: 8, y: -6, turn: 10 },
      },
      23: { near_fore_hoof: { x: 0, y: 0, turn: 0 }, near_fore_cannon: { turn: 0 } },
    },
    25,
  ),
  events: { 7: { sound: 'attack/hand_weapon' }, 11: { attacker: 1 } },
};

/**
 * The six motions written out above, followed by those that `four_leg_motions` builds from the
 * legs. The spread stands last, so a generated motion with the same name would replace one of the
 * six. Each leg gets its ground, then its front and rear reach. The far legs have a ground of -5,
 * which is higher in the picture because y grows downwards, and so they tread behind the near
 * ones. `carriage`, `swing` and `bounce` use the same joint names as the poses above, so a joint
 * renamed in the rig has to be renamed here as well.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  shoot,
  attack,
  ...four_leg_motions({
    legs: [
      leg('near_hind', 0, -28, -66),
      leg('far_hind', -5, -14, -54),
      leg('near_fore', 0, 68, 4),
      leg('far_fore', -5, 76, 14, -28.6),
    ],
    speed: 6,
    cycle: 8,
    start: 25,
    lift: 5,
    lean: 28,
    fold: 10,
    speeds: [24, 20, 17, 15, 13, 11, 10, 9, 8, 7],
    carriage: { horse: { x: 0, y: 0 }, waist: 5, head: -4, tail: 26 },
    swing: { horse: { turn: 3 }, tail: 8, head: -2 },
    bounce: { horse: { y: -4 }, tail_locks: 8 },
    sound: 'horse',
    sound_volume: 50,
    beats: [0],
  }),
};
