// The hunter's legs, in soft boots.

import { lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { flat_foot } from '../shared/boots.ts';
import { into_foot, limb } from '../shared/limbs.ts';
import { DARK, GOLD, hide, LEATHER, TROUSERS } from './colours.ts';

const cloth = {
  material: 'cloth',
  colour: TROUSERS,
  roundness: 10,
  relief_height: 4,
  relief_blur: 0.6,
  lip: { width: 0.9, opacity: 0.25, colour: '#ffe8b0' },
} satisfies PieceStyle;

function boot(layer: Layer, shaft: Point[], top: Point, turn: number, ankle: Point) {
  const across = (share: number, lift: number): Point[] => {
    const [x, y] = [top[0] + (ankle[0] - top[0]) * share, top[1] + (ankle[1] - top[1]) * share];
    return [
      [x - 9, y - lift],
      [x, y + 2],
      [x + 9, y - lift],
    ];
  };
  paint_piece(layer, shaft, {
    ...hide,
    ...into_foot(top, ankle),
    relief: (pen) => {
      for (const share of [0.55, 0.8]) stroke(pen, across(share, 1), 4, RAISED, 1, [1, 1]);
    },
    paint: (pen) => {
      for (const share of [0.55, 0.8]) stroke(pen, across(share, 1), 3.2, DARK, 1, [1, 1]);
    },
  });
  draw_within(layer, place(...top, turn), () => {
    for (const side of [-1, 1])
      paint_piece(
        layer,
        outline([
          [-1.5 * side, -5, 1],
          [8.4 * side, -7, 1],
          [9 * side, 2],
          [3 * side, 12, 1],
          [-2.4 * side, 3],
        ]),
        {
          ...hide,
          colour: lighter(LEATHER, 0.14, '#d08850'),
          roundness: 4,
          paint: (pen) =>
            stroke(
              pen,
              [
                [8.6 * side, 1],
                [3 * side, 11],
                [-2 * side, 3],
              ],
              1.2,
              GOLD,
              0.9,
              [1, 1],
            ),
        },
      );
  });
}

export const near_thigh = (layer: Layer) =>
  paint_piece(layer, limb('-4,-89,11,12 -10,-76,10.4,11 -17,-62,8.4,8.6 -20,-53,6.8,7'), {
    ...cloth,
    relief: (pen) => {
      stroke(pen, '-26,-66 -16,-62 -5,-65', 2.4, SUNK, 0.7);
      stroke(pen, '-28,-59 -18,-56 -9,-59', 2.4, SUNK, 0.7);
    },
  });

export function near_shin(layer: Layer) {
  paint_piece(layer, limb('-20,-53,6.6,7 -24,-43,6.2,8'), cloth);
  boot(layer, limb('-23,-46,7,8 -31,-33,5.8,8.2 -40,-17,4.4,4.6'), [-23.4, -45], 0.42, [-40, -17]);
}

export const near_foot = (layer: Layer) =>
  draw_within(layer, place(-41, 0), () => flat_foot(layer, LEATHER, GOLD));

export const far_thigh = (layer: Layer) =>
  paint_piece(layer, limb('9,-89,10,11 23,-74,9.4,10 35,-58,6.6,6.8'), cloth);

export function far_shin(layer: Layer) {
  paint_piece(layer, limb('35,-58,6.2,6.6 38,-48,5.8,7.6'), cloth);
  boot(layer, limb('37.6,-50,6.6,7.6 40,-38,5.4,7.8 42,-21,4.2,4.4'), [38, -49], -0.1, [42, -21]);
}

export const far_foot = (layer: Layer) =>
  draw_within(layer, place(42, -4, 0, 0.96), () => flat_foot(layer, LEATHER, GOLD));
