// The score of a piece: which notes and drum beats are played when.
import type { Drum } from '../orchestra/drums.ts';
import type { InstrumentName } from './instruments.ts';

export interface ScoreNote {
  instrument: InstrumentName;
  /** In eighths from the start of the piece. */
  at: number;
  length: number;
  /** As a MIDI number. */
  pitch: number;
  loudness: number;
}

export interface DrumBeat {
  drum: Drum;
  at: number;
  loudness: number;
}

export interface Score {
  /** Eighths in the whole piece. */
  length: number;
  /** Eighths a minute. */
  pace: number;
  notes: ScoreNote[];
  beats: DrumBeat[];
}
