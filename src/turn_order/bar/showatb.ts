// Shows the order of turns on the initiative bar, also as it would be after an action that the player only considers.
import type { BattleObject } from '../../battle/battle_object.ts';
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { scene } from '../../field/scene.ts';
import { forecast_turns } from '../turn_forecast.ts';
import { atb_scale } from './atb_scale.ts';
import { set_atb } from './bar_nodes.ts';
import { assign_cells, type CellContent, cell_content } from './cell_content.ts';
import { show_atb_next_button } from './page_buttons.ts';
import { fill_cell, light_cell } from './portrait_cell.ts';

const none = -1000; // value of `reset_init` without a preview

/** With `wait`, shows the order as if this object acted again `plus` after its turn, and makes its cells glow. */
export function showatb(wait = 0, plus = 50): void {
  if (!battle.war_scr) return; // the rules also run without a field
  if (!battle.setted_atb) set_atb();
  if (!battle.inserted || !battle.initialized) return;
  const objects = battle.obj_array.map((number) => battle.obj[number]);
  const living = objects.filter(({ nownumber }) => nownumber > 0);
  if (!living.some(({ maxinit }) => maxinit > 0)) return;
  if (living.every(({ traits }) => traits.rock)) {
    operations.showlose?.();
    return;
  }
  battle.atb_cnt = battle.atb_count;
  const preview = battle.obj[battle.activeobj]?.plus_init ?? 0;
  const waiting = preview > 0 ? battle.activeobj : wait;
  const first_turn = preview > 0 ? preview : plus;
  battle.atb = forecast_turns(battle.atbsd + battle.atb_cnt + 1, waiting ? first_turn : undefined);

  const shown = battle.atb.slice(battle.atbsd).map((number): BattleObject | undefined => battle.obj[number]);
  const is_previewed = ({ reset_init = none }: BattleObject) => reset_init !== none;
  fill_bar(
    shown.map((object) => object && cell_content(object)),
    shown.map((object) => object !== undefined && (object.obj_index === waiting || is_previewed(object))),
  );
  show_atb_next_button();
}

/** Fills the slots of the bar, from the first visible one on. `glowing` says which of them glow. */
export function fill_bar(contents: (CellContent | undefined)[], glowing: boolean[]): void {
  const bar = scene.atb!;
  const wanted = bar.portraits.map((_, slot) => contents[slot]?.key ?? '');
  const p_array = assign_cells(
    wanted,
    bar.portraits.map(({ key }) => key),
  );
  p_array.forEach((number, slot) => {
    const cell = bar.portraits[number];
    if (number !== bar.p_array[slot]) bar.is_changed = true;
    if (cell.key !== wanted[slot]) {
      fill_cell(cell, contents[slot]);
      bar.is_changed = true;
    }
    if (cell.glows !== Boolean(glowing[slot])) {
      light_cell(cell, Boolean(glowing[slot]));
      bar.is_changed = true;
    }
  });
  bar.p_array = p_array;
  set_visible(bar.atbg, true);
  if (battle.showed_atb && !bar.is_changed) return;
  battle.showed_atb = 1;
  atb_scale();
}
