// The minotaur: a bull-headed giant with an axe in each hand.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { combine, type Matrix, place } from '../tools/shapes.ts';
import * as arms from './minotaurani/arms.ts';
import type { Level } from './minotaurani/axe.ts';
import facts from './minotaurani/facts.json' with { type: 'json' };
import { head } from './minotaurani/head.ts';
import * as legs from './minotaurani/legs.ts';
import { motions } from './minotaurani/motions.ts';
import { FAR_KIST, HIGH, LOW, rig } from './minotaurani/rig.ts';
import { breastplate, trunk } from './minotaurani/trunk.ts';

/**
 * Assembles the complete figure: joints come from the rig, paintings from the arm, leg, head and
 * trunk modules, and the motions are attached whole. Entries of the parts table either name a
 * joint or carry a painter with its transform, shadow and dimming, and a few do both. `part` is
 * called in two steps, first with a matrix and then with the details of one piece, so each entry
 * states only what differs. The finished figure is exported both directly and wrapped in a task.
 */
const part =
  (transform: Matrix) =>
  (shadow: number, draw: (layer: Layer) => void, dimmed = 0): FigurePart => ({
    transform,
    shadow,
    draw,
    dimmed,
  });
/**
 * Legs, anklets and tail go through LOW; arms, axes, trunk, breastplate and head go through HIGH.
 * A new piece has to use the matrix of its neighbours, or it will not line up with them.
 */
const low = part(LOW);
const high = part(HIGH);

/**
 * Builds one entry per axe level, to be spread into the parts table: group 'lhand' at level 1
 * becomes 'lhand/downhand/kist/weapon/w1'. Only level 0 of an undimmed axe gets the 0.2 shadow.
 * The far axe is dimmed by 0.12, so its shadow is 0 at all three levels.
 */
const axes = (group: string, draw: (layer: Layer, level: Level) => void, dimmed = 0) =>
  Object.fromEntries(
    ([0, 1, 2] as const).map((level) => [
      `${group}/downhand/kist/weapon/w${level}`,
      high(level || dimmed ? 0 : 0.2, (layer) => draw(layer, level), dimmed),
    ]),
  );

/**
 * Spread order matters in `instance530`: its own transform follows the spread of high(), so it
 * replaces plain HIGH; placed before, it would be overwritten. Anklets and breastplates have
 * entries for levels 1 and 2 only, while the axes also have a level 0.
 */
export const figure: Figure = {
  name: 'minotaurani',
  facts: as_facts(facts),
  rig,
  room: [-125, -205, 150, 14],
  parts: {
    telo: { joint: 'hips' },
    lhand: { joint: 'far_arm' },
    'lhand/uphand': high(0.2, arms.far_upper_arm, 0.28),
    'lhand/downhand': { joint: 'far_forearm' },
    'lhand/downhand/downhand2': high(0.2, arms.far_forearm, 0.2),
    'lhand/downhand/kist': { joint: 'far_hand', at: FAR_KIST },
    'lhand/downhand/kist/kist2': high(0.2, arms.far_fist, 0.2),
    'lhand/downhand/kist/weapon': { joint: 'far_axe', turn: -70 },
    ...axes('lhand', arms.far_axe, 0.12),
    lleg: { joint: 'far_thigh' },
    'lleg/upleg': low(0.2, legs.far_thigh, 0.36),
    'lleg/downleg': { joint: 'far_shin' },
    'lleg/downleg/downleg2': low(0.1, legs.far_shin, 0.36),
    'lleg/downleg/stup': { joint: 'far_hoof' },
    instance528: low(0.1, legs.far_foot, 0.36),
    'lleg/downleg/stup/w1': low(0, (layer) => legs.anklet(layer, legs.FAR_FETLOCK, 1), 0.36),
    'lleg/downleg/stup/w2': low(0, (layer) => legs.anklet(layer, legs.FAR_FETLOCK, 2), 0.36),
    hvost: { joint: 'tail', ...low(0.3, legs.tail) },
    rleg: { joint: 'near_thigh' },
    'rleg/upleg': low(0.2, legs.near_thigh),
    'rleg/downleg': { joint: 'near_shin' },
    'rleg/downleg/downleg2': low(0.1, legs.near_shin),
    'rleg/downleg/stup': { joint: 'near_foot' },
    instance529: low(0.1, legs.near_foot),
    'rleg/downleg/stup/w1': low(0, (layer) => legs.anklet(layer, legs.NEAR_FETLOCK, 1)),
    'rleg/downleg/stup/w2': low(0, (layer) => legs.anklet(layer, legs.NEAR_FETLOCK, 2)),
    subtelo: { joint: 'chest' },
    instance530: {
      ...high(0.35, trunk),
      at: [14.3, -105.4],
      transform: combine(HIGH, [0.85, 0, 0, 1, 2.4, 0]),
    },
    'subtelo/w1': high(0, (layer) => breastplate(layer, 1)),
    'subtelo/w2': high(0, (layer) => breastplate(layer, 2)),
    head: {
      joint: 'head',
      at: [37.7, -152.6],
      ...high(0.5, (layer) => draw_within(layer, place(50, -184, 0.08, 0.318), () => head(layer))),
    },
    rhand: { joint: 'near_arm' },
    'rhand/uphand': high(0.35, arms.near_upper_arm),
    'rhand/downhand': { joint: 'near_forearm' },
    'rhand/downhand/downhand2': high(0.3, arms.near_forearm),
    'rhand/downhand/kist': { joint: 'near_hand' },
    'rhand/downhand/kist/kist2': high(0.2, arms.near_fist),
    'rhand/downhand/kist/weapon': { joint: 'near_axe' },
    ...axes('rhand', arms.near_axe),
  },
  motions,
  portrait: { faction: 'dark_elf', centre: [54, -140], height: 74 },
};

export const tasks = [figure_task(figure)];
