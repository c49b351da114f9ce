// The current values of a creature, which include its effects, its rage and the influence of the stacks around it. A
// small note beside each value says how far it is from the creature's own.
import type { BattleObject } from '../../battle/battle_object.ts';
import { registered_hero } from '../../battle/rules/army_heroes.ts';
import { effect_value, has_effect } from '../../battle/rules/effect_value.ts';
import { has_any } from '../../battle/rules/has_any.ts';
import { full_speed } from '../../battle/rules/unit_speed.ts';
import { battle } from '../../battle/state.ts';
import { defence_by_stance, lost_to_decay, own_damage } from '../../forecast/blow/own_figures.ts';
import { brave_morale, fear, is_encouraged, pack_strength } from '../../forecast/getmorale.ts';
import { effective_initiative } from '../../turn_order/initiative.ts';
import { note, to_tenth } from './value_notes.ts';

const without_mana = 'repair incorporeal randomcasterd manadestroyer manastealer explosion siphonmana';

export const has_mana = (stack: BattleObject): boolean =>
  stack.maxmanna !== 0 && !has_any(stack, without_mana);

/** Returns the values by the names of their places in the window. */
export function creature_values(stack: BattleObject): Record<string, string | number> {
  const { nowhealth, maxhealth, ragehp, nowmanna, maxmanna, shots, range, traits } = stack;
  const { attack, defence } = attack_and_defence(stack);
  const speed = (effect_value(stack, 'ent') ?? 0) > 0 ? 0 : full_speed(stack);
  const initiative = to_tenth(effective_initiative(stack));
  const has_shots = (shots !== 0 || traits.shooter) && !traits.shadowattack;
  return {
    attack: note(attack - stack.attack) + attack,
    defence: note(defence - stack.defence) + defence,
    maxdam: damage(stack),
    health: `${nowhealth}/${note(Math.max(0, ragehp))}${maxhealth}`,
    mana: has_mana(stack) ? `${nowmanna}/${maxmanna}` : '-',
    speed: note(speed - stack.speed) + speed,
    init: note(to_tenth(initiative - stack.maxinit)) + initiative,
    shots: has_shots ? shots : '-',
    morale: morale(stack),
    luck: note(stack.luckaddon) + (stack.luck + stack.luckaddon),
    range: range || '-',
  };
}

function attack_and_defence(stack: BattleObject): { attack: number; defence: number } {
  const { attackaddon, rageattack, defenceaddon, ragedefence, defencemodifier } = stack;
  let attack = Math.round(stack.attack) + attackaddon + rageattack;
  let defence = stack.defence + defenceaddon + ragedefence + defence_by_stance(stack);
  if (battle.inserted) {
    attack -= lost_to_decay(stack);
    if (!has_any(stack, 'armoured organicarmor')) defence -= lost_to_decay(stack);
  }
  defence = Math.round(defence * defencemodifier);
  if (effect_value(stack, 'bsr') === 1) {
    attack += defence;
    defence = 0;
  }
  if (effect_value(stack, 'rof') === 1) attack += defence;
  return { attack: Math.max(0, attack), defence: Math.max(0, defence) };
}

/** Returns the range of the damage. Only a raised minimum gets a note, not a lowered one. */
function damage(stack: BattleObject): string {
  const [least, most] = own_damage(stack).map(to_tenth);
  const raised = Math.max(0, to_tenth(least - stack.mindam));
  return `${note(raised)}${least} - ${note(to_tenth(most - stack.maxdam))}${most}`;
}

function morale(stack: BattleObject): string | number {
  if (!has_morale(stack)) return 0;
  const { inserted } = battle;
  const change = stack.moraleaddon + pack_strength(stack) + (inserted ? fear(stack) : 0);
  const value = stack.morale + change;
  const is_brave = stack.traits.bravery || (inserted && is_encouraged(stack));
  return is_brave && value < brave_morale ? brave_morale : value + note(change);
}

/**
 * Returns true for stacks that have morale. The effect `day` on an army's hero also gives it to creatures that
 * otherwise have none.
 */
function has_morale(stack: BattleObject): boolean {
  if (has_any(stack, 'stone statix portal')) return false;
  const hero = registered_hero(stack.owner);
  if (hero && effect_value(hero, 'day') === 1) return true;
  return !has_any(stack, 'undead elemental mechanical warmachine') && !has_effect(stack, 'und');
}
