// Crowds of tiny events: snow that breaks, stalks that bend, rings of mail that knock, sparks. Each event is a short
// ringing knock of random strength and pitch. How many there are changes over time.
import { between_octaves, type Random } from './random.ts';
import { RATE, type Sound, silence } from './signal.ts';

export interface Crowd {
  /** Events a second. */
  density: (time: number) => number;
  /** Lowest and highest pitch of the events, in Hz. */
  pitch: readonly [low: number, high: number];
  /** Seconds until one event has died away. */
  ring: number;
  /** How rare the strong events are among many weak ones: the higher, the rarer. */
  rarity: number;
  /** 0: each event is a pure knock; 1: a tick of noise. */
  roughness: number;
}

export function crowd(random: Random, seconds: number, kind: Crowd): Sound {
  const sound = silence(seconds);
  const step = 32;
  for (let start = 0; start < sound.length; start += step) {
    const expected = (kind.density(start / RATE) * step) / RATE;
    let count = Math.floor(expected) + (random() < expected % 1 ? 1 : 0);
    for (; count > 0; count--) {
      const first = start + Math.floor(random() * step);
      const strength = random() ** kind.rarity * (random() < 0.5 ? -1 : 1);
      const angle = (2 * Math.PI * between_octaves(random, kind.pitch[0], kind.pitch[1])) / RATE;
      const length = Math.min(sound.length - first, Math.ceil(kind.ring * (0.5 + random()) * RATE));
      const fall = 10 ** (-2.5 / length);
      const c1 = 2 * fall * Math.cos(angle);
      const c2 = -fall * fall;
      const noise = kind.roughness * strength;
      let y1 = strength * Math.sin(angle);
      let y2 = 0;
      let level = noise;
      for (let i = 0; i < length; i++) {
        sound[first + i] += y1 + (random() * 2 - 1) * level;
        const y = c1 * y1 + c2 * y2;
        y2 = y1;
        y1 = y;
        level *= fall;
      }
    }
  }
  return sound;
}
