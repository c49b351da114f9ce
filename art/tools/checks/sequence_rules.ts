// Rules for the sequences: their form, their end, their sounds, and the moment of the blow.
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Frame, FrameHeader, Sequence } from '../../../src/engine/resources/animation_data.ts';
import { sound_sources } from '../../../src/engine/sound/sound_ids.ts';
import { GENERATED } from '../made_record.ts';
import type { MadeModel, Rule } from './made_model.ts';
import { part_ids } from './skeleton_rules.ts';

const ORDER = 'die back free2 free1 stopwalk walk shoot2 shoot cast2 cast attack2 attack';

const frames_of = (sequence: Sequence | undefined) => (sequence?.slice(1) ?? []) as Frame[];
const header_of = (frame: Frame) => frame[0] as FrameHeader | undefined;
const entries_of = (frame: Frame) => {
  const numbers = Object.keys(frame).filter((key) => Number(key) > 0);
  return numbers.map((key) => frame[Number(key)] as number[]);
};
/** Returns true for a closing [[0]]. It may still carry a sound cue, which is no longer heard. */
const is_closing = (frame: Frame) => String(header_of(frame)) === '0' && !entries_of(frame).length;

/** Checks the frames of all sequences. Returns the faults, each with its sequence and frame in front. */
function in_frames(model: MadeModel, check: (frame: Frame, sequence: string, number: number) => string[]) {
  return Object.entries(model.sequences).flatMap(([name, sequence]) =>
    frames_of(sequence).flatMap((frame, index) =>
      check(frame, name, index + 1).map((fault) => `${name} ${index + 1}: ${fault}`),
    ),
  );
}

export const sequence_names: Rule = ({ sequences }) => {
  const names = Object.keys(sequences);
  const faults = names.slice(0, 12).join(' ') === ORDER ? [] : [`sequences ${names.join(' ')}`];
  for (const name of names) if (sequences[name]?.[0] !== 0) faults.push(`${name} does not begin with 0`);
  return faults;
};

export const frame_form: Rule = (model) =>
  in_frames(model, (frame) => {
    const entries = entries_of(frame);
    const faults: string[] = [];
    const header = header_of(frame);
    if (header && header[0] !== entries.length)
      faults.push(`${header[0]} announced, ${entries.length} entries`);
    if (new Set(entries.map(([part]) => part)).size < entries.length) faults.push('names a part twice');
    const has_events = Object.keys(frame).some((key) => Number.isNaN(Number(key)));
    if (has_events === Array.isArray(frame)) faults.push('has events in an array, or none in an object');
    for (const entry of entries) {
      const [part, , , , , , , visible, opacity, picture] = entry;
      const needed = picture !== undefined ? 10 : opacity !== undefined && opacity !== 100 ? 9 : 8;
      if (entry.length !== needed) faults.push(`part ${part} has ${entry.length} values`);
      if (!visible && entry.slice(1).some(Boolean)) faults.push(`part ${part} is hidden with numbers`);
    }
    return faults;
  });

export const sequence_ends: Rule = ({ sequences }) =>
  Object.entries(sequences).flatMap(([name, sequence]) => {
    const frames = frames_of(sequence);
    const last = frames.at(-1);
    if (!last) return [];
    if (name !== 'walk') return is_closing(last) ? [] : [`${name} does not end on [[0]]`];
    const turns_back = frames.at(-2)?.goto !== undefined;
    return turns_back && !header_of(last) ? [] : ['walk does not end on a cue behind its loop'];
  });

/** At the end of a sequence the figure goes back to its rest pose. It must already be there, or it jumps. */
export const returns_to_rest: Rule = (model) => {
  const { skeleton, sequences } = model;
  return Object.entries(sequences).flatMap(([name, sequence]) => {
    if (name === 'die' || name === 'walk') return [];
    const latest = new Map<number, number[]>();
    for (const frame of frames_of(sequence))
      for (const entry of entries_of(frame)) latest.set(entry[0], entry);
    return [...latest].flatMap(([part, [, a, b, c, d, tx, ty, visible]]) => {
      const rest = skeleton[part];
      if (visible !== rest._visible) return [`${name} leaves part ${part} ${visible ? 'shown' : 'hidden'}`];
      const away = [a - rest.a, b - rest.b, c - rest.c, d - rest.d, tx - rest.tx, ty - rest.ty];
      const far = visible && away.some((distance) => Math.abs(distance) > 0.2);
      return far ? [`${name} leaves part ${part} off its place by ${away.map((n) => n.toFixed(2))}`] : [];
    });
  });
};

const GROUNDS = ['snow', 'grass'].map((stepSound) => ({ stepSound, horseSound: 'trava' }));

export const cues: Rule = (model) => {
  const files = model.cues.flatMap((cue) => GROUNDS.flatMap((ground) => sound_sources(String(cue), ground)));
  const missing = new Set(
    files.map(({ file }) => file).filter((file) => !existsSync(join(GENERATED, `snd/${file}.mp3`))),
  );
  return [
    ...[...missing].map((file) => `there is no sound ${file}`),
    ...in_frames(model, ({ sound }) =>
      sound && model.facts.cues && !model.cues.includes(sound) ? [`${sound} is not among the cues`] : [],
    ),
  ];
};

/**
 * Returns true for a sequence of one pose. A figure that never shoots may have one, at rest, as its shot; nothing waits
 * for it.
 */
const is_hold = (frames: readonly Frame[]) => frames.length <= 2;

/** A blow must hit exactly once. Without a hit its damage is never shown, and the battle stands still. */
export const hits: Rule = ({ sequences }) =>
  Object.entries(sequences).flatMap(([name, sequence]) => {
    const frames = frames_of(sequence);
    if (is_hold(frames) || !/^(attack|shoot)/.test(name)) return [];
    const count = frames.filter(({ attacker }) => attacker).length;
    return count === 1 ? [] : [`${name} hits ${count} times`];
  });

export const arrows: Rule = (model) => {
  const { sequences, skeleton, markup } = model;
  return Object.entries(sequences).flatMap(([name, sequence]) => {
    const [first] = frames_of(sequence);
    if (!first || is_hold(frames_of(sequence)) || !name.startsWith('shoot')) return [];
    const tracks = header_of(first)?.[3] ?? [];
    const shows = (link: number) =>
      markup[link] ||
      part_ids(model).some((part) => skeleton[part].parent === link && markup[part]) ||
      frames_of(sequence).some((frame) =>
        entries_of(frame).some(([part, ...key]) => part === link && key[8]),
      );
    return tracks.length && tracks.every(({ link }) => shows(link)) ? [] : [`${name} has nothing that flies`];
  });
};
