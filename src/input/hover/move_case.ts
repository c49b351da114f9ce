// Handles the pointer on a free cell that the acting stack can reach.
import { getnearpos } from '../../battle/rules/cell_maps.ts';
import type { Cell } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { cursor, set_cursor } from '../marks/cursor.ts';
import { show_place } from '../marks/outlines.ts';
import { find_move_target, may_only_strike } from '../targets/move_target.ts';
import type { Result } from './pass.ts';

const memory = 1000; // ms for which a touch's move target is kept

export function move_case(cell: Cell): Result {
  const active = battle.obj[battle.activeobj];
  const target = active && find_move_target(active, cell);
  if (!target) return 'nothing';
  go_to(target, cursor.move);
  const now = Date.now();
  if (battle.xr_go === -1 || now - battle.xr_go_last_time > memory) {
    battle.xr_go = target.x;
    battle.yr_go = target.y;
    battle.xr_go_last_time = now;
  }
  battle.xr_last = target.x;
  battle.yr_last = target.y;
  return 'go';
}

/** For an enemy out of reach, offers the nearest cell to which the acting stack can go. */
export function offer_nearest_cell(cell: Cell): void {
  if (may_only_strike()) return;
  const target = getnearpos(cell);
  if (target) go_to(target, cursor.come_near);
}

function go_to(target: Cell, code: number): void {
  battle.movex = target.x;
  battle.movey = target.y;
  set_cursor(code);
  show_place(battle.obj[battle.activeobj], target);
}
