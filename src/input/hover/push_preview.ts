// Some heroes push a stack back in the order of turns. The initiative bar shows its new place.
import type { BattleObject } from '../../battle/battle_object.ts';
import { has_effect } from '../../battle/rules/effect_value.ts';
import { reset_temp_magic } from '../../forecast/temp_magic.ts';
import { showatb } from '../../turn_order/bar/showatb.ts';
import { pushed_back } from '../spells/order_previews.ts';

const push = 20;

export function preview_push(attacker: BattleObject, defender: BattleObject): void {
  if (!attacker.traits.hero || !has_effect(attacker, 'brb')) return;
  reset_temp_magic();
  defender.reset_init = pushed_back(attacker, defender, push);
  showatb();
  attacker.was_atb = 1;
}
