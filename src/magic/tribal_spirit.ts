// The tribal spirit of stacks, which rises and falls during the battle, and the rage that makes them stronger.
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import type { Words } from '../battle/texts/in_language.ts';
import { setrage } from '../battle_objects/setrage.ts';
import { showdefwait } from '../spellbook/visuals/status_badge.ts';
import { bold, note, show_lines, tell } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord, type Someone } from './magic_record.ts';
import { endless, give_effect } from './steps.ts';

const set_spirit = (stack: Someone, value: number) => give_effect(stack, 'rag', endless, value);

function tell_change(about: Someone, change: number, line: (a: string, amount: string) => Words): void {
  if (change) note([about], (a) => line(a, bold(Math.abs(change))));
  show_lines();
}

function change_spirit(record: MagicRecord): void {
  const change = field(record, 11, 4);
  set_spirit(record.caster, field(record, 6, 5));
  tell_change(record.caster, change, (a, amount) =>
    change > 0
      ? [`${a} получают ${amount} Ярости крови.`, `${a} receive ${amount} Tribal spirit.`]
      : [`${a} теряют ${amount} Ярости крови.`, `${a} lose ${amount} Tribal spirit.`],
  );
}

/** The loss is the stack's old spirit minus its new one. The record's own figure only counts when it had none. */
function absorb_damage(record: MagicRecord): void {
  const { caster: stack } = record;
  const value = field(record, 6, 4);
  const before = stack && effect_value(stack, 'rag');
  const change = before === undefined ? field(record, 10, 3) : before - value;
  const damage = bold(field(record, 13, 5));
  set_spirit(stack, value);
  tell_change(stack, change, (a, amount) => [
    `${a} поглощают ${damage} урона Яростью крови (${amount} ярости потеряно).`,
    `${a} dampen ${damage} damage with Tribal spirit. (${amount} spirit lost).`,
  ]);
}

function change_spirit_of_army(record: MagicRecord): void {
  const owner = field(record, 6, 3);
  const change = field(record, 9, 5);
  for (const number of battle.obj_array) {
    const stack = battle.obj[number];
    const spirit = effect_value(stack, 'rag');
    const { hero, warmachine } = stack.traits;
    if (stack.owner !== owner || hero || warmachine || spirit === undefined || stack.nownumber <= 0) continue;
    set_spirit(stack, spirit + change);
  }
  tell_change(record.caster, change, (a, amount) =>
    change > 0
      ? [`Отряды ${a} получают ${amount} Ярости крови.`, `${a}\` troops receive ${amount} Tribal spirit.`]
      : [`Отряды ${a} теряют ${amount} Ярости крови.`, `${a}\` troops lose ${amount} Tribal spirit.`],
  );
}

function reach_level(record: MagicRecord): void {
  const { caster: stack } = record;
  if (!stack) return;
  const level = field(record, 6, 1);
  const rises = field(record, 7, 1) === 1;
  // The health that it gains must not soften the blow that has enraged it
  stack.coming_rage = rises && stack.damaged ? level : 0;
  if (!stack.coming_rage) setrage(stack.obj_index, level);
  tell([stack], (a) =>
    rises
      ? [
          `${a} переходят на ${bold(`${level}-й`)} уровень Гнева крови.`,
          `${a} advance to ${bold(level)} level of Tribal spirit.`,
        ]
      : [
          `${a} возвращаются к ${bold(`${level}-у`)} уровню Гнева крови.`,
          `${a} return to ${bold(level)} level of Tribal spirit.`,
        ],
  );
  showdefwait(stack.obj_index, 'rage', level);
}

/** Raises the attack first. Giving the effect then ends an earlier rage, which takes back that rage's bonus. */
function get_enraged(record: MagicRecord, line: (a: string) => Words): void {
  const { code, caster: stack } = record;
  const bonus = field(record, 12, 6);
  if (stack) stack.attack += bonus;
  give_effect(stack, code, field(record, 6, 6), bonus);
  tell([stack], line);
}

export const tribal_spirit_handlers: MagicHandlers = {
  rag: change_spirit,
  ra2: absorb_damage,
  raa: change_spirit_of_army,
  ral: reach_level,
  enr: (record) => get_enraged(record, (a) => [`${a} впали в ярость.`, `${a} get enraged.`]),
  blt: (record) => get_enraged(record, (a) => [`${a} - жаждут ещё крови!`, `${a} feel bloodlusty.`]),
};
