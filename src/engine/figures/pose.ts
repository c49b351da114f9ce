// Changes the current pose of a figure: copies it, puts it back, and applies the frames of a sequence to it.
import { MatrixTransform } from '../renderers/matrix_transform.ts';
import type { Frame, FrameHeader } from '../resources/animation_data.ts';
import type { PoseTable } from './figure.ts';

/**
 * Returns a copy of a pose that can be changed, for example the one in which a figure begins. Opacities aren't copied
 * but set to 100 percent: those of the rest pose only count until the first sequence.
 */
export function copy_pose(from: PoseTable): PoseTable {
  const parts = from.parts.map(({ curframe, matrix, _visible }) => ({
    curframe,
    matrix: new MatrixTransform().copy(matrix),
    _visible,
    _alpha: 100,
  }));
  return { parts, depths: from.depths.slice(0, from.depths[0] + 1), places: [...from.places] };
}

/** Puts every part back as it is in another pose. Opacities and the depth order stay as the last frame set them. */
export function restore_pose(pose: PoseTable, from: PoseTable): void {
  for (let part = 1; part < pose.parts.length; part++) {
    const now = pose.parts[part];
    const before = from.parts[part];
    if (!now || !before) continue;
    now.curframe = before.curframe;
    now.matrix.copy(before.matrix);
    now._visible = before._visible;
  }
}

/** Gives the parts the drawing order of another pose. */
export const restore_order = (pose: PoseTable, from: PoseTable): void => reorder(pose, from.depths);

/** Applies the changes in a frame. If it has two entries for the same part, the one with the lower index wins. */
export function apply_frame(pose: PoseTable, frame: Frame): void {
  const header = frame[0] as FrameHeader;
  const order = header[1];
  if (order) reorder(pose, order);
  for (let index = header[0]; index > 0; index--) {
    const entry = frame[index] as number[] | undefined;
    const part = entry && pose.parts[entry[0]];
    if (!part) continue;
    if (!entry[7]) {
      part._visible = 0;
      continue;
    }
    part._visible = 1;
    part.matrix.set(entry[1], entry[2], entry[3], entry[4], entry[5], entry[6]);
    part._alpha = entry.length > 8 ? entry[8] : 100;
    part.curframe = entry.length > 9 ? entry[9] : 0;
  }
}

function reorder(pose: PoseTable, order: number[]): void {
  for (let position = 1; position <= order[0]; position++) {
    pose.depths[position] = order[position];
    pose.places[order[position]] = position;
  }
}
