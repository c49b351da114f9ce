import { beforeEach, expect, test, vi } from 'vitest';

const minus = vi.hoisted(() => vi.fn());
vi.mock('../playback/floating_number/minus.ts', () => ({ minus }));
vi.mock('../engine/figures/def_pos.ts', () => ({
  def_pos: (figure: { doing: string }) => {
    figure.doing = '';
  },
}));
vi.mock('../turn_order/bar/showatb.ts', () => ({ showatb: vi.fn() }));
vi.mock('../turn_order/turn_opening.ts', () => ({ calcinitiative: vi.fn() }));
vi.mock('../engine/sound/playsound.ts', () => ({ playsound: vi.fn() }));
vi.mock('../battle_objects/tints.ts', () => ({ init_filters: vi.fn() }));
vi.mock('../battle_objects/count_label.ts', () => ({ set_number: vi.fn() }));
vi.mock('../engine/figures/show_obj.ts', () => ({ show_obj: vi.fn() }));
const shown = vi.hoisted(() => new Set<string>());
vi.mock('../battle/page/page_elements.ts', () => ({
  show_button: (id: string) => shown.add(id),
  hide_button: (id: string) => shown.delete(id),
}));
vi.mock('../battle/page/error_reports.ts', () => ({
  my_alert: (text: string) => {
    throw new Error(text);
  },
  failure_text: (failure: Error) => failure.stack,
}));

import type { BattleObject } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { battle } from '../battle/state.ts';
import type { Changes } from '../battle_objects/object_fixture.ts';
import { add, log_lines, open_quiet_field, play, tick } from '../playback/playback_fixture.ts';
import { handlers, usemagic } from './usemagic.ts';

const numbers = { ren: 1, archers: 3, skeletons: 4 } as const;
type Name = keyof typeof numbers;

type Case = Partial<Record<Name, Changes & { count?: number; health?: number }>>;

/** Sets up Ren, a hero with 50 mana, and his 10 archers of 8 health against 20 skeletons of 10 health. */
function set_up(changes: Case = {}): void {
  battle.htmllog = '';
  const traits = (own: string, more = '') => ({ traits: `${own} ${more}`.trim() });
  const { ren, archers, skeletons } = changes;
  add({ x: 1, y: 1, nowmanna: 50, nowinit: 40, count: 1, ...ren, ...traits('hero', ren?.traits) });
  add({ x: 0, y: 9, count: 0 });
  add({
    ...{ x: 2, y: 4, count: 10, health: 8, realhealth: 8, nowinit: 100 },
    ...archers,
    ...traits('alive', archers?.traits),
  });
  add({
    ...{ x: 5, y: 4, owner: 2, side: -1, count: 20, health: 10, realhealth: 10, nowinit: 80 },
    ...skeletons,
    ...traits('undead', skeletons?.traits),
  });
  battle.obj[1].nametxt = 'Ren';
  battle.obj[3].nametxt = 'Archers';
  battle.obj[4].nametxt = 'Skeletons';
}

/** Joins records that are written with spaces between them, and fills up magic records with zeros. */
const records = (stream: string): string =>
  stream
    .split(' ')
    .map((record) => (record.startsWith('S') ? record.padEnd(19, '0') : record))
    .join('');

const effects_of = (object: number) =>
  Object.fromEntries(
    Object.entries(battle.magic[object]).map(([code, entry]) => [
      code,
      entry && [entry.nowinit, entry.effect],
    ]),
  );

beforeEach(() => {
  open_quiet_field(9, 9);
  operations.usemagic = usemagic;
  minus.mockClear();
});

interface Expected {
  log?: (string | RegExp)[];
  effects?: Partial<Record<Name, Record<string, [time: number, value: number] | 0>>>;
}
type State = Partial<Record<Name, Partial<BattleObject>>>;

