// How the jackal moves: upright as a statue, until he strikes.
import { between, merge_keys } from '../../motions/key_poses.ts';
import { fall_back, lunge, recoil, with_stiff_back } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, NEAR_FOOT } from './rig.ts';

/** Falls on his back. The shield comes to lie on him last, seen edge-on. */
const die: Motion = {
  poses: between(
    merge_keys(
      with_stiff_back(
        fall_back({
          landed: 12,
          frames: 20,
          near_foot: NEAR_FOOT,
          far_foot: FAR_FOOT,
          depth: 78,
          leg_length: 84,
        }),
      ),
      {
        3: { near_hand: { x: -6, y: 2, turn: 10 }, shield: { x: -2, y: -8, turn: -8, width: 1 } },
        7: { near_hand: { x: -12, y: -30, turn: -30 }, shield: { x: -14, y: -24, turn: 20, width: 1 } },
        12: { near_hand: { x: 6, y: 16, turn: 20 }, shield: { x: -46, y: -6, turn: 110, width: 0.95 } },
        16: { near_hand: { x: 4, y: 6, turn: 62 }, shield: { x: -78, y: 26, turn: 176, width: 0.7 } },
        20: { near_hand: { x: 4, y: 8, turn: 58 }, shield: { x: -84.7, y: 33, turn: 189.5, width: 0.559 } },
      },
    ),
    20,
    { stays: true },
  ),
};

/**
 * Staggers back with a stiff spine. The hand and shield keys are merged into the recoil: both are
 * pushed furthest at 4, the hand by 12 and the shield by 9, and by 7 each has swung slightly past
 * its rest, with its turn reversed. The length 11 is given to both recoil and between, so change
 * the two together.
 */
const back: Motion = {
  poses: between(
    merge_keys(with_stiff_back(recoil(4, 11, 1.2)), {
      2: { near_hand: { x: -6, y: 3, turn: 8 }, shield: { x: -5, y: -3, turn: -5 } },
      4: { near_hand: { x: -12, y: 2, turn: 18 }, shield: { x: -9, y: -5, turn: -9 } },
      7: { near_hand: { x: -3, y: 2, turn: -4 }, shield: { x: -2, turn: 2 } },
    }),
    11,
  ),
};

/**
 * The raised half of the beat, used at 8 and again at 16. Each use spreads it into a new key and
 * adds its own head tilt. The spread is shallow, so both keys share the same hand, shield and hips
 * objects, and changing one of those in place would alter both beats.
 */
const LIFTED = {
  near_hand: { x: 10, y: -34, turn: -74 },
  shield: { x: -4, y: 2, turn: -3 },
  hips: { x: -2, y: 2, turn: -2 },
};
/**
 * The striking half, used at 11 and 19. Each blow takes 3 frames from the raised pose, while
 * lifting the blade again takes 5, from 11 to 16, so the strike looks quicker than the windup. In
 * a blow the hand moves 16 to the right and 8 down, and the shield comes 7 to the right to meet
 * it.
 */
const BEATEN = {
  near_hand: { x: 26, y: -26, turn: -40 },
  shield: { x: 3, y: 3, turn: 3 },
  hips: { x: 3, y: 3, turn: 3 },
};
/** Beats the blade against the rim of his shield, twice. */
const free2: Motion = {
  poses: between(
    {
      8: { ...LIFTED, head: 4 },
      11: { ...BEATEN, head: -4 },
      16: { ...LIFTED, head: 4 },
      19: { ...BEATEN, head: -6 },
      26: { near_hand: { x: 6, y: -14, turn: -24 }, head: -14 },
      34: { near_hand: { x: 0, y: 2, turn: 4 }, head: -12, shield: { x: 0, y: 0, turn: 0 } },
    },
    44,
  ),
};

/** Catches a scent in the wind: he lifts his muzzle, and slowly turns it after the scent. */
const free1: Motion = {
  poses: between(
    {
      10: { head: -17, hips: { y: 2, turn: -1.5 }, near_hand: { y: 2, turn: 3 } },
      13: { head: -15 },
      16: { head: -18 },
      19: { head: -15 },
      22: { head: -18, hips: { y: 0, turn: -2 } },
      34: {
        head: 10,
        hips: { x: 2, y: 3, turn: 2 },
        near_hand: { y: 3, turn: -4 },
        shield: { y: 3, turn: 2 },
      },
      42: { head: 8 },
    },
    52,
  ),
};

/** Strikes from behind his ear down to the enemy's knee. */
const attack: Motion = {
  poses: between(
    merge_keys(with_stiff_back(lunge({ hit: 11, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 36 })), {
      4: { near_hand: { x: -20, y: -44, turn: -90 }, shield: { x: 4, y: -4, turn: 4 } },
      7: {
        near_hand: { x: -6, y: -84, turn: -160 },
        near_forearm: { bend: 1 },
        shield: { x: 6, y: -8, turn: 6 },
      },
      8: { near_hand: { x: -2, y: -88, turn: -166 }, near_forearm: { bend: 1 } },
      10: { near_hand: { x: 60, y: -70, turn: -80 }, near_forearm: { bend: -0.4 } },
      11: {
        near_hand: { x: 88, y: -30, turn: -38 },
        near_forearm: { bend: -1 },
        shield: { x: -10, y: 4, turn: -8 },
      },
      12: { near_hand: { x: 84, y: -16, turn: -28 }, near_forearm: { bend: -1 } },
      14: {
        near_hand: { x: 78, y: -10, turn: -24 },
        near_forearm: { bend: -1 },
        shield: { x: -12, y: 4, turn: -9 },
      },
      18: { near_hand: { x: 30, y: -4, turn: -4 }, near_forearm: { bend: 0.4 } },
      20: { near_forearm: { bend: 1 } },
    }),
    23,
  ),
  events: { 8: { sound: 'attack/medium_weapon' }, 11: { attacker: 1 } },
};

/**
 * The walking motions are spread in last, so one that shares a name with an entry above would
 * replace it. The string index lets the compiler accept any motion name, so a misspelt one is not
 * caught. The far foot is listed first, in keeping with the lunge, where it is the front foot. The
 * poses name joints of the rig, so renaming a joint there means renaming it here; the shield is
 * posed without a far hand, because that hand hangs on it.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  ...walk_motions({
    feet: [FAR_FOOT, NEAR_FOOT],
    speed: 11,
    cycle: 11,
    reach: [44, -42],
    lift: 14,
    carriage: {
      hips: { x: 2, y: 5, turn: 7 },
      head: -5,
      near_hand: { x: -4, y: 2, turn: 10 },
      shield: { x: -2, y: 2, turn: -4 },
    },
    swing: { near_hand: { x: 10, turn: -8 }, shield: { x: -4 } },
    bounce: { hips: { y: -3.5 }, near_hand: { y: 2 }, shield: { y: 2 } },
  }),
};
