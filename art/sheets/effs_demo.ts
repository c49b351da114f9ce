// The status badges that pop up above a stack: waiting, defence, morale, luck, a critical blow, rage. Each is one sign
// that grows, stands and fades. The tutorial battles load them under a name of their own.
import type { AtlasMarkup, Frame, Sequence } from '../../src/engine/resources/animation_data.ts';
import type { ArtTask } from '../tools/art_task.ts';
import { write_data_file } from '../tools/data_file.ts';
import { parts_in_stance } from '../tools/figure.ts';
import type { ModelFacts, PartFacts } from '../tools/model_facts.ts';
import type { Layer } from '../tools/painting.ts';
import { make_skeleton_parts, rest_matrices } from '../tools/skeleton_data.ts';
import { paint_clover, paint_horseshoe, paint_hourglass, paint_mug } from './painting/emblems_of_luck.ts';
import { paint_flame } from './painting/emblems_of_state.ts';
import { paint_burst, paint_pennant, paint_shield } from './painting/emblems_of_war.ts';
import { make_flipbook_atlas } from './painting/flipbook.ts';

interface Badge {
  name: string;
  draw: (layer: Layer) => void;
  /** Width and height in percent, and the place of the badge. */
  scale: [number, number];
  at: [number, number];
  /** First and last picture. */
  pictures: [number, number];
  painted_at: [number, number];
  /** One letter for each frame: a new picture (p), the last one held (-), or none at all (0). */
  frames: string;
}

const FULL: [number, number] = [150, 150];
const RAGE = { scale: [18, 18], painted_at: [27, 27] } satisfies Partial<Badge>;
const p = (count: number) => 'p'.repeat(count);

/** The badges in the order of their part numbers, from 1. */
const BADGES: Badge[] = [
  {
    name: 'unmorale',
    draw: (layer) => paint_pennant(layer, 60, '#7a3a4a', true),
    scale: [100, 100],
    at: [-0.4, 2.6],
    pictures: [14, 27],
    painted_at: FULL,
    frames: `${p(9)}----------${p(5)}--`,
  },
  {
    name: 'unluck',
    draw: (layer) => paint_horseshoe(layer, 27, true),
    scale: [100, 100],
    at: [-0.4, 2.6],
    pictures: [144, 166],
    painted_at: FULL,
    frames: `${p(23)}--0-`,
  },
  {
    name: 'crit',
    draw: (layer) => paint_burst(layer, 32),
    scale: [100, 100],
    at: [-0.6, 1.2],
    pictures: [28, 40],
    painted_at: FULL,
    frames: `${p(5)}-${p(5)}----------${p(3)}--`,
  },
  {
    name: 'morale',
    draw: (layer) => paint_pennant(layer, 60, '#2f6fd0'),
    scale: [100, 100],
    at: [-0.4, 2.6],
    pictures: [167, 184],
    painted_at: FULL,
    frames: `${p(12)}------${p(6)}--`,
  },
  {
    name: 'luck',
    draw: (layer) => paint_clover(layer, 29),
    scale: [100, 100],
    at: [-0.4, 2.6],
    pictures: [120, 143],
    painted_at: FULL,
    frames: `${p(24)}--`,
  },
  {
    name: 'defend',
    draw: (layer) => paint_shield(layer, 58),
    scale: [100.04, 100],
    at: [-0.2, 0.2],
    pictures: [185, 201],
    painted_at: [150.1, 150],
    frames: `${p(4)}-${p(10)}---${p(3)}--`,
  },
  {
    name: 'wait',
    draw: (layer) => paint_hourglass(layer, 56),
    scale: [100.45, 100],
    at: [-0.6, 2.1],
    pictures: [202, 222],
    painted_at: [150.7, 150],
    frames: `${p(21)}--`,
  },
  {
    ...RAGE,
    name: 'rage0',
    draw: (layer) => paint_mug(layer, 44),
    at: [-0.2, 0.2],
    pictures: [41, 59],
    frames: `${p(19)}-0`,
  },
  {
    ...RAGE,
    name: 'rage3',
    draw: (layer) => paint_flame(layer, 64, 3, ['#7a1430', '#d8262c', '#ffb84a']),
    at: [-0.2, 2.4],
    pictures: [100, 119],
    frames: `${p(20)}--`,
  },
  {
    ...RAGE,
    name: 'rage2',
    draw: (layer) => paint_flame(layer, 58, 2),
    at: [-0.2, 1.7],
    pictures: [80, 99],
    frames: `${p(20)}--`,
  },
  {
    ...RAGE,
    name: 'rage1',
    draw: (layer) => paint_flame(layer, 50, 1),
    at: [-0.2, 0.9],
    pictures: [60, 79],
    frames: `${p(20)}--`,
  },
];
/** The order of the sequences in the file. */
const SEQUENCES = [
  'wait',
  'defend',
  'morale',
  'unluck',
  'luck',
  'rage3',
  'rage2',
  'rage1',
  'rage0',
  'crit',
  'unmorale',
];
const ALL = BADGES.length + 1;
const ROOT = ALL + 1;
const LAST_PICTURE = 222;

