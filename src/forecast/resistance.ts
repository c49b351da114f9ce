// Computes what part of elemental and magic damage a stack takes. `iscraft` says how much the stack's resistances
// count: fully (1) against spells, a tenth (0.1) against the elements in a physical blow.
import { last_hero } from '../battle/rules/army_heroes.ts';
import { _PVP_DIAGONAL_EVENT } from '../battle/rules/battle_type_names.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { pu_isperk } from '../battle/rules/isperk.ts';
import {
  _PERK_BLESS,
  _PERK_FIRE_RESISTANCE,
  _PERK_MAGIC_RESISTANCE,
  _PERK_PROTECTION,
  _PERK_SAP_MAGIC,
} from '../battle/rules/perks.ts';
import { objects_around } from '../battle/rules/surroundings.ts';
import { battle } from '../battle/state.ts';
import { checkwall2 } from './line_of_fire.ts';

/** Perks that protect an army from magic damage of every kind, and how many percent each of them takes off. */
const perk_resistances = [
  [_PERK_PROTECTION, 20],
  [_PERK_MAGIC_RESISTANCE, 20],
  [_PERK_SAP_MAGIC, 20],
  [_PERK_BLESS, 4],
];

/** Returns the share of magic damage that gets through a stack's general resistance to magic. */
export function getimmune(attacker: number, defender: number, iname: string, iscraft: number): number {
  const target = battle.obj[defender];
  const caster = battle.obj[attacker];
  const { immunity, enchantedarmor } = target.traits;
  const has_armor = enchantedarmor === 1 && target.side === caster?.side;
  const has_aura = objects_around(target).some(
    ({ side, traits }) => side === target.side && traits.auraofres,
  );
  let factor = 1;
  if (immunity === 1 || has_armor) factor *= 1 - iscraft;
  if (has_aura) factor *= 1 - 0.3 * iscraft;
  for (const [perk, percent] of perk_resistances) {
    if (pu_isperk(target.owner, perk)) factor *= 1 - (percent / 100) * iscraft;
  }
  const may_hide = battle.btype === _PVP_DIAGONAL_EVENT && !iname && caster;
  if (may_hide && checkwall2(caster.x, caster.y, target.x, target.y, attacker)) factor *= 0.5;
  return factor;
}

/** Returns the share that antimagic leaves of a spell without damage; 0 when no such spell can touch the target. */
export function getimmune2(_caster: number, target: number): number {
  const { immunity, enchantedarmor } = battle.obj[target].traits;
  if (immunity || enchantedarmor) return 0;
  return 1 - Math.max(0, effect_value(battle.obj[target], 'ant') ?? 0) / 100;
}

/**
 * Returns how many percent of an element's damage a stack takes. `iname` is the spell, '' for a physical blow. Elements
 * are fire, cold, earth, air, water, other and neutral. Nothing resists neutral damage.
 */
export function getattackimmune(
  attacker: number,
  defender: number,
  element: string,
  iname: string,
  iscraft = 1,
): number {
  const target = battle.obj[defender];
  const { traits } = target;
  if (traits.ilighting && iname === 'lighting') return 0;

  const hero = last_hero(target.owner);
  const own = (code: string) => effect_value(target, code) ?? 0;
  const of_hero = (code: string) => (hero && effect_value(hero, code)) ?? 0;
  const fire_perk = hero && pu_isperk(target.owner, _PERK_FIRE_RESISTANCE);
  const magic = element === 'neutral' ? '' : element; // matches every element except neutral

  const resistances: [element: string, percent: number | undefined][] = [
    ['fire', traits.ifire && 100],
    ['air', traits.iair && 100],
    ['earth', traits.iearth && 100],
    ['cold', traits.icold && 100],
    [magic, Math.max(0, traits.magicproof ?? 0)],
    [magic, effect_value(target, 'rn0') === undefined ? 0 : 50],
    ['fire', Math.max(0, traits.fireproof ?? 0)],
    ['fire', traits.fireprskin && 20],
    ['water', traits.waterproof],
    ['fire', traits.demoniclineage && 25],
    [magic, own('ant')],
    ['air', of_hero('air')],
    ['fire', fire_perk && 50],
    ['fire', of_hero('fir')],
    [magic, of_hero('res')],
    [magic, own('mar')],
  ];
  // The wards of a hero count fully against blows, too
  const wards: Record<string, string> = { air: '_da', cold: '_dw', fire: '_df', earth: '_de' };

  let percent = 100 - (wards[element] ? of_hero(wards[element]) : 0);
  for (const [against, resisted = 0] of resistances) {
    if (against === element) percent *= (100 - resisted * iscraft) / 100;
  }
  return magic ? percent * getimmune(attacker, defender, iname, iscraft) : percent;
}

/** Returns the damage factor of the elements in a blow, from the share of each. Water in a blow counts as cold. */
export function magicmod(
  attacker: number,
  defender: number,
  fire: number,
  air: number,
  water: number,
  earth: number,
  iscraft: number,
): number {
  const shares: [element: string, share: number][] = [
    ['fire', fire],
    ['cold', water],
    ['earth', earth],
    ['air', air],
  ];
  let factor = 1;
  for (const [element, share] of shares) {
    if (share > 0) factor += (share * getattackimmune(attacker, defender, element, '', iscraft)) / 100;
  }
  return factor;
}
