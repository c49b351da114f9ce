// The gargoyle: a beast of weathered stone with ribbed wings, a rune in its breast and light in its throat.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import { bracer, FAR_ARM, forearm, hand, NEAR_ARM, shackle, upper_arm } from './gargolyani/arms.ts';
import facts from './gargolyani/facts.json' with { type: 'json' };
import { head } from './gargolyani/head.ts';
import { FAR_LEG, NEAR_LEG, shin, thigh } from './gargolyani/legs.ts';
import { motions } from './gargolyani/motions.ts';
import { BODY, FAR_LEG_PLACE, FAR_WING_PLACE, NEAR_WING_PLACE, rig } from './gargolyani/rig.ts';
import { moss } from './gargolyani/stone.ts';
import { harness, tail, torso } from './gargolyani/trunk.ts';
import { FAR_WING, NEAR_WING, wing_arm, wing_front, wing_piece } from './gargolyani/wings.ts';

/**
 * Puts the gargoyle together as a table of named parts for the figure tools. Small helpers wrap a
 * painting function from the neighbouring files into a part with its place, shadow and dimming;
 * the painting itself waits until the part's draw is called. Entries with nothing but a joint
 * carry no picture. The parts are listed from the far side to the near one, with trunk and head in
 * between. At the end the figure, with its rig, facts, motions and portrait, is handed to
 * figure_task.
 */
const body = (draw: (layer: Layer) => void, style: FigurePart = {}): FigurePart => ({
  transform: BODY,
  draw,
  ...style,
});
/**
 * Shared by the far arm and the far leg, so they sink back equally; the far wing has a stronger
 * dimming of its own.
 */
const far = { dimmed: 0.36 };
/** Only a weak shadow: the arm moves away, but its shadow on the thigh would stay. */
const ON_THE_MOVE = { shadow: 0.15 };
/**
 * Wings are painted in coordinates of their own, so they take a wing place here instead of BODY.
 */
const near_wing = (draw: (layer: Layer) => void): FigurePart => ({
  transform: NEAR_WING_PLACE,
  shadow: 0.25,
  draw,
});
/**
 * The sheet is the kr number less two: 'kr3/w2' is near_piece(1, 2). The fourth sheet, number 3,
 * is listed once without a level and therefore keeps the default 0.
 */
const near_piece = (sheet: number, level: 0 | 1 | 2 = 0) =>
  near_wing((layer) => wing_piece(layer, NEAR_WING, sheet, level));
/**
 * The wing furthest away casts no shadow and is dimmed towards dark blue, which sets it off from
 * the limbs in front of it.
 */
const far_wing = (draw: (layer: Layer) => void): FigurePart => ({
  transform: FAR_WING_PLACE,
  shadow: 0,
  dimmed: 0.42,
  dimmed_with: '#2a3060',
  draw,
});
/**
 * No level is passed, and the far wing has no w parts: only the near wing changes its look with
 * the level.
 */
const far_piece = (sheet: number) => far_wing((layer) => wing_piece(layer, FAR_WING, sheet));

/**
 * Several entries lean on spread order: body spreads the style last, so a style can override
 * transform or draw, and the wing arms add turn, and for the near one also at, after the helper's
 * result. The names under without must match keys of parts letter for letter; 'kr2/kr2' becomes
 * 'lkrylo/kr2/kr2'. The front of the far wing, 'lkrylo/kr3', is not among them and stays in the
 * portrait.
 */
