// Spells of creatures and heroes: what they cast, what they shoot, and how they move by magic.
import { whoosh, wing_beat } from '../sound_tools/air.ts';
import { cry } from '../sound_tools/cries.ts';
import { band_pass } from '../sound_tools/filters.ts';
import { crowd } from '../sound_tools/grains.ts';
import { crack, falling, rustle, thud } from '../sound_tools/impacts.ts';
import { MATERIALS, sized } from '../sound_tools/materials.ts';
import { type Group, play_group } from '../sound_tools/orchestra/bowed.ts';
import { modes_of, strike_modes, struck } from '../sound_tools/ringing.ts';
import { in_room, ROOMS } from '../sound_tools/room.ts';
import { curve, decay, layers, shape, silence } from '../sound_tools/signal.ts';
import { type Recipe, sound_task } from '../sound_tools/sound_files.ts';
import { cast_spell, chord_of, run_of, type Spell } from '../sound_tools/spells.ts';

const CAVE = { room: ROOMS.cave, echo: 0.3 };
/** The spell leaves the caster at the sound's height; its notes fade quickly after that. */
const CAST = { ...CAVE, fade: 0.15 };
const FIELD = { room: ROOMS.field, echo: 0.25 };

const CASTS: Record<string, Spell> = {
  darkelf_cast: {
    seconds: 1.1,
    height: 0.3,
    air: [500, 1700, 600, 0.6],
    tones: [['choir', chord_of([50, 53, 56], 0.8, 0.05, 0.7), 0.6]],
    sparks: [1400, 3800, 0.15],
    ...CAST,
  },
  elf_cast: {
    seconds: 1.1,
    height: 0.3,
    air: [1200, 3200, 1800, 0.25],
    tones: [
      ['harp', run_of([67, 71, 74, 79, 83], 0.07, 0.8), 0.9],
      ['flute', [[0.3, 86, 0.45, 0.4]], 0.12],
    ],
    ...CAST,
  },
  gnom_cast: {
    seconds: 1,
    height: 0.26,
    air: [200, 500, 200, 0.4],
    tones: [['horns', chord_of([43, 50], 0.6, 0.05, 0.85), 0.6]],
    blow: [90, 0.8],
    ...CAST,
  },
  grem_cast: {
    seconds: 0.8,
    height: 0.13,
    air: [1500, 3800, 900, 0.4],
    tones: [['dulcimer', run_of([79, 82, 85, 88], 0.045, 0.3), 0.6]],
    fire: 0.3,
    ...CAST,
  },
  imp_cast: {
    seconds: 0.8,
    height: 0.22,
    air: [700, 2200, 500, 0.4],
    tones: [['lute', run_of([69, 66, 63], 0.06, 0.25), 0.4]],
    fire: 0.8,
    ...CAST,
  },
  knight_cast: {
    seconds: 1.2,
    height: 0.3,
    air: [500, 1500, 700, 0.25],
    tones: [
      ['horns', chord_of([55, 62, 67], 0.8, 0.1, 0.8), 0.7],
      ['choir', chord_of([67, 71, 74], 0.8, 0.1, 0.6), 0.4],
    ],
    sparks: [3000, 8000, 0.12],
    ...CAST,
  },
  mage_cast: {
    seconds: 1.1,
    height: 0.14,
    air: [400, 2600, 900, 0.6],
    tones: [['dulcimer', run_of([62, 69, 76, 83], 0.045, 0.5), 0.6]],
    sparks: [2200, 7000, 0.14],
    ...CAST,
  },
  monk_cast: {
    seconds: 1.5,
    height: 0.5,
    air: [800, 2400, 1500, 0.12],
    tones: [
      ['choir', chord_of([60, 64, 67, 72], 1.1, 0, 0.75), 1],
      ['dulcimer', [[0.05, 84, 1, 0.5]], 0.25],
    ],
    room: ROOMS.hall,
    echo: 0.4,
  },
  necr_cast: {
    seconds: 1.4,
    height: 0.27,
    air: [180, 650, 160, 0.7],
    tones: [['choir', chord_of([38, 44, 50, 51], 1.1, 0, 0.8), 0.8]],
    ...CAST,
    echo: 0.45,
  },
  pdemon_cast: {
    seconds: 1.2,
    height: 0.27,
    air: [250, 900, 200, 0.4],
    tones: [['horns', chord_of([38, 44], 0.7, 0.1, 0.9), 0.45]],
    fire: 1,
    blow: [80, 0.6],
    ...CAST,
  },
  pmage_cast: {
    seconds: 1.3,
    height: 0.3,
    air: [500, 3000, 800, 0.5],
    tones: [
      ['violins', chord_of([57, 64, 71], 0.9, 0, 0.6), 0.5],
      ['dulcimer', run_of([69, 76, 83, 88], 0.09, 0.7, 0.1), 0.5],
    ],
    sparks: [2600, 8000, 0.18],
    ...CAST,
  },
  sprite_cast: {
    seconds: 0.9,
    height: 0.28,
    air: [2000, 4500, 3000, 0.2],
    tones: [['harp', run_of([79, 83, 86, 91], 0.05, 0.6), 0.8]],
    sparks: [3500, 10000, 0.3],
    ...CAST,
  },
};

