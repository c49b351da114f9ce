// The battle control window, in which the player offers the command of his army to other players who are present, or
// withdraws the offer.
import {
  disable_button,
  enable_button,
  hide_button,
  is_visible_element,
  show_button,
} from '../../battle/page/page_elements.ts';
import {
  _CLAN_NEW_PVP,
  _CLAN_SUR_ATT,
  _CLAN_SUR_CAPT,
  _CLAN_SUR_DEF,
  _CLAN_SUR_DEF_PVP,
  _SV_WAR,
} from '../../battle/rules/battle_type_names.ts';
import { wcontrol_loadmy } from '../../battle/server/side_requests.ts';
import { battle } from '../../battle/state.ts';
import { in_language, type Words } from '../../battle/texts/in_language.ts';
import { hide_windows } from '../windows.ts';

interface Candidate {
  id: number;
  status: string; // "+" was offered the command, "*" has it
  nick: string;
  level: string;
}

let listed: Candidate[] = [];
const chosen = new Set<number>(); // ids, also of players who are not listed at the moment

const searching: Words = ['Поиск Героев', 'Looking for players'];
const nobody: Words = ['Никого не найдено.', 'No one found.'];

const list = () => document.getElementById('bcontrol_users');

const with_transfer = [
  ...[_SV_WAR, _CLAN_SUR_DEF, _CLAN_SUR_ATT, _CLAN_SUR_CAPT, _CLAN_SUR_DEF_PVP, _CLAN_NEW_PVP],
];

export const may_transfer_command = (): boolean => with_transfer.includes(battle.btype);

/** Opens the window, or closes it if it is open. */
export function battle_control(): void {
  if (is_visible_element('win_BattleControl')) {
    hide_button('win_BattleControl');
    return;
  }
  hide_windows();
  wcontrol_refresh();
  show_button('win_BattleControl');
}

function wcontrol_refresh(): void {
  ask('cancelall=0&showlist=1');
  wcontrol_clear();
  add_message(searching);
}

/** Sends a request. If it fails, the player can try again. */
function ask(wish: string): void {
  const [cancel, ...rest] = wish.split('&');
  const body = [cancel, `warid=${battle.warid}`, ...rest].join('&');
  wcontrol_loadmy(body, (has_answer) => {
    if (!has_answer) set_pending(false);
  });
}

function wcontrol_clear(): void {
  list()?.replaceChildren();
  listed = [];
  disable_button('btn_send_wcontrol');
}

/** Shows whether an offer is pending. A pending offer can only be withdrawn. */
function set_pending(pending: boolean): void {
  (pending ? hide_button : show_button)('btn_send_wcontrol');
  (pending ? show_button : hide_button)('btn_cancel_wcontrol');
  list()?.classList.toggle('btn_disabled2', pending);
  if (!pending) check_chosen();
}

function check_chosen(): void {
  const can_offer = listed.some(({ id }) => chosen.has(id));
  (can_offer ? enable_button : disable_button)('btn_send_wcontrol');
}

/** Reads the server's answer: "ok", which closes the window, or the players to choose from. */
export function wcontrol_razbor(answer: string): void {
  wcontrol_clear();
  if (answer === 'ok') {
    hide_button('win_BattleControl');
    return;
  }
  listed = answer
    .split('/&/')
    .slice(0, -1)
    .map((record) => record.split('|'))
    .filter((fields) => fields.length > 3)
    .map(([id, status, nick, level]) => ({ id: Number(id), status, nick, level }));
  for (const { id, status } of listed) status === '+' ? chosen.add(id) : chosen.delete(id);
  listed.forEach(add_candidate);
  if (!listed.length) add_message(nobody);
  set_pending(listed.some(({ status }) => status === '+' || status === '*'));
}

function add_message(words: Words): void {
  add_row('userlist_message', in_language(words));
}

function add_row(look: string, text: string): HTMLElement {
  const row = document.createElement('div');
  row.className = look;
  const label = document.createElement('span');
  label.textContent = text;
  row.append(label);
  list()?.append(row);
  return row;
}

function add_candidate({ id, status, nick, level }: Candidate): void {
  const row = add_row('userlist_row', `${nick} [${level}] `);
  row.id = String(id);
  const mark = document.createElement('span');
  mark.id = `wcontrol_sel${id}`;
  row.append(mark);
  if (status === '*') {
    const icon = document.createElement('span');
    icon.className = 'controlIcon';
    row.append(icon);
  }
  const show = () => {
    row.classList.toggle('userlist_selected', chosen.has(id));
    mark.hidden = !chosen.has(id);
  };
  show();
  row.addEventListener('mouseup', () => {
    if (!chosen.delete(id)) chosen.add(id);
    show();
    check_chosen();
  });
}

export function wcontrol_send_request(): void {
  const ids = listed
    .map(({ id }) => id)
    .filter((id) => chosen.has(id))
    .sort((a, b) => a - b);
  const fields = ids.map((id, i) => `ids_${i + 1}=${id}`);
  ask(['cancelall=0', 'showlist=1', ...fields, `idcnt=${ids.length}`, 'ids='].join('&'));
  set_pending(true);
}

export function wcontrol_cancel_request(): void {
  ask('cancelall=1&showlist=0&idcnt=0');
  set_pending(false);
  hide_button('win_BattleControl');
}
