// Effects whose description depends on their value, on other effects, or on another stack.
import type { BattleObject } from '../../battle/battle_object.ts';
import { registered_hero } from '../../battle/rules/army_heroes.ts';
import { effect_value } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { safe_name } from '../../battle/texts/safe_name.ts';
import type { EffectLine } from './detectmagic.ts';
import { bad, good } from './effect_descriptions.ts';

/** Returns what differs from the effect's row in the table. `v` is the effect's value, `stack` carries the effect. */
type Rule = (v: number, stack: BattleObject) => Partial<EffectLine>;

const not_listed: Partial<EffectLine> = { mdo: '' };

/** The current value of an artifact's effect may be stored under another code. */
const value_of =
  (code: string): Rule =>
  (v, stack) => ({ meffect: effect_value(stack, code) ?? v });

/** Splits a value that holds two numbers: points in the last digit, and a percentage in the digits before it. */
const split = (v: number) => [Math.floor(v / 10), v % 10];

const calm_or_eye: Partial<Record<number, [name: [string, string], text: [string, string]]>> = {
  1: [
    ['Затишье перед бурей', 'Still before storm'],
    ['Инициатива +5%, Урон +15%', 'Initiative +5%, Damage +15%'],
  ],
  2: [
    ['Внутреннее око', 'Inner eye'],
    ['Защита +5, Урон +15%', 'Defense +5, Damage +15%'],
  ],
};

export const effect_rules: Record<string, Rule | undefined> = {
  nad: value_of('Nad'),
  naa: value_of('Naa'),
  nai: value_of('Nai'),
  sum: (_, stack) => (effect_value(stack, 'phm') === undefined ? {} : not_listed),
  zat(v) {
    const found = calm_or_eye[v];
    return found ? { mcast: in_language(found[0]), mdo: in_language(found[1]) } : not_listed;
  },
  seg(v) {
    const [initiative, speed] = split(Math.abs(v));
    const sign = v > 0 ? '+' : '-';
    const by_speed = v > 0 || speed ? sign + speed : '0';
    const [faster, further] = battle.lang ? ['Initiative', 'Speed'] : ['Инициатива', 'Скорость'];
    return { mtype: v > 0 ? good : bad, mdo: `${faster} ${sign}${initiative}%, ${further} ${by_speed}` };
  },
  fbd(v) {
    const [damage, speed] = split(v);
    return {
      mdo: in_language([`Урон +${damage}%, Скорость +${speed}`, `Damage +${damage}%, Speed +${speed}`]),
    };
  },
  wof: (v) => ({
    mtype: v > 0 ? good : bad,
    mdo: `${in_language(['Удача', 'Luck'])} ${v > 0 ? '+' : ''}${v}`,
  }),
  mlg: (v) => ({
    mtype: v > 0 ? good : bad,
    mdo: in_language(
      v > 0 ? ['Увеличение урона', 'Damage increased'] : ['Уменьшение урона', 'Damage reduced'],
    ),
    meffect: Math.abs(v),
  }),
  agl: (v) => ({ meffect: 2 * v }),
  dsh: (v) => ({ meffect: 100, minit: 100 * v }),
  spl(v) {
    const partner = battle.obj[v];
    return partner?.nownumber > 0 ? { mdo: safe_name(partner.nametxt) } : not_listed;
  },
  chd: (v) => (battle.obj[v]?.nownumber <= 0 ? not_listed : {}),
  ent(v) {
    const { netshooter, netshooterup, spider } = battle.obj[v]?.traits ?? {};
    if (netshooter || netshooterup) return { mcast: in_language(['Пойманы в сеть', 'Caught in the net']) };
    return { mcast: in_language(spider ? ['Опутан паутиной', 'Enmeshed'] : ['Окутан корнями', 'Entangled']) };
  },
};

/**
 * Returns the name of the creature that the stack hates most. The effect's code is a number, which names the `kind`. A
 * value `v` above 1000 also limits it to armies of one faction.
 */
export function favoured_enemy(kind: number, v: number): string | undefined {
  const enemy = battle.obj_array
    .map((number) => battle.obj[number])
    .find((object) => object.id === kind && (v <= 1000 || is_of_faction(object.owner, v % 1000)));
  return enemy && safe_name(enemy.nametxt);
}

/** The hundreds of `faction` hold the class of the army's hero. An army without a hero may be of any faction. */
function is_of_faction(owner: number, faction: number): boolean {
  const hero = registered_hero(owner);
  if (!hero?.traits.hero) return true;
  return battle.umelka[owner][0] + 100 * (effect_value(hero, 'cls') ?? 0) === faction;
}