/** A shot leaves at once; only its tail rings. */
const SHOTS: Record<string, Spell> = {
  darkelf_shoot: {
    seconds: 0.6,
    height: 0.05,
    air: [1800, 2400, 400, 0.9],
    tones: [['lute', chord_of([50, 56], 0.2, 0, 0.8), 0.35]],
    ...FIELD,
  },
  grem_shoot: {
    seconds: 0.5,
    height: 0.03,
    air: [3200, 3600, 500, 0.6],
    fire: 0.5,
    blow: [190, 0.6],
    ...FIELD,
  },
  mage_shoot: {
    seconds: 0.65,
    height: 0.06,
    air: [900, 3000, 600, 0.9],
    tones: [['dulcimer', [[0, 81, 0.4, 0.8]], 0.3]],
    sparks: [2400, 6000, 0.2],
    ...FIELD,
  },
  pmage_shoot: {
    seconds: 0.75,
    height: 0.07,
    air: [700, 2500, 450, 0.9],
    tones: [['dulcimer', chord_of([74, 81], 0.5, 0, 0.8), 0.35]],
    blow: [140, 0.5],
    ...FIELD,
  },
  sprite_attack: {
    seconds: 0.45,
    height: 0.1,
    air: [2200, 4800, 2000, 0.8],
    sparks: [4000, 10000, 0.35],
    ...FIELD,
  },
  angel_attack: {
    seconds: 0.7,
    height: 0.09,
    air: [900, 2600, 900, 1],
    tones: [['choir', chord_of([62, 69, 74], 0.4, 0, 0.9), 0.28]],
    sparks: [3000, 9000, 0.15],
    ...FIELD,
  },
};

const JOURNEYS: Record<string, Spell> = {
  gnom_teleport: {
    seconds: 0.9,
    height: 0.35,
    air: [150, 700, 150, 0.8],
    blow: [70, 0.9],
    tones: [['horns', chord_of([38, 45], 0.4, 0, 0.8), 0.3]],
    ...CAVE,
  },
  necr_teleport: {
    seconds: 1,
    height: 0.5,
    air: [300, 1200, 200, 0.9],
    tones: [['choir', chord_of([45, 51], 0.7, 0, 0.7), 0.5]],
    ...CAVE,
  },
  pdemon_teleport: {
    seconds: 0.9,
    height: 0.25,
    air: [300, 1300, 250, 0.6],
    fire: 1,
    blow: [85, 0.5],
    ...CAVE,
  },
};

const dispel: Spell = {
  seconds: 0.9,
  height: 0.12,
  air: [3200, 2000, 500, 0.5],
  tones: [['dulcimer', run_of([88, 83, 78, 74], 0.07, 0.6), 0.8]],
  sparks: [2800, 8000, 0.2],
  ...CAVE,
};

/** The fist closes in the air and comes down. The blow is heard as the picture strikes. */
const magic_fist: Spell = {
  seconds: 1,
  height: 0.4,
  air: [200, 1400, 200, 0.6],
  tones: [['horns', chord_of([38, 45, 50], 0.4, 0.5, 0.9), 0.3]],
  blow: [75, 1],
  ...CAVE,
};

const ice_bolt: Recipe = (random) => {
  const splinters = falling(random, 0.9, {
    body: { form: 'bar', pitch: 2300, modes: 6, ring: 0.16, damping: 0.3, tilt: -1 },
    pieces: 26,
    spread: 0.3,
    flight: 0.08,
    spring: 0.5,
    contact: 0.0001,
  });
  const flight = whoosh(random, {
    seconds: 0.22,
    speed: curve(0, 0.6, 0.09, 1, 0.22, 0),
    pitch: 2600,
    q: 3.5,
  });
  return in_room(
    layers(1.1, [flight, 0, 0.7], [crack(random, 3600, 0.006), 0.095, 0.9], [splinters, 0.095, 0.8]),
    ROOMS.cave,
    0.25,
  );
};

const stone_spikes: Recipe = (random) => {
  const rubble = falling(random, 1, {
    body: MATERIALS.stone,
    pieces: 24,
    spread: 0.35,
    flight: 0.1,
    spring: 0.45,
    contact: 0.0005,
  });
  return in_room(
    layers(
      1.2,
      [thud(random, 62, 0.07), 0, 1],
      [struck(random, sized(MATERIALS.stone, 2.5), 0.4, 0.0008), 0.02, 0.7],
      [struck(random, sized(MATERIALS.stone, 1.6), 0.3, 0.0005), 0.13, 0.7],
      [rubble, 0.1, 0.6],
      [shape(rustle(random, 0.9, 300, 3000), decay(0.05, 0.14)), 0.02, 0.3],
    ),
    ROOMS.field,
    0.2,
  );
};

