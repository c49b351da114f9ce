// Size and count of the initiative bar's cells, and the room that the field leaves for them.
import { atb_height_def, atb_width_def, original_width } from '../../battle/constants.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';

const bar_room = 136; // design px below the field
const home_line = 26; // design px for the home line of an iPhone held sideways
const beside_notch = 0.9; // factor for the cells' size on screens with a notch

/** Computes the bar's sizes and the room below the field. Called when settings change them and in every layout pass. */
export function set_atb_size(): void {
  const { classic_chat, like_flash, android, small_portraits, iOS } = battle;
  const has_site_layout = Boolean(classic_chat && like_flash);
  if (shell.notch_width > 0) {
    battle.atb_width = Math.round(atb_width_def * beside_notch);
    battle.atb_height = Math.round(atb_height_def * beside_notch);
  }
  document.body.style.backgroundColor = has_site_layout && !android ? '#ddd9cd' : 'black';
  const scaling = small_portraits ? 0.5 : has_site_layout ? 0.75 : 1;
  const shift = iOS && window.innerWidth > window.innerHeight ? home_line : 0;
  // The page's buttons stand beside the bar and above it
  document.body.style.setProperty('--home_line', `${(100 * shift) / original_width}vw`);
  document.body.classList.toggle('small_portraits', Boolean(small_portraits));
  battle.atb_scaling = scaling;
  battle.pole_bottom = bar_room * scaling + shift;
  battle.atb_count = battle.atb_cnt = Math.floor(10 / scaling);
  battle.atb_top = (battle.pole_bottom - battle.atb_height * scaling - shift) / 2 + 2;
}
