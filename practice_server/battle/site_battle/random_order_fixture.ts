// For tests: gives random orders, like a player who knows all the buttons.
import { field_cells } from '../../../src/battle/rules/cells.ts';
import type { Order } from '../../../src/battle/server/battle_command.ts';
import { battle } from '../../../src/battle/state.ts';
import { living_objects } from '../../../src/turn_order/occupancy.ts';
import { follow_arrows } from '../newcomer_fixture.ts';
import { cast, choose_spell, pick } from '../spells.ts';

export function random_order(): Order {
  const actor = battle.obj[battle.activeobj];
  const place = { x: actor.x, y: actor.y };
  const chance = Math.random();
  if (chance < 0.08) return { ...place, wait: 1 };
  if (chance < 0.12) return { ...place, defend: 1 };
  if (chance < 0.4 && actor.traits.teleport) return carry_somebody(place) ?? follow_arrows();
  const wish = chance < 0.7 ? choose_spell(actor) : undefined;
  if (!wish) return follow_arrows();
  const { spell: magical, cell, extra: magicp } = wish;
  return { ...place, magical, magicp, ax: cell.x, ay: cell.y };
}

function carry_somebody(place: Order): Order | undefined {
  const actor = battle.obj[battle.activeobj];
  const friends = living_objects().filter(({ side, traits }) => side === actor.side && !traits.hero);
  const extra = pick(friends).obj_index;
  const cells = field_cells().filter((cell) => cast({ spell: 'teleport', cell, extra }, actor));
  if (!cells.length) return undefined;
  const { x: ax, y: ay } = pick(cells);
  return { ...place, magical: 'teleport', magicp: extra, ax, ay };
}
