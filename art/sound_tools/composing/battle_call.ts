// Makes the call that is heard while the armies are placed. Its last bar builds up and leads into a theme.
import { sing, type Theme } from './composer.ts';
import { chords_of, melody_of, nearest } from './harmony.ts';
import { INSTRUMENTS, type Instrument, type InstrumentName } from './instruments.ts';
import { drum_bar } from './rhythms.ts';
import type { DrumBeat, Score, ScoreNote } from './score.ts';

/** Length in bars: four of music, one for the last chord, and a quarter for a breath. */
const BARS = 5.25;
const SHORTEST_BAR = 1.6; // s

export function compose_call(theme: Theme): Score {
  const { rhythm, pace, heralds, tunes } = theme;
  const bar = (rhythm.bar * 60) / pace < SHORTEST_BAR ? 2 * rhythm.bar : rhythm.bar;
  const key = theme.tonic;
  const notes: ScoreNote[] = [];
  const play = (instrument: InstrumentName, at: number, length: number, pitch: number, loudness: number) => {
    const { higher = 0 }: Instrument = INSTRUMENTS[instrument];
    notes.push({ instrument, at, length, pitch: pitch + higher, loudness });
  };

  // The heralds call from the key note up to the fifth; the second time others join them higher up.
  const half = bar / 2;
  const ground = key < 48 ? key : key - 12;
  for (const [at, length, step] of [
    [0, half - 1, 0],
    [half - 1, 1, 0],
    [half, half, 7],
  ]) {
    play(heralds[0], at, length, key + 12 + step, 0.7);
    play(heralds[0], bar + at, length, key + 12 + step, 0.8);
    play(heralds[1], bar + at, length, key + 19 + (step ? 5 : 0), 0.75);
  }
  play('cellos', 0, 2 * bar, ground, 0.6);

  // Then all play the start of the verse.
  const opening = melody_of(theme, tunes.verse).filter((note) => note.at < 2 * bar);
  const chords = chords_of(theme, tunes.verse, rhythm.bar).filter((chord) => chord.at < 2 * bar);
  for (const note of [...sing(heralds[1], opening, bar, 0.85), ...sing('violins', opening, bar, 0.65)]) {
    notes.push({ ...note, at: 2 * bar + note.at });
  }
  for (const { at, length, notes: tones } of chords) {
    for (const tone of tones) play('choir', 2 * bar + at, length, nearest(theme, tone, key - 3), 0.6);
    play('cellos', 2 * bar + at, length, nearest(theme, tones[0], 43), 0.75);
  }

  // Everything waits on the fifth, without a third, so that any theme may follow, in any key. The chord is held for
  // half a bar, struck once more and left to ring out, so that nothing is cut off when the theme begins.
  for (const [at, length, force] of [
    [0, half, 0.8],
    [half, 0.8, 0.95],
  ]) {
    for (const step of [7, 14, 19]) play('horns', 4 * bar + at, length, key + step, force);
    for (const step of [7, 14]) play('violins', 4 * bar + at, length, key + step, force);
    play('cellos', 4 * bar + at, length, ground + 7, force);
  }

  const beats: DrumBeat[] = [{ drum: 'gong', at: 0, loudness: 0.7 }];
  for (let start = 0; start < 4 * bar; start += rhythm.bar) {
    drum_bar(beats, rhythm.drums[start < 2 * bar ? 1 : 2][0], start, 0.8);
  }
  for (let at = 0; at <= half; at += 0.5) {
    const growing = 0.25 + (0.7 * at) / half;
    beats.push({ drum: 'side_drum', at: 4 * bar + at, loudness: growing });
    if (at % 1 === 0) beats.push({ drum: 'war_drum', at: 4 * bar + at, loudness: growing });
  }
  return { length: BARS * bar, pace, notes, beats };
}
