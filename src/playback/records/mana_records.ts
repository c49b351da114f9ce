// Turn records of mana that is drained, passed on or restored.
import type { BattleObject } from '../../battle/battle_object.ts';
import { getside } from '../../battle/rules/army_control.ts';
import { _KZS_PVE, _PVP_KZS } from '../../battle/rules/battle_type_names.ts';
import { battle } from '../../battle/state.ts';
import { html } from '../../battle/texts/html.ts';
import { log_line } from '../log_line.ts';
import { amount_at, type TurnRecord } from '../stream/turn_record.ts';

export function change_mana({ text, object, second }: TurnRecord): void {
  const may_drain = text[0] === 'z';
  const amount = amount_at(text, 7, 10);
  const other = object > 0 ? battle.obj[object] : undefined;
  const target = battle.obj[second];
  battle.lastattacker = -1;
  if (may_drain && other && are_foes(other, target)) drain(other, target, amount);
  else give(other, target, amount);
}

/**
 * Returns true for enemies. In battles of more than two armies the side doesn't decide it: all objects count as
 * enemies.
 */
const are_foes = (a: BattleObject, b: BattleObject): boolean =>
  getside(a) !== getside(b) || battle.btype === _KZS_PVE || battle.btype === _PVP_KZS;

function drain(drainer: BattleObject, target: BattleObject, amount: number): void {
  target.nowmanna -= amount;
  if (drainer.traits.manadestroyer || drainer.traits.siphonmana) {
    drainer.donow = 'c';
    drainer.active = true;
  }
  const a = html('name', drainer.obj_index);
  const b = html('name', target.obj_index);
  log_line([`${a} - вытянули ${amount} маны у ${b}.`, `${a} drain ${amount} mana from ${b}.`]);
}

function give(giver: BattleObject | undefined, target: BattleObject, amount: number): void {
  target.nowmanna += amount;
  const b = html('name', target.obj_index);
  if (giver) {
    const a = html('name', giver.obj_index);
    log_line([`${a} - передали ${amount} маны для ${b}.`, `${a} transfer ${amount} mana to ${b}.`]);
    return;
  }
  const { hero } = target.traits;
  log_line([`${b} - восполня${hero ? 'ет' : 'ют'} ману.`, `${b} - restore${hero ? 's' : ''} mana.`]);
}
