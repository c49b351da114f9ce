// The knight's shot: he draws the crossbow over his shoulder, aims, and slings it back.
import { between, type KeyPoses, merge_keys } from '../../motions/key_poses.ts';
import type { JointPose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { make_track } from '../../tools/flight.ts';
import { as_facts } from '../../tools/model_facts.ts';
import type { Point } from '../../tools/shapes.ts';
import { TIP } from './bolt.ts';
import facts from './facts.json' with { type: 'json' };
import { FAR_HAND, rig } from './rig.ts';

/**
 * Builds the shot as one pose for each frame, with the bolt as a part of its own. In the keys,
 * held turns one point into offsets for the crossbow and the far hand, so the two go together from
 * his back, over his head and into the aim. The flight is written twice, as poses of the bolt and
 * as a track in the units of the scaled body; both rest on TIP or WAY, RELEASE and HIT.
 */
const RELEASE = 16;
const HIT = 24;
/**
 * The keys move with HIT but this does not: the last one is at HIT + 8, now 32, so a HIT above 29
 * would put it past the end.
 */
const LENGTH = 37;

/** Puts the far hand and the crossbow at the same point, each with a turn of its own. */
const held = ([x, y]: Point, crossbow: number, hand: number): Record<string, JointPose> => ({
  crossbow: { x: x - rig.joints.crossbow.at[0], y: y - rig.joints.crossbow.at[1], turn: crossbow },
  far_hand: { x: x - FAR_HAND[0], y: y - FAR_HAND[1], turn: hand },
});
/**
 * The crossbow's own joint gives it an offset of zero, so here just the hand moves, reaching back
 * to it.
 */
const ON_BACK = held(rig.joints.crossbow.at, 0, -90);
const OVERHEAD = held([24, -198], 58, -70);
const AIMED = held([82, -128], 119, -20);

const LOWERED = { x: -24, y: 24, turn: 60 };
const keys: KeyPoses = merge_keys({
  4: { ...ON_BACK, near_hand: { x: -14, y: 12, turn: 30 }, chest: -4, head: -2 },
  8: { ...OVERHEAD, near_hand: LOWERED, chest: -3 },
  12: { ...AIMED, near_hand: LOWERED, chest: 0, head: 3, hips: { x: 0, y: 3 } },
  [RELEASE - 1]: { ...AIMED, near_hand: LOWERED, chest: 0, head: 3, hips: { x: 0, y: 3 }, cloak: 0 },
  [RELEASE]: { ...held([74, -131], 113, -26), chest: -4, hips: { x: -3, y: 3 }, cloak: 5 },
  [RELEASE + 4]: { ...held([80, -124], 122, -18), chest: 0, cloak: -2 },
  [HIT]: { ...held([81, -122], 123, -18), near_hand: LOWERED, head: 0, hips: { x: 0, y: 3 } },
  [HIT + 4]: { ...OVERHEAD, near_hand: LOWERED, chest: -3 },
  [HIT + 8]: { ...ON_BACK, near_hand: { x: -8, y: 8, turn: 20 }, chest: -4, head: -2 },
});

/** The bolt is attached to the body and has a smaller scale, so its whole track is written out here. */
const { parts, c_length } = as_facts(facts);
const BOLT = Number(Object.keys(parts).find((id) => parts[Number(id)].name === 'arb2'));
/**
 * Both scales are in percent, hence the 10,000: with 80 and 50 a pixel would be 2.5 units. The
 * horizontal scale serves for y too, so the two directions must be scaled alike.
 */
const PER_PIXEL = 1 / ((parts[c_length].scale![0] * parts[c_length - 1].scale![0]) / 10_000);
const [WAIST_X, WAIST_Y] = rig.joints.hips.at;
const WAY = 1200;
const start: Point = [(TIP[0] - WAIST_X) * PER_PIXEL, (TIP[1] - WAIST_Y) * PER_PIXEL];

export const shoot: Motion = {
  poses: between(keys, LENGTH).map((pose, index) => {
    // The index starts at 0 and frames at 1. Frame 16 gives 0 and no offset, 17 gives 1/8 or 150,
    // and 24 gives the full 1200; on 25 the bolt is hidden.
    const flown = (index + 1 - RELEASE) / (HIT - RELEASE);
    return flown > 0 && flown <= 1 ? { ...pose, bolt: { x: WAY * flown } } : pose;
  }),
  shown: { 11: { arb2: 1 }, [HIT + 1]: { arb2: 0 } },
  pictures: {
    [RELEASE + 1]: { arb2: 25 },
    [RELEASE + 3]: { arb2: 26 },
    [RELEASE + 5]: { arb2: 27 },
    [RELEASE + 7]: { arb2: 28 },
    [HIT]: { arb2: 29 },
    [HIT + 1]: { arb2: 0 },
  },
  events: { [RELEASE]: { sound: 'attack/crossbow' }, [HIT]: { attacker: 1 } },
  tracks: [
    {
      ...make_track(
        { part: 'arb2', start: RELEASE, hit: HIT },
        BOLT,
        [1, 0, 0, 1, ...start],
        parts[BOLT].scale,
      ),
      fin_x: start[0] + WAY * PER_PIXEL,
    },
  ],
};
