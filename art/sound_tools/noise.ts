// White and pink noise.
import type { Random } from './random.ts';
import { type Sound, silence } from './signal.ts';

export function white_noise(random: Random, seconds: number): Sound {
  const noise = silence(seconds);
  for (let i = 0; i < noise.length; i++) noise[i] = random() * 2 - 1;
  return noise;
}

/** Falls by 3 dB an octave, like wind, fire and breath. */
export function pink_noise(random: Random, seconds: number): Sound {
  const noise = silence(seconds);
  let slow = 0;
  let middle = 0;
  let quick = 0;
  for (let i = 0; i < noise.length; i++) {
    const white = random() * 2 - 1;
    slow = 0.99765 * slow + white * 0.099046;
    middle = 0.963 * middle + white * 0.2965164;
    quick = 0.57 * quick + white * 1.0526913;
    noise[i] = (slow + middle + quick + white * 0.1848) * 0.25;
  }
  return noise;
}
