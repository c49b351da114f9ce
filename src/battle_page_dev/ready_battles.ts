// The battles that the development page offers, each with its start parameters and its first battle text.
import type { RecordHead } from '../battle/records/object_record.ts';
import { object_record_text, type RecordTail } from '../battle/records/write_object_record.ts';
import { battle } from '../battle/state.ts';
import { first_battle_start, first_battle_text } from '../client/tutorial/first_battle.ts';

interface ReadyBattle {
  start: string;
  text: string;
  in_app?: boolean; // true when it runs as in the app: on a phone, without the site's controls
  after_placement?(): string; // returns the battle text that follows once the army has been placed
}

type Stack = Partial<RecordHead> & Partial<RecordTail>;

const records = (stacks: Stack[]) =>
  stacks.map(({ model = '', version = 1, name = '', abilities, spells, effects, perks, ...head }, i) => {
    const { nowhealth: health = 10, nownumber: count = 1 } = head;
    const full = { maxhealth: health, realhealth: health, maxnumber: count, exp: 10, level: 1, ret: 1 };
    const tail = { model, version, name, abilities, spells, effects, perks };
    return object_record_text(
      { obj_index: i + 1, ...full, ...head, nowhealth: health, nownumber: count },
      tail,
    );
  });

const spells = [
  'magicarrow-4-1-10-2-0-air-',
  'fireball-10-3-20-6-0-fire-',
  'slow-4-1-30-0-2-earth-',
  'bless-4-1-20-0-2-neutral-',
  'resurrection2-12-3-40-10-0-neutral-',
  'teleport-8-2-10-4-0-neutral-',
  'stoneskin-5-1-3-0-2-earth-',
].join('');

/** A hero with a magic book and two stacks, against three stacks. */
const open_field: Stack[] = [
  {
    ...{
      owner: 1,
      id: 60,
      x: 0,
      y: 5,
      model: 'pers_mageani',
      name: 'Герой#Hero',
      maxinit: 10,
      nowinit: 10,
    },
    ...{ nowmanna: 50, maxmanna: 50, attack: 8, defence: 6, mindam: 10, maxdam: 14, level: 5 },
    ...{ abilities: ['hero', 'alive', 'caster'], spells },
  },
  {
    ...{ owner: 1, id: 21, x: 1, y: 3, model: 'mercfootmanani', name: 'Мечники#Swordsmen', nownumber: 24 },
    ...{ nowhealth: 20, mindam: 3, maxdam: 5, speed: 5, maxinit: 9, nowinit: 20, attack: 6, defence: 6 },
    abilities: ['alive', 'lshield'],
  },
  {
    ...{ owner: 1, id: 20, x: 1, y: 7, model: 'mercarcherani', name: 'Стрелки#Archers', nownumber: 30 },
    ...{ nowhealth: 8, mindam: 2, maxdam: 5, speed: 5, maxinit: 11, nowinit: 30, attack: 5, defence: 2 },
    ...{ range: 7, shots: 10, abilities: ['alive', 'shooter'] },
  },
  {
    ...{ owner: 2, id: 1, x: 9, y: 3, model: 'sceletonani', name: 'Скелеты#Skeletons', nownumber: 60 },
    ...{ nowhealth: 4, mindam: 1, maxdam: 2, speed: 5, maxinit: 10, nowinit: 50, attack: 1, defence: 2 },
    abilities: ['undead'],
  },
  {
    ...{ owner: 2, id: 5, x: 9, y: 6, model: 'zombieani', name: 'Зомби#Zombies', nownumber: 20 },
    ...{ nowhealth: 17, mindam: 2, maxdam: 3, speed: 4, maxinit: 6, nowinit: 60, attack: 2, defence: 4 },
    abilities: ['undead', 'big'],
  },
  {
    ...{ owner: 2, id: 28, x: 11, y: 2, model: 'sceletonarcherani', name: 'Скелеты-лучники#Bowmen' },
    ...{ nownumber: 25, nowhealth: 4, mindam: 1, maxdam: 2, speed: 4, maxinit: 10, nowinit: 70 },
    ...{ attack: 1, defence: 2, range: 6, shots: 8, abilities: ['undead', 'shooter'] },
  },
];

