// The dwarf skirmisher: a comb of straw, signs on his skin, one spear levelled and two more on his back.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { combine, type Matrix, type Point, place } from '../tools/shapes.ts';
import facts from './spearwielderani/facts.json' with { type: 'json' };
import { head, head_band } from './spearwielderani/head.ts';
import * as limbs from './spearwielderani/limbs.ts';
import { motions } from './spearwielderani/motions.ts';
import { AIM, FIST, rig, SMALL } from './spearwielderani/rig.ts';
import { centred, spear } from './spearwielderani/spear.ts';
import { collar, trunk } from './spearwielderani/trunk.ts';

const DEGREE = Math.PI / 180;
const small = (shadow: number, draw: (layer: Layer) => void, dimmed = 0): FigurePart => ({
  transform: SMALL,
  shadow,
  dimmed,
  draw,
});
/** His trunk has to be slimmer still. */
const SLIM: Matrix = combine(SMALL, [0.72, 0, 0, 1, 1.2, 0]);
const slim_trunk = (level: 0 | 1 | 2): FigurePart => ({
  transform: SLIM,
  shadow: 0.35,
  draw: (layer) => {
    trunk(layer, level);
    draw_within(layer, [0.8, 0, 0, 1, 1.4, 0], () => collar(layer));
  },
});

/** The near fist holds the spear a little behind its middle. */
const HELD: Point = [FIST[0] + 11.2 * Math.cos(AIM), FIST[1] + 11.2 * Math.sin(AIM)];
/**
 * Degrees by which the space of the hand is turned. The facts fix the place of the spear in this space; with this turn,
 * that place is close to the middle of the painted spear.
 */
const HAND_TURN = -75;

/**
 * Returns a function that paints a spear on his back, point up. It takes the place of the spear's holder, and the
 * degrees by which the holder leans.
 */
function spare([x, y]: Point, turn: number) {
  const angle = turn * DEGREE;
  const middle: Point = [x + 16.7 * Math.cos(angle), y + 16.7 * Math.sin(angle)];
  return (level: 0 | 1 | 2) => spear(level, centred(middle, angle + Math.PI), angle + Math.PI);
}
const LEAN_1 = 72;
const LEAN_2 = 57;
const spare1 = spare([-17.2, -110.2], LEAN_1);
const spare2 = spare([-21.4, -106.8], LEAN_2);

const ARROW: Point = [66.9, -38.7];
const at_head = (draw: (layer: Layer) => void) => (layer: Layer) =>
  draw_within(layer, place(18, -126, 0.05, 0.43), () => draw(layer));

export const figure: Figure = {
  name: 'spearwielderani',
  facts: as_facts(facts),
  rig,
  room: [-110, -200, 130, 60],
  parts: {
    telo: { joint: 'hips' },
    arrow: { draw: spear(0, centred([ARROW[0] + 0.2, ARROW[1] - 9.8], -Math.PI / 2), -Math.PI / 2) },
    lleg: { joint: 'far_thigh' },
    'lleg/upleg': small(0, (layer) => limbs.thigh(layer, limbs.FAR_LEG), 0.3),
    'lleg/downleg': { joint: 'far_shin' },
    'lleg/downleg/downleg': small(0, (layer) => limbs.shin(layer, limbs.FAR_LEG), 0.3),
    'lleg/downleg/stup': { joint: 'far_foot', ...small(0, (layer) => limbs.foot(layer, limbs.FAR_LEG), 0.3) },
    lhand: { joint: 'far_upper_arm' },
    'lhand/uphand': small(0, limbs.far_upper_arm, 0.2),
    'lhand/downhand': { joint: 'far_forearm' },
    'lhand/downhand/downhand': small(0, limbs.far_forearm, 0.2),
    'lhand/downhand/kist': { joint: 'far_hand', ...small(0.15, limbs.far_hand) },
    zapas2: { turn: LEAN_2 },
    'zapas2/w0': { dimmed: 0.12, shadow: 0, draw: spare2(0) },
    'zapas2/w1': { dimmed: 0.12, draw: spare2(1) },
    'zapas2/w2': { dimmed: 0.12, draw: spare2(2) },
    zapas1: { turn: LEAN_1 },
    'zapas1/w0': { shadow: 0.2, draw: spare1(0) },
    'zapas1/w1': { draw: spare1(1) },
    'zapas1/w2': { draw: spare1(2) },
    rleg: { joint: 'near_thigh' },
    'rleg/upleg': small(0.3, (layer) => limbs.thigh(layer, limbs.NEAR_LEG)),
    'rleg/downleg': { joint: 'near_shin' },
    'rleg/downleg/downleg': small(0.2, (layer) => limbs.shin(layer, limbs.NEAR_LEG)),
    'rleg/downleg/stup': { joint: 'near_foot', ...small(0, (layer) => limbs.foot(layer, limbs.NEAR_LEG)) },
    subtelo: { at: [1.5, -62.5] },
    'subtelo/w0': slim_trunk(0),
    'subtelo/w1': slim_trunk(1),
    'subtelo/w2': slim_trunk(2),
    head: { joint: 'head' },
    instance1241: small(0.4, at_head(head)),
    'head/w1': small(
      0,
      at_head((layer) => head_band(layer, 1)),
    ),
    'head/w2': small(
      0,
      at_head((layer) => head_band(layer, 2)),
    ),
    rhand: { joint: 'near_upper_arm' },
    'rhand/uphand': small(0.35, limbs.near_upper_arm),
    'rhand/downhand': { joint: 'near_forearm', turn: -47.3 },
    'rhand/downhand/downhand': small(0.2, limbs.near_forearm),
    'rhand/downhand/kist': { joint: 'near_hand', turn: HAND_TURN },
    'kist/kist': small(0.15, limbs.near_hand),
    weapon: { turn: AIM / DEGREE },
    'weapon/w0': { shadow: 0.2, draw: spear(0, HELD, AIM) },
    'weapon/w1': { draw: spear(1, HELD, AIM) },
    'weapon/w2': { draw: spear(2, HELD, AIM) },
  },
  motions,
  portrait: {
    faction: 'dwarf',
    centre: [14, -118],
    height: 78,
    without: ['weapon/w0', 'kist/kist', 'lhand/downhand/kist'],
  },
};

export const tasks = [figure_task(figure)];
