// Handles the pointer while the player looks for the target of a spell or an ability.
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_index } from '../../battle/rules/cell_maps.ts';
import { type Cell, covered_cells, is_playable } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { several_cells } from '../../field/cell_marks.ts';
import { calcmagic } from '../../forecast/calcmagic.ts';
import { show_atb_raisedead } from '../../forecast/show_atb_raisedead.ts';
import { showatb } from '../../turn_order/bar/showatb.ts';
import { cursor, set_cursor } from '../marks/cursor.ts';
import { show_cells } from '../marks/outlines.ts';
import { can_land, carries, find_carried } from '../spells/carried.ts';
import { preview_order } from '../spells/order_previews.ts';
import { find_rule } from '../spells/rules.ts';
import type { Result } from './pass.ts';

const raises_dead = (spell: string) => ['raisedead', 'resurrection', 'resurrection2'].includes(spell);

export function spell_case(caster: BattleObject, cell: Cell): Result | undefined {
  const { magicuse } = battle;
  if (carries(magicuse)) return battle.carryo > 0 ? put_down(caster, cell) : pick_up(caster, cell);
  const rule = find_rule(magicuse);
  if (!rule) return 'nothing';
  set_cursor(rule.cursor ?? cursor.cast);
  const is_target = rule.accepts(cell, caster);
  const cells = is_target ? (rule.covers?.(cell, caster) ?? [cell]) : [];
  if (!is_target && battle.lastshad > 0 && raises_dead(magicuse)) showatb();
  show_cells(cells);
  battle.lastshad = is_target ? cell_index(cell.x, cell.y) : 0;
  if (preview_order(caster, cells)) showatb();
  if (!is_target) {
    const is_touch = battle.android || battle.like_android; // the cursor would ask for a confirmation
    return rule.only_on_field && !is_playable(cell) && !is_touch ? undefined : 'nothing';
  }
  aim_at(cell);
  if (raises_dead(magicuse)) show_atb_raisedead(cell.x, cell.y);
  if (rule.has_forecast) calcmagic(caster.obj_index, cell.x, cell.y, magicuse);
  return 'spell';
}

function aim_at({ x, y }: Cell): void {
  battle.magicx = x;
  battle.magicy = y;
}

function pick_up(caster: BattleObject, cell: Cell): Result {
  if (!find_carried(cell, caster)) return 'nothing';
  set_cursor(cursor.cast);
  return 'spell';
}

function put_down(caster: BattleObject, cell: Cell): Result {
  const stack = battle.obj[battle.carryo];
  const lands = can_land(stack, cell, caster);
  show_cells([...covered_cells(stack), ...(lands ? covered_cells(stack, cell) : [])], 'place');
  battle.lastshad = lands ? several_cells : 0; // the carried stack's own cells stay lit until the choice ends
  if (!lands) return 'nothing';
  set_cursor(cursor.cast);
  aim_at(cell);
  return 'spell';
}
