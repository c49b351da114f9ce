// Outlines: smooth closed curves, tubes around a bent spine, ellipses. All of them come out as polygons.

export type Point = readonly [x: number, y: number];
export type Polygon = readonly Point[];
/** A point that a curve runs through; a third number 1 makes it a hard corner. */
export type CurvePoint = readonly [x: number, y: number, corner?: number];
/** A point of a spine and the full width of the tube there. */
export type SpinePoint = readonly [x: number, y: number, width: number];
/** Points as a list, or as a short text: `'4,-49 22,-44 31,-30,1'`. */
export type Points<P> = string | readonly P[];

export function read_points<P>(points: Points<P>): readonly P[] {
  if (typeof points !== 'string') return points;
  const read = points
    .trim()
    .split(/\s+/)
    .map((point) => point.split(',').map(Number));
  if (read.some((point) => point.length < 2 || point.some(Number.isNaN)))
    throw new Error(`no points: ${points}`);
  return read as P[];
}

/** [a, b, c, d, tx, ty]: x' = a x + c y + tx, y' = b x + d y + ty. */
export type Matrix = readonly [number, number, number, number, number, number];

function direction_at(points: readonly CurvePoint[], index: number, closed: boolean): Point {
  const count = points.length;
  const before = points[closed ? (index - 1 + count) % count : Math.max(0, index - 1)];
  const after = points[closed ? (index + 1) % count : Math.min(count - 1, index + 1)];
  const x = after[0] - before[0];
  const y = after[1] - before[1];
  const length = Math.hypot(x, y) || 1;
  return [x / length, y / length];
}

function sample_curve(points: readonly CurvePoint[], closed: boolean, steps: number): Point[] {
  const count = points.length;
  const found: Point[] = [];
  for (let index = 0; index < (closed ? count : count - 1); index++) {
    const next = (index + 1) % count;
    const p = points[index];
    const q = points[next];
    const third = Math.hypot(q[0] - p[0], q[1] - p[1]) / 3;
    const straight: Point = [(q[0] - p[0]) / 3, (q[1] - p[1]) / 3];
    const handle = (at: number, corner?: number): Point => {
      if (corner) return straight;
      const [x, y] = direction_at(points, at, closed);
      return [x * third, y * third];
    };
    const out = handle(index, p[2]);
    const back = handle(next, q[2]);
    for (let step = 0; step < steps; step++) {
      const t = step / steps;
      const s = 1 - t;
      const w0 = s * s * s;
      const w1 = 3 * s * s * t;
      const w2 = 3 * s * t * t;
      const w3 = t * t * t;
      found.push([
        w0 * p[0] + w1 * (p[0] + out[0]) + w2 * (q[0] - back[0]) + w3 * q[0],
        w0 * p[1] + w1 * (p[1] + out[1]) + w2 * (q[1] - back[1]) + w3 * q[1],
      ]);
    }
  }
  if (!closed) found.push([points[count - 1][0], points[count - 1][1]]);
  return found;
}

/** Returns a smooth closed outline through the points. */
export const outline = (points: Points<CurvePoint>, steps = 12): Point[] =>
  sample_curve(read_points(points), true, steps);

/** Returns a smooth open line through the points. */
export const line_through = (points: Points<CurvePoint>, steps = 10): Point[] =>
  sample_curve(read_points(points), false, steps);

/**
 * Returns the closed outline of a tube around a smooth spine, with its own width at each point: limbs, straps, locks of
 * hair.
 */