export const figure: Figure = {
  name: 'gargolyani',
  facts: as_facts(facts),
  rig,
  room: [-155, -222, 135, 12],
  parts: {
    telo: { joint: 'body' },
    lkrylo: { joint: 'far_wing' },
    'lkrylo/kr1': { ...far_wing((layer) => wing_arm(layer, FAR_WING)), turn: 10 },
    'lkrylo/kr3': far_wing((layer) => wing_front(layer, FAR_WING)),
    'lkrylo/kr2': { joint: 'far_fingers' },
    'lkrylo/kr2/kr2': far_piece(0),
    'lkrylo/kr2/kr3': far_piece(1),
    'lkrylo/kr2/kr4': far_piece(2),
    'lkrylo/kr2/kr5': far_piece(3),
    lhand: { joint: 'far_arm' },
    'lhand/uphand': body((layer) => upper_arm(layer, FAR_ARM), far),
    'lhand/downhand': { joint: 'far_forearm' },
    'lhand/downhand/downhand': body((layer) => forearm(layer, FAR_ARM), far),
    'lhand/downhand/w1': body((layer) => bracer(layer, FAR_ARM, 1), far),
    'lhand/downhand/w2': body((layer) => bracer(layer, FAR_ARM, 2), far),
    instance126: body((layer) => hand(layer, FAR_ARM), far),
    lleg: { joint: 'far_leg' },
    'lleg/downleg': {
      joint: 'far_shin',
      transform: FAR_LEG_PLACE,
      ...far,
      // The far leg has its own place instead of BODY, so it is written out rather than wrapped by
      // body. The shin is listed before the thigh on both legs.
      draw: (layer) => shin(layer, FAR_LEG),
    },
    'lleg/upleg': { transform: FAR_LEG_PLACE, ...far, draw: (layer) => thigh(layer, FAR_LEG) },
    hvost: body(tail, { joint: 'tail' }),
    instance127: body((layer) => {
      // The moss has to follow the stone it grows on, or the torso would paint over it. Being in
      // the same part, it moves with the trunk.
      torso(layer);
      moss(layer, '-40,-80 -30,-97 -16,-111', 5, 4.4);
    }),
    'subtelo/w1': body((layer) => harness(layer, 1)),
    'subtelo/w2': body((layer) => harness(layer, 2)),
    head: body((layer) => draw_within(layer, place(48, -122, 0.08, 0.52), () => head(layer)), {
      joint: 'head',
      shadow: 0.35,
    }),
    rleg: { joint: 'near_leg' },
    'rleg/downleg': body((layer) => shin(layer, NEAR_LEG), { joint: 'near_shin' }),
    'rleg/upleg': body((layer) => {
      // Only the near thigh gets moss; the far one is painted bare.
      thigh(layer, NEAR_LEG);
      moss(layer, '-34,-69 -24,-72 -10,-71', 3, 4);
    }),
    rhand: { joint: 'near_arm' },
    'rhand/uphand': body((layer) => {
      // The patch follows the top of the shoulder at about y -117, so it must move if the shoulder
      // in NEAR_ARM does.
      upper_arm(layer, NEAR_ARM);
      moss(layer, '-6,-116 4,-120 16,-117', 3, 4.6);
    }, ON_THE_MOVE),
    'rhand/downhand': { joint: 'near_forearm' },
    instance128: body((layer) => hand(layer, NEAR_ARM), { joint: 'near_hand', ...ON_THE_MOVE }),
    'rhand/downhand/downhand': body((layer) => {
      // The shackle sits 78 hundredths of the way from elbow to wrist: 25 of 32 units across and
      // 28 of 36 down. Its turn of 0.85 is the slope of that forearm in radians. These are fixed
      // numbers, so a change to NEAR_ARM needs new ones here.
      forearm(layer, NEAR_ARM);
      shackle(layer, 47, -26, 0.85);
    }, ON_THE_MOVE),
    'rhand/downhand/w1': body((layer) => bracer(layer, NEAR_ARM, 1)),
    'rhand/downhand/w2': body((layer) => bracer(layer, NEAR_ARM, 2)),
    rkrylo: { joint: 'near_wing' },
    'rkrylo/kr1': { ...near_wing((layer) => wing_arm(layer, NEAR_WING)), at: [-28.8, -83.2], turn: 180 },
    'rkrylo/kr3': near_wing((layer) => wing_front(layer, NEAR_WING)),
    'rkrylo/kr2': { joint: 'near_fingers' },
    'kr2/w0': near_piece(0, 0),
    'kr2/w1': near_piece(0, 1),
    'kr2/w2': near_piece(0, 2),
    'kr3/w0': near_piece(1, 0),
    'kr3/w1': near_piece(1, 1),
    'kr3/w2': near_piece(1, 2),
    'kr4/w0': near_piece(2, 0),
    'kr4/w1': near_piece(2, 1),
    'kr4/w2': near_piece(2, 2),
    'rkrylo/kr2/kr5': near_piece(3),
  },
  motions,
  portrait: {
    faction: 'wizard',
    centre: [54, -106],
    height: 112,
    without: [
      'rkrylo/kr1',
      ...['kr1', 'kr2/kr2', 'kr2/kr3', 'kr2/kr4', 'kr2/kr5'].map((name) => `lkrylo/${name}`),
      'lhand/uphand',
      'lhand/downhand/downhand',
      'instance126',
    ],
  },
};

/**
 * The figure is wrapped into its task as soon as this module loads, and exported in a list even
 * though there is just one.
 */
export const tasks = [figure_task(figure)];
