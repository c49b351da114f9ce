// Finds how far a stack can go. A wave runs from its cell over the field and writes into `wmap` how many move points
// the stack has left on each cell. A straight step costs 1, a diagonal one 1.5. A search for the acting stack also
// shows the buttons of its turn, see attack_cells.ts.
import type { BattleObject } from '../battle/battle_object.ts';
import { cell_index, playable_cells } from '../battle/rules/cell_maps.ts';
import { covered_cells, further_columns, further_rows } from '../battle/rules/cells.ts';
import { has_effect } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { wall_kind } from '../field/ground/wall_shapes.ts';
import { fill_wmap_a } from './attack_cells.ts';
import { bridge_moat, checkgatetoopen } from './gate.ts';
import { close_cells, is_occupied } from './occupancy.ts';

/** Columns and rows: left, right, down, up. */
const straight_steps = [
  [-1, 0],
  [1, 0],
  [0, 1],
  [0, -1],
];
const diagonal_steps = [
  [-1, 1],
  [1, -1],
  [1, 1],
  [-1, -1],
];

/** By cell number: 0 where the stack of the search can stand, else -1. */
const map_d: number[] = [];

/**
 * Finds how far object `id` can go from a cell with `speed` move points. The codes in `map` say what stands on the
 * field. For the acting stack `wmap_a` is renewed too.
 */
export function getposway(x: number, y: number, speed: number, id: number): void {
  const stack = battle.obj[id];
  const start = cell_index(x, y);
  if (stack.traits.hero || stack.traits.warmachine || !speed) battle.wmap[start] = 0;
  else {
    checkgatetoopen(id, 1);
    bridge_moat();
    prepare_grid(stack);
    for (const [, , cell] of playable_cells()) battle.wmap[cell] = -1;
    battle.wmap[start] = speed;
    if (stack.traits.ladia) go_straight(start, speed);
    else spread(start, speed, moat_rule(stack, x, y));
  }
  fill_wmap_a(id);
}

/**
 * Fills `map_d`. No part of a stack may stand on a wall, on another object or off the field. A flyer is only stopped by
 * the edge of the field.
 */
function prepare_grid(stack: BattleObject): void {
  const { defxn, defyn } = battle;
  const { flyer, amphibian } = stack.traits;
  const columns = further_columns(stack);
  const rows = further_rows(stack);
  for (let cell = 0; cell < (defyn + 2) * defxn; cell++) map_d[cell] = -1;
  for (const [x, y, cell] of playable_cells()) {
    if (x + columns <= defxn - 2 && y + rows <= defyn) map_d[cell] = 0;
  }
  if (flyer) return;
  const is_wall = (wall: number) => wall !== 0 && !(amphibian && wall === wall_kind.water);
  close_cells(map_d, stack, (cell, wall) => is_wall(wall) || is_occupied(cell));
}

/**
 * Returns a function that says whether a step to a cell ends in a moat or on spikes, where the stack's way ends too. A
 * square stack can leave the cells on which it stands. Spikes of the stack's own side don't stop it.
 */
function moat_rule(stack: BattleObject, x: number, y: number): (cell: number) => boolean {
  const digger = battle.obj[battle.isgrounds];
  const is_own_trap = has_effect(digger, 'csp') && digger.side === stack.side;
  if (!digger || stack.traits.flyer || is_own_trap) return () => false;
  const { grounds } = battle;
  const own = stack.big ? covered_cells(stack, { x, y }).map((cell) => cell_index(cell.x, cell.y)) : [];
  const body = stack.big ? own.map((cell) => cell - own[0]) : [0];
  return (cell) => body.some((part) => grounds[cell + part] && !own.includes(cell + part));
}

/** Searches in waves. Each wave starts from the cells that the one before has reached or improved. */
function spread(start: number, speed: number, ends_way: (cell: number) => boolean): void {
  const { wmap, defxn } = battle;
  const step =
    (cost: number) =>
    ([columns, rows]: number[]) => ({ to: rows * defxn + columns, cost });
  const steps = [...straight_steps.map(step(1)), ...diagonal_steps.map(step(1.5))];
  let wave = [start];
  for (let pass = 0; pass < speed; pass++) {
    const next: number[] = [];
    for (const from of wave) {
      for (const { to, cost } of steps) {
        const cell = from + to;
        const rest = wmap[from] - cost;
        if (rest < 0 || map_d[cell]) continue;
        const points = ends_way(cell) ? 0 : rest;
        if (wmap[cell] >= points) continue;
        wmap[cell] = points;
        if (points >= 1) next.push(cell);
      }
    }
    wave = next;
  }
}

/** Searches for a boat, which keeps to its row and its column. */
function go_straight(start: number, speed: number): void {
  for (const [columns, rows] of straight_steps) {
    const step = rows * battle.defxn + columns;
    for (let way = 1; way <= speed && !map_d[start + way * step]; way++) {
      battle.wmap[start + way * step] = speed - way;
    }
  }
}
