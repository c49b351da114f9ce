// The barbarian: a great two-handed axe, and the hide of a bear whose head bites his shoulder.
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import type { Layer } from '../tools/painting.ts';
import * as arms from './pers_barbani/arms.ts';
import { weapon } from './pers_barbani/axe.ts';
import { belt } from './pers_barbani/belt.ts';
import { tors } from './pers_barbani/chest.ts';
import facts from './pers_barbani/facts.json' with { type: 'json' };
import { hatchet_pictures } from './pers_barbani/hatchet.ts';
import { head } from './pers_barbani/head.ts';
import * as legs from './pers_barbani/legs.ts';
import { collapse, motions } from './pers_barbani/motions.ts';
import { LEAN, rig } from './pers_barbani/rig.ts';
import { sweep } from './pers_barbani/sweep.ts';
import { type FigureBody, fading, numbers, whole_figures } from './shared/whole_figure.ts';

/**
 * Puts the barbarian together from his painters, rig, facts and motions. In body, the painted
 * parts are tied to joints of the rig, and those above the belt go through this helper, which adds
 * the lean to a painter that works upright; the belt and legs are used as they are. The figure
 * then adds pictures that are not simply one part on a joint, and the motions, and goes out as a
 * single task.
 */
const leaning = (draw: (layer: Layer) => void) => ({ transform: LEAN, draw });
/** Where the hatchet leaves his hand. */
const THROWN = [96, -150] as const;

/**
 * The limbs on the far side are dimmed by 0.26 to 0.3 and the near ones not at all, which sets
 * them apart in depth. The far hand gets just 0.1, since it grips the axe in front of him. The
 * room gives left, top, right and bottom edges.
 */
const body: FigureBody = {
  name: 'pers_barbani',
  facts: as_facts(facts),
  rig,
  room: [-104, -212, 160, 8],
  parts: {
    body: { at: rig.joints.hips.at },
    larm2: { joint: 'far_forearm', dimmed: 0.26, shadow: 0, ...leaning(arms.larm2) },
    axe: { joint: 'far_hand', turn: 45 },
    larm1: { joint: 'far_upper_arm', dimmed: 0.28, shadow: 0.2, ...leaning(arms.larm1) },
    lleg3: { joint: 'far_foot', dimmed: 0.3, shadow: 0.2, draw: legs.lleg3 },
    lleg2: { joint: 'far_shin', dimmed: 0.3, draw: legs.lleg2 },
    lleg1: { joint: 'far_thigh', dimmed: 0.3, draw: legs.lleg1 },
    tors: { joint: 'chest', ...leaning(tors) },
    head: { joint: 'head', shadow: 0.45, ...leaning(head) },
    rleg3: { joint: 'near_foot', draw: legs.rleg3 },
    rleg2: { joint: 'near_shin', draw: legs.rleg2 },
    rleg1: { joint: 'near_thigh', draw: legs.rleg1 },
    belt: { joint: 'hips', draw: belt },
    weapon: { joint: 'near_hand', shadow: 0.2, ...leaning(weapon) },
    splash: { joint: 'near_hand', upright: true },
    larm3: { joint: 'far_hand', shadow: 0.15, dimmed: 0.1, ...leaning(arms.larm3) },
    rarm1: { joint: 'near_upper_arm', shadow: 0.4, ...leaning(arms.rarm1) },
    rarm3: { joint: 'near_hand', shadow: 0.2, ...leaning(arms.rarm3) },
    rarm2: { joint: 'near_forearm', shadow: 0.25, ...leaning(arms.rarm2) },
    arrow: { at: THROWN, turn: 45 },
  },
  portrait: {
    faction: 'barbarian',
    centre: [18, -170],
    height: 98,
    without: ['weapon', 'rarm3', 'rarm2', 'larm3', 'larm2'],
  },
};

/**
 * He lies lower here than he stands, so the room reaches 12 below the ground instead of 8.
 */
const last = { pose: collapse[collapse.length - 1], room: [-100, -196, 166, 12] } as const;
const standing = { pose: {}, room: [-102, -208, 154, 8] } as const;
/** Where the facts put the marker of the sweep: in front of the blades. */
const SPLASH = [78, -92.5] as const;

/**
 * The two runs of whole figures join up: the first brings across from 30 down to 12 with down at
 * 6, and the second starts at 12 and 6 and ends at 0.6 for both. Change the end of one with the
 * start of the other. The sets are spread into one object, so a picture number used twice would
 * keep the later picture.
 */
export const figure = {
  ...body,
  extra_pictures: {
    ...sweep([...SPLASH]),
    ...hatchet_pictures([...THROWN]),
    ...whole_figures(body, [44, ...numbers(46, 51)], standing, (share) => ({
      across: 30 - 18 * share,
      down: 6,
    })),
    ...whole_figures(body, numbers(52, 58), standing, (share) => ({
      across: 12 - 11.4 * share,
      down: 6 - 5.4 * share,
    })),
    ...fading(body, 59, 73, last, 15, 16),
  },
  motions,
};

export const tasks = [figure_task(figure)];
