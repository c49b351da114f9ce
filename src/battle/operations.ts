// Operations that a folder needs of one further down the list: it calls them through this table.
// `combat_client.ts` fills it; tests put fakes into it. An operation that nobody brings yet is optional here.

import type { Figure } from '../engine/figures/figure.ts';
import type { CellCorners } from '../field/geometry.ts';
import type { BattleObject } from './battle_object.ts';

export interface Operations {
  // The entry
  /** Starts a battle in the page; the arguments after the first are those of the last call, `init_params`. */
  show_pole(param: string, ...init_params: unknown[]): void;

  // Battle objects
  /** Asks whether field and objects are ready; the first yes starts the battle. */
  check_initialized(): void;
  /** Stands a figure on a cell, which may be fractional. */
  set_pole_pos(object: Figure, x: number, y: number, view_def?: number, no_z?: boolean): void;
  get_obj_z(object: Figure, y: number, not_top?: number): number;
  init_filters(object: Figure): void;
  /** Draws the count label anew. */
  set_number?(object: BattleObject): void;
  set_number_outside(object: Figure): void;
  procceed_data(block: string, anyway?: number, no_atb?: boolean): void;

  // The field
  /** The corners of a cell on the stage. */
  getxa(x: number, y: number): CellCorners;
  /** Shows the ground's status line (big) and its warning line; "" empties them. */
  set_status_text?(text: string): void;
  set_warning_text?(text: string): void;
  /** Hides the initiative bar's ground. */
  hide_atbg?(): void;
  /** Hides the panel that describes a stack under the pointer. */
  hide_mini_info?(): void;
  /** Looks at the pointer at once, without waiting for the next tick. */
  check_drawings?(): void;
  /** Hides what the hover shows of a coming blow: `myuron` and `csword`. */
  hide_forecast?(): void;
  /** Hides the ground shadow of the acting stack. */
  hide_active_shadow?(): void;
  /** Removes the stages of a page element, units and ground, with all that stands on them. */
  remove_stages?(cont: string): void;
  /** Takes a new first object block from `got_data`. */
  init_this_obj?(): void;

  // Engine
  /** Ends a figure's sequence at once, without sounds. */
  def_pos?(object: Figure): void;

  // Initiative, placement and movement
  /** Runs the initiative clock to the next stack; -1 after new data. */
  calcinitiative?(plus: number): number;
  /** Takes the stacks of the placement off the field. */
  clearsteki?(): void;
  /** Draws the initiative bar; with a stack as if it waited. */
  showatb?(wait?: number, plus?: number): void;
  /** Scrolls the initiative bar by pixels; it does nothing before placement ends. */
  scroll_atb?(pixels: number): void;
  /** Shows how many cells the initiative bar is scrolled by; "" for none. */
  show_bar_position?(text: string): void;
  /** Sends the placement; `defmode` is appended to the request. */
  confirm_insert2?(defmode: '' | '&defmode=1'): void;
  /** Tries the next placement preset. */
  make_ins_but?(): void;
  /** Merges a placement slot into its partner. */
  combine_army?(slot: number): void;
  /** Opens the window that splits the stack of a slot. */
  prepare_separate?(slot: number, plus: number): void;
  /** Lists in `btns_expand` the action buttons that are shown. */
  check_expand?(): void;
  /** Hides the turn buttons; wait and defend are only disabled unless all shall go. */
  hide_war_buttons?(hide_all: boolean): void;

  // Turn playback
  doComs?(leap?: boolean): void;

  // Pointer
  set_cursor?(code: number): void;
  setshad?(x1: number, y1: number, x2: number, y2: number, visible: boolean): void;
  clearshado?(): void;
  clearpole2?(): void;
  showshadow?(object: BattleObject, on: boolean): void;
  showmitnv?(): void;
  /** Shows the cell under the pointer; column 0 hides it. */
  show_coords?(x: number, y: number): void;

  // Spell book
  reset_temp_magic?(): void;

  // Interface
  prep_finish?(): void;
  showchat?(turn: number): void;
  hidehintarrows?(): void;
  wcontrol_razbor?(answer: string): void;
  clearpole?(): void;

  // The app's shell brings these, the game's web site does not
  /** Goes on to the second battle, which `value`, the faction, chooses, or to the registration. */
  client_load?(tip: 'regwar2' | 'register', value?: number): void;
  /** Opens a page of the site; the window stays hidden unless `kdv_client_browser_need_show` is set. */
  InAppBrowser_start?(url: string): void;
  /** Back to the main menu. */
  onBackKeyDown?(): void;
  /** Takes to the alternative start server, once. */
  try_change_reg_server?(): void;
  /** Shows the ring of a tap. */
  kdv_client_global_touchend?(event: MouseEvent | TouchEvent): void;
}

export const operations = {} as Operations;
