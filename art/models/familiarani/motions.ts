// How the imp moves: in hops, with beating wings, and always a little more than needed.
import { between, merge_keys } from '../../motions/key_poses.ts';
import { breathe, fall_back, lunge } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, NEAR_FOOT } from './rig.ts';

/**
 * Builds the imp's motions as lists of poses, one for each frame, from a few key poses that
 * between() fills out to the given length. Where breathe, lunge or fall_back supplies the basic
 * movement, merge_keys adds the imp's own keys to it. The wings turn in opposite senses, the far
 * one by 0.7 of the near one: spread(30) gives 30 and -21. The somersault alone is put together
 * from two lists, one for the ground and one for the air, and motions gathers everything under its
 * names at the end.
 */
const spread = (turn: number): Pose => ({ near_wing: turn, far_wing: -turn * 0.7 });

/** His feet stay where they are, while everything else flies back. */
const back: Motion = {
  poses: between(
    {
      3: { head: -20, near_arm: 24, near_forearm: -30, far_arm: -30, tail: 10, ...spread(26) },
      5: {
        head: { turn: -30, x: -4 },
        near_arm: 40,
        near_forearm: -60,
        far_arm: -52,
        far_forearm: -24,
        tail: 18,
        barb: 26,
        ...spread(38),
      },
      8: { head: { turn: 10, x: 2 }, near_arm: 6, tail: -8, barb: -20, ...spread(-12) },
      11: { head: -8, far_arm: 4, barb: 10, ...spread(10) },
      13: { head: 3, ...spread(-4) },
    },
    15,
  ),
};

/** Staggers, sits down and tips over; the wings come down last. */
const die: Motion = {
  poses: between(
    merge_keys(
      fall_back({
        landed: 10,
        frames: 17,
        near_foot: NEAR_FOOT,
        far_foot: FAR_FOOT,
        depth: 22,
        leg_length: 44,
      }),
      {
        3: { near_arm: 20, far_arm: -30, tail: 14, ...spread(30) },
        7: { near_arm: -50, near_forearm: -10, far_arm: -50, far_forearm: -30, tail: 62, ...spread(10) },
        10: {
          head: { turn: -14, x: 10, y: 7 },
          near_arm: -40,
          near_forearm: 20,
          far_arm: -10,
          far_forearm: 10,
          tail: 100,
          barb: -10,
          near_wing: { turn: -92, width: 0.8 },
          far_wing: 10,
        },
        12: { tail: 88, barb: 20, near_wing: -80, far_wing: -6 },
        13: { head: { turn: -28, x: 10, y: 8 } },
        17: {
          head: { turn: -22, x: 9, y: 8 },
          near_arm: 8,
          near_forearm: 78,
          near_hand: 14,
          far_arm: 48,
          far_forearm: 52,
          tail: 98,
          barb: -6,
          near_wing: { turn: -98, width: 0.8 },
          far_wing: 14,
        },
      },
    ),
    17,
    { stays: true },
  ),
};

/**
 * The frames at which he leaves the ground and lands. The keys of both lists below and the switch
 * in free2 hang on them. The first must stay above 5, the frame of the crouch, and the second at
 * least 4 below the length of 38, because the last key is at to + 4. The flight must also last
 * more than 11 frames, or the two tucked keys, at from + 5 and to - 6, would meet or change
 * places.
 */
const LEAP = { from: 8, to: 32 };
/**
 * Used at two keys, frames 13 and 26, so the legs stay drawn up between them instead of drifting
 * back.
 */
const TUCKED: Pose = { near_thigh: -40, near_shin: 34, far_thigh: -34, far_shin: 30 };
/**
 * Zero doesn't move the feet; what counts is that the pose names them. Then they stay on the
 * ground and the legs reach for them, while a pose without them lets the legs hang from the hips.
 * This is why free2 adds it outside the leap only, and cast adds it to all of its poses.
 */
const STANDING: Pose = { near_foot: 0, far_foot: 0 };
/**
 * The list for the ground covers all 38 frames, though free2 takes only 1 to 8 and 32 to 38 from
 * it. As y grows downwards, he crouches with the hips 9 lower at frame 5, stretches to 6 above
 * rest at frame 8, and sinks by 10 at frame 34 to soften the landing.
 */
