import { expect, test } from 'vitest';
import { blow_sound } from './sound_choice.ts';

test.each([
  // cue, the damager's sequence, its weapontip, its arrowtip, sound
  ['udar', 'attack', 0, 0, 'udar1'],
  ['udar', 'attack', 1, 0, 'udar2'],
  ['udar', 'attack', 2, 0, ''],
  ['udar', 'attack2', 1, 0, 'udar2'],
  ['udar', 'shoot', 0, 0, 'udar4'],
  ['udar', 'shoot', 0, 1, 'udar3'],
  ['udar', 'shoot', 0, 2, ''],
  ['udar', 'shoot', 0, 3, 'udar1'],
  ['udar', 'shoot', 0, 4, 'udar2'],
  ['udar', 'multishoot', 0, 1, 'udar3'],
  ['udar', 'walk', 0, 0, ''],
  ['udar', 'cast', 0, 0, ''],
  ['hit/hit_orc', 'waiting', 0, 0, ''],
  ['hit/hit_orc', 'walk', 2, 0, 'hit/hit_orc'],
  ['hit/hit_orc', 'attack', 0, 2, ''],
])('cue %s, struck by one that does "%s" (%i, %i), sounds "%s"', (cue, doing, weapontip, arrowtip, sound) => {
  expect(blow_sound(cue, { doing, weapontip, arrowtip })).toBe(sound);
});

test('without a damager a blow is silent', () => {
  expect(blow_sound('udar', undefined)).toBe('');
});
