// Turn records that send a stack somewhere: it walks, flees, arrives, or slides while it shoots.
import type { BattleObject } from '../../battle/battle_object.ts';
import { addzero } from '../../battle/numbers.ts';
import { _CAMPAIGN_WAR } from '../../battle/rules/battle_type_names.ts';
import type { Cell } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { set_number } from '../../battle_objects/count_label.ts';
import { rise } from '../../battle_objects/return_to_life.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { show_obj } from '../../engine/figures/show_obj.ts';
import { barrier, put_first } from '../stream/head.ts';
import { cell_of, number_at, type TurnRecord } from '../stream/turn_record.ts';
import { getneardest } from '../walking/getneardest.ts';
import { walk_sequence } from '../walking/moveit.ts';

const has_come = ({ x, y, destx, desty }: BattleObject) => x === destx && y === desty;

/** Makes a stack set off as soon as its current animation has ended. */
function set_off(object: BattleObject): void {
  battle.someactive = true;
  object.donow = 'm';
  object.active = true;
}

export function move({ text, object: number, magicdam, calcComs }: TurnRecord): void {
  const object = battle.obj[number];
  const stays = is_dropped(text, object);
  if (!stays) {
    const [x, y] = cell_of(text);
    battle.lastattacker = -1;
    object.destx = x;
    object.desty = y;
    if (is_nowhere_near(object)) Object.assign(object, nearest_on_field(object.x, object.y));
    if (object.traits.hero) set_pole_pos(Object.assign(object, { x, y }), x, y); // heroes do not walk
  }
  if (!stays && !has_come(object)) {
    battle.ndestc = -1;
    getneardest(number);
    object.attacker = 0;
    set_off(object);
  }
  if (/^[mY]/.test(battle.command) && number_at(battle.command, 1, 4) === number)
    put_first(barrier.after_a_move);
  if (battle.command.startsWith('V')) calcComs(magicdam);
}

/**
 * Returns true when an object stands further away than any place that a turn record can name. Its object record was
 * damaged then.
 */
const is_nowhere_near = ({ x, y }: BattleObject) => Math.abs(x) > 100 || Math.abs(y) > 100;

const nearest_on_field = (x: number, y: number): Cell => ({
  x: Math.min(Math.max(x, 1), battle.defxn - 2),
  y: Math.min(Math.max(y, 1), battle.defyn),
});

/** Returns true for a walk that is left out, because a leap moves the stack instead or the record names no cell. */
function is_dropped(text: string, { obj_index, traits }: BattleObject): boolean {
  const leaps = battle.command.startsWith(`Slep${addzero(obj_index, 3)}`);
  const is_nowhere = text.slice(4, 8) === '0000';
  return leaps || (is_nowhere && Boolean(text[0] === 'Y' || traits.warmachine));
}

/** Returns true for a stack that runs away from a blow. It does so before the blow that missed it has ended. */
export function is_fleeing({ object: number }: TurnRecord): boolean {
  const object = battle.obj[number];
  return Boolean(object?.traits.runaway && object.damaged > 0 && !object.damage);
}

export function flee({ text, object: number, magicdam, calcComs }: TurnRecord): void {
  const object = battle.obj[number];
  const [x, y] = cell_of(text);
  Object.assign(object, { otbroshen: false, destx: x, destxx: x, desty: y, destyy: y });
  battle.ndestc = 0;
  battle.ndestx = [x];
  battle.ndesty = [y];
  battle.someactive = true;
  if (object.doing) object.donow = 'm';
  else object.doing = walk_sequence(object);
  object.active = true;
  calcComs(magicdam);
}

export function slide_while_shooting({ text, object: number, magicdam, was_v, calcComs }: TurnRecord): void {
  const object = battle.obj[number];
  // A slide that leads off the field would hold up the turn for a long time
  const { x: destxx, y: destyy } = nearest_on_field(...cell_of(text));
  Object.assign(object, { destxx, destyy, otbroshen: true, active: true });
  Object.assign(object, { change_position: true, change_position_wait: true });
  calcComs(magicdam, was_v);
}

/** Brings a stack onto the field from outside, or makes a fallen one rise. */
export function arrive({ text, object: number, calcComs }: TurnRecord): void {
  const object = battle.obj[number];
  const [destx, desty] = cell_of(text);
  const { divingassault, rushdave } = object.traits;
  if ((divingassault || rushdave) && battle.obj_array.some((i) => battle.obj[i].damaged === number)) {
    object.attacker = 1;
  }
  battle.lastattacker = -1;
  Object.assign(object, { destx, desty, prihod: true });
  if (object.nownumber === 0 && object.maxnumber > 0) {
    if (is_outside(object)) {
      Object.assign(object, { x: destx, y: desty });
      return;
    }
    object.nownumber = object.maxnumber;
    object.nowhealth = object.maxhealth;
    rise(object);
  }
  if (!has_come(object)) come_in(object);
  calcComs();
}

const is_outside = ({ x, y }: BattleObject) => x < 0 || x > battle.defxn - 2 || y < 0 || y > battle.defyn;

function come_in(object: BattleObject): void {
  const { destx, desty } = object;
  if (battle.btypeold !== _CAMPAIGN_WAR) begin_beyond_the_edge(object);
  set_pole_pos(object, object.x, object.y);
  set_visible(object.layer, true);
  object.mvisible = true;
  set_number(object); // it may have lost creatures out of sight
  object.need_refresh = 1;
  show_obj(object);
  Object.assign(object, { otbroshen: true, destxx: destx, destyy: desty });
  battle.ndestc = 1;
  battle.ndestx = [destx, destx];
  battle.ndesty = [desty, desty];
  set_off(object);
}

function begin_beyond_the_edge(object: BattleObject): void {
  const { defxn, defyn } = battle;
  if (object.x < 0) object.x = -4;
  if (object.x > defxn - 2) object.x = defxn + 3;
  if (object.y < 0) object.y = -4;
  if (object.y > defyn) object.y = defyn + 4.6;
}
