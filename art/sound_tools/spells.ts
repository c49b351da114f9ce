// The sounds of magic: air that gathers, notes that ring in it, sparks or flames, and perhaps a blow at the height.

import { pitch_of } from './composing/harmony.ts';
import { INSTRUMENTS, type Instrument, type InstrumentName } from './composing/instruments.ts';
import { low_pass, swept_filter } from './filters.ts';
import { crowd } from './grains.ts';
import { crack, thud } from './impacts.ts';
import { pink_noise } from './noise.ts';
import type { Random } from './random.ts';
import { in_room, type Room } from './room.ts';
import { curve, decay, type Layer, layers, mix, type Sound, shape, silence } from './signal.ts';

/** [time, pitch as a MIDI number, seconds, loudness] */
export type Note = readonly [at: number, pitch: number, length: number, loudness: number];

/** Plays a few notes on one instrument of the battle music. */
export function phrase(random: Random, name: InstrumentName, notes: readonly Note[]): Sound {
  const instrument: Instrument = INSTRUMENTS[name];
  const sound = silence(Math.max(...notes.map(([at, , length]) => at + length)) + 1.2);
  for (const [at, pitch, length, loudness] of notes) {
    mix(sound, instrument.play(random, pitch_of(pitch), length, loudness), at);
  }
  return instrument.body?.(sound) ?? sound;
}

/** Returns notes that follow each other every `step` seconds, from the first to the last. */
export const run_of = (pitches: readonly number[], step: number, length: number, at = 0): Note[] =>
  pitches.map((pitch, index) => [at + index * step, pitch, length, 0.6 + (0.3 * index) / pitches.length]);

export const chord_of = (pitches: readonly number[], length: number, at = 0, loudness = 0.7): Note[] =>
  pitches.map((pitch) => [at, pitch, length, loudness]);

export interface Spell {
  seconds: number;
  /** Time at which the spell is strongest, in seconds. */
  height: number;
  /** Seconds in which its notes fade by half after `height`. Without it, they ring out. */
  fade?: number;
  /** Pitch of the rushing air at the start, at its height and at the end, in Hz. */
  air?: readonly [from: number, over: number, to: number, level: number];
  tones?: readonly (readonly [instrument: InstrumentName, notes: readonly Note[], level: number])[];
  /** Tiny bells or splinters of ice: lowest and highest pitch. */
  sparks?: readonly [low: number, high: number, level: number];
  fire?: number;
  /** A blow at the height: its pitch in Hz. */
  blow?: readonly [pitch: number, level: number];
  room: Room;
  echo: number;
}

/** Makes flames that roar and crackle: the higher `swell` is, the stronger they are. */
export function fire(random: Random, seconds: number, swell: (time: number) => number, level = 1): Layer[] {
  const roar = shape(
    swept_filter(pink_noise(random, seconds), 'low', () => 480, 0.7),
    swell,
  );
  const flicker = crowd(random, seconds, {
    density: (time) => 25 + 60 * swell(time), // a spark that stands alone is heard as a click
    pitch: [500, 5200],
    ring: 0.007,
    rarity: 2.6,
    roughness: 0.8,
  });
  return [
    [roar, 0, level],
    [shape(low_pass(low_pass(flicker, 5000), 5000), swell), 0, level * 1.2],
  ];
}

export function cast_spell(random: Random, spell: Spell): Sound {
  const { seconds, height, fade } = spell;
  const swell = curve(0, 0.12, height, 1, seconds, 0);
  const parts: Layer[] = [];
  if (spell.air) {
    const [from, over, to, level] = spell.air;
    const rush = pink_noise(random, seconds);
    swept_filter(rush, 'band', curve(0, from, height, over, seconds, to), 1.8);
    parts.push([shape(rush, swell), 0, level]);
  }
  for (const [instrument, notes, level] of spell.tones ?? []) {
    const sung = phrase(random, instrument, notes);
    parts.push([fade ? shape(sung, (time) => 2 ** (Math.min(0, height - time) / fade)) : sung, 0, level]);
  }
  if (spell.sparks) {
    const [low, high, level] = spell.sparks;
    const density = (time: number) => 130 * swell(time);
    const bells = crowd(random, seconds, {
      density,
      pitch: [low, high],
      ring: 0.16,
      rarity: 3,
      roughness: 0,
    });
    parts.push([bells, 0, level]);
  }
  if (spell.fire) {
    parts.push(...fire(random, seconds, swell, spell.fire));
  }
  if (spell.blow) {
    const [pitch, level] = spell.blow;
    parts.push(
      [thud(random, pitch, 0.045), height, level],
      [crack(random, 1900, 0.006), height, level * 0.5],
    );
    const dust = shape(pink_noise(random, 0.5), decay(0.004, 0.05));
    parts.push([dust, height, level * 0.4]);
  }
  return in_room(layers(seconds + 0.6, ...parts), spell.room, spell.echo);
}
