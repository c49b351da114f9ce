import { expect, test } from 'vitest';
import { magic_book } from '../../battle/rules/magic_book.ts';
import { abil_names } from './abil_names.ts';

test('every ability has a name in either language', () => {
  // This also catches a letter of the other alphabet that only looks right
  const alphabets = [/^[А-ЯЁ][а-яё ]+$/, /^[A-Z][a-z' -]+$/];
  const amiss = Object.entries(abil_names).filter(
    ([, names]) => !alphabets.every((alphabet, language) => alphabet.test(names[language] ?? '')),
  );
  expect(amiss).toEqual([]);
});

test('an ability that is also in the magic book has the same name there', () => {
  const spells = magic_book.filter(({ spell }) => spell in abil_names);
  expect(spells.length).toBeGreaterThan(10);
  for (const { spell, names } of spells) {
    for (const [language, name] of names.entries()) expect(abil_names[spell]![language]).toContain(name);
  }
});
