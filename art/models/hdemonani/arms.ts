// The demon's arms, which end in claws as large as his head.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { type Matrix, type Point, place } from '../../tools/shapes.ts';
import { claw_hand } from '../shared/claws.ts';
import { flesh, flesh_limb } from '../shared/flesh.ts';
import { bronze_band, CLAW, COAL, charred, embers, RED, scorched } from './skin.ts';
import { TRUNK } from './trunk.ts';

interface Arm {
  upper: string;
  upper_muscles: readonly string[];
  upper_marks: readonly string[];
  band?: string;
  /** Where the near shoulder fades into the chest. */
  fade?: { from: Point; to: Point };
  fore: string;
  fore_muscles: readonly string[];
  burnt: readonly [from: Point, to: Point];
  cracks: readonly string[];
  /** Where the outline is left open: x, y, radius. */
  shoulder: readonly [number, number, number];
  elbow: readonly [number, number, number];
  hand: Matrix;
  curl: number;
}

export const NEAR_ARM: Arm = {
  upper: '-2,-168,4,6 -16,-168,16,17 -34,-171,18,17 -54,-170,13,14 -76,-168,10,11',
  upper_muscles: [
    '0,-166,3 -22,-172,24 -52,-177,5',
    '-4,-160,3 -26,-158,13 -50,-166,4',
    '-34,-160,4 -56,-164,14 -76,-164,4',
    '-46,-178,3 -62,-178,10 -78,-172,4',
  ],
  upper_marks: ['-10,-188 -14,-178 -10,-168', '-22,-190 -27,-178 -24,-166', '-35,-190 -40,-180 -38,-170'],
  fade: { from: [-14, -169], to: [2, -167] },
  band: '-57,-185,8 -53,-170,9 -55,-155,8',
  fore: '-74,-170,11,12 -82,-188,12,12 -84,-214,7,7',
  fore_muscles: ['-70,-174,4 -77,-190,12 -82,-212,4', '-80,-168,4 -90,-188,12 -87,-212,4'],
  burnt: [
    [-74, -178],
    [-84, -206],
  ],
  cracks: ['-76,-188 -82,-196 -78,-206', '-90,-182 -88,-194 -91,-202'],
  shoulder: [0, -168, 18],
  elbow: [-80, -176, 13],
  hand: place(-84, -213, -1.15, 1.2),
  curl: 34,
};

export const FAR_ARM: Arm = {
  upper: '62,-160,15,14 74,-146,13,13 86,-128,10,10',
  upper_muscles: ['60,-168,5 74,-150,17 86,-130,5'],
  upper_marks: [],
  fore: '84,-130,10,10 102,-128,11,12 122,-134,7,7',
  fore_muscles: ['84,-136,4 102,-134,11 122,-137,4', '84,-126,4 104,-123,11 122,-130,3'],
  burnt: [
    [90, -130],
    [116, -132],
  ],
  cracks: ['100,-132 108,-128 118,-132', '104,-120 112,-124 118,-124'],
  shoulder: [60, -164, 16],
  elbow: [87, -133, 10],
  // Mirrored, so that palm and thumb face up.
  hand: [1.1, -0.2, -0.2, -1.1, 121, -134],
  curl: 30,
};

export function hand(layer: Layer, { hand, curl }: Arm) {
  draw_within(layer, hand, () =>
    claw_hand(layer, {
      skin: { colour: COAL },
      claw: CLAW,
      fan: [-36, -17, 3, 22],
      curl,
      long: 22,
      thumb: [104, -14],
    }),
  );
}

export function forearm(layer: Layer, { fore, fore_muscles, burnt, cracks, hand }: Arm) {
  flesh(layer, flesh_limb(fore), {
    colour: RED,
    roundness: 10,
    muscles: fore_muscles,
    shadow: 0.2,
    open_at: [[hand[4], hand[5], 11]],
    paint: (pen) => charred(pen, ...burnt),
    glaze: (pen) => embers(pen, cracks),
  });
}

export function upper_arm(
  layer: Layer,
  { band, fade, upper, upper_muscles, upper_marks, fore, shoulder, elbow }: Arm,
) {
  flesh(layer, flesh_limb(upper), {
    colour: RED,
    roundness: 13,
    runs_into: [TRUNK, flesh_limb(fore)],
    open_at: [shoulder, elbow],
    fade,
    shadow: 0.2,
    muscles: upper_muscles,
    paint: (pen) => scorched(pen, upper_marks),
  });
  if (band) bronze_band(layer, band, 8);
}
