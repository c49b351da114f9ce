// The sprites that the pointer, the hover and the hints show over the field: cursors, the signs of a blow and of its
// damage, the panel of a stack, rings and arrows. Each battle makes them all from one atlas, hidden at first.
import { mini_info_font_size, rotation_ring_speed, uron_font_size } from '../battle/constants.ts';
import { battle } from '../battle/state.ts';
import { uron_data } from '../battle/texts/uron_style.ts';
import type { DrawNode } from '../engine/draw/draw_node.ts';
import { type ImageOptions, My_Image } from '../engine/draw/images.ts';
import { Make_Sprite } from '../engine/draw/make_nodes.ts';
import {
  get_visible,
  set_angle,
  set_scaleX,
  set_scaleY,
  set_visible,
  set_X,
  set_Y,
} from '../engine/draw/node_place.ts';
import { Make_addChild } from '../engine/draw/node_tree.ts';
import { Make_Text, type TextOptions } from '../engine/draw/texts.ts';
import { type AtlasMarkup, razmetka, type Skeleton, statix } from '../engine/resources/animation_data.ts';
import { image_obj } from '../engine/resources/load_images.ts';
import { add_to_depth_order, type DepthEntry } from './depth_order.ts';
import { showmitnv } from './mini_info.ts';
import { scene } from './scene.ts';

/** A picture in a node of its own. */
export interface Sprite {
  layer: DrawNode;
  picture: DrawNode;
  option: ImageOptions; // for copies of the picture
}

export interface InterfaceSprite extends Sprite, DepthEntry {
  r: number; // angle in degrees
}

/** The forecast of a blow: kills above damage. */
export interface ForecastSign extends InterfaceSprite {
  myuron2: DrawNode; // scales the whole sign
  line1: DrawNode;
  line2: DrawNode;
}

/** What a hint arrow can point at besides cells: parts of the initiative bar, buttons, and the steps of a placement. */
export type ArrowTarget = 'atb00' | 'exbut1' | 'panel.waitbutton' | 'panel.defendbutton';

export interface HintArrow extends InterfaceSprite {
  x1: number | ArrowTarget; // column of the cell, may be fractional
  y1: number; // row, may be fractional
  obj_link: number; // the stack whose cells are lit and shaded under it, 0 for none
}

export interface PanelRow extends Sprite {
  line: DrawNode;
}

type RowName = 'health' | 'mana' | 'arrow' | 'blood' | 'tnv' | 'wave';

export interface MiniInfoPanel extends DepthEntry {
  name_text: DrawNode;
  rows: Record<RowName, PanelRow>;
}

export interface InterfaceSprites {
  cursor_img: InterfaceSprite[]; // 1 to 9
  csword: InterfaceSprite;
  myuron: ForecastSign;
  hintarrow: HintArrow[]; // 1 to 9
  ring1: InterfaceSprite; // under an acting stack of the viewer's side
  ring2: InterfaceSprite; // under an acting enemy stack
  mini_info_panel: MiniInfoPanel;
}

/** The depth of hint arrows: in front of the field and the initiative bar. */
export const in_front = 5_000_000;
const numbers = [1, 2, 3, 4, 5, 6, 7, 8, 9];
const row_names: RowName[] = ['health', 'mana', 'arrow', 'blood', 'tnv', 'wave'];

export function init_war_images(): void {
  if (battle.inited_war_images) return;
  battle.inited_war_images = true;
  const cursor = (number: number) => picture_sprite(`cursor${number}`, in_front + 1, battle.sub_scale);
  scene.sprites = {
    cursor_img: by_number(cursor),
    csword: picture_sprite('csword', in_front + 1, battle.sub_scale),
    myuron: forecast_sign(),
    hintarrow: by_number(hint_arrow),
    ring1: picture_sprite('ring1', 1),
    ring2: picture_sprite('ring2', 1),
    mini_info_panel: info_panel(),
  };
  if (battle.tnvscore > 0) showmitnv();
}

/** Makes one sprite for each number from 1 to 9; entry 0 stays empty. */
const by_number = <T>(make: (number: number) => T): T[] => {
  const made: T[] = [];
  for (const number of numbers) made[number] = make(number);
  return made;
};

