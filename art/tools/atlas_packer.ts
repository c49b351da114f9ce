// Finds a place for each picture in the atlas. Rectangles that are fixed stay where they are.

import { seeded_random } from './random.ts';

export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}
export type ToPlace = Omit<Rectangle, 'x' | 'y'> & Partial<Rectangle>;

/**
 * Strict comparisons let neighbours share an edge: one that ends at x 30 and one that starts there
 * do not overlap.
 */
const overlap = (a: Rectangle, b: Rectangle) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

const is_fixed = (rectangle: ToPlace): rectangle is Rectangle =>
  rectangle.x !== undefined && rectangle.y !== undefined;

/**
 * All sort the larger first but differ in what counts as large. For the rectangles in the test,
 * tallest first ends at height 80, widest first at 72.
 */
const ORDERS: ((a: ToPlace, b: ToPlace) => number)[] = [
  (a, b) => b.height - a.height || b.width - a.width,
  (a, b) => b.width - a.width || b.height - a.height,
  (a, b) => b.width * b.height - a.width * a.height,
  (a, b) => Math.max(b.width, b.height) - Math.max(a.width, a.height),
];

/** Puts each rectangle as high as it fits, then as far left. */
function place_in_order(fixed: Rectangle[], free: ToPlace[], width: number): Map<ToPlace, Rectangle> {
  const taken = [...fixed];
  const placed = new Map<ToPlace, Rectangle>();
  for (const wanted of free) {
    // Only the atlas edge and the right and bottom edges of what is taken are tried, since the
    // highest, leftmost place begins at such edges.
    const columns = [0, ...taken.map(({ x, width: own }) => x + own)];
    const rows = [0, ...taken.map(({ y, height }) => y + height)].sort((a, b) => a - b);
    let best: Rectangle | undefined;
    for (const y of rows) {
      for (const x of columns) {
        // Columns are unsorted, so the search goes on after a hit, but only for places further
        // left.
        if (x + wanted.width > width || (best && x >= best.x)) continue;
        const place = { ...wanted, x, y };
        if (!taken.some((other) => overlap(place, other))) best = place;
      }
      if (best) break;
    }
    // Below everything taken, column 0 is free, so only a picture wider than the atlas gets here.
    if (!best) throw new Error(`a picture ${wanted.width} wide does not fit an atlas ${width} wide`);
    taken.push(best);
    placed.set(wanted, best);
  }
  return placed;
}

const TRIES = 400;

/** Packs the rectangles. Returns their places, in the order of the list, and the size of the atlas that they need. */
export function pack(rectangles: readonly ToPlace[], widest?: number, highest?: number) {
  const fixed = rectangles.filter(is_fixed);
  const free = rectangles.filter((rectangle) => !is_fixed(rectangle));
  const area = rectangles.reduce((sum, { width, height }) => sum + width * height, 0);
  const needed = Math.max(...fixed.map(({ x, width }) => x + width), ...free.map(({ width }) => width));
  const width = widest ?? Math.max(needed, Math.ceil(Math.sqrt(area * 1.1)));
  const bottom = (places: Iterable<Rectangle>) =>
    Math.max(0, ...[...places].map(({ y, height }) => y + height));
  const try_order = (free: ToPlace[]) => {
    const placed = place_in_order(fixed, free, width);
    return { placed, height: bottom([...fixed, ...placed.values()]) };
  };
  const tries = ORDERS.map((order) => try_order([...free].sort(order)));
  let best = tries.reduce((a, b) => (b.height < a.height ? b : a));
  // The fixed seed keeps the packing the same from run to run.
  const random = seeded_random(1);
  // Runs only if `highest` is given and exceeded, and stops at the first order that fits. If none
  // does, the lowest packing found is returned, still too high.
  for (let count = 0; highest && best.height > highest && count < TRIES; count++) {
    // Ranks are drawn before sorting, because a comparison that drew anew each time would
    // contradict itself.
    const ranks = new Map(free.map((rectangle) => [rectangle, rectangle.height * (0.5 + random())]));
    const next = try_order([...free].sort((a, b) => ranks.get(b)! - ranks.get(a)!));
    if (next.height < best.height) best = next;
  }
  const places = rectangles.map((rectangle) =>
    is_fixed(rectangle) ? rectangle : best.placed.get(rectangle)!,
  );
  return { places, width, height: best.height };
}
