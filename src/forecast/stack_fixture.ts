// Stacks on a field for tests: ten creatures with 10 health each, that strike for 10 to 20.
import { type BattleObject, status_values } from '../battle/battle_object.ts';
import { make_cell_maps, setmap } from '../battle/rules/cell_maps.ts';
import { covered_cells } from '../battle/rules/cells.ts';
import { back_to_load_values, battle } from '../battle/state.ts';
import { type Changes, test_object } from '../battle_objects/object_fixture.ts';

export function empty_field(): void {
  back_to_load_values();
  make_cell_maps();
}

/** Puts a stack on the field. Army 1 fights on side 1, army 2 on side -1. */
export function stack(obj_index: number, x: number, y: number, changes: Changes = {}): BattleObject {
  const { owner = 1, traits = '' } = changes;
  const [big, bigx, bigy] = ['big', 'bigx', 'bigy'].map((shape) => Number(traits.split(' ').includes(shape)));
  const object = test_object({
    ...status_values(),
    ...{ obj_index, x, y, owner, side: owner === 1 ? 1 : -1, id: 700, level: 3, speed: 5, range: 0 },
    ...{ nownumber: 10, maxnumber: 10, nowhealth: 10, maxhealth: 10, realhealth: 10, nowinit: 0 },
    ...{ mindam: 10, maxdam: 20, attack: 5, defence: 5, morale: 1, luck: 0, big, bigx, bigy },
    ...changes,
  });
  battle.obj_array.push(obj_index);
  for (const cell of covered_cells(object)) setmap(cell.x, cell.y, 211, obj_index);
  return object;
}
