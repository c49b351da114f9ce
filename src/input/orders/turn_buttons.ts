// The orders that need no target: to wait, to defend, to give the battle up.
import { is_window_open } from '../../battle/page/control_groups.ts';
import { battle_command, type Order } from '../../battle/server/battle_command.ts';
import { loader, loadmy } from '../../battle/server/orders.ts';
import { battle } from '../../battle/state.ts';
import { waitbutton_onRollOut, waitbutton_onRollOver } from '../../turn_order/bar/wait_preview.ts';

const longest_tap = 1500; // ms; holding the wait button longer only shows the order of turns

/** Returns false when nothing was ordered. */
export function wait_button_release(): boolean {
  const { lasttimerwait } = battle;
  battle.lasttimerwait = 0; // only a finger sets it, and a mouse may follow
  if (lasttimerwait > 0 && Date.now() - lasttimerwait > longest_tap) {
    waitbutton_onRollOut();
    return false;
  }
  if (!may_order()) return false;
  if (asks_for_information()) {
    waitbutton_onRollOver();
    return false;
  }
  waitbutton_onRollOut();
  order({ wait: 1 });
  return true;
}

/** Returns false when nothing was ordered. */
export function defend_button_release(): boolean {
  if (!may_order() || asks_for_information()) return false;
  order({ defend: 1 });
  return true;
}

/** Gives up the battle in the viewer's own name, without waiting for another order. False when no stack acts. */
export function surrender(): boolean {
  if (!battle.activeobj) return false;
  order({ finishbattle: 1, pl_id: battle.player });
  return true;
}

function may_order(): boolean {
  const { someactive, completed, inserted, activeobj } = battle;
  return !is_window_open() && !someactive && completed && inserted && !loader.loading && activeobj > 0;
}

const asks_for_information = (): boolean => battle.info_button && Boolean(battle.android);

function order(order: Omit<Order, 'x' | 'y'>): void {
  const { x, y } = battle.obj[battle.activeobj];
  loadmy(battle_command({ x, y, ...order }));
}
