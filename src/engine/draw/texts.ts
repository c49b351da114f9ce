// Text nodes. They aren't marked with their renderer, so operations on them act on the current one.
import { Text, type TextStyleOptions } from 'pixi.js';
import { battle } from '../../battle/state.ts';
import { CanvasText } from '../renderers/canvas_scene.ts';
import { css_colour } from './colour_and_angle.ts';
import type { DrawNode, Tip } from './draw_node.ts';
import { on_canvas } from './renderer_of_node.ts';

/** The style of a text on either renderer. The canvas renderer also accepts its own options. */
export interface TextOptions {
  x?: number;
  y?: number;
  visible?: boolean;
  fontFamily?: string;
  fontSize?: number;
  fontStyle?: string;
  fontWeight?: string;
  fontStyle_konva?: string; // takes the place of `fontStyle` on the canvas renderer
  align?: string;
  padding?: number;
  fill?: number | string;
  stroke?: number | string; // colour of the outline
  strokeThickness?: number;
  dropShadow?: boolean;
  dropShadowColor?: number | string;
  dropShadowBlur?: number;
  dropShadowOpacity?: number; // canvas renderer
  dropShadowAlpha?: number; // WebGL renderer
  dropShadowAngle?: number;
  dropShadowDistance?: number;
  [canvas_option: string]: unknown;
}

type WebglText = Text & { options: TextOptions };

export function Make_Text(text: string, option: TextOptions, tip: Tip = battle.currentTip): DrawNode {
  if (tip === 0) {
    const drawn = { listening: false, fillAfterStrokeEnabled: true, lineJoin: 'round' } as const; // legible when small
    return new CanvasText({ ...drawn, ...canvas_style(option), text }) as unknown as DrawNode;
  }
  const { x = 0, y = 0, visible = true } = option;
  const node = new Text({ text, style: webgl_style(option), x, y, visible });
  return Object.assign(node, { options: { ...option } }) as unknown as DrawNode;
}

export function set_text(node: DrawNode, text: string | number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.setAttr('text', String(text));
  else (node as unknown as Text).text = text;
}

export const get_text = (node: DrawNode, tip?: Tip): string =>
  on_canvas(node, tip) ? node.getAttr('text') : (node as unknown as Text).text;

export const set_fontSize = (node: DrawNode, size: number, tip?: Tip): void =>
  set_attr(node, 'fontSize', size, tip);

/** Sets the width of a text's outline. */
export const set_strokeThickness = (node: DrawNode, width: number, tip?: Tip): void =>
  set_attr(node, 'strokeThickness', width, tip);

/** Sets one option: on the canvas renderer of any node, on WebGL of a text's style. */
export function set_attr(node: DrawNode, name: string, value: unknown, tip?: Tip): void {
  if (on_canvas(node, tip)) node.setAttrs(canvas_style({ [name]: value }));
  else {
    const text = node as unknown as WebglText;
    if (text.options[name] === value) return; // setting it again would redraw the text
    text.options[name] = value;
    Object.assign(text.style, webgl_style(text.options));
  }
}

function canvas_style(option: TextOptions): Record<string, unknown> {
  const { fontStyle_konva, fontWeight, strokeThickness, dropShadowColor, dropShadowBlur, dropShadowOpacity } =
    option;
  const style: Record<string, unknown> = { ...option };
  if (option.fill !== undefined) style.fill = css_colour(option.fill);
  if (option.stroke !== undefined) style.stroke = css_colour(option.stroke);
  if (strokeThickness !== undefined) style.strokeWidth = strokeThickness;
  if (dropShadowColor) style.shadowColor = css_colour(dropShadowColor);
  if (dropShadowBlur) style.shadowBlur = dropShadowBlur;
  if (dropShadowOpacity) style.shadowOpacity = dropShadowOpacity;
  if (fontStyle_konva ?? fontWeight) style.fontStyle = fontStyle_konva ?? fontWeight;
  return style;
}

function webgl_style(option: TextOptions): TextStyleOptions {
  const { fontFamily, fontSize, fontStyle, fontWeight, align, padding, fill = 0, stroke = 0 } = option;
  const outline = option.strokeThickness ? { color: stroke, width: option.strokeThickness } : undefined;
  const shadow = option.dropShadow && {
    color: option.dropShadowColor ?? 0,
    alpha: Math.min(1, option.dropShadowAlpha ?? 1),
    blur: option.dropShadowBlur ?? 0,
    distance: option.dropShadowDistance ?? 5,
    angle: option.dropShadowAngle ?? Math.PI / 6,
  };
  const given = { fontFamily, fontSize, fontStyle, fontWeight, align, padding };
  const named = Object.entries(given).filter(([, value]) => value !== undefined);
  return { ...Object.fromEntries(named), fill, stroke: outline, dropShadow: shadow || undefined };
}
