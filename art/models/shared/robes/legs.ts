// Legs under a robe. Little of them ever shows.

import type { LegPoints } from '../../../rigs/hero.ts';
import type { Colour } from '../../../tools/colour.ts';
import type { Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { type Point, tube } from '../../../tools/shapes.ts';
import { SUNK, stroke } from '../../../tools/strokes.ts';

export interface RobedLeg {
  hip: Point;
  knee: Point;
  ankle: Point;
  size: number;
}

/** Paints a thigh or a shin under a robe. */
export function legging(
  layer: Layer,
  from: Point,
  to: Point,
  widths: readonly [number, number],
  colour: Colour,
  wrapped = false,
) {
  const middle: Point = [(from[0] + to[0]) / 2 - 1.5, (from[1] + to[1]) / 2];
  paint_piece(
    layer,
    tube([
      [...from, widths[0]],
      [...middle, (widths[0] + widths[1]) / 2],
      [...to, widths[1]],
    ]),
    {
      material: 'cloth',
      colour,
      roundness: widths[1] * 0.6,
      relief_height: 4,
      relief: (pen) => {
        const shares = wrapped ? [0.2, 0.34, 0.48, 0.62, 0.76, 0.9] : [0.55, 0.75];
        for (const [index, share] of shares.entries()) {
          const x = from[0] + (to[0] - from[0]) * share;
          const y = from[1] + (to[1] - from[1]) * share;
          const slant = wrapped ? 4 - (index % 2) * 3 : 0;
          const line = `${x - 9},${y - 3 - slant} ${x},${y + 1} ${x + 9},${y - 3 + slant}`;
          stroke(pen, line, wrapped ? 1.5 : 2.4, SUNK, 0.9, wrapped ? [1, 1] : [0, 0]);
        }
      },
    },
  );
}

/** Returns the joints of the leg, scaled to the size of the hero. */
export const robed_leg = ({ hip, knee, ankle }: RobedLeg, size: number): LegPoints => ({
  hip: [hip[0] * size, hip[1] * size],
  knee: [knee[0] * size, knee[1] * size],
  ankle: [ankle[0] * size, ankle[1] * size],
});
