// Outlines of beams: a straight band and jagged lightning, as lists of points [x1, y1, x2, y2, ...].
import { getrot } from '../draw/colour_and_angle.ts';

/** Returns the closed outline of a band that reaches `thik` to each side of its middle line. */
export function get_rectangle_points(x1: number, y1: number, x2: number, y2: number, thik: number): number[] {
  const across = (-(getrot(x2 - x1, y2 - y1) || 0) * Math.PI) / 180;
  const xp = thik * Math.cos(across);
  const yp = thik * Math.sin(across);
  return [x1 - xp, y1 - yp, x1 + xp, y1 + yp, x2 + xp, y2 + yp, x2 - xp, y2 - yp, x1 - xp, y1 - yp];
}

/** Returns a line of lightning with a corner every 50 units. `j` from 1 to 4 sets its roughness. */
export function get_molnia_points(x1: number, y1: number, x2: number, y2: number, j: number): number[] {
  const points = [x1, y1];
  const length = 2 * Math.hypot(x2 - x1, y2 - y1);
  for (let i = 0; i <= length; i += 100) {
    const way = length && i / length;
    points.push(
      x1 + (x2 - x1) * way + (Math.random() - 0.5) * 7 * j,
      y1 + (y2 - y1) * way + (Math.random() - 0.5) * 14 * j,
    );
  }
  return points;
}
