import { expect, test } from 'vitest';
import {
  getbtype,
  like_cre_event,
  like_naim_event,
  like_uniguild,
  map_event,
  pvehero,
} from './battle_types.ts';

test.each([
  [[0], 0],
  [[5], 0],
  [[17], 3],
  [[20], 4],
  [[86], 0],
  [[87], 0],
  [[142], 142],
  [[142, 18, 18], 26],
  [[142, 18, 12], 142],
  [[143], 26],
  [[145], 24],
] as [[number, number?, number?], number][])('battle type %j has placement family %i', (args, family) => {
  expect(getbtype(...args)).toBe(family);
});

test('families of battle types', () => {
  const members = (family: (btype: number) => boolean) =>
    Array.from({ length: 150 }, (_, btype) => btype).filter(family);
  expect(members(like_cre_event)).toEqual([127, 128, 130, 132, 135, 136, 137, 139]);
  expect(members(like_naim_event)).toEqual([90, 94, 122, 123, 133]);
  expect(members(like_uniguild)).toEqual([95, 110, 111]);
  expect(members(map_event)).toEqual([129, 131, 133, 138, 142, 143, 144]);
  expect(members(pvehero)).toHaveLength(53);
});
