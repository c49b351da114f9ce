// What the giant is made of: forged plates, golden bars, and the light that drives him.

import { FACTIONS } from '../../tools/factions.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { ellipse, type Point, type Polygon, read_points, tube } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

export const { main: VIOLET, metal: GOLD, glow: GLOW } = FACTIONS.wizard;

export const STEEL = '#6b7695';

export const IRON = '#3f4560';

export const ENAMEL = '#6d43bd';

export const BLADE = '#c6d0de';

export const EDGE = '#dfe6f4';

export const PLATE: PieceStyle = {
  material: 'metal',
  colour: STEEL,
  roundness: 8,
  outline: 1.2,
  lip: { width: 1.1, opacity: 0.7 },
  shadow: 0.5,
};

export const TRIM: PieceStyle = {
  material: 'metal',
  colour: GOLD,
  roundness: 2.4,
  outline: 0.9,
  lip: { width: 0.7, opacity: 0.5 },
};

/** The wear of old metal: scratches all over, always the same for the same piece, and dirt towards the ground. */
function wear(pen: Pen, polygon: Polygon) {
  const columns = polygon.map(([x]) => x);
  const rows = polygon.map(([, y]) => y);
  const [left, top] = [Math.min(...columns), Math.min(...rows)];
  const [width, height] = [Math.max(...columns) - left, Math.max(...rows) - top];
  const random = seeded_random(Math.round(Math.abs(left * 71 + top * 37 + width * 13)) + 7);
  for (let scratch = 0; scratch < (width * height) / 55; scratch++) {
    const [x, y] = [left + random() * width, top + random() * height];
    const turn = 0.5 + random() * 1.1;
    const length = 2 + random() * 6;
    const end: Point = [x + Math.cos(turn) * length, y - Math.sin(turn) * length];
    stroke(
      pen,
      [[x, y], [(x + end[0]) / 2 + 0.4, (y + end[1]) / 2], end],
      0.5 + random() * 0.5,
      random() < 0.45 ? '#eef3ff' : '#1c2038',
      0.35,
    );
  }
  for (let patch = 0; patch < 3; patch++)
    spot(pen, left + random() * width, top + random() * height, width * 0.3, height * 0.22, '#3a2f4a', 0.3);
}

export function forge(layer: Layer, polygon: Polygon, style: PieceStyle) {
  paint_piece(layer, polygon, {
    ...style,
    paint: (pen) => {
      wear(pen, polygon);
      style.paint?.(pen);
    },
  });
}

export const between = (from: Point, to: Point, share: number): Point => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
];

/**
 * Two planes that meet in a ridge, so that a piece looks forged and not inflated. `half` is half the width of the limb.
 */
export function ridge(pen: Pen, half: number, at = 0.42) {
  const slope = pen.createLinearGradient(0, -half, 0, half);
  slope.addColorStop(0, SUNK);
  slope.addColorStop(at, RAISED);
  slope.addColorStop(1, SUNK);
  pen.fillStyle = slope;
  pen.fillRect(-90, -90, 240, 180);
}

/** What drives the giant: a ball of light in an iron socket. The plates in front of it leave only a gap. */
export function joint(layer: Layer, x: number, y: number, radius: number) {
  paint_piece(layer, ellipse(x, y, radius), {
    material: 'metal',
    colour: IRON,
    roundness: radius,
    outline: 1,
  });
  draw_on(layer, (pen) => {
    fill(pen, ellipse(x, y, radius * 0.84), '#1f6fd8');
    spot(pen, x, y, radius * 0.95, radius * 0.95, '#2f9cff', 1);
    spot(pen, x, y, radius * 0.8, radius * 0.8, '#9fe4ff', 1);
    spot(pen, x - radius * 0.1, y - radius * 0.1, radius * 0.5, radius * 0.5, '#ffffff', 1);
  });
  for (const side of [-0.5, 0.5]) {
    paint_piece(
      layer,
      tube(
        [
          [x + side * radius * 0.7, y - radius, 2.2],
          [x + side * radius * 1.1, y, 2.6],
          [x + side * radius * 0.7, y + radius, 2.2],
        ],
        6,
      ),
      { material: 'metal', colour: IRON, roundness: 1.2, outline: 0.7, shadow: 0 },
    );
  }
}

/**
 * The light of a joint on the plates around it. It is added to their colours and doesn't cover them, so that the metal
 * stays crisp.
 */
export const shine = (layer: Layer, x: number, y: number, radius: number, strength = 0.5) =>
  draw_on(layer, (pen) => spot(pen, x, y, radius, radius, '#1f6fd8', strength), 'lighter');

/** A forged bar with blunt ends and a ridge, along a line. */
export function bar(layer: Layer, points: string, ridge_width: number, style: PieceStyle = TRIM) {
  paint_piece(layer, tube(points, 8, false), {
    ...style,
    roundness: 1.6,
    relief_height: 2.6,
    relief_blur: 0.4,
    relief: (pen) => stroke(pen, read_points<Point>(points), ridge_width, RAISED, 1, [1, 1]),
  });
}
