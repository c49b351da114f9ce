// How the minotaur moves: the head goes first, the weight follows.
import { between, merge_keys } from '../../motions/key_poses.ts';
import { breathe, lunge, with_stiff_back } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, NEAR_FOOT } from './rig.ts';

/**
 * Defines the motions as sparse poses keyed by frame, which `between` turns into full sequences of
 * a given length. Some motions are written out entirely; the idle breathing and the attack merge
 * their own keys into ready-made ones, and walking and stopping come from one shared description.
 * Joint values are plain turns, or objects where a part also shifts or shrinks. This pose sets the
 * chest and arms explicitly to zero, so the blow can start from it with the head alone already
 * moving.
 */
const HANGING: Pose = {
  chest: 0,
  near_arm: 0,
  near_forearm: 0,
  near_axe: 0,
  far_arm: 0,
  far_forearm: 0,
  far_axe: 0,
};
/** The blow throws back his head first, then both arms. His legs don't move. */
const back: Motion = {
  poses: between(
    {
      1: { ...HANGING, head: -5 },
      3: { chest: -6, head: -14, near_arm: 18, far_arm: -22 },
      5: {
        chest: -11,
        head: -21,
        near_arm: 36,
        near_forearm: 14,
        near_axe: 12,
        far_arm: -48,
        far_forearm: -22,
        far_axe: -10,
      },
      8: { chest: 2, head: 6, near_arm: 2, far_arm: 4 },
    },
    10,
  ),
};

/**
 * The neutral state of an axe still in the hand: no shift, no turn, full height. The fall sets it
 * at frame 7, so the axes begin to slide only then and reach their places on the ground at frame
 * 10. Without this key they could start to leave the hands earlier.
 */
const HELD = { x: 0, y: 0, turn: 0, height: 1 };
/** Falls on his back with his arms over his head, where the axes slide out of his hands. */
const die: Motion = {
  poses: between(
    {
      1: { hips: { x: -4, y: 2, turn: -2 }, head: -16 },
      3: {
        hips: { x: -14, y: 6.8, turn: -12 },
        head: -18,
        near_arm: 20,
        far_arm: -30,
        tail: -8,
        near_thigh: -16,
        near_shin: 37,
        far_thigh: -17,
        far_shin: 19,
      },
      5: { hips: { x: -16, y: 32, turn: -58 }, near_thigh: -71, near_shin: 73, far_thigh: -20 },
      7: {
        hips: { x: -14, y: 48, turn: -93 },
        head: 6,
        near_arm: -228,
        near_forearm: 24,
        near_axe: HELD,
        far_arm: -40,
        far_forearm: -14,
        far_axe: HELD,
        tail: -40,
        near_thigh: -36,
        near_shin: 33,
        far_thigh: 30,
        far_shin: -10,
      },
      9: { hips: { x: -14, y: 66, turn: -82 }, head: -10 },
      10: {
        hips: { x: -13.8, y: 67.8, turn: -73 },
        head: -27,
        near_forearm: 8,
        near_axe: { x: 33.3, y: 23.8, turn: 75.7, height: 0.59 },
        far_axe: { x: 53.4, y: 12.5, turn: 78 },
        far_arm: 69,
        near_thigh: -58,
        near_shin: 43,
        far_thigh: 21,
      },
    },
    10,
    { stays: true },
  ),
};

/**
 * Used at frames 6 and 34 with the same values, and no key between them touches the hips or legs,
 * so the lean holds while only head and arms move. The small turns of shin, thigh and hoof make up
 * for the shifted hips.
 */
const BENT: Pose = { hips: { x: 10, y: 2, turn: 9 }, near_shin: -4, far_thigh: 2, far_hoof: -11 };
/** Leans forward and lowers his horns; his hooves stay where they are. */
const free2: Motion = {
  poses: between(
    {
      6: { ...BENT, head: 8, near_arm: -8, near_forearm: -4, far_arm: 8, far_forearm: 0 },
      12: { head: 24, near_arm: -14, near_forearm: -8, far_arm: 18, far_forearm: 10 },
      13: { head: 24 },
      14: { head: 24 },
      18: { head: 16, near_arm: -8 },
      24: { head: 26, near_arm: -16, far_arm: 22 },
      30: { head: 14, far_forearm: 4 },
      34: { ...BENT, head: 20, near_arm: -10, far_arm: 14 },
      42: { hips: { x: 3, y: 2, turn: 1 }, head: -12, near_arm: 6, far_arm: -8 },
    },
    52,
  ),
};

