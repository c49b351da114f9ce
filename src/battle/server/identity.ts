// Who the client is to the game server.
import { shell } from '../shell_border.ts';
import { battle } from '../state.ts';
import type { Answer } from './request_channel.ts';

/** The first tutorial battle has neither player nor battle number until its first order is answered. */
export const is_nameless = () => battle.warid === -1 && battle.player === -1;

/** The player in whose name requests go out: whose army the viewer commands, else the viewer. */
export const pl_id = (): number => (battle.player2 > 0 ? battle.player2 : (battle.player ?? 0));

/** Takes player, battle number and guest's proof from an answer that brings them. */
export function take_identity({ kdv_pl_id, kdv_war_id, kdv_demo_pl_id_hash }: Answer['headers']) {
  if (kdv_pl_id !== undefined) battle.player = Number(kdv_pl_id);
  if (kdv_war_id !== undefined) battle.warid = Number(kdv_war_id);
  if (kdv_demo_pl_id_hash !== undefined) battle.kdv_demo_pl_id_hash = kdv_demo_pl_id_hash;
}

// The server reads these values as they are: nothing is escaped.

export const hero_war_query = () =>
  battle.is_howar ? `&heroid=${battle.heroid}&access_code=${battle.access_code}` : '';

export const guest_query = () =>
  battle.kdv_demo_pl_id_hash ? `&kdv_demo_pl_id_hash=${battle.kdv_demo_pl_id_hash}` : '';

/** Asks the start server for a battle of the tutorial, which begins with the player's first order. */
export const first_step_query = () =>
  is_nameless() ? `&mobile_app_first_step=1${shell.small_reg_field ? '&small_field=1' : ''}` : '';
