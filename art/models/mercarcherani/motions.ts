// How the bowman moves. His near hand rests on the string and goes with it. Its poses are measured from there, also
// when it reaches for an arrow, draws the bow or takes the dagger.
import { bow_shot } from '../../motions/bow_shot.ts';
import { type Foot, raise_heel } from '../../motions/feet.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { breathe, fall_back, lunge, recoil } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Motion } from '../../tools/figure.ts';

/**
 * Defines the bowman's motions as poses at numbered frames, with joints offset from where they
 * rest in the rig. Shared motions for falling, recoiling, breathing, lunging and walking supply
 * the body, and the keys merged into them add what this figure's arms and bow do. Since the near
 * hand hangs on the string and the string on the far hand, a shift of the far hand moves both, and
 * the near hand's own offset comes on top. The stab also swaps the sheathed dagger for the drawn
 * one at frame 5 and back at 19.
 */
const FAR_FOOT: Foot = { joint: 'far_foot', ankle: [33, -20], ground: -4, height: 16, heel: 9, ball: 13 };
/**
 * The ankles repeat the positions of the foot joints in the rig and must be changed with them. The
 * near foot's ground is 7 units lower than the far one's, because it stands closer to the viewer.
 */
const NEAR_FOOT: Foot = { joint: 'near_foot', ankle: [-38, -16], ground: 3, height: 19, heel: 9, ball: 14 };

/**
 * The length of 16 is given both to the fall and to the poses, and the last key lies on it, so
 * keep the three equal. The key at 9 belongs to the moment he lands.
 */
const die: Motion = {
  poses: between(
    merge_keys(
      fall_back({
        landed: 9,
        frames: 16,
        near_foot: NEAR_FOOT,
        far_foot: FAR_FOOT,
        depth: 70,
        leg_length: 80,
      }),
      {
        3: { far_hand: { x: 6, y: -14, turn: 14 }, near_hand: { x: -8, y: 6 } },
        9: { far_hand: { x: 0, y: -26, turn: 34 }, near_hand: { x: -20, y: -2, turn: 10 } },
        // The bow sinks down beside him; his quiver keeps the shoulders off the ground.
        12: { far_hand: { x: -12, y: -8, turn: 20 } },
        16: { chest: 7, far_hand: { x: -33, y: 10, turn: 4 }, near_hand: { x: 10, y: 16, turn: 20 } },
      },
    ),
    16,
    { stays: true },
  ),
};

/**
 * The far hand jerks up with the bow at frame 4, the same frame that the recoil is given, and has
 * nearly settled by 7.
 */
const back: Motion = {
  poses: between(
    merge_keys(recoil(4, 11), {
      4: { far_hand: { x: 5, y: -6, turn: 12 }, near_hand: { x: -4, y: 2 } },
      7: { far_hand: { x: 1, y: 4, turn: 2 } },
    }),
    11,
  ),
};

/** Looks along the enemy's line, with his weight on the front foot. */
const free2: Motion = {
  poses: between(
    {
      8: { near_foot: { x: -6, y: -5, turn: 6 } },
      16: {
        hips: { x: 9, y: 4 },
        chest: 6,
        head: 2,
        far_hand: { x: 2, y: -3, turn: -2 },
        near_foot: raise_heel(NEAR_FOOT, 16, -12),
      },
      28: { hips: { x: 9, y: 4 }, chest: 10, head: 6, far_hand: { x: 3, y: -5, turn: -5 } },
      30: { near_foot: raise_heel(NEAR_FOOT, 16, -12) },
      38: { near_foot: { x: -6, y: -5, turn: 6 } },
      45: { near_foot: { x: 0, y: 0, turn: 0 } },
    },
    47,
  ),
};

/**
 * For the test, the nock goes back 7 units while the bow's halves turn one degree in opposite
 * directions, held from frame 25 to 28. The strings follow by themselves, as they are stretched
 * between tips and nock.
 */
const free1: Motion = {
  poses: between(
    merge_keys(breathe(50), {
      13: { far_hand: { y: 2, turn: 2 } },
      // Tests the string.
      25: { nock: { x: -7 }, upper_bow: -1, lower_bow: 1 },
      28: { nock: { x: -7 }, upper_bow: -1, lower_bow: 1 },
      30: { nock: { x: 0 }, upper_bow: 0, lower_bow: 0, near_hand: { x: 0 } },
      38: { far_hand: { y: 2, turn: 2 } },
    }),
    50,
  ),
};

/**
 * The quiver offset takes the near wrist from about 28.6,-123.2 to -29.4,-149.2, beside the mouth
 * of the quiver painted near -26,-146. The two arrow names must match keys in the figure's parts.
 */
const shoot = bow_shot({
  quiver: { x: -58, y: -26 },
  raised: { x: 17, y: -24, turn: -4 },
  pull: 49,
  bend: 5,
  held: 'body/arrow',
  flying: 'all/arrow',
});

/** A stab with the dagger from the belt. */
const attack: Motion = {
  poses: between(
    merge_keys(lunge({ hit: 10, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 42 }), {
      4: { near_hand: { x: -42, y: 34, turn: 100 }, far_hand: { x: -2, y: 4, turn: 6 } },
      7: { near_hand: { x: -60, y: 8, turn: -4 }, far_hand: { x: 4, y: 8, turn: 14 } },
      10: { near_hand: { x: 38, y: -14, turn: -46 }, far_hand: { x: -10, y: 14, turn: 22 } },
      12: { near_hand: { x: 35, y: -12, turn: -42 } },
      16: { near_hand: { x: -20, y: 12, turn: 10 } },
      19: { near_hand: { x: -42, y: 34, turn: 100 }, far_hand: { x: -2, y: 4, turn: 6 } },
    }),
    24,
  ),
  shown: { 5: { dagger: 1, dagger2: 0 }, 19: { dagger: 0, dagger2: 1 } },
  events: { 8: { sound: 'attack/small_weapon' }, 10: { attacker: 1 } },
};

/**
 * The walks are spread in last, so one with the same name as an entry above would replace it. In
 * their carriage the head turns back by 6 against the chest's 10, which it is attached to, so he
 * leans forward but keeps his eyes up.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  shoot,
  attack,
  ...walk_motions({
    feet: [FAR_FOOT, NEAR_FOOT],
    speed: 12,
    cycle: 12,
    reach: [33, -46],
    lift: 17,
    carriage: { hips: { x: 2, y: 5 }, chest: 10, head: -6, far_hand: { x: -4, y: 8, turn: 16 } },
    swing: { far_hand: { x: 3, turn: 3 }, chest: 2 },
    bounce: { hips: { y: -4 }, far_hand: { y: 2 } },
  }),
};
