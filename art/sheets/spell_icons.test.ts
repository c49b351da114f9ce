import { expect, test } from 'vitest';
import { magic_book } from '../../src/battle/rules/magic_book.ts';
import { tasks } from './spell_icons.ts';

test('every spell of the magic book has a picture', () => {
  const painted = new Set(tasks.flatMap(({ outputs }) => outputs));
  const missing = magic_book.filter(({ spell }) => !painted.has(`i/combat/magicbook/${spell}.png`));
  expect(missing).toEqual([]);
});
