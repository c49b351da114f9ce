// The guard's colours, his iron and copper, and what years of service did to them.

import type { PieceStyle } from '../../tools/piece.ts';
import type { Point } from '../../tools/shapes.ts';
import { type Pen, stroke } from '../../tools/strokes.ts';
import type { Hair } from '../shared/dwarf_head.ts';

export const TEAL = '#1b7f8c';
export const COPPER = '#b8622c';
export const GOLD = '#e0b050';
export const STEEL = '#94a0b4';
export const SKIN = '#dd9c70';
export const SILVER: Hair = { dark: '#5c6478', middle: '#b4bccb', light: '#f6f4ee' };
export const WARM_LIP = { width: 1, opacity: 0.5, colour: '#ffd0a0' };
export const BRIGHT_LIP = { width: 1, opacity: 0.6 };

export const copper = {
  material: 'metal',
  colour: COPPER,
  roundness: 4,
  outline: 1,
  lip: WARM_LIP,
} satisfies PieceStyle;
export const steel = { material: 'metal', colour: STEEL, roundness: 7, lip: BRIGHT_LIP } satisfies PieceStyle;

/** Two planes that meet in an edge: a slope across the plate in the relief. */
export function ridge(pen: Pen, from: Point, to: Point, at = 0.45) {
  const slope = pen.createLinearGradient(...from, ...to);
  slope.addColorStop(0, '#303030');
  slope.addColorStop(at, '#d8d8d8');
  slope.addColorStop(1, '#303030');
  pen.fillStyle = slope;
  pen.fillRect(-400, -400, 800, 800);
}

/** Thin scratches and a little rust; without them iron is a toy. */
export function wear(pen: Pen, points: readonly (readonly [x: number, y: number])[]) {
  for (const [x, y] of points) {
    stroke(
      pen,
      [
        [x - 3, y + 2],
        [x, y],
        [x + 3, y - 2.6],
      ],
      0.7,
      '#f2f6ff',
      0.8,
    );
    stroke(
      pen,
      [
        [x - 2, y + 3],
        [x + 1, y + 1],
        [x + 4, y - 1],
      ],
      0.6,
      '#2a2c44',
      0.7,
    );
  }
}
