// Makes the nodes of both renderers and marks each with the renderer that made it.
import { Container, Graphics, Sprite } from 'pixi.js';
import { battle } from '../../battle/state.ts';
import { CanvasImage, Group, Layer, Line } from '../renderers/canvas_scene.ts';
import type { CanvasNode, DrawNode, Tip, WebglNode } from './draw_node.ts';

export function mark_canvas(node: CanvasNode): DrawNode {
  node.konva_obj = true;
  node.pixi_obj = false;
  return node;
}

export function mark_webgl(node: WebglNode): DrawNode {
  node.konva_obj = false;
  node.pixi_obj = true;
  return node;
}

/** A group of nodes. */
export const Make_Sprite = (tip: Tip = battle.currentTip): DrawNode =>
  tip === 0 ? mark_canvas(new Group({ listening: false })) : mark_webgl(new Container());

/** A group that the canvas renderer draws on a surface of its own; it belongs directly into a stage. */
export const Make_Layer = (tip: Tip = battle.currentTip): DrawNode =>
  tip === 0 ? mark_canvas(new Layer({ listening: false })) : mark_webgl(new Container());

/** An image node without a picture yet. */
export const Make_Image = (tip: Tip = battle.currentTip): DrawNode =>
  tip === 0 ? mark_canvas(new CanvasImage({ image: undefined, listening: false })) : mark_webgl(new Sprite());

/** A polyline or polygon, see `drawLine`. */
export const Make_Drawing = (tip: Tip = battle.currentTip): DrawNode =>
  tip === 0 ? mark_canvas(new Line({ listening: false })) : mark_webgl(new Graphics());
