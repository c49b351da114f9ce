// Outlines that lie around a middle or along a middle line: stars, and shapes with two like halves.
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

/** So many corners around the origin, the first one to the right, each as far out as `reach` says. */
export const star = (corners: number, reach: (corner: number) => number, turn = 0): Polygon =>
  Array.from({ length: corners }, (_, corner) =>
    around((corner / corners) * Math.PI * 2 + turn, reach(corner)),
  );

/** From the right half of an outline, from the top to the bottom. */
export function both_halves(points: Points<CurvePoint>): Polygon {
  const half = read_points(points);
  return outline([
    ...half,
    ...[...half].reverse().flatMap(([x, y, corner = 0]): CurvePoint[] => (x ? [[-x, y, corner]] : [])),
  ]);
}
