// Signals of the battle itself: the player's turn, luck and morale, gates, raised and summoned stacks, the magic book.
// Their notes belong to the key of the first battle's theme.
import { whoosh } from '../sound_tools/air.ts';
import { band_pass, low_pass } from '../sound_tools/filters.ts';
import { crack, rustle, thud } from '../sound_tools/impacts.ts';
import { MATERIALS } from '../sound_tools/materials.ts';
import { DRUMS } from '../sound_tools/orchestra/drums.ts';
import { between, type Random } from '../sound_tools/random.ts';
import { modes_of, strike_modes, struck } from '../sound_tools/ringing.ts';
import { in_room, ROOMS } from '../sound_tools/room.ts';
import { curve, decay, layers, type Sound, shape, silence } from '../sound_tools/signal.ts';
import { type Recipe, sound_task } from '../sound_tools/sound_files.ts';
import { cast_spell, chord_of, phrase, run_of, type Spell } from '../sound_tools/spells.ts';

/** Heard at every turn, so it is short and soft, and no note comes twice. */
const ready: Recipe = (random) =>
  in_room(
    layers(
      1,
      [
        phrase(random, 'harp', [
          [0, 69, 0.5, 0.6],
          [0.11, 74, 0.8, 0.75],
        ]),
        0,
        1,
      ],
      [phrase(random, 'dulcimer', [[0.11, 86, 0.5, 0.4]]), 0, 0.22],
      [DRUMS.frame_drum(random), 0, 0.25],
    ),
    ROOMS.cave,
    0.2,
  );

const morale: Recipe = (random) => {
  const call: Parameters<typeof phrase>[2] = [
    [0, 62, 0.11, 0.75],
    [0.15, 62, 0.11, 0.75],
    [0.3, 69, 0.62, 0.95],
  ];
  const higher = call.map(
    ([at, pitch, length, loudness]) => [at, pitch + 12 - (at < 0.3 ? 0 : 3), length, loudness] as const,
  );
  return in_room(
    layers(
      1.2,
      [phrase(random, 'horns', call), 0, 1],
      [phrase(random, 'trumpets', higher), 0, 0.5],
      [DRUMS.war_drum(random), 0.3, 0.7],
      [DRUMS.side_drum(random), 0.15, 0.2],
    ),
    ROOMS.hall,
    0.25,
  );
};

const low_morale: Recipe = (random) =>
  in_room(
    layers(
      1.5,
      [
        phrase(random, 'horns', [
          [0, 57, 0.24, 0.6],
          [0.27, 56, 0.24, 0.55],
          [0.54, 50, 0.7, 0.5],
        ]),
        0,
        1,
      ],
      [
        phrase(random, 'cellos', [
          [0, 45, 0.5, 0.6],
          [0.54, 38, 0.75, 0.6],
        ]),
        0,
        0.5,
      ],
      [DRUMS.war_drum(random), 0.54, 0.55],
    ),
    ROOMS.hall,
    0.25,
  );

/** A blade leaves its sheath, and a great drum answers. */
const critical: Recipe = (random) => {
  const drawn = whoosh(random, {
    seconds: 0.32,
    speed: curve(0, 0.3, 0.16, 1, 0.32, 0.5),
    pitch: 3600,
    q: 7,
  });
  return in_room(
    layers(
      1.2,
      [DRUMS.war_drum(random), 0, 0.9],
      [crack(random, 3000, 0.004), 0, 0.5],
      [drawn, 0, 0.5],
      [
        shape(
          struck(random, { ...MATERIALS.blade, pitch: 930 }, 1.1, 0.0001),
          curve(0, 0.3, 0.15, 1, 1.1, 0.6),
        ),
        0,
        0.6,
      ],
      [phrase(random, 'trumpets', chord_of([62, 69], 0.3, 0, 0.95)), 0, 0.35],
    ),
    ROOMS.cave,
    0.2,
  );
};

