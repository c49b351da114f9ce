// Thick fur for beasts, and the muscles and bones under it. A pelt is ONE lit piece: hundreds of flat locks are drawn
// on its colour and on its relief, in the direction in which the hair lies.
import { type Colour, css, darker, lighter, mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type Random, seeded_random } from '../../tools/random.ts';
import { outline, type Point, type Polygon } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, stroke } from '../../tools/strokes.ts';

/** The direction in which the hair lies at some points: x, y, degrees; 0 is right, 90 down, 180 left. */
export type Lie = readonly (readonly [x: number, y: number, degrees: number])[];

export function direction(lie: Lie, x: number, y: number): Point {
  let across = 0;
  let down = 0;
  for (const [at_x, at_y, degrees] of lie) {
    const weight = 1 / ((x - at_x) ** 2 + (y - at_y) ** 2 + 4) ** 1.5;
    across += weight * Math.cos((degrees * Math.PI) / 180);
    down += weight * Math.sin((degrees * Math.PI) / 180);
  }
  const length = Math.hypot(across, down) || 1;
  return [across / length, down / length];
}

/** Gives an outline a hairy edge: curved tufts as wide as `width`, wherever the hair does not lie inwards. */
export function hairy(
  polygon: Polygon,
  lie: Lie,
  length: number,
  width: number,
  seed = 1,
  /** Round places that stay smooth: x, y, radius. */
  smooth: readonly (readonly [x: number, y: number, radius: number])[] = [],
): Point[] {
  const random = seeded_random(seed * 97 + 5);
  const area = polygon.reduce((sum, [x, y], index) => {
    const [next_x, next_y] = polygon[(index + 1) % polygon.length];
    return sum + x * next_y - next_x * y;
  }, 0);
  const outwards = area > 0 ? 1 : -1;
  const roots: Point[] = [polygon[0]];
  let wanted = width;
  for (const point of polygon) {
    const [x, y] = roots[roots.length - 1];
    if (Math.hypot(point[0] - x, point[1] - y) < wanted) continue;
    roots.push(point);
    wanted = width * (0.6 + 0.8 * random());
  }
  return roots.flatMap((a, index): Point[] => {
    const b = roots[(index + 1) % roots.length];
    const base = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    const along: Point = [(b[0] - a[0]) / base, (b[1] - a[1]) / base];
    const out: Point = [along[1] * outwards, -along[0] * outwards];
    const [x, y] = direction(lie, a[0], a[1]);
    const facing = x * out[0] + y * out[1];
    if (facing < -0.45 || smooth.some(([sx, sy, radius]) => Math.hypot(a[0] - sx, a[1] - sy) < radius))
      return [a];
    const lift = facing < 0.3 ? 0.42 - facing * 0.5 : 0;
    const reach = length * (0.5 + 0.7 * random());
    const tip: Point = [
      (a[0] + b[0]) / 2 + (x + out[0] * lift) * reach,
      (a[1] + b[1]) / 2 + (y + out[1] * lift) * reach,
    ];
    // The outer side of a tuft is round, the inner one hollow.
    const half = (p: Point, swell: number): Point => [
      (p[0] + tip[0]) / 2 + out[0] * swell * reach,
      (p[1] + tip[1]) / 2 + out[1] * swell * reach,
    ];
    const forward = x * along[0] + y * along[1] > 0;
    return [a, half(a, forward ? 0.13 : -0.07), tip, half(b, forward ? -0.07 : 0.13)];
  });
}

export interface PeltStyle extends Partial<PieceStyle> {
  lie: Lie;
  /** Colour of the hair at a place. */
  colour_at: (x: number, y: number) => Colour;
  /** Length and width of a lock, in units; may differ from place to place. */
  lock: readonly [length: number, width: number] | ((x: number, y: number) => readonly [number, number]);
  /** Muscles and bones under the skin. */
  form?: (pen: Pen) => void;
  /** How far the locks stand out: 0 to 1. */
  shag?: number;
  seed?: number;
}

/** Draws a soft bump under the fur, or a hollow when `strength` is below 0. The locks on it stay clear. */
export function bulge(
  pen: Pen,
  x: number,
  y: number,
  half_width: number,
  half_height: number,
  strength: number,
  turn = 0,
) {
  pen.save();
  pen.globalCompositeOperation = strength > 0 ? 'lighter' : 'difference';
  pen.translate(x, y);
  pen.rotate(turn);
  pen.scale(half_width, half_height);
  const fade = pen.createRadialGradient(0, 0, 0, 0, 0, 1);
  const grey = Math.round(Math.abs(strength) * 110);
  for (let step = 0; step <= 8; step++) {
    const t = step / 8;
    const share = (1 - t * t) ** 2;
    const value = Math.round(grey * share);
    fade.addColorStop(t, `rgb(${value},${value},${value})`);
  }
  pen.fillStyle = fade;
  pen.beginPath();
  pen.arc(0, 0, 1, 0, Math.PI * 2);
  pen.fill();
  pen.restore();
}

interface Lock {
  shape: Polygon;
  heart: Polygon;
  root: Point;
  tip: Point;
  colour: Colour;
  strands: Point[][];
  width: number;
  order: number;
}

