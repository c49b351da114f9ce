// Every creature's cry when it is hurt and when it dies.
import { cry, type GestureName, type Throat } from '../sound_tools/cries.ts';
import { crack, rustle, thud } from '../sound_tools/impacts.ts';
import type { Random } from '../sound_tools/random.ts';
import { decay, layers, RATE, type Sound, shape } from '../sound_tools/signal.ts';
import { type Recipe, sound_task } from '../sound_tools/sound_files.ts';

type Creature = Throat & { hit: GestureName; death: GestureName };

const MAN = { tract: 17, strain: 0.85, roughness: 0.35, growl: 0.12, breath: 0.1 };
const WOMAN = { tract: 14.5, strain: 0.75, roughness: 0.15, growl: 0, breath: 0.12 };

const FIRST_CREATURES: Record<string, Creature> = {
  footman: { ...MAN, pitch: 150, tract: 17.5, growl: 0.2, hit: 'grunt', death: 'death_cry' },
  spearw: { ...MAN, pitch: 175, tract: 16.5, hit: 'gasp', death: 'death_choke' },
  zombie: {
    pitch: 88,
    tract: 19,
    strain: 0.7,
    roughness: 0.75,
    growl: 0.45,
    breath: 0.3,
    hit: 'groan',
    death: 'death_groan',
  },
};

const LATER_CREATURES: Record<string, Creature> = {
  angel: { ...MAN, pitch: 190, roughness: 0.05, growl: 0, strain: 0.7, hit: 'shout', death: 'death_cry' },
  archer: { ...MAN, pitch: 190, tract: 16, hit: 'gasp', death: 'death_cry' },
  bear: {
    pitch: 78,
    tract: 29,
    strain: 0.9,
    roughness: 0.7,
    growl: 0.5,
    breath: 0.25,
    under: 0.4,
    hit: 'snarl',
    death: 'death_roar',
  },
  centaur: { ...MAN, pitch: 125, tract: 20, growl: 0.3, hit: 'shout', death: 'death_cry' },
  cerber: {
    pitch: 120,
    tract: 23,
    strain: 0.9,
    roughness: 0.6,
    growl: 0.55,
    breath: 0.2,
    under: 0.6,
    hit: 'snarl',
    death: 'death_roar',
  },
  dancer: { ...WOMAN, pitch: 330, hit: 'yelp', death: 'death_cry' },
  demon: {
    pitch: 92,
    tract: 23,
    strain: 0.95,
    roughness: 0.55,
    growl: 0.5,
    breath: 0.15,
    under: 0.8,
    hit: 'snarl',
    death: 'death_roar',
  },
  fury: {
    ...WOMAN,
    pitch: 380,
    strain: 0.95,
    roughness: 0.45,
    growl: 0.2,
    hit: 'shout',
    death: 'death_shriek',
  },
  ghost: {
    pitch: 230,
    tract: 19,
    strain: 0.3,
    roughness: 0.05,
    growl: 0,
    breath: 0.9,
    tone: 0.45,
    hit: 'groan',
    death: 'wail',
  },
  gnom: {
    ...MAN,
    pitch: 118,
    tract: 15.5,
    roughness: 0.55,
    growl: 0.35,
    hit: 'grunt',
    death: 'death_bellow',
  },
  goblin: {
    pitch: 290,
    tract: 12,
    strain: 0.95,
    roughness: 0.6,
    growl: 0.35,
    breath: 0.15,
    hit: 'yelp',
    death: 'death_shriek',
  },
  grem: {
    pitch: 420,
    tract: 10.5,
    strain: 0.85,
    roughness: 0.4,
    growl: 0.2,
    breath: 0.12,
    hit: 'yelp',
    death: 'whimper',
  },
  hunterelf: {
    ...MAN,
    pitch: 215,
    tract: 15.5,
    roughness: 0.12,
    growl: 0,
    hit: 'shout',
    death: 'death_choke',
  },
  hyena: {
    pitch: 400,
    tract: 17,
    strain: 0.9,
    roughness: 0.5,
    growl: 0.25,
    breath: 0.15,
    hit: 'yelp',
    death: 'whimper',
  },
  imp: {
    pitch: 360,
    tract: 11,
    strain: 0.95,
    roughness: 0.55,
    growl: 0.5,
    breath: 0.1,
    hit: 'snarl',
    death: 'death_shriek',
  },
  mage: { ...MAN, pitch: 145, roughness: 0.5, breath: 0.22, hit: 'grunt', death: 'death_bellow' },
  minotaur: {
    pitch: 72,
    tract: 27,
    strain: 0.88,
    roughness: 0.4,
    growl: 0.4,
    breath: 0.2,
    under: 0.3,
    hit: 'snarl',
    death: 'death_roar',
  },
  orc: {
    ...MAN,
    pitch: 100,
    tract: 20.5,
    strain: 0.95,
    roughness: 0.65,
    growl: 0.5,
    hit: 'snarl',
    death: 'death_roar',
  },
  paesant: { ...MAN, pitch: 205, roughness: 0.25, growl: 0.05, hit: 'shout', death: 'death_cry' },
  scout: { ...MAN, pitch: 165, tract: 16, breath: 0.2, hit: 'gasp', death: 'death_choke' },
  spider: {
    pitch: 520,
    tract: 9,
    strain: 0.9,
    roughness: 1,
    growl: 0.6,
    breath: 1.2,
    tone: 0.35,
    hit: 'hiss',
    death: 'death_shriek',
  },
  sprite: { ...WOMAN, pitch: 620, tract: 9.5, hit: 'yelp', death: 'whimper' },
  wolfrider: {
    pitch: 240,
    tract: 18,
    strain: 0.92,
    roughness: 0.55,
    growl: 0.4,
    breath: 0.15,
    hit: 'snarl',
    death: 'death_shriek',
  },
};

