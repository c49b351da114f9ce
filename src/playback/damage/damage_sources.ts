// Damage that no object deals with a blow, a shot or a spell: poison, traps, fire. A stack's `damaged` holds its code.
import type { BattleObject } from '../../battle/battle_object.ts';
import { html } from '../../battle/texts/html.ts';
import type { Words } from '../../battle/texts/in_language.ts';

interface DamageSource {
  tail: Words; // what the line ends with; "~" stands for the name of the object behind the source
  verb: string; // English
  behind?: 'pmirror' | 'pleasure' | 'acid' | 'scold'; // field of the damaged stack that names that object
}

/** The codes that the server and the field `damaged` use. */
export const damage_source = {
  decay: -1,
  fire_wall: -2,
  aura: -3,
  crippling_trap: -4,
  wound: -5,
  pain_mirror: -6,
  burning: -7,
  rapture: -8,
  poison: -9,
  storm: -10,
  mine: -11,
  killing_look: -12,
  poisonous_skin: -13,
  trap: -14,
  acid_blood: -15,
  ghostly_cold: -16,
};

const sources: Record<number, DamageSource> = {
  [damage_source.decay]: { tail: ['повреждений от разложения.', 'damage from decay.'], verb: 'receives' },
  [damage_source.fire_wall]: { tail: ['урона от огненной стены.', 'damage from fire wall.'], verb: 'take' },
  [damage_source.aura]: { tail: ['урона от иссушающей ауры.', 'damage from searing aura.'], verb: 'take' },
  [damage_source.crippling_trap]: {
    tail: ['урона от попадания в калечащий капкан.', 'damage from stepping into a crippling trap.'],
    verb: 'take',
  },
  [damage_source.pain_mirror]: {
    tail: ['повреждений от отражения боли ~.', 'damage from pain mirror of ~.'],
    verb: 'take',
    behind: 'pmirror',
  },
  [damage_source.burning]: {
    tail: ['повреждений от поджога.', 'damage from being set on fire.'],
    verb: 'take',
  },
  [damage_source.rapture]: {
    tail: ['повреждений от наслаждения болью ~.', 'damage from ~` rapture in pain.'],
    verb: 'take',
    behind: 'pleasure',
  },
  [damage_source.poison]: { tail: ['повреждений от яда.', 'damage from poison.'], verb: 'take' },
  [damage_source.storm]: { tail: ['повреждений от грозовой тучи.', 'damage from storm.'], verb: 'take' },
  [damage_source.mine]: {
    tail: ['урона от попадания в магическую ловушку.', 'damage from stepping on a magical mine.'],
    verb: 'take',
  },
  [damage_source.killing_look]: {
    tail: ['повреждений от гибельного взгляда ~.', 'damages from a killing look ~.'],
    verb: 'get',
    behind: 'pleasure',
  },
  [damage_source.poisonous_skin]: {
    tail: ['повреждений от ядовитых существ - ~.', 'damages from poisonous creatures - ~.'],
    verb: 'get',
    behind: 'pleasure',
  },
  [damage_source.trap]: {
    tail: ['урона от попадания в ловушку.', 'damage from stepping on a trap.'],
    verb: 'take',
  },
  [damage_source.acid_blood]: {
    tail: ['повреждений от кислоты из ран ~.', 'damages from acid blood of ~.'],
    verb: 'get',
    behind: 'acid',
  },
  [damage_source.ghostly_cold]: {
    tail: ['повреждений от призрачного холода ~.', 'damages from ghostly cold of ~.'],
    verb: 'get',
    behind: 'scold',
  },
};

export const is_damage_source = (damaged: number): boolean =>
  damaged === damage_source.wound || damaged in sources;

/** Returns the log's line about damage from a source. The stack's `damaged` holds the source's code. */
export function source_line(object: BattleObject, figure: number): Words {
  const target = html('name', object.obj_index);
  if (object.damaged === damage_source.wound) {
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
