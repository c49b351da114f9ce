// Plays a score: gives every instrument its place, and puts them all in one hall.
import { high_pass } from '../filters.ts';
import { DRUMS, type Drum } from '../orchestra/drums.ts';
import { type Random, random_from, scatter } from '../random.ts';
import { echoes, ROOMS } from '../room.ts';
import { RATE, type Sound, shape } from '../signal.ts';
import { pitch_of } from './harmony.ts';
import { INSTRUMENTS, type Instrument, type InstrumentName } from './instruments.ts';
import type { Score } from './score.ts';

const DRUM_LEVEL: Record<Drum, number> = {
  war_drum: 3,
  frame_drum: 2.2,
  rim: 2.8,
  side_drum: 2,
  shaker: 1.3,
  anvil: 0.6,
  gong: 0.9,
  cymbal: 0.9,
  rise: 0.7,
};
/** A short note that comes again isn't made anew each time. This many versions of it take turns. */
const VERSIONS = 5;
const SETTLING = 0.3;

/** Mixes a sound into a loop: what rings on beyond the end is heard at the start. */
function mix_round(target: Sound, sound: Sound, at: number, gain: number) {
  let place = Math.round(at * RATE) % target.length;
  if (place < 0) place += target.length;
  for (let i = 0; i < sound.length; i++) {
    target[place] += sound[i] * gain;
    if (++place === target.length) place = 0;
  }
}

/** Filters a loop as if it had been playing for a while already. */
function filter_round(sound: Sound, filter: (sound: Sound) => Sound): Sound {
  const before = Math.round(SETTLING * RATE);
  const longer = new Float32Array(before + sound.length);
  longer.set(sound.subarray(sound.length - before));
  longer.set(sound, before);
  return filter(longer).subarray(before);
}

class Stage {
  readonly left: Sound;
  readonly right: Sound;
  readonly hall: Sound;

  constructor(samples: number) {
    this.left = new Float32Array(samples);
    this.right = new Float32Array(samples);
    this.hall = new Float32Array(samples);
  }

  add(sound: Sound, level: number, place: number, distance: number) {
    const angle = ((place + 1) * Math.PI) / 4;
    const near = level * (1 - 0.4 * distance);
    const left = near * Math.cos(angle);
    const right = near * Math.sin(angle);
    const far = level * distance * 0.45;
    for (let i = 0; i < sound.length; i++) {
      this.left[i] += sound[i] * left;
      this.right[i] += sound[i] * right;
      this.hall[i] += sound[i] * far;
    }
  }
}

function play_instrument(random: Random, name: InstrumentName, score: Score, samples: number): Sound {
  const instrument: Instrument = INSTRUMENTS[name];
  const eighth = 60 / score.pace;
  const part = new Float32Array(samples);
  const versions = new Map<string, Sound>();
  let turn = 0;
  for (const note of score.notes) {
    if (note.instrument !== name) continue;
    const key = `${note.pitch} ${note.length} ${note.loudness.toFixed(1)} ${turn++ % VERSIONS}`;
    const sound =
      versions.get(key) ?? instrument.play(random, pitch_of(note.pitch), note.length * eighth, note.loudness);
    if (note.length <= 2) versions.set(key, sound);
    mix_round(part, sound, note.at * eighth + 0.005 * scatter(random), 1 + 0.06 * scatter(random));
  }
  return instrument.body ? filter_round(part, instrument.body) : part;
}

function play_drums(random: Random, drum: Drum, score: Score, samples: number): Sound {
  const part = new Float32Array(samples);
  const versions = Array.from({ length: VERSIONS }, () => DRUMS[drum](random));
  for (const beat of score.beats) {
    if (beat.drum !== drum) continue;
    const at = (beat.at * 60) / score.pace + 0.003 * scatter(random);
    mix_round(
      part,
      versions[Math.floor(random() * VERSIONS)],
      at,
      beat.loudness ** 1.5 * (1 + 0.14 * scatter(random)),
    );
  }
  return part;
}

/** Plays a piece for two ears. Its end runs on into its start, so that it can be repeated without a seam. */
export function perform(name: string, score: Score): [Sound, Sound] {
  const random = random_from(name);
  const samples = Math.round(((score.length * 60) / score.pace) * RATE);
  const stage = new Stage(samples);
  for (const instrument of new Set(score.notes.map((note) => note.instrument))) {
    const { level, place, distance } = INSTRUMENTS[instrument];
    stage.add(play_instrument(random, instrument, score, samples), level, place, distance);
  }
  for (const drum of new Set(score.beats.map((beat) => beat.drum))) {
    stage.add(play_drums(random, drum, score, samples), DRUM_LEVEL[drum], drum === 'shaker' ? 0.4 : 0, 0.35);
  }
  const [left, right] = echoes(stage.hall, ROOMS.hall);
  mix_round(stage.left, left, 0, 1);
  mix_round(stage.right, right, 0, 1);
  // The lowest bass takes room from everything else, though hardly any speaker plays it.
  const clear = (sound: Sound) => high_pass(sound, 75, 0.5);
  return [filter_round(stage.left, clear), filter_round(stage.right, clear)];
}

/** Plays a piece once. It begins out of silence, and what still rings at its end fades out for what follows. */
export function perform_once(name: string, score: Score): [Sound, Sound] {
  const seconds = (score.length * 60) / score.pace;
  const silent = Math.ceil((6 * score.pace) / 60);
  const [left, right] = perform(name, { ...score, length: score.length + silent });
  const end = Math.round(seconds * RATE);
  const cut = (channel: Sound) => shape(channel.slice(0, end), (time) => Math.min(1, (seconds - time) / 0.3));
  return [cut(left), cut(right)];
}
