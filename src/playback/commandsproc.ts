// Drives the playback. In every full tick it opens the windows of a beginner's battle that are due, and lets the
// interpreter take the next turn records. Every few ticks it also reads the keys.
import { operations } from '../battle/operations.ts';
import { KeyisDown, key } from '../battle/page/key_state.ts';
import { hide_button, is_visible_element } from '../battle/page/page_elements.ts';
import { _QUESTWAR } from '../battle/rules/battle_type_names.ts';
import { is_tutorial } from '../battle/rules/battle_types.ts';
import { shell } from '../battle/shell_border.ts';
import { battle } from '../battle/state.ts';
import { lead_on } from './battle_end/showfinish.ts';
import { calcComs } from './calc_coms.ts';
import { open_due_windows } from './tutorial/beginner_steps.ts';

const calls_between_looks = 4;

let ccounter = 0; // calls so far

/** Also called before the buttons of a turn are shown, so it may run inside a pass of the interpreter. */
export function commandsproc(): void {
  if (!battle.android && battle.inserted && ++ccounter % calls_between_looks === 0) look_at_keys();
  if (battle.obj[battle.activeobj]?.traits.firstaid) battle.magicuse = 'firstaid';
  if (is_tutorial(battle.btype)) battle.soundon = 0;
  if (!battle.initialized) return;
  ask_for_sounds();
  if (battle.finished && is_tutorial(battle.btype)) lead_on();
  else if (battle.firstbattle && !is_visible_element('win_dialog')) open_due_windows();
  if (!battle.gpause) calcComs();
}

/** Reads Shift and Ctrl. While Ctrl is down, the hover shows information about the stack under the pointer. */
function look_at_keys(): void {
  battle.shiftdown = KeyisDown(key.shift);
  battle.ctrldown = KeyisDown(key.ctrl);
  const { x, y } = battle.mousePos;
  if (battle.ctrldown) operations.onMouseMoveFlash?.(false, x, y);
}

/**
 * Asks players on the web site once, before their first battle with sounds. In the app sounds are on without asking.
 */
function ask_for_sounds(): void {
  if (battle.soundeff !== -1 || is_tutorial(battle.btype) || battle.btype === _QUESTWAR) return;
  hide_button('win_Loader');
  if (shell.kdv_app_client) battle.soundeff = 1;
  else operations.show_sound_dialog?.();
}
