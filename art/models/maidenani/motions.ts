// How the dark elven warrior moves: low, in great strides, never in a straight line.
import { between, merge_keys } from '../../motions/key_poses.ts';
import { breathe, fall_back, lunge, recoil, with_stiff_back } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { FLARE_STEPS } from './flare.ts';
import { FAR_FOOT, NEAR_FOOT } from './rig.ts';

const STILL = { x: 0, y: 0, turn: 0 };
const STANDING: Pose = { near_foot: STILL, far_foot: STILL };

const back: Motion = {
  poses: between(
    merge_keys(with_stiff_back(recoil(5, 10, 1.2)), {
      1: { hips: { x: 1, turn: 2 } },
      3: { near_upper_arm: 14, far_upper_arm: -20, mane: 10, skirt: 8 },
      5: {
        near_upper_arm: 30,
        near_forearm: 20,
        near_blade: 20,
        far_upper_arm: -46,
        far_forearm: -20,
        far_blade: -16,
        mane: 20,
        skirt: 18,
      },
      8: { near_upper_arm: 0, far_upper_arm: 4, mane: -10, skirt: -6 },
    }),
    10,
  ).map((pose) => ({ ...STANDING, ...pose })),
};

/** Her legs give way and she falls over backwards; her weapons tip over last. */
const die: Motion = {
  poses: between(
    merge_keys(
      with_stiff_back(
        fall_back({
          landed: 12,
          frames: 16,
          near_foot: NEAR_FOOT,
          far_foot: FAR_FOOT,
          depth: 64,
          leg_length: 74,
        }),
      ),
      {
        4: { near_upper_arm: 30, far_upper_arm: -40, far_forearm: -20, mane: -10, skirt: 6 },
        9: { near_upper_arm: 50, far_upper_arm: -90, mane: -30, skirt: { turn: 12, width: 0.7 } },
        12: {
          near_upper_arm: 64,
          near_forearm: -10,
          near_blade: 30,
          far_upper_arm: -70,
          far_forearm: -30,
          far_blade: -40,
          mane: 50,
          skirt: { turn: 26, width: 0.5 },
        },
        16: {
          near_upper_arm: 62,
          near_forearm: 24,
          near_blade: 134,
          far_upper_arm: -120,
          far_forearm: -10,
          far_blade: -86,
          mane: 62,
          skirt: { turn: 30, width: 0.45 },
        },
      },
    ),
    16,
    { stays: true },
  ),
};

const WAITING: Pose = {
  hips: { x: 10, y: 6, turn: 6 },
  head: -4,
  near_upper_arm: -14,
  near_blade: -20,
  far_upper_arm: -64,
  far_forearm: -44,
  far_blade: 20,
  mane: 8,
  skirt: 4,
};
/** Lifts the sickle above her shoulder, sways while she waits for an enemy to dare, and lowers it again. */
const free2: Motion = {
  poses: between(
    {
      12: {
        hips: { x: -12, y: 5, turn: -9 },
        head: 7,
        near_upper_arm: 12,
        near_blade: 16,
        far_upper_arm: -50,
        far_forearm: -40,
        mane: -6,
        skirt: -5,
      },
      20: { hips: { x: -2, y: 9, turn: -2 }, far_blade: -14, mane: 4 },
      30: WAITING,
      32: WAITING,
      42: { hips: { x: 2, y: 2, turn: 1 }, far_upper_arm: -10, far_forearm: 0, mane: -5, skirt: -3 },
    },
    50,
  ).map((pose) => ({ ...STANDING, ...pose })),
};

/** Shows the gleam on a blade from frame `start` on. `stride` 1 shows all its pictures, 3 every third one. */
const gleam = (part: string, start: number, stride: number): NonNullable<Motion['pictures']> => {
  const steps = Math.ceil(FLARE_STEPS / stride);
  return Object.fromEntries(
    Array.from({ length: steps + 1 }, (_, index) => [
      start + index,
      { [part]: index < steps ? 49 + index * stride : 0 },
    ]),
  );
};

/** Twirls the long blade in her hand and watches the light run over it. */
const free1: Motion = {
  poses: between(
    merge_keys(with_stiff_back(breathe(48, 2.5)), {
      8: { near_upper_arm: -6, near_forearm: -10, near_blade: -24, mane: 4 },
      14: { near_blade: 120 },
      20: { near_upper_arm: 10, near_forearm: 6, near_blade: 384, mane: -4, skirt: -3 },
      25: { near_upper_arm: 8, near_blade: 372, head: -6, far_upper_arm: 5 },
      38: { near_upper_arm: 4, near_blade: 364, mane: 3, skirt: 2, far_upper_arm: -3 },
      48: { near_blade: 360 },
    }),
    48,
  ).map((pose) => ({ ...STANDING, ...pose })),
  pictures: gleam('rhand/downhand/weapon/flare', 20, 1),
};

const HIT = 12;
/** The long blade comes over her head; the sickle tears after it. */
const attack: Motion = {
  poses: between(
    merge_keys(with_stiff_back(lunge({ hit: HIT, front_foot: NEAR_FOOT, rear_foot: FAR_FOOT, reach: 30 })), {
      6: { near_upper_arm: 18, near_blade: 14, far_upper_arm: 20, mane: -8, skirt: -6 },
      8: { near_upper_arm: 40, near_blade: 10, far_upper_arm: 30 },
      9: { near_upper_arm: 86, near_blade: -6 },
      10: { near_upper_arm: 142, near_blade: -30 },
      11: { near_upper_arm: 190, near_blade: -62, mane: 20 },
      [HIT]: { near_upper_arm: 218, near_forearm: -4, near_blade: -88, far_upper_arm: 24, skirt: 18 },
      [HIT + 1]: { near_upper_arm: 228, near_blade: -98, mane: 26 },
      [HIT + 3]: { near_upper_arm: 230, near_blade: -102, far_upper_arm: -34, far_forearm: -20, skirt: 8 },
      [HIT + 5]: { far_upper_arm: 10, far_forearm: 20, far_blade: 40, near_upper_arm: 196, near_blade: -74 },
      [HIT + 8]: { near_upper_arm: 92, near_forearm: -16, near_blade: -6, mane: -6, skirt: -6, far_blade: 6 },
      [HIT + 11]: { near_upper_arm: 8, near_forearm: 0, near_blade: 0 },
    }),
    HIT + 12,
  ),
  pictures: gleam('rhand/downhand/weapon/flare', 3, 3),
  events: { 8: { sound: 'attack/small_weapon' }, [HIT]: { attacker: 1 } },
};

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  // Each step is a leap of a whole cell.
  ...walk_motions({
    feet: [NEAR_FOOT, FAR_FOOT],
    speed: 5,
    cycle: 10,
    reach: [50, -38],
    lift: 28,
    roll: [4, 46],
    carriage: {
      hips: { x: 2, y: -2, turn: 8 },
      head: -6,
      near_upper_arm: 8,
      near_blade: -16,
      far_upper_arm: 24,
      far_forearm: 14,
      mane: 12,
      skirt: 12,
    },
    swing: { near_upper_arm: -12, far_upper_arm: 10 },
    bounce: { hips: { y: -8 }, mane: 9, skirt: 10 },
  }),
};
