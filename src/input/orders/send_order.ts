// One order at a time goes out.
import { battle_command, type Order } from '../../battle/server/battle_command.ts';
import { loader, loadmy } from '../../battle/server/orders.ts';
import { battle } from '../../battle/state.ts';

/** Nothing happens while the answer to the last one is awaited. */
export function send_order(order: Order): void {
  if (loader.loading) return;
  battle.xr_go = battle.yr_go = -1; // the next turn begins without a remembered target
  loadmy(battle_command(order));
}
