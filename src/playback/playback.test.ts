import { beforeEach, describe, expect, test, vi } from 'vitest';

vi.mock('./floating_number/minus.ts', () => ({ minus: vi.fn() }));
vi.mock('../engine/figures/def_pos.ts', () => ({
  def_pos: (figure: { doing: string }) => {
    figure.doing = '';
  },
}));
const calls = vi.hoisted(() => ({
  my_alert: vi.fn(),
  report_failure: vi.fn(),
  calcinitiative: vi.fn(),
  showfinish: vi.fn(),
  showlose: vi.fn(),
  usemagic: vi.fn(),
}));
vi.mock('../battle/page/error_reports.ts', () => ({
  my_alert: calls.my_alert,
  report_failure: calls.report_failure,
  failure_text: String,
}));
vi.mock('../turn_order/turn_opening.ts', () => ({ calcinitiative: calls.calcinitiative }));
vi.mock('../turn_order/bar/showatb.ts', () => ({ showatb: vi.fn() }));
vi.mock('./battle_end/showfinish.ts', () => ({ showfinish: calls.showfinish }));
vi.mock('./battle_end/result_window.ts', () => ({ showlose: calls.showlose }));

import type { BattleObject } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { read_battle_text } from '../battle/server/battle_text.ts';
import { battle } from '../battle/state.ts';
import { record_text } from '../battle_objects/object_fixture.ts';
import { first_battle_text } from '../client/tutorial/first_battle.ts';
import { open_first_battle } from '../turn_order/army_fixture.ts';
import { showatb } from '../turn_order/bar/showatb.ts';
import { add, log_lines, open_quiet_field, pace, play, ready_to_act, tick } from './playback_fixture.ts';

beforeEach(() => {
  vi.resetAllMocks();
  operations.usemagic = calls.usemagic;
  open_quiet_field();
});

test('the opening of the first battle', () => {
  open_first_battle();
  battle.lang = 1;
  const objects = battle.obj_array.map((number) => ready_to_act(battle.obj[number]));
  const { turns } = read_battle_text(first_battle_text, 1)!.battle!;
  play(turns!.map(({ commands }) => commands).join(''));
  expect(log_lines()).toEqual([
    'Mercenary archers deal 3 damage to Skeletal bowmen.',
    'Mercenary archers deal 4 damage to Skeletal bowmen. 1 perish.',
    'Skeletal bowmen deal 4 damage to Mercenary archers.',
  ]);
  expect(objects.map(({ nownumber, nowhealth, shots }) => [nownumber, nowhealth, shots])).toEqual([
    ...[
      [1, 8, 11],
      [1, 4, 11],
      [6, 4, 0],
      [2, 17, 0],
    ],
    ...[
      [6, 1, 7],
      [6, 6, 10],
      [1, 200, 0],
    ],
  ]);
  expect(objects[2]).toMatchObject({ x: 6, y: 5 });
  expect([battle.ndestx.at(-1), battle.ndesty.at(-1)]).toEqual([7, 4]);
  expect(objects.map(({ nowinit }) => nowinit)).toEqual([197, 191, 200, 100, 190, 97, 101]);
});

interface Case {
  stream: string;
  stacks?: Parameters<typeof add>[0][]; // instead of two foes side by side
  result: Record<number, Partial<BattleObject>>;
  log?: string[];
}

const foes = [
  { x: 3, y: 4 },
  { x: 4, y: 4, owner: 2, side: -1 },
];
const apart = [foes[0], { ...foes[1], x: 8 }];
const with_traits = (first: string, second = '') => [
  { ...foes[0], traits: first },
  { ...foes[1], traits: second },
];

