// Creatures with two forms. The last pose of the transformation becomes the rest pose of the second form.
import { effect_value } from '../../battle/rules/effect_value.ts';
import type { Figure, PoseTable } from './figure.ts';
import { copy_pose, restore_pose } from './pose.ts';

export const in_second_form = (figure: Figure): boolean =>
  Boolean(figure.traits?.dualforms) && effect_value(figure, 'dua') === 1;

/** Returns the rest pose of the form that the figure has now. */
export const pose_at_rest = (figure: Figure): PoseTable =>
  (in_second_form(figure) ? figure.saved_d : undefined) ?? figure.statix_d;

/** Puts the parts back to the rest pose. */
export const statix_to_dynamic = (figure: Figure): void => restore_pose(figure.dynamic, pose_at_rest(figure));

export function save_cur_dynamic(figure: Figure): void {
  figure.saved_d = copy_pose(figure.dynamic);
}
