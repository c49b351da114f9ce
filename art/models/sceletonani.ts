// The skeleton foot soldier: a sabre over the shoulder, half a shield, and the rags of a coat of arms.
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within } from '../tools/painting.ts';
import * as arms from './sceletonani/arms.ts';
import * as body from './sceletonani/body.ts';
import facts from './sceletonani/facts.json' with { type: 'json' };
import * as head from './sceletonani/head.ts';
import { motions } from './sceletonani/motions.ts';
import { rig } from './sceletonani/rig.ts';
import { spark } from './sceletonani/spark.ts';

const DIMMED = 0.32;

export const figure: Figure = {
  name: 'sceletonani',
  facts: as_facts(facts),
  rig,
  room: [-110, -210, 90, 14],
  parts: {
    telo: { joint: 'body' },
    luphand: { joint: 'far_arm', dimmed: 0.16, shadow: 0, draw: arms.far_arm },
    lleg: { joint: 'far_leg' },
    ldownleg: { joint: 'far_shin' },
    lupleg: { joint: 'far_thigh', turn: 64, dimmed: DIMMED, draw: body.far_thigh },
    n: { dimmed: DIMMED, draw: body.far_shin },
    'ldownleg/w2': { at: [13, -43], dimmed: DIMMED, draw: body.far_greave },
    rleg: { joint: 'near_leg', turn: body.THIGH_TURN },
    rupleg: { joint: 'near_thigh', turn: body.THIGH_LEAN, draw: body.near_thigh },
    rdownleg: { joint: 'near_shin' },
    noga: { turn: body.SHIN_LEAN, draw: body.near_shin },
    'rdownleg/w1': { at: body.GREAVE_AT, turn: body.SHIN_LEAN, draw: body.greave },
    'rdownleg/w2': { at: body.GREAVE_AT, turn: body.SHIN_LEAN, draw: body.rich_greave },
    subtelo: { joint: 'trunk', turn: 8, draw: body.trunk },
    head: { joint: 'head' },
    ch: { shadow: 0.5, draw: (layer) => draw_within(layer, head.PLACE, () => head.head(layer)) },
    'head/w1': { at: head.HAT_AT, draw: (layer) => draw_within(layer, head.PLACE, () => head.cap(layer)) },
    'head/w2': {
      at: head.HAT_AT,
      draw: (layer) => draw_within(layer, head.PLACE, () => head.helmet(layer)),
    },
    rhand: { joint: 'near_arm' },
    ruphand: { turn: 10, draw: arms.near_upper_arm },
    rdownhand: { joint: 'near_forearm', turn: arms.FOREARM_TURN },
    ruka: { turn: arms.FOREARM_PICTURE, shadow: 0.3, draw: arms.near_forearm },
    w0: { at: arms.BLADE_AT, turn: arms.BLADE_PICTURE, shadow: 0.15, draw: arms.sabre },
    'rdownhand/w1': { at: arms.BLADE_AT, turn: arms.BLADE_PICTURE, draw: arms.falchion },
    'rdownhand/w2': { at: arms.BLADE_AT, turn: arms.BLADE_PICTURE, draw: arms.cleaver },
    'rhand/w1': { at: arms.PAULDRON_AT, draw: arms.pauldron },
    'rhand/w2': { at: arms.PAULDRON_AT, draw: arms.rich_pauldron },
  },
  extra_pictures: Object.fromEntries(
    [0, 1, 2, 3, 4, 5].map((picture) => [31 + picture, { shown_by: 'iskra', draw: spark(picture) }]),
  ),
  motions,
  portrait: {
    faction: 'necromancer',
    centre: [12, -150],
    height: 58,
    without: ['w0', 'ruka'],
    also: ['head/w1', 'rhand/w1'],
  },
};

export const tasks = [figure_task(figure, 'first')];
