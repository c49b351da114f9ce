// The fairy's trunk in a bodice of leaves, and her skirt of three rows of leaves.
import { type Colour, mix } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, spot, stroke } from '../../tools/strokes.ts';
import { LEAVES, leaf } from '../shared/leaf.ts';
import { flower, GOLD } from './flower.ts';
import { skin } from './head.ts';

export function trunk(layer: Layer) {
  paint_piece(
    layer,
    outline(
      '13.6,-131 17,-133.4 20,-137 28,-137 30,-134.4 32,-132.6 33.4,-127 32.3,-117 30,-109 25.6,-103 26,-96 25,-90 18,-87 9,-88 6.4,-92 7,-97 9.8,-103 10.6,-109 10,-117 10.6,-126',
    ),
    {
      ...skin({ roundness: 10, open_at: [[24, -138, 6]] }),
      relief_height: 4,
      relief_blur: 0.8,
      relief: (pen) => {
        stroke(pen, '14,-130.6 21,-129 24.4,-127.4', 1.6, RAISED, 0.6);
        stroke(pen, '34.6,-130 30,-129 26,-127.4', 1.6, RAISED, 0.6);
      },
      paint: (pen) => spot(pen, 23, -120, 8, 5, '#b8503c', 0.5),
    },
  );
  for (const [x, y, tip_x, tip_y, width, colour, bend] of [
    [11, -100, 11, -120, 7, LEAVES.deep, -0.1],
    [24.4, -100, 32.6, -118, 7.6, LEAVES.deep, 0.12],
    [13, -99, 15, -124.6, 10, LEAVES.middle, -0.1],
    [22.4, -99, 30.4, -124.6, 10, LEAVES.middle, 0.12],
    [17.6, -98, 22.6, -119, 9.6, LEAVES.young, 0.04],
  ] as const)
    leaf(layer, [x, y], [tip_x, tip_y], width, colour, { bend });
  // A band hides where the neck begins.
  paint_piece(layer, tube('18.4,-136.6,2.2 23.6,-133.6,2.6 29.6,-136.6,2.2'), {
    material: 'metal',
    colour: GOLD,
    roundness: 1.4,
    outline: 0.7,
  });
  paint_piece(layer, outline('22,-133 24,-134.4 26,-133 24.4,-128.6,1'), {
    material: 'metal',
    colour: '#2fc49a',
    roundness: 1.8,
    outline: 0.7,
  });
}

/**
 * The skirt hangs from the belt: three rows of leaves, the lowest drawn first. It has a space of its own that leans
 * with her.
 */
export function skirt(layer: Layer) {
  draw_within(layer, place(17.4, -102.6, 0.2), () => {
    paint_piece(layer, outline('-9,-2 0,1 9,-2 13,12 13,28 4,33 -6,33 -13,27 -12.4,12'), {
      material: 'cloth',
      colour: '#174a34',
      roundness: 8,
      outline: 0.8,
    });
    const row = (
      colours: readonly Colour[],
      width: number,
      bend: number,
      leaves: readonly (readonly [number, number, number, number])[],
    ) => {
      for (const [index, [x, y, tip_x, tip_y]] of leaves.entries())
        leaf(layer, [x, y], [tip_x, tip_y], width, colours[index % colours.length], { bend: -bend * tip_x });
    };
    row([LEAVES.deep, mix(LEAVES.deep, LEAVES.middle, 0.3)], 9.6, 0.005, [
      [-7, 13, -13.6, 42],
      [8, 13, 13.8, 37],
      [-4, 15, -8, 50],
      [6, 15, 9, 45],
      [1, 14, 0.6, 51],
    ]);
    row([LEAVES.middle, mix(LEAVES.middle, LEAVES.young, 0.3)], 9.4, 0.007, [
      [-7, 5, -14.6, 27],
      [7, 5, 14, 24],
      [-5, 6, -9.6, 36],
      [6, 6, 9.6, 33],
      [0.6, 6, 0, 39],
    ]);
    const young: readonly (readonly [number, number, number, number])[] = [
      [-7, 0, -13, 14],
      [7, 0, 12.4, 12],
      [-3.4, 1, -6.4, 22],
      [4, 1, 6.6, 20],
    ];
    row([LEAVES.young], 8.2, 0.008, young);
    for (const [, , x, y] of young)
      paint_piece(layer, ellipse(x, y, 1.3), {
        material: 'metal',
        colour: GOLD,
        roundness: 1.2,
        outline: 0.5,
        shadow: 0.3,
        shadow_blur: 0.4,
      });
    paint_piece(layer, tube('-9.6,-1.6,3.4 0,1.2,4 9.6,-1.6,3.4'), {
      material: 'metal',
      colour: GOLD,
      roundness: 2.2,
      outline: 0.8,
    });
    flower(layer, -3, 1, 4.2);
  });
}
