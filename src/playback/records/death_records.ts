// Turn records of stacks and heroes that fall without a blow.
import { effect_value } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import { set_number } from '../../battle_objects/count_label.ts';
import { bonus_kind, is_bonus } from '../../battle_objects/effect_status.ts';
import { setBonus } from '../../forecast/set_bonus.ts';
import { calcinitiative } from '../../turn_order/turn_opening.ts';
import { herodie } from '../damage/herodie.ts';
import { drop } from '../stream/head.ts';
import type { Pass } from '../stream/pass.ts';
import { close_gate } from './gating.ts';

export function die({ object: number }: Pass): void {
  const object = battle.obj[number];
  object.nownumber = 0;
  object.doing = 'die';
  if (effect_value(object, 'sum') === 2) close_gate(number);
  const kind = is_bonus(object) ? bonus_kind(object) : undefined;
  if (kind !== undefined) setBonus(number, kind, 'die');
  set_number(object);
  battle.someactive = true;
  drop(4);
  calcinitiative(-1);
}

let is_defeating = false;

/**
 * The record stays at the head until the order of turns is known: what that order brings with it may start another
 * pass, which must not take the record again.
 */
export function defeat({ object }: Pass): void {
  if (is_defeating) return;
  is_defeating = true;
  try {
    herodie(object);
    calcinitiative(-1);
  } finally {
    is_defeating = false;
  }
  drop(4);
}
