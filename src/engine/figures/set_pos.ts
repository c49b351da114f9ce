// Places and sizes a figure on the stage.
import { operations } from '../../battle/operations.ts';
import type { DrawNode } from '../draw/draw_node.ts';
import { set_scaleX, set_scaleY, set_X, set_Y } from '../draw/node_place.ts';
import type { Figure } from './figure.ts';

function place(node: DrawNode, x: number, y: number): void {
  set_X(node, x);
  set_Y(node, y);
}

function resize(node: DrawNode, x: number, y: number): void {
  set_scaleX(node, x);
  set_scaleY(node, y);
}

/** Places a figure on a point of the stage. The sizes are in percent. A negative width makes the figure face left. */
export function set_pos(figure: Figure, x: number, y: number, xscale: number, yscale: number): void {
  const { obj_scale } = figure.statix_d;
  const width = (xscale / obj_scale) * figure.scaling;
  const height = (yscale / obj_scale) * figure.scaling;
  figure.size_scale = height;
  figure._x = x;
  figure._y = y;
  if (figure.magic_spell) place(figure.under_layer, x, y);
  else place(figure.layer, Math.floor(x), Math.floor(y));
  resize(figure.mobject, width, height);
  place(figure.arrow_under_layer, x, y);
  resize(figure.mobject_arrow, width, height);
  if (figure.uron_under_layer) place(figure.uron_under_layer, x, y);
  if (!figure.magic_spell && figure.number?.outside) operations.set_number_outside(figure);
}
