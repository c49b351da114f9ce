// What a stack can do in its turn. Each action changes the battle at once and returns the turn records that report it.
import type { BattleObject } from '../../src/battle/battle_object.ts';
import { object_at } from '../../src/battle/rules/cell_maps.ts';
import type { Cell } from '../../src/battle/rules/cells.ts';
import { battle } from '../../src/battle/state.ts';
import { forecast_blow, forecast_further_blow } from '../../src/forecast/blow/forecast_blow.ts';
import { reach_of_blow } from '../../src/forecast/reach/reach_of_blow.ts';
import { reach_of_shot } from '../../src/forecast/reach/reach_of_shot.ts';
import { can_shoot } from '../../src/input/targets/shot.ts';
import { living_objects } from '../../src/turn_order/occupancy.ts';
import { roll_luck, roll_morale } from './fortune.ts';
import { spring_traps } from './traps.ts';
import { record, take } from './turn_records.ts';

/** Makes the acting stack do something. Returns the turn records. */
export type Action = (actor: BattleObject) => string;

const whole_turn = 100;
const half_turn = 50;
const raised_defence = 30; // percent

export const end_turn = ({ obj_index }: BattleObject, length = whole_turn) =>
  take(record.initiative(obj_index, length));

/** Ends the turn of a stack. If good morale strikes, its next turn comes in half the time. */
const end_action = (actor: BattleObject) =>
  roll_morale(actor) > 0
    ? take(record.event(actor.obj_index, 'morale')) + end_turn(actor, half_turn)
    : end_turn(actor);

/** Skips the turn of a stack that bad morale has struck. Its next turn comes in half the time. */
export const freeze: Action = (actor) =>
  take(record.event(actor.obj_index, 'badmorale')) + end_turn(actor, half_turn);

/** Moves a stack. If it stops on an enemy's trap, the trap snaps before the stack strikes. */
function go(stack: BattleObject, { x, y }: Cell): string {
  const way = take(record.move(stack.obj_index, x, y));
  const trap = take(spring_traps(stack));
  return trap ? way + trap + end_turn(stack, 0) : way;
}

export const move_to =
  (cell: Cell): Action =>
  (actor) =>
    go(actor, cell) + end_action(actor);

export const wait: Action = (actor) => take(record.waits(actor.obj_index)) + end_turn(actor, half_turn);

export const defend: Action = (actor) =>
  take(record.defends(actor.obj_index, raised_defence)) + end_turn(actor);

/** Surrenders: all stacks on the acting stack's side fall. */
export const surrender: Action = ({ side }) =>
  living_objects()
    .filter((stack) => stack.side === side && !stack.traits.hero)
    .map(({ obj_index }) => take(record.falls(obj_index)))
    .join('');

/** Strikes or shoots. `target` is a cell of the enemy, `from` the attacker's anchor at that moment. */
export const attack =
  (target: Cell, from: Cell): Action =>
  (actor) => {
    const defender = object_at(target.x, target.y)!;
    const is_shot = can_shoot(actor, target);
    const { doubleshoot, doublestrike } = actor.traits;
    // Worked out before the stack moves, because the strength of a charge depends on the way that still lies ahead
    const first_blow = blow(actor, target, from, is_shot);
    const walks = from.x !== actor.x || from.y !== actor.y;
    let records = walks ? go(actor, from) : '';
    if (actor.nownumber <= 0) return records + end_turn(actor);
    records += take(first_blow);
    if (!is_shot) records += strike_back(defender, actor);
    const strikes_again = is_shot ? doubleshoot && actor.shots > 0 : doublestrike;
    if (strikes_again && actor.nownumber > 0 && defender.nownumber > 0) {
      records += end_turn(actor, 0) + take(blow(actor, target, from, is_shot));
    }
    return records + end_action(actor);
  };

/** Returns the records of one blow or shot: its luck, and the damage to the target and all other stacks it reaches. */
function blow(attacker: BattleObject, target: Cell, from: Cell, is_shot: boolean): string {
  const { obj_index } = attacker;
  const defender = object_at(target.x, target.y)!;
  const find_reach = is_shot ? reach_of_shot : reach_of_blow;
  const reach = find_reach(attacker, from.x, from.y, target.x, target.y);
  const main = forecast_blow(
    ...([obj_index, target.x, target.y, from.x, from.y, defender.obj_index, Number(is_shot)] as const),
  );
  const luck = roll_luck(attacker);
  const tell = (struck: BattleObject, forecast: typeof main) =>
    forecast && struck.nownumber > 0
      ? record.damage(obj_index, struck.obj_index, roll(forecast.damage) * 2 ** luck)
      : '';
  return [
    luck ? record.event(obj_index, luck > 0 ? 'luck' : 'unluck') : '',
    tell(defender, main),
    ...reach.blows.map((further) => tell(further.defender, forecast_further_blow(reach, further))),
  ].join('');
}

const roll = ([least, greatest]: [number, number]): number =>
  least + Math.floor(Math.random() * (greatest - least + 1));

/** Strikes back. A stack can do so once between two turns of its own, or always if it has the ability `uretalation`. */
function strike_back(defender: BattleObject, attacker: BattleObject): string {
  const may = defender.ret > 0 || defender.traits.uretalation;
  if (!may || defender.nownumber <= 0 || attacker.traits.noretalation) return '';
  defender.ret--;
  return take(blow(defender, attacker, defender, false));
}

/** Allows a stack to strike back again, now that its turn has come. */
export const renew_retaliation = (stack: BattleObject): void => {
  stack.ret = 1;
};

export const is_alive = (army_side: number): boolean =>
  battle.obj_array.some((number) => {
    const { side, nownumber, traits } = battle.obj[number];
    return side === army_side && nownumber > 0 && !traits.hero;
  });
