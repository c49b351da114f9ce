// The ten rune buttons: in a scroll on touch screens, in a window of their own on a desktop. Button 10 is rune 0.

import { desktop_runes } from '../../battle/constants.ts';
import { host_page } from '../../battle/host_page.ts';
import { hide_groups } from '../../battle/page/control_groups.ts';
import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { custommagic } from '../abilities/custommagic.ts';

const buttons = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

const uses_window = (): boolean => !battle.android && Boolean(desktop_runes);

/** Enables the runes that the acting stack may use. */
export function prepare_runes(): void {
  const size = `${rune_size()}px`;
  if (uses_window()) limit_size('rune_expand', size);
  for (const button of buttons) {
    const is_usable = Boolean(battle.runes_enable[button % 10]);
    if (uses_window()) {
      limit_size(`rune${button}d`, size);
      document.getElementById(`rune${button}d`)?.classList.toggle('btn_disabled', !is_usable);
      continue;
    }
    document.getElementById(`rune${button}_img`)?.style.setProperty('opacity', is_usable ? '' : '0.25');
    const control = document.getElementById(`rune${button}`);
    if (control) control.className = is_usable ? 'spell_btn' : '';
  }
}

/** Returns the size (px) at which the buttons fit below one another, and below the info button if that is shown. */
function rune_size(): number {
  const info = battle.buttons_visible.info_on ? document.getElementById('info_on') : null;
  const above = info ? info.offsetTop + info.offsetHeight + 33 : 225;
  return Math.round((window.innerHeight - above) / 12);
}

function limit_size(id: string, size: string): void {
  const control = document.getElementById(id);
  if (control) Object.assign(control.style, { maxWidth: size, maxHeight: size });
}

/** Uses the rune of the released button. Returns false when the stack can't use it. */
export function release_rune(event: Event): boolean {
  const rune = Number((event.currentTarget as HTMLElement).id.match(/\d+/)) % 10;
  if (!battle.runes_enable[rune]) return false;
  rune_button_off_onRelease(event);
  custommagic(`rune${rune}`);
  return true;
}

export function rune_button_onRelease(): void {
  show_button('scroll_runes');
  hide_button('rune_button');
  show_button('rune_off_button');
}

/** Closes the scroll. There is no event when the keyboard does it. */
export function rune_button_off_onRelease(event?: Event): void {
  hide_groups('rune_scroll');
  if (!uses_window()) show_button('rune_button');
  if (event) host_page.hide_kdv_hint?.(event, true);
}

/** Folds the desktop's window up, or unfolds it. */
export function rune_scroll_show_hide_release({ currentTarget }: Event): void {
  const header = currentTarget as HTMLElement;
  for (const sign of header.querySelectorAll<HTMLElement>('.plus')) sign.hidden = !sign.hidden;
  if (header.nextElementSibling) slide(header.nextElementSibling as HTMLElement);
  const panel = document.getElementById('win_RunesDesktop');
  const is_folded = panel?.classList.contains('window_RuneClassic_Collapsed') ?? false;
  panel?.classList.toggle('window_RuneClassic', is_folded);
  panel?.classList.toggle('window_RuneClassic_Collapsed', !is_folded);
}

const slide_time = 150; // ms

function slide(content: HTMLElement): void {
  const opens = content.hidden;
  content.hidden = false;
  const open = { height: `${content.offsetHeight}px`, overflow: 'hidden' };
  const shut = { height: '0', overflow: 'hidden' };
  content.animate(opens ? [shut, open] : [open, shut], slide_time).onfinish = () => {
    content.hidden = !opens;
  };
}
