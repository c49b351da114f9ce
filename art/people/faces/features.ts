// Eyes, brows, noses and mouths of faces that look to the right in three-quarter view. Chin to crown is 100 units.
import { type Colour, darker, lighter, mix } from '../../tools/colour.ts';
import { ellipse, line_through, outline, type Point, read_points } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke, trace } from '../../tools/strokes.ts';

const LASHES = '#1e0d16';

export interface EyeShape {
  x: number;
  y: number;
  width: number;
  height: number;
  /** How far the iris is from the middle of the eye. */
  gaze: number;
  /** How far the outer corner lies above the inner one, in heights of the eye. */
  slant: number;
  /** How much of the open eye the upper lid covers, 0 to 1. */
  lid: number;
}

interface EyeColours {
  iris: Colour;
  /** Colour of the lids. */
  shadow: Colour;
  /** Colour of the light that shines in place of the iris. */
  glow?: Colour;
}

/**
 * Paints an eye. `side` is -1 for the near eye, whose outer corner is on the left, and 1 for the far one. `lashes` runs
 * from 0 to 1.
 */
export function paint_eye(pen: Pen, shape: EyeShape, side: 1 | -1, lashes: number, colours: EyeColours) {
  const { x, y, width, height, gaze, slant, lid } = shape;
  const { iris, shadow, glow } = colours;
  const at = (across: number, down: number): Point => [
    x + across * width * 0.5 * side,
    y + (down - across * slant) * height * 0.5,
  ];
  const inner = at(-1, 0.24);
  const outer = at(1, 0.08);
  const rim = 1 - lid * 0.5;
  const ball = outline([
    [...inner, 1],
    at(-0.5, -0.66 * rim),
    at(0.08, -0.98 * rim),
    at(0.66, -0.72 * rim),
    [...outer, 1],
    at(0.5, 0.66),
    at(-0.1, 0.84),
    at(-0.6, 0.64),
  ]);
  spot(pen, x, y - height * 0.42, width * 0.74, height * 0.64, shadow, 0.6);
  fill(pen, ball, glow ? lighter(glow, 0.75, '#ffffff') : '#f2e8de');
  pen.save();
  trace(pen, ball);
  pen.clip();
  const centre = x + gaze;
  const round = Math.min(height, width * 0.6) * 0.5;
  const narrow = side < 0 ? 1 : 0.86;
  if (!glow) {
    const disc = (radius: number, colour: Colour, down = 0) =>
      fill(pen, ellipse(centre, y + down, radius * narrow, radius), colour);
    disc(round, darker(iris, 0.62, '#0c1024'));
    disc(round * 0.84, iris, 0.3);
    spot(pen, centre, y + round * 0.5, round * 0.8, round * 0.6, lighter(iris, 0.6, '#f4ffe8'), 0.95);
    disc(round * 0.44, '#0c0812');
  }
  spot(pen, x, y - height * 0.6 * rim, width * 0.62, height * 0.42, glow ?? '#3a1c2a', 0.75);
  pen.restore();
  if (glow) {
    for (const size of [1, 0.6]) spot(pen, x, y, width * size, height * 1.5 * size, glow, 0.55);
    fill(pen, ellipse(centre, y, width * 0.26, height * 0.3), lighter(glow, 0.85, '#ffffff'));
  } else fill(pen, ellipse(centre - round * 0.34, y - round * 0.4, round * 0.27), '#ffffff');

  const lid_line = [
    inner,
    at(-0.5, -0.7 * rim),
    at(0.08, -1.04 * rim),
    at(0.7, -0.78 * rim),
    at(1.14, -0.16),
  ];
  stroke(pen, lid_line, 1.7 + lashes * 0.9, LASHES, 1, [0.3, 0.2]);
  if (lashes > 0) {
    const long = lashes * (side < 0 ? 1 : 0.6);
    stroke(pen, [at(0.72, -0.66), at(1.05, -0.4), at(1.2 + long * 0.24, -0.78)], 1.5, LASHES, 1, [0.6, 0]);
    stroke(pen, [at(0.4, -0.9), at(0.8, -0.98), at(1.02 + long * 0.16, -1.3)], 1.2, LASHES, 0.9, [0.6, 0]);
  }
  const crease = mix(shadow, '#3a1420', 0.4);
  stroke(pen, [at(-0.8, -0.7), at(0, -1.5), at(1, -0.9)], 1, crease, 0.7);
  stroke(pen, [at(0.96, 0.2), at(0.4, 0.8), at(-0.5, 0.84)], 1.1, crease, 0.75);
}

