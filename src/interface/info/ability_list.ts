// The list of a creature's abilities in its window.
import type { BattleObject } from '../../battle/battle_object.ts';
import { host_page } from '../../battle/host_page.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { has_any } from '../../battle/rules/has_any.ts';
import { magic_book } from '../../battle/rules/magic_book.ts';
import { battle } from '../../battle/state.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { safe_name } from '../../battle/texts/safe_name.ts';
import { abil_names } from './abil_names.ts';

const in_percent = 'fireproof waterproof ignoredefence rebirth armordamage ignoreattack magicproof'.split(
  ' ',
);

/** For each ability, others that include it. It isn't listed when the creature has one of them. */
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

/** Classes by an ability's value: -1 when it doesn't work at present, 2 when the creature gained it through rage. */
const looks: Record<number, string> = { [-1]: 'ability_off', 2: 'ability_gained' };

const line_length = 65; // characters

/** Returns the site's description of an ability, or the spells of a caster; '' when there is nothing to say. */
function hint_of(stack: BattleObject, ability: string): string {
  const texts = is_tutorial(battle.btype) ? undefined : host_page.abil_desc;
  if (!texts) return '';
  return ability === 'caster' ? spells_of(stack) : (texts[ability] ?? '');
}

const spells_of = ({ traits }: BattleObject): string =>
  [
    in_language(['Заклинания: ', 'Spells: ']),
    ...magic_book.filter(({ spell }) => traits[spell] === 1).map(({ names }) => in_language(names)),
  ].join('<br>');

export function ability_list(stack: BattleObject): string {
  let markup = '';
  let length = 0;
  for (const [ability, names] of Object.entries(abil_names)) {
    const value = stack.traits[ability];
    if (!value || (included_in[ability] && has_any(stack, included_in[ability]))) continue;
    const name = in_language(names);
    const text = in_percent.includes(ability) ? `${name} ${value}%.  ` : `${name}.  `;
    length += text.length;
    if (length > line_length) {
      markup += '<br>';
      length = text.length;
    }
    const hint = hint_of(stack, ability);
    const classes = [looks[value], hint && 'show_hint'].filter(Boolean).join(' ');
    const told = hint && ` hint_delay="0" hint_click="1" hint="${safe_name(hint)}"`;
    markup += `<span class="for_tooltip"><span class="${classes}"${told}>${text}</span>&nbsp;</span>`;
  }
  return markup;
}
