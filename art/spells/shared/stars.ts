// Outlines built around a centre or along a middle line: stars, and shapes with two mirrored halves.
import {
  type CurvePoint,
  outline,
  type Point,
  type Points,
  type Polygon,
  read_points,
} from '../../tools/shapes.ts';

export const around = (angle: number, reach: number): Point => [
  Math.cos(angle) * reach,
  Math.sin(angle) * reach,
];

/**
 * A star around the origin with this many corners, the first one to the right. `reach` gives each corner's distance
 * from the origin.
 */
export const star = (corners: number, reach: (corner: number) => number, turn = 0): Polygon =>
  Array.from({ length: corners }, (_, corner) =>
    around((corner / corners) * Math.PI * 2 + turn, reach(corner)),
  );

/** Mirrors the right half of an outline, given from the top to the bottom, and returns the whole. */
export function both_halves(points: Points<CurvePoint>): Polygon {
  const half = read_points(points);
  return outline([
    ...half,
    ...[...half].reverse().flatMap(([x, y, corner = 0]): CurvePoint[] => (x ? [[-x, y, corner]] : [])),
  ]);
}
