// Reads the effect list of an object record. An entry has 15 or 19 characters: a three-character code, six digits of
// remaining time, six digits of value and, when the caster is known, "&" with three digits.
import type { EffectTable } from '../battle_object.ts';
import { tointeger } from '../numbers.ts';
import { allskills } from '../rules/abilities.ts';

const most_entries = 500;
const shortest_entry = 11; // a shorter remainder is ignored

export interface Effects {
  effects: EffectTable;
  /** Abilities that effects give (their value) or take away (0), in the order in which they came. */
  abilities: [name: string, value: number][];
}

export function read_effects(text: string): Effects {
  const effects: EffectTable = Object.create(null);
  const abilities: Effects['abilities'] = [];
  let rest = text;
  for (let count = 0; count < most_entries && rest.length >= shortest_entry; count++) {
    const code = rest.slice(0, 3);
    const effect = tointeger(rest.slice(9, 15));
    const caster = rest[15] === '&' ? tointeger(rest.slice(16, 19)) : undefined;
    effects[code] = { nowinit: tointeger(rest.slice(3, 9)), effect, ...(caster !== undefined && { caster }) };
    rest = rest.slice(caster === undefined ? 15 : 19);

    // Codes such as "S01" set an ability and codes such as "C01" clear it. With "E" or "I" as second letter, a code
    // belongs to another effect.
    if (/^[SC][^EI]/.test(code) && allskills[effect]) {
      abilities.push([allskills[effect], code[0] === 'S' ? caster || 1 : 0]);
    }
  }
  return { effects, abilities };
}
