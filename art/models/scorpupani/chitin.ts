import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { along } from '../shared/limbs.ts';

export const CHITIN = { material: 'leather', gloss: 0.7, grain: 0.07, brush: 0.6 } as const;
export const SHELL = '#662c3e';
export const EDGE = '#e29a44';
const LIMB = '#e39a3c';
export const CLAW = '#bf4f26';
export const TIPS = '#2c1626';
export const GLOW = '#7ff0e0';
export const LIT = '#ffe2a8';

export const between = (from: Point, to: Point, share: number): Point => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
];

/** Returns the side of a limb that faces the light: -1 or 1 on the limb's own y axis. */
export const lit_side = ([x, y]: Point, [to_x, to_y]: Point) =>
  0.52 * (to_y - y) > 0.66 * (to_x - x) ? 1 : -1;

/** Draws a hard bright streak with a soft glow around it, like the shine of lacquer. */
export function glint(pen: Pen, points: string | Point[], width: number, opacity = 0.75, sky = false) {
  stroke(pen, points, width * 2.4, sky ? '#a9b8ff' : '#ffd9a0', opacity * 0.22);
  stroke(pen, points, width, sky ? '#eaf1ff' : '#fff6e4', opacity);
}

/** Draws the relief of a roof: two planes that meet in a keel. `up` is the side that faces up, -1 or 1. */
export function keel(pen: Pen, length: number, half: number, up: number) {
  const slope = pen.createLinearGradient(0, up * half, 0, -up * half);
  slope.addColorStop(0, SUNK);
  slope.addColorStop(0.42, RAISED);
  slope.addColorStop(1, SUNK);
  pen.fillStyle = slope;
  pen.fillRect(-30, -60, length + 60, 120);
}

/**
 * The style of one link of a limb. A link has two planes with a keel between them, and a rim with a spur that covers
 * the next joint.
 */
interface LinkStyle {
  /** Length of the small thorns below. */
  thorn?: number;
  /** How far the rim juts out over the next joint. */
  spur?: number;
  /** True when the root fades into the shadow under the shell. */
  melts?: boolean;
}
export function link(
  layer: Layer,
  from: Point,
  to: Point,
  root: number,
  end: number,
  { thorn = 0, spur = 1.4, melts }: LinkStyle,
) {
  const up = lit_side(from, to);
  along(layer, from, to, (length) => {
    const r = root / 2;
    const e = end / 2;
    if (thorn) {
      for (const share of [0.5, 0.78]) {
        const x = length * share;
        const spike = outline([
          [x - 2, -up * e * 0.5, 1],
          [x + 2.4, -up * (e + thorn), 1],
          [x + 2.6, -up * e * 0.5, 1],
        ]);
        paint_piece(layer, spike, { ...CHITIN, colour: TIPS, roundness: 1.4, outline: 0.6, shadow: 0 });
      }
    }
    const shape = outline([
      [-r * 0.5, 0],
      [0, up * r * 0.8],
      [length * 0.2, up * r],
      [length * 0.55, up * (r + e) * 0.46],
      [length * 0.84, up * e * 1.1],
      [length + e * 0.9, up * e * spur, 1],
      [length + e * 0.75, up * e * 0.3],
      [length + e * 0.45, -up * e * 0.75],
      [length * 0.86, -up * e],
      [length * 0.5, -up * (r + e) * 0.38],
      [length * 0.16, -up * r * 0.95],
      [0, -up * r * 0.8],
    ]);
    paint_piece(layer, shape, {
      ...CHITIN,
      colour: LIMB,
      fade: melts ? { from: [length * 0.3, 0], to: [-r * 0.4, 0] } : undefined,
      roundness: Math.max(r, e) * 0.6,
      bulge: 0.7,
      outline: 1,
      lip: { width: 0.8, opacity: 0.45, colour: LIT },
      relief_height: e * 0.42,
      relief_blur: 0.5,
      relief: (pen) => keel(pen, length, e * 1.15, up),
      paint: (pen) => {
        spot(pen, length + e * 0.3, 0, length * 0.36, end * 1.1, '#57182c', 0.95);
        spot(pen, 0, 0, length * 0.26, root, '#57182c', 0.75);
        const fall = pen.createLinearGradient(0, 0, 0, -up * e);
        fall.addColorStop(0, 'rgba(170,60,30,0)');
        fall.addColorStop(1, 'rgba(130,36,36,.7)');
        pen.fillStyle = fall;
        pen.fillRect(-20, -40, length + 40, 80);
      },
      glaze: (pen) =>
        glint(
          pen,
          [
            [length * 0.2, up * r * 0.5],
            [length * 0.45, up * r * 0.44],
            [length * 0.72, up * e * 0.52],
          ],
          1,
          0.75,
        ),
    });
  });
}
