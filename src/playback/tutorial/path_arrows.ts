// Shows with arrows what the acting stack can do. They point at the enemies in its reach, or else at the way to the
// nearest enemy. For a beginner without a target an arrow points at the wait button.
import { show_div_arrow } from '../../battle/page/page_arrow.ts';
import { hide_div_arrow } from '../../battle/page/page_elements.ts';
import { can_stand, getnearpos, has_cells_to_itself } from '../../battle/rules/cell_maps.ts';
import { type Cell, field_cells, nearest } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { hidehintarrows, point_at, point_at_stacks } from '../hint_arrows/hint_arrows.ts';
import { enemy_on, has_somebody_to_push } from './enemies_in_sight.ts';

/**
 * Returns true when a beginner's acting stack has an enemy to attack. If it has none, an arrow points at the wait
 * button; with `only_check` the arrow stays as it is.
 */
export function check_somebody_to_push(only_check = false): boolean {
  const has_target = has_somebody_to_push();
  if (has_target !== undefined && !only_check && document.getElementById('wait_button')) {
    for (const id of ['wait_button', 'btn_expand']) {
      if (has_target) hide_div_arrow(id);
      else show_div_arrow(id);
    }
  }
  return has_target ?? false;
}

export function show_path_to_enemy(): void {
  hidehintarrows();
  if (!battle.activeobj) return;
  const enemies = field_cells().filter(enemy_on);
  const next = nearest(enemies, acting());
  if (!next) return;
  const targets = enemies.filter(can_attack);
  // An enemy without a free cell beside it can still be shot
  if (!targets.length && can_shoot()) targets.push(next);
  const way = getnearpos(next);
  if (targets.length) point_at_stacks([...new Set(targets.map((cell) => enemy_on(cell)!))], true);
  else if (way) point_at(1, way);
}

const acting = () => battle.obj[battle.activeobj];
const can_shoot = () => Boolean(acting().traits.shooter) && acting().shots > 0;

/** Returns true when the acting stack has room beside an enemy's cell. A stack that can shoot needn't get there. */
function can_attack(enemy: Cell): boolean {
  const size = acting().big ? 2 : 1;
  const is_shooter = can_shoot();
  return field_cells().some(
    (cell) =>
      is_between(enemy.x - size, cell.x, enemy.x + 1) &&
      is_between(enemy.y - size, cell.y, enemy.y + 1) &&
      (is_shooter ? has_cells_to_itself(acting(), cell) : can_stand(cell)),
  );
}

const is_between = (low: number, value: number, high: number) => low <= value && value <= high;
