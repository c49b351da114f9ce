// Measures how loud a sound is to the ear, and brings it to a wanted level without clipping.
import { high_pass, high_shelf } from './filters.ts';
import { peak_of, RATE, type Sound, scale } from './signal.ts';

/** A blow lasts about this long, in seconds. In a longer sound the loudest stretch of this length counts. */
const WINDOW = 0.2;
const HIGHEST_PEAK = 0.8;

/** A phone's speaker plays hardly anything below this pitch, in Hz. */
const PHONE = 200;

/** Returns a sound as the ear hears it from a speaker that plays nothing below `lowest` Hz. */
const as_heard = (sound: Sound, lowest = PHONE): Sound =>
  high_shelf(high_pass(sound.slice(), lowest, 0.5), 1500, 4);

/**
 * Returns the mean power of each stretch of `window` seconds, as it is heard. The stretches overlap by three quarters.
 */
function powers(channels: Sound[], window: number, lowest = PHONE): number[] {
  const weighted = channels.map((channel) => as_heard(channel, lowest));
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

/** Returns the loudness of the loudest fifth of a second, in decibels relative to full scale. */
const blow_loudness = (sound: Sound) => in_decibels(Math.max(...powers([sound], WINDOW)));

/** Returns the loudness of a whole piece. Stretches far below the average don't count. */
function piece_loudness(channels: Sound[], lowest = PHONE): number {
  const all = powers(channels, 0.4, lowest).filter((power) => power > 1e-7);
  const mean = (list: number[]) => list.reduce((sum, power) => sum + power, 0) / list.length;
  const floor = mean(all) / 10;
  return in_decibels(mean(all.filter((power) => power > floor)));
}

/** Returns the loudness as broadcasters measure it, in LUFS. */
export const broadcast_loudness = (channels: Sound[]): number => piece_loudness(channels, 38) - 0.7;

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

/**
 * How many times `HIGHEST_PEAK` a peak may reach before it is pressed down to that limit. Without this, a single spike
 * of a few milliseconds would decide how loud a blow can be.
 */
const MOST_PRESSED = 3.5;

/** Brings a short sound to `decibels`, or as near as it can get before its body is crushed. */
export function level_blow(sound: Sound, decibels: number): Sound {
  const most = (HIGHEST_PEAK * MOST_PRESSED) / peak_of(sound);
  let gain = 1;
  let levelled = sound;
  // Pressing the peaks down makes the sound quieter, and the next round makes up for that.
  for (let round = 0; round < 4; round++) {
    gain = Math.min(most, gain * 10 ** ((decibels - blow_loudness(levelled)) / 20));
    levelled = hold_peaks(scale(sound.slice(), gain));
  }
  return levelled;
}

/**
 * Raises the quiet passages of a loop and lowers the loud ones, because a phone is often heard on a bus. `share` is the
 * part of their distance from the mean loudness that is taken away.
 */
export function even_loop(channels: Sound[], share: number): Sound[] {
  const { length } = channels[0];
  const parts = Math.round(length / RATE);
  const heard = channels.map((channel) => as_heard(channel));
  const power = Array.from({ length: parts }, (_, part) => {
    let sum = 0;
    for (const channel of heard) {
      const end = Math.floor(((part + 1) * length) / parts);
      for (let i = Math.floor((part * length) / parts); i < end; i++) sum += channel[i] * channel[i];
    }
    return sum;
  });
  const mean = power.reduce((sum, value) => sum + value) / parts;
  const around = (list: number[], part: number) => list[(part + parts) % parts];
  // Each gain follows from three seconds of music, so that single blows keep their force.
  const gains = power.map((_, part) => {
    const near = (around(power, part - 1) + power[part] + around(power, part + 1)) / 3;
    return (near / mean) ** (-share / 2);
  });
  return channels.map((channel) =>
    channel.map((sample, i) => {
      const place = (i / length) * parts - 0.5;
      const part = Math.floor(place);
      const before = around(gains, part);
      return sample * (before + (around(gains, part + 1) - before) * (place - part));
    }),
  );
}

export function level_piece(channels: Sound[], decibels: number): Sound[] {
  const gain = 10 ** ((decibels - piece_loudness(channels)) / 20);
  return channels.map((channel) => hold_peaks(scale(channel, gain)));
}
