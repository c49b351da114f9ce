// Moves an object by one tick, on a walk or by force.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { barrier, put_first } from '../stream/head.ts';
import { number_at } from '../stream/turn_record.ts';

/** Ticks per cell while a stack is pushed or slides. */
export const forced_pace = 10;

/** A stack that teleports slides like any other once it has been moved by force. */
const teleports = ({ traits, otbroshen }: BattleObject): boolean => Boolean(traits.teleport) && !otbroshen;

export const walk_sequence = ({ filename, traits }: BattleObject): 'walk' | 'walk2' =>
  filename === 'pumani' && traits.flyer ? 'walk2' : 'walk';

/** `walk_spd` is the number of ticks per cell; without it the object moves at its own pace. */
export function moveit(i: number, walk_spd = 0): void {
  const object = battle.obj[i];
  const pace = walk_spd || object.walkspeed / battle.animspeed;
  const jumps = teleports(object);
  const direction = jumps ? 0 : slide(object, pace);
  if (jumps && object.stage > 1) jump(object);
  const has_arrived = arrives(object);
  const facing = choose_facing(object, direction, jumps, has_arrived);
  if (has_arrived) arrive(object, facing);
  else go_on(object, facing);
}

/** Takes one step towards the waypoint, on both axes. Returns the facing, or 0 when the column stays the same. */
function slide(object: BattleObject, pace: number): number {
  const { x, y, destxx = x, destyy = y } = object;
  object.x = step(x, destxx, pace);
  object.y = step(y, destyy, pace);
  return Math.sign(destxx - x);
}

function step(from: number, to: number, pace: number): number {
  const way = to - from;
  const next = from + Math.sign(way) * Math.min(Math.abs(way), 1 / pace);
  return Math.abs(to - next) < 0.02 / pace ? to : next;
}

/** Puts a teleporting stack on its target cell, as soon as its walk animation has raised a foot. */
function jump(object: BattleObject): void {
  if (object.prihod) object.prihod = false;
  else Object.assign(object, { destx: battle.ndestx[0], desty: battle.ndesty[0] });
  battle.ndestc = 0;
  object.x = object.destx;
  object.y = object.desty;
}

/** Returns true when the move has ended. At a waypoint on the way, sets the next one. */
function arrives(object: BattleObject): boolean {
  const is_forced = Boolean(object.donow2 || object.change_position);
  // An object that is moved by force may pass its attacker or its target, whose cell `destx` and `desty` then hold
  if (is_forced) return stands_on(object, object.destxx, object.destyy);
  if (stands_on(object, object.destx, object.desty) && (!object.carryit || battle.ndestc === 0)) return true;
  if (stands_on(object, object.destxx, object.destyy)) {
    battle.ndestc--;
    object.destxx = battle.ndestx[battle.ndestc];
    object.destyy = battle.ndesty[battle.ndestc];
  }
  return object.doing.startsWith('walk') && object.destxx === undefined;
}

const near = 0.02; // cells

const stands_on = (object: BattleObject, x = Number.NaN, y = Number.NaN): boolean =>
  Math.abs(object.x - x) < near && Math.abs(object.y - y) < near;

function choose_facing(object: BattleObject, direction: number, jumps: boolean, has_arrived: boolean) {
  const { x, destx, lastb, side, b_view } = object;
  object.lastb = direction || (!has_arrived && lastb) || side;
  if (jumps) object.lastb = destx < x ? -1 : 1;
  if (object.change_position) object.lastb = b_view;
  return object.donow2 ? b_view : object.lastb;
}

const to_hundredths = (value: number) => Math.round(value * 100) / 100;

function go_on(object: BattleObject, facing: number): void {
  object.x = to_hundredths(object.x);
  object.y = to_hundredths(object.y);
  const load = battle.obj[object.carryit];
  if (load) carry(load, object, facing);
  set_pole_pos(object, object.x, object.y, facing);
}

/** Moves a carrier's load. The carrier's path has three legs: to the load, with the load, and on alone. */
function carry(load: BattleObject, { x, y }: BattleObject, facing: number): void {
  if (battle.ndestc === 1) {
    const is_lifted = stands_on(load, x, y); // the carrier still faces the way that it came
    Object.assign(load, { x, y });
    set_pole_pos(load, x + 0.2, y + 0.1, is_lifted ? load.b_view : facing);
  } else if (battle.ndestc === 0) {
    load.x = Math.round(battle.ndestx[1]);
    load.y = Math.round(battle.ndesty[1]);
    set_pole_pos(load, load.x, load.y, load.side);
  }
}

function arrive(object: BattleObject, facing: number): void {
  object.donow = '';
  if (object.donow2) {
    object.x = Math.round(object.destxx!);
    object.y = Math.round(object.destyy!);
    object.donow2 = 0;
    object.donow2c = 0;
  }
  if (is_sent_on(object)) {
    put_first(barrier.after_a_move); // it comes to rest before it sets off again
    set_pole_pos(object, object.x, object.y, facing);
    return;
  }
  object.carryit = 0;
  object.x = Math.round(object.x);
  object.y = Math.round(object.y);
  if (object.change_position) object.change_position = false;
  else if (object.nownumber > 0) stop_walking(object);
  else if (object.doing.startsWith('walk')) object.doing = ''; // it has fallen, and would walk on the spot for ever
  battle.someactive = true;
  set_pole_pos(object, object.x, object.y, object.b_view);
}

/** Returns true when the next turn record sends the object on to another cell. */
const is_sent_on = ({ obj_index, destx, desty }: BattleObject): boolean =>
  battle.command.startsWith('m') &&
  number_at(battle.command, 1, 4) === obj_index &&
  (number_at(battle.command, 4, 6) !== destx || number_at(battle.command, 6, 8) !== desty);

function stop_walking(object: BattleObject): void {
  object.stage = 0;
  object.was_walk = true;
  object.active = true;
  if (teleports(object) && object.doing.startsWith('walk')) object.next_doing = 'stopwalk';
  else begin_to_stop(object);
}

/** Plays the end of a walk. */
export function begin_to_stop(object: BattleObject): void {
  object.doing = 'stopwalk';
  object.frame = 0;
}
