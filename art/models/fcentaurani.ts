// The centaur archer of the steppe: a bay horse with feathered hooves, and a man in a felt hat with a horn bow.

import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { type Matrix, type Point, place } from '../tools/shapes.ts';
import * as arms from './fcentaurani/arms.ts';
import * as bow from './fcentaurani/bow.ts';
import facts from './fcentaurani/facts.json' with { type: 'json' };
import { head } from './fcentaurani/head.ts';
import { barrel, girth, tail } from './fcentaurani/horse.ts';
import * as legs from './fcentaurani/legs.ts';
import { motions } from './fcentaurani/motions.ts';
import { FAR_HIND, FAR_HOOF, FAR_SHOULDER, LIFTED, rig, SMALL, STRING_TURN } from './fcentaurani/rig.ts';
import { breast_plates, quiver, skirt, trunk } from './fcentaurani/trunk.ts';
import { end_at } from './shared/hide.ts';

/**
 * Puts the centaur together: the drawings of horse, man and bow are tied to named parts, and the
 * parts to the joints of the rig. Names with slashes are paths; many of the shorter ones hold only
 * a joint, while the drawings sit further down. Man, bow, barrel and tail are drawn through one
 * shared matrix, which lifted adds, whereas the pieces of the legs bring their own. The finished
 * figure goes to figure_task along with its motions and the settings for the portrait.
 */
const lifted = (draw: (layer: Layer) => void) => ({ transform: LIFTED, draw });
/**
 * Far legs are darkened to set them behind the near ones, which get no dimming at all. The same
 * style goes to leg and to cannon, so that a leg has one tone from top to bottom.
 */
const FAR = { dimmed: 0.36, shadow: 0.2 };

type Draw = (layer: Layer) => void;
/** The parts of a leg. Each of its bones is drawn in a space of its own. */
function leg(
  group: string,
  joint: string,
  style: Pick<FigurePart, 'dimmed' | 'shadow'>,
  [thigh, shank, hoof]: readonly [Matrix, Matrix, Matrix],
  draw: { thigh: Draw; shank: Draw; hoof: Draw },
): Record<string, FigurePart> {
  // Gives six parts, of which only upleg, downleg2 and kopita draw anything; the others just carry
  // joints. For "lleg" and "far_fore" the hoof becomes "lleg/downleg/stup/kopita" on the joint
  // far_fore_hoof. The cannon isn't among them and has to be added to the figure separately.
  return {
    [group]: { joint: `${joint}_thigh` },
    [`${group}/upleg`]: { ...style, transform: thigh, draw: draw.thigh },
    [`${group}/downleg`]: { joint: `${joint}_shank` },
    [`${group}/downleg/downleg2`]: { ...style, transform: shank, draw: draw.shank },
    [`${group}/downleg/stup`]: { joint: `${joint}_hock` },
    [`${group}/downleg/stup/kopita`]: { joint: `${joint}_hoof`, ...style, transform: hoof, draw: draw.hoof },
  };
}
/**
 * A cannon has to get the same style and matrix as the shank of its leg, or the two would differ
 * in tone or size where they meet.
 */
const cannon = (style: Pick<FigurePart, 'dimmed' | 'shadow'>, transform: Matrix, draw: Draw): FigurePart => ({
  ...style,
  transform,
  draw,
});
const NEAR = { shadow: 0 };
/**
 * Both hind legs use these drawings; only their matrices and their style set them apart.
 */
const hind = { thigh: legs.thigh, shank: legs.gaskin, hoof: legs.hind_hoof };

/**
 * Serves both as the place of the flying arrow's part and as the origin in which the arrow is
 * drawn at 0.84 of its size, so the two can't drift apart.
 */
const LEAVING: Point = [58, -146];
/**
 * Makes six parts, w0 to w2 for each half of the bow; -1 and 1 choose the half. Only w0 of the
 * second half casts a shadow.
 */
const bow_halves = Object.fromEntries(
  ([0, 1, 2] as const).flatMap((level): [string, FigurePart][] => [
    [`rog1/w${level}`, { shadow: 0, dimmed: 0.08, ...lifted((layer) => bow.bow_limb(layer, -1, level)) }],
    [
      `rog2/w${level}`,
      {
        shadow: level ? 0 : 0.2,
        dimmed: 0.08,
        ...lifted((layer) => {
          // The fingers are painted after the limb, so they close over it. They belong to the
          // drawing at all three levels, not to the arm.
          bow.bow_limb(layer, 1, level);
          arms.far_fingers(layer);
        }),
      },
    ],
  ]),
);

/**
 * The bowstring comes in two forms: struna runs straight from tip to tip, while struna1 and
 * struna2 go from one tip each to the nock, on joints of their own, so that the string can be
 * bent. The names under "without" repeat keys from the parts, so renaming a part means changing
 * them as well.
 */
