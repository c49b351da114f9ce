// How a spell or an ability chooses its target. Every look of the hover asks the rule of the chosen one.
import type { BattleObject } from '../../battle/battle_object.ts';
import { getside } from '../../battle/rules/army_control.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { getmap, object_at } from '../../battle/rules/cell_maps.ts';
import type { Cell } from '../../battle/rules/cells.ts';
import { has_effect } from '../../battle/rules/effect_value.ts';

export interface Rule {
  accepts(cell: Cell, caster: BattleObject): boolean;
  /** The cells that it covers; its target alone unless given. */
  covers?(cell: Cell, caster: BattleObject): Cell[];
  cursor?: number;
  /** Its damage can be told. */
  has_forecast?: true;
  /** Beyond the field the look ends at once. */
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

/** Nobody stands there, or the cell is in the zone of the acting stack. */
export const is_free = (cell: Cell): boolean => {
  const code = code_of(cell);
  return code !== cell_code.own && code !== cell_code.enemy && code !== cell_code.other;
};
