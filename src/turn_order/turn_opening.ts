// Opens the turn of the object that the initiative clock has found. If it is the viewer's, he gets the controls;
// otherwise he loses them.
import { operations } from '../battle/operations.ts';
import { is_visible_element } from '../battle/page/page_elements.ts';
import { getowner } from '../battle/rules/army_control.ts';
import { battle } from '../battle/state.ts';
import { playsound } from '../engine/sound/playsound.ts';
import { show_bar_position } from './bar/bar_nodes.ts';
import { showatb } from './bar/showatb.ts';
import { mark_gate_cells } from './demon_gates.ts';
import { run_clock } from './initiative_clock.ts';
import { leave_targeting } from './targeting.ts';
import { show_ring } from './turn_ring.ts';
import { hide_war_buttons, show_war_buttons } from './war_buttons.ts';
import { reset_hod_data } from './zone_shades.ts';

/**
 * Runs the clock and opens the next turn. Returns the acting object, 0 for none. With `iplus` 0 it stays in its frenzy.
 */
export function calcinitiative(iplus: number): number {
  const next = run_clock(iplus);
  if (next === undefined) return 0;
  if (!battle.command) clear_last_turn(next);
  if (is_for_viewer(next)) open_turn(next);
  else {
    battle.activeobj = 0;
    hide_war_buttons();
    leave_targeting();
  }
  if (next) battle.minmoninit = battle.obj[next].nowinit;
  battle.nowturnobj = next;
  if (battle.command) battle.lastobj = 0; // the ready sound plays again when the turn really begins
  return next;
}

function clear_last_turn(next: number): void {
  if (battle.inserted) {
    reset_hod_data();
    show_ring(next);
  }
  if (is_visible_element('magic_book')) operations.hide_magic_book?.();
  operations.showchat?.(battle.nowturn);
}

const shortest_turn = 5; // seconds; with no more time than this the viewer only watches
const no_time_limit = 900; // seconds

const is_for_viewer = (next: number): boolean =>
  battle.inserted &&
  next > 0 &&
  getowner(battle.obj[next]) === battle.playero &&
  battle.stimer > shortest_turn;

function open_turn(next: number): void {
  const was_scrolled = battle.atbsd > 0 || battle.atb_scroll_x > 0;
  Object.assign(battle, { atbsd: 0, atb_scroll_x: 0, activeobj: next, xr_go: -1, yr_go: -1 });
  battle.shift_button = false;
  show_bar_position();
  if (was_scrolled) showatb(); // nothing else draws the bar when the same turn opens again
  if (battle.command || battle.finished || battle.battle_ended) hide_war_buttons();
  else announce_turn();
  if (battle.obj[next].traits.demonic) mark_gate_cells();
  leave_targeting();
  show_war_buttons();
  if (!battle.someactive) operations.set_cursor?.(0);
}

/** Plays the ready sound, once for each stack that comes up. */
function announce_turn(): void {
  const { stimer, lastobj, activeobj, soundon } = battle;
  if (stimer >= no_time_limit || lastobj === activeobj) return;
  battle.lastobj = activeobj;
  if (soundon) playsound(0, 'readysound', 60);
}
