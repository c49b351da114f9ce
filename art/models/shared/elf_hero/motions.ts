// How the elven archers move.
import { hero_back, hero_cast, hero_death, hero_rest, hero_walk } from '../../../motions/hero.ts';
import { between, type KeyPoses, merge_keys } from '../../../motions/key_poses.ts';
import { lunge } from '../../../motions/man.ts';
import { hero_feet } from '../../../rigs/hero.ts';
import type { JointPose, Pose } from '../../../rigs/rig.ts';
import type { Motion } from '../../../tools/figure.ts';
import type { ModelFacts } from '../../../tools/model_facts.ts';
import { type ElfRig, with_string } from './rig.ts';

const RELEASE = 16;
const HIT = 25;

/** Makes the motions of an elven archer. `fallen` changes the last pose of the collapse. */
export function elf_motions(elf: ElfRig, facts: ModelFacts, fallen: Pose = {}) {
  const feet = hero_feet(elf.all, 1, -4);
  const [near, far] = [elf.near_arm.hand, elf.far_arm.hand];
  /** Puts the near hand at a point measured from its shoulder. */
  const hand = (x: number, y: number, turn = 0): JointPose => ({
    x: elf.near_arm.shoulder[0] + x - near[0],
    y: elf.near_arm.shoulder[1] + y - near[1],
    turn,
  });
  const bow = (x: number, y: number, turn = 0): JointPose => ({
    x: elf.far_arm.shoulder[0] + x - far[0],
    y: elf.far_arm.shoulder[1] + y - far[1],
    turn,
  });

  const back = hero_back({
    1: { near_hand: { x: -3, y: 4, turn: -8 }, far_hand: { x: -4, y: -4, turn: -8 }, cloak: 3 },
    4: { near_hand: { x: -4, y: 14, turn: -14 }, far_hand: { x: -10, y: -10, turn: -15 }, cloak: 10 },
    7: { near_hand: { x: 2, y: 6, turn: -4 }, far_hand: { x: -3, y: 2, turn: -2 }, cloak: -5 },
  });

  /** Lifts the bow to his people, twice. */
  const cheer = bow(30, -58, -56);
  const free2: Motion = {
    poses: between(
      {
        4: { far_hand: { x: -4, y: 6, turn: 6 }, chest: 3, head: 4, hips: { y: 2 } },
        10: { far_hand: bow(44, -44, -60), chest: -7, head: -8, cloak: 4 },
        17: { far_hand: cheer, chest: -10, head: -15, near_hand: { x: -2, y: 3, turn: 6 }, hips: { y: -1 } },
        24: { far_hand: bow(46, -40, -62), chest: -6, head: -8, cloak: -3 },
        30: { far_hand: cheer, chest: -11, head: -16, near_hand: { x: -2, y: 3, turn: 6 }, cloak: 4 },
        36: { far_hand: cheer, chest: -10, head: -14, hips: { y: -1 } },
        42: { far_hand: { x: -3, y: 5, turn: 5 }, chest: 2, head: 2, cloak: -3, hips: { y: 2 } },
      },
      46,
    ),
  };

  const free1 = hero_rest(46, {
    12: { far_hand: { y: 3, turn: 2 }, near_hand: { y: 2, turn: 4 }, cloak: 3 },
    23: { far_hand: { x: -2, y: -3, turn: -5 }, cloak: -2 },
    35: { far_hand: { y: 3, turn: 3 }, near_hand: { y: 2, turn: 3 }, cloak: 2.5 },
  });

  const aim = {
    far_hand: bow(66, -7, -elf.lean),
    near_hand: hand(24, -9, 20),
    near_forearm: { bend: -1 },
    held_arrow: -14,
    chest: -3,
    head: 3,
    hips: { x: -3, y: 2 },
  };
  const shot: KeyPoses = {
    3: { near_hand: hand(-22, -58, -10), chest: -4, far_hand: { x: -6, y: 8, turn: 4 }, held_arrow: 60 },
    6: { near_hand: hand(22, -38, 0), near_forearm: { bend: 0.2 }, held_arrow: 30 },
    9: {
      near_hand: hand(52, -2, 16),
      near_forearm: { bend: -1 },
      far_hand: bow(52, -2, -elf.lean),
      held_arrow: -14,
    },
    13: aim,
    [RELEASE - 1]: aim,
    [RELEASE]: { ...aim, near_hand: hand(16, -10, 8) },
    [RELEASE + 3]: { ...aim, near_hand: hand(12, -14, 0), cloak: 5 },
    [HIT]: {
      far_hand: { x: -4, y: 4, turn: 2 },
      near_hand: hand(14, -24, 0),
      near_forearm: { bend: -0.6 },
      chest: 0,
    },
    [HIT + 5]: { near_hand: hand(-6, -52, 10), near_forearm: { bend: 0.6 }, chest: -3, cloak: -2 },
  };
  const shoot: Motion = {
    poses: with_string(elf, between(shot, HIT + 11), 9, RELEASE - 1),
    shown: { 5: { 'body/arrow': 1 }, [RELEASE]: { 'body/arrow': 0 } },
    flight: { part: 'all/arrow', start: RELEASE, hit: HIT },
    events: {
      10: { sound: 'attack/bowtetiva', sound_vol: 60 },
      [RELEASE]: { sound: 'attack/arrow' },
      [HIT]: { attacker: 1 },
    },
  };

  const cast = hero_cast({
    gathers: 5,
    release: 19,
    frames: 31,
    sound: 'cast/elf_cast',
    light: 'magia',
    pictures: [45, 44, 43, 42, 41, 40, 39, 38, 38, 37, 37, 36, 36, 35, 34],
    keys: {
      5: { near_hand: hand(-10, -60, 10), chest: -4, head: -4, hips: { y: 3 } },
      14: {
        near_hand: hand(-8, -69, 14),
        chest: -7,
        head: -10,
        far_hand: { x: -8, y: 10, turn: 8 },
        cloak: 6,
      },
      17: {
        near_hand: hand(-10, -69, 14),
        near_forearm: { bend: 1 },
        chest: -9,
        head: -10,
        hips: { x: -4, y: 2 },
      },
      // The light comes down in front of the chest: on a straight path it would cross the eyes.
      18: { near_hand: hand(26, 14, 40), near_forearm: { bend: 0.2 } },
      19: {
        near_hand: hand(56, 4, 60),
        near_forearm: { bend: -1 },
        chest: 8,
        head: -2,
        hips: { x: 5, y: 3 },
        cloak: 12,
      },
      22: {
        near_hand: hand(58, 8, 64),
        near_forearm: { bend: -1 },
        chest: 9,
        hips: { x: 5, y: 3 },
        cloak: -2,
      },
    },
  });

  /**
   * Puts the near hand and the drawn dagger at a point measured from the shoulder. The attack is a single stab, after
   * which the hand returns to the quiver.
   */
  const stab = (x: number, y: number, turn: number) => ({
    near_hand: hand(x, y, turn),
    dagger: {
      x: elf.near_arm.shoulder[0] + x - elf.dagger[0],
      y: elf.near_arm.shoulder[1] + y - elf.dagger[1],
      turn: turn - 186,
    },
  });
  const attack: Motion = {
    poses: between(
      merge_keys(lunge({ hit: 10, front_foot: feet.far, rear_foot: feet.near, reach: 30 }), {
        5: { ...stab(-26, 20, 60), near_forearm: { bend: 1 }, far_hand: { x: -6, y: 6, turn: -10 } },
        7: { ...stab(-24, 22, 66), near_forearm: { bend: 1 } },
        10: { ...stab(66, 6, 90), near_forearm: { bend: 0.3 }, far_hand: bow(30, 40, 10), cloak: 14 },
        12: { ...stab(64, 12, 94), near_forearm: { bend: 0.3 } },
        17: { ...stab(10, 20, 50), near_forearm: { bend: 1 } },
      }),
      23,
    ),
    shown: { 5: { dagger: 1 }, 18: { dagger: 0 } },
    events: { 8: { sound: 'attack/small_weapon' }, 10: { attacker: 1 } },
  };

  const collapse = between(
    {
      3: {
        chest: -6,
        head: -10,
        far_hand: { x: -4, y: -8, turn: -10 },
        near_hand: hand(-20, -30, -10),
        cloak: 5,
      },
      7: {
        chest: 6,
        head: 12,
        far_hand: { x: -14, y: 14, turn: 24 },
        near_hand: hand(-12, 6, 30),
      },
      12: {
        hips: { x: 3, y: 9 },
        chest: 13,
        head: 16,
        far_hand: { x: -30, y: 36, turn: 50 },
        near_hand: hand(22, 26, 60),
        near_forearm: { bend: 1 },
        cloak: -5,
        ...fallen,
      },
    },
    12,
    { stays: true },
  );

  const { walk, stopwalk } = hero_walk({
    feet: [feet.far, feet.near],
    speed: 11,
    reach: [40, -42],
    lift: 16,
    carriage: { hips: { x: 2, y: 6 }, chest: 6, head: -4, far_hand: { x: -8, y: 8, turn: 8 }, cloak: 8 },
    swing: { far_hand: { x: 4, turn: 3 }, near_hand: { x: -3 }, chest: 2 },
    bounce: { hips: { y: -4 }, cloak: 5, far_hand: { y: 3 } },
  });

  const motions: Record<string, Motion> = {
    die: hero_death(facts, collapse),
    back,
    free2,
    free1,
    stopwalk,
    walk,
    shoot,
    cast,
    attack,
  };
  return { motions, last_pose: collapse[collapse.length - 1] };
}