/** Hundreds of wings: many small voices that never agree on a pitch, near and far by turns. */
const swarm: Recipe = (random) => {
  const wings: Group = {
    players: 14,
    spread: 210,
    vibrato: 130,
    vibrato_after: 0,
    attack: 0.25,
    release: 0.4,
    dull: 12,
    bright: 24,
    noise: 0.12,
    scoop: 0,
  };
  const near = curve(0, 0.2, 0.25, 0.7, 0.38, 0.5, 0.56, 1, 0.75, 0.5, 1.2, 0.55, 1.9, 0);
  const low = shape(play_group(random, wings, 205, 1.6, 0.8), near);
  const high = shape(play_group(random, wings, 330, 1.5, 0.7), (time) => near(time + 0.05));
  return in_room(band_pass(layers(2, [low, 0, 1], [high, 0.05, 0.7]), 900, 0.35), ROOMS.field, 0.12);
};

const trap_shut: Recipe = (random) =>
  in_room(
    layers(
      0.9,
      [crack(random, 3500, 0.003), 0, 0.7],
      [struck(random, { ...MATERIALS.plate_armour, pitch: 620, ring: 0.5 }, 0.7, 0.0001), 0, 1],
      [struck(random, MATERIALS.small_blade, 0.5, 0.0002), 0.012, 0.5],
      [thud(random, 130, 0.03), 0.004, 0.6],
      [
        falling(random, 0.6, {
          body: MATERIALS.buckle,
          pieces: 5,
          spread: 0.15,
          flight: 0.06,
          spring: 0.5,
          contact: 0.0003,
        }),
        0.06,
        0.3,
      ],
    ),
    ROOMS.field,
    0.15,
  );

/** A spring is forced back, tooth by tooth, until it locks. */
const trap_opened: Recipe = (random) => {
  const teeth = silence(0.7);
  const latch = modes_of({ ...MATERIALS.buckle, pitch: 1300 }, random);
  for (let tooth = 0; tooth < 6; tooth++) {
    strike_modes(teeth, latch, 0.02 + tooth * 0.062 - tooth * tooth * 0.002, 0.5 + tooth * 0.07, 0.0003);
  }
  return in_room(
    layers(
      0.8,
      [teeth, 0, 0.7],
      [struck(random, sized(MATERIALS.buckle, 1.8), 0.2, 0.0003), 0.4, 1],
      [thud(random, 190, 0.015), 0.4, 0.5],
    ),
    ROOMS.field,
    0.12,
  );
};

const wings: Recipe = (random) =>
  in_room(layers(0.3, [wing_beat(random, 330, 0.22), 0, 1]), ROOMS.field, 0.1);

/** Small wings that blur into a hum, with dust that glitters. */
const fairy_wings: Recipe = (random) => {
  const hum = shape(wing_beat(random, 900, 0.55), (time) => 0.55 + 0.45 * Math.sin(2 * Math.PI * 34 * time));
  const dust = crowd(random, 0.55, {
    density: curve(0, 40, 0.2, 130, 0.55, 0),
    pitch: [4200, 10000],
    ring: 0.11,
    rarity: 3,
    roughness: 0,
  });
  return in_room(layers(0.7, [hum, 0, 1], [dust, 0, 0.25]), ROOMS.cave, 0.18);
};

const levitation: Recipe = (random) => {
  const breath = whoosh(random, { seconds: 0.9, speed: curve(0, 0.2, 0.4, 0.9, 0.9, 0), pitch: 620, q: 2.6 });
  return in_room(layers(0.9, [breath, 0, 1]), ROOMS.cave, 0.5);
};

const ghost_blow: Recipe = (random) => {
  const throat = { pitch: 260, tract: 18, strain: 0.4, roughness: 0.2, growl: 0, breath: 1, tone: 0.35 };
  const cold = whoosh(random, { seconds: 0.6, speed: curve(0, 0.3, 0.1, 1, 0.6, 0), pitch: 1200, q: 2.5 });
  return in_room(layers(1, [cold, 0, 1], [cry(random, throat, 'hiss'), 0, 0.45]), ROOMS.cave, 0.25);
};

const cast_all = (folder: string, spells: Record<string, Spell>) =>
  Object.fromEntries(
    Object.entries(spells).map(([name, spell]): [string, Recipe] => [
      `${folder}/${name}`,
      (random) => cast_spell(random, spell),
    ]),
  );

export const tasks = [
  sound_task('casts', 'later', cast_all('cast', CASTS)),
  sound_task('magic shots', 'later', { ...cast_all('attack', SHOTS), 'attack/ghost_attack': ghost_blow }),
  sound_task('ways of moving', 'later', {
    ...cast_all('run', JOURNEYS),
    'run/krylo': wings,
    'run/fairy_fly': fairy_wings,
    'run/levitation': levitation,
  }),
  sound_task('spells', 'later', {
    ...cast_all('magic', { dispel, mfist: magic_fist }),
    'magic/icebolt': ice_bolt,
    'magic/stonespikes': stone_spikes,
    'magic/swarm': swarm,
    'magic/trap_hit': trap_shut,
    'magic/trap_reload': trap_opened,
  }),
];
