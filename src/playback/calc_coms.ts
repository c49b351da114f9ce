// How the server's turns come to life.
//
// Turn records pile up in `battle.command`, the turn-command stream. The interpreter, `calcComs`, takes them from its
// head and moves nothing itself: it writes wishes into the battle objects, such as `donow`, `destx` or `damage`. The
// action driver, `doComs`, turns wishes into sequences, steps and damage that lands.
//
// One tick of the frame loop: `doComs`, then `commandsproc` with one pass of `calcComs`, then the animation step, the
// floating numbers, the depth order and the draw.
//
// Handlers call out to operations that may begin another pass, so each leaves a consistent stream first.
import type { BattleObject } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { failure_text, my_alert } from '../battle/page/error_reports.ts';
import { battle } from '../battle/state.ts';
import { procceed_data } from '../battle_objects/object_block.ts';
import { set_pole_pos } from '../battle_objects/set_pole_pos.ts';
import {
  at_once,
  at_once_after_spells,
  names_missing_object,
  needs_rest,
  when_quiet,
} from './record_kinds.ts';
import { play_parallel_spell } from './records/magic_records.ts';
import { drop, number_at } from './stream/head.ts';
import { is_parallel_spell } from './stream/parallel_spells.ts';
import type { Pass } from './stream/pass.ts';
import { record_length } from './stream/record_length.ts';
import { showqhint } from './tutorial/quest_hint.ts';

/**
 * One pass over the head of the stream. `magicdam` names the spell whose damage the records tell; `was_v` is true within
 * a group of damage without a strike.
 */
export function calcComs(magicdam = '', was_v = false): void {
  if (!battle.initialized) return;
  if (battle.someactive) battle.someactive = recount_busy();
  const { command } = battle;
  if (!command) return;
  try {
    play_head({ object: number_at(1, 4), second: number_at(4, 7), magicdam, was_v, calcComs });
  } catch (failure) {
    // The record must not stay at the head, or the battle would be over
    if (battle.command === command) battle.command = command.slice(record_length() ?? command.length);
    my_alert(failure_text(failure));
    apply_waiting_block();
  }
}

function play_head(pass: Pass): void {
  const kind = battle.command[0];
  if (kind === ' ' || kind === '<') {
    battle.command = ''; // nothing that follows counts
    return;
  }
  const length = record_length();
  if (length) {
    if (kind === 'i' && pass.was_v) return; // the pass around this one takes it
    if (kind === 'H') {
      battle.command = showqhint(battle.command);
      return;
    }
    if (at_once[kind]?.(pass)) {
      battle.lastcaster = '';
      return;
    }
    if (kind === 'S' && is_parallel_spell(battle.command)) {
      play_parallel_spell(pass);
      return;
    }
    battle.lastcaster = '';
    if (at_once_after_spells[kind]?.(pass)) return;
  }
  const is_spell_playing = battle.spellactive && !battle.flamewave_active;
  if (battle.someactive || is_spell_playing || battle.command.length < 2) return;
  play_in_quiet(pass, length);
  apply_waiting_block();
}

function play_in_quiet(pass: Pass, length: number | undefined): void {
  const kind = battle.command[0];
  if (!length) throw new Error(`Nobody can read this turn record: ${battle.command.slice(0, 40)}`);
  battle.someactive = battle.obj_array.some((number) => is_acting(battle.obj[number]));
  if (names_missing_object(pass)) drop(length);
  else if (pass.was_v && kind === 'd') return;
  else if (!battle.someactive || !needs_rest()) when_quiet[kind]?.(pass);
}

/** A bomb may burst while others go on. */
const is_acting = ({ active, doing, traits }: BattleObject): boolean =>
  Boolean(active || doing) && !(traits.bomb && doing === 'die');

const longest_push = 30; // passes

/** Whether an object still acts. One that is pushed for too long stands on its new cell at once. */
function recount_busy(): boolean {
  for (const number of battle.obj_array) {
    const object = battle.obj[number];
    if (!object.active && !object.doing && !object.donow2) continue;
    if (object.donow2 && ++object.donow2c > longest_push) {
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

/** The objects as the server has them after the last turn, if they still wait when all of it is played. */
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
