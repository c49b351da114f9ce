// The dark elf: a blade as long as he is tall, a cloak that ends in two moth's tails, a spark over his hand.
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within } from '../tools/painting.ts';
import * as arms from './pers_darkelfani/arms.ts';
import { weapon } from './pers_darkelfani/blade.ts';
import { FAR_TAIL, NEAR_TAIL, tail_of_cloak } from './pers_darkelfani/cloak.ts';
import facts from './pers_darkelfani/facts.json' with { type: 'json' };
import { head } from './pers_darkelfani/head.ts';
import { FAR, leg1, leg2, leg3, NEAR } from './pers_darkelfani/legs.ts';
import { gathering, moth, shining_blade } from './pers_darkelfani/magic.ts';
import { collapse, motions } from './pers_darkelfani/motions.ts';
import { BLADE_TURN, HEAD, rig } from './pers_darkelfani/rig.ts';
import { belt, tors } from './pers_darkelfani/trunk.ts';
import { type FigureBody, fading } from './shared/whole_figure.ts';

const DEGREE = Math.PI / 180;
const DUSK = '#181434';

const body: FigureBody = {
  name: 'pers_darkelfani',
  facts: as_facts(facts),
  rig,
  room: [-152, -230, 222, 10],
  parts: {
    body: { at: rig.joints.hips.at },
    larm1: { joint: 'far_upper_arm', shadow: 0, dimmed: 0.26, dimmed_with: DUSK, draw: arms.larm1 },
    larm2: { joint: 'far_forearm', shadow: 0.2, dimmed: 0.16, dimmed_with: DUSK, draw: arms.larm2 },
    weapon: { joint: 'far_hand', turn: BLADE_TURN / DEGREE, shadow: 0.2, draw: weapon },
    udar: { joint: 'pommel' },
    magia: { joint: 'pommel', upright: true },
    larm3: { joint: 'far_hand', shadow: 0.15, draw: arms.larm3 },
    // In their pictures the tails hang down.
    pla2: {
      joint: 'far_tail',
      turn: 41,
      shadow: 0.2,
      dimmed: 0.2,
      dimmed_with: DUSK,
      draw: (layer) => tail_of_cloak(layer, FAR_TAIL),
    },
    lleg1: {
      joint: 'far_thigh',
      shadow: 0.25,
      dimmed: 0.28,
      dimmed_with: DUSK,
      draw: (layer) => leg1(layer, FAR),
    },
    lleg3: {
      joint: 'far_foot',
      shadow: 0.2,
      dimmed: 0.28,
      dimmed_with: DUSK,
      draw: (layer) => leg3(layer, FAR),
    },
    lleg2: {
      joint: 'far_shin',
      shadow: 0.2,
      dimmed: 0.28,
      dimmed_with: DUSK,
      draw: (layer) => leg2(layer, FAR),
    },
    tors: { joint: 'chest', shadow: 0.4, draw: tors },
    head: { joint: 'head', shadow: 0.45, draw: (layer) => draw_within(layer, HEAD, () => head(layer)) },
    rleg1: { joint: 'near_thigh', shadow: 0.3, draw: (layer) => leg1(layer, NEAR) },
    rleg3: { joint: 'near_foot', shadow: 0.2, draw: (layer) => leg3(layer, NEAR) },
    rleg2: { joint: 'near_shin', shadow: 0.25, draw: (layer) => leg2(layer, NEAR) },
    belt: { joint: 'hips', shadow: 0.4, draw: belt },
    pla1: { joint: 'near_tail', turn: 63, shadow: 0.4, draw: (layer) => tail_of_cloak(layer, NEAR_TAIL) },
    rarm1: { joint: 'near_upper_arm', shadow: 0.35, draw: arms.rarm1 },
    rarm3: { joint: 'near_hand', shadow: 0.2, draw: arms.rarm3 },
    rarm2: { joint: 'near_forearm', shadow: 0.2, draw: arms.rarm2 },
    arrow: { at: [140, -140], draw: moth([140, -140]) },
  },
  portrait: {
    faction: 'dark_elf',
    centre: [14, -178],
    height: 96,
    without: ['weapon', 'rarm3', 'rarm2', 'larm3', 'larm2'],
  },
};

const last = {
  pose: collapse[collapse.length - 1],
  order: body.facts.sequences.die.orders?.[1],
  room: [-110, -170, 190, 12],
} as const;

export const figure = {
  ...body,
  extra_pictures: { ...shining_blade, ...gathering, ...fading(body, 65, 79, last, 11, 15) },
  motions,
};

export const tasks = [figure_task(figure)];
