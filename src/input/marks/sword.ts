// Shows the sword on the edge of the struck cell, on the side from which the attacker strikes.
import type { Cell } from '../../battle/rules/cells.ts';
import {
  set_angle,
  set_scaleX,
  set_scaleY,
  set_visible,
  set_X,
  set_Y,
} from '../../engine/draw/node_place.ts';
import { getxa } from '../../field/geometry.ts';
import { scene } from '../../field/scene.ts';
import { field } from '../../field/state.ts';

/** `angle` in degrees: 0 right, 90 down. */
export function show_sword(cell: Cell, angle: number): void {
  const { layer } = scene.sprites.csword;
  const { x, y } = getxa(cell.x, cell.y);
  const radians = (angle * Math.PI) / 180;
  set_X(layer, (x[3] + x[2]) / 2 + (Math.cos(radians) * (x[2] - x[3])) / 2);
  set_Y(layer, (y[3] + y[1]) / 2 + (Math.sin(radians) * (y[1] - y[3])) / 2);
  set_scaleX(layer, field.scaling);
  set_scaleY(layer, field.scaling);
  set_angle(layer, Math.round(angle));
  set_visible(layer, true);
}
