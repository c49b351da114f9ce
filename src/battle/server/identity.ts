// How the client identifies its player and its battle to the game server.
import { shell } from '../shell_border.ts';
import { battle } from '../state.ts';
import type { Answer } from './request_channel.ts';

/**
 * Returns true while player and battle have no numbers yet: in the first tutorial battle, until its first order is
 * answered.
 */
export const is_nameless = () => battle.warid === -1 && battle.player === -1;

/** Returns the player in whose name requests are sent: the one whose army the viewer commands, or else the viewer. */
export const pl_id = (): number => (battle.player2 > 0 ? battle.player2 : (battle.player ?? 0));

/** Takes player number, battle number and the guest's proof of identity from the headers of an answer that has them. */
export function take_identity({ kdv_pl_id, kdv_war_id, kdv_demo_pl_id_hash }: Answer['headers']) {
  if (kdv_pl_id !== undefined) battle.player = Number(kdv_pl_id);
  if (kdv_war_id !== undefined) battle.warid = Number(kdv_war_id);
  if (kdv_demo_pl_id_hash !== undefined) battle.kdv_demo_pl_id_hash = kdv_demo_pl_id_hash;
}

// The server reads the values of these queries as they are, so nothing is escaped.

export const hero_war_query = () =>
  battle.is_howar ? `&heroid=${battle.heroid}&access_code=${battle.access_code}` : '';

export const guest_query = () =>
  battle.kdv_demo_pl_id_hash ? `&kdv_demo_pl_id_hash=${battle.kdv_demo_pl_id_hash}` : '';

/** Asks the start server, together with the player's first order, to begin the first tutorial battle. */
export const first_step_query = () =>
  is_nameless() ? `&mobile_app_first_step=1${shell.small_reg_field ? '&small_field=1' : ''}` : '';
