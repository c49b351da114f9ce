// One label of the help over the field: a text in a box.
import { battle } from '../../battle/state.ts';
import { draw_box, Make_Box } from '../../engine/draw/boxes.ts';
import { set_cache } from '../../engine/draw/caching.ts';
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import { Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { set_scaleX, set_scaleY, set_X, set_Y } from '../../engine/draw/node_place.ts';
import { type Bounds, get_height, get_width } from '../../engine/draw/node_size.ts';
import { Make_addChild } from '../../engine/draw/node_tree.ts';
import { Make_Text, set_attr, set_fontSize, set_text } from '../../engine/draw/texts.ts';
import { field } from '../../field/state.ts';

export interface HelpLabel {
  layer: DrawNode; // the whole label
  txt: DrawNode;
  glide: DrawNode; // carries the box
  under: DrawNode; // the box's bitmap: drawn twice as large and then scaled down, for smooth corners
  under2: DrawNode;
  rect: DrawNode;
}

export interface LabelText {
  text: string;
  size: number; // of the font, stage px
  x: number;
  y: number;
  align?: 'left' | 'up' | 'center'; // where the label lies from that point; without it to the right
  colour: number;
}

// The same colours as the tooltips of the windows: night blue with a gold thread
const ground_colour = 0x0b1122;
const outline_colour = 0xefbd57;

export function make_label(): HelpLabel {
  const [layer, glide, under, under2] = [Make_Sprite(), Make_Sprite(), Make_Sprite(), Make_Sprite()];
  const txt = Make_Text('', { fontFamily: 'Alegreya Sans, sans-serif', fontWeight: 'bold', align: 'center' });
  const rect = Make_Box();
  Object.assign(under, { calc_bounds: true, calc_bounds_link: under2 });
  Make_addChild(layer, glide);
  Make_addChild(glide, under);
  Make_addChild(under, under2);
  Make_addChild(under2, rect);
  Make_addChild(layer, txt);
  return { layer, txt, glide, under, under2, rect };
}

/** Writes the label and returns the place of its box. Each of the two renderers draws the box in its own way. */
export function write_label(label: HelpLabel, { text, size, x, y, align, colour }: LabelText): Bounds {
  const { txt } = label;
  const is_canvas = battle.currentTip === 0;
  const padding = 10 * field.scaling;
  set_text(txt, text);
  set_fontSize(txt, size);
  set_attr(txt, 'fill', colour);
  // The canvas renderer includes the padding of a text in its size; the WebGL renderer has no such padding
  if (is_canvas) set_attr(txt, 'padding', padding);
  const uncounted = is_canvas ? 0 : padding;
  const widest = battle.stage_width - 6 * padding;
  if (get_width(txt) > widest) set_fontSize(txt, (size * widest) / get_width(txt));
  const width = get_width(txt) + 2 * uncounted;
  const height = get_height(txt) + 2 * uncounted;

  const margin = (is_canvas ? 5 : 6) * field.scaling;
  const to_left = { left: width + margin, center: width / 2, up: 0 };
  const left = x - (align ? to_left[align] : 0);
  const top = y - (align === 'up' ? height : 0);
  set_X(txt, left + uncounted);
  set_Y(txt, top + uncounted);
  if (is_canvas) {
    draw_box(label.rect, box_style(width + margin, height, 5), 10 * field.scaling);
    set_X(label.rect, left - margin);
    set_Y(label.rect, top);
  } else {
    set_X(label.glide, left - margin);
    set_Y(label.glide, top - margin);
    draw_smooth_box(label, width + 2 * margin, height + 2 * margin);
  }
  return { x: left, y: top, width, height };
}

const box_style = (width: number, height: number, radius: number) => ({
  width,
  height,
  cornerRadius: radius * field.scaling,
  fill: ground_colour,
  stroke: outline_colour,
  strokeWidth: Math.max(1, 3 * field.scaling),
});

function draw_smooth_box({ under, rect }: HelpLabel, width: number, height: number): void {
  draw_box(rect, box_style(width, height, 10));
  for (const set_scale of [set_scaleX, set_scaleY]) {
    set_scale(rect, 2);
    set_scale(under, 0.5);
  }
  set_cache(under, true);
}
