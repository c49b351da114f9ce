// For development: starts the client on the practice site's battle page, which carries the start parameters.
import { shell } from '../battle/shell_border.ts';
import { back_to_load_values } from '../battle/state.ts';
import { make_battle_page } from '../battle_page/battle_page.ts';
import { prepare_battle, show_pole } from '../combat_client.ts';
import { use_phone } from '../device/phone.ts';
import { browser_phone } from '../device/stand_in/browser_phone.ts';
import { is_in_phone_case } from '../device/stand_in/phone_case.ts';
import { claim_fast_device } from './claim_fast_device.ts';

use_phone(browser_phone);
claim_fast_device();
Object.assign(shell, { kdv_app_client: false, client_lang: document.documentElement.lang === 'en' ? 1 : 0 });
shell.img_bench = new Image();
shell.img_bench.src = 'i/combat/btn_backward.png';
back_to_load_values();
make_battle_page(document.getElementById('client_war')!);
// The game's site recognises touch devices by the browser's name
const is_phone = matchMedia('(pointer: coarse)').matches || is_in_phone_case();
const touch = is_phone ? 'android|1|' : '';
const start = document.body.dataset.start! + touch;

const pictures = 'i/';
const patience = 2000; // ms; after that the battle itself asks again

/**
 * Asks for the battle's pictures. On a new device the race between the renderers comes first, and meanwhile the
 * pictures load.
 */
async function ask_for_pictures(): Promise<void> {
  const [, warid] = /warid\|(\d+)/.exec(start)!;
  const answer = await fetch(`battle.php?warid=${warid}&lastturn=-2`, {
    signal: AbortSignal.timeout(patience),
  });
  prepare_battle(start, await answer.text(), pictures);
}

await ask_for_pictures().catch(console.error);
show_pole(start, 'pole', 0, 0, 0, pictures, 1000, 1000, 1);
