import { expect, test } from 'vitest';
import { nickname_refusal } from './nickname_rules.ts';

test.each([
  ['.a', { message: 'min_nick_len' }],
  ['Ann.', { message: 'nick_char_error', character: '.' }],
  ['a<b>', { message: 'nick_char_error', character: '<' }],
  ['Ann👩‍🚀!', { message: 'nick_char_error', character: '👩‍🚀' }],
  ['12_- 3', { message: 'nick_only_digits' }],
  ['Аnna', { message: 'nick_no_cyrrilic' }], // a Russian first letter
  ['Ёлка', undefined],
  ['An1', undefined],
])('%j', (name, refusal) => {
  expect(nickname_refusal(name)).toEqual(refusal);
});