const cases: Record<string, Case> = {
  'a shooter strikes a neighbour by hand': {
    stacks: with_traits('shooter'),
    stream: 'd0010020000000015',
    result: { 1: { shots: 5 }, 2: { nownumber: 4, nowhealth: 5 } },
    log: ['S1 deal 15 damage to S2. 1 perish.'],
  },
  'a hero always shoots, and does not count the shots': {
    stacks: with_traits('hero'),
    stream: 'd0010020000000001',
    result: { 1: { shots: 5 } },
    log: ['S1 deals 1 damage to S2.'],
  },
  'one blow can wipe out a stack': {
    stream: 'd0010020000000500i0010100',
    result: {
      2: { nownumber: 0, nowhealth: 0, damaged: 0, ldamaged: 1, active: false },
      1: { nowinit: 200 },
    },
    log: ['S1 deal 500 damage to S2. 5 perish.'],
  },
  'a landscape stone that is hit and destroyed does not hold up the turn': {
    stacks: [foes[0], { ...foes[1], attach_stone: 5 }],
    stream: 'd0010020000000012k002i0010100',
    result: { 1: { nowinit: 200 }, 2: { nownumber: 0, active: false } },
  },
  'an incorporeal stack is missed': {
    stacks: with_traits('', 'incorporeal'),
    stream: 'd0010020000000000',
    result: { 2: { nownumber: 5 } },
    log: ['S1 miss the S2.'],
  },
  'a stack is pushed away when it has felt the blow': {
    stacks: with_traits('powerstrike'),
    stream: 'd0010020000000001b0020604i0010100',
    result: { 2: { x: 6, y: 4, nowhealth: 9, donow2: 0 } },
    log: ['S1 perform knockback at S2.', 'S1 deal 1 damage to S2.'],
  },
  'a stack runs away from a blow that misses': {
    stacks: with_traits('', 'runaway'),
    stream: 'd0010020000000000m0020804i0010100',
    result: { 2: { x: 8, y: 4, nownumber: 5 } },
    log: ['S1 miss the S2.'],
  },
  'a stack that teleports runs away to its own cell': {
    stacks: with_traits('', 'runaway teleport'),
    stream: 'm0010305d0010020000000000m0020804i0010100',
    result: { 2: { x: 8, y: 4 } },
  },
  'a group of damage lands without a strike': {
    stream: 'V001zzzd0010020000000010d0010020000000010i0010000',
    result: { 2: { nownumber: 3 }, 1: { nowinit: 100 } },
    log: ['S1 deal 10 damage to S2. 1 perish.', 'S1 deal 10 damage to S2. 1 perish.'],
  },
  'reinforcements walk in from beyond the edge': {
    stacks: [foes[0], { ...foes[1], x: -2 }],
    stream: 'r0020204',
    result: { 2: { x: 2, y: 4, mvisible: true } },
  },
  'a bomb, too, comes to rest between two walks': {
    stacks: with_traits('bomb'),
    stream: 'm0010306m0010408w001',
    result: { 1: { x: 4, y: 8 } },
  },
  'a stack that is hit while it walks keeps walking': {
    stream: 'd0020010000000001r0010308',
    result: { 1: { x: 3, y: 8, nowhealth: 9 } },
  },
  'the fallen do not walk on the spot': { stream: 'k002m0020406w001', result: {}, log: ['S1 wait.'] },
  'the fallen rise, also those whose body has vanished': {
    stacks: [foes[0], { ...foes[1], count: 0, maxnumber: 7, dead: 1, mvisible: false }],
    stream: 'r0020404',
    result: { 2: { nownumber: 7, nowhealth: 10, dead: 0, mvisible: true } },
  },
  'who rises from a deadly blow has fallen first': {
    stream: 'd0010020000000500r0020604',
    result: { 2: { x: 6, nownumber: 5, nowhealth: 10 } },
    log: ['S1 deal 500 damage to S2. 5 perish.'],
  },
  'a shooter slides while its missile flies': {
    stacks: apart.map((stack) => ({ ...stack, traits: 'shooter' })),
    stream: 'd0010020000000001B0010306i0010100',
    result: { 1: { x: 3, y: 6, change_position: false }, 2: { nowhealth: 9 } },
  },
  'no slide leads off the field': {
    stream: 'B0010189i0010100',
    result: { 1: { x: 1, y: 8 } },
  },
  'counters follow other counters': {
    stream: 'U0170020045.50abcI0010002C001-005.8v1',
    result: { 1: { nowinit: 145.5 }, 2: { nowinit: 45.5 } },
  },
  'strength, health, mana, speed and runes change': {
    stacks: with_traits('siphonmana'),
    stream: 'W001002R001007z001002003x000001002u001G0010105',
    result: { 1: { nowhealth: 17, nowmanna: 12, speed: 6 }, 2: { attack: 1, defence: 1, nowmanna: 7 } },
    log: [
      'S1 perform infected strike.',
      'S1 restore 7 health.',
      'S1 drain 3 mana from S2.',
      'S1 - restore mana.',
    ],
  },
  'a stack changes sides': {
    stream: 'O002001-01w002l002morale^',
    result: { 2: { owner: 1, side: 1 } },
    log: ['S2 switch sides treacherously.', 'S2 wait.', 'S2 are bursting for more action!'],
  },
  'demons open a gate and come through it': {
    stacks: [foes[0], { ...foes[1], x: 100, count: 1, effects: { hsm: 1, sum: 2 } }],
    stream: 's002050400020s002050400020',
    result: { 1: { alreadysummon: true }, 2: { x: 5, y: 4, nownumber: 20, maxnumber: 20 } },
    log: ['S2 perform gating.', 'S2 are gated from hell.'],
  },
  'a blank drops the rest': { stream: 'w001 w002', result: {}, log: ['S1 wait.'] },
};

