// How the skeleton crossbowman moves: slow, broad and sure of himself.
import { fall_apart, type Piece } from '../../motions/fall_apart.ts';
import { between } from '../../motions/key_poses.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { FAR_FOOT, NEAR_FOOT, rig } from './rig.ts';

/** Both feet stay where they are, whatever the body does. */
const STANDING: Pose = { near_foot: { x: 0, y: 0, turn: 0 }, far_foot: { x: 0, y: 0, turn: 0 } };

/**
 * The hips turn and slide away to their furthest at frame 3, with turn -16 and x -10.3, then ease
 * back to turn -1.3 by frame 7 of 8. Both legs hang on the hips in the rig, so each key turns them
 * the other way by nearly as much: at frame 3 the near leg's 14.1 leaves it only about -1.9 from
 * upright. Change the hips' turn without the legs' and the legs swing out with the body. The head
 * lags behind and wobbles from -20 over -6, 4 and -3 to 2, which makes the blow ring on after the
 * trunk has calmed.
 */
const back: Motion = {
  poses: between(
    {
      1: {
        hips: { turn: -3, x: -2.1, y: 0.4 },
        head: -5,
        near_arm: 5,
        far_arm: -2,
        near_leg: 2.6,
        far_leg: 2.4,
      },
      2: {
        hips: { turn: -8.3, x: -5.3, y: 1 },
        head: -13,
        near_arm: 14,
        far_arm: -5,
        near_leg: 7.3,
        far_leg: 6.7,
      },
      3: {
        hips: { turn: -16, x: -10.3, y: 1.8 },
        head: -20,
        near_arm: 23.1,
        far_arm: -8,
        near_leg: 14.1,
        far_leg: 12.9,
      },
      4: { hips: { turn: -10.1, x: -6.5, y: 1.2 }, head: -6, near_arm: 11, near_leg: 8.9, far_leg: 8.1 },
      5: { hips: { turn: -6, x: -3.9, y: 0.7 }, head: 4, near_arm: 3, near_leg: 5.3, far_leg: 4.8 },
      6: { hips: { turn: -3.3, x: -2.1, y: 0.4 }, head: -3, near_arm: -3, near_leg: 2.9, far_leg: 2.7 },
      7: { hips: { turn: -1.3, x: -0.8, y: 0.2 }, head: 2, near_arm: 1, near_leg: 1.1, far_leg: 1 },
    },
    8,
  ),
};

/** Lifts the far arm over his head and lets it sink again. */
const free2: Motion = {
  poses: between(
    {
      1: { far_arm: -8.7 },
      6: { near_arm: 5 },
      // The shoulder comes forward, or the raised arm would stand behind the helmet.
      12: {
        near_forearm: 58.9,
        far_arm: { x: 5, y: 5, turn: -103 },
        far_grip: -70,
        head: { turn: 0, y: 0 },
        far_forearm: 0,
      },
      18: { near_arm: -2 },
      24: {
        near_forearm: 52,
        far_arm: { x: 8, y: 7, turn: -127.9 },
        far_forearm: 36.1,
        far_grip: -70,
        head: { turn: -10, y: -2.2 },
      },
      41: { near_arm: 0 },
    },
    44,
  ),
};

/** Looks twice along the stock. */
const free1: Motion = {
  poses: between(
    {
      16: { head: 35, near_arm: -13.8, near_forearm: 12, crossbow: -6, far_forearm: 0 },
      22: { head: 35, near_arm: -10, near_forearm: 14, far_arm: -41.9, far_forearm: 25.1 },
      32: { head: 14, near_arm: -6, near_forearm: 14, far_arm: -41.9, far_forearm: 25.1 },
      42: { head: 35, near_arm: -13.8, near_forearm: 12, crossbow: -6, far_arm: -19, far_forearm: 0 },
      59: { crossbow: 0 },
    },
    62,
  ),
};

