// The knight: a sword stretched out at the enemy, a crossbow on his back, the cloak in the wind.

import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import type { Layer } from '../tools/painting.ts';
import * as arms from './pers_ani/arms.ts';
import { cloak, crossbow } from './pers_ani/back.ts';
import { bolt, bolt_pictures, TIP } from './pers_ani/bolt.ts';
import facts from './pers_ani/facts.json' with { type: 'json' };
import { head } from './pers_ani/head.ts';
import * as legs from './pers_ani/legs.ts';
import { collapse, motions } from './pers_ani/motions.ts';
import { FAR_HAND, LEAN, rig } from './pers_ani/rig.ts';
import { belt, tors } from './pers_ani/trunk.ts';
import { light_run, orb, rays, ring, type Size, sizes } from './shared/glow.ts';
import { type FigureBody, fading, numbers, whole_figures } from './shared/whole_figure.ts';

const leaning = (draw: (layer: Layer) => void) => ({ transform: LEAN, draw });
const SWORD = { joint: 'near_hand' };

const body: FigureBody = {
  name: 'pers_ani',
  facts: as_facts(facts),
  rig,
  room: [-146, -214, 148, 8],
  parts: {
    body: { at: rig.joints.hips.at },
    arb1: { joint: 'crossbow', dimmed: 0.08, shadow: 0, ...leaning(crossbow) },
    arb2: { joint: 'bolt', at: TIP, shadow: 0, draw: bolt },
    cloak: { joint: 'cloak', shadow: 0.3, ...leaning(cloak) },
    larm3: { joint: 'far_hand', dimmed: 0.2, shadow: 0.2, ...leaning(arms.larm3) },
    larm2: { joint: 'far_forearm', dimmed: 0.24, shadow: 0.2, ...leaning(arms.larm2) },
    larm1: { joint: 'far_upper_arm', dimmed: 0.3, shadow: 0.2, ...leaning(arms.larm1) },
    lleg1: { joint: 'far_thigh', dimmed: 0.3, draw: legs.lleg1 },
    lleg3: { joint: 'far_foot', dimmed: 0.3, shadow: 0.2, draw: legs.lleg3 },
    lleg2: { joint: 'far_shin', dimmed: 0.3, draw: legs.lleg2 },
    tors: { joint: 'chest', ...leaning(tors) },
    head: { joint: 'head', shadow: 0.45, ...leaning(head) },
    rleg1: { joint: 'near_thigh', draw: legs.rleg1 },
    rleg3: { joint: 'near_foot', draw: legs.rleg3 },
    rleg2: { joint: 'near_shin', draw: legs.rleg2 },
    belt: { joint: 'hips', draw: belt },
    weapon: { ...SWORD, shadow: 0.15, ...leaning(arms.weapon) },
    rarm3: { ...SWORD, shadow: 0.2, ...leaning(arms.rarm3) },
    rarm2: { joint: 'near_forearm', shadow: 0.25, ...leaning(arms.rarm2) },
    rarm1: { joint: 'near_upper_arm', shadow: 0.4, ...leaning(arms.rarm1) },
    blik: { ...SWORD },
    magia: { joint: 'far_hand', at: [FAR_HAND[0] + 7, FAR_HAND[1]] },
  },
  portrait: {
    faction: 'knight',
    centre: [24, -172],
    height: 96,
    without: ['weapon', 'rarm3', 'rarm2', 'larm3'],
  },
};

const DAWN = { glow: '#ffb838', body: '#ffe27a' };
const ORBS: readonly Size[] = [...sizes(7, [26, 27], [118, 118]), ...sizes(8, [118, 118], [116, 116])];
const LAST = { pose: collapse[collapse.length - 1], room: [-136, -208, 94, 10] } as const;
const RUSH = { pose: collapse[0], room: [-150, -216, 150, 12] } as const;

export const figure = {
  ...body,
  extra_pictures: {
    ...bolt_pictures,
    ...light_run(
      30,
      ORBS,
      'magia',
      [FAR_HAND[0] + 7, FAR_HAND[1]],
      (pen, half_width, half_height, _, step) => {
        rays(pen, half_width, half_height, 16, step * 0.13, '#ffd868', 0.55);
        if (step > 6) ring(pen, half_width * 0.8, half_height * 0.8, 5, '#ffc850', 0.8);
        orb(pen, half_width * 0.8, half_height * 0.8, DAWN);
      },
    ),
    ...whole_figures(body, numbers(45, 49), RUSH, (share) => ({
      across: 10 + 60 * share,
      down: 1,
      x: 40 + 90 * share,
    })),
    ...whole_figures(body, numbers(50, 54), RUSH, (share) => ({
      across: 70 - 60 * share,
      down: 1,
      x: 120 - 120 * share,
    })),
    ...whole_figures(body, numbers(55, 62), RUSH, (share) => ({
      across: 40 - 30 * share,
      down: 4,
      x: -30 + 30 * share,
    })),
    ...whole_figures(body, numbers(63, 67), RUSH, (share) => ({
      across: 8 - 7 * share,
      down: 8 - 7 * share,
    })),
    ...fading(body, 68, 81, LAST, 4, 31),
  },
  motions,
};

export const tasks = [figure_task(figure)];
