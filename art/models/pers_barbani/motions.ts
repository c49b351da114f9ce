// How the barbarian moves: both hands on the axe, unless he has a hatchet to throw.

import { hero_back, hero_cast, hero_death, hero_rest, hero_walk } from '../../motions/hero.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { lunge } from '../../motions/man.ts';
import { free_hand } from '../../motions/two_hands.ts';
import type { JointPose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { as_facts } from '../../tools/model_facts.ts';
import type { Point } from '../../tools/shapes.ts';
import { numbers } from '../shared/whole_figure.ts';
import facts from './facts.json' with { type: 'json' };
import { with_both_hands } from './grip.ts';
import { feet, measures } from './rig.ts';
import { with_sweep } from './sweep.ts';

/** Takes the far hand off the axe and puts it at `at`, while the near hand moves as `axe` says. */
const let_go = (axe: JointPose, at: Point, turn: number) => ({
  near_hand: axe,
  far_hand: free_hand(axe, measures.near_arm.hand, measures.far_arm.hand, at, turn),
});

/**
 * Only the key frames that differ for him are given. The axe is thrown back the most at frame 4,
 * with a turn of -22, and has almost settled again by frame 7.
 */
const back = hero_back({
  1: { near_hand: { x: -4, y: 0, turn: -6 }, cloak: 3 },
  4: { near_hand: { x: -10, y: 2, turn: -22 } },
  7: { near_hand: { x: -2, y: 5, turn: -4 } },
});

/**
 * A quiet breath over 45 frames: the near hand sinks by 3, rises by 2 at frame 23 and sinks again.
 * The turns stay at 4 or below either way, so the long axe head doesn't swing about.
 */
const free1 = hero_rest(45, {
  12: { near_hand: { y: 3, turn: 4 } },
  23: { near_hand: { x: -1, y: -2, turn: -4 } },
  35: { near_hand: { y: 3, turn: 3 } },
});

/** He raises the axe high over his head and roars at the sky. */
const free2: Motion = {
  poses: with_both_hands(
    between(
      {
        5: { near_hand: { x: 4, y: 10, turn: 12 }, chest: 7, head: 9, hips: { x: 2, y: 5 } },
        11: { near_hand: { x: 4, y: -40, turn: -70 }, chest: -4, head: -10, hips: { y: 1 } },
        16: {
          near_hand: { x: 12, y: -98, turn: -110 },
          near_forearm: { bend: -1 },
          chest: -9,
          head: -28,
          hips: { x: -2, y: -1 },
        },
        19: {
          near_hand: { x: 10, y: -94, turn: -102 },
          near_forearm: { bend: -1 },
          chest: -8,
          head: -30,
          hips: { x: -2, y: 0 },
        },
        22: { near_hand: { x: 12, y: -98, turn: -110 }, near_forearm: { bend: -1 }, chest: -9, head: -26 },
        30: { near_hand: { x: 4, y: -24, turn: -36 }, chest: 1, head: -2, hips: { y: 3 } },
        34: { near_hand: { x: 1, y: 6, turn: 6 }, chest: 3, head: 3, hips: { y: 4 } },
      },
      38,
    ),
  ),
};

/** He whirls the axe and drives it into the ground. */
const casting = hero_cast({
  gathers: 13,
  release: 17,
  frames: 32,
  sound: 'attack/large_weapon',
  light: 'splash',
  pictures: [23],
  keys: {
    5: { near_hand: { x: -6, y: -20, turn: -50 }, chest: -7, head: -4, hips: { x: -4, y: 3 } },
    11: {
      near_hand: { x: 4, y: -90, turn: -100 },
      near_forearm: { bend: -1 },
      chest: -14,
      head: -16,
      hips: { x: -6, y: 1 },
    },
    13: {
      near_hand: { x: 5, y: -93, turn: -106 },
      near_forearm: { bend: -1 },
      chest: -15,
      head: -16,
      hips: { x: -6, y: 1 },
    },
    15: { near_hand: { x: 24, y: -46, turn: -30 }, chest: 4, head: 0 },
    17: { near_hand: { x: 26, y: -2, turn: 24 }, chest: 20, head: -8, hips: { x: 8, y: 12 } },
    19: { near_hand: { x: 25, y: -2, turn: 24 }, chest: 22, head: -10, hips: { x: 8, y: 14 } },
    23: { near_hand: { x: 25, y: -2, turn: 24 }, chest: 21, head: -12, hips: { x: 8, y: 13 } },
    28: { near_hand: { x: 8, y: 8, turn: 20 }, chest: 6, head: 0, hips: { x: 2, y: 5 } },
  },
});

/**
 * The spread has to come first, so that poses, opacity and pictures replace what hero_cast
 * returned. The sweep can be taken from the poses before the grip is corrected, because
 * with_both_hands changes nothing but far_hand and the near hand keeps its path. Frames 14 to 18
 * cover the stroke, which goes from a turn of -106 at 13 to 24 at the release on 17.
 */
const cast: Motion = {
  ...casting,
  poses: with_both_hands(casting.poses),
  opacity: {},
  pictures: with_sweep(casting.poses, 14, 18),
};

/**
 * The near hand holds the axe down here from frame 7 to 21, while the other arm throws. One
 * constant for all those keys keeps the axe from drifting.
 */
const LOWERED: JointPose = { x: -18, y: 14, turn: 24 };
/**
 * The far hand leaves the shaft here, so these poses don't go through with_both_hands; they would
 * pull it back. At frame 26 its offsets are zero again, which is its own place on the shaft. Frame
 * 12 is the moment of release: the hatchet in the hand disappears as the arrow part takes over and
 * the flight starts. It spins for eight frames, 12 to 19, and the strike, the end of the flight
 * and the attacker event all fall on 20. Move one of these and the others must move too.
 */
const shoot: Motion = {
  poses: between(
    {
      3: { ...let_go({ x: -8, y: 8, turn: 10 }, [48, -90], -20), chest: 3, hips: { y: 3 } },
      7: { ...let_go(LOWERED, [6, -150], -120), chest: -8, head: -2, hips: { x: -5, y: 3 } },
      9: { ...let_go(LOWERED, [4, -164], -130), chest: -12, head: 0, hips: { x: -7, y: 3 } },
      11: { ...let_go(LOWERED, [68, -176], -30), chest: 4, head: -2, hips: { x: 2, y: 4 } },
      12: { ...let_go(LOWERED, [92, -146], 30), chest: 11, head: -6, hips: { x: 6, y: 5 } },
      15: { ...let_go(LOWERED, [82, -104], 60), chest: 15, head: -9, hips: { x: 7, y: 7 } },
      21: { ...let_go(LOWERED, [78, -106], 50), chest: 12, head: -8, hips: { x: 6, y: 6 } },
      26: {
        near_hand: { x: -4, y: 6, turn: 8 },
        far_hand: { x: 0, y: 0, turn: 0 },
        chest: 3,
        hips: { x: 1, y: 3 },
      },
    },
    32,
  ),
  // He takes the hatchet from his back, and it spins through the air.
  shown: { 6: { axe: 1 }, 12: { axe: 0 } },
  pictures: Object.fromEntries([
    [6, { axe: 37 }],
    ...[37, 38, 39, 41, 42, 43, 45, 38].map((picture, step) => [12 + step, { arrow: picture }]),
    [20, { arrow: 40 }],
    [21, { arrow: 0 }],
  ]),
  flight: { part: 'arrow', start: 12, hit: 20 },
  events: { 10: { sound: 'attack/large_weapon' }, 20: { attacker: 1 } },
};

/**
 * Merges two sets of keys: lunge moves the body and the feet, the list below the axe. The axe is
 * highest at frame 7, with a turn of -96, and comes down to 26 at frame 10, which has to be the
 * same frame as `hit`. The grip is corrected after between, so that the frames in between are
 * checked as well, not just the keys. The result is kept by itself because the attack needs it
 * twice.
 */
const blow = with_both_hands(
  between(
    merge_keys(lunge({ hit: 10, front_foot: feet.far, rear_foot: feet.near, reach: 32 }), {
      5: { near_hand: { x: -4, y: -50, turn: -86 } },
      7: { near_hand: { x: -4, y: -56, turn: -96 } },
      9: { near_hand: { x: 18, y: -30, turn: -10 } },
      10: { near_hand: { x: 22, y: -8, turn: 26 } },
      12: { near_hand: { x: 20, y: -6, turn: 28 } },
      17: { near_hand: { x: 6, y: 6, turn: 16 } },
    }),
    24,
  ),
);
/**
 * The sound starts at 8, as the axe begins to fall, and the sweep is drawn from 8 to 11. The
 * attacker event at 10 matches the hit in the lunge above.
 */
const attack: Motion = {
  poses: blow,
  pictures: with_sweep(blow, 8, 11),
  events: { 8: { sound: 'attack/large_weapon' }, 10: { attacker: 1 } },
};

/** The axe sinks to the ground, then his head drops. */
export const collapse = between(
  {
    3: { near_hand: { x: -4, y: 2, turn: -6 }, chest: -4, head: -6 },
    5: { ...let_go({ x: 0, y: 4, turn: 12 }, [56, -120], -4), chest: 0, head: 4 },
    9: { ...let_go({ x: 4, y: -4, turn: 44 }, [52, -96], 60), chest: 5, head: 18, hips: { x: 1, y: 6 } },
    13: { ...let_go({ x: 6, y: -10, turn: 50 }, [42, -84], 110), chest: 6, head: 24, hips: { x: 2, y: 10 } },
  },
  13,
  { stays: true },
);

/**
 * The far foot is named first and the near one second, the same order as in reach: 42 in front and
 * -44 behind. Carriage is the bent, forward posture of the whole walk, while swing and bounce hold
 * what changes with the steps.
 */
const { walk } = hero_walk(
  {
    feet: [feet.far, feet.near],
    speed: 11,
    reach: [42, -44],
    lift: 17,
    carriage: { hips: { x: 2, y: 5 }, chest: 7, head: -4, near_hand: { x: -2, y: 6, turn: 4 } },
    swing: { near_hand: { x: 4, turn: 4 }, chest: 3 },
    bounce: { hips: { y: -4.5 }, near_hand: { y: 3 } },
  },
  19,
);

/** He arrives out of a storm of dust. */
const arrive: Motion = {
  poses: Array.from({ length: 15 }, () => ({})),
  pictures: {
    ...Object.fromEntries([44, ...numbers(46, 58)].map((picture, step) => [1 + step, { body: picture }])),
    15: { body: 0 },
  },
  opacity: Object.fromEntries(
    numbers(1, 15).map((frame) => [frame, { body: Math.round((frame / 15) * 100) }]),
  ),
};

/**
 * The keys are the names by which a motion is asked for, and they don't always match the
 * constants: the arrival is stored as stopwalk. It shows 14 pictures of dust on frames 1 to 14,
 * while the body's opacity grows from 7 to 100, and picture 0 ends it at frame 15. The death is
 * built here from the facts and the collapse, so the facts are read as soon as the module loads.
 */
export const motions: Record<string, Motion> = {
  die: hero_death(as_facts(facts), collapse),
  back,
  free2,
  free1,
  stopwalk: arrive,
  walk,
  shoot,
  cast,
  attack,
};
