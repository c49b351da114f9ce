// How the wizard moves: an old man who knows exactly how much strength each gesture takes.
import { between, merge_keys } from '../../motions/key_poses.ts';
import { fall_back, lunge, recoil, with_stiff_back } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Motion } from '../../tools/figure.ts';
import { GATHERING } from './light.ts';
import { FAR_FOOT, NEAR_FOOT } from './rig.ts';

const die: Motion = {
  poses: between(
    merge_keys(
      with_stiff_back(
        fall_back({
          landed: 10,
          frames: 13,
          near_foot: NEAR_FOOT,
          far_foot: FAR_FOOT,
          depth: 70,
          leg_length: 66,
        }),
      ),
      {
        2: { near_arm: 12, near_forearm: 10, staff: { x: -4, y: 2, turn: -4 }, cloak: 4 },
        6: {
          near_arm: 40,
          near_forearm: 30,
          staff: { x: 2, y: -14, turn: 34 },
          cloak: { turn: -16, width: 1 },
        },
        10: {
          near_arm: -24,
          near_forearm: -50,
          staff: { x: -6, y: -18, turn: 90 },
          cloak: { turn: -26, width: 0.7 },
        },
        13: {
          near_arm: -6,
          near_forearm: -60,
          staff: { x: -22, y: 6, turn: 168 },
          cloak: { turn: -24, width: 0.62 },
        },
      },
    ),
    13,
    { stays: true },
  ),
};

const back: Motion = {
  poses: between(
    merge_keys(with_stiff_back(recoil(5, 10)), {
      3: { near_arm: 10, near_forearm: 8, staff: { x: -3, turn: -6 }, cloak: 5 },
      5: { near_arm: 20, near_forearm: 16, staff: { x: -5, y: 3, turn: -12 }, cloak: 10 },
      8: { near_arm: 4, near_forearm: -4, staff: { x: -1, turn: 2 }, cloak: -3 },
    }),
    10,
  ),
};

/** Tips the staff towards the enemy and measures him between staff and hand. */
const free2: Motion = {
  poses: between(
    {
      12: { near_arm: -26, near_forearm: 20, staff: { x: -6, y: -10, turn: 26 } },
      20: { near_arm: -70, near_forearm: 34, staff: { x: 2, y: -24, turn: 66 }, cape: -6 },
      28: { near_arm: -99, near_forearm: 44, staff: { x: 4, y: -28, turn: 73 }, cape: -8 },
      34: { near_arm: -40, near_forearm: 10, staff: { x: -2, y: -12, turn: 20 }, cape: 0 },
      40: { near_arm: 8, near_forearm: -8, staff: { x: 0, y: 2, turn: -5 } },
    },
    46,
  ),
};

/** Leans forward and reads something in the star. */
const free1: Motion = {
  poses: between(
    {
      8: { hips: { x: 2, y: 1, turn: 3 }, head: 4, staff: { x: -10, y: -6, turn: -10 }, cloak: 2 },
      18: {
        hips: { x: 5, y: 2, turn: 8 },
        head: 10,
        staff: { x: -14, y: 2, turn: -22 },
        near_forearm: -26,
        near_arm: -10,
        cloak: 6,
      },
      24: { head: 4, near_forearm: -34, staff: { x: -14, y: 1, turn: -20 } },
      29: { head: 11, near_forearm: -22 },
    },
    38,
  ),
};

/** Shows the pictures of the gathering light one after the other, from frame `first` on. */
const gather = (first: number) =>
  Object.fromEntries(Array.from({ length: GATHERING }, (_, step) => [first + step, { Flare: 30 + step }]));

