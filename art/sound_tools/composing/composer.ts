// Makes the score of a battle theme from its tunes: who leads, what accompanies, and how the force grows and falls.
import type { Drum } from '../orchestra/drums.ts';
import {
  type Chord,
  chords_of,
  type Key,
  lead_voices,
  melody_of,
  nearest,
  type Tune,
  type TuneNote,
} from './harmony.ts';
import { INSTRUMENTS, type Instrument, type InstrumentName } from './instruments.ts';
import { RHYTHMS, type Rhythm, type RhythmName } from './rhythms.ts';
import type { DrumBeat, Score, ScoreNote } from './score.ts';

export interface Theme extends Key {
  rhythm: RhythmName;
  /** Eighths a minute. */
  pace: number;
  /** Who sings the verse, the refrain and the calm part. */
  leads: readonly [InstrumentName, InstrumentName, InstrumentName];
  verse: Tune;
  refrain: Tune;
  calm: Tune;
}

type PartName = 'verse' | 'refrain' | 'calm';

interface Passage {
  part: PartName;
  /** 0 calm to 3 full force; chooses the drums too. */
  force: 0 | 1 | 2 | 3;
  /** Joins the leader; the second one when the first leads already. */
  with?: readonly [InstrumentName, InstrumentName];
  figure: InstrumentName;
  pad: InstrumentName;
  counter?: InstrumentName;
}

const BARS = 8;
const PARTS: readonly PartName[] = ['verse', 'refrain', 'calm'];

/** The same way through every theme; what is heard on it differs. */
const FORM: readonly Passage[] = [
  { part: 'verse', force: 1, figure: 'short_strings', pad: 'violas' },
  { part: 'refrain', force: 2, figure: 'short_strings', pad: 'choir', counter: 'cellos' },
  { part: 'calm', force: 0, figure: 'harp', pad: 'violas' },
  { part: 'verse', force: 2, with: ['violins', 'flute'], figure: 'lute', pad: 'violas', counter: 'cellos' },
  {
    part: 'refrain',
    force: 3,
    with: ['trumpets', 'violins'],
    figure: 'short_strings',
    pad: 'choir',
    counter: 'horns',
  },
];

/** A theme in short bars goes this way twice; the second time the leaders change places. */
const ROUNDS = { 6: 2, 8: 1 };

const LOUDNESS = [0.45, 0.62, 0.74, 0.9];

const each_mark = (marks: string, use: (value: number, at: number) => void) => {
  for (let at = 0; at < marks.length; at++) if (marks[at] !== '.') use(Number(marks[at]), at);
};

/** Root, third, fifth, octave and the third above it, from a low root upwards. */
function chord_ladder(key: Key, chord: Chord): number[] {
  const root = nearest(key, chord.notes[0], key.tonic);
  const above = (note: number) => root + ((note - chord.notes[0] + 12) % 12);
  return [root, above(chord.notes[1]), above(chord.notes[2]), root + 12, above(chord.notes[1]) + 12];
}

function accompany(key: Key, passage: Passage, rhythm: Rhythm, chords: Chord[], start: number): ScoreNote[] {
  const notes: ScoreNote[] = [];
  const force = LOUDNESS[passage.force];
  const is_calm = passage.force === 0;
  let voices = [key.tonic + 7, key.tonic + 12, key.tonic + 15];
  for (const chord of chords) {
    voices = lead_voices(key, chord, voices);
    // The first verse begins bare; the chords join it in its second half.
    const is_bare = passage.force === 1 && chord.at < (BARS / 2) * rhythm.bar;
    for (const pitch of is_bare ? [] : voices) {
      notes.push({
        instrument: passage.pad,
        at: start + chord.at,
        length: chord.length * 0.98,
        pitch,
        loudness: force * 0.6,
      });
    }
    const ladder = chord_ladder(key, chord);
    const in_bar = chord.at % rhythm.bar;
    const within = (at: number) => at >= in_bar && at < in_bar + chord.length;
    each_mark(is_calm ? rhythm.calm_figure : rhythm.figure, (rung, at) => {
      if (!within(at)) return;
      const accent = is_calm ? 6 : Number(rhythm.accents[at]);
      notes.push({
        instrument: passage.figure,
        at: start + chord.at - in_bar + at,
        length: is_calm ? 2 : 0.55,
        pitch: ladder[rung] + (is_calm ? 12 : 0),
        loudness: force * (0.3 + 0.07 * accent),
      });
    });
    const bass = ladder[0] - (ladder[0] > 48 ? 12 : 0);
    each_mark(is_calm ? '9' : rhythm.bass, (weight, at) => {
      if (!within(at) && !(is_calm && at === 0)) return;
      notes.push({
        instrument: 'plucked_bass',
        at: start + chord.at - in_bar + Math.max(at, is_calm ? in_bar : 0),
        length: is_calm ? chord.length : 1.6,
        pitch: bass,
        loudness: force * (0.35 + 0.07 * weight),
      });
    });
  }
  return notes;
}

