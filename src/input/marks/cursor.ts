// The cursor shows what a click would do. In touch mode a sprite under the finger takes its place.
import { image_ver } from '../../battle/constants.ts';
import { loader } from '../../battle/server/orders.ts';
import { battle } from '../../battle/state.ts';
import { set_scaleX, set_scaleY, set_visible, set_X, set_Y } from '../../engine/draw/node_place.ts';
import { scene } from '../../field/scene.ts';
import { field } from '../../field/state.ts';

export const cursor = {
  wait: -1, // an order is on its way, or the battle is not ready
  none: 0,
  move: 1,
  strike: 2, // also the magic shot of a hero
  shoot: 3,
  shoot_badly: 4, // too far, or past walls and stones
  impossible: 5,
  cast: 6,
  strike_and_return: 7,
  ability: 8,
  come_near: 9, // to an enemy that cannot be attacked
};

const address_of = (code: number) => `i/cursors/${battle.cursor_add}cursor_${code}.png?v=a${image_ver}`;

export function set_cursor(code: number): void {
  const next = loader.loading ? cursor.wait : code;
  const sprites = scene.sprites?.cursor_img ?? [];
  set_visible(sprites[battle.cur_cursor]?.layer, false);
  if (next === battle.cur_cursor && !battle.android) return;
  battle.cur_cursor = next;
  const page_cursor =
    next === cursor.wait ? 'wait' : next === cursor.none ? 'auto' : `url("${address_of(next)}"), auto`;
  const element = document.getElementById(battle.war_scr);
  if (element) element.style.cursor = page_cursor;
  if (!battle.android || !sprites[next]) return;
  const { layer } = sprites[next];
  const scale = field.scaling * Math.min(2, devicePixelRatio);
  set_scaleX(layer, scale);
  set_scaleY(layer, scale);
  set_X(layer, battle.scr_xmouse);
  set_Y(layer, battle.scr_ymouse);
  set_visible(layer, true);
}

/** Loads the pictures, so that none is missing when it is first needed. */
export function preload_cursors(): void {
  for (let code = cursor.move; code <= cursor.come_near; code++) new Image().src = address_of(code);
}
