// Chooses the actions of the stacks that the computer plays. They fight simply and fairly. A stack that can cast a
// spell often does so. Otherwise it shoots if it can, strikes the weakest enemy in reach, or goes towards the nearest.
import type { BattleObject } from '../../src/battle/battle_object.ts';
import { cell_code } from '../../src/battle/rules/cell_codes.ts';
import { getmap, getnearpos } from '../../src/battle/rules/cell_maps.ts';
import { nearest, same_cell } from '../../src/battle/rules/cells.ts';
import { has_effect } from '../../src/battle/rules/effect_value.ts';
import { total_health } from '../../src/forecast/losses.ts';
import { can_shoot } from '../../src/input/targets/shot.ts';
import { choose_strike } from '../../src/input/targets/strike.ts';
import { living_objects, mark_object } from '../../src/turn_order/occupancy.ts';
import { type Action, attack, defend, move_to } from './actions.ts';
import { distance_between } from './distance.ts';
import { cast, choose_spell } from './spells.ts';

const wish_to_cast = 0.6;

/** Returns true for a stack that has gone berserk. It obeys no player. */
export const is_berserk = (stack: BattleObject): boolean => has_effect(stack, 'brk');

export const choose_action = (actor: BattleObject): Action =>
  is_berserk(actor) ? run_amok(actor) : fight(actor);

function fight(actor: BattleObject): Action {
  const wish = Math.random() < wish_to_cast ? choose_spell(actor) : undefined;
  const magic = wish && cast(wish, actor);
  if (magic) return magic;
  const enemies = living_objects().filter(({ x, y }) => getmap(x, y) === cell_code.enemy);
  const target = nearest(
    enemies.filter((enemy) => can_shoot(actor, enemy)),
    actor,
  );
  if (target) return attack(target, actor);
  return strike(
    actor,
    enemies.toSorted((a, b) => total_health(a) - total_health(b)),
  );
}

/** Attacks the nearest stack, friend or foe, or goes towards it. */
function run_amok(actor: BattleObject): Action {
  const others = living_objects()
    .filter((stack) => stack !== actor && !stack.traits.hero)
    .toSorted((a, b) => distance_between(actor, a) - distance_between(actor, b));
  for (const stack of others) mark_object(stack, cell_code.enemy);
  return can_shoot(actor, others[0]) ? attack(others[0], actor) : strike(actor, others);
}

/** Strikes the first of these enemies that is in reach. If none is, goes towards the nearest. */
function strike(actor: BattleObject, enemies: BattleObject[]): Action {
  // Where a player's pointer would be. It is the actor's own place, so that it strikes from the side on which it stands
  const middle = { x: actor.x - 0.5, y: actor.y - 0.5 };
  const strikes = enemies.flatMap((enemy) => choose_strike(actor, enemy, middle) ?? []);
  if (strikes.length) return attack(strikes[0].target, strikes[0].from);

  const goal = nearest(enemies, actor);
  const place = goal && getnearpos(goal);
  return place && !same_cell(place, actor) ? move_to(place) : defend;
}
