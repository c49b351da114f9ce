// How the demon moves: slow to start, terrible once he is under way. His claws are his only weapon.
import { between, type KeyPoses, merge_keys } from '../../motions/key_poses.ts';
import { breathe, lunge, recoil, with_stiff_back } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import { below_its_hip } from '../../motions/wide_stance.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, NEAR_FOOT } from './rig.ts';

/** Moves the whole body where the keys move the hips: his armour follows only the body, not the hips or the chest. */
const as_one = (keys: KeyPoses): KeyPoses =>
  Object.fromEntries(
    Object.entries(with_stiff_back(keys)).map(([frame, { hips, ...pose }]) => [
      frame,
      hips === undefined ? pose : { ...pose, body: hips },
    ]),
  );

const back: Motion = {
  poses: between(
    merge_keys(recoil(7, 15, 1.1), {
      4: { near_arm: 16, near_forearm: -14, far_arm: -16, far_forearm: -20 },
      7: { near_arm: 30, near_forearm: -24, far_arm: -34, far_forearm: -36, far_hand: -14 },
      11: { near_arm: 4, near_forearm: 6, far_arm: 4, far_forearm: 8, far_hand: 4 },
    }),
    15,
  ),
};

/** Rears up and roars at the sky; then the knees give way, and he comes down like a wall. */
const die: Motion = {
  poses: between(
    {
      4: { hips: { x: -6, y: 4 }, chest: 12, head: 14, near_arm: -30, far_arm: 24 },
      9: {
        hips: { x: -10, y: -2 },
        chest: -22,
        head: -30,
        near_arm: 26,
        near_forearm: -20,
        far_arm: -44,
        far_forearm: -34,
        near_foot: { x: 0, y: 0, turn: 0 },
        far_foot: { x: 0, y: 0, turn: 0 },
      },
      11: { hips: { x: -4, y: 22 }, chest: -8, head: -14, near_arm: 10, far_arm: -30 },
      14: {
        hips: { x: 2, y: 46 },
        chest: 60,
        head: -18,
        near_arm: -96,
        near_forearm: -20,
        far_arm: -50,
        far_forearm: 0,
        near_foot: { x: -18, y: 18, turn: 70 },
        far_foot: { x: -60, y: 14, turn: 66 },
      },
      15: { hips: { x: 3, y: 43 }, chest: 66 },
      17: {
        hips: { x: 4, y: 45 },
        chest: 72,
        head: -30,
        near_arm: -130,
        near_forearm: -26,
        near_hand: 20,
        far_arm: -74,
        far_forearm: -8,
        far_hand: 10,
        near_foot: { x: -20, y: 24, turn: 96 },
        far_foot: { x: -70, y: 18, turn: 94 },
      },
    },
    17,
    { stays: true },
  ),
};

const STARING = {
  body: { x: 24, y: 17, turn: 25 },
  head: -24,
  near_arm: -34,
  near_hand: 18,
  far_arm: 14,
  far_hand: 16,
  near_foot: { x: 0, y: 0, turn: 0 },
  far_foot: { x: 0, y: 0, turn: 0 },
};
/** Bends far forward with his arms back and stares an enemy down, then straightens up again, satisfied. */
const free2: Motion = {
  poses: between(
    {
      10: { ...STARING, body: { x: 14, y: 8, turn: 10 }, near_arm: 10, far_arm: 16 },
      20: { body: { x: 24, y: 12, turn: 19 }, near_arm: -20, far_arm: 18 },
      28: STARING,
      30: STARING,
      37: { body: { x: 8, y: 4, turn: 4 }, head: 4, near_arm: 6 },
    },
    42,
  ),
};

/** Breathes like a bellows and tries his claws one by one. */
const free1: Motion = {
  poses: between(
    merge_keys(as_one(breathe(50, 3.5)), {
      8: { near_hand: -10, far_hand: 8 },
      13: { head: 10, far_arm: 6, far_forearm: -18, far_hand: -20 },
      18: { far_forearm: -22, far_hand: 14 },
      22: { far_forearm: -22, far_hand: -18 },
      26: { far_forearm: -20, far_hand: 12, near_arm: 4 },
      34: { head: -8, near_forearm: 10, near_hand: 16, far_hand: 0 },
      40: { near_forearm: -6, near_hand: -14 },
    }),
    50,
  ),
};

const HIT = 12;
/** The raised claw comes over his head and tears down; the other one follows from below. */
const attack: Motion = {
  poses: between(
    merge_keys(as_one(lunge({ hit: HIT, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 38 })), {
      6: { near_arm: 14, near_forearm: -16, near_hand: -12, far_arm: 30, far_forearm: 20 },
      9: { near_arm: 34, near_forearm: -30, near_hand: -20, far_arm: 40, far_forearm: 24 },
      10: { near_arm: 82, near_forearm: -40 },
      11: { near_arm: 126, near_forearm: -58, near_hand: -4, far_arm: 40 },
      [HIT]: { near_arm: 160, near_forearm: -86, near_hand: 10, far_arm: 26, far_forearm: 10 },
      [HIT + 1]: { near_arm: 182, near_forearm: -72, near_hand: 24 },
      [HIT + 3]: { near_arm: 190, near_forearm: -56, near_hand: 26, far_arm: -16, far_forearm: -24 },
      [HIT + 8]: { near_arm: 92, near_forearm: -44, near_hand: 6, far_arm: -8 },
      [HIT + 11]: { near_arm: 14, near_forearm: -6, near_hand: 0, far_arm: 4 },
    }),
    HIT + 13,
  ),
  events: { 8: { sound: 'attack/hand_weapon' }, [HIT]: { attacker: 1 } },
};

const SPEED = 12;
const { walk, stopwalk } = walk_motions({
  feet: [below_its_hip(FAR_FOOT, 4), below_its_hip(NEAR_FOOT, -54)],
  speed: SPEED,
  cycle: SPEED,
  reach: [36, -36],
  lift: 18,
  stop: 7,
  roll: [4, 34],
  carriage: {
    body: { x: 6, y: 3, turn: 6 },
    head: -8,
    near_arm: -38,
    near_forearm: -14,
    far_arm: 22,
    far_forearm: 10,
  },
  swing: { near_arm: -16, near_forearm: -6, far_arm: -12, body: { turn: 2 } },
  bounce: { body: { y: -5 }, head: 3, near_hand: 8, far_hand: -8 },
  step_sound: 'step1',
});

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  walk: { ...walk, speeds: walk.poses.map(() => SPEED) },
  stopwalk: { ...stopwalk, speeds: stopwalk.poses.map(() => SPEED) },
};
