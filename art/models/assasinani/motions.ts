// How the killer moves: low and silent, and he never lets a target out of his sights.
import { between, merge_keys } from '../../motions/key_poses.ts';
import { lunge, recoil, with_stiff_back } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, GROOVE, NEAR_FOOT } from './rig.ts';

/**
 * The keys here are laid over the general recoil, and between() fills in the rest. Keys 4 and 5
 * hold the same values, and the map then puts the pose at index 3 into index 4 as well, so he
 * hangs still for a moment at the furthest point. Both places share one pose object, so changing
 * one in place would change the other.
 */
const back: Motion = {
  poses: between(
    merge_keys(with_stiff_back(recoil(4, 12, 1.1)), {
      2: { near_hand: { x: -5, y: 0, turn: -5 }, cloak: 6, shoulder_plate: -6 },
      4: { near_hand: { x: -12, y: 0, turn: -11 }, cloak: 14, coat_tails: 8, shoulder_plate: -14 },
      5: { near_hand: { x: -12, y: 0, turn: -11 }, cloak: 14, coat_tails: 8, shoulder_plate: -14 },
      8: { near_hand: { x: -3, y: 4, turn: 6 }, cloak: -6, coat_tails: -4, shoulder_plate: 3 },
    }),
    12,
  ).map((pose, index, poses) => (index === 4 ? poses[3] : pose)),
};

/** Topples over backwards. The cloak spreads under him, and the crossbow drops last. */
const die: Motion = {
  poses: between(
    {
      1: { hips: { x: -1.3, y: 0, turn: -2.5 }, near_hand: { x: -2, y: -2, turn: -6 } },
      4: {
        hips: { x: -14, y: 4, turn: -26 },
        head: -14,
        near_hand: { x: -8, y: -18, turn: -44 },
        near_foot: { x: 4, y: 2, turn: 10 },
        far_foot: { x: -2, y: -12, turn: -20 },
        cloak: 10,
      },
      7: {
        hips: { x: -24, y: 18, turn: -62 },
        near_hand: { x: -14, y: -20, turn: -40 },
        near_foot: { x: 50, y: -6, turn: -30 },
        far_foot: { x: 6, y: -20, turn: -60 },
        cloak: { turn: -20, width: 0.7, height: 0.75 },
      },
      9: {
        hips: { x: -29, y: 29, turn: -87.5 },
        head: -16,
        near_hand: { x: -16, y: 4, turn: -6 },
        near_foot: { x: 94, y: 2, turn: -72 },
        far_foot: { x: 12, y: -8, turn: -80 },
        cloak: { turn: -42, width: 0.76, height: 0.5 },
        coat_tails: 20,
      },
      10: { hips: { x: -29, y: 27, turn: -96 }, near_hand: { x: -30, y: 18, turn: 40 } },
      12: {
        hips: { x: -29.1, y: 30.6, turn: -108 },
        head: -4,
        near_hand: { x: -58, y: 30, turn: 112 },
        far_hand: { x: -22, y: 4, turn: 0 },
        near_foot: { x: 100, y: 14, turn: -80 },
        far_foot: { x: 14, y: 9, turn: -84 },
        cloak: { turn: -42, width: 0.8, height: 0.42 },
        coat_tails: 26,
      },
    },
    12,
    { stays: true },
  ),
};

/** Something has moved in the distance: he follows it through the sights, and lets it live. */
const free2: Motion = {
  poses: between(
    {
      6: { hips: { x: -2, y: 4, turn: -2 }, head: 4, near_hand: { x: -2, y: -6, turn: -6 } },
      12: { hips: { x: -4, y: 6, turn: -3 }, head: 8, near_hand: { x: 0, y: -16, turn: -14 }, cloak: 3 },
      14: { hips: { x: -4, y: 6, turn: -3 }, head: 8, near_hand: { x: 0, y: -16, turn: -14 }, cloak: 3 },
      20: { hips: { x: -1, y: 5, turn: 0 }, head: 2, near_hand: { x: 2, y: -4, turn: -2 }, cloak: -2 },
      26: { head: -6, near_hand: { x: -2, y: 8, turn: 12 } },
    },
    32,
  ),
};

