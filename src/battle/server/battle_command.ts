// The text of an order: what the player wants the acting object to do.
import { mathrandom } from '../numbers.ts';
import { battle } from '../state.ts';
import { pl_id } from './identity.ts';

/** The values in which orders differ. */
export interface Order {
  x: number; // the cell on which the object stands, or to which it should go
  y: number;
  ax?: number; // the cell at which it aims
  ay?: number;
  wait?: 1;
  defend?: 1;
  attack?: 1;
  magical?: string; // spell or ability
  magicp?: number | string; // variant of the attack or spell, see input/orders/give_order.ts
  finishbattle?: 1; // surrender
  pl_id?: number | undefined; // the player in whose name it is sent, where that isn't `pl_id()`
}

/** The server expects them in this order. */
const keys = [
  ...['warid', 'move', 'wait', 'defend', 'pl_id', 'magical', 'attack', 'my_monster', 'x', 'y', 'ax', 'ay'],
  ...['lastturn', 'lastmess', 'lastmess2', 'finishbattle', 'magicp', 'rand'],
];

export function battle_command(order: Order): string {
  const { warid, activeobj: my_monster, lastturn, lastmess, lastmess2 } = battle;
  const common = { warid, move: 1, pl_id: pl_id(), my_monster, lastturn, lastmess, lastmess2 };
  const values: Record<string, unknown> = { ...common, rand: mathrandom(), ...order };
  const pairs = keys.filter((key) => values[key] !== undefined).map((key) => `${key}=${values[key]}`);
  return `battle.php?${pairs.join('&')}`;
}
