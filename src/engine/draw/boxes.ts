// Boxes with rounded corners, used as backgrounds of texts.
import type { Graphics } from 'pixi.js';
import { battle } from '../../battle/state.ts';
import { Rect } from '../renderers/canvas_scene.ts';
import { css_colour } from './colour_and_angle.ts';
import type { DrawNode, Tip } from './draw_node.ts';
import { Make_Drawing, mark_canvas } from './make_nodes.ts';

export interface BoxStyle {
  width: number;
  height: number;
  cornerRadius: number;
  fill: number;
  stroke: number;
  strokeWidth: number;
}

export const Make_Box = (tip: Tip = battle.currentTip): DrawNode =>
  tip === 0 ? mark_canvas(new Rect({ listening: false })) : Make_Drawing(tip);

/** Draws a box in place of what the node showed before. On the canvas renderer it can have a soft shadow. */
export function draw_box(node: DrawNode, style: BoxStyle, shadow = 0): void {
  const { width, height, cornerRadius, fill, stroke, strokeWidth } = style;
  if (node.konva_obj) {
    const colours = { fill: css_colour(fill), stroke: css_colour(stroke) };
    const soft = { shadowBlur: shadow, shadowOffsetX: shadow, shadowOffsetY: shadow, shadowOpacity: 0.5 };
    (node as unknown as Rect).setAttrs({ ...style, ...colours, ...soft, shadowColor: 'black' });
  } else {
    const drawing = node as unknown as Graphics;
    drawing.clear().roundRect(0, 0, width, height, cornerRadius).fill(fill);
    drawing.stroke({ width: strokeWidth, color: stroke });
  }
}
