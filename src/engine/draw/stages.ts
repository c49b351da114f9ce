// The stages in the page: opening, sizing, drawing and removing them.
import type { DrawNode, Tip } from './draw_node.ts';

/** The root of what is drawn into one page element. */
export type StageRoot = DrawNode & { app?: WebglApplication };

export interface WebglApplication {
  view: HTMLCanvasElement;
  stage: StageRoot;
  width: number; // as `set_Stage_Width` recorded it
  height: number;
}

/** Stages by the id of their page element. */
export const stage: Record<string, StageRoot> = {};

/** Starts the WebGL renderer, once for the page; `Make_App` can open WebGL stages when this has ended. */
export async function prepare_webgl(): Promise<void> {}

/** Opens the stage of a page element. On failure of WebGL it sets `no_webgl` and opens none. */
export function Make_App(
  _cont: string,
  _width: number,
  _height: number,
  _pixel_ratio: number,
  _tip?: Tip,
): void {}

export function Remove_App(_cont: string, _tip?: Tip): void {}

export const get_stage_width = (_cont: string, _tip?: Tip): number => 0;
export const get_stage_height = (_cont: string, _tip?: Tip): number => 0;
export function set_Stage_Width(_cont: string, _value: number, _tip?: Tip): void {}
export function set_Stage_Height(_cont: string, _value: number, _tip?: Tip): void {}

/** Gives the drawing surface of a stage its size. */
export function Make_resizeApp(_root: StageRoot, _width: number, _height: number, _tip?: Tip): void {}

/** Draws `what` now. */
export function Make_draw(_root: StageRoot, _what: DrawNode, _tip?: Tip): void {}
