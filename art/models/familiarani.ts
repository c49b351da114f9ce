// A small winged imp: a head like a pumpkin, a flame in place of hair, fire in his hand, and far too pleased with
// himself.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import type { Layer } from '../tools/painting.ts';
import * as armour from './familiarani/armour.ts';
import * as arms from './familiarani/arms.ts';
import facts from './familiarani/facts.json' with { type: 'json' };
import { FIRE, fire, WIDTHS } from './familiarani/fire.ts';
import { head } from './familiarani/head.ts';
import * as legs from './familiarani/legs.ts';
import { motions } from './familiarani/motions.ts';
import { rig } from './familiarani/rig.ts';
import { barb, tail, trunk } from './familiarani/trunk.ts';
import { FAR_WING, NEAR_WING, wing } from './familiarani/wings.ts';

const far = (dimmed: number, shadow: number, draw: (layer: Layer) => void): FigurePart => ({
  dimmed,
  dimmed_with: '#3a1034',
  shadow,
  draw,
});

/** Scales the near wing down to fit its picture, whose size the facts fix. */
const SMALL = 0.76;
const small_wing = (draw: (layer: Layer) => void): FigurePart => ({
  at: [-38.2, -71.9],
  turn: 19,
  transform: [SMALL, 0, 0, SMALL, -8 * (1 - SMALL), -60 * (1 - SMALL)],
  shadow: 0.3,
  draw,
});

export const figure: Figure = {
  name: 'familiarani',
  facts: as_facts(facts),
  rig,
  room: [-125, -175, 130, 14],
  parts: {
    telo: { joint: 'body' },
    lleg: { joint: 'far_thigh' },
    'lleg/upleg': far(0.26, 0.3, (layer) => legs.thigh(layer, legs.FAR_LEG)),
    'lleg/downleg': { joint: 'far_shin' },
    'lleg/downleg/downleg2': far(0.26, 0.3, (layer) => legs.shin(layer, legs.FAR_LEG)),
    'lleg/downleg/stup': { joint: 'far_foot', ...far(0.26, 0, (layer) => legs.foot(layer, legs.FAR_LEG)) },
    lhand: { joint: 'far_arm' },
    'lhand/uphand': far(0.2, 0.3, (layer) => arms.upper_arm(layer, arms.FAR_ARM)),
    'lhand/downhand': { joint: 'far_forearm' },
    mana: { joint: 'fire', at: FIRE },
    'lhand/downhand/kist': {
      joint: 'far_hand',
      ...far(0.06, 0.2, (layer) => arms.hand(layer, arms.FAR_ARM)),
    },
    'lhand/downhand/downhand2/downhand2': far(0.14, 0.3, (layer) => arms.forearm(layer, arms.FAR_ARM, false)),
    lkrilo: { joint: 'far_wing' },
    'lkrilo/kril': far(0.3, 0, (layer) => wing(layer, FAR_WING)),
    'lkrilo/w1': far(0.2, 0, armour.gilded_wing('far', 1)),
    'lkrilo/w2': far(0.2, 0, armour.gilded_wing('far', 2)),
    hvost: { joint: 'tail' },
    hvost2: { joint: 'barb', shadow: 0.2, draw: barb },
    hvost1: { shadow: 0.3, draw: tail },
    subtelo: { joint: 'chest' },
    a0: { shadow: 0.35, draw: trunk },
    'subtelo/w1': { draw: (layer) => armour.breastplate(layer, 1) },
    'subtelo/w2': { draw: (layer) => armour.breastplate(layer, 2) },
    head: { joint: 'head', shadow: 0.45, draw: head },
    rleg: { joint: 'near_thigh' },
    'rleg/upleg': { shadow: 0.3, draw: (layer) => legs.thigh(layer, legs.NEAR_LEG) },
    'rleg/downleg': { joint: 'near_shin' },
    'rleg/downleg/downleg2': { shadow: 0.3, draw: (layer) => legs.shin(layer, legs.NEAR_LEG) },
    'rleg/downleg/stup': {
      joint: 'near_foot',
      shadow: 0.2,
      draw: (layer) => legs.foot(layer, legs.NEAR_LEG),
    },
    rkrilo: { joint: 'near_wing' },
    'rkrilo/kril': small_wing((layer) => wing(layer, NEAR_WING)),
    'rkrilo/w1': small_wing(armour.gilded_wing('near', 1)),
    'rkrilo/w2': small_wing(armour.gilded_wing('near', 2)),
    rhand: { joint: 'near_arm' },
    'rhand/uphand': { shadow: 0.3, draw: (layer) => arms.upper_arm(layer, arms.NEAR_ARM) },
    'rhand/downhand': { joint: 'near_forearm' },
    'rhand/downhand/kist': { joint: 'near_hand' },
    ' ': { shadow: 0.2, draw: (layer) => arms.hand(layer, arms.NEAR_ARM) },
    'kist/w1': { draw: (layer) => armour.claws(layer, 1) },
    'kist/w2': { draw: (layer) => armour.claws(layer, 2) },
    'rhand/downhand/downhand2/downhand2': {
      shadow: 0.3,
      draw: (layer) => arms.forearm(layer, arms.NEAR_ARM, true),
    },
  },
  extra_pictures: Object.fromEntries(
    WIDTHS.map((_, step) => [48 + step, { shown_by: 'mana', draw: fire(step) }]),
  ),
  motions,
  portrait: { faction: 'demon', centre: [26, -98], height: 84, without: ['lhand/downhand/kist'] },
};

export const tasks = [figure_task(figure)];
