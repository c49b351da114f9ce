// The interpreter: plays the turns that the server sends.
//
// Turn records pile up in `battle.command`, the turn-command stream. The interpreter, `calcComs`, takes them from its
// head. It moves nothing itself: it writes into the battle objects what they should do, in fields such as `donow`,
// `destx` or `damage`. The action driver, `doComs`, turns these fields into sequences, steps and damage that lands.
//
// One tick of the frame loop runs `doComs`, then `commandsproc` with one pass of `calcComs`, then the animation step,
// the floating numbers, the depth order and the draw.
//
// Handlers call operations that may begin another pass. Each handler therefore leaves the stream consistent first.
import type { BattleObject } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { failure_text, my_alert, report_failure } from '../battle/page/error_reports.ts';
import { battle } from '../battle/state.ts';
import { procceed_data } from '../battle_objects/object_block.ts';
import { set_pole_pos } from '../battle_objects/set_pole_pos.ts';
import { first_record, kind_of, names_missing_object } from './record_kinds.ts';
import { is_of_wave } from './records/damage_records.ts';
import { play_parallel_spell } from './records/magic_records.ts';
import { is_barrier, take_text } from './stream/head.ts';
import { plays_at_once } from './stream/spell_timing.ts';
import { number_at, type Pass, type TurnRecord } from './stream/turn_record.ts';
import { forced_pace } from './walking/moveit.ts';

/**
 * Runs one pass over the head of the stream. `magicdam` names the spell that dealt the damage in the records. `was_v`
 * is true inside a group of damage that lands without a strike.
 */
export function calcComs(magicdam = '', was_v = false): void {
  if (!battle.initialized) return;
  if (battle.someactive) battle.someactive = recount_busy();
  if (!battle.command) return;
  try {
    play_head({ magicdam, was_v, calcComs });
  } catch (failure) {
    tell_failure(failure_text(failure));
    apply_waiting_block();
  }
}

/** Shows the player a message for the first damaged record of a turn. Further ones are only reported. */
function tell_failure(text: string): void {
  if (battle.damaged_turn === battle.lastturn) report_failure(text);
  else {
    battle.damaged_turn = battle.lastturn;
    my_alert(text);
  }
}

function play_head(pass: Pass): void {
  const { command } = battle;
  if (command[0] === ' ' || command[0] === '<') {
    battle.command = ''; // the rest of the stream is ignored
    return;
  }
  const text = first_record(command);
  const record = text && { ...pass, text, object: number_at(text, 1, 4), second: number_at(text, 4, 7) };
  if (record && plays_while_others_move(record)) return;
  const waits_for_spell = battle.spellactive && !(record && is_of_wave(record));
  if (battle.someactive || waits_for_spell) return;
  if (record) play_in_quiet(record);
  else {
    battle.command = '';
    if (command.length > 1) throw new Error(`Nobody can read this turn record: ${command.slice(0, 40)}`);
  }
  apply_waiting_block();
}

/**
 * Plays a record that doesn't need a quiet field. Returns true when this pass is done with it: the record was played,
 * has to wait, or belongs to the pass around this one.
 */
function plays_while_others_move(record: TurnRecord): boolean {
  const { text, was_v } = record;
  if (text[0] === 'i' && was_v) return true; // the pass around this one plays it
  if (text[0] === 'S' && plays_at_once(text)) {
    play_parallel_spell(record);
    return true;
  }
  const at_once = kind_of(text)?.at_once;
  if (at_once?.ends_spells) battle.lastcaster = '';
  const is_due = Boolean(at_once?.when(record));
  if (is_due) {
    take_text(text.length);
    at_once!.play(record);
  }
  if (!at_once?.ends_spells) battle.lastcaster = '';
  return is_due;
}

function play_in_quiet(record: TurnRecord): void {
  const { text } = record;
  const { at_once, needs_rest, waits, stays, play } = kind_of(text)!;
  battle.someactive = battle.obj_array.some((number) => is_acting(battle.obj[number]));
  if (names_missing_object(record)) {
    take_text(text.length);
    return;
  }
  const has_other_moment = !play && at_once;
  const is_held_up = battle.someactive && (needs_rest || is_barrier(text));
  if (has_other_moment || is_held_up || waits?.(record)) return;
  if (stays) {
    if (!is_playing_head) play_head_in_place(record, play!);
    return;
  }
  take_text(text.length);
  play?.(record);
}

let is_playing_head = false;

/** Plays a record before taking it off the stream. Passes that begin meanwhile find it there and leave it alone. */
function play_head_in_place(record: TurnRecord, play: (record: TurnRecord) => void): void {
  is_playing_head = true;
  try {
    play(record);
  } finally {
    is_playing_head = false;
    take_text(record.text.length);
  }
}

/** Returns true while an object acts. A bursting bomb doesn't count: other objects may act meanwhile. */
const is_acting = ({ active, doing, traits }: BattleObject): boolean =>
  Boolean(active || doing) && !(traits.bomb && doing === 'die');

const forgotten_blow = 30; // passes

/**
 * Counts the passes of a push. Returns true when it takes too long: the blow that brings it has ended without landing,
 * or the object has slid for longer than the way across the field takes.
 */
function is_overdue(object: BattleObject): boolean {
  const { damage, damaged } = object;
  if (damage && battle.obj[damaged]?.doing) return false; // the blow has yet to land
  const across_field = forced_pace * Math.max(battle.defxn, battle.defyn);
  return ++object.donow2c > (damage ? forgotten_blow : across_field);
}

/** Returns true while an object still acts. An object whose push is overdue is put on its new cell at once. */
function recount_busy(): boolean {
  for (const number of battle.obj_array) {
    const object = battle.obj[number];
    if (!object.active && !object.doing && !object.donow2) continue;
    if (object.donow2 && is_overdue(object)) {
      object.x = Math.round(object.destxx!);
      object.y = Math.round(object.destyy!);
      object.donow2 = 0;
      object.donow2c = 0;
      set_pole_pos(object, object.x, object.y);
    }
    if (!object.traits.bomb) return true;
  }
  return false;
}

/**
 * Once the whole stream is played, applies the object block that the server sent for the last turn, if it still waits.
 */
function apply_waiting_block(): void {
  if (battle.command) return;
  const { lastturn, loaded_data, was_set_loaded_data } = battle;
  const block = loaded_data[lastturn];
  if (block && !was_set_loaded_data[lastturn]) {
    was_set_loaded_data[lastturn] = 1;
    procceed_data(block, 1);
    loaded_data[lastturn] = '';
  }
  operations.showchat?.(battle.nowturn);
}
