// Changes of command over a stack: hypnosis, seduction, and stacks that change sides for good.

import { _NEWCRE_EVENT } from '../battle/rules/battle_type_names.ts';
import { cell_code } from '../battle/rules/cell_codes.ts';
import { setmap } from '../battle/rules/cell_maps.ts';
import { covered_cells } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';
import { set_number } from '../battle_objects/count_label.ts';
import { set_pole_pos } from '../battle_objects/set_pole_pos.ts';
import { showatb } from '../turn_order/bar/showatb.ts';
import { s, tell } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { aim, cast, end_effect, endless, give_effect, pay, show_spell } from './steps.ts';

function take_control(record: MagicRecord, time: number, strength: number): void {
  const { caster, target } = record;
  show_spell('hypnos', caster, target);
  aim(caster, target);
  cast(caster);
  if (!target) return;
  give_effect(target, 'hyp', time, strength);
  give_effect(target, 'hy3', time, caster?.obj_index ?? 0);
  target.dispel_hy3 = 0; // else the end of an earlier hypnosis would end this one too
}

function hypnotise(record: MagicRecord): void {
  const { caster, target } = record;
  pay(caster, field(record, 9, 2));
  take_control(record, endless, field(record, 11, 6));
  tell([caster, target], (a, b) => [`${a} гипнотизируют ${b}.`, `${a} hypnotize${s(caster)} ${b}.`]);
}

/** The seducing stack can't act while the seduction lasts. */
function seduce(record: MagicRecord): void {
  const { caster, target } = record;
  take_control(record, field(record, 9, 6), 0);
  for (const code of ['hy2', 'usd']) give_effect(caster, code, endless, target?.obj_index ?? 0);
  tell([caster, target], (a, b) => [
    `${a} получают контроль над ${b}.`,
    `${a} gain${s(caster)} control over ${b}.`,
  ]);
}

function join_army(record: MagicRecord): void {
  const { caster: stack } = record;
  const owner = field(record, 6, 2);
  if (!stack) return;
  end_effect(stack, 'S01');
  end_effect(stack, 'cel');
  stack.traits.rock = 0;
  stack.maxinit = field(record, 8, 3);
  if (battle.btype === _NEWCRE_EVENT && owner === 3) battle.heroes[3] = battle.heroes[1];
  tell([stack, battle.obj[battle.heroes[owner]]], (a, hero) => [
    `${a} - присоединились к ${hero}.`,
    `${a} join to ${hero}.`,
  ]);
  if (stack.nownumber > 0) {
    for (const { x, y } of covered_cells(stack)) setmap(x, y, cell_code.other, stack.obj_index);
  }
  const comrade = battle.obj_array.find(
    (number) => number !== stack.obj_index && battle.obj[number].owner === owner,
  );
  Object.assign(stack, { owner, side: comrade === undefined ? 1 : battle.obj[comrade].side });
  set_pole_pos(stack, stack.x, stack.y); // turns the stack towards its new enemies
  set_number(stack);
  showatb();
}

export const control_handlers: MagicHandlers = { hyp: hypnotise, sed: seduce, ali: join_army };
