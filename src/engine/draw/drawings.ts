// Polylines and polygons.
import type { Line } from 'konva/lib/shapes/Line.js';
import type { Graphics } from 'pixi.js';
import { css_colour } from './colour_and_angle.ts';
import type { DrawNode, Tip } from './draw_node.ts';
import { on_canvas } from './renderer_of_node.ts';

export interface LineStyle {
  closed?: boolean;
  fill?: number | string;
  stroke?: number | string;
  strokeWidth?: number;
  strokeEnabled?: boolean;
  opacity?: number; // of the line on WebGL, of the whole node on canvas
}

type WebglDrawing = Graphics & DrawNode & { line?: { width: number; color: number | string; alpha: number } };

/** Sets how `drawLine` draws on this node. */
export function Make_lineStyle(node: DrawNode, option: LineStyle, tip?: Tip): void {
  const { closed, fill, stroke = 0, strokeWidth = 1, strokeEnabled, opacity = 1 } = option;
  if (closed !== undefined) node.closed_path = closed;
  if (on_canvas(node, tip)) {
    for (const [name, value] of Object.entries(option)) {
      const is_colour = name === 'fill' || name === 'stroke';
      if (value !== undefined) node.setAttr(name, is_colour ? css_colour(value) : value);
    }
    return;
  }
  if (fill !== undefined) node.fillc = fill;
  const width = strokeEnabled === false ? 0 : strokeWidth;
  (node as WebglDrawing).line = { width, color: stroke, alpha: opacity };
}

/**
 * Draws a line through the points [x1, y1, x2, y2, ...] in place of what the node showed before. When `alpha` is given,
 * the node first takes `color`, `width` and `alpha` as its line style. A node with a `fillc` is also filled.
 */
export function drawLine(
  node: DrawNode,
  points: number[],
  color?: number | string,
  width?: number,
  alpha?: number,
): void {
  if (!node.konva_obj && !node.pixi_obj) return;
  if (alpha) Make_lineStyle(node, { strokeWidth: width, stroke: color, opacity: alpha });
  node.was_draw = true;
  if (color) node.color = color;
  if (node.konva_obj) draw_on_canvas(node, points, color);
  else draw_with_webgl(node as WebglDrawing, points);
}

function draw_on_canvas(node: DrawNode, points: number[], color?: number | string): void {
  const line = node as unknown as Line;
  if (is_filled(node)) line.fill(css_colour(node.fillc!));
  if (typeof color === 'number') line.stroke(css_colour(color));
  if (node.closed_path) line.closed(true);
  line.points(points);
}

function draw_with_webgl(node: WebglDrawing, points: number[]): void {
  node.clear();
  if (points.length < 4) return;
  if (node.only_rect && node.closed_path && is_upright_rectangle(points)) {
    node.rect(points[0], points[1], points[2] - points[0], points[5] - points[1]);
  } else node.poly(points, node.closed_path === true);
  if (is_filled(node)) node.fill(node.fillc);
  if (node.line?.width) node.stroke(node.line);
}

const is_filled = ({ fillc }: DrawNode) => typeof fillc === 'string' || (fillc !== undefined && fillc >= 0);

/** Returns true for the four corners of a rectangle whose first side is horizontal. */
const is_upright_rectangle = ([x1, y1, x2, y2, x3, y3, x4, y4, ...rest]: number[]) =>
  y4 !== undefined && !rest.length && y1 === y2 && x2 === x3 && y3 === y4 && x4 === x1;

/** Sets a drawing's stroke width. On WebGL it is only stored: drawings there take their width from `drawLine`. */
export function set_strokeThickness_line(node: DrawNode, width: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.setAttr('strokeWidth', width);
  else Object.assign(node, { strokeThickness: width });
}
