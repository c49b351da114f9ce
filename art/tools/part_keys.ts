// Works out what a frame says about each part: where the pose puts it, whether it is shown, and with which picture.
import { MatrixTransform } from '../../src/engine/renderers/matrix_transform.ts';
import { type Pose, pose_rig } from '../rigs/rig.ts';
import type { Figure, Motion, StancePart } from './figure.ts';
import { flying_parts, is_flying, leaving_place, place_in_flight } from './flight.ts';
import type { SequenceFacts } from './model_facts.ts';
import { relative, rest_matrices, rounded, with_fixed } from './skeleton_data.ts';

/**
 * [part, a, b, c, d, tx, ty, visible, opacity, picture]. The last two are only there when they differ from 100 and the
 * part's own picture.
 */
export type PartKey = number[];
const HIDDEN = [0, 0, 0, 0, 0, 0, 0];

/** Everything from which a sequence is made: the figure's own motion, and what the facts fix about it. */
export interface SequencePlan {
  figure: Figure;
  stance: readonly StancePart[];
  name: string;
  motion: Motion;
  fixed: Partial<SequenceFacts>;
}

/** Returns the keys of the figure at rest. */
export function rest_keys({ figure: { facts }, stance }: SequencePlan): PartKey[] {
  const matrices = rest_matrices(facts, stance);
  return matrices.map((matrix, id) => (facts.parts[id].visible ? [id, ...matrix, 1] : [id, ...HIDDEN]));
}

/** Returns the value that applies at a frame: that of the last step, up to this frame, that names the part. */
function held<T>(steps: Record<number, Record<string, T>> | undefined, frame: number, name: string) {
  let found: T | undefined;
  for (const [from, values] of Object.entries(steps ?? {})) {
    if (Number(from) <= frame && name in values) found = values[name];
  }
  return found;
}

/** Returns the place of every part in a pose, by part number. */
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

/**
 * A pose may differ this much from what the facts fix, in art units (tx, ty) and in the numbers a to d. It is then
 * corrected; a larger difference is an error.
 */
const NEAR = 8;
const NEARLY_TURNED = 0.06;

/**
 * Replaces the pose's numbers with those that the facts fix. The pose must already come close to them, or the figure
 * would jump.
 */
function meet_fixed(own: number[], fixed: (number | null)[] | undefined, where: string): number[] {
  if (!fixed) return own;
  const met = with_fixed(own, fixed);
  if (met.some((value, index) => Math.abs(value - own[index]) > (index < 4 ? NEARLY_TURNED : NEAR))) {
    const wanted = fixed.map((value) => value ?? '*').join(' ');
    throw new Error(`${where} is at ${own.join(' ')}, but has to be at ${wanted}`);
  }
  return met;
}

/** Returns true when a part flies, or is carried by one that does. */
function flies(plan: SequencePlan, id: number): boolean {
  const { figure, stance, motion } = plan;
  if (!id || !motion.flight) return false;
  return flying_parts(motion.flight).includes(stance[id].name) || flies(plan, figure.facts.parts[id].parent);
}

/** Rounding alone changes a part's numbers by less than this: first for a to d, then for tx and ty (art units). */
const ROUNDING = [0.0015, 0.15];

/** Gives a part that is back in its place exactly the numbers that it has at rest, so that it counts as unmoved. */
const at_rest_if_near = (own: number[], rest: readonly number[]) =>
  own.every((value, index) => Math.abs(value - rest[index]) < ROUNDING[index < 4 ? 0 : 1]) ? [...rest] : own;

/** Returns the keys of all parts in a frame, by part number. */
export function keys_of_frame(plan: SequencePlan, frame: number): PartKey[] {
  const { figure, stance, name, motion, fixed } = plan;
  const { facts } = figure;
  const places = place_parts(figure, stance, motion.poses[frame - 1]);
  const rest = rest_matrices(facts, stance);
  const keys: PartKey[] = [];
  places.forEach((place, id) => {
    const { parent, visible: at_rest, alpha = 100 } = facts.parts[id];
    if (!parent) return;
    const { name: part } = stance[id];
    const stated = fixed.entries?.[frame]?.find(([other]) => other === id);
    const in_flight = motion.flight && is_flying(motion.flight, frame) && flies(plan, id);
    const shown = in_flight || held(motion.shown, frame, part);
    if (!(stated?.[7] ?? shown ?? at_rest)) {
      keys[id] = [id, ...HIDDEN];
      return;
    }
    const own =
      in_flight && motion.flight && flying_parts(motion.flight).includes(part)
        ? place_in_flight(motion.flight, leaving_place(motion.flight, facts, stance, id), frame)
        : at_rest_if_near(rounded(relative(places[parent], place)), rest[id]);
    const key = [id, ...meet_fixed(own, stated?.slice(1, 7), `${figure.name} ${name} ${frame}: ${part}`), 1];
    const opacity = stated?.[8] ?? held(motion.opacity, frame, part) ?? alpha;
    const picture = (stated?.[9] ?? held(motion.pictures, frame, part)) || undefined;
    if (opacity !== 100 || picture !== undefined) key.push(opacity);
    if (picture !== undefined) key.push(picture);
    keys[id] = key;
  });
  return keys;
}