const on_the_ground = between(
  {
    5: { hips: { y: 9 }, chest: 14, head: -12, near_arm: 16, far_arm: 8, tail: -8, ...spread(30) },
    [LEAP.from]: { hips: { y: -6 }, chest: 0, head: -8, near_arm: -40, far_arm: -30, ...spread(-22) },
    [LEAP.to]: { hips: { y: 0 }, chest: 4, head: 4, near_arm: -40, far_arm: -30, ...spread(-22) },
    [LEAP.to + 2]: { hips: { y: 10 }, chest: 14, head: 8, near_arm: 10, far_arm: 0, tail: 14, ...spread(20) },
    [LEAP.to + 4]: { hips: { y: 2 }, head: -6, tail: -4, ...spread(-6) },
  },
  38,
);
/**
 * The list for the air has the same length, so that one index fits both; only frames 9 to 31 are
 * used. Its last key straightens the legs and brings the arms to -40 and -30, just as the list for
 * the ground has them at frame 32, so they don't jump when the lists change over.
 */
const in_the_air = between(
  {
    [LEAP.from]: { near_thigh: 0, far_thigh: 0 },
    [LEAP.from + 5]: { ...TUCKED, head: 16, near_arm: -14, near_forearm: -12, far_arm: 10, tail: 24 },
    [LEAP.to - 6]: { ...TUCKED, head: 16, near_arm: -14, near_forearm: -12, far_arm: 10, tail: 24 },
    [LEAP.to]: { near_thigh: 0, near_shin: 0, far_thigh: 0, far_shin: 0, near_arm: -40, far_arm: -30 },
  },
  38,
);
/**
 * A somersault, for no reason at all. In the air his legs hang from his body; before and after it he stands on them.
 */
const free2: Motion = {
  poses: on_the_ground.map((pose, index) => {
    // The keys count frames from 1, the list from 0: index 7 is frame 8.
    const frame = index + 1;
    // Frames 8 and 32 themselves still belong to the ground. There the leap would give a height of
    // 0 and a turn of 0 or a full 360, which looks the same as no turn, so leaving out the body
    // makes no jump.
    if (frame <= LEAP.from || frame >= LEAP.to) return { ...pose, ...STANDING };
    // The share of the leap that is over, from 1/24 at frame 9 to 23/24 at frame 31. The height
    // follows a parabola: at frame 20 the share is 0.5, so y is -4 * 104 * 0.25 = -104 and the
    // turn is 180. The sine runs through four full beats of the wings, 6 frames each: at frame 9
    // the near wing is at about 29, and at frame 12 at about -29.
    const way = (frame - LEAP.from) / (LEAP.to - LEAP.from);
    return {
      ...in_the_air[index],
      ...spread(34 * Math.sin(way * 8 * Math.PI)),
      body: { y: -4 * 104 * way * (1 - way), turn: 360 * way },
    };
  }),
};

/** Makes a small flame, throws it up, catches it, and grins. */
const free1: Motion = {
  poses: between(
    merge_keys(breathe(48, 1.5), {
      6: { far_arm: 8, far_forearm: 6, head: 8, fire: { y: 6 } },
      10: { far_arm: 8, far_forearm: 12, head: 8, fire: { y: 8 } },
      13: { far_forearm: -16, head: -4, fire: { y: -6 }, ...spread(14) },
      20: { far_forearm: 4, head: -22, fire: { x: -6, y: -58 }, tail: 12, barb: 20, ...spread(0) },
      27: { far_forearm: -10, head: -6, fire: { x: 0, y: -4 } },
      29: { far_forearm: 14, head: 8, fire: { x: 0, y: 8 }, ...spread(-8) },
      32: { far_forearm: 4, fire: { y: 5 } },
      38: { head: { turn: -8, y: -2 }, near_arm: -10, tail: -8, barb: -16, ...spread(16) },
      42: { head: { turn: 4, y: 1 }, fire: { y: 5 }, ...spread(-4) },
    }),
    48,
  ),
  pictures: {
    5: { mana: 56 },
    7: { mana: 55 },
    9: { mana: 54 },
    36: { mana: 55 },
    38: { mana: 56 },
    40: { mana: 0 },
  },
};

