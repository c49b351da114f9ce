// The gate over a demon stack that was summoned and has not stepped out yet.
import { effect_value } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import { is_bonus } from '../../battle_objects/effect_status.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { has_pictures, sprite_in_slot } from '../sprites/free_sprite.ts';
import { place_sprite, play_now } from '../sprites/place_sprite.ts';

const off_the_field = 100; // column of a stack that waits to be gated
const still_inside = 2; // value of the effect "sum"

/** Hides the stack behind its gate. */
export function checkdemonic(i: number): void {
  const stack = battle.obj[i];
  if (!stack.traits.demonic || stack.x >= off_the_field || effect_value(stack, 'sum') !== still_inside)
    return;
  set_visible(stack.number?.layer, false);
  if (is_bonus(stack)) return;
  stack.mvisible = false;
  set_visible(stack.layer, false);
  showdemongate(i, 'demongate');
}

export function showdemongate(i: number, s: string): void {
  if (!has_pictures(s) || battle.spells[s + i]) return;
  const { x, y, big } = battle.obj[i];
  const half = big ? 0.5 : 0;
  const size = big ? { s_x: 1.9, s_y: 0.9 } : { s_x: 0.95, s_y: 0.6 };
  const sprite = sprite_in_slot(s, i);
  place_sprite(
    sprite,
    x + half,
    y + half,
    0,
    { ...size, y_scale: true, hide_after_use: false, obj_link: i },
    y,
  );
  play_now(sprite, 'cast');
}
