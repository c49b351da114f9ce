// The ring that turns under the acting stack: one for the viewer's side, another for the enemy's.
import { getowner, getside } from '../battle/rules/army_control.ts';
import { getbtype } from '../battle/rules/battle_types.ts';
import { battle } from '../battle/state.ts';
import { get_obj_z } from '../battle_objects/depth_key.ts';
import { get_visible, set_scaleX, set_scaleY, set_visible, set_X, set_Y } from '../engine/draw/node_place.ts';
import { getxa } from '../field/geometry.ts';
import { hide_rings, type InterfaceSprite } from '../field/interface_sprites.ts';
import { scene } from '../field/scene.ts';
import { field } from '../field/state.ts';
import { checkrune } from './runes.ts';

/** The object that the ring marks. */
let ringed = 0;

export function show_ring(number: number): void {
  if (!battle.inserted || !number || !scene.sprites) return;
  const is_ours = fights_for_viewer(number);
  if (is_ours) checkrune(number);
  hide_rings();
  ringed = number;
  set_visible((is_ours ? scene.sprites.ring1 : scene.sprites.ring2).layer, true);
  scale_ring();
}

/** Returns true when a stack fights for the viewer. For spectators all stacks do. */
function fights_for_viewer(number: number): boolean {
  const { playero, btype, obj } = battle;
  if (!playero) return true;
  if ([1, 3].includes(getbtype(btype))) return getowner(obj[number]) === playero;
  return Math.max(0, getside(obj[number])) === playero % 2;
}

/** Fits the ring to the cells of its object. */
export function scale_ring(): void {
  const { ring1, ring2 } = scene.sprites ?? {};
  const ring = [ring1, ring2].find((sprite) => sprite && get_visible(sprite.layer));
  if (ring && battle.obj[ringed]) place(ring, ringed);
}

function place(ring: InterfaceSprite, number: number): void {
  const object = battle.obj[number];
  const { x, y, big } = object;
  const cell = getxa(x, y);
  const furthest = big ? getxa(x + 1, y + 1) : cell;
  const { width, height } = ring.option;
  const across = (0.95 * (cell.x[1] - cell.x[0])) / width!;
  const along = Math.min(across, (0.9 * field.kletka_height) / height!);
  const cells = big ? 2 : 1;
  set_scaleX(ring.layer, across * cells);
  set_scaleY(ring.layer, along * cells);
  set_X(ring.layer, (cell.xc + furthest.xc) / 2);
  set_Y(ring.layer, (cell.yc + furthest.yc) / 2);
  ring.z = Math.floor(get_obj_z(object, y, 1) / 10) * 10 - 0.1; // under everything on its row
  battle.need_sort = true;
}
