// How the demon fights: he conjures a ring of fire, throws fire from his trident, and arrives in a pillar of fire.
import { hero_cast } from '../../motions/hero.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { lunge } from '../../motions/man.ts';
import { type Pictures, together } from '../../motions/pictures.ts';
import { type Pose, pose_rig } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { move_point } from '../../tools/shapes.ts';
import { numbers } from '../shared/whole_figure.ts';
import { BACK_RING, FRONT_RING, MAGIA, PILLAR } from './fire.ts';
import { FORK, feet, rig } from './rig.ts';

/** Shows both halves of the ring of fire in frames `from` to `to`. */
const ring = (from: number, to: number): Pictures => ({
  ...Object.fromEntries(
    numbers(from, to).map((frame) => {
      // Wraps round the ring pictures for as long as the range lasts: the first frame gets step 0,
      // and so does the frame `FRONT_RING.length` later.
      const step = (frame - from) % FRONT_RING.length;
      // One step picks both halves, so `BACK_RING` needs a picture for every step of `FRONT_RING`.
      return [frame, { front: FRONT_RING[step], back: BACK_RING[step] }];
    }),
  ),
  [to + 1]: { front: 0, back: 0 },
});

/**
 * Gives the named parts the same opacity: up over three frames, down over the last three, then
 * back to 100 once the ring's pictures are at 0. For 8 to 25 the rise is on 8, 9 and 10, the fall
 * on 23, 24 and 25, and the reset on 26. `to` must be at least `from + 5`; in a shorter range the
 * keys collide and the later ones win.
 */
const together_fade = (
  from: number,
  to: number,
  names: readonly string[],
): NonNullable<Motion['opacity']> => {
  const all = (percent: number) => Object.fromEntries(names.map((name) => [name, percent]));
  return {
    [from]: all(30),
    [from + 1]: all(65),
    [from + 2]: all(100),
    [to - 2]: all(70),
    [to - 1]: all(45),
    [to]: all(20),
    [to + 1]: all(100),
  };
};

/**
 * Keeps the fire in the fork from frame `from` to `to`. Its marker isn't attached to the trident, so each pose moves
 * it.
 */
const in_fork = (poses: readonly Pose[], from: number, to: number): Pose[] =>
  poses.map((pose, index) => {
    // Frames count from 1 and the array from 0, so frame 6 is `poses[5]`. Poses outside the range
    // pass through unchanged.
    if (index + 1 < from || index + 1 > to) return pose;
    // Poses the whole rig to learn where the fork joint ends up, since hips, chest and trident can
    // all move it.
    const { a, b, c, d, tx, ty } = pose_rig(rig, pose).joint('fork');
    const [x, y] = move_point([a, b, c, d, tx, ty], FORK);
    // `blaze` is an offset from the marker's resting place, so `MAGIA` is taken off. If the fork
    // lands 10 right of `MAGIA` and 5 above it, the offset is x 10, y -5. The pose is copied, not
    // altered.
    return { ...pose, blaze: { x: x - MAGIA[0], y: y - MAGIA[1] } };
  });

/**
 * The top of the lift. Frame 12 overrides y with -8 and frame 17 uses it whole, so the trident
 * climbs six more units at the same angle before it is brought down at 20.
 */
const HIGH = { x: 8, y: -14, turn: -58 };
const casting = hero_cast({
  gathers: 6,
  release: 20,
  frames: 33,
  sound: 'cast/pdemon_cast',
  light: 'magia',
  pictures: numbers(26, 33),
  keys: {
    4: { trident: { x: -2, y: 6, turn: 5 }, chest: 5, head: 4, hips: { y: 6 }, cloak: 4 },
    12: { trident: { ...HIGH, y: -8 }, chest: -6, head: -8, hips: { y: 0 }, cloak: -14, tail: 8 },
    17: { trident: HIGH, chest: -9, head: -12, hips: { x: -3, y: -1 }, cloak: -20, tail: -8 },
    20: {
      trident: { x: 26, y: -6, turn: 6 },
      chest: 10,
      head: -6,
      hips: { x: 6, y: 8 },
      cloak: 12,
      tail: 10,
    },
    24: { trident: { x: 25, y: -3, turn: 8 }, chest: 11, head: -7, hips: { x: 6, y: 8 }, cloak: 2, tail: -4 },
  },
});
/**
 * The marker is set on the finished poses, not on the keys, because the frames between keys need
 * their own fork position too. It starts at 6, where the fire begins to gather, and lasts two
 * frames past the release. The ring and its fade share the range 8 to 25 and must be changed
 * together.
 */
