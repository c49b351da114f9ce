// The help over the field. Its labels say who owns each stack, where the order of turns is shown, and how to play.
import type { BattleObject } from '../../battle/battle_object.ts';
import { operations } from '../../battle/operations.ts';
import { type Controls, ignore_double_click } from '../../battle/page/controls.ts';
import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import { store_badge } from '../../battle/page/store_badge.ts';
import { _REGWAR1 } from '../../battle/rules/battle_type_names.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import { Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import type { Bounds } from '../../engine/draw/node_size.ts';
import { Make_addChild } from '../../engine/draw/node_tree.ts';
import { add_to_depth_order } from '../../field/depth_order.ts';
import { land_overlap } from '../../field/ground/surround.ts';
import { in_front } from '../../field/interface_sprites.ts';
import { scene } from '../../field/scene.ts';
import { field } from '../../field/state.ts';
import { type HelpLabel, type LabelText, make_label, write_label } from './help_label.ts';
import * as texts from './help_texts.ts';

export interface HelpOverlay {
  layer: DrawNode;
  labels: HelpLabel[]; // reused in this order
}

const gold = 0xffe9a6;
const red = 0xff9a8f;
const ivory = 0xfbf3dd;

const shortest_look = 400; // ms: an impatient second tap on the task before it doesn't close the help

let shown_at = 0;

/** Returns true while the help has only just appeared, so that nobody can have read it. */
export const is_help_new = (): boolean => battle.reg_hint_visible && Date.now() - shown_at < shortest_look;

/** Draws the help anew and shows it. The log and the links to the stores would cover the text on how to play. */
export function showreghint(): void {
  scene.reghint ??= make_overlay();
  const { layer, labels } = scene.reghint;
  const shown = [how_to_label(), bar_label(), ...stack_labels()];
  let how_to: Bounds | undefined;
  for (const [i, label] of shown.entries()) {
    labels[i] ??= add_label(layer);
    const place = write_label(labels[i], how_to ? clear_of(how_to, label) : label);
    how_to ??= place;
  }
  for (const [i, label] of labels.entries()) set_visible(label.layer, i < shown.length);
  if (!battle.reg_hint_visible) shown_at = Date.now();
  battle.reg_hint_visible = true;
  set_visible(layer, true);
  hide_button('log_panel');
  hide_button(store_badge);
}

/** Hides the help, and shows again what was hidden for it. */
export function hide_reghint(): void {
  if (!battle.reg_hint_visible) return;
  battle.reg_hint_visible = false;
  set_visible(scene.reghint?.layer, false);
  show_button(store_badge);
  if (battle.show_log && !is_tutorial(battle.btype)) operations.check_short_log?.();
}

function make_overlay(): HelpOverlay {
  const layer = Make_Sprite();
  Make_addChild(scene.unit_layer, layer);
  add_to_depth_order({ layer, z: in_front + 1, inited_show: true }); // above the arrows
  if (!shell.kdv_app_client) show_button('help_button');
  return { layer, labels: [] };
}

function add_label(overlay: DrawNode): HelpLabel {
  const label = make_label();
  Make_addChild(overlay, label.layer);
  return label;
}

/** Returns a font size that is legible on upright phones too, where the field is small. */
const font_size = (design_size: number) => design_size * Math.max(0.4 * battle.MainPixelRatio, field.scaling);

const stack_labels = (): LabelText[] =>
  battle.obj_array
    .map((number) => battle.obj[number])
    .filter(({ nownumber }) => nownumber > 0)
    .flatMap((object) => stack_label(object) ?? []);

/** Army 1 is the viewer's, 2 the enemy's, 3 an ally's. */
function stack_label({ owner, traits, _x, _y }: BattleObject): LabelText | undefined {
  const place = { size: font_size(25), y: _y - field.kletka_height };
  if (owner === 2) {
    if (traits.rock || traits.building) return undefined;
    const text = in_language(traits.hero ? texts.enemy_hero : texts.enemy_stack);
    // Over the hero himself, because his stacks and their labels are beside him
    const x = traits.hero ? Math.min(_x + field.kletka_width / 2, battle.stage_width) : _x;
    return { ...place, text, x, align: 'left', colour: red };
  }
  const is_you = traits.hero || battle.btype === _REGWAR1;
  const words = {
    1: is_you ? texts.own_hero : texts.own_stack,
    3: traits.hero ? texts.allied_hero : texts.allied_stack,
  }[owner];
  return words && { ...place, text: in_language(words), x: _x + 30 * field.scaling, colour: gold };
}

/**
 * Moves a label below the text on how to play if that text would cover it. On upright phones the text is as wide as the
 * field and would cover the labels of the first row.
 */
function clear_of({ x, y, width, height }: Bounds, label: LabelText): LabelText {
  const is_covered = label.x > x && label.x < x + width;
  return is_covered ? { ...label, y: Math.max(label.y, y + height + 12 * field.scaling) } : label;
}

const bar_label = (): LabelText => ({
  text: in_language(texts.turns_bar),
  size: font_size(32),
  x: battle.atbx,
  y: battle.atby,
  align: 'up',
  colour: ivory,
});

const how_to_label = (): LabelText => ({
  text: texts.how_to(),
  size: font_size(32),
  x: battle.stage_width / 2,
  y: 9 * field.scaling + (battle.combat_top ? land_overlap * battle.MainPixelRatio : 0),
  align: 'center',
  colour: ivory,
});

export const help_controls: Controls = { help_button: ignore_double_click(help_button_onRelease) };

export function help_button_onRelease(): void {
  if (battle.reg_hint_visible) hide_reghint();
  else showreghint();
}