/** Paints a brow: a line of short hairs, thick at its inner end. `points` begin at that end. */
export function paint_brow(pen: Pen, points: string, width: number, hair: Colour, bristly: boolean) {
  const colour = darker(hair, 0.35);
  stroke(pen, points, width, colour, 0.92, [0.62, 0.06]);
  if (!bristly) return;
  const line = line_through(points, 5);
  const [start, ...others] = read_points<Point>(points);
  const leaning = Math.sign(others[others.length - 1][0] - start[0]);
  line.forEach(([x, y], index) => {
    const left = 1 - (index / line.length) * 0.6;
    const hair_line: Point[] = [
      [x - width * 0.2 * leaning, y + width * 0.5 * left],
      [x + width * 0.1 * leaning, y],
      [x + width * 0.6 * leaning, y - width * 0.72 * left],
    ];
    stroke(pen, hair_line, width * 0.24, index % 3 ? darker(hair, 0.5) : lighter(hair, 0.14, '#c87a3a'), 0.9);
  });
}

/** Paints the dark shape under a nose, and its nostrils. The nose itself is part of the relief. */
export function paint_small_nose(pen: Pen, skin: Colour, dusk: Colour, size = 1) {
  pen.save();
  pen.translate(18, -4);
  pen.scale(size, size);
  pen.translate(-18, 4);
  const line = darker(dusk, 0.4, '#4a101c');
  spot(pen, 25, 7, 3, 13, dusk, 0.34, 0.2);
  spot(pen, 14, 0, 3.4, 8, dusk, 0.26);
  spot(pen, 19.6, 6, 2.2, 10, lighter(skin, 0.6, '#fff6e6'), 0.5, -0.2);
  spot(pen, 22, 16.2, 3.4, 3, lighter(skin, 0.5, '#fff6ea'), 0.7);
  spot(pen, 20.4, 22.4, 8, 3, darker(dusk, 0.2, '#5a1a24'), 0.5);
  stroke(pen, '24.6,11 26.6,16 26.4,19 24.4,20.8', 1.2, line, 0.6);
  stroke(pen, '14.4,19.2 15.6,21.6 18.6,21.1', 1.5, line, 0.85);
  stroke(pen, '21.2,21.6 23.2,21.5 25,20.4', 1.5, line, 0.75);
  stroke(pen, '13.6,16 12.8,18.4 14,20.6', 1, dusk, 0.7);
  pen.restore();
}

/** Paints full, closed lips. `smile` lifts their corners. */
export function paint_lips(pen: Pen, colour: Colour, skin: Colour, smile: number) {
  const up = smile * 1.6;
  const upper = outline(
    `9.6,${32.6 - up},1 14,30 17.6,28.8 19.8,29.8 22,28.9 24.6,30.4 27.2,${32.4 - up},1 22,33 16,33.4`,
  );
  const lower = outline(
    `10.6,${33 - up},1 15.6,33.2 20.6,33.2 26.4,${32.8 - up},1 24.6,36.4 20,38 14.6,36.8`,
  );
  fill(pen, upper, darker(colour, 0.2, '#5a1020'));
  fill(pen, lower, colour);
  spot(pen, 18.4, 35.4, 5, 1.6, lighter(colour, 0.7, '#ffe6dc'), 0.9);
  spot(pen, 16.4, 30.6, 3, 1.1, lighter(colour, 0.4, '#ffe6dc'), 0.5);
  const line = `8.8,${32 - up * 1.2} 12,${33 - up * 0.6} 16,33 19.8,33.5 23.6,${33 - up * 0.6} 27.8,${31.9 - up * 1.2}`;
  stroke(pen, line, 1.2, '#4a1020', 0.9, [0.5, 0.5]);
  spot(pen, 18.6, 40.4, 6, 2, mix(skin, '#7a2a30', 0.6), 0.5);
}

/** Paints narrow lips in the colour of the skin. */
export function paint_thin_lips(pen: Pen, skin: Colour, red: Colour, smile: number) {
  const up = smile * 1.6;
  const line = `8.6,${33.4 - up} 13,33.6 18,33 20.6,33.8 23,33 29,${33 - up}`;
  fill(pen, outline('11,33.4,1 16,31 20,31.8 23.6,31 27.6,33.2,1 20,34'), mix(skin, red, 0.62), 0.8);
  fill(pen, outline('12.4,34,1 20,34 27,33.8,1 24.6,37.4 19.6,38.4 14.8,37.4'), mix(skin, red, 0.45), 0.85);
  spot(pen, 18.6, 35.8, 5, 1.2, lighter(skin, 0.5, '#ffe6dc'), 0.6);
  stroke(pen, line, 1.6, '#4a1a1c', 0.95, [0.4, 0.4]);
  spot(pen, 19, 41, 8, 2.6, '#4a1a1c', 0.42);
}
