// Scales, chords and tunes. Notes are counted as steps of the scale: 1 is the key note, 8 the same an octave higher,
// 0 the step below it. Pitches are MIDI numbers.

const SCALES = {
  minor: [0, 2, 3, 5, 7, 8, 10],
  dorian: [0, 2, 3, 5, 7, 9, 10],
  phrygian: [0, 1, 3, 5, 7, 8, 10],
  mixolydian: [0, 2, 4, 5, 7, 9, 10],
  major: [0, 2, 4, 5, 7, 9, 11],
  lydian: [0, 2, 4, 6, 7, 9, 11],
  harmonic_minor: [0, 2, 3, 5, 7, 8, 11],
  phrygian_major: [0, 1, 4, 5, 7, 8, 10],
} as const;

export type Scale = keyof typeof SCALES;

export interface Key {
  /** The key note between 45 and 56. */
  tonic: number;
  scale: Scale;
}

export interface Chord {
  /** Eighths from the start of the tune. */
  at: number;
  length: number;
  /** Semitones from the key note to each of its notes, below an octave; the root comes first. */
  notes: number[];
}

export interface TuneNote {
  at: number;
  length: number;
  pitch: number;
}

/** `chords` has one word for each bar, `melody` the notes of each bar as step:eighths. */
export interface Tune {
  chords: string;
  melody: string;
}

export const bars_of = (tune: Tune): number => tune.chords.split(' ').length;

export const pitch_of = (step: number) => 440 * 2 ** ((step - 69) / 12);

function step_pitch({ tonic, scale }: Key, step: number): number {
  const steps = SCALES[scale];
  const octave = Math.floor((step - 1) / 7);
  return tonic + 12 * octave + steps[step - 1 - 7 * octave];
}

/** Reads the chords of a tune. `4-5` are two chords in one bar; `5+` has a major third, whatever the scale says. */
export function chords_of(key: Key, tune: Tune, bar: number): Chord[] {
  return tune.chords.split(' ').flatMap((word, index) => {
    const names = word.split('-');
    const length = bar / names.length;
    return names.map((name, part) => {
      const root = Number.parseInt(name, 10);
      const notes = [0, 2, 4].map((third) => step_pitch(key, root + third) - key.tonic);
      if (name.endsWith('+')) notes[1] = notes[0] + 4;
      return { at: index * bar + part * length, length, notes: notes.map((note) => note % 12) };
    });
  });
}

/** Reads the notes of a tune. `r` is a rest; `+` behind a step raises it by a semitone. */
export function melody_of(key: Key, tune: Tune): TuneNote[] {
  const notes: TuneNote[] = [];
  let at = 0;
  for (const word of tune.melody.split(/[\s|]+/)) {
    const [name, length] = word.split(':');
    const eighths = Number(length);
    if (name !== 'r') {
      const raised = name.endsWith('+') ? 1 : 0;
      notes.push({ at, length: eighths, pitch: step_pitch(key, Number.parseInt(name, 10)) + 12 + raised });
    }
    at += eighths;
  }
  return notes;
}

/** Returns the pitch of a chord's note that lies nearest to `near`. */
export function nearest(key: Key, note: number, near: number): number {
  const pitch = key.tonic + note;
  return pitch + 12 * Math.round((near - pitch) / 12);
}

/** Returns the highest note of the chord that lies at least a third below `pitch`. */
export const chord_note_below = (key: Key, chord: Chord, pitch: number): number =>
  Math.max(...chord.notes.map((note) => pitch - 3 - ((pitch - 3 - key.tonic - note + 120) % 12)));

/** Returns three notes of a chord, each as near as possible to a note of the chord before. */
export function lead_voices(key: Key, chord: Chord, before: readonly number[]): number[] {
  const orders = [
    [0, 1, 2],
    [1, 2, 0],
    [2, 0, 1],
  ];
  let best: number[] = [];
  let least = Number.POSITIVE_INFINITY;
  for (const order of orders) {
    const voices = order.map((index, voice) => nearest(key, chord.notes[index], before[voice]));
    const way = voices.reduce((sum, pitch, voice) => sum + Math.abs(pitch - before[voice]), 0);
    const is_clear = voices[0] < voices[1] && voices[1] < voices[2];
    if (way + (is_clear ? 0 : 20) < least) {
      least = way + (is_clear ? 0 : 20);
      best = voices;
    }
  }
  return best.sort((one, other) => one - other);
}
