// The skeleton crossbowman: broad and heavy under an iron hat, in a quilted coat and boots.
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import type { Point } from '../tools/shapes.ts';
import * as arms from './skmarksmanani/arms.ts';
import * as body from './skmarksmanani/body.ts';
import { STAGES } from './skmarksmanani/crossbow.ts';
import facts from './skmarksmanani/facts.json' with { type: 'json' };
import { motions } from './skmarksmanani/motions.ts';
import { rig } from './skmarksmanani/rig.ts';

/**
 * The bones of the far arm and the far leg share this value, so that they recede alike behind the
 * body. The far hand has its own, weaker 0.2.
 */
const DIMMED = 0.32;
/** Where the bolt waits, unseen. */
const BOLT_FOOT: Point = [-11.6, -46];

/**
 * Parts without a `draw` give a joint or a turn but no painting of their own. The bolt and its
 * trail are both built from BOLT_FOOT, so they meet at that point. The weapon turns by `arms.AIM`,
 * the angle at which arms.ts also lays the crossbow, so the two agree as long as both read that
 * constant. The extra pictures are numbered by their place in STAGES: index 0 becomes picture 33
 * and index 10 becomes 43. Inserting or removing a stage shifts the numbers of those after it,
 * which breaks whatever refers to them by number.
 */
export const figure: Figure = {
  name: 'skmarksmanani',
  facts: as_facts(facts),
  rig,
  room: [-80, -190, 120, 14],
  parts: {
    a: { draw: arms.bolt(BOLT_FOOT) },
    shlejf: { draw: arms.trail(BOLT_FOOT) },
    telo: { joint: 'hips' },
    lhand: { joint: 'far_arm', turn: 37.8 },
    'lhand/plecho': {
      joint: 'far_upper_bone',
      turn: -47.6,
      dimmed: DIMMED,
      shadow: 0,
      draw: arms.far_upper_arm,
    },
    'lhand/downhand': { joint: 'far_forearm', turn: -91.9 },
    downhand2: { turn: -52, dimmed: DIMMED, draw: arms.far_forearm },
    'lhand/downhand/weapon': { joint: 'far_grip', turn: 48.5 },
    knife: { draw: arms.held_knife },
    'weapon/kist': { turn: 15, dimmed: 0.2, draw: arms.far_hand },
    lleg: { joint: 'far_leg', turn: -12.3 },
    'lleg/upleg': { joint: 'far_thigh', dimmed: DIMMED, draw: body.far_thigh },
    'lleg/downleg': { joint: 'far_shin', turn: 4 },
    'lleg/downleg/downleg': { dimmed: DIMMED, draw: body.far_shin },
    'lleg/downleg/stup': { joint: 'far_foot', turn: 0, dimmed: DIMMED, draw: body.far_foot },
    rleg: { joint: 'near_leg', turn: 17.8 },
    'rleg/upleg': { joint: 'near_thigh', draw: body.near_thigh },
    'rleg/downleg': { joint: 'near_shin', turn: 12.7 },
    'rleg/downleg/downleg': { draw: body.near_shin },
    'rleg/downleg/stup': { joint: 'near_foot', turn: 0, draw: body.near_foot },
    sword: { joint: 'sword', turn: -174.7, draw: body.sword },
    subtelo: { joint: 'trunk', draw: body.coat },
    vorotnik: { joint: 'collar', draw: body.collar },
    head: { joint: 'head', shadow: 0.5, draw: body.head },
    rhand: { joint: 'near_arm', turn: 11.5 },
    'rhand/plecho': { joint: 'near_upper_bone', turn: 15.2, draw: arms.near_upper_arm },
    'rhand/downhand': { joint: 'near_forearm', turn: -29.8 },
    'downhand/kist': { joint: 'near_lower_bone', turn: -6, draw: arms.near_forearm },
    'rhand/downhand/weapon': {
      joint: 'crossbow',
      turn: arms.AIM,
      shadow: 0.2,
      draw: arms.held_crossbow({ drawn: 0 }),
    },
  },
  extra_pictures: Object.fromEntries(
    STAGES.map((stage, index) => [
      33 + index,
      { shown_by: 'rhand/downhand/weapon', draw: arms.held_crossbow(stage) },
    ]),
  ),
  motions,
  portrait: { faction: 'necromancer', centre: [8, -140], height: 51 },
};

export const tasks = [figure_task(figure, 'first')];
