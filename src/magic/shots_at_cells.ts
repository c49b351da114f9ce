// Shots that are aimed at a cell. The damage is in the records that follow, and lands when the shot does.
import type { BattleObject } from '../battle/battle_object.ts';
import type { Cell } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';
import { set_pole_pos } from '../battle_objects/set_pole_pos.ts';
import { setshoot } from '../engine/figures/shots.ts';
import { getxa } from '../field/geometry.ts';
import { cell_in, type MagicHandlers, type MagicRecord } from './magic_record.ts';

/** Returns the way from the middle of one cell to the middle of another, in screen pixels with y upward. */
function way(from: Cell, to: Cell): [x: number, y: number] {
  const start = getxa(from.x, from.y);
  const end = getxa(to.x, to.y);
  return [end.xc - start.xc, start.yc - end.yc];
}

function shoot(shooter: BattleObject, doing: 'shoot' | 'multishoot', aim: () => void): void {
  battle.lastattacker = shooter.obj_index;
  shooter.attacker = 0;
  shooter.shots--;
  if (doing === 'multishoot') shooter.doing = doing; // makes its missiles start from the middle of the figure
  aim();
  Object.assign(shooter, { donow: '', doing, active: true });
  battle.someactive = true;
}

/** Fires three missiles: one at the cell, and one each at its upper left and its lower right neighbour. */
function scatter(record: MagicRecord): void {
  const { caster: shooter } = record;
  if (!shooter) return;
  const cell = cell_in(record, 6);
  const [x, y] = way(shooter, cell);
  const [x2, y2] = way(shooter, { x: cell.x - 1, y: cell.y - 1 });
  const [x3, y3] = way(shooter, { x: cell.x + 1, y: cell.y + 1 });
  shoot(shooter, 'multishoot', () => setshoot(shooter, Math.round(x), Math.round(y), 0, x2, y2, x3, y3));
}

/** Fires a shot that flies beyond the cell, half as far again. */
function shoot_beyond(record: MagicRecord): void {
  const { caster: shooter } = record;
  if (!shooter) return;
  const [x, y] = way(shooter, cell_in(record, 6));
  shoot(shooter, 'shoot', () => {
    set_pole_pos(shooter, shooter.x, shooter.y, x < 0 ? -1 : 1);
    setshoot(shooter, Math.round(x * 1.5), Math.round(y * 1.5), 0);
  });
}

export const cell_shot_handlers: MagicHandlers = { ssh: scatter, mga: shoot_beyond };
