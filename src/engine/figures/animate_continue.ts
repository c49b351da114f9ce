// Advances the sequence that a figure plays.
import { effect_value } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import { anim, type Frame, type Sequence } from '../resources/animation_data.ts';
import { begin_anew } from './back_to_rest.ts';
import type { Figure } from './figure.ts';
import { raise_events } from './frame_events.ts';
import { header_of, last_frame, playable_frame, type SequenceTable } from './frames.ts';
import { animation_check, fade_away, leap, shimmer } from './moves.ts';
import { apply_frame } from './pose.ts';
import { statix_to_dynamic } from './second_form.ts';
import { choose_variant, first_choice, has_variants, substitute_action } from './sequence_choice.ts';
import { end_sequence } from './sequence_end.ts';
import { set_statix } from './set_statix.ts';

const NO_SEQUENCES: SequenceTable = {};

/**
 * Moves the figure on to the next frame of `doing` and raises its events. At the end of the sequence `doing` becomes
 * ''. At higher speeds, and while a short shot flies, one call moves on by several frames; `deep` counts them. Call
 * `set_data` afterwards to show the result.
 */
export function animate_continue(figure: Figure, deep = 1, no_sound = false): void {
  if (figure.attach_stone) return;
  if (!figure.doing) {
    figure.lastdoing = '';
    return;
  }
  const sequences = anim[figure.anim] ?? NO_SEQUENCES;
  if (interrupts_idling(figure)) begin_at_rest(figure);
  play_backward(figure, sequences);
  let name = figure.doing;
  if (figure.back_frame) replay(figure, sequences[name]);
  substitute_action(figure, sequences);
  if (name === 'cast' && (figure.bite || figure.fire_attack)) strike_with_cast(figure, sequences.cast);
  animation_check(figure);

  figure.lastdoing = name;
  figure.frame = figure.back_frame ? Math.max(0, figure.frame - 1) : figure.frame + 1;
  if (figure.frame === 1 && !figure.back_frame) name = first_choice(figure, name, sequences);
  if (figure.ddx) leap(figure, sequences[name]);
  if (figure.doing === 'invis') shimmer(figure);
  if (figure.doing === 'hide' && fade_away(figure)) return;

  let frame = playable_frame(sequences[name], figure.frame);
  if (frame && figure.frame === 1 && has_variants(figure, name)) {
    figure.cast_start = 0;
    const variant = choose_variant(figure, name, sequences);
    if (variant !== name) name = figure.doing = variant;
    frame = playable_frame(sequences[name], 1);
  }
  if (!frame) {
    end_sequence(figure, name);
    return;
  }
  const next_frame = sequences[name]![figure.frame + 1];
  raise_events(figure, name, frame, no_sound);
  apply_frame(figure.dynamic, frame);
  set_walkspeed(figure, name, frame);
  if (frame.goto !== undefined) figure.frame = frame.goto;
  if (frame.swalk && figure.next_doing === 'stopwalk') {
    figure.doing = 'stopwalk';
    figure.frame = 0;
    figure.next_doing = '';
  }
  set_statix(figure, figure.dynamic);
  if (next_frame && deep < battle.animspeed + figure.skip_frame && plays_faster(figure, name)) {
    animate_continue(figure, deep + 1, no_sound);
  }
}

/** Returns true when the figure was playing an idle sequence and has now been given something to do. */
const interrupts_idling = (figure: Figure): boolean =>
  figure.was_free === 1 && figure.lastdoing.startsWith('free') && !figure.doing.startsWith('free');

function begin_at_rest(figure: Figure): void {
  figure.was_free = 0;
  figure.frame = 0;
  statix_to_dynamic(figure);
}

/** Starts the two actions that play another one backward: 'rise' is dying, and 'return' is turning invisible. */
function play_backward(figure: Figure, sequences: SequenceTable): void {
  if (figure.frame) return;
  if (figure.doing.startsWith('rise')) {
    figure.doing = effect_value(figure, 'dua') === 1 ? 'die2' : 'die';
  } else if (figure.doing === 'return') {
    figure.doing = 'invis';
  } else return;
  figure.frame = last_frame(sequences[figure.doing]);
  figure.back_frame = 1;
}

/** Builds the current pose from the first frame on. Playing backward needs this, because frames only hold changes. */
function replay(figure: Figure, sequence: Sequence | undefined): void {
  begin_anew(figure);
  for (let index = 1; index <= figure.frame; index++) {
    const frame = playable_frame(sequence, index);
    if (frame) apply_frame(figure.dynamic, frame);
  }
}

/** Lands the blow of a bite or a fire attack when the cast that shows it has played out. */
function strike_with_cast(figure: Figure, cast: Sequence | undefined): void {
  if (!figure.frame || playable_frame(cast, figure.frame + 1)) return;
  figure.bite = false;
  figure.fire_attack = false;
  figure.attacker = 1;
}

/** Sets the walking speed. It increases with the frames of a walk, and decreases while the walk stops. */
function set_walkspeed(figure: Figure, name: string, frame: Frame): void {
  const walking = name.startsWith('walk');
  if (!walking && !name.startsWith('stopwalk')) return;
  const speed = header_of(frame)?.[2];
  if (!speed) figure.walkspeed = figure.skeleton.walkspeed;
  else figure.walkspeed = walking ? Math.min(figure.walkspeed, speed) : Math.max(figure.walkspeed, speed);
}

/** Returns true if the sequence can speed up. Idling, slow spells and spells that nothing waits for keep their pace. */
function plays_faster(figure: Figure, name: string): boolean {
  if (name === 'free1' || name === 'free2') return false;
  return !figure.magic_spell || Boolean(figure.active_spell && !figure.slow_spell);
}
