// Begins a blow or a shot at the cell (`destx`, `desty`).
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_towards, squared_distance } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { setshoot } from '../../engine/figures/shots.ts';
import { getxa } from '../../field/geometry.ts';

interface Point {
  x: number;
  y: number;
}

const always_shoots = 607; // creature type
const hero_column = 9; // the middle of the field: only there heroes turn to their target

export function start_attack(object: BattleObject): void {
  const target = stack_at(object.destx, object.desty);
  const from = origin(object);
  const to = aim_point(object, target);
  const x = to.x - from.x;
  const y = from.y - to.y;
  const facing = facing_for(object, x);
  if (!is_ranged(object)) {
    set_pole_pos(object, object.x, object.y, facing);
    object.doing = 'attack';
    return;
  }
  const { hero, shadowattack, chainshot, stone, statix } = object.traits;
  if (!hero && !shadowattack && !(chainshot && object.attacker)) object.shots--;
  const keeps_facing = (hero && object.x !== hero_column) || stone || statix;
  if (!keeps_facing) set_pole_pos(object, object.x, object.y, facing);
  setshoot(object, Math.round(x), Math.round(y), target?.obj_index ?? 0);
  object.doing = 'shoot';
}

const stack_at = (x: number, y: number): BattleObject | undefined =>
  battle.obj_array
    .map((number) => battle.obj[number])
    .find(
      (object) =>
        object.nownumber > 0 &&
        (object.x === x || object.x + object.big + object.bigx === x) &&
        (object.y === y || object.y + object.big + object.bigy === y),
    );

const centre = (x: number, y: number): Point => {
  const { xc, yc } = getxa(x, y);
  return { x: xc, y: yc };
};

const between = (a: Point, b: Point): Point => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });

function upper_edge(column: number, row: number): Point {
  const { x, y } = getxa(column, row);
  return between({ x: x[2], y: y[2] }, { x: x[3], y: y[3] });
}

/** Where a shot begins: in the middle of the shooter. */
function origin({ x, y, big, bigx, bigy }: BattleObject): Point {
  const own = centre(x, y);
  if (big) return between(own, centre(x + 1, y + 1));
  if (bigx) return between(own, upper_edge(x + 1, y));
  return bigy ? between(own, upper_edge(x, y + 1)) : own;
}

/**
 * Where a shot ends: in the middle of the target. If the shooter slides meanwhile, the point is shifted by half of that
 * slide in the opposite direction.
 */
function aim_point(object: BattleObject, target: BattleObject | undefined): Point {
  const { x, y, destxx = x, destyy = y, change_position } = object;
  const dx = change_position ? (x - destxx) / 2 : 0;
  const dy = change_position ? (y - destyy) / 2 : 0;
  if (!target?.big && !target?.bigy) return centre(object.destx + dx, object.desty + dy);
  const column = target.x + dx;
  const row = target.y + dy;
  return between(centre(column, row), centre(column + (target.big ? 1 : 0), row + 1));
}

function facing_for({ x, side, owner, big, bigx }: BattleObject, way: number): number {
  if (owner === 20) return x > (battle.defxn - 2) / 2 ? -1 : 1;
  return Math.sign(way) || ((big || bigx) && side === 1 ? -1 : 1);
}

/**
 * Returns true for a shot, false for a blow. Shooters strike only targets beside them; heroes and war machines always
 * shoot.
 */
function is_ranged(object: BattleObject): boolean {
  const { destx, desty, id, traits } = object;
  if (traits.hero || traits.warmachine || id === always_shoots) return true;
  if (!traits.shooter && !traits.maneuver && !traits.goblinthrower) return false;
  const target = { x: destx, y: desty };
  return squared_distance(cell_towards(object, target), target) > 2;
}
