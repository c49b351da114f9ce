// Fills the effects window: it lists the effects on a stack and on the hero of its army, and how long they last.
import { operations } from '../../battle/operations.ts';
import { write_markup } from '../../battle/page/page_elements.ts';
import { first_hero } from '../../battle/rules/army_heroes.ts';
import { battle } from '../../battle/state.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { scene } from '../../field/scene.ts';
import { detectmagic, type EffectLine } from './detectmagic.ts';
import { bad, good, neutral } from './effect_descriptions.ts';

const endless = 100_000; // remaining time of effects that last until the battle's end

const colours = { [good]: '#3f5b13', [bad]: '#b40501', [neutral]: '#0105b4' };

export function showmagicinfo(i: number): void {
  const { owner, traits } = battle.obj[i];
  const hero = traits.hero ? undefined : first_hero(owner);
  // A hero who defends only protects himself, not his stacks
  const from_hero = hero ? effects_of(hero.obj_index, i).filter(({ mname }) => mname !== 'def') : [];
  const lines = [...effects_of(i, i), ...from_hero];
  write_markup(
    'effects_list',
    `<table>${lines.length ? heading() + lines.map(row_of).join('') : nothing()}</table>`,
  );
  write_markup('effects_info_head', operations.get_name_html?.(i) ?? '');
  if (traits.hero) operations.make_perks_html?.(owner, scene.subpath);
  else hide_perks();
}

function hide_perks(): void {
  const perks = document.getElementById('hero_info_perks');
  perks?.replaceChildren();
  perks?.style.setProperty('display', 'none');
}

/** Describes the effects that object `bearer` carries, as they concern object `i`. */
const effects_of = (bearer: number, i: number): EffectLine[] =>
  Object.entries(battle.magic[bearer] ?? {})
    .map(([code, entry]) =>
      entry && entry.nowinit > 0 ? detectmagic(code, entry.effect, entry.nowinit, i) : undefined,
    )
    .filter((line) => line !== undefined)
    .filter(({ mname, mdo, minit, meffect = 0 }) => minit > 0 && mdo && (meffect >= 0 || mname === 'hyp'));

function heading(): string {
  const [type, effect, time] = battle.lang ? ['Type', 'Effect', 'Time'] : ['Тип', 'Эффект', 'Время'];
  return `<tr><th>${type}</th><td width="10"></td><th>${effect}</th><td width="10"></td><th>${time}</th></tr>`;
}

const nothing = (): string => `<tr><td>${in_language(['Эффекты отсутствуют', 'No effects'])}</td></tr>`;

const row_of = (line: EffectLine): string =>
  `<tr style="color: ${colours[line.mtype]}"><td>${line.mcast}</td><td></td><td>${what_it_does(line)}</td>` +
  `<td> </td><td>${turns_left(line.minit)}</td></tr>`;

function what_it_does({ mname, mdo, mtype, meffect, mperc }: EffectLine): string {
  if (mtype === neutral) return '';
  const sign = mtype === good ? '+' : mname === 'mmn' ? '' : '-';
  return `${mdo}&nbsp;${meffect ? sign + meffect + mperc : ''}`;
}

/** Converts the clock's time, 100 for a turn, to turns with one decimal. */
const turns_left = (minit: number): string | number =>
  minit === endless ? '-' : Math.round(minit / 10) / 10;
