// Finds where the pointer is on the battle stage.
import { battle } from '../../battle/state.ts';

/**
 * Stores the position of a pointer or touch event in stage pixels. An event whose client x or y is 0 counts as having
 * no position of its own; the position of its first changed touch is used instead.
 */
export function get_pointer_position_battle(event: MouseEvent | TouchEvent): void {
  const { clientX, clientY } = event as MouseEvent;
  const point = clientX && clientY ? { clientX, clientY } : (event as TouchEvent).changedTouches?.[0];
  if (!point) {
    battle.battle_mouse_x = battle.battle_mouse_y = -1;
    return;
  }
  const { x, y } = place_on_stage(point.clientX, point.clientY);
  battle.battle_mouse_x = x;
  battle.battle_mouse_y = y;
}

/** Converts a point of the window to stage pixels. */
export function place_on_stage(x: number, y: number): { x: number; y: number } {
  const field = document.getElementById(battle.war_scr)!;
  const { left, top } = field.getBoundingClientRect();
  const stage_pixels = battle.MainPixelRatio / drawn_scale(field);
  return { x: (x - left) * stage_pixels, y: (y - top) * stage_pixels };
}

/** Returns how much a long touch has enlarged the field, also while it is still growing or shrinking. */
const drawn_scale = (field: HTMLElement) => new DOMMatrix(getComputedStyle(field).transform).a;

/** Copies the pointer's position to `mousePos`. While the pointer has no position, `mousePos` is its last one. */
export function get_pointer(): void {
  const { battle_mouse_x: x, battle_mouse_y: y, last_mousePos } = battle;
  battle.mouse_delta_x = 0;
  if (x === -1) {
    battle.mousePos = { ...last_mousePos };
    return;
  }
  battle.mousePos = { x, y };
  battle.mouse_delta_x = last_mousePos.x - x;
  battle.last_mousePos = { x, y };
}
