// Damage that no object deals with a blow, a shot or a spell: poison, traps, fire. A stack's `damaged` holds its code.
import type { BattleObject } from '../../battle/battle_object.ts';
import { html } from '../../battle/texts/html.ts';
import type { Words } from '../../battle/texts/in_language.ts';

interface DamageSource {
  tail: Words; // what the line ends with; "~" stands for the name of the object behind the source
  verb: string; // English
  behind?: 'pmirror' | 'pleasure' | 'acid' | 'scold'; // field of the damaged stack that names that object
}

const wound = -5;

const sources: Record<number, DamageSource> = {
  [-1]: { tail: ['повреждений от разложения.', 'damage from decay.'], verb: 'receives' },
  [-2]: { tail: ['урона от огненной стены.', 'damage from fire wall.'], verb: 'take' },
  [-3]: { tail: ['урона от иссушающей ауры.', 'damage from searing aura.'], verb: 'take' },
  [-4]: {
    tail: ['урона от попадания в калечащий капкан.', 'damage from stepping into a crippling trap.'],
    verb: 'take',
  },
  [-6]: {
    tail: ['повреждений от отражения боли ~.', 'damage from pain mirror of ~.'],
    verb: 'take',
    behind: 'pmirror',
  },
  [-7]: { tail: ['повреждений от поджога.', 'damage from being set on fire.'], verb: 'take' },
  [-8]: {
    tail: ['повреждений от наслаждения болью ~.', 'damage from ~` rapture in pain.'],
    verb: 'take',
    behind: 'pleasure',
  },
  [-9]: { tail: ['повреждений от яда.', 'damage from poison.'], verb: 'take' },
  [-10]: { tail: ['повреждений от грозовой тучи.', 'damage from storm.'], verb: 'take' },
  [-11]: {
    tail: ['урона от попадания в магическую ловушку.', 'damage from stepping on a magical mine.'],
    verb: 'take',
  },
  [-12]: {
    tail: ['повреждений от гибельного взгляда ~.', 'damages from a killing look ~.'],
    verb: 'get',
    behind: 'pleasure',
  },
  [-13]: {
    tail: ['повреждений от ядовитых существ - ~.', 'damages from poisonous creatures - ~.'],
    verb: 'get',
    behind: 'pleasure',
  },
  [-14]: { tail: ['урона от попадания в ловушку.', 'damage from stepping on a trap.'], verb: 'take' },
  [-15]: {
    tail: ['повреждений от кислоты из ран ~.', 'damages from acid blood of ~.'],
    verb: 'get',
    behind: 'acid',
  },
  [-16]: {
    tail: ['повреждений от призрачного холода ~.', 'damages from ghostly cold of ~.'],
    verb: 'get',
    behind: 'scold',
  },
};

export const is_damage_source = (damaged: number): boolean => damaged === wound || damaged in sources;

/** What the log says of damage from the source that the stack's `damaged` holds. */
export function source_line(object: BattleObject, figure: number): Words {
  const target = html('name', object.obj_index);
  if (object.damaged === wound) {
    const lost = html('bold', String(-figure));
    return [
      `${target} страдают от ужасной раны, ${lost} здоровья.`,
      `${target} suffer from ferocious wound, ${lost} hit points lost.`,
    ];
  }
  const { tail, verb, behind } = sources[object.damaged];
  const name = behind ? html('name', object[behind]) : '';
  const amount = html('bold', String(figure));
  const [russian, english] = tail.map((text) => text.replace('~', () => name));
  return [`${target} получают ${amount} ${russian}`, `${target} ${verb} ${amount} ${english}`];
}
