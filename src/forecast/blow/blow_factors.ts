// The factors by which abilities, effects, perks and places raise or lower the damage of a blow.
import type { BattleObject } from '../../battle/battle_object.ts';
import { _CATCH_EVENT, _NEWOHOTA_EVENT } from '../../battle/rules/battle_type_names.ts';
import { effect_value, has_effect, lowered_by, raised_by } from '../../battle/rules/effect_value.ts';
import { pu_isperk } from '../../battle/rules/isperk.ts';
import * as perks from '../../battle/rules/perks.ts';
import { is_wounded } from '../../battle/rules/revival.ts';
import { objects_around } from '../../battle/rules/surroundings.ts';
import { full_speed } from '../../battle/rules/unit_speed.ts';
import { battle } from '../../battle/state.ts';
import { resists_race } from '../faction_factor.ts';
import { getmorale } from '../getmorale.ts';
import { checkmembrane, shieldother } from '../neighbours.ts';
import type { Blow } from './blow.ts';
import { range_factor } from './range_factor.ts';

/** The factor applies when the condition holds. */
type Row = [condition: (blow: Blow) => unknown, factor: number | ((blow: Blow) => number)];

/**
 * Stands as the condition of rows whose factor is worked out for every blow. Nothing guards such a
 * factor, so its function has to give 1 by itself where nothing applies, as the last row does
 * without guards: 1 / (0 + 1).
 */
const always = () => true;
const sea_fields = [125, 126, 133]; // terrain codes

/**
 * Rows that hold together multiply: a target that is both deadflesh and immaterial takes 0.8 *
 * 0.65 = 0.52 of the damage. The halving for a shooter beside its target asks only for is_near, so
 * it also meets a shot that the player chose, on top of the rows in by_shot. Attacking heroes pass
 * through this table too, so a row that must spare them has to test a.hero itself.
 */
const by_creature: Row[] = [
  [({ d, defender }) => d.pirate && is_at_sea(defender), 0.85],
  [({ d }) => d.deadflesh, 0.8],
  [({ d }) => d.immaterial, 0.65],
  [({ a, defender }) => a.oppressionofweak && defender.level === 1, 1.5],
  [({ a, defender }) => a.fearofstrong && defender.level === 7, 0.5],
  [({ hera }) => has_effect(hera, 'bna'), hero_bonus],
  [({ a, d }) => d.building && !a.siegewalls, 0.05],
  [({ a, defender }) => a.cruelty && is_wounded(defender), 1.15],
  [({ a, defender }) => a.morecruelty && is_wounded(defender), 1.3],
  [({ a, defender }) => a.giantkiller && defender.big, 2],
  [({ a, defender }) => a.pygmykiller && !defender.big, 1.33],
  [({ a }) => a.stormstrike, 2],
  [({ a, d }) => a.undeadkiller && d.undead, 1.5],
  [({ a, defender }) => a.pirate && has_effect(defender, 'blb'), 1.5],
  [({ a, attacker }) => !a.hero && has_effect(attacker, 'zat'), 1.15],
  [always, ({ herd }) => 1 / raised_by(herd, 'bnd')],
  [always, ({ herd }) => lowered_by(herd, 'fld')],
  [({ attacker, herd }) => resists_race(herd, attacker), 0.93],
  [always, ({ attacker }) => raised_by(attacker, 'prp')],
  [({ defender }) => has_effect(defender, 'sta'), 0.5],
  [is_challenged_by_another, 0.55],
  [always, ({ defender }) => checkmembrane(defender.obj_index)],
  [({ a, is_near }) => is_near && !a.hero && a.shooter && !a.nopenalty && !a.warmachine, 0.5],
  [({ a, is_near }) => !is_near && !a.hero && a.rangepenalty, 0.5],
  [always, range_factor],
  [({ a, d, is_near }) => d.dodge && is_near && !a.ballista && !a.hero, 0.5],
];

