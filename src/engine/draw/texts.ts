// Text nodes. They carry no mark of their renderer: operations on them follow the current one.
import { Text, type TextStyleOptions } from 'pixi.js';
import { battle } from '../../battle/state.ts';
import { CanvasText } from '../renderers/canvas_scene.ts';
import { css_colour } from './colour_and_angle.ts';
import type { DrawNode, Tip } from './draw_node.ts';
import { on_canvas } from './renderer_of_node.ts';

/** Style of a text; the names are those of the WebGL renderer's options, the canvas renderer's go through. */
export interface TextOptions {
  fontFamily?: string;
  fontSize?: number;
  fontStyle?: string;
  fontWeight?: string;
  fontStyle_konva?: string; // takes the place of `fontStyle` on the canvas renderer
  fill?: number | string;
  stroke?: number | string;
  strokeThickness?: number;
  dropShadow?: boolean;
  dropShadowColor?: number | string;
  dropShadowBlur?: number;
  dropShadowOpacity?: number;
  dropShadowAlpha?: number;
  dropShadowAngle?: number;
  dropShadowDistance?: number;
  [canvas_option: string]: unknown;
}

export function Make_Text(text: string, option: TextOptions, tip: Tip = battle.currentTip): DrawNode {
  if (tip === 0) return new CanvasText({ ...option, text } as never) as unknown as DrawNode;
  return new Text({ text, style: option as TextStyleOptions });
}

export function set_text(node: DrawNode, text: string | number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.setAttr('text', String(text));
  else (node as unknown as Text).text = String(text);
}

export const get_text = (node: DrawNode, tip?: Tip): string =>
  on_canvas(node, tip) ? node.getAttr('text') : (node as unknown as Text).text;

export function set_fontSize(node: DrawNode, size: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.setAttr('fontSize', size);
  else (node as unknown as Text).style.fontSize = size;
}

/** Width of the outline of a text. */
export function set_strokeThickness(node: DrawNode, width: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.setAttr('strokeWidth', width);
  else (node as unknown as Text).style.stroke = { width };
}

/** One option of a node on canvas, of a text's style on WebGL. */
export function set_attr(node: DrawNode, name: string, value: unknown, tip?: Tip): void {
  if (on_canvas(node, tip)) {
    node.setAttr(name, name === 'fill' && typeof value === 'number' ? css_colour(value) : value);
  } else Object.assign((node as unknown as Text).style, { [name]: value });
}
