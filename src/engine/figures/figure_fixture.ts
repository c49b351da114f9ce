// A puppet on a bare stage, for tests.
import { type Operations, operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import type { DrawNode } from '../draw/draw_node.ts';
import { Make_Sprite } from '../draw/make_nodes.ts';
import { anim, type Frame, type Sequence } from '../resources/animation_data.ts';
import { image_obj } from '../resources/load_images.ts';
import { add_obj } from './add_obj.ts';
import type { SpellSprite } from './figure.ts';
import { make_puppet, PUPPET } from './synthetic_model.ts';

/** The simplest possible operations of the field: cells of 100 pixels, no perspective. */
const bare_field: Partial<Operations> = {
  check_initialized: () => false,
  init_filters() {},
  get_obj_z: (_, y) => y * 10,
  getxa: (x, y) => ({ x: [0, 0, 0, 0], y: [0, 0, 0, 0], xc: x * 100, yc: y * 100, p: 1 }),
  set_pole_pos(figure, x, y) {
    placed.push([x, y]);
    figure.need_refresh = figure.doing ? 0 : 2;
  },
};

/** The places at which figures were put. */
export const placed: [x: number, y: number][] = [];

/** Puts a puppet on the stage. Without an `atlas`, as in Node, it has no pictures. `sequences` replace its own. */
export function puppet_figure(
  changes: Partial<SpellSprite> = {},
  sequences?: Record<string, Sequence>,
  atlas?: HTMLCanvasElement,
  layer: DrawNode = Make_Sprite(),
): SpellSprite {
  Object.assign(operations, bare_field);
  placed.length = 0;
  make_puppet();
  if (sequences) anim[PUPPET] = sequences;
  image_obj[PUPPET] = { image: atlas as never, link: '', loaded: true, numTries: 0, objs: [] };
  const figure = { obj_index: 1, container: 'stage', x: 5, y: 5, ...changes } as SpellSprite;
  battle.obj[figure.obj_index] = figure as never;
  const files = { model: PUPPET, version: 1, subpath: 'i/', not_unit: true };
  add_obj(figure, { ...files, name: 'puppet', shadow: atlas !== undefined, layer });
  return figure;
}

/** Returns a sequence of `count` frames without changes and a closing frame. `events` adds events by frame number. */
export const empty_frames = (count: number, events: Record<number, object> = {}): Sequence => [
  0,
  ...Array.from({ length: count }, (_, index) => ({ 0: [0, 0], ...events[index + 1] }) as Frame),
  [[0]] as unknown as Frame,
];
