// Applies a battle text to the battle: chat, turn records for the playback, object blocks, and the steps from the
// placement of the armies to the battle and from the battle to its end.
import { operations } from '../operations.ts';
import { failure_text, my_alert } from '../page/error_reports.ts';
import { preload_other } from '../page/home_cache.ts';
import { getURL } from '../page/navigation.ts';
import { hide_button, is_visible_element, show_button } from '../page/page_elements.ts';
import { hide_placement_controls, show_placement_buttons } from '../page/placement_controls.ts';
import { _REGWAR2 } from '../rules/battle_type_names.ts';
import { is_survival, is_tutorial } from '../rules/battle_types.ts';
import { shell } from '../shell_border.ts';
import { battle } from '../state.ts';
import { _CONST_BATTLE_INSERTION, _CONST_BATTLE_RESTRICTED } from '../texts/battle_texts.ts';
import { html } from '../texts/html.ts';
import { in_language } from '../texts/in_language.ts';
import { type BattleText, type ChatMessage, read_battle_text, type TurnRecord } from './battle_text.ts';

type RunningBattle = NonNullable<BattleText['battle']>;

/**
 * Applies an answer of the game server, but not after a reset or before a renderer is chosen: there is no battle then.
 */
export function razbor_data(answer: string) {
  if (!battle.was_benchmark || !battle.war_scr) return;
  try {
    const text = read_battle_text(answer, battle.lang);
    if (text) take_battle_text(text);
  } catch (failure) {
    my_alert(failure_text(failure));
  }
}

function take_battle_text(text: BattleText) {
  // A late answer may tell of the end again, when the player is already reading the result
  if (text.finish && !battle.battle_ended) take_finish(text);
  if (text.placement_accepted) accept_placement();
  else if (may_place() && !is_visible_element('win_SeparateArmy')) show_placement_buttons();

  if (text.reload) return getURL('home.php');
  if (text.tournament_answered) {
    hide_button('defend_button');
    hide_placement_controls();
    return getURL('tournaments.php');
  }
  if (text.restricted) return refuse_view();
  if (text.battle) take_running_battle(text.battle);
}

const may_place = () => {
  const { inserted, inssubmit, placement_out, initialized, playero } = battle;
  return !inserted && !inssubmit && !placement_out && initialized && playero > 0;
};

function take_finish({ finish, text }: BattleText) {
  battle.srt_fin = finish;
  battle.src_fin = text;
  if (battle.initialized) operations.prep_finish?.();
  battle.finished = true;
  battle.battle_ended = true;
}

function accept_placement() {
  operations.hide_atbg?.();
  battle.inssubmit = true;
  battle.turn_after_insert = true;
  battle.was_insert = true;
  hide_button('defend_button');
  hide_placement_controls();
  operations.end_light?.();
}

function refuse_view() {
  operations.set_status_text?.(in_language(_CONST_BATTLE_RESTRICTED));
  battle.bt_restricted = true;
  hide_button('win_Loader');
  hide_button('info_on');
  operations.set_cursor?.(0);
}

function take_running_battle(state: RunningBattle) {
  if (state.objects && !battle.inserted) {
    if (!state.placement) end_placement();
    else if (battle.loadedinsertion) return;
    else begin_placement();
  }
  take_timer(state.seconds);
  if (state.chat) {
    battle.lastmess = keep_messages(state.chat, battle.chatmes, battle.chatturn, battle.lastmess);
    operations.showchat?.(battle.nowturn);
  }
  if (state.chat2) {
    battle.lastmess2 = keep_messages(state.chat2, battle.chatmes2, battle.chatturn2, battle.lastmess2);
    operations.showchat?.(battle.nowturn);
  }
  if (state.score && is_survival(battle.btype)) {
    Object.assign(battle, state.score);
    operations.showmitnv?.();
  }
  const new_turns = state.turns !== undefined && take_turns(state.turns);
  battle.turn_after_insert = false;
  if (state.objects && !is_overtaken(state)) take_objects(state.objects);
  if (new_turns && battle.initialized) operations.calcinitiative?.(-1);
}

/** Returns true for an answer that a newer one has overtaken. Its objects are those of a past turn. */
function is_overtaken({ placement, turns = [] }: RunningBattle): boolean {
  if (placement) return battle.inserted;
  return turns.length > 0 && turns.every(({ turn }) => turn < battle.lastturn);
}

function begin_placement() {
  battle.loadedinsertion = true;
  battle.lastturn = -1;
  operations.set_status_text?.(in_language(_CONST_BATTLE_INSERTION));
}

/** Ends the placement with the first answer about the battle itself, whose objects are built anew. */
function end_placement() {
  show_button('win_Loader');
  battle.initialized = false;
  if (!shell.kdv_app_client && !battle.slow_fps) {
    Object.assign(battle, { fps_time: Date.now(), fps_test: 0, fps_test_ok: 0 });
  }
  battle.got_data = '';
  battle.last_counters = ''; // the new objects need them again, even if nothing has changed
  operations.clearsteki?.();
  operations.set_status_text?.('');
  operations.set_warning_text?.('');
  hide_placement_controls();
  battle.inserted = true;
  operations.check_initialized();
}

/** Corrects the countdown when it is wrong by more than 3 seconds. Otherwise it runs on its own. */
function take_timer(seconds: number) {
  if (!(Math.abs(seconds - battle.ctime) > 3)) return;
  battle.ctime = seconds;
  battle.total_time = seconds;
  battle.count_time = Date.now();
}

/** Keeps messages until their turn is played. Returns the highest message number. */
function keep_messages(messages: ChatMessage[], texts: string[], turns: number[], last: number): number {
  for (const { id, turn, text } of messages) {
    texts[id] = text + html('end');
    turns[id] = turn;
  }
  return Math.max(last, ...messages.map(({ id }) => id));
}

/** Passes new turn records to the playback. Answers overlap, so records up to the last known turn are left out. */
function take_turns(turns: TurnRecord[]): boolean {
  operations.reset_temp_magic?.();
  const known = !battle.inserted && battle.lastturn === -1 ? -2 : battle.lastturn;
  let taken = false;
  for (const { turn, commands, initiative } of turns) {
    const is_new = turn > known;
    if (is_new) {
      taken = true;
      operations.hidehintarrows?.();
      battle.command += commands;
      battle.lastturn = turn;
      battle.movemouse = true;
      preload_at_turn(turn);
    }
    if (!initiative || turn < battle.lastturn) continue; // earlier counters would set the clock back
    const counters = `${turn}${initiative}`;
    const is_repeated = !is_new && counters === battle.last_counters;
    if (is_repeated) continue; // they would close the magic book, and let the effects age once more
    battle.last_counters = counters;
    battle.command += initiative;
    battle.completed = false; // the acting stack's zone is made anew
  }
  if (taken) {
    battle.completed = false;
    operations.prepare_field?.();
  }
  return taken;
}

function preload_at_turn(turn: number) {
  const { btype } = battle;
  if (btype === _REGWAR2 && shell.kdv_app_client && turn === 6) battle.was_preload2 = false;
  if (is_tutorial(btype) && turn > 2 && !battle.was_preload2) preload_other();
}

/** Takes an object block. The first one builds the objects; a later one waits until its turn has been played. */
function take_objects(block: string) {
  if (!battle.got_data) {
    battle.got_data = block;
    operations.init_this_obj?.();
    return;
  }
  for (const turn of Object.keys(battle.loaded_data)) {
    if (Number(turn) < battle.lastturn) battle.loaded_data[Number(turn)] = '';
  }
  battle.loaded_data[battle.lastturn] = block;
}
