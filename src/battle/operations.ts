// Operations that a folder needs of one further down the list: it calls them through this table.
// `combat_client.ts` fills it; tests put fakes into it. An operation that nobody brings yet is optional here.

import type { Figure } from '../engine/figures/figure.ts';
import type { CellCorners } from '../field/geometry.ts';
import type { BattleObject } from './battle_object.ts';

export interface Operations {
  // Battle objects
  /** Asks whether field and objects are ready; the first yes starts the battle. */
  check_initialized(): void;
  /** Stands a figure on a cell, which may be fractional. */
  set_pole_pos(object: Figure, x: number, y: number, view_def?: number, no_z?: boolean): void;
  get_obj_z(object: Figure, y: number, not_top?: number): number;
  init_filters(object: Figure): void;
  set_number_outside(object: BattleObject): void;
  procceed_data(block: string, anyway?: number, no_atb?: boolean): void;

  // The field
  /** The corners of a cell on the stage. */
  getxa(x: number, y: number): CellCorners;

  // Turn playback
  doComs?(): void;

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
