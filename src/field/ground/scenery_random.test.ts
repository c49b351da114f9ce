import { expect, test } from 'vitest';
import { battle } from '../../battle/state.ts';
import { rand_my_t, rand1 } from './scenery_random.ts';

test.each([
  [999, ['0.635069', '0.327094', '0.269449', '0.763507']],
  [-1, ['0.574037', '0.942470', '0.642303', '0.677097']],
])('battle %d', (warid, numbers) => {
  battle.a1 = warid;
  expect(numbers.map(() => rand1().toFixed(6))).toEqual(numbers);
});

test('large battle numbers keep all their digits', () => {
  expect(rand_my_t(999 + 2000)).toBe(928 / 17417);
  expect(Math.floor(rand_my_t(123456789 + 2000) * 15) + 1).toBe(13);
});
