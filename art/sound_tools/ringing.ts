// Struck things: a body is a set of modes, each of which rings at its own pitch and dies away at its own speed.
import { between, type Random, scatter } from './random.ts';
import { RATE, type Sound, silence } from './signal.ts';

export interface Mode {
  frequency: number;
  /** Seconds until the mode has fallen by 60 dB. */
  ring: number;
  gain: number;
}

export interface Body {
  /** How the modes are spaced: a blade or bone vibrates like a bar, armour like a plate, a drum like a skin. */
  form: 'bar' | 'plate' | 'skin' | 'block';
  /** Pitch of the lowest mode in Hz. */
  pitch: number;
  modes: number;
  /** Seconds that the lowest mode rings. */
  ring: number;
  /** How much faster high modes die away: with 0 no faster, with 1 twice as fast for each octave. */
  damping: number;
  /** Level change per octave in dB; steel stays bright, wood does not. */
  tilt: number;
}

const BAR = [1, 2.756, 5.404, 8.933, 13.34, 18.64, 24.81, 31.87, 39.81, 48.63];
const SKIN = [
  1, 1.594, 2.136, 2.296, 2.653, 2.918, 3.156, 3.5, 3.6, 3.652, 4.06, 4.154, 4.6, 4.83, 4.903, 5.13,
];

function ratio(form: Body['form'], k: number): number {
  if (form === 'bar') return BAR[k % BAR.length] * (1 + 0.37 * Math.floor(k / BAR.length));
  if (form === 'skin') return SKIN[k % SKIN.length] * (1 + Math.floor(k / SKIN.length));
  return form === 'plate' ? 1 + 0.62 * k : (1 + k) ** 0.72;
}

/**
 * Returns the modes of a body. No two bodies of a kind are alike: the strength and length of each mode are random, and
 * `uneven` scatters the pitches.
 */
export function modes_of(body: Body, random: Random, uneven = 0.04): Mode[] {
  const modes: Mode[] = [];
  for (let k = 0; k < body.modes; k++) {
    const frequency = body.pitch * ratio(body.form, k) * (1 + uneven * scatter(random));
    if (frequency > RATE * 0.42) continue;
    const octaves = Math.log2(frequency / body.pitch);
    modes.push({
      frequency,
      ring: body.ring * 2 ** (-body.damping * octaves) * between(random, 0.7, 1.3),
      gain: 10 ** ((body.tilt * octaves) / 20) * between(random, 0.35, 1) * (random() < 0.5 ? -1 : 1),
    });
  }
  return modes;
}

/**
 * Strikes the modes once and adds the sound to `target`. `contact` is how long the two bodies touch, in seconds. A hard
 * tip touches for a tenth of a millisecond and wakes every mode; a soft one touches for several milliseconds and wakes
 * only the low modes.
 */
export function strike_modes(target: Sound, modes: Mode[], at: number, gain: number, contact: number) {
  const first = Math.max(0, Math.round(at * RATE));
  const push = Math.max(1, Math.round(contact * RATE));
  const pulse = Float32Array.from({ length: push }, (_, i) => Math.sin((Math.PI * (i + 0.5)) / push) ** 2);
  const sum = pulse.reduce((total, value) => total + value, 0);
  for (const mode of modes) {
    const radius = 10 ** (-3 / (mode.ring * RATE));
    const angle = (2 * Math.PI * mode.frequency) / RATE;
    const c1 = 2 * radius * Math.cos(angle);
    const c2 = -radius * radius;
    const drive = (mode.gain * gain * Math.sin(angle)) / sum;
    const end = Math.min(target.length, first + push + Math.ceil(mode.ring * 1.2 * RATE));
    let y1 = 0;
    let y2 = 0;
    for (let i = first; i < end; i++) {
      const y = c1 * y1 + c2 * y2 + (i - first < push ? pulse[i - first] * drive : 0);
      y2 = y1;
      y1 = y;
      target[i] += y;
    }
  }
}

export function struck(random: Random, body: Body, seconds: number, contact: number, uneven?: number): Sound {
  const sound = silence(seconds);
  strike_modes(sound, modes_of(body, random, uneven), 0, 1, contact);
  return sound;
}
