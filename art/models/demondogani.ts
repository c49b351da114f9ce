// A hell hound: low and heavy like a mastiff, with a hide of cooled lava and fire in its cracks.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import type { Layer } from '../tools/painting.ts';
import type { Matrix } from '../tools/shapes.ts';
import * as armour from './demondogani/armour.ts';
import facts from './demondogani/facts.json' with { type: 'json' };
import { FIRE_STEPS, fire } from './demondogani/fire.ts';
import { head, lower_jaw } from './demondogani/head.ts';
import * as legs from './demondogani/legs.ts';
import { motions } from './demondogani/motions.ts';
import { collar, neck } from './demondogani/neck.ts';
import { COLLAR_AT, HEAD_AT, LEGS, rig, TRUNK_AT } from './demondogani/rig.ts';
import { fore_half, hind_half, tail } from './demondogani/trunk.ts';

/**
 * Builds the drawn half of a part. Entries that also need a joint spread the result next to their
 * `joint` key.
 */
const at = (transform: Matrix, shadow: number, draw: (layer: Layer) => void): FigurePart => ({
  transform,
  shadow,
  draw,
});

/** All parts of a leg; `group` is its name among the parts, `joint` among the joints. */
function leg(group: string, joint: string, shape: legs.Leg, transform: Matrix, dimmed = 0) {
  // Any `dimmed` other than 0 drops the shadow: a near leg keeps its 0.3 for the thigh, while a
  // far leg gets 0 and is darkened instead.
  const part = (shadow: number, draw: (layer: Layer) => void): FigurePart => ({
    ...at(transform, dimmed ? 0 : shadow, draw),
    dimmed,
  });
  // The names nest as the leg does, with thigh, shin and hock each bound to a joint of its own.
  // The variants w0, w1 and w2 each draw the whole foot, so they are alternatives and not layers
  // to be stacked; only w0 brings a shadow.
  return {
    [group]: { joint: `${joint}_thigh` },
    [`${group}/upleg`]: part(0.3, (layer) => legs.thigh(layer, shape)),
    [`${group}/downleg`]: { joint: `${joint}_shin` },
    [`${group}/downleg/downleg`]: part(0.3, (layer) => legs.shin(layer, shape)),
    [`${group}/downleg/stup`]: { joint: `${joint}_hock` },
    [`${group}/downleg/stup/w0`]: part(0.2, (layer) => legs.foot(layer, shape)),
    [`${group}/downleg/stup/w1`]: part(0, (layer) => {
      // The foot comes first because the cuff has to lie over the top of the paw.
      legs.foot(layer, shape);
      armour.cuff(layer, shape, 1);
    }),
    [`${group}/downleg/stup/w2`]: part(0, (layer) => {
      legs.foot(layer, shape);
      armour.cuff(layer, shape, 2);
    }),
  };
}

/**
 * Has to stay above 0, since `leg` also takes it as the sign to leave out the shadows.
 */
const FAR = 0.34;

/**
 * An object keeps its string keys in the order they are written, so the far legs come before the
 * trunk and the near legs after the head; keep that order when adding parts. The far legs have a
 * transform each, while both near legs share one. The part `fire` has a joint but no drawing of
 * its own: its pictures are the extra ones, numbered from 55 upwards, one for each step of the
 * fire.
 */
export const figure: Figure = {
  name: 'demondogani',
  facts: as_facts(facts),
  rig,
  room: [-140, -165, 205, 14],
  parts: {
    telo: { joint: 'body' },
    ...leg('flleg', 'far_fore', legs.FORE_FAR, LEGS.far_fore, FAR),
    ...leg('rlleg', 'far_hind', legs.HIND_FAR, LEGS.far_hind, FAR),
    hvost: { joint: 'tail', ...at(TRUNK_AT, 0.3, tail) },
    downtelo: { joint: 'hind_half', ...at(TRUNK_AT, 0.42, hind_half) },
    instance583: at(TRUNK_AT, 0, fore_half),
    'uptelo/w0': at(TRUNK_AT, 0.3, armour.ridge),
    'uptelo/w1': at(TRUNK_AT, 0, (layer) => armour.saddle(layer, 1)),
    'uptelo/w2': at(TRUNK_AT, 0, (layer) => armour.saddle(layer, 2)),
    'telo/head': { joint: 'neck' },
    instance584: at(TRUNK_AT, 0.4, neck),
    'sheya/w0': at(COLLAR_AT, 0.4, (layer) => collar(layer, 0)),
    'sheya/w1': at(COLLAR_AT, 0, (layer) => collar(layer, 1)),
    'sheya/w2': at(COLLAR_AT, 0, (layer) => collar(layer, 2)),
    'head/head': { joint: 'head' },
    downchelust: { joint: 'jaw', ...at(HEAD_AT, 0.45, lower_jaw) },
    upchelust: at(HEAD_AT, 0.45, head),
    fire: { joint: 'fire' },
    ...leg('frleg', 'near_fore', legs.FORE_NEAR, LEGS.near),
    ...leg('rrleg', 'near_hind', legs.HIND_NEAR, LEGS.near),
  },
  extra_pictures: Object.fromEntries(
    Array.from({ length: FIRE_STEPS }, (_, step) => [55 + step, { shown_by: 'fire', draw: fire(step) }]),
  ),
  motions,
  portrait: { faction: 'demon', centre: [124, -70], height: 104 },
};

export const tasks = [figure_task(figure)];
