// Filters. Those with a fixed frequency are biquads; the swept one is a state variable filter, which stays stable while
// its frequency moves.
import { RATE, type Sound } from './signal.ts';

type Coefficients = [b0: number, b1: number, b2: number, a1: number, a2: number];

function run_biquad(sound: Sound, [b0, b1, b2, a1, a2]: Coefficients): Sound {
  let x1 = 0;
  let x2 = 0;
  let y1 = 0;
  let y2 = 0;
  for (let i = 0; i < sound.length; i++) {
    const x = sound[i];
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    x2 = x1;
    x1 = x;
    y2 = y1;
    y1 = Math.abs(y) < 1e-18 ? 0 : y;
    sound[i] = y;
  }
  return sound;
}

function turn(frequency: number, q: number) {
  const angle = (2 * Math.PI * Math.min(frequency, RATE * 0.49)) / RATE;
  return { cos: Math.cos(angle), alpha: Math.sin(angle) / (2 * q) };
}

export function low_pass(sound: Sound, frequency: number, q = Math.SQRT1_2): Sound {
  const { cos, alpha } = turn(frequency, q);
  const a0 = 1 + alpha;
  const b = (1 - cos) / a0;
  return run_biquad(sound, [b / 2, b, b / 2, (-2 * cos) / a0, (1 - alpha) / a0]);
}

export function high_pass(sound: Sound, frequency: number, q = Math.SQRT1_2): Sound {
  const { cos, alpha } = turn(frequency, q);
  const a0 = 1 + alpha;
  const b = (1 + cos) / a0;
  return run_biquad(sound, [b / 2, -b, b / 2, (-2 * cos) / a0, (1 - alpha) / a0]);
}

/** Lets the band through at full level. */
export function band_pass(sound: Sound, frequency: number, q: number): Sound {
  const { cos, alpha } = turn(frequency, q);
  const a0 = 1 + alpha;
  return run_biquad(sound, [alpha / a0, 0, -alpha / a0, (-2 * cos) / a0, (1 - alpha) / a0]);
}

/** Raises or lowers a band by `decibels`. */
export function bell_filter(sound: Sound, frequency: number, q: number, decibels: number): Sound {
  const { cos, alpha } = turn(frequency, q);
  const gain = 10 ** (decibels / 40);
  const a0 = 1 + alpha / gain;
  const b0 = (1 + alpha * gain) / a0;
  const b2 = (1 - alpha * gain) / a0;
  return run_biquad(sound, [b0, (-2 * cos) / a0, b2, (-2 * cos) / a0, (1 - alpha / gain) / a0]);
}

/** Raises or lowers everything above `frequency`. */
export function high_shelf(sound: Sound, frequency: number, decibels: number): Sound {
  const { cos, alpha } = turn(frequency, Math.SQRT1_2);
  const gain = 10 ** (decibels / 40);
  const root = 2 * Math.sqrt(gain) * alpha;
  const a0 = gain + 1 - (gain - 1) * cos + root;
  return run_biquad(sound, [
    (gain * (gain + 1 + (gain - 1) * cos + root)) / a0,
    (-2 * gain * (gain - 1 + (gain + 1) * cos)) / a0,
    (gain * (gain + 1 + (gain - 1) * cos - root)) / a0,
    (2 * (gain - 1 - (gain + 1) * cos)) / a0,
    (gain + 1 - (gain - 1) * cos - root) / a0,
  ]);
}

export type SweptKind = 'low' | 'band' | 'high';

/** Filters a sound at a frequency that changes over time. */
export function swept_filter(
  sound: Sound,
  kind: SweptKind,
  frequency_at: (time: number) => number,
  q: number,
): Sound {
  const damping = 1 / q;
  let held1 = 0;
  let held2 = 0;
  for (let start = 0; start < sound.length; start += 16) {
    const frequency = Math.min(Math.max(frequency_at(start / RATE), 10), RATE * 0.45);
    const g = Math.tan((Math.PI * frequency) / RATE);
    const a1 = 1 / (1 + g * (g + damping));
    const end = Math.min(sound.length, start + 16);
    for (let i = start; i < end; i++) {
      const input = sound[i];
      const v3 = input - held2;
      const band = a1 * held1 + g * a1 * v3;
      const low = held2 + g * band;
      held1 = 2 * band - held1;
      held2 = 2 * low - held2;
      sound[i] = kind === 'low' ? low : kind === 'band' ? band * damping : input - damping * band - low;
    }
  }
  return sound;
}
