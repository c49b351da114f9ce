// A goblin who robbed a kitchen: a saucepan on his head, a ladle at his belt, and a club full of nails.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import * as arms from './hobgoblinani/arms.ts';
import { club } from './hobgoblinani/club.ts';
import facts from './hobgoblinani/facts.json' with { type: 'json' };
import { head } from './hobgoblinani/head.ts';
import { FAR_LEG, lower_leg, NEAR_LEG, upper_leg } from './hobgoblinani/legs.ts';
import { motions } from './hobgoblinani/motions.ts';
import { LEANING, rig } from './hobgoblinani/rig.ts';
import { coat, lid } from './hobgoblinani/trunk.ts';

/**
 * Gives a part the body's lean. The style is spread last, so it can add a joint or shading, and
 * would also replace the transform or the drawing if it named them. Thighs and lower legs are
 * built without this helper and so don't get the lean.
 */
const leaning = (draw: (layer: Layer) => void, style: FigurePart = {}): FigurePart => ({
  transform: LEANING,
  draw,
  ...style,
});
/**
 * One lower leg in three versions, which become the parts w0, w1 and w2 under the same foot joint.
 */
const near_leg = (level: 0 | 1 | 2): FigurePart => ({ draw: lower_leg(NEAR_LEG, level) });
/**
 * The dimming of 0.28 matches the far thigh; change both together, or the leg changes tone at the
 * knee.
 */
const far_leg = (level: 0 | 1 | 2): FigurePart => ({ dimmed: 0.28, draw: lower_leg(FAR_LEG, level) });

/**
 * Entries such as lhand or rleg hold only a joint and draw nothing themselves. The list runs from
 * the far limbs over the near leg, the coat and the head to the near arm and the weapon. The
 * club's drawing includes the near fist, which has to lie over the forearm. That is also why the
 * portrait drops both parts: without the weapon alone, the forearm would end with no hand.
 */
export const figure: Figure = {
  name: 'hobgoblinani',
  facts: as_facts(facts),
  rig,
  room: [-100, -195, 130, 12],
  parts: {
    telo: { joint: 'hips' },
    lhand: { joint: 'far_arm' },
    'lhand/uphand': leaning(arms.far_upper_arm, { dimmed: 0.2, shadow: 0 }),
    'lhand/downhand': leaning(arms.far_forearm, { joint: 'far_forearm', dimmed: 0.16, shadow: 0.3 }),
    lleg: { joint: 'far_thigh' },
    'lleg/upleg': { dimmed: 0.28, shadow: 0.3, draw: upper_leg(FAR_LEG) },
    'lleg/downleg': { joint: 'far_foot' },
    'lleg/downleg/w0': far_leg(0),
    'lleg/downleg/w1': far_leg(1),
    'lleg/downleg/w2': far_leg(2),
    rleg: { joint: 'near_thigh' },
    'rleg/upleg': { shadow: 0.3, draw: upper_leg(NEAR_LEG) },
    'rleg/downleg': { joint: 'near_foot' },
    'rleg/downleg/w0': near_leg(0),
    'rleg/downleg/w1': near_leg(1),
    'rleg/downleg/w2': near_leg(2),
    puzo: leaning(coat),
    'subtelo/w1': leaning((layer) => lid(layer, 1)),
    'subtelo/w2': leaning((layer) => lid(layer, 2)),
    head: leaning((layer) => draw_within(layer, place(14, -111, 0.02, 0.46), () => head(layer)), {
      joint: 'head',
      shadow: 0.5,
    }),
    rhand: { joint: 'near_arm' },
    'rhand/uphand': leaning(arms.near_upper_arm, { shadow: 0.25 }),
    'rhand/w2': leaning(arms.colander),
    'rhand/downhand': { joint: 'near_forearm' },
    'downhand/downhand': leaning(arms.near_forearm, { shadow: 0.25 }),
    weapon: leaning(club, { joint: 'club', turn: -97, shadow: 0.2 }),
  },
  motions,
  portrait: {
    faction: 'barbarian',
    centre: [28, -98],
    height: 104,
    without: ['weapon', 'downhand/downhand'],
  },
};

export const tasks = [figure_task(figure)];
