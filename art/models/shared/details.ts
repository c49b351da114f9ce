// For small things on a figure: plain pieces, repeated drawings, thorns, and scales like leaves.

import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import {
  outline,
  type Point,
  type Points,
  type Polygon,
  place,
  read_points,
  ribbon,
} from '../../tools/shapes.ts';
import { RAISED, spot, stroke } from '../../tools/strokes.ts';

export function plain(
  layer: Layer,
  shape: Polygon,
  material: PieceStyle['material'],
  colour: Colour,
  roundness: number,
  outline?: number,
) {
  paint_piece(layer, shape, { material, colour, roundness, outline });
}

/** Repeats a drawing at many places, each given as `x,y,turn,size`. Turn and size may be left out. */
export function at_each(layer: Layer, places: string, draw: () => void) {
  for (const [x, y, turn, size] of read_points<readonly number[]>(places))
    draw_within(layer, place(x, y, turn, size), draw);
}

/** Paints a thorn of horn or steel, with a thick root and a long, fine point. */
export function thorn(
  layer: Layer,
  points: Points<Point>,
  width: number,
  colour: Colour,
  style: Partial<PieceStyle> = {},
) {
  const at = ribbon(points, (t) => 0.5 * width * (1 - t ** 1.5));
  const steps = Array.from({ length: 13 }, (_, step) => step / 12);
  const [root, tip] = [at(0, 0), at(1, 0)];
  const reach = Math.hypot(tip[0] - root[0], tip[1] - root[1]) * 0.6;
  paint_piece(layer, [...steps.map((t) => at(t, 1)), ...[...steps].reverse().map((t) => at(t, -1))], {
    material: 'metal',
    colour,
    paint: (pen) => spot(pen, ...tip, reach, reach, lighter(colour, 0.75, '#fff4fa'), 0.9),
    roundness: width * 0.5,
    outline: 1,
    ...style,
  });
}

export interface LeafScales {
  /** Middle of the rows, and the height at which the highest row lies. */
  x: number;
  top: number;
  rows: number;
  /** Half the width of each row, counted from above. */
  half: (row: number) => number;
  scale: Colour;
  shade: Colour;
  material: PieceStyle['material'];
}

/** Paints a coat of leaf-shaped scales. Each row covers the roots of the row below. */
export function leaf_scales(
  layer: Layer,
  { x: middle, top, rows, half, scale, shade, material }: LeafScales,
) {
  for (let row = rows - 1; row >= 0; row--) {
    const width = half(row);
    for (let x = -width + (row % 2 ? 3.6 : 0); x <= width + 1; x += 7.2) {
      draw_within(layer, place(middle + x, top + row * 7 - 0.012 * x * x, -x * 0.012), () =>
        paint_piece(layer, outline('-4,-5 0,-7 4,-5 4.4,1 0,8,1 -4.4,1'), {
          material,
          colour: darker(scale, 0.1 + 0.012 * (x + 16), shade),
          roundness: 3.4,
          outline: 0.7,
          shadow: 0.4,
          lip: { width: 0.7, opacity: 0.55, colour: '#ffe0a8' },
          relief_height: 1.6,
          relief: (pen) => stroke(pen, '0,-5 0,7', 1.3, RAISED, 1, [1, 0.2]),
        }),
      );
    }
  }
}
