// The table through which a folder calls operations of folders further down the list in ARCHITECTURE.md.
// `combat_client.ts` fills it; tests put fakes into it.

import type { Figure } from '../engine/figures/figure.ts';
import type { CellCorners } from '../field/geometry.ts';
import type { Casting } from '../spellbook/visuals/casting.ts';
import type { BattleObject } from './battle_object.ts';

/** The operations that the combat client provides. */
export interface Brought {
  // Entry point
  /** Starts a battle in the page. The arguments after the first repeat those of the last call, `init_params`. */
  show_pole(param: string, ...init_params: unknown[]): void;

  // Battle objects
  /** Returns whether field and objects are ready. The first time that they are, it starts the battle. */
  check_initialized(): boolean;
  /** Places a figure on a cell. The position may be fractional. */
  set_pole_pos(object: Figure, x: number, y: number, view_def?: number, no_z?: boolean): void;
  get_obj_z(object: Figure, y: number, not_top?: number): number;
  init_filters(object: BattleObject): void;
  /** Redraws the count label. */
  set_number(object: BattleObject): void;
  set_number_outside(object: BattleObject): void;
  procceed_data(block: string, anyway?: number, no_atb?: boolean): void;

  // The field
  /** Returns the corners of a cell on the stage. */
  getxa(x: number, y: number): CellCorners;
  /** Writes the status line, the bigger of the two lines on the ground; "" clears it. */
  set_status_text(text: string): void;
  /** Writes the warning line on the ground; "" clears it. */
  set_warning_text(text: string): void;
  /** Hides the initiative bar's ground. */
  hide_atbg(): void;
  /** Hides the panel that describes a stack under the pointer. */
  hide_mini_info(): void;
  /** Shows the score of a survival battle in that panel. */
  showmitnv(): void;
  /** Clears everything on the field that helps the player to aim, because new turns have arrived. */
  prepare_field(): void;
  /** After a layout pass, places everything that lies over the field and beside it. */
  follow_layout(): void;
  /** Removes both stages of a page element, units and ground, with everything on them. */
  remove_stages(cont: string): void;
  /** Applies a new first object block from `got_data`. */
  init_this_obj(): void;

  // Initiative, placement and movement
  /** Runs the initiative clock to the next stack and returns its number. `plus` is -1 after new data. */
  calcinitiative(plus: number): number;
  /** Ends an effect of an object. `eff` is its value. */
  dispelmagic(object: number, code: string, eff: number): void;
  /** Removes the stacks of the placement from the field. */
  clearsteki(): void;
  /** Draws the initiative bar. With a stack's number in `wait`, it shows the order of turns if that stack waited. */
  showatb(wait?: number, plus?: number): void;
  /** Scrolls the initiative bar by design pixels. Does nothing before the placement has ended. */
  scroll_atb(pixels: number): void;
  /** Places the bar and its cells. */
  atb_scale(): void;
  /** Makes the bar's cells. */
  set_portraits(): void;
  /** Marks the cells on which the viewer may place the army. */
  insert_show(): void;
  /** Shades the cells that the acting stack can reach and, unless `object` is 0, those that this stack can reach. */
  createpole2(object: number): void;
  /** Places the ring under the acting stack. */
  scale_ring(): void;
  /** Shows the buttons of the viewer's turn. */
  show_war_buttons(): void;
  /** Hides the buttons of the turn. Without `hide_all`, wait and defend are only disabled. */
  hide_war_buttons(hide_all: boolean): void;

  // Turn playback
  /** Starts and continues the objects' actions. With `leap` it also rebuilds the move zone at once. */
  doComs(leap?: boolean): void;
  /** Opens the tutorial's windows, then takes the next records of the turn-command stream. */
  commandsproc(): void;
  /** Shows a beginner with arrows what the acting stack can do. */
  show_path_to_enemy(): void;
  /** Shows that the viewer's army is defeated. */
  showlose(): void;

