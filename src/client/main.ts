// The start page's script: chooses the phone, the language and the servers, then waits for the phone's bridge.
import { type Operations, operations } from '../battle/operations.ts';
import { shell } from '../battle/shell_border.ts';
import { phone, use_phone } from '../device/phone.ts';
import { phone_in_app } from '../device/phone_host.ts';
import { config } from './config.ts';
import { follow_keyboard } from './keyboard.ts';
import { element } from './page.ts';
import { kdv_show_main_menu } from './screens.ts';
import { set_language_and_servers } from './site_choice.ts';
import { handle_site_window, InAppBrowser_start } from './site_window/opening.ts';
import { site_window_handlers } from './site_window/window_events.ts';
import { try_change_reg_server } from './start_server.ts';
import { onDeviceReady } from './start_up.ts';
import { kdv_client_global_touchend } from './tap_ring.ts';
import { client_loc_translate } from './translate.ts';
import { client_load } from './tutorial/client_load.ts';

const ready_at_the_latest = 6000; // ms; some bridges never send their event

async function start() {
  if (config.phone_bridge) use_phone(phone_in_app);
  else {
    const [{ show_phone_case, wants_phone_case }, { browser_phone }] = await Promise.all([
      import('../device/stand_in/phone_case.ts'),
      import('../device/stand_in/browser_phone.ts'),
    ]);
    if (wants_phone_case()) return show_phone_case();
    use_phone(browser_phone);
  }
  prepare_page();
  handle_site_window(site_window_handlers);
  Object.assign(operations, {
    client_load,
    InAppBrowser_start: (url) => InAppBrowser_start(url, 'hidden'),
    onBackKeyDown: kdv_show_main_menu,
    try_change_reg_server,
    kdv_client_global_touchend,
  } satisfies Partial<Operations>);
  // In a plain browser the tutorial battles can be skipped, in the console or with a key beside the phone's case.
  if (!config.phone_bridge) Object.assign(window, { client_load });
  wait_for_device();
}

function prepare_page() {
  shell.kdv_app_client = true;
  shell.img_bench = document.querySelector<HTMLImageElement>('#client_back_in_menu img')!;
  set_language_and_servers();
  const logo = shell.client_lang === 1 ? 'logo_en' : 'logo';
  element('client_logo_img')?.setAttribute('src', `i/mobile_index/${logo}.png`);
  client_loc_translate('main');
  document.addEventListener('click', kdv_client_global_touchend);
  // Without a listener for touches, iPhones don't show which button is pressed.
  document.addEventListener('touchstart', () => {}, { passive: true });
  follow_keyboard();
}

function wait_for_device() {
  const listen = () => phone.on_ready(onDeviceReady);
  if (config.phone_bridge) {
    const bridge = document.createElement('script');
    bridge.src = config.phone_bridge;
    bridge.addEventListener('load', listen);
    document.head.append(bridge);
  } else listen();
  setTimeout(onDeviceReady, ready_at_the_latest);
}

void start();
