// Spells of the magic book that help or harm one stack. They are timed by the frames of their pictures in `../spells/`.
import { whoosh, wing_beat } from '../sound_tools/air.ts';
import { swept_filter } from '../sound_tools/filters.ts';
import { on_frame } from '../sound_tools/frames.ts';
import { dragged } from '../sound_tools/friction.ts';
import { crack, rustle, snap, thud } from '../sound_tools/impacts.ts';
import { MATERIALS, sized } from '../sound_tools/materials.ts';
import { pink_noise } from '../sound_tools/noise.ts';
import { between, type Random } from '../sound_tools/random.ts';
import { modes_of, strike_modes, struck } from '../sound_tools/ringing.ts';
import { in_room, ROOMS } from '../sound_tools/room.ts';
import { curve, decay, layers, type Sound, shape, silence } from '../sound_tools/signal.ts';
import { type Recipe, sound_task } from '../sound_tools/sound_files.ts';
import { chord_of, phrase } from '../sound_tools/spells.ts';

/** Wings burst open and beat twice more, while the wind rises and then dies away with them. */
const fast: Recipe = (random) => {
  const opened = on_frame(9);
  const gone = on_frame(27) + 0.24;
  const speed = curve(0, 0.3, opened, 0.62, on_frame(27), 1, gone, 0.5);
  const wind = whoosh(random, { seconds: gone, speed, pitch: 2300, q: 2.4 });
  return in_room(
    layers(
      gone,
      [shape(wind, curve(0, 1.6, opened, 1.3, on_frame(25), 0.8, gone, 0)), 0, 0.5],
      [wing_beat(random, 620, 0.12), opened - 0.04, 1],
      [wing_beat(random, 760, 0.12), on_frame(16) - 0.04, 0.8],
      [wing_beat(random, 700, 0.12), on_frame(23) - 0.04, 0.6],
    ),
    ROOMS.field,
    0.12,
  );
};

const CLEAR_BELL = { ...MATERIALS.bell, pitch: 1175, ring: 2.2 };

const bless: Recipe = (random) => {
  const bell = struck(random, CLEAR_BELL, 1.4, 0.0003, 0.002);
  return in_room(
    layers(
      on_frame(10) + 1.4,
      [phrase(random, 'choir', chord_of([62, 66, 69], 0.8, 0, 0.6)), 0, 0.45],
      [shape(bell, curve(0, 1, 0.5, 0.8, 1.4, 0)), on_frame(10), 1],
    ),
    ROOMS.cave,
    0.2,
  );
};

/** Slabs grate out of the ground, knock into their places, and the last one falls shut. */
const stoneskin: Recipe = (random) => {
  const shut = on_frame(10);
  const knocks = silence(shut + 0.1);
  for (let knock = 0; knock < 5; knock++) {
    const slab = modes_of(sized(MATERIALS.stone, 0.9 - knock * 0.1), random);
    strike_modes(knocks, slab, (shut * (knock + 0.2)) / 5.4, 0.7 + 0.08 * knock, 0.0004);
  }
  const grating = dragged(random, sized(MATERIALS.stone, 1.3), {
    seconds: shut,
    slips: () => 420,
    press: curve(0, 0.5, shut * 0.5, 1, shut, 0.4),
    uneven: 0.9,
    contact: 0.0002,
  });
  return in_room(
    layers(
      shut + 0.6,
      [grating, 0, 0.35],
      [knocks, 0, 0.7],
      [thud(random, 105, 0.05), shut, 0.9],
      [struck(random, { ...sized(MATERIALS.stone, 1.7), ring: 0.2 }, 0.4, 0.0006), shut, 1],
      [shape(rustle(random, 0.5, 400, 3500), decay(0.02, 0.08)), shut + 0.02, 0.2],
    ),
    ROOMS.cave,
    0.14,
  );
};

const LINK = { form: 'plate', pitch: 1250, modes: 12, ring: 0.12, damping: 0.3, tilt: -1 } as const;

/** Links of several sizes that knock against each other. */
function chain(random: Random, seconds: number, slack: (time: number) => number): Sound {
  const sound = silence(seconds + 0.15);
  const links = [0.8, 1, 1.25].map((size) => modes_of(sized(LINK, size), random));
  for (let at = 0; at < seconds; at += between(random, 0.006, 0.022)) {
    strike_modes(
      sound,
      links[Math.floor(random() * links.length)],
      at,
      slack(at) * between(random, 0.3, 1),
      0.0002,
    );
  }
  return sound;
}

const slow: Recipe = (random) => {
  const lands = on_frame(7);
  const ball = { form: 'block', pitch: 235, modes: 18, ring: 0.22, damping: 0.7, tilt: -4 } as const;
  return in_room(
    layers(
      on_frame(24) + 0.3,
      [chain(random, on_frame(13), curve(0, 0.7, lands, 1, on_frame(13), 0.3)), 0, 0.5],
      [struck(random, ball, 0.4, 0.0015), lands, 1],
      [thud(random, 120, 0.04), lands, 0.9],
      [struck(random, sized(LINK, 1.4), 0.3, 0.0002), on_frame(24), 0.5],
    ),
    ROOMS.field,
    0.15,
  );
};

/**
 * Breath in a hollow skull, which resounds at three pitches. `pitch` is the lowest; the others rise and fall with it.
 */
function hollow_whisper(random: Random, seconds: number, pitch: (time: number) => number): Sound {
  const breath = pink_noise(random, seconds);
  const sung = [1, 2.7, 4.6].map((partial) =>
    swept_filter(breath.slice(), 'band', (time) => partial * pitch(time), 9),
  );
  return layers(seconds, [sung[0], 0, 1], [sung[1], 0, 0.8], [sung[2], 0, 0.5]);
}

const curse: Recipe = (random) => {
  const bites = on_frame(8);
  const whisper = hollow_whisper(random, 0.9, curve(0, 1500, bites, 520, 0.9, 210));
  return in_room(
    layers(
      1,
      [shape(whisper, curve(0, 0.5, bites * 0.75, 1, bites, 0.3, 0.9, 0)), 0, 0.6],
      [snap(random, 0.8), bites, 1],
    ),
    ROOMS.cave,
    0.3,
  );
};

/** A blade is bent until it breaks; its halves drop on the ground one after the other. */
const suffering: Recipe = (random) => {
  const breaks = on_frame(6);
  const creak = dragged(
    random,
    { ...MATERIALS.blade, ring: 0.05 },
    {
      seconds: breaks,
      slips: curve(0, 90, breaks, 260),
      press: curve(0, 0.4, breaks, 1),
      uneven: 0.25,
      contact: 0.0005,
    },
  );
  const clank = (size: number) =>
    layers(
      0.35,
      [struck(random, { ...sized(MATERIALS.blade, size), ring: 0.22, tilt: -3 }, 0.3, 0.0009), 0, 1],
      [thud(random, 170, 0.02), 0, 0.7],
    );
  return in_room(
    layers(
      on_frame(23) + 0.35,
      [creak, 0, 0.5],
      [crack(random, 3800, 0.006), breaks, 1],
      [struck(random, { ...MATERIALS.small_blade, ring: 0.3 }, 0.4, 0.0001), breaks, 0.8],
      [clank(1), on_frame(20), 0.5],
      [clank(1.4), on_frame(23), 0.55],
    ),
    ROOMS.field,
    0.15,
  );
};

export const tasks = [
  sound_task('blessings and curses', 'later', {
    'magic/fast': fast,
    'magic/bless': bless,
    'magic/stoneskin': stoneskin,
    'magic/slow': slow,
    'magic/curse': curse,
    'magic/suffering': suffering,
  }),
];