const cases: Record<string, [stream: string, state: State, expected?: Expected, changes?: Case]> = {
  // Damage
  'an aimed spell lands with the cast': [
    'Simp001004012000045',
    { ren: { nowmanna: 38 }, skeletons: { nownumber: 16, nowhealth: 5 } },
    { log: ['Ren deals 45 damage to Skeletons with the Implosion spell. 4 perish.'] },
  ],
  'an area spell names itself at each stack that it strikes': [
    'Ssts001080401000000 d0010040000000045 d0010030000000010 w003',
    { ren: { nowmanna: 40 }, skeletons: { nownumber: 16 }, archers: { nownumber: 9 } },
    {
      log: [
        'Ren deals 10 damage to Archers with the Stone spikes spell. 1 perish.',
        'Ren deals 45 damage to Skeletons with the Stone spikes spell. 4 perish.',
        'Archers wait.',
      ],
    },
  ],
  'a blow that follows an area spell is not part of it': [
    'Sarm001080401000000 d0010040000000045 d0030040000000010',
    { skeletons: { nownumber: 15 } },
    { log: [/Armageddon/, 'Archers deal 10 damage to Skeletons. 1 perish.'] },
    { archers: { x: 4 } },
  ],
  'hellfire burns no more mana than there is': [
    'Shfr003004000000012',
    { skeletons: { nowmanna: 0 } },
    { log: ['Archers deal 12 extra damage with Hellfire.'] },
    { skeletons: { nowmanna: 3 } },
  ],
  'a trap hurts without an attacker': [
    'Scpt004003000300504',
    { archers: { nownumber: 7, nowhealth: 2 }, skeletons: { x: 5, doing: '' } },
    { log: ['Archers take 30 damage from stepping into a crippling trap. 3 perish.'] },
  ],
  'a struck stack answers by its first ability': [
    'Ssld004003000010000',
    { archers: { nownumber: 9, nowhealth: 6 } },
    { log: ['Archers get 10 damages from poisonous creatures - Skeletons. 1 perish.'] },
    { skeletons: { traits: 'venomoustouch painmirror' } },
  ],
  'a stack feels one thing after the other': [
    'Sfw3003000000000020 Sfw3003000000000010 Sst3003000000000010 d0040030000000016',
    { archers: { nownumber: 3 } },
    {
      log: [
        'Archers take 20 damage from fire wall. 2 perish.',
        'Archers take 10 damage from fire wall. 1 perish.',
        'Archers take 10 damage from storm. 2 perish.',
        'Skeletons deal 16 damage to Archers. 2 perish.',
      ],
    },
  ],
  'a stack killed by fire falls before it is reborn': [
    'Sfw3003000000000080 r0030604 w003',
    { archers: { x: 6, nownumber: 10, nowhealth: 8 } },
  ],
  'a stack killed by a bomb falls before it is reborn': [
    'd0030040000000200 Sphr0040604 w003',
    { skeletons: { x: 6, nownumber: 20 } },
    {},
    { archers: { traits: 'bomb' }, skeletons: { traits: 'rebirth' } },
  ],
  'a blow lands before what it gets back': [
    'd0030040000000010 Sscd004003000002000 Srg2000003000000002 d0040030000000008',
    { archers: { nownumber: 9 } },
    {
      log: [
        'Archers deal 10 damage to Skeletons. 1 perish.',
        'Archers get 2 damages from ghostly cold of Skeletons.',
        'Archers restore 2 hit points. ',
        'Skeletons deal 8 damage to Archers. 1 perish.',
      ],
    },
    { archers: { x: 4 } },
  ],
  'in a group of damage without a strike each answer counts': [
    'V003zzz d0030040000000010 Ssld004003000005000 d0030010000000000 Ssld001003000006000 w003',
    { archers: { nownumber: 9, nowhealth: 5 } },
  ],
  'a flame wave without its end holds nobody up': [
    'Sflw003050410000000 >2: d0030040000000010 w003',
    { skeletons: { nownumber: 19 } },
    { log: ['Archers deal 10 damage to Skeletons. 1 perish.', 'Archers wait.'] },
  ],
  'a flame wave of a stack without this ability holds nobody up': [
    'Sflw003050410000000 d0030040000000010 Sflw003050420000000 d0030040000000020 Sflw003000000000000 w003',
    { skeletons: { nownumber: 17 } },
  ],
  'burning without a caster hurts, with one it begins': [
    'Spsf000003000000010 Spsf004003000000010 w003',
    { archers: { nownumber: 9 } },
    {
      log: [
        'Archers take 10 damage from being set on fire. 1 perish.',
        'Skeletons set Archers on fire.',
        'Archers wait.',
      ],
      effects: { archers: { psf: [280, 1] } },
    },
  ],
  'a leap strikes where it lands': [
    'Slep003004070400000 d0030040000000012',
    { archers: { ddx: 7, ddy: 4, fx: 2, fy: 4, bb: 1 }, skeletons: { nownumber: 19, nowhealth: 8 } },
    { log: ['Archers deal 12 damage to Skeletons. 1 perish.'] },
  ],

  // Effects
  'a mass spell costs once, another with each record': [
    'Sbls001003100300050 Sbls001004100300050 Sslw001003100100030 Sslw001004100100030',
    { ren: { nowmanna: 20 } },
    {
      log: [
        'Ren casts Bless on Archers for 3 turns.',
        'Ren casts Bless on Skeletons for 3 turns.',
        'Ren casts Delay on Archers for 1 turns.',
        'Ren casts Delay on Skeletons for 1 turns.',
      ],
      effects: { archers: { bls: [340, 50], slw: [140, 30] } },
    },
  ],
  '0 turns mean half a turn, from the next turn of caster or target, whichever comes first': [
    'Sslw001004100000030',
    { skeletons: { initmodifier: 0.7 } },
    { log: ['Ren casts Delay on Skeletons for 0.5 turns.'], effects: { skeletons: { slw: [90, 30] } } },
  ],
  'a spell that fails ends what was there, or leaves it': [
    'Sfst00100310-100050 Sslw00100310-100050',
    {},
    {
      log: ['Ren - fails to cast Rapid on Archers.', 'Ren fails to cast Delay on Archers.'],
      effects: { archers: { fst: 0, slw: [100, 7] } },
    },
    { archers: { effects: { fst: 5, slw: 7 } } },
  ],
  'a heroine casts as other heroes do': [
    'Sslw001004100200030 Sbrk00100410000030',
    {},
    { log: ['Ren casts Delay on Skeletons for 2 turns.', 'Ren casts berserker at Skeletons.'] },
    { ren: { id: 541 } },
  ],
  'a whip leaves no time for a cast': [
    'Sslw003004000100030',
    { archers: { nowmanna: 10, donow: '', doing: '' } },
    {
      log: [
        'Archers perform shadow whip strike on Skeletons.',
        'Archers cast Delay on Skeletons for 1 turns.',
      ],
    },
    { archers: { traits: 'whipstrike slowstrike' } },
  ],
  'decay tells few turns in the field of its cost': [
    'Spsc001004000015030 Spsc001004000015050',
    { ren: { nowmanna: 39 } },
    {
      log: ['Ren casts decay on Skeletons.', 'Ren fails to cast decay on Skeletons.'],
      effects: { skeletons: { pss: [300, 15] } },
    },
  ],
  'a caster or a rune dispels one effect, or none': [
    'Sdsp00100305bls0000 Sdsp00000300stn0000 Sdsp00100300non0000',
    { ren: { nowmanna: 45 } },
    {
      log: [
        'Ren remove(s) the Bless spell from Archers.',
        'Rune of exorcism dispels Stoneskin from Archers.',
        'Ren fail(s) to remove any spells from Archers.',
      ],
      effects: { archers: { bls: 0, stn: 0 } },
    },
    { archers: { effects: { bls: 5, stn: 7 } } },
  ],
  'effects pass from stack to stack with the value that they have': [
    'Srnm003004bls000200 Sspc004003bls000100 Sds2-01003bls000050',
    {},
    {
      log: [
        'Archers steal the effect of Bless from Skeletons.',
        'Skeletons receive the effect of Bless from Archers through spirit ties.',
      ],
      effects: { archers: { bls: [50, 12] }, skeletons: { bls: [100, 12] } },
    },
    { skeletons: { effects: { bls: 12 } } },
  ],
  'a new rage takes the place of the old one': [
    'Senr003000300000005 Senr003000300000003',
    { archers: { attack: 13 } },
    { log: ['Archers get enraged.', 'Archers get enraged.'], effects: { archers: { enr: [300, 3] } } },
    { archers: { attack: 10 } },
  ],
  'a new level of rage raises the health that the last blow has left': [
    'd0040030000000040 Srag003002500015 Sral003110',
    { archers: { nownumber: 5, nowhealth: 18 } },
    {},
    { archers: { id: 24, ragehp: 0 } },
  ],
  'rage that absorbs a blow falls before the blow lands': [
    'd0040030000000040 Sra2003010015000010 Sral003000',
    { archers: { nownumber: 5, nowhealth: 8 } },
    {},
    { archers: { id: 24, ragehp: 10, realhealth: 18, health: 18 } },
  ],
  "a bear's roar raises health once": [
    'Sbrf003000000000000 Sbrf003000000000000',
    { archers: { nowhealth: 110, maxhealth: 110 } },
    { effects: { archers: { brf: [200, 1] } } },
    { archers: { health: 100 } },
  ],
  'armour burns as the perks of its army allow': [
    'Sfrd003004000000000',
    { skeletons: { defencemodifier: 0.75 } },
    { effects: { skeletons: { frd: [180, 25] } } },
    { archers: { count: 30 } },
  ],
  'hypnosis holds although an earlier one has just ended': [
    'Shyp00100410000020',
    { skeletons: { dispel_hy3: 0 } },
    { log: ['Ren hypnotizes Skeletons.'], effects: { skeletons: { hyp: [100000, 20], hy3: [100000, 1] } } },
    { skeletons: { effects: { hyp: 5, hy3: 3 } } },
  ],
  'tribal spirit: of one stack, absorbed, of an army': [
    'Srag003002000050 Sra2003015000000012 Sraa00100100030 w003',
    {},
    {
      log: [
        'Archers receive 50 Tribal spirit.',
        'Archers dampen 12 damage with Tribal spirit. (50 spirit lost).',
        'Ren` troops receive 30 Tribal spirit.',
        'Archers wait.',
      ],
      effects: { archers: { rag: [100000, 180] } },
    },
  ],
  'who dies of the blow that enrages it gains no health, and loses none when the rage is over': [
    'd0040030000000500 Sral003110 r0030204 Sral003000',
    { archers: { nownumber: 10, nowhealth: 8 } },
    {},
    { archers: { id: 24, ragehp: 0 } },
  ],
  'defence given twice adds up, and stays': [
    'Sdtd003003000000000 Sdtd003004000000000',
    { archers: { defence: 12 } },
    { effects: { archers: { dtd: [100000, 7] } } },
  ],
  'the second form comes and goes': [
    'Sdua003001000000000 Sdua003000000000000',
    { archers: { defence: 13, mindam: 1, maxdam: 2, maxinit: 10 } },
    {},
    { archers: { defence: 13, mindam: 1, maxdam: 2, maxinit: 10 } },
  ],

  // Creatures
  'the dead rise weaker': [
    'Srs2001004012000035',
    { ren: { nowmanna: 38 }, skeletons: { nownumber: 4, nowhealth: 5, maxhealth: 9 } },
    { log: ['Ren resurrect 4 Skeletons.'] },
    { skeletons: { count: 0, maxnumber: 20, nowhealth: 0 } },
  ],
  'raised by a skilled hand they lose less': [
    'Srsd001004020000600',
    { skeletons: { maxhealth: 123 } },
    {},
    { skeletons: { health: 150, realhealth: 150, maxnumber: 30 } },
  ],
  'waves of renewal fill a stack up': [
    'Swor001003000200000',
    { archers: { nownumber: 8, nowhealth: 110 } },
    { log: ['Archers restore 200 hit points through waves of renewal.'] },
    { archers: { count: 7, maxnumber: 8, nowhealth: 50, maxhealth: 110, realhealth: 100 } },
  ],
  'a healer tells what it has healed': [
    'Srgl003004000000025',
    { skeletons: { nownumber: 3, nowhealth: 5 }, archers: { nowmanna: 9 } },
    { log: ['Archers restores 25 hit points of Skeletons. 3 repaired.'] },
    { skeletons: { count: 0, maxnumber: 20, nowhealth: 0 } },
  ],
  'a stack that has grown keeps its creatures when it is healed': [
    'Srg2000003000000002',
    { archers: { nownumber: 15, nowhealth: 5 } },
    {},
    { archers: { count: 15, maxnumber: 10, nowhealth: 3 } },
  ],
  'a stack that was eaten up rises with the health that it is given': [
    'Sswg003004 Srs2001004001000030',
    { skeletons: { nownumber: 1, nowhealth: 30 } },
    {},
    { skeletons: { count: 1, maxnumber: 10, health: 100, realhealth: 100 } },
  ],
  'a rune brings back four of ten': [
    'Srn70030011004003',
    { archers: { nownumber: 14 } },
    {
      log: ['Archers use rune of resurrection, 4 resurrected.'],
      effects: { ren: { rs7: [100000, 4] }, archers: { run: [100000, 3] } },
    },
    { archers: { maxnumber: 20 } },
  ],
  'a rune makes immune, and tells of what an earlier one did': [
    'Srn50030011004003fw',
    {},
    {
      log: [
        'Archers use rune of elemental immunity.',
        'Archers gain fire immunity.',
        'Archers gain earth immunity.',
        'Archers gain water immunity.',
      ],
    },
    { archers: { effects: { rme: 1 } } },
  ],
  'a stack that devours a creature regains its health': [
    'Sswg003004000000000 w003',
    { archers: { nowhealth: 8 }, skeletons: { nownumber: 19 } },
    { log: ['Archers restore health by devouring Skeletons.', 'Archers wait.'] },
    { archers: { nowhealth: 1, maxhealth: 8 } },
  ],

  // Movement
  'a stack that walks into a trap still walks the shorter way': [
    'Ssnu003050430040000 m0030604',
    { archers: { x: 6, y: 4 } },
    { log: ['Archers walk into a trap and walk 2 tiles less.'] },
  ],
  'an invisible enemy is teleported out of sight': [
    'Stel004004080405000',
    { skeletons: { x: -5, y: -5 } },
    { log: ['Skeletons teleports Skeletons.'] },
    { skeletons: { effects: { inv: 1 } } },
  ],

  // Records that make no sense
  'records with missing objects or unknown codes are skipped, and the next one still plays': [
    'Ssta003999000000200 Sxyz003004 Saim003004 Simp999004012000045 Smm2 Ssac999998 Srnm003999bls000100 w003',
    { archers: { stoned: 0 } },
    { log: ['Archers wait.'] },
  ],
};