const part = (name: string, parent: number, scale: [number, number], at: [number, number]): PartFacts => {
  const [a, d] = scale.map((percent) => Math.floor(percent * 10) / 1000);
  return { name, parent, visible: 1, scale, rest: [a, 0, 0, d, ...at, 0, 0] };
};

/**
 * Returns the facts of the model. The badges stand `lift` higher than their places say, except those of rage, which the
 * battle itself shows higher.
 */
const model_facts = (lift: number): ModelFacts => ({
  kind: 'sprite',
  c_length: ROOT,
  walkspeed: 1,
  obj_scale: 150,
  arrowtip: null,
  weapontip: null,
  nano_arts: [0],
  depths: [ROOT, ROOT, ALL, ...BADGES.map((_, index) => index + 1)],
  parent2: 'as parent',
  parts: {
    ...Object.fromEntries(
      BADGES.map(({ name, scale, at: [x, y] }, index) => [
        index + 1,
        part(name, ALL, scale, [x, name.startsWith('rage') ? y : y - lift]),
      ]),
    ),
    [ALL]: part('all', ROOT, [100, 100], [0.7, -12.2]),
    [ROOT]: part('image_mc', 0, FULL, [0, 0]),
  },
  atlas: { count: LAST_PICTURE, listed: LAST_PICTURE, empty: [], rows: {} },
  cues: null,
  sequences: {},
});

/** Makes the sequence of a badge. Its first frame hides the other badges; the later ones only change the picture. */
function make_sequence(id: number, matrix: readonly number[], pause: number): Sequence {
  const { frames, pictures } = BADGES[id - 1];
  let [picture] = pictures;
  const middle = Math.floor(frames.length / 2);
  const lasting = frames.slice(0, middle) + '-'.repeat(pause) + frames.slice(middle);
  const records = [...lasting].map((kind, index): Frame => {
    if (kind === '-') return [[0]];
    const own = kind === 'p' ? [id, ...matrix, 1, 100, picture++] : [id, ...matrix, 1];
    if (index) return [[1], own];
    return [[BADGES.length], ...BADGES.map((_, at) => (at + 1 === id ? own : [at + 1, 0, 0, 0, 0, 0, 0, 0]))];
  });
  if (picture !== pictures[1] + 1)
    throw new Error(`${BADGES[id - 1].name}: its frames do not show its pictures`);
  return [0, ...records];
}

/**
 * The tutorial's badges keep their places and frames. All others stand above the heads and pause half-way for this many
 * frames: at the speed of the site's battles they would be gone in half a second.
 */
const MODELS = { effs_demo: { lift: 0, pause: 0 }, effs: { lift: 45, pause: 16 } };

const data_path = (model: string) => `i/anim_data40/${model}.js`;
const atlas_path = (model: string) => `i/png40/${model}.png`;

function make_data(name: string, lift: number, pause: number, markup: AtlasMarkup): string {
  const facts = model_facts(lift);
  const stance = parts_in_stance({ facts, rig: { joints: {}, limbs: [] }, parts: {} });
  const matrices = rest_matrices(facts, stance);
  const sequences = SEQUENCES.map((badge) => {
    const id = BADGES.findIndex(({ name }) => name === badge) + 1;
    return [badge, make_sequence(id, matrices[id], pause)];
  });
  return write_data_file({
    ...{ name, facts, markup, sequences: Object.fromEntries(sequences) },
    parts: make_skeleton_parts(facts, stance, new Map()),
  });
}

export const tasks: ArtTask[] = [
  {
    name: 'effs_demo',
    outputs: Object.keys(MODELS).flatMap((model) => [data_path(model), atlas_path(model)]),
    stage: 'first',
    async make() {
      const { file, markup } = make_flipbook_atlas(BADGES, {
        count: LAST_PICTURE,
        export_scale: 150,
        fixed: { 14: [748, 2125, -16.4, -34.4, 34, 77] },
      });
      return Object.fromEntries(
        Object.entries(MODELS).flatMap(([model, { lift, pause }]) => [
          [data_path(model), make_data(model, lift, pause, markup)],
          [atlas_path(model), file],
        ]),
      );
    },
  },
];
