import { afterEach, beforeEach, expect, test } from 'vitest';
import { setCookies } from '../../battle/page/cookies.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { getCookies } from './stored_preferences.ts';

const stored = ['combat_music_volume', 'combat_show_uron', 'combat_classic_chat', 'combat_kvadrati'];
beforeEach(back_to_load_values);
afterEach(() => {
  for (const key of stored) setCookies(key, '', -1);
});

test("without stored preferences the battle's own defaults hold", () => {
  Object.assign(battle, { soundvol: 40, musicvol: 24, btype: 86, player: -1 });
  getCookies();
  expect(battle).toMatchObject({
    sound_volume: 40,
    music_volume: 24,
    show_uron: true,
    android_submit: false,
  });
});

test('stored preferences win, but cells are always square and touch devices have no chat beside the field', () => {
  battle.android = true;
  setCookies('combat_music_volume', 55);
  setCookies('combat_show_uron', false);
  setCookies('combat_classic_chat', true);
  setCookies('combat_kvadrati', false);
  getCookies();
  expect(battle).toMatchObject({ music_volume: 55, show_uron: false, classic_chat: false, kvadrati: true });
});

test.each([
  [1, true],
  [86, false],
])('in battle type %d the chat may stand beside the field: %s', (btype, may) => {
  battle.btype = btype;
  setCookies('combat_classic_chat', true);
  getCookies();
  expect(Boolean(battle.classic_chat)).toBe(may);
});

test.each([
  [7395898, 1, true],
  [7395899, 1, false],
  [5, 87, false],
])('player %d in battle type %d: a second touch confirms an action: %s', (player, btype, confirms) => {
  Object.assign(battle, { player, btype });
  getCookies();
  expect(battle.android_submit).toBe(confirms);
});
