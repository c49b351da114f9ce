// The size of the notch in an iPhone's screen, which follows from the device's model.
import { shell } from '../battle/shell_border.ts';
import { client } from './state.ts';

/** Width in px, by the whole model name or its first eight characters. */
const notch_widths: Record<string, number | undefined> = {
  iPhone10: 0,
  'iPhone10,3': 44,
  'iPhone10,6': 44,
  iPhone11: 45,
  iPhone12: 48,
  'iPhone12,1': 48,
  'iPhone12,3': 44,
  'iPhone12,5': 44,
  'iPhone12,8': 20,
  iPhone13: 50,
  'iPhone13,1': 50,
  'iPhone13,2': 47,
  'iPhone13,3': 47,
  'iPhone13,4': 47,
  iPhone14: 47,
  'iPhone14,5': 47,
  'iPhone14,2': 47,
  'iPhone14,3': 47,
  'iPhone14,6': 20,
  'iPhone14,7': 47,
  'iPhone14,8': 47,
  iPhone15: 66,
  'iPhone15,2': 66,
  'iPhone15,3': 66,
  iPhone16: 66,
  iPhone17: 66,
  iPhone18: 66,
};

export function notch_measures(model: string) {
  const number = model.startsWith('iPhone') ? Number.parseInt(model.slice(6, 8), 10) : 0;
  const known = number >= 10 ? (notch_widths[model] ?? notch_widths[model.slice(0, 8)] ?? 0) : 0;
  // Up to 27 px it isn't a notch but a plain status bar.
  const notch_width = known > 27 ? known : 0;
  if (notch_width > 0) return { notch_width, notch_top: 0 };
  return { notch_width, notch_top: /^(iPhone|iPod)/.test(model) ? 20 : -20 };
}

export function set_notch(model: string) {
  const { notch_width, notch_top } = notch_measures(model);
  shell.notch_width = notch_width;
  client.notch_top = notch_top;
  document.documentElement.style.setProperty('--notch', `${notch_width}px`);
}
