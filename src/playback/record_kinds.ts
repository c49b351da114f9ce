// The kinds of turn records: how long each is, what it needs, when it plays and which function plays it.
import { is_visible_element } from '../battle/page/page_elements.ts';
import { battle } from '../battle/state.ts';
import { total_health } from '../forecast/losses.ts';
import { luck_event, process_luck } from './damage/process_luck.ts';
import { end_battle } from './records/battle_end_record.ts';
import { attack, damage_group, further_damage, is_further_damage } from './records/damage_records.ts';
import { defeat, die } from './records/death_records.ts';
import { gate } from './records/gating.ts';
import { add_initiative, begin_turn, follow, open_turn, set_counters } from './records/initiative.ts';
import { knock_back } from './records/knock_back.ts';
import { play_spell } from './records/magic_records.ts';
import { change_mana } from './records/mana_records.ts';
import { arrive, flee, is_fleeing, move, slide_while_shooting } from './records/moves.ts';
import { renew_object } from './records/re_sent_object.ts';
import * as status from './records/status_records.ts';
import { number_at, type TurnRecord } from './stream/turn_record.ts';
import { showqhint } from './tutorial/quest_hint.ts';

type Play = (record: TurnRecord) => void;

interface RecordKind {
  /** In characters. For records of varying length a function, which returns NaN while the record's end is missing. */
  length: number | ((stream: string) => number);
  /** Which of the record's two objects must exist. If one of them is missing, the record is dropped. */
  objects?: 'first' | 'second' | 'both';
  /** Plays the record when nothing moves. It has been taken off the stream by then, unless it `stays`. */
  play?: Play;
  /**
   * The record also waits if the check right before playing finds an object busy. Other kinds then play all the same.
   */
  needs_rest?: true;
  /** Returns true while the record has to wait for something else. */
  waits?: (record: TurnRecord) => boolean;
  /** The record stays on the stream while it is played. */
  stays?: true;
  /** Plays the record while others still move, as soon as `when` returns true. */
  at_once?: { when: (record: TurnRecord) => boolean; play: Play; ends_spells?: true };
}

const up_to = (mark: string) => (stream: string) => {
  const place = stream.indexOf(mark, 1);
  return place < 0 ? Number.NaN : place + mark.length;
};

const is_there = ({ object }: TurnRecord) => Boolean(battle.obj[object]);
const tells_blow = { objects: 'first', play: status.tell_blow } as const;

