// How the server's own stacks fight: simply and fairly. Who can shoot does; others strike the weakest in reach, or go
// for the nearest.
import type { BattleObject } from '../../src/battle/battle_object.ts';
import { cell_code } from '../../src/battle/rules/cell_codes.ts';
import { getmap, getnearpos } from '../../src/battle/rules/cell_maps.ts';
import { nearest, same_cell } from '../../src/battle/rules/cells.ts';
import { total_health } from '../../src/forecast/losses.ts';
import { can_shoot } from '../../src/input/targets/shot.ts';
import { choose_strike } from '../../src/input/targets/strike.ts';
import { living_objects } from '../../src/turn_order/occupancy.ts';
import { type Action, attack, defend, move_to } from './actions.ts';
import { cast, choose_spell } from './spells.ts';

const wish_to_cast = 0.6;

export function choose_action(actor: BattleObject): Action {
  const wish = Math.random() < wish_to_cast ? choose_spell(actor) : undefined;
  const magic = wish && cast(wish, actor);
  if (magic) return magic;
  const enemies = living_objects().filter(({ x, y }) => getmap(x, y) === cell_code.enemy);
  const target = nearest(
    enemies.filter((enemy) => can_shoot(actor, enemy)),
    actor,
  );
  if (target) return attack(target, actor);

  const middle = { x: actor.x - 0.5, y: actor.y - 0.5 }; // it strikes from the side on which it stands
  const strikes = enemies
    .toSorted((a, b) => total_health(a) - total_health(b))
    .flatMap((enemy) => choose_strike(actor, enemy, middle) ?? []);
  if (strikes.length) return attack(strikes[0].target, strikes[0].from);

  const goal = nearest(enemies, actor);
  const place = goal && getnearpos(goal);
  return place && !same_cell(place, actor) ? move_to(place) : defend;
}
