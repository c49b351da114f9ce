// How the swordsman moves: the shield stays between him and the enemy, and the sword comes from behind his head.
import type { Foot } from '../../motions/feet.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { breathe, fall_back, lunge, recoil } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Motion } from '../../tools/figure.ts';
import { ANKLE, FAR_ANKLE } from './legs.ts';

/**
 * Builds the table of named motions for this figure. The hand-made ones are poses keyed by frame
 * number, which between receives together with the length of the motion. The hit, the retreat, the
 * breathing and the fall start from ready-made poses out of man.ts, and merge_keys lays his own
 * keys for sword hand, shield and cloak over them; the shoe scene is keyed wholly by hand. The
 * walk comes from walk_motions. Both foot records are shared by attack, fall and walk, so a
 * changed number shows in all three.
 */
const FAR_FOOT: Foot = { joint: 'far_foot', ankle: FAR_ANKLE, ground: -4, height: 16, heel: 9, ball: 13 };
/**
 * The near foot stands 5 units lower in the picture than the far one (ground 1 against -4), which
 * gives the stance its depth. The heel is 9 on both, but the ball lies at 18 instead of 13.
 */
const NEAR_FOOT: Foot = { joint: 'near_foot', ankle: ANKLE, ground: 1, height: 19, heel: 9, ball: 18 };

/**
 * The length 11 is given to recoil and again to between, so both must change together. The hand
 * swings about twice as far as the shield at frame 4 (-18 against -9). At frame 7 shield and cloak
 * have swung past their rest to the other side, 2 and -4, before they settle.
 */
const back: Motion = {
  poses: between(
    merge_keys(recoil(4, 11, 1.1), {
      2: { near_hand: { x: -4, y: 4, turn: -8 }, shield: { x: -4, turn: -5 }, cloak: 5 },
      4: { near_hand: { x: -8, y: 8, turn: -18 }, shield: { x: -7, y: -2, turn: -9 }, cloak: 11 },
      7: { near_hand: { x: -2, y: 4, turn: -4 }, shield: { x: -2, turn: 2 }, cloak: -4 },
    }),
    11,
  ),
};

/**
 * Frame 10 is the hit, and it stands in four places that must move together: hit in lunge, the key
 * with the arm stretched to x 100, the picture with blik 0 and the attacker event. The sound
 * starts at 7, where the sword is furthest back at turn -38; from there it sweeps to 124 in three
 * frames and runs on to 152 at 13.
 */
const attack: Motion = {
  poses: between(
    merge_keys(lunge({ hit: 10, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 34 }), {
      // The sword goes far back behind the head, then over it and down.
      5: { near_hand: { x: 2, y: -14, turn: -30 }, shield: { x: 4, y: -6, turn: 4 }, cloak: -4 },
      7: { near_hand: { x: 6, y: -18, turn: -38 }, shield: { x: 5, y: -8, turn: 5 } },
      8: { near_hand: { x: 26, y: -32, turn: 8 } },
      9: { near_hand: { x: 66, y: -26, turn: 64 }, near_forearm: { bend: 0 }, cloak: 10 },
      10: {
        near_hand: { x: 100, y: 18, turn: 124 },
        near_forearm: { bend: -1 },
        shield: { x: -8, y: 4, turn: -8 },
      },
      11: { near_hand: { x: 92, y: 42, turn: 146 }, near_forearm: { bend: -1 }, cloak: 18 },
      13: {
        near_hand: { x: 84, y: 50, turn: 152 },
        near_forearm: { bend: -1 },
        cloak: 6,
        shield: { x: -10, y: 4, turn: -9 },
      },
      16: { near_hand: { x: 52, y: 34, turn: 84 }, near_forearm: { bend: 0 }, cloak: -4 },
      19: { near_hand: { x: 12, y: 6, turn: 10 }, near_forearm: { bend: 1 } },
    }),
    22,
  ),
  pictures: { 6: { blik: 26 }, 7: { blik: 27 }, 8: { blik: 28 }, 9: { blik: 29 }, 10: { blik: 0 } },
  events: { 7: { sound: 'attack/medium_weapon' }, 10: { attacker: 1 } },
};

/**
 * The hand sinks by 3 at frames 12 and 34 and is level again at 22, so sword and shield sway twice
 * in the 45 frames. That length is passed to breathe and to between alike.
 */
