// Failures of the program: reported to the start server, then shown to the player, after which it goes on.
import { make_request_channel } from '../server/request_channel.ts';
import { shell } from '../shell_border.ts';
import { battle } from '../state.ts';

/** Carries requests whose answers nobody reads; a new one takes the place of the one still out. */
const postloader = make_request_channel();

export const postloader_load = (address: string, body: string) => postloader.post(address, body);

/** Reports and shows a failure: its message or its stack text. Only once in a battle: every tick may fail alike. */
export function my_alert(text: string) {
  if (battle.shown_failures.includes(text)) return;
  battle.shown_failures.push(text);
  const { warid, lastturn } = report_failure(text);
  window.alert(`${warid} ${lastturn} ${text}`);
}

/** Alone where the player is told in other words. */
export function report_failure(text: string) {
  console.error(text);
  const known = shell.war_start_time !== undefined;
  const warid = known ? battle.warid : -1;
  const lastturn = known ? battle.lastturn : 0;
  const agent = shell.kdv_app_client ? `${navigator.userAgent} ` : '';
  const report = `${agent}warid=${warid}&lastturn=${lastturn}&tip=${battle.currentTip}&error=${text}`;
  // Half a character, as a cut server text may hold it, cannot be encoded.
  const body = encodeURI(report.replace(/\p{Surrogate}/gu, '\uFFFD'));
  postloader_load(`${shell.kdv_reg_server}save_html5_error.php`, body);
  return { warid, lastturn };
}

/** What a caught failure says of itself, for `my_alert`. */
export const failure_text = (failure: unknown) =>
  failure instanceof Error ? (failure.stack ?? failure.message) : String(failure);