/** These apply when a shooter shoots: at a distance, or at a neighbour if the player has chosen to shoot. */
const by_shot: Row[] = [
  [({ attacker }) => pu_isperk(attacker.owner, perks._PERK_ARCHERY), 1.2],
  [({ defender }) => pu_isperk(defender.owner, perks._PERK_EVASION), 0.8],
  [({ d, defender }) => !d.lshield && shieldother(defender.obj_index), 0.75],
  [({ d }) => d.lshield || d.hollowbones, 0.5],
  [({ d }) => d.diamondarmor, 0.1],
  [({ d }) => d.shielded, 0.75],
  [({ d }) => d.unprotectedtarget, 1.25],
  [always, ({ defender }) => lowered_by(defender, 'dfm')],
  [always, ({ attacker }) => lowered_by(attacker, 'cnf')],
  [always, ({ hera }) => raised_by(hera, 'sat')],
];

/**
 * Applies to blows and shots alike. The code of the mark is built from the attacker's owner, so
 * army 1 profits from 'mf1' but not from 'mf2'. The rows on moved count the move points spent:
 * after 3 points a joust gives 1.15 and a charge 1.3, while a shieldwall lowers the blow to 0.7
 * and never below 0.1. The value of 'fbd' counts in whole tens, so 57 gives 1.05.
 */
const by_army_and_place: Row[] = [
  [({ a, attacker }) => !a.hero && pu_isperk(attacker.owner, perks._PERK_BLESS), 1.04],
  [always, ({ attacker, defender }) => raised_by(defender, `mf${attacker.owner}`)],
  [({ a, attacker }) => !a.hero && pu_isperk(attacker.owner, perks._PERK_FERVOR), 1.03],
  [() => battle.plid2 === -2 || ohotnik_set_neutral(), ({ hera }) => raised_by(hera, 'nut')],
  [({ is_near, is_shot }) => is_near && !is_shot, ({ hera }) => raised_by(hera, 'mle')],
  [({ hera }) => hera, ({ attacker }) => 1 + Math.floor((effect_value(attacker, 'fbd') ?? 0) / 10) / 100],
  [({ is_near }) => is_near, ({ herd }) => lowered_by(herd, 'mld')],
  [({ a, is_near }) => !a.hero && !is_near, ({ herd }) => lowered_by(herd, 'msk')],
  [({ d, defender }) => d.spirit && !has_effect(defender, 'spi'), 0.5],
  [({ a, d }) => a.rageagainsttheliving && d.alive, 1.3],
  [({ a, moved }) => a.jousting && moved > 0, ({ moved }) => 1 + 0.05 * moved],
  [({ a, moved }) => (a.blindingcharge || a.charge) && moved > 0, ({ moved }) => 1 + 0.1 * moved],
  [({ d, moved }) => d.shieldwall && moved > 0, ({ moved }) => Math.max(0.1, 1 - 0.1 * moved)],
  [({ defender }) => effect_value(defender, 'enc') === 1, 0.5],
  [({ a, moved }) => a.safeposition && moved === 0, 1.5],
  [({ a, moved }) => a.agilesteed && moved > 0, ({ moved }) => 1 - 0.05 * moved],
  [({ a, is_near }) => !a.hero && is_near, melee_perks],
  [({ a, d }) => a.siegewalls && d.stone, 10],
  [({ attacker }) => pu_isperk(attacker.owner, perks._PERK_RETRIBUTION), retribution],
  [({ a, defender }) => a.viciousstrike && full_speed(defender) === 0, 1.5],
  [({ a, defender }) => a.bloodfrenzy && has_effect(defender, 'fd1'), 1.3],
  [always, ({ defender }) => 1 / (guards_beside(defender) + 1)],
];

