// A horned demon: crimson skin, arms and legs as if dipped in coal, red-hot claws and a second mouth in his belly.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import type { Layer } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import { anklet, bracer, harness } from './hdemonani/armour.ts';
import * as arms from './hdemonani/arms.ts';
import facts from './hdemonani/facts.json' with { type: 'json' };
import { head } from './hdemonani/head.ts';
import * as legs from './hdemonani/legs.ts';
import { motions } from './hdemonani/motions.ts';
import { rig, SIZE } from './hdemonani/rig.ts';
import { trunk } from './hdemonani/trunk.ts';

const { NEAR_ARM, FAR_ARM } = arms;
const { NEAR_LEG, FAR_LEG } = legs;

const near = (shadow: number, draw: (layer: Layer) => void): FigurePart => ({
  transform: place(0, 0, 0, SIZE),
  shadow,
  draw,
});
const far = (dimmed: number, shadow: number, draw: (layer: Layer) => void): FigurePart => ({
  ...near(shadow, draw),
  dimmed,
  dimmed_with: '#200c24',
});

const near_bracer = (level: 1 | 2) => near(0, bracer([-78, -172], [-85, -212], -1, level));
const far_bracer = (level: 1 | 2) => far(0.2, 0, bracer([86, -128], [121, -134], 1, level));

export const figure: Figure = {
  name: 'hdemonani',
  facts: as_facts(facts),
  rig,
  room: [-115, -225, 155, 20],
  parts: {
    telo: { joint: 'body' },
    lleg: { joint: 'far_thigh' },
    'lleg/upleg': far(0.26, 0.3, (layer) => legs.thigh(layer, FAR_LEG, false)),
    'lleg/downleg': { joint: 'far_shin' },
    'lleg/downleg/downleg2': far(0.26, 0.3, (layer) => legs.shin(layer, FAR_LEG)),
    'lleg/downleg/stup': { joint: 'far_foot' },
    instance612: far(0.26, 0, (layer) => legs.foot(layer, FAR_LEG)),
    'lleg/downleg/stup/w1': far(0.26, 0, anklet(FAR_LEG, 1)),
    'lleg/downleg/stup/w2': far(0.26, 0, anklet(FAR_LEG, 2)),
    lhand: { joint: 'far_arm' },
    'lhand/uphand': far(0.24, 0.3, (layer) => arms.upper_arm(layer, FAR_ARM)),
    'lhand/downhand': { joint: 'far_forearm' },
    instance613: far(0.2, 0.3, (layer) => arms.forearm(layer, FAR_ARM)),
    'lhand/downhand/downhand2/w1': far_bracer(1),
    'lhand/downhand/downhand2/w2': far_bracer(2),
    'lhand/downhand/kist': { joint: 'far_hand', ...far(0.1, 0.2, (layer) => arms.hand(layer, FAR_ARM)) },
    subtelo: { joint: 'chest', ...near(0.42, trunk) },
    rleg: { joint: 'near_thigh' },
    'rleg/upleg': near(0.2, (layer) => legs.thigh(layer, NEAR_LEG, true)),
    'rleg/downleg': { joint: 'near_shin' },
    'rleg/downleg/downleg2': near(0.3, (layer) => legs.shin(layer, NEAR_LEG)),
    'rleg/downleg/stup': { joint: 'near_foot' },
    instance614: near(0.2, (layer) => legs.foot(layer, NEAR_LEG)),
    'rleg/downleg/stup/w1': near(0, anklet(NEAR_LEG, 1)),
    'rleg/downleg/stup/w2': near(0, anklet(NEAR_LEG, 2)),
    head: { joint: 'head', at: [38.3, -134.9], ...near(0.45, head) },
    rhand: { joint: 'near_arm' },
    'rhand/uphand': near(0.3, (layer) => arms.upper_arm(layer, NEAR_ARM)),
    'rhand/downhand': { joint: 'near_forearm' },
    instance615: near(0.3, (layer) => arms.forearm(layer, NEAR_ARM)),
    'rhand/downhand/downhand2/w1': near_bracer(1),
    'rhand/downhand/downhand2/w2': near_bracer(2),
    'rhand/downhand/kist': { joint: 'near_hand', ...near(0.2, (layer) => arms.hand(layer, NEAR_ARM)) },
    'telo/w1': near(0, harness(1)),
    'telo/w2': near(0, harness(2)),
  },
  motions,
  portrait: {
    faction: 'demon',
    centre: [58, -134],
    height: 84,
    without: ['lhand/uphand', 'instance613', 'lhand/downhand/kist'],
  },
};

export const tasks = [figure_task(figure)];
