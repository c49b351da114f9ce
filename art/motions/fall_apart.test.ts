import { expect, test } from 'vitest';
import { pose_rig, type Rig } from '../rigs/rig.ts';
import { fall_apart } from './fall_apart.ts';

const rig: Rig = {
  joints: {
    body: { at: [0, -100] },
    arm: { at: [10, -120], on: 'body' },
    hand: { at: [30, -110], on: 'arm' },
  },
  limbs: [],
};

test('every piece lands where it should, even one that is attached to another', () => {
  const poses = fall_apart(
    rig,
    [
      { joint: 'arm', to: [-20, 4], turn: 90, land: 6 },
      { joint: 'hand', point: [40, -110], to: [50, 2], turn: -60, land: 7 },
    ],
    10,
  );
  const { joint } = pose_rig(rig, poses[9]);
  const hand = joint('hand');
  expect(hand.a * 40 + hand.c * -110 + hand.tx).toBeCloseTo(50, 6);
  expect(hand.b * 40 + hand.d * -110 + hand.ty).toBeCloseTo(2, 6);
  expect((Math.atan2(hand.b, hand.a) * 180) / Math.PI).toBeCloseTo(-60, 6);
  const arm = joint('arm');
  expect(arm.a * 10 + arm.c * -120 + arm.tx).toBeCloseTo(-20, 6);
});
