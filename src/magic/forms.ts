// Stacks that change their looks: they vanish, take another form or turn into light. Gates open and close.
import type { BattleObject } from '../battle/battle_object.ts';
import { is_foe_of_viewer } from '../battle/rules/army_control.ts';
import { cell_code } from '../battle/rules/cell_codes.ts';
import { cell_index, setmap } from '../battle/rules/cell_maps.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { set_pole_pos } from '../battle_objects/set_pole_pos.ts';
import { set_visible } from '../engine/draw/node_place.ts';
import { bold, note, show_lines } from './lines.ts';
import { cell_in, field, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { cast, end_effect, endless, give_effect, lasting, setmagic } from './steps.ts';

/** Plays the change from its first frame on. The following records wait for it. */
function change(object: BattleObject, doing: string): void {
  Object.assign(object, { stage: 0, doing, active: true });
  battle.someactive = true;
}

function change_visibility(record: MagicRecord): void {
  const { caster: stack } = record;
  if (!stack) return;
  if (field(record, 6, 1) === 1) vanish(stack);
  else reappear(stack, record);
  show_lines();
}

function vanish(stack: BattleObject): void {
  give_effect(stack, '2in', endless, 1);
  give_effect(stack, 'inv', lasting(3, stack), 1);
  note([stack], (a) => [
    `${a} используют умение ${bold('невидимость')}.`,
    `${a} perform ${bold('invisibility')}.`,
  ]);
  stack.is_enemy = is_foe_of_viewer(stack) && !battle.battle_ended;
  change(stack, 'invis');
}

function reappear(stack: BattleObject, record: MagicRecord): void {
  const { x, y } = cell_in(record, 7);
  end_effect(stack, 'inv');
  Object.assign(stack, { x, y, frame: 0 });
  set_visible(stack.layer, true);
  set_visible(stack.number?.layer, true);
  set_pole_pos(stack, x, y);
  change(stack, 'return');
}

function take_other_form(record: MagicRecord): void {
  const { caster: stack } = record;
  if (!stack) return;
  const is_in_second = effect_value(stack, 'dua') === 1;
  Object.assign(stack, { doing: is_in_second ? 'trans2' : 'trans', active: true });
  battle.someactive = true;
  if (field(record, 6, 3) === 0) {
    end_effect(stack, 'dua');
    return;
  }
  stack.mindam += 10;
  stack.maxdam += 10;
  stack.defence = Math.max(0, stack.defence - 8);
  stack.maxinit++;
  give_effect(stack, 'dua', endless, 1);
}

const light = 2; // the state in which the stack flies

function turn_into_light(record: MagicRecord): void {
  const { caster: stack } = record;
  if (!stack) return;
  const state = field(record, 6, 1);
  const left = (battle.magic[stack.obj_index]?.sns || undefined)?.nowinit ?? 0;
  give_effect(stack, 'sns', state === light ? lasting(2.98, stack) : left, state);
  if (state === light) note([stack], (a) => [`${a} превращаются в свет.`, `${a} turn into light.`]);
  if (stack.nownumber <= 0) return;
  setmagic(stack);
  cast(stack);
}

/** Opens or closes a gate. An open one takes up no cells, and leads over the moat in front of it. */
function move_gate(record: MagicRecord): void {
  const { caster: gate } = record;
  if (!gate) return;
  const { obj_index, x, y } = gate;
  const opens = field(record, 6, 3) !== 0;
  battle.magic[obj_index].opn = { nowinit: endless, effect: opens ? 1 : 0 };
  gate.nownumber = opens ? 0 : 1;
  for (const row of [y, y + 1]) {
    setmap(x, row, opens ? 0 : cell_code.other, obj_index);
    if (opens) {
      setmap(x - 1, row, 0);
      battle.grounds[cell_index(x, row)] = 0;
    }
    if (opens || battle.isgrounds) battle.grounds[cell_index(x - 1, row)] = opens ? 0 : battle.isgrounds;
  }
  set_pole_pos(gate, x, y);
  battle.isgate = opens ? obj_index : 0;
  change(gate, opens ? 'down' : 'up');
}

export const form_handlers: MagicHandlers = {
  inv: change_visibility,
  dua: take_other_form,
  sns: turn_into_light,
  opn: move_gate,
};
