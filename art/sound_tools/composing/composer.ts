// Makes the score of a battle theme from its tunes: who leads, what accompanies, and how the force grows and falls.
import { calm_figure, driving_figure, held_chords, second_voice } from './accompaniment.ts';
import { chords_of, type Key, melody_of, TUNE_BARS, type Tune, type TuneNote } from './harmony.ts';
import { INSTRUMENTS, type Instrument, type InstrumentName } from './instruments.ts';
import { answer_of, drum_bar, RHYTHMS, type Rhythm, type RhythmName } from './rhythms.ts';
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
  /** Half tones above the key. */
  shift?: number;
}

const PARTS: readonly PartName[] = ['verse', 'refrain', 'calm'];

/** The same way through every theme; what is heard on it differs. */
const FORM: readonly Passage[] = [
  { part: 'verse', force: 1, figure: 'short_strings', pad: 'violas' },
  { part: 'refrain', force: 2, figure: 'short_strings', pad: 'choir', counter: 'cellos' },
  { part: 'calm', force: 0, figure: 'harp', pad: 'violas' },
  {
    part: 'verse',
    force: 2,
    with: ['violins', 'flute'],
    figure: 'lute',
    pad: 'violas',
    counter: 'cellos',
    shift: 3,
  },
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
export const ROUNDS = { 6: 2, 8: 1 };

const LOUDNESS = [0.45, 0.62, 0.74, 0.9];

/** The leader's line; phrases swell towards their middle, and the first note of a bar carries weight. */
export function sing(
  instrument: InstrumentName,
  melody: readonly TuneNote[],
  bar: number,
  force: number,
): ScoreNote[] {
  const { higher = 0 }: Instrument = INSTRUMENTS[instrument];
  return melody.map(({ at, length, pitch }) => {
    const arch = Math.sin((Math.PI * (at % (4 * bar))) / (4 * bar));
    const high = (pitch - 62) / 40; // a higher note is played stronger
    const loudness = Math.min(1, force * (0.72 + 0.3 * arch + high * 0.3) + (at % bar ? 0 : 0.05));
    return { instrument, at, length: length * 0.96, pitch: pitch + higher, loudness };
  });
}

function play_passage(home: Theme, passage: Passage, leader: InstrumentName): ScoreNote[] {
  const theme = { ...home, tonic: home.tonic + (passage.shift ?? 0) };
  const rhythm: Rhythm = RHYTHMS[theme.rhythm];
  const tune = theme[passage.part];
  const chords = chords_of(theme, tune, rhythm.bar);
  const melody = melody_of(theme, tune);
  const force = LOUDNESS[passage.force];
  const notes = sing(leader, melody, rhythm.bar, force);
  const partner = passage.with?.find((name) => name !== leader);
  if (partner) notes.push(...sing(partner, melody, rhythm.bar, force * 0.72));

  // The first verse begins bare; the held chords join it in its second half.
  const held = passage.force === 1 ? chords.filter(({ at }) => at >= (TUNE_BARS / 2) * rhythm.bar) : chords;
  notes.push(...held_chords(theme, passage.pad === leader ? 'violas' : passage.pad, held, force));
  const figure = passage.force ? driving_figure : calm_figure;
  notes.push(...figure(theme, passage.figure, chords, rhythm, force));
  if (passage.counter && passage.counter !== leader) {
    notes.push(...second_voice(theme, passage.counter, chords, melody, rhythm.bar, force));
  }
  return notes;
}

export function compose(theme: Theme): Score {
  const rhythm: Rhythm = RHYTHMS[theme.rhythm];
  const notes: ScoreNote[] = [];
  const beats: DrumBeat[] = [];
  let start = 0;
  for (let round = 0; round < ROUNDS[rhythm.bar]; round++) {
    for (const passage of FORM) {
      const leader = theme.leads[(PARTS.indexOf(passage.part) + round) % PARTS.length];
      for (const note of play_passage(theme, passage, leader)) notes.push({ ...note, at: start + note.at });
      if (passage.force === 3) beats.push({ drum: 'gong', at: start, loudness: 0.5 });
      for (let bar = 1; bar <= TUNE_BARS; bar++) {
        const usual = bar % 2 ? rhythm.drums[passage.force] : answer_of(rhythm.drums[passage.force]);
        const pattern = bar === TUNE_BARS && passage.force ? rhythm.turn : usual;
        drum_bar(beats, pattern, start, 0.55 + 0.15 * passage.force);
        start += rhythm.bar;
      }
    }
  }
  return { length: start, pace: theme.pace, notes, beats };
}
