// Stacks that strike from the air. The blow is in the next record and lands when the stack does.
import type { BattleObject } from '../battle/battle_object.ts';
import type { Cell } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';
import { set_number } from '../battle_objects/count_label.ts';
import { set_pole_pos } from '../battle_objects/set_pole_pos.ts';
import { set_visible } from '../engine/draw/node_place.ts';
import { getxa } from '../field/geometry.ts';
import { calcComs } from '../playback/calc_coms.ts';
import { cell_in, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { endless, give_effect, lasting, take_blow } from './steps.ts';

/** Returns the x of the middle of a cell's upper edge, in screen pixels. */
function edge({ x, y }: Cell): number {
  const corners = getxa(x, y).x;
  return (corners[2] + corners[3]) / 2;
}

function leap(record: MagicRecord): void {
  const { caster: stack } = record;
  if (!stack) return;
  const { leap6, crashingleap, pirate } = stack.traits;
  const to = cell_in(record, 9);
  if (leap6 || crashingleap) give_effect(stack, 'cdn', lasting(2, stack), 1);
  Object.assign(stack, {
    ddx: to.x,
    ddy: to.y,
    fx: stack.x,
    fy: stack.y,
    bb: edge(to) < edge(stack) ? -1 : 1,
  });
  if (pirate) stack.no_magic = true;
  Object.assign(stack, { doing: pirate ? 'cast' : 'attack', donow: '', active: true });
  take_blow(stack);
  battle.someactive = true;
}

/** Sends a stack up into the air. The engine hides it once it has flown off. */
function take_off({ caster: stack }: MagicRecord): void {
  if (!stack) return;
  Object.assign(stack, { donow: '', doing: 'upcast', active: true });
  give_effect(stack, 'usd', endless, 1);
  set_visible(stack.number?.layer, false);
  battle.someactive = true;
}

const left_columns = 6;

/**
 * Brings a stack down on its target. With the code "bda" it comes from the cell to the left, with "bdd" from two rows
 * above and one column further from the middle of the field.
 */
function dive(record: MagicRecord): void {
  const { code, caster: stack } = record;
  if (!stack) return;
  const { x, y } = cell_in(record, 6);
  const outwards = x > left_columns ? x + 1 : x - 1;
  if (code === 'bda') give_effect(stack, 'bdu', lasting(2.98, stack), 1);
  appear(stack, code === 'bda' ? { x: x - 1, y } : { x: outwards, y: y - 2 });
  fly_on(stack, cell_in(record, 10));
  if (code === 'bdd' && !/^[di]/.test(battle.command)) calcComs();
  take_blow(stack);
  battle.someactive = true;
}

function appear(stack: BattleObject, { x, y }: Cell): void {
  Object.assign(stack, { no_magic: true, doing: 'cast', mvisible: true, active: true, x, y });
  set_visible(stack.layer, true);
  set_pole_pos(stack, x, y, x > left_columns ? 1 : -1);
  set_number(stack); // poison may have killed some of its creatures in the air
}

/** Sends the stack on to the cell where it lands, as soon as it has struck. */
function fly_on(stack: BattleObject, { x, y }: Cell): void {
  Object.assign(stack, { destx: x, desty: y, destxx: x, destyy: y, donow: 'm' });
  battle.ndestc = 0;
  battle.ndestx = [x];
  battle.ndesty = [y];
}

export const leap_and_dive_handlers: MagicHandlers = { lep: leap, bdv: take_off, bdd: dive, bda: dive };
