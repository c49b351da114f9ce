// What fighting heroes share: limbs in spaces of their own, forged plates, bare muscles, hanging cloth.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import {
  outline,
  type Point,
  type Points,
  place,
  read_points,
  type SpinePoint,
  tube,
} from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { type Muscle, muscles } from './hide.ts';

export const GOLD = '#e3ad45';
export const WARM_LIP = { width: 1, opacity: 0.45, colour: '#ffd0a0' };

/** Draws in the space of a limb: the upper joint is the origin, the limb runs down, and its front is on the right. */
export const down_limb = (layer: Layer, [ax, ay]: Point, [bx, by]: Point, draw: () => void, size = 1) =>
  draw_within(layer, place(ax, ay, Math.atan2(ax - bx, by - ay), size), draw);

/**
 * Draws two planes that meet in an edge, as a slope across the relief of a plate. `at` says where the edge lies, from 0
 * to 1.
 */
export function ridge(pen: Pen, from: Point, to: Point, at = 0.5, height = 1) {
  const grey = (share: number) => {
    const value = Math.round(128 + 100 * share * height);
    return `rgb(${value},${value},${value})`;
  };
  const slope = pen.createLinearGradient(...from, ...to);
  slope.addColorStop(0, grey(-0.9));
  slope.addColorStop(at, grey(0.9));
  slope.addColorStop(1, grey(-0.9));
  pen.fillStyle = slope;
  pen.fillRect(-400, -400, 800, 800);
}

/** Draws a scratch at each point: a light line with a dark one beside it. */
export function scratches(pen: Pen, points: readonly Point[]) {
  for (const [x, y] of points) {
    stroke(
      pen,
      [
        [x - 2.6, y + 2],
        [x, y],
        [x + 2.6, y - 2.4],
      ],
      0.7,
      '#f6f9ff',
      0.85,
    );
    stroke(
      pen,
      [
        [x - 1.8, y + 2.8],
        [x + 0.9, y + 0.9],
        [x + 3.2, y - 1],
      ],
      0.6,
      '#23253c',
      0.7,
    );
  }
}

/** Paints a forged plate. `edge` says where its two planes meet: from, to, and the share of the way between them. */
export function plate(
  layer: Layer,
  points: string,
  colour: Colour,
  edge?: readonly [from: Point, to: Point, at: number],
  style: PieceStyle | Partial<PieceStyle> = {},
) {
  paint_piece(layer, outline(points), {
    material: 'metal',
    colour,
    roundness: 6,
    bulge: 0.8,
    outline: 1.1,
    lip: { width: 0.9, opacity: 0.65 },
    relief_height: 5,
    relief_blur: 0.7,
    ...(edge && { relief: (pen: Pen) => ridge(pen, ...edge) }),
    ...style,
  });
}

/**
 * Paints a golden edge that thins out towards its ends. It is a piece of its own: gold painted on steel would turn
 * green.
 */
export function hem(
  layer: Layer,
  spine: Points<SpinePoint>,
  colour: Colour = GOLD,
  style: Partial<PieceStyle> = {},
) {
  const points = read_points(spine);
  const thinned = points.map(([x, y, width], index): SpinePoint => {
    const is_end = index === 0 || index === points.length - 1;
    return [x, y, is_end ? width * 0.72 : width];
  });
  paint_piece(layer, tube(thinned, 8), {
    material: 'metal',
    colour,
    roundness: 2,
    bulge: 0.62,
    outline: 0.75,
    shadow: 0.35,
    ...style,
  });
}

/** Paints bare skin over muscles: dark and warm in the valleys, lighter on the ridges. */
export const muscled_skin = (
  layer: Layer,
  points: string,
  colour: Colour,
  list: readonly Muscle[],
  style: Partial<PieceStyle> = {},
) =>
  paint_piece(layer, outline(points), {
    material: 'skin',
    colour,
    roundness: 9,
    outline: 1.15,
    relief_height: 6.5,
    relief_blur: 0.9,
    gloss: 0.3,
    ...style,
    relief: (pen) => {
      muscles(pen, list);
      style.relief?.(pen);
    },
    paint: (pen) => {
      for (const [line, width, strength] of list)
        if (strength < 0) stroke(pen, line, width * 0.7, darker(colour, 0.45, '#6a1c24'), 0.42);
        else stroke(pen, line, width * 0.5, lighter(colour, 0.3, '#ffdca8'), 0.35);
      style.paint?.(pen);
    },
  });

/** Draws the folds of hanging cloth. They run from the first point of a line to its last one and spread on the way. */
export function drape(pen: Pen, folds: readonly (readonly [ridge: string, width: number])[], strength = 0.8) {
  for (const [line, width] of folds) {
    const points = line.split(' ').map((point) => point.split(',').map(Number));
    const beside = (shift: number) =>
      points.map(([x, y], index): Point => [x + shift * width * (0.4 + index * 0.3), y]);
    stroke(pen, beside(0.75), width, SUNK, strength, [0.1, 0.8]);
    stroke(pen, beside(0), width * 0.9, RAISED, strength, [0.1, 0.8]);
  }
}

/** Darkens a place with a soft edge, such as below a belt or in an armpit. */
export const dusk = (
  pen: Pen,
  x: number,
  y: number,
  half_width: number,
  half_height: number,
  strength = 0.5,
) => spot(pen, x, y, half_width, half_height, '#1c1230', strength);
