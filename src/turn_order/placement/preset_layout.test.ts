import { expect, test } from 'vitest';
import { lay_out_by_creature, lay_out_by_level, type PlacementField, type Stack } from './preset_layout.ts';

const stack = (kind: number, id: number, count: number, big = 0): Stack => ({ kind, id, count, big });
const army = [stack(1, 2, 25), stack(2, 3, 10)];

const field = (blocked: string[] = [], stackcount = 7): PlacementField => ({
  stackcount,
  is_blocked: (x, y) => blocked.includes(`${x},${y}`),
});

/** Describes each slot as "creature count x,y". */
const told = (slots: ReturnType<typeof lay_out_by_level>) =>
  slots?.map(({ id, count, x, y }) => (id ? `${id} ${count} ${x},${y}` : '-')).join(' | ');

test.each<[string, string, Stack[], PlacementField, string | undefined]>([
  ['the largest gives', '1#20#1#2^1#10#1#4^2#5#2#6^', army, field(), '2 15 1,2 | 2 10 1,4 | 3 10 2,6'],
  ['it may give all', '1#90#1#2^1#30#1#4^2#5#2#6^', army, field(), '- | 2 25 1,4 | 3 10 2,6'],
  ['a level that the army lacks', '1#9#1#2^2#5#2#6^3#5#2#7^', army, field(), '2 25 1,2 | 3 10 2,6 | -'],
  ['a level that the preset lacks', '1#20#1#2^', army, field(), undefined],
  ['more stacks than slots', '1#9#1#2^1#9#1#4^2#5#2#6^', army, field([], 2), undefined],
  ['upside down', '1#9#1#2^2#5#4#6^', army, field(['1,2']), '2 25 1,7 | 3 10 4,3'],
  ['too wide for that', '1#9#1#2^2#5#5#6^', army, field(['1,2']), undefined],
  ['blocked either way', '1#9#1#2^2#5#4#6^', army, field(['1,2', '1,7']), undefined],
  ['all cells of a large one count', '1#9#1#2^', [stack(1, 2, 5, 1)], field(['2,3']), '2 5 1,6'],
  ['one creature for each level', '1#9#1#2^', [stack(1, 2, 5), stack(1, 4, 6)], field(), '4 11 1,2'],
  ['a broken entry ends the list', '1#9#1#2^2#5#2#6^1#9#1', army, field(), '2 25 1,2 | 3 10 2,6'],
])('by level: %s', (_, preset, stacks, ground, expected) => {
  expect(told(lay_out_by_level(preset, stacks, ground, [1, 8]))).toBe(expected);
});

test('by creature the slots close up, and the right side is mirrored', () => {
  const creatures = [stack(2, 2, 5, 1), stack(3, 3, 10)];
  const preset = '9#5#1#1^2#5#1#2^3#20#2#6^';
  expect(told(lay_out_by_creature(preset, creatures, field()))).toBe('2 5 1,2 | 3 10 2,6');
  expect(told(lay_out_by_creature(preset, creatures, field(), 13))).toBe('2 5 11,2 | 3 10 11,6');
  expect(lay_out_by_creature(preset, creatures, field(['1,2']))).toBeUndefined();
});
