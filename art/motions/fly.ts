// Flying over the field: one beat of the wings is repeated again and again.
import type { Pose } from '../rigs/rig.ts';
import type { Motion } from '../tools/figure.ts';
import { blend, ease } from './blend.ts';
import { between, type KeyPoses } from './key_poses.ts';

export interface Flying {
  /** Ticks for each cell. */
  speed: number;
  /** Frames of a beat, and its key poses; frame 0 and the last one are the same. */
  cycle: number;
  beat: KeyPoses;
  /** Beats before the loop, in which the figure leaves the ground. */
  start?: number;
  /** Frames that it takes to stand on the ground again. */
  stop?: number;
  sound?: string;
  sound_volume?: number;
}

export function flying_motions(flying: Flying): { walk: Motion; stopwalk: Motion } {
  const { speed, cycle, beat, start = 1, stop = 7, sound, sound_volume } = flying;
  const beats = between(beat, cycle, { closed: true });
  const before = start * cycle;
  const length = before + cycle;
  const poses = Array.from({ length }, (_, index) =>
    blend({}, beats[index % cycle], ease((index + 1) / (cycle * 0.75))),
  );
  const cue = sound ? { sound, ...(sound_volume ? { sound_vol: sound_volume } : {}) } : {};
  const events: NonNullable<Motion['events']> = {};
  for (let frame = 1; frame <= length + 1; frame += cycle) events[frame] = cue;
  events[before] = { ...events[before], swalk: 1 };
  events[length] = { ...events[length], swalk: 1, goto: before };
  const last: Pose = beats[cycle - 1];
  return {
    walk: { poses, events, speeds: poses.map(() => speed) },
    stopwalk: {
      poses: Array.from({ length: stop }, (_, index) => blend(last, {}, ease((index + 1) / stop))),
    },
  };
}
