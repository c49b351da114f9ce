// Reads the frames of sequences.
import type { Frame, FrameHeader, Sequence } from '../resources/animation_data.ts';

export type SequenceTable = Record<string, Sequence | undefined>;

export const header_of = (frame: Frame | 0): FrameHeader | undefined =>
  frame ? (frame[0] as FrameHeader | undefined) : undefined;

/** Returns true when a sequence has frames. One that is only [0] stands for a sequence that the model lacks. */
export const has_frames = (sequence: Sequence | undefined): boolean =>
  sequence !== undefined && sequence.length > 1;

/** Returns the number of a sequence's last frame. */
export const last_frame = (sequence: Sequence | undefined): number => (sequence ? sequence.length - 1 : 0);

/** Returns a frame, or undefined if the sequence ends there: past its end, without a header, or empty at the end. */
export function playable_frame(sequence: Sequence | undefined, index: number): Frame | undefined {
  const frame = sequence?.[index];
  if (!frame) return undefined;
  const header = header_of(frame);
  if (header?.[0] === undefined) return undefined;
  const closing = header[0] === 0 && header.length === 1 && !sequence[index + 1];
  return closing ? undefined : frame;
}
