// The joints of the archangel. Both hands hold the sword. Each wing turns at the shoulder, and its arm turns with it.
import type { Foot } from '../../motions/feet.ts';
import type { Rig } from '../../rigs/rig.ts';
import { combine, move_point, type Point, place } from '../../tools/shapes.ts';
import { GRIP } from './arms.ts';
import * as legs from './legs.ts';
import { FAR_WING, NEAR_WING } from './wings.ts';

/** Scales him to his size on the field: he is painted larger than a man. */
export const SMALL = place(0, 0, 0, 0.86);
/**
 * Stretches the cloak by 1.09 in height on top of the common scale: 0.86 across, and 0.86 * 1.09,
 * about 0.94, downwards.
 */
export const LONG_CLOAK = combine(SMALL, [1, 0, 0, 1.09, 0, 0]);
/**
 * Turns coordinates as painted into coordinates on the field. For example, `small(10, -110)` gives
 * about (8.6, -94.6). Heights are negative because y grows downwards.
 */
const small = (x: number, y: number) => move_point(SMALL, [x, y]);
const at = (point: Point) => move_point(SMALL, point);

/**
 * Given directly in field units, without `small`, so a new scale in `SMALL` does not move the soul
 * or the beam.
 */
export const SOUL: Point = [-3.81, -21];
export const BEAM: Point = [28.65, 6.57];
/** The middle of the aura. */
export const HEART = small(10, -110);

/**
 * A joint with `on` is carried along by that joint. The feet have no `on`, so they do not follow
 * the hips; `limbs` ties each foot to its thigh and shin. The far hand hangs on the near one, so
 * it stays on the sword through every stroke. A wing and its arm both hang on the chest at the
 * same point, so a motion has to turn both of them, as `wings` in the motions does.
 */
export const rig: Rig = {
  joints: {
    hips: { at: small(8, -108) },
    chest: { at: small(9, -112), on: 'hips' },
    head: { at: small(16, -172), on: 'chest' },
    cloak: { at: small(6, -156), on: 'chest' },
    near_wing: { at: at(NEAR_WING.shoulder), on: 'chest' },
    near_wing_arm: { at: at(NEAR_WING.shoulder), on: 'chest' },
    far_wing: { at: at(FAR_WING.shoulder), on: 'chest' },
    far_wing_arm: { at: at(FAR_WING.shoulder), on: 'chest' },
    near_upper_arm: { at: small(-14, -153), on: 'chest' },
    near_forearm: { at: small(8, -121) },
    near_hand: { at: at(GRIP), on: 'chest' },
    /** The light along the blade. */
    blade: { at: at(GRIP), on: 'near_hand' },
    far_upper_arm: { at: small(36, -157), on: 'chest' },
    far_forearm: { at: small(45, -127) },
    far_hand: { at: small(GRIP[0] - 11.6, GRIP[1] + 8), on: 'near_hand' },
    near_thigh: { at: at(legs.HIP), on: 'hips' },
    near_shin: { at: at(legs.KNEE) },
    near_foot: { at: at(legs.ANKLE) },
    far_thigh: { at: at(legs.FAR_HIP), on: 'hips' },
    far_shin: { at: at(legs.FAR_KNEE) },
    far_foot: { at: at(legs.FAR_ANKLE) },
    soul: { at: SOUL },
    beam: { at: BEAM },
  },
  limbs: [
    { upper: 'near_upper_arm', lower: 'near_forearm', end: 'near_hand', stretch: 1.12 },
    { upper: 'far_upper_arm', lower: 'far_forearm', end: 'far_hand', stretch: 1.7 },
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot' },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot' },
  ],
};

/**
 * `ankle` must be the same point as the joint `near_foot` in `rig`, so both are taken from
 * `legs.ANKLE`.
 */
export const NEAR_FOOT: Foot = {
  joint: 'near_foot',
  ankle: at(legs.ANKLE),
  ground: 1,
  height: 17,
  heel: 8,
  ball: 18,
  flat: -8,
};
/**
 * Its ground is five units higher on the picture than that of the near foot, -4 against 1, because
 * this foot stands farther back.
 */
export const FAR_FOOT: Foot = {
  joint: 'far_foot',
  ankle: at(legs.FAR_ANKLE),
  ground: -4,
  height: 17,
  heel: 8,
  ball: 18,
};
