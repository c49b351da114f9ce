// The controls that the battle page of the game's web site has and the app's page lacks. Only their ids are settled;
// here they are plain buttons with their id on them, hidden until the combat client shows them.

const numbered = (name: string, count: number) => Array.from({ length: count }, (_, i) => `${name}${i + 1}`);

const buttons: Record<string, string[]> = {
  Turn: [
    ...['wait_button', 'defend_button', 'wait_button2', 'defend_button2', 'shift_on', 'shift_off'],
    ...['info_on', 'info_off', 'btn_defeat', 'fastbattle_on', 'fastbattle_off', 'btn_expand', 'btn_collapse'],
    ...['backward_todo', 'btn_BattleControl'],
  ],
  Magic: [
    ...['magicbook_button', 'magicbook_button_close', 'magicbook_button2', 'magicbook_button_close2'],
    ...['oneskill_button', 'oneskill_button_close', 'oneskill_button2', 'oneskill_button_close2'],
    ...['rune_button', 'rune_off_button', 'btn_runesDesktop'],
  ],
  Placement: [
    ...['make_ins', 'confirm_ins', 'confirm_def_ins', 'make_ins2', 'confirm_ins2', 'confirm_def_ins2'],
    ...['separate_button', 'backarmy_button'],
  ],
  Replay: ['pause_button', 'play_button', 'speed1_button', 'speed2_button', 'speed3_button'],
  'Battle end': ['finish_return', 'back_to_home'],
  Settings: ['btn_settings'],
};

const hidden = 'style="display: none"';

/** The combat client places them over the initiative bar. */
const bar_buttons = {
  ...{ atb_prev: '‹', atb_next: '›' },
  ...Object.fromEntries(numbered('atb_combine', 10).map((id) => [id, '⇐'])),
  ...Object.fromEntries(numbered('atb_separat', 10).map((id) => [id, '÷'])),
};

export const site_controls = Object.entries(buttons)
  .map(([group, ids]) => {
    const row = ids
      .map((id) => `<button type="button" id="${id}" ${id === 'btn_settings' ? '' : hidden}>${id}</button>`)
      .join('');
    return `<h4>${group}</h4><div>${row}</div>`;
  })
  .join('');

const button = (id: string, text: string) => `<button type="button" id="${id}" class="btns">${text}</button>`;

const runes = numbered('rune', 10)
  .map((id) => `<button type="button" id="${id}"><img id="${id}_img" alt="${id}" /></button>`)
  .join('');
const desktop_runes = numbered('rune', 10)
  .map((id) => `<button type="button" id="${id}d">${id}</button>`)
  .join('');

/** Row, check box, name. */
const settings = [
  ['fullscreen_setting', 'fullscreen', 'Full screen'],
  ['classic_chat_setting', 'classic_chat', 'Chat beside the field'],
  ['soundon_settings', 'sound_on', 'Sound effects'],
  ['show_log_settings', 'show_log', 'Battle log'],
  ['show_uron_settings', 'show_uron', 'Damage numbers'],
  ['kvadrati_settings', 'kvadrati', 'Square cells'],
  ['submit_hod_settings', 'submit_hod', 'Confirm each move'],
  ['small_portraits_settings', 'small_portraits', 'Small portraits'],
  ['show_numbers_settings', 'show_numbers', 'Counts above all figures'],
  ['like_flash_settings', 'like_flash', 'Flat field'],
  ['webgl_settings', 'webgl', 'Fast graphics'],
];

const windows: Record<string, string> = {
  magic_book: `
    <div class="win">
      <button type="button" id="close_book" class="medal_picture win_close"><img src="img/close.png" alt="Close" /></button>
      <div class="title"><span id="book_mana" class="info_row attr_mana"></span></div>
      <div class="book_spread">
        <button type="button" id="book_prev" class="medal">◀</button>
        <div id="magic_book_page" class="book_skills_container"></div>
        <button type="button" id="book_next" class="medal">▶</button>
      </div>
    </div>`,
  scroll_runes: `${runes}${button('close_runeScroll', '✕')}`,
  win_RunesDesktop: `
    <div id="rune_scroll_show_hide">
      <span id="rune_expand"><span class="plus">−</span><span class="plus" hidden>+</span></span> Runes
    </div>
    <div>${desktop_runes}</div>`,
  win_SeparateArmy: `
    <div><img id="slider_creature1" alt="" /></div><b id="slider_count1"></b>
    <div><img id="slider_creature2" alt="" /></div><b id="slider_count2"></b>
    <div>${button('slider_but1', '−')}<input type="range" data-slider min="0" />${button('slider_but2', '+')}</div>
    ${button('btn_separate_separate_army', 'OK')}${button('btn_cancel_separate_army', 'Cancel')}`,
  win_BattleResult: `
    <h3 id="finished_head"></h3>
    <div id="finish_stars"></div>
    <div id="finalresult_text"></div>
    ${button('finish_battle_close', 'Close')}`,
  win_WatchBattle: `${button('btn_watch_WatchBattle', 'Watch')}${button('btn_continue_WatchBattle', 'Continue')}`,
  win_dialog: `
    <div id="win_dialog_txt"></div>
    ${button('win_dialog_button1', '')}${button('win_dialog_button2', '')}`,
  win_Settings: `
    <label>Sounds <input type="range" soundvol_slider /></label>
    <label>Music <input type="range" musicvol_slider /></label>
    ${settings.map(([row, box, text]) => `<div id="${row}_whole"><label id="${row}"><input type="checkbox" id="${box}_checkbox" /> ${text}</label></div>`).join('')}
    ${button('btn_close_settings', 'Close')}`,
  timer: '',
  log_panel: '<div id="win_ShortLog" class="log_short_container"></div>',
  log_panel_tester: '',
  win_FullLog: '<div id="win_FullLog_area"><div id="win_FullLog_txt"></div></div>',
  kletka_coords: '',
};

/** Those whose inside the client makes are dressed, others are bare. */
const looks: Record<string, string> = { magic_book: 'over_all', kletka_coords: '', timer: '' };

export const site_windows = [
  ...Object.entries(windows).map(
    ([id, inside]) => `<div id="${id}" class="${looks[id] ?? 'bare'}" ${hidden}>${inside}</div>`,
  ),
  ...Object.entries(bar_buttons).map(
    ([id, sign]) => `<button type="button" id="${id}" ${hidden}>${sign}</button>`,
  ),
].join('');
