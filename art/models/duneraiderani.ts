// A goblin of the desert with a short bow, a turban, a hooked nose, and the skull of a vulture.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import * as arms from './duneraiderani/arms.ts';
import { belt } from './duneraiderani/belt.ts';
import * as bow from './duneraiderani/bow.ts';
import facts from './duneraiderani/facts.json' with { type: 'json' };
import { head } from './duneraiderani/head.ts';
import * as legs from './duneraiderani/legs.ts';
import { motions } from './duneraiderani/motions.ts';
import { at, rig, SIZE } from './duneraiderani/rig.ts';
import { scales, shirt } from './duneraiderani/trunk.ts';

const FAR = 0.3;
const part = (joint: string, draw: (layer: Layer) => void, style: FigurePart = {}): FigurePart => ({
  joint,
  transform: SIZE,
  draw,
  ...style,
});
const bow_part = (joint: string, draw: (layer: Layer) => void) => part(joint, draw, { shadow: 0.2 });

export const figure: Figure = {
  name: 'duneraiderani',
  facts: as_facts(facts),
  rig,
  room: [-75, -178, 150, 12],
  parts: {
    'all/arrow': { at: at(20, -98), transform: SIZE, draw: (layer) => bow.arrow(layer, [20, -98]) },
    body: { joint: 'hips' },
    larm1: part('far_upper_arm', arms.far_upper_arm, { dimmed: FAR, shadow: 0 }),
    larm2: part('far_forearm', arms.far_forearm, { dimmed: 0.2, shadow: 0.2 }),
    larm3: part('far_hand', arms.far_hand, { dimmed: 0.1, shadow: 0.2 }),
    bow: { joint: 'bow' },
    duga2: bow_part('lower_bow', (layer) => bow.bow_limb(layer, 1)),
    duga1: bow_part('upper_bow', bow.tassel),
    d11: bow_part('upper_bow', bow.upper_limb),
    d21: bow_part('lower_bow', (layer) => bow.fittings(layer, 1, 1)),
    d12: bow_part('upper_bow', (layer) => bow.fittings(layer, -1, 2)),
    d22: bow_part('lower_bow', (layer) => bow.fittings(layer, 1, 2)),
    struna1: part('upper_string', (layer) => bow.string(layer, bow.UPPER_TIP), { shadow: 0 }),
    struna2: part('lower_string', (layer) => bow.string(layer, bow.LOWER_TIP), { shadow: 0 }),
    lleg3: part('far_foot', legs.far_foot, { dimmed: FAR, shadow: 0 }),
    lleg2: part('far_shin', legs.far_shin, { dimmed: FAR, shadow: 0.3 }),
    ol1: part('far_shin', legs.far_linen, { dimmed: FAR, shadow: 0 }),
    ol2: part('far_shin', legs.far_greave, { dimmed: FAR, shadow: 0 }),
    lleg1: part('far_thigh', legs.far_thigh, { dimmed: FAR, shadow: 0.3 }),
    tors: part('hips', shirt),
    a1: part('hips', (layer) => scales(layer, 1), { shadow: 0 }),
    a2: part('hips', (layer) => scales(layer, 2), { shadow: 0 }),
    rleg3: part('near_foot', legs.near_foot),
    rleg2: part('near_shin', legs.near_shin, { shadow: 0.3 }),
    or1: part('near_shin', legs.near_linen, { shadow: 0 }),
    or2: part('near_shin', legs.near_greave, { shadow: 0 }),
    rleg1: part('near_thigh', legs.near_thigh, { shadow: 0.2 }),
    belt: part('hips', belt, { shadow: 0.3 }),
    head: part('head', (layer) => draw_within(layer, place(7, -121, 0.01, 0.43), () => head(layer)), {
      shadow: 0.4,
    }),
    rarm1: part('near_upper_arm', arms.near_upper_arm, { shadow: 0.25 }),
    dagger: part('near_hand', arms.dagger),
    'body/arrow': part('held_arrow', (layer) => bow.arrow(layer, bow.NOCK)),
    rarm3: part('near_hand', arms.near_hand, { shadow: 0.15 }),
    rarm2: part('near_forearm', arms.near_forearm, { shadow: 0.2 }),
  },
  motions,
  portrait: {
    faction: 'steppe',
    centre: [16, -111],
    height: 96,
    without: [
      'rarm2',
      'rarm3',
      'larm2',
      'larm3',
      'bow',
      'duga1',
      'duga2',
      'd11',
      'd21',
      'd12',
      'd22',
      'struna1',
      'struna2',
    ],
  },
};

export const tasks = [figure_task(figure)];
