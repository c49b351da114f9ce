// Spells of the magic book that strike, blind, enrage or carry away. They are timed by the frames of their pictures in
// `../spells/`.
import { whoosh } from '../sound_tools/air.ts';
import { high_pass, swept_filter } from '../sound_tools/filters.ts';
import { on_frame } from '../sound_tools/frames.ts';
import { dragged } from '../sound_tools/friction.ts';
import { crowd } from '../sound_tools/grains.ts';
import { crack, rustle, snap, thud } from '../sound_tools/impacts.ts';
import { pink_noise, white_noise } from '../sound_tools/noise.ts';
import type { Random } from '../sound_tools/random.ts';
import { modes_of, strike_modes } from '../sound_tools/ringing.ts';
import { in_room, ROOMS } from '../sound_tools/room.ts';
import { curve, decay, layers, type Sound, saturate, shape, silence } from '../sound_tools/signal.ts';
import { type Recipe, sound_task } from '../sound_tools/sound_files.ts';
import { fire } from '../sound_tools/spells.ts';
import { utter } from '../sound_tools/throat.ts';

/** The crack of torn air: dry, and at all pitches at once. */
const stroke = (random: Random, pitch: number) =>
  layers(
    0.12,
    [crack(random, pitch, 0.006), 0, 1],
    [shape(high_pass(white_noise(random, 0.1), 700), decay(0.0003, 0.008)), 0, 0.8],
  );

/**
 * Thunder rolls because each hill and each cloud sends it back at a different time. The numbers are times and levels by
 * turns.
 */
const ROLLS = [0, 0, 0.1, 0.9, 0.22, 0.45, 0.38, 1, 0.56, 0.4, 0.75, 0.65, 0.95, 0.22, 1.15, 0.3, 1.7, 0];

function thunder(random: Random): Sound {
  const rumble = swept_filter(pink_noise(random, 1.7), 'low', curve(0, 1800, 0.4, 900, 1.7, 300), 0.7);
  return shape(high_pass(rumble, 220), curve(...ROLLS));
}

const lightning: Recipe = (random) => {
  const strikes = on_frame(7);
  const strikes_again = on_frame(10);
  const static_air = crowd(random, strikes, {
    density: curve(0, 900, strikes, 2500),
    pitch: [1800, 7000],
    ring: 0.003,
    rarity: 4,
    roughness: 0.8,
  });
  return in_room(
    layers(
      strikes_again + 1.7,
      [shape(static_air, curve(0, 0.4, strikes, 1)), 0, 0.16],
      [stroke(random, 3400), strikes, 1],
      [stroke(random, 2300), strikes_again, 0.8],
      [thunder(random), strikes_again, 0.34],
    ),
    ROOMS.field,
    0.15,
  );
};

const fireball: Recipe = (random) => {
  const bursts = on_frame(21);
  const flight = whoosh(random, {
    seconds: bursts + 0.05,
    speed: curve(0, 0.5, bursts, 1, bursts + 0.05, 0),
    pitch: 1500,
    q: 1.2,
  });
  const burst = swept_filter(
    pink_noise(random, 0.9),
    'low',
    curve(0, 4000, 0.06, 1300, 0.2, 700, 0.9, 350),
    0.8,
  );
  const flames = fire(random, 1.1, curve(0, 0.5, 0.15, 1, 0.5, 0.7, 1.1, 0));
  return in_room(
    layers(
      bursts + 1.1,
      [flight, 0, 0.5],
      [thud(random, 135, 0.07), bursts, 0.6],
      [crack(random, 1400, 0.005), bursts, 0.8],
      [saturate(shape(burst, decay(0.002, 0.1)), 2), bursts, 1],
      [layers(1.1, ...flames), bursts, 0.8],
    ),
    ROOMS.field,
    0.2,
  );
};

const GLASS = { form: 'bar', pitch: 1568, modes: 4, ring: 0.9, damping: 0.5, tilt: -5 } as const;

