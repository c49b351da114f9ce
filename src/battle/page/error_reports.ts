// Reports failures of the program to the start server and shows them to the player. The program then goes on.
import { make_request_channel } from '../server/request_channel.ts';
import { shell } from '../shell_border.ts';
import { battle } from '../state.ts';

/** Carries requests whose answers aren't read. A new request replaces one that is still open. */
const postloader = make_request_channel();

export const postloader_load = (address: string, body: string) => postloader.post(address, body);

/**
 * Reports and shows a failure, given as its message or its stack trace. The same text is only reported once per battle,
 * because every tick may fail in the same way.
 */
export function my_alert(text: string) {
  if (battle.shown_failures.includes(text)) return;
  battle.shown_failures.push(text);
  const { warid, lastturn } = report_failure(text);
  window.alert(`${warid} ${lastturn} ${text}`);
}

/** Reports a failure without showing it. Call it directly where the player already gets another message. */
export function report_failure(text: string) {
  console.error(text);
  const known = shell.war_start_time !== undefined;
  const warid = known ? battle.warid : -1;
  const lastturn = known ? battle.lastturn : 0;
  const agent = shell.kdv_app_client ? `${navigator.userAgent} ` : '';
  const report = `${agent}warid=${warid}&lastturn=${lastturn}&tip=${battle.currentTip}&error=${text}`;
  // A server text that was cut short may contain half a character, which can't be encoded.
  const body = encodeURI(report.replace(/\p{Surrogate}/gu, '\uFFFD'));
  postloader_load(`${shell.kdv_reg_server}save_html5_error.php`, body);
  return { warid, lastturn };
}

/** Returns the text of a caught failure for `my_alert`. */
export const failure_text = (failure: unknown) =>
  failure instanceof Error ? (failure.stack ?? failure.message) : String(failure);
