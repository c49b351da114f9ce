// Plaited hair.

import { type Colour, darker } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { tube } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { clump } from './clump.ts';
import { type Hair, shade } from './dwarf_head.ts';

/** Paints a plait from its root to its tip: pairs of strands that cross, and a ring near the end. */
export function plait(
  layer: Layer,
  hair: Hair,
  points: readonly (readonly [x: number, y: number, width: number])[],
  ring: Colour,
) {
  points.slice(0, -1).forEach(([x, y, width], index) => {
    const [next_x, next_y] = points[index + 1];
    const length = Math.hypot(next_x - x, next_y - y) || 1;
    const [dx, dy] = [(next_x - x) / length, (next_y - y) / length];
    for (const side of [1, -1]) {
      const at = (along: number, across: number, thick: number) =>
        [
          x + dx * along * length - dy * across * width * side,
          y + dy * along * length + dx * across * width * side,
          thick * width,
        ] as const;
      const colour = shade(hair, side > 0 ? 0.45 : 0.75);
      paint_piece(layer, tube([at(-0.35, 0.42, 0.3), at(0.35, 0.3, 0.68), at(1.05, -0.1, 0.42)], 6), {
        material: 'hair',
        colour,
        roundness: width * 0.32,
        outline: 1.3,
        outline_colour: darker(hair.dark, 0.5),
        relief_height: width * 0.12,
        relief: (pen) => {
          for (const across of [0.1, 0.35])
            stroke(
              pen,
              [at(-0.2, across + 0.1, 1), at(0.4, across, 1), at(0.9, across - 0.3, 1)].map(
                ([a, b]) => [a, b] as const,
              ),
              width * 0.08,
              SUNK,
              0.8,
            );
        },
      });
    }
  });
  const [x, y, width] = points[points.length - 1];
  const [from_x, from_y] = points[points.length - 2];
  const turn = Math.atan2(y - from_y, x - from_x);
  const at = (along: number, across: number) =>
    [
      x + Math.cos(turn) * along - Math.sin(turn) * across,
      y + Math.sin(turn) * along + Math.cos(turn) * across,
    ] as const;
  const tail = [at(0, 0), at(width * 0.5, 0), at(width, width * 0.1), at(width * 1.5, 0)];
  clump(layer, tail, width * 0.95, hair.middle, {
    material: 'hair',
    tip: hair.light,
    outline: 1.3,
    fade: undefined,
  });
  paint_piece(
    layer,
    tube(
      [
        [...at(-1, -width * 0.46), width * 0.55],
        [...at(-1, width * 0.46), width * 0.55],
      ],
      6,
      false,
    ),
    {
      material: 'metal',
      colour: ring,
      roundness: width * 0.24,
      outline: 1.3,
    },
  );
}
