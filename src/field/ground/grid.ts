// The lines between the cells, painted onto the ground.
import { battle } from '../../battle/state.ts';
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import { drawLine, Make_lineStyle } from '../../engine/draw/drawings.ts';
import { Make_Drawing, Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { set_Alpha } from '../../engine/draw/node_place.ts';
import { destroy_node, Make_addChild } from '../../engine/draw/node_tree.ts';
import { get_stage_height, get_stage_width } from '../../engine/draw/stages.ts';
import { add_barrier, add_cell_marks, renew_cell_marks } from '../cell_marks.ts';
import { getxa } from '../geometry.ts';
import { cell_line, free_cells } from './grid_lines.ts';
import type { Ground } from './ground.ts';
import { unseen_barriers } from './unseen_barriers.ts';

/** Draws the grid where the field lies now, and makes the marks of its cells anew. */
export function draw_grid(ground: Ground): void {
  // The old lines go first, so a redraw after the field has moved leaves one grid in the ground's
  // layer.
  if (ground.grid) destroy_node(ground.grid);
  const grid = Make_Sprite(0);
  ground.grid = grid;
  set_Alpha(grid, battle.f_lalpha / 100);
  Make_addChild(ground.glayer!, grid);
  // Comes before the loop, because the loop and the barriers after it fill the marks again.
  renew_cell_marks();

  const width = Math.min(3, Math.max(1, Math.floor(ground.scaling * battle.MainPixelRatio)));
  const { classic_chat, like_flash, android } = battle;
  if (classic_chat && like_flash && !android) add_line(grid, frame_line(), 'black', width);
  for (const [x, y] of free_cells()) {
    // Walled cells are not yielded, so they get no marks here, and the edges they share with free
    // cells are drawn by those neighbours.
    const corners = getxa(x, y);
    add_line(grid, cell_line(x, y, corners), battle.f_lcolor || 'black', width);
    add_cell_marks(x, y, corners);
  }
  for (const { x, y } of unseen_barriers(ground)) add_barrier(getxa(x, y));
}

function add_line(parent: DrawNode, points: number[], stroke: number | string, strokeWidth: number) {
  const line = Make_Drawing(0);
  Make_lineStyle(line, { stroke, strokeWidth });
  drawLine(line, points);
  Make_addChild(parent, line);
}

/** Returns a line along the left, top and right edge of the stage. */
function frame_line(): number[] {
  // The upper corners lie at -1, just above the stage's top edge, and the line stays open at the
  // bottom.
  const width = get_stage_width(battle.cont2);
  const height = get_stage_height(battle.cont2);
  return [0, height, 0, -1, width, -1, width, height];
}
