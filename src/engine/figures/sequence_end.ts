// Ends a sequence that has played out. The figure returns to rest, stays as it lies, or vanishes.

import { effect_value } from '../../battle/rules/effect_value.ts';
import { set_visible } from '../draw/node_place.ts';
import { begin_anew } from './back_to_rest.ts';
import type { Figure } from './figure.ts';
import { be_invisible, send_away } from './moves.ts';
import { save_cur_dynamic, statix_to_dynamic } from './second_form.ts';
import { set_statix } from './set_statix.ts';

/**
 * Handles the four ways a sequence can finish. Spell sprites, figures with the bonus trait, the
 * down sequence and a death played forward keep their last pose and may be hidden; everything else
 * goes back to rest, which includes a death played backward.
 */
export function end_sequence(figure: Figure, name: string): void {
  const forward = !figure.back_frame;
  const dying = name.startsWith('die');
  // Saves the pose before anything restores it, since statix_to_dynamic reads saved_d as the rest
  // pose of a figure in its second form.
  if (name.startsWith('trans')) save_cur_dynamic(figure);
  if (name === 'invis' && forward) be_invisible(figure);
  if (figure.magic_spell || figure.traits?.bonus || name === 'down' || (dying && forward)) {
    if (vanishes(figure, dying)) hide_figure(figure);
  } else {
    if (forward) statix_to_dynamic(figure);
    else begin_anew(figure); // the first frame may have changed the drawing order
    // Recomposes the parts while doing is still set, because set_statix looks up the tracks by it.
    set_statix(figure, figure.dynamic);
  }
  if (name === 'upcast') {
    hide_figure(figure);
    send_away(figure, -10);
  }
  // Comes last: the steps above depend on doing and back_frame, and a figure hidden by them must
  // not get need_cache.
  stop_sequence(figure);
}

function vanishes(figure: Figure, dying: boolean): boolean {
  if (figure.magic_spell ? figure.hide_after_use : figure.traits?.hero) return true;
  if (figure.magic_spell && figure.spellname === 'firewall') return dying;
  const summoned = effect_value(figure, 'sum') !== undefined;
  // A summoned figure vanishes when it dies, and also after down unless it has the bonus trait.
  return summoned && (dying || !figure.traits?.bonus);
}

function hide_figure(figure: Figure): void {
  figure.mvisible = false;
  set_visible(figure.mobject, false);
}

/** Makes the figure idle. */
export function stop_sequence(figure: Figure): void {
  if (figure.mvisible) figure.need_cache = 1;
  figure.doing = '';
  figure.lastdoing = '';
  figure.frame = 0;
  figure.back_frame = 0;
  figure.skip_frame = 0;
  figure.stage = 0;
  figure.at = 0;
  figure.was_free = 0;
  figure.arrow_fly = false;
  figure.was_active = true;
}
