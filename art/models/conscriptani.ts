// The recruit of the castle: a boy in a padded coat and an iron hat that is too large, with a bill in both hands.
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import * as arms from './conscriptani/arms.ts';
import facts from './conscriptani/facts.json' with { type: 'json' };
import { head } from './conscriptani/head.ts';
import * as joints from './conscriptani/joints.ts';
import * as legs from './conscriptani/legs.ts';
import { motions } from './conscriptani/motions.ts';
import { LEANING, rig, SMALL } from './conscriptani/rig.ts';
import { breastplate, torso } from './conscriptani/trunk.ts';
import { near_hand, weapon } from './conscriptani/weapon.ts';
import { lean_of } from './shared/limbs.ts';

/**
 * Assembles the recruit: it ties each named part to a joint or a fixed place and to the function
 * that paints it, then wraps the result in a task. The painters come from the files in
 * conscriptani, the joints from its rig. Two small helpers pair a painter with a transform, one
 * for the legs and one for the other painted parts.
 */
const DIMMED = 0.24;
/**
 * The result holds only transform and draw, so it can serve as a whole part or be spread into one
 * without overwriting its joint, turn, dimmed or shadow.
 */
const leaning = (draw: (layer: Layer) => void) => ({ transform: LEANING, draw });
const small = (draw: (layer: Layer) => void) => ({ transform: SMALL, draw });
/** The pictures of the weapon lie along its pole. */
const POLE = { at: [32.4, -89.2], turn: lean_of(joints.HAND, joints.FAR_HAND) + 94.3 } as const;

/**
 * The keys of parts are referred to by name in portrait.without, so a renamed part must be renamed
 * there too. The torso and both breastplates share one place and turn, and the three weapons share
 * POLE, so a variant lands exactly where the other was. The head is painted in larger units and
 * brought down to 0.306 of its size before the lean is applied.
 */
export const figure: Figure = {
  name: 'conscriptani',
  facts: as_facts(facts),
  rig,
  room: [-75, -170, 140, 12],
  parts: {
    telo: { joint: 'hips' },
    lhand: { joint: 'far_arm', turn: -34.6 },
    'lhand/ruphand': { dimmed: DIMMED, shadow: 0, ...leaning(arms.far_upper_arm) },
    'lhand/rdownhand': { dimmed: 0.18, ...leaning(arms.far_forearm) },
    lleg: { joint: 'far_leg' },
    'lleg/downleg': { joint: 'far_shin', dimmed: DIMMED, ...small(legs.far_shin) },
    'lleg/upleg': {
      turn: lean_of(joints.FAR_HIP, joints.FAR_KNEE),
      dimmed: DIMMED,
      ...small(legs.far_thigh),
    },
    rleg: { joint: 'near_leg' },
    'rleg/downleg': { joint: 'near_shin', ...small(legs.near_shin) },
    'rleg/upleg': { turn: lean_of(joints.HIP, joints.KNEE), ...small(legs.near_thigh) },
    puzo: { at: [5.6, -89], turn: 4.3, ...leaning(torso) },
    'subtelo/w1': { at: [5.6, -89], turn: 4.3, ...leaning((layer) => breastplate(layer, false)) },
    'subtelo/w2': { at: [5.6, -89], turn: 4.3, ...leaning((layer) => breastplate(layer, true)) },
    head: {
      joint: 'head',
      at: [24.3, -128.2],
      turn: 17,
      shadow: 0.5,
      ...leaning((layer) => draw_within(layer, place(28, -163, 0.02, 0.306), () => head(layer))),
    },
    rhand: { joint: 'near_arm' },
    'rhand/ruphand': leaning(arms.near_upper_arm),
    'rhand/w2': { at: [-2.1, -107.4], ...leaning(arms.shoulder_plate) },
    'rhand/rdownhand': { joint: 'near_forearm' },
    dh: leaning(arms.near_forearm),
    weapon: { joint: 'weapon' },
    w0: { ...POLE, shadow: 0.25, ...leaning((layer) => weapon(layer, 0)) },
    'weapon/w1': { ...POLE, ...leaning((layer) => weapon(layer, 1)) },
    'weapon/w2': { ...POLE, ...leaning((layer) => weapon(layer, 2)) },
    ruka: { shadow: 0.2, ...leaning(near_hand) },
  },
  motions,
  portrait: {
    faction: 'knight',
    centre: [33, -123],
    height: 62,
    without: ['w0', 'ruka', 'dh', 'lhand/rdownhand'],
  },
};

export const tasks = [figure_task(figure)];