/** Snorts, rolls his shoulders, and weighs the axes. */
const free1: Motion = {
  poses: between(
    merge_keys(breathe(50, 3), {
      8: { near_axe: -8, far_axe: 6, tail: 8 },
      14: { near_arm: 12, near_forearm: -18, near_axe: 14, tail: -6 },
      20: { near_arm: 4, near_forearm: 0, near_axe: -6, far_arm: 4 },
      27: { far_arm: -12, far_forearm: -12, far_axe: -14, tail: 10 },
      34: { far_arm: 2, far_forearm: 4, far_axe: 8, head: 12 },
      37: { head: -8, tail: -8 },
      40: { head: 6 },
    }),
    50,
  ).map((pose) => ({ near_foot: 0, far_foot: 0, ...pose })),
};

/**
 * The frame of the blow. Later keys, the hit event and the length of HIT + 14 = 26 frames are
 * counted from it, but the keys at 0, 6, 9 and 11 and the sound at 9 are fixed, so they do not
 * move along. With HIT at 11 its key would replace the one written for frame 11. The near arm
 * starts at -360, which looks the same as 0, and climbs through -266 and -112 to 6; starting at 0
 * would lose the full turn.
 */
const HIT = 12;
/**
 * Both axes strike, one after the other. The near one makes a full turn: over his head, down and back to his side. The
 * far one strikes into the space that it leaves.
 */
const attack: Motion = {
  poses: between(
    merge_keys(with_stiff_back(lunge({ hit: HIT, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 36 })), {
      0: { near_arm: -360 },
      6: { near_arm: -310, near_forearm: -10, near_axe: 10, far_arm: 16, tail: -10 },
      9: { near_arm: -266, near_forearm: -20, near_axe: 20, far_arm: 0, head: -4 },
      11: { near_arm: -160, near_forearm: -14, near_axe: -30 },
      [HIT]: { near_arm: -112, near_forearm: -6, near_axe: -96, far_arm: -40, far_axe: -10, tail: 20 },
      [HIT + 1]: {
        near_arm: -72,
        near_forearm: 0,
        near_axe: -84,
        far_arm: -50,
        far_forearm: -10,
        far_axe: -20,
      },
      [HIT + 2]: { near_arm: -40, near_axe: -40, far_arm: -36 },
      [HIT + 3]: { near_arm: -20, near_axe: 0, far_arm: -8, far_forearm: 0, far_axe: 26 },
      [HIT + 4]: { far_arm: 8, far_forearm: 10, far_axe: 56 },
      [HIT + 6]: { near_arm: 6, far_arm: 12, far_axe: 52 },
      [HIT + 10]: { near_arm: 4, far_arm: 2, far_forearm: 0, far_axe: 4, tail: -6 },
    }),
    HIT + 14,
  ),
  events: { 9: { sound: 'attack/medium_weapon' }, [HIT]: { attacker: 1 } },
};

/**
 * Used for the gait and again for the speeds listed per pose. Keeping one constant for both is
 * what stops the feet from sliding over the ground.
 */
const SPEED = 10;
/**
 * Walking and stopping are made from the same settings, so one can pass into the other without a
 * change of gait. The arms get opposite signs, -12 and 10, and therefore swing against each other.
 */
const { walk, stopwalk } = walk_motions({
  feet: [FAR_FOOT, NEAR_FOOT],
  speed: SPEED,
  cycle: 12,
  reach: [48, -38],
  lift: 16,
  roll: [0, 30],
  carriage: { hips: { x: 5, y: 7, turn: 10 }, head: 6, near_arm: -8, far_arm: 10, tail: 14 },
  swing: { near_arm: -12, far_arm: 10, hips: { turn: 2 }, tail: 8 },
  bounce: { hips: { y: -5 }, head: 3, near_axe: 5, far_axe: -5 },
  step_sound: 'step2',
});

/**
 * Both walking motions get one speed per pose, all equal to SPEED. The lists are made from the
 * poses themselves, so their lengths stay right if the cycle changes. `speeds` comes after the
 * spread, so it would replace a list of that name already there.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  walk: { ...walk, speeds: walk.poses.map(() => SPEED) },
  stopwalk: { ...stopwalk, speeds: stopwalk.poses.map(() => SPEED) },
};
