// Handles the pointer on a stack that the acting stack can attack, or on a friend at which an ability is aimed like a
// blow.
import type { BattleObject } from '../../battle/battle_object.ts';
import { object_at } from '../../battle/rules/cell_maps.ts';
import type { Cell } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { scene } from '../../field/scene.ts';
import { attackmonster } from '../../forecast/attackmonster.ts';
import { check_abilities, check_shoot_abilities, magshot } from '../../forecast/show_reach.ts';
import { showuron } from '../../forecast/showuron.ts';
import { cursor, set_cursor } from '../marks/cursor.ts';
import { end_light, show_place, show_struck } from '../marks/outlines.ts';
import { show_sword } from '../marks/sword.ts';
import { can_shoot, has_shots, shot_cursor, shot_distance } from '../targets/shot.ts';
import { can_be_struck_from, choose_strike, type Strike } from '../targets/strike.ts';
import { strike_mode_cursor } from '../targets/strike_modes.ts';
import { forecast_leap } from './leap_forecast.ts';
import type { Pass, Result } from './pass.ts';
import { preview_push } from './push_preview.ts';

export function attack_case(pass: Pass): Result | undefined {
  const attacker = battle.obj[battle.activeobj];
  if (!attacker) return 'nothing';
  if (is_pacified(attacker)) return refuse();
  return can_shoot(attacker, pass.cell) ? shoot(attacker, pass.cell) : strike(attacker, pass);
}

function is_pacified({ obj_index }: BattleObject): boolean {
  const { noa } = battle.magic[obj_index] ?? {};
  return Boolean(noa && noa.nowinit > 0);
}

/** Shows that this stack can't attack, and ends the look. */
function refuse(): undefined {
  if (battle.lastshad) end_light();
  show_struck();
  set_visible(scene.sprites.csword.layer, false);
  set_cursor(cursor.impossible);
}

function shoot(attacker: BattleObject, target: Cell): Result {
  const { obj_index, x, y, traits } = attacker;
  const code = shot_cursor(attacker, target);
  set_cursor(code);
  if (battle.lastshad) end_light();
  show_struck(target);
  if (traits.magicattack || traits.piercingbolt) magshot(target.x, target.y);
  battle.attackx = x;
  battle.attacky = y;
  if (battle.magicuse === 'harpoonstrike') {
    set_cursor(cursor.ability);
    aim_ability(attacker);
    return 'shoot';
  }
  const defender = object_at(target.x, target.y)!;
  preview_push(attacker, defender);
  check_shoot_abilities(obj_index, x, y, target.x, target.y);
  attackmonster(obj_index, target.x, target.y, x, y, defender.obj_index, 1);
  showuron();
  return 'shoot';
}

/** Stores the target of an ability. Its order reads other fields than that of an attack. */
function aim_ability({ x, y }: Cell): void {
  battle.magicx = x;
  battle.magicy = y;
}

function strike(attacker: BattleObject, { cell, place }: Pass): Result | undefined {
  const { magicuse } = battle;
  const defender = object_at(cell.x, cell.y);
  if (!defender) return undefined;
  if (magicuse === 'harpoonstrike' && !(has_shots(attacker) && shot_distance(attacker, cell) > 2)) {
    return undefined;
  }
  if (attacker.traits.shootonly) return refuse();
  if (is_immune_to_ability(attacker, defender)) {
    set_cursor(cursor.none);
    if (battle.lastshad) end_light();
    show_struck();
    return undefined;
  }
  const returns = attacker.traits.strikeandreturn && battle.shiftdown;
  set_cursor(returns ? cursor.strike_and_return : cursor.strike);
  const found = choose_strike(attacker, defender, place, place_to_strike_from(attacker, defender));
  show_struck(found?.target);
  if (!found) {
    set_cursor(cursor.impossible);
    return 'impossible';
  }
  take_strike(attacker, found);
  forecast_strike(attacker, defender, found);
  return 'strike';
}

function is_immune_to_ability(attacker: BattleObject, defender: BattleObject): boolean {
  const { traits, maxhealth } = defender;
  switch (battle.magicuse) {
    case 'harmtouch':
      return Boolean(traits.warmachine || traits.stone || traits.portal) || maxhealth >= 400;
    case 'layhands':
      return !traits.alive || defender === attacker;
    case 'orderofchief':
      return defender === attacker;
    default:
      return false;
  }
}

/**
 * Returns the cell that the attacker has to strike from, or undefined when the pointer's place in the defender's cell
 * selects it. A finger hides that place, so on touch screens the cell that it pointed to before counts instead.
 */
function place_to_strike_from(attacker: BattleObject, defender: BattleObject): Cell | undefined {
  if (battle.magicuse === 'incinerate') return attacker;
  const remembered = { x: battle.xr_go, y: battle.yr_go };
  if (remembered.x <= 0) return undefined;
  if (can_be_struck_from(attacker, defender, remembered)) return battle.android ? remembered : undefined;
  battle.xr_go = battle.yr_go = -1;
  return undefined;
}

function take_strike(attacker: BattleObject, { target, from, angle }: Strike): void {
  battle.xr_last = battle.attack_xr = target.x;
  battle.yr_last = battle.attack_yr = target.y;
  battle.attackx = from.x;
  battle.attacky = from.y;
  show_place(attacker, from);
  show_sword(target, angle);
  if (!battle.magicuse || battle.magicuse === 'harpoonstrike') return;
  aim_ability(from);
  const code = strike_mode_cursor(battle.magicuse);
  if (!code) return;
  set_cursor(code);
  set_visible(scene.sprites.csword.layer, false);
}

function forecast_strike(attacker: BattleObject, defender: BattleObject, { target, from }: Strike): void {
  const { obj_index } = attacker;
  check_abilities(obj_index, from.x, from.y, target.x, target.y);
  if (battle.magicuse.startsWith('leap')) forecast_leap(attacker, defender, { target, from });
  else if ([cursor.strike, cursor.strike_and_return].includes(battle.cur_cursor)) {
    attackmonster(obj_index, target.x, target.y, from.x, from.y, defender.obj_index, 0);
    showuron();
  }
}
