// Asks the game server at a fixed interval what has happened.

import { mathrandom } from '../numbers.ts';
import { operations } from '../operations.ts';
import { _CRE_INSERT, _QUESTWAR } from '../rules/battle_type_names.ts';
import { shell } from '../shell_border.ts';
import { battle } from '../state.ts';
import { guest_query, hero_war_query, is_nameless, pl_id } from './identity.ts';
import { loader, review_order } from './orders.ts';
import { razbor_data } from './razbor_data.ts';
import { make_request_channel } from './request_channel.ts';

const most_skips = 3;
let patience = most_skips; // number of steps for which a request may stay open

let refresh_f: ReturnType<typeof setInterval> | undefined;
let refresh_data_exits = 0; // number of steps in a row that found a request still open

export const refresh_data = make_request_channel({
  load({ status, text }) {
    patience = Math.max(most_skips, 2 * refresh_data_exits);
    if (status === 200) razbor_data(text);
    review_order();
  },
});

/** Asks at once and then at every interval, until `stop_polling`. */
export function start_polling() {
  stop_polling();
  patience = most_skips;
  get_data();
  refresh_f = setInterval(get_data, battle.refresh_interval);
}

export const stop_polling = () => clearInterval(refresh_f);

/** Does one step of polling. */
export function get_data() {
  if (!battle.was_benchmark) return;
  if (battle.bt_restricted) return operations.set_cursor?.(0);
  refresh_data_exits++;
  if (refresh_data.loading && refresh_data_exits <= patience) return;
  if (loader.loading && refresh_data_exits <= most_skips) return;
  if (battle.btype === _CRE_INSERT && battle.loadedinsertion) return;
  refresh_data_exits = 0;
  // The open request may hang, so a new one takes its place. If the line is only slow, that one needs more time. Its
  // channel ends it in any case after a long silence.
  if (refresh_data.loading) patience *= 2;
  if (battle.finished && battle.initialized) return;
  if (battle.btype === _QUESTWAR || battle.lastturn === -1) battle.show_last_turn = 1;
  take_handed_over_text();
  if (!is_nameless()) refresh_data.get(`${shell.server_name}battle.php?${poll_query()}`);
}

/** Applies the first text of a tutorial battle, which the app's shell hands over. */
function take_handed_over_text() {
  const text = shell.data_string;
  shell.data_string = '';
  if (text) razbor_data(text);
}

function poll_query(): string {
  const { warid, lastturn, lastmess, lastmess2, crclink } = battle;
  const wants_placement = !battle.inserted && !battle.loadedinsertion;
  const wants_lastdata = lastturn === -2 && !battle.show_last_turn;
  return [
    `warid=${warid}&lastturn=${lastturn}&lastmess=${lastmess}&lastmess2=${lastmess2}&rand=${mathrandom()}`,
    hero_war_query(),
    wants_placement ? `&showinsertion=1&pl_id=${pl_id()}` : '',
    wants_lastdata ? '&lastdata=1' : '',
    crclink ? `&show_for_all=${crclink}` : '',
    guest_query(),
  ].join('');
}
