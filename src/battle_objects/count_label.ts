// The label at a figure's foot: the number of its creatures on the colour of its army, or the name of a highlighted
// hero. It is part of the figure, or stands above all figures when the player wants to see every number.
import type { BattleObject } from '../battle/battle_object.ts';
import { army_color, army_color_number } from '../battle/rules/army_colors.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { set_cache } from '../engine/draw/caching.ts';
import type { DrawNode } from '../engine/draw/draw_node.ts';
import { drawLine, Make_lineStyle } from '../engine/draw/drawings.ts';
import { Make_Drawing, Make_Sprite } from '../engine/draw/make_nodes.ts';
import { get_X, get_Y, set_Alpha, set_visible, set_X, set_Y } from '../engine/draw/node_place.ts';
import { get_height, get_width } from '../engine/draw/node_size.ts';
import { Make_addChild, set_parent } from '../engine/draw/node_tree.ts';
import { Make_Text, set_fontSize, set_text } from '../engine/draw/texts.ts';
import type { Figure } from '../engine/figures/figure.ts';
import { show_obj } from '../engine/figures/show_obj.ts';
import { add_to_depth_order, type DepthEntry } from '../field/depth_order.ts';
import { scene } from '../field/scene.ts';
import { field } from '../field/state.ts';
import { get_view_obj } from './facing.ts';

/** A count label takes part in the depth order only while it stands outside its figure. */
export interface CountLabel extends DepthEntry {
  number_in: DrawNode; // holds box and text, kept as a bitmap
  number_rect: DrawNode;
  ntext: DrawNode;
  tx: number; // distance from the figure's foot to the right
  outside: boolean;
  pushed: boolean; // added to the depth order
}

const box_opacity = 0.7;

/** Returns the colour of an object's army: with `num` as a number for the renderers, otherwise as text. */
export const get_color = ({ owner }: BattleObject, num?: boolean): number | string =>
  num ? army_color_number(owner) : army_color(owner);

export function get_font_size(): number {
  const scale = battle.android ? 0.5 : battle.scaling_ratio;
  return Math.max(9, 20 * battle.MainPixelRatio * scale);
}

/** Computes the margin inside the labels' boxes from the stage's pixel ratio. */
export function calc_number_spaces(): void {
  battle.add_height = battle.MainPixelRatio * (battle.android ? 1 : 2);
}

export function add_number(object: BattleObject): void {
  if (object.attach_stone || object.number) return;
  const number: CountLabel = {
    layer: Make_Sprite(),
    number_in: Make_Sprite(),
    number_rect: Make_Drawing(),
    ntext: Make_Text('', { fontFamily: 'Arial', fontWeight: 'bold', fill: 'white' }),
    z: (battle.defyn + 4) * 10,
    tx: 0,
    inited_show: false,
    outside: false,
    pushed: false,
  };
  object.number = number;
  set_Alpha(number.number_rect, box_opacity);
  Make_addChild(number.number_in, number.number_rect);
  Make_addChild(number.number_in, number.ntext);
  Make_addChild(number.layer, number.number_in);
  Make_addChild(object.under_layer2a, number.layer);
  if (battle.show_numbers) put_number_outside(object);
  set_number(object);
}

/** Redraws the label. Also marks an object without creatures as dead. */
export function set_number(object: BattleObject): void {
  const { number, nownumber, traits } = object;
  if (nownumber <= 0) {
    object.dead = 1;
    object.last_dead = 1;
  }
  if (!number) return;
  const text = label_text(object);
  const is_shown = text !== undefined && (!traits.hero || Boolean(object.ontop));
  set_visible(number.layer, is_shown);
  if (text !== undefined) draw_label(object, number, text);
  object.need_refresh = 1;
  show_obj(object);
}

