// Places figures on the field: sets their point on the stage, their size and facing, and the lean of their shadow.
import { shadow_height } from '../battle/constants.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { get_scaleX, get_scaleY, set_scaleX, set_scaleY, set_skewX } from '../engine/draw/node_place.ts';
import type { Figure } from '../engine/figures/figure.ts';
import { set_pos } from '../engine/figures/set_pos.ts';
import { show_obj } from '../engine/figures/show_obj.ts';
import { type CellCorners, column_lean, getxa } from '../field/geometry.ts';
import { field } from '../field/state.ts';
import { get_obj_z } from './depth_key.ts';
import { get_view_obj } from './facing.ts';
import { figure_size, is_big_tower } from './figure_size.ts';

/**
 * Places a figure on a cell, or between cells while it is on its way. `view_def` is the wanted facing; 0 leaves it to
 * the rules. With `no_z` the depth key stays as it is.
 */
export function set_pole_pos(figure: Figure, x: number, y: number, view_def = 0, no_z = false): void {
  if (!no_z) {
    const before = figure.z;
    get_obj_z(figure, y);
    if (figure.z !== before) battle.need_sort = true;
  }
  if (!figure.inited_image) return; // it is placed once its files have loaded

  const [column, row] = foot_place(figure, x, y);
  const cell = getxa(column, row);
  const { p, width, height } = figure_size(figure, cell.p);
  const facing = shown_facing(figure, view_def);
  const { add_y = 0 } = figure;
  const screen_y = figure.traits?.gate ? cell.yc - field.kletka_height / 5 : cell.yc;
  figure.p = p;
  figure.b_view = facing;
  figure.last_view = facing;
  figure.scr_x = Math.round(cell.xc);
  figure.scr_y = Math.round(screen_y) + add_y;
  set_pos(figure, Math.floor(cell.xc), Math.floor(screen_y) + add_y, facing * width, height);
  if (figure.s_x) stretch(figure, figure.s_x, p);
  if (figure.mvisible) lay_shadow(figure, cell, column);
  if (!figure.doing) figure.need_refresh = 2;
  show_obj(figure);
}

/** Returns the place of a figure's foot. One that covers several cells is moved towards their middle. */
function foot_place(figure: Figure, x: number, y: number): [column: number, row: number] {
  const { big, bigx = 0, bigy = 0 } = figure;
  const is_square = big && !bigx && !bigy && !figure.magic_spell;
  if (is_square || bigx) x += 0.5;
  if (bigx >= 2) x += 1;
  if (is_square || bigy) y += 0.5;
  if (is_big_tower(figure)) x -= (0.2 * 67 * figure.scaling) / field.kletka_height;
  return [x, y];
}

/** Returns the facing in which a figure is drawn. The dead lie as they fell, and still objects can't be turned. */
function shown_facing(figure: Figure, view_def: number): number {
  if (figure.magic_spell) return view_def || 1;
  const { statix, warmachine } = figure.traits;
  if ((statix && !warmachine) || figure.filename === 'wallani') return -1;
  if (figure.nownumber <= 0 && figure.last_view) return figure.last_view;
  const can_turn = !statix && effect_value(figure, 'BLD') === undefined;
  return (can_turn && view_def) || get_view_obj(figure);
}

/** Stretches a spell sprite that reaches from cell to cell. */
function stretch({ mobject, mobject_arrow, s_y = 1, y_scale, scaling }: Figure, s_x: number, p: number) {
  const height = y_scale ? (s_y * field.kletka_height) / 67 / scaling / p : s_y;
  for (const node of [mobject, mobject_arrow]) {
    set_scaleX(node, get_scaleX(node) * s_x);
    set_scaleY(node, get_scaleY(node) * height);
  }
}

/** Lays the shadow flat on the ground, leaning as the columns do. */
function lay_shadow({ shadow_layer, b_view }: Figure, cell: CellCorners, column: number) {
  if (!shadow_layer) return;
  const lean = column_lean(cell);
  const is_beyond_half = column > (battle.defxn - 2) / 2;
  set_scaleY(shadow_layer, shadow_height);
  set_skewX(shadow_layer, -b_view * (is_beyond_half ? -lean : lean));
}