/**
 * Keys 16, 26 and 28 of free1 spread this pose and add only their own cloak. Key 20 writes out the
 * same far_hand, -10,16, by hand, so a new value here must be copied there.
 */
const LOOKING: Pose = {
  hips: { x: -5, y: 4, turn: -5 },
  head: 14,
  near_hand: { x: 2, y: 14, turn: 15 },
  far_hand: { x: -10, y: 16, turn: 0 },
};
/**
 * The far hand at the glass, 6 units further left and 8 higher than in LOOKING. Keys 18 and 22 use
 * it with the hand back at rest in key 20, which makes two separate taps.
 */
const TAPPING = { x: -16, y: 8, turn: 0 };
/** Lowers the crossbow, taps the glass of venom, watches it glow, and is content. */
const free1: Motion = {
  poses: between(
    {
      8: {
        hips: { x: -3, y: 3, turn: -3 },
        near_hand: { x: 0, y: 8, turn: 8 },
        far_hand: { x: 0, y: 0, turn: 0 },
      },
      16: { ...LOOKING, cloak: 4 },
      18: { far_hand: TAPPING },
      20: { far_hand: { x: -10, y: 16, turn: 0 } },
      22: { far_hand: TAPPING },
      26: { ...LOOKING, cloak: -2 },
      28: { ...LOOKING, cloak: -2 },
      38: { near_hand: { x: 0, y: -3, turn: -4 }, far_hand: { x: 0, y: 0, turn: 0 }, head: -3, cloak: 3 },
    },
    46,
  ),
};

/** The frames in which the bolt leaves and hits. In between the body must keep still, or the bolt flies askew. */
const RELEASE = 9;
/**
 * Frame 18. The later keys count from here, so reloading falls on frames 23, 27, 31 and 34 of 37.
 * If RELEASE moves, they all move with it, but key 4 stays and must remain before RELEASE - 1.
 */
const HIT = RELEASE + 9;
/**
 * The string at rest, drawn in to 0.36 of its width; 1 is the string when spanned. It holds this
 * value at RELEASE and again at HIT + 5, before he pulls it back to 1 at HIT + 9.
 */
const SLACK = { width: 0.36 };
/**
 * The crossbow points down while he spans it. Both HIT + 5 and HIT + 9 use this pose, so the bow
 * holds still while the far hand goes from -44 to -66 and the string widens with it.
 */
const SPANNING = { x: -10, y: 24, turn: 62 };
/**
 * The release, the flight, the pictures, the sound and the hit all hang on RELEASE and HIT, so
 * they stay together when either changes. The pictures cover frames 9 to 18, both included: index
 * 0 and index 1 give 43, index 2 gives 44, and the last gives 51. The flight starts at GROOVE,
 * where the bolt lies in the rig, and struna1 goes to 0 at frame 9 and back to 1 at frame 29.
 */
