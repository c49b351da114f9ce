// For tests: battles without figures, page and renderer.
import { type BattleObject, status_values } from '../battle/battle_object.ts';
import { read_object_record } from '../battle/records/object_record.ts';
import { make_cell_maps } from '../battle/rules/cell_maps.ts';
import { read_battle_text } from '../battle/server/battle_text.ts';
import { back_to_load_values, battle } from '../battle/state.ts';
import { side_of } from '../battle_objects/army_sides.ts';
import { type Changes, test_object } from '../battle_objects/object_fixture.ts';
import { first_battle_text } from '../client/tutorial/first_battle.ts';

/** Opens an empty field with this many playable columns and rows. The viewer has army 1. */
export function open_field(columns: number, rows: number): void {
  back_to_load_values();
  Object.assign(battle, { defxn: columns + 2, defyn: rows, inserted: true, initialized: true });
  make_cell_maps();
}

/** Adds a stack with the next number. */
export function add_stack(changes: Changes = {}): BattleObject {
  const obj_index = battle.obj_array.length + 1;
  battle.obj_array.push(obj_index);
  const plain = { ...status_values(), bigx: 0, bigy: 0, speed: 5, maxinit: 10, nowinit: 100 };
  return test_object({ ...plain, ...changes, obj_index });
}

/** Opens the first tutorial battle as the app has it stored, before anything has happened. */
export function open_first_battle(): void {
  open_field(9, 8);
  const { objects } = read_battle_text(first_battle_text, 0)!.battle!;
  for (const text of objects!.split(';').slice(0, -1)) {
    const { head, names, traits, effects } = read_object_record(text.slice(1));
    const object = add_stack({ ...head, nametxt: names[1] });
    object.traits = traits;
    object.side = side_of(object);
    battle.magic[object.obj_index] = effects;
  }
}
