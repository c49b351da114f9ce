// The preferences that are on or off. Each has a row with a check box in the settings window, and a cookie.
import { setCookies } from '../../battle/page/cookies.ts';
import { hide_button } from '../../battle/page/page_elements.ts';
import { type BattleState, battle } from '../../battle/state.ts';
import type { Words } from '../../battle/texts/in_language.ts';
import { switch_numbers } from '../../battle_objects/count_label.ts';
import { preload_music, stop_music } from '../../engine/sound/music.ts';
import { preload_sounds } from '../../engine/sound/playsound.ts';
import { resize_start, resized_war_scr } from '../../field/layout/layout.ts';
import { cancel_todo_onRelease } from '../../input/orders/touch_confirmation.ts';
import { switch_atb_size } from '../../turn_order/bar/switch_atb_size.ts';
import { switch_classic_chat } from '../chat/classic_layout.ts';
import { check_short_log } from '../log/battle_log.ts';

export interface Switch {
  cookie: string;
  row: string;
  check_box: string;
  names: Words;
  is_on(): boolean;
  set(on: boolean): void;
  /** Applies the player's change to the running battle. */
  follow?(on: boolean): void;
}

type Flag = {
  [Field in keyof BattleState]: boolean extends BattleState[Field] ? Field : never;
}[keyof BattleState];

const of_flag = (name: string, flag: Flag, names: Words, follow?: Switch['follow']): Switch => ({
  cookie: `combat_${name}`,
  row: `${name}_settings`,
  check_box: `${name}_checkbox`,
  names,
  is_on: () => Boolean(battle[flag]),
  set(on) {
    battle[flag] = on;
  },
  follow,
});

const sounds: Switch = {
  cookie: 'combat_sound_on',
  row: 'soundon_settings',
  check_box: 'sound_on_checkbox',
  names: ['Звуки', 'Sound effects'],
  is_on: () => Boolean(battle.soundeff),
  set(on) {
    battle.soundeff = on ? 1 : 0;
    battle.soundeff_cookies = 1;
  },
  follow(on) {
    if (on) {
      preload_sounds();
      preload_music();
    } else stop_music();
  },
};

export const switches: Switch[] = [
  {
    ...of_flag(
      'classic_chat',
      'classic_chat',
      ['Чат рядом с полем', 'Chat beside the field'],
      switch_classic_chat,
    ),
    row: 'classic_chat_setting',
  },
  sounds,
  of_flag('show_log', 'show_log', ['Журнал боя', 'Battle log'], (on) =>
    on ? check_short_log() : hide_button('log_panel'),
  ),
  of_flag('show_uron', 'show_uron', ['Числа урона', 'Damage numbers']),
  of_flag('kvadrati', 'kvadrati', ['Квадратные клетки', 'Square cells'], () => resized_war_scr(1)),
  of_flag('submit_hod', 'android_submit', ['Подтверждать ход', 'Confirm each move'], () => {
    if (battle.zoomed) cancel_todo_onRelease(); // the move that waits for it can't be confirmed any more
  }),
  of_flag('small_portraits', 'small_portraits', ['Мелкие портреты', 'Small portraits'], switch_atb_size),
  of_flag(
    'show_numbers',
    'show_numbers',
    ['Числа поверх отрядов', 'Counts in front of figures'],
    switch_numbers,
  ),
  of_flag('like_flash', 'like_flash', ['Плоское поле', 'Flat field'], () => {
    resize_start();
    switch_atb_size();
  }),
];

/** Applies the player's choice at once, and stores it for later battles. */
export function choose({ cookie, set, follow }: Switch, on: boolean): void {
  set(on);
  setCookies(cookie, on);
  follow?.(on);
}

export const switch_sounds = (on: boolean): void => choose(sounds, on);
