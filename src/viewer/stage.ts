// The viewer's stage: one figure on a plain field, and the target of its shots.
import type { BattleObject } from '../battle/battle_object.ts';
import { type Operations, operations } from '../battle/operations.ts';
import { battle } from '../battle/state.ts';
import type { DrawNode } from '../engine/draw/draw_node.ts';
import { Make_Layer } from '../engine/draw/make_nodes.ts';
import { set_Alpha, set_scaleY, set_skewX, set_visible } from '../engine/draw/node_place.ts';
import { Make_addChild } from '../engine/draw/node_tree.ts';
import { Make_App, Make_draw, Make_resizeApp, Remove_App, stage } from '../engine/draw/stages.ts';
import { add_obj } from '../engine/figures/add_obj.ts';
import { set_pos } from '../engine/figures/set_pos.ts';
import { setshoot } from '../engine/figures/shots.ts';
import { version } from './models.ts';
import { view } from './view.ts';

/** Width of the field's cells, in the figure's pixels. */
export const CELL = 168;

const FIGURE = 1;
const TARGET = 2;

export const element = (id: string) => document.getElementById(id)!;

export let figure: BattleObject | undefined;
let layer: DrawNode;

/** Returns the place of the figure's foot and the room in front of it, in CSS pixels. */
export function foot(): { x: number; y: number; room: number } {
  const { clientWidth, clientHeight } = element('field');
  const aside = Math.min(clientWidth * 0.3, 260);
  return { x: view.left ? clientWidth - aside : aside, y: clientHeight * 0.86, room: clientWidth - aside };
}

/** Puts the figure on the field, facing the chosen way. */
export function place_figure(): void {
  if (!figure?.inited) return;
  const facing = view.left ? -1 : 1;
  const { x, y } = foot();
  figure.b_view = facing;
  figure.scaling = view.zoom;
  set_pos(figure, x, y, 40 * facing, 40);
  if (figure.shadow_layer) {
    set_scaleY(figure.shadow_layer, 0.5);
    set_skewX(figure.shadow_layer, -0.35 * facing);
  }
  aim();
  element('stride').style.setProperty('--cell', `${CELL * view.zoom}px`);
  figure.need_refresh = 2;
}

/**
 * Aims at the target, which stands in front of the figure, whichever way that faces. Shots go at its chest, where the
 * mark is.
 */
export function aim(): void {
  if (!figure) return;
  const { x, y, room } = foot();
  setshoot(figure, (view.target_ahead / 100) * room * figure.b_view, view.target_above, TARGET);
  const { shoot_x, shoot_y } = figure;
  Object.assign(element('target').style, { left: `${x + shoot_x}px`, top: `${y - shoot_y}px` });
}

/** Stand-ins for the operations that figures call on the field, as far as a single figure needs them. */
const plain_field: Partial<Operations> = {
  check_initialized: () => true,
  init_filters() {},
  get_obj_z: () => 0,
  getxa: () => ({ x: [0, 0, 0, 0], y: [0, 0, 0, 0], xc: 0, yc: 0, p: 1 }),
  set_pole_pos: () => {},
};

/** Makes the stage and the figure anew. `ready` is called when the figure's files have loaded. */
export function open_stage(ready: () => void): void {
  if (figure) figure.removed = true;
  figure = undefined; // its drawing is removed with the old stage
  if (stage.stage) Remove_App('stage');
  Object.assign(operations, plain_field);
  Object.assign(battle, { currentTip: view.renderer, pixel_ratio_cache: devicePixelRatio });
  Make_App('stage', 1, 1, devicePixelRatio);
  layer = Make_Layer();
  Make_addChild(stage.stage, layer);
  fit_stage();

  const level = (effect: number) => ({ nowinit: 0, effect });
  battle.magic[FIGURE] = { naa: level(view.w), nad: level(view.a), nai: level(view.i) };
  figure = { obj_index: FIGURE, container: 'stage', x: 5, y: 5 } as BattleObject;
  battle.obj = { [FIGURE]: figure, [TARGET]: { x: 9, y: 5, z: 0 } as BattleObject };
  const files = { model: view.model, version, subpath: 'i/', subdir: 40, not_unit: true };
  add_obj(figure, { ...files, name: 'figure', shadow: view.shadow, layer, callback: ready });
}

export function fit_stage(): void {
  const { clientWidth, clientHeight } = element('field');
  battle.stage_width = clientWidth;
  if (stage.stage) Make_resizeApp(stage.stage, clientWidth, clientHeight);
  place_figure();
}

/** Undoes what a sequence may have done to the whole figure. */
export function show_figure_again(shown: BattleObject): void {
  Object.assign(shown, { mvisible: true, x: 5, y: 5, setInvis: 0, variants: {}, is_enemy: false });
  set_visible(shown.layer, true);
  set_Alpha(shown.under_layer, 1);
}

export const draw_stage = (): void => {
  if (stage.stage) Make_draw(stage.stage, layer);
};
