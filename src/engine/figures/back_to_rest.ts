// Puts a figure back to rest at once, whatever it played last. A figure that was lying dead stands again.
import type { Figure } from './figure.ts';
import { restore_order } from './pose.ts';
import { pose_at_rest, statix_to_dynamic } from './second_form.ts';
import { set_data } from './set_data.ts';
import { set_statix } from './set_statix.ts';

/** Puts the parts back to the rest pose and its drawing order. */
export function begin_anew(figure: Figure): void {
  statix_to_dynamic(figure);
  restore_order(figure.dynamic, pose_at_rest(figure));
}

export function back_to_rest(figure: Figure): void {
  begin_anew(figure);
  set_statix(figure, figure.dynamic);
  set_data(figure);
}
