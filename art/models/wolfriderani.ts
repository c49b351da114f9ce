// A goblin on a great grey wolf. One half of the rider lies behind the wolf, the other in front of it.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import { cleaver, near_fist, sparks } from './wolfriderani/cleaver.ts';
import facts from './wolfriderani/facts.json' with { type: 'json' };
import { motions } from './wolfriderani/motions.ts';
import * as arms from './wolfriderani/rider_arms.ts';
import { rider_head } from './wolfriderani/rider_head.ts';
import { shin, thigh, torso } from './wolfriderani/rider_trunk.ts';
import { BLOW, HAND, LEG, type LegName, rig, SEAT, TRUNK } from './wolfriderani/rig.ts';
import { reins, saddle, wolf_armour, wolf_brow } from './wolfriderani/saddle.ts';
import * as fore from './wolfriderani/wolf_fore_legs.ts';
import { WOLF_HEAD, wolf_head } from './wolfriderani/wolf_head.ts';
import * as hind from './wolfriderani/wolf_hind_legs.ts';
import { neck } from './wolfriderani/wolf_neck.ts';
import { tail, trunk } from './wolfriderani/wolf_trunk.ts';

const on_seat = (draw: (layer: Layer) => void, style: FigurePart = {}): FigurePart => ({
  transform: SEAT,
  draw,
  ...style,
});
const weapon = (level: 0 | 1 | 2) =>
  on_seat((layer) => draw_within(layer, HAND, () => cleaver(layer, level)), { shadow: 0.15 });
const on_trunk = (draw: (layer: Layer) => void, style: FigurePart = {}): FigurePart => ({
  transform: TRUNK,
  draw,
  ...style,
});
const browed = (level: 1 | 2) =>
  on_trunk((layer) => draw_within(layer, place(...WOLF_HEAD), () => wolf_brow(layer, level)));

/**
 * Makes the parts of a leg of the wolf. `name` is the leg's name in the part tree, and `draw` paints its three
 * pictures.
 */
function wolf_leg(
  name: string,
  joints: LegName,
  draw: { thigh: (layer: Layer) => void; shin: (layer: Layer) => void; foot: (layer: Layer) => void },
): Record<string, FigurePart> {
  const group = name.endsWith('2') ? name : `ctelo/${name}`;
  const style = joints.startsWith('far')
    ? { transform: LEG, dimmed: 0.36, shadow: 0 }
    : { transform: LEG, shadow: 0.2 };
  return {
    [group]: { joint: `${joints}_upper` },
    [`${group}/upleg`]: { ...style, draw: draw.thigh },
    [`${group}/downleg`]: { joint: `${joints}_lower` },
    [`${name}/downleg/downleg2`]: { ...style, draw: draw.shin },
    [`${name}/downleg/stup`]: { ...style, joint: `${joints}_cannon`, draw: draw.foot },
  };
}

/** Origin of the part that shows the sparks; their picture hangs beside it. */
const SPARKS_FROM = [BLOW[0] - 51.9, BLOW[1] + 11.3] as const;