const shoot: Motion = {
  poses: between(
    {
      4: { head: 5, near_hand: { x: -3, y: -3, turn: -2 }, cloak: 2 },
      [RELEASE - 1]: {
        head: 6,
        near_hand: { x: -3, y: -3, turn: 0 },
        string: { width: 1 },
        hips: { x: 0, y: 0, turn: 0 },
      },
      // The string snaps forward, the stock kicks against the shoulder.
      [RELEASE]: { near_hand: { x: -10, y: -5, turn: -9 }, string: SLACK },
      [RELEASE + 3]: { near_hand: { x: -2, y: -2, turn: 1 }, cloak: -3, head: 6 },
      [HIT]: {
        head: 4,
        near_hand: { x: 0, y: 0, turn: 0 },
        hips: { x: 0, y: 0, turn: 0 },
        far_hand: { x: 0, y: 0, turn: 0 },
      },
      // Lowers the crossbow, spans it, and lays the next bolt in the groove.
      [HIT + 5]: {
        hips: { x: -2, y: 6, turn: 5 },
        head: 8,
        near_hand: SPANNING,
        far_hand: { x: -44, y: -10, turn: 0 },
        string: SLACK,
      },
      [HIT + 9]: {
        near_hand: SPANNING,
        far_hand: { x: -66, y: -10, turn: 0 },
        string: { width: 1 },
        hips: { x: -4, y: 4, turn: 0 },
      },
      [HIT + 13]: { near_hand: { x: -4, y: 8, turn: 16 }, far_hand: { x: -20, y: -12, turn: 0 }, cloak: 3 },
      [HIT + 16]: { far_hand: { x: 0, y: 0, turn: 0 } },
    },
    HIT + 19,
  ),
  shown: { [RELEASE]: { struna1: 0 }, [HIT + 11]: { struna1: 1 } },
  pictures: Object.fromEntries(
    Array.from({ length: HIT - RELEASE + 1 }, (_, index) => [
      RELEASE + index,
      { arrow: 43 + Math.max(0, index - 1) },
    ]),
  ),
  flight: { part: 'arrow', start: RELEASE, hit: HIT, upright: true, from: GROOVE },
  events: { [RELEASE]: { sound: 'attack/crossbow' }, [HIT]: { attacker: 1 } },
};

/**
 * The lunge, the blow and the later keys follow this number, but keys 6, 8 and 10 and the sound at
 * 8 are fixed. It must stay above 10: at 10 the key [CUT] would silently replace the pose written
 * for 10.
 */
const CUT = 11;
/** At close range he stabs with the bolt and the barbs around it. */
const attack: Motion = {
  poses: between(
    merge_keys(with_stiff_back(lunge({ hit: CUT, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 30 })), {
      6: { near_hand: { x: -22, y: 4, turn: -4 }, cloak: -6, coat_tails: -6 },
      8: { near_hand: { x: -25, y: 5, turn: -5 } },
      10: { near_hand: { x: 4, y: 2, turn: -4 }, cloak: 10 },
      [CUT]: { near_hand: { x: 20, y: -8, turn: -14 }, coat_tails: 14 },
      [CUT + 1]: { near_hand: { x: 22, y: -8, turn: -16 }, cloak: 20 },
      [CUT + 3]: { near_hand: { x: 18, y: 4, turn: 2 }, cloak: 8 },
      [CUT + 7]: { near_hand: { x: 0, y: 6, turn: 8 }, cloak: -5, coat_tails: -4 },
    }),
    CUT + 12,
  ),
  events: { 8: { sound: 'attack/small_weapon' }, [CUT]: { attacker: 1 } },
};

/**
 * Used both to build the walk and as the speed of each frame below, so the stride and the distance
 * covered cannot drift apart.
 */
const SPEED = 9;
/**
 * Both motions come out of one call, so a change to the stride or the carriage reaches walking and
 * stopping alike. Carriage is the steady forward lean with the crossbow lowered; swing and bounce
 * are added for the same joints.
 */
const { walk, stopwalk } = walk_motions({
  feet: [FAR_FOOT, NEAR_FOOT],
  speed: SPEED,
  cycle: 10,
  reach: [44, -50],
  lift: 14,
  roll: [6, 40],
  carriage: {
    hips: { x: 4, y: 4, turn: 9 },
    head: -7,
    near_hand: { x: -4, y: 6, turn: 16 },
    cloak: 10,
    coat_tails: 8,
  },
  swing: { near_hand: { x: 3, turn: 3 }, coat_tails: 5 },
  bounce: { hips: { y: -3 }, cloak: 5, coat_tails: 4 },
  step_volume: 40,
});

/**
 * The two walks get one speed for each of their poses, so the lists keep the right length if the
 * cycle changes. Because speeds comes after the spread, it replaces any list already there.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  shoot,
  attack,
  walk: { ...walk, speeds: walk.poses.map(() => SPEED) },
  stopwalk: { ...stopwalk, speeds: stopwalk.poses.map(() => SPEED) },
};
