// The spirit's wide sleeves, and the hands of bone that reach out of them.
import { lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Matrix, outline, type Point, place } from '../../tools/shapes.ts';
import { claw_hand, type HornStyle } from '../shared/claws.ts';
import { joined } from '../shared/flesh.ts';
import { BONE, type ClothStyle, cloth, LINING, SHROUD } from './shroud.ts';
import { CHEST } from './trunk.ts';

/**
 * Holds the shapes in which the two arms differ, while `arm` holds what they share: colours, hand
 * style and the order of painting. That order runs from the inside of the sleeve over the hand and
 * the sleeve to the cape, and each layer hides the edge of the one before. `NEAR_ARM` and
 * `FAR_ARM` are also read by armour.ts, which places its irons with their `hand`.
 */
interface Arm {
  sleeve: string;
  /** Where the hanging hem thins out. */
  fade: { from: Point; to: Point };
  /**
   * The folds of the cape are measured from this point, and the cape is joined to the chest here.
   */
  shoulder: Point;
  folds: ClothStyle['folds'];
  /** A second layer on the upper arm, short and torn. */
  cape: string;
  lining: string;
  /**
   * Carries the hand from its own origin at the wrist to its place on the body. It must end inside
   * `lining`, or the hand would not seem to come out of the sleeve.
   */
  hand: Matrix;
  curl: number;
}

export const NEAR_ARM: Arm = {
  shoulder: [-18, -134],
  sleeve:
    '-20,-134 -7,-144 14,-140 38,-126 62,-122,1 67,-112 64,-100,1 60,-92 60,-74,1 53,-86 47,-62,1 41,-82 31,-66,1 26,-84 8,-94 -12,-106 -25,-120',
  folds: [
    ['-8,-134 14,-114 30,-74', 6],
    ['4,-136 30,-116 47,-72', 8],
    ['26,-128 48,-112 58,-84', 5],
    ['-18,-126 0,-108 18,-92', 4],
  ],
  fade: { from: [22, -98], to: [42, -40] },
  cape: '-25,-126 -18,-139 -5,-147 12,-143 29,-134,1 26,-124 33,-111,1 22,-118 19,-99,1 10,-113 3,-97,1 -3,-111 -13,-100,1 -17,-112 -27,-108,1',
  lining: '56,-122 66,-122 74,-110 72,-94 64,-84 56,-96',
  hand: place(66, -109, 0.12, 1),
  curl: 28,
};

/**
 * The hand is turned by -0.85, which points it upwards, and scaled to 0.9, so it looks smaller
 * than the near one.
 */
export const FAR_ARM: Arm = {
  shoulder: [36, -128],
  sleeve:
    '30,-140 48,-144 64,-156 76,-174,1 88,-174 96,-164,1 94,-150 103,-134,1 92,-140 92,-118,1 82,-134 74,-112,1 66,-128 50,-118 34,-116',
  folds: [
    ['42,-134 66,-138 90,-126', 7],
    ['50,-138 76,-154 96,-142', 5],
    ['40,-126 58,-128 74,-118', 4],
  ],
  fade: { from: [70, -138], to: [84, -88] },
  cape: '30,-136 42,-146 58,-148 66,-142,1 62,-134 64,-124,1 56,-130 50,-118,1 44,-126 34,-120',
  lining: '74,-174 88,-180 98,-170 101,-156 92,-152 80,-160',
  hand: place(88, -171, -0.85, 0.9),
  curl: 34,
};

export function arm(layer: Layer, { sleeve, fade, folds, cape, shoulder, lining, hand, curl }: Arm) {
  const line = { outline_colour: '#1c4458', gloss: 0, exposure: 0.2 };
  const claw: HornStyle = { ...line, colour: '#8fd8d0', root: BONE, tip: '#ffffff', outline: 0.8 };
  // The negative bulge makes the lining look hollow, like the inside of an opening.
  paint_piece(layer, outline(lining), {
    material: 'cloth',
    colour: LINING,
    roundness: 5,
    bulge: -1,
    outline: 1,
  });
  draw_within(layer, hand, () =>
    claw_hand(layer, {
      skin: { ...line, colour: BONE, material: 'snow', brawn: 0.9 },
      claw,
      fan: [-32, -10, 12, 34],
      curl,
      long: 17,
      bony: 0.8,
      thumb: [74, -20],
    }),
  );
  // The sleeve comes after the hand and covers the wrist. Only this layer gets `fade`, so the cape
  // above it stays solid.
  cloth(layer, outline(sleeve), { folds, roundness: 11, shadow: 0.4, fade });
  const [x, y] = shoulder;
  // `shadow` and `folds` stand after the spread, so nothing from `joined` can replace them. With
  // the near shoulder at -18,-134 the first fold runs from -12,-140 to -2,-114.
  cloth(layer, outline(cape), {
    colour: lighter(SHROUD, 0.1),
    roundness: 9,
    ...joined(CHEST, x, y, 16),
    shadow: 0.5,
    folds: [
      [
        [
          [x + 6, y - 6],
          [x + 14, y + 4],
          [x + 16, y + 20],
        ],
        5,
      ],
      [
        [
          [x + 16, y - 6],
          [x + 28, y + 2],
          [x + 34, y + 16],
        ],
        5,
      ],
      [
        [
          [x + 2, y],
          [x + 4, y + 10],
          [x + 4, y + 24],
        ],
        4,
      ],
    ],
  });
}
