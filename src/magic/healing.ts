// Creatures are healed, repaired, multiplied, sacrificed or eaten.

import type { BattleObject } from '../battle/battle_object.ts';
import type { Words } from '../battle/texts/in_language.ts';
import { rise } from '../battle_objects/return_to_life.ts';
import { minus } from '../playback/floating_number/minus.ts';
import { calcinitiative } from '../turn_order/turn_opening.ts';
import { add_health, keep_within_bounds, lose_creatures } from './creature_counts.ts';
import { bold, note, show_lines, tell } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord, type Someone } from './magic_record.ts';
import { cast, face, setmagic, start_casting } from './steps.ts';

const health_of = ({ nownumber, nowhealth, maxhealth }: BattleObject): number =>
  nownumber > 0 ? (nownumber - 1) * maxhealth + nowhealth : 0;

/** Without a healer the stack heals itself. */
function restore_health(record: MagicRecord): void {
  const { caster: healer, target: patient } = record;
  use_charge(healer);
  if (patient) {
    const before = { health: health_of(patient), count: Math.max(0, patient.nownumber) };
    const rises = patient.nownumber === 0;
    if (rises) Object.assign(patient, { nownumber: 1, nowhealth: 0 });
    add_health(patient, field(record, 12, 6), patient.maxhealth);
    keep_within_bounds(patient, patient.maxhealth, before.count);
    const back = patient.nownumber - before.count;
    const restored = health_of(patient) - before.health;
    if (restored > 0) {
      tell(healer ? [patient, healer] : [patient], (b, a) => healing_line(healer, a, b, restored, back));
    }
    if (back > 0) minus(patient.obj_index, -back);
    patient.donow = '';
    if (rises) rise(patient);
  }
  setmagic(healer);
  start_casting(healer);
}

/** Uses up one of the healer's charges. A first aid tent without charges gets no more turns. */
function use_charge(healer: Someone): void {
  if (!healer) return;
  healer.nowmanna--;
  if (!healer.traits.firstaid || healer.nowmanna > 0) return;
  Object.assign(healer, { maxinit: 0, nowinit: 100 });
  calcinitiative(0);
}

function healing_line(healer: Someone, a: string, b: string, restored: number, back: number): Words {
  const health = bold(restored);
  const count = bold(back);
  const is_repair = healer && !healer.traits.firstaid;
  const ending = is_repair ? 'и' : 'а';
  const [russian, english] = healer
    ? [
        `${a} восстановил${ending} ${health} здоровья у ${b}. `,
        `${a} restores ${health} hit points of ${b}. `,
      ]
    : [`${b} восстановили ${health} здоровья. `, `${b} restore ${health} hit points. `];
  if (back <= 0) return [russian, english];
  return is_repair
    ? [`${russian}Отремонтировано ${count}. `, `${english}${count} repaired.`]
    : [`${russian}Воскресло ${count}. `, `${english}${count} resurrected.`];
}

function multiply(record: MagicRecord): void {
  const { caster: stack } = record;
  const count = field(record, 6, 6);
  if (!stack) return;
  stack.nownumber += count;
  note([stack], (a) => [
    `${a} размножаются на +${bold(count)} существ. `,
    `${a} increase their numbers by ${bold(count)}. `,
  ]);
  minus(stack.obj_index, -count);
  show_lines();
}

function sacrifice(record: MagicRecord): void {
  const { caster, target: victim } = record;
  if (victim) lose_creatures(victim, 1);
  if (caster) {
    caster.nowmanna += field(record, 9, 3);
    if (field(record, 12, 1) === 1) {
      caster.morale++;
      caster.attack++;
      caster.defence++;
    }
  }
  note([caster, victim], (a, b) => [`${a} принесли в жертву ${b}.`, `${a} sacrifice ${b}.`]);
  setmagic(caster);
  cast(caster);
}

function devour({ caster, target: victim }: MagicRecord): void {
  if (victim) lose_creatures(victim, 1);
  if (caster) caster.nowhealth = caster.maxhealth;
  note([caster, victim], (a, b) => [
    `${a} восстанавливают здоровье, съев ${b}.`,
    `${a} restore health by devouring ${b}.`,
  ]);
  setmagic(caster);
  cast(caster);
}

function lay_on_hands({ caster, target }: MagicRecord): void {
  if (target) {
    target.nowhealth = target.maxhealth;
    face(caster, target);
  }
  note([caster, target], (a, b) => [`${a} исцеляют ${b}.`, `${a} cure ${b}.`]);
  cast(caster);
}

const fade = 50; // frames until an eaten corpse has vanished

function eat_corpse(record: MagicRecord): void {
  const { code, caster: eater, target: corpse } = record;
  if (corpse) face(eater, corpse);
  if (code === 'coc') {
    const mana = field(record, 9, 4);
    if (eater) eater.nowmanna += mana;
    tell([eater, corpse], (a, b) => [
      `${a} восстанавливает ${mana} маны, поглощая ${b}.`,
      `${a} restores ${mana} mana by consuming ${b}.`,
    ]);
  } else tell([eater, corpse], (a, b) => [`${a} съедают труп ${b}.`, `${a} eat corpses of ${b}.`]);
  if (corpse) Object.assign(corpse, { doing: 'hide', frame: 0, cur_frame_need: fade, active: true });
  cast(eater);
}

export const healing_handlers: MagicHandlers = {
  rgl: restore_health,
  rg2: restore_health, // plays while others are still moving
  plf: multiply,
  sac: sacrifice,
  swg: devour,
  lhd: lay_on_hands,
  coe: eat_corpse,
  coc: eat_corpse,
  /** One creature of the target leaves it for another stack. */
  stg({ target }) {
    if (target) lose_creatures(target, 1);
  },
};
