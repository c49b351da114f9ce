// An arrow on its way: it is keyed along a straight level path, which the battle bends to the real target.
import type { ProjectileTrack } from '../../src/engine/resources/animation_data.ts';

export interface Flight {
  /** The part that flies; it and all that hangs on it are hidden before and behind. */
  part: string;
  /** Frame in which it leaves, and the one in which it hits. */
  start: number;
  hit: number;
  /** The arrow is painted pointing up, not to the right. */
  upright?: true;
}

/** End of the keyed path, in art units. */
const FAR = 3000;

type Place = readonly number[];

/** Where the flying part is in a frame; `rest` is its place a, b, c, d, tx, ty at rest, from where it leaves. */
export function place_in_flight({ start, hit }: Flight, rest: Place, frame: number): number[] {
  const [a, b, c, d, tx, ty] = rest;
  const way = (frame - start) / (hit - start);
  return [a, b, c, d, Math.round((tx + (FAR - tx) * way) * 10) / 10, ty];
}

export const is_flying = ({ start, hit }: Flight, frame: number) => frame >= start && frame <= hit;

export function make_track({ start, hit, upright }: Flight, link: number, rest: Place): ProjectileTrack {
  const [, , , , start_x, start_y] = rest;
  return {
    link,
    type: 1,
    start_frame: start,
    fin_frame: hit,
    att_frame: hit,
    start_x,
    start_y,
    fin_x: FAR,
    fin_y: start_y,
    scale_x: 1,
    scale_y: 1,
    tscale_x: 1,
    tscale_y: 1,
    fix_angle: 1,
    angle_a: upright ? 1 : 0,
    angle_b: -1,
  };
}
