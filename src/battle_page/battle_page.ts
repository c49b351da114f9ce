// Makes the battle page of the game's web site: the app's page with its windows, and everything over and beside the
// field that an ordinary battle needs. A page that opens a battle makes it anew each time, before `show_pole`.
import { numbered } from '../battle/page/controls.ts';
import { load_label_font } from '../battle/page/label_font.ts';
import { start_placement_record } from '../battle/page/placement_record.ts';
import app_page from '../client/pages/war_simple.html?raw';
import { client_loc_translate } from '../client/translate.ts';
import { type Switch, switches } from '../interface/settings/switches.ts';
import { wrapping_descriptions } from '../spellbook/effects/effect_descriptions.ts';
import * as place from './buttons.ts';
import { listen_to_page } from './page_events.ts';
import windows from './windows.html?raw';

const { buttons, in_both_languages } = place;

/** Buttons that the client places over the initiative bar. */
const bar_buttons = [
  ...[['atb_prev', 'left'] as const, ['atb_next', 'right'] as const],
  ...numbered('atb_combine', 10).map((id) => [id, 'merge'] as const),
  ...numbered('atb_separat', 10).map((id) => [id, 'split'] as const),
]
  .map(
    ([id, glyph]) =>
      `<button type="button" id="${id}" class="bar_button" style="display: none"><span class="glyph glyph_${glyph}"></span></button>`,
  )
  .join('');

/**
 * Returns the markup of the ten rune stones; the last one is rune 0. On a desktop they stand in a window of their own,
 * with ids that end in "d".
 */
const runes = (layout: '' | 'd'): string =>
  numbered('rune', 10)
    .map((id, i) => {
      const rune = (i + 1) % 10;
      const [, , russian, english] = wrapping_descriptions[`rn${rune}`]!;
      return `
        <button type="button" id="${id}${layout}">
          <img id="${id}${layout}_img" src="i/combat/runes/rune${rune}.png" alt="" />
          <span class="name">${in_both_languages([russian, english])}</span>
        </button>`;
    })
    .join('');

const beside_field = `
  <div id="area_battlefield"><div id="pole2"></div><div id="pole"></div><div id="pole3"></div></div>
  <div id="log_panel_tester" class="log_short_container" style="display: none"></div>
  <div id="log_panel" class="log_short_container" style="display: none"><div id="win_ShortLog"></div></div>
  <div class="win deck"></div>
  <div class="left_corner">
    ${buttons(place.ways_back)}${buttons(place.settings_button)}
    <div class="page_buttons">${buttons(place.page_buttons)}${place.log_button}</div>
  </div>
  <div class="right_corner"><div id="right_button"></div>${buttons(place.corner_buttons)}</div>
  <div class="turn_buttons">${buttons(place.turn_buttons)}</div>
  <div class="fold_buttons">${buttons(place.fold_buttons)}</div>
  <div class="confirmation">${buttons(place.confirmation)}</div>
  <div class="placement">${place.placement_plates('')}</div>
  <div id="timer" style="display: none"></div>
  <div id="kletka_coords" style="display: none"></div>
  ${bar_buttons}
  <div id="win_RunesDesktop" class="window_RuneClassic" style="display: none">
    <button type="button" id="rune_scroll_show_hide">
      <span id="rune_expand"><span class="plus">−</span><span class="plus" hidden>+</span></span>
      ${in_both_languages(['Руны', 'Runes'])}
    </button>
    <div>${runes('d')}</div>
  </div>`;

type Preference = Pick<Switch, 'row' | 'check_box' | 'names'>;

const preferences: Preference[] = [
  { row: 'fullscreen_setting', check_box: 'fullscreen_checkbox', names: ['Полный экран', 'Full screen'] },
  ...switches,
  { row: 'webgl_settings', check_box: 'webgl_checkbox', names: ['Ускоренная графика', 'Fast graphics'] },
];

const preference_row = ({ row, check_box, names }: Preference): string => `
  <div id="${row}_whole">
    <label id="${row}" class="check_row">${in_both_languages(names)}<input type="checkbox" id="${check_box}" /></label>
  </div>`;

export function make_battle_page(holder: HTMLElement): void {
  start_placement_record();
  load_label_font();
  holder.classList.add('site_battle');
  holder.innerHTML = app_page;
  client_loc_translate('war');
  const find = (selector: string) => holder.querySelector(selector)!;
  find('#layout_container').innerHTML = beside_field;
  find('.right_corner').append(find('#area_chat_header_area'));
  find('#area_chat_classic').insertAdjacentHTML(
    'afterbegin',
    `<div class="classic_buttons">${buttons(place.classic_buttons)}${place.placement_plates('2')}</div>`,
  );
  find('#full_container').insertAdjacentHTML('beforeend', windows);
  find('#effects_list').insertAdjacentHTML(
    'afterend',
    '<div id="hero_info_perks" style="display: none"></div>',
  );
  find('#scroll_runes .runes').innerHTML = runes('');
  find('#win_Settings .preferences').innerHTML = preferences.map(preference_row).join('');
  for (const field of holder.querySelectorAll<HTMLInputElement>('[id^="chattext"]')) {
    field.placeholder = document.documentElement.lang === 'ru' ? 'Сообщение' : 'Message';
  }
  listen_to_page(holder);
}
