// Tests the entry point with a whole battle: on both renderers, with a later answer, and with a second battle on the
// same page.
import { beforeEach, expect, it, vi } from 'vitest';

vi.mock('./engine/draw/highlight.ts', { spy: true });
vi.mock('./engine/renderer_race/choice.ts', { spy: true });

import { confirm_ins_data, start_placement_record } from './battle/page/placement_record.ts';
import { cell_code } from './battle/rules/cell_codes.ts';
import { start_fake_server } from './battle/server/fake_server.ts';
import { razbor_data } from './battle/server/razbor_data.ts';
import { shell } from './battle/shell_border.ts';
import { back_to_load_values, battle } from './battle/state.ts';
import { get_color } from './battle_objects/count_label.ts';
import { procceed_data } from './battle_objects/object_block.ts';
import { record_text } from './battle_objects/object_fixture.ts';
import { check_initialized } from './battle_objects/readiness.ts';
import { set_obj_data } from './battle_objects/set_obj_data.ts';
import {
  first_battle_start,
  first_battle_text,
  second_battle_start,
} from './client/tutorial/first_battle.ts';
import { reset_combat_data, show_pole } from './combat_client.ts';
import { init_pixi_filters } from './engine/draw/highlight.ts';
import { get_visible } from './engine/draw/node_place.ts';
import { stage } from './engine/draw/stages.ts';
import { get_text } from './engine/draw/texts.ts';
import type { PoseTable, SpellSprite } from './engine/figures/figure.ts';
import { make_puppet, PUPPET, paint_puppet } from './engine/figures/synthetic_model.ts';
import { choose_renderer } from './engine/renderer_race/choice.ts';
import { anim, razmetka, statix } from './engine/resources/animation_data.ts';
import { image_obj } from './engine/resources/load_images.ts';
import { resized_war_scr } from './field/layout/layout.ts';
import { scene } from './field/scene.ts';
import { confirm_insert2 } from './turn_order/placement/confirm_insert2.ts';
import { make_ins_but } from './turn_order/placement/presets.ts';

const requests = start_fake_server();

beforeEach(() => {
  if (battle.war_scr) reset_combat_data('pole');
  document.body.innerHTML = '<div id="pole2"></div><div id="pole"></div>';
  back_to_load_values();
  Object.assign(shell, { kdv_app_client: true, kdv_client_no_gpause: false, data_string: first_battle_text });
  battle.android = true;
  requests.length = 0;
  vi.spyOn(window, 'alert').mockReset().mockReturnValue();
  // This also applies when neither renderer drew in time
  vi.mocked(choose_renderer).mockImplementation(({ webgl }) => (webgl ? 1 : 0));
  stand_in_for('mercarcherani', 'mercfootmanani', 'orcani');
  stand_in_for('sceletonani', 'zombieani', 'sceletonarcherani', 'skmarksmanani');
});

/** Gives these models the puppet's data and picture. */
function stand_in_for(...models: string[]) {
  make_puppet();
  const image = paint_puppet() as unknown as HTMLImageElement;
  for (const model of models) {
    for (const table of [statix, anim, razmetka]) table[model] = table[PUPPET] as never;
    for (const key of [model, `${model}p`]) {
      image_obj[key] = { image, link: '', loaded: true, numTries: 0, objs: [] };
    }
  }
}

/** Opens a battle and waits until it can be played. */
async function enter(params: string, s_name?: string) {
  show_pole(params, 'pole', 0, 0, 0, '/i/', 1000, 1000, 1, s_name);
  await expect.poll(() => battle.initialized).toBe(true);
}

const objects = () => battle.obj_array.map((number) => battle.obj[number]);
const labels = () =>
  objects()
    .map(({ number }) => get_text(number!.ntext))
    .join(' ');

