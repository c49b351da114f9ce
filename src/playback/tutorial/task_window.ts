// The task window `win_Mission`. It shows tutorial hints, the server's quest hints, and the tutorial's messages. While
// it is open, the buttons of a turn stay hidden and quest hints wait in the stream.
import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import { toSafeMarkup } from '../../battle/page/safe_markup.ts';
import { hide_war_buttons } from '../../turn_order/war_buttons.ts';

const element = (id: string) => document.getElementById(id);

/** Shows a task. Its texts are markup in which line feeds begin new lines. The picture stands before the text. */
export function show_task(header: string, text: string, picture?: HTMLElement): void {
  element('mission_header')?.replaceChildren(toSafeMarkup(header));
  const place = element('win_Mission_txt');
  place?.replaceChildren(toSafeMarkup(text));
  if (picture) place?.prepend(picture);
  place?.style.removeProperty('font-size'); // a long text before this one may have been made smaller
  show_button('win_Mission');
}

/** Shows a task and hides the buttons of the turn for it. */
export function interrupt_with_task(header: string, text: string): void {
  hide_button('info_on');
  hide_war_buttons(true);
  show_task(header, text);
}
