// Sends what the hover has found: a spell or an ability before an attack, an attack before a move.
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { getmap } from '../../battle/rules/cell_maps.ts';
import { magic_book } from '../../battle/rules/magic_book.ts';
import { battle } from '../../battle/state.ts';
import type { Cell } from '../targets/cells.ts';
import { is_strike_mode } from '../targets/strike_modes.ts';
import { send_order } from './send_order.ts';

/** `cell` is the one that was clicked, or the struck cell of the defender. */
export function give_order(cell: Cell): void {
  if (!battle.completed) return;
  const { magicuse, magicx, magicy, movex, movey, attackx, attacky, shiftdown, defxn, defyn } = battle;
  const { x, y, traits } = battle.obj[battle.activeobj];
  const target = { ax: cell.x, ay: cell.y };
  const shoots_always = traits.hero || traits.ballista || traits.warmachine;

  if (magicuse && magicx >= 0 && magicx < defxn && magicy >= 1 && magicy <= defyn) {
    const is_strike = is_strike_mode(magicuse);
    const aim = is_strike ? { x: attackx, y: attacky, ...target } : { x, y, ax: magicx, ay: magicy };
    send_order({ magical: magicuse, ...aim, magicp: spell_extra() });
  } else if (
    !magicuse &&
    getmap(cell.x, cell.y) === cell_code.enemy &&
    ((attackx && attacky) || shoots_always)
  ) {
    const magicp = shiftdown && !shoots_always ? 'noreturn' : 0;
    send_order({ attack: 1, x: attackx, y: attacky, ...target, magicp });
  } else if (movex && movey) send_order({ x: movex, y: movey });
}

/** The stack that is carried along, or 1 for a spell that is cast empowered. */
function spell_extra(): number {
  const { magicuse, carryo, magicpower } = battle;
  if (magicuse === 'teleport' || magicuse === 'carry') return Math.max(0, carryo);
  const can_be_empowered = magic_book.some(({ spell, chaos }) => spell === magicuse && chaos);
  return magicpower && can_be_empowered ? 1 : 0;
}
