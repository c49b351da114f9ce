// Turn records that begin a turn or set initiative counters.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { showatb } from '../../turn_order/bar/showatb.ts';
import { calcinitiative } from '../../turn_order/turn_opening.ts';
import { amount_at, number_at, type TurnRecord } from '../stream/turn_record.ts';
import { showreghint } from '../tutorial/help_overlay.ts';

/** Begins a turn: the records that follow belong to it. */
export function begin_turn({ text }: TurnRecord): void {
  battle.nowturn = Math.max(battle.nowturn, amount_at(text, 1, text.length - 1));
  battle.flamewave_active = false; // the record that ends it may have got lost
  operations.showchat?.(battle.nowturn);
  if (battle.reg_hint_visible) showreghint(); // its labels follow the stacks
}

export function open_turn({ object }: TurnRecord): void {
  battle.lastmagic = '';
  if (battle.obj[object]) showatb();
}

/** Sets initiative counters. Each entry has ten characters: three for the object's number, seven for its counter. */
export function set_counters({ text }: TurnRecord): void {
  battle.lastmagic = '';
  for (let start = 4; start + 3 < text.length; start += 10) {
    const object = battle.obj[number_at(text, start, start + 3)];
    if (object) object.nowinit = amount_at(text, start + 3, start + 10);
  }
  calcinitiative(0);
  showatb();
}

/** The stack has acted; its next turn comes `amount` later. Barriers are played here too, and change no counter. */
export function add_initiative({ text, object: number }: TurnRecord): void {
  battle.lastmagic = '';
  battle.lastattacker = -1;
  const amount = amount_at(text, 4, 8);
  const object = battle.obj[number];
  if (object) object.nowinit += amount;
  if (!amount && number !== -1) return;
  calcinitiative(amount);
  operations.showmap?.(3);
  showatb();
}

/** Makes an object act one turn after another object. */
export function act_after(text: string): void {
  const object = battle.obj[number_at(text, 1, 4)];
  const other = battle.obj[number_at(text, 4, 8)];
  if (object && other) object.nowinit = other.nowinit + 100;
}

export function follow({ text }: TurnRecord): void {
  battle.lastattacker = -1;
  act_after(text);
  calcinitiative(-1);
  operations.showmap?.(true);
  showatb();
}
