// The list of a creature's abilities in its window.
import type { BattleObject } from '../../battle/battle_object.ts';
import { has_any } from '../../battle/rules/has_any.ts';
import { abil_names } from './abil_names.ts';

const in_percent = 'fireproof waterproof ignoredefence rebirth armordamage ignoreattack magicproof'.split(
  ' ',
);

/** An ability is not listed beside one of those that include it. */
const included_in: Record<string, string> = {
  caster: 'randomcasterd crystal',
  randomcasterd: 'random_blessing',
  flyer: 'teleport speedoflight sunsteed unstoppablecharge',
  shooter: 'shadowattack',
  noretalation: 'speedoflight',
  strikeandreturn: 'speedoflight',
  teleport: 'speedoflight',
  entroots: 'spider',
};

/** By the ability's value: one that does not work at present, one that rage has brought. */
const looks: Record<number, string> = { [-1]: ' class="ability_off"', 2: ' class="ability_gained"' };

const line_length = 65; // characters

export function ability_list(stack: BattleObject): string {
  let markup = '';
  let length = 0;
  for (const [ability, name] of Object.entries(abil_names)) {
    const value = stack.traits[ability];
    if (!value || (included_in[ability] && has_any(stack, included_in[ability]))) continue;
    const text = in_percent.includes(ability) ? `${name} ${value}%.  ` : `${name}.  `;
    length += text.length;
    if (length > line_length) {
      markup += '<br>';
      length = text.length;
    }
    markup += `<span class="for_tooltip"><span${looks[value] ?? ''}>${text}</span>&nbsp;</span>`;
  }
  return markup;
}
