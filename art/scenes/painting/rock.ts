// Boulders: hard planes that each take the light in their own way, with snow or moss on top.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Random, seeded_random } from '../../tools/random.ts';
import { type CurvePoint, outline, type Point } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { paint_drift, paint_snow_cap } from './snow.ts';

export interface RockWishes {
  /** What lies on top and at the foot. */
  cover: 'snow' | 'moss';
  colour?: Colour;
}

function paint_rock(
  layer: Layer,
  x: number,
  y: number,
  width: number,
  height: number,
  random: Random,
  wishes: RockWishes,
) {
  const { colour = '#7f8899', cover } = wishes;
  const near = (across: number, up: number, stray = 0.03): Point => [
    x + (across + (random() - 0.5) * stray * 2) * width,
    y - (up + (random() - 0.5) * stray * 2) * height,
  ];
  // the corners where top, front and right side meet
  const left_shoulder = near(-0.4, 0.66);
  const summit_left = near(-0.16, 0.95);
  const summit_right = near(0.2, 0.98);
  const right_shoulder = near(0.42, 0.6);
  const ridge_left = near(-0.08, 0.58, 0.05);
  const ridge_right = near(0.2, 0.62, 0.04);
  const foot_left = near(-0.46, 0);
  const foot_middle = near(0.08, -0.07, 0.01);
  const foot_ridge = near(0.26, -0.04, 0.02);
  const foot_right = near(0.5, 0.02);
  const corner = ([at_x, at_y]: Point): CurvePoint => [at_x, at_y, 1];
  const edge = outline(
    [
      corner(foot_left),
      near(-0.5, 0.3),
      corner(left_shoulder),
      summit_left,
      corner(summit_right),
      corner(right_shoulder),
      near(0.5, 0.25),
      corner(foot_right),
      foot_middle,
    ],
    5,
  );
  paint_piece(layer, edge, {
    material: 'stone',
    colour,
    roundness: 5,
    bulge: 0.8,
    outline: 1.4,
    outline_colour: '#242a40',
    brush: 1.2,
    rim: 0.25,
    relief_height: 2.4,
    relief_blur: 0.3,
    relief: (pen) => {
      for (let dent = 0; dent < (width * height) / 90; dent++) {
        const size = 2 + random() * 5;
        spot(pen, ...near(0, 0.5, 0.5), size * 1.6, size, random() < 0.5 ? RAISED : SUNK, 0.26, random() * 3);
      }
      const crack_top = near(-0.28, 0.62, 0.04);
      const crack_bend = near(-0.33, 0.38, 0.04);
      stroke(pen, [crack_top, crack_bend, near(-0.24, 0.24), near(-0.3, 0.02)], 1.5, SUNK, 1, [1, 0.1]);
      stroke(
        pen,
        [near(0.12, 0.5), near(0.06, 0.34), near(0.13, 0.18), near(0.1, 0.02)],
        1.3,
        SUNK,
        0.9,
        [0.2, 0.6],
      );
      stroke(pen, [near(0.3, 0.44), near(0.38, 0.3), near(0.36, 0.12)], 1.3, SUNK, 0.9, [0.4, 0.2]);
    },
    paint: (pen) => {
      fill(
        pen,
        [[x - width, y + 20], [x - width, y - height], left_shoulder, ridge_left, near(-0.1, -0.2)],
        lighter(colour, 0.4, '#c6d0e0'),
      );
      fill(
        pen,
        [ridge_left, ridge_right, foot_ridge, [x + width * 0.2, y + 20], near(-0.1, -0.2)],
        darker(colour, 0.12, '#2c3560'),
        0.95,
      );
      fill(
        pen,
        [
          ridge_right,
          right_shoulder,
          [x + width, y - height * 0.4],
          [x + width, y + 20],
          [x + width * 0.2, y + 20],
          foot_ridge,
        ],
        darker(colour, 0.5, '#1f2850'),
      );
      fill(
        pen,
        [
          left_shoulder,
          [x - width * 0.3, y - height * 1.2],
          [x + width * 0.4, y - height * 1.2],
          right_shoulder,
          ridge_right,
          ridge_left,
        ],
        lighter(colour, 0.62, '#e4ebf5'),
      );
      if (cover === 'moss') {
        for (let patch = 0; patch < 12; patch++) {
          spot(pen, ...near(-0.1, 0.86, 0.4), width * 0.16, height * 0.1, '#7c9344', 0.55);
          spot(pen, ...near(-0.2, 0.1, 0.3), width * 0.1, height * 0.08, '#4f6b3c', 0.4);
        }
      } else {
        for (let patch = 0; patch < 8; patch++) spot(pen, ...near(0, 0.4, 0.5), 6, 4, '#8d9478', 0.3);
      }
    },
    glaze: (pen) => {
      stroke(pen, [left_shoulder, ridge_left, ridge_right, right_shoulder], 1.2, '#e6edf8', 0.75, [0.2, 0.2]);
    },
  });
  if (cover === 'snow') {
    const lobe = (from: Point, to: Point, share: number, drop: number): Point => [
      from[0] + (to[0] - from[0]) * share,
      from[1] + (to[1] - from[1]) * share + drop * height,
    ];
    paint_snow_cap(
      layer,
      [
        [left_shoulder[0] - 2, left_shoulder[1] + 2],
        [summit_left[0] - 4, summit_left[1] - 3],
        [summit_right[0] + 1, summit_right[1] - 6],
        [right_shoulder[0] + 4, right_shoulder[1] + 1],
        lobe(right_shoulder, ridge_right, 0.3, 0.05),
        lobe(right_shoulder, ridge_right, 0.65, -0.06),
        lobe(ridge_right, ridge_left, 0.15, 0.06),
        lobe(ridge_right, ridge_left, 0.5, -0.04),
        lobe(ridge_right, ridge_left, 0.85, 0.08),
        lobe(ridge_left, left_shoulder, 0.3, -0.03),
        lobe(ridge_left, left_shoulder, 0.65, 0.09),
      ],
      width * 0.08,
    );
  }
}

/** Paints two or three rocks that lean on each other, the tallest in the middle. */
export function paint_boulder(layer: Layer, width: number, height: number, seed: number, wishes: RockWishes) {
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  paint_rock(layer, -width * 0.26, 0, width * 0.46, height * (0.55 + 0.2 * random()), random, wishes);
  paint_rock(layer, width * 0.09, 4, width * 0.8, height * 0.98, random, wishes);
  if (random() < 0.6) paint_rock(layer, width * 0.34, 7, width * 0.3, height * 0.3, random, wishes);
  if (wishes.cover === 'snow') paint_drift(layer, width * 0.52, 5);
  else {
    draw_on(layer, (pen) => {
      for (let blade = 0; blade < width * 0.7; blade++) {
        const x = (random() - 0.5) * width * 1.02;
        const y = 8 - Math.abs(x / width) * 6 + random() * 3;
        const tip: Point = [x + (random() - 0.5) * 8, y - 7 - random() * 9];
        const middle: Point = [x + (tip[0] - x) * 0.3, (y + tip[1]) / 2];
        stroke(pen, [[x, y], middle, tip], 2, random() < 0.5 ? '#8fae52' : '#58803e', 1, [0.8, 0]);
      }
    });
  }
}
