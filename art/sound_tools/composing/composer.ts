// Makes the score of a battle theme from its tunes. Each passage of its form says which instruments play the tune,
// which answer, which accompany them, and how the force grows or falls.
import {
  bass_line,
  calm_figure,
  driving_figure,
  held_chords,
  held_roots,
  lower_voice,
  second_voice,
} from './accompaniment.ts';
import { bars_of, chords_of, type Key, melody_of, type Tune, type TuneNote } from './harmony.ts';
import { INSTRUMENTS, type Instrument, type InstrumentName } from './instruments.ts';
import { drum_bar, type Rhythm } from './rhythms.ts';
import type { DrumBeat, Score, ScoreNote } from './score.ts';

export interface Passage<TuneName extends string = string> {
  tune: TuneName;
  /** Loudness at its start and at its end, 0 to 1. */
  force: readonly [from: number, to: number];
  /** Which drums play, from 0 (calm) to 3 (full). With 0 the accompanying figure is calm too. */
  drums: 0 | 1 | 2 | 3;
  /** Instruments that play the tune; the first is the loudest. */
  lead: readonly InstrumentName[];
  /** Instruments that play every second phrase of two bars in place of the leaders. */
  answer?: readonly InstrumentName[];
  /** Plays along below the tune, in notes of the chords. */
  below?: InstrumentName;
  counter?: InstrumentName;
  pad?: InstrumentName;
  figure?: InstrumentName;
  /** Holds the roots of the chords. */
  ground?: InstrumentName;
  /** Semitones above the key. */
  shift?: number;
  /** True when drums and accompaniment pause for the last half bar. */
  pause?: boolean;
}

export interface Theme<TuneName extends string = string> extends Key {
  rhythm: Rhythm;
  /** Eighths a minute. */
  pace: number;
  /** The instrument that calls the armies to their places, and the one that joins in higher up. */
  heralds: readonly [InstrumentName, InstrumentName];
  tunes: Readonly<Record<TuneName | 'verse', Tune>>;
  form: readonly Passage<TuneName | 'verse'>[];
}

/** Lets a theme's form name only tunes that it has. */
export const define_theme = <TuneName extends string>(theme: Theme<TuneName>): Theme => theme;

/**
 * Plays a melody on one instrument. Phrases swell towards their middle and their highest note, and the first note of a
 * bar carries weight.
 */
export function sing(
  instrument: InstrumentName,
  melody: readonly TuneNote[],
  bar: number,
  share: number,
): ScoreNote[] {
  const { higher = 0 }: Instrument = INSTRUMENTS[instrument];
  return melody.map(({ at, length, pitch }) => {
    const arch = Math.sin((Math.PI * (at % (4 * bar))) / (4 * bar));
    const loudness = share * (0.7 + 0.3 * arch + (pitch - 62) / 50 + (at % bar ? 0 : 0.06));
    return { instrument, at, length: length * 0.96, pitch: pitch + higher, loudness };
  });
}

function play_passage(home: Theme, passage: Passage): ScoreNote[] {
  const { lead, answer = lead, below, counter, pad, figure, ground } = passage;
  const theme = { ...home, tonic: home.tonic + (passage.shift ?? 0) };
  const { rhythm } = theme;
  const tune = theme.tunes[passage.tune];
  const chords = chords_of(theme, tune, rhythm.bar);
  const melody = melody_of(theme, tune);
  const length = bars_of(tune) * rhythm.bar;

  const is_answer = ({ at }: TuneNote) => Math.floor(at / (2 * rhythm.bar)) % 2 === 1;
  const called = melody.filter((note) => !is_answer(note));
  const answered = melody.filter(is_answer);
  const sung = [
    ...lead.flatMap((name, index) => sing(name, called, rhythm.bar, index ? 0.75 : 1)),
    ...answer.flatMap((name, index) => sing(name, answered, rhythm.bar, index ? 0.75 : 1)),
  ];
  if (below) sung.push(...sing(below, lower_voice(theme, chords, melody), rhythm.bar, 0.75));

  const played = bass_line(theme, chords, rhythm, !passage.drums);
  if (counter) played.push(...second_voice(theme, counter, chords, melody, rhythm));
  if (pad) played.push(...held_chords(theme, pad, chords));
  if (ground) played.push(...held_roots(theme, ground, chords));
  if (figure) played.push(...(passage.drums ? driving_figure : calm_figure)(theme, figure, chords, rhythm));

  const end = played_length(theme, passage);
  const accompaniment = played
    .filter(({ at }) => at < end)
    .map((note) => ({ ...note, length: Math.min(note.length, end - note.at) }));
  return [...sung, ...accompaniment].map((note) => ({
    ...note,
    loudness: Math.min(1, note.loudness * force_at(passage, note.at / length)),
  }));
}

/** Returns for how many eighths the accompaniment plays. */
function played_length({ rhythm: { bar, half }, tunes }: Theme, { tune, pause }: Passage): number {
  return bars_of(tunes[tune]) * bar - (pause ? bar - half : 0);
}

const force_at = ({ force: [from, to] }: Passage, part: number) => from + (to - from) * part;

/** Seconds that a cymbal swells before a passage of full force. */
const RISE = 1.8;

function drum_passage(beats: DrumBeat[], theme: Theme, passage: Passage, start: number) {
  const { rhythm, pace, tunes } = theme;
  const bars = bars_of(tunes[passage.tune]);
  const played: DrumBeat[] = [];
  if (passage.drums === 3) {
    beats.push({ drum: 'gong', at: start, loudness: 0.5 }, { drum: 'cymbal', at: start, loudness: 0.8 });
    beats.push({ drum: 'rise', at: start - (RISE * pace) / 60, loudness: 0.7 });
  }
  for (let bar = 0; bar < bars; bar++) {
    const usual = rhythm.drums[passage.drums];
    const pattern = bar === bars - 1 && passage.drums ? rhythm.turn : usual[bar % usual.length];
    drum_bar(played, pattern, start + bar * rhythm.bar, 0.3 + 0.7 * force_at(passage, bar / bars));
  }
  const end = start + played_length(theme, passage);
  beats.push(...played.filter(({ at }) => at < end));
}

export function compose(theme: Theme): Score {
  const notes: ScoreNote[] = [];
  const beats: DrumBeat[] = [];
  let start = 0;
  for (const passage of theme.form) {
    for (const note of play_passage(theme, passage)) notes.push({ ...note, at: start + note.at });
    drum_passage(beats, theme, passage, start);
    start += bars_of(theme.tunes[passage.tune]) * theme.rhythm.bar;
  }
  return { length: start, pace: theme.pace, notes, beats };
}
