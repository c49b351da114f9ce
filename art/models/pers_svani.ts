// The shaman of the steppe: a red hat with eagle's feathers, a quilted coat, ribbons like a wing, a drum on his hip.
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import * as arms from './pers_svani/arms.ts';
import { belt, tors } from './pers_svani/coat.ts';
import facts from './pers_svani/facts.json' with { type: 'json' };
import { head } from './pers_svani/head.ts';
import { foot, shin, thigh } from './pers_svani/legs.ts';
import { charm, SUN, suns } from './pers_svani/magic.ts';
import { plecho } from './pers_svani/mantle.ts';
import { collapse, motions } from './pers_svani/motions.ts';
import { FAR_LEG, NEAR_LEG, rig, SABRE_TURN } from './pers_svani/rig.ts';
import { weapon } from './pers_svani/sabre.ts';
import { type FigureBody, fading, numbers, whole_figures } from './shared/whole_figure.ts';

const DUSK = { dimmed_with: '#1c2340' };
const FAR = { ...DUSK, shadow: 0.38, dimmed: 0.28 };
const NEAR = { shadow: 0.38 };
const SABRE_DEGREES = (SABRE_TURN * 180) / Math.PI;

const body: FigureBody = {
  name: 'pers_svani',
  facts: as_facts(facts),
  rig,
  room: [-106, -304, 104, 8],
  parts: {
    larm1: { joint: 'far_upper_arm', ...DUSK, shadow: 0, dimmed: 0.16, draw: arms.larm1 },
    larm2: { joint: 'far_forearm', ...DUSK, shadow: 0.2, dimmed: 0.12, draw: arms.larm2 },
    larm3: { joint: 'far_hand', ...DUSK, shadow: 0.2, dimmed: 0.06, draw: arms.larm3 },
    lleg3: { joint: 'far_foot', ...FAR, draw: (layer) => foot(layer, FAR_LEG) },
    lleg2: { joint: 'far_shin', ...FAR, draw: (layer) => shin(layer, FAR_LEG) },
    lleg1: { joint: 'far_thigh', ...FAR, draw: (layer) => thigh(layer, FAR_LEG) },
    // The trunk is a little slimmer than the coat below it, so that it fits into its picture.
    tors: { joint: 'chest', ...NEAR, transform: [0.96, 0, 0, 1, 1.6, 0], draw: tors },
    head: { joint: 'head', shadow: 0.45, draw: head },
    rleg3: { joint: 'near_foot', ...NEAR, draw: (layer) => foot(layer, NEAR_LEG) },
    rleg2: { joint: 'near_shin', ...NEAR, draw: (layer) => shin(layer, NEAR_LEG) },
    rleg1: { joint: 'near_thigh', ...NEAR, draw: (layer) => thigh(layer, NEAR_LEG) },
    belt: { joint: 'coat', ...NEAR, draw: belt },
    rarm1: { joint: 'near_upper_arm', ...NEAR, draw: arms.rarm1 },
    rarm2: { joint: 'near_forearm', shadow: 0.25, draw: arms.rarm2 },
    plecho: { joint: 'chest', ...NEAR, draw: plecho },
    weapon: { joint: 'near_hand', turn: SABRE_DEGREES, shadow: 0.2, draw: weapon },
    // The picture of the hand begins at its wrist and hangs down from there.
    rarm3: {
      joint: 'near_hand',
      at: [-44.6, -200.6],
      turn: 180 + SABRE_DEGREES,
      shadow: 0.15,
      draw: arms.rarm3,
    },
    magia: { joint: 'far_hand', at: SUN, upright: true },
    'body/arrow': { joint: 'far_hand' },
  },
  portrait: {
    faction: 'steppe',
    centre: [12, -194],
    height: 108,
    without: ['weapon', 'rarm3', 'rarm2', 'larm3', 'larm2'],
  },
};

const last = { pose: collapse[collapse.length - 1], room: [-30, -206, 81, 12] } as const;
const standing = { pose: {}, room: [-104, -300, 102, 8] } as const;

export const figure = {
  ...body,
  extra_pictures: {
    ...charm,
    ...suns,
    ...whole_figures(body, numbers(46, 57), standing, (share) => ({
      across: 1 + 50 * Math.sin(Math.PI * share),
      down: 1,
      x: Math.round(40 * share),
    })),
    ...whole_figures(body, numbers(58, 69), standing, (share) => ({
      across: 40 - 39.4 * share,
      down: 3 - 2.6 * share,
      x: Math.round(-60 + 60 * share),
    })),
    ...fading(body, 70, 85, last, 9, 7),
  },
  motions,
};

export const tasks = [figure_task(figure)];
