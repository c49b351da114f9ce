// Reads the player's battle preferences from the page's cookies, at the start of every battle.
import { getCookie } from '../../battle/page/cookies.ts';
import { _REGWAR1, _REGWAR2 } from '../../battle/rules/battle_type_names.ts';
import { battle } from '../../battle/state.ts';
import { update_music_volume } from '../../engine/sound/music.ts';
import { set_atb_size } from '../../turn_order/atb_size.ts';

type Stored = NonNullable<ReturnType<typeof getCookie>>;

/** Players who registered later get no second touch to confirm an action. */
const last_player_who_confirms = 7395898;
const never_confirmed = [_REGWAR1, _REGWAR2, 1000];

const is_confirmed_by_default = () =>
  !(
    Number(battle.player) > last_player_who_confirms ||
    never_confirmed.includes(battle.btype) ||
    battle.demomode ||
    battle.is_howar
  );

/** What each stored value sets; a preference without one keeps the battle's default. */
const preferences: Record<string, (value: Stored) => void> = {
  combat_sound_volume: (value) => {
    battle.sound_volume = Number(value);
  },
  combat_music_volume: (value) => {
    battle.music_volume = Number(value);
  },
  combat_sound_on: (value) => {
    battle.soundeff = value ? 1 : 0;
    battle.soundeff_cookies = 1;
  },
  combat_show_log: (value) => {
    battle.show_log = value ? 1 : 0;
  },
  combat_show_uron: (value) => {
    battle.show_uron = value ? 1 : 0;
  },
  combat_submit_hod: (value) => {
    battle.android_submit = Boolean(value);
  },
  combat_small_portraits: (value) => {
    battle.small_portraits = value ? 1 : 0;
    set_atb_size();
  },
  combat_show_numbers: (value) => {
    battle.show_numbers = value ? 1 : 0;
  },
  combat_like_flash: (value) => {
    battle.like_flash = Boolean(value);
  },
  combat_fullscreen: (value) => {
    battle.set_fullscreen = Boolean(value);
  },
  combat_classic_chat: (value) => {
    battle.classic_chat = value && !battle.android && !battle.demomode ? 1 : 0;
    if (battle.classic_chat) set_atb_size();
  },
};

export function getCookies() {
  battle.sound_volume = battle.soundvol;
  battle.music_volume = battle.musicvol;
  battle.android_submit = is_confirmed_by_default();
  battle.kvadrati = 1;
  for (const [key, apply] of Object.entries(preferences)) {
    const value = getCookie(key);
    if (value !== undefined) apply(value);
  }
  update_music_volume();
}
