// Computes the damage of a spell to one stack.
import type { BattleObject } from '../../battle/battle_object.ts';
import { getside } from '../../battle/rules/army_control.ts';
import { last_hero } from '../../battle/rules/army_heroes.ts';
import { _CASTLE_EVENT, _PVP_DIAGONAL_EVENT } from '../../battle/rules/battle_type_names.ts';
import { effect_value, has_effect, lowered_by, raised_by } from '../../battle/rules/effect_value.ts';
import { pu_isperk } from '../../battle/rules/isperk.ts';
import { _PERK_BLESS, _PERK_EXORCISM } from '../../battle/rules/perks.ts';
import { battle } from '../../battle/state.ts';
import { faction_factor, resists_race } from '../faction_factor.ts';
import { checkwall2 } from '../line_of_fire.ts';
import { ragedamage } from '../ragedamage.ts';
import { calceffmagic } from './calceffmagic.ts';
import { checkmage, meets_mage_bonus } from './checkmage.ts';
import { decay, poison_damage } from './poison_damage.ts';
import { passing_share } from './spell_resistance.ts';

/** Returns true when the caster's spells can hit the target. They spare friends, heroes and rocks. */
export function can_be_hit(caster: BattleObject, target: BattleObject): boolean {
  const { side, y, traits } = target;
  return side !== getside(caster) && y >= 0 && !traits.rock && !traits.hero;
}

/** Effects of a hero that strengthen the spells of an element. */
const bonuses: Record<string, string> = {
  neutral: '_en',
  air: '_ea',
  cold: '_ew',
  fire: '_ef',
  earth: '_ee',
};

/**
 * Returns the damage of a spell. `eff` is what it would do to a stack that nothing protects. Elements are neutral, air,
 * cold, fire, earth, water, other and decay. `iname` is the spell's name, which some immunities depend on.
 */
export function spell_damage(
  attacker: number,
  defender: number,
  eff: number,
  element: string,
  iname: string,
): number {
  if (element === decay) return poison_damage(attacker, defender, eff);
  const caster = battle.obj[attacker];
  const target = battle.obj[defender];
  const hera = last_hero(caster.owner);
  const bonus = bonuses[element] ? raised_by(hera, bonuses[element]) : 1;
  const marked = element === 'neutral' ? 1 : raised_by(target, 'mmn');
  const cast = eff * army_factor(caster, target, hera, iname) * marked * bonus;
  const strength = Math.round(calceffmagic(attacker, defender, cast, element));

  const against_neutrals = battle.plid2 === -2 ? raised_by(hera, 'nut') : 1;
  const against_machines = element === 'neutral' && target.traits.mechanical ? raised_by(hera, 'MEC') : 1;
  const share = passing_share(caster, target, hera, element, iname);
  const damage = Math.round(
    strength * faction_factor(caster, target) * against_neutrals * against_machines * share,
  );
  return has_effect(target, 'rag') ? ragedamage(defender, damage) : damage;
}

/** Returns the factor that the caster, both armies and the place give to a spell of any element. */
function army_factor(
  caster: BattleObject,
  target: BattleObject,
  hera: BattleObject | undefined,
  iname: string,
): number {
  const { traits, owner, obj_index } = caster;
  const herd = last_hero(target.owner);
  const own_strength = effect_value(caster, 'apc') ?? 0;
  let factor = (raised_by(hera, 'bna') * lowered_by(herd, 'fld')) / raised_by(herd, 'bnd');
  if (own_strength > 0) factor *= own_strength / 100;
  if (target.traits.building) factor *= 0.05;
  if (effect_value(target, 'enc') === 1) factor *= 0.5;
  if (traits.forbiddenspell) factor *= check_forbiddenspell(obj_index);
  if (traits.hero && meets_mage_bonus(target.owner)) factor *= checkmage(owner, iname);
  if (is_behind_stone(caster, target)) factor *= 0.5;
  if (!traits.hero && pu_isperk(owner, _PERK_BLESS)) factor *= 1.04;
  if (!traits.hero && [1, 2].includes(effect_value(caster, 'zat') ?? 0)) factor *= 1.15;
  if (resists_race(herd, caster)) factor *= 0.93;
  if (has_effect(target, 'sum') && pu_isperk(owner, _PERK_EXORCISM)) factor *= 2;
  return factor;
}

/** Returns true when a stone weakens the spell: in two battle types stones also protect from spells. */
const is_behind_stone = (caster: BattleObject, target: BattleObject): boolean =>
  [_CASTLE_EVENT, _PVP_DIAGONAL_EVENT].includes(battle.btype) &&
  checkwall2(caster.x, caster.y, target.x, target.y, caster.obj_index);

/**
 * Returns the damage factor for a stack that knows the forbidden spell: 1, plus 0.2 for each other living stack of its
 * army that knows it, too.
 */
export function check_forbiddenspell(attacker: number): number {
  const { owner } = battle.obj[attacker];
  const friends = battle.obj_array.filter((index) => {
    const { traits, nownumber, owner: other } = battle.obj[index];
    return index !== attacker && traits.forbiddenspell && nownumber > 0 && other === owner;
  });
  return 1 + 0.2 * friends.length;
}
