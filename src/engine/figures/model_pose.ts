// Poses a model without a stage, and returns the pictures of one frame, from back to front. It needs no browser.
import type { MatrixTransform } from '../renderers/matrix_transform.ts';
import type { AtlasMarkup, Sequence, Skeleton } from '../resources/animation_data.ts';
import { compose_pose, new_part_states } from './compose_pose.ts';
import type { PartState, PoseTable } from './figure.ts';
import { apply_frame, copy_pose } from './pose.ts';
import { type ArtLevels, art_parts, rest_pose } from './rest_pose.ts';

/** The part of a model's data file that describes its figure. */
export interface ModelData {
  skeleton: Skeleton;
  sequences: Record<string, Sequence | undefined>;
  markup: AtlasMarkup;
}

export interface PosedPicture {
  picture: number; // atlas entry
  part: number;
  matrix: MatrixTransform; // from the picture's pixels to the figure's own space
  alpha: number; // 0 to 1
}

export interface PoseChoice {
  sequence?: string; // none: the rest pose
  frame?: number;
  arts?: Partial<ArtLevels>;
}

export function pose_model(model: ModelData, choice: PoseChoice = {}): PosedPicture[] {
  const { skeleton, sequences, markup } = model;
  const rest = rest_pose(skeleton);
  const states = new_part_states(rest);
  const hide = art_parts(skeleton, { w: 0, a: 0, i: 0, ...choice.arts });
  let pose: PoseTable = rest;
  const sequence = choice.sequence && sequences[choice.sequence];
  if (sequence) {
    pose = copy_pose(rest);
    for (let index = 1; index <= (choice.frame ?? 1); index++) {
      const frame = sequence[index];
      if (typeof frame === 'object' && frame[0]) apply_frame(pose, frame);
    }
  }
  compose_pose(states, rest, pose, markup, hide);
  return shown_pictures(states, pose.depths, rest.c_length, markup);
}

/** Returns the visible pictures of a composed pose, from back to front. */
function shown_pictures(
  states: PartState[],
  depths: number[],
  parts: number,
  markup: AtlasMarkup,
): PosedPicture[] {
  const pictures: PosedPicture[] = [];
  for (let position = parts; position > 0; position--) {
    const part = depths[position];
    const state = states[part];
    const picture = state?.curframe || part;
    if (!state?._visible || !markup[picture]) continue;
    pictures.push({ picture, part, matrix: state.matrix2, alpha: state._alpha / 100 });
  }
  return pictures;
}
