// How a rhythm is written: each text is one bar, each character one eighth. A digit is the loudness, a dot a rest.
import type { Drum } from '../orchestra/drums.ts';
import type { DrumBeat } from './score.ts';

export type Beats = Partial<Record<Drum, string>>;

export interface Rhythm {
  /** Eighths in a bar, and how many of them come before its second strong beat. */
  bar: number;
  half: number;
  bass: string;
  /**
   * Which note of the chord the accompaniment plays: 0 root, 1 third, 2 fifth, 3 octave, 4 third above it. The first
   * figure is heard in every second bar; the others take turns in between.
   */
  figures: readonly [string, string, string];
  accents: string;
  /** Notes of the harp in calm passages, counted like those of the figures. */
  calm_figure: string;
  /** Drum patterns from calm to full force. Where there are two bars, they take turns. */
  drums: readonly [calm: Beats[], light: Beats[], strong: Beats[], full: Beats[]];
  /** Last bar before a new passage. */
  turn: Beats;
}

/** Calls `use` for every digit in one bar of a rhythm; rests are skipped. */
export function each_mark(marks: string, use: (value: number, at: number) => void) {
  for (let at = 0; at < marks.length; at++) if (marks[at] !== '.') use(Number(marks[at]), at);
}

/** Adds one bar of drums; `force` scales the digits, of which 9 is the loudest. */
export function drum_bar(beats: DrumBeat[], pattern: Beats, start: number, force: number) {
  for (const [drum, marks] of Object.entries(pattern) as [Drum, string][]) {
    each_mark(marks, (weight, at) => beats.push({ drum, at: start + at, loudness: (weight / 9) * force }));
  }
}
