// The request channels besides polls and orders: fast battle and tutorial statistics, chat, and the control of armies.
import { operations } from '../operations.ts';
import { hide_button, show_button } from '../page/page_elements.ts';
import { shell } from '../shell_border.ts';
import { battle } from '../state.ts';
import { without_chat } from './battle_text.ts';
import { hero_war_query } from './identity.ts';
import { review_order } from './orders.ts';
import { razbor_data } from './razbor_data.ts';
import { type Answer, make_request_channel } from './request_channel.ts';

function take_fast_answer({ status, text }: Answer) {
  if (status !== 200) return;
  if (!battle.battle_ended) take_fast_battle(without_chat(text));
  razbor_data(text);
}

/** Shows that the server has begun or stopped playing the battle by itself. */
function take_fast_battle(text: string) {
  if (text.includes('fast-ok')) show_fast_battle();
  if (text.includes('hide-ok-faststop')) {
    battle.fast_battle_off = false;
    if (battle.fastbut_ok) show_button('fastbattle_on');
    hide_button('fastbattle_off');
    // Turns that are still waiting end as always, and open the next one
    if (!battle.someactive && !battle.command) {
      operations.calcinitiative?.(-1);
      operations.doComs?.(true);
    }
  }
}

/** Notes that the server is playing the battle, and replaces the button that begins this with the one that ends it. */
export function show_fast_battle() {
  battle.fast_battle_off = true;
  show_button('fastbattle_off');
  hide_button('fastbattle_on');
}

const fastloader = make_request_channel({ load: take_fast_answer });
const fastloader2 = make_request_channel({ load: take_fast_answer });

/** Sends a request without occupying the order channel. `query` is the name of the server's script with its keys. */
export const fastloadmy = (query: string) =>
  fastloader.get(`${shell.server_name}${query}${hero_war_query()}`);

/** Like `fastloadmy`, on a second channel. */
export const fastloadmy2 = (query: string) =>
  fastloader2.get(`${shell.server_name}${query}${hero_war_query()}`);

/** Called when a request has ended, with or without an answer. */
type Ended = (has_answer: boolean) => void;
let chat_ended: Ended = () => {};
let wcontrol_ended: Ended = () => {};

const chatloader = make_request_channel({
  load({ status, text }) {
    if (status === 200) razbor_data(text);
    review_order();
    chat_ended(status === 200);
  },
  error: () => chat_ended(false),
});

export function chatloader_load(body: string, ended: Ended): void {
  chat_ended = ended;
  chatloader.post('battle.php', body);
}

const wcontrol_loader = make_request_channel({
  load({ status, text }) {
    if (status === 200) operations.wcontrol_razbor?.(text);
    wcontrol_ended(status === 200);
  },
  error: () => wcontrol_ended(false),
});

export function wcontrol_loadmy(body: string, ended: Ended): void {
  wcontrol_ended = ended;
  wcontrol_loader.post('wcontrol.php', body);
}

/** Aborts all open requests: an answer about this battle must not reach the next one. */
export function drop_side_requests() {
  for (const channel of [fastloader, fastloader2, chatloader, wcontrol_loader]) channel.drop();
}
