// Small things that are painted without details of their own: trims, straps, fittings of metal.

import { type Colour, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type Point, type Points, type Polygon, place, read_points, ribbon } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';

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

/** The same drawing at many places: `x,y,turn,size` for each; turn and size may be left out. */
export function at_each(layer: Layer, places: string, draw: () => void) {
  for (const [x, y, turn, size] of read_points<readonly number[]>(places))
    draw_within(layer, place(x, y, turn, size), draw);
}

/** A thorn of horn or steel: thick root, long fine point. */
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
