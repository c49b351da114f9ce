// What a cell of the initiative bar shows of an object, and which cell shows what.
import type { BattleObject } from '../../battle/battle_object.ts';
import { army_color_number } from '../../battle/rules/army_colors.ts';
import { effect_value, has_effect } from '../../battle/rules/effect_value.ts';

export interface CellContent {
  object: BattleObject;
  color: number;
  txt: string; // its count
  key: string; // equal for equal looks
}

export function cell_content(object: BattleObject): CellContent {
  const color = army_color_number(object.owner);
  const txt = count_text(object);
  return { object, color, txt, key: [color, txt, object.filename, object.filter_id ?? 0].join('|') };
}

const is_uncounted = (object: BattleObject): boolean =>
  ['hero', 'statix', 'building', 'warmachine'].some((ability) => object.traits[ability]) ||
  ['nnm', 'BLD'].some((code) => has_effect(object, code));

/** Demons that are being summoned stand there with all their number. */
export function count_text(object: BattleObject): string {
  const is_coming = object.traits.demonic && effect_value(object, 'sum') === 2;
  const count = is_coming ? object.maxnumber : object.nownumber;
  return count > 0 && !is_uncounted(object) ? String(count) : '';
}

/**
 * Gives every slot of the bar a cell: if it can be one that shows the wanted already, since drawing is dear. Returns the
 * cells by slot.
 */
export function assign_cells(wanted: string[], shown: string[]): number[] {
  const free = [...shown.keys()];
  const take = (at: number) => free.splice(at, 1)[0];
  const kept = wanted.map((key) => {
    const at = free.findIndex((cell) => shown[cell] === key);
    return at < 0 ? undefined : take(at);
  });
  return kept.map((cell) => cell ?? take(0));
}