test.each(Object.entries(cases))('%s', (_, [stream, state, { log, effects } = {}, changes]) => {
  set_up(changes);
  play(records(stream));
  for (const name in state) expect(battle.obj[numbers[name as Name]]).toMatchObject(state[name as Name]!);
  if (log)
    expect(log_lines()).toEqual(
      log.map((line) => (typeof line === 'string' ? line : expect.stringMatching(line))),
    );
  for (const name in effects) expect(effects_of(numbers[name as Name])).toMatchObject(effects[name as Name]!);
});

test('a storm strikes all at the same moment', () => {
  set_up();
  battle.command = records('Sst3003000000000010 Sst3004000000000010 w003');
  tick();
  tick();
  expect(log_lines()).toHaveLength(2);
});

test('a flame wave only rolls after the blow of its stack, each time', () => {
  set_up({ archers: { x: 4, traits: 'flamewave' } });
  for (const _ of [1, 2]) {
    minus.mockClear();
    battle.command = records('d0030040000000010 Sflw003050410000000 d0030040000000010 Sflw003 i0030100');
    while (!minus.mock.calls.length) tick();
    expect(battle.obj[3]).toMatchObject({ doing: 'attack', frame: 6 });
    play('');
  }
});

test.each([
  ['lighting_attack', 'Sltn003004000000010'],
  ['hexingattack', 'Scrs003004000200030'],
])('a second blow lands with its own strike, also when a spell came with the first: %s', (traits, spell) => {
  set_up({ archers: { x: 4, traits } });
  battle.command = records(`d0030040000000010 ${spell} d0030040000000030 i0030100`);
  while (battle.obj[4].nownumber > 17) tick();
  expect(battle.obj[3]).toMatchObject({ doing: 'attack', frame: 6 });
});

