// The cloak that streams behind the elven archers.
import { type Colour, css, darker, lighter } from '../../../tools/colour.ts';
import type { Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { type CurvePoint, outline, type Point, ribbon } from '../../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, stroke } from '../../../tools/strokes.ts';
import { cloth, GOLD } from './stuff.ts';

/** Paints a cloak that streams along a path. Its lining shows where the upper edge turns over. */
export function flying_cloak(
  layer: Layer,
  way: readonly Point[],
  widths: readonly [number, number, number],
  colour: Colour,
  lining: Colour,
) {
  const [root, middle, hem] = widths;
  // The half width follows a sine from root to middle and then a straight line to hem; both give
  // middle at t = 0.5, so the edge has no step there. With widths 10, 30 and 50, t = 0.25 gives 10
  // + 20 * 0.71 = 24 and t = 0.75 gives 30 + 20 * 0.5 = 40.
  const rib = ribbon(way, (t) =>
    t < 0.5 ? root + (middle - root) * Math.sin(Math.PI * t) : middle + (hem - middle) * (2 * t - 1),
  );
  const corner = (t: number, side: number): CurvePoint => [...rib(t, side), 1];
  // Five points of a fold between two shares of the length. The phase depends on the side, so that
  // neighbouring folds don't wave in step.
  const line = (side: number, from: number, to: number) =>
    [0, 0.25, 0.5, 0.75, 1].map((t) => rib(from + (to - from) * t, side + 0.09 * Math.sin(t * 6 + side * 3)));
  const [start, end] = [rib(0, 0), rib(1, 0)];
  const shade = (pen: Pen, dark: Colour, light: Colour) => {
    const slope = pen.createLinearGradient(...start, ...end);
    slope.addColorStop(0, css(dark, 0.9));
    slope.addColorStop(0.5, css(dark, 0.1));
    slope.addColorStop(1, css(light, 0.5));
    pen.fillStyle = slope;
    pen.fillRect(-400, -400, 800, 800);
  };
  // The inner side, which shows behind the edge.
  const under = outline([
    rib(0.1, -0.6),
    rib(0.3, -1),
    rib(0.55, -1.16),
    rib(0.8, -1.2),
    corner(1, -1.34),
    rib(0.93, -0.9),
    corner(0.97, -0.5),
    rib(0.8, 0),
    rib(0.4, 0),
  ]);
  // Painted first: the outer cloth covers all but the strip beyond its own upper edge, about from
  // side -0.92 to -1.16 halfway along.
  paint_piece(layer, under, {
    ...cloth,
    colour: lining,
    relief: (pen) => {
      for (const side of [-1.1, -0.75]) stroke(pen, line(side, 0.2, 1), 5, SUNK, 0.8, [0.2, 0.8]);
    },
    paint: (pen) => shade(pen, '#4a4a3a', lining),
  });
  const edge = [
    corner(1.0, 1),
    rib(0.93, 0.72),
    corner(0.99, 0.42),
    rib(0.9, 0.12),
    corner(0.97, -0.2),
    rib(0.88, -0.48),
    corner(0.93, -0.86),
  ];
  const shape = outline(
    [
      rib(0, 1),
      rib(0.2, 1.02),
      rib(0.42, 0.94),
      rib(0.62, 1.04),
      rib(0.82, 0.96),
      ...edge,
      rib(0.74, -0.8),
      rib(0.5, -0.92),
      rib(0.25, -0.9),
      rib(0, -1),
    ],
    9,
  );
  paint_piece(layer, shape, {
    ...cloth,
    colour,
    roundness: 12,
    bulge: 0.7,
    relief_height: 7.6,
    relief_blur: 1.7,
    exposure: 0.05,
    relief: (pen) => {
      // Side, start and width of each ridge. A groove half as wide runs beside it: the ridge at
      // 0.72 has its groove at 0.48.
      for (const [side, from, wide] of [
        [0.72, 0.05, 9],
        [0.3, 0.2, 8],
        [-0.1, 0.06, 11],
        [-0.56, 0.15, 9],
      ]) {
        stroke(pen, line(side, from, 1), wide, RAISED, 0.8, [0.1, 0.9]);
        stroke(pen, line(side - 0.24, from + 0.05, 1), wide * 0.5, SUNK, 0.85, [0.1, 0.6]);
      }
    },
    paint: (pen) => {
      shade(pen, darker(colour, 0.45, '#0c2434'), lighter(colour, 0.3, '#8fd060'));
      // A golden hem, and a vine beside it.
      const hem_line = outline(edge, 8).slice(0, 49);
      // The 7 points of the edge make 6 spans of 8 steps, so 49 points with the first. The slice
      // drops the span that closes the outline, or gold would run straight back across the cloak.
      // Another point in the edge needs 8 more.
      stroke(pen, hem_line, 5.4, GOLD, 1, [1, 1]);
      stroke(
        pen,
        hem_line.map(([x, y]): Point => [x + 8, y - 5]),
        1.5,
        '#e8d070',
        0.85,
        [1, 1],
      );
    },
  });
}
