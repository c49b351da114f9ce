// The interface sheet of the battle: pointers, rings, the hint arrow, the sword of an attack, signs and icons.
import type { Sequence } from '../../src/engine/resources/animation_data.ts';
import type { ArtTask } from '../tools/art_task.ts';
import { write_data_file } from '../tools/data_file.ts';
import { parts_in_stance } from '../tools/figure.ts';
import type { ModelFacts, PartFacts } from '../tools/model_facts.ts';
import { draw_on, draw_within, type Layer } from '../tools/painting.ts';
import { CREATURE_SEQUENCES } from '../tools/sequence_data.ts';
import { type Matrix, type Point, place } from '../tools/shapes.ts';
import { make_skeleton_parts, rest_matrices } from '../tools/skeleton_data.ts';
import { stroke } from '../tools/strokes.ts';
import { paint_clover, paint_hint_arrow, paint_horseshoe, paint_mug } from './painting/emblems_of_luck.ts';
import {
  paint_drop,
  paint_flame,
  paint_heart,
  paint_skull,
  paint_star,
} from './painting/emblems_of_state.ts';
import { paint_arrow, paint_burst, paint_pennant, paint_sword } from './painting/emblems_of_war.ts';
import { POINTERS } from './painting/pointers.ts';
import { paint_ring } from './painting/rings.ts';
import { make_sheet_atlas, type SheetPicture } from './painting/sheet_atlas.ts';

interface SheetPart extends SheetPicture {
  name: string;
  /** Scale in percent, when it is not 100. */
  scale?: [number, number];
}

const CORNER: Point = [0, 0];
const at = (where: Matrix, draw: (layer: Layer) => void) => (layer: Layer) =>
  draw_within(layer, where, () => draw(layer));
const pointer = (number: number): SheetPart => ({
  ...POINTERS[number],
  name: `cursor${number}`,
  painted_at: number === 6 ? 0 : 100,
});
const RING = { offset: [-65, -60.05], size: [130, 120], painted_at: 51.2, scale: [51.16, 51.15] } as const;
const ICON_SCALE: [number, number] = [100, 99.98];

/** The parts in the order of their numbers, from 1. The root follows them. */
const PARTS: SheetPart[] = [
  {
    name: 'stat_wave',
    fills: true,
    offset: CORNER,
    size: [49, 48],
    scale: ICON_SCALE,
    draw: at(place(24.5, 24), (layer) => paint_pennant(layer, 42, '#c8323a')),
  },
  {
    name: 'stat_tnv',
    fills: true,
    offset: CORNER,
    size: [48, 47],
    scale: ICON_SCALE,
    draw: at(place(24, 25), (layer) => paint_star(layer, 21.5)),
  },
  {
    name: 'hintarrow',
    fills: true,
    at: [256, 121],
    offset: CORNER,
    size: [90, 90],
    painted_at: 100,
    draw: at(place(3.5, 3.5, Math.PI / 4), (layer) => paint_hint_arrow(layer, 92)),
  },
  ...[6, 2, 1, 9, 8, 7, 5, 4, 3].map(pointer),
  {
    ...RING,
    scale: [...RING.scale],
    name: 'ring2',
    draw: (layer) => paint_ring(layer, { colour: '#e0483a', glow: '#ff3b24', sparks: 12, lean: 0.9 }),
  },
  {
    ...RING,
    scale: [...RING.scale],
    name: 'ring1',
    at: [358, 0],
    draw: (layer) => paint_ring(layer, { colour: '#f2c257', glow: '#ffd24a', sparks: 8, lean: 0.21 }),
  },
  {
    name: 'stat_blood',
    fills: true,
    offset: [13.45, 5.35],
    size: [28, 37],
    painted_at: 100,
    scale: ICON_SCALE,
    draw: at(place(27.4, 23.4), (layer) => paint_flame(layer, 33, 2)),
  },
  {
    name: 'stat_arrow',
    fills: true,
    offset: [7, 4],
    size: [40, 40],
    scale: ICON_SCALE,
    draw: at(place(44.4, 6.6, Math.PI * 0.75), (layer) => paint_arrow(layer, 46)),
  },
  {
    name: 'stat_mana',
    fills: true,
    offset: [11, 4],
    size: [31, 40],
    scale: ICON_SCALE,
    draw: at(place(26.2, 24), (layer) => paint_drop(layer, 35, '#3f86e8')),
  },
  {
    name: 'stat_health',
    fills: true,
    offset: [8, 7],
    size: [38, 34],
    scale: ICON_SCALE,
    draw: at(place(26.8, 23.6), (layer) => paint_heart(layer, 36)),
  },
  {
    // the upper half stands for kills, the lower one for damage
    name: 'uron',
    fills: true,
    at: [383, 184],
    offset: [-17.85, 0],
    size: [36, 80],
    draw: (layer) => {
      at(place(-0.2, 20), (upper) => paint_skull(upper, 0.96))(layer);
      at(place(0, 60.6), (lower) => paint_burst(lower, 16.4))(layer);
    },
  },
  {
    name: 'csword',
    fills: true,
    offset: [-1, -13.5],
    size: [84, 27],
    draw: at(place(1.6, 0), (layer) => paint_sword(layer, 79, 11)),
  },
  {
    name: 'drunk',
    fills: true,
    offset: [-77.5, -45.6],
    size: [155, 91],
    scale: [42.86, 25.24],
    draw: (layer) => {
      at(place(-26, 0, -0.16, 1.5), (left) => paint_mug(left, 42))(layer);
      at(place(34, 4, 0.2, 1.3), (right) => paint_mug(right, 42))(layer);
    },
  },
  {
    name: 'unluck',
    fills: true,
    offset: [-38.35, -37],
    size: [77, 75],
    scale: [27.33, 25.74],
    draw: at(place(0, 1, 0, 1.4), (layer) => paint_horseshoe(layer, 22, true)),
  },
  {
    name: 'morale',
    fills: true,
    offset: [-113.15, -51.85],
    size: [226, 96],
    scale: [42.86, 25.24],
    draw: (layer) => {
      for (const x of [-62, 62])
        at(place(x, -2, 0, 1.2), (side) => paint_pennant(side, 56, '#2f6fd0'))(layer);
      at(place(0, -4, 0, 1.5), (middle) => paint_pennant(middle, 54, '#d8a032'))(layer);
    },
  },
  {
    name: 'luck',
    fills: true,
    offset: [-48.75, -49.2],
    size: [99, 98],
    scale: [27.33, 25.74],
    draw: at(place(0, -2, 0, 1.7), (layer) => paint_clover(layer, 24)),
  },
  {
    name: 'badmorale',
    fills: true,
    offset: [-51.25, -28.35],
    size: [103, 62],
    scale: [27.33, 25.74],
    draw: (layer) => {
      for (const x of [-20, 24]) at(place(x, 2), (side) => paint_pennant(side, 50, '#7a3a4a', true))(layer);
    },
  },
  {
    name: 'critical',
    fills: true,
    offset: [-30.75, -30.35],
    size: [78, 47],
    scale: [35.72, 33.64],
    draw: (layer) => {
      at(place(8, -7), (burst) => paint_burst(burst, 21))(layer);
      draw_on(layer, (pen) => stroke(pen, '-8,6 8,-7 24,-18', 4, '#fffbe6'));
    },
  },
];