/** Returns the product of all factors that apply to a blow. */
export function physical_factor(blow: Blow): number {
  const { a, is_near, is_shot } = blow;
  // The player's choice matters only beside the target. From farther off a shooter counts as
  // shooting even when is_shot is false, as it is in the blows that forecast_further_blow
  // describes.
  const shoots = !a.hero && a.shooter && (!is_near || is_shot);
  const rows = [...by_creature, ...(shoots ? by_shot : []), ...by_army_and_place];
  // Each condition is tested before its factor is worked out, so a factor function may rely on
  // what its row has checked. The product starts at 1, which leaves the damage unchanged when no
  // row applies.
  return rows.reduce((product, [condition, factor]) => {
    if (!condition(blow)) return product;
    return product * (typeof factor === 'number' ? factor : factor(blow));
  }, 1);
}

/** Returns true in the hunting battles, where the prey is neutral. */
export const ohotnik_set_neutral = (): boolean => [_CATCH_EVENT, _NEWOHOTA_EVENT].includes(battle.btype);

function is_at_sea(stack: BattleObject): boolean {
  // The effect on the stack is enough on any terrain. A missing gtype is read as 0, which is not
  // among the sea fields.
  return has_effect(stack, 'sea') || sea_fields.includes(battle.gtype ?? 0);
}

/**
 * Multiplies the hero's general bonus by one for a mechanical target and one for a mechanical
 * attacker; both count when a machine strikes a machine. The row that calls this demands 'bna', so
 * the other two work only together with it.
 */
function hero_bonus({ hera, a, d }: Blow): number {
  const against_machines = d.mechanical ? raised_by(hera, 'MEC') : 1;
  const of_machines = a.mechanical ? raised_by(hera, 'mch') : 1;
  return raised_by(hera, 'bna') * against_machines * of_machines;
}

/**
 * Returns true when the attacker was challenged by a stack other than its target. As long as the challenger lives, the
 * attacker strikes all others more weakly.
 */
function is_challenged_by_another({ attacker, defender }: Blow): boolean {
  // The value of the effect is the challenger's index in battle.obj, and without the effect the
  // index is 0. An empty place there gives undefined, which has to be ruled out before nownumber
  // is read.
  const challenger = battle.obj[effect_value(attacker, 'chd') ?? 0];
  return challenger !== undefined && challenger !== defender && challenger.nownumber > 0;
}

/** Returns the factor of both armies' melee perks. Of each army only the highest one counts. */
function melee_perks({ attacker, defender }: Blow): number {
  // Takes the first perk in the list that the army holds, so each list must run from the highest
  // rank to the lowest. An army with none of them gets 1. ATTACK3 against DEFENSE3 gives 1.3 * 0.7
  // = 0.91.
  const first_held = (owner: number, factors: [perk: number, factor: number][]) =>
    factors.find(([perk]) => pu_isperk(owner, perk))?.[1] ?? 1;
  const attack = first_held(attacker.owner, [
    [perks._PERK_ATTACK3, 1.3],
    [perks._PERK_ATTACK2, 1.2],
    [perks._PERK_ATTACK1, 1.1],
  ]);
  const defence = first_held(defender.owner, [
    [perks._PERK_DEFENSE3, 0.7],
    [perks._PERK_DEFENSE2, 0.8],
    [perks._PERK_DEFENSE1, 0.9],
  ]);
  return attack * defence;
}

function retribution({ attacker, x, y }: Blow): number {
  // Morale is asked for the cell from which the attacker will strike, which may differ from where
  // it stands now.
  const morale = getmorale(attacker.obj_index, x, y);
  // Only morale from 0 to 5 counts: 3 gives 1.15, 5 or more gives 1.25, and negative morale does
  // not weaken the blow.
  return 1 + Math.min(Math.max(morale, 0), 5) / 20;
}

/**
 * Counts the friends beside the defender that take a share of the blow. A large one counts once for each of its cells
 * there.
 */
function guards_beside(defender: BattleObject): number {
  // The defender is left out, since it may have shieldguard itself and would then share the blow
  // with itself. One guard leaves half of the damage, two leave a third.
  const guards = objects_around(defender).filter(
    (other) => other !== defender && other.side === defender.side && other.traits.shieldguard,
  );
  return guards.length;
}