it.each([
  ['canvas', 0],
  ['WebGL', 1],
])('shows the seven stacks of the first battle on the %s renderer', async (_, tip) => {
  battle.no_webgl = tip === 0;
  await enter(first_battle_start, 's/');
  expect(battle).toMatchObject({ currentTip: tip, gpause: true });
  expect(objects().map(({ b_view }) => b_view)).toEqual([1, 1, -1, -1, -1, -1, 1]);
  expect(labels()).toBe('1 1 6 2 7 6 1');
  expect([1, 3, 7].map((number) => get_color(battle.obj[number]))).toEqual(['#900000', '#0000FF', '#FF0000']);
  expect(objects().every(({ shadow_layer }) => Boolean(shadow_layer) === (tip === 1))).toBe(true);
  const rows = objects().sort((a, b) => a.z - b.z);
  expect(rows.map(({ y }) => y)).toEqual([2, 2, 4, 4, 5, 6, 7]);

  expect(stage.pole).toMatchObject({ resized_war_scr, check_initialized });

  // When the window changes, spell pictures move with their cells, too
  battle.spells.slow = { ...battle.obj[1], scr_x: 0 } as unknown as SpellSprite;
  resized_war_scr(1);
  expect(battle.spells.slow.scr_x).toBe(battle.obj[1].scr_x);
  Reflect.deleteProperty(battle.spells, 'slow');

  // A later answer: stack 3 moves, loses creatures and becomes a boss, stack 4 dies, stack 5 doesn't change
  const before = battle.obj[3].scr_x;
  const third = { obj_index: 3, owner: 2, count: 4, x: 5, y: 4, effects: 'bos3' };
  procceed_data(record_text(third) + record_text({ obj_index: 4, owner: 2, count: 0, x: 8, y: 5 }), 1);
  expect(battle.obj[3]).toMatchObject({ filter_id: 1, underFilter: 1, inited_show: true });
  expect(battle.obj[3].scr_x).toBeLessThan(before!);
  expect(labels()).toBe('1 1 4 2 7 6 1');
  expect(battle.obj[4]).toMatchObject({ dead: 1, doing: 'die' });
  procceed_data(record_text({ ...third, effects: '' }), 1);
  expect(battle.obj[3]).toMatchObject({ filter_id: 0, underFilter: 0 });

  // Stack 4 comes back to life and stands
  procceed_data(record_text({ obj_index: 4, owner: 2, count: 1, x: 8, y: 5 }), 1);
  const places = ({ parts }: PoseTable) => parts.map(({ matrix }) => matrix.ty);
  expect(places(battle.obj[4].dynamic)).toEqual(places(battle.obj[4].statix_d));

  start_placement_record();
  document.querySelector('#pole canvas')!.dispatchEvent(new MouseEvent('mousedown', { bubbles: true }));
  expect(confirm_ins_data[0]).toMatchObject({ type: 'mousedown' });
  expect(window.alert).not.toHaveBeenCalled();
});

it("plays the opening of the first battle up to the player's turn", async () => {
  shell.kdv_client_no_gpause = true;
  document.body.innerHTML += '<div id="win_Mission" style="display: none"></div>';
  await enter(first_battle_start, 's/');
  const acted = new Set([battle.nowturnobj]);
  const all_played = () => {
    acted.add(battle.nowturnobj);
    expect([battle.activeobj, battle.completed]).toEqual([7, true]);
  };
  await vi.waitFor(all_played, { timeout: 170_000, interval: 5 });
  expect([...acted]).toEqual([2, 1, 5, 3, 7]);
  expect(objects().map(({ nowinit }) => nowinit)).toEqual([65, 59, 80, 28, 70, 13, -7]);
  expect(battle.map.filter((code) => code === cell_code.zone)).toHaveLength(34);
  expect(get_visible(scene.sprites.ring1.layer)).toBe(true);
  expect(document.getElementById('win_Mission')!.style.display).toBe('');
});

it('places the army by a preset, and begins the battle where it stands', async () => {
  shell.data_string = `t=120insertion/${record_text({ obj_index: 1 })}`;
  await enter(first_battle_start, 's/');
  Object.assign(battle, { randinsc: 1, randins: ['', '1#3#2#5^1#2#1#8^'] });
  const places = () => objects().map(({ x, y, mvisible }) => (mvisible ? `${x},${y}` : 'hidden'));
  expect([places(), labels()]).toEqual([['3,4'], '5']);
  make_ins_but();
  expect([places(), labels()]).toEqual([['2,5', '1,8'], '3 2']);

  confirm_ins_data.pixel_ratio = 1;
  confirm_insert2();
  const sent = requests.find(({ method }) => method === 'POST')!;
  expect(sent.body).toContain('&setinsertion=21|3|2|5|21|2|1|8|&');
  sent.answer('t=120insok~z', { headers: { kdv_war_id: '345' } });
  make_ins_but();
  expect([battle.inssubmit, labels()]).toEqual([true, '3 2']);

  const enemy = record_text({ obj_index: 2, owner: 2, count: 4, x: 9 });
  razbor_data(`t=120turns=>1:;/${record_text({ obj_index: 1, x: 2, y: 5 })}${enemy}`);
  await expect.poll(() => battle.initialized && battle.inserted).toBe(true);
  expect([places(), labels()]).toEqual([['2,5', '9,4'], '5 4']);
  expect(scene.obj_z_array.filter((entry) => entry === battle.obj[1])).toHaveLength(1);
  expect(window.alert).not.toHaveBeenCalled();
});