export const cast: Motion = {
  ...casting,
  poses: in_fork(casting.poses, 6, 22),
  pictures: together(casting.pictures, ring(8, 25)),
  opacity: merge_keys(casting.opacity ?? {}, together_fade(8, 25, ['front', 'back'])) as Motion['opacity'],
};

/** A thrust of the trident, which releases the fire in its fork. */
export const shoot: Motion = {
  poses: between(
    {
      5: { trident: { x: -18, y: 2, turn: 3 }, chest: -9, head: 4, hips: { x: -8, y: 4 }, cloak: 4, tail: 5 },
      8: { trident: { x: -20, y: 1, turn: 1 }, chest: -11, head: 6, hips: { x: -9, y: 5 }, cloak: 5 },
      11: {
        trident: { x: 24, y: -8, turn: -10 },
        chest: 10,
        head: -6,
        hips: { x: 9, y: 5 },
        cloak: 14,
        tail: -10,
      },
      13: { trident: { x: 25, y: -8, turn: -12 }, chest: 11, head: -7, hips: { x: 10, y: 6 }, cloak: 8 },
      19: {
        trident: { x: 21, y: -6, turn: -9 },
        chest: 9,
        head: -5,
        hips: { x: 8, y: 5 },
        cloak: -2,
        tail: 4,
      },
      26: { trident: { x: 3, y: 1, turn: 0 }, chest: 2, hips: { x: 1, y: 3 }, cloak: -2 },
    },
    32,
  ),
  pictures: {
    ...Object.fromEntries(numbers(11, 20).map((frame) => [frame, { arrow: 34 + Math.min(4, frame - 11) }])),
    21: { arrow: 0 },
  },
  flight: { part: 'arrow', start: 11, hit: 20, from: [178, -172] },
  events: { 9: { sound: 'attack/large_weapon' }, 20: { attacker: 1 } },
};

/**
 * The trident reaches its full thrust at frame 10, the same frame as the lunge's hit and the
 * attacker event; the sound comes two frames sooner. A new timing has to move all of them.
 */
export const attack: Motion = {
  poses: between(
    merge_keys(lunge({ hit: 10, front_foot: feet.far, rear_foot: feet.near, reach: 26 }), {
      5: { trident: { x: -18, y: 0, turn: 2 }, cloak: 4, tail: 5 },
      7: { trident: { x: -20, y: 0, turn: 0 } },
      10: { trident: { x: 24, y: -10, turn: -18 }, cloak: 14, tail: -10 },
      13: { trident: { x: 22, y: -10, turn: -20 }, cloak: 4 },
      18: { trident: { x: 4, y: 0, turn: -4 } },
    }),
    23,
  ),
  events: { 8: { sound: 'attack/large_weapon' }, 10: { attacker: 1 } },
};

/** Fire closes around the place where he arrives. When it sinks, he is standing there. */
export const arrive: Motion = {
  poses: Array.from({ length: 24 }, () => ({})),
  pictures: together(
    ring(1, 20),
    {
      ...Object.fromEntries(PILLAR.map((picture, step) => [4 + step, { magia: picture }])),
      [4 + PILLAR.length]: { magia: 0 },
    },
    {
      1: { body: 66 },
      ...Object.fromEntries(numbers(66, 77).map((picture, step) => [9 + step, { body: picture }])),
      21: { body: 0 },
    },
  ),
  opacity: merge_keys(together_fade(1, 20, ['front', 'back']), {
    1: { front: 30, back: 30, body: 0 },
    ...Object.fromEntries(numbers(9, 18).map((frame) => [frame, { body: (frame - 8) * 10 }])),
  }) as Motion['opacity'],
  events: { 1: { sound: 'run/pdemon_teleport' } },
};
