// Operations that a folder needs of one further down the list: it calls them through this table.
// `combat_client.ts` fills it; tests put fakes into it.

import type { Figure } from '../engine/figures/figure.ts';
import type { CellCorners } from '../field/geometry.ts';
import type { Casting } from '../spellbook/visuals/casting.ts';
import type { BattleObject } from './battle_object.ts';

/** What the combat client brings. */
export interface Brought {
  // The entry
  /** Starts a battle in the page; the arguments after the first are those of the last call, `init_params`. */
  show_pole(param: string, ...init_params: unknown[]): void;

  // Battle objects
  /** Asks whether field and objects are ready; the first yes starts the battle. */
  check_initialized(): boolean;
  /** Stands a figure on a cell, which may be fractional. */
  set_pole_pos(object: Figure, x: number, y: number, view_def?: number, no_z?: boolean): void;
  get_obj_z(object: Figure, y: number, not_top?: number): number;
  init_filters(object: BattleObject): void;
  /** Draws the count label anew. */
  set_number(object: BattleObject): void;
  set_number_outside(object: BattleObject): void;
  procceed_data(block: string, anyway?: number, no_atb?: boolean): void;

  // The field
  /** The corners of a cell on the stage. */
  getxa(x: number, y: number): CellCorners;
  /** Shows the ground's status line (big) and its warning line; "" empties them. */
  set_status_text(text: string): void;
  set_warning_text(text: string): void;
  /** Hides the initiative bar's ground. */
  hide_atbg(): void;
  /** Hides the panel that describes a stack under the pointer. */
  hide_mini_info(): void;
  /** Shows the score of a survival battle there. */
  showmitnv(): void;
  /** Takes what the player aims by off the field, because new turns have arrived. */
  prepare_field(): void;
  /** Places what lies over the field and beside it after a layout pass. */
  follow_layout(): void;
  /** Removes the stages of a page element, units and ground, with all that stands on them. */
  remove_stages(cont: string): void;
  /** Takes a new first object block from `got_data`. */
  init_this_obj(): void;

  // Initiative, placement and movement
  /** Runs the initiative clock to the next stack; -1 after new data. */
  calcinitiative(plus: number): number;
  /** Takes the stacks of the placement off the field. */
  clearsteki(): void;
  /** Draws the initiative bar; with a stack as if it waited. */
  showatb(wait?: number, plus?: number): void;
  /** Scrolls the initiative bar by pixels; it does nothing before placement ends. */
  scroll_atb(pixels: number): void;
  /** Places the bar and its cells. */
  atb_scale(): void;
  /** Makes the bar's cells. */
  set_portraits(): void;
  /** Marks where the viewer may place the army. */
  insert_show(): void;
  /** Shades the cells that the acting stack can reach; with a stack also that stack's. */
  createpole2(object: number): void;
  /** Places the ring under the acting stack. */
  scale_ring(): void;
  /** Shows the buttons of the viewer's turn. */
  show_war_buttons(): void;
  /** Hides the turn buttons; wait and defend are only disabled unless all shall go. */
  hide_war_buttons(hide_all: boolean): void;

  // Turn playback
  /** Begins and moves on what the objects shall do; with `leap` it also rebuilds the move zone at once. */
  doComs(leap?: boolean): void;
  /** Opens the tutorial's windows, then takes the next records of the turn-command stream. */
  commandsproc(): void;
  /** Points at what the acting stack can do. */
  show_path_to_enemy(): void;
  /** The viewer's hero is defeated. */
  showlose(): void;

  // Pointer
  set_cursor(code: number): void;
  /** The hover: looks what lies under a point of the stage. */
  onMouseMoveFlash(from_event: false | Event, x: number, y: number): void;
  /** Puts out the cells that the hover has lit. */
  end_light(): void;
  showshadow(object: BattleObject, on: boolean): void;
  /** Refreshes the stacks after turn commands: all, those that took part, or (3) also those that still do. */
  showmap(onlya: boolean | 3): void;
  /** Shows the cell under the pointer; column 0 hides it. */
  show_coords(x: number, y: number): void;

