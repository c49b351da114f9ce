// How the spearman moves: quick on his feet, always behind the point of his spear.
import { between, merge_keys } from '../../motions/key_poses.ts';
import { lunge, recoil, with_stiff_back } from '../../motions/man.ts';
import { free_hand } from '../../motions/two_hands.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { JointPose, Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, FIST, NEAR_FOOT, rig } from './rig.ts';

/** Falls forward over his spear. */
const die: Motion = {
  poses: between(
    {
      1: { hips: { x: 1.2, y: 4.7, turn: 5.5 } },
      3: { hips: { x: 4, y: 20, turn: 21.8 }, near_hand: { x: 4, y: 8, turn: 16 } },
      5: {
        hips: { x: 8, y: 46, turn: 47 },
        head: 12,
        near_hand: { x: 8, y: 8, turn: 4 },
        near_foot: { x: 0, y: 0, turn: 24 },
        far_foot: { x: -22, y: -12, turn: 40 },
      },
      6: { hips: { x: 11, y: 64, turn: 67.7 } },
      9: {
        hips: { x: 14.8, y: 78.1, turn: 86 },
        head: -22,
        near_hand: { x: 10, y: 4, turn: -72 },
        near_foot: { x: -18, y: 2, turn: 76 },
        far_foot: { x: -84, y: -2, turn: 82 },
      },
    },
    9,
    { stays: true },
  ),
};

/**
 * The recoil moves the body; the merged keys add only the near hand, which tips the spear by -6 at
 * frame 3 and swings it over to 12 at frame 5.
 */
const back: Motion = {
  poses: between(
    merge_keys(with_stiff_back(recoil(5, 10, 1.1)), {
      3: { near_hand: { x: 2, y: -4, turn: -6 } },
      5: { near_hand: { x: 3, y: -6, turn: 12 } },
    }),
    10,
  ),
};

/** Returns a pose in which only the near hand holds the spear. The far hand is at a point of its own. */
const one_handed = (near_hand: JointPose, x: number, y: number, turn = 0): Pose => ({
  near_hand,
  far_hand: free_hand(near_hand, FIST, rig.joints.far_hand.at, [x, y], turn),
});

/**
 * Kept as a constant because free1 comes back to it at frames 10, 18 and 26. The keys between them
 * drop the hand from -88 to -76, and that makes the shake.
 */
const RAISED = one_handed({ x: -8, y: -88, turn: 2 }, 56, -96, -30);
/** Shakes the spear over his head, and shows the enemy his fist. */
const free1: Motion = {
  poses: between(
    {
      5: { ...one_handed({ x: -24, y: -34, turn: -34 }, 52, -84, -10), hips: { y: 2 } },
      10: { ...RAISED, head: -8, hips: { y: 0, turn: -4 } },
      14: one_handed({ x: -9, y: -76, turn: 6 }, 54, -90, -24),
      18: RAISED,
      22: one_handed({ x: -9, y: -76, turn: 6 }, 54, -90, -24),
      26: { ...RAISED, head: -8, hips: { y: 0, turn: -4 } },
      31: one_handed({ x: -22, y: -30, turn: -30 }, 50, -80, -6),
    },
    36,
  ),
};

/**
 * Spread into four keys from 16 to 36 in which only the head differs, so body and hands hold still
 * while the head turns to 4, -5 and 4.
 */
const LOOKING = {
  hips: { x: 2, y: 2, turn: 6 },
  far_hand: { x: -12, y: -41, turn: -40 },
  near_hand: { y: 9, turn: 16 },
};
/** Shades his eyes with the far hand and looks for a target. */
const free2: Motion = {
  poses: between(
    {
      16: LOOKING,
      22: { ...LOOKING, head: 4 },
      30: { ...LOOKING, head: -5 },
      36: { ...LOOKING, head: 4 },
    },
    48,
  ),
};

/**
 * The hand draws back to x -14 by frame 7 and shoots forward to 27 at frame 10. The same 10 is
 * given to lunge and to the hit event, so all three have to move together. The sound starts two
 * frames earlier.
 */
