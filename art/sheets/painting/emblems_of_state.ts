// Signs for health, mana, rage, kills and score, about 40 pixels large around the origin.
import type { Colour } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type CurvePoint, ellipse, outline, type Point } from '../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { enamel, GOLD, mirrored } from './emblem_materials.ts';

export function paint_skull(layer: Layer, size = 1) {
  const at = (points: readonly CurvePoint[]) =>
    outline(mirrored(points).map(([x, y, corner]): CurvePoint => [x * size, y * size, corner]));
  const eye = (side: number) => ellipse(side * 6.4 * size, 0, 4.9 * size, 5.4 * size, side * 0.3);
  paint_piece(
    layer,
    at([
      [0, -17],
      [11, -15],
      [16, -4],
      [14, 5],
      [9, 8, 1],
      [8.5, 16],
      [0, 17],
    ]),
    {
      material: 'bone',
      colour: '#f0e6c8',
      roundness: 9 * size,
      outline: 1.6,
      relief_height: 3,
      relief: (pen) => {
        for (const side of [-1, 1]) spot(pen, side * 6.4 * size, 0, 8 * size, 8 * size, SUNK, 0.8);
        for (const x of [-5.4, -1.8, 1.8, 5.4])
          stroke(
            pen,
            [
              [x * size, 10 * size],
              [x * size, 18 * size],
            ],
            1.5 * size,
            SUNK,
            1,
            [1, 1],
          );
      },
      glaze: (pen) => {
        for (const side of [-1, 1]) fill(pen, eye(side), '#2a1626');
        fill(
          pen,
          [
            [0, 3.6 * size],
            [2.6 * size, 8.4 * size],
            [-2.6 * size, 8.4 * size],
          ],
          '#2a1626',
        );
        for (const x of [-3.7, 0, 3.7])
          stroke(
            pen,
            [
              [x * size, 11 * size],
              [x * size, 18 * size],
            ],
            1.2 * size,
            '#4a3038',
            1,
            [1, 1],
          );
      },
    },
  );
}

/** Paints a drop with its point at the top. */
export function paint_drop(layer: Layer, height: number, colour: Colour) {
  const half = height * 0.36;
  const shape = mirrored([
    [0, -height * 0.5, 1],
    [half * 0.5, -height * 0.16],
    [half, height * 0.17],
    [half * 0.62, height * 0.42],
    [0, height * 0.5],
  ]);
  paint_piece(layer, outline(shape), {
    ...enamel(colour, half * 0.85),
    glaze: (pen) => spot(pen, -half * 0.4, height * 0.12, half * 0.3, height * 0.15, '#ffffff', 0.75, 0.2),
  });
}

export function paint_heart(layer: Layer, width: number, colour: Colour = '#d22f3a') {
  const half = width / 2;
  const shape = mirrored([
    [0, -half * 0.46, 1],
    [half * 0.45, -half * 0.84],
    [half * 0.95, -half * 0.5],
    [half * 0.82, half * 0.06],
    [0, half * 0.86, 1],
  ]);
  paint_piece(layer, outline(shape), {
    ...enamel(colour, half * 0.5),
    glaze: (pen) => spot(pen, -half * 0.45, -half * 0.42, half * 0.26, half * 0.18, '#ffffff', 0.75, -0.6),
  });
}

/** Paints tongues of fire: the greater the rage, the more tongues. */
export function paint_flame(
  layer: Layer,
  height: number,
  tongues = 3,
  colours: readonly [Colour, Colour, Colour] = ['#c5301c', '#f07c22', '#ffe07a'],
) {
  const tongue = (x: number, share: number, colour: Colour, is_outer: boolean) => {
    const high = height * share;
    const half = high * 0.3;
    const shape: CurvePoint[] = [
      [x + half * 0.2, height * 0.5 - high, 1],
      [x + half * 0.5, height * 0.5 - high * 0.62],
      [x + half, height * 0.5 - high * 0.3],
      [x + half * 0.5, height * 0.48],
      [x - half * 0.5, height * 0.48],
      [x - half, height * 0.5 - high * 0.32],
      [x - half * 0.35, height * 0.5 - high * 0.55],
    ];
    paint_piece(layer, outline(shape), {
      ...enamel(colour, half * 0.7),
      outline: is_outer ? 1.5 : 0,
      shadow: is_outer ? 0.3 : 0,
    });
  };
  const sides = tongues > 2 ? [-1, 1] : tongues > 1 ? [1] : [];
  for (const side of sides) tongue(side * height * 0.2, 0.66, colours[0], true);
  tongue(0, 1, colours[0], true);
  for (const side of sides) tongue(side * height * 0.17, 0.42, colours[1], false);
  tongue(0, 0.66, colours[1], false);
  tongue(0, 0.36, colours[2], false);
}

/** Returns a star of `points` rays. A low `notch` makes them thin. */
export function star_shape(points: number, radius: number, notch: number, turn = -Math.PI / 2): Point[] {
  return Array.from({ length: points * 2 }, (_, index): Point => {
    const angle = turn + (index / (points * 2)) * Math.PI * 2;
    const reach = index % 2 ? radius * notch : radius;
    return [Math.cos(angle) * reach, Math.sin(angle) * reach];
  });
}

export function paint_star(layer: Layer, radius: number, style: PieceStyle = GOLD, points = 5, notch = 0.46) {
  paint_piece(layer, star_shape(points, radius, notch), {
    ...style,
    roundness: radius * 0.5,
    edge_softness: 0.05,
  });
}