/** A slow second voice in half bars: chord notes near the last one, never the note that the leader sings. */
function second_voice(
  key: Key,
  instrument: InstrumentName,
  chords: Chord[],
  melody: readonly TuneNote[],
  bar: number,
  force: number,
): ScoreNote[] {
  const notes: ScoreNote[] = [];
  let last = key.tonic + 3;
  for (let at = 0; at < bar * BARS; at += bar / 2) {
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

/** The leader's line; phrases swell towards their middle, and the first note of a bar carries weight. */
function sing(
  instrument: InstrumentName,
  melody: readonly TuneNote[],
  bar: number,
  start: number,
  force: number,
): ScoreNote[] {
  const { higher = 0 }: Instrument = INSTRUMENTS[instrument];
  return melody.map(({ at, length, pitch }) => {
    const arch = Math.sin((Math.PI * (at % (4 * bar))) / (4 * bar));
    const loudness = Math.min(1, force * (0.92 + 0.12 * arch) + (at % bar ? 0 : 0.05));
    return { instrument, at: start + at, length: length * 0.96, pitch: pitch + higher, loudness };
  });
}

function drum(rhythm: Rhythm, force: Passage['force'], start: number): DrumBeat[] {
  const beats: DrumBeat[] = [];
  for (let bar = 0; bar < BARS; bar++) {
    const pattern = bar === BARS - 1 && force ? rhythm.turn : rhythm.drums[force];
    for (const [name, marks] of Object.entries(pattern) as [Drum, string][]) {
      each_mark(marks, (weight, at) => {
        const loudness = (weight / 9) * (0.55 + 0.15 * force);
        beats.push({ drum: name, at: start + bar * rhythm.bar + at, loudness });
      });
    }
  }
  if (force === 3) beats.push({ drum: 'gong', at: start, loudness: 0.5 });
  return beats;
}

export function compose(theme: Theme): Score {
  const rhythm: Rhythm = RHYTHMS[theme.rhythm];
  const notes: ScoreNote[] = [];
  const beats: DrumBeat[] = [];
  const rounds = ROUNDS[rhythm.bar];
  let start = 0;
  for (let round = 0; round < rounds; round++) {
    for (const passage of FORM) {
      const tune = theme[passage.part];
      const chords = chords_of(theme, tune, rhythm.bar);
      const melody = melody_of(theme, tune);
      const force = LOUDNESS[passage.force];
      const leader = theme.leads[(PARTS.indexOf(passage.part) + round) % PARTS.length];
      const partner = passage.with?.find((name) => name !== leader);
      notes.push(...sing(leader, melody, rhythm.bar, start, force));
      if (partner) notes.push(...sing(partner, melody, rhythm.bar, start, force * 0.72));
      const pad = passage.pad === leader ? 'violas' : passage.pad;
      notes.push(...accompany(theme, { ...passage, pad }, rhythm, chords, start));
      if (passage.counter && passage.counter !== leader) {
        const second = second_voice(theme, passage.counter, chords, melody, rhythm.bar, force);
        for (const note of second) notes.push({ ...note, at: start + note.at });
      }
      beats.push(...drum(rhythm, passage.force, start));
      start += BARS * rhythm.bar;
    }
  }
  return { length: start, pace: theme.pace, notes, beats };
}

/** A call of five long bars for the time before the battle; its last bar leans on the dominant and leads into a theme. */
export function compose_call(theme: Theme): Score {
  const rhythm: Rhythm = RHYTHMS[theme.rhythm];
  const bar = rhythm.bar * ROUNDS[rhythm.bar];
  const key = theme.tonic;
  const notes: ScoreNote[] = [];
  const beats: DrumBeat[] = [{ drum: 'gong', at: 0, loudness: 0.7 }];
  const play = (instrument: InstrumentName, at: number, length: number, pitch: number, loudness: number) =>
    notes.push({ instrument, at, length, pitch, loudness });

  // The horns call, a fifth and an octave; the trumpets answer them.
  const half = bar / 2;
  for (const [at, length, step] of [
    [0, half - 1, 0],
    [half - 1, 1, 0],
    [half, half, 7],
  ]) {
    play('horns', at, length, key + 12 + step, 0.7);
    play('horns', bar + at, length, key + 12 + step, 0.8);
    play('trumpets', bar + at, length, key + 19 + (step ? 5 : 0), 0.75);
  }
  // Then they all sing the start of the verse.
  const opening = melody_of(theme, theme.verse).filter((note) => note.at < 2 * bar);
  notes.push(
    ...sing('trumpets', opening, bar, 2 * bar, 0.85),
    ...sing('violins', opening, bar, 2 * bar, 0.7),
  );
  for (const chord of chords_of(theme, theme.verse, bar).filter((other) => other.at < 2 * bar)) {
    for (const note of chord.notes) {
      play('choir', 2 * bar + chord.at, chord.length, nearest(theme, note, key + 9), 0.6);
    }
    play('cellos', 2 * bar + chord.at, chord.length, nearest(theme, chord.notes[0], key - 6), 0.75);
  }
  for (const step of [7, 14, 19]) play('horns', 4 * bar, bar, key + step, 0.85);
  for (const step of [19, 26]) play('violins', 4 * bar, bar, key + step, 0.8);
  play('cellos', 0, 2 * bar, key - 12, 0.6);
  play('cellos', 4 * bar, bar, key - 5, 0.8);

  for (let index = 0; index < 4; index++) {
    const pattern = rhythm.drums[index < 2 ? 1 : 2];
    for (const [name, marks] of Object.entries(pattern) as [Drum, string][]) {
      each_mark(marks, (weight, at) =>
        beats.push({ drum: name, at: index * bar + at, loudness: weight / 11 }),
      );
    }
  }
  for (let at = 0; at < bar; at += 0.5) {
    const growing = 0.25 + (0.6 * at) / bar;
    beats.push({ drum: 'side_drum', at: 4 * bar + at, loudness: growing });
    if (at % 1 === 0) beats.push({ drum: 'war_drum', at: 4 * bar + at, loudness: growing });
  }
  return { length: 5 * bar, pace: theme.pace, notes, beats };
}