export function tube(points: Points<SpinePoint>, steps = 10, round_ends = true): Point[] {
  const spine = read_points(points);
  const middle = line_through(
    spine.map(([x, y]): CurvePoint => [x, y]),
    steps,
  );
  const last = middle.length - 1;
  const half_width = (index: number) => {
    const along = (index / last) * (spine.length - 1);
    const from = Math.min(spine.length - 2, Math.floor(along));
    const t = along - from;
    return (spine[from][2] + (spine[from + 1][2] - spine[from][2]) * t * t * (3 - 2 * t)) / 2;
  };
  const side = (index: number, sign: number): Point => {
    const [x, y] = direction_at(middle, index, false);
    const half = half_width(index) * sign;
    return [middle[index][0] + y * half, middle[index][1] - x * half];
  };
  const cap = (index: number, sign: number): Point[] => {
    const half = half_width(index);
    if (!round_ends || half < 0.2) return [];
    const [x, y] = direction_at(middle, index, false);
    return Array.from({ length: 7 }, (_, step): Point => {
      const angle = (Math.PI * (step + 1)) / 8;
      const across = Math.cos(angle) * sign * half;
      const along = Math.sin(angle) * sign * half;
      return [middle[index][0] + y * across + x * along, middle[index][1] - x * across + y * along];
    });
  };
  const indices = middle.map((_, index) => index);
  return [
    ...indices.map((index) => side(index, 1)),
    ...cap(last, 1),
    ...indices.reverse().map((index) => side(index, -1)),
    ...cap(0, -1),
  ];
}

export function ellipse(x: number, y: number, half_width: number, half_height = half_width, turn = 0) {
  const cos = Math.cos(turn);
  const sin = Math.sin(turn);
  return Array.from({ length: 36 }, (_, step): Point => {
    const angle = (step / 36) * Math.PI * 2;
    const across = Math.cos(angle) * half_width;
    const down = Math.sin(angle) * half_height;
    return [x + across * cos - down * sin, y + across * sin + down * cos];
  });
}

export const UNCHANGED: Matrix = [1, 0, 0, 1, 0, 0];

/** Returns the matrix of a turn around a point by an angle in radians; positive is clockwise on the picture. */
export function turn_around(x: number, y: number, angle: number): Matrix {
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  return [cos, sin, -sin, cos, x - cos * x + sin * y, y - sin * x - cos * y];
}

/** Returns the matrix of a space with its origin at (`x`, `y`), turned by `turn` radians and scaled by `size`. */
export function place(x: number, y: number, turn = 0, size = 1): Matrix {
  const cos = Math.cos(turn) * size;
  const sin = Math.sin(turn) * size;
  return [cos, sin, -sin, cos, x, y];
}

/** Combines two matrices into one that applies `inner` first, then `outer`. */
export function combine(outer: Matrix, inner: Matrix): Matrix {
  const [a, b, c, d, tx, ty] = outer;
  return [
    a * inner[0] + c * inner[1],
    b * inner[0] + d * inner[1],
    a * inner[2] + c * inner[3],
    b * inner[2] + d * inner[3],
    a * inner[4] + c * inner[5] + tx,
    b * inner[4] + d * inner[5] + ty,
  ];
}

export function move_point([a, b, c, d, tx, ty]: Matrix, [x, y]: Point): Point {
  return [a * x + c * y + tx, b * x + d * y + ty];
}

/**
 * Returns a function `at(along, side)` that finds points on a ribbon along a curve. `along` runs from 0 to 1. `side` is
 * 0 on the curve itself and 1 at half the ribbon's width to the left of it.
 */
export function ribbon(points: Points<Point>, half_width: (along: number) => number) {
  const middle = line_through(
    read_points(points).map(([x, y]): CurvePoint => [x, y]),
    12,
  );
  const last = middle.length - 1;
  return (along: number, side: number): Point => {
    const place_on = Math.min(1, Math.max(0, along)) * last;
    const index = Math.min(last - 1, Math.floor(place_on));
    const share = place_on - index;
    const [ax, ay] = middle[Math.max(0, index - 1)];
    const [bx, by] = middle[Math.min(last, index + 2)];
    const length = Math.hypot(bx - ax, by - ay) || 1;
    const half = half_width(along) * side;
    const x = middle[index][0] + (middle[index + 1][0] - middle[index][0]) * share;
    const y = middle[index][1] + (middle[index + 1][1] - middle[index][1]) * share;
    return [x + ((by - ay) / length) * half, y - ((bx - ax) / length) * half];
  };
}
