// A warrior with the head of a jackal: striped cloth, a sickle sword, and a jar that should stay shut.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { combine, type Matrix, type Point, place } from '../tools/shapes.ts';
import * as arms from './shakalani/arms.ts';
import { belt } from './shakalani/belt.ts';
import facts from './shakalani/facts.json' with { type: 'json' };
import { far_greave, near_greave } from './shakalani/greaves.ts';
import { head } from './shakalani/head.ts';
import * as legs from './shakalani/legs.ts';
import { motions } from './shakalani/motions.ts';
import { LEANING, rig } from './shakalani/rig.ts';
import { SHIELD, shield } from './shakalani/shield.ts';
import { GRIP, sword } from './shakalani/sword.ts';
import { belly, breast, collar } from './shakalani/trunk.ts';

const FAR = 0.3;
const part = (joint: string, draw: (layer: Layer) => void, style: FigurePart = {}): FigurePart => ({
  joint,
  draw,
  ...style,
});
const leaning = (joint: string, draw: (layer: Layer) => void, style: FigurePart = {}) =>
  part(joint, draw, { transform: LEANING, ...style });
const within = (space: Matrix, draw: (layer: Layer) => void) => (layer: Layer) =>
  draw_within(layer, space, () => draw(layer));
/** Shrinks a drawing towards a point, for pictures that are smaller than they are drawn. */
const smaller = ([x, y]: Point, size: number) => combine(place(x, y, 0, size), place(-x, -y));

const weapon = (level: 0 | 1 | 2) =>
  part('near_hand', (layer) => sword(layer, level), { shadow: level ? 0 : 0.2 });
const neck = (level: 1 | 2) =>
  leaning(
    'hips',
    within(smaller([8, -116], 0.77), (layer) => collar(layer, level)),
    { shadow: 0 },
  );
const near_plate = (level: 1 | 2) =>
  part(
    'near_shin',
    within(smaller([-17, -13.5], 0.555), (layer) => near_greave(layer, level)),
    { shadow: 0 },
  );
const far_plate = (level: 1 | 2) =>
  part(
    'far_shin',
    within(smaller([32, -17], 0.62), (layer) => far_greave(layer, level)),
    {
      dimmed: FAR,
      shadow: 0,
    },
  );

export const figure: Figure = {
  name: 'shakalani',
  facts: as_facts(facts),
  rig,
  room: [-75, -232, 110, 14],
  parts: {
    shit: part('shield', shield, { at: [SHIELD[0] - 1.2, SHIELD[1]], turn: 0, shadow: 0, dimmed: 0.12 }),
    larm3: leaning('far_hand', arms.far_hand, { dimmed: FAR, shadow: 0.3 }),
    larm2: leaning('far_forearm', arms.far_forearm, { dimmed: FAR, shadow: 0.3 }),
    larm1: leaning('far_upper_arm', arms.far_upper_arm, { dimmed: FAR, shadow: 0.2 }),
    lleg3: part('far_foot', legs.far_foot, { dimmed: FAR, shadow: 0 }),
    lleg2: part('far_shin', legs.far_shin, { dimmed: FAR, shadow: 0.3 }),
    lo1: far_plate(1),
    lo2: far_plate(2),
    lleg1: part('far_thigh', legs.far_thigh, { dimmed: FAR, shadow: 0.3 }),
    puzo: part('hips', belly),
    tors: leaning('hips', breast),
    a1: neck(1),
    a2: neck(2),
    rleg3: part('near_foot', legs.near_foot),
    rleg2: part('near_shin', legs.near_shin, { shadow: 0.2 }),
    ro1: near_plate(1),
    ro2: near_plate(2),
    rleg1: part('near_thigh', legs.near_thigh, { shadow: 0.3 }),
    head: leaning('head', within(place(22, -170, 0.08, 0.38), head), { shadow: 0.45 }),
    belt: part('hips', belt),
    rarm1: leaning('near_upper_arm', arms.near_upper_arm),
    rsword: weapon(0),
    w1: weapon(1),
    w2: weapon(2),
    rarm3: part('near_hand', within(smaller(GRIP, 0.72), arms.near_hand), {
      at: [GRIP[0], GRIP[1] - 7.9],
      shadow: 0.2,
    }),
    rarm2: leaning('near_forearm', arms.near_forearm, { shadow: 0.25 }),
  },
  motions,
  portrait: {
    faction: 'pharaoh',
    centre: [24, -176],
    height: 100,
    without: ['rsword', 'rarm3', 'larm2', 'larm3', 'shit'],
    also: ['a1'],
  },
};

export const tasks = [figure_task(figure)];
