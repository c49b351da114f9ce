// The dwarf: a barrel of steel on short legs, a copper beard, a hammer larger than his head.
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import type { Layer } from '../tools/painting.ts';
import * as arms from './pers_gnomani/arms.ts';
import { belt } from './pers_gnomani/belt.ts';
import facts from './pers_gnomani/facts.json' with { type: 'json' };
import { weapon } from './pers_gnomani/hammer.ts';
import { head } from './pers_gnomani/head.ts';
import * as legs from './pers_gnomani/legs.ts';
import { eruptions, shaft_of_light, speck, whirl } from './pers_gnomani/magic.ts';
import { collapse, motions } from './pers_gnomani/motions.ts';
import { HAMMER_LEAN, LEAN, LIFTED, rig } from './pers_gnomani/rig.ts';
import { thrown_hammer } from './pers_gnomani/thrown.ts';
import { tors } from './pers_gnomani/trunk.ts';
import { type FigureBody, fading, numbers, whole_figures } from './shared/whole_figure.ts';

const leaning = (draw: (layer: Layer) => void) => ({ transform: LEAN, draw });

const body: FigureBody = {
  name: 'pers_gnomani',
  facts: as_facts(facts),
  rig,
  room: [-128, -222, 104, 32],
  parts: {
    voronka: { unshaded: true, draw: whirl },
    stolb: { unshaded: true, draw: shaft_of_light },
    larm2: { joint: 'far_forearm', dimmed: 0.2, shadow: 0, ...leaning(arms.larm2) },
    larm1: { joint: 'far_upper_arm', dimmed: 0.24, shadow: 0.2, ...leaning(arms.larm1) },
    larm3: { joint: 'far_hand', dimmed: 0.14, shadow: 0.2, ...leaning(arms.larm3) },
    lleg1: { joint: 'far_thigh', dimmed: 0.28, draw: legs.lleg1 },
    lleg3: { joint: 'far_foot', dimmed: 0.28, shadow: 0.2, draw: legs.lleg3 },
    lleg2: { joint: 'far_shin', dimmed: 0.28, draw: legs.lleg2 },
    tors: { joint: 'chest', ...leaning(tors) },
    head: { joint: 'head', shadow: 0.45, ...leaning(head) },
    rleg1: { joint: 'near_thigh', draw: legs.rleg1 },
    rleg3: { joint: 'near_foot', draw: legs.rleg3 },
    rleg2: { joint: 'near_shin', draw: legs.rleg2 },
    belt: { joint: 'hips', transform: LIFTED, draw: belt },
    weapon: {
      joint: 'near_hand',
      turn: ((HAMMER_LEAN + 0.07) * 180) / Math.PI,
      shadow: 0.2,
      ...leaning(weapon),
    },
    rarm1: { joint: 'near_upper_arm', shadow: 0.4, ...leaning(arms.rarm1) },
    rarm2: { joint: 'near_forearm', shadow: 0.25, ...leaning(arms.rarm2) },
    rarm3: { joint: 'near_hand', shadow: 0.2, ...leaning(arms.rarm3) },
  },
  portrait: {
    faction: 'dwarf',
    centre: [20, -130],
    height: 104,
    without: ['weapon', 'rarm3', 'rarm2', 'larm3', 'larm2'],
  },
};

const last = { pose: collapse[collapse.length - 1], room: [-172, -180, 104, 14] } as const;
const standing = { pose: {}, room: [-126, -220, 102, 8] } as const;

export const figure = {
  ...body,
  extra_pictures: {
    ...speck,
    ...eruptions,
    ...whole_figures(body, numbers(38, 46), standing, (share) => ({
      across: 1 + 20 * share,
      down: 1 + 50 * share,
    })),
    ...whole_figures(body, numbers(47, 53), standing, (share) => ({
      across: 22 - 8 * share,
      down: 50 - 20 * share,
      x: -120 + 110 * share,
    })),
    ...thrown_hammer,
    ...whole_figures(body, numbers(59, 65), standing, (share) => ({
      across: 12 - 11.4 * share,
      down: 7 - 6.4 * share,
    })),
    ...fading(body, 66, 74, last, 5, 5),
    ...whole_figures(body, numbers(76, 102, 2), last, (share) => ({
      across: 5 + 8 * share,
      down: 5 + 10 * share,
    })),
  },
  motions,
};

export const tasks = [figure_task(figure)];
