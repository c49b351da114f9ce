// Forged plates, scratches and chains.
import type { Layer } from '../../tools/painting.ts';
import type { PieceStyle } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { ellipse, type Point, type Polygon } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { piece } from './greenskin.ts';

export const IRON = '#5a6176';
export const STEEL = '#a4afc0';
export const BRASS = '#dda94a';

/** Draws scratches and a little rust; without them iron looks like a toy. */
export function wear(
  pen: Pen,
  [left, top, right, bottom]: readonly [number, number, number, number],
  count: number,
  seed: number,
) {
  const random = seeded_random(seed * 53 + 11);
  for (let each = 0; each < count; each++) {
    const x = left + random() * (right - left);
    const y = top + random() * (bottom - top);
    const long = 2 + random() * 4;
    stroke(
      pen,
      `${x},${y} ${x + long},${y - long * (0.3 + random())}`,
      0.6,
      each % 3 ? '#d0d8e6' : '#23263a',
      0.7,
    );
    if (each % 4 === 0) spot(pen, x, y, 5, 3, '#8a4e2c', 0.5);
  }
}

/** Draws two planes that meet in a ridge through a point, so that a plate looks forged and not inflated. */
export function keel(pen: Pen, x: number, y: number, half: number, turn: number) {
  const [across, down] = [Math.cos(turn) * half, Math.sin(turn) * half];
  const slope = pen.createLinearGradient(x - across, y - down, x + across, y + down);
  slope.addColorStop(0, SUNK);
  slope.addColorStop(0.5, RAISED);
  slope.addColorStop(1, SUNK);
  pen.fillStyle = slope;
  pen.fillRect(x - 90, y - 90, 180, 180);
}

const iron = (wishes: Partial<PieceStyle> = {}): PieceStyle => ({
  material: 'metal',
  colour: IRON,
  roundness: 7,
  bulge: 0.8,
  lip: { width: 0.9, opacity: 0.5 },
  outline: 1.1,
  shadow: 0.5,
  ...wishes,
});

/** Paints a piece of iron. */
export const plate = (layer: Layer, shape: string | Polygon, wishes?: Partial<PieceStyle>) =>
  piece(layer, shape, iron(wishes));

/** Paints the links of a chain along a line. Every second link is seen edge-on. */
export function chain(layer: Layer, links: readonly Point[]) {
  links.slice(1).forEach((to, index) => {
    const from = links[index];
    const turn = Math.atan2(to[1] - from[1], to[0] - from[0]);
    const x = (from[0] + to[0]) / 2;
    const y = (from[1] + to[1]) / 2;
    const half = Math.hypot(to[0] - from[0], to[1] - from[1]) / 2 + 1.7;
    const thin = index % 2 === 1;
    plate(layer, ellipse(x, y, half, thin ? 1.9 : 3.9, turn), {
      colour: '#8a94a8',
      roundness: 1.6,
      outline: 0.9,
      holes: thin ? [] : [ellipse(x, y, half - 2.4, 1.6, turn)],
    });
  });
}
