// Moves and fades the whole figure in some sequences: leaping, turning invisible, hiding, teleporting.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { set_Alpha } from '../draw/node_place.ts';
import { anim, type Sequence } from '../resources/animation_data.ts';
import type { Figure } from './figure.ts';
import { last_frame } from './frames.ts';

/** Places a figure off the field. */
export function send_away(figure: Figure, y: number): void {
  figure.x = -10;
  figure.y = y;
  operations.set_pole_pos(figure, figure.x, figure.y);
}

/** Returns the frame in which a leap lands: the one after the blow, or the last if there is no blow. */
function leap_length(sequence: Sequence | undefined): number {
  const length = last_frame(sequence);
  for (let frame = 1; frame < length; frame++) {
    const { attacker } = sequence![frame] || {};
    if (attacker) return frame + 1;
  }
  return length;
}

/** Moves a leaping figure along its arc. */
export function leap(figure: Figure, sequence: Sequence | undefined): void {
  const length = leap_length(sequence);
  const way = figure.frame < length ? figure.frame / length : 1;
  const x = figure.fx + (figure.ddx - figure.fx) * way;
  const y = figure.fy + (figure.ddy - figure.fy) * way;
  if (way < 1) {
    figure.bb = figure.fx > figure.ddx ? -1 : 1;
  } else {
    figure.x = x;
    figure.y = y;
    figure.ddx = 0;
  }
  const height = (0.5 - Math.abs(way - 0.5)) * 2.5;
  operations.set_pole_pos(figure, x, y - height, figure.bb === -1 ? -1 : 1);
}

export const full_invisibility = 45;

/** Strengthens the shimmer of invisibility from frame to frame. An enemy also fades until it can't be seen. */
export function shimmer(figure: Figure): void {
  figure.setInvis = Math.min(full_invisibility, 2 * figure.frame);
  if (!figure.magic_spell) operations.init_filters(figure);
  if (figure.is_enemy) set_Alpha(figure.under_layer, Math.max(0, 1 - figure.frame / 20));
}

/** Makes a figure fully invisible, even if its sequence was too short for that or its model has none. */
export function be_invisible(figure: Figure): void {
  figure.setInvis = full_invisibility;
  if (!figure.magic_spell) operations.init_filters(figure);
  if (figure.is_enemy) send_away(figure, -100);
}

/** Fades out a hiding figure, two frames per step. Returns false once it is gone. */
export function fade_away(figure: Figure): boolean {
  if (figure.frame >= figure.cur_frame_need) {
    figure.y = -100;
    return false;
  }
  figure.frame++;
  set_Alpha(figure.under_layer, Math.max(0, 1 - figure.frame / figure.cur_frame_need));
  return true;
}

const DISAPPEARED = 13; // the frame of the teleport sprite after which its target stands elsewhere

/** Lets the sprite of a teleport hide its target, move it and show it again. It is called before every step. */
export function animation_check(sprite: Figure): void {
  if (!sprite.magic_spell || sprite.filename !== 'teleport' || sprite.doing !== 'magic') return;
  const target = battle.obj[sprite.to_obj ?? 0];
  const length = last_frame(anim[sprite.anim]?.magic);
  if (!length) return;
  const { frame } = sprite;
  // The last frame may be an empty one, which only ends the sequence. The target must not stay translucent then.
  if (target) set_Alpha(target.layer, frame < length - 1 ? Math.abs(1 - frame / (length / 2)) : 1);
  if (frame <= DISAPPEARED || !sprite.dest_x) return;

  const x = sprite.dest_x;
  const y = sprite.dest_y ?? 0;
  const big = Number(sprite.big ?? 0);
  sprite.dest_x = 0;
  sprite.x = x;
  sprite.y = y;
  sprite.z = operations.get_obj_z(sprite, y, 1) - 0.35 + big * 10;
  operations.set_pole_pos(sprite, x + big * 0.5, y + big * 0.5);
  if (!target) return;
  target.x = x;
  target.y = y;
  operations.set_pole_pos(target, x, y);
}