const RELEASE = 16;
const HIT = RELEASE + 8;
/** His trunk keeps still: the comet is attached to it and would fly askew. */
const shoot: Motion = {
  poses: between(
    {
      5: { staff: { x: -4, y: -6, turn: -6 }, near_arm: -8, near_forearm: -14, head: 4, cloak: 3 },
      12: { staff: { x: -6, y: -10, turn: -9 }, near_arm: 6, near_forearm: -30, head: 6, cloak: 4 },
      [RELEASE - 1]: { staff: { x: -4, y: -10, turn: -6 }, near_arm: 6, near_forearm: -24 },
      [RELEASE]: { staff: { x: 8, y: -12, turn: 20 }, near_arm: 14, near_forearm: 12, head: -4, cloak: -4 },
      [RELEASE + 1]: {
        staff: { x: 12, y: -8, turn: 32 },
        near_arm: 20,
        near_forearm: 16,
        head: -8,
        cloak: -8,
      },
      [RELEASE + 5]: { staff: { x: 10, y: -6, turn: 28 }, near_arm: 16, cloak: 3 },
      [HIT + 2]: { staff: { x: 4, y: -4, turn: 12 }, near_forearm: 4, head: 0 },
    },
    HIT + 10,
  ),
  pictures: { ...gather(RELEASE - GATHERING + 1), [RELEASE + 2]: { Flare: 0 } },
  opacity: { [RELEASE + 1]: { Flare: 55 }, [RELEASE + 2]: { Flare: 100 } },
  flight: { part: 'arrow', start: RELEASE, hit: HIT, from: [108, -176] },
  events: { [RELEASE - 3]: { sound: 'attack/mage_shoot' }, [HIT]: { attacker: 1 } },
};

const SPELL = 18;
/** Both arms go up; the light gathers in the star and is let loose. */
const cast: Motion = {
  poses: between(
    {
      6: {
        hips: { x: -3, y: 3, turn: -3 },
        near_arm: -20,
        near_forearm: -20,
        staff: { x: -6, y: 6, turn: -4 },
        head: 8,
      },
      14: {
        hips: { x: -2, y: 0, turn: -5 },
        near_arm: 34,
        near_forearm: 22,
        staff: { x: -8, y: -28, turn: -8 },
        head: -10,
        cloak: 6,
      },
      [SPELL]: {
        hips: { x: 4, y: 3, turn: 5 },
        near_arm: 44,
        near_forearm: 26,
        staff: { x: -2, y: -30, turn: 6 },
        head: -14,
        cloak: -6,
      },
      24: { hips: { x: 4, y: 3, turn: 5 }, near_arm: 40, staff: { x: -2, y: -28, turn: 7 }, cloak: 2 },
    },
    SPELL + 13,
  ),
  pictures: { ...gather(SPELL - GATHERING + 2), [SPELL + 6]: { Flare: 0 } },
  opacity: {
    [SPELL + 3]: { Flare: 70 },
    [SPELL + 4]: { Flare: 45 },
    [SPELL + 5]: { Flare: 20 },
    [SPELL + 6]: { Flare: 100 },
  },
  events: { 8: { sound: 'cast/mage_cast' }, [SPELL]: { attacker: 1, waiting_start: 1 } },
};

/** Swings the staff back over his shoulder and brings it down on the enemy's head. */
const attack: Motion = {
  poses: between(
    merge_keys(with_stiff_back(lunge({ hit: 11, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 28 })), {
      4: { staff: { x: -14, y: -12, turn: -30 }, near_arm: 10, cloak: -3 },
      8: { staff: { x: -22, y: -30, turn: -56 }, near_arm: 20, near_forearm: 10 },
      10: { staff: { x: 0, y: -26, turn: 10 }, near_arm: 0, cloak: 8 },
      11: { staff: { x: 10, y: 2, turn: 56 }, near_arm: -24, near_forearm: -10 },
      12: { staff: { x: 10, y: 8, turn: 66 }, cloak: 14 },
      14: { staff: { x: 10, y: 9, turn: 68 }, near_arm: -30, cloak: 4 },
      18: { staff: { x: 4, y: 2, turn: 24 }, near_arm: -6, near_forearm: 0 },
    }),
    23,
  ),
  events: { 8: { sound: 'attack/hand_weapon' }, 11: { attacker: 1 } },
};

const gait = walk_motions({
  feet: [FAR_FOOT, NEAR_FOOT],
  speed: 10,
  cycle: 12,
  reach: [32, -30],
  lift: 10,
  roll: [8, 26],
  carriage: {
    hips: { x: 2, y: 3, turn: 6 },
    head: -4,
    near_arm: -30,
    near_forearm: -24,
    staff: { y: -6, turn: 6 },
    cloak: 8,
  },
  swing: { near_arm: 8, staff: { x: 3, turn: 4 } },
  bounce: { hips: { y: -2.5 }, cloak: 3 },
});
/** Ticks per cell in the first frames of a walk, while he is getting up to speed. */
const RUN_UP = [24, 22, 20, 18, 16, 14, 12, 11];

export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  ...gait,
  walk: { ...gait.walk, speeds: gait.walk.poses.map((_, index) => RUN_UP[index] ?? 10) },
  shoot,
  cast,
  attack,
};
