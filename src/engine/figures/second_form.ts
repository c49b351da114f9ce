// Creatures with two forms: a transformation's last pose is the rest pose of the second.
import { effect_value } from '../../battle/rules/effect_value.ts';
import type { Figure } from './figure.ts';
import { copy_pose, restore_pose } from './pose.ts';

export const in_second_form = (figure: Figure): boolean =>
  Boolean(figure.traits?.dualforms) && effect_value(figure, 'dua') === 1;

/** Puts the parts back to rest, in the form that the figure has. */
export function statix_to_dynamic(figure: Figure): void {
  const saved = in_second_form(figure) ? figure.saved_d : undefined;
  restore_pose(figure.dynamic, saved ?? figure.statix_d);
}

export function save_cur_dynamic(figure: Figure): void {
  figure.saved_d = copy_pose(figure.dynamic);
}
