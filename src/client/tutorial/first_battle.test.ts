import { expect, test } from 'vitest';
import { read_object_record } from '../../battle/records/object_record.ts';
import { first_battle_start, first_battle_text, second_battle_start } from './first_battle.ts';

test('the combat client reads the first battle as it was meant', () => {
  const [turn, block] = first_battle_text.split(' /M');
  expect(turn).toMatch(/^t=950turns=>1:m0020206d0020050000000003i0020100.*i0030100;insok~zs=M001:/);
  const objects = block.split(';M').map(read_object_record);
  expect(objects).toHaveLength(7);
  expect(objects[5]).toMatchObject({
    head: { obj_index: 6, owner: 2, id: 340, nowhealth: 6, maxdam: 3, nowinit: 97, maxinit: 7, nownumber: 6 },
    lname: 'skmarksmanani',
    traits: { undead: 1, shooter: 1, preciseshot: 1, comp: 1 },
  });
  expect(objects[6]).toMatchObject({
    head: {
      x: 1,
      y: 4,
      attack: 59,
      defence: 5,
      morale: 1,
      luck: 0,
      ret: 1,
      realhealth: 200,
      exp: 25,
      level: 3,
    },
    version: 20,
    names: ['Вы', 'You'],
    spells: {},
  });
});

test('start parameters', () => {
  expect(first_battle_start).toMatch(/^gtype\|100\|abilversion\|2\|.*\|btype\|86\|.*\|defxn\|11\|defyn\|8\|/);
  expect(first_battle_start).toMatch(/\|umka\|110000000000002200000000000044000000000000 \|$/);
  expect(second_battle_start('7', '12', 1)).toContain('|btype|87|animspeed|4|player|7|warid|12|');
});
