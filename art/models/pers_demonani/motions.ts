// How the demon moves: heavy in the shoulders, springy on his hooves, fire wherever he strikes the ground.
import { hero_back, hero_death, hero_rest, hero_walk } from '../../motions/hero.ts';
import { between } from '../../motions/key_poses.ts';
import { free_hand } from '../../motions/two_hands.ts';
import type { JointPose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { as_facts } from '../../tools/model_facts.ts';
import type { Point } from '../../tools/shapes.ts';
import facts from './facts.json' with { type: 'json' };
import { arrive, attack, cast, shoot } from './fight.ts';
import { feet, measures } from './rig.ts';

/**
 * Builds the table of the demon's motions from poses set at numbered steps, which the shared hero
 * helpers and `between` turn into whole motions. The rig hangs both hands on the trident, so a
 * pose that moves only the trident carries them along. `near` and `far` are the places of the
 * hands at rest, and `free_hand` needs them to put a hand somewhere else while the trident moves.
 * The motions for fighting and for coming to a stop are made in `fight.ts` and only listed here.
 */
const near = measures.near_arm.hand;
const far = measures.far_arm.hand;
/** Takes the far hand off the trident and puts it at `at`, while the trident moves as `trident` says. */
const one_hand = (trident: JointPose, at: Point, turn: number) => ({
  trident,
  far_hand: free_hand(trident, near, far, at, turn),
});

/**
 * The recoil is deepest at step 4 and swings a little past rest at step 7 for cloak and tail. The
 * tail turns against the cloak at each key, 10 against -9 at the deepest, which keeps his balance.
 */
const back = hero_back({
  1: { trident: { x: -4, y: 0, turn: -6 }, cloak: -3, tail: 3 },
  4: { trident: { x: -9, y: 2, turn: -20 }, cloak: -9, tail: 10 },
  7: { trident: { x: -2, y: 4, turn: -4 }, cloak: 4, tail: -5 },
});

/**
 * The tail has its keys at 8, 18, 28 and 39, the trident and cloak at 12, 24 and 35. Keep them
 * apart, or he sways as one stiff block.
 */
const free1 = hero_rest(46, {
  8: { tail: 7 },
  12: { trident: { y: 3, turn: 3 }, cloak: 3 },
  18: { tail: -6 },
  24: { trident: { x: -1, y: -2, turn: -4 }, cloak: -3 },
  28: { tail: 8 },
  35: { trident: { y: 2, turn: 3 }, cloak: 2 },
  39: { tail: -4 },
});

/**
 * `free2` reaches this pose at step 16 and returns to it at 35 with a turn of -120, so the trident
 * doesn't lie quite still on his shoulder. The far hand gets its own place in both poses, since it
 * can't follow the shaft so far round.
 */
const SHOULDERED: JointPose = { x: 42, y: -26, turn: -124 };
/** He shoulders the trident, opens his wings a little and growls. */
const free2: Motion = {
  poses: between(
    {
      3: { trident: { x: -2, y: 5, turn: 5 }, chest: 2, hips: { y: 3 }, tail: 4 },
      10: { ...one_hand({ x: 30, y: -24, turn: -80 }, [84, -122], 40), chest: -6, head: -4, cloak: -6 },
      16: {
        ...one_hand(SHOULDERED, [76, -118], 45),
        chest: -10,
        head: 4,
        cloak: -12,
        hips: { x: -2, y: 0 },
        tail: -8,
      },
      22: { head: -14, cloak: -16, chest: -9, tail: 8 },
      27: { head: -12, cloak: -9, chest: -8 },
      30: { tail: -8 },
      35: {
        ...one_hand({ ...SHOULDERED, turn: -120 }, [78, -116], 45),
        chest: -6,
        head: 2,
        cloak: -8,
        hips: { x: -1, y: 1 },
      },
      42: { ...one_hand({ x: 22, y: -14, turn: -56 }, [88, -134], 20), chest: 0, cloak: 2, tail: 5 },
      47: {
        trident: { x: 1, y: 5, turn: 4 },
        far_hand: { x: 0, y: 0, turn: 0 },
        chest: 3,
        head: 3,
        hips: { y: 4 },
      },
    },
    52,
  ),
  orders: { 52: facts.depths },
};

/** He throws up his arms, and the trident falls out of his hands. */
const falling = (trident: JointPose, near_at: Point, far_at: Point) => ({
  trident,
  near_hand: free_hand(trident, near, near, near_at, -60),
  far_hand: free_hand(trident, near, far, far_at, -60),
});
/**
 * At step 2 he still holds the trident, as no hand is named there. From step 6 to 10 the trident
 * sinks from 12 to 40 while the near hand rises from -158 to -206, y being negative upwards. The
 * last key is also the length, so the motion ends in this pose.
 */
export const collapse = between(
  {
    2: {
      trident: { x: -6, y: -2, turn: -10 },
      chest: -7,
      head: -8,
      hips: { x: -4, y: 2 },
      cloak: -8,
      tail: 6,
    },
    6: {
      ...falling({ x: 4, y: 12, turn: 8 }, [-66, -158], [80, -196]),
      chest: -12,
      head: -14,
      hips: { x: -6, y: 4 },
      cloak: -14,
    },
    10: {
      ...falling({ x: 10, y: 40, turn: 36 }, [-76, -206], [70, -234]),
      chest: -15,
      head: -19,
      hips: { x: -6, y: 9 },
      cloak: -18,
      tail: 14,
    },
  },
  10,
  { stays: true },
);

/**
 * The feet are given as far, then near. The trident appears in the carriage, the swing and the
 * bounce, so a change to its place in the walk may need all three.
 */
const { walk } = hero_walk({
  feet: [feet.far, feet.near],
  speed: 11,
  reach: [40, -38],
  lift: 15,
  step_sound: 'step2',
  carriage: {
    hips: { x: 2, y: 4 },
    chest: 6,
    head: -4,
    trident: { x: -3, y: 4, turn: 4 },
    cloak: 6,
    tail: 6,
  },
  swing: { trident: { x: 4, turn: 3 }, chest: 2, tail: 5 },
  bounce: { hips: { y: -4 }, cloak: 5, tail: 4, trident: { y: 3 } },
});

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
