// Moves an arrow along a straight, level path. The battle bends this path towards the real target.
import { MatrixTransform } from '../../src/engine/renderers/matrix_transform.ts';
import type { ProjectileTrack } from '../../src/engine/resources/animation_data.ts';
import type { StancePart } from './figure.ts';
import type { ModelFacts } from './model_facts.ts';
import type { Point } from './shapes.ts';
import { relative, rest_matrices, rounded } from './skeleton_data.ts';

export interface Flight {
  /** The part that flies. It and everything that it carries are hidden before and after the flight. */
  part: string;
  /** Parts that fly together with it, as in a volley. */
  others?: readonly string[];
  /** Frame in which the arrow leaves, and the one in which it hits. */
  start: number;
  hit: number;
  /** True when the arrow is painted pointing up instead of to the right. */
  upright?: true;
  /** Where the arrow starts, in pixels of the figure. Without it, the arrow starts from its place at rest. */
  from?: Point;
}

/** End of the keyed path, in art units. */
const FAR = 3000;

export const flying_parts = ({ part, others = [] }: Flight) => [part, ...others];

type Place = readonly number[];

/** Returns the place (a, b, c, d, tx, ty) from which a part starts its flight. */
export function leaving_place(
  { from }: Flight,
  facts: ModelFacts,
  stance: readonly StancePart[],
  id: number,
) {
  const rest = rest_matrices(facts, stance)[id];
  if (!from) return rest;
  const carrier = stance[facts.parts[id].parent].matrix;
  const [, , , , tx, ty] = rounded(relative(carrier, new MatrixTransform().translate(...from)));
  return [...rest.slice(0, 4), tx, ty];
}

export function place_in_flight({ start, hit }: Flight, leaving: Place, frame: number): number[] {
  const [a, b, c, d, tx, ty] = leaving;
  const way = (frame - start) / (hit - start);
  return [a, b, c, d, Math.round((tx + (FAR - tx) * way) * 10) / 10, ty];
}

export const is_flying = ({ start, hit }: Flight, frame: number) => frame >= start && frame <= hit;

/**
 * Makes the track that the battle follows. The scale is that of the flying part, in percent, because the battle
 * measures the flight in the part's own pixels.
 */
export function make_track(
  { start, hit, upright }: Flight,
  link: number,
  leaving: Place,
  [scale_x, scale_y]: readonly number[] = [100, 100],
): ProjectileTrack {
  const [, , , , start_x, start_y] = leaving;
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
    tscale_x: scale_x / 100,
    tscale_y: scale_y / 100,
    fix_angle: 1,
    angle_a: upright ? 1 : 0,
    angle_b: -1,
  };
}
