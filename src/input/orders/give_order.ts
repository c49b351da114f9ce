// Sends what the hover has found. A spell or an ability takes precedence over an attack, and an attack over a move.
// Only one order is sent at a time.
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { getmap } from '../../battle/rules/cell_maps.ts';
import type { Cell } from '../../battle/rules/cells.ts';
import { magic_book } from '../../battle/rules/magic_book.ts';
import { battle_command, type Order } from '../../battle/server/battle_command.ts';
import { loader, loadmy } from '../../battle/server/orders.ts';
import { battle } from '../../battle/state.ts';
import { carries } from '../spells/carried.ts';
import { shoots_always } from '../targets/shot.ts';
import { is_strike_mode } from '../targets/strike_modes.ts';
import { put_down } from './pick_up.ts';

/** `cell` is the clicked cell, or the struck cell of the defender. Returns false when nothing was ordered. */
export function give_order(cell: Cell): boolean {
  if (!battle.completed || loader.loading) return false;
  const order = find_order(cell);
  if (!order) return false;
  battle.xr_go = battle.yr_go = -1; // the next turn begins without a remembered target
  loadmy(battle_command(order));
  if (order.magical && carries(order.magical)) put_down();
  return true;
}

function find_order(cell: Cell): Order | undefined {
  const { magicuse, magicx, magicy, movex, movey, attackx, attacky, shiftdown, defxn, defyn } = battle;
  const acting = battle.obj[battle.activeobj];
  const { x, y } = acting;
  const target = { ax: cell.x, ay: cell.y };
  if (magicuse && magicx >= 0 && magicx < defxn && magicy >= 1 && magicy <= defyn) {
    const aim = is_strike_mode(magicuse)
      ? { x: attackx, y: attacky, ...target }
      : { x, y, ax: magicx, ay: magicy };
    return { magical: magicuse, ...aim, magicp: spell_extra() };
  }
  const can_attack = (attackx && attacky) || shoots_always(acting);
  if (!magicuse && can_attack && getmap(cell.x, cell.y) === cell_code.enemy) {
    const magicp = shiftdown && !shoots_always(acting) ? 'noreturn' : 0;
    return { attack: 1, x: attackx, y: attacky, ...target, magicp };
  }
  return movex && movey ? { x: movex, y: movey } : undefined;
}

/** Returns the number of the carried stack, or 1 for a spell that is cast empowered. */
function spell_extra(): number {
  const { magicuse, carryo, magicpower } = battle;
  if (carries(magicuse)) return Math.max(0, carryo);
  const can_be_empowered = magic_book.some(({ spell, chaos }) => spell === magicuse && chaos);
  return magicpower && can_be_empowered ? 1 : 0;
}
