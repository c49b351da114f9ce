// The barbarian's arms, tattooed with the marks of his clan.

import { fur, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place } from '../../tools/shapes.ts';
import { type Pen, stroke } from '../../tools/strokes.ts';
import { fingers, palm, thumb } from '../shared/hands.ts';
import type { Muscle } from '../shared/hide.ts';
import { FUR } from '../shared/palette.ts';
import { down_limb, hem, muscled_skin, WARM_LIP } from '../shared/war_gear.ts';
import { BOOTS, IRON, SKIN } from './colours.ts';
import { bear_head } from './hide.ts';
import { AXE_LEAN, FAR, NEAR, on_shaft } from './rig.ts';

/**
 * Paints both arms of the barbarian from the same upper arm and forearm, which are drawn downwards
 * from their upper joint and set between two joints by down_limb. The hands are separate parts,
 * turned to the lean of the axe instead of the forearm, so that they close round the shaft. In the
 * two muscle lists the narrow creases have a negative strength and the broad swellings a positive
 * one.
 */
const UPPER: readonly Muscle[] = [
  ['-4,-12 -6,-2 -2,10', 17, 0.9],
  ['-15,7 -3,15 13,6', 3, -1],
  ['7,14 8,22 5,32', 12, 1],
  ['-8,16 -9,24 -5,33', 9, 0.8],
  ['-1,16 0,25 0,35', 3, -0.9],
];

const FORE: readonly Muscle[] = [
  ['5,-2 6,8 3,22', 9, 0.9],
  ['-6,-2 -7,8 -4,22', 8, 0.7],
  ['0,0 0,12 0,24', 2.6, -0.9],
];

/** The tattoo: marks of his clan. */
function marks(pen: Pen) {
  for (const line of ['-13,-3 -4,2 6,-3', '-14,3 -3,9 9,2', '-10,-9 -4,-5 3,-9'])
    stroke(pen, line, 3, '#2c5f86', 0.7, [0.4, 0.2]);
}

/**
 * Just the near arm asks for the tattoo. When painted is false the spread adds nothing, so the
 * options have no paint at all.
 */
const upper_arm = (layer: Layer, painted: boolean) =>
  muscled_skin(
    layer,
    '-13,-6 -8,-15 4,-16 13,-8 15,4 13,13 15,23 10,37 -6,38 -12,29 -15,15 -16,3',
    SKIN,
    UPPER,
    {
      roundness: 10,
      ...(painted && { paint: marks }),
    },
  );

function forearm(layer: Layer) {
  muscled_skin(layer, '-9,-4 0,-9 9,-5 12,7 9,19 5.6,36 -5.6,36 -9,21 -12,8', SKIN, FORE, { roundness: 8 });
  // The bracer covers the forearm from about 14 down to the wrist. The iron bands come after it to
  // hide its two edges, and the rivets sit between them.
  paint_piece(layer, outline('-10.6,14,1 0,17 10.6,14,1 7.6,26 6.4,34,1 0,36 -6.4,34,1 -8.4,25'), {
    material: 'leather',
    colour: BOOTS,
    roundness: 7,
    outline: 1,
    lip: WARM_LIP,
  });
  hem(layer, '-10.6,14.4,3 0,17.4,3.2 10.6,14.4,3', IRON);
  hem(layer, '-6.6,33,3 0,35,3.2 6.6,33,3', IRON);
  for (const y of [22, 28]) rivet(layer, 0, y, 1.6, IRON);
}

export function rarm1(layer: Layer) {
  down_limb(layer, NEAR.shoulder, NEAR.elbow, () => upper_arm(layer, true), 1.04);
  const row = { length: 14, width: 10 };
  // Fur and bear's head are placed outside down_limb, in the figure's coordinates, so moving the
  // shoulder joint does not bring them along. They follow the arm to lie over its top.
  fur(layer, [{ ...row, line: '-36,-138 -24,-134 -6,-138', count: 9, from: 2.5, to: 1.1 }], FUR, 5);
  draw_within(layer, place(-22, -146, -0.3, 1.06), () => bear_head(layer));
}

export const rarm2 = (layer: Layer) => down_limb(layer, NEAR.elbow, NEAR.hand, () => forearm(layer), 1.06);

export const larm1 = (layer: Layer) =>
  down_limb(layer, FAR.shoulder, FAR.elbow, () => upper_arm(layer, false), 0.92);

/**
 * The wrist is a fixed point here, while larm3 finds its place with on_shaft(60). If the axe or
 * the grip moves, this point has to be changed as well.
 */
export const larm2 = (layer: Layer) => down_limb(layer, FAR.elbow, [66, -134], () => forearm(layer), 0.84);

const HAND = { colour: SKIN, material: 'skin' as const };

export const rarm3 = (layer: Layer) =>
  draw_within(layer, place(...NEAR.hand, AXE_LEAN, 1.15), () => {
    palm(layer, HAND);
    fingers(layer, HAND);
    thumb(layer, HAND);
  });

export const larm3 = (layer: Layer) =>
  draw_within(layer, place(...on_shaft(60), AXE_LEAN, 1.1), () => {
    palm(layer, HAND);
    fingers(layer, HAND);
    thumb(layer, HAND);
  });
