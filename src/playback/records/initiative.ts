// Turn records that begin a turn or set initiative counters.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { showatb } from '../../turn_order/bar/showatb.ts';
import { calcinitiative } from '../../turn_order/turn_opening.ts';
import { amount_at, drop, number_at } from '../stream/head.ts';
import type { Pass } from '../stream/pass.ts';
import { record_length } from '../stream/record_length.ts';

/** The records behind it belong to this turn. */
export function begin_turn(): void {
  const length = record_length()!;
  battle.nowturn = Math.max(battle.nowturn, amount_at(1, length - 1));
  drop(length);
  operations.showchat?.(battle.nowturn);
}

export function open_turn({ object }: Pass): void {
  battle.lastmagic = '';
  drop(10);
  if (battle.obj[object]) showatb();
}

/** Object numbers and counters, in entries of ten characters. */
export function set_counters(): void {
  battle.lastmagic = '';
  const length = record_length()!;
  for (let start = 4; start + 3 < length; start += 10) {
    const object = battle.obj[number_at(start, start + 3)];
    if (object) object.nowinit = amount_at(start + 3, Math.min(start + 10, length));
  }
  drop(length);
  calcinitiative(0);
  showatb();
}

/** A stack has acted. The barriers come here too, and change nothing. */
export function add_initiative({ object: number }: Pass): void {
  battle.lastmagic = '';
  battle.lastattacker = -1;
  const amount = amount_at(4, 8);
  const object = battle.obj[number];
  if (object) object.nowinit += amount;
  drop(8);
  if (!amount && number !== -1) return;
  calcinitiative(amount);
  operations.showmap?.(3);
  showatb();
}

/** Takes the record that lets an object act a turn after another. */
export function act_after(): void {
  const object = battle.obj[number_at(1, 4)];
  const other = battle.obj[number_at(4, 8)];
  if (object && other) object.nowinit = other.nowinit + 100;
  drop(8);
}

export function follow(): void {
  battle.lastattacker = -1;
  act_after();
  calcinitiative(-1);
  operations.showmap?.(true);
  showatb();
}
