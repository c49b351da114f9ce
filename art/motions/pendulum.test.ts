/*
 * Hangs a weight 40 pixels below the hand's pivot and checks the turn of its chain, first for a
 * hand that turns in place, then for one that moves.
 */
import { expect, test } from 'vitest';
import type { Rig } from '../rigs/rig.ts';
import { let_swing } from './pendulum.ts';

const rig: Rig = {
  joints: { hand: { at: [0, -100] }, chain: { at: [0, -100], on: 'hand' } },
  limbs: [],
};
const chain = { joint: 'chain', weight: [0, -60] as const };
const turns = (poses: Parameters<typeof let_swing>[1]) =>
  let_swing(rig, poses, chain).map((pose) => pose.chain as number);

test('a weight hangs straight down from a hand that only turns', () => {
  const poses = Array.from({ length: 12 }, (_, index) => ({ hand: index * 30 }));
  // The hand reaches 330 degrees, so its turns must add up beyond 180, where atan2 wraps.
  turns(poses).forEach((turn, index) => {
    expect(turn).toBeCloseTo(-index * 30, 6);
  });
});

test('a weight stays behind when the hand is pulled away, and ends where it hung', () => {
  const poses = Array.from({ length: 30 }, (_, index) => ({ hand: { x: Math.min(index, 6) * 8 } }));
  const found = turns(poses);
  // While the hand moves right, the weight trails on the left, which is a positive turn.
  expect(found[4]).toBeGreaterThan(5);
  expect(Math.min(...found)).toBeLessThan(-5);
  expect(found.at(-1)).toBeCloseTo(0, 6);
});
