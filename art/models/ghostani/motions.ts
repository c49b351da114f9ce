// How the spirit moves: he hangs in the air as if under water, and everything on him follows a little later.
import { between } from '../../motions/key_poses.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';

/** Sinks into the heap of his own shroud. His flung-up arms go under last. */
const die: Motion = {
  poses: between(
    {
      1: { head: -10, near_arm: -50, far_arm: -24, heap: { width: 0.3, height: 0.08 } },
      3: {
        body: { x: -4, y: -6, width: 0.96, height: 1.02 },
        head: -20,
        near_arm: -118,
        far_arm: -44,
        heap: { width: 0.4, height: 0.15 },
      },
      6: {
        body: { x: -3, y: 46, width: 0.78, height: 0.6 },
        head: -12,
        near_arm: -132,
        far_arm: -56,
        heap: { width: 0.85, height: 0.7 },
      },
      8: { body: { x: -2, y: 88, width: 0.6, height: 0.18 }, heap: { width: 1.06, height: 1.12 } },
      9: {
        body: { x: -2, y: 97, width: 0.5, height: 0.04 },
        head: 0,
        near_arm: -130,
        far_arm: -50,
        heap: { width: 1, height: 1 },
      },
    },
    9,
    { stays: true },
  ),
  shown: { 2: { kucha: 1, instance144: 1, instance145: 1, instance146: 1, instance147: 1 } },
  pictures: Object.fromEntries(
    Array.from({ length: 8 }, (_, step) => [
      step + 2,
      {
        'rhand/ruka': 33 + 4 * step,
        head: 34 + 4 * step,
        puzo: 35 + 4 * step,
        'lhand/ruka': 36 + 4 * step,
      },
    ]),
  ),
};

const back: Motion = {
  poses: between(
    {
      2: { body: { x: -9, y: -3, turn: -5 }, head: -12, near_arm: 12 },
      5: { body: { x: -22, y: -9, turn: -10 }, head: -18, near_arm: 34, far_arm: 16 },
      8: { head: 4, near_arm: 12, far_arm: -6 },
      10: { body: { x: -3, y: 1, turn: 1 }, near_arm: -4 },
    },
    12,
  ),
};

/** Unfolds the streak of mist behind him, and draws it in again. */
const unfolds = (start: number, end: number): NonNullable<Motion['pictures']> => ({
  [start]: { shlejf: 28 },
  [start + 1]: { shlejf: 29 },
  [start + 2]: { shlejf: 30 },
  [start + 3]: { shlejf: 31 },
  [end]: { shlejf: 30 },
  [end + 1]: { shlejf: 29 },
  [end + 2]: { shlejf: 28 },
  [end + 3]: { shlejf: 32 },
});

/** Rocks on a wind that nobody else feels: back and up, then forward and down. */
const free2: Motion = {
  poses: between(
    {
      10: { body: { x: -20, y: -15, turn: -8 }, near_arm: 20, far_arm: 12 },
      20: { body: { x: 0, y: 0, turn: 0 }, near_arm: -4, far_arm: -6 },
      30: { body: { x: 20, y: 10, turn: 7 }, near_arm: -22, far_arm: -14 },
    },
    40,
  ),
  pictures: { ...unfolds(2, 32), 36: { shlejf: 0 } },
};

const STARING: Pose = {
  body: { x: 24, y: -5, turn: 10 },
  head: -14,
  near_arm: -26,
  far_arm: 24,
};
/** Bends forward, stares for a moment as if at someone who should not be alive, and turns away. */
const free1: Motion = {
  poses: between({ 8: { head: 8, near_arm: 8 }, 16: STARING, 18: STARING, 26: { head: 4, near_arm: 6 } }, 34),
};

/** Draws himself together, shoots forward, and rakes with both hands: one from below, one from above. */
const strike = between(
  {
    2: { body: { x: -22, y: 8, turn: -9 }, head: 6, near_arm: 62, far_arm: -30 },
    4: { body: { x: 34, y: -2, turn: 8 }, near_arm: 74, far_arm: -36 },
    6: { body: { x: 92, y: 4, turn: 19 }, head: -14, near_arm: 6, far_arm: 24 },
    7: { body: { x: 90, y: 8, turn: 18 }, head: -14, near_arm: -32, far_arm: 54 },
    8: { near_arm: -36, far_arm: 60 },
    10: { body: { x: 42, y: 4, turn: 6 }, head: -4, near_arm: -14, far_arm: 28 },
  },
  13,
);

/** Returns the pose in which he floats at a frame. One sway takes sixteen frames. */
function floating(frame: number): Pose {
  const angle = ((frame - 2) / 16) * 2 * Math.PI;
  const [sway, late] = [Math.sin(angle), Math.sin(angle - 1.1) + Math.sin(1.1)];
  return {
    body: { x: 4, y: -26 + 5 * (1 - Math.cos(angle)), turn: 11 + 5 * sway },
    head: -7,
    near_arm: -18 + 9 * late,
    far_arm: 10 - 7 * late,
  };
}
const GATHERING: Pose = { body: { x: -4, y: -8, turn: 2 }, head: -4, near_arm: 4, far_arm: 4 };

const still: Motion = { poses: [{}] };

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  stopwalk: { poses: between({ 0: floating(2) }, 5) },
  walk: { poses: [GATHERING, ...Array.from({ length: 33 }, (_, index) => floating(index + 2))] },
  shoot2: still,
  shoot: still,
  cast2: still,
  cast: still,
  attack2: { poses: strike, pictures: { ...unfolds(2, 8), 12: { shlejf: 0 } } },
  attack: { poses: strike, pictures: unfolds(2, 8) },
};
