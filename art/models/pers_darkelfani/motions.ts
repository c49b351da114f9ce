// How the dark elf moves: lightly, and never without showing off.
import { hero_back, hero_cast, hero_death, hero_rest, hero_walk } from '../../motions/hero.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { lunge } from '../../motions/man.ts';
import { type Pictures, together } from '../../motions/pictures.ts';
import type { Motion } from '../../tools/figure.ts';
import { as_facts } from '../../tools/model_facts.ts';
import { numbers } from '../shared/whole_figure.ts';
import facts from './facts.json' with { type: 'json' };
import { feet } from './rig.ts';

/**
 * Builds the dark elf's table of named motions. Sparse keys, numbered by frame, give offsets for
 * hands, tails, chest, hips and other joints, and the helpers fill them out into full runs of
 * poses. Picture tables, also keyed by frame, swap the images of parts such as `weapon` and
 * `magia` while the poses run. Some motions add events or a flight, whose frames have to agree
 * with the keyed blow or throw. The joint names and `feet` come from the dark elf's rig, so a
 * joint renamed there must be renamed in these keys too.
 */
const back = hero_back({
  1: {
    far_hand: { x: -3, y: -3, turn: -6 },
    near_hand: { x: -4, y: 4, turn: -10 },
    near_tail: 4,
    far_tail: 3,
  },
  4: {
    far_hand: { x: -14, y: -10, turn: -24 },
    near_hand: { x: -2, y: 20, turn: -34 },
    near_tail: 14,
    far_tail: 10,
  },
  7: {
    far_hand: { x: -5, y: 0, turn: -6 },
    near_hand: { x: 0, y: 8, turn: -8 },
    near_tail: -6,
    far_tail: -4,
  },
});

/**
 * The keys fall at the quarters of the 48 frames. Since y grows downwards, the hands sink at 12,
 * rise at 24 and sink again at 36, and the near hand moves further than the far one.
 */
const free1 = hero_rest(48, {
  12: { near_hand: { y: 3, turn: 5 }, far_hand: { y: 3, turn: 3 }, near_tail: 4, far_tail: 2 },
  24: { near_hand: { x: 1, y: -3, turn: -6 }, far_hand: { y: -1, turn: -2 }, near_tail: -3, far_tail: -3 },
  36: { near_hand: { y: 2, turn: 4 }, far_hand: { y: 2, turn: 3 }, near_tail: 3, far_tail: 3 },
});

/** He holds the blade up to the light, cuts the air with it, and is pleased. */
const free2: Motion = {
  poses: between(
    {
      4: { far_hand: { x: 2, y: 4, turn: -4 }, chest: 2, hips: { y: 2 } },
      14: {
        far_hand: { x: -12, y: -14, turn: -118 },
        chest: -3,
        head: -10,
        near_hand: { y: 8, turn: 8 },
        near_tail: 5,
      },
      26: {
        far_hand: { x: -10, y: -18, turn: -126 },
        chest: -4,
        head: -14,
        near_hand: { x: -2, y: -4, turn: -8 },
      },
      30: { far_hand: { x: -18, y: -28, turn: -146 }, chest: -7, head: -4, hips: { x: -3, y: 2 } },
      33: {
        far_hand: { x: 16, y: -14, turn: -34 },
        chest: 6,
        head: -3,
        hips: { x: 5, y: 4 },
        near_tail: 14,
        far_tail: 10,
      },
      38: {
        far_hand: { x: 15, y: -10, turn: -26 },
        chest: 6,
        head: 2,
        hips: { x: 5, y: 4 },
        near_tail: -3,
        far_tail: -2,
      },
      47: { far_hand: { x: 2, y: 1, turn: -4 }, chest: 1, head: -4, near_tail: 3 },
    },
    54,
  ),
};

/**
 * Shared by two keys of the cast. At frame 12 it is used whole; at 17 the `y` written after the
 * spread replaces -46 with -50, so the hand creeps four units higher while x and turn hold.
 */
const RAISED_HILT = { x: -2, y: -46, turn: 34 };
/**
 * Offset that takes the pommel marker down the blade. Its direction, about 0.78 radians, nearly
 * matches `BLADE_TURN`, and its length is about 211; starting 48 behind the hand, the marker ends
 * some 163 beyond it. The zero key at frame 17 holds the marker back until then, so the run takes
 * the three frames up to the release at 20.
 */
