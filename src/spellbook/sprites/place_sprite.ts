// Places a sprite on the field, to play at once or when its caster's gesture has reached the right moment.
import { battle } from '../../battle/state.ts';
import { get_obj_z } from '../../battle_objects/depth_key.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { begin_anew } from '../../engine/figures/back_to_rest.ts';
import { def_pos } from '../../engine/figures/def_pos.ts';
import type { SpellSprite } from '../../engine/figures/figure.ts';
import { show_obj } from '../../engine/figures/show_obj.ts';

/** The values with which each visual begins, so that nothing is left of the sprite's last one. */
const plain = {
  ...{ add_y: 0, s_x: 1, s_y: 1, y_scale: false },
  ...{ active_spell: false, slow_spell: false, hide_after_use: true },
  ...{ obj_caster: 0, obj_attacker: 0, obj_link: 0, start_chain: 0 as 0 | 1 },
  ...{ doing: '', frame: 0, stage: 0 },
};

/** `x` and `y` are cells and may be fractional. `in_front` is added to the depth key of the row `depth_row`. */
export function place_sprite(
  sprite: SpellSprite,
  x: number,
  y: number,
  in_front: number,
  changes: Partial<typeof plain> = {},
  depth_row = y,
): void {
  Object.assign(sprite, plain, changes, { x, y });
  begin_anew(sprite); // a track holds only what changes
  set_visible(sprite.layer, true);
  set_pole_pos(sprite, x, y);
  sprite.z = get_obj_z(sprite, depth_row) + in_front;
  battle.need_sort = true;
}

/** Makes the sprite start with the cast of object `caster`. The sprite's own hit frame then releases its damage. */
export function await_caster(sprite: SpellSprite, caster: number, track: string): void {
  Object.assign(sprite, { obj_caster: caster, obj_attacker: caster, doing_next: track, mvisible: false });
  show_obj(sprite);
}

export function play_now(sprite: SpellSprite, track: string): void {
  Object.assign(sprite, { obj_caster: 0, doing: track, mvisible: true });
  show_obj(sprite);
}

/** Shows the last pose of a track. */
export function show_played(sprite: SpellSprite, track: string): void {
  play_now(sprite, track);
  def_pos(sprite);
}
