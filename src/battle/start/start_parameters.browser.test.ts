import { beforeEach, expect, test } from 'vitest';
import { shell } from '../shell_border.ts';
import { back_to_load_values, battle } from '../state.ts';
import { init_combat_data } from './init_combat_data.ts';
import { set_params_lite } from './start_parameters.ts';

const first_battle =
  'gtype|100|abilversion|2|soundstereo|1|soundeff|1|soundvol|50|opera|0|imgpath||lshift|5|quality|1|' +
  'firstbattle|2|soundon|0|btype|86|animspeed|6|player|-1|warid|-1|chksum|1|playero|1|timer|1800|defxn|11|' +
  'defyn|8|fb_tutorial|2|width|-1|lng|0|lt|-2|isshadow|1|demo|0|israstr|0|swfver|a120569|isblood|1|plid1|1|' +
  'plid2|-4|plid3|-3|umka|110000000000002200000000000044000000000000 |';

beforeEach(() => {
  document.body.innerHTML = '';
  back_to_load_values();
  Object.assign(shell, { kdv_app_client: false, client_lang: 0 });
});

test('the first tutorial battle in the app', () => {
  Object.assign(shell, { kdv_app_client: true, client_lang: 1 });
  battle.android = true;
  set_params_lite(first_battle);
  init_combat_data(first_battle);

  expect(battle).toMatchObject({
    ...{ player: -1, warid: -1, playero: 1, btype: 86, firstbattle: 2, lastturn: -2, lang: 1 },
    ...{ land_id: 'land_snow', defxn: 11, defyn: 8, no_rocks: 0 },
    ...{ stimer: 1800, refresh_interval: 30000, shiftcount: 125 },
    ...{ animspeed: 1, animspeed_init: 2, timer_interval: 20 },
    ...{ soundon: 0, soundeff: 1, soundvol: 40, musicvol: 24 },
    ...{ show_hint_arrow: true, android_submit: false, subdir: 40 },
  });
  expect(battle.pole_top).toBeCloseTo(173.33);
  expect(battle.pl_ids.slice(1)).toEqual([1, -4, -3]);
  expect([1, 2, 3, 4].map((army) => battle.umelka[army][0])).toEqual([1, 2, 0, 4]);
  expect(battle.map).toHaveLength(111);
});

test.each([
  ['gtype|15|', { land_id: 'land_spring' }],
  ['gtype|37|', { land_id: 'land_inship', gtype: 126 }],
  ['gtype|141|', { land_id: 'land_egypt', no_rocks: 1 }],
  ['defyn|24|gtype|3|', { land_id: 'land_arena3' }],
  ['gtype|3|defyn|24|', { land_id: 'land_arena1', winter: 'arena3' }],
  ['defxn|abc|defyn|-5|', { defxn: 14, defyn: 12 }],
  ['defxn|99999|defyn|99999|', { defxn: 14, defyn: 12 }],
  ['btype|86', { btype: 0 }],
  ['playero', { playero: 1 }],
  ['lshift|0|', { shiftcount: 100000 }],
  ['constructor|1|hero1|Ana|', { heroname: ['', 'Ana', ...new Array(9).fill('')] }],
  ['insertions|20#5#1#3^:21#1#2#4^:xx|', { randinsc: 2, randins: [undefined, '20#5#1#3^', '21#1#2#4^'] }],
  ['insertions|1234567|', { randinsc: 0 }],
  ['playero|1|umka|18123400000000F8000000000000|', { player_gnom: 1 }],
  ['android|1|', { subdir: 30, resize_min_time: 200, free_cnt_max: 1 }],
])('%s', (params, expected) => {
  battle.MainPixelRatio = 4; // a large screen
  init_combat_data(params);
  expect(battle).toMatchObject(expected);
});

test.each([
  [3, 1, 1, 40],
  [4, 1, 1, 30],
  [5, 1, 1, 24],
  [7, 1, 2, 20],
  [9, 3, 1, 40],
  [15, 2, 2, 16],
  [18, 6, 1, 40],
])('speed setting %i', (setting, animspeed, animspeed_init, timer_interval) => {
  init_combat_data(`animspeed|${setting}|`);
  expect(battle).toMatchObject({ animspeed, animspeed_init, timer_interval });
  back_to_load_values();
  init_combat_data(`btype|87|animspeed|${setting}|`);
  expect(battle).toMatchObject({ animspeed: 1, animspeed_init: 2, timer_interval: 20 });
});

test('on a touch screen hover styles go, and outside the app the tutorial shows the stores', () => {
  document.body.innerHTML = '<style>.a:hover, .b:hover { color: red }</style><div id="right_button">x</div>';
  init_combat_data('lng|1|btype|86|android|1|');
  const [rule] = document.querySelector<HTMLStyleElement>('body style')!.sheet!.cssRules;
  expect((rule as CSSStyleRule).selectorText).toBe('.a:link, .b:hover');
  expect(document.querySelectorAll('#right_button a img')).toHaveLength(2);
  expect(document.querySelector('img')?.alt).toBe('Get it on Google Play');
});