function inside(polygon: Polygon, x: number, y: number) {
  let is_in = false;
  for (let index = 0, last = polygon.length - 1; index < polygon.length; last = index++) {
    const [ax, ay] = polygon[index];
    const [bx, by] = polygon[last];
    if (ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax) is_in = !is_in;
  }
  return is_in;
}

function comb(polygon: Polygon, style: PeltStyle, random: Random): Lock[] {
  const columns = polygon.map(([x]) => x);
  const rows = polygon.map(([, y]) => y);
  const size = typeof style.lock === 'function' ? style.lock : () => style.lock as readonly [number, number];
  const locks: Lock[] = [];
  let y = Math.min(...rows) - 4;
  while (y < Math.max(...rows) + 4) {
    let x = Math.min(...columns) - 4;
    while (x < Math.max(...columns) + 4) {
      const [length, width] = size(x, y);
      const px = x + (random() - 0.5) * width;
      const py = y + (random() - 0.5) * length * 0.5;
      x += width * 0.95;
      const long = length * (0.75 + 0.5 * random());
      const wide = width * (0.75 + 0.5 * random());
      const [dx, dy] = direction(style.lie, px, py);
      if (!inside(polygon, px, py) && !inside(polygon, px + dx * long, py + dy * long)) continue;
      const bend = (random() - 0.5) * 0.5;
      const at = (along: number, side: number): Point => {
        const across = side * wide + bend * along * along * long * 0.5;
        return [px + dx * along * long - dy * across, py + dy * along * long + dx * across];
      };
      const tip = at(1, 0);
      locks.push({
        shape: outline(
          [
            at(-0.15, -0.3),
            at(0.3, -0.52),
            at(0.7, -0.34),
            [...tip, 1],
            at(0.7, 0.34),
            at(0.3, 0.52),
            at(-0.15, 0.3),
          ],
          4,
        ),
        heart: outline(
          [at(0.2, -0.22), at(0.6, -0.24), [...at(0.97, -0.04), 1], at(0.6, 0.1), at(0.2, 0.08)],
          4,
        ),
        root: [px, py],
        tip,
        colour: mix(
          style.colour_at(px + dx * long * 0.5, py + dy * long * 0.5),
          random() < 0.5 ? '#fff4e4' : '#1c1a30',
          random() * 0.08,
        ),
        strands: [-0.25, 0.18].map((side) => [at(0.05, side), at(0.5, side * 1.1), at(0.93, side * 0.3)]),
        width: wide,
        order: px * dx + py * dy + (random() - 0.5) * long * 0.6,
      });
    }
    y += Math.max(1.2, size((Math.min(...columns) + Math.max(...columns)) / 2, y)[0] * 0.42);
  }
  // Hair covers the hair behind it, so the locks that lie furthest along come first.
  return locks.sort((a, b) => b.order - a.order);
}

export function pelt(layer: Layer, polygon: Polygon, style: PeltStyle) {
  const { lie, colour_at, lock, form, shag = 1, seed = 1, ...piece } = style;
  const locks = comb(polygon, style, seeded_random(seed * 31 + 7));
  const [mid_x, mid_y] = polygon
    .reduce(([x, y], point) => [x + point[0], y + point[1]], [0, 0])
    .map((sum) => sum / polygon.length);
  const ground = colour_at(mid_x, mid_y);
  paint_piece(layer, polygon, {
    material: 'fur',
    colour: ground,
    relief_height: 7,
    relief_blur: 0.3,
    seed,
    ...piece,
    relief: (pen) => {
      for (const { shape, root, tip } of locks) {
        const slope = pen.createLinearGradient(root[0], root[1], tip[0], tip[1]);
        const grey = (value: number, opacity: number) => `rgba(${value},${value},${value},${opacity})`;
        slope.addColorStop(0, grey(128 - 34 * shag, 0.25));
        slope.addColorStop(0.35, grey(128 - 6 * shag, 0.9));
        slope.addColorStop(1, grey(128 + 40 * shag, 1));
        fill(pen, shape, '#808080', 0);
        pen.fillStyle = slope;
        pen.fill();
      }
      for (const { strands, width } of locks) {
        stroke(pen, strands[1], width * 0.12, SUNK, 0.3 * shag);
        stroke(pen, strands[0], width * 0.12, RAISED, 0.22 * shag);
      }
      form?.(pen);
      piece.relief?.(pen);
    },
    paint: (pen) => {
      const columns = polygon.map(([x]) => x);
      const rows = polygon.map(([, y]) => y);
      for (let y = Math.min(...rows); y < Math.max(...rows); y += 3) {
        for (let x = Math.min(...columns); x < Math.max(...columns); x += 3) {
          pen.fillStyle = css(darker(colour_at(x, y), 0.12));
          pen.fillRect(x - 0.2, y - 0.2, 3.4, 3.4);
        }
      }
      for (const { shape, heart, colour, strands, width } of locks) {
        fill(pen, shape, darker(colour, 0.1), 0.9);
        fill(pen, heart, lighter(colour, 0.1), 0.6);
        stroke(pen, strands[1], width * 0.1, darker(colour, 0.35), 0.4);
      }
      piece.paint?.(pen);
    },
  });
}
