// An ordinary battle of the site. The player places his army, every turn has a time limit, the player can leave the
// fight to the computer, and spectators can read the chat.
import { randomInt } from 'node:crypto';
import { addzero } from '../../../src/battle/numbers.ts';
import { _NEWGROUP } from '../../../src/battle/rules/battle_type_names.ts';
import { battle } from '../../../src/battle/state.ts';
import type { Action } from '../actions.ts';
import { open_battle } from '../armies.ts';
import { choose_action } from '../computer.ts';
import { call_next, type Fight, go_on, play, play_turn, player_army, turns_since } from '../fight.ts';
import { in_battle, type OwnBattle } from '../own_battle.ts';
import type { Stack } from '../stacks.ts';
import {
  type Army,
  battle_objects,
  columns,
  count_of_factions,
  type Leader,
  make_army,
  rows,
} from './armies.ts';
import { type Line, lines_since, say } from './chat.ts';
import { live_objects } from './live_objects.ts';
import { placement_objects, read_placement } from './placement.ts';
import { report_end } from './report.ts';

export interface SiteBattle extends Fight {
  own: OwnBattle;
  /** A secret number that proves that an order comes from the player. */
  player: number;
  leader: Leader;
  armies: { player: Army; enemy: Army };
  /** The object records with which the battle began; '' while the player places his army. */
  objects: string;
  chat: Line[];
  allied_chat: Line[];
  /** The time at which the player will have seen all turns, in ms. */
  seen_at: number;
  /** The time at which the computer acts for the player, in ms. */
  deadline: number;
}

const placement_time = 120_000;
export const turn_time = 90_000;
const automatic_lead = 2500; // ms; the client asks once a second and should always have a turn to play

export function begin_site_battle(leader: Leader): SiteBattle {
  const race = 1 + Math.floor(Math.random() * count_of_factions);
  return {
    ...{ own: {}, turns: [''], is_over: false, is_automatic: false, report: report_end },
    ...{ player: randomInt(1_000_000, 1_000_000_000), leader, objects: '', chat: [], allied_chat: [] },
    armies: {
      player: make_army(leader),
      enemy: make_army({ ...leader, name: 'Соперник#Rival', race, sex: 0 }),
    },
    ...{ seen_at: 0, deadline: Date.now() + placement_time },
  };
}

function begin_fight(site_battle: SiteBattle, placed?: Stack[]): void {
  const { own, armies } = site_battle;
  site_battle.objects = battle_objects(armies.player, armies.enemy, placed);
  in_battle(own, () => {
    battle.umelka[1] = armies.player.skills;
    battle.umelka[2] = armies.enemy.skills;
    open_battle(_NEWGROUP, site_battle.objects, { defxn: columns + 2, defyn: rows });
    site_battle.turns.push(call_next());
    go_on(site_battle);
  });
  give_time(site_battle, site_battle.turns.slice(1));
}

/**
 * Sets the deadline. The player's time starts once he has seen all turns. In an automatic battle the computer acts a
 * little before that.
 */
function give_time(site_battle: SiteBattle, news: string[]): void {
  const start = Math.max(Date.now(), site_battle.seen_at);
  site_battle.seen_at = news.reduce((time, turn) => time + playing_time(turn), start);
  site_battle.deadline = site_battle.seen_at + (site_battle.is_automatic ? -automatic_lead : turn_time);
}

const move_or_blow = /m\d{7}|d\d{16}/g;

/** Estimates how long the client plays a turn, in ms. A spell takes as long as a blow. */
export const playing_time = (turn: string): number => 300 + 520 * (turn.match(move_or_blow)?.length ?? 1);

/** Makes the player's stack act, then all others until his next turn. In an automatic battle only one stack acts. */
export function act(site_battle: SiteBattle, action: Action): void {
  const { own, turns, is_automatic } = site_battle;
  const known = turns.length;
  in_battle(own, () => (is_automatic ? play_turn : play)(site_battle, action));
  give_time(site_battle, turns.slice(known));
}

/** Acts for a player whose time has run out: the computer places his army, or takes his turn. */
export function let_time_pass(site_battle: SiteBattle): void {
  while (!site_battle.is_over && Date.now() >= site_battle.deadline) {
    if (!site_battle.objects) begin_fight(site_battle);
    else act(site_battle, (actor) => choose_action(actor)(actor));
  }
}

export function place_army(site_battle: SiteBattle, text: string): boolean {
  const placed = read_placement(site_battle.armies.player, text);
  if (!placed || site_battle.objects) return false;
  begin_fight(site_battle, placed);
  return true;
}

/** Hands the player's army over to the computer, or gives it back. Returns false when there is no army to command. */
export function set_automatic(site_battle: SiteBattle, is_automatic: boolean): boolean {
  if (!site_battle.objects || site_battle.is_over) return false;
  if (site_battle.is_automatic === is_automatic) return true;
  site_battle.is_automatic = is_automatic;
  const { own, turns } = site_battle;
  const known = turns.push(who_commands(site_battle));
  if (!is_automatic) in_battle(own, () => go_on(site_battle));
  give_time(site_battle, turns.slice(known));
  return true;
}

/** Returns the record that says whether the computer plays the hero's army. */
function who_commands({ own, is_automatic }: SiteBattle): string {
  const hero = addzero(own.heroes![player_army], 3);
  return `S${is_automatic ? 'ato' : 'at2'}${hero}`.padEnd(19, '0');
}

/** Adds a line of the player to the chat. If it begins with "!", only allies can read it. */
export function speak({ chat, allied_chat, leader, turns }: SiteBattle, words: string): void {
  say(words.startsWith('!') ? allied_chat : chat, leader.name, words, turns.length - 1);
}

/** What a client has already received: the last turn, and the last line of each channel. */
export interface Known {
  turn: number;
  line: number;
  /** Undefined if the client is no ally. */
  allied_line?: number;
}

const just_come = -2;

/** Returns everything that the client doesn't know yet. */
export function news_since(site_battle: SiteBattle, known: Known): string {
  const { turns, objects, chat, allied_chat, armies, deadline, own, is_over } = site_battle;
  const seconds = Math.min(999, Math.max(0, Math.ceil((deadline - Date.now()) / 1000)));
  const last = turns.length - 1;
  const is_late = known.turn === just_come && last > 1;
  const present = is_late ? last : 0;
  const heading = [
    `t=${addzero(seconds, 3)}`,
    lines_since('chat=', chat, known.line, present),
    known.allied_line === undefined ? '' : lines_since('>>chat2=', allied_chat, known.allied_line, present),
  ].join('');
  if (!objects) {
    return `${heading}insertion/${known.turn === just_come ? placement_objects(armies.player) : ''}`;
  }
  if (is_late) {
    const armies_now = in_battle(own, () => live_objects(objects));
    const end = is_over ? turns[last].slice(turns[last].search(/Smnk|f</)) : '';
    const command = site_battle.is_automatic && !is_over ? who_commands(site_battle) : '';
    return `${heading}insok~zturns=>${last}:${command}${end};/${armies_now}`;
  }
  const news = turns_since(site_battle, known.turn);
  return heading + (known.turn < 0 ? `insok~z${news}/${objects}` : news);
}
