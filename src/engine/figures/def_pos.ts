// Plays a sequence to its end at once and without sound.
import { animate_continue } from './animate_continue.ts';
import type { Figure } from './figure.ts';
import { stop_sequence } from './sequence_end.ts';
import { set_data } from './set_data.ts';

const MOST_STEPS = 300; // sequences may loop for ever

export function def_pos(figure: Figure): void {
  if (!figure.doing) return;
  for (let step = 0; figure.doing && step < MOST_STEPS; step++) animate_continue(figure, 1, true);
  if (figure.doing) stop_sequence(figure);
  figure.need_cache = 1;
  set_data(figure);
}
