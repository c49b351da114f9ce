// The joints of the killer. Both hands hold the crossbow, so it leads and the arms follow.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { combine, type Matrix, move_point, type Point, place } from '../../tools/shapes.ts';
import { BOW } from './crossbow.ts';

/** Moves him to where he stands: he is painted 10 pixels further left. */
export const MOVED: Matrix = place(10, 0);
/**
 * Turns a point as painted into a point of the finished figure: 24,-130 becomes 34,-130. Joints
 * read off the drawings need this; the hips are given in finished coordinates already.
 */
const at = (x: number, y: number): Point => move_point(MOVED, [x, y]);
/**
 * Takes a point in the crossbow's own space, so the string and the groove follow when BOW changes.
 * The trigger, 0,0, lands on 60,-107.
 */
const on_bow = (x: number, y: number): Point => move_point(combine(MOVED, BOW), [x, y]);

/** The rear end of the bolt in its groove. */
export const GROOVE = on_bow(14, -7);

/**
 * The near hand carries the string and the far hand, so moving it moves the whole crossbow, and
 * the limbs bend the arms to reach. The feet hang on no other joint, so they keep their ground
 * when the hips sink or turn.
 */
export const rig: Rig = {
  joints: {
    hips: { at: [15.8, -68] },
    head: { at: at(24, -130), on: 'hips' },
    cloak: { at: at(10, -132), on: 'hips' },
    coat_tails: { at: at(2, -80), on: 'hips' },
    shoulder_plate: { at: at(2, -124), on: 'hips' },
    near_upper_arm: { at: at(2, -118), on: 'hips' },
    near_forearm: { at: at(13, -89) },
    near_hand: { at: at(48, -100), on: 'hips' },
    string: { at: on_bow(29, -5), on: 'near_hand' },
    far_upper_arm: { at: at(31, -117), on: 'hips' },
    far_forearm: { at: at(54, -92) },
    far_hand: { at: at(79, -100), on: 'near_hand' },
    near_thigh: { at: at(-6, -74), on: 'hips' },
    near_shin: { at: at(-30, -45) },
    near_foot: { at: at(-58, -22) },
    far_thigh: { at: at(4, -72), on: 'hips' },
    far_shin: { at: at(37, -62) },
    far_foot: { at: at(38, -24) },
  },
  limbs: [
    { upper: 'near_upper_arm', lower: 'near_forearm', end: 'near_hand', stretch: 1.15 },
    { upper: 'far_upper_arm', lower: 'far_forearm', end: 'far_hand', stretch: 1.15 },
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot', stretch: 1.12 },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot', stretch: 1.12 },
  ],
};

/**
 * The ankle repeats the near_foot joint of the rig; change both together.
 */
export const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: at(-58, -22),
  ground: 0,
  height: 18,
  heel: 8,
  ball: 20,
  flat: -17,
};
/**
 * This ankle must match the far_foot joint too. Its ground is -5 against 0 for the near foot, so
 * it stands a little higher in the picture, as the further foot.
 */
export const FAR_FOOT: Foot = {
  joint: 'far_foot',
  ankle: at(38, -24),
  ground: -5,
  height: 19,
  heel: 8,
  ball: 18,
};
