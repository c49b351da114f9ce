// The plates of a burst crust.
import { layered_noise, seeded_random } from '../../tools/random.ts';
import type { Point, Polygon } from '../../tools/shapes.ts';

/** Returns the plates of a burst crust: cells around scattered points, uneven in size, with jagged borders. */
export function plates(
  polygon: Polygon,
  size: number,
  seed: number,
  stretch: number,
  turn: number,
): Polygon[] {
  const random = seeded_random(seed * 53 + 11);
  const columns = polygon.map(([x]) => x);
  const rows = polygon.map(([, y]) => y);
  const middle: Point = [
    (Math.min(...columns) + Math.max(...columns)) / 2,
    (Math.min(...rows) + Math.max(...rows)) / 2,
  ];
  const reach = Math.hypot(Math.max(...columns) - middle[0], Math.max(...rows) - middle[1]) + size * 2;
  const seeds: Point[] = [];
  for (let y = -reach; y < reach; y += size) {
    for (let x = -reach; x < reach; x += size) {
      if (random() < 0.72) seeds.push([x + (random() - 0.5) * size * 1.5, y + (random() - 0.5) * size * 1.5]);
    }
  }
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  return seeds.flatMap((own) => {
    const far = size * 2.6;
    let cell: Point[] = [
      [own[0] - far, own[1] - far],
      [own[0] + far, own[1] - far],
      [own[0] + far, own[1] + far],
      [own[0] - far, own[1] + far],
    ];
    for (const other of seeds) {
      const [dx, dy] = [other[0] - own[0], other[1] - own[1]];
      const distance = Math.hypot(dx, dy);
      if (!distance || distance > far * 2) continue;
      const side = ([x, y]: Point) => (x - own[0]) * dx + (y - own[1]) * dy - (distance * distance) / 2;
      cell = cell.flatMap((a, index): Point[] => {
        const b = cell[(index + 1) % cell.length];
        const [sa, sb] = [side(a), side(b)];
        const cut: Point = [a[0] + ((b[0] - a[0]) * sa) / (sa - sb), a[1] + ((b[1] - a[1]) * sa) / (sa - sb)];
        if (sa <= 0) return sb <= 0 ? [a] : [a, cut];
        return sb <= 0 ? [cut] : [];
      });
    }
    if (cell.length < 3) return [];
    // Two neighbours must bend their common border in the same way, so a point's shift depends only on where it is.
    const jagged = cell.flatMap((a, index): Point[] => {
      const b = cell[(index + 1) % cell.length];
      const at = (t: number): Point => {
        const [x, y] = [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];
        const shift = (way: number) =>
          (layered_noise(x / (size * 0.45) + way, y / (size * 0.45) + way) - 0.5) * size * 0.8;
        return [x + shift(20), y + shift(60)];
      };
      return [at(0), at(1 / 3), at(2 / 3)];
    });
    return [
      jagged.map(
        ([x, y]): Point => [middle[0] + x * stretch * cos - y * sin, middle[1] + x * stretch * sin + y * cos],
      ),
    ];
  });
}

export const heart_of = (cell: Polygon): Point => [
  cell.reduce((sum, [x]) => sum + x, 0) / cell.length,
  cell.reduce((sum, [, y]) => sum + y, 0) / cell.length,
];

export const shrunk = (cell: Polygon, by: number): Polygon => {
  const [x, y] = heart_of(cell);
  return cell.map(([px, py]) => {
    const away = Math.hypot(px - x, py - y) || 1;
    const share = Math.max(0.2, 1 - by / away);
    return [x + (px - x) * share, y + (py - y) * share];
  });
};
