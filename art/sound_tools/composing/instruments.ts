// The instruments of the battle music: what each sounds like, where it sits and how much it echoes in the hall.
import { band_pass, bell_filter, high_pass } from '../filters.ts';
import { GROUPS, type Group, play_group } from '../orchestra/bowed.ts';
import { play_flute } from '../orchestra/flute.ts';
import { type PluckedString, pluck, STRINGS } from '../orchestra/plucked.ts';
import type { Random } from '../random.ts';
import { strike_modes } from '../ringing.ts';
import { curve, mix, RATE, type Sound, shape, silence } from '../signal.ts';

export interface Instrument {
  play(random: Random, frequency: number, seconds: number, loudness: number): Sound;
  level: number;
  /** -1 left, 1 right. */
  place: number;
  /** How much of it goes to the hall, 0 to 1: distant instruments echo more. */
  distance: number;
  /** Semitones by which it plays above the written tunes; below 0 it plays lower. */
  higher?: number;
  /** Filters the sound as the body of the instrument does; works on all its notes together. */
  body?(sound: Sound): Sound;
}

const group =
  (kind: Group): Instrument['play'] =>
  (random, frequency, seconds, loudness) =>
    play_group(random, kind, frequency, seconds, loudness);

const plucked =
  (string: PluckedString, ring: number): Instrument['play'] =>
  (random, frequency, seconds, loudness) =>
    pluck(random, string, frequency, Math.min(string.ring * 0.7, seconds + ring), loudness);

const string_body = (low: number, high: number) => (sound: Sound) =>
  bell_filter(
    bell_filter(bell_filter(high_pass(sound, low * 0.6), low, 1.6, 3), low * 4.2, 1.2, -3),
    high,
    1,
    2.5,
  );

/** Singers' mouths: three bands that stay where they are while the notes move. */
const vowel =
  (...bands: readonly (readonly [pitch: number, q: number, gain: number])[]) =>
  (sound: Sound): Sound => {
    const sung = new Float32Array(sound.length);
    for (const [pitch, q, gain] of bands) mix(sung, band_pass(sound.slice(), pitch, q), 0, gain);
    return mix(sung, sound, 0, 0.12);
  };

/** The pipe of a shawm is narrow and its bell small, so it sounds nasal. */
const narrow_pipe = (sound: Sound) =>
  bell_filter(bell_filter(high_pass(sound, 500), 1150, 2, 9), 2900, 2.2, 8);

/**
 * Partials of a church bell: the pitch as a multiple of the note, the share, and the seconds that it rings. The third
 * partial is what makes a bell sound sad.
 */
const BELL = [
  [0.5, 0.5, 5],
  [1, 1, 3.4],
  [1.19, 0.8, 2.6],
  [1.5, 0.35, 1.9],
  [2, 0.9, 1.7],
  [2.52, 0.3, 1],
  [3.01, 0.3, 0.8],
  [4.17, 0.2, 0.5],
] as const;

const toll: Instrument['play'] = (_, frequency, seconds, loudness) => {
  const sound = silence(Math.max(2.5, seconds + 1.5));
  const modes = BELL.map(([partial, gain, ring]) => ({ frequency: frequency * partial, gain, ring }));
  strike_modes(sound, modes, 0, 0.2 + 0.8 * loudness, 0.0008);
  return shape(sound, curve(0, 1, sound.length / RATE - 0.4, 1, sound.length / RATE, 0));
};

export const INSTRUMENTS = {
  violins: {
    play: group(GROUPS.violins),
    higher: 12,
    level: 0.29,
    place: -0.35,
    distance: 0.5,
    body: string_body(290, 2600),
  },
  violas: {
    play: group(GROUPS.violins),
    level: 0.17,
    place: 0.12,
    distance: 0.55,
    body: string_body(220, 1900),
  },
  cellos: {
    play: group(GROUPS.cellos),
    level: 0.48,
    place: 0.3,
    distance: 0.45,
    body: string_body(120, 1300),
  },
  short_strings: {
    play: group(GROUPS.short_strings),
    level: 0.42,
    place: 0.25,
    distance: 0.35,
    body: string_body(170, 2100),
  },
  horns: { play: group(GROUPS.horns), level: 0.34, place: -0.2, distance: 0.75 },
  trumpets: { play: group(GROUPS.trumpets), level: 0.26, place: 0.25, distance: 0.6 },
  choir: {
    play: group(GROUPS.choir),
    higher: 12,
    level: 0.34,
    place: 0,
    distance: 0.9,
    body: vowel([640, 4, 1], [1080, 6, 0.6], [2650, 7, 0.28]),
  },
  men: {
    play: group(GROUPS.men),
    higher: -12,
    level: 0.62,
    place: 0.05,
    distance: 0.8,
    body: vowel([430, 3, 1], [820, 4, 0.9], [2500, 6, 0.4]),
  },
  low_brass: { play: group(GROUPS.low_brass), higher: -12, level: 0.45, place: 0.2, distance: 0.6 },
  shawms: { play: group(GROUPS.shawms), level: 0.3, place: -0.1, distance: 0.5, body: narrow_pipe },
  bells: { play: toll, level: 0.3, place: -0.15, distance: 0.9 },
  flute: { play: play_flute, higher: 12, level: 0.3, place: -0.15, distance: 0.6 },
  harp: { play: plucked(STRINGS.harp, 1.1), higher: 12, level: 0.34, place: -0.4, distance: 0.4 },
  lute: { play: plucked(STRINGS.lute, 0.25), level: 0.38, place: -0.3, distance: 0.3 },
  dulcimer: { play: plucked(STRINGS.dulcimer, 0.5), higher: 12, level: 0.38, place: 0.35, distance: 0.4 },
  plucked_bass: { play: plucked(STRINGS.plucked_bass, 0.15), level: 0.32, place: 0.1, distance: 0.2 },
} as const satisfies Record<string, Instrument>;

export type InstrumentName = keyof typeof INSTRUMENTS;
