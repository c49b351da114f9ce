// Rhythms of the battle music. Each text is one bar, each character one eighth: a digit is the loudness, a dot a rest.
import type { Drum } from '../orchestra/drums.ts';
import type { DrumBeat } from './score.ts';

type Beats = Partial<Record<Drum, string>>;

export interface Rhythm {
  /** Eighths in a bar. */
  bar: 6 | 8;
  bass: string;
  /** Which note of the chord the accompaniment plays: 0 root, 1 third, 2 fifth, 3 octave, 4 third above it. */
  figure: string;
  accents: string;
  /** For every second bar, and for every fourth. */
  more_figures?: readonly [string, string];
  /** Notes of the harp in calm parts, counted like those of the figure. */
  calm_figure: string;
  /** From calm to full force. */
  drums: readonly [Beats, Beats, Beats, Beats];
  /** Last bar before a new part. */
  turn: Beats;
}

export const RHYTHMS = {
  march: {
    bar: 8,
    bass: '9..5..7.',
    figure: '02320232',
    more_figures: ['0.32.343', '2343..2.'],
    accents: '85675867',
    calm_figure: '0.2.3.4.',
    drums: [
      { frame_drum: '5...3.2.' },
      { war_drum: '7.......', frame_drum: '6..4..5.' },
      { war_drum: '9.....6.', frame_drum: '7..53.5.', shaker: '52435243' },
      { war_drum: '9..6..7.', frame_drum: '7.35.355', side_drum: '..5...56', shaker: '52435243' },
    ],
    turn: { war_drum: '8..7.7.8', side_drum: '4.445566', frame_drum: '7..5....' },
  },
  storm: {
    bar: 8,
    bass: '9.6.9.6.',
    figure: '00230023',
    accents: '95779577',
    calm_figure: '0.23..4.',
    drums: [
      { frame_drum: '4.......' },
      { war_drum: '8...5...', frame_drum: '..5...55' },
      { war_drum: '9..7..5.', frame_drum: '..6.5.6.', rim: '3.3.3.33' },
      { war_drum: '9..7.77.', side_drum: '..7...75', frame_drum: '6.5.6.55' },
    ],
    turn: { war_drum: '9.9.8888', side_drum: '34455667' },
  },
  gallop: {
    bar: 6,
    bass: '9..7.5',
    figure: '023203',
    accents: '957856',
    calm_figure: '0.23.4',
    drums: [
      { frame_drum: '5..3..' },
      { war_drum: '7.....', frame_drum: '6..5.4' },
      { war_drum: '9..5..', frame_drum: '6.45.4', shaker: '524524' },
      { war_drum: '9..7.5', frame_drum: '7.46.5', side_drum: '...6.5' },
    ],
    turn: { war_drum: '8..777', side_drum: '456677' },
  },
  ritual: {
    bar: 8,
    bass: '9.....6.',
    figure: '0.2.0.32',
    accents: '8.6.7.56',
    calm_figure: '0...3.2.',
    drums: [
      { war_drum: '5.......' },
      { war_drum: '8..5....', rim: '..3..3..' },
      { war_drum: '9..5..5.', frame_drum: '..6.4.6.', rim: '3..3..3.' },
      { war_drum: '9..7..7.', frame_drum: '..7.5.75', anvil: '....6...' },
    ],
    turn: { war_drum: '9...7.89', frame_drum: '....5566' },
  },
} as const satisfies Record<string, Rhythm>;

export type RhythmName = keyof typeof RHYTHMS;

/** Reads one bar of a rhythm; rests are passed over. */
export function each_mark(marks: string, use: (value: number, at: number) => void) {
  for (let at = 0; at < marks.length; at++) if (marks[at] !== '.') use(Number(marks[at]), at);
}

/** The same bar as an answer: its second half comes first, but for the downbeat. */
export const answer_of = (pattern: Beats): Beats =>
  Object.fromEntries(
    Object.entries(pattern).map(([drum, marks]) => {
      const half = marks.length / 2;
      return [drum, marks[0] + marks.slice(half + 1) + marks.slice(half, half + 1) + marks.slice(1, half)];
    }),
  );

/** Adds one bar of drums; `force` scales the digits, of which 9 is the loudest. */
export function drum_bar(beats: DrumBeat[], pattern: Beats, start: number, force: number) {
  for (const [drum, marks] of Object.entries(pattern) as [Drum, string][]) {
    each_mark(marks, (weight, at) => beats.push({ drum, at: start + at, loudness: (weight / 9) * force }));
  }
}
