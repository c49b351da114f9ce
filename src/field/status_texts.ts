// Two texts above the field: the status line and, below it, the warning line.
import { hide_button } from '../battle/page/page_elements.ts';
import { battle } from '../battle/state.ts';
import type { DrawNode } from '../engine/draw/draw_node.ts';
import { set_visible, set_X, set_Y } from '../engine/draw/node_place.ts';
import { get_width } from '../engine/draw/node_size.ts';
import { Make_addChild } from '../engine/draw/node_tree.ts';
import {
  get_text,
  Make_Text,
  set_fontSize,
  set_strokeThickness,
  set_text,
  type TextOptions,
} from '../engine/draw/texts.ts';
import { scene } from './scene.ts';
import { field } from './state.ts';

const smallest = 15; // CSS px; only a text that is too wide becomes smaller

const style: TextOptions = {
  fontFamily: 'Arial',
  align: 'center',
  fill: 'white',
  stroke: 'black', // white letters need it on snow
  dropShadow: true,
  dropShadowColor: 'black',
  dropShadowBlur: 5,
  dropShadowAlpha: 10,
  dropShadowDistance: 0,
  dropShadowAngle: 0,
};

/** Makes both texts, still empty. Hides the page's countdown until the first second of the new battle. */
export function init_interface(): void {
  hide_button('timer');
  scene.wtext = Make_Text('', style);
  scene.warn_text = Make_Text('', style);
  Make_addChild(scene.infos, scene.wtext);
  Make_addChild(scene.infos, scene.warn_text);
  scale_interface();
}

/** Sizes and centres the texts; an empty one is hidden. */
export function scale_interface(): void {
  place(scene.wtext, 80, 20);
  place(scene.warn_text, 50, 200);
}

/** `size` and `y` are design px. */
function place(text: DrawNode | undefined, size: number, y: number): void {
  if (!text) return;
  set_visible(text, get_text(text) !== '');
  const wanted = Math.max(size * field.scaling, smallest * battle.MainPixelRatio);
  set_fontSize(text, wanted);
  set_strokeThickness(text, wanted / 10);
  const share = get_width(text) / (0.96 * battle.stage_width);
  if (share > 1) set_fontSize(text, wanted / share);
  set_X(text, battle.stage_width / 2 - get_width(text) / 2);
  set_Y(text, y * field.scaling);
}

function write(line: DrawNode | undefined, text: string): void {
  if (!line) return;
  set_text(line, text);
  scale_interface();
}

export const set_status_text = (text: string): void => write(scene.wtext, text);
export const set_warning_text = (text: string): void => write(scene.warn_text, text);
