// Makes and places the armies of the site's battles: six stacks and a hero with perks and a magic book on each side.

import { _PERK_TACTICS } from '../../../src/battle/rules/perks.ts';
import type { Character } from '../../accounts.ts';
import { creatures } from '../creatures.ts';
import { is_big, make_creatures, make_hero, record_of, type Stack } from '../stacks.ts';

export const columns = 12;
export const rows = 10;

const heroes =
  `pers_ani pers_necrani pers_mageani pers_elfani pers_barbani pers_darkelfani pers_demonani pers_gnomani
  pers_svani pers_egani`.match(/\w+/g)!;
const heroines: Record<string, string> = { pers_elfani: 'wpers_elfani' }; // only these are painted

/** The creatures of each faction, with the factions in the order of their numbers. Hired creatures fill the ranks. */
const factions: string[] = [
  'conscriptani archerani footmanani archangelani paesantani',
  'sceletonani zombieani sceletonarcherani skmarksmanani ghostani',
  'mastergremlinani gargolyani golemani mercwizardani',
  'ppani spriteani dancerani elfani',
  'hobgoblinani orcani wolfriderani',
  'assasinani maidenani minotaurani',
  'familiarani demondogani hdemonani',
  'shieldguardani spearwielderani bearriderani',
  'trapperani warriorani fcentaurani',
  'duneraiderani shakalani scorpupani',
];

const stacks_of_army = 6;
const army_strength = 6000;

const shuffled = <Item>(items: Item[]): Item[] =>
  items
    .map((item) => [Math.random(), item] as const)
    .toSorted(([a], [b]) => a - b)
    .map(([, item]) => item);

/** Returns the models of an army's stacks, from the weakest to the strongest. */
function choose_models(faction: number): string[] {
  const own = factions[faction - 1].split(' ');
  const hired = Object.keys(creatures).filter((model) => !own.includes(model));
  const chosen = [...own, ...shuffled(hired)].slice(0, stacks_of_army);
  const strength = (model: string) => 1000 * creatures[model][2] + creatures[model][3]; // level, then health
  return chosen.toSorted((a, b) => strength(a) - strength(b));
}

/** Makes a stack. All stacks are about equally strong. Each has a level of its own, by which presets recognise it. */
function make_stack(model: string, place: number): Stack {
  const one = make_creatures(model, 1);
  const { nowhealth = 1, mindam = 1, maxdam = 1, attack = 0, defence = 0 } = one;
  const worth = nowhealth * (mindam + maxdam) * (1 + (attack + defence) / 20);
  const nownumber = Math.max(1, Math.round(Math.sqrt(army_strength / worth)));
  return {
    ...one,
    nownumber,
    level: place + 1,
    abilities: [...one.abilities, ...(abilities[model]?.split(' ') ?? [])],
    ...more[model],
  };
}

/** What creatures can do besides striking. */
const abilities: Record<string, string> = {
  archangelani: 'resurrection',
  mastergremlinani: 'repair',
  trapperani: 'setsnares',
};
const more: Record<string, Partial<Stack>> = { mastergremlinani: { nowmanna: 3, maxmanna: 3 } };

/** Name, cost, level, effect, effect for each point of power, turns, element. */
const spells = `
  magicfist-5-1-10-3-0-neutral icebolt-6-2-15-4-0-cold swarm-6-2-12-4-0-other lighting-8-3-20-5-0-air
  stonespikes-8-2-12-3-0-earth fireball-10-3-15-4-0-fire
  fast-5-1-40-0-2-air slow-4-1-30-0-2-earth bless-4-1-30-0-2-neutral curse-4-1-30-0-2-neutral
  stoneskin-5-1-4-0-2-earth suffering-5-2-4-0-2-neutral blind-9-3-1-0-1-neutral frenzy-9-4-400-20-0-neutral
  dispel-4-1-0-0-0-neutral teleport-8-2-40-10-0-neutral raisedead-9-3-60-15-0-neutral`.match(/\S+/g)!;

