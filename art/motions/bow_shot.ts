// A shot with a bow. The near hand rests on the string and moves with it: `near_hand` is on `nock`, `nock` on `bow`,
// and `bow` on `far_hand`. From there the hand reaches over the shoulder for an arrow, lays it on the string, draws and
// lets go.
import type { Pose } from '../rigs/rig.ts';
import type { Motion } from '../tools/figure.ts';
import type { Point } from '../tools/shapes.ts';
import { between, type KeyPoses, merge_keys } from './key_poses.ts';

export interface BowShot {
  /** From the string to the arrows on the back, in pixels. */
  quiver: { x: number; y: number };
  /** Pose of the bow hand when the bow is up. */
  raised: { x: number; y: number; turn: number };
  /** How far the string is drawn back, and by how many degrees the halves of the bow bend then. */
  pull: number;
  bend: number;
  /** The part that shows the arrow in the hand, and the part that flies. */
  held: string;
  flying: string;
  upright?: true;
  /** Where the flying arrow starts, in pixels of the figure. Without it, the arrow starts from its place at rest. */
  leaves?: Point;
  /** Key poses to add to the shared ones. */
  also?: KeyPoses;
}

/**
 * Frame of the release. The arrow hits `FLIGHT` frames later, and ten more frames bring the figure back to its stance.
 */
const RELEASE = 18;
const FLIGHT = 9;
const HIT = RELEASE + FLIGHT;
const LENGTH = HIT + 10;

export function bow_shot(shot: BowShot): Motion {
  const { quiver, raised, pull, bend, held, flying, upright, leaves, also = {} } = shot;
  const relaxed = { x: 0, y: 0 };
  const drawn: Pose = {
    hips: { x: -3, y: 2 },
    chest: -3,
    head: 3,
    far_hand: raised,
    nock: { x: -pull, y: 0 },
    upper_bow: -bend,
    lower_bow: bend,
    near_hand: { ...relaxed, turn: 4 },
    near_forearm: { bend: -1 },
    held_arrow: 0,
  };
  const keys: KeyPoses = {
    4: {
      chest: -5,
      far_hand: { x: 0, y: 5, turn: 6 },
      near_hand: { ...quiver, turn: -30 },
      near_forearm: { bend: -1 },
      held_arrow: 130,
    },
    6: {
      near_hand: { x: quiver.x, y: quiver.y - 18, turn: -40 },
      near_forearm: { bend: -1 },
      held_arrow: 130,
    },
    8: { near_hand: { x: quiver.x / 2, y: quiver.y - 14, turn: -10 }, held_arrow: 50 },
    10: {
      chest: 1,
      far_hand: { x: 2, y: -2, turn: 2 },
      near_hand: { ...relaxed, turn: 0 },
      near_forearm: { bend: 0.6 },
    },
    11: { nock: relaxed, upper_bow: 0, lower_bow: 0, held_arrow: 0 },
    15: drawn,
    [RELEASE - 1]: drawn,
    // The string snaps forward and trembles; the hand stays at the jaw and drifts back.
    [RELEASE]: {
      ...drawn,
      nock: { x: 3, y: 0 },
      upper_bow: 2,
      lower_bow: -2,
      near_hand: { x: -pull - 5, y: -1, turn: -8 },
    },
    [RELEASE + 1]: { nock: { x: -2, y: 0 }, upper_bow: 0, lower_bow: 0 },
    [RELEASE + 2]: { nock: relaxed, near_hand: { x: -pull - 4, y: -3, turn: -16 } },
    [RELEASE + 7]: {
      chest: -2,
      far_hand: { x: raised.x * 0.8, y: raised.y * 0.75, turn: raised.turn / 2 },
      near_hand: { x: -pull + 5, y: 4, turn: -10 },
      near_forearm: { bend: -1 },
    },
    [RELEASE + 14]: { near_hand: { x: -8, y: 6, turn: 0 }, near_forearm: { bend: 0.9 } },
  };
  return {
    poses: between(merge_keys(keys, also), LENGTH),
    shown: { 6: { [held]: 1 }, [RELEASE]: { [held]: 0 } },
    flight: { part: flying, start: RELEASE, hit: HIT, upright, from: leaves },
    events: {
      11: { sound: 'attack/bowtetiva', sound_vol: 60 },
      [RELEASE]: { sound: 'attack/arrow' },
      [HIT]: { attacker: 1 },
    },
  };
}