const kinds: Record<string, RecordKind | undefined> = {
  // Turns and counters
  '>': { length: up_to(':'), needs_rest: true, play: begin_turn },
  C: { length: 10, play: open_turn },
  U: {
    length: (stream) => (number_at(stream, 1, 4) >= 4 ? number_at(stream, 1, 4) : Number.NaN),
    play: set_counters,
  },
  i: { length: 8, play: add_initiative },
  I: { length: 8, play: follow },
  v: { length: 2 },

  // Movement
  m: {
    length: 8,
    objects: 'first',
    needs_rest: true,
    waits: is_hit_first,
    play: move,
    at_once: { when: is_fleeing, play: flee, ends_spells: true },
  },
  Y: { length: 10, objects: 'first', needs_rest: true, waits: is_hit_first, play: move },
  r: { length: 8, objects: 'first', at_once: { when: may_come, play: arrive, ends_spells: true } },
  b: { length: 8, objects: 'first', at_once: { when: is_there, play: knock_back } },
  B: { length: 8, objects: 'first', at_once: { when: is_there, play: slide_while_shooting } },
  s: { length: 13, objects: 'first', needs_rest: true, play: gate },

  // Blows and deaths
  d: {
    length: 17,
    needs_rest: true,
    waits: (record) => record.was_v || is_hit_first(record),
    play: attack,
    at_once: { when: is_further_damage, play: further_damage },
  },
  V: { length: 7, objects: 'first', play: damage_group },
  k: { length: 4, objects: 'first', needs_rest: true, play: die },
  // Stays on the stream: working out the order of turns may begin another pass, which must not read on yet
  h: { length: 4, objects: 'first', needs_rest: true, stays: true, play: defeat },
  l: {
    length: up_to('^'),
    objects: 'first',
    play: process_luck,
    at_once: { when: is_part_of_blow, play: strike_critically },
  },
  o: { length: 4, ...tells_blow },
  p: { length: 4, ...tells_blow },
  T: { length: 7, ...tells_blow, objects: 'both' },
  F: { length: 7, ...tells_blow, objects: 'both' },
  A: { length: 7, ...tells_blow, objects: 'both' },

  // Magic
  S: { length: 19, needs_rest: true, waits: is_damage_waiting, play: play_spell },

  // States
  w: { length: 4, objects: 'first', play: status.wait },
  O: { length: 10, objects: 'first', play: status.change_side },
  R: { length: 7, objects: 'first', play: status.restore_health },
  W: { length: 7, objects: 'both', play: status.weaken },
  u: { length: 4, objects: 'first', play: status.speed_up },
  G: { length: 8, objects: 'first', play: status.count_runes },
  z: { length: 10, objects: 'second', play: change_mana },
  x: { length: 10, objects: 'second', play: change_mana },

  // The battle
  P: {
    length: (stream) => 7 + number_at(stream, 4, 7),
    at_once: { when: () => !battle.someactive && !battle.somedamaged, play: renew_object },
  },
  n: { length: 14, at_once: { when: () => true, play: status.tell_score } },
  H: {
    length(stream) {
      const title = number_at(stream, 6, 10);
      return 14 + title + number_at(stream, 10 + title, 14 + title);
    },
    at_once: { when: () => !is_visible_element('win_Mission'), play: showqhint },
  },
  f: { length: up_to('|#'), needs_rest: true, waits: is_loss_shown, play: end_battle },
};

export const kind_of = (text: string): RecordKind | undefined =>
  Object.hasOwn(kinds, text[0]) ? kinds[text[0]] : undefined;

/** Returns the record at the head of a stream, or undefined if its kind is unknown or it is cut short. */
export function first_record(stream: string): string | undefined {
  const length = kind_of(stream)?.length ?? Number.NaN;
  const end = typeof length === 'number' ? length : length(stream);
  return end > 0 && end <= stream.length ? stream.slice(0, end) : undefined;
}

export function names_missing_object({ text, object, second }: TurnRecord): boolean {
  const needed = kind_of(text)?.objects;
  const is_missing = (order: 'first' | 'second', number: number) =>
    (needed === order || needed === 'both') && !battle.obj[number];
  return is_missing('first', object) || is_missing('second', second);
}

/**
 * A stack has to lie before it can rise. Returns false while it falls, and while damage waits that will kill it or that
 * comes without a blow, as from fire or a trap.
 */
function may_come({ object: number }: TurnRecord): boolean {
  const object = battle.obj[number];
  if (!object || object.donow === 'd' || object.doing.startsWith('die')) return false;
  return object.damaged >= 0 && !(object.damaged && object.damage >= total_health(object));
}

/** Returns true while an object has yet to feel a blow. It feels the blow before it does something itself. */
function is_hit_first({ object }: TurnRecord): boolean {
  return Boolean(battle.obj[object]?.damaged);
}

/** Returns true while any damage has yet to land. Magic may heal the stack that it hurts, or raise it when it has died. */
function is_damage_waiting(): boolean {
  return battle.obj_array.some((number) => battle.obj[number].damaged);
}

/** Returns true while a number with the losses of the last blow is still rising. The result window would cover it. */
function is_loss_shown(): boolean {
  return battle.obj_array.some((number) => battle.obj[number].uron_stage);
}

/** Returns true for a critical hit that belongs to the blow being struck. */
function is_part_of_blow({ text, object }: TurnRecord): boolean {
  return battle.someactive && object === battle.lastattacker && luck_event(text) === 'critical';
}

function strike_critically(record: TurnRecord): void {
  process_luck(record);
  record.calcComs();
}
