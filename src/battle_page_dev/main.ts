// The development page `battle.html`. It opens the first tutorial battle at once, just as the app does after its menus.
// `battle.html?faction=4` opens the second one, with the army of that faction.
import { operations } from '../battle/operations.ts';
import { shell } from '../battle/shell_border.ts';
import { client_newplayer_click } from '../client/main_menu.ts';
import { set_language_and_servers } from '../client/site_choice.ts';
import { load_combat_client } from '../client/tutorial/battle_door.ts';
import { client_load } from '../client/tutorial/client_load.ts';
import { use_phone } from '../device/phone.ts';
import { browser_phone } from '../device/stand_in/browser_phone.ts';

use_phone(browser_phone);
shell.kdv_app_client = true;
shell.client_android = true;
shell.img_bench = new Image();
shell.img_bench.src = 'i/combat/btn_backward.png';
set_language_and_servers();
// There is no registration here, so everything starts over after the second battle
operations.client_load = (tip, value) =>
  tip === 'register' ? window.location.reload() : client_load(tip, value);
client_newplayer_click();

const faction = Number(new URLSearchParams(location.search).get('faction'));
if (faction) void load_combat_client().then(() => client_load('regwar2', faction));