const SPELLS: Record<string, Spell> = {
  'other/luck': {
    seconds: 1.1,
    height: 0.35,
    tones: [
      ['dulcimer', run_of([74, 78, 81, 86, 90], 0.06, 0.7), 0.8],
      ['harp', run_of([62, 69, 74, 78], 0.075, 0.9), 0.6],
    ],
    sparks: [2800, 9000, 0.22],
    room: ROOMS.cave,
    echo: 0.25,
  },
  'other/unluck': {
    seconds: 1.1,
    height: 0.4,
    tones: [
      ['lute', run_of([74, 71, 68, 65, 62], 0.085, 0.35), 0.9],
      ['plucked_bass', [[0.43, 38, 0.7, 0.9]], 0.7],
    ],
    air: [900, 500, 200, 0.12],
    room: ROOMS.cave,
    echo: 0.25,
  },
  'other/rune': {
    seconds: 1.3,
    height: 0.12,
    tones: [
      ['choir', chord_of([50, 57, 62], 0.9, 0, 0.8), 0.6],
      [
        'dulcimer',
        [
          [0.02, 74, 1, 0.8],
          [0.02, 81, 1, 0.5],
        ],
        0.45,
      ],
    ],
    blow: [120, 0.5],
    sparks: [1800, 4200, 0.14],
    room: ROOMS.cave,
    echo: 0.35,
  },
  'other/gate': {
    seconds: 1.9,
    height: 1.2,
    air: [160, 700, 300, 0.6],
    fire: 0.6,
    tones: [['choir', chord_of([38, 45, 51], 1.5, 0.1, 0.8), 0.5]],
    room: ROOMS.cave,
    echo: 0.4,
  },
  'other/open_gate': {
    seconds: 1.4,
    height: 0.06,
    air: [900, 1400, 180, 0.5],
    fire: 0.8,
    blow: [75, 0.9],
    tones: [['horns', chord_of([38, 44], 0.7, 0.05, 0.9), 0.35]],
    room: ROOMS.cave,
    echo: 0.35,
  },
  'magic/res': {
    seconds: 2.2,
    height: 0.9,
    air: [400, 2600, 1200, 0.15],
    tones: [
      ['choir', [...chord_of([62, 69], 0.8, 0, 0.6), ...chord_of([62, 66, 69, 74], 1.2, 0.75, 0.85)], 0.8],
      ['harp', run_of([62, 66, 69, 74, 78, 81, 86], 0.09, 1.1, 0.15), 0.5],
    ],
    sparks: [3200, 9500, 0.14],
    room: ROOMS.cave,
    echo: 0.35,
  },
  'magic/clone': {
    seconds: 1.2,
    height: 0.45,
    air: [700, 2400, 700, 0.25],
    tones: [
      ['dulcimer', run_of([74, 81, 86], 0.07, 0.6), 0.8],
      // The same notes again, slightly out of tune with the first, because there are two stacks now.
      ['dulcimer', run_of([74.35, 81.35, 86.35], 0.07, 0.6, 0.32), 0.75],
    ],
    sparks: [2400, 7000, 0.15],
    room: ROOMS.cave,
    echo: 0.35,
  },
  'magic/summon': {
    seconds: 1.5,
    height: 0.85,
    air: [220, 1900, 500, 0.7],
    tones: [
      ['choir', chord_of([50, 57, 62], 1, 0.1, 0.75), 0.5],
      [
        'horns',
        [
          [0.85, 62, 0.5, 0.8],
          [0.85, 57, 0.5, 0.7],
        ],
        0.4,
      ],
    ],
    blow: [95, 0.7],
    room: ROOMS.cave,
    echo: 0.35,
  },
};

/** Parchment bends and slaps; each fold is a small crack of its own. */
function parchment(random: Random, seconds: number): Sound {
  const sheet = silence(seconds);
  const folds = modes_of(
    { form: 'block', pitch: 620, modes: 22, ring: 0.012, damping: 0.1, tilt: -0.5 },
    random,
    0.15,
  );
  const moves = curve(0, 0.3, seconds * 0.35, 1, seconds * 0.7, 0.5, seconds, 0);
  for (let at = 0; at < seconds * 0.95; at += between(random, 0.002, 0.013)) {
    strike_modes(sheet, folds, at, moves(at) * random() ** 2, 0.0003);
  }
  const slide = shape(band_pass(rustle(random, seconds, 900, 6500), 2600, 0.5), moves);
  return layers(seconds, [sheet, 0, 0.8], [slide, 0, 0.7]);
}

const cover = (random: Random) =>
  layers(
    0.3,
    [thud(random, 140, 0.025), 0, 1],
    [struck(random, { ...MATERIALS.wood, pitch: 260, ring: 0.05 }, 0.15, 0.0015), 0, 0.5],
    [low_pass(crack(random, 1500, 0.006), 4000), 0, 0.5],
  );

const book_open: Recipe = (random) =>
  layers(
    0.85,
    [struck(random, MATERIALS.buckle, 0.12, 0.0003), 0, 0.35],
    [parchment(random, 0.42), 0.07, 0.7],
    [cover(random), 0.4, 1],
  );

const book_page: Recipe = (random) =>
  layers(
    0.5,
    [parchment(random, 0.36), 0, 1],
    [shape(thud(random, 230, 0.012), decay(0.001, 0.02)), 0.3, 0.25],
  );

const book_closed: Recipe = (random) =>
  layers(
    0.7,
    [parchment(random, 0.16), 0, 0.45],
    [cover(random), 0.13, 1],
    [struck(random, MATERIALS.buckle, 0.1, 0.0003), 0.2, 0.22],
  );

const spells = Object.fromEntries(
  Object.entries(SPELLS).map(([path, spell]): [string, Recipe] => [
    path,
    (random) => cast_spell(random, spell),
  ]),
);

export const tasks = [
  sound_task('signals', 'first', {
    'other/readysound': ready,
    'other/morale': morale,
    'other/unmorale': low_morale,
    'other/crit': critical,
    ...spells,
  }),
  sound_task('magic book', 'first', {
    'other/book_open': book_open,
    'other/book_list': book_page,
    'other/book_closed': book_closed,
  }),
];