const hero: Stack = {
  ...{ owner: 1, id: 60, x: 0, y: 5, model: 'pers_mageani', name: 'Герой#Hero', maxinit: 10, nowinit: 10 },
  ...{ abilities: ['hero', 'alive'], perks: [1 << 12, 0, 0, 0, 0, 0, 0, 0] }, // tactics
};

/** An army that the player has to place. Two of its stacks hold the same creature, and one stack covers four cells. */
const army: Stack[] = [
  {
    ...{ owner: 1, id: 21, x: 1, y: 2, model: 'mercfootmanani', name: 'Мечники#Swordsmen', nownumber: 24 },
    ...{ nowhealth: 20, mindam: 3, maxdam: 5, speed: 5, maxinit: 9, nowinit: 20, attack: 6, defence: 6 },
    ...{ level: 1, abilities: ['alive'] },
  },
  {
    ...{ owner: 1, id: 20, x: 1, y: 6, model: 'mercarcherani', name: 'Стрелки#Archers', nownumber: 30 },
    ...{ nowhealth: 8, mindam: 2, maxdam: 5, speed: 5, maxinit: 11, nowinit: 30, attack: 5, defence: 2 },
    ...{ level: 2, range: 7, shots: 10, abilities: ['alive', 'shooter'] },
  },
  {
    ...{ owner: 1, id: 5, x: -10, y: 0, model: 'zombieani', name: 'Зомби#Zombies', nownumber: 12 },
    ...{ nowhealth: 17, mindam: 2, maxdam: 3, speed: 4, maxinit: 6, nowinit: 60, attack: 2, defence: 4 },
    ...{ level: 3, abilities: ['undead', 'big'] },
  },
  ...[40, 1].map((nownumber, i) => ({
    ...{
      owner: 1,
      id: 1,
      x: -10 + 12 * i,
      y: 9 * i,
      model: 'sceletonani',
      name: 'Скелеты#Skeletons',
      nownumber,
    },
    ...{ nowhealth: 4, mindam: 1, maxdam: 2, speed: 5, maxinit: 10, nowinit: 50, attack: 1, defence: 2 },
    ...{ level: 4, abilities: ['undead'] },
  })),
];

const presets = [
  '1#10#2#1^1#9#2#12^2#5#1#3^3#5#1#6^4#20#2#9^',
  '1#10#2#5^2#5#1#1^2#5#1#12^3#5#1#7^4#10#2#4^4#10#2#9^',
];

/** Returns the battle text with the army as the player has placed it, against the enemies of the open field. */
function battle_after_placement(): string {
  const { stekid, steknumber, stekx, steky } = battle;
  const placed = stekid.flatMap((type, slot) => {
    const stack = army.find(({ id }) => id === type);
    return stack ? [{ ...stack, nownumber: steknumber[slot], x: stekx[slot], y: steky[slot] }] : [];
  });
  return battle_text(records([...placed, hero, ...open_field.filter(({ owner }) => owner === 2)]));
}

const battle_text = (blocks: string[]) => `t=120insok~zturns=>1:;/${blocks.join('')}`;

export const ready_battles: Record<string, ReadyBattle> = {
  'Open field': {
    start: `gtype|1|soundeff|1|soundvol|50|btype|1|animspeed|6|player|7|warid|12|playero|1|timer|120|defxn|14|defyn|12|lt|-2|isshadow|1|plid1|7|plid2|8|umka|11000000000000220000000000004400000000000|`,
    text: battle_text(records(open_field)),
  },
  Placement: {
    start: `gtype|1|soundeff|1|soundvol|50|btype|21|animspeed|6|player|7|warid|12|playero|1|timer|120|defxn|14|defyn|12|lt|-2|isshadow|1|plid1|7|plid2|8|umka|11000000000000220000000000004400000000000|pl_level|5|insertions|${presets.map((preset) => `${preset}:`).join('')}|`,
    // The numbers 1 to 7 belong to the slots
    text: `t=120insertion/${records([...army, { ...hero, obj_index: 8 }]).join('')}`,
    after_placement: battle_after_placement,
  },
  'First tutorial battle': { start: first_battle_start, text: first_battle_text, in_app: true },
};
