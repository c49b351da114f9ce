// The master of all gremlins: bat ears, a crooked hat, a loupe, and a rod that shoots light.
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { move_point, place } from '../tools/shapes.ts';
import * as arms from './mastergremlinani/arms.ts';
import facts from './mastergremlinani/facts.json' with { type: 'json' };
import { head } from './mastergremlinani/head.ts';
import * as legs from './mastergremlinani/legs.ts';
import { motions } from './mastergremlinani/motions.ts';
import { rig } from './mastergremlinani/rig.ts';
import { BOLT, bolt, burst, GRIP, rod } from './mastergremlinani/rod.ts';
import { coat, collar } from './mastergremlinani/trunk.ts';

const DIMMED = 0.22;
/** Slope of the rod in degrees: its pictures lie along it in the atlas. */
const LEVEL = (-0.3 * 180) / Math.PI;

const weapon = (level: 0 | 1 | 2) => ({
  turn: LEVEL,
  shadow: 0.3,
  draw: (layer: Layer) => draw_within(layer, GRIP, () => rod(layer, level)),
});
const trunk = (level: 0 | 1 | 2) => ({ shadow: 0.3, draw: (layer: Layer) => coat(layer, level) });
const near_foot = (level: 0 | 1 | 2) => ({ shadow: 0.2, draw: legs.near_foot(level) });
const far_foot = (level: 0 | 1 | 2) => ({ dimmed: DIMMED, draw: legs.far_foot(level) });

export const figure: Figure = {
  name: 'mastergremlinani',
  facts: as_facts(facts),
  rig,
  room: [-70, -160, 125, 12],
  parts: {
    telo: { joint: 'hips' },
    lhand: { joint: 'far_arm' },
    'lhand/uphand': { dimmed: 0.14, shadow: 0, draw: arms.far_upper_arm },
    ldownhand: { joint: 'far_forearm', dimmed: 0.08, shadow: 0, draw: arms.far_forearm },
    arrow: { at: BOLT, draw: bolt },
    lleg: { joint: 'far_leg' },
    'lleg/w0': far_foot(0),
    'lleg/w1': far_foot(1),
    'lleg/w2': far_foot(2),
    instance348: { dimmed: DIMMED, draw: legs.far_trousers },
    rleg: { joint: 'near_leg' },
    'rleg/w0': near_foot(0),
    'rleg/w1': near_foot(1),
    'rleg/w2': near_foot(2),
    instance349: { shadow: 0.2, draw: legs.near_trousers },
    'subtelo/w0': trunk(0),
    'subtelo/w1': trunk(1),
    'subtelo/w2': trunk(2),
    head: {
      joint: 'head',
      shadow: 0.35,
      draw: (layer) => draw_within(layer, place(14, -90, 0.04, 0.47), () => head(layer)),
    },
    rhand: { joint: 'near_arm' },
    'rhand/uphand': { shadow: 0.3, draw: arms.near_upper_arm },
    rdownhand: { joint: 'rod' },
    'rdownhand/w0': weapon(0),
    'rdownhand/w1': weapon(1),
    'rdownhand/w2': weapon(2),
    ruka: { shadow: 0.2, draw: arms.near_forearm },
    flare: { at: move_point(GRIP, [61, 0]), turn: LEVEL },
    vorotnik: { shadow: 0.35, draw: collar },
  },
  extra_pictures: { 32: { shown_by: 'flare', draw: burst } },
  motions,
  portrait: {
    faction: 'wizard',
    centre: [24, -82],
    height: 112,
    without: ['rdownhand/w0', 'ruka', 'ldownhand'],
  },
};

export const tasks = [figure_task(figure)];