const free1: Motion = {
  poses: between(
    merge_keys(breathe(45), {
      12: { near_hand: { y: 3, turn: 4 }, shield: { y: 2, turn: 1 }, cloak: 2 },
      22: { near_hand: { y: 0, turn: -2 }, shield: { y: 0, turn: 0 }, cloak: -1.5 },
      34: { near_hand: { y: 3, turn: 4 }, shield: { y: 2, turn: 1 }, cloak: 1.5 },
    }),
    45,
  ),
};

/**
 * A pose, not the relief tone of the same name in strokes.ts. Frames 9 and 16 both spread it, so
 * hips, chest and head have the same value at either end of the shaking, while the foot turns 66,
 * 50, 80 and 74.
 */
const RAISED = { hips: { x: -16, y: 2, turn: 0 }, chest: 7, head: 8 };
/** Something is in his shoe: he stands on one leg, bends the other knee back and shakes the foot. */
const free2: Motion = {
  poses: [
    ...between(
      {
        3: { hips: { x: -8, y: 3 }, chest: 2, far_foot: { x: -2, y: -2, turn: 6 } },
        9: {
          ...RAISED,
          far_foot: { x: -18, y: -26, turn: 66 },
          shield: { y: -4, turn: -4 },
          near_hand: { x: 4, y: 4, turn: 10 },
        },
        11: { far_foot: { x: -12, y: -22, turn: 50 } },
        13: { far_foot: { x: -20, y: -27, turn: 80 }, near_hand: { x: 2, y: 8, turn: 16 } },
        16: { ...RAISED, far_foot: { x: -18, y: -26, turn: 74 } },
        23: {
          hips: { x: 2, y: 4, turn: 0 },
          chest: -2,
          head: -2,
          far_foot: { x: 0, y: 0, turn: 0 },
          shield: { y: 2, turn: 2 },
        },
        29: { hips: { x: 1, y: 2 }, chest: 0, near_hand: { y: 2, turn: 2 } },
        // Content, he taps the ground with the foot again.
        36: { hips: { x: -3, y: 2 }, far_foot: { x: 1, y: -5, turn: -14 }, head: 6 },
        39: { far_foot: { x: 0, y: 0, turn: 0 } },
        42: { far_foot: { x: 1, y: -4, turn: -12 } },
        45: { far_foot: { x: 0, y: 0, turn: 0 }, head: 4 },
      },
      55,
    ),
  ],
};

/**
 * Frame 9 is the landing for fall_back and also the key where the sword hand has turned to 176;
 * the length 14 is likewise given twice. The last key lies on the very last frame and does not
 * lead back to rest, which goes with stays. The cloak is a bare number when it just turns, and an
 * object once its width changes too.
 */
const die: Motion = {
  poses: between(
    merge_keys(
      fall_back({
        landed: 9,
        frames: 14,
        near_foot: NEAR_FOOT,
        far_foot: FAR_FOOT,
        depth: 76,
        leg_length: 80,
      }),
      {
        2: { near_hand: { x: -2, y: 4, turn: -10 }, shield: { x: 2, y: -4, turn: -6 } },
        5: { near_hand: { x: 2, y: 0, turn: 44 }, shield: { x: 4, y: -16, turn: -16 }, cloak: -4 },
        9: {
          near_hand: { x: 42, y: 70, turn: 176 },
          near_forearm: { bend: -1 },
          shield: { x: -6, y: -24, turn: -2 },
          cloak: { turn: -18, width: 0.75 },
        },
        // Last of all, the sword and the shield tip over.
        12: { near_hand: { x: 37, y: 92, turn: 226 }, shield: { x: -34, y: -4, turn: 16 } },
        14: {
          near_hand: { x: 36, y: 94, turn: 233 },
          near_forearm: { bend: -1 },
          shield: { x: -36, y: 2, turn: 14 },
          cloak: { turn: -16, width: 0.7 },
        },
      },
    ),
    14,
    { stays: true },
  ),
};

/**
 * The walk is spread last, so a motion it returns would replace one above with the same name. Its
 * feet are listed far one first, and hand, shield and cloak are set here because no keys are
 * merged over the walk afterwards.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  ...walk_motions({
    feet: [FAR_FOOT, NEAR_FOOT],
    speed: 10,
    cycle: 10,
    reach: [42, -44],
    lift: 16,
    carriage: {
      hips: { x: 2, y: 5 },
      chest: 9,
      head: -5,
      near_hand: { x: -2, y: 8, turn: -8 },
      shield: { y: -2, turn: -4 },
      cloak: 10,
    },
    swing: { near_hand: { x: 4, turn: 4 }, chest: 2, shield: { x: -3 } },
    bounce: { hips: { y: -4 }, cloak: 5, near_hand: { y: 3 }, shield: { y: 2 } },
  }),
};
