// Turn records that send a stack somewhere: it walks, flees, arrives, or slides while it shoots.
import type { BattleObject } from '../../battle/battle_object.ts';
import { addzero } from '../../battle/numbers.ts';
import { _CAMPAIGN_WAR } from '../../battle/rules/battle_type_names.ts';
import { battle } from '../../battle/state.ts';
import { set_number } from '../../battle_objects/count_label.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { show_obj } from '../../engine/figures/show_obj.ts';
import { barrier, cell_of_record, drop, number_at, put_first } from '../stream/head.ts';
import type { Pass } from '../stream/pass.ts';
import { getneardest } from '../walking/getneardest.ts';
import { walk_sequence } from '../walking/moveit.ts';

const has_come = ({ x, y, destx, desty }: BattleObject) => x === destx && y === desty;

/** The stack sets off as soon as it is done with what it plays. */
function set_off(object: BattleObject): void {
  battle.someactive = true;
  object.donow = 'm';
  object.active = true;
}

export function move({ object: number, magicdam, calcComs }: Pass): void {
  const object = battle.obj[number];
  if (object.damaged) return; // it is hit first
  const stays = is_dropped(object);
  const length = battle.command[0] === 'Y' ? 10 : 8;
  if (!stays) {
    const [x, y] = cell_of_record();
    battle.lastattacker = -1;
    object.destx = x;
    object.desty = y;
    if (object.traits.hero) Object.assign(object, { x, y });
  }
  drop(length);
  if (!stays && !has_come(object)) {
    battle.ndestc = -1;
    getneardest(number);
    object.attacker = 0;
    set_off(object);
  }
  if (/^[mY]/.test(battle.command) && number_at(1, 4) === number) put_first(barrier.after_a_move);
  if (battle.command.startsWith('V')) calcComs(magicdam);
}

/** A leap moves it in place of its walk, or it has nowhere to go. */
function is_dropped({ obj_index, traits }: BattleObject): boolean {
  const { command } = battle;
  const leaps = command.slice(8, 15) === `Slep${addzero(obj_index, 3)}`;
  const is_nowhere = command.slice(4, 8) === '0000';
  return leaps || (is_nowhere && Boolean(command.startsWith('Y') || traits.warmachine));
}

/** A stack that runs away does so before the blow that missed it has ended. */
export function flee({ object: number, magicdam, calcComs }: Pass): boolean {
  const object = battle.obj[number];
  if (!object?.traits.runaway || !(object.damaged > 0) || object.damage) return false;
  const [x, y] = cell_of_record();
  Object.assign(object, { otbroshen: false, destx: x, destxx: x, desty: y, destyy: y });
  drop(8);
  battle.ndestc = 0;
  battle.someactive = true;
  if (object.doing) object.donow = 'm';
  else object.doing = walk_sequence(object);
  object.active = true;
  calcComs(magicdam);
  return true;
}

export function slide_while_shooting({ object: number, magicdam, was_v, calcComs }: Pass): boolean {
  const object = battle.obj[number];
  if (!object) return false;
  const [destxx, destyy] = cell_of_record();
  Object.assign(object, { destxx, destyy, otbroshen: true, active: true });
  Object.assign(object, { change_position: true, change_position_wait: true });
  drop(8);
  calcComs(magicdam, was_v);
  return true;
}

/** A stack comes onto the field from outside, or a fallen one rises. */
export function arrive({ object: number, calcComs }: Pass): boolean {
  const object = battle.obj[number];
  if (!object) return false;
  const [destx, desty] = cell_of_record();
  const { divingassault, rushdave } = object.traits;
  if ((divingassault || rushdave) && battle.obj_array.some((i) => battle.obj[i].damaged === number)) {
    object.attacker = 1;
  }
  battle.lastattacker = -1;
  Object.assign(object, { destx, desty, prihod: true });
  drop(8);
  if (object.nownumber === 0 && object.maxnumber > 0) {
    if (is_outside(object)) {
      Object.assign(object, { x: destx, y: desty });
      return true;
    }
    rise(object);
  }
  if (!has_come(object)) come_in(object);
  calcComs();
  return true;
}

const is_outside = ({ x, y }: BattleObject) => x < 0 || x > battle.defxn - 2 || y < 0 || y > battle.defyn;

function rise(object: BattleObject): void {
  const { maxnumber, maxhealth } = object;
  Object.assign(object, {
    nownumber: maxnumber,
    nowhealth: maxhealth,
    donow: '',
    doing: 'rise',
    active: true,
  });
  set_number(object);
  battle.someactive = true;
}

function come_in(object: BattleObject): void {
  const { destx, desty } = object;
  if (battle.btypeold !== _CAMPAIGN_WAR) begin_beyond_the_edge(object);
  set_pole_pos(object, object.x, object.y);
  set_visible(object.layer, true);
  set_visible(object.number?.layer, true);
  object.mvisible = true;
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
