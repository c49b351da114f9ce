// An orc with two axes: a half-naked berserker with a red mask of paint and a black mane.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { type Matrix, place } from '../tools/shapes.ts';
import * as arms from './orcani/arms.ts';
import type { Level } from './orcani/axe.ts';
import facts from './orcani/facts.json' with { type: 'json' };
import { head } from './orcani/head.ts';
import * as legs from './orcani/legs.ts';
import { loincloth } from './orcani/loincloth.ts';
import { motions } from './orcani/motions.ts';
import { CHEST, LEANING, NEAR_GRIP, rig, STANDING } from './orcani/rig.ts';
import { chest } from './orcani/trunk.ts';

/**
 * Puts the orc together as one figure: every picture gets a name, a transform, a shadow, a dimming
 * and a function that paints it. The drawing itself lives in the modules for arms, legs, head,
 * trunk and loincloth; here their functions are bound to a limb and a level and handed over
 * uncalled. Entries that only name a joint, some with a turn, stand among the pictures under the
 * same scheme of names. The finished figure goes into a single task, which is what the module
 * offers for running.
 */
const { NEAR_ARM, FAR_ARM } = arms;
const { NEAR_LEG, FAR_LEG } = legs;

/**
 * Takes the transform first, so that one call fixes the posture and the function it returns serves
 * many parts. Without a third argument a part is not dimmed.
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
 * Used for the legs and the loincloth, while head, arms and axes take the leaning transform below.
 * The chest alone has a transform of its own.
 */
const low = part(STANDING);
const high = part(LEANING);
/**
 * Dimming for the far arm and the far leg, which sets them behind the near ones. The far axe gets
 * only 0.1.
 */
const FAR = 0.24;

/**
 * Makes one entry for each level, so the group 'arrow' yields 'arrow/w0', 'arrow/w1' and
 * 'arrow/w2'. The callback runs at once, but it only builds the part; nothing is painted yet.
 */
const by_level = (group: string, draw: (level: Level) => FigurePart) =>
  Object.fromEntries(([0, 1, 2] as const).map((level) => [`${group}/w${level}`, draw(level)]));

/**
 * The order of the entries matters where a name occurs twice, since the later one replaces the
 * earlier one whole. 'subtelo/w2' and 'rhand/downhand/axe/w0' stand after the spread that already
 * made them and repeat its shadow and drawing in order to add a position. Placed before the
 * spread, they would lose that position.
 */
export const figure: Figure = {
  name: 'orcani',
  facts: as_facts(facts),
  rig,
  room: [-105, -215, 145, 14],
  parts: {
    telo: { joint: 'hips' },
    arrow: { joint: 'free_axe' },
    ...by_level('arrow', (level) => ({ joint: 'whirl', ...high(0, arms.held_axe(NEAR_ARM, level)) })),
    lhand: { joint: 'far_arm' },
    'lhand/uphand': high(0, arms.upper_arm_of(FAR_ARM), FAR),
    'lhand/downhand': { joint: 'far_forearm' },
    'lhand/downhand/axe': { joint: 'far_axe', turn: -50 },
    ...by_level('lhand/downhand/axe', (level) => high(level ? 0 : 0.2, arms.held_axe(FAR_ARM, level), 0.1)),
    'lhand/downhand/downhand2': high(0.3, arms.forearm_of(FAR_ARM, [-6, -6, 8]), FAR),
    lleg: { joint: 'far_thigh' },
    'lleg/upleg': low(0.3, legs.thigh_of(FAR_LEG), FAR),
    'lleg/downleg': { joint: 'far_shin' },
    instance222: low(0.3, legs.shin_of(FAR_LEG), FAR),
    'lleg/downleg/downleg/w1': low(0, legs.greave(FAR_LEG, 1), FAR),
    'lleg/downleg/downleg/w2': low(0, legs.greave(FAR_LEG, 2), FAR),
    'lleg/downleg/stup': { joint: 'far_foot' },
    instance221: low(0.3, legs.foot_of(FAR_LEG), FAR),
    'lleg/downleg/stup/w2': low(0, legs.anklet(FAR_LEG), FAR),
    rleg: { joint: 'near_thigh' },
    'rleg/upleg': low(0.3, legs.thigh_of(NEAR_LEG)),
    'rleg/downleg': { joint: 'near_shin' },
    instance224: low(0.3, legs.shin_of(NEAR_LEG)),
    'rleg/downleg/downleg/w1': low(0, legs.greave(NEAR_LEG, 1)),
    'rleg/downleg/downleg/w2': low(0, legs.greave(NEAR_LEG, 2)),
    'rleg/downleg/stup': { joint: 'near_foot' },
    instance223: low(0.3, legs.foot_of(NEAR_LEG)),
    'rleg/downleg/stup/w2': low(0, legs.anklet(NEAR_LEG)),
    instance225: part(CHEST)(0.42, chest),
    ...by_level('subtelo', (level) => low(level ? 0 : 0.42, (layer) => loincloth(layer, level))),
    'subtelo/w2': { ...low(0, (layer) => loincloth(layer, 2)), at: [7.3, -73] },
    head: {
      joint: 'head',
      ...high(0.5, (layer) => draw_within(layer, place(36, -149, 0.02, 0.273), () => head(layer))),
    },
    rhand: { joint: 'near_arm' },
    'rhand/uphand': high(0.42, arms.upper_arm_of(NEAR_ARM)),
    'rhand/downhand': { joint: 'near_forearm' },
    'rhand/downhand/axe': { joint: 'near_axe', turn: 33 },
    ...by_level('rhand/downhand/axe', (level) => high(level ? 0 : 0.2, arms.held_axe(NEAR_ARM, level))),
    'rhand/downhand/axe/w0': {
      ...high(0.2, arms.held_axe(NEAR_ARM, 0)),
      at: [NEAR_GRIP[0] - 6.8, NEAR_GRIP[1] - 12.9],
    },
    'rhand/downhand/downhand2': high(0.3, arms.forearm_of(NEAR_ARM, [9, -3, 8])),
  },
  motions,
  portrait: { faction: 'barbarian', centre: [36, -118], height: 54 },
};

export const tasks = [figure_task(figure)];
