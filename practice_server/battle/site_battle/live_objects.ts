// Writes object records of the armies as they are now, for clients that join while the battle is going on.
import type { BattleObject } from '../../../src/battle/battle_object.ts';
import { addzero } from '../../../src/battle/numbers.ts';
import { head_fields, type RecordHead } from '../../../src/battle/records/object_record.ts';
import { object_record_text } from '../../../src/battle/records/write_object_record.ts';
import { battle } from '../../../src/battle/state.ts';

const fields = Object.keys(head_fields) as (keyof RecordHead)[];

/** Returns the current records of all objects. `first_records` are the records with which the battle began. */
export function live_objects(first_records: string): string {
  return first_records
    .split(';')
    .slice(0, -1)
    .map((text) => renew(`${text};`, battle.obj[Number(text.slice(1, 4))]))
    .join('');
}

/** Brings the numbers and the effects in an object's record up to date. Model, names, abilities and spells stay. */
function renew(record: string, object: BattleObject): string {
  const head = Object.fromEntries(fields.map((field) => [field, Math.round(object[field])]));
  const numbers = object_record_text(head, { model: '', version: 0, name: '' });
  const length = numbers.indexOf('|');
  const lasting = record.slice(length, record.indexOf('^') + 1);
  return `${numbers.slice(0, length)}${lasting}${effects_of(object)};`;
}

const effects_of = ({ obj_index }: BattleObject): string =>
  Object.entries(battle.magic[obj_index])
    .map(([code, entry]) => {
      if (!entry || code.length !== 3) return '';
      const { nowinit, effect, caster } = entry;
      const known_caster = caster ? `&${addzero(caster, 3)}` : '';
      return code + addzero(Math.round(nowinit), 6) + addzero(Math.round(effect), 6) + known_caster;
    })
    .join('');
