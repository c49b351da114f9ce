// The demon: goat's legs, his own wings as a cloak, and a great trident for both hands with fire in its fork.
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import * as arms from './pers_demonani/arms.ts';
import { belt } from './pers_demonani/belt.ts';
import { BRONZE, IRON } from './pers_demonani/colours.ts';
import facts from './pers_demonani/facts.json' with { type: 'json' };
import { FIREBALL, fires } from './pers_demonani/fire.ts';
import { head } from './pers_demonani/head.ts';
import { FAR, leg1, leg2, leg3, NEAR } from './pers_demonani/legs.ts';
import { collapse, motions } from './pers_demonani/motions.ts';
import { FAR_GRIP, LEAN, LIFT, rig, TRIDENT_TURN } from './pers_demonani/rig.ts';
import { rarm1 } from './pers_demonani/shoulder.ts';
import { tail } from './pers_demonani/tail.ts';
import { weapon } from './pers_demonani/trident.ts';
import { tors } from './pers_demonani/trunk.ts';
import { cloak } from './pers_demonani/wings.ts';
import { type FigureBody, fading, numbers, whole_figures } from './shared/whole_figure.ts';

/**
 * Assembles the demon from parts drawn elsewhere, tying each to a joint or a point of the rig and
 * adding shadow and dimming. The same `body` is then handed to helpers that make pictures of the
 * whole figure, for his arrival and for his fading after death, and these join the fire pictures
 * and the motions in one figure. `leaning` wraps a drawing function with the `LEAN` transform; the
 * legs and tail go without it, and the belt takes `LIFT` instead.
 */
const leaning = (draw: (layer: Layer) => void) => ({ transform: LEAN, draw });
/**
 * Shared by the far arm and leg, which add their own `dimmed` between 0.2 and 0.28. The far hand
 * doesn't use it and is dimmed by just 0.1.
 */
const DUSK = { dimmed_with: '#200c24', shadow: 0.2 };

/**
 * Parts are listed from back to front: cloak, tail and far limbs first, the near arm near the end.
 * The weapon stands before both hands so that the fingers close over the shaft. Its `turn` is
 * converted from radians to degrees.
 */
const body: FigureBody = {
  name: 'pers_demonani',
  facts: as_facts(facts),
  rig,
  room: [-146, -246, 186, 6],
  parts: {
    cloak: { joint: 'cloak', shadow: 0, ...leaning(cloak) },
    tail: { joint: 'tail', shadow: 0.35, draw: tail },
    larm2: { joint: 'far_forearm', ...DUSK, dimmed: 0.2, ...leaning(arms.larm2) },
    larm1: { joint: 'far_upper_arm', ...DUSK, dimmed: 0.24, ...leaning(arms.larm1) },
    lleg3: { joint: 'far_foot', ...DUSK, dimmed: 0.28, draw: (layer) => leg3(layer, FAR) },
    lleg2: { joint: 'far_shin', ...DUSK, dimmed: 0.28, draw: (layer) => leg2(layer, FAR, IRON, BRONZE) },
    lleg1: { joint: 'far_thigh', ...DUSK, dimmed: 0.28, draw: (layer) => leg1(layer, FAR) },
    tors: { joint: 'chest', shadow: 0.42, ...leaning(tors) },
    head: {
      joint: 'head',
      shadow: 0.45,
      ...leaning((layer) => draw_within(layer, place(36, -186, 0.08, 0.4), () => head(layer))),
    },
    rleg3: { joint: 'near_foot', shadow: 0.2, draw: (layer) => leg3(layer, NEAR) },
    rleg2: { joint: 'near_shin', shadow: 0.25, draw: (layer) => leg2(layer, NEAR, IRON, BRONZE) },
    rleg1: { joint: 'near_thigh', shadow: 0.25, draw: (layer) => leg1(layer, NEAR) },
    belt: { joint: 'hips', shadow: 0.4, transform: LIFT, draw: belt },
    weapon: { joint: 'trident', turn: (TRIDENT_TURN * 180) / Math.PI, shadow: 0.3, ...leaning(weapon) },
    larm3: {
      joint: 'far_hand',
      shadow: 0.15,
      dimmed: 0.1,
      ...leaning((layer) => arms.hand(layer, FAR_GRIP, 1.2)),
    },
    rarm1: { joint: 'near_upper_arm', shadow: 0.35, ...leaning(rarm1) },
    rarm2: { joint: 'near_forearm', shadow: 0.3, ...leaning(arms.rarm2) },
    rarm3: { joint: 'near_hand', shadow: 0.2, ...leaning((layer) => arms.hand(layer, 0, 1.35)) },
    magia: { joint: 'blaze' },
    arrow: { at: FIREBALL },
  },
  portrait: {
    faction: 'demon',
    centre: [26, -194],
    height: 112,
    without: ['weapon', 'rarm3', 'rarm2', 'larm3', 'larm2'],
  },
};

/**
 * Takes the final pose of the collapse, so the fading starts from where the death leaves him, even
 * if its length changes. The room is wider than the standing one on all four sides.
 */
const last = { pose: collapse[collapse.length - 1], room: [-150, -256, 196, 12] } as const;
const standing = { pose: {}, room: [-146, -246, 186, 6] } as const;

/**
 * As `share` goes from 0 to 1, `down` falls from 26 to 14 in pictures 66 to 71, then from 12 to
 * 0.4 in 72 to 77. The `arrive` motion shows these twelve in order, so their numbers must match
 * there.
 */
export const figure = {
  ...body,
  extra_pictures: {
    ...fires,
    ...whole_figures(body, numbers(66, 71), standing, (share) => ({
      across: 5 - 2 * share,
      down: 26 - 12 * share,
    })),
    ...whole_figures(body, numbers(72, 77), standing, (share) => ({
      across: 3 - 2.6 * share,
      down: 12 - 11.6 * share,
    })),
    ...fading(body, 78, 87, last, 12, 30),
  },
  motions,
};

export const tasks = [figure_task(figure)];
