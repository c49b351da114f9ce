// Polylines and polygons.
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
  opacity?: number;
}

/** Sets how `drawLine` draws on this node. */
export function Make_lineStyle(node: DrawNode, option: LineStyle, tip?: Tip): void {
  if (option.closed !== undefined) node.closed_path = option.closed;
  if (on_canvas(node, tip)) {
    const { fill, stroke } = option;
    node.setAttrs({
      ...option,
      ...(fill !== undefined && { fill: css_colour(fill) }),
      ...(stroke !== undefined && { stroke: css_colour(stroke) }),
    });
  }
}

/** Draws a line through the points [x1, y1, x2, y2, ...] in place of what the node showed. */
export function drawLine(
  node: DrawNode,
  points: number[],
  color?: number | string,
  width?: number,
  alpha?: number,
): void {
  if (node.konva_obj) {
    if (alpha) Make_lineStyle(node, { strokeWidth: width, stroke: color, opacity: alpha });
    (node as never as { points(points: number[]): void }).points(points);
  } else if (node.pixi_obj) (node as unknown as Graphics).clear().poly(points, node.closed_path).stroke(1);
}

/** Stroke width of a drawing; WebGL drawings take theirs from `Make_lineStyle` and `drawLine`. */
export function set_strokeThickness_line(node: DrawNode, width: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.setAttr('strokeWidth', width);
  else Object.assign(node, { strokeThickness: width });
}
