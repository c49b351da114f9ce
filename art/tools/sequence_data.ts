// Makes the sequences of a figure, as its data file holds them: each frame lists the parts that have changed.
import type { Frame, FrameHeader, Sequence } from '../../src/engine/resources/animation_data.ts';
import type { Figure, StancePart } from './figure.ts';
import { flying_parts, leaving_place, make_track } from './flight.ts';
import { keys_of_frame, type PartKey, rest_keys, type SequencePlan } from './part_keys.ts';

/** All sequences that a creature's file lists, in this order, including those that are never played. */
export const CREATURE_SEQUENCES = [
  'die',
  'back',
  'free2',
  'free1',
  'stopwalk',
  'walk',
  'shoot2',
  'shoot',
  'cast2',
  'cast',
  'attack2',
  'attack',
];

function tracks_of({ figure: { facts }, stance, motion: { flight, tracks = [] } }: SequencePlan) {
  if (!flight) return [...tracks];
  const flights = flying_parts(flight).map((name) => {
    const arrow = stance.find((part) => part?.name === name);
    if (!arrow) throw new Error(`"${name}" flies, but is no part`);
    return make_track(
      flight,
      arrow.id,
      leaving_place(flight, facts, stance, arrow.id),
      facts.parts[arrow.id].scale,
    );
  });
  return [...tracks, ...flights];
}

function make_header(plan: SequencePlan, frame: number, count: number): FrameHeader {
  const { motion, fixed } = plan;
  const order = motion.orders?.[frame] ?? fixed.orders?.[frame] ?? 0;
  const speed = fixed.speeds?.[frame - 1] ?? motion.speeds?.[frame - 1] ?? 0;
  const tracks = frame === 1 ? tracks_of(plan) : [];
  if (tracks.length) return [count, order, speed, tracks];
  if (speed) return [count, order, speed];
  return order ? [count, order] : [count];
}

/**
 * Returns the number of records after the leading 0. Where the facts leave it open, the motion decides: by default one
 * for each pose, and the closing [[0]].
 */
function length_of({ figure, name, motion, fixed }: SequencePlan): number {
  const own = motion.frames ?? motion.poses.length + 1;
  const length = fixed.open_end ? own : (fixed.frames ?? own);
  if (motion.poses.length <= length) return length;
  throw new Error(`${figure.name} ${name}: ${motion.poses.length} poses for ${length} frames`);
}

/**
 * Smaller changes don't count as movement: the first is for the numbers a to d, the second for tx and ty (art units).
 */
const TURN_UNSEEN = 0.02;
const MOVE_UNSEEN = 1.5;

/** Throws an error if a part has moved in a frame that may not list it. */
function expect_still({ figure, stance, name }: SequencePlan, frame: number, key: PartKey, latest: PartKey) {
  const moves = key.some(
    (value, index) => Math.abs(value - latest[index]) > (index < 5 ? TURN_UNSEEN : MOVE_UNSEEN),
  );
  if (moves) {
    throw new Error(`${figure.name} ${name} ${frame}: ${stance[key[0]].name} moves from ${latest} to ${key}`);
  }
}

function make_frames(plan: SequencePlan): Frame[] {
  const { name, motion, fixed } = plan;
  const length = length_of(plan);
  const events_fixed = fixed.frames !== undefined && !fixed.open_end;
  const latest = rest_keys(plan);
  return Array.from({ length }, (_, index): Frame => {
    const frame = index + 1;
    const events = events_fixed ? fixed.events?.[frame] : motion.events?.[frame];
    if (frame > motion.poses.length) {
      // After its turning point a walk has one more frame, which only plays a sound. Everywhere else [[0]] holds the
      // pose or ends the sequence.
      if (!events) return [[0]];
      return name.startsWith('walk') && frame === length ? events : { 0: [0], ...events };
    }
    const keyed = fixed.keyed?.find(([first, last]) => frame >= first && frame <= last)?.[2];
    const keys = keys_of_frame(plan, frame).filter((key) => {
      const [id] = key;
      if (keyed) {
        if (!keyed.includes(id)) expect_still(plan, frame, key, latest[id]);
        return keyed.includes(id);
      }
      if (fixed.left_out?.[frame]?.includes(id)) return false;
      const is_stated = fixed.named?.includes(id) || fixed.entries?.[frame]?.some(([other]) => other === id);
      return is_stated || String(key) !== String(latest[id]);
    });
    for (const key of keys) latest[key[0]] = key;
    const record = [make_header(plan, frame, keys.length), ...keys];
    return events ? { ...record, ...events } : record;
  });
}

function make_sequence(figure: Figure, stance: readonly StancePart[], name: string): Sequence {
  const { facts, motions } = figure;
  const fixed = facts.sequences[name] ?? {};
  const motion = motions[name];
  if (motion) return [0, ...make_frames({ figure, stance, name, motion, fixed })];
  if (fixed.frames || facts.needs?.includes(name)) throw new Error(`${figure.name} has no motion "${name}"`);
  return [0];
}

export function make_sequences(figure: Figure, stance: readonly StancePart[]): Record<string, Sequence> {
  const { facts, motions } = figure;
  const fixed = facts.kind === 'creature' ? CREATURE_SEQUENCES : Object.keys(facts.sequences);
  const names = new Set([...fixed, ...Object.keys(motions)]);
  return Object.fromEntries([...names].map((name) => [name, make_sequence(figure, stance, name)]));
}
