// Spells and abilities that are aimed at one living stack.
import type { BattleObject } from '../../battle/battle_object.ts';
import { _PVP_DIAGONAL_EVENT } from '../../battle/rules/battle_type_names.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import type { Cell } from '../../battle/rules/cells.ts';
import { effect_value } from '../../battle/rules/effect_value.ts';
import { has_any } from '../../battle/rules/has_any.ts';
import { isperk } from '../../battle/rules/isperk.ts';
import { _PERK_FALLEN_KNIGHT, _PERK_TWILIGHT } from '../../battle/rules/perks.ts';
import { getspellpower } from '../../battle/rules/spell_power.ts';
import { battle } from '../../battle/state.ts';
import { checkwall2 } from '../../forecast/line_of_fire.ts';
import { total_health } from '../../forecast/losses.ts';
import { getimmune2 } from '../../forecast/resistance.ts';
import { code_of, has_any_effect, is_friend, type Rule, stack_at } from './rule.ts';

/** `cell` is the cell under the pointer. A large target also covers others. */
type Test = (target: BattleObject, caster: BattleObject, cell: Cell) => boolean;

interface Choice {
  /** The target stands on a cell that can be attacked, is on the caster's side, or belongs to the caster's own army. */
  whose?: 'enemy' | 'friend' | 'own';
  alive?: true;
  /** Abilities of which the target may have none. */
  not?: string;
  test?: Test;
  has_forecast?: true;
}

const is_another: Test = (target, caster) => target !== caster;

/**
 * Some creatures are out of their mind anyway: they have the effect "wfr". Where armies meet across the diagonal,
 * stones protect the target.
 */
const can_lose_mind: Test = (target, { x, y, obj_index }, cell) =>
  effect_value(target, 'wfr') !== 1 &&
  !(battle.btype === _PVP_DIAGONAL_EVENT && checkwall2(x, y, cell.x, cell.y, obj_index));

/** Stacks with far more health than the caster resist, because the charm wouldn't last a moment. */
const can_be_seduced: Test = (target, caster) => {
  const ratio = total_health(caster) / total_health(target);
  return ratio > 0.25 && Math.floor((2 + Math.log2(ratio)) * 100) > 0;
};

const can_be_frenzied: Test = (target, caster) => {
  const { obj_index, spells, traits } = caster;
  const { effmain = 0, effmult = 0 } = spells.frenzy ?? {};
  const from_perks = traits.hero
    ? 5 * isperk(obj_index, _PERK_FALLEN_KNIGHT) + 3 * isperk(obj_index, _PERK_TWILIGHT)
    : 0;
  const strength = effmain + (getspellpower(obj_index, battle.magicuse) + from_perks) * effmult;
  return total_health(target) <= getimmune2(obj_index, target.obj_index) * strength;
};

const can_be_frightened: Test = (target, { spells }) =>
  effect_value(target, 'wfr') !== 1 && total_health(target) <= (spells.fearmyroar?.effmain ?? 0);

const machines = 'hero warmachine';
const proof = `${machines} immunity enchantedarmor`;
const strong_minds = `${machines} imind twistedmind absolutepurity`;

const damage: Choice = { whose: 'enemy', has_forecast: true };

const choices: Record<string, Choice> = {
  magicfist: damage,
  lighting: damage,
  chainlighting: damage,
  magicarrow: damage,
  icebolt: damage,
  angerofhorde: damage,
  stormbolt: { ...damage, not: 'hero' },
  poison: { ...damage, not: 'absolutepurity' },
  swarm: { ...damage, alive: true },

  curse: { whose: 'enemy', not: `${machines} building absolutepurity` },
  confusion: { whose: 'enemy', alive: true, not: `${machines} absolutepurity` },
  slow: { whose: 'enemy', not: `${machines} islow absolutepurity` },
  dray: { whose: 'enemy', not: `${machines} absolutepurity armoured organicarmor` },
  randd: { whose: 'enemy', not: `${machines} absolutepurity` },
  blind: {
    whose: 'enemy',
    alive: true,
    not: `${strong_minds} iblind immunity enchantedarmor`,
    test: can_lose_mind,
  },
  seduction: {
    whose: 'enemy',
    alive: true,
    not: `${strong_minds} immunetohypnos immunity`,
    test: (...asked) => can_lose_mind(...asked) && can_be_seduced(...asked),
  },
  frenzy: {
    whose: 'enemy',
    alive: true,
    not: `${strong_minds} ifrenzy`,
    test: (...asked) => can_lose_mind(...asked) && can_be_frenzied(...asked),
  },
  fearmyroar: { whose: 'enemy', alive: true, not: strong_minds, test: can_be_frightened },

  knightmark: {
    whose: 'own',
    not: machines,
    test: (target) => !has_any_effect(target, 'sum'),
  },
  bless: { whose: 'friend', not: machines },
  stoneskin: { whose: 'friend', not: machines },
  divine_guidance: { whose: 'friend', not: machines },
  wordofchief: { whose: 'friend', not: machines },
  fast: { whose: 'friend', not: proof },
  callofblood: { whose: 'friend', not: proof, test: ({ traits }) => Boolean(traits.ragingblood) },
  spiritlink: { whose: 'friend', not: proof, test: is_another },
  wavesofrenewal: { whose: 'friend', not: 'hero' },
  lucker: { whose: 'friend', not: 'hero' },
  moraler: { whose: 'friend', not: 'hero' },
  symbiosis: {
    test: (target, caster) =>
      has_any(target, 'entroots rageoftheforest') && Boolean(target.big) && target.side === caster.side,
  },

  dispel: { not: 'hero' },
  randl: { not: `${machines} rock` },
  wheeloffortune: { not: 'hero', test: is_another },
  skyandearth: {
    not: 'hero',
    test: (target, caster) =>
      is_friend(target, caster) || !target.traits.flyer || Boolean(target.traits.teleport),
  },
};

function is_chosen(target: BattleObject, caster: BattleObject, cell: Cell, choice: Choice): boolean {
  const { whose, alive, not = '', test } = choice;
  const code = code_of(cell);
  if (whose === 'enemy' && code !== cell_code.enemy) return false;
  if (whose === 'friend' && !is_friend(target, caster)) return false;
  if (whose === 'own' && target.owner !== caster.owner) return false;
  if (alive && !target.traits.alive) return false;
  return !has_any(target, not) && (!test || test(target, caster, cell));
}

export const stack_rules: Record<string, Rule> = Object.fromEntries(
  Object.entries(choices).map(([key, choice]): [string, Rule] => [
    key,
    {
      has_forecast: choice.has_forecast,
      accepts: (cell, caster) => {
        const target = stack_at(cell);
        return target !== undefined && is_chosen(target, caster, cell, choice);
      },
    },
  ]),
);
