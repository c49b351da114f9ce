// An orc with a flail: a fat smith in black iron, with an iron jaw.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { combine, place } from '../tools/shapes.ts';
import * as arms from './warriorani/arms.ts';
import type { Level } from './warriorani/colours.ts';
import facts from './warriorani/facts.json' with { type: 'json' };
import * as flail from './warriorani/flail.ts';
import { head } from './warriorani/head.ts';
import * as legs from './warriorani/legs.ts';
import { motions } from './warriorani/motions.ts';
import { HANDLE_AT, rig, SPACE } from './warriorani/rig.ts';
import { below_the_belt } from './warriorani/skirt.ts';
import { front, hump } from './warriorani/trunk.ts';

const { NEAR_LEG, FAR_LEG } = legs;
const FAR = 0.26;
const part = (shadow: number, draw: (layer: Layer) => void, dimmed = 0): FigurePart => ({
  transform: SPACE,
  shadow,
  draw,
  dimmed,
});
const by_level = (
  group: string,
  shadow: number,
  draw: (level: Level) => (layer: Layer) => void,
  dimmed = 0,
) =>
  Object.fromEntries(
    ([0, 1, 2] as const).map((level) => [
      `${group}/w${level}`,
      part(level ? 0 : shadow, draw(level), dimmed),
    ]),
  );

export const figure: Figure = {
  name: 'warriorani',
  facts: as_facts(facts),
  rig,
  room: [-135, -195, 110, 14],
  parts: {
    telo: { joint: 'hips' },
    lhand: { joint: 'far_arm' },
    'lhand/uphand': part(0, arms.far_upper_arm, FAR),
    'lhand/downhand': { joint: 'far_forearm', ...part(0.42, arms.far_forearm, FAR) },
    lleg: { joint: 'far_thigh' },
    'lleg/upleg': part(0.42, legs.thigh_of(FAR_LEG), FAR),
    'lleg/downleg': { joint: 'far_shin' },
    ...by_level('lleg/downleg/downleg', 0.42, (level) => legs.shin_of(FAR_LEG, level), FAR),
    'lleg/downleg/stup': { joint: 'far_foot' },
    ...by_level('lleg/downleg/stup', 0.42, (level) => legs.foot_of(FAR_LEG, level), FAR),
    rleg: { joint: 'near_thigh' },
    'rleg/upleg': part(0.42, legs.thigh_of(NEAR_LEG)),
    'rleg/downleg': { joint: 'near_shin' },
    ...by_level('rleg/downleg/downleg', 0.42, (level) => legs.shin_of(NEAR_LEG, level)),
    'rleg/downleg/stup': { joint: 'near_foot' },
    ...by_level('rleg/downleg/stup', 0.42, (level) => legs.foot_of(NEAR_LEG, level)),
    subtelo: { joint: 'trunk' },
    instance2012: { at: [-1, -126], ...part(0.42, hump), transform: combine(SPACE, [0.9, 0, 0, 1, 0.6, 0]) },
    ...by_level('subtelo', 0.42, (level) => (layer) => front(layer, level)),
    instance2013: part(0.42, below_the_belt),
    head: {
      joint: 'head',
      ...part(0.55, (layer) => draw_within(layer, place(33, -164.4, 0.04, 0.312), () => head(layer))),
    },
    rhand: { joint: 'near_arm' },
    'rhand/uphand': part(0.42, arms.near_upper_arm),
    'rhand/downhand': { joint: 'near_forearm' },
    arm: { joint: 'near_hand' },
    palka: { at: HANDLE_AT, turn: 90 + (flail.LEAN * 180) / Math.PI, ...part(0.2, flail.handle) },
    cep: { joint: 'chain' },
    c1: part(0.2, flail.upper_chain),
    'cep/c2': { joint: 'lower_chain' },
    'c2/c2': part(0.2, flail.lower_chain),
    shar: { joint: 'ball' },
    ...by_level('shar', 0.2, (level) => (layer) => flail.ball(layer, level)),
    kist: part(0.3, arms.near_fist),
    'downhand/downhand': part(0.3, arms.near_forearm),
  },
  motions,
  portrait: { faction: 'steppe', centre: [20, -148], height: 62 },
};

export const tasks = [figure_task(figure)];
