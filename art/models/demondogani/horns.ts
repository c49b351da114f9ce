// Horns: single ones, and rows of spikes like hackles.
import { css } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type CurvePoint, line_through, tube } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';

export const HORN = '#dcc39a';
export const LINE = 1.9;

/** A spike or horn: dark at the root, pale at the tip, with rings. */
export function horn(layer: Layer, spine: string, line = 1) {
  // Each point is x,y,width, parted by single spaces. The first point must have a width, since
  // roundness, relief and rings are all reckoned from it: a root of 8 gives a roundness of 4 and
  // rings that reach 4.8 to either side.
  const points = spine.split(' ').map((point) => point.split(',').map(Number));
  const [from, to] = [points[0], points[points.length - 1]];
  paint_piece(layer, tube(spine, 8), {
    material: 'bone',
    colour: HORN,
    roundness: points[0][2] * 0.5,
    outline: line,
    outline_colour: '#2a1418',
    gloss: 0.45,
    relief_height: points[0][2] * 0.12,
    relief: (pen) => {
      const along = line_through(
        points.map(([x, y]): CurvePoint => [x, y]),
        5,
      );
      along.forEach(([x, y], index) => {
        // The first point has no predecessor to give a direction, and beyond 62 percent the horn
        // stays smooth. Of 21 points, those with index 1 to 13 get a ring.
        if (index < 1 || index > along.length * 0.62) return;
        const [bx, by] = along[Math.max(0, index - 1)];
        // Two points in the same place would give a length of 0; the 1 avoids dividing by it.
        const length = Math.hypot(x - bx, y - by) || 1;
        const half = points[0][2] * 0.6;
        const [nx, ny] = [-(y - by) / length, (x - bx) / length];
        // The middle of the ring is pushed a quarter step onwards, so it bows towards the tip.
        stroke(
          pen,
          [
            [x + nx * half, y + ny * half],
            [x + (x - bx) * 0.25, y + (y - by) * 0.25],
            [x - nx * half, y - ny * half],
          ],
          half * 0.28,
          SUNK,
          0.75,
          [1, 1],
        );
      });
    },
    paint: (pen) => {
      const slope = pen.createLinearGradient(from[0], from[1], to[0], to[1]);
      slope.addColorStop(0, '#4a2424');
      // The colour runs out at three quarters of the way, so the last quarter shows plain HORN.
      slope.addColorStop(0.35, css('#94623f', 0.9));
      slope.addColorStop(0.75, css(HORN, 0));
      pen.fillStyle = slope;
      pen.fillRect(-999, -999, 1998, 1998);
    },
  });
}

export function spikes(
  layer: Layer,
  roots: readonly (readonly [x: number, y: number, long: number, degrees: number])[],
) {
  for (const [x, y, long, degrees] of roots) {
    // A point at the share t of the length. Since y grows downwards, 180 degrees points left and
    // 270 up.
    const at = (t: number, bend: number) => {
      const angle = ((degrees - bend) * Math.PI) / 180;
      return [x + Math.cos(angle) * long * t, y + Math.sin(angle) * long * t];
    };
    // The spike starts a quarter of its length behind its root, to sit in the body, and its tip
    // bends by 9 degrees. With a length of 29 at 232 degrees the tip points to 223.
    const [a, b, c] = [at(-0.25, 0), at(0.5, 0), at(1, 9)];
    horn(layer, `${a[0]},${a[1]},${long * 0.36} ${b[0]},${b[1]},${long * 0.22} ${c[0]},${c[1]},0.6`);
  }
}