/** Where everything lies in the end. */
const PIECES: Omit<Piece, 'land'>[] = [
  { joint: 'trunk', point: [-50.15, -156.45], to: [-73.7, 16.9], turn: -71, settle: { turn: -6 } },
  { joint: 'collar', to: [-42, -6], turn: -84 },
  { joint: 'head', to: [-74, -2], turn: -86, settle: { x: 15, y: 12.1, turn: 61 } },
  { joint: 'sword', to: [-30, 12], turn: 252.2 },
  { joint: 'near_thigh', point: [-21, -65], to: [18, 6], turn: -134.9 },
  { joint: 'near_shin', point: [-31, -28], to: [46, -2], turn: -123.3 },
  { joint: 'far_thigh', point: [1, -68], to: [-14, -14], turn: -50.1, settle: { y: 3, turn: -19.1 } },
  { joint: 'far_shin', point: [7, -34], to: [34, -12], turn: -101.3, settle: { x: 6 } },
  { joint: 'near_upper_bone', point: [-17, -110], to: [-52, 14], turn: 62, settle: { x: -7, turn: -27 } },
  { joint: 'near_lower_bone', point: [-2, -95], to: [-8, 15], turn: 70, settle: { turn: -64.9 } },
  { joint: 'crossbow', to: [-2, -24], turn: 28, settle: { x: 40, y: 28, turn: -46 } },
  { joint: 'far_upper_bone', point: [16, -115], to: [-40, -14], turn: 40, settle: { turn: 27.1 } },
  { joint: 'far_forearm', point: [38, -97], to: [58, -8], turn: -20, settle: { turn: 34.1 } },
];
/** All bones fall out of the coat; the skull and the crossbow come to rest last. */
const die: Motion = {
  poses: fall_apart(
    rig,
    PIECES.map((piece) => ({ speed: 0.42, bounce: 0, land: 12, ...piece })),
    16,
  ),
};

/** Frame of the shot. The bolt hits eight frames later, and ten more bring him back to his stance. */
const RELEASE = 21;
/**
 * With RELEASE at 21 this is frame 29. The flight's end, the hit event, the last aiming key and
 * the length of the motion hang on it, so he stands again at 38 and the motion counts 39 frames.
 * The gap has to stay larger than four: the recoil has a key at RELEASE + 4, and with a gap of
 * exactly four both keys would be 25 and the later entry would replace the earlier one. RELEASE
 * itself can't move down freely either, because the keys up to frame 18 are plain numbers and
 * RELEASE - 1 has to come after them.
 */
const HIT = RELEASE + 8;
/** Pictures of the crossbow, from the first in which its string is a little drawn. */
const SPANNING = [33, 34, 35, 36, 37];
/**
 * The place in the list decides the frame: shoot adds 13 to the index, so picture 38 belongs to
 * frame 13 and picture 41 to frame 16. SPANNING works in the same way from frame 5, which puts 33
 * to 37 on frames 5 to 9. The lists are spread into one object in the order of time, and a later
 * entry wins. A SPANNING list with more than eight pictures would run into frame 13 and lose its
 * tail to this one, and a LOADING list with more than eight would lose its ninth to the shot at
 * RELEASE.
 */
const LOADING = [38, 39, 40, 41];

