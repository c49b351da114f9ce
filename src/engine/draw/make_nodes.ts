// Makes nodes of both renderers and marks each one with the renderer that made it.
import { Container, Graphics } from 'pixi.js';
import { battle } from '../../battle/state.ts';
import { CanvasGroup, CanvasLayer } from '../renderers/canvas_group.ts';
import { CanvasPicture } from '../renderers/canvas_picture.ts';
import { Line } from '../renderers/canvas_scene.ts';
import { WebglPicture } from '../renderers/webgl_picture.ts';
import type { DrawNode, Tip } from './draw_node.ts';

export function mark_canvas(node: object): DrawNode {
  return Object.assign(node, { konva_obj: true, pixi_obj: false }) as DrawNode;
}

export function mark_webgl(node: object): DrawNode {
  return Object.assign(node, { konva_obj: false, pixi_obj: true }) as DrawNode;
}

/** Makes a group of nodes. */
export const Make_Sprite = (tip: Tip = battle.currentTip): DrawNode =>
  tip === 0 ? mark_canvas(new CanvasGroup({ listening: false })) : mark_webgl(new Container());

/** Makes a group that the canvas renderer draws on a surface of its own. It must be a direct child of a stage. */
export const Make_Layer = (tip: Tip = battle.currentTip): DrawNode =>
  tip === 0 ? mark_canvas(new CanvasLayer({ listening: false })) : mark_webgl(new Container());

/** Makes an image node that has no picture yet. */
export const Make_Image = (tip: Tip = battle.currentTip): DrawNode =>
  tip === 0
    ? mark_canvas(new CanvasPicture({ image: undefined, listening: false }))
    : mark_webgl(new WebglPicture());

/** Makes a node for a polyline or polygon, see `drawLine`. */
export const Make_Drawing = (tip: Tip = battle.currentTip): DrawNode =>
  tip === 0 ? mark_canvas(new Line({ listening: false })) : mark_webgl(new Graphics());
