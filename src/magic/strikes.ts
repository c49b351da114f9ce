// Abilities that strike several stacks at once. The damage in the following records lands with the cast or the picture.

import { battle } from '../battle/state.ts';
import type { Words } from '../battle/texts/in_language.ts';
import { showmagic } from '../spellbook/visuals/showmagic.ts';
import { bold, tell } from './lines.ts';
import { cell_in, field, type MagicHandlers, type MagicRecord, type Someone } from './magic_record.ts';
import { endless, give_effect, lasting, setmagic, show_spell, start_casting } from './steps.ts';

interface Strike {
  picture?: string;
  /** The effect that keeps the ability from being used again, for some turns or, without `turns`, for good. */
  marks?: [code: string, turns?: number];
  line: (a: string, b: string, caster: Someone) => Words;
}

const strikes: Record<string, Strike> = {
  stb: {
    picture: 'storm',
    marks: ['stb'],
    line: (a, b) => [`${a} призывает бурю на ${b}.`, `${a} avenge on ${b}.`],
  },
  fls: {
    picture: 'flamestrike',
    marks: ['usd'],
    line: (a, b) => [`${a} призывают пламя на ${b}.`, `${a} flame on ${b}.`],
  },
  dwl: {
    line: (a) => [
      `${a} используют умение ${bold('скорбный вопль')}.`,
      `${a} perform ${bold('triumph of death')}.`,
    ],
  },
  blh: {
    marks: ['cdn', 3],
    line: (a) => [
      `${a} используют умение ${bold('безграничная ненависть')}.`,
      `${a} perform ${bold('infernal hatred')}.`,
    ],
  },
  spk: {
    marks: ['cdn', 2],
    line: (a, _, caster) =>
      caster?.traits.explodingspikes
        ? [`${a} используют умение ${bold('разрывные шипы')}.`, `${a} thrust out ${bold('acerate spikes')}.`]
        : [`${a} используют умение ${bold('втягиваемые шипы')}.`, `${a} thrust out ${bold('peaky spikes')}.`],
  },
};

function strike({ caster, target }: MagicRecord, { picture, marks, line }: Strike): void {
  if (!caster) return;
  battle.lastattacker = caster.obj_index;
  if (marks) give_effect(caster, marks[0], marks[1] ? lasting(marks[1], caster) : endless, 1);
  if (picture) {
    show_spell(picture, caster, target);
    tell([caster, target], (a, b) => line(a, b, caster));
  } else {
    setmagic(caster);
    caster.no_magic = true;
    tell([caster], (a) => line(a, '', caster));
  }
  start_casting(caster);
}

/** Shows one stage of a flame wave. Stage 0 ends the wave, which the playback takes care of. */
function roll_flames(record: MagicRecord): void {
  const stage = field(record, 10, 1);
  if (stage <= 0) return;
  battle.flamewave_active = true;
  const caster = field(record, 3, 3);
  showmagic({ spell: 'flamestrike', caster, target: 0, to: cell_in(record, 6), stage });
}

/** The mana that hellfire burns, however much damage it does. A target that has less loses what it has. */
const burnt_mana = 5;

function burn_mana(record: MagicRecord): void {
  const { caster, target } = record;
  if (target) target.nowmanna = Math.max(0, target.nowmanna - burnt_mana);
  const damage = bold(field(record, 9, 9));
  tell([caster], (a) => [
    `${a} наносят ${damage} дополнительного урона адским огнём.`,
    `${a} deal ${damage} extra damage with Hellfire.`,
  ]);
}

export const strike_handlers: MagicHandlers = {
  ...Object.fromEntries(
    Object.entries(strikes).map(([code, ability]) => [code, (record) => strike(record, ability)]),
  ),
  flw: roll_flames,
  hfr: burn_mana,
};
