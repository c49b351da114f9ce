// For tests: runs in the battle page, compares its armies with the server's and gives orders.
import { read_object_record } from '../../../src/battle/records/object_record.ts';
import { battle_command } from '../../../src/battle/server/battle_command.ts';
import { read_battle_text } from '../../../src/battle/server/battle_text.ts';
import { loader, loadmy } from '../../../src/battle/server/orders.ts';
import { battle } from '../../../src/battle/state.ts';
import { random_order } from './random_order_fixture.ts';

const numbers = ['x', 'y', 'nownumber', 'nowhealth', 'nowinit', 'shots', 'nowmanna'] as const;

const is_busy = () =>
  !battle.initialized ||
  !battle.inserted ||
  !battle.completed ||
  !battle.activeobj ||
  battle.command !== '' ||
  battle.someactive ||
  loader.loading;

/**
 * Compares the armies after the last turn, then gives an order. Returns the differences, or undefined while the player
 * can't act.
 */
export async function take_a_turn(): Promise<string[] | undefined> {
  if (battle.finished || is_busy()) return undefined;
  const answer = await fetch(`battle.php?warid=${battle.warid}&lastturn=-2`);
  const { turns, objects } = read_battle_text(await answer.text(), 1)!.battle!;
  if (turns?.at(-1)?.turn !== battle.lastturn) return undefined;
  const differences = battle.lastturn < 2 ? [] : objects.split(';').slice(0, -1).flatMap(compare);
  loadmy(battle_command(random_order()));
  return differences;
}

function compare(text: string): string[] {
  const { head, effects } = read_object_record(text.slice(1));
  const object = battle.obj[head.obj_index];
  const own_effects = battle.magic[head.obj_index];
  const effect = (entry: (typeof effects)[string]) => entry && Math.round(entry.effect);
  const pairs = [
    ...numbers.map((name) => [name, Math.round(object[name]), head[name]]),
    ...Object.keys({ ...effects, ...own_effects }).map((code) => [
      code,
      effect(own_effects[code]),
      effect(effects[code]),
    ]),
  ];
  return pairs
    .filter(([, own, other]) => (own || 0) !== (other || 0))
    .map(([name, own, other]) => `${object.nametxt}: ${name} ${own}, on the server ${other}`);
}