  // Pointer
  set_cursor(code: number): void;
  /** Runs the hover: finds out what lies under a point of the stage. */
  onMouseMoveFlash(from_event: false | Event, x: number, y: number): void;
  /** Removes the light from the cells that the hover has lit. */
  end_light(): void;
  showshadow(object: BattleObject, on: boolean): void;
  /**
   * Refreshes the stacks after turn commands: all of them, with true only those that took part, and with 3 also those
   * whose animation has ended.
   */
  showmap(onlya: boolean | 3): void;
  /** Shows the coordinates of the cell under the pointer; column 0 hides them. */
  show_coords(x: number, y: number): void;

  // Spell book
  hide_magic_book(): void;
  /** Shows the button of the magic book, or of the acting stack's ability if it has only one. */
  calcpossiblemagic(): void;
  /** Enables the runes that `runes_enable` allows. */
  prepare_runes(): void;
  reset_temp_magic(): void;
  /** Makes the spell sprites that an object will need. `record` is the text of its object record. */
  loadmagic(record: string): void;
  /** Shows the demon gate over a stack that has not come through it yet. */
  checkdemonic(object: number): void;
  /** Shows the traps, mines and storms that a stack has set. */
  checksnares(object: number): void;
  /** Shows a badge over a stack; `yar` is a level of rage, -1 none. */
  showdefwait(object: number, badge: string, yar?: number): void;
  /** Shows the picture of a spell that is being cast. Returns 0 when the spell has none. */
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
  /** Shows the beginning of chain lightning or, with `chain`, its path from target to target. */
  show_chain_lighting(begins?: Casting, chain?: number[]): 0 | 1;

  // Magic
  /** Plays a magic record, 18 characters, in one of 16 animation slots. */
  usemagic(record: string, slot?: number): void;

  // Interface
  /** Sets up the chat once, and keeps the layout of the site's page up to date. */
  updateChat(): void;
  /** Shows the chat messages of turns that have been played. */
  showchat(turn: number): void;
  btn_SendChatMessage_release(): void;
  /** Reads the server's list of the players who may command the army. */
  wcontrol_razbor(answer: string): void;
  /** Shows the perks of an army's hero, with pictures from the folder `path`. */
  make_perks_html(owner: number, path: string): void;
  prep_finish(): void;
  /** Moves the finished lines of `htmllog` into the battle log. */
  showtext(): void;
  /** Shows the short log if it has any lines. */
  check_short_log(): void;
  hidehintarrows(): void;
  /** Hides the help over the field. */
  hide_reghint(): void;
  /** Places the hint arrows. */
  scale_arrow(): void;
  hide_windows(keep_log: boolean): void;
  /** Hides all buttons. With 'info_on' those of the information mode stay. */
  hide_all_buttons(except?: 'info_on'): void;
  preload_cursors(): void;
  /** Asks whether the player wants sounds. */
  show_sound_dialog(): void;
  /** Updates the countdown of the turn. */
  check_timer(): void;
  /** Reads the stored preferences. */
  getCookies(): void;
  /** Cancels the touch action that is waiting for its confirmation. */
  cancel_todo_onRelease(): void;
  show_replay_buttons(): void;
  /** Does what the button of the task window does. */
  mission_ok_onRelease(): void;
  /** Closes the result window. */
  finish_battle_close_onRelease(): void;
  /** Returns the heading of an object in its information windows, as markup. */
  get_name_html(object: number): string;
  /** Opens the information window of an object or, when that is open, the next one about it. */
  show_any_info(object: number): void;
}

/** The operations that the pages around the combat client provide. Not every page has them all. */
export interface Awaited {
  // The app's shell provides these, the game's web site doesn't
  /** Fits the page to a window that has been resized or turned. */
  kdv_client_change_meta?(): void;
  /** Goes on to the second battle, with the faction `value`, or to the registration. */
  client_load?(tip: 'regwar2' | 'register', value?: number): void;
  /** Loads a page of the site in the site's window, which stays hidden. */
  InAppBrowser_start?(url: string): void;
  /** Returns to the main menu. */
  onBackKeyDown?(): void;
  /** Switches to the alternative start server, once. */
  try_change_reg_server?(): void;
  /** Shows the ring of a tap. */
  kdv_client_global_touchend?(event: MouseEvent | TouchEvent): void;
}

/**
 * Operations without which nothing can be drawn. The others may be missing where only rules or the engine run, as in
 * tests.
 */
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
