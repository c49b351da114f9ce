// Turns key poses into one pose for each frame. Movements are slow at the turning points and quick between them.
import { fields_of, type JointPose, type Pose } from '../rigs/rig.ts';
import { unmoved } from './blend.ts';

/** Poses by frame. A joint that a key pose doesn't name goes on moving from the key before it to the one after it. */
export type KeyPoses = Readonly<Record<number, Pose>>;

/**
 * Merges the key poses of several parts of the body. Where two of them move the same joint in the same frame, the later
 * table counts.
 */
export function merge_keys(...tables: readonly KeyPoses[]): KeyPoses {
  const merged: Record<number, Pose> = {};
  for (const table of tables) {
    for (const [frame, pose] of Object.entries(table)) {
      merged[Number(frame)] = { ...merged[Number(frame)], ...pose };
    }
  }
  return merged;
}

type Field = keyof JointPose;
type Keys = { frame: number; value: number }[];

/**
 * Returns the slope of a curve at each of its keys, such that the curve never overshoots a key: 0 at a turning point,
 * otherwise a value between the slopes on both sides.
 */
function slopes(keys: Keys, closed: boolean): number[] {
  const rises = keys
    .slice(1)
    .map(({ frame, value }, index) => (value - keys[index].value) / (frame - keys[index].frame));
  return keys.map((_, index) => {
    const last = keys.length - 1;
    const before = index > 0 ? rises[index - 1] : closed ? rises[last - 1] : 0;
    const after = index < last ? rises[index] : closed ? rises[0] : 0;
    return before * after <= 0 ? 0 : (2 * before * after) / (before + after);
  });
}

function value_at(keys: Keys, slope: number[], frame: number): number {
  if (frame <= keys[0].frame) return keys[0].value;
  const next = keys.findIndex((key) => key.frame >= frame);
  if (next < 0) return keys[keys.length - 1].value;
  const from = keys[next - 1];
  const to = keys[next];
  const length = to.frame - from.frame;
  const t = (frame - from.frame) / length;
  const s = 1 - t;
  return (
    from.value * (1 + 2 * t) * s * s +
    slope[next - 1] * length * t * s * s +
    to.value * t * t * (3 - 2 * t) -
    slope[next] * length * t * t * s
  );
}

export interface Timing {
  /** True when the last pose stays, as after a death. Otherwise the motion ends in the stance. */
  stays?: boolean;
  /** True for a cycle, in which frame 0 and the last frame are the same pose. */
  closed?: boolean;
}

/** Returns the poses of frames 1 to `frames`. Frame 0 is the stance unless there is a key pose for it. */
export function between(keys: KeyPoses, frames: number, { stays, closed }: Timing = {}): Pose[] {
  const tracks = new Map<string, { joint: string; field: Field; keys: Keys }>();
  for (const frame of Object.keys(keys).map(Number)) {
    for (const [joint, pose] of Object.entries(keys[frame])) {
      for (const [field, value] of Object.entries(fields_of(pose)) as [Field, number][]) {
        const name = `${joint} ${field}`;
        if (!tracks.has(name)) tracks.set(name, { joint, field, keys: [] });
        tracks.get(name)!.keys.push({ frame, value });
      }
    }
  }
  const curves = [...tracks.values()].map(({ joint, field, keys: own }) => {
    if (own[0].frame > 0)
      own.unshift({ frame: 0, value: closed ? own[own.length - 1].value : unmoved(field) });
    if (own[own.length - 1].frame < frames && !stays) {
      own.push({ frame: frames, value: closed ? own[0].value : unmoved(field) });
    }
    return { joint, field, keys: own, slope: own.length > 1 ? slopes(own, !!closed) : [0] };
  });
  return Array.from({ length: frames }, (_, index) => {
    const pose: Record<string, JointPose> = {};
    for (const { joint, field, keys: own, slope } of curves) {
      pose[joint] ??= {};
      pose[joint][field] = value_at(own, slope, index + 1);
    }
    return pose;
  });
}
