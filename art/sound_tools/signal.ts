// A sound is an array of samples; these are the small operations that everything else is built from.

/** Samples a second. Nearly every phone plays at this rate, so nothing is resampled there and loops stay whole. */
export const RATE = 48000;

export type Sound = Float32Array;

export const silence = (seconds: number): Sound => new Float32Array(Math.ceil(seconds * RATE));

/** Adds `sound` into `target` from the time `at` on; what reaches beyond the end is cut. */
export function mix(target: Sound, sound: Sound, at = 0, gain = 1): Sound {
  const first = Math.round(at * RATE);
  const count = Math.min(sound.length, target.length - first);
  for (let i = Math.max(0, -first); i < count; i++) target[first + i] += sound[i] * gain;
  return target;
}

/** Multiplies each sample by `level` at its time; the curve is read every 16 samples. */
export function shape(sound: Sound, level: (time: number) => number): Sound {
  let now = level(0);
  for (let start = 0; start < sound.length; start += 16) {
    const next = level((start + 16) / RATE);
    const slope = (next - now) / 16;
    const end = Math.min(sound.length, start + 16);
    for (let i = start; i < end; i++, now += slope) sound[i] *= now;
    now = next;
  }
  return sound;
}

/**
 * Returns a curve through the points [time, value, time, value, ...]. It is rounded at each point, and level before the
 * first and after the last.
 */
export function curve(...points: number[]): (time: number) => number {
  return (time) => {
    if (time <= points[0]) return points[1];
    let k = 2;
    while (k < points.length && time > points[k]) k += 2;
    if (k >= points.length) return points[points.length - 1];
    const part = (time - points[k - 2]) / (points[k] - points[k - 2]);
    return points[k - 1] + (points[k + 1] - points[k - 1]) * part * part * (3 - 2 * part);
  };
}

/** Returns a curve that rises within `attack` seconds, then halves every `half` seconds. */
export const decay =
  (attack: number, half: number) =>
  (time: number): number =>
    time < attack ? time / attack : 2 ** ((attack - time) / half);

export function peak_of(sound: Sound): number {
  let peak = 0;
  for (const sample of sound) peak = Math.max(peak, Math.abs(sample));
  return peak;
}

export function scale(sound: Sound, gain: number): Sound {
  for (let i = 0; i < sound.length; i++) sound[i] *= gain;
  return sound;
}

/** Limits loud samples softly, as tape does; quiet ones stay as they are. */
export function saturate(sound: Sound, drive: number): Sound {
  for (let i = 0; i < sound.length; i++) sound[i] = Math.tanh(sound[i] * drive) / drive;
  return sound;
}

export type Layer = [sound: Sound, at: number, peak: number];

/**
 * Lays sounds over each other. Each is first brought to its given peak, so that these numbers are the shares of the
 * layers.
 */
export function layers(seconds: number, ...parts: Layer[]): Sound {
  const whole = silence(seconds);
  for (const [sound, at, peak] of parts) mix(whole, sound, at, peak / (peak_of(sound) || 1));
  return whole;
}
