// The room around a sound: a few early echoes, then a dense tail that loses its high notes first.
import { high_pass, low_pass } from './filters.ts';
import { fold } from './fourier.ts';
import { between, type Random, random_from, scatter } from './random.ts';
import { mix, RATE, type Sound, shape, silence } from './signal.ts';

export interface Room {
  /** Seconds until the tail has fallen by 60 dB. */
  ring: number;
  /** Seconds before the first echo: the larger the room, the longer. */
  before: number;
  /** How long the treble rings compared with the rest, 0 to 1. */
  treble: number;
}

export const ROOMS = {
  field: { ring: 0.45, before: 0.012, treble: 0.4 },
  cave: { ring: 1.6, before: 0.02, treble: 0.45 },
  hall: { ring: 2.3, before: 0.024, treble: 0.5 },
} as const satisfies Record<string, Room>;

function answer_of(room: Room, random: Random): Sound {
  const seconds = room.ring * 1.1 + room.before;
  const answer = silence(seconds);
  const bands: [low: number, high: number, ring: number, gain: number][] = [
    [120, 500, room.ring * 1.1, 0.9],
    [500, 2500, room.ring, 1],
    [2500, 9000, room.ring * room.treble, 0.7],
  ];
  for (const [low, high, ring, gain] of bands) {
    const tail = silence(seconds - room.before);
    for (let i = 0; i < tail.length; i++) tail[i] = scatter(random);
    low_pass(high_pass(tail, low), high);
    shape(tail, (time) => Math.min(1, time / (room.before * 1.5)) * 10 ** ((-3 * time) / ring));
    mix(answer, tail, room.before, gain);
  }
  for (let echo = 0; echo < 9; echo++) {
    const at = room.before * between(random, 0.5, 4.5);
    answer[Math.round(at * RATE)] += (random() < 0.5 ? -3 : 3) * (room.before / (at + room.before));
  }
  let power = 0;
  for (const sample of answer) power += sample * sample;
  return answer.map((sample) => sample / Math.sqrt(power));
}

/**
 * Returns only the echoes of a sound, for the left and the right ear. They last longer than the sound, by the tail of
 * the room.
 */
export function echoes(sound: Sound, room: Room): [Sound, Sound] {
  const random = random_from(`room ${room.ring} ${room.before}`);
  return fold(sound, [answer_of(room, random), answer_of(room, random)]);
}

/** Returns the sound together with its echoes, for one ear. */
export function in_room(sound: Sound, room: Room, amount: number): Sound {
  const [tail] = echoes(sound, room);
  for (let i = 0; i < tail.length; i++) tail[i] = tail[i] * amount + (i < sound.length ? sound[i] : 0);
  return tail;
}
