// An object for tests: a living stack of five on cell (3, 4), without a figure.
import type { BattleObject } from '../battle/battle_object.ts';
import { object_record_text } from '../battle/records/write_object_record.ts';
import { battle } from '../battle/state.ts';

export type Changes = Omit<Partial<BattleObject>, 'traits'> & {
  traits?: string; // abilities, separated by blanks
  effects?: Record<string, number>; // by code
};

export function test_object({ traits = '', effects = {}, ...changes }: Changes = {}): BattleObject {
  const object = {
    ...{ obj_index: 7, x: 3, y: 4, owner: 1, side: 1, nownumber: 5, nowhealth: 10 },
    ...{
      nametxt: '',
      filename: 'orcani',
      doing: '',
      scaling: 1,
      big: 0,
      setInvis: 0,
      boss: 0,
      mega: 0,
      newsize: 0,
    },
    ...{ spells: {}, traits: Object.fromEntries(traits.split(' ').map((name) => [name, 1])) },
    ...changes,
  } as BattleObject;
  battle.obj[object.obj_index] = object;
  battle.magic[object.obj_index] = Object.fromEntries(
    Object.entries(effects).map(([code, effect]) => [code, { nowinit: 100, effect }]),
  );
  return object;
}

/** The values that a test sets in a record; all others are those of a plain stack. */
export interface RecordChanges {
  obj_index?: number;
  owner?: number;
  id?: number;
  count?: number;
  health?: number;
  x?: number;
  y?: number;
  model?: string;
  abilities?: string; // each followed by "|"
  effects?: string; // codes with their values, separated by blanks: "inv1 bos3"
}

/** Returns an object record as the server sends it. */
export function record_text(changes: RecordChanges = {}): string {
  const { obj_index = 7, owner = 1, id = 21, count = 5, health = 10, x = 3, y = 4 } = changes;
  const { model = 'orcani', abilities = '', effects = '' } = changes;
  const head = {
    ...{ obj_index, owner, id, x, y, maxhealth: health, nowhealth: health, realhealth: health },
    ...{ maxnumber: count, nownumber: count, mindam: 1, maxdam: 2, speed: 5, nowinit: 100, maxinit: 10 },
    ...{ attack: 1, defence: 1, morale: 1, ret: 1, exp: 10, level: 1 },
  };
  const effect_list = effects.replace(
    /(\w{3})(\d+) ?/g,
    (_, code, value) => `${code}000100${value.padStart(6, '0')}`,
  );
  return object_record_text(head, {
    ...{ model, version: 20, name: 'Орки#Orcs', effects: effect_list },
    abilities: abilities.split('|').filter(Boolean),
  });
}