const attack: Motion = {
  poses: between(
    merge_keys(with_stiff_back(lunge({ hit: 10, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 26 })), {
      5: { near_hand: { x: -13, y: -4, turn: 6 } },
      7: { near_hand: { x: -14, y: -5, turn: 6 } },
      9: { near_hand: { x: 14, y: -8, turn: -2 } },
      10: { near_hand: { x: 27, y: -13, turn: -8 } },
      12: { near_hand: { x: 24, y: -12, turn: -8 } },
      16: { near_hand: { x: 4, y: -2, turn: 0 } },
    }),
    21,
  ),
  events: { 8: { sound: 'attack/medium_weapon' }, 10: { attacker: 1 } },
};

/**
 * The lunge, the throwing pose, the vanishing of the held spear and the start of the flight share
 * this frame, so the spear is never seen twice. It has to stay between the plain keys: RELEASE - 1
 * after 9, and RELEASE before 15.
 */
const RELEASE = 12;
/**
 * Ends a flight of nine frames and sets off the hit; the hand is already on its way back by then.
 */
const HIT = 21;
/**
 * The hand is empty from frame 12 until this one, when the weapon is shown again. It has to lie
 * after HIT and before the key at 30.
 */
const TAKEN = 25;
/** Hurls the spear while his far hand points at the target, then takes the next one from his back. */
const shoot: Motion = {
  poses: between(
    merge_keys(
      with_stiff_back(lunge({ hit: RELEASE, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 18 })),
      {
        4: one_handed({ x: -24, y: -36, turn: -20 }, 50, -80, -10),
        7: one_handed({ x: -24, y: -80, turn: 4 }, 58, -92, -20),
        9: one_handed({ x: -30, y: -78, turn: 6 }, 58, -92, -20),
        [RELEASE - 1]: one_handed({ x: 2, y: -86, turn: 10 }, 50, -80, 0),
        [RELEASE]: one_handed({ x: 34, y: -46, turn: 16 }, 44, -66, 10),
        15: one_handed({ x: 34, y: -8, turn: 30 }, 40, -60, 10),
        [HIT]: one_handed({ x: -16, y: -20, turn: -20 }, 46, -70, 0),
        [TAKEN]: one_handed({ x: -24, y: -52, turn: -46 }, 46, -70, 0),
        30: { near_hand: { x: -2, y: -6, turn: -6 }, far_hand: { x: 0, y: 0, turn: 0 } },
      },
    ),
    33,
  ),
  shown: { [RELEASE]: { weapon: 0 }, [TAKEN]: { weapon: 1 } },
  flight: { part: 'arrow', start: RELEASE, hit: HIT, upright: true, from: [66, -104] },
  events: { [RELEASE - 1]: { sound: 'attack/hand_weapon' }, [HIT]: { attacker: 1 } },
};

/**
 * Speeds of the first frames, falling by 2 from 24 to 10 and so leading smoothly into the steady
 * 9. Keep the list no longer than START, or the quick steps would reach into the cycle.
 */
const RUN_UP = [24, 22, 20, 18, 16, 14, 12, 10];
const START = 10;
const CYCLE = 10;
/**
 * The 9 here is also the fallback in the speeds of walk below; change both together.
 */
const { walk, stopwalk } = walk_motions({
  feet: [FAR_FOOT, NEAR_FOOT],
  speed: 9,
  cycle: CYCLE,
  start: START,
  reach: [33, -38],
  lift: 11,
  carriage: { hips: { x: 2, y: 3, turn: 7 }, near_hand: { turn: -5 }, head: -3 },
  swing: { near_hand: { x: 4, turn: 2 } },
  bounce: { hips: { y: -3 } },
  stop: 5,
});

/**
 * The walk gets a speed for each of its 20 frames, START plus CYCLE. The first eight come from
 * RUN_UP, and the other twelve find no entry there and fall back to 9, which makes 136 + 108 = 244
 * units in all. The speeds stand after the spread so that they replace any that walk_motions may
 * have set.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  stopwalk,
  walk: { ...walk, speeds: Array.from({ length: START + CYCLE }, (_, index) => RUN_UP[index] ?? 9) },
  shoot,
  attack,
};