it('leaves nothing of a battle to the next', async () => {
  await enter(first_battle_start, 's/');
  const first = battle.obj[1];
  shell.data_string = `t=950zs=${record_text()} /${record_text()}`;
  Object.assign(battle, { player: 12, warid: 34, pole_left: 130, top_size_def: 0.8 });
  await enter(second_battle_start('12', '34', 1));
  expect(objects()).toEqual([battle.obj[7]]);
  expect(scene.obj_z_array).not.toContain(first);
  expect(battle).toMatchObject({ land_id: 'land_grass', btype: 87, gpause: false });
  for (const id of ['pole', 'pole2']) {
    expect(document.getElementById(id)!.querySelectorAll('canvas').length).toBe(1);
  }
  const asked = () => requests.map(({ address }) => address.replace(/&rand=[^&]+/, ''));
  await expect.poll(asked).toHaveLength(4);
  expect(asked()).toEqual([
    's/battle.php?preloaded=1&pl_id=-1&warid=-1',
    's/battle.php?reg_loaded=1&pl_id=-1&warid=-1',
    's/battle.php?warid=34&lastturn=-2&lastmess=0&lastmess2=0&lastdata=1',
    's/battle.php?reg_loaded=2&pl_id=12&warid=34', // the viewer's first turn has come
  ]);
  expect(shell.server_name).toBe('s/');
});

it('builds no figure of an earlier battle or record when its files come late', async () => {
  const picture = image_obj.sceletonani!;
  picture.loaded = false;
  const wait_for = (waiting: number) => expect.poll(() => picture.objs.length).toBe(waiting);
  show_pole(first_battle_start, 'pole', 0, 0, 0, '/i/', 1000, 1000, 1, 's/');
  await wait_for(1);
  set_obj_data(record_text({ obj_index: 3, owner: 2, model: 'sceletonani' }).slice(1), 3);
  await wait_for(2);
  reset_combat_data('pole');
  shell.data_string = first_battle_text;
  show_pole(first_battle_start, 'pole', 0, 0, 0, '/i/', 1000, 1000, 1, 's/');
  await wait_for(3);
  picture.loaded = true;
  for (const owner of picture.objs.splice(0)) owner.init_this_obj();
  await expect.poll(() => battle.initialized).toBe(true);
  expect(window.alert).not.toHaveBeenCalled();
});

it('draws on canvas when the glow cannot be made with WebGL', async () => {
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  vi.mocked(init_pixi_filters).mockImplementationOnce(() => {
    throw new Error('no shader');
  });
  await enter(first_battle_start, 's/');
  expect(battle).toMatchObject({ currentTip: 0, uron_stroke_width: 2, miniinfo_stroke_width: 3 });
  expect(document.querySelectorAll('#pole canvas').length).toBe(1);
  expect(window.alert).not.toHaveBeenCalled();
});

it('creates nothing without parameters', async () => {
  await enter(first_battle_start, 's/');
  show_pole('', 'pole', 0, 0, 0, '/i/', 1000, 1000, 1);
  expect(stage).toEqual({});
  expect(battle).toMatchObject({ params: '', war_scr: '', initialized: false });
});

it('takes the folder of sounds from the address of the pictures', () => {
  show_pole('', 'pole', 0, 0, 0, 'https://content.test/a/i/', 1000, 1000, 1);
  expect(battle).toMatchObject({ sndpath: 'https://content.test/a/', dcdn_path: 'https://content.test/a/' });
});

it('reports each step that fails and goes on', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  battle.was_benchmark = true;
  document.body.innerHTML = '';
  show_pole(first_battle_start, 'pole', 0, 0, 0, '/i/', 1000, 1000, 1, 's/');
  expect(window.alert).toHaveBeenCalledTimes(2);
});

it('lets the player leave while the renderers race, and come back', async () => {
  show_pole(first_battle_start, 'pole', 0, 0, 0, '/i/', 1000, 1000, 1, 's/');
  await expect.poll(() => stage.pole2).toBeDefined();
  reset_combat_data('pole');
  expect(document.querySelectorAll('canvas').length).toBe(0);
  shell.data_string = first_battle_text;
  await enter(first_battle_start, 's/');
  expect(objects().length).toBe(7);
  for (const id of ['pole', 'pole2']) {
    expect(document.getElementById(id)!.querySelectorAll('canvas').length).toBe(1);
  }
});
