// The wizard: the staff with the star before him, a small sky over his open hand.
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';

import { draw_within, type Layer } from '../tools/painting.ts';
import * as arms from './pers_mageani/arms.ts';
import facts from './pers_mageani/facts.json' with { type: 'json' };
import { face_alone, head } from './pers_mageani/head.ts';
import { leg1, leg2, leg3 } from './pers_mageani/legs.ts';
import { bursts, comet, shining_staff } from './pers_mageani/magic.ts';
import { collapse, motions } from './pers_mageani/motions.ts';
import { FAR_LEG, HERO, LEANING, NEAR_LEG, rig } from './pers_mageani/rig.ts';
import { bottom, cape, cloak, tors } from './pers_mageani/robe.ts';
import { staff } from './pers_mageani/staff.ts';
import { type FigureBody, fading } from './shared/whole_figure.ts';

/**
 * These two helpers return the transform and draw fields together, to be spread into a part, so
 * the painting functions need not know which frame they are drawn in.
 */
const hero = (draw: (layer: Layer) => void) => ({ transform: HERO, draw });
const leaning = (draw: (layer: Layer) => void) => ({ transform: LEANING, draw });
/**
 * Shared by the three parts of the far leg, so that they stay equally dark. The near leg has a
 * shadow of 0.3 and no dimming.
 */
const FAR = { dimmed: 0.34, shadow: 0.2 };

/**
 * Parts that must move as one share a joint: the staff and the hand that grips it both hang on
 * far_hand. The magia and udar entries give a joint without a drawing, while arrow gives a drawing
 * without a joint.
 */
const body: FigureBody = {
  name: 'pers_mageani',
  facts: as_facts(facts),
  rig,
  room: [-124, -260, 160, 8],
  parts: {
    cloak: { joint: 'cloak', shadow: 0, ...leaning(cloak) },
    larm2: { joint: 'far_forearm', shadow: 0.2, dimmed: 0.28, ...hero(arms.larm2) },
    larm1: { joint: 'far_upper_arm', shadow: 0.2, dimmed: 0.3, ...hero(arms.larm1) },
    weapon: { joint: 'far_hand', shadow: 0.15, ...hero(staff) },
    larm3: { joint: 'far_hand', shadow: 0.1, dimmed: 0.1, ...hero(arms.larm3) },
    lleg1: { joint: 'far_thigh', ...FAR, ...hero((layer) => leg1(layer, FAR_LEG)) },
    lleg3: { joint: 'far_foot', ...FAR, ...hero((layer) => leg3(layer, FAR_LEG)) },
    lleg2: { joint: 'far_shin', ...FAR, ...hero((layer) => leg2(layer, FAR_LEG)) },
    rleg1: { joint: 'near_thigh', shadow: 0.3, ...hero((layer) => leg1(layer, NEAR_LEG)) },
    rleg3: { joint: 'near_foot', shadow: 0.3, ...hero((layer) => leg3(layer, NEAR_LEG)) },
    rleg2: { joint: 'near_shin', shadow: 0.3, ...hero((layer) => leg2(layer, NEAR_LEG)) },
    bottom: { joint: 'robe', ...leaning(bottom) },
    tors: {
      joint: 'chest',
      shadow: 0.3,
      // The part sets no transform because it needs two: the trunk leans, the cape does not.
      // arms.ts paints the same cape on the near upper arm, also under HERO, so the halves meet
      // only while both use that frame.
      draw: (layer) => {
        draw_within(layer, LEANING, () => tors(layer));
        draw_within(layer, HERO, () => cape(layer));
      },
    },
    rarm1: { joint: 'near_upper_arm', shadow: 0.35, ...hero(arms.rarm1) },
    rarm2: { joint: 'near_forearm', shadow: 0.25, ...hero(arms.rarm2) },
    rarm3: { joint: 'near_hand', shadow: 0.2, ...hero(arms.rarm3) },
    // Hat, hair and beard don't fit into the picture of the head, so they lie behind it here and move with it.
    plecho: { joint: 'head', ...hero(head) },
    head: { joint: 'head', shadow: 0, ...hero(face_alone) },
    magia: { joint: 'star' },
    udar: { joint: 'star' },
    arrow: { draw: comet([83.2, -128.3]) },
  },
  portrait: {
    faction: 'wizard',
    centre: [2, -194],
    height: 104,
    without: ['weapon', 'larm3', 'larm2', 'rarm3', 'rarm2'],
  },
};

/**
 * Taken by length, so it stays the final pose when collapse grows or shrinks; an empty collapse
 * would leave the pose undefined. The room reads left, top, right, bottom, here 143 wide and 198
 * high.
 */
const last = { pose: collapse[collapse.length - 1], room: [-61, -187, 82, 11] } as const;

/**
 * The spreads merge by picture number, so where two sets share a number the later one wins. The
 * fading pictures are made from body itself, which is why body is a constant of its own.
 */
export const figure = {
  ...body,
  extra_pictures: { ...shining_staff, ...bursts, ...fading(body, 59, 73, last, 10, 15) },
  motions,
};

/**
 * Built while the module loads, so importing it already calls figure_task.
 */
export const tasks = [figure_task(figure)];