/** Small glass bells, struck one after the other. */
function glass_bells(
  random: Random,
  seconds: number,
  bells: readonly (readonly [at: number, pitch: number])[],
) {
  const sound = silence(seconds);
  for (const [at, pitch] of bells)
    strike_modes(sound, modes_of({ ...GLASS, pitch }, random, 0.002), at, 1, 0.0004);
  return sound;
}

/** A thread is pulled through: the faster it runs, the higher it squeaks. */
const pull = (random: Random, seconds: number) =>
  layers(
    seconds,
    [
      dragged(
        random,
        { form: 'block', pitch: 620, modes: 12, ring: 0.014, damping: 0.2, tilt: -1.5 },
        {
          seconds,
          slips: curve(0, 160, seconds * 0.7, 480, seconds, 380),
          press: curve(0, 0.2, seconds * 0.6, 1, seconds, 0),
          uneven: 0.08,
          contact: 0.0003,
        },
      ),
      0,
      1,
    ],
    [shape(rustle(random, seconds, 1200, 5000), curve(0, 0, seconds * 0.6, 1, seconds, 0)), 0, 0.25],
  );

const blind: Recipe = (random) => {
  const shut = on_frame(15);
  const chime = glass_bells(random, shut + 0.01, [
    [0, 1175],
    [on_frame(5), 1480],
    [on_frame(9), 1760],
  ]);
  return in_room(
    layers(
      on_frame(23) + 0.2,
      [shape(chime, curve(0, 1, shut, 1, shut + 0.008, 0)), 0, 1],
      [thud(random, 260, 0.012), shut, 0.6],
      [pull(random, 0.13), on_frame(16), 0.75],
      [pull(random, 0.2), on_frame(23), 0.75],
    ),
    ROOMS.field,
    0.08,
  );
};

const frenzy: Recipe = (random) => {
  const roars = on_frame(10);
  const snaps = on_frame(19);
  const voice = utter(random, {
    seconds: snaps,
    tract: 25,
    pitch: curve(0, 62, roars, 128, snaps, 105),
    strength: curve(0, 0.5, roars * 0.6, 0.6, roars - 0.02, 1, snaps - 0.01, 0.8, snaps, 0),
    mouths: ['uh', 'oh', 'ah', 'ae', 'ae'],
    strain: 0.9,
    roughness: 0.9,
    growl: 0.7,
    breath: 0.5,
    tone: 1,
  });
  return in_room(
    layers(
      snaps + 0.2,
      // The mouth opens fully with the hit.
      [shape(voice, curve(roars - 0.04, 1, roars - 0.01, 1.8, roars + 0.02, 1)), 0, 1],
      [snap(random, 1.1), snaps, 0.5],
    ),
    ROOMS.cave,
    0.12,
  );
};

/** The sound is drawn in where the stack vanishes, and played backwards where it arrives. */
const teleport: Recipe = (random) => {
  const gone = on_frame(14);
  const breath = swept_filter(pink_noise(random, gone), 'band', curve(0, 500, gone, 2600), 2);
  const bells = glass_bells(random, gone, [
    [0, 1568],
    [on_frame(4), 2093],
    [on_frame(7), 2637],
    [on_frame(10), 3136],
  ]);
  const inward = shape(
    layers(gone, [shape(breath, curve(0, 0.1, on_frame(13), 1)), 0, 0.8], [bells, 0, 0.7]),
    curve(on_frame(13), 1, gone, 0),
  );
  return in_room(layers(gone * 2, [inward, 0, 1], [inward.toReversed(), gone, 0.85]), ROOMS.field, 0.2);
};

export const tasks = [
  sound_task('battle magic', 'later', {
    'magic/lighting': lightning,
    'magic/fireball': fireball,
    'magic/blind': blind,
    'magic/frenzy': frenzy,
    'magic/teleport': teleport,
  }),
];
