// The sign beside the pointer. It shows what the aimed blow, shot or spell would do: the kills and, below them, the
// damage.
import { original_width } from '../battle/constants.ts';
import { battle } from '../battle/state.ts';
import { uron_outline, uron_scale } from '../battle/texts/uron_style.ts';
import { set_cache } from '../engine/draw/caching.ts';
import { set_scaleX, set_scaleY, set_visible, set_X, set_Y } from '../engine/draw/node_place.ts';
import { get_clientRect, get_width } from '../engine/draw/node_size.ts';
import { get_text, set_strokeThickness, set_text } from '../engine/draw/texts.ts';
import { free_stage } from '../field/free_stage.ts';
import type { ForecastSign } from '../field/interface_sprites.ts';
import { scene } from '../field/scene.ts';
import { field } from '../field/state.ts';

// Size of a cursor, which the sign must not hide
const cursor_width = 20;
const cursor_height = 33;

/** Shows the sign; with `mag` 1 for a spell. */
export function showuron(mag?: 1): void {
  const sign = scene.sprites?.myuron;
  if (!sign) return;
  const scale = uron_scale();
  set_scaleX(sign.myuron2, scale);
  set_scaleY(sign.myuron2, scale);
  write(sign, forecast_lines(mag), scale);
  set_visible(sign.layer, true);
  place(sign, scale);
}

/**
 * Returns kills and damage. In information mode they are those of the stack under the pointer alone, otherwise those of
 * all stacks that are hit.
 */
export function forecast_lines(mag?: 1): [kills: string, damage: string] {
  const range = (least: number, greatest: number) =>
    least === greatest ? String(least) : `${least} - ${greatest}`;
  if (mag === 1) return [String(battle.Totalmagickills), String(battle.Totalmagicdamage)];
  const { Uronkills, Uronkills2, PhysicalDamage, PhysicalDamage2 } = battle;
  if (battle.ctrldown) return [range(Uronkills, Uronkills2), range(PhysicalDamage, PhysicalDamage2)];
  const { tUronkills, tUronkills2, tPhysicalDamage, tPhysicalDamage2 } = battle;
  return [range(tUronkills, tUronkills2), range(tPhysicalDamage, tPhysicalDamage2)];
}

/** Writes both lines. Texts are costly to draw, so they are left alone while they stay the same. */
function write({ layer, line1, line2 }: ForecastSign, lines: [string, string], scale: number): void {
  const [kills, damage] = lines.map((line) => `${line} `);
  if (get_text(line1) === kills && get_text(line2) === damage) return;
  set_cache(layer, false);
  set_text(line1, kills);
  set_text(line2, damage);
  const outline = Math.round(uron_outline() * Math.min(1, scale));
  set_strokeThickness(line1, outline);
  set_strokeThickness(line2, outline);
}

/** Returns the part of the stage that stays visible while a long press enlarges the field. */
function part_in_sight() {
  const { stage_width, stage_height, combat_zoom, combat_zoom_point: point } = battle;
  const rest = 1 - 1 / combat_zoom;
  const [left, top] = [point.x * rest, point.y * rest];
  return { left, top, right: left + stage_width / combat_zoom, bottom: top + stage_height / combat_zoom };
}

/**
 * Places the sign below the mouse pointer or above the finger. It stays within the field and never covers the
 * initiative bar.
 */
function place({ layer, myuron2 }: ForecastSign, scale: number): void {
  const { android, scr_xmouse, scr_ymouse, pole_left, pole_right, atby, stage_width, stage_height } = battle;
  const sight = part_in_sight();
  const bounds = get_clientRect(myuron2);
  const drawn = battle.currentTip === 1 ? scale : 1; // WebGL measures a node before its own scale
  const is_wide_phone = android && stage_width > stage_height;
  const field_width = original_width - (is_wide_phone ? pole_left + pole_right : 0);

  const from_pointer = Math.min(scr_xmouse, field_width * field.scaling - get_width(layer));
  const width = 1.1 * drawn * bounds.width;
  const height = 1.2 * drawn * bounds.height;
  const highest = Math.max(sight.top, free_stage().top) + 3;
  const wanted = android
    ? Math.max(highest, scr_ymouse - 4 * cursor_height * scale)
    : scr_ymouse + 1.5 * cursor_height * scale;
  const y = Math.min(wanted, atby - height, sight.bottom - height);
  const is_covered = android ? y + height > scr_ymouse : y < wanted;
  let x = from_pointer - cursor_width * scale;
  // Where the finger or the cursor would cover it, it stands beside them
  if (is_covered) {
    const beside = scr_xmouse - 2 * cursor_width * scale - width;
    x = beside > sight.left ? beside : scr_xmouse + 2 * cursor_width * scale;
  }
  set_X(layer, Math.round(Math.min(x, sight.right - width)));
  set_Y(layer, Math.round(y));
}