const TIP = { x: 150, y: 148 };
/** The blade points down and light gathers above the hilt. At last the light runs along the steel to the tip. */
const cast = hero_cast({
  gathers: 6,
  release: 20,
  frames: 32,
  sound: 'cast/darkelf_cast',
  light: 'magia',
  pictures: numbers(33, 46),
  keys: {
    4: { far_hand: { x: 0, y: 6, turn: -4 }, near_hand: { x: 4, y: 10, turn: 12 }, chest: 3, hips: { y: 4 } },
    12: {
      far_hand: RAISED_HILT,
      near_hand: { x: -2, y: -6, turn: -8 },
      chest: -5,
      head: -8,
      near_tail: 9,
      far_tail: 6,
    },
    17: {
      far_hand: { ...RAISED_HILT, y: -50 },
      near_hand: { x: -4, y: -8, turn: -12 },
      chest: -8,
      head: -8,
      hips: { x: -3, y: 1 },
      near_tail: 12,
      far_tail: 9,
      pommel: { x: 0, y: 0 },
    },
    20: {
      pommel: TIP,
      far_hand: { x: 18, y: -20, turn: -56 },
      near_hand: { x: -8, y: 26, turn: -34 },
      chest: 8,
      head: -4,
      hips: { x: 6, y: 5 },
      near_tail: 16,
      far_tail: 12,
    },
    24: {
      far_hand: { x: 18, y: -17, turn: -52 },
      near_hand: { x: -7, y: 24, turn: -30 },
      chest: 8,
      head: -4,
      hips: { x: 6, y: 5 },
      near_tail: 5,
      far_tail: 4,
      pommel: TIP,
    },
  },
});
/** The light bursts at the tip of the blade. */
const burst: Pictures = { 19: { magia: 39 }, 20: { magia: 35 }, 21: { magia: 33 }, 22: { magia: 33 } };

/**
 * Plays the eight blade pictures, `pace` frames apart, then sets `weapon` back to 0. `shine(3, 2)`
 * puts picture 25 on frame 3, picture 32 on frame 17 and the reset on frame 19. The 8 in the reset
 * must equal the number of pictures, and the reset must fall before the motion ends.
 */
const shine = (from: number, pace: number): Pictures =>
  Object.fromEntries([
    ...numbers(25, 32).map((picture, step) => [from + step * pace, { weapon: picture }]),
    [from + 8 * pace, { weapon: 0 }],
  ]);

/** A star that turns on the pommel while light gathers there. */
const spinning: Pictures = {
  ...Object.fromEntries(numbers(47, 64).map((picture, step) => [3 + step, { udar: picture }])),
  21: { udar: 0 },
};

/**
 * The end of the throw, used at frames 12 and 20 of `shoot`. At 20 the later `far_hand` replaces
 * this one as a whole, so just chest, head and hips carry over. Frame 12 is also the start of the
 * flight; move them together.
 */
const SWUNG = { far_hand: { x: 20, y: -18, turn: -18 }, chest: 9, head: -5, hips: { x: 8, y: 5 } };
/** He draws the blade back over his shoulder and flings a moth of light from its edge. */
const shoot: Motion = {
  poses: between(
    {
      6: {
        far_hand: { x: -30, y: -46, turn: -150 },
        near_hand: { x: 8, y: 16, turn: 20 },
        chest: -9,
        head: 4,
        hips: { x: -6, y: 3 },
        near_tail: -5,
      },
      9: { far_hand: { x: -34, y: -48, turn: -164 }, chest: -11, head: 5, hips: { x: -7, y: 4 } },
      12: { ...SWUNG, near_hand: { x: -6, y: 24, turn: -30 }, near_tail: 16, far_tail: 12 },
      14: { far_hand: { x: 19, y: -12, turn: -14 }, chest: 11, head: -6, hips: { x: 8, y: 6 } },
      20: {
        ...SWUNG,
        far_hand: { x: 16, y: -10, turn: -14 },
        near_hand: { x: -4, y: 18, turn: -22 },
        near_tail: 3,
        far_tail: 2,
      },
      27: { far_hand: { x: 3, y: -3, turn: -3 }, chest: 2, hips: { x: 1, y: 2 }, near_tail: -3 },
    },
    33,
  ),
  pictures: shine(3, 2),
  flight: { part: 'arrow', start: 12, hit: 21, from: [140, -140] },
  events: { 10: { sound: 'attack/darkelf_shoot' }, 21: { attacker: 1 } },
};

