/*
 * Runs four_leg_motions on a gallop and checks hoof speed, loop and events. Both tests share one
 * gait, so changing its speed, cycle or start changes the numbers they expect. Index n of a pose
 * list holds frame n + 1, while events are keyed by frame.
 */
import { expect, test } from 'vitest';
import { fields_of } from '../rigs/rig.ts';
import type { Foot } from './feet.ts';
import { four_leg_motions, GALLOP, type Leg } from './four_legs.ts';
import { CELL } from './walk.ts';

const leg = (name: keyof typeof GALLOP, x: number): Leg => {
  const foot: Foot = { joint: `${name}_hoof`, ankle: [x, -13], ground: 0, height: 13, heel: 6, ball: 10 };
  return { foot, cannon: `${name}_cannon`, phase: GALLOP[name], reach: [x + 40, x - 30] };
};
/**
 * One cell of 168 pixels in 12 ticks is 14 pixels a frame, or 168 a cycle. The reach of 70 pixels
 * keeps each hoof down for 70 / 168, about 0.42 of the cycle.
 */
const gait = {
  legs: [leg('near_hind', -60), leg('far_hind', -50), leg('near_fore', 30), leg('far_fore', 40)],
  speed: 12,
  cycle: 12,
  start: 24,
  lift: 20,
  carriage: {},
  sound: 'horse',
  beats: [0],
};

test('a hoof on the ground goes back as fast as the horse goes forward', () => {
  const { walk } = four_leg_motions(gait);
  for (const { foot } of gait.legs) {
    // The opening frames blend in from the stance, which would distort the speed of the hoof.
    const steps = walk.poses.slice(12).map((pose) => fields_of(pose[foot.joint]));
    const is_flat = ({ turn = 0, y = 0 }) => Math.abs(turn) + Math.abs(y) < 0.05;
    const moves = steps.flatMap((now, index) => {
      const before = steps[index - 1];
      return before && is_flat(before) && is_flat(now) ? [now.x! - before.x!] : [];
    });
    expect(moves.length, foot.joint).toBeGreaterThan(0);
    for (const move of moves) expect(move).toBeCloseTo(-CELL / gait.speed, 1);
  }
});

test('the loop closes and can be left where it begins', () => {
  const { walk, stopwalk } = four_leg_motions(gait);
  expect(walk.poses[35]).toEqual(walk.poses[23]);
  // Key 37 lies one past the 36 poses and gets the sound whatever the beats are.
  expect(walk.events).toEqual({
    12: { sound: 'horse' },
    24: { sound: 'horse', swalk: 1 },
    36: { sound: 'horse', swalk: 1, goto: 24 },
    37: { sound: 'horse' },
  });
  expect(fields_of(stopwalk.poses.at(-1)!.far_fore_hoof)).toEqual({ x: 0, y: 0, turn: 0 });
});
