// Which cells an army may be placed on before the battle: every layout of the field has its own zones.
import * as type from '../../battle/rules/battle_type_names.ts';
import { getbtype } from '../../battle/rules/battle_types.ts';
import { around_caravan, around_survivors } from './encircled_zones.ts';
import { any_of, block, nowhere, without, type Zone } from './zone_shapes.ts';

/** What a zone depends on. */
export interface Ground {
  btype: number;
  winter: string; // the terrain's name
  columns: number; // playable ones
  rows: number;
  army: number;
  armies: number; // on its side, at least 1
  tactics: 0 | 1; // its hero's perk, which widens the zone
  camp_mirror: number; // 1: the sides are exchanged
  fullinsert: number; // 1: the armies of a side share all rows
  is_built_up: Zone; // where an obstacle stands, such as a house
}

type Layout = (ground: Ground) => Zone;

/** Returns the first and the last row of an army when the armies of its side stand one below the other. */
export function own_rows({ army, armies, rows }: Pick<Ground, 'army' | 'armies' | 'rows'>): [number, number] {
  const above = Math.floor((army - 1) / 2);
  return [Math.floor((above * rows) / armies + 1), Math.floor(((above + 1) * rows) / armies)];
}

const at_edge: Layout = (ground) => {
  const { army, rows, columns, tactics, camp_mirror, fullinsert } = ground;
  const [first, last] = fullinsert ? [1, rows] : own_rows(ground);
  if ((army + camp_mirror) % 2) return block(1, first, 2 + tactics, last);
  return block(columns - 1 - tactics, first, columns, last);
};

/** Four armies, on twelve columns. */
const in_corner: Layout = ({ army, rows, tactics }) => {
  const [left, right] = army % 2 ? [1, 4 + tactics] : [9 - tactics, 12];
  const is_above = army === 1 || army === 4;
  return is_above ? block(left, 1, right, 4 + tactics) : block(left, rows - 3 - tactics, right, rows);
};

/** Six armies. */
const around_castle: Layout = ({ army, columns, rows, tactics }) => {
  const [middle, half] = [Math.floor(columns / 2) - 1, Math.floor(rows / 2)];
  const right = columns - 3;
  const above = [half - 5, half - 2 + tactics];
  const below = [half + 3 - tactics, half + 6];
  const places = [
    [1, ...above],
    [right, ...below],
    [middle, 1, 4 + tactics],
    [middle, rows - 3 - tactics, rows],
    [right, ...above],
    [1, ...below],
  ];
  const [left, first, last] = places[army - 1] ?? [];
  return left ? block(left, first, left + 3, last) : nowhere;
};

const in_middle: Layout = (ground) => {
  const [first, last] = own_rows(ground);
  const left = Math.floor(ground.columns / 2);
  return block(left, first, left + 1 + ground.tactics, last);
};

const at_both_edges: Layout = ({ army, columns, rows, tactics }) => {
  if (army === 1) return block(1, 1, 2 + tactics, rows);
  return army === 3 ? block(columns - 1 - tactics, 1, columns, rows) : nowhere;
};

const in_village: Layout = ({ tactics, is_built_up }) => without(block(1, 1, 5 + tactics, 12), is_built_up);

/** Four armies in the arena of that name: clockwise from the upper left. */
const in_arena8: Layout = ({ army, columns, rows, tactics, is_built_up }) => {
  if (army > 4) return nowhere;
  const left = army === 2 || army === 3 ? columns - 5 - tactics : 1;
  const top = army > 2 ? rows - 5 - tactics : 1;
  return without(block(left, top, left + 5 + tactics, top + 5 + tactics), is_built_up);
};

const by_family: Record<number, Layout> = {
  1: in_corner,
  3: in_corner,
  4: around_survivors,
  [type.NEWKZS]: around_castle,
  [type._NEWTHIEF]: around_caravan,
  [type._NECR_EVENT2]: in_middle,
  [type._ELKA_DEFENSE]: ({ tactics }) => block(1, 1, 2 + tactics, 8),
};

const by_type: Record<number, Layout> = {
  [type._PIRATE_NEW_EVENT]: at_both_edges,
  [type._VILLAGE_EVENT]: in_village,
};

export function start_zone(ground: Ground): Zone {
  const { btype, winter, columns, rows } = ground;
  const layout = by_type[btype] ?? by_family[getbtype(btype, columns, rows)];
  if (winter !== 'arena8' || layout === in_corner) return (layout ?? at_edge)(ground);
  return layout ? any_of(in_arena8(ground), layout(ground)) : in_arena8(ground);
}
