// The peasant: a straw hat, a scythe, wooden shoes, and the turnips he was holding when he was called up.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { combine, type Matrix, move_point, place } from '../tools/shapes.ts';
import * as arms from './paesantani/arms.ts';
import facts from './paesantani/facts.json' with { type: 'json' };
import { head } from './paesantani/head.ts';
import * as joints from './paesantani/joints.ts';
import * as legs from './paesantani/legs.ts';
import { motions } from './paesantani/motions.ts';
import { rig, SMALL } from './paesantani/rig.ts';
import { near_hand, scythe } from './paesantani/scythe.ts';
import { breastplate, torso } from './paesantani/trunk.ts';
import { lean_of } from './shared/limbs.ts';

/**
 * Wraps a drawing function as a part at the size of the figure. The result always carries the keys
 * transform, draw, dimmed and shadow, even if shadow is undefined. Where it is spread into a part
 * after other keys, it overwrites any of the same name, so put an exception after the spread.
 */
const small = (draw: (layer: Layer) => void, dimmed = 0, shadow?: number): FigurePart => ({
  transform: SMALL,
  draw,
  dimmed,
  shadow,
});
/** Narrows the trunk, which is painted a little too broad for its picture. */
const SLIM: Matrix = combine(SMALL, [0.83, 0, 0, 1, 1.5, 0]);
/** Slope of the shaft in degrees: the scythe's pictures lie along it in the atlas. */
const SHAFT = lean_of(joints.HAND, joints.FAR_HAND) + 90;

/** The middle of the scythe. The best one (level 2) has its origin here, the others at the near hand. */
const MIDDLE = move_point(place(...move_point(SMALL, joints.HAND), (SHAFT * Math.PI) / 180), [34, 32]);

/**
 * Entries with only a joint carry no picture of their own. The far limbs are dimmed by 0.2 or
 * 0.27, the near ones not at all. The head is painted in its own larger coordinates and brought in
 * at 33,-155 with scale 0.295, so 10 units there become about 3 here. Names in the portrait's
 * `without` must match keys of `parts`: rename both together.
 */
export const figure: Figure = {
  name: 'paesantani',
  facts: as_facts(facts),
  rig,
  room: [-75, -185, 150, 12],
  parts: {
    telo: { joint: 'hips' },
    'lhand/ruphand': { joint: 'far_upper_arm', ...small(arms.far_upper_arm, 0.27, 0) },
    'lhand/rdownhand': { joint: 'far_forearm', ...small(arms.far_forearm, 0.2) },
    lleg: { joint: 'far_leg' },
    'lleg/downleg': { joint: 'far_shin' },
    'lleg/downleg/w0': small(legs.far_shoe(0), 0.27),
    'lleg/downleg/w1': small(legs.far_shoe(1), 0.27),
    'lleg/downleg/w2': small(legs.far_shoe(2), 0.27),
    instance80: small(legs.far_shin, 0.27),
    'lleg/upleg': small(legs.far_thigh, 0.27),
    rleg: { joint: 'near_leg' },
    'rleg/downleg': { joint: 'near_shin' },
    'rleg/downleg/w0': small(legs.near_shoe(0)),
    'rleg/downleg/w1': small(legs.near_shoe(1)),
    'rleg/downleg/w2': small(legs.near_shoe(2)),
    instance81: small(legs.near_shin),
    'rleg/upleg': small(legs.near_thigh),
    a: { transform: SLIM, draw: torso },
    'subtelo/w1': { transform: SLIM, draw: (layer) => breastplate(layer, 1) },
    'subtelo/w2': { transform: SLIM, draw: (layer) => breastplate(layer, 2) },
    head: {
      joint: 'head',
      turn: -26,
      ...small((layer) => draw_within(layer, place(33, -155, 0.12, 0.295), () => head(layer)), 0, 0.5),
    },
    rhand: { joint: 'near_arm' },
    'rhand/ruphand': small(arms.near_upper_arm),
    'rhand/rdownhand': { joint: 'near_forearm' },
    'dh/w0': small(arms.near_forearm),
    'dh/w1': small((layer) => {
      // The arm is painted again here, under the bracer, so this picture is complete without
      // `dh/w0`. The bracer must come second or the skin would cover it.
      arms.near_forearm(layer);
      arms.bracer(layer, 1);
    }),
    'dh/w2': small((layer) => {
      // The same forearm as in the other two pictures, so the arm keeps its outline whatever the
      // level. Only the bracer changes, from leather to metal.
      arms.near_forearm(layer);
      arms.bracer(layer, 2);
    }),
    weapon: { joint: 'weapon', turn: SHAFT },
    'weapon/w0': small((layer) => scythe(layer, 0), 0, 0.2),
    'weapon/w1': small((layer) => scythe(layer, 1)),
    'weapon/w2': { at: MIDDLE, ...small((layer) => scythe(layer, 2)) },
    ruka: small(near_hand, 0, 0.2),
  },
  motions,
  portrait: {
    faction: 'knight',
    centre: [28, -125],
    height: 52,
    without: ['weapon/w0', 'ruka', 'dh/w0', 'lhand/rdownhand'],
  },
};

/**
 * Up to here the drawing functions are merely stored in the figure, not called. The task receives
 * the figure whole, with its rig, parts, motions and portrait.
 */
export const tasks = [figure_task(figure)];
