// The settings window: volumes, and a row with a check box for each preference.
import { type Controls, ignore_double_click } from '../../battle/page/controls.ts';
import { check_fullscreen, has_full_screen } from '../../battle/page/full_screen.ts';
import { hide_button, is_visible_element, show_button } from '../../battle/page/page_elements.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';
import { keep_engine } from '../../engine/renderer_race/check_benchmark.ts';
import { hide_windows } from '../windows.ts';
import { choose, type Switch, switches } from './switches.ts';

const window_id = 'win_Settings';

/** Opens the window, or closes it if it is open. */
export function btn_settings_release(): void {
  if (check_fullscreen() || battle.buttons_visible.win_Loader) return;
  if (is_visible_element(window_id)) {
    hide_button(window_id);
    return;
  }
  hide_windows();
  show_button(window_id);
  choose_rows();
  tick('fullscreen_checkbox', has_full_screen());
  for (const { check_box, is_on } of switches) tick(check_box, is_on());
  set_slider('soundvol_slider', battle.sound_volume);
  set_slider('musicvol_slider', battle.music_volume);
}

const check_box_of = (id: string) => document.getElementById(id) as HTMLInputElement | null;

function tick(id: string, on: boolean): void {
  const check_box = check_box_of(id);
  if (check_box) check_box.checked = on;
}

function set_slider(mark: string, volume: number): void {
  const slider = document.querySelector<HTMLInputElement>(`input[${mark}]`);
  if (slider) Object.assign(slider, { min: '0', max: '100', value: String(volume) });
}

/** Shows only the settings that make sense on this device and in this battle. */
function choose_rows(): void {
  const is_touch = Boolean(battle.android);
  const is_page_free = !battle.is_howar && !shell.kdv_app_client;
  const rows = {
    classic_chat_setting_whole: !is_touch,
    submit_hod_settings_whole: is_touch,
    show_log_settings: is_page_free && !battle.classic_chat,
    fullscreen_setting_whole: is_page_free,
    webgl_settings_whole: is_page_free,
    like_flash_settings_whole: is_page_free,
  };
  for (const [id, is_offered] of Object.entries(rows)) (is_offered ? show_button : hide_button)(id);
}

/** Returns the handler that applies a check box to its preference, whether a press or a key has changed the box. */
const follow_box = (preference: Switch) => (): void => {
  choose(preference, Boolean(check_box_of(preference.check_box)?.checked));
  show_button(window_id); // some preferences lay out the field anew, and that closes all windows
  choose_rows();
};

/** Switches to the other renderer and reloads the page, which then draws with it. */
function btn_webgl_settings_release(): void {
  battle.currentTip = battle.currentTip === 1 ? 0 : 1;
  keep_engine();
  battle.stop_drawing = true;
  window.location.reload();
}

export const settings_controls: Controls = {
  btn_settings: ignore_double_click(btn_settings_release), // it would close the window again
  btn_close_settings: btn_settings_release,
  ...Object.fromEntries(switches.map((preference) => [preference.row, { change: follow_box(preference) }])),
  webgl_settings: { change: btn_webgl_settings_release },
};
