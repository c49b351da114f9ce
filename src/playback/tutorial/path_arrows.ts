// Points the player at what the acting stack can do: at the enemies in its reach, else at the way to the nearest one,
// and a beginner without a target at the wait button.
import type { BattleObject } from '../../battle/battle_object.ts';
import { operations } from '../../battle/operations.ts';
import { show_div_arrow } from '../../battle/page/page_arrow.ts';
import { hide_div_arrow } from '../../battle/page/page_elements.ts';
import { can_stand, getnearpos, object_at } from '../../battle/rules/cell_maps.ts';
import { type Cell, covered_cells, field_cells, squared_distance } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { set_filter } from '../../engine/draw/caching.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { red_from_green } from '../../engine/renderers/webgl_filters.ts';
import { type HintArrow, hidehintarrows } from '../../field/interface_sprites.ts';
import { scene } from '../../field/scene.ts';
import { enemy_on, has_somebody_to_push } from './enemies_in_sight.ts';

const most_arrows = 9;
const below_middle = 0.2; // rows

/** With `only_check` it tells whether the acting stack has somebody to attack, and points at nothing. */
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
  const targets = new Set<BattleObject>();
  let nearest: Cell | undefined;
  for (const cell of field_cells()) {
    const enemy = enemy_on(cell);
    if (!enemy) continue;
    if (!nearest || squared_distance(cell, acting()) < squared_distance(nearest, acting())) nearest = cell;
    if (targets.size < most_arrows && can_attack(cell)) targets.add(enemy);
  }
  // An enemy without a free cell beside it can still be shot
  if (!targets.size && nearest && can_shoot()) targets.add(enemy_on(nearest)!);
  if (targets.size) [...targets].forEach(point_at_enemy);
  else if (nearest) point_at_way(nearest);
  operations.scale_arrow?.();
}

const acting = () => battle.obj[battle.activeobj];
const can_shoot = () => Boolean(acting().traits.shooter) && acting().shots > 0;

/** Whether the acting stack finds room beside an enemy's cell. One that can shoot need not reach it. */
function can_attack(enemy: Cell): boolean {
  const size = acting().big ? 2 : 1;
  const is_shooter = can_shoot();
  return field_cells().some(
    (cell) =>
      is_between(enemy.x - size, cell.x, enemy.x + 1) &&
      is_between(enemy.y - size, cell.y, enemy.y + 1) &&
      (is_shooter ? has_room(cell) : can_stand(cell)),
  );
}

const is_between = (low: number, value: number, high: number) => low <= value && value <= high;

/** No other object stands where a shooter would stand. */
const has_room = (cell: Cell) =>
  covered_cells(acting(), cell).every(({ x, y }) => [undefined, acting()].includes(object_at(x, y)));

const point_at_enemy = (enemy: BattleObject, index: number): void =>
  point_at_stack(enemy, index, enemy.obj_index);

/** Of the nine arrows the one after `index`. With a number in `obj_link` the stack's cells are lit, too. */
export function point_at_stack({ x, y, big }: BattleObject, index: number, obj_link = 0): void {
  const middle = big ? 0.5 : 0;
  const arrow = scene.sprites?.hintarrow[index + 1];
  if (arrow) aim(arrow, x + middle, y + middle + below_middle, obj_link);
}

function point_at_way(enemy: Cell): void {
  const cell = getnearpos(enemy);
  if (cell) aim(scene.sprites.hintarrow[1], cell.x, cell.y, 0);
}

let red_filter: ReturnType<typeof red_from_green> | undefined;

/** An arrow at a stack is red where the renderer can tint it. */
function aim(arrow: HintArrow, x1: number, y1: number, obj_link: number): void {
  Object.assign(arrow, { x1, y1, obj_link });
  if (battle.currentTip === 1) {
    red_filter ??= red_from_green();
    set_filter(arrow.picture, obj_link ? [red_filter] : []);
  }
  set_visible(arrow.layer, true);
}
