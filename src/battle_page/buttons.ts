// The buttons beside the field on the site's battle page, in tables by their place. Nearly all are hidden at first: the
// combat client shows each by its inline display style when there is something for it to do.
import type { Words } from '../battle/texts/in_language.ts';

interface Button {
  id: string;
  /** The name of a glyph, or of a painted sign, which begins with "sign_". */
  picture: string;
  names: Words;
  key?: string;
  look?: string;
}

const button = (id: string, picture: string, names: Words, key?: string, look?: string): Button => ({
  ...{ id, picture, names, key, look },
});

export const in_both_languages = ([russian, english]: Words): string =>
  `<span lang="ru">${russian}</span><span lang="en">${english}</span>`;

const markup_of = ({ id, picture, names, key, look = '' }: Button): string => `
  <button type="button" id="${id}" class="medal ${look}" ${key ? `data-key="${key}"` : ''} ${id === 'btn_settings' ? '' : 'style="display: none"'}>
    <span class="${picture.startsWith('sign_') ? 'sign' : 'glyph'} ${picture.startsWith('sign_') ? picture : `glyph_${picture}`}"></span>
    <span class="name">${in_both_languages(names)}</span>
  </button>`;

export const buttons = (list: Button[]): string => list.map(markup_of).join('');

/** Returns the buttons for the acting stack's orders. The classic layout has buttons of its own. */
const orders = (layout: '' | '2'): Button[] => [
  button(`wait_button${layout}`, 'sign_wait', ['Ждать', 'Wait'], 'W'),
  button(`defend_button${layout}`, 'sign_defend', ['Защита', 'Defend'], 'D'),
  button(`magicbook_button${layout}`, 'sign_book', ['Магия', 'Magic'], 'C'),
  button(`magicbook_button_close${layout}`, 'sign_book', ['Магия', 'Magic'], 'C', 'medal_on'),
  button(`oneskill_button${layout}`, 'sign_ability', ['Умение', 'Ability'], 'C'),
  button(`oneskill_button_close${layout}`, 'sign_ability', ['Умение', 'Ability'], 'C', 'medal_on'),
];

/** Returns the button that places the army by the next preset, before the battle. */
const shuffle = (layout: '' | '2'): Button => button(`make_ins${layout}`, 'dice', ['Расставить', 'Shuffle']);

export const turn_buttons: Button[] = [
  ...orders(''),
  button('shift_on', 'sign_melee', ['Вблизи', 'Melee'], '⇧'),
  button('shift_off', 'sign_melee', ['Вблизи', 'Melee'], '⇧', 'medal_on'),
  shuffle(''),
  button('separate_button', 'split', ['Делить', 'Split']),
  button('backarmy_button', 'take_back', ['Убрать', 'Take back']),
  button('pause_button', 'pause', ['Пауза', 'Pause']),
  button('play_button', 'play', ['Дальше', 'Play']),
  button('speed1_button', 'speed_1', ['Скорость', 'Speed']),
  button('speed2_button', 'speed_2', ['Скорость', 'Speed']),
  button('speed3_button', 'speed_3', ['Скорость', 'Speed']),
];

export const fold_buttons: Button[] = [
  button('btn_collapse', 'right', ['Свернуть', 'Fold']),
  button('btn_expand', 'left', ['Развернуть', 'Unfold']),
];

export const classic_buttons: Button[] = [...orders('2'), shuffle('2')];

export const ways_back: Button[] = [
  button('back_to_home', 'home', ['Домой', 'Home']),
  button('back_to_game', 'back', ['Назад', 'Back']),
];

export const settings_button: Button[] = [button('btn_settings', 'gear', ['Настройки', 'Settings'])];

/** The buttons that apply to the whole battle, not only to the current turn. */
export const page_buttons: Button[] = [
  button('rune_button', 'sign_rune', ['Руны', 'Runes']),
  button('rune_off_button', 'sign_rune', ['Руны', 'Runes'], undefined, 'medal_on'),
  button('info_on', 'info', ['Сведения', 'Info']),
  button('info_off', 'info', ['Сведения', 'Info'], undefined, 'medal_on'),
  button('btn_defeat', 'surrender', ['Сдаться', 'Surrender']),
  button('btn_BattleControl', 'crown', ['Передать управление', 'Hand over command']),
  button('fastbattle_on', 'fast_battle', ['Автобой', 'Automatic battle']),
  button('fastbattle_off', 'fast_battle', ['Автобой', 'Automatic battle'], undefined, 'medal_on'),
];

/**
 * The button that opens the full log. Only tall phones have room for it; elsewhere a tap on the short log does the
 * same.
 */
export const log_button = `
  <button type="button" id="open_full_log" class="medal">
    <span class="glyph glyph_log"></span>
    <span class="name">${in_both_languages(['Журнал боя', 'Battle log'])}</span>
  </button>`;

export const corner_buttons: Button[] = [
  button('help_button', 'help', ['Помощь', 'Help']),
  button('finish_return', 'star', ['Итог боя', 'Result']),
  button('fullscreen_on', 'full_screen', ['Полный экран', 'Full screen']),
  button('fullscreen_off', 'full_screen', ['Полный экран', 'Full screen'], undefined, 'medal_on'),
];

export const confirmation: Button[] = [
  button('cancel_todo', 'cross', ['Отмена', 'Cancel'], undefined, 'medal_ruby'),
  button('backward_todo', 'back', ['Назад', 'Back']),
  button('confirm_todo', 'tick', ['Подтвердить', 'Confirm'], undefined, 'medal_jade'),
];

/** Returns the plates that send the army once it has been placed. */
export const placement_plates = (layout: '' | '2'): string => `
  <button type="button" id="confirm_def_ins${layout}" class="btns_night" style="display: none">
    ${in_both_languages(['Только защищаться', 'Only defend'])}
  </button>
  <button type="button" id="confirm_ins${layout}" class="btns" style="display: none">
    ${in_both_languages(['Начать сражение', 'Begin combat'])}
  </button>`;
