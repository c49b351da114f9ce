import { battle_command } from '../../battle/server/battle_command.ts';
import { loader, loadmy } from '../../battle/server/orders.ts';
import { battle } from '../../battle/state.ts';

/** Orders a spell or an ability that needs no target. The order is dropped if another one is still on its way. */
export function custommagic(mname: string): void {
  if (loader.loading) return;
  const { x, y } = battle.obj[battle.activeobj];
  loadmy(battle_command({ magical: mname, x, y, ax: 1, ay: 1, magicp: 0 }));
}