/** Adds a hidden node to the depth order. */
function hidden_entry(z: number): DepthEntry {
  const layer = Make_Sprite();
  set_visible(layer, false);
  Make_addChild(scene.unit_layer, layer);
  return add_to_depth_order({ layer, z, inited_show: true });
}

function picture_sprite(part: string, z: number, scale = 1): InterfaceSprite {
  const entry = hidden_entry(z);
  const option = atlas_part(part);
  const picture = add_picture(entry.layer, option, scale);
  return Object.assign(entry, { picture, option, r: 0 });
}

const hint_arrow = (): HintArrow =>
  Object.assign(picture_sprite('hintarrow', in_front), { x1: -1, y1: 0, obj_link: 0 });

function add_picture(parent: DrawNode, option: ImageOptions, scale: number): DrawNode {
  const picture = My_Image(option);
  set_scaleX(picture, scale);
  set_scaleY(picture, scale);
  Make_addChild(parent, picture);
  return picture;
}

function atlas_part(name: string): ImageOptions {
  const skeleton = statix.war_images as Skeleton;
  const markup = razmetka.war_images as AtlasMarkup;
  let part = 1;
  while (skeleton[part].name !== name) part++;
  const [x, y, sdx, sdy, , , , width, height] = markup[part] as number[];
  const crop = { x, y, width, height };
  return { image: image_obj.war_images!.image, crop, width, height, offsetX: -sdx, offsetY: -sdy };
}

function add_text(parent: DrawNode, style: TextOptions, x: number, y: number): DrawNode {
  const text = Make_Text('', style);
  set_X(text, x);
  set_Y(text, y);
  Make_addChild(parent, text);
  return text;
}

function forecast_sign(): ForecastSign {
  const entry = hidden_entry(in_front + 3);
  const myuron2 = Make_Sprite();
  Make_addChild(entry.layer, myuron2);
  const option = atlas_part('uron');
  const picture = add_picture(myuron2, option, battle.sub_scale * 0.75);
  const style = uron_data();
  const line1 = add_text(myuron2, style, style.x, style.y + 3);
  const line2 = add_text(myuron2, style, style.x, style.y + 36);
  return Object.assign(entry, { picture, option, r: 0, myuron2, line1, line2 });
}

const panel_style = (fontSize: number): TextOptions => ({
  fontFamily: 'Arial',
  fontSize,
  fontWeight: 'bold',
  fill: 0xffffff,
  stroke: 0x000000,
  strokeThickness: battle.miniinfo_stroke_width,
});

export const text_shadow: TextOptions = {
  shadowForStrokeEnabled: false,
  dropShadow: true,
  dropShadowColor: 'black',
  dropShadowOpacity: 1,
  dropShadowAlpha: 1,
  dropShadowBlur: 2,
  dropShadowDistance: 0,
  dropShadowAngle: 0,
};

function info_panel(): MiniInfoPanel {
  const entry = hidden_entry(in_front - 1);
  const name_text = add_text(entry.layer, panel_style(uron_font_size), 8, -10);
  const rows = Object.fromEntries(row_names.map((name) => [name, panel_row(entry.layer, name)]));
  return Object.assign(entry, { name_text, rows: rows as MiniInfoPanel['rows'] });
}

function panel_row(panel: DrawNode, name: RowName): PanelRow {
  const layer = Make_Sprite();
  set_visible(layer, false);
  Make_addChild(panel, layer);
  const option = atlas_part(`stat_${name}`);
  const picture = add_picture(layer, option, battle.sub_scale);
  const line = add_text(layer, { ...panel_style(mini_info_font_size), ...text_shadow }, 55, 0);
  return { layer, picture, option, line };
}

export function hide_rings(): void {
  set_visible(scene.sprites?.ring1.layer, false);
  set_visible(scene.sprites?.ring2.layer, false);
}

/** Hides the signs of a blow and of its damage, which the hover shows. */
export function hide_forecast(): void {
  set_visible(scene.sprites?.myuron.layer, false);
  set_visible(scene.sprites?.csword.layer, false);
}

/** Turns the ring under the acting stack. */
export function check_animation(): void {
  if (!scene.sprites) return;
  for (const ring of [scene.sprites.ring1, scene.sprites.ring2]) {
    if (!get_visible(ring.layer)) continue;
    ring.r += rotation_ring_speed;
    set_angle(ring.picture, ring.r);
  }
}
