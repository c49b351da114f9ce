// The elven dancer with two crescent blades: she stands on her toes, one blade arches over her head.
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { type Point, place } from '../tools/shapes.ts';
import * as arms from './dancerani/arms.ts';
import * as blades from './dancerani/blades.ts';
import facts from './dancerani/facts.json' with { type: 'json' };
import { braid, head } from './dancerani/head.ts';
import * as legs from './dancerani/legs.ts';
import { motions } from './dancerani/motions.ts';
import { LIFTED, rig, WHIRL } from './dancerani/rig.ts';
import { leaf_coat, skirt, trunk } from './dancerani/trunk.ts';
import { leaf_greave, lean_of } from './shared/limbs.ts';

const SILVER = '#c8dcd4';
const GOLDEN = '#f0c050';
const far = (style: { dimmed: number; shadow?: number; draw: (layer: Layer) => void }) => ({
  dimmed_with: '#2a2048',
  ...style,
});
const lifted = (draw: (layer: Layer) => void) => ({ transform: LIFTED, draw });
const blade_parts = (group: string, draw: typeof blades.near_blade, shadow: number) =>
  Object.fromEntries(
    ([0, 1, 2] as const).map((level) => [
      `${group}/weapon/w${level}`,
      { shadow: level ? 0 : shadow, ...lifted((layer) => draw(layer, level)) },
    ]),
  );
const KNEE: Point = [13, -55];
const ANKLE: Point = [-14, -17];
const FAR_KNEE: Point = [40, -62];
const FAR_ANKLE: Point = [62, -25];

export const figure: Figure = {
  name: 'dancerani',
  facts: as_facts(facts),
  rig,
  room: [-130, -250, 180, 12],
  parts: {
    telo: { joint: 'hips' },
    fire: { joint: 'whirl' },
    lhand: { joint: 'far_upper_arm' },
    'lhand/uphand': far({ dimmed: 0.21, shadow: 0, ...lifted(arms.far_upper_arm) }),
    'lhand/downhand': { joint: 'far_forearm' },
    'lhand/downhand/weapon': { joint: 'far_blade', turn: (blades.FAR_LEAN * 180) / Math.PI, mirrored: true },
    ...blade_parts('lhand/downhand', blades.far_blade, 0),
    instance232: { shadow: 0, ...lifted(blades.far_rosette) },
    'lhand/downhand/downhand2': far({ dimmed: 0.15, shadow: 0.2, ...lifted(arms.far_forearm) }),
    lleg: { joint: 'far_thigh' },
    'lleg/upleg': far({ dimmed: 0.3, shadow: 0.35, draw: legs.far_thigh }),
    'lleg/downleg': { joint: 'far_shin' },
    'lleg/downleg/stup': { joint: 'far_foot', ...far({ dimmed: 0.3, shadow: 0.35, draw: legs.far_foot }) },
    instance233: far({ dimmed: 0.3, shadow: 0.35, draw: legs.far_shin }),
    'lleg/downleg/downleg2/w1': far({
      dimmed: 0.3,
      draw: (layer) => leaf_greave(layer, FAR_KNEE, FAR_ANKLE, SILVER),
    }),
    'lleg/downleg/downleg2/w2': far({
      dimmed: 0.3,
      draw: (layer) => leaf_greave(layer, FAR_KNEE, FAR_ANKLE, GOLDEN),
    }),
    rleg: { joint: 'near_thigh' },
    'rleg/upleg': { shadow: 0.35, draw: legs.near_thigh },
    'rleg/downleg': { joint: 'near_shin' },
    'rleg/downleg/stup': { joint: 'near_foot', shadow: 0.35, draw: legs.near_foot },
    instance234: { turn: lean_of(KNEE, ANKLE), shadow: 0.35, draw: legs.near_shin },
    'rleg/downleg/downleg2/w1': { draw: (layer) => leaf_greave(layer, KNEE, ANKLE, SILVER) },
    'rleg/downleg/downleg2/w2': { draw: (layer) => leaf_greave(layer, KNEE, ANKLE, GOLDEN) },
    plash: { joint: 'skirt', turn: 30, shadow: 0.35, ...lifted(skirt) },
    instance235: { shadow: 0.35, ...lifted(trunk) },
    'subtelo/w1': lifted((layer) => leaf_coat(layer, SILVER, '#2c4a5a')),
    'subtelo/w2': lifted((layer) => leaf_coat(layer, GOLDEN, '#6a3418')),
    volos: { joint: 'braid', turn: -25, shadow: 0.35, ...lifted(braid) },
    head: {
      joint: 'head',
      shadow: 0.35,
      ...lifted((layer) => draw_within(layer, place(12, -166, -0.04, 0.345), () => head(layer))),
    },
    rhand: { joint: 'near_upper_arm' },
    'rhand/uphand': { shadow: 0.35, ...lifted(arms.near_upper_arm) },
    'rhand/downhand': { joint: 'near_forearm' },
    'rhand/downhand/weapon': { joint: 'near_blade', turn: (blades.NEAR_LEAN * 180) / Math.PI },
    ...blade_parts('rhand/downhand', blades.near_blade, 0.15),
    instance236: { shadow: 0, ...lifted(blades.near_rosette) },
    'rhand/downhand/downhand2': { shadow: 0.2, ...lifted(arms.near_forearm) },
  },
  extra_pictures: {
    46: { shown_by: 'fire', draw: (layer) => blades.whirl(layer, WHIRL, -2.4) },
    47: { shown_by: 'fire', draw: (layer) => blades.whirl(layer, WHIRL, -2.4 + Math.PI / 2) },
  },
  motions,
  portrait: {
    faction: 'elf',
    centre: [15, -161],
    height: 74,
    without: [
      'rhand/downhand/downhand2',
      'rhand/downhand/weapon/w0',
      'instance236',
      'rhand/uphand',
      'lhand/downhand/downhand2',
      'lhand/downhand/weapon/w0',
      'instance232',
    ],
  },
};

export const tasks = [figure_task(figure)];
