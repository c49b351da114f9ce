// What sounds under a tune: held chords, a figure that runs through them, the bass, and a second voice.
import { type Chord, type Key, lead_voices, nearest, TUNE_BARS, type TuneNote } from './harmony.ts';
import type { InstrumentName } from './instruments.ts';
import { each_mark, type Rhythm } from './rhythms.ts';
import type { ScoreNote } from './score.ts';

/** Root, third, fifth, octave and the third above it, from a low root upwards. */
function chord_ladder(key: Key, chord: Chord): number[] {
  const root = nearest(key, chord.notes[0], key.tonic);
  const above = (note: number) => root + ((note - chord.notes[0] + 12) % 12);
  return [root, above(chord.notes[1]), above(chord.notes[2]), root + 12, above(chord.notes[1]) + 12];
}

export function held_chords(
  key: Key,
  instrument: InstrumentName,
  chords: Chord[],
  force: number,
): ScoreNote[] {
  let voices = [key.tonic + 7, key.tonic + 12, key.tonic + 15];
  return chords.flatMap((chord) => {
    voices = lead_voices(key, chord, voices);
    const { at, length } = chord;
    return voices.map((pitch) => ({ instrument, at, length: length * 0.98, pitch, loudness: force * 0.6 }));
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
  rhythm: Rhythm,
  force: number,
): ScoreNote[] {
  const notes: ScoreNote[] = [];
  for (const chord of chords) {
    const ladder = chord_ladder(key, chord);
    const marks = [rhythm.figure, ...(rhythm.more_figures ?? [])];
    const figure = marks[[0, 1, 0, 2][Math.floor(chord.at / rhythm.bar) % 4] % marks.length];
    marks_in(chord, rhythm.bar, figure, (rung, at, place) => {
      const loudness = force * (0.3 + 0.07 * Number(rhythm.accents[place]));
      notes.push({ instrument, at, length: 0.55, pitch: ladder[rung], loudness });
    });
    const low = ladder[0] - (ladder[0] > 48 ? 12 : 0);
    marks_in(chord, rhythm.bar, rhythm.bass, (weight, at) => {
      const loudness = force * (0.35 + 0.07 * weight);
      const length = Math.min(1.6, chord.at + chord.length - at);
      notes.push({ instrument: 'plucked_bass', at, length, pitch: low, loudness });
    });
  }
  return notes;
}

/** Broken chords that ring on, over one bass note each. */
export function calm_figure(
  key: Key,
  instrument: InstrumentName,
  chords: Chord[],
  rhythm: Rhythm,
  force: number,
): ScoreNote[] {
  const notes: ScoreNote[] = [];
  for (const chord of chords) {
    const ladder = chord_ladder(key, chord);
    marks_in(chord, rhythm.bar, rhythm.calm_figure, (rung, at) => {
      notes.push({ instrument, at, length: 2, pitch: ladder[rung] + 12, loudness: force * 0.72 });
    });
    const low = ladder[0] - (ladder[0] > 48 ? 12 : 0);
    notes.push({
      instrument: 'plucked_bass',
      at: chord.at,
      length: chord.length,
      pitch: low,
      loudness: force,
    });
  }
  return notes;
}

/** A slow second voice in half bars: chord notes near the last one, never the note that the leader sings. */
export function second_voice(
  key: Key,
  instrument: InstrumentName,
  chords: Chord[],
  melody: readonly TuneNote[],
  bar: number,
  force: number,
): ScoreNote[] {
  const notes: ScoreNote[] = [];
  let last = key.tonic + 3;
  for (let at = 0; at < bar * TUNE_BARS; at += bar / 2) {
    const chord = chords.findLast((other) => other.at <= at)!;
    const sung = melody.find((note) => note.at <= at && at < note.at + note.length)?.pitch ?? 0;
    const near = chord.notes
      .map((note) => nearest(key, note, last + 1))
      .sort((one, other) => Math.abs(one - last) - Math.abs(other - last));
    const in_reach = (pitch: number) => pitch >= key.tonic - 4 && pitch <= key.tonic + 13;
    const choices = near.filter((pitch) => (pitch - sung) % 12 !== 0 && in_reach(pitch));
    // It rather moves a step than stands still.
    const pitch = choices.find((choice) => choice !== last) ?? choices[0] ?? near[0];
    const before = notes.at(-1);
    if (before?.pitch === pitch && at % bar) before.length += bar / 2;
    else notes.push({ instrument, at, length: bar / 2, pitch, loudness: force * 0.72 });
    last = pitch;
  }
  return notes;
}
