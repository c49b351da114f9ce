// The imp's crooked legs on clawed feet.
import { darker } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import type { Point } from '../../tools/shapes.ts';
import { digit, horn } from '../shared/claws.ts';
import { flesh_limb, joined } from '../shared/flesh.ts';
import { CLAW, flesh, SKIN, stripes, WINE } from './skin.ts';

/**
 * Keeps the shapes of both legs as data and paints each leg in three pieces: foot, shin and thigh.
 * Each painter takes a whole Leg and picks out the fields it needs, so the near and the far leg
 * share one set of functions. The knee and the ankle tie the pieces together: the foot is built
 * around the ankle, and the outlines of shin and thigh are opened near these points.
 */
interface Leg {
  thigh: string;
  thigh_muscles: readonly string[];
  shank: string;
  shank_muscles: readonly string[];
  knee: Point;
  ankle: Point;
}

/**
 * The ankles here and in FAR_LEG repeat the resting places of near_foot and far_foot in rig.ts, so
 * they have to be changed together.
 */
export const NEAR_LEG: Leg = {
  thigh: '-10,-40,8,9 -3,-35,9,9 6,-27,6,5 11,-22,5,5',
  thigh_muscles: ['-8,-44,3 2,-36,11 11,-25,3', '-14,-36,3 -5,-30,8 7,-22,3'],
  shank: '11,-24,5,5 6,-18,3.6,5 -3,-12,3,5 -12,-8,3,3',
  shank_muscles: ['10,-21,2 2,-14,6 -9,-8,2'],
  knee: [9, -19.5],
  ankle: [-12, -8],
};

export const FAR_LEG: Leg = {
  thigh: '12,-40,7,8 24,-38,8,8 33,-31,6,5 38,-26,5,5',
  thigh_muscles: ['12,-44,3 27,-39,10 38,-28,3'],
  shank: '38,-28,5,5 34,-21,3.6,5 28,-16,3,5 21,-12,3,3',
  shank_muscles: ['37,-25,2 31,-18,6 24,-12,2'],
  knee: [37, -22],
  ankle: [21, -12],
};

/**
 * Every point is counted from the ankle, so both legs get the same foot, only shifted. For the
 * near ankle at -12,-8 the rear claw starts at -14,-4 with width 4 and ends at -24,0 with width
 * 0.4.
 */
export function foot(layer: Layer, { ankle: [x, y] }: Leg) {
  const skin = { colour: darker(SKIN, 0.14, WINE) };
  horn(layer, `${x - 2},${y + 4},4 ${x - 8},${y + 5},3 ${x - 12},${y + 8},0.4`, { ...CLAW, outline: 0.8 });
  // This toe is painted before the foot and so lies behind it; the toe at the end is painted after
  // it and lies in front.
  digit(layer, [x + 8, y + 1, 4, 0.6], 34, 9, skin, CLAW);
  flesh(
    layer,
    flesh_limb([
      [x, y - 3, 4.4, 4],
      [x + 4, y + 2, 5, 5.4],
      [x + 12, y + 5, 4, 3],
    ]),
    { ...skin, roundness: 5, outline: 1 },
  );
  digit(layer, [x + 7, y + 4, 8, 0.68], 20, 9, skin, CLAW);
}

export function shin(layer: Layer, { shank, shank_muscles, ankle: [x, y] }: Leg) {
  flesh(layer, flesh_limb(shank), {
    colour: SKIN,
    roundness: 5,
    outline: 1.1,
    shadow: 0.15,
    open_at: [[x + 2, y + 3, 6]],
    muscles: shank_muscles,
  });
}

/**
 * The thigh is joined to the shank of the same Leg around the knee, so that the two read as one
 * limb. Mixing fields of two legs would put the join in the wrong place.
 */
export function thigh(layer: Layer, { thigh, thigh_muscles, shank, knee: [x, y] }: Leg) {
  flesh(layer, flesh_limb(thigh), {
    colour: SKIN,
    roundness: 8,
    outline: 1.1,
    ...joined(flesh_limb(shank), x, y, 6.5),
    muscles: thigh_muscles,
    // These lines are fixed and don't follow the leg that is passed in. They run from x -19 to 2,
    // over the near thigh; the middle of the far thigh starts only at x 12.
    paint: (pen) => stripes(pen, ['-19,-37 -13,-35 -10,-30', '-13,-30 -7,-29 -4,-24', '-6,-25 -1,-24 2,-20']),
  });
}
