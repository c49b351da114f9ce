// The order channel: what the player does goes out here, one order at a time. An order that fails is not sent
// again; a warning asks the player to repeat it.
import { operations } from '../operations.ts';
import { show_placement_buttons } from '../page/placement_controls.ts';
import { _REGWAR1 } from '../rules/battle_type_names.ts';
import { shell } from '../shell_border.ts';
import { battle } from '../state.ts';
import { _CONST_BATTLE_ERROR } from '../texts/battle_texts.ts';
import { in_language } from '../texts/in_language.ts';
import { first_step_query, guest_query, hero_war_query, is_nameless, take_identity } from './identity.ts';
import { razbor_data } from './razbor_data.ts';
import { make_request_channel } from './request_channel.ts';

let was_warning = false;

/** While its `loading` is set, input takes no orders. */
export const loader = make_request_channel({
  load({ status, text, headers }) {
    if (status === 200) {
      if (is_nameless()) take_identity(headers);
      if (is_nameless()) return ask_to_repeat(); // no further order could name the battle
      razbor_data(text);
    }
    loader.loading = false;
    clear_warning();
    if (!battle.someactive) operations.set_cursor?.(0);
    point_again();
  },
  error: ask_to_repeat,
});

function ask_to_repeat() {
  loader.loading = false;
  operations.check_drawings?.();
  if (shell.kdv_app_client && battle.btype === _REGWAR1 && battle.lastturn === 1) {
    operations.try_change_reg_server?.();
  }
  was_warning = true;
  operations.set_warning_text?.(in_language(_CONST_BATTLE_ERROR));
  if (!battle.inserted && !battle.inssubmit && battle.playero > 0) show_placement_buttons();
  point_again();
}

/** When nothing has come of an order, a beginner still needs the arrows that it took away. */
function point_again() {
  if (battle.show_hint_arrow && battle.completed && !battle.finished) operations.show_path_to_enemy?.();
}

/** Takes the warning of a failed order away. */
export function clear_warning() {
  if (!was_warning) return;
  was_warning = false;
  operations.set_warning_text?.('');
}

/** Sends an order: script name and its keys. */
export function loadmy(query: string) {
  loader.loading = true;
  operations.set_cursor?.(-1);
  if (battle.android) {
    operations.show_coords?.(0, 0);
    operations.hide_mini_info?.();
  }
  loader.get(`${shell.server_name}${query}${hero_war_query()}${first_step_query()}${guest_query()}`);
  operations.hidehintarrows?.();
}

/** Sends the placement of the army. */
export const post_load = (body: string) => loader.post('battle.php', body);
