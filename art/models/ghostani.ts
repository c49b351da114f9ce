// A spirit without legs: a shroud that floats as if under water, cold light in the hood, a spine that shines through.
import type { Rig } from '../rigs/rig.ts';
import type { ExtraPicture, Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import type { Layer } from '../tools/painting.ts';
import * as armour from './ghostani/armour.ts';
import { arm, FAR_ARM, NEAR_ARM } from './ghostani/arms.ts';
import facts from './ghostani/facts.json' with { type: 'json' };
import { type Dissolving, dissolved, empty_hood, fallen_chain, hem, mound } from './ghostani/heap.ts';
import { head } from './ghostani/hood.ts';
import { motions } from './ghostani/motions.ts';
import { tail } from './ghostani/tail.ts';
import { TRAIL_AT, TRAIL_TURN, trail } from './ghostani/trail.ts';
import { trunk } from './ghostani/trunk.ts';

/**
 * Joins the spirit's joints, painters and motions into one figure and hands it to `figure_task`.
 * Head and arms hang on the body, so a pose that moves the body carries them along, while the heap
 * hangs on nothing and keeps its place as the body sinks. Pictures 28 to 32 hold the trail and 33
 * to 64 the dissolving body; motions.ts asks for them by the same numbers, so both must change
 * together.
 */
const rig: Rig = {
  joints: {
    body: { at: [4, -100] },
    head: { at: [14, -138], on: 'body' },
    near_arm: { at: [-12, -130], on: 'body' },
    far_arm: { at: [38, -130], on: 'body' },
    heap: { at: [0, 0] },
  },
  limbs: [],
};

/**
 * The same function paints the arm in `parts` and in `DISSOLVING`. The cache in heap.ts has the
 * function itself as its key, so a new arrow function for each step would paint the arm again each
 * time.
 */
const near_arm = (layer: Layer) => arm(layer, NEAR_ARM);
const far_arm = (layer: Layer) => arm(layer, FAR_ARM);

const model = as_facts(facts);
const { joints } = rig;

/** The parts that dissolve when he dies, in the order of their pictures. */
const DISSOLVING: readonly (Dissolving & { shown_by: string })[] = [
  { shown_by: 'rhand/ruka', draw: near_arm, at: joints.near_arm.at },
  { shown_by: 'head', draw: head, at: joints.head.at },
  { shown_by: 'puzo', draw: trunk, at: joints.body.at },
  { shown_by: 'lhand/ruka', draw: far_arm, at: joints.far_arm.at },
];
/** The scale, in percent, at which the parts of his body are painted. */
const WHOLE = 45.4;
const dissolving = Array.from({ length: 8 }, (_, step) =>
  DISSOLVING.map((part, index): [number, ExtraPicture] => {
    // Four pictures belong to a step, in the order of `DISSOLVING`. The head at step 2 gets 33 + 8
    // + 1 = 42, which `die` shows in frame 4 as 34 + 4 * 2.
    const picture = 33 + 4 * step + index;
    // The cast hides a missing row from the compiler: without a row for each picture from 33 to
    // 64, the module throws while it loads.
    const [, , , , width, height] = model.atlas.rows[picture] as number[];
    // These are factors for `shrink`: 45.4 in the row gives 1, and 22.7 gives half the size.
    const size = [width / WHOLE, height / WHOLE] as const;
    // `dissolved` counts from one, so the first picture has already lost an eighth and the last
    // has the full share of 8 / 8.
    return [picture, { shown_by: part.shown_by, draw: dissolved(part, step + 1, size) }];
  }),
).flat();

export const figure: Figure = {
  name: 'ghostani',
  facts: model,
  rig,
  room: [-200, -245, 170, 20],
  parts: {
    telo: { joint: 'body' },
    kucha: { joint: 'heap' },
    instance147: { draw: fallen_chain },
    instance146: { draw: empty_hood },
    instance145: { draw: mound },
    instance144: { draw: hem },
    shlejf: { at: TRAIL_AT, turn: TRAIL_TURN },
    'koko/w1': { draw: (layer) => armour.wisps(layer, 1) },
    'koko/w2': { draw: (layer) => armour.wisps(layer, 2) },
    lhand: { joint: 'far_arm' },
    'lhand/ruka': { dimmed: 0.2, dimmed_with: '#1c2a5c', shadow: 0, draw: far_arm },
    'lhand/w1': { draw: armour.far_iron },
    'lhand/w2': { draw: armour.far_blades },
    puzo: { shadow: 0.3, draw: trunk },
    'subtelo/w1': { draw: (layer) => armour.breastplate(layer, 1) },
    'subtelo/w2': { draw: (layer) => armour.breastplate(layer, 2) },
    niz: { shadow: 0.3, draw: tail },
    head: { joint: 'head', shadow: 0.4, draw: head },
    rhand: { joint: 'near_arm' },
    'rhand/ruka': { shadow: 0.35, draw: near_arm },
    'rhand/w2': { draw: armour.near_blades },
  },
  extra_pictures: {
    ...Object.fromEntries(
      [0, 1, 2, 3, 4].map((step) => [28 + step, { shown_by: 'shlejf', draw: trail(step) }]),
    ),
    ...Object.fromEntries(dissolving),
  },
  motions,
  portrait: { faction: 'necromancer', centre: [40, -150], height: 98, without: ['lhand/ruka'] },
};

export const tasks = [figure_task(figure)];
