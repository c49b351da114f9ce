// A giant of metal that wizards built: a mace in place of one hand, a cleaver in place of the other, and blue light in
// every joint.
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import type { Layer } from '../tools/painting.ts';
import * as arms from './golemani/arms.ts';
import { chest } from './golemani/chest.ts';
import facts from './golemani/facts.json' with { type: 'json' };
import { head } from './golemani/head.ts';
import { FAR_LEG, foot, NEAR_LEG, shin, thigh } from './golemani/legs.ts';
import { motions } from './golemani/motions.ts';
import { pelvis } from './golemani/pelvis.ts';
import { LEANING, rig } from './golemani/rig.ts';
import * as weapons from './golemani/weapons.ts';
import { lean_of } from './shared/limbs.ts';

/**
 * Shared by the arm, cuff, thigh, shin and foot of the far side, so that they all step back by the
 * same amount. The blade has a lower value of its own.
 */
const DIMMED = 0.18;
/**
 * Pairs a drawing with the lean of the upper body. The drawing itself can then keep to upright
 * coordinates. The result holds only transform and draw, so spreading it into a part leaves the
 * part's other settings alone.
 */
const leaning = (draw: (layer: Layer) => void) => ({ transform: LEANING, draw });

/**
 * The trunk can't use leaning, because only half of it leans: the pelvis stays upright with the
 * legs, and the chest tilts above it.
 */
const trunk = (level: 0 | 1 | 2) => ({
  draw(layer: Layer) {
    pelvis(layer);
    const { transform } = layer;
    // LEANING replaces the layer's transform for the chest alone. The old one is put back
    // afterwards, so that nothing drawn later on this layer inherits the lean.
    layer.transform = LEANING;
    chest(layer, level);
    layer.transform = transform;
  },
});
const near_shin = (level: 0 | 1 | 2) => ({ draw: (layer: Layer) => shin(layer, NEAR_LEG, level) });
/**
 * The same shin as on the near side, but with the far leg's points and toned down.
 */
const far_shin = (level: 0 | 1 | 2) => ({
  dimmed: DIMMED,
  draw: (layer: Layer) => shin(layer, FAR_LEG, level),
});
const mace = (level: 0 | 1 | 2) => leaning((layer) => weapons.mace(layer, level));
/**
 * Dimmed less than the arm that holds it, 0.1 against 0.18, so the weapon stands out from that
 * arm.
 */
const blade = (level: 0 | 1 | 2) => ({
  turn: 37,
  dimmed: 0.1,
  shadow: 0,
  ...leaning((layer) => weapons.blade(layer, level)),
});

/**
 * Paths that end in w0, w1 and w2 hold one piece at levels 0, 1 and 2, and each trio must be
 * filled from the same helper. Entries with nothing but a joint bring no drawing of their own.
 */
export const figure: Figure = {
  name: 'golemani',
  facts: as_facts(facts),
  rig,
  room: [-125, -205, 160, 12],
  parts: {
    telo: { joint: 'hips' },
    lhand: { joint: 'far_arm' },
    'lhand/uphand': { dimmed: DIMMED, shadow: 0, ...leaning(arms.far_upper_arm) },
    'lhand/downhand': { joint: 'far_forearm' },
    'lhand/downhand/downhand': { dimmed: DIMMED, ...leaning(arms.far_forearm) },
    'lhand/downhand/weapon': { joint: 'blade' },
    'lhand/downhand/weapon/w0': blade(0),
    'lhand/downhand/weapon/w1': blade(1),
    'lhand/downhand/weapon/w2': blade(2),
    instance158: { dimmed: DIMMED, ...leaning(weapons.far_cuff) },
    lleg: { joint: 'far_leg' },
    'lleg/upleg': {
      turn: lean_of(FAR_LEG.hip, FAR_LEG.knee),
      dimmed: DIMMED,
      shadow: 0.2,
      // The turn above comes from the same hip and knee that thigh draws with, so the two stay in
      // step when the leg's points are moved.
      draw: (layer) => thigh(layer, FAR_LEG),
    },
    'lleg/downleg': { joint: 'far_shin' },
    'lleg/downleg/downleg/w0': far_shin(0),
    'lleg/downleg/downleg/w1': far_shin(1),
    'lleg/downleg/downleg/w2': far_shin(2),
    'lleg/downleg/stup': { joint: 'far_foot', dimmed: DIMMED, draw: (layer) => foot(layer, FAR_LEG) },
    rleg: { joint: 'near_leg' },
    'rleg/upleg': {
      turn: lean_of(NEAR_LEG.hip, NEAR_LEG.knee),
      shadow: 0.2,
      draw: (layer) => thigh(layer, NEAR_LEG),
    },
    'rleg/downleg': { joint: 'near_shin' },
    'rleg/downleg/downleg/w0': near_shin(0),
    'rleg/downleg/downleg/w1': near_shin(1),
    'rleg/downleg/downleg/w2': near_shin(2),
    'rleg/downleg/stup': { joint: 'near_foot', draw: (layer) => foot(layer, NEAR_LEG) },
    'subtelo/w0': trunk(0),
    'subtelo/w1': trunk(1),
    'subtelo/w2': trunk(2),
    head: { joint: 'head', shadow: 0.55, ...leaning(head) },
    rhand: { joint: 'near_arm' },
    'rhand/uphand': leaning(arms.near_upper_arm),
    'rhand/downhand': { joint: 'near_forearm' },
    'rhand/downhand/downhand': leaning(arms.near_forearm),
    'rhand/downhand/weapon': { joint: 'mace' },
    'rhand/downhand/weapon/w0': mace(0),
    'rhand/downhand/weapon/w1': mace(1),
    'rhand/downhand/weapon/w2': mace(2),
    instance159: leaning(weapons.near_cuff),
  },
  motions,
  portrait: {
    faction: 'wizard',
    centre: [36, -136],
    height: 56,
  },
};

export const tasks = [figure_task(figure)];
