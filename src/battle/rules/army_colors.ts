// The colours of the armies, by owner from 1 on. Neutral objects have none and are drawn black.
import { battle } from '../state.ts';
import { NEWKZS } from './battle_type_names.ts';
import { getbtype } from './battle_types.ts';

const none = '#000000';

export const army_colors = [
  none,
  '#FF0000',
  '#0000FF',
  '#900000',
  '#0090FF',
  '#F47B02',
  '#9000FF',
  '#007B14',
  '#A337AE',
];

/** The colours in castle layouts, where up to eight armies meet and must be easy to tell apart. */
export const army_colors_r = [
  none,
  '#d63638',
  '#2271B1',
  '#25c953',
  '#BD8500',
  '#B400FF',
  '#005A14',
  '#007B14',
  '#A337AE',
];

/** Returns an army's colour for page markup. */
export function army_color(owner: number): string {
  const colors = getbtype(battle.btype) === NEWKZS ? army_colors_r : army_colors;
  return colors[owner] ?? none;
}

/** Returns an army's colour for the renderers. */
export const army_color_number = (owner: number): number => Number.parseInt(army_color(owner).slice(1), 16);
