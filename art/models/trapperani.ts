// A barefoot old poacher, all ears and eyes, with an eel spear, a trap, and a fox on his head.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { combine, type Matrix, place } from '../tools/shapes.ts';
import { fist } from './shared/greenskin.ts';
import { lean_of } from './shared/limbs.ts';
import * as arms from './trapperani/arms.ts';
import facts from './trapperani/facts.json' with { type: 'json' };
import { beard, fox, fox_tail, tongue } from './trapperani/fox.ts';
import { head } from './trapperani/head.ts';
import { bare_foot, FAR_LEG, NEAR_LEG, shin, thigh } from './trapperani/legs.ts';
import { motions } from './trapperani/motions.ts';
import { HIDE, rope } from './trapperani/poacher.ts';
import { HEAD, LEANING, lower, rig, SIZE, smaller, upper } from './trapperani/rig.ts';
import { GRIP, LEAN, spear } from './trapperani/spear.ts';
import { trap } from './trapperani/trap.ts';
import { belly, fishes, vest } from './trapperani/trunk.ts';

const { J } = arms;
const within = (space: Matrix, draw: (layer: Layer) => void) => (layer: Layer) =>
  draw_within(layer, space, () => draw(layer));
const leaning = (draw: (layer: Layer) => void, style: FigurePart = {}): FigurePart => ({
  transform: LEANING,
  draw,
  ...style,
});
const standing = (draw: (layer: Layer) => void, style: FigurePart = {}): FigurePart => ({
  transform: SIZE,
  draw,
  ...style,
});
const on_head = (draw: (layer: Layer) => void, style: FigurePart = {}) => leaning(within(HEAD, draw), style);
const weapon = (level: 0 | 1 | 2) =>
  leaning((layer) => draw_within(layer, place(GRIP[0], GRIP[1], LEAN, 1.06), () => spear(layer, level)), {
    shadow: 0.2,
  });
const FAR = { dimmed: 0.24 };
/** Returns the degrees by which a limb leans: turned by them, its picture lies upright in the atlas. */
const along = (from: keyof typeof J, to: keyof typeof J) => lean_of(J[from], J[to]);

/** Origin of the spear's pictures, which begin beside the spear. */
const SPEAR_FROM = [upper(GRIP)[0] - 6.3, upper(GRIP)[1] + 11] as const;

export const figure: Figure = {
  name: 'trapperani',
  facts: as_facts(facts),
  rig,
  room: [-65, -150, 90, 12],
  parts: {
    telo: { joint: 'body' },
    lhand: { joint: 'far_arm' },
    'lhand/uphand': leaning(arms.far_upper_arm, {
      turn: along('far_shoulder', 'far_elbow') + 6,
      dimmed: 0.16,
      shadow: 0.3,
    }),
    'lhand/downhand': { joint: 'far_forearm' },
    'lhand/downhand/downhand': leaning(arms.far_forearm, { dimmed: 0.14, shadow: 0.3 }),
    kapkan: leaning(within(place(73, -81, -0.12, 0.86), trap), { at: upper([74, -81]), shadow: 0 }),
    lleg: { joint: 'far_thigh' },
    'lleg/upleg': standing(thigh(FAR_LEG), { turn: along('far_hip', 'far_knee'), ...FAR }),
    'lleg/downleg': { joint: 'far_shin' },
    'lleg/downleg/downleg': standing(within(smaller(J.far_knee, 0.97), shin(FAR_LEG)), {
      turn: along('far_knee', 'far_ankle'),
      shadow: 0.3,
      ...FAR,
    }),
    'lleg/downleg/stup': standing(bare_foot(FAR_LEG), { joint: 'far_foot', ...FAR }),
    shmus: standing(fishes, { joint: 'fishes' }),
    rleg: { joint: 'near_thigh', turn: along('near_hip', 'near_knee') + 12.3 },
    'rleg/upleg': standing(thigh(NEAR_LEG), {
      joint: 'near_breeches',
      at: lower([J.near_hip[0] + 5.9, J.near_hip[1] + 1.35]),
    }),
    'rleg/downleg': { joint: 'near_calf', turn: 0 },
    'rleg/downleg/downleg': standing(shin(NEAR_LEG), {
      turn: along('near_knee', 'near_ankle'),
      shadow: 0.3,
    }),
    'rleg/downleg/stup': standing(within(smaller(J.near_ankle, 0.95), bare_foot(NEAR_LEG)), {
      joint: 'near_foot',
    }),
    puzo: leaning(within(smaller([8, -66], 0.94), belly)),
    instance2500: leaning(vest),
    'subtelo/w1': leaning((layer) => rope(layer, '-15,-92 2,-76 20,-60 31,-50')),
    'subtelo/w2': leaning((layer) => {
      draw_within(layer, HEAD, () =>
        draw_within(layer, combine(place(0, 40), smaller([-10, -32], 0.62)), () => fox_tail(layer)),
      );
      rope(layer, '-15,-92 2,-76 20,-60 31,-50');
    }),
    head: { joint: 'head' },
    instance2501: on_head(within(smaller([4, 0], 0.965), head), { shadow: 0.45 }),
    'head/w1': on_head(tongue),
    'head/w2': on_head(beard),
    instance2502: on_head(within(smaller([4, -30], 0.95), fox), { shadow: 0.4 }),
    rhand: { joint: 'near_arm' },
    'rhand/uphand': leaning(within(smaller(J.near_shoulder, 0.87), arms.near_upper_arm), { shadow: 0.3 }),
    'rhand/downhand': { joint: 'near_forearm' },
    'rhand/downhand/downhand': leaning(arms.near_forearm, {
      turn: along('near_elbow', 'near_wrist') + 6,
      shadow: 0.3,
    }),
    weapon: { joint: 'spear', at: [SPEAR_FROM[0], SPEAR_FROM[1]], turn: -101.5 },
    w0: weapon(0),
    'weapon/w1': weapon(1),
    'weapon/w2': weapon(2),
    instance2503: leaning(
      (layer) => draw_within(layer, place(GRIP[0], GRIP[1], LEAN, 0.78), () => fist(layer, HIDE)),
      {
        shadow: 0.3,
      },
    ),
  },
  motions,
  portrait: {
    faction: 'barbarian',
    centre: [21, -85],
    height: 70,
    without: ['w0', 'instance2503', 'rhand/downhand/downhand', 'kapkan'],
    also: ['head/w2'],
  },
};

export const tasks = [figure_task(figure)];
