// A dwarf with a club, riding a bear. Behind his saddle is the cask that he never leaves at home.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import { BEAR_HEAD, bear_head, neck } from './bearriderani/bear_head.ts';
import { LEGS, lower_leg, upper_leg } from './bearriderani/bear_legs.ts';
import { paw } from './bearriderani/bear_paws.ts';
import { tail, trunk } from './bearriderani/bear_trunk.ts';
import { club, near_fist } from './bearriderani/club.ts';
import facts from './bearriderani/facts.json' with { type: 'json' };
import { brow_plate, collar } from './bearriderani/harness.ts';
import { motions } from './bearriderani/motions.ts';
import * as arms from './bearriderani/rider_arms.ts';
import { rider_head } from './bearriderani/rider_head.ts';
import * as rider from './bearriderani/rider_trunk.ts';
import { LEG, type LegName, rig, SEAT, TRUNK } from './bearriderani/rig.ts';
import { barding, hem_plates, saddle } from './bearriderani/saddle.ts';

/**
 * Draws a part in the dwarf's own space and lets SEAT put it on the bear. The style is spread
 * last, so a transform or draw given in it would win over the ones here.
 */
const on_seat = (draw: (layer: Layer) => void, style: FigurePart = {}): FigurePart => ({
  transform: SEAT,
  draw,
  ...style,
});
/** The head and the fist with the club, placed from the dwarf's hips. */
const HEAD = place(13, -60, 0.04, 0.47);
/**
 * Shared by the club and by the fist that grips it, which are separate parts. Change it here and
 * both move; give one its own place and the hand loses the club.
 */
const FIST = place(-44, -62, -0.72);
/**
 * One part for each level, differing only in the club drawn.
 */
const weapon = (level: 0 | 1 | 2) =>
  on_seat((layer) => draw_within(layer, FIST, () => club(layer, level)), { shadow: 0.15 });

/**
 * The same for parts of the bear, drawn in the space of TRUNK. The style can also carry a joint or
 * a point, as the tail and the trunk do.
 */
const on_trunk = (draw: (layer: Layer) => void, style: FigurePart = {}): FigurePart => ({
  transform: TRUNK,
  draw,
  ...style,
});
/**
 * Level 0 is the bare saddle. From level 1 on the barding goes under the saddle and the hem plates
 * over it, so the order of the three calls matters. The test on level also narrows its type to 1 |
 * 2 for the armour.
 */
const saddled = (level: 0 | 1 | 2) =>
  on_trunk((layer) => {
    if (level) barding(layer, level);
    saddle(layer);
    if (level) hem_plates(layer, level);
  });
/**
 * The plate is a part of its own, apart from the head. There is no level 0, since the bear then
 * goes without one.
 */
const browed = (level: 1 | 2) =>
  on_trunk((layer) => draw_within(layer, place(...BEAR_HEAD), () => brow_plate(layer, level)));

/** The parts of a leg: upper leg, lower leg and paw. */
function leg(name: keyof typeof LEGS, joints: LegName, seed: number): Record<string, FigurePart> {
  // Legs on the far side are dimmed and cast no shadow, which sets them back behind the body. This
  // is read from the name of the joint, so a new far leg must have a name that starts with far.
  const style = joints.startsWith('far')
    ? { transform: LEG, dimmed: 0.36, shadow: 0 }
    : { transform: LEG, shadow: 0.2 };
  // The names in the figure are uneven. Names ending in 2 stand alone, so rleg2 stays rleg2, while
  // rleg becomes ctelo/rleg. lleg would become ctelo/lleg too, but the lines below turn it back
  // into lleg, so only rleg keeps the prefix.
  const [where, what] = [name.endsWith('2') ? name : `ctelo/${name}`, LEGS[name]];
  return {
    [where === 'ctelo/lleg' ? 'lleg' : where]: { joint: `${joints}_upper` },
    [where === 'ctelo/lleg' ? 'lleg/upleg' : `${where}/upleg`]: {
      ...style,
      // The upper and lower leg share one seed, and each of the four legs is given a different
      // one.
      draw: (layer) => upper_leg(layer, what, seed),
    },
    [`${name}/downleg`]: { joint: `${joints}_lower` },
    [`${name}/downleg/downleg`]: { ...style, draw: (layer) => lower_leg(layer, what, seed) },
    [`${name}/downleg/stup`]: { ...style, joint: `${joints}_paw`, draw: (layer) => paw(layer, ...what.paw) },
  };
}

