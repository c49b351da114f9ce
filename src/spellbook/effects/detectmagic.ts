// Describes an effect in the words of the effects window.
import { tointeger } from '../../battle/numbers.ts';
import { battle } from '../../battle/state.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import {
  type DescriptionRow,
  type EffectKind,
  effect_descriptions,
  good,
  wrapping_descriptions,
} from './effect_descriptions.ts';
import { effect_rules, favoured_enemy } from './effect_rules.ts';

export interface EffectLine {
  mname: string; // code
  mcast: string; // name
  mdo: string; // description: '' keeps the effect out of the window, ' ' is an empty one
  mtype: EffectKind;
  mperc: '%' | '';
  meffect?: number; // its value, where that is shown
  minit: number; // remaining time
}

/** Describes an effect that object `i` or its hero carries. Undefined when there are no words for it. */
export function detectmagic(
  mname: string,
  effect: number,
  nowinit: number,
  i: number,
): EffectLine | undefined {
  const enemy = favoured_enemy_of(mname, effect, i);
  if (enemy) {
    const mcast = in_language(['Заклятый враг', 'Favoured enemy']);
    return unbroken({ mname, mcast, mdo: enemy, mtype: good, mperc: '', minit: nowinit });
  }
  const row = effect_descriptions[mname];
  if (!row) return detectmagic2(mname, effect, nowinit);
  const line = read_row(mname, row, effect, nowinit);
  return unbroken({ ...line, ...effect_rules[mname]?.(effect, battle.obj[i]) });
}

/** Like `detectmagic`, for the effects whose words may wrap. */
export function detectmagic2(mname: string, effect: number, nowinit: number): EffectLine | undefined {
  const row = wrapping_descriptions[mname];
  return row && read_row(mname, row, effect, nowinit);
}

function read_row(mname: string, row: DescriptionRow, effect: number, minit: number): EffectLine {
  const [mtype, value, russian_name, english_name, russian = ' ', english = ' '] = row;
  return {
    mname,
    mcast: in_language([russian_name, english_name]),
    mdo: in_language([russian, english]).replace('[v]', String(effect)),
    mtype,
    mperc: value === 'percent' ? '%' : '',
    meffect: value === 'hidden' ? undefined : effect,
    minit,
  };
}

const unbroken = (line: EffectLine): EffectLine => ({
  ...line,
  mcast: line.mcast.replaceAll(' ', '&nbsp;'),
  mdo: line.mdo.replaceAll(' ', '&nbsp;'),
});

/** For kinds of creatures from 1000 on, the effect's `caster` holds the thousands of their number. */
function favoured_enemy_of(mname: string, effect: number, i: number): string | undefined {
  const kind = tointeger(mname);
  if (!(kind > 0)) return undefined;
  const thousands = (battle.magic[i]?.[mname] || undefined)?.caster ?? 0;
  return favoured_enemy(kind + 1000 * thousands, effect);
}
