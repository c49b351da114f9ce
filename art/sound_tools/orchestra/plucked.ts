// Plucked strings: a short wave runs round a loop as long as the string and loses some of its edge at every turn.
import { low_pass } from '../filters.ts';
import type { Random } from '../random.ts';
import { RATE, type Sound, shape, silence } from '../signal.ts';

export interface PluckedString {
  /** Seconds until a note in the middle range has fallen by 60 dB. */
  ring: number;
  /** How much treble is left after each turn, 0 to 1. */
  brightness: number;
  /** Where the finger plucks, as a share of the string's length: near the end it sounds thin. */
  place: number;
  /** Softness of the finger or hammer, given as the highest pitch that it wakes, in Hz. */
  touch: number;
}

export const STRINGS = {
  harp: { ring: 3.2, brightness: 0.55, place: 0.42, touch: 2600 },
  lute: { ring: 1.7, brightness: 0.72, place: 0.16, touch: 4200 },
  dulcimer: { ring: 2.6, brightness: 0.85, place: 0.11, touch: 6000 },
  plucked_bass: { ring: 1.5, brightness: 0.4, place: 0.25, touch: 1300 },
} as const satisfies Record<string, PluckedString>;

export function pluck(
  random: Random,
  string: PluckedString,
  frequency: number,
  seconds: number,
  loudness: number,
): Sound {
  const sound = silence(seconds);
  const blur = 0.5 * (1 - string.brightness);
  // The loop's own filter delays the wave by `blur` samples. An all-pass filter makes up the remaining part of a
  // sample.
  const turn = RATE / frequency - blur;
  const cells = Math.floor(turn - 0.3);
  const rest = turn - cells;
  const hold = (1 - rest) / (1 + rest);
  const loss = 10 ** (-3 / (frequency * string.ring * Math.min(1.6, (220 / frequency) ** 0.45)));

  const burst = new Float32Array(cells);
  // The finger has pulled the string to a corner before it lets go, so each overtone is weaker than the one below it. A
  // little noise stands for the skin; noise alone would give each note another colour.
  for (let i = 0; i < cells; i++) burst[i] = 1 - (2 * i) / cells + 0.3 * (random() * 2 - 1);
  low_pass(burst, string.touch * (0.5 + 0.7 * loudness));
  const away = Math.max(1, Math.round(cells * string.place));
  const loop = burst.map((value, i) => value - burst[(i + cells - away) % cells]);
  let mean = 0;
  for (const value of loop) mean += value / cells;

  let at = 0;
  let before = 0;
  let passed_in = 0;
  let passed_out = 0;
  for (let i = 0; i < sound.length; i++) {
    const value = loop[at] - (i < cells ? mean : 0);
    const softened = (value * (1 - blur) + before * blur) * loss;
    before = value;
    const passed = hold * softened + passed_in - hold * passed_out;
    passed_in = softened;
    passed_out = passed;
    loop[at] = passed;
    at = at + 1 === cells ? 0 : at + 1;
    sound[i] = value;
  }
  const end = Math.min(0.06, seconds / 4);
  return shape(sound, (time) => (0.3 + 0.7 * loudness) * Math.min(1, (seconds - time) / end));
}