/**
 * `lunge` supplies the body's step, and the keys here add the sword arm, the free hand and the
 * coat tails. Frame 10 appears three times, as the lunge's hit, the key with the blade brought
 * down and the attacker event, and the three must stay equal. The sound leads the blow by two
 * frames.
 */
const attack: Motion = {
  poses: between(
    merge_keys(lunge({ hit: 10, front_foot: feet.far, rear_foot: feet.near, reach: 28 }), {
      5: { far_hand: { x: -30, y: -44, turn: -140 }, near_hand: { x: 6, y: 12, turn: 16 } },
      7: { far_hand: { x: -34, y: -46, turn: -156 }, near_tail: -5 },
      10: {
        far_hand: { x: 22, y: -14, turn: -44 },
        near_hand: { x: -8, y: 22, turn: -30 },
        near_tail: 18,
        far_tail: 12,
      },
      12: { far_hand: { x: 20, y: -10, turn: -36 } },
      17: { far_hand: { x: 8, y: -5, turn: -16 }, near_tail: -4, far_tail: -3 },
    }),
    23,
  ),
  pictures: shine(3, 2),
  events: { 8: { sound: 'attack/medium_weapon' }, 10: { attacker: 1 } },
};

/** The blade rises once more, then pulls him down to his knees and over the flat steel. */
export const collapse = between(
  {
    4: {
      far_hand: { x: -6, y: -13, turn: -17 },
      near_hand: { x: 6, y: 8, turn: 10 },
      chest: -6,
      head: -12,
      near_tail: 8,
      far_tail: 6,
    },
    8: {
      far_hand: { x: -14, y: 6, turn: -24 },
      near_hand: { x: 20, y: 34, turn: 30 },
      hips: { x: 2, y: 14 },
      chest: 4,
      head: 10,
      near_tail: -4,
    },
    13: {
      ground: { size: 0.86 },
      hips: { x: 2, y: 36 },
      chest: 14,
      head: 24,
      far_hand: { x: -32, y: 50, turn: -50 },
      near_hand: { x: 52, y: 94, turn: 120 },
      near_foot: { x: 4, y: 0, turn: 20 },
      near_tail: -30,
      far_tail: -12,
    },
  },
  13,
  { stays: true },
);

/**
 * One call yields both the walk and the stop, so a change to the gait reaches the two together.
 * Negative y lifts: `hips: { y: -7 }` carries him above his resting height.
 */
const { walk, stopwalk } = hero_walk({
  feet: [feet.far, feet.near],
  speed: 11,
  reach: [38, -42],
  lift: 14,
  carriage: {
    hips: { x: 2, y: -7 },
    chest: 6,
    head: -4,
    far_hand: { x: -4, y: 4, turn: -6 },
    near_tail: 9,
    far_tail: 6,
  },
  swing: { far_hand: { x: 5, turn: 4 }, near_hand: { x: -8, y: 2, turn: -6 }, chest: 2 },
  bounce: { hips: { y: -3 }, near_tail: 5, far_tail: 4, far_hand: { y: 3 } },
});

/**
 * The cast is widened here: its pictures are joined with the shine on `weapon`, the star on `udar`
 * and the burst on `magia`. The opacity entries for frames 6 to 9 come after the spread and
 * replace whole frames, raising `magia` by 25 a frame from the frame where the light starts to
 * gather.
 */
export const motions: Record<string, Motion> = {
  die: hero_death(as_facts(facts), collapse),
  back,
  free2,
  free1,
  stopwalk,
  walk,
  shoot,
  cast: {
    ...cast,
    pictures: together(cast.pictures, shine(4, 2), spinning, burst),
    opacity: { ...cast.opacity, 6: { magia: 25 }, 7: { magia: 50 }, 8: { magia: 75 }, 9: { magia: 100 } },
  },
  attack,
};
