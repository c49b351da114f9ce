// The development page `any_battle.html`. It opens any battle from start parameters and a battle text, on a page with
// every control of the game's web site. For example, `?battle=Open field&lang=0&tip=1&open` opens this battle at once,
// in Russian, on the WebGL renderer (`tip=0`: canvas).
import { shell } from '../battle/shell_border.ts';
import { back_to_load_values, battle } from '../battle/state.ts';
import { make_battle_page } from '../battle_page/battle_page.ts';
import war_simple_page from '../client/pages/war_simple.html?raw';
import { client_loc_translate } from '../client/translate.ts';
import { reset_combat_data, show_pole } from '../combat_client.ts';
import { use_phone } from '../device/phone.ts';
import { browser_phone } from '../device/stand_in/browser_phone.ts';
import { prepare_webgl } from '../engine/draw/prepare_webgl.ts';
import { claim_fast_device } from './claim_fast_device.ts';
import { ready_battles } from './ready_battles.ts';

const server = '/practice/site_en/';
const wishes = new URLSearchParams(location.search);
const form = document.querySelector('form')!;
const field = (name: string) => form.elements.namedItem(name) as HTMLSelectElement | HTMLTextAreaElement;

/** The choice of a battle against the practice server, which has a page of its own. */
const against_server = 'Against the practice server';

function go_to_server(): void {
  const faction = 1 + Math.floor(10 * Math.random());
  const site = field('lang').value === '1' ? 'site_en' : 'site_ru';
  location.href = `/practice/${site}/war.php?race=${faction}`;
}

function take_ready_battle(): void {
  const { start, text } = ready_battles[field('battle').value] ?? { start: '', text: '' };
  field('start').value = start;
  field('text').value = text;
}

async function open_battle(): Promise<void> {
  if (battle.war_scr) reset_combat_data(battle.war_scr);
  const in_app = ready_battles[field('battle').value]?.in_app ?? false;
  const lang = Number(field('lang').value) as 0 | 1;
  Object.assign(shell, {
    ...{ kdv_app_client: in_app, client_lang: lang, kdv_client_no_gpause: true, kdv_reg_server: server },
    ...{ server_name: server, data_string: field('text').value },
  });
  document.documentElement.lang = lang ? 'en' : 'ru';
  back_to_load_values(); // sets touch mode, which is always on in the app
  const holder = document.getElementById('client_war')!;
  if (in_app) {
    holder.innerHTML = war_simple_page;
    client_loc_translate('war');
  } else make_battle_page(holder);
  const tip = wishes.get('tip');
  if (tip !== null) await prepare_webgl();
  if (tip !== null) Object.assign(battle, { was_benchmark: true, currentTip: Number(tip) });
  const start = `${field('start').value}lng|${lang}|`;
  show_pole(start, 'pole', 0, 0, 0, 'i/', 1000, 1000, 1, ...(in_app ? [server] : []));
}

/** Stands in for the server, which begins the battle once the player has placed the army. */
function follow_placement(): void {
  if (!battle.inssubmit || battle.inserted) return;
  shell.data_string = ready_battles[field('battle').value]!.after_placement?.() ?? '';
}

use_phone(browser_phone);
claim_fast_device();
setInterval(follow_placement, 1000);
shell.img_bench = new Image();
shell.img_bench.src = 'i/combat/btn_backward.png';
field('battle').innerHTML = [...Object.keys(ready_battles), against_server]
  .map((name) => `<option>${name}</option>`)
  .join('');
field('battle').value = wishes.get('battle') ?? Object.keys(ready_battles)[0]!;
field('lang').value = wishes.get('lang') ?? '1';
take_ready_battle();
field('battle').addEventListener('change', take_ready_battle);
form.addEventListener('submit', (event) => {
  event.preventDefault();
  if (field('battle').value === against_server) return go_to_server();
  document.getElementById('battle_choice')!.removeAttribute('open');
  void open_battle();
});
if (wishes.has('open')) {
  document.getElementById('battle_choice')!.hidden = true;
  void open_battle();
}
