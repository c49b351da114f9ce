// The panel beside the initiative bar: shows the values of the stack under the pointer, or the score of a survival
// battle.
import type { BattleObject } from '../battle/battle_object.ts';
import { mini_info_font_size } from '../battle/constants.ts';
import { is_survival } from '../battle/rules/battle_types.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { next_rage_level } from '../battle/rules/rage_levels.ts';
import { battle } from '../battle/state.ts';
import { set_scaleX, set_scaleY, set_visible, set_X, set_Y } from '../engine/draw/node_place.ts';
import { get_height, get_width } from '../engine/draw/node_size.ts';
import { set_fontSize, set_strokeThickness, set_text } from '../engine/draw/texts.ts';
import type { PanelRow } from './interface_sprites.ts';
import { scene } from './scene.ts';
import { field } from './state.ts';

type Row = keyof typeof scene.sprites.mini_info_panel.rows;
type Line = [row: Row, text: string];

const most_rows = 3;

/** Returns what the panel shows for an object, in the order of its rows. */
export function mini_info_lines(object: BattleObject): Line[] {
  const { traits, nowhealth, maxhealth, nowmanna, maxmanna, shots } = object;
  const lines: Partial<Record<Row, string>> = {};
  const mana = `${nowmanna}/${maxmanna}`;
  if (traits.hero) {
    const percent = effect_value(object, 'tur');
    if (nowmanna > 0 || maxmanna > 0) lines.mana = mana;
    if (percent !== undefined) lines.tnv = `${percent}%`;
  } else {
    const rage = effect_value(object, 'rag') ?? 0;
    lines.health = `${nowhealth}/${maxhealth}`;
    if (traits.ragingblood) lines.blood = `${rage} / ${next_rage_level(rage)}`;
    if (traits.caster && !traits.randomcasterd && !traits.crystal) lines.mana = mana;
    if (traits.shooter && !traits.shadowattack && shots > 0) lines.arrow = String(shots);
  }
  const order: Row[] = ['tnv', 'wave', 'health', 'blood', 'mana', 'arrow'];
  return order.flatMap((row): Line[] => (lines[row] ? [[row, lines[row]]] : [])).slice(0, most_rows);
}

export function showmi(number: number): void {
  const object = battle.obj[number];
  if (!scene.sprites || !object?.mvisible || object.nownumber <= 0) return;
  open_panel(mini_info_lines(object), (row, i) => {
    set_Y(row.layer, 40 * i - 5);
    fit_text(row, 180);
  });
}

/** Hides the panel when the pointer is on no stack. In a survival battle it shows the score again. */
export function hide_mini_info(): void {
  set_visible(scene.sprites?.mini_info_panel.layer, false);
  if (is_survival(battle.btype)) showmitnv();
}

/** Shows the score and the wave of a survival battle. */
export function showmitnv(): void {
  const { tnvscore, tnvwave } = battle;
  if (!scene.sprites || !tnvscore) return;
  const lines: Line[] = [
    ['tnv', ` ${tnvscore}`],
    ['wave', ` ${tnvwave}`],
  ];
  open_panel(lines, (row, i) => {
    set_X(row.layer, 5);
    set_Y(row.layer, 60 * i + 5);
    fit_text(row, 175);
  });
}

function open_panel(lines: Line[], arrange: (row: PanelRow, i: number) => void): void {
  const { layer, name_text, rows } = scene.sprites.mini_info_panel;
  mini_info_panel_scale();
  set_text(name_text, '');
  for (const row of Object.values(rows)) set_visible(row.layer, false);
  lines.forEach(([name, text], i) => {
    set_text(rows[name].line, text);
    arrange(rows[name], i);
    set_visible(rows[name].layer, true);
  });
  set_visible(layer, true);
}

/** Puts the panel to the right of the initiative bar, level with its top. */
export function mini_info_panel_scale(): void {
  const { stage_width, scr_left, scr_right, scr_top, atb_width, atb_scaling, atb_count, atb_top } = battle;
  const { layer } = scene.sprites.mini_info_panel;
  const half_bar = ((atb_width * atb_scaling * atb_count) / 2) * field.scaling;
  set_X(layer, (stage_width - scr_left - scr_right) / 2 + scr_left + half_bar + 6);
  set_Y(layer, scr_top + field.pole_top_now + field.pole_height + atb_top * field.scaling);
  set_scaleX(layer, field.scaling * atb_scaling);
  set_scaleY(layer, field.scaling * atb_scaling);
}

/** Shrinks a text that is wider than `widest`, and centres it vertically in its row. */
function fit_text({ line }: PanelRow, widest: number): void {
  let size = mini_info_font_size;
  set_fontSize(line, size);
  const full_height = get_height(line);
  while (get_width(line) > widest && size > 3) set_fontSize(line, --size);
  set_strokeThickness(line, (size / mini_info_font_size) * battle.miniinfo_stroke_width);
  set_Y(line, 5 + Math.floor((full_height - get_height(line)) / 2));
}
