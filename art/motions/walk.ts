// Walking and running on two legs. The feet stand still on the ground while the figure moves over them.
import type { JointPose, Pose } from '../rigs/rig.ts';
import type { Motion } from '../tools/figure.ts';
import { add, blend, ease } from './blend.ts';
import { type Foot, stand } from './feet.ts';

/** Width of a field cell, in pixels of a figure that stands on it. */
export const CELL = 168;

export interface Gait {
  /** The foot that is in front in the stance comes first: it starts on the ground. */
  feet: readonly [front: Foot, rear: Foot];
  /** Ticks for each cell. */
  speed: number;
  /** Frames for two steps. With as many as a cell takes, a walk always ends on the same foot. */
  cycle: number;
  /** Frames before the loop. When they are a whole number of cycles, the first step doesn't skid. */
  start?: number;
  /**
   * Where the feet touch down and leave the ground, measured from the middle of the figure. `below_its_hip` shifts this
   * for a single foot, where the hips lie apart or the legs end in a hock.
   */
  reach: readonly [front: number, rear: number];
  lift: number;
  /** Degrees by which the foot is turned when its heel strikes the ground and when its toe leaves it. */
  roll?: readonly [heel: number, toe: number];
  /** How the body is held throughout the walk. */
  carriage: Pose;
  /** Added to the body, swinging to and fro once in each cycle. */
  swing?: Pose;
  /** Added to the body with every step: as written while it is in the air, reversed while it is on the ground. */
  bounce?: Pose;
  /** Frames that it takes to stand still again. */
  stop?: number;
  step_sound?: string;
  step_volume?: number;
}

export type Stride = Pick<Gait, 'speed' | 'cycle' | 'reach' | 'lift' | 'roll'>;

/** Returns the share of a step during which the foot stands on the ground. */
export const contact_of = ({ reach: [front, rear], speed, cycle }: Stride) =>
  Math.min(0.62, (front - rear) / ((CELL / speed) * cycle));

/** Returns the pose of a foot during a step. `phase` runs from 0, where the foot touches down, to 1. */
export function step(gait: Stride, foot: Foot, phase: number): JointPose {
  const [front, rear] = gait.reach;
  const [heel, toe] = gait.roll ?? [10, 38];
  const stride = (CELL / gait.speed) * gait.cycle;
  const contact = contact_of(gait);
  if (phase < contact) {
    const t = phase / contact;
    const roll = t < 0.25 ? -heel * (1 - t / 0.25) : toe * ease((t - 0.5) / 0.5) ** 1.3;
    return stand(foot, front + (rear - front) * t, roll);
  }
  const t = (phase - contact) / (1 - contact);
  // The foot moves as fast as the ground when it leaves it and when it comes down again, so that it never skids.
  const drift = -stride * (1 - contact);
  const s = 1 - t;
  const x = rear * (1 + 2 * t) * s * s + drift * t * s * s + front * t * t * (3 - 2 * t) - drift * t * t * s;
  const roll =
    t < 0.3 ? toe + toe * 0.5 * ease(t / 0.3) : toe * 1.5 - (toe * 1.5 + heel) * ease((t - 0.3) / 0.7);
  return stand(foot, x, roll, gait.lift * Math.sin(Math.PI * t) ** 1.5);
}

/** Returns the pose of everything but the legs. */
function carry_body({ carriage, swing = {}, bounce = {} }: Gait, phase: number): Pose {
  const angle = phase * 2 * Math.PI;
  return add(add(carriage, swing, Math.cos(angle)), bounce, -Math.cos(2 * angle - 1));
}

const step_with = (gait: Gait, foot: 0 | 1, phase: number): Pose => ({
  [gait.feet[foot].joint]: step(gait, gait.feet[foot], (phase + foot / 2) % 1),
});

/** Makes both sequences of a walk. The stance must be a step, with one foot in front and one behind. */
export function walk_motions(gait: Gait): { walk: Motion; stopwalk: Motion } {
  const { cycle, start = cycle, stop = 6, step_sound = 'step', step_volume } = gait;
  const length = start + cycle;
  const first_phase = Math.ceil(start / cycle) - start / cycle;
  const poses = Array.from({ length }, (_, index) => {
    const frame = index + 1;
    const phase = first_phase + frame / cycle;
    const body = blend({}, carry_body(gait, phase), ease(frame / Math.min(5, cycle / 2)));
    // The front foot stands on the ground from the first frame on and must not skid; the rear one is lifted.
    const front = blend({}, step_with(gait, 0, phase), first_phase ? ease(frame / 4) : 1);
    const rear = blend({}, step_with(gait, 1, phase), ease(frame / 3));
    return { ...body, ...front, ...rear };
  });
  const sound = { sound: step_sound, ...(step_volume ? { sound_vol: step_volume } : {}) };
  const half = Math.round(cycle / 2);
  const events: Motion['events'] = { [start]: { swalk: 1 }, [length]: { swalk: 1, goto: start } };
  for (let frame = length + 1; frame > 0; frame -= half) events[frame] = { ...events[frame], ...sound };

  const last = { ...carry_body(gait, 0), ...step_with(gait, 0, 0), ...step_with(gait, 1, 0) };
  const settle = Array.from({ length: stop }, (_, index) => blend(last, {}, ease((index + 1) / stop)));
  return { walk: { poses, events }, stopwalk: { poses: settle } };
}
