import { beforeEach, describe, expect, test } from 'vitest';
import { back_to_load_values, battle } from '../battle/state.ts';
import { get_scr_left_right, getxa, getxa_from, set_pole_data } from './geometry.ts';
import { field } from './state.ts';

beforeEach(() => {
  back_to_load_values();
  Object.assign(battle, {
    defxn: 11,
    defyn: 8,
    pole_left: 50,
    pole_right: 50,
    pole_top: 50,
    pole_bottom: 100,
  });
});

describe('the field on a stage of 1000 x 600', () => {
  beforeEach(() => set_pole_data(1000, 600, 1, 0.6));

  test.each([
    [1, 8, [50, 150, 167.5, 72.5], [500, 500, 443.75, 443.75], 110, 471.875, 0.95],
    [5, 4, [460, 540, 537.5, 462.5], [275, 275, 218.75, 218.75], 500, 246.875, 0.75],
  ])('cell (%d, %d) has its corners in perspective', (column, row, x, y, xc, yc, p) => {
    expect(getxa(column, row)).toEqual({ x, y, xc, yc, p });
  });

  test('a point leads to its place and back, also beyond the field', () => {
    expect(getxa_from(500, 300)).toEqual({ x: 4.5, y: 4.444444444444445 });
    for (const [x, y] of [
      [500, 300],
      [3, 20],
      [990, 580],
    ]) {
      const place = getxa_from(x, y);
      const corners = getxa(place.x, place.y);
      expect(corners.x[1]).toBeCloseTo(x, 9);
      expect(corners.y[1]).toBeCloseTo(y, 9);
    }
  });
});

test('on a tall stage a row is as high as a bottom cell is wide', () => {
  set_pole_data(1000, 2000, 1, 0.6);
  expect(field.pole_height).toBe(800);
  expect(field.kletka_height).toBe(100);
});

test('a castle field leans in by its height, whatever the perspective asked for', () => {
  battle.iscastle = 1;
  set_pole_data(1000, 600, 1, 0.6);
  expect(field.pole_top_width).toBe(612);
});

test('a flat stage widens the margins once in a pass', () => {
  expect(get_scr_left_right(2000, 600, 1)).toBeCloseTo(386.51, 2);
  expect(battle.pole_left).toBeCloseTo(421.43, 2);
  expect(battle.pole_right).toBe(battle.pole_left);
  expect(battle.minus_pole).toBeCloseTo(742.86, 2);
  const { pole_left } = battle;
  expect(get_scr_left_right(2000, 600, 1)).toBeCloseTo(386.51, 2);
  expect(battle.pole_left).toBe(pole_left);
});
