// What the battle page does by itself: it opens and closes chat and log, moves its sliders, and arranges itself for the
// layout that the player has chosen. What it does for the combat client goes into `host_page`.
import { host_page } from '../battle/host_page.ts';
import { setCookies } from '../battle/page/cookies.ts';
import { hide_button, show_button } from '../battle/page/page_elements.ts';
import { battle } from '../battle/state.ts';
import { check_newmess } from '../interface/chat/chat_panel.ts';
import { point_at_open_chat } from '../interface/chat/chat_setup.ts';
import { chat } from '../interface/chat/state.ts';
import { show_next_info } from '../interface/info/show_any_info.ts';
import { show_full_log } from '../interface/log/battle_log.ts';
import { music_volume_update, sound_volume_update } from '../interface/settings/volumes.ts';
import { hide_windows } from '../interface/windows.ts';
import { slider_update } from '../turn_order/placement/split_window.ts';
import { in_both_languages } from './buttons.ts';
import { hide_hint, listen_for_hints } from './hints.ts';

const element = (id: string) => document.getElementById(id)!;

/**
 * Remembers whether the chat is open, so that it is open in the next battle too. Phones don't store this, because there
 * the chat covers the buttons of the turn.
 */
function remember_chat(opened: 0 | 1): void {
  chat.chat_opened = opened;
  if (!battle.android) setCookies('combat_chat_opened', opened);
}

function open_chat(): void {
  remember_chat(1);
  hide_button('area_chat_header_area');
  show_button('area_chat');
  element('area_chat').style.display = 'block'; // the client checks this value to see whether the chat is open
  point_at_open_chat();
  check_newmess();
}

function close_chat(): void {
  remember_chat(0);
  hide_button('area_chat');
  show_button('area_chat_header_area');
}

/** Escape in the chat closes the chat, besides everything that it closes elsewhere. */
function close_chat_by_key(event: KeyboardEvent): void {
  if (event.key !== 'Escape') return;
  event.preventDefault();
  (event.target as HTMLElement).blur();
  close_chat();
}

function open_full_log(): void {
  hide_windows();
  hide_button('log_panel');
  show_button('win_FullLog');
  show_full_log();
}

/** The controls that the page handles itself, by element id. Their functions run on release. */
const own_controls: Record<string, () => void> = {
  area_chat_header_area: open_chat,
  chat_panelClose_btn: close_chat,
  log_panel: open_full_log,
  open_full_log,
  close_full_log: () => hide_windows(),
  btn_defeat: () => element('win_dialog').classList.add('asks_for_surrender'),
  btn_effects_info_hero2: show_next_info,
  close_hero_card: () => hide_button('win_InfoHero2'),
};

function move_slider({ target }: Event): void {
  if (!(target instanceof HTMLInputElement) || target.type !== 'range') return;
  const value = Number(target.value);
  if ('slider' in target.dataset) slider_update(target, value);
  if (target.hasAttribute('soundvol_slider')) sound_volume_update(value, true);
  if (target.hasAttribute('musicvol_slider')) music_volume_update(value, true);
}

/** Colours each slider gold up to its knob. */
function gild_sliders(holder: HTMLElement): void {
  for (const slider of holder.querySelectorAll<HTMLInputElement>('.slider')) {
    const share =
      (Number(slider.value) - Number(slider.min)) / (Number(slider.max) - Number(slider.min) || 1);
    slider.style.setProperty('--share', String(share));
  }
}

const little_time = 10; // s

function warn_of_time(): void {
  const timer = element('timer');
  timer.classList.toggle('little_time', Number(timer.textContent) <= little_time);
}

/** A button that takes the place of the one just pressed, such as "Play" after "Pause", is there at once. */
function end_entry({ currentTarget }: Event): void {
  for (const animation of (currentTarget as HTMLElement).getAnimations({ subtree: true })) {
    if (animation instanceof CSSAnimation && animation.animationName === 'come_in') animation.finish();
  }
}

const most_slots = 7; // placement slots that leave room for buttons beside them

/**
 * Arranges the page for the current layout. The client calls this before it lays out the field, which gets the space
 * that the page leaves.
 */
function arrange(): void {
  const { classList, parentElement: holder } = element('full_container');
  holder!.style.setProperty('--rows_per_column', String(battle.defyn / (battle.defxn - 2)));
  classList.toggle('classic_layout', Boolean(battle.classic_chat));
  classList.toggle('touch_layout', Boolean(battle.android));
  classList.toggle('long_army', battle.stackcount > most_slots);
  if (chat.no_chat) hide_button('area_chat');
}

export function listen_to_page(holder: HTMLElement): void {
  for (const [id, act] of Object.entries(own_controls)) element(id).addEventListener('mouseup', act);
  element('area_chat').addEventListener('keydown', close_chat_by_key);
  holder.querySelector('.turn_buttons')!.addEventListener('mouseup', end_entry);
  const gild = () => gild_sliders(holder);
  element('full_container').addEventListener('input', (event) => {
    move_slider(event);
    gild();
  });
  // The client sets the sliders when it opens their window, which happens on a release
  element('full_container').addEventListener('mouseup', () => requestAnimationFrame(gild));
  element('full_container').addEventListener('change', gild, true);
  new MutationObserver(warn_of_time).observe(element('timer'), { childList: true });
  // The client asks for no arrangement in the tutorial battles. The canvas comes when their parameters are known.
  new MutationObserver(arrange).observe(element('pole'), { childList: true });
  listen_for_hints(element('full_container'));
  Object.assign(host_page, {
    ...{ updateOrientation: arrange, open_chat, hide_kdv_hint: hide_hint },
    abil_desc: {}, // has no texts, but lets the client list the spells of a caster
    loc_effects_button: in_both_languages(['Эффекты', 'Effects']),
    loc_more_info_button: in_both_languages(['Подробнее', 'More']),
  });
}
