// Builds the initiative bar on the units stage, once per battle.
import { battle } from '../../battle/state.ts';
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import { Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { set_visible, set_Y } from '../../engine/draw/node_place.ts';
import { Make_addChild } from '../../engine/draw/node_tree.ts';
import { set_text } from '../../engine/draw/texts.ts';
import { add_to_depth_order } from '../../field/depth_order.ts';
import { scene } from '../../field/scene.ts';
import { type BarFrame, make_acting_frame, make_bar_frame } from './bar_frame.ts';
import { make_bar_text } from './bar_text.ts';
import { make_cell, type PortraitCell } from './portrait_cell.ts';

export interface InitiativeBar {
  atbg: DrawNode; // the whole bar
  atbg3: DrawNode; // kept as a bitmap, which shows no more than the bar's width
  atbg2: DrawNode; // has the field's scaling, and moves as the bar is scrolled
  port: DrawNode; // holds the cells
  portraits: PortraitCell[]; // of the current size
  sizes: Map<number, PortraitCell[]>; // cells that were made, by their width
  p_array: number[]; // which cell stands at each slot
  frame: BarFrame;
  acting_frame: BarFrame;
  ochered: DrawNode; // number of the first cell while the bar is scrolled
  is_changed: boolean; // since the bitmap was made
}

const depth = 5_000_000 - 1500;

export function set_atb(): void {
  battle.setted_atb = 1;
  const atbg = Make_Sprite();
  const atbg3 = Make_Sprite();
  const atbg2 = Make_Sprite();
  const port = Make_Sprite();
  const frame = make_bar_frame();
  const acting_frame = make_acting_frame();
  const ochered = make_bar_text('white');
  Make_addChild(scene.unit_layer, atbg);
  for (const child of [atbg3, frame.layer, acting_frame.layer]) Make_addChild(atbg, child);
  Make_addChild(atbg3, atbg2);
  Make_addChild(atbg2, port);
  Make_addChild(atbg2, ochered);
  set_Y(port, 1);
  set_visible(atbg, false);
  add_to_depth_order({ layer: atbg, z: depth, inited_show: true });
  scene.atb = {
    ...{ atbg, atbg3, atbg2, port, frame, acting_frame, ochered },
    ...{ portraits: [], sizes: new Map(), p_array: [], is_changed: true },
  };
  set_portraits();
}

/** Switches to the cells of the bar's current size. Cells of earlier sizes are kept. */
export function set_portraits(): void {
  const bar = scene.atb;
  if (!bar) return;
  const width = Math.round(battle.atb_width * battle.atb_scaling);
  const height = Math.round(battle.atb_height * battle.atb_scaling);
  for (const { layer } of bar.portraits) set_visible(layer, false);
  const earlier = bar.portraits;
  bar.portraits = bar.sizes.get(width) ?? [];
  bar.sizes.set(width, bar.portraits);
  while (bar.portraits.length <= battle.atb_count) {
    const cell = make_cell(width, height);
    Make_addChild(bar.port, cell.layer);
    bar.portraits.push(cell);
  }
  // If the cells are the same as before, they keep their order
  if (bar.portraits !== earlier) bar.p_array = [];
  while (bar.p_array.length < bar.portraits.length) bar.p_array.push(bar.p_array.length);
  bar.is_changed = true;
}

/** Shows the number of the first visible turn while the bar is scrolled. */
export function show_bar_position(): void {
  if (!scene.atb) return;
  set_text(scene.atb.ochered, battle.atbsd ? String(battle.atbsd + 1) : '');
  scene.atb.is_changed = true;
}

/** Hides the bar until it is drawn again. */
export const hide_atbg = (): void => set_visible(scene.atb?.atbg, false);
