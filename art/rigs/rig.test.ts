import { expect, test } from 'vitest';
import type { Point } from '../tools/shapes.ts';
import { type Pose, pose_rig, type Rig } from './rig.ts';

const rig: Rig = {
  joints: {
    hips: { at: [0, -80] },
    thigh: { at: [0, -80], on: 'hips' },
    shin: { at: [10, -42] },
    foot: { at: [0, -4] },
    chest: { at: [0, -90], on: 'hips' },
    near_hand: { at: [40, -110], on: 'chest' },
    far_arm: { at: [10, -120], on: 'chest' },
    far_elbow: { at: [30, -90] },
    far_hand: { at: [36, -100], on: 'near_hand' },
  },
  limbs: [
    { upper: 'thigh', lower: 'shin', end: 'foot' },
    { upper: 'far_arm', lower: 'far_elbow', end: 'far_hand' },
  ],
};

/** Returns where a pose takes a joint's own point, or another point that moves with the joint. */
function point(pose: Pose, joint: string, at: Point = rig.joints[joint].at): number[] {
  const { a, b, c, d, tx, ty } = pose_rig(rig, pose).joint(joint);
  return [a * at[0] + c * at[1] + tx, b * at[0] + d * at[1] + ty].map(
    (value) => Math.round(value * 100) / 100 + 0,
  );
}

test('a foot stays on the ground when the hips sink, and thigh and shin still meet at the knee', () => {
  const pose: Pose = { hips: { x: 6, y: 12, turn: 20 } };
  expect(point(pose, 'foot')).toEqual([0, -4]);
  expect(point(pose, 'shin', rig.joints.foot.at)).toEqual([0, -4]);
  expect(point(pose, 'thigh', rig.joints.shin.at)).toEqual(point(pose, 'shin'));
  expect(point(pose, 'shin')[0]).toBeGreaterThan(10);
});

test('a second hand stays on what the first one holds', () => {
  const pose: Pose = { chest: -8, near_hand: { x: -8, y: -12, turn: 30 } };
  expect(point(pose, 'far_hand')).toEqual(point(pose, 'near_hand', rig.joints.far_hand.at));
  expect(pose_rig(rig, pose).out_of_reach).toEqual({});
});

test('an end gives way when its limb is too short', () => {
  const posed = pose_rig(rig, { foot: { x: 0, y: 40 } });
  posed.joint('shin');
  expect(posed.out_of_reach.foot).toBeGreaterThan(20);
  expect(point({ foot: { x: 0, y: 40 } }, 'foot')).toEqual(
    point({ foot: { x: 0, y: 40 } }, 'shin', rig.joints.foot.at),
  );
});

test('a free limb hangs as its joints are turned, until a pose says where its end is', () => {
  const arm: Rig = {
    joints: {
      shoulder: { at: [0, 0] },
      elbow: { at: [0, 30], on: 'shoulder' },
      hand: { at: [20, 50] },
    },
    limbs: [{ upper: 'shoulder', lower: 'elbow', end: 'hand', free: true }],
  };
  const place_of_hand = (pose: Pose) => {
    const { a, b, c, d, tx, ty } = pose_rig(arm, pose).joint('hand');
    return [a * 20 + c * 50 + tx, b * 20 + d * 50 + ty].map(Math.round);
  };
  expect(place_of_hand({ shoulder: 90 })).toEqual([-50, 20]);
  expect(place_of_hand({ shoulder: 90, hand: { x: -5, y: -10 } })).toEqual([15, 40]);
});
