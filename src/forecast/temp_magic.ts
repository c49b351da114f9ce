// Previews how an aimed spell would change the order of turns. The initiative bar computes with real effects, so the
// stacks get them for the time of the preview. Their own effects are kept in `magic_temp` until the preview is taken
// back.
import type { BattleObject } from '../battle/battle_object.ts';
import { newArr } from '../battle/new_arr.ts';
import { pu_isperk } from '../battle/rules/isperk.ts';
import { _PERK_FALLEN_KNIGHT, _PERK_TWILIGHT } from '../battle/rules/perks.ts';
import { getspellpower, spell_knowledge } from '../battle/rules/spell_power.ts';
import { battle } from '../battle/state.ts';
import { addself } from '../turn_order/addself.ts';
import { convertfromselfmagic } from '../turn_order/effect_statistics.ts';
import { total_health } from './losses.ts';
import { getimmune, getimmune2 } from './resistance.ts';

const whole_turn = 100; // initiative units
const no_change = -1000; // value of `reset_init` without a preview

const has_preview = (i: number): boolean => (battle.magic_temp[i] ?? -1) !== -1;

/** Gives stack `uo` the effect `muse` of the aimed spell, for `init_set` units or for as long as the spell lasts. */
export function setn_temp_magic(uo: number, muse: string, init_set = 0): void {
  const target = battle.obj[uo];
  if (!target || has_preview(uo)) return;
  const caster = battle.obj[battle.activeobj];
  const { time = 0, effmain = 0 } = spell_knowledge(battle.activeobj, battle.magicuse) ?? {};
  const lasts = muse === 'bld' ? blind_time(caster, target) : init_set || Math.max(time, 0.5) * whole_turn;
  battle.magic_temp[uo] = newArr(battle.magic[uo]);
  addself(uo, muse, lasts, effmain);
}

/** Returns how long a stack stays blinded, in initiative units. The more health it has, the sooner it sees again. */
function blind_time({ obj_index, owner, spells }: BattleObject, target: BattleObject): number {
  const { effmain = 0, effmult = 0 } = spells.blind ?? {};
  const from_perks = 3 * pu_isperk(owner, _PERK_TWILIGHT) + 5 * pu_isperk(owner, _PERK_FALLEN_KNIGHT);
  const power = getspellpower(obj_index, battle.magicuse) + from_perks;
  const immunity = getimmune(obj_index, target.obj_index, '', 1) * getimmune2(obj_index, target.obj_index);
  const strength = (immunity * (power * effmult + effmain)) / total_health(target);
  return Math.round(2 * whole_turn * Math.min(1, strength));
}

/**
 * Takes all previews back. With `init_only` 1 it only undoes changed places in the order of turns and leaves the
 * effects.
 */
export function reset_temp_magic(init_only?: 1): void {
  for (const i of battle.obj_array) {
    const saved = battle.magic_temp[i];
    if (saved && saved !== -1 && init_only !== 1) {
      battle.magic[i] = saved;
      battle.magic_temp[i] = -1;
      convertfromselfmagic(i, 1);
    }
    const stack = battle.obj[i];
    if (stack.reset_init !== undefined) Object.assign(stack, { reset_init: no_change, plus_init: 0 });
  }
}
