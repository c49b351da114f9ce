// Arms and legs that are drawn along their bones, and what they wear close to the skin.
import type { Colour } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import type { PieceStyle } from '../../tools/piece.ts';
import { outline, type Point, place } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, stroke } from '../../tools/strokes.ts';

/** Draws along a limb or a pole: x runs from 0 at `from` to the length at `to`, y is across, up is negative. */
export function along(layer: Layer, from: Point, to: Point, draw: (length: number) => void) {
  draw_within(layer, place(...from, Math.atan2(to[1] - from[1], to[0] - from[0])), () =>
    draw(Math.hypot(to[0] - from[0], to[1] - from[1])),
  );
}

/** The degrees by which a part lies along a limb, for its `turn`: pictures that hang down lie upright then. */
export const lean_of = (from: Point, to: Point) =>
  (Math.atan2(from[0] - to[0], to[1] - from[1]) * 180) / Math.PI;

/** A leg that looks to the right, drawn with `along`: the front is at negative y. */
export const thigh_shape = (length: number, girth = 1) =>
  outline([
    [-8, -10 * girth],
    [length * 0.3, -12 * girth],
    [length * 0.72, -10.4 * girth],
    [length + 1, -8.4 * girth],
    [length + 6, -3 * girth],
    [length + 5, 5 * girth],
    [length - 3, 7.8 * girth],
    [length * 0.6, 8.6 * girth],
    [length * 0.2, 12 * girth],
    [-8, 12 * girth],
    [-12, 0],
  ]);

/** Flat shin in front, the muscle high up behind it. */
export const calf_shape = (length: number, girth = 1) =>
  outline([
    [-6, -5.4 * girth],
    [1, -8 * girth],
    [length * 0.28, -6.6 * girth],
    [length * 0.7, -5.2 * girth],
    [length + 3, -5 * girth],
    [length + 3, 5.4 * girth],
    [length * 0.76, 5.8 * girth],
    [length * 0.48, 10 * girth],
    [length * 0.2, 10.4 * girth],
    [-2, 7 * girth],
    [-7, 2],
  ]);

/** Cloth that is pulled tight around a limb: creases across it, deep at the bends. */
export const hose = (
  colour: Colour,
  creases: readonly string[],
  wishes: Partial<PieceStyle> = {},
): PieceStyle => ({
  material: 'cloth',
  colour,
  roundness: 9,
  relief_height: 4.4,
  relief_blur: 0.6,
  relief: (pen) => {
    for (const crease of creases) {
      stroke(pen, crease, 2.6, SUNK, 0.85);
      pen.save();
      pen.translate(-0.8, -2.2);
      stroke(pen, crease, 2.4, RAISED, 0.8);
      pen.restore();
    }
  },
  ...wishes,
});

/** Strips of cloth wound around a shin, inside its outline; use it for colour and for relief. */
export function wound(pen: Pen, from: number, to: number, step: number, light: Colour, dark: Colour) {
  for (let x = from, row = 0; x < to; x += step, row++) {
    const lean = 3.4 + (row % 3) * 0.9;
    stroke(pen, `${x - lean},-14 ${x + 1.4},0 ${x + lean * 0.4},14`, step * 0.66, light, 0.75, [1, 1]);
    stroke(
      pen,
      `${x + step / 2 - lean},-14 ${x + step / 2 + 1.4},0 ${x + step / 2 + lean * 0.4},14`,
      1.5,
      dark,
      1,
      [1, 1],
    );
  }
}