/** The two pictures that have always had a fixed place on the sheet. All others lie side by side. */
const SHEET_PLACES: Record<string, Point> = { hintarrow: [810, 327.5], ring1: [114.4, 97.6] };
const NUMBER_OF_ROOT = PARTS.length + 1;
/** The parts that the sequences contain. The battle never plays these sequences. */
const KEYED_PARTS = [3, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15];

const facts: ModelFacts = {
  kind: 'sheet',
  c_length: NUMBER_OF_ROOT,
  walkspeed: 1,
  obj_scale: 100,
  arrowtip: 0,
  weapontip: 0,
  nano_arts: [0],
  depths: [NUMBER_OF_ROOT, NUMBER_OF_ROOT, ...PARTS.map((_, index) => index + 1)],
  parent2: 'none',
  parts: Object.fromEntries([
    ...PARTS.map(({ name, scale = [100, 100] }, index): [number, PartFacts] => {
      const [x, y] = SHEET_PLACES[name] ?? [60 + (index % 9) * 130, 90 + Math.floor(index / 9) * 130];
      const [width, height] = scale.map((percent) => Math.round(percent * 10) / 1000);
      const rest = [width, 0, 0, height, x, y];
      return [index + 1, { name, parent: NUMBER_OF_ROOT, visible: 1, scale, rest }];
    }),
    [NUMBER_OF_ROOT, { name: 'image_mc', parent: 0, visible: 1, rest: [1, 0, 0, 1, 0, 0] }],
  ]),
  atlas: { count: NUMBER_OF_ROOT, listed: NUMBER_OF_ROOT, empty: [], rows: {} },
  cues: [0 as unknown as string],
  sequences: {},
};

const DATA = 'i/anim_data40/war_images.js';
const ATLAS = 'i/png40/war_images.png';

export const tasks: ArtTask[] = [
  {
    name: 'war_images',
    outputs: [DATA, ATLAS],
    stage: 'first',
    async make() {
      const pictures = new Map(PARTS.map((part, index) => [index + 1, part]));
      const { file, markup, offsets } = make_sheet_atlas(pictures, {
        count: NUMBER_OF_ROOT,
        entries: PARTS.length,
        export_scale: 100,
      });
      markup[NUMBER_OF_ROOT] = [428, 251, 0, 0, 0, 0, 100, -1, -1];
      const stance = parts_in_stance({ facts, rig: { joints: {}, limbs: [] }, parts: {} });
      const matrices = rest_matrices(facts, stance);
      const keys = KEYED_PARTS.map((part) => [part, ...matrices[part], 1]);
      const still: Sequence = [0, [[keys.length], ...keys]];
      return {
        [DATA]: write_data_file({
          name: 'war_images',
          facts,
          parts: make_skeleton_parts(facts, stance, offsets),
          sequences: Object.fromEntries(CREATURE_SEQUENCES.map((name) => [name, still])),
          markup,
        }),
        [ATLAS]: file,
      };
    },
  },
];
