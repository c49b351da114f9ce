// Works out how strong a spell is when a certain object casts it. The magic book shows this, and forecasts use it.
import type { BattleObject, SpellKnowledge } from '../battle_object.ts';
import { battle } from '../state.ts';
import { effect_value } from './effect_value.ts';
import { isperk } from './isperk.ts';
import { _PERK_DAYANDNIGHT, _PERK_FALLEN_KNIGHT, _PERK_MASTER_OF_LIFE, _PERK_TWILIGHT } from './perks.ts';

const day = 1; // value for the school of the day, in the effect that gives a caster its school

const spells_light = `
  dispel mrighteous_might mdeflect_missile mdispel mfast mbless mstoneskin fast bless righteous_might
  deflect_missile stoneskin antimagic teleport wavesofrenewal resurrection mskyandearth skyandearth`.match(
  /\w+/g,
)!;

const spells_dark = `
  mdray mslow mcurse mpoison msuffering mconfusion suffering confusion dray slow
  blind frenzy hypnos curse poison mskyandearth skyandearth`.match(/\w+/g)!;

/** Returns whether a spell belongs to the caster's school, which is that of the day or that of the night. */
export function is_day_or_night(i: number, spell: string): boolean {
  const school = effect_value(battle.obj[i], 'dnn');
  if (school === undefined) return false;
  return (school === day ? spells_light : spells_dark).includes(spell);
}

/** Returns whether a master of day and night can cast a mass form of its school without having learned it. */
export function check_mass_day_or_night(i: number, mass_spell: string): boolean {
  const { traits } = battle.obj[i];
  const spell = mass_spell.slice(1);
  return (
    traits[spell] === 1 &&
    traits[mass_spell] !== 1 &&
    is_day_or_night(i, mass_spell) &&
    is_day_or_night(i, spell) &&
    isperk(i, _PERK_DAYANDNIGHT) === 1
  );
}

/** Returns what a caster knows of a spell. A mass form that wasn't learned is the single form at twice the cost. */
export function spell_knowledge(i: number, spell: string): SpellKnowledge | undefined {
  const { spells } = battle.obj[i];
  const single = check_mass_day_or_night(i, spell) ? spells[spell.slice(1)] : undefined;
  return single ? { ...single, cost: 2 * single.cost } : spells[spell];
}

const school_faction = 10;

/** Returns an army's skill level in the faction of the day and night schools. */
export const school_level = (owner: number): number => battle.umelka[owner]?.[school_faction] ?? 0;

/** Returns the spell power of an object. It is higher for a spell of its own school; "" means no particular spell. */
export function getspellpower(i: number, mname: string): number {
  const caster = battle.obj[i];
  const { maxnumber, addpower, speed, owner } = caster;
  let power = effect_value(caster, 'hsp') ?? maxnumber;
  power += addpower || (effect_value(caster, 'adp') ?? 0);
  const partner = battle.obj[effect_value(caster, 'chn') ?? 0];
  if (partner?.nownumber > 0) power += Math.min(speed, Math.max(1, Math.floor(partner.nownumber * 0.5)));
  if (!is_day_or_night(i, mname)) return power;
  return Math.round(power + 1 + school_level(owner) / 2);
}

/**
 * Returns what a spell does at the caster's strength when it isn't empowered: damage, health or percent; 0 for a spell
 * without such a number.
 */
export function spell_effect(i: number, spell: string): number {
  const caster = battle.obj[i];
  const { effmain = 0, effmult = 0 } = spell_knowledge(i, spell) ?? {};
  const main = spell === 'angerofhorde' ? horde_of(caster) : effmain;
  if (main <= 0) return 0;
  if (!caster.traits.hero) return Math.round(main + effmult * caster.nownumber ** 0.7);
  const effect = main + effmult * (getspellpower(i, spell) + perk_power(i, spell));
  return effmult === 1.5 ? Math.round(effect) : effect;
}

/** Returns the number of creatures that fight in the caster's army. */
const horde_of = ({ owner }: BattleObject): number =>
  battle.obj_array
    .map((index) => battle.obj[index])
    .filter((stack) => stack.owner === owner && !stack.traits.hero && !stack.traits.warmachine)
    .reduce((count, { nownumber }) => count + nownumber, 0);

/** Returns the power that a hero's perks add to some spells. */
function perk_power(i: number, spell: string): number {
  if (spell === 'magicfist' || spell === 'raisedead') return isperk(i, _PERK_MASTER_OF_LIFE) ? 4 : 0;
  if (spell !== 'poison' && spell !== 'mpoison') return 0;
  return (isperk(i, _PERK_FALLEN_KNIGHT) ? 5 : 0) + (isperk(i, _PERK_TWILIGHT) ? 3 : 0);
}
