import { beforeEach, expect, test } from 'vitest';
import { battle } from '../state.ts';
import { getmap, make_cell_maps, setmap } from './cell_maps.ts';

beforeEach(() => {
  Object.assign(battle, { defxn: 11, defyn: 8 });
  make_cell_maps();
});

test('the maps reach one cell beyond the border ring', () => {
  for (let cell = -1; cell <= 110; cell++) {
    expect([battle.map[cell], battle.wmap[cell]]).toEqual([0, -1]);
  }
  expect(battle.walls[-1][9]).toBe(0);
  expect(battle.walls[11][0]).toBe(0);
});

test('codes and objects are kept for the columns and the playable rows', () => {
  const cell = 3 * 11;
  setmap(0, 3, 211, 1000);
  expect([getmap(0, 3), battle.mapobj[cell]]).toEqual([211, -1]);
  setmap(0, 3, 211, 5);
  setmap(0, 3, 250);
  expect([getmap(0, 3), battle.mapobj[cell]]).toEqual([250, 5]);
  setmap(0, 3, 0, 5);
  expect([getmap(0, 3), battle.mapobj[cell]]).toEqual([0, 0]);

  battle.map[0] = 7;
  for (const [x, y] of [
    [-1, 3],
    [11, 3],
    [4, 0],
    [4, 9],
  ]) {
    setmap(x, y, 211, 5);
    expect(getmap(x, y)).toBe(0);
  }
  expect(battle.map.some((code) => code === 211)).toBe(false);
});
