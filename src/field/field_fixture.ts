// For tests: a battle on a small terrain whose files arrive when the test says so.
import { operations } from '../battle/operations.ts';
import { make_cell_maps } from '../battle/rules/cell_maps.ts';
import { back_to_load_values, battle } from '../battle/state.ts';
import { prepare_webgl } from '../engine/draw/prepare_webgl.ts';
import { Make_App, set_Stage_Height, set_Stage_Width } from '../engine/draw/stages.ts';
import { make_ticker } from '../engine/renderers/ticker.ts';
import { razmetka, type Skeleton, statix } from '../engine/resources/animation_data.ts';
import { image_obj } from '../engine/resources/load_images.ts';
import { getxa, set_pole_data } from './geometry.ts';
import { init_pole, remove_stages } from './init_pole.ts';
import { scene } from './scene.ts';
import { on_display_frame } from './ticks/frame_loop.ts';

const sprite_names = [
  ...['csword', 'uron', 'hintarrow', 'ring1', 'ring2'],
  ...['health', 'mana', 'arrow', 'blood', 'tnv', 'wave'].map((name) => `stat_${name}`),
  ...[1, 2, 3, 4, 5, 6, 7, 8, 9].map((number) => `cursor${number}`),
];

/** Fills in the skeleton and the markup of an atlas whose parts, 10 × 10 px each, lie side by side in one row. */
function fill_tables(model: string, names: string[], constants = {}): void {
  const parts = names.map((name, i) => [i + 1, { name, sdx: -5, sdy: -10 }]);
  const skeleton = { c_length: names.length, ...constants, ...Object.fromEntries(parts) };
  statix[model] = skeleton as unknown as Skeleton;
  razmetka[model] = [names.length, ...names.map((_, i) => [i * 10, 0, -5, -10, 0, 0, 100, 10, 10])];
}

async function picture(width: number, height: number): Promise<HTMLImageElement> {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  canvas.getContext('2d')!.fillRect(0, 0, width, height);
  const image = new Image();
  image.src = canvas.toDataURL();
  await image.decode();
  return image;
}

const files = {
  terrain: () => fill_tables('land_snow', ['flower1', 'dec1'], { f_lcolor: 3355545, f_lalpha: 60 }),
  background: () => load('lands/land_snow_demo', 256, 256),
  atlases: () => {
    fill_tables('war_images', sprite_names);
    return Promise.all([load('land_snow', 20, 10), load('war_images', 200, 10)]);
  },
  meadow: () => {
    fill_tables('land_grass', ['flower1', 'dec1']);
    return Promise.all([load('land_grass', 20, 10), load('lands/land_grass_demo', 256, 256)]);
  },
};

async function load(name: string, width: number, height: number): Promise<void> {
  Object.assign(image_obj[name]!, { image: await picture(width, height), loaded: true });
}

/** Lets files arrive, then calls the ground's `init_this_obj` as loading does. */
export async function arrive(name: keyof typeof files): Promise<void> {
  await files[name]();
  scene.ground.init_this_obj();
}

export async function arrive_all(): Promise<void> {
  await arrive('terrain');
  await arrive('background');
  await arrive('atlases');
}

/** Opens the stages and the battle as the entry point of the combat client does. */
export async function open_battle(tip: 0 | 1): Promise<void> {
  document.body.innerHTML = '<div id="pole2"></div><div id="pole"></div>';
  document.body.style.margin = '0';
  await prepare_webgl();
  back_to_load_values();
  Object.assign(operations, {
    getxa,
    check_initialized() {},
    procceed_data() {},
    set_pole_pos() {},
  });
  const identity = { war_scr: 'pole', cont2: 'pole2', btype: 86, warid: -1, player: -1, a1: -1 };
  const field = { land_id: 'land_snow', defxn: 11, defyn: 8, was_benchmark: true, android: true };
  Object.assign(battle, identity, field, { currentTip: tip, timer_interval: 20, refresh_interval: 30_000 });
  make_cell_maps();
  for (const name of ['land_snow', 'land_grass', 'war_images']) delete statix[name];
  for (const name of ['land_grass', 'lands/land_grass_demo']) delete image_obj[name];
  for (const name of ['land_snow', 'lands/land_snow_demo', 'war_images']) {
    image_obj[name] = { link: `${name}.png`, loaded: false, numTries: 0, objs: [] };
  }
  set_pole_data(innerWidth, innerHeight, innerWidth / 1920, 0.65);
  Make_App('pole', 1, 1, 1);
  Make_App('pole2', 1, 1, 1, 0);
  for (const id of ['pole', 'pole2']) {
    set_Stage_Width(id, innerWidth);
    set_Stage_Height(id, innerHeight);
  }
  battle.ticker = make_ticker(on_display_frame);
  init_pole('pole', 'i/');
}

export function close_battle(): void {
  battle.ticker?.stop();
  clearTimeout(battle.next_timer_timeout);
  battle.war_scr = '';
  remove_stages('pole');
}
