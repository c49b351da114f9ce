// How the attacker's attack value and the defender's defence value change the damage.
import type { BattleObject } from '../../battle/battle_object.ts';
import { has_effect, lowered_by } from '../../battle/rules/effect_value.ts';
import { pu_isperk } from '../../battle/rules/isperk.ts';
import { _PERK_PIERCING_LUCK } from '../../battle/rules/perks.ts';
import { battle } from '../../battle/state.ts';
import { getmorale } from '../getmorale.ts';
import type { Blow } from './blow.ts';
import { defence_by_stance, lost_to_decay } from './own_figures.ts';
import { range_factor } from './range_factor.ts';

/**
 * Returns the damage factor. Each point of attack above the defence adds 5 percent. If the defence is higher, the
 * damage is divided by 1 plus 5 percent for each point of difference. For an attacking hero the factor is always 1.
 */
export function attack_defence_factor(blow: Blow): number {
  if (blow.a.hero) return 1;
  const advantage = attack_value(blow) - defence_value(blow);
  return advantage > 0 ? 1 + 0.05 * advantage : 1 / (1 - 0.05 * advantage);
}

const giant_slaying = 4;

function attack_value({ attacker, defender, a, d, herd }: Blow): number {
  const { attack, attackaddon, rageattack } = attacker;
  let value = attack + attackaddon + rageattack;
  if (a.giantslayer && defender.big) value += giant_slaying;
  if (!a.perseverance) value -= lost_to_decay(attacker);
  if (has_effect(attacker, 'bsr') || has_effect(attacker, 'rof')) value += Math.floor(own_defence(attacker));
  if (!a.perseverance) value *= lowered_by(herd, '_ia');
  value *= less_percent(d.ignoreattack);
  return Math.max(0, value);
}

function defence_value(blow: Blow): number {
  const { defender, a, d, hera } = blow;
  const is_armoured = Boolean(d.armoured || d.organicarmor);
  if (is_armoured) return Math.round(own_defence(defender)); // no ability of the attacker lowers it

  let extra = defence_by_stance(defender) - lost_to_decay(defender);
  if (d.agility && !has_effect(defender, 'agl')) extra += 2 * defender.speed;
  if (d.giantslayer && blow.attacker.big) extra += giant_slaying;
  const value = has_effect(defender, 'bsr') ? 0 : Math.round(own_defence(defender, extra));
  const left = Math.max(0, value * defence_left(blow));
  return a.taran ? left : left * lowered_by(hera, '_id');
}

/** Returns the share of the defence that the attacker's abilities leave. */
function defence_left(blow: Blow): number {
  const { attacker, defender, a, distance2, is_near, moved } = blow;
  if (a.preciseshot && !is_near && distance2 <= 9 && range_factor(blow) === 1) return 0;
  let left = less_percent(a.ignoredefence);
  if (a.crushingleadership) {
    const lead = getmorale(attacker.obj_index) - getmorale(defender.obj_index);
    left *= 1 - Math.min(Math.max(lead, 0), 10) / 10;
  }
  if (a.sacredweapon) left *= Math.max(0, 1 - 0.15 * get_dark_count(defender.obj_index));
  if (pu_isperk(attacker.owner, _PERK_PIERCING_LUCK)) {
    left *= 1 - Math.max(0, 0.025 * (attacker.luck + attacker.luckaddon));
  }
  if (a.ridercharge && moved > 0) left *= (5 - moved) / 5;
  if (a.forcearrow && !is_near) left *= 0.8;
  if (a.armorpiercing && !is_near) left *= 0.5;
  return left;
}

const less_percent = (percent = 0): number => 1 - percent / 100;

const own_defence = ({ defence, defenceaddon, ragedefence, defencemodifier }: BattleObject, extra = 0) =>
  (defence + defenceaddon + extra + ragedefence) * defencemodifier;

const dark_effects = ['pss', 'slw', 'crs', 'sff', 'cnf', 'bld', 'brk', 'hyp', 'sor'];

/** Counts the effects of dark magic that last on a stack. */
export function get_dark_count(defender: number): number {
  const lasts = (code: string) => {
    const entry = battle.magic[defender]?.[code];
    return entry && entry.nowinit > 0;
  };
  return dark_effects.filter(lasts).length;
}
