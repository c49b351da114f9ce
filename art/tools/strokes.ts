// Strokes of the hand for the colour and the relief of a piece: fills, tapered strokes, soft spots.
import type { SKRSContext2D } from '@napi-rs/canvas';
import { type Colour, css } from './colour.ts';
import { type Point, type Points, type Polygon, read_points, type SpinePoint, tube } from './shapes.ts';

export type Pen = SKRSContext2D;

/** The two colours of a relief; flat ground is half way between them. */
export const RAISED = '#ffffff';
export const SUNK = '#000000';

export function trace(pen: Pen, polygon: Polygon) {
  pen.beginPath();
  polygon.forEach(([x, y], index) => {
    if (index) pen.lineTo(x, y);
    else pen.moveTo(x, y);
  });
  pen.closePath();
}

export function fill(pen: Pen, polygon: Polygon, colour: Colour, opacity = 1) {
  trace(pen, polygon);
  pen.fillStyle = css(colour, opacity);
  pen.fill();
}

/** Paints a stroke that is widest in its middle. `ends` gives the shares of that width left at its start and end. */
export function stroke(
  pen: Pen,
  points: Points<Point>,
  width: number,
  colour: Colour,
  opacity = 1,
  ends: readonly [start: number, end: number] = [0, 0],
) {
  const line = read_points(points);
  const spine = line.map(([x, y], index): SpinePoint => {
    const t = line.length === 1 ? 0 : index / (line.length - 1);
    const left = ends[t < 0.5 ? 0 : 1];
    return [x, y, width * (left + (1 - left) * Math.sin(Math.PI * t))];
  });
  fill(pen, tube(spine, 8), colour, opacity);
}

/** Paints a spot that fades towards its edge. */
export function spot(
  pen: Pen,
  x: number,
  y: number,
  half_width: number,
  half_height: number,
  colour: Colour,
  opacity: number,
  turn = 0,
) {
  pen.save();
  pen.translate(x, y);
  pen.rotate(turn);
  pen.scale(half_width, half_height);
  const fade = pen.createRadialGradient(0, 0, 0, 0, 0, 1);
  fade.addColorStop(0, css(colour, opacity));
  fade.addColorStop(0.5, css(colour, opacity * 0.6));
  fade.addColorStop(1, css(colour, 0));
  pen.fillStyle = fade;
  pen.fillRect(-1, -1, 2, 2);
  pen.restore();
}

/**
 * Paints the relief of a fold in cloth or leather: a ridge with a valley to its right, on the side away from the light.
 * With `side` -1 the valley lies to its left.
 */
export function fold(pen: Pen, points: Points<Point>, width: number, strength = 0.8, side = 1) {
  const moved = (across: number, down: number) =>
    read_points(points).map(([x, y]): Point => [x + width * across * side, y + width * down]);
  stroke(pen, moved(0.5, 0.25), width * 1.1, SUNK, strength);
  stroke(pen, moved(-0.3, -0.15), width, RAISED, strength);
}
