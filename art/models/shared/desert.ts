// What the desert fighters share: pieces that take a single line of code, muscles under bare skin, wound linen.

import { type Colour, darker, lighter } from '../../tools/colour.ts';
import type { MaterialName } from '../../tools/materials.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import {
  type CurvePoint,
  outline,
  type Point,
  type Points,
  type SpinePoint,
  tube,
} from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, stroke } from '../../tools/strokes.ts';

type Extra = Partial<PieceStyle>;

type Draw<P> = (
  layer: Layer,
  points: Points<P>,
  material: MaterialName,
  colour: Colour,
  roundness: number,
  extra?: Extra,
) => void;

/** Paints a piece, given the points of its outline. */
export const plate: Draw<CurvePoint> = (layer, points, material, colour, roundness, extra) =>
  paint_piece(layer, outline(points), { material, colour, roundness, ...extra });

/** Paints a piece along a spine with widths. Its ends are round. */
export const cord: Draw<SpinePoint> = (layer, points, material, colour, roundness, extra) =>
  paint_piece(layer, tube(points, 8), { material, colour, roundness, ...extra });

/** Like `cord`, but cut off straight at both ends. */
export const strip: Draw<SpinePoint> = (layer, points, material, colour, roundness, extra) =>
  paint_piece(layer, tube(points, 8, false), { material, colour, roundness, ...extra });

/**
 * Draws muscles that are given as text: width, strength and points of each, as in
 * `'12 .9 0,-92 2,-76; 4 -.8 6,-90 7,-70'`. A strength below 0 makes a valley. Each muscle is stroked four times,
 * thinner every time, so that it looks round and not like a welt.
 */
export function muscles(pen: Pen, text: string) {
  for (const muscle of text.split('; ').filter(Boolean)) {
    const [width, strength, ...points] = muscle.split(' ');
    for (const share of [1.25, 0.9, 0.55, 0.25])
      stroke(
        pen,
        points.join(' '),
        Number(width) * share,
        Number(strength) > 0 ? RAISED : SUNK,
        Math.abs(Number(strength)) * 0.27,
      );
  }
}

/** Paints bare skin with its muscles, which are given as for `muscles`. */
export function bare_skin(
  layer: Layer,
  shape: Points<CurvePoint>,
  colour: Colour,
  muscle_text: string,
  style: Partial<PieceStyle> = {},
) {
  paint_piece(layer, outline(shape), {
    material: 'skin',
    colour,
    roundness: 8,
    gloss: 0.26,
    relief_height: 5,
    relief_blur: 1.1,
    outline: 1.15,
    outline_colour: darker(colour, 0.76, '#1c0f22'),
    relief: (pen) => muscles(pen, muscle_text),
    ...style,
  });
}

/** Paints strips of linen wound around a limb. Each crosses it a little further on and overlaps the last one. */
export function wound_linen(
  layer: Layer,
  from: Point,
  to: Point,
  widths: readonly [number, number],
  count: number,
  colour: Colour,
  slant = 0.3,
) {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const length = Math.hypot(dx, dy);
  const [ux, uy] = [dx / length, dy / length];
  const strip = (length / count) * 1.5;
  for (let turn = 0; turn < count; turn++) {
    const share = (turn + 0.5) / count;
    const half = (widths[0] + (widths[1] - widths[0]) * share) / 2;
    const tilt = (turn % 3 === 1 ? -0.5 : 1) * slant * half;
    const at = (side: number, along: number): Point => [
      from[0] + dx * share + uy * side * half + ux * along,
      from[1] + dy * share - ux * side * half + uy * along,
    ];
    const line = [at(-1, -tilt), at(0, tilt * 0.3 + 1.2), at(1, tilt)] as const;
    const points = line.map(([x, y]) => [x, y, strip] as const);
    paint_piece(layer, tube(points, 8, false), {
      material: 'cloth',
      colour: turn % 2 ? darker(colour, 0.1, '#6a4a30') : lighter(colour, 0.1),
      roundness: strip * 0.45,
      bulge: 0.8,
      outline: 0.6,
      shadow: 0.35,
      shadow_blur: 0.6,
      relief_height: 1,
      relief_blur: 0.2,
      relief: (pen) => stroke(pen, [line[0], line[1], line[2]], strip * 0.2, SUNK, 0.5, [1, 1]),
    });
  }
}
