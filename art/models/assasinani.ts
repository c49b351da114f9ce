// The dark elf killer: a deep lunge, a raven's hood with long ears, a barbed crossbow fed with venom.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { type Point, place } from '../tools/shapes.ts';
import * as arms from './assasinani/arms.ts';
import { cloak, coat_tails } from './assasinani/cloak.ts';
import { bolt, crossbow, flying_bolt, STREAKS, string } from './assasinani/crossbow.ts';
import facts from './assasinani/facts.json' with { type: 'json' };
import { head } from './assasinani/head.ts';
import { foot, shin, thigh } from './assasinani/legs.ts';
import { motions } from './assasinani/motions.ts';
import { MOVED, rig } from './assasinani/rig.ts';
import { cuirass, trunk } from './assasinani/trunk.ts';

/**
 * Assembles the killer out of painted parts, a rig and motions, and hands the result over as a
 * task. `part` wraps a painting function with the shared `MOVED` transform and a shadow strength,
 * and `far` builds on it for the limbs on the far side. Entries with just a joint paint nothing
 * themselves, while the pictures named beneath them do. The flying bolt stands apart: it has its
 * own anchor and a set of extra pictures with streaks of different lengths.
 */
const part = (shadow: number, draw: (layer: Layer) => void): FigurePart => ({
  transform: MOVED,
  shadow,
  draw,
});
/**
 * Makes a part that is tinted towards a dark violet so that it recedes behind the body. Legs use
 * the default of 0.32, while the far arm passes 0.28 and stays a little lighter. To change the
 * tint for the whole far side, change it here.
 */
const far = (shadow: number, draw: (layer: Layer) => void, dimmed = 0.32): FigurePart => ({
  ...part(shadow, draw),
  dimmed,
  dimmed_with: '#181434',
});

/** Where the flying bolt is painted, with room below it for the streak. */
const BOLT_AT: Point = [0, -150];

/**
 * The names of the parts are also how other entries refer to them: `shown_by` and the portrait's
 * `without` repeat them as plain strings, so a renamed part must be renamed there too. Where
 * `joint` and `turn` stand beside a spread `part` or `far`, nothing is lost, since those helpers
 * set neither.
 */
export const figure: Figure = {
  name: 'assasinani',
  facts: as_facts(facts),
  rig,
  room: [-125, -215, 155, 150],
  parts: {
    telo: { joint: 'hips' },
    plash: { joint: 'cloak' },
    'plash/w0': part(0, (layer) => cloak(layer, 0)),
    'plash/w1': part(0, (layer) => cloak(layer, 1)),
    'plash/w2': part(0, (layer) => cloak(layer, 2)),
    lleg: { joint: 'far_thigh' },
    'lleg/upleg': far(0.2, (layer) =>
      thigh(layer, '4,-72,23 22,-70,20 37,-61,14.6', ['18,-80 22,-70 18,-60', '27,-76 31,-66 27,-57']),
    ),
    'lleg/downleg': { joint: 'far_shin' },
    'lleg/downleg/downleg2': far(0.2, (layer) => shin(layer, [37, -62], [38, -24], 0.95)),
    'lleg/downleg/stup': {
      joint: 'far_foot',
      ...far(0.3, (layer) => draw_within(layer, place(38, -5, 0, 0.9), () => foot(layer))),
    },
    rleg: { joint: 'near_thigh', turn: 75 },
    'rleg/upleg': part(0.3, (layer) =>
      thigh(layer, '-6,-74,24 -19,-61,22 -31,-45,15', ['-30,-68 -18,-62 -8,-66', '-36,-57 -24,-52 -16,-57']),
    ),
    'rleg/downleg': { joint: 'near_shin', turn: 45 },
    'rleg/downleg/downleg2': part(0.2, (layer) => shin(layer, [-30, -45], [-58, -22], 1)),
    'rleg/downleg/stup': {
      joint: 'near_foot',
      turn: 5,
      ...part(0.3, (layer) => draw_within(layer, place(-61, -6.5, 0.3, 0.94), () => foot(layer))),
    },
    subplash: { joint: 'coat_tails', ...part(0.4, coat_tails) },
    lhand: { joint: 'far_upper_arm', turn: -76.5 },
    'lhand/uphand': { mirrored: true, ...far(0.3, arms.far_upper_arm, 0.28) },
    'lhand/downhand': { joint: 'far_forearm', mirrored: true },
    'lhand/downhand/downhand2': far(0.3, arms.far_forearm, 0.28),
    'lhand/downhand/kist': { joint: 'far_hand', turn: -78.8, ...far(0.3, arms.far_hand, 0.28) },
    a0: part(0.4, trunk),
    'subtelo/w1': part(0, (layer) => cuirass(layer, 1)),
    'subtelo/w2': part(0, (layer) => cuirass(layer, 2)),
    head: {
      joint: 'head',
      ...part(0.45, (layer) => draw_within(layer, place(34, -145, 0.1, 0.36), () => head(layer))),
    },
    arrow: {
      at: BOLT_AT,
      shadow: 0,
      // `BOLT_AT` serves both as the anchor of the part and as the place where the bolt is drawn,
      // so the two coincide. This part is written out without `part` and so doesn't get the
      // `MOVED` transform.
      draw: (layer) => draw_within(layer, place(...BOLT_AT), () => flying_bolt(layer)),
    },
    rhand: { joint: 'near_upper_arm' },
    'rhand/uphand': part(0.35, arms.near_upper_arm),
    'rhand/downhand': { joint: 'near_forearm' },
    'rhand/downhand/downhand2': part(0.25, arms.near_forearm),
    'rhand/downhand/kist': { joint: 'near_hand' },
    kist2: part(0.1, arms.near_hand),
    'weapon/w0': part(0.2, (layer) => crossbow(layer, 0)),
    'weapon/w1': part(0, (layer) => crossbow(layer, 1)),
    'weapon/w2': part(0, (layer) => crossbow(layer, 2)),
    struna1: part(0, bolt),
    struna2: { joint: 'string', ...part(0, string) },
    plecho: { joint: 'shoulder_plate', at: [5.75, -126.85], ...part(0.35, arms.shoulder_plate) },
  },
  extra_pictures: Object.fromEntries(
    STREAKS.map((length, step) => [
      43 + step,
      {
        shown_by: 'arrow',
        // One picture for each entry of `STREAKS`, numbered from 43 upwards: the first is 43, the
        // second 44. They use the same place as the plain bolt, so switching between them doesn't
        // make it jump. A new entry in `STREAKS` takes the next number.
        draw: (layer: Layer) => draw_within(layer, place(...BOLT_AT), () => flying_bolt(layer, length)),
      },
    ]),
  ),
  motions,
  portrait: {
    faction: 'dark_elf',
    centre: [47, -139],
    height: 66,
    without: ['weapon/w0', 'struna1', 'struna2', 'kist2'],
  },
};

/**
 * A list with a single task, because this module describes one figure.
 */
export const tasks = [figure_task(figure)];