export const figure: Figure = {
  name: 'wolfriderani',
  facts: as_facts(facts),
  rig,
  room: [-115, -235, 150, 14],
  parts: {
    telo: { joint: 'mount' },
    rtelo2: { joint: 'rider_far' },
    lhand: { joint: 'far_arm' },
    'lhand/uphand': on_seat(arms.far_upper_arm, { dimmed: 0.3, shadow: 0 }),
    'lhand/downhand': on_seat(arms.far_forearm, { joint: 'far_forearm', dimmed: 0.3, shadow: 0 }),
    'rtelo2/lleg': { joint: 'far_thigh' },
    'rtelo2/lleg/upleg': on_seat((layer) => draw_within(layer, place(8, -2, 0, 0.9), () => thigh(layer)), {
      dimmed: 0.3,
      shadow: 0,
    }),
    'rtelo2/lleg/downleg': on_seat((layer) => draw_within(layer, place(8, -2, 0, 0.9), () => shin(layer)), {
      joint: 'far_shin',
      dimmed: 0.3,
      shadow: 0,
    }),
    ctelo: { joint: 'wolf' },
    ...wolf_leg('lleg', 'far_fore', {
      thigh: (layer) => fore.fore_thigh(layer, fore.FORE.far, -22, false),
      shin: (layer) => fore.fore_shin(layer, fore.FORE.far, -22),
      foot: (layer) => fore.fore_foot(layer, fore.FORE.far, -22),
    }),
    ...wolf_leg('lleg2', 'far_hind', {
      thigh: (layer) => hind.hind_thigh(layer, hind.HIND.far, 27, false),
      shin: (layer) => hind.hind_shin(layer, hind.HIND.far, 27),
      foot: (layer) => hind.hind_foot(layer, hind.HIND.far, 27),
    }),
    hvost: on_trunk(tail, { joint: 'tail', shadow: 0 }),
    instance208: on_trunk((layer) => {
      trunk(layer);
      saddle(layer);
    }),
    'subtelo/w1': on_trunk((layer) => wolf_armour(layer, 1)),
    'subtelo/w2': on_trunk((layer) => wolf_armour(layer, 2)),
    ...wolf_leg('rleg', 'near_fore', {
      thigh: (layer) => fore.fore_thigh(layer, fore.FORE.near, 0, true),
      shin: (layer) => fore.fore_shin(layer, fore.FORE.near, 0),
      foot: (layer) => fore.fore_foot(layer, fore.FORE.near, 0),
    }),
    ...wolf_leg('rleg2', 'near_hind', {
      thigh: (layer) => hind.hind_thigh(layer, hind.HIND.near, 0, true),
      shin: (layer) => hind.hind_shin(layer, hind.HIND.near, 0),
      foot: (layer) => hind.hind_foot(layer, hind.HIND.near, 0),
    }),
    sheya: on_trunk(
      (layer) => {
        neck(layer);
        reins(layer);
      },
      { shadow: 0.35 },
    ),
    'ctelo/head': { joint: 'wolf_head' },
    bosh: on_trunk(wolf_head, { shadow: 0.4 }),
    'head/w1': browed(1),
    'head/w2': browed(2),
    rtelo: { joint: 'rider' },
    'rtelo/rleg': { joint: 'near_thigh' },
    'rtelo/rleg/upleg': on_seat(thigh, { shadow: 0.3 }),
    'rtelo/rleg/downleg': on_seat(shin, { joint: 'near_shin', shadow: 0.3 }),
    'rtelo/subtelo': on_seat(torso, { shadow: 0.35 }),
    'rtelo/head': on_seat(
      (layer) => draw_within(layer, place(23, -51, 0.08, 0.42), () => rider_head(layer)),
      {
        joint: 'rider_head',
        shadow: 0.4,
      },
    ),
    rhand: { joint: 'near_arm' },
    'rhand/uphand': on_seat(arms.near_upper_arm, { shadow: 0.25 }),
    'rhand/downhand': { joint: 'near_forearm' },
    'downhand/downhand': on_seat(arms.near_forearm, { shadow: 0.2 }),
    weapon: { joint: 'cleaver' },
    w0: weapon(0),
    'weapon/w1': weapon(1),
    'weapon/w2': weapon(2),
    ruka: on_seat((layer) => draw_within(layer, HAND, () => near_fist(layer)), { shadow: 0.15 }),
    fire: { at: SPARKS_FROM, turn: -45 },
  },
  extra_pictures: Object.fromEntries(
    [0, 1, 2, 3, 4, 5].map((step) => [
      58 + step,
      { shown_by: 'fire', draw: (layer: Layer) => sparks(layer, BLOW, step) },
    ]),
  ),
  motions,
  portrait: {
    faction: 'barbarian',
    centre: [30, -150],
    height: 92,
    without: ['w0', 'ruka', 'downhand/downhand', 'lhand/downhand'],
  },
};

export const tasks = [figure_task(figure)];
