// Puts the objects of an object block onto the field. They get their data but no figures, because the server draws
// nothing.
import { action_values, type BattleObject, status_values } from '../../src/battle/battle_object.ts';
import { read_object_record } from '../../src/battle/records/object_record.ts';
import { make_cell_maps } from '../../src/battle/rules/cell_maps.ts';
import { battle } from '../../src/battle/state.ts';
import { side_of } from '../../src/battle_objects/army_sides.ts';

/** The field of the tutorial battles. Its columns include the two of the border, but its rows are all playable. */
const small_field = { defxn: 11, defyn: 8 };

export function open_battle(btype: number, object_block: string, size = small_field): void {
  const { defxn, defyn } = size;
  Object.assign(battle, { defxn, defyn, btype, inserted: true, initialized: true });
  make_cell_maps();
  for (const text of object_block.split(';').slice(0, -1)) {
    const { head, names, perks, traits, spells, effects } = read_object_record(text.slice(1));
    const { big = 0, bigx = 0, bigy = 0 } = traits;
    const record = { ...head, nametxt: names.join('#'), traits, spells, big, bigx, bigy, doing: '' };
    const object = { ...status_values(), ...action_values(), ...record } as BattleObject;
    object.side = side_of(object);
    const { obj_index, owner } = object;
    battle.obj[obj_index] = object;
    battle.obj_array.push(obj_index);
    battle.magic[obj_index] = effects;
    if (traits.hero) battle.heroes[owner] = obj_index;
    if (perks) battle.perks[owner] = perks;
  }
}
