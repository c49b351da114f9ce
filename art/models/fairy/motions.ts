// How the fairy moves: always a little up and down, with everything about her following a moment late.
import { flying_motions } from '../../motions/fly.ts';
import { between, type KeyPoses, merge_keys } from '../../motions/key_poses.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { SPELL_RELEASE } from './glow.ts';
import { sweep } from './splash.ts';

/**
 * Where her body is in each frame as she falls over backwards out of the air. It is lowest when she hits the ground.
 */
const FALLING = [
  [15.1, -227.7, -10.8],
  [7.9, -216.2, -25.8],
  [-1.6, -200.9, -45.9],
  [-13.9, -181.1, -72],
  [-29.7, -156, -105],
  [-33.7, -131, -109],
  [-40.1, -91, -115.3],
  [-49.7, -31, -125],
  [-49.7, -29, -119],
  [-49.7, -25.8, -109.3],
  [-49.7, -21, -95],
] as const;
/** Where her body is in each frame as a blow throws her back and she returns. */
const THROWN = [
  [20.3, -236, 0],
  [14.1, -236, -2],
  [5.5, -236, -4.8],
  [-5.9, -236, -8.7],
  [-20.8, -236, -13.5],
  [-39.7, -236, -20],
  [0.3, -236, -7],
  [15.3, -236, -2],
  [20.3, -236, 0],
] as const;

/** Poses with the limbs from key poses and the body from `way`, frame by frame, in the units of the skeleton. */
const carried = (
  way: readonly (readonly [x: number, y: number, turn: number])[],
  keys: KeyPoses,
  stays = false,
) =>
  between(keys, way.length, { stays }).map((pose, index): Pose => {
    const [x, y, turn] = way[index];
    return { ...pose, body: { x: (x - 20.3) * 0.4, y: (y + 236) * 0.4, turn } };
  });

const die: Motion = {
  poses: carried(
    FALLING,
    {
      5: { head: 20, near_arm: -50, near_forearm: -20, far_shin: -50, near_leg: -34, far_leg: -46 },
      8: { head: -12, near_arm: -10, near_forearm: 14, near_leg: 12, far_leg: -24 },
      11: {
        head: -30,
        near_arm: -30,
        near_forearm: 20,
        far_arm: -160,
        near_leg: -4,
        near_shin: 6,
        far_leg: 26,
        far_shin: -50,
      },
    },
    true,
  ),
};

const STILL = { near_arm: 0, near_forearm: 0, far_arm: 0, far_forearm: 0, near_leg: 0, far_leg: 0 };
const back: Motion = {
  poses: carried(THROWN, {
    1: { head: -10, ...STILL },
    6: {
      head: -40,
      near_arm: -50,
      near_forearm: -16,
      far_arm: -60,
      far_forearm: -20,
      near_leg: -26,
      far_leg: -34,
    },
    7: { head: -14, near_arm: -20, far_arm: -24, near_leg: -8, far_leg: -12 },
    9: { head: 0, ...STILL },
  }),
};

const RAISED = {
  near_arm: -187,
  near_forearm: 92,
  far_arm: -133,
  far_forearm: 66,
  far_hand: 10,
  body: -7.8,
  head: 10,
  hair: 29,
  near_leg: -6,
  near_shin: 22,
  far_leg: 12,
  far_shin: 26,
};
const HALF_RAISED = { near_arm: -96, far_arm: -70, near_forearm: 50, far_forearm: 66, far_hand: 10 };
/** Stretches both arms over her head, and lets herself sink again. */
const free2: Motion = {
  poses: between(
    {
      12: { ...HALF_RAISED, body: -3, head: -11, hair: 14, near_shin: 22, near_leg: -10 },
      24: RAISED,
      25: RAISED,
      38: { ...HALF_RAISED, body: -3, head: -4, hair: 8, near_shin: 12 },
    },
    49,
  ),
};

/** Treads the air, looks about her, and shakes back her hair. */
const free1: Motion = {
  poses: between(
    {
      9: {
        body: { y: -6, turn: -2 },
        near_leg: 12,
        far_leg: -10,
        near_arm: 10,
        far_arm: -8,
        skirt: 4,
        hair: -6,
      },
      18: {
        body: { y: 3, turn: 2 },
        near_leg: -9,
        far_leg: 9,
        near_shin: -14,
        near_arm: -6,
        far_arm: 8,
        skirt: -4,
        head: 8,
        hair: 8,
      },
      27: {
        body: { y: -7, turn: -3 },
        near_leg: 10,
        far_leg: -10,
        far_shin: 16,
        near_arm: 12,
        far_arm: -10,
        skirt: 4,
        head: -10,
        hair: -10,
      },
      36: {
        body: { y: 2, turn: 1 },
        near_leg: -6,
        far_leg: 6,
        near_arm: -4,
        far_arm: 4,
        skirt: -3,
        head: -2,
        hair: 9,
      },
    },
    44,
  ),
};

