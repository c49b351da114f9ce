import { beforeEach, expect, test } from 'vitest';
import { getmorale } from './getmorale.ts';
import { empty_field, stack } from './stack_fixture.ts';

beforeEach(empty_field);

type Other = [owner: number, x: number, y: number, traits: string, nownumber?: number];

test.each<[why: string, morale: number, traits: string, others: Other[]]>([
  ['a frightful enemy beside it', -2, 'alive', [[2, 6, 5, 'frightful_aura']]],
  [
    'two of them, one large',
    -2,
    'alive',
    [
      [2, 3, 3, 'frightful_aura big'],
      [2, 6, 6, 'frightful_aura'],
    ],
  ],
  [
    'a dead one, one too far away and a friend',
    1,
    'alive',
    [
      [2, 6, 5, 'frightful_aura', 0],
      [2, 2, 3, 'frightful_aura big'],
      [1, 5, 6, 'frightful_aura'],
    ],
  ],
  [
    'a brave friend against it',
    3,
    'alive',
    [
      [2, 6, 5, 'frightful_aura'],
      [1, 5, 6, 'auraofbravery'],
    ],
  ],
  [
    'a deadly stare from afar, and decay',
    -2,
    'alive',
    [
      [2, 12, 11, 'deathstare'],
      [2, 6, 5, 'festeringaura'],
    ],
  ],
  [
    'decay does not frighten the undead',
    0,
    'undead',
    [
      [2, 12, 11, 'deathstare'],
      [2, 6, 5, 'festeringaura'],
    ],
  ],
  ['a twisted mind fears nothing', 1, 'twistedmind', [[2, 6, 5, 'deathstare']]],
  [
    'a pack with its leader; one is not on the field',
    4,
    'packpower',
    [
      [1, 1, 1, 'packpower'],
      [1, 2, 1, 'packpower packboss'],
      [1, 20, 1, 'packpower'],
    ],
  ],
])('morale: %s', (_, morale, traits, others) => {
  stack(1, 5, 5, { traits });
  others.forEach(([owner, x, y, abilities, nownumber = 10], i) => {
    stack(2 + i, x, y, { owner, traits: abilities, nownumber });
  });
  expect(getmorale(1)).toBe(morale);
});

test('morale on another cell', () => {
  stack(1, 5, 5);
  stack(2, 9, 5, { owner: 2, traits: 'frightful_aura' });
  expect([getmorale(1), getmorale(1, 8, 4)]).toEqual([1, -2]);
});