test.each(Object.entries(cases))('%s', (_, { stacks = foes, stream, result, log }) => {
  stacks.forEach(add);
  play(stream);
  for (const [number, state] of Object.entries(result))
    expect(battle.obj[Number(number)]).toMatchObject(state);
  if (log) expect(log_lines()).toEqual(log);
  expect(calls.my_alert.mock.calls).toEqual([]);
});

/** Runs ticks until the condition holds. Returns how many it took. */
function ticks_until(holds: () => boolean): number {
  let ticks = 0;
  while (!holds()) {
    tick();
    if (++ticks > 500) throw new Error('It never holds');
  }
  return ticks;
}

test.each([
  { way: [1, 4, 4, 4], ticks: 30 },
  { way: [1, 4, 4, 7], ticks: 30 },
  { way: [1, 4, 4, 4], ticks: 15, animspeed: 2 },
  { way: [8, 4, 6, 5], ticks: 15, walkspeed: 7 },
  { way: [598_963, 4, 6, 4], ticks: 30 }, // a damaged record has put it there
])('a walk keeps its pace: $way', ({ way: [x, y, to_x, to_y], ticks, animspeed = 1, walkspeed = pace }) => {
  const object = add({ x, y });
  object.walkspeed = walkspeed;
  battle.animspeed = animspeed;
  battle.command = `m0010${to_x}0${to_y}`;
  tick();
  expect(ticks_until(() => object.x === to_x && object.y === to_y)).toBe(ticks);
  expect(object.doing).toBe('stopwalk');
});

test('a stack that could teleport, but slides since it was pushed, stops as soon as it arrives', () => {
  const stack = add({ x: 1, y: 4, traits: 'teleport' });
  Object.assign(stack, { otbroshen: true, walkspeed: 4 });
  battle.command = 'm0010404';
  ticks_until(() => stack.x === 4);
  expect(stack.doing).toBe('stopwalk');
});

test('between two walks a stack comes to rest', () => {
  const object = add({ x: 4, y: 1 });
  const stops: number[][] = [];
  battle.command = 'm0010403m0010406i0010100';
  tick();
  expect(battle.command).toBe('i0010000m0010406i0010100');
  while (battle.command) {
    tick();
    if (object.doing === 'stopwalk' && object.frame === 1) stops.push([object.x, object.y]);
    if (battle.command) expect(object.nowinit).toBe(100);
  }
  expect(stops).toEqual([
    [4, 3],
    [4, 6],
  ]);
  expect(object).toMatchObject({ nowinit: 200, doing: '', active: false });
});

test.each(['d0010020000000001B0010306', 'B0010306d0010020000000001'])(
  'a shooter slides when it shoots, not before: %s',
  (stream) => {
    const shooter = add({ ...foes[0], traits: 'shooter' });
    add({ ...foes[1], x: 8 });
    battle.command = stream;
    ticks_until(() => shooter.doing === 'shoot');
    expect(shooter.y).toBe(4);
    ticks_until(() => shooter.y === 6);
  },
);

test.each([
  { name: 'however long the shot before it takes', x: 1 },
  { name: 'also past its attacker', x: 5 },
])('a pulled stack slides all the way, $name', ({ x: attacker }) => {
  const pulled = add({ x: 8, y: 4 });
  add({ x: attacker, y: 4, traits: 'shooter harpoonstrike' });
  battle.command = 'd0020010000000001b0010204';
  for (let x = pulled.x; x > 2; x = pulled.x) {
    tick();
    expect(x - pulled.x).toBeLessThan(0.11);
  }
  expect(battle.command).toBe('');
});

