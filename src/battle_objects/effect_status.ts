// Applies the effects in an object's record to the object and to the battle.
import type { BattleObject, EffectTable } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { is_foe_of_viewer } from '../battle/rules/army_control.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { rage_level } from '../battle/rules/rage_levels.ts';
import { has_raging_blood } from '../battle/rules/raging_blood.ts';
import { show_fast_battle } from '../battle/server/side_requests.ts';
import { battle } from '../battle/state.ts';
import { full_invisibility } from '../engine/figures/moves.ts';
import { bring_castle } from './castle_pieces.ts';
import { setrage } from './setrage.ts';

/** Applies the effects of a new record, which replace all earlier ones. */
export function apply_effects(object: BattleObject, effects: EffectTable): void {
  const { obj_index, owner, traits } = object;
  const value = (code: string) => effect_value(object, code);
  const has = (code: string) => value(code) !== undefined;
  battle.magic[obj_index] = effects;

  if (has('mcp')) traits.magicproof = value('mcp')!;
  if (has('pwr')) traits.darkpower = 1;
  if (has('rof')) traits.entroots = 0;
  if (!traits.warmachine && has_raging_blood(object)) traits.ragingblood = 1;
  object.nownumber += Math.max(0, value('MIL') ?? 0) * 1_000_000; // the record's own count has only six digits
  if (has('ddd')) object.side = 20;
  object.boss = value('bos') ?? 0;
  object.mega = has('meg') ? 1 : 0;
  object.newsize = value('siz') ?? 0;

  if (has('cmm')) battle.camp_mirror = 1;
  if (value('ins') === 2) battle.fullinsert = 1;
  if (traits.hero) battle.heroes[owner] = obj_index;
  if (traits.gate) battle.gateobj = obj_index;
  if (traits.stone) battle.iswalls2 = true;
  if (traits.commandingpresence) battle.commandingpresence = true;
  if (traits.songtimes) battle.songtimes = true;

  object.setInvis = has('inv') ? full_invisibility : 0;
  if (has('inv')) object.is_enemy = is_foe_of_viewer(object);
  if (has('sum') && !has('ddd') && !is_bonus(object)) object.summonedc = 1;
  if (has('ato') && owner === battle.playero && !battle.battle_ended) show_fast_battle();
  if (traits.demonic && !battle.spells.demongate) {
    operations.set_spell_data?.('demongate', '', false, 0, 0, false);
  }
  if (has('rag')) setrage(obj_index, rage_level(value('rag')!));
  bring_castle(object);
}

/** Returns true for bonus objects: some by their creature type, others by their ability. */
export const is_bonus = ({ id, traits }: BattleObject): boolean =>
  id === 347 || id === 349 || Boolean(traits.bonus);

/** Returns which of its looks a bonus object has. */
export const bonus_kind = (object: BattleObject): number | undefined =>
  object.id === 377 ? ((object.obj_index + battle.warid) % 5) + 1 : effect_value(object, 'BNb');
