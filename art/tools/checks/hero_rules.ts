// Rules for heroes only: how their sequences end, and that a fallen hero leaves nothing on the field.

import { pose_model } from '../../../src/engine/figures/model_pose.ts';
import type { Frame } from '../../../src/engine/resources/animation_data.ts';
import type { Rule } from './made_model.ts';

/**
 * A hero's walk must end with the frame that turns back. All other sequences must end with [[0]], which only holds the
 * pose.
 */
export const hero_ends: Rule = ({ sequences }) =>
  Object.entries(sequences).flatMap(([name, sequence]) => {
    const last = sequence?.at(-1) as Frame | 0;
    if (!last || sequence?.length === 2) return [];
    if (name === 'walk') return last.goto && last.swalk ? [] : ['walk does not turn back in its last frame'];
    return JSON.stringify(last) === '[[0]]' ? [] : [`${name} does not end on [[0]]`];
  });

/** A death must end with pictures of the whole figure, one at a time, and then with nothing. */
export const hero_death: Rule = (model) => {
  const { die = [0] } = model.sequences;
  const counts = die
    .slice(1)
    .map((_, index) => pose_model(model, { sequence: 'die', frame: index + 1 }).length);
  const first = counts.indexOf(1);
  const faults = counts.slice(first, -2).every((count) => count === 1)
    ? []
    : ['die shows more than its picture'];
  return counts.at(-2) ? [...faults, 'die leaves something on the field'] : faults;
};

/** A cast must have a frame with `waiting_start`: the moment at which the spell leaves. */
export const hero_cast: Rule = ({ sequences }) => {
  const frames = (sequences.cast?.slice(1) ?? []) as Frame[];
  return frames.length > 1 && frames.some((frame) => frame.waiting_start)
    ? []
    : ['cast has no moment of release'];
};
