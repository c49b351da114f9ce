import { expect, test } from 'vitest';
import { fields_of, type Pose, pose_rig, type Rig } from '../rigs/rig.ts';
import type { Point } from '../tools/shapes.ts';
import { type FirmLeg, on_firm_feet, on_stiff_legs } from './firm_feet.ts';

const rig: Rig = {
  joints: {
    hips: { at: [0, -80] },
    thigh: { at: [0, -80], on: 'hips' },
    shin: { at: [10, -45], on: 'thigh' },
  },
  limbs: [],
};
const leg: FirmLeg = {
  hip: 'thigh',
  knee: 'shin',
  foot: { joint: 'foot', ankle: [0, -12], ground: 0, height: 12, heel: 8, ball: 14 },
};
const BALL: Point = [14, 0];

function place_of_ball(pose: Pose): Point {
  const { a, b, c, d, tx, ty } = pose_rig(rig, pose).joint('shin');
  return [a * BALL[0] + c * BALL[1] + tx, b * BALL[0] + d * BALL[1] + ty];
}

test('the foot rolls on its ball when the hips sink, and neither slides nor leaves the ground', () => {
  const [pose] = on_firm_feet(rig, [leg], [{ hips: { x: 4, y: 8, turn: 10 } }]);
  expect(fields_of(pose.shin).turn).toBeGreaterThan(10);
  const [x, y] = place_of_ball(pose);
  expect(x).toBeCloseTo(BALL[0], 1);
  expect(y).toBeCloseTo(BALL[1], 1);
});

test('a knee that may not bend stays as it was', () => {
  const poses = [{ hips: { y: 6 } }, { hips: { y: 9 } }];
  const [before, after] = on_firm_feet(rig, [leg], poses, { shin: [2] });
  expect(fields_of(after.shin).turn).toBeCloseTo(fields_of(before.shin).turn!, 6);
});

test('on stiff legs the body sinks as far as the feet demand', () => {
  const [pose] = on_stiff_legs(rig, [leg], [{ hips: { x: 30 } }]);
  expect(pose.shin).toBeUndefined();
  expect(fields_of(pose.hips).y).toBeGreaterThan(5);
});
