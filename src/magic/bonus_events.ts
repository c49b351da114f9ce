// Bonuses that stacks find on the field in the battles of holidays and events.
import type { BattleObject } from '../battle/battle_object.ts';
import { _SUN_EVENT2 } from '../battle/rules/battle_type_names.ts';
import { is_survival } from '../battle/rules/battle_types.ts';
import { battle } from '../battle/state.ts';
import type { Words } from '../battle/texts/in_language.ts';
import { minus } from '../playback/floating_number/minus.ts';
import { lose_creatures } from './creature_counts.ts';
import { bold, ending, note, s, show_lines } from './lines.ts';
import { field, type MagicHandler, type MagicHandlers, type MagicRecord, object_in } from './magic_record.ts';
import { show_spell } from './steps.ts';

function finding(a: string): Words {
  if (is_survival(battle.btype)) {
    return [`${a} вошли в <b>Сферу Воздаяния</b>:`, `${a} activate the <b>Orb of Illusions</b>:`];
  }
  return battle.btype === _SUN_EVENT2
    ? [`${a} поднимают <b>Обломок Кристалла</b>.`, `${a} pick up a <b>Crystal shard</b>.`]
    : [`${a} нашли <b>Новогодний Подарок</b>:`, `${a} find a <b>New year present</b>:`];
}

/** Bonuses for another object, which the record names beside the finder. */
const gifts: Record<number, MagicHandler> = {
  1: (record) =>
    note([object_in(record, 7)], (guest) =>
      is_survival(battle.btype)
        ? [`${guest} приходят на помощь.`, `${guest} come to assistance.`]
        : [`${guest} приходят на праздник.`, `${guest} show up uninvited to spoil the festivity!`],
    ),
  3: get_shots,
  4: get_mana,
};

type Bonus = (record: MagicRecord, stack: BattleObject) => void;

/** Raises one of the finder's statistics for the rest of the battle. */
const grows =
  (figure: 'attack' | 'defence' | 'speed' | 'maxinit', russian: string, english: string): Bonus =>
  (record, stack) => {
    const amount = field(record, 7, 3);
    stack[figure] += amount;
    note([stack], (a) => [
      `${a} увеличивают свою ${bold(russian)} на ${bold(amount)}.`,
      `${a} increase their ${bold(english)} by ${bold(amount)}.`,
    ]);
  };

const bonuses: Record<number, Bonus> = {
  2: get_creatures,
  5: grows('attack', 'атаку', 'attack'),
  6: grows('defence', 'защиту', 'defense'),
  7(record, stack) {
    const count = field(record, 7, 3);
    lose_creatures(stack, count);
    note([], () => [`${bold(count)} воинов умерло.`, `${bold(count)} perish.`]);
  },
  8(_, stack) {
    // The new cell comes with the next record of the stack, maybe while the picture still plays
    show_spell('teleport', stack, stack);
    battle.someactive = true;
    note([stack], (a) => [`${a} телепортировались.`, `${a} get teleported.`]);
  },
  9: grows('speed', 'скорость', 'speed'),
  10: grows('maxinit', 'инициативу', 'initiative'),
  11(record, stack) {
    const percent = field(record, 7, 3);
    for (const figure of ['nowhealth', 'maxhealth'] as const) {
      stack[figure] = Math.floor((stack[figure] * (100 + percent)) / 100);
    }
    note([stack], (a) => [
      `${a} увеличивают своё ${bold('здоровье')} на ${bold(percent)}%.`,
      `${a} increase their ${bold('health')} by ${bold(percent)}%.`,
    ]);
  },
};

/** The first count has only three digits. When it is 999, the full count follows in the next six. */
function get_creatures(record: MagicRecord, stack: BattleObject): void {
  const few = field(record, 7, 3);
  const count = (few === 999 && field(record, 10, 6)) || few;
  stack.nownumber += count;
  if (count > 0) minus(stack.obj_index, -count);
  note([], () => [`${bold(count)} воинов восстановлено.`, `${bold(count)} creatures are resurrected.`]);
}

function get_mana(record: MagicRecord): void {
  const receiver = object_in(record, 7);
  const mana = field(record, 10, 3);
  if (receiver) receiver.nowmanna += mana;
  note([receiver], (a) => [
    `${a} восполня${ending(receiver, 'е', 'ю')}т ${bold(mana)} маны.`,
    `${a} restore${s(receiver)} ${bold(mana)} mana.`,
  ]);
}

function get_shots(record: MagicRecord): void {
  const shooter = object_in(record, 7);
  const shots = field(record, 10, 3);
  if (field(record, 7, 3) === 0) {
    note([], () => ['Но ничего не произошло.', 'Nothing happens.']);
    return;
  }
  if (shooter) shooter.shots += shots;
  note([shooter], (a) => [
    `${a} получили дополнительные ${bold(shots)} выстрелов.`,
    `${a} receive ${bold(shots)} extra shots.`,
  ]);
}

function find_bonus(record: MagicRecord): void {
  const { caster: stack } = record;
  if (!stack && is_survival(battle.btype)) return;
  const kind = field(record, 16, 2) || field(record, 6, 1);
  note([stack], finding);
  gifts[kind]?.(record);
  if (stack) bonuses[kind]?.(record, stack);
  show_lines();
}

export const bonus_event_handlers: MagicHandlers = { bns: find_bonus };
