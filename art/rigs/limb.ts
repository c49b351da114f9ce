// Finds where the elbow or the knee goes, given the two ends of an arm or a leg.
import type { Point } from '../tools/shapes.ts';

export interface BentLimb {
  /** Elbow or knee. */
  middle: Point;
  /** Hand or foot: where it was wanted, or as near to it as the limb can reach. */
  end: Point;
  /** Pixels between the wanted place of the end and the one that it reaches. */
  missing: number;
}

/**
 * Bends a limb so that it reaches a point. `side` 1 bends it clockwise of the line from start to end, -1 the other way;
 * values between them bend it towards the viewer, so that it looks shorter. To reach further than its length, the limb
 * can be drawn out to `longest_share` of it.
 */
export function bend_limb(
  start: Point,
  wanted: Point,
  upper: number,
  lower: number,
  side: number,
  longest_share: number,
): BentLimb {
  const away = Math.hypot(wanted[0] - start[0], wanted[1] - start[1]);
  const distance = Math.max(0.01, Math.min(away, (upper + lower) * longest_share));
  const direction = Math.atan2(wanted[1] - start[1], wanted[0] - start[0]);
  const cos = Math.cos(direction);
  const sin = Math.sin(direction);
  const drawn_out = distance / (upper + lower);
  // How far along the line the middle joint lies, and how far beside it.
  const along =
    drawn_out > 1
      ? upper * drawn_out
      : Math.min(upper, (upper * upper + distance * distance - lower * lower) / (2 * distance));
  const beside = Math.sqrt(Math.max(0, upper * upper - along * along)) * side;
  return {
    middle: [start[0] + cos * along - sin * beside, start[1] + sin * along + cos * beside],
    end: [start[0] + cos * distance, start[1] + sin * distance],
    missing: away - distance,
  };
}

export const distance_between = (a: Point, b: Point) => Math.hypot(b[0] - a[0], b[1] - a[1]);

/**
 * Returns 1 when the middle joint lies clockwise of the line from the first joint to the last, -1 on the other side.
 */
export const side_of = (root: Point, middle: Point, tip: Point) =>
  Math.sign((tip[0] - root[0]) * (middle[1] - root[1]) - (tip[1] - root[1]) * (middle[0] - root[0]));
