// Turn records of stacks and heroes that fall without a blow.
import { effect_value } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import { set_number } from '../../battle_objects/count_label.ts';
import { bonus_kind, is_bonus } from '../../battle_objects/effect_status.ts';
import { setBonus } from '../../battle_objects/set_bonus.ts';
import { calcinitiative } from '../../turn_order/turn_opening.ts';
import { herodie } from '../damage/herodie.ts';
import type { TurnRecord } from '../stream/turn_record.ts';
import { close_gate } from './gating.ts';

export function die({ object: number }: TurnRecord): void {
  const object = battle.obj[number];
  Object.assign(object, { nownumber: 0, doing: 'die', last_blow: '' });
  if (effect_value(object, 'sum') === 2) close_gate(number);
  const kind = is_bonus(object) ? bonus_kind(object) : undefined;
  if (kind !== undefined) setBonus(number, kind, 'die');
  set_number(object);
  battle.someactive = true;
  calcinitiative(-1);
}

export function defeat({ object }: TurnRecord): void {
  herodie(object);
  calcinitiative(-1);
}
