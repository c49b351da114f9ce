// The text of an order: what the player wants the acting object to do.
import { mathrandom } from '../numbers.ts';
import { battle } from '../state.ts';
import { pl_id } from './identity.ts';

/** What tells the orders apart. */
export interface Order {
  x: number; // where the object stands or shall stand
  y: number;
  ax?: number; // what it aims at
  ay?: number;
  wait?: 1;
  defend?: 1;
  attack?: 1;
  magical?: string; // spell or ability
  magicp?: number | string; // how
  finishbattle?: 1; // surrender
  pl_id?: number | undefined; // in whose name; the commander's unless given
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