const known_spells = 8;
const mana = 60;
const power = 4; // spell power; the record has it where stacks have their count

const own_perks = [1 << _PERK_TACTICS, 0, 0, 0, 0, 0, 0, 0];

function lead({ race: faction, name, sex, level }: Leader): Stack {
  const own = faction === 2 ? spells.filter((spell) => spell.startsWith('raisedead')) : [];
  const learnt = shuffled(spells.filter((spell) => !own.includes(spell) && !spell.startsWith('raisedead')));
  const model = heroes[faction - 1];
  const hero = make_hero((sex && heroines[model]) || model, name, 12);
  return {
    ...hero,
    ...{ abilities: [...hero.abilities, 'caster'], perks: own_perks, nowmanna: mana, maxmanna: mana },
    ...{ speed: 5, attack: 5, defence: 5, level, nowhealth: level, maxnumber: power, luck: 1 },
    spells: [...own, ...learnt]
      .slice(0, known_spells)
      .map((spell) => `${spell}-`)
      .join(''),
  };
}

/** The hero's player. Only characters of the site have an id, guests and the computer don't. */
export type Leader = Pick<Character, 'name' | 'race' | 'sex' | 'level'> & Partial<Pick<Character, 'id'>>;

export interface Army {
  hero: Stack;
  stacks: Stack[];
  /** The faction, then the hero's skill with each of the ten factions and in two schools. */
  skills: number[];
}

const own_skill = 3;

export function make_army(leader: Leader): Army {
  const faction = leader.race;
  const skills = [faction, ...Array.from({ length: 12 }, (_, i) => (i + 1 === faction ? own_skill : 0))];
  return { hero: lead(leader), stacks: choose_models(faction).map(make_stack), skills };
}

export const count_of_factions = factions.length;
export const is_faction = (number: number): boolean => number - 1 in factions;

/**
 * Returns the rank of a stack by its place from the top of the field. Stacks of the same rank stand at least three rows
 * apart, so that no figure hides the count of another stack, and no stack in the middle stands right before the hero.
 */
const rank_of = (place: number) => [2, 1, 3][place % 3];

/** Places the stacks one below the other, shooters behind. With `is_turned` stacks of the same rank swap places. */
export function form_up({ stacks }: Army, owner: number, is_turned = false): Stack[] {
  const from_behind = stacks
    .map((_, place) => place)
    .toSorted((a, b) => rank_of(a) - rank_of(b) || (is_turned ? b - a : a - b));
  const line: Stack[] = [];
  for (const stack of stacks.toSorted((a, b) => Number(!a.shots) - Number(!b.shots))) {
    line[from_behind.shift()!] = stack;
  }
  const heights = line.map((stack) => (is_big(stack) ? 2 : 1));
  const sum = (numbers: number[]) => numbers.reduce((a, b) => a + b, 0);
  const spare = rows - sum(heights);
  return line.map((stack, place) => {
    const rank = Math.min(rank_of(place), 4 - heights[place]);
    const x = owner === 1 ? rank : columns + 2 - rank - heights[place];
    const gaps = Math.ceil((spare * place) / (line.length - 1)); // rounded up, because rows further up look lower
    return { ...stack, owner, x, y: 1 + sum(heights.slice(0, place)) + gaps };
  });
}

/** Returns the records of both armies. Each object gets a random initiative counter. */
export function battle_objects(player: Army, enemy: Army, placed = form_up(player, 1)): string {
  const objects = [
    { ...player.hero, owner: 1, x: 0, y: rows / 2 },
    ...placed,
    { ...enemy.hero, owner: 2, x: columns + 1, y: rows / 2 },
    ...form_up(enemy, 2),
  ];
  return objects
    .map((stack, i) => record_of({ ...stack, nowinit: 20 + Math.floor(60 * Math.random()) }, i))
    .join('');
}