/**
 * The parts run from the far side to the near side: far legs, tail and trunk, saddle, near legs,
 * bear's head, then the rider. An object keeps such names in the order written, and each leg()
 * spreads its parts in at its own place. A name used twice would silently replace the earlier
 * part.
 */
export const figure: Figure = {
  name: 'bearriderani',
  facts: as_facts(facts),
  rig,
  room: [-115, -245, 175, 14],
  parts: {
    telo: { joint: 'bear' },
    ...leg('lleg', 'far_fore', 23),
    ...leg('lleg2', 'far_hind', 21),
    hvost: on_trunk(tail, { joint: 'tail', shadow: 0 }),
    instance1245: on_trunk(trunk, { at: [1.3, -82.4] }),
    'ctelo/subtelo': { joint: 'bear' },
    'subtelo/w0': saddled(0),
    'subtelo/w1': saddled(1),
    'subtelo/w2': saddled(2),
    ...leg('rleg2', 'near_hind', 25),
    ...leg('rleg', 'near_fore', 27),
    'ctelo/head': { joint: 'bear_head' },
    instance1246: on_trunk((layer) => {
      // Neck, collar and head are one part, painted in this order so that the collar lies on the
      // neck and the head covers both.
      neck(layer);
      collar(layer);
      bear_head(layer);
    }),
    'head/w1': browed(1),
    'head/w2': browed(2),
    rtelo: { joint: 'rider' },
    lhand: { joint: 'far_arm' },
    'lhand/uphand': on_seat(arms.far_upper_arm, { shadow: 0.2 }),
    'lhand/downhand': { joint: 'far_forearm' },
    kist: on_seat(arms.far_fist, { shadow: 0.2 }),
    'lhand/downhand/downhand': on_seat(arms.far_forearm, { shadow: 0.2 }),
    'rtelo/subtelo': on_seat(rider.rider_trunk, { shadow: 0.35 }),
    'rtelo/rleg': { joint: 'rider_thigh' },
    'rtelo/rleg/upleg': on_seat(rider.rider_thigh, { shadow: 0.35 }),
    'rleg/downhand': { joint: 'rider_shin' },
    'downhand/stup': on_seat(rider.rider_boot, { shadow: 0.3 }),
    'downhand/downleg': on_seat(rider.rider_shin, { shadow: 0.3 }),
    'rtelo/head': on_seat((layer) => draw_within(layer, HEAD, () => rider_head(layer)), {
      joint: 'rider_head',
      shadow: 0.4,
    }),
    rhand: { joint: 'near_arm' },
    'rhand/uphand': on_seat(arms.near_upper_arm, { shadow: 0.25 }),
    'rhand/downhand': { joint: 'near_forearm' },
    weapon: { joint: 'club' },
    'weapon/w0': weapon(0),
    'weapon/w1': weapon(1),
    'weapon/w2': weapon(2),
    instance1247: on_seat((layer) => draw_within(layer, FIST, () => near_fist(layer)), { shadow: 0.15 }),
    'rhand/downhand/downhand': on_seat(arms.near_forearm, { shadow: 0.2 }),
    plecho: on_seat(arms.shoulder_plate, { shadow: 0.3 }),
  },
  motions,
  portrait: {
    faction: 'dwarf',
    centre: [21, -155],
    height: 94,
    without: ['weapon/w0', 'instance1247', 'rhand/downhand/downhand'],
  },
};

export const tasks = [figure_task(figure)];
