// The two tutorial battles: the first comes with the app, the second from the start server.
import { failure_text, report_failure } from '../../battle/page/error_reports.ts';
import { load_label_font } from '../../battle/page/label_font.ts';
import { start_placement_record } from '../../battle/page/placement_record.ts';
import { type Answer, make_request_channel } from '../../battle/server/request_channel.ts';
import { shell } from '../../battle/shell_border.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { phone } from '../../device/phone.ts';
import { element, is_shown } from '../page.ts';
import war_simple_page from '../pages/war_simple.html?raw';
import { client_hide_all_and_show, kdv_go_to_error } from '../screens.ts';
import { client } from '../state.ts';
import { client_loc_const_login } from '../texts/messages.ts';
import { client_loc_replace_war, type LocalisationTable } from '../texts/page_texts.ts';
import { client_loc_translate } from '../translate.ts';
import { combat_client, load_combat_client } from './battle_door.ts';
import { first_battle_start, first_battle_text, second_battle_start } from './first_battle.ts';

/** Fetches the second battle. */
const client_loader = make_request_channel({ load: start_second_battle, error: ask_to_choose_again });

const pictures = 'i/'; // they lie beside the app's page

let is_first_battle_loading = false;

/** Loads the code and the pictures of the first battle while a new player looks at the main menu. */
export async function prepare_first_battle() {
  const has_time = () => is_shown('client_main') && !shell.kdv_client_regwar_load_start;
  if (!has_time()) return;
  const { prepare_battle, prepare_renderer } = await load_combat_client();
  await prepare_renderer();
  if (has_time()) prepare_battle(first_battle_start, first_battle_text, pictures);
}

export async function load_first_battle() {
  if (is_first_battle_loading) return; // a player who comes back meanwhile gets the battle when it has arrived
  is_first_battle_loading = true;
  insert_battle_page();
  try {
    await load_combat_client();
  } catch (failure) {
    report_failure(failure_text(failure));
    if (is_shown('client_war')) kdv_go_to_error();
    return;
  } finally {
    is_first_battle_loading = false;
  }
  run_all();
}

/** Inserts a new battle page, and puts the combat client's state back to what it was when its code had just loaded. */
function insert_battle_page() {
  back_to_load_values();
  start_placement_record();
  element('client_war')!.innerHTML = war_simple_page;
  client_loc_translate('war');
  load_label_font();
}

function run_all() {
  // The player has left for the site meanwhile.
  if (!shell.kdv_client_regwar_load_start) return reset_battle();
  shell.data_string = first_battle_text;
  show_pole(first_battle_start, shell.kdv_reg_server);
  combat_client()!.fastloadmy2('battle.php');
}

function show_pole(parameters: string, server_name?: string) {
  combat_client()!.show_pole(parameters, 'pole', 0, 0, 0, pictures, 1000, 1000, 1, server_name);
}

/** Clears away a battle, even one that is still loading. */
export function reset_battle() {
  client_loader.drop();
  combat_client()?.reset_combat_data(battle.war_scr);
}

export function request_second_battle(race: number) {
  if (client_loader.loading) return;
  client.kdv_started_second_battle = true;
  shell.current_race = race;
  const query = `stage=1&race=${race}&mobile_app_first_step=1&lastturn=-2&lastmess=0&lastmess2=0&lastdata=1&warid=-1`;
  const small_field = shell.small_reg_field ? '&small_field=1' : '';
  client_loader.get(`${shell.kdv_reg_server}battle.php?${query}${small_field}`);
  say_in_choice(client_loc_replace_war.client_war_load_div);
}

function start_second_battle({ status, text, headers }: Answer) {
  const { kdv_pl_id, kdv_war_id, kdv_demo_pl_id_hash = '' } = headers;
  const is_whole = text.trimEnd().endsWith(';'); // a text that has lost its end on the way can't be played
  if (status !== 200 || !kdv_pl_id || !kdv_war_id || !is_whole) return ask_to_choose_again();
  Object.assign(battle, { player: Number(kdv_pl_id), warid: Number(kdv_war_id), kdv_demo_pl_id_hash });
  shell.data_string = text;
  combat_client()!.request_army_files(text, pictures);
  show_pole(second_battle_start(kdv_pl_id, kdv_war_id, shell.client_lang));
}

/** Keeps the choice of a faction open, so that another tap asks again. */
function ask_to_choose_again() {
  for (const cell of document.querySelectorAll('#faction_Select .chosen')) cell.classList.remove('chosen');
  say_in_choice(client_loc_const_login.client_login_server_error);
}

function say_in_choice(text: LocalisationTable[string]) {
  const line = element('client_faction_select_text_div');
  if (line) line.innerHTML = text[shell.client_lang];
}

/** Shows the battle screen and continues a battle that is already on it. */
export function show_reg_battle() {
  if (shell.client_android) phone.lock_landscape();
  Object.assign(battle, { gpause: false, fps_test: 0, fps_time: Date.now() });
  shell.kdv_client_no_gpause = true;
  client_hide_all_and_show('client_war');
  combat_client()?.resize_start();
}
