// The dark elf: a star over one hand, a blade as long as he is tall in the other, a cloak like the wings of a moth.
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import * as arms from './pers_darkelfani/arms.ts';
import { belt } from './pers_darkelfani/belt.ts';
import { blade } from './pers_darkelfani/blade.ts';
import facts from './pers_darkelfani/facts.json' with { type: 'json' };
import { face_and_hair } from './pers_darkelfani/head.ts';
import { FAR, leg1, leg2, leg3, NEAR } from './pers_darkelfani/legs.ts';
import { flying_sickle, gatherings, MAGIC_AT, shining_blade } from './pers_darkelfani/light.ts';
import { collapse, motions } from './pers_darkelfani/motions.ts';
import { rig } from './pers_darkelfani/rig.ts';
import { FAR_TAIL, NEAR_TAIL, tail_of_cloak } from './pers_darkelfani/tails.ts';
import { tors } from './pers_darkelfani/trunk.ts';
import { lean_of } from './shared/limbs.ts';
import { type FigureBody, fading } from './shared/whole_figure.ts';

const COOL = { dimmed_with: '#181434' } as const;
const FAR_LEG = { ...COOL, dimmed: 0.28, shadow: 0.2 };
const FLIES_FROM = [118, -150] as const;

const body: FigureBody = {
  name: 'pers_darkelfani',
  facts: as_facts(facts),
  rig,
  room: [-148, -222, 222, 8],
  parts: {
    body: { at: rig.joints.hips.at },
    larm1: { joint: 'far_upper_arm', ...COOL, shadow: 0, dimmed: 0.26, draw: arms.larm1 },
    larm2: { joint: 'far_forearm', ...COOL, shadow: 0.2, dimmed: 0.16, draw: arms.larm2 },
    weapon: { joint: 'far_hand', turn: (0.8 * 180) / Math.PI, shadow: 0.2, draw: blade },
    larm3: { joint: 'far_hand', shadow: 0.15, draw: arms.larm3 },
    pla2: {
      joint: 'far_tail',
      ...COOL,
      turn: lean_of(FAR_TAIL.from, FAR_TAIL.to),
      shadow: 0.2,
      dimmed: 0.2,
      draw: (layer) => tail_of_cloak(layer, FAR_TAIL),
    },
    lleg1: { joint: 'far_thigh', ...FAR_LEG, draw: (layer) => leg1(layer, FAR) },
    lleg3: { joint: 'far_foot', ...FAR_LEG, draw: (layer) => leg3(layer, FAR) },
    lleg2: { joint: 'far_shin', ...FAR_LEG, draw: (layer) => leg2(layer, FAR) },
    tors: { joint: 'chest', shadow: 0.4, draw: tors },
    head: {
      joint: 'head',
      shadow: 0.45,
      draw: (layer) => draw_within(layer, place(32, -184, 0.06, 0.37), () => face_and_hair(layer)),
    },
    rleg1: { joint: 'near_thigh', shadow: 0.3, draw: (layer) => leg1(layer, NEAR) },
    rleg3: { joint: 'near_foot', shadow: 0.2, draw: (layer) => leg3(layer, NEAR) },
    rleg2: { joint: 'near_shin', shadow: 0.25, draw: (layer) => leg2(layer, NEAR) },
    belt: { joint: 'hips', shadow: 0.4, draw: belt },
    pla1: {
      joint: 'near_tail',
      turn: lean_of(NEAR_TAIL.from, NEAR_TAIL.to),
      shadow: 0.4,
      draw: (layer) => tail_of_cloak(layer, NEAR_TAIL),
    },
    rarm1: { joint: 'near_upper_arm', shadow: 0.35, draw: arms.rarm1 },
    rarm3: { joint: 'near_hand', shadow: 0.2, draw: arms.rarm3 },
    rarm2: { joint: 'near_forearm', shadow: 0.2, draw: arms.rarm2 },
    magia: { joint: 'far_hand', at: MAGIC_AT, upright: true },
    udar: { joint: 'far_hand', at: MAGIC_AT },
    arrow: { at: FLIES_FROM, draw: flying_sickle([...FLIES_FROM]) },
  },
  portrait: {
    faction: 'dark_elf',
    centre: [28, -182],
    height: 98,
    without: ['weapon', 'larm3', 'larm2', 'rarm3', 'rarm2'],
  },
};

const last = { pose: collapse[collapse.length - 1], room: [-116, -206, 212, 10] } as const;

export const figure = {
  ...body,
  extra_pictures: { ...shining_blade, ...gatherings, ...fading(body, 65, 79, last, 11, 15) },
  motions,
};

export const tasks = [figure_task(figure)];
