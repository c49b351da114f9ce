// Spells and abilities that are aimed at cells: at an area, at whole rows, or at a single cell.
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { cell_index } from '../../battle/rules/cell_maps.ts';
import { type Cell, cells_between, covered_cells, is_playable } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { cursor } from '../marks/cursor.ts';
import { code_of, type Rule } from './rule.ts';

const block =
  (before: number, behind: number) =>
  ({ x, y }: Cell): Cell[] =>
    cells_between(x - before, y - before, x + behind, y + behind);

const area = (covers: Rule['covers']): Rule => ({ accepts: is_playable, covers, has_forecast: true });

const three_by_three = block(1, 1);

/** Two rows over the whole width of the field. */
const two_rows = ({ y }: Cell): Cell[] => cells_between(1, y, battle.defxn - 2, y + 1);

const is_open = (cell: Cell) => [cell_code.free, cell_code.zone].includes(code_of(cell) as 0);

export const area_rules: Record<string, Rule> = {
  fireball: area(three_by_three),
  stormcaller: area(three_by_three),
  circle_of_winter: area((cell) => three_by_three(cell).filter(({ x, y }) => x !== cell.x || y !== cell.y)),
  stonespikes: area((cell) => three_by_three(cell).filter(({ x, y }) => x === cell.x || y === cell.y)),
  meteor: area(block(1, 2)),
  firewall: area(({ x, y }) => cells_between(x, y - 1, x, y + 1)),
  ssh: {
    accepts: (cell, { x, y }) =>
      is_playable(cell) && Math.max(Math.abs(cell.x - x), Math.abs(cell.y - y)) > 1,
    covers: three_by_three,
    cursor: cursor.strike,
  },

  mfast: { accepts: is_playable, covers: block(1, 2), only_on_field: true },
  mslow: { accepts: is_playable, covers: block(2, 2), only_on_field: true },
  mpoison: { ...area(three_by_three), only_on_field: true },

  griffassault: {
    accepts: (cell) => is_playable(cell) && cell.y < battle.defyn,
    covers: two_rows,
    cursor: cursor.ability,
  },
  battledive: { accepts: is_playable, cursor: cursor.ability },
  setsnares: { accepts: (cell) => is_playable(cell) && is_open(cell) },
  setmagicmine: { accepts: (cell) => is_playable(cell) && is_open(cell) },
  burstofenergy: { accepts: (cell) => is_playable(cell) && code_of(cell) === cell_code.zone },
  gating: {
    accepts: (cell, caster) =>
      covered_cells(caster, cell).every(({ x, y }) => battle.mapg[cell_index(x, y)] === 0),
    covers: (cell, caster) => covered_cells(caster, cell),
  },
};
