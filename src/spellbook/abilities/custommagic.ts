import { battle_command } from '../../battle/server/battle_command.ts';
import { loader, loadmy } from '../../battle/server/orders.ts';
import { battle } from '../../battle/state.ts';

/** Orders a spell or an ability that is aimed at nothing. While another order is out, it is dropped. */
export function custommagic(mname: string): void {
  if (loader.loading) return;
  const { x, y } = battle.obj[battle.activeobj];
  loadmy(battle_command({ magical: mname, x, y, ax: 1, ay: 1, magicp: 0 }));
}