  // Spell book
  hide_magic_book(): void;
  /** Shows the magic book's button, or that of the acting stack's one ability. */
  calcpossiblemagic(): void;
  /** Enables the runes that `runes_enable` allows. */
  prepare_runes(): void;
  reset_temp_magic(): void;
  /** Makes the spell sprites that an object will need; `record` is its text. */
  loadmagic(record: string): void;
  /** Shows the demon gate over a stack that has not come through it yet. */
  checkdemonic(object: number): void;
  /** Shows the traps, mines and storms that a stack has set. */
  checksnares(object: number): void;
  /** Shows a badge over a stack; `yar` is a level of rage, -1 none. */
  showdefwait(object: number, badge: string, yar?: number): void;
  /** Shows the picture of a spell that is cast; 0 when it has none. */
  showmagic(casting: Casting): 0 | 1;
  /** Shows a cloud of a storm on a cell. */
  showstorm(slot: number, name: string, x: number, y: number, track: string, right_now: 0 | 1): 0 | 1;
  /** Makes a spell sprite, or shows it again on a cell. */
  set_spell_data(
    name: string,
    slot: number | '',
    visible: boolean,
    x: number,
    y: number,
    hide_after_use: boolean,
  ): void;
  /** Shows how a chain lightning begins, or how it goes on along its chain. */
  show_chain_lighting(begins?: Casting, chain?: number[]): 0 | 1;

  // Magic
  /** Plays a magic record, 18 characters, in one of 16 animation slots. */
  usemagic(record: string, slot?: number): void;

  // Interface
  /** Decides once how the chat appears, and keeps the site's page arranged. */
  updateChat(): void;
  /** Shows the chat of the turns that have been played. */
  showchat(turn: number): void;
  btn_SendChatMessage_release(): void;
  /** Takes the server's list of those who may command the army. */
  wcontrol_razbor(answer: string): void;
  /** Shows the perks of an army's hero, with pictures below `path`. */
  make_perks_html(owner: number, path: string): void;
  prep_finish(): void;
  /** Moves the finished lines of `htmllog` into the battle log. */
  showtext(): void;
  /** Shows the short log if there is one. */
  check_short_log(): void;
  hidehintarrows(): void;
  /** Places the hint arrows. */
  scale_arrow(): void;
  hide_windows(keep_log: boolean): void;
  /** Hides all buttons; with 'info_on' those of the information mode stay. */
  hide_all_buttons(except?: 'info_on'): void;
  preload_cursors(): void;
  /** Asks whether the player wants sounds. */
  show_sound_dialog(): void;
  /** Counts the turn's time down. */
  check_timer(): void;
  /** Reads the stored preferences. */
  getCookies(): void;
  /** Takes back the touch that waits for its confirmation. */
  cancel_todo_onRelease(): void;
  show_replay_buttons(): void;
  /** Acts as the button of the task window. */
  mission_ok_onRelease(): void;
  /** Closes the result window. */
  finish_battle_close_onRelease(): void;
  /** The heading of an object in its information windows, as markup. */
  get_name_html(object: number): string;
  /** Opens the information window of an object, or the next one about it. */
  show_any_info(object: number): void;
}

/** What the pages around the combat client bring, where they can. */
export interface Awaited {
  // The app's shell brings these, the game's web site does not
  /** Fits the page to a window that was resized or turned. */
  kdv_client_change_meta?(): void;
  /** Goes on to the second battle, which `value`, the faction, chooses, or to the registration. */
  client_load?(tip: 'regwar2' | 'register', value?: number): void;
  /** Loads a page of the site in its window, which stays hidden. */
  InAppBrowser_start?(url: string): void;
  /** Back to the main menu. */
  onBackKeyDown?(): void;
  /** Takes to the alternative start server, once. */
  try_change_reg_server?(): void;
  /** Shows the ring of a tap. */
  kdv_client_global_touchend?(event: MouseEvent | TouchEvent): void;
}

/** Without these nothing can be drawn. The rest may be missing where only rules or the engine run, as in tests. */
type Always =
  | 'show_pole'
  | 'check_initialized'
  | 'set_pole_pos'
  | 'get_obj_z'
  | 'init_filters'
  | 'set_number_outside'
  | 'procceed_data'
  | 'getxa';

export type Operations = Pick<Brought, Always> & Partial<Brought> & Awaited;

export const operations = {} as Operations;