export const figure: Figure = {
  name: 'fcentaurani',
  facts: as_facts(facts),
  rig,
  room: [-130, -240, 150, 14],
  parts: {
    'all/arrow': {
      at: LEAVING,
      turn: 90,
      draw: (layer) => draw_within(layer, place(...LEAVING, 0, 0.84), () => bow.arrow(layer, [0, 0])),
    },
    telo: { joint: 'ground' },
    ctelo: { joint: 'horse' },
    lhand: { joint: 'far_upper_arm' },
    'lhand/uphand': { dimmed: 0.2, shadow: 0, ...lifted(arms.far_upper_arm) },
    'lhand/downhand': { joint: 'far_forearm' },
    'lhand/downhand/downhand2': { dimmed: 0.2, shadow: 0, ...lifted(arms.far_forearm) },
    bow: { joint: 'bow', turn: STRING_TURN },
    rog2: { mirrored: true },
    ...bow_halves,
    struna: {
      turn: STRING_TURN,
      shadow: 0,
      ...lifted((layer) => bow.string(layer, bow.UPPER_TIP, bow.LOWER_TIP)),
    },
    ...leg('lleg2', 'far_hind', FAR, [FAR_HIND, FAR_HIND, FAR_HOOF], hind),
    instance1974: cannon(FAR, FAR_HIND, legs.hind_cannon),
    'lleg2/downleg/stup/stup2/w1': cannon(FAR, FAR_HIND, (layer) => legs.leg_band(layer, false)),
    'lleg2/downleg/stup/stup2/w2': cannon(FAR, FAR_HIND, (layer) => legs.leg_band(layer, true)),
    ...leg('lleg', 'far_fore', FAR, [FAR_SHOULDER, SMALL, SMALL], {
      // Wrapped in a function to pass the 9; the near foreleg hands over legs.shoulder as it is
      // and gets the default.
      thigh: (layer) => legs.shoulder(layer, 9),
      shank: legs.lifted_forearm,
      hoof: legs.lifted_hoof,
    }),
    'lleg/downleg/stup/stup2': cannon(FAR, SMALL, legs.lifted_cannon),
    k: lifted((layer) => {
      barrel(layer);
      // Cuts off what the thigh hides.
      end_at(layer, [-47, -90], [-55, -90]);
      // Painted after the cut, so the girth itself is not shortened by it.
      girth(layer);
    }),
    'subtelo/subtelo': { joint: 'waist' },
    instance1975: lifted(trunk),
    'subtelo/w1': lifted((layer) => breast_plates(layer, false)),
    'subtelo/w2': lifted((layer) => breast_plates(layer, true)),
    instance1976: lifted((layer) => {
      // The quiver comes first, so the skirt covers it where they overlap.
      quiver(layer);
      skirt(layer);
    }),
    hvost: { joint: 'tail' },
    hvost1: { turn: 20, ...lifted((layer) => tail(layer, 'back')) },
    hvost2: { joint: 'tail_locks', turn: 20, ...lifted((layer) => tail(layer, 'front')) },
    ...leg('rleg', 'near_fore', NEAR, [SMALL, SMALL, SMALL], {
      thigh: legs.shoulder,
      shank: legs.forearm,
      hoof: legs.fore_hoof,
    }),
    'rleg/downleg/stup/stup2': cannon(NEAR, SMALL, legs.fore_cannon),
    ...leg('rleg2', 'near_hind', NEAR, [SMALL, SMALL, SMALL], hind),
    instance1977: cannon(NEAR, SMALL, legs.hind_cannon),
    'rleg2/downleg/stup/stup2/w1': cannon(NEAR, SMALL, (layer) => legs.leg_band(layer, false)),
    'rleg2/downleg/stup/stup2/w2': cannon(NEAR, SMALL, (layer) => legs.leg_band(layer, true)),
    head: {
      joint: 'head',
      shadow: 0.5,
      ...lifted((layer) => draw_within(layer, place(46, -193, 0.06, 0.36), () => head(layer))),
    },
    rhand: { joint: 'near_upper_arm' },
    'rhand/uphand': lifted(arms.near_upper_arm),
    'rhand/downhand': { joint: 'near_forearm' },
    'rhand/downhand/downhand2': { shadow: 0.25, ...lifted(arms.near_forearm) },
    'downhand/arrow': { joint: 'held_arrow', turn: 90, ...lifted((layer) => bow.arrow(layer, [-25, -117])) },
    struna1: {
      joint: 'upper_string',
      turn: STRING_TURN,
      shadow: 0,
      ...lifted((layer) => bow.string(layer, bow.UPPER_TIP, bow.NOCK)),
    },
    struna2: {
      joint: 'lower_string',
      turn: STRING_TURN,
      shadow: 0,
      ...lifted((layer) => bow.string(layer, bow.LOWER_TIP, bow.NOCK)),
    },
  },
  motions,
  portrait: {
    faction: 'steppe',
    centre: [38, -158],
    height: 76,
    without: ['lhand/downhand/downhand2', 'rog1/w0', 'rog2/w0', 'struna', 'rhand/downhand/downhand2'],
  },
};

export const tasks = [figure_task(figure)];
