// The short battle log above the field. The layout first leaves room for the log, which then takes whatever is free.
import { width_when_shown } from '../../battle/page/page_elements.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';

const element = (id: string) => document.getElementById(id);

/** Returns the height that the log should have if there is room, in CSS px. */
export function wanted_log_height(): number {
  const probe = element('log_panel_tester');
  if (!probe || battle.classic_chat || is_tutorial(battle.btype)) return 0;
  probe.style.display = 'block';
  const height = probe.offsetHeight;
  probe.style.display = 'none';
  return height;
}

/** Sizes the log's panel; `wanted` comes from `wanted_log_height`. */
export function lay_out_short_log(scaling: number, wanted: number): void {
  const panel = element('log_panel');
  const text = element('win_ShortLog');
  if (!panel || !text) return;
  const { android, combat_top, MainPixelRatio, pole_top } = battle;
  const width = battle.stage_width / MainPixelRatio;
  const is_portrait = battle.stage_width < battle.stage_height;
  const wide = Math.min((is_portrait ? 0.9 : 0.7) * width, width - 2 * width_when_shown('info_off') - 30);
  const above_field = Math.floor((pole_top * scaling * 0.6) / MainPixelRatio);
  const is_narrow = above_field > combat_top && !is_portrait;
  const above_canvas = is_narrow ? 0 : Math.min(combat_top, android ? wanted * 2 : wanted);
  const height = Math.max(above_canvas, above_field);

  const smallest = android ? 9 : 11;
  const lines = is_portrait ? 7 : !android && height / 5 >= smallest ? 5 : 4;
  const font_size = Math.max(smallest, Math.round(height / lines));
  const fitting = Math.max(2, Math.floor(height / font_size) - 1);
  battle.short_log_lines_cnt = fitting + 2;

  const panel_width = is_narrow && !(android && fitting === 2) ? 0.4 * width : wide;
  const under_notch = is_portrait ? shell.notch_width * scaling : 0;
  Object.assign(panel.style, {
    width: `${Math.round(panel_width)}px`,
    height: `${height + under_notch}px`,
    fontSize: '100%',
  });
  Object.assign(text.style, {
    fontSize: `${font_size}px`,
    height: `${height - 5}px`,
    paddingTop: `${under_notch}px`,
  });
  text.scrollTop = text.scrollHeight; // the newest line stays in sight when the room changes
}
