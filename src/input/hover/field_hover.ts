// Finds what the acting stack would do after a click on the field: go, strike, shoot or cast. The result is kept in the
// state and shown by the cursor, by lit cells and by a forecast.
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { getmap } from '../../battle/rules/cell_maps.ts';
import type { Cell } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { several_cells } from '../../field/cell_marks.ts';
import { scene } from '../../field/scene.ts';
import { clear_forecast } from '../../forecast/attackmonster.ts';
import { check_uron_abil } from '../../forecast/show_reach.ts';
import { showatb } from '../../turn_order/bar/showatb.ts';
import { cursor, set_cursor } from '../marks/cursor.ts';
import { end_light, show_struck } from '../marks/outlines.ts';
import { preview_casting_time } from '../spells/order_previews.ts';
import { aims_at_friends, is_strike_mode } from '../targets/strike_modes.ts';
import { attack_case } from './attack_case.ts';
import { move_case, offer_nearest_cell } from './move_case.ts';
import type { Pass, Result } from './pass.ts';
import { spell_case } from './spell_case.ts';

export function hover_field(pass: Pass): void {
  if (battle.lastshad === several_cells) end_light();
  const result = find_action(pass);
  if (result !== undefined) show_result(result, pass.cell);
}

function find_action(pass: Pass): Result | undefined {
  const { magicuse } = battle;
  const code = getmap(pass.cell.x, pass.cell.y);
  const attacked = aims_at_friends(magicuse) ? cell_code.other : cell_code.enemy;
  const is_spell = magicuse !== '' && !is_strike_mode(magicuse);
  if (is_spell || code !== attacked) show_struck();
  clear_forecast();
  const acting = battle.obj[battle.activeobj];
  if (!acting) return 'nothing';
  const target = is_spell ? spell_case(acting, pass.cell) : 'nothing';
  if (target !== undefined && preview_casting_time(acting)) showatb(acting.obj_index);
  if (is_spell) return target;
  if (code === attacked) return attack_case(pass);
  return code === cell_code.zone || code === cell_code.own ? move_case(pass.cell) : 'nothing';
}

function show_result(result: Result, cell: Cell): void {
  if (result === 'nothing') {
    battle.xr_go = battle.yr_go = -1;
    set_cursor(cursor.none);
  }
  if (result !== 'strike') set_visible(scene.sprites.csword.layer, false);
  if ((result === 'nothing' || result === 'impossible') && battle.lastshad) end_light();
  if (result === 'impossible' && battle.cancelway) offer_nearest_cell(cell);
  if (result === 'spell') check_uron_abil(battle.magicuse, cell.x, cell.y);
}
