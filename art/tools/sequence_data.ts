// The sequences of a figure, as its data file holds them: each frame names the parts that have changed.
import { MatrixTransform } from '../../src/engine/renderers/matrix_transform.ts';
import type { Frame, FrameHeader, Sequence } from '../../src/engine/resources/animation_data.ts';
import { type Pose, pose_rig } from '../rigs/rig.ts';
import type { Figure, Motion, StancePart } from './figure.ts';
import type { SequenceFacts } from './model_facts.ts';
import { relative, rest_matrices, rounded, with_fixed } from './skeleton_data.ts';

const CREATURE_SEQUENCES = [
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

/** [part, a, b, c, d, tx, ty, visible, opacity, picture]; the last two only where they say something. */
type PartKey = number[];
const HIDDEN = [0, 0, 0, 0, 0, 0, 0];

/** The value that holds at a frame: the one of the last frame up to it that names the part. */
function held<T>(steps: Record<number, Record<string, T>> | undefined, frame: number, name: string) {
  let found: T | undefined;
  for (const [from, values] of Object.entries(steps ?? {})) {
    if (Number(from) <= frame && name in values) found = values[name];
  }
  return found;
}

/** Where every part is in a pose, by part number. */
function place_parts({ facts, rig }: Figure, stance: readonly StancePart[], pose: Pose): MatrixTransform[] {
  const { joint } = pose_rig(rig, pose);
  const places: MatrixTransform[] = [];
  for (const id of facts.depths.slice(1, facts.c_length + 1)) {
    const { part, joint: joint_name, matrix, width_scale, height_scale } = stance[id];
    const place = new MatrixTransform();
    if (joint_name) place.copy(joint(joint_name));
    place.multiply(matrix);
    if (part.upright) place.set(width_scale, 0, 0, height_scale, place.tx, place.ty);
    places[id] = place;
  }
  return places;
}

/** A pose may miss what the facts fix by so much, in art units and in parts of a turn, and is then put right. */
const NEAR = 8;
const NEARLY_TURNED = 0.06;

/** The fixed numbers over those of the pose, which must come close to them or the figure would jump. */
function meet_fixed(own: number[], fixed: (number | null)[] | undefined, where: string): number[] {
  if (!fixed) return own;
  const met = with_fixed(own, fixed);
  if (met.some((value, index) => Math.abs(value - own[index]) > (index < 4 ? NEARLY_TURNED : NEAR))) {
    throw new Error(
      `${where} is at ${own.join(' ')}, but has to be at ${fixed.map((n) => n ?? '*').join(' ')}`,
    );
  }
  return met;
}

/** What each part would be keyed with in this frame, by part number. */
function make_keys(figure: Figure, stance: readonly StancePart[], name: string, fixed: Fixed, frame: number) {
  const { facts } = figure;
  const motion = figure.motions[name];
  const places = place_parts(figure, stance, motion.poses[frame - 1]);
  const keys: PartKey[] = [];
  places.forEach((place, id) => {
    const { parent, visible: at_rest, alpha = 100 } = facts.parts[id];
    if (!parent) return;
    const { name: part } = stance[id];
    const stated = fixed.entries?.[frame]?.find(([other]) => other === id);
    if (!(stated?.[7] ?? held(motion.shown, frame, part) ?? at_rest)) {
      keys[id] = [id, ...HIDDEN];
      return;
    }
    const own = rounded(relative(places[parent], place));
    const key = [id, ...meet_fixed(own, stated?.slice(1, 7), `${figure.name} ${name} ${frame}: ${part}`), 1];
    const opacity = stated?.[8] ?? held(motion.opacity, frame, part) ?? alpha;
    const picture = stated?.[9] ?? held(motion.pictures, frame, part) ?? 0;
    if (opacity !== 100 || picture) key.push(opacity);
    if (picture) key.push(picture);
    keys[id] = key;
  });
  return keys;
}

type Fixed = Partial<SequenceFacts>;

function make_header(motion: Motion, fixed: Fixed, frame: number, count: number): FrameHeader {
  const order = motion.orders?.[frame] ?? fixed.orders?.[frame] ?? 0;
  const speed = fixed.speeds?.[frame - 1] ?? motion.speeds?.[frame - 1] ?? 0;
  const tracks = frame === 1 && motion.tracks;
  if (tracks) return [count, order, speed, [...tracks]];
  if (speed) return [count, order, speed];
  return order ? [count, order] : [count];
}

function make_sequence(figure: Figure, stance: readonly StancePart[], name: string): Sequence {
  const { facts, motions } = figure;
  const fixed: Fixed = facts.sequences[name] ?? {};
  const motion = motions[name];
  if (!motion) {
    if (fixed.frames || facts.needs?.includes(name))
      throw new Error(`${figure.name} has no motion "${name}"`);
    return [0];
  }
  const own_length = motion.frames ?? motion.poses.length + 1;
  const length = fixed.open_end ? own_length : (fixed.frames ?? own_length);
  if (motion.poses.length > length) {
    throw new Error(`${figure.name} ${name}: ${motion.poses.length} poses for ${length} frames`);
  }

  const events_fixed = fixed.frames !== undefined && !fixed.open_end;
  const latest = rest_matrices(facts, stance).map(
    (matrix, id): PartKey => (facts.parts[id].visible ? [id, ...matrix, 1] : [id, ...HIDDEN]),
  );
  const frames = Array.from({ length }, (_, index): Frame => {
    const frame = index + 1;
    const events = events_fixed ? fixed.events?.[frame] : motion.events?.[frame];
    if (frame > motion.poses.length) {
      // Behind the turning point of a walk stands a frame that only sounds. Everywhere else [[0]] holds and ends.
      if (!events) return [[0]];
      return name.startsWith('walk') && frame === length ? events : { 0: [0], ...events };
    }
    const keys = make_keys(figure, stance, name, fixed, frame).filter((key) => {
      const [id] = key;
      if (fixed.left_out?.[frame]?.includes(id)) return false;
      const is_stated = fixed.named?.includes(id) || fixed.entries?.[frame]?.some(([other]) => other === id);
      return is_stated || String(key) !== String(latest[id]);
    });
    for (const key of keys) latest[key[0]] = key;
    const record = [make_header(motion, fixed, frame, keys.length), ...keys];
    return events ? { ...record, ...events } : record;
  });
  return [0, ...frames];
}

export function make_sequences(figure: Figure, stance: readonly StancePart[]): Record<string, Sequence> {
  const { facts, motions } = figure;
  const fixed = facts.kind === 'creature' ? CREATURE_SEQUENCES : Object.keys(facts.sequences);
  const names = new Set([...fixed, ...Object.keys(motions)]);
  return Object.fromEntries([...names].map((name) => [name, make_sequence(figure, stance, name)]));
}
