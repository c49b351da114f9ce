// Arms and legs that are drawn along their bones, and what they wear close to the skin.
import type { Colour } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type CurvePoint, outline, type Point, type Points, place, read_points } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, stroke } from '../../tools/strokes.ts';

/** Draws along a limb or a pole: x runs from 0 at `from` to the length at `to`, y runs across, and up is negative. */
export function along(layer: Layer, from: Point, to: Point, draw: (length: number) => void) {
  draw_within(layer, place(...from, Math.atan2(to[1] - from[1], to[0] - from[0])), () =>
    draw(Math.hypot(to[0] - from[0], to[1] - from[1])),
  );
}

/**
 * Returns the degrees by which a limb leans from hanging straight down. With this as its `turn`, the picture of a part
 * lies upright in the atlas.
 */
export const lean_of = (from: Point, to: Point) =>
  (Math.atan2(from[0] - to[0], to[1] - from[1]) * 180) / Math.PI;

/** Returns the outline of a thigh that looks to the right, to be drawn with `along`: the front is at negative y. */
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

/** Returns the outline of a lower leg: a flat shin in front, and the calf high up behind it. */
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

/** Returns the style of cloth that is pulled tight around a limb, with creases across it. */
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

/** Draws strips of cloth wound around a shin, inside its outline. Use it for the colour and for the relief. */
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

/**
 * A point of a limb with two different sides: x, y, half width in front, half width behind (for a limb that points
 * down).
 */
export type LimbPoint = readonly [x: number, y: number, front: number, back: number];

export function limb(text: Points<LimbPoint>): Point[] {
  const points = read_points(text);
  const last = points.length - 1;
  const direction = (index: number): Point => {
    const [ax, ay] = points[Math.max(0, index - 1)];
    const [bx, by] = points[Math.min(last, index + 1)];
    const length = Math.hypot(bx - ax, by - ay) || 1;
    return [(bx - ax) / length, (by - ay) / length];
  };
  const side = (index: number, sign: 1 | -1): CurvePoint => {
    const [x, y, front, back] = points[index];
    const [dx, dy] = direction(index);
    const half = sign === 1 ? front : -back;
    return [x + dy * half, y - dx * half];
  };
  const end = (index: number, sign: 1 | -1): CurvePoint => {
    const [x, y, front, back] = points[index];
    const [dx, dy] = direction(index);
    const reach = ((front + back) / 2) * 0.8 * sign;
    return [x + dx * reach, y + dy * reach];
  };
  const indices = points.map((_, index) => index);
  return outline(
    [
      end(0, -1),
      ...indices.map((index) => side(index, 1)),
      end(last, 1),
      ...indices.reverse().map((index) => side(index, -1)),
    ],
    8,
  );
}

/** Returns the style for the end of a shin: it fades into the foot, so that no edge crosses the ankle. */
export function into_foot(knee: Point, ankle: Point): Pick<PieceStyle, 'fade' | 'open_at'> {
  const length = Math.hypot(ankle[0] - knee[0], ankle[1] - knee[1]);
  const at = (beyond: number): Point => [
    ankle[0] + ((ankle[0] - knee[0]) / length) * beyond,
    ankle[1] + ((ankle[1] - knee[1]) / length) * beyond,
  ];
  return { fade: { from: at(-1), to: at(4) }, open_at: [[...ankle, 7]] };
}

/** Paints leaf-shaped plates over the shaft of the boot. Better boots have golden ones. */
export const leaf_greave = (layer: Layer, knee: Point, ankle: Point, colour: string) =>
  along(layer, knee, ankle, (length) => {
    for (const [from, to] of [
      [0.42, 0.92],
      [0.04, 0.62],
    ])
      paint_piece(
        layer,
        outline([
          [length * from, -8, 1],
          [length * ((from + to) / 2), -9.4],
          [length * to, -2, 1],
          [length * ((from + to) / 2), 5],
          [length * from, 4, 1],
        ]),
        {
          material: 'metal',
          colour,
          roundness: 4,
          lip: { width: 0.8, opacity: 0.6 },
          relief_height: 2.4,
          relief: (pen) => stroke(pen, `${length * from},-2 ${length * to},-2`, 2, RAISED, 1, [1, 0.2]),
        },
      );
  });