const HIT = 14;
/** Draws both hands back over her shoulder and flings them forward. The dew flies where they point. */
const attack_poses = between(
  merge_keys({
    6: {
      body: { x: -9, y: -5, turn: -13 },
      head: 8,
      hair: -10,
      near_arm: -98,
      near_forearm: -46,
      far_arm: -82,
      far_forearm: -40,
      near_leg: -16,
      far_leg: -26,
      near_shin: 18,
    },
    8: { near_arm: -106, far_arm: -90 },
    10: {
      body: { x: 14, y: -1, turn: 12 },
      near_arm: -14,
      near_forearm: -6,
      far_arm: 4,
      far_forearm: 6,
      skirt: 6,
    },
    13: {
      body: { x: 22, y: 3, turn: 18 },
      head: -12,
      hair: 22,
      near_arm: 22,
      near_forearm: 12,
      far_arm: 34,
      far_forearm: 20,
      near_leg: 24,
      far_leg: 16,
      near_shin: -6,
      skirt: 12,
    },
    17: { body: { x: 18, y: 2, turn: 12 }, head: -8, hair: 8, near_arm: 30, far_arm: 38, skirt: 2 },
  }),
  30,
);

/** Gathers light between her hands and lets it go over the field. */
export const cast = (first: number, pictures: number): Motion => ({
  poses: between(
    {
      8: {
        body: { x: -3, y: -5, turn: -5 },
        head: 8,
        near_arm: -20,
        near_forearm: -10,
        far_arm: 14,
        far_forearm: -14,
        near_leg: 8,
        spell: { x: 24, y: -34 },
      },
      14: {
        body: { x: -8, y: -9, turn: -12 },
        head: 4,
        hair: 10,
        near_arm: -16,
        near_forearm: -28,
        far_arm: 16,
        far_forearm: -30,
        near_leg: -6,
        far_leg: -14,
        spell: { x: 14, y: -40 },
      },
      [SPELL_RELEASE]: {
        body: { x: 8, y: -3, turn: 9 },
        head: -4,
        hair: -8,
        near_arm: -18,
        near_forearm: 4,
        far_arm: -4,
        far_forearm: 10,
        skirt: 8,
        spell: { x: 56, y: -30 },
      },
      22: {
        body: { x: 7, y: -4, turn: 6 },
        near_arm: -14,
        far_arm: -2,
        skirt: -2,
        spell: { x: 118, y: -24 },
      },
      [pictures]: { spell: { x: 170, y: -20 } },
    },
    pictures + 2,
  ),
  pictures: Object.fromEntries(
    Array.from({ length: pictures + 1 }, (_, step) => [
      step + 1,
      { magia: step < pictures ? first + step : 0 },
    ]),
  ),
  events: { 2: { sound: 'cast/sprite_cast' }, [SPELL_RELEASE]: { attacker: 1, waiting_start: 1 } },
});

const IN_FLIGHT = { head: -14, near_leg: 18, far_leg: 34, near_shin: 8, far_shin: 24, hair: 4 };
const flight = flying_motions({
  speed: 5,
  cycle: 10,
  start: 1,
  beat: {
    0: { ...IN_FLIGHT, body: { x: 3, y: -8, turn: 24 }, near_arm: -24, far_arm: -14, skirt: 8 },
    5: {
      ...IN_FLIGHT,
      body: { x: 3, y: -14, turn: 28 },
      near_leg: 26,
      far_leg: 26,
      hair: -8,
      near_arm: -34,
      far_arm: -22,
      skirt: 14,
    },
    10: { ...IN_FLIGHT, body: { x: 3, y: -8, turn: 24 }, near_arm: -24, far_arm: -14, skirt: 8 },
  },
  sound: 'run/fairy_fly',
  sound_volume: 60,
});

/** `first` is the number of the first splash picture. */
export const fairy_motions = (first: number): Record<string, Motion> => ({
  die,
  back,
  free2,
  free1,
  ...flight,
  attack: {
    poses: attack_poses,
    pictures: sweep(first, 6),
    events: { 6: { sound: 'attack/sprite_attack' }, [HIT]: { attacker: 1 } },
  },
});
