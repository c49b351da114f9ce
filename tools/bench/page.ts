// Measures the script's time for a frame: a bare scene, then figures, on each renderer.
import type { BattleObject } from '../../src/battle/battle_object.ts';
import { operations } from '../../src/battle/operations.ts';
import { battle } from '../../src/battle/state.ts';
import type { DrawNode, Tip } from '../../src/engine/draw/draw_node.ts';
import { draw_under_matrix, My_Image } from '../../src/engine/draw/images.ts';
import { Make_Layer, Make_Sprite } from '../../src/engine/draw/make_nodes.ts';
import { set_X, set_Y } from '../../src/engine/draw/node_place.ts';
import { Make_addChild } from '../../src/engine/draw/node_tree.ts';
import { prepare_webgl } from '../../src/engine/draw/prepare_webgl.ts';
import { Make_App, Make_draw, Remove_App, stage } from '../../src/engine/draw/stages.ts';
import { add_obj } from '../../src/engine/figures/add_obj.ts';
import { animate_continue } from '../../src/engine/figures/animate_continue.ts';
import { set_data } from '../../src/engine/figures/set_data.ts';
import { set_pos } from '../../src/engine/figures/set_pos.ts';
import { MatrixTransform } from '../../src/engine/renderers/matrix_transform.ts';
import { image_obj } from '../../src/engine/resources/load_images.ts';
import { JOINTED, make_jointed_model, PARTS, paint_jointed_model } from './jointed_model.ts';

const FIGURES = 40;
const ROUNDS = 5;
const WARM_UP = 20;
const MEASURED = 40;

const place = (index: number) => ({ x: 80 + (index % 10) * 120, y: 150 + Math.floor(index / 10) * 140 });

const next_frame = () => new Promise(requestAnimationFrame);

/** Returns how long the work of each frame takes, in ms. */
async function measure(work: () => void): Promise<number[]> {
  const times: number[] = [];
  for (let frame = 0; frame < WARM_UP + MEASURED; frame++) {
    await next_frame();
    const start = performance.now();
    work();
    if (frame >= WARM_UP) times.push(performance.now() - start);
  }
  return times;
}

const median = (times: number[]) => times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)];

function open_stage(tip: Tip): DrawNode {
  battle.currentTip = tip;
  Make_App('stage', 1280, 640, 1);
  const layer = Make_Layer();
  Make_addChild(stage.stage, layer);
  return layer;
}

/** Makes a scene with as many pictures as the figures have, each of which turns in every frame. */
function bare_scene(layer: DrawNode, atlas: HTMLCanvasElement): () => void {
  const pictures: DrawNode[] = [];
  const matrices: MatrixTransform[] = [];
  for (let figure = 0; figure < FIGURES; figure++) {
    const group = Make_Sprite();
    const { x, y } = place(figure);
    set_X(group, x);
    set_Y(group, y);
    Make_addChild(layer, group);
    for (let part = 0; part < PARTS; part++) {
      const crop = { x: (part % 6) * 40, y: Math.floor(part / 6) * 40, width: 40, height: 40 };
      pictures.push(My_Image({ image: atlas, crop, width: 40, height: 40 }));
      matrices.push(new MatrixTransform());
      Make_addChild(group, pictures.at(-1)!);
    }
  }
  let angle = 0;
  return () => {
    angle += 0.02;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    for (let i = 0; i < pictures.length; i++) {
      matrices[i].set(cos, sin, -sin, cos, i % 30, -(i % 50));
      draw_under_matrix(pictures[i], matrices[i], 1);
    }
    Make_draw(stage.stage, layer);
  };
}

function make_figures(layer: DrawNode, shadow: boolean, playing: number): BattleObject[] {
  return Array.from({ length: FIGURES }, (_, index) => {
    const figure = { obj_index: index + 1, container: 'stage', x: 5, y: 5 } as BattleObject;
    const files = { model: JOINTED, version: 1, subpath: '', not_unit: true };
    add_obj(figure, { ...files, name: `unit${index}`, shadow, layer });
    const { x, y } = place(index);
    set_pos(figure, x, y, 40, 40);
    if (index < playing) figure.doing = 'walk';
    for (let step = 0; step < index; step++) animate_continue(figure);
    set_data(figure);
    return figure;
  });
}

/** Makes a scene that does the work of one battle tick for its figures. */
function figure_scene(layer: DrawNode, shadow: boolean, playing = FIGURES): () => void {
  const figures = make_figures(layer, shadow, playing);
  return () => {
    for (const figure of figures) {
      if (!figure.doing) continue;
      animate_continue(figure);
      set_data(figure);
    }
    Make_draw(stage.stage, layer);
  };
}

const report = (what: string, time: number, beside = '') =>
  console.log(`${what.padEnd(44)} ${time.toFixed(2).padStart(6)} ms   ${beside}`);

/** Measures the scenes in turn, so that a busy machine slows them all equally. Returns the time of the bare scene. */
async function compare(tip: Tip, name: string, atlas: HTMLCanvasElement): Promise<number> {
  const scenes: [what: string, open: (layer: DrawNode) => () => void, times: number[]][] = [
    ['the bare scene', (layer) => bare_scene(layer, atlas), []],
    ['a drawn tick, all moving', (layer) => figure_scene(layer, false), []],
    ['the same with shadows', (layer) => figure_scene(layer, true), []],
    ['as in a battle: 5 moving, 35 idle', (layer) => figure_scene(layer, true, 5), []],
  ];
  for (let round = 0; round < ROUNDS; round++) {
    for (const [, open, times] of scenes) {
      times.push(...(await measure(open(open_stage(tip)))));
      Remove_App('stage');
    }
  }
  const bare = median(scenes[0][2]);
  for (const [what, , times] of scenes) {
    const time = median(times);
    report(`${name}: ${what}`, time, `${(time / bare).toFixed(1)} x the bare scene`);
  }
  return bare;
}

/** Returns the time of the bare scene by renderer. */
async function run(): Promise<number[]> {
  make_jointed_model();
  const atlas = paint_jointed_model();
  image_obj[JOINTED] = { image: atlas as never, link: '', loaded: true, numTries: 0, objs: [] };
  Object.assign(operations, { check_initialized: () => true });
  await prepare_webgl();
  console.log(
    `${FIGURES} figures of ${PARTS} parts, script time of a frame (median of ${ROUNDS * MEASURED})`,
  );

  const figures = make_figures(open_stage(1), false, FIGURES);
  // Measures a hundred steps at a time, because a single one mostly waits for memory
  const steps = await measure(() => {
    for (let step = 0; step < 100; step++) for (const figure of figures) animate_continue(figure);
  });
  report('Stepping and composing alone', median(steps) / 100);
  Remove_App('stage');
  const webgl = await compare(1, 'WebGL', atlas);
  return [await compare(0, 'Canvas', atlas), webgl];
}

run()
  .catch((error) => void console.log(error.stack))
  .then((bare_scene) => Object.assign(window, { bench_done: bare_scene ?? [] }));
