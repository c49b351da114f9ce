// A wizard for hire: candles on his hat, the spell book on a chain, and a star in his staff.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { move_point, place } from '../tools/shapes.ts';
import * as arms from './mercwizardani/arms.ts';
import { BOOTS, TROUSERS } from './mercwizardani/cloth.ts';
import facts from './mercwizardani/facts.json' with { type: 'json' };
import { head } from './mercwizardani/head.ts';
import { comet, GATHERING, gathering_light } from './mercwizardani/light.ts';
import { motions } from './mercwizardani/motions.ts';
import { FAR_LEG, NEAR_LEG, rig, SIZE } from './mercwizardani/rig.ts';
import { fist, STAR, staff } from './mercwizardani/staff.ts';
import { cloak, coat } from './mercwizardani/trunk.ts';
import { booted_foot, booted_shin, type Leg, trousered_thigh } from './shared/booted_legs.ts';
import { lean_of } from './shared/limbs.ts';

/**
 * Wraps a drawing made in the wizard's own units so that SIZE brings it to the scale of the
 * figure. `style` is spread last, so a `transform` or `draw` given there would win over these.
 */
const sized = (draw: (layer: Layer) => void, style: FigurePart = {}): FigurePart => ({
  transform: SIZE,
  draw,
  ...style,
});
/** Thigh, shin and foot. */
const leg = (leg: Leg, style: FigurePart) =>
  [
    sized((layer) => trousered_thigh(layer, leg, TROUSERS), { turn: lean_of(leg.hip, leg.knee), ...style }),
    sized((layer) => booted_shin(layer, leg, BOOTS, TROUSERS, 0.34), {
      turn: lean_of(leg.knee, leg.ankle),
      ...style,
    }),
    sized((layer) => booted_foot(layer, leg, BOOTS), style),
  ] as const;
/**
 * One style serves all three pieces of a leg. The lean of thigh and shin is worked out from the
 * leg's own points, so moving a knee corrects both without any angle to edit; a `turn` in the
 * style would override it.
 */
const [near_thigh, near_shin, near_foot] = leg(NEAR_LEG, { shadow: 0.3 });
const [far_thigh, far_shin, far_foot] = leg(FAR_LEG, { shadow: 0.2, dimmed: 0.34 });

/**
 * The star is given in the units of the staff drawing. Flare and the gathering light are not
 * passed through `sized`, so the point is scaled once here, or the light would miss the tip of the
 * staff.
 */
const LIGHT = move_point(SIZE, STAR);
/**
 * Already in the units of the figure. It serves both as the place of the part and as the centre of
 * the drawing, which keeps the two together.
 */
const COMET = [112, -150] as const;

/**
 * In the legs, an entry such as `lleg/downleg` holds only the joint and the entry below it holds
 * the picture. The feet have no such pair, so they take the shared picture and add the joint by
 * spreading. The head passes through two scales, first its own 0.36 and then SIZE. The extra
 * pictures are numbered from 30, one for each step of the gathering light, so step 2 is picture
 * 32. The portrait leaves out the staff, the fist and both forearms.
 */
export const figure: Figure = {
  name: 'mercwizardani',
  facts: as_facts(facts),
  rig,
  room: [-90, -232, 150, 12],
  parts: {
    telo: { joint: 'hips' },
    arrow: { at: COMET, draw: (layer) => comet(layer, COMET) },
    subplash: sized(cloak, { joint: 'cloak', shadow: 0 }),
    lhand: { joint: 'far_arm' },
    'lhand/uphand': sized(arms.far_upper_arm, { shadow: 0.2, dimmed: 0.3 }),
    'lhand/downhand': { joint: 'far_forearm' },
    downhand2: sized(arms.far_forearm, { shadow: 0.2, dimmed: 0.2 }),
    weapon: { joint: 'staff', turn: 7.4 },
    posoh: sized(staff, { shadow: 0.15 }),
    kulak: sized(fist, { shadow: 0.1, dimmed: 0.1 }),
    Flare: { at: LIGHT },
    lleg: { joint: 'far_leg' },
    'lleg/upleg': far_thigh,
    'lleg/downleg': { joint: 'far_shin' },
    'lleg/downleg/downleg2': far_shin,
    'lleg/downleg/stup': { ...far_foot, joint: 'far_foot' },
    rleg: { joint: 'near_leg' },
    'rleg/upleg': near_thigh,
    'rleg/downleg': { joint: 'near_shin' },
    'rleg/downleg/downleg2': near_shin,
    'rleg/downleg/stup': { ...near_foot, joint: 'near_foot' },
    subtelo: sized(coat),
    head: sized((layer) => draw_within(layer, place(19, -169, 0.04, 0.36), () => head(layer)), {
      joint: 'head',
      shadow: 0.45,
    }),
    rhand: { joint: 'near_arm' },
    'rhand/uphand': sized(arms.near_upper_arm, { shadow: 0.3 }),
    'rhand/downhand': sized(arms.near_forearm, { joint: 'near_forearm', shadow: 0.2 }),
    plecho: sized(arms.cape, { joint: 'cape', shadow: 0.35 }),
  },
  extra_pictures: Object.fromEntries(
    Array.from({ length: GATHERING }, (_, step) => [
      30 + step,
      { shown_by: 'Flare', draw: (layer: Layer) => gathering_light(layer, LIGHT, step) },
    ]),
  ),
  motions,
  portrait: {
    faction: 'wizard',
    centre: [24, -140],
    height: 80,
    without: ['posoh', 'kulak', 'downhand2', 'rhand/downhand'],
  },
};

export const tasks = [figure_task(figure)];
