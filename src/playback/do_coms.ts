// The action driver: on every tick it has the objects do what the interpreter and the damage asked of them.
import type { BattleObject } from '../battle/battle_object.ts';
import { battle } from '../battle/state.ts';
import { set_pole_pos } from '../battle_objects/set_pole_pos.ts';
import { clearpole } from '../turn_order/zone_shades.ts';
import { end_turn } from './actions/end_turn.ts';
import { getb } from './actions/getb.ts';
import { release_damage } from './actions/release_damage.ts';
import { start_attack } from './actions/start_attack.ts';
import { move_teleported } from './actions/teleported.ts';
import { is_damage_of } from './records/damage_records.ts';
import { forced_pace, moveit, walk_sequence } from './walking/moveit.ts';

/** With `leap` the move zone is rebuilt at once, whatever is playing. */
export function doComs(leap = false): void {
  if (!battle.inserted || battle.gpause) return;
  move_teleported();
  let ok = true; // the last of these steps to run decides how who stands above its target turns
  if (battle.someactive && !battle.command) {
    ok = make_way_for_actions();
    battle.someactive = ok;
  }
  if (battle.somedamaged) {
    ok = release_damage();
    battle.somedamaged = ok ? 1 : 0;
  }
  if (leap || (!battle.completed && !battle.command && battle.initialized)) {
    ok = battle.obj_array.every((number) => is_at_rest(battle.obj[number]));
    if (leap) clearpole();
    if (ok || leap) end_turn();
  }
  let moved = false;
  for (const number of battle.obj_array) moved = act(battle.obj[number], ok) || moved;
  if (moved) battle.need_sort = true;
}

const is_at_rest = ({ active, doing }: BattleObject): boolean =>
  !active && (!doing || doing.startsWith('free'));

/**
 * What an object shall do next ends what it plays, but not a walk: only its arrival ends that. Nor does a walk end a
 * strike: who dives strikes before it flies on. Returns whether someone is busy; behind the first who is nobody hurries.
 */
function make_way_for_actions(): boolean {
  for (const number of battle.obj_array) {
    const object = battle.obj[number];
    const { donow, doing } = object;
    const must_end = donow === 'm' ? !/^(walk|cast|attack)/.test(doing) : !doing.startsWith('walk');
    if (donow && must_end) object.doing = '';
    if (object.active || object.doing) return true;
  }
  return false;
}

const has_ended = ({ donow, doing }: BattleObject): boolean => !donow && !doing;

/** One tick of one object. True when it has moved. */
function act(object: BattleObject, ok: boolean): boolean {
  const { obj_index: number } = object;
  let moved = is_moved_by_force(object);
  if (moved) {
    battle.someactive = true;
    moveit(number, forced_pace);
  }
  if (!object.active) return moved;
  if (object.doing.startsWith('walk')) {
    moveit(number);
    moved = true;
  } else if (has_ended(object) && !moved && !slides(object)) object.active = false;
  if (!object.donow || object.doing) return moved;
  object.active = true;
  battle.someactive = true;
  if (object.donow === 'm') {
    object.doing = walk_sequence(object);
    moveit(number);
    return true;
  }
  start(object, ok);
  return moved;
}

const slides = ({ change_position, change_position_wait }: BattleObject): boolean =>
  change_position && !change_position_wait;

/** Who was struck is pushed when it has felt the blow; who shoots slides when its missile flies, or has flown. */
function is_moved_by_force(object: BattleObject): boolean {
  const moves = slides(object) || (object.donow2 === 1 && !object.damage);
  const has_shot = has_ended(object) && !is_damage_of(object.obj_index);
  if (object.arrow_fly || has_shot) object.change_position_wait = false;
  return moves;
}

/** Begins what the object shall do, from the first frame on. */
function start(object: BattleObject, ok: boolean): void {
  const { obj_index: number, x, y, donow } = object;
  const turn = (facing: number) => set_pole_pos(object, x, y, facing);
  object.donow = '';
  object.frame = 0;
  if (donow === 'c') {
    turn(getb(number, ok));
    object.doing = 'cast';
  } else if (donow === 'a') {
    turn(getb(number, ok));
    start_attack(object);
  } else if (donow === 'd') {
    turn(0); // the dead keep their facing
    object.doing = 'die';
  } else if (donow === 'b') object.doing = 'back';
  else if (donow === 'miss') {
    turn(facing_of_miss(object) ?? getb(number, ok));
    object.doing = 'miss';
  }
}

/** It looks at whoever struck. Nobody has to be there any more. */
function facing_of_miss({ ldamaged = 0, b_view }: BattleObject): number | undefined {
  const damager = battle.obj[ldamaged];
  if (damager) return -damager.b_view;
  return ldamaged > 0 ? b_view : undefined;
}
