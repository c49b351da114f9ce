// The placement of the player's army: sends what there is to place, and checks how it has been placed.
import { _NEWGROUP } from '../../../src/battle/rules/battle_type_names.ts';
import { type Cell, covered_cells } from '../../../src/battle/rules/cells.ts';
import { off_field } from '../../../src/turn_order/placement/placement_slots.ts';
import { start_zone } from '../../../src/turn_order/placement/start_zone.ts';
import { is_big, record_of, type Stack } from '../stacks.ts';
import { type Army, columns, form_up, rows } from './armies.ts';

const slots = 7;
const player = 1;

/** Returns the records of the army's slots, followed by that of its hero. */
export function placement_objects({ hero, stacks }: Army): string {
  const waiting = stacks.map((stack, slot) =>
    record_of({ ...stack, owner: player, x: off_field, y: 0 }, slot),
  );
  return waiting.join('') + record_of({ ...hero, owner: player, x: 0, y: rows / 2 }, slots);
}

/** Returns two ways to place the whole army, for the button that does so. */
export function presets(army: Army): string {
  const entry = ({ level, nownumber, x, y }: Stack) => `${level}#${nownumber}#${x}#${y}^`;
  return [false, true]
    .map((is_turned) => `${form_up(army, player, is_turned).map(entry).join('')}:`)
    .join('');
}

const is_in_zone = start_zone({
  ...{ btype: _NEWGROUP, winter: '', columns, rows, army: player, armies: 1 },
  ...{ tactics: 1, camp_mirror: 0, fullinsert: 0, is_built_up: () => false },
});

/**
 * Reads a placement, "id|count|x|y|" for each stack. Returns undefined unless every creature has been placed exactly
 * once and on free cells of the zone.
 */
export function read_placement({ stacks }: Army, text: string): Stack[] | undefined {
  const numbers = text.split('|').slice(0, -1).map(Number);
  if (numbers.length % 4 || numbers.length > 4 * slots) return undefined;
  if (!numbers.every(Number.isSafeInteger)) return undefined;
  const placed: Stack[] = [];
  for (let i = 0; i < numbers.length; i += 4) {
    const [id, nownumber, x, y] = numbers.slice(i);
    const stack = stacks.find((known) => known.id === id);
    if (!stack || nownumber < 1) return undefined;
    placed.push({ ...stack, nownumber, x, y, owner: player });
  }
  const is_whole = stacks.every(({ id, nownumber }) => count(placed, id) === nownumber);
  return is_whole && stand_apart(placed) ? placed : undefined;
}

const count = (stacks: Stack[], type?: number) =>
  stacks.reduce((sum, { id, nownumber = 0 }) => sum + (id === type ? nownumber : 0), 0);

function stand_apart(stacks: Stack[]): boolean {
  const cells = stacks.flatMap((stack) =>
    covered_cells({ x: stack.x!, y: stack.y!, big: is_big(stack) ? 1 : 0, bigx: 0, bigy: 0 }),
  );
  const name = ({ x, y }: Cell) => `${x} ${y}`;
  return cells.every(({ x, y }) => is_in_zone(x, y)) && new Set(cells.map(name)).size === cells.length;
}
