import { expect, test } from 'vitest';
import { choose_music } from './music.ts';

test.each([
  [1234, [], 0, 11, 4],
  [-1, [0, 3, 7], 0, 2, 2],
  [0, [0, 3, 5], 0, 11, 2],
  [1234, [], 86, 1, 1],
  [1234, [], 87, 1, 1],
])(
  'battle %i of the factions %j and type %i has theme %i, start part %i',
  (warid, factions, btype, ...music) => {
    const { theme, start_part } = choose_music(warid, factions, btype);
    expect([theme, start_part]).toEqual(music);
  },
);
