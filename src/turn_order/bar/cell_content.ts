// What a cell of the initiative bar shows about an object, and which cell shows which object.
import type { BattleObject } from '../../battle/battle_object.ts';
import { army_color_number } from '../../battle/rules/army_colors.ts';
import { effect_value, has_effect } from '../../battle/rules/effect_value.ts';

export interface CellContent {
  object?: BattleObject; // none in an empty slot of the placement
  color?: number; // of its army
  txt: string; // its count
  outline: string; // colour of the cell's outermost line
  key: string; // the same for cells that look the same
}

export function cell_content(object: BattleObject, outline = 'black'): CellContent {
  const color = army_color_number(object.owner);
  const txt = count_text(object);
  const key = [color, txt, object.filename, object.filter_id ?? 0, outline].join('|');
  return { object, color, txt, outline, key };
}

export const empty_cell = (outline: string): CellContent => ({ txt: '', outline, key: outline });

const is_uncounted = (object: BattleObject): boolean =>
  ['hero', 'statix', 'building', 'warmachine'].some((ability) => object.traits[ability]) ||
  ['nnm', 'BLD'].some((code) => has_effect(object, code));

/** Returns the count to show, '' for none. Demons that are being summoned are shown with their full number. */
export function count_text(object: BattleObject): string {
  const is_coming = object.traits.demonic && effect_value(object, 'sum') === 2;
  const count = is_coming ? object.maxnumber : object.nownumber;
  return count > 0 && !is_uncounted(object) ? String(count) : '';
}

/**
 * Gives every slot of the bar a cell, if possible one that already shows the wanted content, because drawing takes
 * long. Returns the cells by slot.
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