/** Heroes only cry when they fall. The cry shows which side has lost its leader. */
const HEROES: Record<string, Creature> = {
  good: { ...MAN, pitch: 155, tract: 17.5, growl: 0.05, hit: 'shout', death: 'death_cry' },
  neutral: { ...MAN, pitch: 125, tract: 18.5, growl: 0.3, hit: 'grunt', death: 'death_roar' },
  evil: { ...MAN, pitch: 105, tract: 21, growl: 0.45, under: 0.5, hit: 'snarl', death: 'death_roar' },
};

/** The models have no separate sound for a blow that hurts, so the file begins with the blow and the cry follows. */
function struck_cry(random: Random, creature: Creature, gesture: GestureName): Sound {
  const size = creature.tract / 17;
  const voice = cry(random, creature, gesture);
  return layers(
    voice.length / RATE + 0.04,
    [crack(random, 1900, 0.006), 0, 0.8],
    [thud(random, 165 / size, 0.024), 0, 1],
    [shape(rustle(random, 0.16, 600, 5000), decay(0.003, 0.03)), 0.003, 0.6],
    [voice, 0.035, 1.25],
  );
}

function cries_of(creatures: Record<string, Creature>): Record<string, Recipe> {
  const recipes: Record<string, Recipe> = {};
  for (const [name, creature] of Object.entries(creatures)) {
    recipes[`hit/hit_${name}`] = (random) => struck_cry(random, creature, creature.hit);
    recipes[`death/death_${name}`] = (random) => struck_cry(random, creature, creature.death);
  }
  return recipes;
}

const hero_cries = Object.fromEntries(
  Object.entries(HEROES).map(([side, hero]): [string, Recipe] => [
    `death/${side}_death`,
    (random) => struck_cry(random, hero, hero.death),
  ]),
);

export const tasks = [
  sound_task('first cries', 'first', cries_of(FIRST_CREATURES)),
  sound_task('cries', 'later', { ...cries_of(LATER_CREATURES), ...hero_cries }),
];
