// Reads what a player wants the acting stack to do.
import type { BattleObject } from '../../src/battle/battle_object.ts';
import { cell_code } from '../../src/battle/rules/cell_codes.ts';
import { can_stand, cell_index, getmap, object_at } from '../../src/battle/rules/cell_maps.ts';
import { is_playable, same_cell } from '../../src/battle/rules/cells.ts';
import { battle } from '../../src/battle/state.ts';
import { can_shoot } from '../../src/input/targets/shot.ts';
import { can_be_struck_from } from '../../src/input/targets/strike.ts';
import { type Action, attack, defend, move_to, surrender, wait } from './actions.ts';
import type { Fight } from './fight.ts';
import { cast } from './spells.ts';
import { record } from './turn_records.ts';

export type Report = (line: string) => void;

/**
 * Returns what the player orders the acting stack to do, or undefined when there is nothing to carry out. An order for
 * an earlier turn has been obeyed already: it was sent twice, or its answer was lost. An order for another stack of the
 * player means that his client has the wrong order of turns. The server's counters are then sent to set it right.
 */
export function order_of_turn(fight: Fight, query: URLSearchParams, report: Report): Action | undefined {
  const turn = fight.turns.length - 1;
  if (fight.is_over || Number(query.get('lastturn')) !== turn) return undefined;
  const actor = battle.obj[battle.activeobj];
  const named = battle.obj[Number(query.get('my_monster'))];
  if (named === actor) return read_order(query, actor);
  if (named?.owner !== actor.owner || named.nownumber <= 0) return undefined;
  report(`turn ${turn}: the client has ${named.obj_index} act, the server ${actor.obj_index}`);
  const counters = battle.obj_array.map((i): [number, number] => [i, battle.obj[i].nowinit]);
  fight.turns.push(record.counters(counters));
  return undefined;
}

/** Returns the action that a request orders, or undefined when this stack can't do it now. */
function read_order(query: URLSearchParams, actor: BattleObject): Action | undefined {
  const cell = (x: string, y: string) => ({ x: Number(query.get(x)), y: Number(query.get(y)) });
  const spell = query.get('magical');
  if (spell) return cast({ spell, cell: cell('ax', 'ay'), extra: Number(query.get('magicp')) }, actor);
  if (query.get('wait') === '1') return wait;
  if (query.get('defend') === '1') return defend;
  if (query.get('finishbattle') === '1') return surrender;
  const place = cell('x', 'y');
  if (query.get('attack') !== '1') {
    return is_playable(place) && can_stand(place) && !same_cell(place, actor) ? move_to(place) : undefined;
  }
  const target = cell('ax', 'ay');
  if (!is_playable(target) || getmap(target.x, target.y) !== cell_code.enemy) return undefined;
  if (can_shoot(actor, target)) return attack(target, actor);
  const is_in_reach = battle.wmap_a[cell_index(place.x, place.y)] >= 0;
  const can_strike = is_in_reach && can_be_struck_from(actor, object_at(target.x, target.y)!, place);
  return can_strike ? attack(target, place) : undefined;
}
