// How the wizard moves: the staff stands on the ground until he needs it, and the small sky follows his other hand.
import { hero_back, hero_cast, hero_death, hero_rest, hero_walk } from '../../motions/hero.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { lunge } from '../../motions/man.ts';
import { type Pictures, together } from '../../motions/pictures.ts';
import type { Motion } from '../../tools/figure.ts';
import { as_facts } from '../../tools/model_facts.ts';
import facts from './facts.json' with { type: 'json' };
import { feet } from './rig.ts';

/**
 * The keys are frames. He is thrown back furthest at frame 4, and the cloak follows with 8 and
 * then swings past its rest to -4 at frame 7, which makes it look heavy.
 */
const back = hero_back({
  1: { far_hand: { x: -5, y: 0, turn: -4 }, near_hand: { x: -4, y: 3, turn: -8 }, cloak: 3 },
  4: { far_hand: { x: -16, y: -2, turn: -14 }, near_hand: { x: -10, y: 12, turn: -26 }, cloak: 8 },
  7: { far_hand: { x: -7, y: 0, turn: -5 }, near_hand: { x: -2, y: 6, turn: -6 }, cloak: -4 },
});

/**
 * The keys divide the 48 frames into quarters. The near hand sinks by 3, rises by 4 and sinks by
 * 2, so the small sky bobs gently, and the changes are small enough for a motion that may be seen
 * often.
 */
const free1 = hero_rest(48, {
  12: { near_hand: { y: 3, turn: 6 }, cloak: 2.5 },
  24: { near_hand: { x: 1, y: -4, turn: -7 }, cloak: -2 },
  36: { near_hand: { y: 2, turn: 5 }, cloak: 2 },
});

/** He lets the small sky rise and turn, and watches it. */
const free2: Motion = {
  poses: between(
    {
      8: { near_hand: { x: 8, y: 6, turn: 14 }, chest: 2, head: 8, hips: { y: 2 } },
      18: { near_hand: { x: -2, y: -26, turn: -16 }, chest: -4, head: -9, cloak: 3 },
      24: { near_hand: { x: 8, y: -34, turn: 10 }, chest: -5, head: -12, hips: { y: -1 } },
      30: { near_hand: { x: -6, y: -30, turn: -14 }, chest: -4, head: -12, cloak: -2 },
      36: { near_hand: { x: 6, y: -34, turn: 8 }, chest: -5, head: -10 },
      44: { near_hand: { x: 2, y: 5, turn: 6 }, chest: 1, head: 5, hips: { y: 2 }, cloak: 2 },
    },
    52,
  ),
};

/**
 * The release at frame 20 falls on the key where the staff strikes the ground, so the two have to
 * be moved together. The fourteen pictures are 33 to 46, the burst around the star in magic.ts.
 * The glow of the staff is added further down, in the list of motions.
 */
const cast = hero_cast({
  gathers: 7,
  release: 20,
  frames: 32,
  sound: 'cast/pmage_cast',
  light: 'magia',
  pictures: Array.from({ length: 14 }, (_, step) => 33 + step),
  keys: {
    4: { far_hand: { x: -2, y: 2, turn: 2 }, near_hand: { x: 4, y: 8, turn: 12 }, chest: 2, hips: { y: 3 } },
    12: {
      far_hand: { x: -6, y: -28, turn: -8 },
      near_hand: { x: -4, y: -26, turn: -10 },
      chest: -5,
      head: -8,
      cloak: 4,
    },
    17: {
      far_hand: { x: -8, y: -32, turn: -9 },
      near_hand: { x: -6, y: -32, turn: -14 },
      chest: -7,
      head: -10,
      cloak: 7,
    },
    // The foot of the staff strikes the ground.
    20: {
      far_hand: { x: 5, y: 2, turn: 4 },
      near_hand: { x: 10, y: 2, turn: 16 },
      chest: 6,
      head: 4,
      hips: { x: 3, y: 5 },
      cloak: -6,
    },
    24: {
      far_hand: { x: 5, y: 2, turn: 4 },
      near_hand: { x: 10, y: 4, turn: 14 },
      chest: 6,
      hips: { x: 3, y: 4 },
      cloak: 4,
    },
  },
});
/**
 * Shows the eight pictures of the glowing staff for two frames each and then goes back to picture
 * 0. From frame 4, picture 25 comes at 4, the brightest, 28, at 10, the last, 32, at 18, and the
 * plain staff at 20.
 */
const shine = (from: number): Pictures =>
  Object.fromEntries([
    ...Array.from({ length: 8 }, (_, step) => [from + step * 2, { weapon: 25 + step }]),
    [from + 16, { weapon: 0 }],
  ]);

/**
 * He draws the staff back until frame 8, thrusts it forward by 11 and holds it there until 18. The
 * flash takes frames 10 to 21 and is cleared at 22. The comet leaves at 12 and arrives at 21, the
 * same frame as the attacker event, so these two numbers belong together. The glow is brightest at
 * 10, just before the thrust is complete.
 */
