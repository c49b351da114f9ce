// Measures how loud a sound is to the ear, and brings it to a wanted level without clipping.
import { high_pass, high_shelf } from './filters.ts';
import { peak_of, RATE, type Sound, scale } from './signal.ts';

/** A blow lasts about this long; of a longer sound the loudest stretch decides. */
const WINDOW = 0.2;
const HIGHEST_PEAK = 0.84;

/**
 * Mean power of each stretch of `window` seconds; stretches overlap by three quarters. It is weighted as the ear hears
 * it from a phone, whose speaker gives hardly anything below 200 Hz.
 */
function powers(channels: Sound[], window: number): number[] {
  const weighted = channels.map((channel) => high_shelf(high_pass(channel.slice(), 200, 0.5), 1500, 4));
  const size = Math.round(window * RATE);
  const found: number[] = [];
  for (let start = 0; start === 0 || start + size <= weighted[0].length; start += size >> 2) {
    let sum = 0;
    for (const channel of weighted) {
      const end = Math.min(channel.length, start + size);
      for (let i = start; i < end; i++) sum += channel[i] * channel[i];
    }
    found.push(sum / size);
  }
  return found;
}

const in_decibels = (power: number) => 10 * Math.log10(power + 1e-12);

/** Loudness of the loudest fifth of a second, in decibels below full scale. */
export const blow_loudness = (sound: Sound) => in_decibels(Math.max(...powers([sound], WINDOW)));

/** Loudness of a whole piece; stretches far below the average do not count. */
export function piece_loudness(channels: Sound[]): number {
  const all = powers(channels, 0.4);
  const mean = (list: number[]) => list.reduce((sum, power) => sum + power, 0) / list.length;
  const floor = mean(all) / 10;
  return in_decibels(mean(all.filter((power) => power > floor)));
}

/** Leaves samples below the knee alone and bends higher ones towards `HIGHEST_PEAK`. */
function hold_peaks(sound: Sound): Sound {
  const knee = HIGHEST_PEAK * 0.6;
  const room = HIGHEST_PEAK - knee;
  for (let i = 0; i < sound.length; i++) {
    const over = Math.abs(sound[i]) - knee;
    if (over > 0) sound[i] = Math.sign(sound[i]) * (knee + room * Math.tanh(over / room));
  }
  return sound;
}

/** Brings a short sound to `decibels`; a sharp one keeps its edge and stays quieter when it would be crushed. */
export function level_blow(sound: Sound, decibels: number): Sound {
  const wanted = 10 ** ((decibels - blow_loudness(sound)) / 20);
  const allowed = (HIGHEST_PEAK * 1.6) / peak_of(sound);
  return hold_peaks(scale(sound, Math.min(wanted, allowed)));
}

export function level_piece(channels: Sound[], decibels: number): Sound[] {
  const gain = 10 ** ((decibels - piece_loudness(channels)) / 20);
  return channels.map((channel) => hold_peaks(scale(channel, gain)));
}
