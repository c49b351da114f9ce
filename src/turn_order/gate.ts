// The castle gate: when it is open, and how the path search opens it.
import type { BattleObject } from '../battle/battle_object.ts';
import { cell_index, setmap } from '../battle/rules/cell_maps.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';

const is_open = (gate: BattleObject) => Boolean(effect_value(gate, 'opn'));

/** Returns true when an object is an open gate, which all stacks can pass. */
export const is_open_gate = (object: number): boolean =>
  object === battle.gateobj && object > 0 && is_open(battle.obj[object]);

/** Opens the gate of a side for the path search that follows, unless something stands in front of it. */
export function checkgatetoopen(id: number, playerside: number): void {
  const gate = battle.obj[battle.gateobj];
  if (!gate || !(id > 0) || gate.side !== playerside || !(gate.nownumber > 0) || is_open(gate)) return;
  const { x, y } = gate;
  const in_front = [cell_index(x - 1, y), cell_index(x - 1, y + 1)];
  if (in_front.some((cell) => battle.mapobj[cell])) return;
  setmap(x, y, 0);
  setmap(x, y + 1, 0);
  for (const cell of in_front) battle.grounds[cell] = 0;
}

/** Removes the moat at an open or fallen gate, so that stacks can cross it there. */
export function bridge_moat(): void {
  const gate = battle.obj[battle.gateobj];
  if (!gate || (!battle.isgate && gate.nownumber)) return;
  for (const x of [gate.x - 1, gate.x]) {
    for (const y of [gate.y, gate.y + 1]) battle.grounds[cell_index(x, y)] = 0;
  }
}