export interface DrawnBowShot {
  /** From the drawing hand to the string when it is straight. */
  forward: Point;
  /** From the drawing hand to the next arrow. */
  quiver: Point;
  held: string;
  flying: string;
  upright?: true;
  leaves?: Point;
  also?: KeyPoses;
}

const LOOSED = 7;
const LOOSED_HIT = LOOSED + FLIGHT;

/**
 * Makes the shot of a figure that stands with its bow drawn. It lets go at once, then takes the next arrow and draws
 * again.
 */
export function drawn_bow_shot(shot: DrawnBowShot): Motion {
  const { forward, quiver, held, flying, upright, leaves, also = {} } = shot;
  const string = (share: number) => ({ x: forward[0] * share, y: forward[1] * share });
  /**
   * Returns a pose of the hand, measured from where it draws. The hand is attached to the string, which has gone
   * forward, so the pose makes up for that.
   */
  const hand = (x: number, y: number, turn: number) => ({ x: x - forward[0], y: y - forward[1], turn });
  const keys: KeyPoses = {
    4: { hips: { x: -3, y: 1 }, head: 2, far_hand: { x: 1, y: -2, turn: 0 }, nock: string(-0.05) },
    [LOOSED - 1]: {
      hips: { x: -3, y: 1 },
      head: 2,
      far_hand: { x: 1, y: -2, turn: 0 },
      nock: string(-0.05),
      near_hand: { x: 0, y: 0, turn: 0 },
    },
    [LOOSED]: { nock: string(1.05), near_hand: hand(-6, -1, -8), far_hand: { x: 2, y: -1, turn: 3 } },
    [LOOSED + 1]: { nock: string(0.97) },
    [LOOSED + 2]: { nock: string(1), near_hand: hand(-8, -3, -14) },
    [LOOSED + 4]: { near_forearm: { bend: 1 } },
    // The hand goes round in front of the shoulder, so that the elbow can sink from behind the head to the back.
    [LOOSED + 6]: { hips: { x: 0, y: 1 }, near_hand: hand(14, 12, -6), near_forearm: { bend: 0.5 }, head: 0 },
    [LOOSED_HIT]: {
      far_hand: { x: -4, y: 8, turn: 8 },
      near_hand: hand(20, 32, 10),
      near_forearm: { bend: 0 },
    },
    [LOOSED_HIT + 2]: { near_hand: hand(...quiver, 30), near_forearm: { bend: -1 } },
    [LOOSED_HIT + 4]: {
      near_hand: hand(quiver[0] * 0.3, quiver[1] * 0.85, 20),
      near_forearm: { bend: -1 },
      held_arrow: 40,
    },
    [LOOSED_HIT + 6]: { near_hand: hand(30, 20, 10), near_forearm: { bend: 0 }, held_arrow: 10 },
    [LOOSED_HIT + 8]: {
      nock: string(1),
      near_hand: { x: 0, y: 0, turn: 0 },
      near_forearm: { bend: 0 },
      far_hand: { x: -4, y: 6, turn: 6 },
      held_arrow: 0,
    },
    [LOOSED_HIT + 11]: { near_forearm: { bend: 1 } },
  };
  return {
    poses: between(merge_keys(keys, also), LOOSED_HIT + 16),
    shown: { [LOOSED]: { [held]: 0 }, [LOOSED_HIT + 3]: { [held]: 1 } },
    flight: { part: flying, start: LOOSED, hit: LOOSED_HIT, upright, from: leaves },
    events: {
      2: { sound: 'attack/bowtetiva', sound_vol: 60 },
      [LOOSED]: { sound: 'attack/arrow' },
      [LOOSED_HIT]: { attacker: 1 },
    },
  };
}
