// Opens, sizes, draws and removes the stages in the page.
import type { Layer } from 'konva/lib/Layer.js';
import { Container, type RenderGroup, type WebGLRenderer } from 'pixi.js';
import { field_canvas } from '../../battle/page/placement_record.ts';
import { battle } from '../../battle/state.ts';
import { Stage, set_canvas_pixel_ratio } from '../renderers/canvas_scene.ts';
import { webgl_renderer } from '../renderers/webgl_renderer.ts';
import { draw_shadows } from '../renderers/webgl_shadow.ts';
import type { CanvasNode, DrawNode, Tip } from './draw_node.ts';
import { destroy_node } from './node_tree.ts';
import { on_canvas } from './renderer_of_node.ts';

/** The root of everything that is drawn in one page element. */
export type StageRoot = DrawNode & { app?: WebglApplication };

export interface WebglApplication {
  renderer: WebGLRenderer;
  stage: StageRoot;
  width: number; // as `set_Stage_Width` recorded it; the surface may have another size
  height: number;
}

/** Stages by the id of their page element. */
export const stage: Record<string, StageRoot> = {};

/** The WebGL application by the id of its page element. There is only one at a time. */
export let pixis: Record<string, WebglApplication> | undefined;

/**
 * Opens the stage of a page element. For a WebGL stage `prepare_webgl` must have finished. If WebGL can't be used,
 * `no_webgl` is set and no stage is made.
 */
export function Make_App(
  cont: string,
  width: number,
  height: number,
  pixel_ratio: number,
  tip: Tip = battle.currentTip,
): void {
  Remove_App(cont);
  if (tip === 0) open_canvas_stage(cont, width, height, pixel_ratio);
  else open_webgl_stage(cont, width, height, pixel_ratio);
}

function open_canvas_stage(cont: string, width: number, height: number, pixel_ratio: number): void {
  set_canvas_pixel_ratio(pixel_ratio);
  const root = new Stage({ container: cont, width, height, listening: false, name: `war_stage${cont}` });
  stage[cont] = Object.assign(root, { konva_obj: 1, pixi_obj: 0 }) as unknown as StageRoot;
}

function open_webgl_stage(cont: string, width: number, height: number, pixel_ratio: number): void {
  const renderer = webgl_renderer();
  const element = document.getElementById(cont);
  pixis = {};
  if (!renderer || !element) {
    battle.no_webgl = true;
    console.log('WebGL fail code #5');
    return;
  }
  const root = Object.assign(new Container(), { konva_obj: 0, pixi_obj: 1 }) as unknown as StageRoot;
  pixis[cont] = { renderer, stage: root, width, height };
  if (battle.no_webgl) return;
  root.app = pixis[cont];
  renderer.canvas.className = field_canvas;
  stage[cont] = root;
  surface_was_cleared();
  renderer.resize(width, height, pixel_ratio);
  Object.assign(renderer.canvas.style, { position: 'absolute', left: 0, top: 0 });
  element.append(renderer.canvas);
}

/** Destroys a stage, if there is one, with everything in it, and removes its drawing surface from the page. */
export function Remove_App(cont: string): void {
  const root = stage[cont];
  if (!root) return;
  delete stage[cont];
  if (root.app) {
    delete pixis?.[cont];
    // The renderer stays for the next stage; the new size clears its surface
    root.app.renderer.resize(1, 1);
    root.app.renderer.canvas.remove();
  }
  destroy_node(root);
}

/** Returns the width that was set. On WebGL the drawing surface may have another one. */
export function get_stage_width(cont: string, tip?: Tip): number {
  const root = stage[cont];
  return on_canvas(root, tip) ? root.width() : root.app!.width;
}

export function get_stage_height(cont: string, tip?: Tip): number {
  const root = stage[cont];
  return on_canvas(root, tip) ? root.height() : root.app!.height;
}

export function set_Stage_Width(cont: string, width: number, tip?: Tip): void {
  const root = stage[cont];
  if (on_canvas(root, tip)) root.width(width);
  else root.app!.width = width;
}

export function set_Stage_Height(cont: string, height: number, tip?: Tip): void {
  const root = stage[cont];
  if (on_canvas(root, tip)) root.height(height);
  else root.app!.height = height;
}

/** Resizes the drawing surface of a stage, to whole pixels. */
export function Make_resizeApp(root: StageRoot, width: number, height: number, tip?: Tip): void {
  const size = { width: Math.round(width), height: Math.round(height) };
  if (!on_canvas(root, tip)) {
    surface_was_cleared();
    root.app!.renderer.resize(size.width, size.height);
  } else if (root.width() !== size.width || root.height() !== size.height) root.setAttrs(size);
}

/**
 * Draws `what` if anything has changed since the last draw. On the canvas renderer it must be a layer; on WebGL it can
 * be any node.
 */
export function Make_draw(root: StageRoot, what: DrawNode, tip?: Tip): void {
  if (on_canvas(root, tip)) {
    const layer = what as CanvasNode as unknown as Layer;
    if (layer._waitingForDraw) layer.draw();
    return;
  }
  const { renderer } = root.app!;
  const container = what as Container;
  if (!surface_is_empty && container.renderGroup && !has_changed(container.renderGroup)) return;
  surface_is_empty = false;
  draw_shadows(renderer);
  renderer.render({ container });
}

let surface_is_empty = true;

/** Call it when the WebGL surface has lost its content. The next draw is then made even if nothing has changed. */
export function surface_was_cleared(): void {
  surface_is_empty = true;
}

/** Returns true when something has changed, according to the lists of updates that WebGL collects for its next draw. */
function has_changed(group: RenderGroup): boolean {
  const { structureDidChange, childrenRenderablesToUpdate, childrenToUpdate, isCachedAsTexture } = group;
  if (structureDidChange || childrenRenderablesToUpdate.index) return true;
  for (const depth in childrenToUpdate) if (childrenToUpdate[depth].index) return true;
  if (isCachedAsTexture) return group.textureNeedsUpdate;
  return group.renderGroupChildren.some(has_changed);
}
