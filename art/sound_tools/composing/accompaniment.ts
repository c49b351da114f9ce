// Makes what sounds under a tune: held chords, a figure that runs through them, the bass, and a second voice. Loudness
// is always a share of the passage's own.
import { type Chord, chord_note_below, type Key, lead_voices, nearest, type TuneNote } from './harmony.ts';
import { INSTRUMENTS, type Instrument, type InstrumentName } from './instruments.ts';
import { each_mark, type Rhythm } from './rhythms.ts';
import type { ScoreNote } from './score.ts';

/** Returns the root, third, fifth, octave and the third above it, from a low root upwards. */
function chord_ladder(key: Key, chord: Chord): number[] {
  const root = nearest(key, chord.notes[0], key.tonic);
  const above = (note: number) => root + ((note - chord.notes[0] + 12) % 12);
  return [root, above(chord.notes[1]), above(chord.notes[2]), root + 12, above(chord.notes[1]) + 12];
}

/** Returns the chord's root at the height at which basses play it. */
function low_root(key: Key, chord: Chord): number {
  const [root] = chord_ladder(key, chord);
  return root > 48 ? root - 12 : root;
}

export function held_chords(key: Key, instrument: InstrumentName, chords: Chord[]): ScoreNote[] {
  let voices = [key.tonic + 7, key.tonic + 12, key.tonic + 15];
  return chords.flatMap((chord) => {
    voices = lead_voices(key, chord, voices);
    const { at, length } = chord;
    return voices.map((pitch) => ({ instrument, at, length: length * 0.98, pitch, loudness: 0.6 }));
  });
}

/** Calls `use` for the marks of a bar's rhythm that fall into the chord. */
function marks_in(
  chord: Chord,
  bar: number,
  marks: string,
  use: (mark: number, at: number, place: number) => void,
) {
  const into_bar = chord.at % bar;
  each_mark(marks, (mark, place) => {
    if (place >= into_bar && place < into_bar + chord.length) use(mark, chord.at - into_bar + place, place);
  });
}

/** Short notes that keep the time. */
export function driving_figure(
  key: Key,
  instrument: InstrumentName,
  chords: Chord[],
  { bar, figures, accents }: Rhythm,
): ScoreNote[] {
  const notes: ScoreNote[] = [];
  for (const chord of chords) {
    const ladder = chord_ladder(key, chord);
    const figure = figures[[0, 1, 0, 2][Math.floor(chord.at / bar) % 4]];
    marks_in(chord, bar, figure, (rung, at, place) => {
      const loudness = 0.3 + 0.07 * Number(accents[place]);
      notes.push({ instrument, at, length: 0.55, pitch: ladder[rung], loudness });
    });
  }
  return notes;
}

/** Broken chords that ring on. */
export function calm_figure(
  key: Key,
  instrument: InstrumentName,
  chords: Chord[],
  rhythm: Rhythm,
): ScoreNote[] {
  const notes: ScoreNote[] = [];
  for (const chord of chords) {
    const ladder = chord_ladder(key, chord);
    marks_in(chord, rhythm.bar, rhythm.calm_figure, (rung, at) => {
      notes.push({ instrument, at, length: 2, pitch: ladder[rung] + 12, loudness: 0.72 });
    });
  }
  return notes;
}

/** Plays the roots in the bass's own rhythm. In a calm passage each root is struck once and rings. */
export function bass_line(key: Key, chords: Chord[], { bar, bass }: Rhythm, is_calm: boolean): ScoreNote[] {
  const notes: ScoreNote[] = [];
  const instrument = 'plucked_bass';
  for (const chord of chords) {
    const pitch = low_root(key, chord);
    const end = chord.at + chord.length;
    if (is_calm) notes.push({ instrument, at: chord.at, length: chord.length, pitch, loudness: 0.9 });
    else {
      marks_in(chord, bar, bass, (weight, at) => {
        const length = Math.min(1.6, end - at);
        notes.push({ instrument, at, length, pitch, loudness: 0.35 + 0.07 * weight });
      });
    }
  }
  return notes;
}

/** Plays the roots, held as long as their chords. */
export const held_roots = (key: Key, instrument: InstrumentName, chords: Chord[]): ScoreNote[] =>
  chords.map((chord) => ({
    instrument,
    at: chord.at,
    length: chord.length * 0.97,
    pitch: low_root(key, chord),
    loudness: 0.8,
  }));

const chord_at = (chords: Chord[], at: number) => chords.findLast((chord) => chord.at <= at)!;

/** Returns the tune once more, lower, in notes of the chords that accompany it. */
export const lower_voice = (key: Key, chords: Chord[], melody: readonly TuneNote[]): TuneNote[] =>
  melody.map((note) => ({ ...note, pitch: chord_note_below(key, chord_at(chords, note.at), note.pitch) }));

/** Adds a slow second voice in half bars. It plays chord notes near its last one, and avoids the note of the tune. */
export function second_voice(
  key: Key,
  instrument: InstrumentName,
  chords: Chord[],
  melody: readonly TuneNote[],
  { bar, half }: Rhythm,
): ScoreNote[] {
  const { higher = 0 }: Instrument = INSTRUMENTS[instrument];
  const notes: ScoreNote[] = [];
  const last_chord = chords.at(-1)!;
  let last = key.tonic + 3;
  for (let at = 0; at < last_chord.at + last_chord.length; at += at % bar ? bar - half : half) {
    const chord = chord_at(chords, at);
    const length = at % bar ? bar - half : half;
    const sung = melody.find((note) => note.at <= at && at < note.at + note.length)?.pitch ?? 0;
    const near = chord.notes
      .map((note) => nearest(key, note, last + 1))
      .sort((one, other) => Math.abs(one - last) - Math.abs(other - last));
    const in_reach = (pitch: number) => pitch >= key.tonic - 4 && pitch <= key.tonic + 13;
    const choices = near.filter((pitch) => (pitch - sung) % 12 !== 0 && in_reach(pitch));
    // The voice moves on where it can, instead of repeating its last note.
    const pitch = choices.find((choice) => choice !== last) ?? choices[0] ?? near[0];
    const before = notes.at(-1);
    if (before && last === pitch && at % bar) before.length += length;
    else notes.push({ instrument, at, length, pitch: pitch + higher, loudness: 0.72 });
    last = pitch;
  }
  return notes;
}
