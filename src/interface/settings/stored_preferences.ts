// Reads the player's battle preferences from the page's cookies, at the start of every battle.
import { host_page } from '../../battle/host_page.ts';
import { getCookie } from '../../battle/page/cookies.ts';
import { _REGWAR1, _REGWAR2 } from '../../battle/rules/battle_type_names.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';
import { set_atb_size } from '../../field/layout/atb_size.ts';
import { chat } from '../chat/state.ts';
import { switches } from './switches.ts';
import { music_volume_update, sound_volume_update } from './volumes.ts';

type Stored = NonNullable<ReturnType<typeof getCookie>>;

/** The highest id of a player who by default confirms actions with a second touch. Higher ids registered later. */
const last_player_who_confirms = 7395898;
const never_confirmed = [_REGWAR1, _REGWAR2, 1000];

const is_confirmed_by_default = () =>
  !(
    Number(battle.player) > last_player_who_confirms ||
    never_confirmed.includes(battle.btype) ||
    battle.demomode ||
    battle.is_howar
  );

/** Preferences that are not simple switches. One that was never stored keeps the battle's default. */
const others: Record<string, (value: Stored) => void> = {
  combat_sound_volume: (value) => {
    battle.sound_volume = Number(value);
  },
  combat_music_volume: (value) => {
    battle.music_volume = Number(value);
  },
  combat_currentOrientation: (value) => {
    battle.currentOrientation = String(value);
    host_page.setOrientation?.(battle.currentOrientation, false);
  },
  combat_chat_opened: (value) => {
    chat.chat_opened = Number(value);
    if (chat.chat_opened !== 1 || battle.classic_chat) return;
    chat.chat_opened = 0;
    if (!is_tutorial(battle.btype)) host_page.open_chat?.();
  },
  combat_fullscreen: (value) => {
    battle.set_fullscreen = Boolean(value);
  },
};

export function getCookies(): void {
  battle.sound_volume = battle.soundvol;
  battle.music_volume = battle.musicvol;
  battle.android_submit = is_confirmed_by_default();
  for (const { cookie, set } of switches) read(cookie, (value) => set(Boolean(value)));
  battle.kvadrati = true; // every battle begins with square cells
  // The tutorial battles have no chat. The panel beside the field, with the buttons of the turn, would not appear
  if (battle.android || battle.demomode || is_tutorial(battle.btype)) battle.classic_chat = false;
  for (const [key, take] of Object.entries(others)) read(key, take);
  if (battle.small_portraits || battle.classic_chat) set_atb_size();
  sound_volume_update(battle.sound_volume);
  music_volume_update(battle.music_volume);
}

function read(key: string, take: (value: Stored) => void): void {
  const value = getCookie(key);
  if (value !== undefined) take(value);
}
