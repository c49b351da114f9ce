// The seconds left in the turn, shown beside the initiative bar. The server sends them now and then; in between they
// are counted down here.
import { desktop_runes } from '../battle/constants.ts';
import { show_button, width_when_shown, write_markup } from '../battle/page/page_elements.ts';
import { shell } from '../battle/shell_border.ts';
import { battle } from '../battle/state.ts';
import { scene } from '../field/scene.ts';
import { field } from '../field/state.ts';

const no_time_limit = 950; // s
const no_time_limit_demo = 100;

let lasttimer = 0; // the number that the page shows

export function check_timer(now = Date.now()): void {
  const { total_time, count_time, demomode, battle_ended } = battle;
  if (total_time <= 0 || total_time >= (demomode ? no_time_limit_demo : no_time_limit) || battle_ended)
    return;
  battle.ctime = Math.max(0, total_time - Math.floor((now - count_time) / 1000));
  if (battle.ctime === lasttimer) return;
  lasttimer = battle.ctime;
  if (scene.ground?.inited_ground) show_button('timer');
  write_markup('timer', lasttimer);
  scale_timer();
}

const font_size = 80; // design px

/**
 * Places the timer in the middle of the space that the notch, the settings button and the runes leave beside the bar.
 */
export function scale_timer(): void {
  const timer = document.getElementById('timer');
  if (!timer) return;
  const { scr_left, atbx, atby, atb_scaling, android, combat_top, MainPixelRatio: ratio } = battle;
  const left = scr_left / ratio + width_beside_notch();
  const middle = (left + atbx / ratio + width_of_runes()) / 2;
  const size = font_size * field.scaling * atb_scaling * (android ? 0.9 : 1);
  timer.style.fontSize = `${Math.floor(size / ratio)}px`;
  timer.style.top = `${Math.floor(atby / ratio + combat_top)}px`;
  timer.style.left = `${Math.floor(middle - timer.offsetWidth / 2)}px`; // the new font size has changed its width
}

/** Returns the width of the notch and the settings button beside it, in CSS px. */
function width_beside_notch(): number {
  const is_landscape = battle.stage_width > battle.stage_height;
  if (shell.notch_width <= 0 || !is_landscape) return 0;
  const settings = document.getElementById('btn_settings');
  return shell.notch_width + (settings ? settings.offsetWidth + 5 : 0);
}

const width_of_runes = (): number =>
  !battle.android && desktop_runes && battle.player_gnom ? width_when_shown('win_RunesDesktop') : 0;
