// How large a figure is drawn. This depends on the field's columns, the height of the rows, the perspective and the
// kind of figure.
import { obj_scale_adjustment } from '../battle/constants.ts';
import { _DEMON_EVENT4 } from '../battle/rules/battle_type_names.ts';
import { battle } from '../battle/state.ts';
import type { Figure } from '../engine/figures/figure.ts';
import { field } from '../field/state.ts';

interface FigureSize {
  p: number; // factor of its place on the field
  width: number; // percent of the model's size
  height: number;
}

/** Returns the size of a figure; `perspective` is that of its cell. */
export function figure_size(figure: Figure, perspective: number): FigureSize {
  const p = (12 / (battle.defxn - 2)) * obj_scale_adjustment * row_factor(figure) * perspective;
  const width = base_size(figure) * get_obj_add_scale(figure) * p;
  return { p, width, height: width * stretch_by_row(figure) };
}

export const is_big_tower = ({ traits, filename }: Figure): boolean =>
  Boolean(traits?.stone) && filename.includes('bigtowerani');

/**
 * Returns the factor of the rows: flat rows make figures smaller, except big towers, which have a factor of their own.
 */
const row_factor = (figure: Figure): number =>
  is_big_tower(figure) ? 0.85 : Math.min(1, (field.kletka_height / field.kletka_width) ** 0.6 + 0.5);

function base_size({ filename, attach_stone }: Figure): number {
  if (filename === 'tower2ani') return 35;
  return attach_stone ? 80 : 40;
}

/**
 * Returns the factor by which a figure is stretched upwards. Gates and walls are as high as their row, so that pieces
 * of neighbouring rows join.
 */
function stretch_by_row(figure: Figure): number {
  const { traits, filename, scaling } = figure;
  const row = field.kletka_height / scaling;
  const is_wall = /wall[12]/.test(filename) && !filename.includes('tower');
  let stretch = traits?.stone && is_wall ? Math.max(1, row / 70) : 1;
  if (traits?.gate) stretch = (row / 70) * 1.2;
  const id = figure.magic_spell ? 0 : figure.id;
  return id >= 839 && id <= 841 ? (stretch * row) / 45 : stretch;
}

/** Returns the extra size factor of bosses and of objects that an effect resizes; 1 for all others. */
export function get_obj_add_scale(figure: Figure): number {
  if (figure.magic_spell) return 1;
  const { boss, mega, newsize } = figure;
  let scale = mega ? 1.1 : 1;
  if (boss) scale *= 1.2 + (battle.btype === _DEMON_EVENT4 ? boss / 13 : boss ** 0.7 / 30);
  return newsize ? (scale * newsize) / 100 : scale;
}
