// Blends poses with each other, and adds one pose to another.
import { fields_of, type JointPose, type Pose } from '../rigs/rig.ts';

/** Returns the value that a field has in a joint that stands as painted. */
export const unmoved = (field: keyof JointPose) =>
  field === 'turn' || field === 'x' || field === 'y' ? 0 : 1;

function combine(a: Pose, b: Pose, value: (a: number, b: number, field: keyof JointPose) => number): Pose {
  const result: Record<string, JointPose> = {};
  for (const joint of new Set([...Object.keys(a), ...Object.keys(b)])) {
    const from = fields_of(a[joint]);
    const to = fields_of(b[joint]);
    const both: JointPose = {};
    for (const field of Object.keys({ ...from, ...to }) as (keyof JointPose)[]) {
      both[field] = value(from[field] ?? unmoved(field), to[field] ?? unmoved(field), field);
    }
    result[joint] = both;
  }
  return result;
}

/** Returns a pose between two others: `share` 0 is the first, 1 the second. */
export const blend = (from: Pose, to: Pose, share: number): Pose =>
  combine(from, to, (a, b) => a + (b - a) * share);

/** Adds a movement to a pose, `times` as strong as it is written. */
export const add = (pose: Pose, more: Pose, times = 1): Pose =>
  combine(pose, more, (a, b, field) => a + (b - unmoved(field)) * times);

/** Eases a movement from 0 to 1: it starts and ends softly. */
export const ease = (share: number) => {
  const t = Math.min(1, Math.max(0, share));
  return t * t * (3 - 2 * t);
};
