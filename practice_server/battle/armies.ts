// Puts the objects of a block onto the field: numbers and abilities only, the server draws nothing.
import { type BattleObject, status_values } from '../../src/battle/battle_object.ts';
import { read_object_record } from '../../src/battle/records/object_record.ts';
import { make_cell_maps } from '../../src/battle/rules/cell_maps.ts';
import { battle } from '../../src/battle/state.ts';
import { side_of } from '../../src/battle_objects/army_sides.ts';

/** The field of the tutorial battles. */
const field = { defxn: 11, defyn: 8, inserted: true, initialized: true };

export function open_battle(btype: number, object_block: string): void {
  Object.assign(battle, field, { btype });
  make_cell_maps();
  for (const text of object_block.split(';').slice(0, -1)) {
    const { head, names, traits, spells, effects } = read_object_record(text.slice(1));
    const { big = 0, bigx = 0, bigy = 0 } = traits;
    const record = { ...head, nametxt: names[0], traits, spells, big, bigx, bigy };
    const object = { ...status_values(), ...record } as BattleObject;
    object.side = side_of(object);
    const { obj_index, owner } = object;
    battle.obj[obj_index] = object;
    battle.obj_array.push(obj_index);
    battle.magic[obj_index] = effects;
    if (traits.hero) battle.heroes[owner] = obj_index;
  }
}
