// The imp's thin arms, with bronze rings and hands full of claws.
import { type Colour, darker } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Matrix, type Point, place, tube } from '../../tools/shapes.ts';
import { claw_hand, type HornStyle } from '../shared/claws.ts';
import { flesh_limb, joined } from '../shared/flesh.ts';
import { BRONZE, CLAW, flesh, SKIN, stripes, WINE } from './skin.ts';
import { TRUNK } from './trunk.ts';

interface Arm {
  upper: string;
  upper_muscles: readonly string[];
  fore: string;
  fore_muscles: readonly string[];
  elbow: Point;
  hand: Matrix;
}

export const NEAR_ARM: Arm = {
  upper: '-5,-70,7,7 -11,-62,6.4,6 -10,-52,5,5 -5,-43,4.6,5.4',
  upper_muscles: [
    '-4,-76,3 -9,-66,12 -11,-55,3',
    '-7,-62,2 -6,-53,6.4 -3,-45,2',
    '-14,-60,2 -13,-52,6 -8,-44,2',
  ],
  fore: '-6,-44,5,5.4 6,-38,5.6,5 20,-38,4,4 33,-41,3.2,3.2',
  fore_muscles: ['-5,-46,2 8,-41,7 30,-43,2', '-4,-40,2 8,-35,7 28,-38,2'],
  elbow: [-4, -46],
  hand: place(33, -41, 0.08, 0.68),
};

export const FAR_ARM: Arm = {
  upper: '20,-70,6,6 30,-63,5.6,5 41,-54,4.4,4.4',
  upper_muscles: ['19,-72,3 30,-64,9 41,-55,3'],
  fore: '40,-55,4.4,4.6 52,-53,5,5 68,-59,3.2,3.2',
  fore_muscles: ['40,-57,2 53,-55,7 66,-60,2', '42,-52,2 55,-50,5 66,-57,2'],
  elbow: [39, -58],
  // Mirrored, so that palm and thumb face up.
  hand: [0.57, -0.2, -0.2, -0.57, 68, -59],
};

export function hand(
  layer: Layer,
  { hand }: Arm,
  skin: Colour = darker(SKIN, 0.12, WINE),
  claw: HornStyle = CLAW,
) {
  draw_within(layer, hand, () =>
    claw_hand(layer, {
      skin: { colour: skin },
      claw,
      fan: [-34, -12, 12, 34],
      curl: 30,
      long: 15,
      thumb: [74, -24],
    }),
  );
}

export function forearm(layer: Layer, { upper, fore, fore_muscles, elbow: [x, y] }: Arm, near: boolean) {
  flesh(layer, flesh_limb(fore), {
    colour: SKIN,
    roundness: 5,
    outline: 1.1,
    ...joined(flesh_limb(upper), x, y, 8),
    muscles: fore_muscles,
  });
  // A bronze ring hides the joint of the hand.
  draw_within(layer, near ? place(32, -40.6, 0.05) : place(66, -58.4, -0.3, 0.92), () => {
    paint_piece(layer, tube('0,-5.4,6.4 1.8,0,6.8 0,5.4,6.4', 6, false), {
      material: 'metal',
      colour: BRONZE,
      roundness: 2.6,
      outline: 0.9,
      lip: { width: 0.6, opacity: 0.5, colour: '#fff0b0' },
    });
  });
}

export function upper_arm(layer: Layer, { upper, upper_muscles }: Arm) {
  flesh(layer, flesh_limb(upper), {
    colour: SKIN,
    roundness: 6,
    outline: 1.1,
    ...joined(TRUNK, 0, -73, 9),
    muscles: upper_muscles,
    paint: (pen) => stripes(pen, ['-18,-66 -12,-65 -8,-61', '-18,-59 -13,-58 -9,-55']),
  });
}
