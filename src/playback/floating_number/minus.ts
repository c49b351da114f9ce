// Starts the number that shows what a hit has cost a stack, or what a spell has given back. The frame loop moves it.
import type { FloatingNumber } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { uron_outline, uron_scale } from '../../battle/texts/uron_style.ts';
import { set_number } from '../../battle_objects/count_label.ts';
import { set_cache } from '../../engine/draw/caching.ts';
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import {
  set_Alpha,
  set_scaleX,
  set_scaleY,
  set_visible,
  set_X,
  set_Y,
} from '../../engine/draw/node_place.ts';
import { set_attr, set_strokeThickness, set_text } from '../../engine/draw/texts.ts';
import { cut_sign } from '../../field/damage_sign.ts';
import { field } from '../../field/state.ts';
import { create_uron } from './create_uron.ts';

const colour = { plain: '#FFFFFF', raised: '#45F441' };

/** `died` is the number of creatures that object `n` has lost. Below 0, it is the number that came back. */
export function minus(n: number, died: number, damage = 0, miss = false): void {
  const object = battle.obj[n];
  if (object.traits.hero) return;
  if (died) set_number(object);
  if (!object.uron_layer) return; // the rules also run without figures
  if (!died && !battle.show_uron && !miss) return;
  object.uron_number ??= create_uron(object);
  write(object.uron_number, died, Math.max(0, damage), miss);
  const layer = object.uron_layer!;
  set_cache(layer, false);
  place(layer, object.uron_number.layer);
  set_visible(layer, true);
  object.uron_urezan = 0;
  object.uron_stage = 1;
}

function write(number: FloatingNumber, died: number, damage: number, miss: boolean): void {
  const { uron_img, line1, line2 } = number;
  const shows_damage = died >= 0 && damage > 0 && Boolean(battle.show_uron);
  number.died = died ? 1 : 0;
  if (died) {
    set_text(line1, died < 0 ? `+${-died}` : died);
    set_text(line2, shows_damage ? damage : '');
    cut_sign(uron_img, shows_damage ? 'both' : 'losses');
  } else {
    set_text(line1, miss ? in_language(['ПРОМАХ', 'MISS']) : damage);
    set_text(line2, '');
    cut_sign(uron_img, 'damage');
  }
  set_visible(uron_img, !miss && died >= 0);
  set_Y(uron_img, sign_place(number.died));
  for (const line of [line1, line2]) {
    set_attr(line, 'fill', died < 0 ? colour.raised : colour.plain);
    set_strokeThickness(line, uron_outline() / Math.max(1, field.scaling));
  }
}

/** The renderers measure texts differently. */
function sign_place(died: 0 | 1): number {
  if (battle.currentTip === 1) return -5;
  return died ? -3 : -8;
}

/** Puts the number where it begins to rise. */
function place(layer: DrawNode, number: DrawNode): void {
  const scale = uron_scale();
  const [x, y] = battle.currentTip === 1 ? [40 * scale, -60 * scale] : [0, -30];
  set_X(layer, x);
  set_Y(layer, y);
  set_Alpha(layer, 1);
  set_scaleX(number, scale);
  set_scaleY(number, scale);
}