/** Sets the crossbow on the ground to span it, lays on a bolt, aims and shoots. */
const shoot: Motion = {
  poses: between(
    {
      1: STANDING,
      4: {
        hips: { x: 3, y: 5, turn: 8 },
        head: 8,
        near_hand: { x: -4, y: 12, turn: 40 },
        far_hand: { x: -4, y: -5, turn: 0 },
      },
      9: {
        hips: { x: -3, y: 3, turn: -4 },
        near_hand: { x: -4, y: 8, turn: 34 },
        far_hand: { x: -28, y: -14, turn: 0 },
      },
      12: {
        hips: { x: 0, y: 2, turn: 2 },
        head: 10,
        near_hand: { x: 0, y: 2, turn: 8 },
        far_hand: { x: -34, y: -6, turn: 0 },
      },
      15: { far_hand: { x: -8, y: -8, turn: 0 } },
      18: {
        hips: { x: -4, y: 2, turn: 0 },
        head: 6,
        near_hand: { x: 5, y: -29, turn: -15.2 },
        far_hand: { x: 0, y: 0, turn: 0 },
      },
      [RELEASE - 1]: { hips: { x: -4, y: 2, turn: 0 }, near_hand: { x: 5, y: -29, turn: -15.2 } },
      [RELEASE + 1]: { hips: { x: -9, y: 3, turn: -5 }, head: -4, near_hand: { x: -2, y: -34, turn: -24 } },
      [RELEASE + 4]: { hips: { x: -5, y: 2, turn: -1 }, head: 4, near_hand: { x: 4, y: -28, turn: -15 } },
      [HIT]: { near_hand: { x: 4, y: -26, turn: -12 } },
      [HIT + 9]: STANDING,
    },
    HIT + 10,
  ),
  pictures: {
    ...Object.fromEntries(
      SPANNING.map((picture, index) => [5 + index, { 'rhand/downhand/weapon': picture }]),
    ),
    ...Object.fromEntries(
      LOADING.map((picture, index) => [13 + index, { 'rhand/downhand/weapon': picture }]),
    ),
    [RELEASE]: { 'rhand/downhand/weapon': 42 },
    [RELEASE + 1]: { 'rhand/downhand/weapon': 43 },
    [RELEASE + 2]: { 'rhand/downhand/weapon': 0 },
  },
  flight: { part: 'arrow', start: RELEASE, hit: HIT, upright: true, from: [70, -136] },
  events: { [RELEASE]: { sound: 'attack/crossbow' }, [HIT]: { attacker: 1 } },
};

/** Pulls the crossbow aside and stabs with the knife in the other hand. */
const attack: Motion = {
  poses: between(
    {
      1: STANDING,
      5: {
        hips: { x: -5, y: 2, turn: -6 },
        near_arm: 30,
        near_forearm: 30,
        far_arm: 30,
        far_forearm: -70,
        far_grip: 34,
      },
      8: {
        hips: { x: -8, y: 3, turn: -9 },
        head: 6,
        near_arm: 40,
        far_arm: 40,
        far_forearm: -90,
        far_foot: { x: 0, y: 0, turn: 0 },
      },
      10: { far_foot: { x: 14, y: -6, turn: -6 } },
      12: {
        hips: { x: 15, y: 7, turn: 13 },
        head: -6,
        near_arm: 46,
        near_forearm: 20,
        far_arm: -52,
        far_forearm: 0,
        far_grip: 36,
        far_foot: { x: 25, y: 0, turn: 0 },
        near_foot: { x: 0, y: 0, turn: 0 },
      },
      15: { hips: { x: 17, y: 8, turn: 14 }, far_arm: -50, far_foot: { x: 25, y: 0, turn: 0 } },
      18: { far_foot: { x: 10, y: -5, turn: -4 } },
      20: { far_arm: 20, far_forearm: -50, far_grip: 20, far_foot: { x: 0, y: 0, turn: 0 } },
    },
    24,
  ),
  shown: { 4: { knife: 1 }, 20: { knife: 0 } },
  events: { 8: { sound: 'attack/small_weapon', sound_vol: 60 }, 12: { attacker: 1 } },
};

/**
 * Most of these motions are sparse key poses that between fills up to the given number of frames;
 * die is worked out from the resting places in PIECES instead, where a value in a piece overrides
 * the common speed, bounce or land. Arms are posed in two ways: shoot places the hands, while
 * attack, free1 and free2 turn the arm joints themselves. The names of joints have to match the
 * rig. The walk is spread in last, so an entry of its own with the same name as one above would
 * replace it. The far foot comes first in its list of feet.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  shoot,
  attack,
  ...walk_motions({
    feet: [FAR_FOOT, NEAR_FOOT],
    speed: 15,
    cycle: 14,
    reach: [33, -44],
    lift: 13,
    carriage: { hips: { x: 2, y: 6, turn: 8 }, head: -5, near_arm: -6, far_arm: 4 },
    swing: { hips: { turn: 2 }, near_arm: 5, far_arm: 4 },
    bounce: { hips: { y: -3 }, head: 2 },
    step_volume: 50,
  }),
};
