// A wooden flute: few harmonics, breath that follows the tone, and a tremble of loudness rather than of pitch.
import { band_pass } from '../filters.ts';
import { white_noise } from '../noise.ts';
import { between, type Random } from '../random.ts';
import { mix, RATE, type Sound, shape, silence } from '../signal.ts';

const HARMONICS = [1, 0.42, 0.2, 0.07, 0.035, 0.012];

export function play_flute(random: Random, frequency: number, seconds: number, loudness: number): Sound {
  const release = 0.09;
  const sound = silence(seconds + release);
  const tremble = between(random, 4.6, 5.4);
  const wave = (time: number) =>
    Math.sin(2 * Math.PI * tremble * time) * Math.min(1, Math.max(0, (time - 0.25) * 3));
  let phase = 0;
  let step = 0;
  for (let i = 0; i < sound.length; i++) {
    if (i % 32 === 0) {
      const time = i / RATE;
      step = (2 * Math.PI * frequency * (1 + 0.0035 * wave(time) - 0.012 * Math.exp(-time / 0.025))) / RATE;
    }
    phase += step;
    // The sine of each harmonic follows from the two before it, which is quicker than calculating six sines.
    const twice = 2 * Math.cos(phase);
    let lower = 0;
    let sine = Math.sin(phase);
    let value = 0;
    for (let k = 0; k < HARMONICS.length; k++) {
      value += HARMONICS[k] * loudness ** (k * 0.5) * sine;
      const next = twice * sine - lower;
      lower = sine;
      sine = next;
    }
    sound[i] = value;
  }
  const air = band_pass(white_noise(random, seconds + release), Math.min(7000, frequency * 2.5), 0.8);
  mix(sound, air, 0, 0.16);
  return shape(sound, (time) => {
    const speaking = Math.min(1, time / 0.055);
    const ending = time < seconds ? 1 : Math.max(0, 1 - (time - seconds) / release);
    return 0.75 * speaking * ending * (0.4 + 0.6 * loudness) * (1 + 0.13 * wave(time));
  });
}
