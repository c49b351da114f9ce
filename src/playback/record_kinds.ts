// Who plays which kind of turn record, and when.
import { battle } from '../battle/state.ts';
import { luck_event, process_luck } from './damage/process_luck.ts';
import { end_battle } from './records/battle_end_record.ts';
import { attack, damage_group, further_damage } from './records/damage_records.ts';
import { defeat, die } from './records/death_records.ts';
import { gate } from './records/gating.ts';
import { add_initiative, begin_turn, follow, open_turn, set_counters } from './records/initiative.ts';
import { knock_back } from './records/knock_back.ts';
import { play_spell } from './records/magic_records.ts';
import { change_mana } from './records/mana_records.ts';
import { arrive, flee, move, slide_while_shooting } from './records/moves.ts';
import { renew_object } from './records/re_sent_object.ts';
import * as status from './records/status_records.ts';
import { drop, is_barrier } from './stream/head.ts';
import type { Pass } from './stream/pass.ts';

/** False when the record was not taken: it waits, or it is one for quiet moments. */
type AtOnce = (pass: Pass) => boolean;

/** These play while others still move. */
export const at_once: Record<string, AtOnce | undefined> = {
  n: status.tell_score,
  P: renew_object,
  b: knock_back,
  B: slide_while_shooting,
  d: further_damage,
  l: critical_strike,
};

/** So do these, but a series of spells ends before them. */
export const at_once_after_spells: Record<string, AtOnce | undefined> = { m: flee, r: arrive };

/** These play when nothing moves. */
export const when_quiet: Record<string, ((pass: Pass) => void) | undefined> = {
  '>': begin_turn,
  C: open_turn,
  U: set_counters,
  i: add_initiative,
  I: follow,
  v: () => drop(2),
  m: move,
  Y: move,
  d: attack,
  V: damage_group,
  S: play_spell,
  l: ({ object }) => process_luck(object),
  k: die,
  h: defeat,
  s: gate,
  f: end_battle,
  o: status.tell_blow,
  p: status.tell_blow,
  T: status.tell_blow,
  F: status.tell_blow,
  A: status.tell_blow,
  w: status.wait,
  O: status.change_side,
  R: status.restore_health,
  W: status.weaken,
  u: status.speed_up,
  G: status.count_runes,
  z: change_mana,
  x: change_mana,
};

/** Some of them play even when the last look at the field has found someone busy; the barriers never do. */
export const needs_rest = (): boolean => '>hkfsSdmY'.includes(battle.command[0]) || is_barrier();

const needed_objects = { first: 'mYbBrslkhopuwORGVTFAW', second: 'TFAWzx' };

/** Such a record has nothing to do. */
export function names_missing_object({ object, second }: Pass): boolean {
  const kind = battle.command[0];
  const is_missing = (kinds: string, number: number) => kinds.includes(kind) && !battle.obj[number];
  return is_missing(needed_objects.first, object) || is_missing(needed_objects.second, second);
}

/** Part of the blow that is being struck. */
function critical_strike({ object, calcComs }: Pass): boolean {
  const belongs_to_blow = battle.someactive && object === battle.lastattacker;
  if (!belongs_to_blow || luck_event() !== 'critical') return false;
  process_luck(object);
  calcComs();
  return true;
}
