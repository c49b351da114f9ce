// For development: the client on the practice site's battle page, which says with what to begin.
import '../client/pages/pages.css';
import './any_battle.css';
import './magic_book.css';
import { shell } from '../battle/shell_border.ts';
import { back_to_load_values } from '../battle/state.ts';
import war_simple_page from '../client/pages/war_simple.html?raw';
import { show_pole } from '../combat_client.ts';
import { use_phone } from '../device/phone.ts';
import { browser_phone } from '../device/stand_in/browser_phone.ts';
import { site_controls, site_windows } from './site_controls.ts';

use_phone(browser_phone);
// Only the large pictures are painted: the page claims a screen that needs them
Object.defineProperty(screen, 'width', { value: 4000 });
Object.assign(shell, { kdv_app_client: false, client_lang: document.documentElement.lang === 'en' ? 1 : 0 });
shell.img_bench = new Image();
shell.img_bench.src = 'i/combat/btn_backward.png';
back_to_load_values();
document.getElementById('client_war')!.innerHTML =
  `${war_simple_page}<section id="site_windows">${site_windows}</section><div id="site_controls">${site_controls}</div>`;
show_pole(document.body.dataset.start!, 'pole', 0, 0, 0, 'i/', 1000, 1000, 1);
