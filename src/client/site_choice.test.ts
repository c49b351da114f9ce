import { expect, test } from 'vitest';
import { choose_language, choose_site, type LanguageFacts } from './site_choice.ts';

const phone = (phone_language: string, stored: Partial<LanguageFacts> = {}) => ({
  phone_language,
  ...stored,
});

test.each([
  [phone('ru-RU'), 0, 'russian', 'russian'],
  [phone('kk'), 0, 'russian', 'russian'],
  [phone('uk-UA'), 0, 'english', 'mirror'],
  [phone('uk-UA', { stored_mirror: '1' }), 0, 'russian', 'mirror'],
  [phone('de'), 1, 'english', 'english'],
  [phone('en-US', { stored_mirror: '1' }), 1, 'english', 'english'],
  [phone('ru-RU', { stored_language: '2' }), 1, 'russian', 'english'],
  [phone('en-US', { stored_language: '1', stored_mirror: '1' }), 0, 'russian', 'mirror'],
  [phone('en-US', { stored_language: '1', stored_mirror: '0' }), 0, 'russian', 'russian'],
  [phone('en-US', { stored_language: '1', stored_mirror: 0 }), 0, 'russian', 'russian'],
])('%j: language %i, start server %s, site %s', (facts, client_lang, start_server, site) => {
  const choice = choose_language(facts);
  expect(choice).toMatchObject({ client_lang, start_server });
  expect(choose_site(choice.client_lang, choice.mirror)).toBe(site);
});
