// Goat's legs on burning claws.

import type { Layer } from '../../tools/painting.ts';
import type { Point } from '../../tools/shapes.ts';
import { digit, horn } from '../shared/claws.ts';
import { flesh, flesh_limb, joined } from '../shared/flesh.ts';
import { CLAW, COAL, charred, embers, RED } from './skin.ts';

/**
 * The shape of one leg, in the units it is painted in. Thigh, shank and foot are separate limbs so
 * that they can turn against each other; their ends must overlap, or a gap opens at the joint.
 */
export interface Leg {
  thigh: string;
  thigh_muscles: readonly string[];
  /**
   * The skin is still red at the first point and has fully turned to the shin's coal colour at the
   * second, so the knee shows no change of colour.
   */
  burnt: readonly [from: Point, to: Point];
  /** Where the outline is left open: x, y, radius. */
  knee: readonly [number, number, number];
  shank: string;
  shank_muscles: readonly string[];
  foot: string;
  /**
   * Where the shin joins the foot; shin() passes it to joined() together with the foot's shape.
   */
  hock: Point;
  /**
   * The point from which foot() sets out the claws and toes.
   */
  toes: Point;
  cracks: readonly string[];
}

export const NEAR_LEG: Leg = {
  thigh: '-10,-104,16,16 -8,-84,20,19 -18,-62,15,13 -24,-52,11,10',
  thigh_muscles: [
    '-2,-100,4 3,-80,16 -12,-56,5',
    '-14,-98,4 -10,-78,15 -20,-56,5',
    '-26,-92,4 -24,-76,11 -30,-58,4',
  ],
  burnt: [
    [-8, -76],
    [-24, -50],
  ],
  knee: [-32, -52, 13],
  shank: '-20,-56,11,9 -40,-50,9,13 -62,-40,7,7',
  shank_muscles: ['-22,-60,4 -38,-56,11 -60,-43,4', '-24,-50,4 -42,-42,11 -62,-37,3'],
  foot: '-64,-44,8,7 -62,-24,5.6,5.6 -52,-9,8,8',
  hock: [-64, -34],
  toes: [-52, 0],
  cracks: ['-26,-58 -34,-51 -42,-50 -48,-44', '-60,-38 -62,-28 -58,-18'],
};

/**
 * The toes rest at y -4, not at 0 as on the near leg, so this foot stands a little higher in the
 * picture.
 */
export const FAR_LEG: Leg = {
  thigh: '18,-102,14,16 38,-90,17,18 58,-68,11,11',
  thigh_muscles: ['20,-108,4 44,-96,15 60,-72,5', '18,-96,4 38,-82,15 54,-64,5'],
  burnt: [
    [38, -90],
    [58, -66],
  ],
  knee: [56, -58, 12],
  shank: '58,-70,11,8 54,-52,8,11 44,-36,7,7',
  shank_muscles: ['62,-68,4 58,-52,9 47,-36,3', '54,-66,4 48,-52,9 42,-38,3'],
  foot: '43,-40,8,6 46,-24,5.4,5.4 58,-12,8,7',
  hock: [44, -32],
  toes: [58, -4],
  cracks: ['60,-64 54,-54 50,-44', '45,-36 47,-26 53,-18'],
};

/**
 * The spur and two toes come before the flesh of the foot, which covers their roots; the last toe
 * lies in front of it. With the near leg's toes at -52,0 the spur runs back from -58,-10 to a tip
 * at -75,0.
 */
export function foot(layer: Layer, { foot, toes: [x, y] }: Leg) {
  const skin = { colour: COAL };
  horn(layer, `${x - 6},${y - 10},7 ${x - 16},${y - 7},5 ${x - 23},${y},0.5`, CLAW);
  digit(layer, [x + 5, y - 11, 2, 1], 32, 12, skin, CLAW);
  digit(layer, [x - 5, y - 7, 16, 1], 14, 12, skin, CLAW);
  flesh(layer, flesh_limb(foot), { ...skin, roundness: 7, muscles: [] });
  digit(layer, [x + 1, y - 9, 10, 1.12], 22, 12, skin, CLAW);
}

export function shin(layer: Layer, { shank, shank_muscles, foot, hock, cracks }: Leg) {
  flesh(layer, flesh_limb(shank), {
    colour: COAL,
    roundness: 9,
    ...joined(flesh_limb(foot), ...hock, 10),
    muscles: shank_muscles,
    // Width 1.2 gives strokes of 3.36, 1.68 and 0.72 on top of one another, dark red to pale
    // yellow.
    glaze: (pen) => embers(pen, cracks, 1.2),
  });
}

/**
 * Only the near thigh gets a second opening in its outline at the hip, a fade and its own shadow
 * value; for the far one those spreads add nothing.
 */
export function thigh(layer: Layer, { thigh, thigh_muscles, burnt, shank, knee }: Leg, near: boolean) {
  flesh(layer, flesh_limb(thigh), {
    colour: RED,
    roundness: 15,
    muscles: thigh_muscles,
    runs_into: [flesh_limb(shank)],
    open_at: [knee, ...(near ? [[-8, -108, 28] as const] : [])],
    paint: (pen) => charred(pen, ...burnt),
    ...(near && { fade: { from: [-12, -80], to: [-10, -93] }, shadow: 0.15 }),
  });
}
