// Finds the stacks that a blow hits beside its target: breaths reach the stack behind it, sweeps those around the
// attacker or the target.
import type { BattleObject } from '../../battle/battle_object.ts';
import { getside } from '../../battle/rules/army_control.ts';
import { object_at } from '../../battle/rules/cell_maps.ts';
import {
  type Cell,
  cell_towards,
  cells_between,
  further_columns,
  further_rows,
  is_playable,
} from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { move_points_spent } from '../blow/blow.ts';
import { ring_around, sweep_arc } from './arc_of_blow.ts';
import { type Aim, type Reach, strike_each } from './further_targets.ts';

/** Returns the reach of a blow. The attacker stands on (`x`, `y`) and strikes the stack on (`ax`, `ay`). */
export function reach_of_blow(attacker: BattleObject, x: number, y: number, ax: number, ay: number): Reach {
  const moved = move_points_spent(attacker, { x, y });
  const reach: Reach = { attacker, moved, cells: [], blows: [] };
  const defender = object_at(ax, ay);
  if (!defender) return reach;
  const aim: Aim = { attacker, defender, from: { x, y }, target: { x: ax, y: ay } };
  const { crushblow, six_heads, dancecombo, allslash, cleavestrike, widesweep } = attacker.traits;
  const { spray, voracious, threehead, whirlwind } = attacker.traits;
  if (crushblow) crush(reach, aim);
  if (breathes(reach)) breathe(reach, aim);
  if (six_heads || dancecombo || allslash || battle.magicuse === 'slash') strike_all_around(reach, aim);
  if (cleavestrike || widesweep) cleave(reach, aim);
  if (spray || voracious || threehead || whirlwind) sweep_arc(reach, aim);
  return reach;
}

/** Strikes the three cells behind and beside the target, friends included. */
function crush(reach: Reach, { defender, from, target }: Aim): void {
  const x = target.x + (from.x > target.x ? -1 : 1);
  const y = target.y + (from.y > target.y ? -1 : 1);
  const cells: Cell[] = [
    { x, y },
    { x, y: target.y },
    { x: target.x, y },
  ];
  reach.cells.push(target, ...cells.filter(is_playable));
  strike_each(reach, cells, from, 1, (stack) => {
    const { hero, rock } = stack.traits;
    return stack !== defender && !hero && !rock;
  });
}

function breathes({ attacker, moved }: Reach): boolean {
  const { fire_breath, icedbreath, evileye, acid_breath, championcharge } = attacker.traits;
  const charges = championcharge && moved > 2;
  return Boolean(fire_breath || icedbreath || evileye || acid_breath || charges);
}

/** Returns the attacker's cell that strikes the cell `to`. Stacks of two cells strike as if they had one. */
const striking_cell = ({ attacker, from }: Aim, to: Cell): Cell =>
  attacker.big ? cell_towards(attacker, to, from) : from;

/** Passes the blow through the target to the cell behind it, where it also hits friends. */
function breathe(reach: Reach, aim: Aim): void {
  const { attacker, defender, target } = aim;
  const { x, y } = striking_cell(aim, target);
  const behind: Cell[] = [{ x: 2 * target.x - x, y: 2 * target.y - y }];
  reach.cells.push(target, ...behind.filter(is_playable));
  const koef = attacker.traits.championcharge ? 0.5 : 1;
  strike_each(reach, behind, target, koef, (stack) => stack !== defender);
}

function strike_all_around(reach: Reach, { attacker, defender, from, target }: Aim): void {
  const side = getside(attacker);
  const ring = ring_around(from, Boolean(attacker.big));
  // A stack that covers neighbouring cells of the ring is struck on the last of them
  const stacks = ring.map((cell) => object_at(cell.x, cell.y));
  const last_cells = ring.filter((_, i) => stacks[i] !== stacks[(i + 1) % ring.length]);
  reach.cells.push(target);
  strike_each(reach, last_cells, from, attacker.traits.dancecombo ? 0.5 : 1, (stack) => {
    const { hero, rock } = stack.traits;
    return stack !== defender && stack.side !== side && !hero && !rock;
  });
}

/** Strikes the enemies beside the target that the attacker can reach, too. */
function cleave(reach: Reach, aim: Aim): void {
  const { attacker, defender, target } = aim;
  const side = getside(attacker);
  const { x, y } = defender;
  const around = cells_between(
    x - 1,
    y - 1,
    x + 1 + further_columns(defender),
    y + 1 + further_rows(defender),
  );
  const nearest = (cell: Cell): Cell => striking_cell(aim, cell);
  reach.cells.push(target);
  strike_each(reach, around, nearest, attacker.traits.widesweep ? 0.5 : 1, (stack, cell) => {
    const { x, y } = nearest(cell);
    const is_beside = Math.abs(x - cell.x) <= 1 && Math.abs(y - cell.y) <= 1;
    return (
      is_beside && stack !== defender && stack.nownumber > 0 && !stack.traits.hero && stack.side !== side
    );
  });
}
