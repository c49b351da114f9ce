// Some heroes throw a stack back in the order of turns: the initiative bar shows where to.
import type { BattleObject } from '../../battle/battle_object.ts';
import { operations } from '../../battle/operations.ts';
import { has_effect } from '../../battle/rules/effect_value.ts';
import { reset_temp_magic } from '../../forecast/temp_magic.ts';

const push = 20;
const whole_turn = 100;

export function preview_push(attacker: BattleObject, defender: BattleObject): void {
  if (!attacker.traits.hero || !has_effect(attacker, 'brb')) return;
  const lead = defender.nowinit - attacker.nowinit;
  reset_temp_magic();
  defender.reset_init = lead + push > whole_turn ? Math.max(0, Math.floor(whole_turn - lead)) : push;
  operations.showatb?.();
  attacker.was_atb = 1;
}