/** Returns the text of an object's label, or undefined when it has none. */
function label_text(object: BattleObject): string | undefined {
  const { nownumber, traits, nametxt, mvisible } = object;
  const is_nameless = effect_value(object, 'nnm') !== undefined || effect_value(object, 'BLD') !== undefined;
  const is_hidden = !mvisible && battle.inserted;
  if (is_nameless || is_hidden || traits.warmachine || traits.statix || traits.building) return undefined;
  if (nownumber <= 0) return undefined;
  return (traits.hero ? nametxt : String(nownumber)) || undefined;
}

function draw_label(object: BattleObject, number: CountLabel, text: string): void {
  const { number_in, number_rect, ntext } = number;
  const { MainPixelRatio, scaling_ratio, add_height } = battle;
  set_text(ntext, text);
  set_fontSize(ntext, get_font_size());
  const text_width = get_width(ntext);
  const side_margin = Math.max(2, 3 * object.scaling);
  const width = Math.round(text_width + 2 * side_margin);
  const height = Math.round(Math.floor(get_height(ntext)) + 2 * add_height);
  const outline = Math.floor(Math.max(1, Math.min(2, MainPixelRatio * scaling_ratio)));

  const colours = { fill: get_color(object, true), stroke: 'white' };
  Make_lineStyle(number_rect, { closed: true, strokeWidth: outline, ...colours });
  drawLine(number_rect, [0, 0, width, 0, width, height, 0, height]);
  set_X(number_rect, 1 + outline / 2); // keeps the edges sharp
  set_Y(number_rect, 1 + outline / 2);
  set_X(ntext, Math.round(side_margin + 1));
  set_Y(ntext, Math.round(add_height + 1));
  set_cache(number_in, true);

  const offset = label_offset(object, text_width, side_margin);
  number.tx = Math.round(object.traits.hero ? keep_on_stage(object, offset, width) : offset);
  place_label(object, number);
}

/**
 * Returns how far right of the foot the label begins. It lies on the side to which the figure looks; a hero's name is
 * centred.
 */
function label_offset(object: BattleObject, text_width: number, side_margin: number): number {
  const facing = get_view_obj(object, 1);
  const start = facing === -1 ? -text_width : 0;
  const offset = object.traits.hero ? -text_width / 2 - side_margin : start;
  return object.big ? offset + field.kletka_width * facing * 0.4 : offset;
}

/** Moves a hero's name so far that the whole of it is on the stage, because heroes may stand at its edge. */
function keep_on_stage({ _x }: BattleObject, offset: number, width: number): number {
  const last = battle.stage_width - _x - width - 3; // leaves room for the outline
  return Math.max(-_x, Math.min(offset, last));
}

function place_label({ layer }: Figure, number: CountLabel): void {
  set_X(number.layer, number.tx + (number.outside ? get_X(layer) : 0));
  set_Y(number.layer, number.outside ? get_Y(layer) : 0);
}

/** Keeps a label that stands outside its figure at the figure's foot. */
export function set_number_outside(object: BattleObject): void {
  if (object.number?.outside) place_label(object, object.number);
}

/** Takes the label out of its figure and puts it above all figures. */
export function put_number_outside(object: BattleObject): void {
  move_label(object, true);
}

/** Puts the label back into its figure. */
export function put_number_inside(object: BattleObject): void {
  move_label(object, false);
}

function move_label(object: BattleObject, outside: boolean): void {
  const { number } = object;
  if (!number) return;
  number.outside = outside;
  number.inited_show = outside;
  set_parent(number.layer, outside ? scene.unit_layer : object.under_layer2a);
  if (outside && !number.pushed) {
    number.pushed = true;
    add_to_depth_order(number);
  }
  place_label(object, number);
  if (!object.doing) object.need_refresh = 2;
  show_obj(object);
}

/** Moves all labels out of their figures or back, as the setting `show_numbers` says. */
export function switch_numbers(): void {
  const put_number = battle.show_numbers ? put_number_outside : put_number_inside;
  for (const index of battle.obj_array) put_number(battle.obj[index]);
  battle.need_sort = true;
}
