// The pharaoh: a staff on which a golden cobra carries the sun, and a flail that flies out behind him.
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import * as arms from './pers_egani/arms.ts';
import facts from './pers_egani/facts.json' with { type: 'json' };
import { rarm3 } from './pers_egani/flail.ts';
import { face_and_cloth } from './pers_egani/head.ts';
import { belt } from './pers_egani/kilt.ts';
import * as legs from './pers_egani/legs.ts';
import { collapse, motions } from './pers_egani/motions.ts';
import { HEAD, HERO, rig, STAFF, STAFF_POINT, SUN } from './pers_egani/rig.ts';
import { sun_staff } from './pers_egani/staff.ts';
import { flying_sun, sun_pictures } from './pers_egani/sun.ts';
import { tors } from './pers_egani/trunk.ts';
import { type FigureBody, fading } from './shared/whole_figure.ts';

const hero = (draw: (layer: Layer) => void) => ({ transform: HERO, draw });
const FAR = { dimmed: 0.32, shadow: 0.2 };
const FLIES_FROM = [112, -160] as const;

const body: FigureBody = {
  name: 'pers_egani',
  facts: as_facts(facts),
  rig,
  room: [-142, -244, 156, 8],
  parts: {
    // The facts fix the place of the near shin (`rleg2`) relative to this point.
    body: { at: [-10.1, -115.8] },
    larm2: { joint: 'far_forearm', shadow: 0, dimmed: 0.2, ...hero(arms.larm2) },
    weapon: {
      joint: 'far_hand',
      at: STAFF_POINT,
      shadow: 0.15,
      ...hero((layer) => draw_within(layer, STAFF, () => sun_staff(layer))),
    },
    larm3: { joint: 'far_hand', shadow: 0.1, dimmed: 0.08, ...hero(arms.larm3) },
    larm1: { joint: 'far_upper_arm', shadow: 0.2, dimmed: 0.28, ...hero(arms.larm1) },
    lleg3: { joint: 'far_foot', ...FAR, ...hero(legs.lleg3) },
    lleg2: { joint: 'far_shin', ...FAR, ...hero(legs.lleg2) },
    lleg1: { joint: 'far_thigh', ...FAR, ...hero(legs.lleg1) },
    tors: { joint: 'chest', ...hero(tors) },
    head: {
      joint: 'head',
      shadow: 0.45,
      ...hero((layer) => draw_within(layer, HEAD, () => face_and_cloth(layer))),
    },
    rleg3: { joint: 'near_foot', shadow: 0.3, ...hero(legs.rleg3) },
    rleg2: { joint: 'near_shin', shadow: 0.2, ...hero(legs.rleg2) },
    rleg1: { joint: 'near_thigh', shadow: 0.2, ...hero(legs.rleg1) },
    belt: { joint: 'hips', shadow: 0.4, ...hero(belt) },
    rarm1: { joint: 'near_upper_arm', shadow: 0.35, ...hero(arms.rarm1) },
    rarm3: { joint: 'near_hand', shadow: 0.15, ...hero(rarm3) },
    rarm2: { joint: 'near_forearm', shadow: 0.2, ...hero(arms.rarm2) },
    magia: { joint: 'far_hand', at: SUN, upright: true },
    shoot: { joint: 'far_hand', at: SUN, upright: true },
    arrow: { at: FLIES_FROM, draw: flying_sun([...FLIES_FROM]) },
  },
  portrait: {
    faction: 'pharaoh',
    centre: [22, -172],
    height: 96,
    without: ['weapon', 'larm3', 'larm2', 'rarm3', 'rarm2'],
  },
};

const last = { pose: collapse[collapse.length - 1], room: [-110, -190, 170, 12] } as const;

export const figure = {
  ...body,
  extra_pictures: { ...sun_pictures, ...fading(body, 76, 90, last, 11, 14) },
  motions,
};

export const tasks = [figure_task(figure)];
