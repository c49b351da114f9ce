// The order channel. It sends what the player does, one order at a time. An order that fails isn't sent again; instead
// a warning asks the player to repeat it.
import { operations } from '../operations.ts';
import { show_placement_buttons } from '../page/placement_controls.ts';
import { _REGWAR1 } from '../rules/battle_type_names.ts';
import { shell } from '../shell_border.ts';
import { battle } from '../state.ts';
import { _CONST_BATTLE_ERROR, _CONST_BATTLE_WAITING } from '../texts/battle_texts.ts';
import { in_language, type Words } from '../texts/in_language.ts';
import { first_step_query, guest_query, hero_war_query, is_nameless, take_identity } from './identity.ts';
import { razbor_data } from './razbor_data.ts';
import { make_request_channel } from './request_channel.ts';

const patience = 2000; // ms after which the player is told that the answer is late
const shortest_look = 4000; // ms for which a warning stays at least, so that it can be read

let steps_before = 0; // number of the battle's steps when the order was sent
let warned_at = 0; // when the current warning appeared, ms; 0 none
let late_answer: ReturnType<typeof setTimeout> | undefined;

/** The order channel. While its `loading` is set, the input accepts no orders. */
export const loader = make_request_channel({
  load({ status, text, headers }) {
    if (status !== 200) return ask_to_repeat();
    battle.placement_out = false;
    if (is_nameless()) take_identity(headers);
    if (is_nameless()) return ask_to_repeat(); // no further order could name the battle
    razbor_data(text);
    stop_waiting();
  },
  error: ask_to_repeat,
});

/** Counts the steps of the battle: each turn, and before them the acceptance of the placement. */
const count_steps = () => battle.lastturn + Number(battle.inssubmit);

/** Returns true when the battle has gone on since the last order, whatever has become of the order's own answer. */
const is_carried_out = () => count_steps() > steps_before;

function stop_waiting() {
  clear_warning();
  if (!loader.loading) return; // a poll has already brought the turn
  loader.loading = battle.placement_out = false;
  if (!battle.someactive) operations.set_cursor?.(0);
  offer_again();
}

function ask_to_repeat() {
  if (is_carried_out()) return stop_waiting();
  loader.loading = battle.placement_out = false;
  if (shell.kdv_app_client && battle.btype === _REGWAR1 && battle.lastturn === 1) {
    operations.try_change_reg_server?.();
  }
  warn(_CONST_BATTLE_ERROR);
  if (!battle.inserted && !battle.inssubmit && battle.playero > 0) show_placement_buttons();
  offer_again();
}

/** If an order has changed nothing, brings back the buttons that it has hidden, and a beginner's arrows. */
function offer_again() {
  // After a touch its target is still lit. A mouse may be at rest, and its cursor still shows that the order is waiting
  if (battle.android) battle.cancel_was = true;
  else battle.movemouse = true;
  if (!battle.completed || battle.finished) return;
  if (battle.activeobj > 0) operations.show_war_buttons?.();
  if (battle.show_hint_arrow) operations.show_path_to_enemy?.();
}

function warn(text: Words) {
  warned_at = Date.now();
  operations.set_warning_text?.(in_language(text));
}

function clear_warning() {
  if (!warned_at) return;
  warned_at = 0;
  operations.set_warning_text?.('');
}

/**
 * Other channels call this after every answer, about once a second. Such an answer may bring what has come of an order
 * whose own answer is late or lost. Otherwise it says nothing about an order that is still waiting or has just failed,
 * and only a warning that has been shown long enough is cleared.
 */
export function review_order() {
  if (is_carried_out()) stop_waiting();
  else if (!loader.loading && Date.now() - warned_at > shortest_look) clear_warning();
}

/** Hides the buttons of the turn, because nothing else can be ordered until the answer comes. */
function begin_to_wait() {
  steps_before = count_steps();
  clear_warning();
  operations.hide_war_buttons?.(false);
  clearTimeout(late_answer);
  late_answer = setTimeout(() => loader.loading && warn(_CONST_BATTLE_WAITING), patience);
}

/** Sends an order. `query` is the name of the server's script with its keys. */
export function loadmy(query: string) {
  loader.loading = true;
  operations.set_cursor?.(-1);
  begin_to_wait();
  if (battle.android) {
    operations.show_coords?.(0, 0);
    operations.hide_mini_info?.();
  }
  loader.get(`${shell.server_name}${query}${hero_war_query()}${first_step_query()}${guest_query()}`);
  operations.hidehintarrows?.();
  operations.hide_reghint?.();
}

/** Sends the placement of the army. */
export function post_load(body: string) {
  battle.placement_out = true;
  begin_to_wait();
  loader.post('battle.php', body);
}
