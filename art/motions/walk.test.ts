/*
 * Checks the walk of two feet: the ground speed of the front one, then the loop and its events.
 * Neither gait sets a start, so it equals the cycle of 12. The front foot is then not blended in,
 * and its frames can be compared from the first one on.
 */
import { expect, test } from 'vitest';
import { fields_of, type JointPose } from '../rigs/rig.ts';
import type { Foot } from './feet.ts';
import { CELL, walk_motions } from './walk.ts';

const foot = (joint: string, x: number): Foot => ({
  joint,
  ankle: [x, -18],
  ground: 0,
  height: 18,
  heel: 9,
  ball: 13,
});
const front = foot('front', 40);
const rear = foot('rear', -42);

test('a foot that is on the ground goes back as fast as the figure goes forward', () => {
  const speed = 12;
  const { walk } = walk_motions({
    feet: [front, rear],
    speed,
    cycle: 12,
    reach: [40, -42],
    lift: 16,
    carriage: {},
  });
  const steps = walk.poses.map((pose) => fields_of(pose.front));
  // The foot also rolls over heel and toe during contact, so only neighbouring frames with a flat
  // sole are compared.
  const is_flat = ({ turn, y }: JointPose) => Math.abs(turn!) + Math.abs(y!) < 0.05;
  const moves = steps.flatMap((now, index) => {
    const before = steps[index - 1];
    return before && is_flat(before) && is_flat(now) ? [now.x! - before.x!] : [];
  });
  // With no flat pair, the loop below would pass without checking anything.
  expect(moves.length).toBeGreaterThan(0);
  for (const move of moves) expect(move).toBeCloseTo(-CELL / speed, 1);
});

test('the loop of a walk closes, sounds at each step, and can be left at its start', () => {
  const gait = {
    feet: [front, rear],
    speed: 12,
    cycle: 12,
    reach: [40, -42],
    lift: 16,
    carriage: {},
  } as const;
  const { walk, stopwalk } = walk_motions(gait);
  expect(walk.poses[23]).toEqual(walk.poses[11]);
  // Sounds are placed backwards from frame 25 in half cycles of 6 frames, which gives 25, 19, 13,
  // 7 and 1.
  expect(walk.events).toEqual({
    1: { sound: 'step' },
    7: { sound: 'step' },
    12: { swalk: 1 },
    13: { sound: 'step' },
    19: { sound: 'step' },
    24: { swalk: 1, goto: 12 },
    25: { sound: 'step' },
  });
  expect(fields_of(stopwalk.poses.at(-1)!.rear)).toEqual({ x: 0, y: 0, turn: 0 });
});
