// The turn record of demons that come through a gate. It opens in one turn, and they step out of it in a later one.
import type { BattleObject } from '../../battle/battle_object.ts';
import { operations } from '../../battle/operations.ts';
import { effect_value } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import { html } from '../../battle/texts/html.ts';
import { is_bonus } from '../../battle_objects/effect_status.ts';
import { stand_again } from '../../battle_objects/return_to_life.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { playsound } from '../../engine/sound/playsound.ts';
import { add_line } from '../log_line.ts';
import { amount_at, cell_of, type TurnRecord } from '../stream/turn_record.ts';

const off_the_field = 100; // column of a stack that waits to be gated
const volume = 70;

export function gate({ text, object: number }: TurnRecord): void {
  const object = battle.obj[number];
  const [x, y] = cell_of(text);
  const count = amount_at(text, 8, 13);
  battle.lastattacker = -1;
  const opens = object.x >= off_the_field;
  if (opens) open_gate(object);
  else if (!is_bonus(object)) {
    if (!count) {
      fail_to_gate(object);
      return;
    }
    step_out(object);
  }
  Object.assign(object, { x, y, maxnumber: count });
  if (opens) playsound(number, 'open_gate', volume);
  operations.checkdemonic?.(number);
  set_pole_pos(object, x, y);
  operations.showtext?.();
}

function open_gate(object: BattleObject): void {
  const summoner = battle.obj[effect_value(object, 'hsm') ?? 0];
  if (summoner) summoner.alreadysummon = true;
  object.nownumber = -1;
  const a = html('name', object.obj_index);
  add_line([`${a} открывают врата ада.`, `${a} perform gating.`]);
}

function fail_to_gate(object: BattleObject): void {
  object.alreadysummon = true;
  const a = html('name', object.obj_index);
  add_line([`${a} - не удалось никого призвать.`, `${a} fail to gate.`]);
}

function step_out(object: BattleObject): void {
  const { obj_index: number, maxnumber } = object;
  const a = html('name', number);
  add_line([`${a} выходят из ада.`, `${a} are gated from hell.`]);
  close_gate(number);
  Object.assign(object, { nownumber: maxnumber, summoned: 0, donow: '', doing: '', active: true });
  const summoned = battle.magic[number]?.sum;
  if (summoned) summoned.effect = 1;
  stand_again(object);
  playsound(number, 'gate', volume);
  battle.someactive = true;
}

/** Makes the gate of a stack play its closing animation and vanish. */
export function close_gate(number: number): void {
  const sprite = battle.spells[`demongate${number}`];
  if (sprite) Object.assign(sprite, { doing: 'die', frame: 0, hide_after_use: true });
}
