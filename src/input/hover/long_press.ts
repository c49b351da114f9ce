// Enlarges the field under a resting finger, but not where taps have to be confirmed: there is time to look anyway.
import { battle } from '../../battle/state.ts';
import { combat_field_zoom } from '../orders/field_zoom.ts';

/** Starts to wait for a long press, from the beginning. `wait` is its length in ms. */
export function start_long_press(wait: number): void {
  end_long_press();
  if (!battle.android || battle.android_submit) return;
  const { x, y } = battle.mousePos;
  battle.combat_zoom_timeout = Number(setTimeout(() => combat_field_zoom(x, y, 2), wait));
}

export function end_long_press(): void {
  clearTimeout(battle.combat_zoom_timeout);
  battle.combat_zoom_timeout = 0;
}
