// The field in perspective, a trapezoid of `defxn` - 2 columns and `defyn` rows: converts places on it to stage points
// and back. Margins are design pixels of a field 1920 wide; multiplied by `scaling` they are stage pixels.
import { original_width } from '../battle/constants.ts';
import { battle } from '../battle/state.ts';
import { field } from './state.ts';

export interface CellCorners {
  /** Corners in the order bottom left, bottom right, top right, top left. */
  x: [number, number, number, number];
  y: [number, number, number, number];
  xc: number;
  yc: number;
  p: number; // perspective: the field's width at the cell's top edge, divided by the width of its bottom edge
}

/** A place on the field, as distances from its left and upper edge in columns and rows; may be fractional. */
export interface FieldPlace {
  x: number;
  y: number;
}

const row_line_y = (row: number) =>
  battle.scr_top + field.pole_top_now + (field.pole_height * row) / battle.defyn;

const width_at = (row: number) =>
  field.pole_top_width + ((field.pole_bottom_width - field.pole_top_width) * row) / battle.defyn;

const left_edge_at = (row: number) =>
  battle.scr_left +
  field.pole_left_now +
  (((field.pole_bottom_width - field.pole_top_width) / 2) * (battle.defyn - row)) / battle.defyn;

const column_line_x = (column: number, row: number) =>
  left_edge_at(row) + (width_at(row) * column) / (battle.defxn - 2);

/** Returns the corners of a cell. Column and row may be fractional or lie beyond the field. */
export function getxa(x: number, y: number): CellCorners {
  const left = column_line_x(x - 1, y);
  const right = column_line_x(x, y);
  const top_right = column_line_x(x, y - 1);
  const top_left = column_line_x(x - 1, y - 1);
  const bottom = row_line_y(y);
  const top = row_line_y(y - 1);
  return {
    x: [left, right, top_right, top_left],
    y: [bottom, bottom, top, top],
    xc: (left + right + top_right + top_left) / 4,
    yc: (bottom + top) / 2,
    p: width_at(y - 1) / field.pole_bottom_width,
  };
}

/** Returns how far the columns lean over at a cell, in radians. Shadows on the ground lean as much. */
export function column_lean({ x, y }: CellCorners): number {
  const across = (x[3] - x[0] + x[2] - x[1]) / 2;
  return Math.atan2(Math.abs(across), y[0] - y[3]);
}

/**
 * Returns the place under a stage point. Both values rounded up are the cell. For this place `getxa` returns the point
 * again, as corner 1.
 */
export function getxa_from(screen_x: number, screen_y: number): FieldPlace {
  const y = (screen_y - battle.scr_top - field.pole_top_now) / (field.pole_height / battle.defyn);
  const x = (screen_x - left_edge_at(y)) / (width_at(y) / (battle.defxn - 2));
  return { x, y };
}

/** Computes both scales from the stage's width and its margins. */
export function set_scaling(): void {
  const { stage_width, scr_left, scr_right, minus_pole } = battle;
  const width = stage_width - scr_left - scr_right;
  field.scaling = width / original_width;
  field.scaling2 = (width - minus_pole) / original_width;
}

/** Computes where the field lies from the stage's size and the margins. */
export function set_pole_data(width: number, height: number, scaling: number, top_size: number) {
  const columns = battle.defxn - 2;
  field.pole_bottom_width = width - battle.scr_left - (battle.pole_left + battle.pole_right) * scaling;
  field.pole_top_width = field.pole_bottom_width * top_size;
  field.pole_height = height - battle.scr_top - (battle.pole_top + battle.pole_bottom) * scaling;
  field.kletka_width = field.pole_bottom_width / columns;

  // A row is never taller than a bottom cell is wide. The height that this takes away stays empty below the field.
  let tallest_row = field.kletka_width;
  if (battle.iscastle) tallest_row *= 0.8;
  if (battle.iscastle_wall) tallest_row *= columns / 14;
  field.pole_height = Math.min(field.pole_height, tallest_row * battle.defyn);

  if (battle.iscastle) field.pole_top_width = field.pole_bottom_width - 0.64 * field.pole_height;
  if (battle.iscastle_wall) {
    field.pole_top_width = field.pole_bottom_width - (0.6 * field.pole_height * columns) / 14;
  }
  field.kletka_height = field.pole_height / battle.defyn;
  field.pole_left_now = battle.pole_left * scaling;
  field.pole_top_now = battle.pole_top * scaling;
}

/** Returns the smallest ratio of a row's height to a bottom cell's width at which rows don't yet count as too flat. */
function flattest_row(): number {
  const { defyn, like_flash, kvadrati } = battle;
  const by_rows = Math.max(0.15, 4.24 / defyn);
  const by_setting = like_flash ? by_rows : kvadrati ? Math.min(0.39, by_rows) : 0.2;
  return Math.max(by_setting, 3.5 / defyn);
}

/**
 * Widens the side margins, once in a layout pass, when the rows would be too flat for the stage.
 * Returns the height of the field.
 */
export function get_scr_left_right(width: number, height: number, scaling: number) {
  const field_height = () => height - battle.scr_top - (battle.pole_top + battle.pole_bottom) * scaling;
  const columns = battle.defxn - 2;
  const flattest = flattest_row();
  const bottom_width = width - battle.scr_left - (battle.pole_left + battle.pole_right) * scaling;
  const row_height = field_height() / battle.defyn;

  if ((bottom_width / columns) * flattest > row_height && battle.minus_pole === 0) {
    const old_margins = battle.pole_left + battle.pole_right;
    const margin = (width - battle.scr_left - (row_height * columns) / flattest) / scaling / 2;
    battle.pole_left = margin;
    battle.pole_right = margin;
    battle.minus_pole = (2 * margin - old_margins) * scaling;
    battle.pole_top =
      ((((battle.pole_top_def * 12) / columns) * (width - battle.minus_pole)) / original_width / scaling) *
      (battle.classic_chat ? 0.8 : 1);
  }
  return field_height();
}
