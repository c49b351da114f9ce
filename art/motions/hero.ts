// Motions that all heroes share: they are thrown back by a blow, walk, breathe, cast, and fade away when they die.
import type { Pose } from '../rigs/rig.ts';
import type { Motion } from '../tools/figure.ts';
import { type ModelFacts, parts_by_name } from '../tools/model_facts.ts';
import { between, type KeyPoses, merge_keys } from './key_poses.ts';
import { breathe } from './man.ts';
import { type Gait, walk_motions } from './walk.ts';

/**
 * Throws the hero back at once: furthest in frame 4, at rest again in frame 11. `also` moves arms, weapon and clothes.
 */
export const hero_back = (also: KeyPoses = {}): Motion => ({
  poses: between(
    merge_keys(
      {
        1: { hips: { x: -3, y: 0 }, chest: -6, head: -3 },
        4: { hips: { x: -7, y: 3 }, chest: -16, head: -9 },
        7: { hips: { x: -4, y: 4 }, chest: -6, head: -1 },
        9: { hips: { x: 0, y: 2 }, chest: 1, head: 3 },
      },
      also,
    ),
    11,
  ),
});

/** Takes two slow breaths. `also` says what the hero does with his hands meanwhile. */
export const hero_rest = (frames: number, also: KeyPoses = {}): Motion => ({
  poses: between(merge_keys(breathe(frames, 2), also), frames),
});

/** Frames from the moment a foot meets the ground to the one in which the loop turns back. */
const BEHIND_STEP = 3;

/** Makes a hero's walk. Its last frame is the one that turns back, and the loop begins after frame `turns_to`. */
export function hero_walk(
  gait: Omit<Gait, 'cycle' | 'start'>,
  turns_to = 20,
): { walk: Motion; stopwalk: Motion } {
  const cycle = gait.speed;
  const { walk, stopwalk } = walk_motions({ ...gait, cycle, start: turns_to - BEHIND_STEP });
  const length = turns_to + cycle;
  const poses = [...walk.poses, ...walk.poses.slice(turns_to - BEHIND_STEP, turns_to)];
  const events: Motion['events'] = { [length]: { swalk: 1, goto: turns_to } };
  for (const step of [BEHIND_STEP, BEHIND_STEP + Math.round(cycle / 2)]) {
    events[length - step] = { sound: gait.step_sound ?? 'step', sound_vol: 60 };
  }
  return {
    walk: { poses, frames: length, events, speeds: poses.map(() => gait.speed) },
    stopwalk,
  };
}

export interface Cast {
  /** Frames in which light begins to gather, and in which the spell leaves. */
  gathers: number;
  release: number;
  frames: number;
  sound: string;
  /**
   * The part that shows the light, and its pictures in their order. They are spread evenly over the frames from
   * `gathers` to the release; the last one stays while the light fades.
   */
  light: string;
  pictures: readonly number[];
  keys: KeyPoses;
}

export function hero_cast({ gathers, release, frames, sound, light, pictures, keys }: Cast): Motion {
  const shown: Record<number, Record<string, number>> = { [release + 3]: { [light]: 0 } };
  for (let frame = gathers; frame < release + 3; frame++) {
    const step = Math.min(
      pictures.length - 1,
      Math.round(((frame - gathers) / (release + 1 - gathers)) * pictures.length),
    );
    shown[frame] = { [light]: pictures[step] };
  }
  return {
    poses: between(keys, frames),
    pictures: shown,
    opacity: {
      [release + 1]: { [light]: 65 },
      [release + 2]: { [light]: 30 },
      [release + 3]: { [light]: 100 },
    },
    events: { [Math.max(1, gathers - 2)]: { sound }, [release]: { attacker: 1, waiting_start: 1 } },
  };
}

/**
 * Makes a hero's death. First he collapses. Then come pictures of the whole figure in its last pose, which the facts
 * put on `body`. In the end everything is hidden.
 */
export function hero_death(facts: ModelFacts, collapse: readonly Pose[]): Motion {
  const gone = (facts.sequences.die.frames ?? 0) - 1;
  const last = collapse[collapse.length - 1];
  const poses = Array.from({ length: gone }, (_, index) => collapse[index] ?? last);
  const carriers = new Set(Object.values(facts.parts).map(({ parent }) => parent));
  const names = [...parts_by_name(facts)].filter(([, id]) => !carriers.has(id) && facts.parts[id].visible);
  return { poses, shown: { [gone]: Object.fromEntries(names.map(([name]) => [name, 0])) } };
}