test('a stack lies down before it rises', () => {
  add({ x: 3, y: 4 });
  const risen = add({ x: 4, y: 4 });
  const seen = new Set<string>();
  battle.command = 'd0010020000000500r0020404';
  ticks_until(() => {
    if (risen.doing) seen.add(`${risen.doing} ${risen.frame}`);
    return risen.doing === 'rise';
  });
  expect([...seen]).toContain('die 9');
});

test('a hero does not walk', () => {
  const hero = add({ x: 1, y: 4, traits: 'hero' });
  battle.command = 'm0010607';
  tick();
  expect(hero).toMatchObject({ x: 6, y: 7, donow: '' });
});

test('further victims are struck at once, a retaliation waits until all have come to rest', () => {
  const stacks = [3, 4, 5].map((y) => add({ x: 3, y }));
  battle.command = 'd0010020000000001d0010030000000001d0020010000000001';
  const is_struck = (number: number) => stacks[number - 1].nowhealth < 10;
  ticks_until(() => is_struck(2));
  expect(is_struck(3)).toBe(true);
  ticks_until(() => stacks[1].doing === 'attack');
  expect(stacks.every((stack) => stack === stacks[1] || !stack.doing)).toBe(true);
  ticks_until(() => is_struck(1));
});

describe("the objects that the server sends with a turn's end", () => {
  // The clock discards these objects when it runs after the stream has been emptied
  const discard = () => {
    if (!battle.command) battle.loaded_data = [];
    return 0;
  };

  test.each([
    ['w001', 3],
    ['i0010100', 5],
    ['I0010002', 5],
    ['k002', 5],
    ['h001', 3],
  ])('after %s', (stream, count) => {
    calls.calcinitiative.mockImplementation(discard);
    add({ x: 1, y: 4, traits: stream.startsWith('h') ? 'hero' : '' });
    add({ x: 8, y: 4 });
    const third = add({ x: 8, y: 6 });
    Object.assign(battle, { lastturn: 7, loaded_data: { 7: record_text({ obj_index: 3, count: 3 }) } });
    battle.command = stream;
    for (let ticks = 0; ticks < 30; ticks++) tick();
    expect(third.nownumber).toBe(count);
    expect(calls.my_alert.mock.calls).toEqual([]);
  });
});

test('a broken stream does not end the battle, and the player is told once a turn', () => {
  add({ x: 1, y: 4 });
  Object.assign(battle, { lastturn: 7, loaded_data: { 7: record_text({ obj_index: 1, count: 3 }) } });
  play('m9990101?xyz');
  expect(battle.obj[1].nownumber).toBe(3);
  expect(calls.my_alert).toHaveBeenCalledTimes(1);
  battle.lastturn = 8;
  play(`${'i001xxxx'.repeat(60)}m001xxyyw001v`);
  expect(calls.my_alert).toHaveBeenCalledTimes(2);
  expect(calls.report_failure).toHaveBeenCalledTimes(60);
  expect(log_lines()).toEqual(['Orcs wait.']);
});

test('damage lands even if its attacker is missing or never reaches a hit frame', () => {
  const [, target] = [add({ x: 3, y: 4, traits: 'hero' }), add({ x: 4, y: 4 })];
  play('d0990020000000001');
  expect(target.nowhealth).toBe(9);
  target.damage = 1;
  target.damaged = 1;
  battle.somedamaged = 1;
  ticks_until(() => target.nowhealth === 8);
});

test('chain lightning strikes its whole chain at once, and other damage lands in the next tick', () => {
  const [caster, ...targets] = [3, 4, 5, 6].map((y) => add({ x: 3, y }));
  for (const target of targets) Object.assign(target, { damage: 1, damaged: 1, magicdamage: 'Lightning' });
  Object.assign(caster, { chainc: 3, chain: [0, 2, 3], attacker: 1 });
  battle.somedamaged = 1;
  tick();
  expect(targets.map(({ nowhealth }) => nowhealth)).toEqual([9, 9, 10]);
  tick();
  expect(targets[2].nowhealth).toBe(9);
  expect(battle.somedamaged).toBe(0);
});

const magic_record = (code: string) => `S${code}001`.padEnd(19, '0');

test('magic records: at once beside all that moves, or in quiet; each in its slot', () => {
  add({ x: 1, y: 4 });
  add({ x: 8, y: 4 });
  const slots = () => calls.usemagic.mock.calls.map(([text, slot]) => [text.slice(0, 3), slot]);
  battle.command = `m0010304${magic_record('rg2')}${magic_record('enc')}${magic_record('hea')}${magic_record('hea')}w001`;
  tick();
  tick();
  expect(slots()).toEqual([
    ['rg2', 1],
    ['enc', 2],
  ]);
  ticks_until(() => !battle.command);
  expect(slots().slice(2)).toEqual([
    ['hea', 1],
    ['hea', 2], // the same spell of the same caster goes on
  ]);
  battle.mcounter = 16;
  play(magic_record('def'));
  expect(battle.mcounter).toBe(1);
});

