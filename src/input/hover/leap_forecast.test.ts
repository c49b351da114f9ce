import { expect, test, vi } from 'vitest';
import { battle } from '../../battle/state.ts';
import { empty_field, stack } from '../../forecast/stack_fixture.ts';
import { forecast_leap } from './leap_forecast.ts';

vi.mock('../../forecast/showuron.ts', () => ({ showuron: vi.fn() }));

test.each([
  ['leap', '', [105, 210]],
  ['leap6', '', [115, 230]],
  ['leap6', 'crashingleap', [155, 290]],
])('a blow at the end of a %s over three cells, %s', (magicuse, traits, damage) => {
  empty_field();
  battle.magicuse = magicuse;
  const leaper = stack(1, 2, 5, { traits });
  const defender = stack(2, 6, 5, { owner: 2 });
  forecast_leap(leaper, defender, { target: defender, from: { x: 5, y: 5 } });
  expect([battle.tPhysicalDamage, battle.tPhysicalDamage2]).toEqual(damage);
  expect(leaper.attackaddon).toBe(0);
});
