// Stacks that change their place without walking: they are teleported or carried, or come out of the hell gate.
import { is_foe_of_viewer } from '../battle/rules/army_control.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { note, show_lines, tell } from './lines.ts';
import { cell_in, field, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { aim, cast, pay, show_spell } from './steps.ts';

const nowhere = { x: -5, y: -5 };

/** The player must not see where an invisible enemy goes, so the teleport leads it off the field. */
function teleport(record: MagicRecord): void {
  const { caster, target } = record;
  const is_invisible = target && effect_value(target, 'inv') === 1;
  const is_hidden = is_invisible && caster && is_foe_of_viewer(caster) && !battle.battle_ended;
  if (target) show_spell('teleport', caster, target, { leads_to: is_hidden ? nowhere : cell_in(record, 9) });
  pay(caster, field(record, 13, 2));
  if (!is_hidden) aim(caster, target);
  cast(caster);
  tell([caster, target], (a, b) => [`${a} телепортировал ${b}.`, `${a} teleports ${b}.`]);
}

/** Makes the carrier fetch the stack, set it down, and walk on to its own cell. */
function carry(record: MagicRecord): void {
  const { caster: carrier, target: carried } = record;
  if (!carrier || !carried) return;
  const own_end = cell_in(record, 9);
  const way = [own_end, cell_in(record, 13), { x: carried.x, y: carried.y }];
  battle.ndestc = way.length - 1;
  battle.ndestx = way.map(({ x }) => x);
  battle.ndesty = way.map(({ y }) => y);
  Object.assign(carrier, { destx: own_end.x, desty: own_end.y, destxx: carried.x, destyy: carried.y });
  Object.assign(carrier, { carryit: carried.obj_index, donow: 'm', active: true });
  battle.someactive = true;
}

function leave_hell({ caster: gate, target: stack }: MagicRecord): void {
  if (gate) gate.stage = 0;
  if (!stack) return;
  note([stack], (b) => [`${b} выходят из врат ада.`, `${b} appear out of the hell gate.`]);
  if (gate) gate.doing = 'stopgate';
  show_lines();
}

function open_hell(record: MagicRecord): void {
  const { caster: gate } = record;
  if (gate) Object.assign(gate, { stage: 0, doing: field(record, 6, 3) === 0 ? 'cast' : 'stopwalk' });
  show_lines();
}

export const moving_handlers: MagicHandlers = {
  tel: teleport,
  car: carry,
  prt: leave_hell,
  pr2: open_hell,
};
