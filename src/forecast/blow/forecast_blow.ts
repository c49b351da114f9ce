// Forecasts what one blow or shot will do: the least and the greatest damage and kills, which are computed side by
// side. Only the server decides the real outcome.
import { effect_value, has_effect } from '../../battle/rules/effect_value.ts';
import { pu_isperk } from '../../battle/rules/isperk.ts';
import { _PERK_COLD_STEEL, _PERK_FIERY_WRATH, _PERK_HELLFIRE_AURA } from '../../battle/rules/perks.ts';
import { battle } from '../../battle/state.ts';
import { faction_factor } from '../faction_factor.ts';
import { kills_of, total_health } from '../losses.ts';
import { issomething } from '../neighbours.ts';
import { ragedamage } from '../ragedamage.ts';
import type { FurtherBlow, Reach } from '../reach/further_targets.ts';
import { magicmod } from '../resistance.ts';
import { can_be_hit, spell_damage } from '../spell/spell_damage.ts';
import { attack_defence_factor } from './attack_and_defence.ts';
import { type Blow, describe_blow } from './blow.ts';
import { physical_factor } from './blow_factors.ts';
import { own_damage, type Range } from './own_figures.ts';

export interface BlowForecast {
  damage: Range;
  kills: Range;
}

/**
 * Forecasts the attack of one object on another; returns undefined when the defender cannot be struck. (`ax`, `ay`) is
 * a cell of the defender, (`x`, `y`) the attacker's top-left cell when it strikes, or (0, 0) for where it is now.
 * `shootok` is 1 when the player chose to shoot. `koef` multiplies the damage: further targets may take only a share of
 * it, and a long leap strikes harder. `inuse` is the ability that strikes.
 */
export function forecast_blow(
  attacker: number,
  ax: number,
  ay: number,
  x: number,
  y: number,
  defender: number,
  shootok = 0,
  koef = 1,
  inuse = '',
): BlowForecast | undefined {
  const target = battle.obj[defender];
  if (!(defender > 0) || !target) return undefined;
  return forecast(describe_blow(battle.obj[attacker], ax, ay, x, y, target, shootok === 1), koef, inuse);
}

/**
 * Forecasts what an attack does to a stack beside its target. The blow may pass on from a cell that is not the
 * attacker's, but its strength still depends on how far the attacker itself has moved.
 */
export function forecast_further_blow(
  { attacker, moved }: Reach,
  { defender, cell, from, koef }: FurtherBlow,
): BlowForecast | undefined {
  const blow = describe_blow(attacker, cell.x, cell.y, from.x, from.y, defender, false);
  return forecast({ ...blow, moved }, koef);
}

function forecast(blow: Blow, koef: number, inuse = ''): BlowForecast | undefined {
  const { defender: target, d } = blow;
  if (d.hero || d.rock) return undefined;
  const factor =
    blow.attacker.nownumber *
    attack_defence_factor(blow) *
    koef *
    physical_factor(blow) *
    elemental_factor(blow) *
    faction_factor(blow.attacker, target);
  const cold = inuse === 'lep' ? crash(blow) : [0, 0];
  const damage = creature_damage(blow).map((value, i) => value * factor + cold[i]) as Range;
  const felt = felt_damage(blow, damage);
  return { damage: felt, kills: felt.map((value) => kills_of(target, value)) as Range };
}

/**
 * Returns the factor of the elements in a blow. They come from the hero of the attacker's army, from its perks and from
 * a charge of lightning.
 */
function elemental_factor({ attacker, defender, a, hera }: Blow): number {
  const of_hero = (code: string) => (hera && !a.taran ? (effect_value(hera, code) ?? 0) / 100 : 0);
  const with_perk = (share: number, perk: number, percent: number) =>
    pu_isperk(attacker.owner, perk) ? joined(share, percent / 100) : share;
  const air = joined(of_hero('_aa'), (effect_value(attacker, 'cre') ?? 0) / 100);
  const water = with_perk(of_hero('_aw'), _PERK_COLD_STEEL, 10);
  const fire = with_perk(with_perk(of_hero('_af'), _PERK_FIERY_WRATH, 15), _PERK_HELLFIRE_AURA, 5);
  return magicmod(attacker.obj_index, defender.obj_index, fire, air, water, of_hero('_ae'), 0.1);
}

const joined = (share: number, more: number): number => 1 - (1 - share) * (1 - more);

/** Returns the damage of one creature in this attack, before the factors of the blow. */
function creature_damage({ attacker, a, d, hera }: Blow): Range {
  const { mindam, maxdam } = attacker;
  let [least, greatest] = own_damage(attacker);
  if (hera && (effect_value(hera, 'BLS') ?? 0) > 0) least = greatest;
  if (hera && (effect_value(hera, 'CRS') ?? 0) > 0) greatest = least;
  if (a.taran && d.stone && hera) {
    const strength = Math.sqrt(hera.maxhealth);
    least = Math.floor(strength * 200 * mindam);
    greatest = Math.floor(strength * 400 * maxdam);
  }
  return a.accuracy ? [greatest, greatest] : [least, greatest];
}

/** Returns the cold damage that a crashing leap adds to the blow. */
function crash({ attacker, defender, a }: Blow): Range {
  if (!a.crashingleap || !can_be_hit(attacker, defender)) return [0, 0];
  const cold = (strength: number) =>
    spell_damage(attacker.obj_index, defender.obj_index, strength * attacker.nownumber, 'cold', '');
  return [cold(4), cold(6)];
}

const unslayable = 400; // creatures with this much health or more are never killed outright

/** Adds the damage of special strikes and takes off what the defender absorbs. */
function felt_damage(blow: Blow, damage: Range): Range {
  const { attacker, defender, a, d, is_near } = blow;
  const { maxhealth, nownumber, obj_index } = defender;
  const is_mortal = maxhealth < unslayable && !d.stone;
  const each = (change: (value: number) => number) => {
    damage = damage.map(change) as Range;
  };
  if (a.deathstrike && is_mortal) {
    const health = total_health(defender);
    each((value) => (value < health ? value + maxhealth - (value % maxhealth) : value));
  }
  if (a.bladeofslaughter) each((value) => value + Math.min(500, 2 * nownumber));
  each((value) => value * (1 + 0.03 * (effect_value(attacker, 'brk') ?? 0)));
  each((value) => Math.max(1, value));
  if (a.magicattack && !is_near && issomething(obj_index, 'dampenmagic')) damage[0] = 0;
  if (has_effect(defender, 'rag')) each((value) => ragedamage(obj_index, value));
  if (a.vorpalsword && is_mortal) each((value) => value + maxhealth);
  each(Math.round);
  if (d.pleasureinpain) each((value) => Math.round(value * 0.9));
  if (d.raptureinagony) each((value) => Math.round(value * 0.8));
  return damage;
}
