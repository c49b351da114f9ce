import { beforeEach, expect, test } from 'vitest';

import { back_to_load_values } from '../battle/state.ts';
import { type Changes, test_object } from '../battle_objects/object_fixture.ts';
import { mini_info_lines } from './mini_info.ts';

beforeEach(back_to_load_values);

const caster = { nowhealth: 12, maxhealth: 30, nowmanna: 5, maxmanna: 8, shots: 7 };

test.each<[Changes, string]>([
  [{ traits: 'shooter caster' }, 'health 12/30, mana 5/8, arrow 7'],
  [
    { traits: 'shooter caster ragingblood', effects: { rag: 250 } },
    'health 12/30, blood 250 / 500, mana 5/8',
  ],
  [{ traits: 'ragingblood', effects: { rag: 1200 } }, 'health 12/30, blood 1200 / 1000'],
  [{ traits: 'shooter', shots: 0 }, 'health 12/30'],
  [{ traits: 'hero caster', effects: { tur: 40 } }, 'tnv 40%, mana 5/8'],
])('%o: %s', (changes, expected) => {
  const lines = mini_info_lines(test_object({ ...caster, ...changes }));
  expect(lines.map((line) => line.join(' ')).join(', ')).toBe(expected);
});
