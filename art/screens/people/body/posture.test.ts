import { expect, test } from 'vitest';
import { BUILDS } from './build.ts';
import { find_posture } from './posture.ts';
import { STANCES } from './stance.ts';

/** A bone may look at most this many times as long as it is. It looks shorter when it points towards the viewer. */
const LONGEST = 1.3;

test('no stance stretches the limbs of any body', () => {
  const stretched = Object.entries(STANCES).flatMap(([stance, joints]) =>
    Object.entries(BUILDS).flatMap(([build, body]) => {
      const { arms, legs } = find_posture(body, joints);
      return Object.entries({
        near_arm: arms.near,
        far_arm: arms.far,
        near_leg: legs.near,
        far_leg: legs.far,
      })
        .filter(([, { upper, lower }]) => [upper, lower].some(([, , x, y]) => Math.hypot(x, y) > LONGEST))
        .map(([limb]) => `${stance} ${build} ${limb}`);
    }),
  );
  expect(stretched).toEqual([]);
});
