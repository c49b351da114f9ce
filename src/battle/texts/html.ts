// Makes the pieces of the lines in log and chat. When `ishtml` is off, they are plain text without markup.
import { army_color } from '../rules/army_colors.ts';
import { battle } from '../state.ts';
import { safe_name } from './safe_name.ts';

/** Returns the line end, a text in bold, or the name of object `value` in its army's colour. */
export function html(kind: 'end'): string;
export function html(kind: 'bold', value: string): string;
export function html(kind: 'name', value: number): string;
export function html(kind: 'end' | 'bold' | 'name', value: string | number = ''): string {
  if (kind === 'end') return battle.ishtml ? '<br>' : '\r';
  if (kind === 'bold') return battle.ishtml ? `<b>${value}</b>` : String(value);
  const object = battle.obj[Number(value)];
  if (!object) return '';
  const { nametxt, owner } = object;
  return battle.ishtml ? `<font color="${army_color(owner)}">${safe_name(nametxt)}</font>` : nametxt;
}
