// The part of a layout pass that changes the battle page around the field. The page may lack any of these elements.
import { notch_buttons_koef } from '../../battle/constants.ts';
import { is_visible_element } from '../../battle/page/page_elements.ts';
import { _REGWAR1 } from '../../battle/rules/battle_type_names.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';

const notch_koef = 0.735;

const element = (id: string) => document.getElementById(id);

function set_style(id: string, style: Partial<CSSStyleDeclaration>): void {
  const found = element(id);
  if (found) Object.assign(found.style, style);
}

/** Returns the room for the battle in CSS px. */
export function window_size(): { width: number; height: number } {
  let { innerWidth: width, innerHeight: height } = window;
  if (shell.kdv_app_client && !shell.client_android) {
    set_style('area_battlefield', { width: `${width}px`, height: `${height}px` });
  }
  const container = element('layout_container');
  if (container?.offsetHeight) {
    width = Math.min(width, container.offsetWidth);
    height = Math.min(height, container.offsetHeight);
  }
  return { width, height };
}

/** Writes the text of a mission smaller when it is too long for its window. */
export function fit_mission_text(): void {
  const text = element('win_Mission_txt');
  const box = element('MissionItem_txt');
  if (battle.btype !== _REGWAR1 || !text || !box || !is_visible_element('win_Mission')) return;
  if (text.offsetHeight > 1.22 * box.offsetHeight) text.style.fontSize = '65%';
}

/** Keeps the field and the controls beside it clear of the screen's notch. */
export function make_room_for_notch(is_landscape: boolean): void {
  const { notch_width } = shell;
  if (notch_width <= 0) return;
  if (is_landscape) battle.pole_right = battle.pole_left += notch_width;
  const edge = is_landscape ? `${notch_width * notch_buttons_koef}px` : '2px';
  const top = is_landscape ? '0px' : `${notch_width / (notch_koef - 0.01)}px`;
  set_style('bottom_buttons', { left: edge });
  set_style('left_button', { left: edge, top });
  set_style('right_button', { right: edge, top });
}

/** Sizes the canvases of both stages, `width` by `height` device pixels, and centres them vertically in the window. */
export function place_canvases(width: number, height: number, window_height: number): void {
  const ratio = battle.MainPixelRatio;
  const size = { width: `${Math.round(width / ratio)}px`, height: `${Math.round(height / ratio)}px` };
  battle.combat_top = Math.max(0, (window_height - height) / 2 / ratio);
  // The site's page uses the room above and below them
  element('layout_container')?.style.setProperty('--beside_field', `${Math.floor(battle.combat_top)}px`);
  for (const id of [battle.war_scr, battle.cont2]) {
    set_style(id, { top: `${Math.floor(battle.combat_top)}px` });
    // The renderer's canvas, or a box with canvases in it
    const surface = element(id)?.firstElementChild as HTMLElement | null;
    if (!surface) continue;
    for (const part of [surface, ...surface.querySelectorAll('canvas')]) Object.assign(part.style, size);
  }
}
