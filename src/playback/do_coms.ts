// The action driver. In every tick it carries out what the interpreter and the damage have written into the objects.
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

/** With `leap` the turn opens again and the move zone is rebuilt at once, whatever is playing. */
export function doComs(leap = false): void {
  if (!battle.inserted || battle.gpause) return;
  move_teleported();
  // Result of the last step that ran. When false, an object straight above or below its target keeps facing as before.
  let ok = true;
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
 * A new action cuts the current animation short, except for a walk, which only ends on arrival. A walk doesn't cut off
 * a cast or a strike either: a diving flyer strikes before it flies on. Returns true at the first busy object; those
 * after it have to wait.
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

/** Plays one tick of one object. Returns true when the object has moved. */
function act(object: BattleObject, ok: boolean): boolean {
  const { obj_index: number } = object;
  // Nothing moves a landscape stone on, so a sequence of its own would never end
  if (object.attach_stone) Object.assign(object, { donow: '', doing: '' });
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

/**
 * Returns true while an object is pushed or slides. A struck stack is pushed once it has felt the blow. A shooter
 * starts to slide when its missile flies, at the latest when the shot is over.
 */
function is_moved_by_force(object: BattleObject): boolean {
  const moves = slides(object) || (object.donow2 === 1 && !object.damage);
  const has_shot = has_ended(object) && !is_damage_of(object.obj_index);
  if (object.arrow_fly || has_shot) object.change_position_wait = false;
  return moves;
}

/** Starts the object's next action at its first frame. */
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

/**
 * Returns the facing towards the attacker, or the current one if the attacker is gone. Undefined if no object struck.
 */
function facing_of_miss({ ldamaged = 0, b_view }: BattleObject): number | undefined {
  const damager = battle.obj[ldamaged];
  if (damager) return -damager.b_view;
  return ldamaged > 0 ? b_view : undefined;
}
