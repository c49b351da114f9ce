// How a spell or an ability finds its target. Every look of the hover applies the rule of the chosen one.
import type { BattleObject } from '../../battle/battle_object.ts';
import { getside } from '../../battle/rules/army_control.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { getmap, object_at } from '../../battle/rules/cell_maps.ts';
import type { Cell } from '../../battle/rules/cells.ts';
import { has_effect } from '../../battle/rules/effect_value.ts';

export interface Rule {
  accepts(cell: Cell, caster: BattleObject): boolean;
  /** Returns the cells that it covers. By default that is its target alone. */
  covers?(cell: Cell, caster: BattleObject): Cell[];
  cursor?: number;
  /** Set when its damage can be forecast. */
  has_forecast?: true;
  /** Set when the look ends at once beyond the field. */
  only_on_field?: true;
}

export const has_any_effect = (object: BattleObject, codes: string): boolean =>
  codes.split(' ').some((code) => has_effect(object, code));

/** The living stack on a cell. */
export function stack_at({ x, y }: Cell): BattleObject | undefined {
  const object = object_at(x, y);
  return object && object.nownumber > 0 ? object : undefined;
}

export const is_friend = (object: BattleObject, caster: BattleObject): boolean =>
  object.side === getside(caster);

export const code_of = ({ x, y }: Cell): number => getmap(x, y);

/** Returns true when no stack stands on the cell, whether or not the acting stack can reach it. */
export const is_free = (cell: Cell): boolean => {
  const code = code_of(cell);
  return code !== cell_code.own && code !== cell_code.enemy && code !== cell_code.other;
};