/** Leaps at the enemy's face with both hands. */
const attack: Motion = {
  poses: between(
    merge_keys(lunge({ hit: 10, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 34 }), {
      5: {
        near_arm: 26,
        near_forearm: 2,
        far_arm: 30,
        far_forearm: 8,
        tail: -10,
        barb: -16,
        ...spread(-20),
      },
      // The near hand comes from behind the ear, so that his grin stays in sight.
      7: { near_arm: 62, near_forearm: -136, far_arm: -74, far_forearm: -20, ...spread(40) },
      8: { near_arm: 50, near_forearm: -142, near_hand: -30, far_arm: -90, far_forearm: -26, far_hand: -20 },
      10: {
        hips: { x: 36, y: -8 },
        near_arm: -62,
        near_forearm: 26,
        near_hand: 20,
        far_arm: -10,
        far_forearm: 20,
        far_hand: 20,
        tail: 20,
        barb: 30,
        ...spread(-16),
      },
      11: { hips: { x: 40, y: 6 }, near_arm: -58, near_forearm: 36, near_hand: 34, far_arm: -14 },
      14: { near_arm: -48, near_forearm: 34, far_arm: -6, far_hand: 10, tail: -6, barb: -10, ...spread(10) },
    }),
    21,
  ),
  events: { 7: { sound: 'attack/hand_weapon' }, 10: { attacker: 1 } },
};

/**
 * The frame in which the fire leaves the hand. The keys from the frame before it onwards, the
 * pictures of the flying fire and the event that sets off the attack all move with it. The
 * pictures of the growing fire, frames 2 to 14, and the key at 12 have fixed numbers, so another
 * value here means adjusting them by hand, and it must stay above 13 to keep the keys in order.
 */
const THROWN = 15;
/** The fire grows over his hand until it is as large as his head. Then he throws it. */
const cast: Motion = {
  poses: between(
    merge_keys(breathe(28, 2), {
      5: { far_arm: 10, far_forearm: 10, near_arm: 20, head: 10, chest: -4, ...spread(12) },
      12: {
        hips: { x: -8, y: 4 },
        chest: -16,
        head: 8,
        far_arm: -2,
        far_forearm: -40,
        near_arm: 40,
        near_forearm: -20,
        tail: -14,
        barb: -20,
        ...spread(40),
      },
      [THROWN - 1]: { far_arm: 8, far_forearm: -38, hips: { x: -8, y: 4 }, chest: -18, fire: 0 },
      [THROWN]: {
        hips: { x: 6, y: 4 },
        chest: 10,
        far_arm: -10,
        far_forearm: 10,
        fire: { x: 24, y: -16 },
        ...spread(-10),
      },
      [THROWN + 1]: {
        hips: { x: 10, y: 5 },
        chest: 18,
        far_arm: 4,
        far_forearm: 16,
        fire: { x: 66, y: -92 },
      },
      [THROWN + 4]: {
        chest: 16,
        head: -12,
        near_arm: 10,
        far_arm: 10,
        fire: { x: 160, y: -250 },
        tail: 12,
        barb: 24,
      },
    }),
    28,
  ).map((pose) => ({ ...pose, ...STANDING })),
  pictures: {
    2: { mana: 56 },
    3: { mana: 55 },
    4: { mana: 54 },
    5: { mana: 53 },
    6: { mana: 52 },
    7: { mana: 51 },
    8: { mana: 50 },
    9: { mana: 49 },
    10: { mana: 48 },
    11: { mana: 49 },
    12: { mana: 48 },
    13: { mana: 49 },
    14: { mana: 48 },
    [THROWN + 1]: { mana: 50 },
    [THROWN + 2]: { mana: 52 },
    [THROWN + 3]: { mana: 54 },
    [THROWN + 4]: { mana: 0 },
  },
  events: { 2: { sound: 'cast/imp_cast' }, [THROWN]: { attacker: 1, waiting_start: 1 } },
};

/**
 * The walk is spread in last, so a motion of the same name from walk_motions would replace one
 * listed above it. Its bounce sets the wings by hand, in about the ratio that spread gives: -34
 * for the near one and 24 for the far one.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  cast,
  ...walk_motions({
    feet: [FAR_FOOT, NEAR_FOOT],
    speed: 8,
    cycle: 8,
    reach: [30, -20],
    lift: 12,
    stop: 12,
    roll: [4, 40],
    carriage: {
      hips: { x: 2, y: -10 },
      chest: 16,
      head: -12,
      near_arm: 10,
      far_arm: 6,
      tail: 10,
    },
    swing: { near_arm: -22, far_arm: 20, barb: 14 },
    bounce: { hips: { y: -9 }, near_wing: -34, far_wing: 24, tail: 6 },
  }),
};
