import { expect, test } from 'vitest';
import { read_battle_text } from './battle_text.ts';

const read = (text: string, lang = 0) => read_battle_text(text, lang)!;
const state = (text: string) => read(text).battle!;

test('a whole answer', () => {
  const answer =
    't=045chat=Ana: >7~3:hi<Bob: >8~3:ho<<>>chat2=Eve: >9~4:psst<<pldam=12;3;' +
    'turns=>5:w001;C001-005.8>6:w002;insok~zs=M001;M002; /M001:a;M002:b;';
  expect(state(answer)).toEqual({
    seconds: 45,
    chat: [
      { id: 7, turn: 3, text: 'Ana: hi' },
      { id: 8, turn: 3, text: 'Bob: ho' },
    ],
    chat2: [{ id: 9, turn: 4, text: 'Eve: psst' }],
    placement: false,
    score: { tnvscore: 12, tnvwave: 3 },
    turns: [
      { turn: 5, commands: '>5:w001', initiative: '' },
      { turn: 6, commands: 'C001-005.8>6:w002', initiative: '' },
    ],
    objects: 'M001:a;M002:b;',
  });
  expect(read(answer).placement_accepted).toBe(true);
});

test('markers in chat messages are ignored', () => {
  const markers = 'insok~z #btl20refresh #LG_ARRANGEMENT_OK turns= insertion/M001: t=001';
  const chat = `chat=Eve: >7~3:${markers}<Eve: >8~3:>>chat2=<Eve: >9~3:>>chat2=${markers}<<`;
  const text = read(`t=045${chat}turns=>4:w001;`);
  expect(text).toMatchObject({ placement_accepted: false, reload: false, tournament_answered: false });
  expect(text.battle).toMatchObject({ seconds: 45, placement: false, objects: '' });
  expect(text.battle!.turns).toHaveLength(1);
});

test('a message in the second chat is not mistaken for the first chat section', () => {
  const text = read('t=045>>chat2=Eve: >9~4:chat=<Bob: >10~4:ho<<turns=>4:w001;');
  expect(text.battle).toMatchObject({ chat: undefined, turns: [{ turn: 4 }] });
  expect(text.battle!.chat2!.map((message) => message.text)).toEqual(['Eve: chat=', 'Bob: ho']);
});

test.each([
  ['chat=<turns=>4:w001;', [], undefined],
  ['chat=<>>chat2=<turns=>4:w001;', [], []],
  ['chat=<>>chat2=Eve: >9~4:psst<<turns=>4:w001;', [], [{ id: 9, turn: 4, text: 'Eve: psst' }]],
  ['turns=>4:w001;', undefined, undefined],
])('empty chat sections: %s', (text, chat, chat2) => {
  expect(state(`t=045${text}`)).toMatchObject({ chat, chat2, turns: [{ turn: 4 }] });
});

test.each([
  [
    'pieces that begin with a blank belong to the record',
    '>3:w001; old; er;>4:w002;',
    [
      ['>3:w001; old; er', ''],
      ['>4:w002', ''],
    ],
  ],
  [
    'an initiative block stands on its own',
    '>3:w001;U0140020000500>5:l001luck^;',
    [
      ['>3:w001', 'U0140020000500'],
      ['>5:l001luck^', ''],
    ],
  ],
  ['a record cut short is left for the next answer', '>3:w001;>4:w0', [['>3:w001', '']]],
  ['a hint may hold "/M"', '>3:H001Restore Health/Mana;', [['>3:H001Restore Health/Mana', '']]],
  ['the object block is no piece of a record', '>3:w001; /M001:a; b;', [['>3:w001', '']]],
])('turn records: %s', (_, records, expected) => {
  const turns = state(`t=045turns=${records}`).turns!;
  expect(turns.map(({ commands, initiative }) => [commands, initiative])).toEqual(expected);
});

test('the result in the language of the battle', () => {
  const russian = 'f<font size="18"><b>Победа|#';
  const english = 'f_en<font size="18"><b>Victory|#';
  expect(read(`t=045${russian}${english}`).finish).toBe(russian + english);
  expect(read(`t=045${russian}${english}`, 1).finish).toBe('n<font size="18"><b>Victory|#');
  expect(read(`t=045${russian}`, 1).finish).toBe(russian);
  expect(read('t=045').finish).toBe('');
});

test('the time of a turn that has run out is negative', () => {
  expect(state('t=-05turns=>4:w001;')).toMatchObject({ seconds: -5, turns: [{ turn: 4 }] });
});

test('answers that are no battle text', () => {
  expect(read_battle_text('', 0)).toBeUndefined();
  expect(read_battle_text('QRATOR HTTP 502 t=045', 0)).toBeUndefined();
  expect(read('fast-ok').battle).toBeUndefined();
  const login_page = '<meta http-equiv="Content-Type" content="text/html"><link href="/Main.css">';
  expect(read(login_page).battle).toBeUndefined();
  expect(read('#bt20restricted').restricted).toBe(true);
});