test('damage that a magic record leaves lands before the next record', () => {
  const [, target] = [add({ x: 1, y: 4 }), add({ x: 8, y: 4 })];
  calls.usemagic.mockImplementation(() => {
    Object.assign(target, { damage: 4, damaged: -9, magicdamage: 'poison' });
    battle.somedamaged = 1;
  });
  play(`${magic_record('paa')}w001`);
  expect(log_lines()).toEqual(['S2 take 4 damage from poison.', 'S1 wait.']);
});

test('a flame wave rolls when the blow that should have brought it got lost', () => {
  const caster = add({ x: 1, y: 4, traits: 'flamewave' });
  add({ x: 2, y: 4 });
  battle.command = `d0010020000000003Sflw001000001000000w001`;
  ticks_until(() => caster.doing === 'attack');
  expect(calls.usemagic).not.toHaveBeenCalled();
  play('');
  play(`d0010990000000003Sflw001000001000000w001`);
  expect(calls.usemagic).toHaveBeenCalledTimes(2);
  expect(log_lines().at(-1)).toBe('S1 wait.');
});

test('the initiative bar shows who is left when the turn opens', () => {
  const stacks = [add({ x: 1, y: 4 }), add({ x: 8, y: 4 })];
  const shown: number[][] = [];
  vi.mocked(showatb).mockImplementation(() => {
    shown.push(stacks.map(({ nownumber }) => nownumber));
  });
  battle.init_was_changed = false; // the clock stands still
  play('i0010100k002');
  expect(shown.at(-1)).toEqual([5, 0]);
});

test('a hero falls once, even if the order of turns starts another pass', () => {
  const hero = add({ x: 1, y: 4, traits: 'hero' });
  calls.calcinitiative.mockImplementation(() => {
    hero.active = false;
    tick();
    return 0;
  });
  play('h001');
  expect(log_lines()).toEqual(['S1 is defeated.']);
  expect(calls.showlose).toHaveBeenCalledTimes(1);
});

const [russian, english] = ['f<b>Итог</b>|#', 'f_en<b>Result</b>|#'];
test.each([
  { lang: 0 as const, stream: russian + english, texts: ['<b>Итог</b>|'] },
  { lang: 1 as const, stream: russian + english, texts: ['<b>Result</b>|'] },
  { lang: 1 as const, stream: russian, texts: ['<b>Итог</b>|'] },
])('the result comes in the language of the viewer: $lang $stream', ({ lang, stream, texts }) => {
  battle.lang = lang;
  play(stream);
  expect(calls.showfinish.mock.calls.map(([text]) => text)).toEqual(texts);
});

test.each([
  ['Sdef002000100000030', 1], // the next stack defends itself
  [russian, 0],
])('a defeat is told at once, unless the result follows: %s', (stream, times) => {
  add({ x: 1, y: 4, traits: 'hero' });
  add({ x: 8, y: 4 });
  play(`h001${stream}`);
  expect(calls.showlose).toHaveBeenCalledTimes(times);
});

test('the result waits until the number of the last loss is gone', () => {
  const stack = Object.assign(add({ x: 1, y: 4 }), { uron_stage: 39 });
  battle.command = russian;
  tick();
  expect(calls.showfinish).not.toHaveBeenCalled();
  stack.uron_stage = 0;
  tick();
  expect(calls.showfinish).toHaveBeenCalledTimes(1);
});

test('an object is brought anew when no damage waits; playback goes on when it is there', () => {
  const [, target] = [add({ x: 3, y: 4 }), add({ x: 4, y: 4 })];
  const record = record_text({ obj_index: 2, count: 33 }).slice(0, -1);
  battle.command = `d0010020000000012P002${record.length}${record}w001`;
  ticks_until(() => !battle.initialized);
  expect(log_lines()).toEqual(['S1 deal 12 damage to S2. 1 perish.']);
  expect(target.nownumber).toBe(33);
  tick();
  expect(battle.command).toBe('w001');
  battle.initialized = true;
  ticks_until(() => !battle.command);
});
