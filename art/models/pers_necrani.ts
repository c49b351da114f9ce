// The necromancer: a scythe that grows out of a raven, and the fire of the dead in his hand.
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import * as arms from './pers_necrani/arms.ts';
import facts from './pers_necrani/facts.json' with { type: 'json' };
import { burning_skull, empty_hands, gathering } from './pers_necrani/fire.ts';
import { face_in_hood } from './pers_necrani/head.ts';
import { leg1, leg2, leg3 } from './pers_necrani/legs.ts';
import { collapse, motions } from './pers_necrani/motions.ts';
import { FAR_LEG, HEAD, HERO, NEAR_LEG, rig } from './pers_necrani/rig.ts';
import { belt, bottom, tors } from './pers_necrani/robe.ts';
import { scythe } from './pers_necrani/scythe.ts';
import { plecho } from './pers_necrani/shoulder.ts';
import { type FigureBody, fading, numbers, whole_figures } from './shared/whole_figure.ts';

/**
 * Gives a part its drawing together with the transform of the whole man, so it can be painted in
 * his own units. It is spread into the entries below; a part without it has no drawing of its own
 * there.
 */
const hero = (draw: (layer: Layer) => void) => ({ transform: HERO, draw });
/**
 * The three pieces of the far leg share these values and so stay equally dark. The far arm sets
 * its own, and its hand is dimmed by just 0.06, so it stays clearly visible.
 */
const FAR = { dimmed: 0.34, shadow: 0.2 };

/**
 * The parts are listed from the far side to the near one, and a foot or hand stands before the
 * shin or forearm that lies over it. The last three entries name just a joint, without anything to
 * draw. The body is kept apart from the figure because the pictures of the whole man further down
 * are made from it, and they have to exist before the figure is complete.
 */
const body: FigureBody = {
  name: 'pers_necrani',
  facts: as_facts(facts),
  rig,
  room: [-104, -272, 122, 20],
  parts: {
    larm1: { joint: 'far_upper_arm', shadow: 0, dimmed: 0.28, ...hero(arms.larm1) },
    larm3: { joint: 'far_hand', shadow: 0.1, dimmed: 0.06, ...hero(arms.larm3) },
    larm2: { joint: 'far_forearm', shadow: 0.2, dimmed: 0.24, ...hero(arms.larm2) },
    lleg1: { joint: 'far_thigh', ...FAR, ...hero((layer) => leg1(layer, FAR_LEG)) },
    lleg3: { joint: 'far_foot', ...FAR, ...hero((layer) => leg3(layer, FAR_LEG)) },
    lleg2: { joint: 'far_shin', ...FAR, ...hero((layer) => leg2(layer, FAR_LEG)) },
    tors: { joint: 'chest', shadow: 0.35, ...hero(tors) },
    head: {
      joint: 'head',
      shadow: 0.45,
      ...hero((layer) => draw_within(layer, HEAD, () => face_in_hood(layer))),
    },
    rleg1: { joint: 'near_thigh', shadow: 0.3, ...hero((layer) => leg1(layer, NEAR_LEG)) },
    rleg3: { joint: 'near_foot', shadow: 0.3, ...hero((layer) => leg3(layer, NEAR_LEG)) },
    rleg2: { joint: 'near_shin', shadow: 0.3, ...hero((layer) => leg2(layer, NEAR_LEG)) },
    bottom: { joint: 'robe', ...hero(bottom) },
    belt: { joint: 'robe', shadow: 0.3, ...hero(belt) },
    weapon: { joint: 'near_hand', shadow: 0.2, ...hero(scythe) },
    rarm1: { joint: 'near_upper_arm', shadow: 0.35, ...hero(arms.rarm1) },
    rarm3: { joint: 'near_hand', shadow: 0.2, ...hero(arms.rarm3) },
    rarm2: { joint: 'near_forearm', shadow: 0.3, ...hero(arms.rarm2) },
    plecho: {
      joint: 'chest',
      shadow: 0.35,
      ...hero((layer) => draw_within(layer, place(-3.4, -18, 0, 0.87), () => plecho(layer))),
    },
    bles: { joint: 'near_hand' },
    lezo: { joint: 'near_hand' },
    magia: { joint: 'far_hand', upright: true },
  },
  portrait: {
    faction: 'necromancer',
    centre: [6, -182],
    height: 100,
    without: ['weapon', 'rarm3', 'rarm2', 'larm3', 'larm2'],
  },
};

/**
 * Takes the final pose from the collapse itself, so the fading pictures still match when that
 * motion is changed. The room starts at -190 and not at -250, since he is bent down by then, and
 * it reaches further to the left.
 */
const last = { pose: collapse[collapse.length - 1], room: [-130, -190, 88, 9] } as const;
/**
 * An empty pose moves no joint, so he stands as the rig defines him.
 */
const standing = { pose: {}, room: [-96, -250, 108, 10] } as const;
/**
 * Spreads the standing picture and then replaces its room, so the order matters. Without the
 * scythe the right side can shrink from 108 to 70 and the top from -250 to -222.
 */
const unarmed = { ...standing, room: [-90, -222, 70, 10], without: ['weapon', 'larm3', 'larm2'] } as const;

/**
 * The pictures share one set of numbers, and in a clash the later spread would win, so the ranges
 * must stay apart. Each pair of runs joins smoothly: 43 to 49 goes from 2 and 8 up to 4 and 30,
 * where 50 to 62, in steps of two, starts before falling to 1 and 2. In the same way 71 to 77 ends
 * at 4 and 16, and 78 to 84 goes on from there down to 0.4 in both directions.
 */
export const figure = {
  ...body,
  extra_pictures: {
    ...empty_hands,
    ...gathering,
    ...burning_skull([88.9, -148]),
    ...whole_figures(body, numbers(43, 49), standing, (share) => ({
      across: 2 + 2 * share,
      down: 8 + 22 * share,
    })),
    ...whole_figures(body, numbers(50, 62, 2), standing, (share) => ({
      across: 4 - 3 * share,
      down: 30 - 28 * share,
    })),
    ...whole_figures(body, numbers(71, 77), unarmed, (share) => ({
      across: 6 - 2 * share,
      down: 24 - 8 * share,
    })),
    ...whole_figures(body, numbers(78, 84), standing, (share) => ({
      across: 4 - 3.6 * share,
      down: 16 - 15.6 * share,
    })),
    ...fading(body, 85, 99, last, 12, 15),
  },
  motions,
};

/**
 * Takes the figure and not the body, which has neither the extra pictures nor the motions.
 */
export const tasks = [figure_task(figure)];
