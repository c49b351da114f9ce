// Applies an object block: the records of several objects, each beginning with "M" and ending with ";".
import { operations } from '../battle/operations.ts';
import { failure_text, my_alert } from '../battle/page/error_reports.ts';
import { is_tutorial } from '../battle/rules/battle_types.ts';
import { battle } from '../battle/state.ts';
import { hide_rings } from '../field/interface_sprites.ts';
import { set_obj_data } from './set_obj_data.ts';

const most_records = 500;

/**
 * Applies a block while the field has no objects; with `anyway` 1 also when it has some. With `no_atb` the order of
 * turns stays as it is.
 */
export function procceed_data(block: string, anyway = 0, no_atb = false): void {
  const is_first = battle.obj_array.length === 0;
  if (!is_first && anyway !== 1) return;
  if (is_first) battle.was_data = false; // the battle must not start with half its objects
  const count = apply_records(block);
  if (!count || no_atb) return;
  battle.was_data = true;
  battle.need_sort = true;
  if (!battle.initialized) return;
  hide_rings();
  operations.calcinitiative?.(-1);
  operations.showatb?.(0);
}

/** Returns the records of a block, without the "M" that each begins with. */
export const object_records = (block: string): string[] =>
  block
    .split(';')
    .slice(0, -1)
    .slice(0, most_records)
    .filter((record) => record.startsWith('M'))
    .map((record) => record.slice(1));

/**
 * Applies the records of a block and returns how many it has applied. After a failure the rest is left out, and the
 * battle goes on with what it has.
 */
function apply_records(block: string): number {
  let count = 0;
  try {
    for (const record of object_records(block)) {
      set_obj_data(record);
      if (!count++ && !battle.spells.effs) make_badges();
    }
  } catch (failure) {
    my_alert(failure_text(failure));
  }
  return count;
}

/** Makes the hidden sprites that will show the stacks' effects and runes. Later blocks leave them as they are. */
function make_badges(): void {
  operations.set_spell_data?.('effs', '', false, 0, 0, true);
  if (!is_tutorial(battle.btype)) operations.set_spell_data?.('runes', '', false, 0, 0, true);
}
