// What the log says about blows, shots and spells.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { html } from '../../battle/texts/html.ts';
import type { Words } from '../../battle/texts/in_language.ts';

export type Outcome = 'hit' | 'miss' | 'evasion';

const not_like_a_hero = 346; // creature type of a hero that the log treats as a stack

/** Returns true when the damage comes from a fire shield, which burns its attackers. */
const is_shield = ({ magicdamage }: BattleObject) => magicdamage === 'fireshield';

function spell_name(object: BattleObject, damager: BattleObject | undefined): Words {
  if (!is_shield(object)) return [object.magicdamage, object.magicdamage];
  if (damager?.traits.magmashield) return ['магма-щитом', 'magma shield'];
  if (damager?.traits.crystal) return ['щитом энергии', 'energy shield'];
  return ['щитом огня', 'lava shield'];
}

/**
 * Returns the line about a hit or a miss. The stack's `magicdamage` names the spell that it was struck with, `damaged`
 * the object that struck.
 */
export function blow_line(object: BattleObject, figure: number, outcome: Outcome): Words {
  const damager = battle.obj[object.damaged];
  const is_hero = Boolean(damager?.traits.hero) && damager.id !== not_like_a_hero;
  const d = html('name', object.damaged);
  const hero_d = is_hero ? `Герой ${d}` : d;
  const target = html('name', object.obj_index);
  const amount = html('bold', String(figure));
  const [spell, english_spell] = spell_name(object, damager).map((name) => html('bold', name));

  let by_spell: Words = ['', ''];
  if (is_shield(object)) by_spell = [` ${spell}`, ` with the ${english_spell}`];
  else if (object.magicdamage) by_spell = [` магией ${spell}`, ` with the ${english_spell} spell`];

  if (outcome === 'hit') {
    return [
      `${hero_d} ${is_hero ? 'нанес' : 'нанесли'} ${amount} повреждений ${target}${by_spell[0]}.`,
      `${d} ${is_hero ? 'deals' : 'deal'} ${amount} damage to ${target}${by_spell[1]}.`,
    ];
  }
  if (outcome === 'miss') {
    return [
      `${hero_d} ${is_hero ? 'не попал' : 'не попали'} в ${target}${by_spell[0]}.`,
      `${d} ${is_hero ? 'misses' : 'miss'} the ${target}${by_spell[1]}.`,
    ];
  }
  return [
    `${target} уклонились от магии ${spell} запущенной ${hero_d}.`,
    `${target} evade the ${english_spell} spell cast by ${d}.`,
  ];
}
