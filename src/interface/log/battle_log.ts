// The battle log. Playback writes finished lines into `htmllog`. `showtext` stores them and shows them in the short log
// over the field, in the full log's window, or in the classic chat panel. The tutorial battles have none of the three.
import { is_visible_element, show_button } from '../../battle/page/page_elements.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';
import { html } from '../../battle/texts/html.ts';
import { add_newtext, save_line, write } from './lines.ts';
import { log } from './state.ts';

/**
 * Stores and shows the lines in `htmllog`. Called after every line or group of lines. Text behind the last line end is
 * dropped.
 */
export function showtext(): void {
  const line_end = html('end');
  const lines = battle.htmllog
    .split(line_end)
    .slice(0, -1)
    .map((line) => line + line_end);
  battle.htmllog = '';
  log.log_lines.push(...lines);
  for (const line of lines) save_line({ text: line, type: -1 });
  if (!battle.classic_chat) show_lines(lines);
  else if (lines.length && !battle.android && !is_tutorial(battle.btype)) {
    for (const line of lines) add_newtext('chat_classic_inside', line, 'of_log');
  }
}

/** Rewrites the short log. The full log is too long for that: when its window is open, only the new lines are added. */
function show_lines(new_lines: string[]): void {
  const { short_log_lines_cnt, show_log, btype } = battle;
  const { log_lines, showed_panel } = log;
  log.showed_panel ||= log_lines.length > 0;
  if (is_tutorial(btype)) return;
  if (!showed_panel && log.showed_panel && show_log) show_button('log_panel');
  write_lines('win_ShortLog', log_lines.slice(-short_log_lines_cnt - 1));
  scroll_to_end('win_ShortLog');
  if (!new_lines.length || !is_visible_element('win_FullLog')) return;
  add_newtext('win_FullLog_txt', new_lines.join(''));
  scroll_to_end('win_FullLog_area');
}

export function check_short_log(): void {
  if (!log.log_lines.length || battle.classic_chat) return;
  show_button('log_panel');
  show_lines([]); // also the lines that came while the classic layout showed the log
}

export function show_full_log(): void {
  write_lines('win_FullLog_txt', log.log_lines);
  scroll_to_end('win_FullLog_area');
}

function write_lines(id: string, lines: string[]): void {
  const panel = document.getElementById(id);
  if (panel) write(panel, lines.join(''));
}

function scroll_to_end(id: string): void {
  const area = document.getElementById(id);
  if (area) area.scrollTop = area.scrollHeight;
}