test('a stack that has fallen since its blow does not get up to cast the spell that came with it', () => {
  set_up({ archers: { count: 0, traits: 'hexingattack' } });
  usemagic('crs003004000200030');
  expect(battle.obj[3].donow).not.toBe('c');
  expect(effects_of(4)).toHaveProperty('crs');
});

test.each(['Shtc003004000030', 'Sdwl003004 d0030040000000030', 'Sarm0030504000 d0030040000000030'])(
  'a dead caster stays down, but its spell works: %s',
  (stream) => {
    set_up({ archers: { count: 0, dead: 1 } });
    battle.command = records(stream);
    while (battle.obj[4].nownumber === 20) {
      tick();
      expect(battle.obj[3].doing).toBe('');
    }
    expect(battle.obj[4].nownumber).toBe(17);
  },
);

test('a stack that an event has teleported stays on the cell of its new record', () => {
  set_up();
  usemagic('bns0038');
  battle.obj[3].x = 7;
  tick();
  expect(battle.obj[3].x).toBe(7);
});

test('a diver strikes where it comes down, and flies on then', () => {
  set_up({ archers: { x: -10, y: -10 } });
  let struck_from = 0;
  minus.mockImplementationOnce(() => {
    struck_from = battle.obj[3].x;
  });
  play(records('Sbda00305040704 d0030040000000012'));
  expect(struck_from).toBe(4);
  expect(battle.obj[3]).toMatchObject({ x: 7, y: 4 });
});

test.each([
  '001004010203004005',
  '003003000000000000',
  '004999999999999999',
  '000000-1-1-1-1-1-1',
  'xyz abc def ghi',
])('the battle goes on whatever fields a record has: %s', (fields) => {
  for (const code of Object.keys(handlers)) {
    open_quiet_field(9, 9);
    set_up();
    play(`S${code}${fields.slice(0, 15).padEnd(15)}w003`, 2000);
    expect(log_lines(), code).toContain('Archers wait.');
  }
});