const shoot: Motion = {
  poses: between(
    {
      6: {
        far_hand: { x: -20, y: -24, turn: -26 },
        near_hand: { x: -4, y: 8, turn: -6 },
        chest: -9,
        head: 2,
        hips: { x: -5, y: 3 },
      },
      8: { far_hand: { x: -22, y: -26, turn: -30 }, chest: -10, hips: { x: -6, y: 3 }, cloak: -4 },
      11: {
        far_hand: { x: 18, y: -30, turn: 30 },
        near_hand: { x: -8, y: 14, turn: -20 },
        chest: 9,
        head: -6,
        hips: { x: 6, y: 4 },
        cloak: 12,
      },
      12: { far_hand: { x: 20, y: -28, turn: 36 }, chest: 10, head: -7 },
      18: {
        far_hand: { x: 18, y: -26, turn: 32 },
        near_hand: { x: -7, y: 12, turn: -16 },
        chest: 9,
        head: -6,
        hips: { x: 6, y: 4 },
        cloak: 2,
      },
      24: { far_hand: { x: 4, y: -12, turn: 6 }, chest: 2, hips: { x: 1, y: 2 }, cloak: -3 },
    },
    32,
  ),
  pictures: together(
    shine(4),
    Object.fromEntries(Array.from({ length: 12 }, (_, step) => [10 + step, { udar: 47 + step }])),
    { 22: { udar: 0 } },
  ),
  flight: { part: 'arrow', start: 12, hit: 21, from: [118, -188] },
  events: { 11: { sound: 'attack/pmage_shoot' }, 21: { attacker: 1 } },
};

/**
 * The lunge brings the steps and the body, and the keys merged into it add the swing of the staff,
 * whose hand turns from -46 at frame 7 to 64 at frame 10. The hit at 10 appears three times, in
 * the lunge, in the first flash and in the event, and has to agree. The flash leaves out pictures,
 * such as 50 and 52, and so is over after six frames, where the shot takes twelve.
 */
const attack: Motion = {
  poses: between(
    merge_keys(lunge({ hit: 10, front_foot: feet.far, rear_foot: feet.near, reach: 24 }), {
      5: { far_hand: { x: -22, y: -30, turn: -40 }, near_hand: { x: -6, y: 4, turn: -8 } },
      7: { far_hand: { x: -24, y: -32, turn: -46 } },
      10: { far_hand: { x: 34, y: -10, turn: 64 }, cloak: 12 },
      12: { far_hand: { x: 34, y: -4, turn: 70 } },
      17: { far_hand: { x: 12, y: -10, turn: 20 }, cloak: -3 },
    }),
    23,
  ),
  pictures: Object.fromEntries([
    ...[48, 49, 51, 53, 55, 57].map((picture, step) => [10 + step, { udar: picture }]),
    [16, { udar: 0 }],
  ]),
  events: { 8: { sound: 'attack/medium_weapon' }, 10: { attacker: 1 } },
};

/** He sinks to his knees, bent over the staff, and dwindles; the robe folds up below him. */
export const collapse = between(
  {
    3: {
      chest: -5,
      head: -8,
      near_hand: { x: -4, y: -4, turn: -10 },
      far_hand: { x: -6, turn: -5 },
      cloak: 4,
    },
    7: {
      chest: 4,
      head: 12,
      near_hand: { x: 8, y: 16, turn: -24 },
      hips: { x: 0, y: 8 },
      far_hand: { x: -4, y: 4, turn: 2 },
    },
    13: {
      ground: { size: 0.87 },
      hips: { x: 0, y: 22 },
      chest: 11,
      head: 28,
      near_hand: { x: 43, y: 36, turn: -8 },
      far_hand: { x: -6, y: 6, turn: -2 },
      robe: { turn: -16, width: 0.9, height: 0.86 },
      cloak: { turn: -20, width: 0.62, height: 0.74 },
      near_foot: { x: 24, y: 0, turn: 0 },
    },
  },
  13,
  { stays: true },
);

/**
 * Walking and stopping come from one set of values, so they fit each other. The carriage is the
 * posture he keeps, and the swing and the bounce are added to it. The hands swing in opposite
 * directions, the far one by 7 and the near one by -3.
 */
const { walk, stopwalk } = hero_walk({
  feet: [feet.far, feet.near],
  speed: 11,
  reach: [8, -42],
  lift: 10,
  // The robe swings forward, ahead of the knees.
  carriage: {
    hips: { x: 0, y: -3 },
    chest: 4,
    head: -3,
    far_hand: { x: 2, y: -5, turn: 2 },
    cloak: 7,
    robe: -13,
  },
  swing: { far_hand: { x: 7, y: 2, turn: 5 }, near_hand: { x: -3 }, chest: 1.5 },
  bounce: { hips: { y: -2.5 }, cloak: 4, near_hand: { y: 2 } },
});

/**
 * For the cast, the pictures have to stand after the spread, or the burst alone would remain
 * without the glowing staff. With shine(9) the staff is brightest at frame 15, before the release
 * at 20, and plain again from 25 on.
 */
export const motions: Record<string, Motion> = {
  die: hero_death(as_facts(facts), collapse),
  back,
  free2,
  free1,
  stopwalk,
  walk,
  shoot,
  cast: { ...cast, pictures: together(cast.pictures, shine(9)) },
  attack,
};
