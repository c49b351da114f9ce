// The arrows on the field that show new players where to act: at stacks, at a cell or at a control.
import type { BattleObject } from '../../battle/battle_object.ts';
import type { Cell } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { set_filter } from '../../engine/draw/caching.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { red_from_green } from '../../engine/renderers/webgl_filters.ts';
import type { ArrowTarget, HintArrow } from '../../field/interface_sprites.ts';
import { scene } from '../../field/scene.ts';
import { clearpole, createpole2, reset_hod_data } from '../../turn_order/zone_shades.ts';
import { scale_arrow } from './scale_arrow.ts';

const most_arrows = 9;
const below_middle = 0.2; // rows

/** Points at these stacks, at most nine, and at nothing else. Enemies have red arrows and lit cells. */
export function point_at_stacks(stacks: BattleObject[], are_enemies = false): void {
  hidehintarrows();
  stacks.slice(0, most_arrows).forEach(({ x, y, big, obj_index }, index) => {
    const middle = big ? 0.5 : 0;
    const y1 = y + middle + below_middle;
    aim(index + 1, { x1: x + middle, y1, obj_link: are_enemies ? obj_index : 0 });
  });
  scale_arrow();
}

/** Points one arrow, 1 to 9, at a cell or a control; the others stay as they are. */
export function point_at(number: number, target: Cell | ArrowTarget): void {
  const place = typeof target === 'string' ? { x1: target, y1: 0 } : { x1: target.x, y1: target.y };
  aim(number, { ...place, obj_link: 0 });
  scale_arrow();
}

let red_filter: ReturnType<typeof red_from_green> | undefined;

function aim(number: number, aims: Pick<HintArrow, 'x1' | 'y1' | 'obj_link'>): void {
  const arrow = scene.sprites?.hintarrow[number];
  if (!arrow) return;
  Object.assign(arrow, aims);
  if (battle.currentTip === 1) {
    red_filter ??= red_from_green();
    set_filter(arrow.picture, aims.obj_link ? [red_filter] : []);
  }
  set_visible(arrow.layer, true);
}

export function hidehintarrows(): void {
  for (const arrow of scene.sprites?.hintarrow ?? []) set_visible(arrow?.layer, false);
}

/** Hides the arrows and the cells that they have lit, and shades the move zone again. The magic book calls it. */
export function hide_hint_arrow_data(): void {
  hidehintarrows();
  reset_hod_data();
  clearpole();
  createpole2(0);
  battle.need_hide_hint_arrow = false;
}
