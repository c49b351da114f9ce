// An open hand with dark nails that reaches out to grasp.
import type { Colour } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, tube } from '../../tools/shapes.ts';
import { RAISED, stroke } from '../../tools/strokes.ts';

/** Paints a finger bent twice, with a dark nail. */
function finger(layer: Layer, joints: readonly Point[], width: number, colour: Colour) {
  const shares = [0.9, 1.02, 0.86, 0.5];
  paint_piece(
    layer,
    tube(
      joints.map(([x, y], index) => [x, y, width * shares[index]] as const),
      6,
    ),
    {
      material: 'skin',
      colour,
      roundness: width * 0.55,
      outline: 0.95,
      shadow: 0.35,
      shadow_blur: 0.6,
    },
  );
  const [before, tip] = joints.slice(-2);
  const length = Math.hypot(tip[0] - before[0], tip[1] - before[1]);
  const ahead = (way: number): Point => [
    tip[0] + ((tip[0] - before[0]) / length) * way,
    tip[1] + ((tip[1] - before[1]) / length) * way,
  ];
  paint_piece(
    layer,
    tube(
      [
        [...ahead(-0.5), 2.6],
        [...ahead(3.6), 0.4],
      ],
      4,
    ),
    {
      material: 'bone',
      colour: '#4b4038',
      roundness: 1.2,
      outline: 0.5,
      shadow: 0,
    },
  );
}

/** Paints an open hand that reaches to the right; the wrist is at the origin. */
export function grasping_hand(layer: Layer, colour: Colour) {
  finger(
    layer,
    [
      [8, -4],
      [13, -11],
      [19, -14],
      [24, -13],
    ],
    3.9,
    colour,
  );
  paint_piece(layer, outline('-6,-3 -1,-4.4 5,-6.6 12,-5 14,0 11,5 4,6.2 -1,4.2 -6,3'), {
    material: 'skin',
    colour,
    roundness: 6,
    outline: 1,
    relief_height: 2,
    fade: { from: [0, 0], to: [-5.5, 0] },
    runs_into: [tube('-16,1,10 0,0,10')],
    relief: (pen) => {
      stroke(pen, '2,-3 11,-3', 1.4, RAISED, 0.8);
      stroke(pen, '2,1 12,1', 1.4, RAISED, 0.8);
    },
  });
  finger(
    layer,
    [
      [11, -3],
      [20, -7.4],
      [27, -6.4],
      [31.5, -1.8],
    ],
    3.9,
    colour,
  );
  finger(
    layer,
    [
      [12, 0],
      [21.5, -0.6],
      [28, 2.6],
      [31, 8.4],
    ],
    3.9,
    colour,
  );
  finger(
    layer,
    [
      [10, 3.6],
      [18, 6.2],
      [23, 10.6],
      [24.6, 16],
    ],
    3.8,
    colour,
  );
  finger(
    layer,
    [
      [2, 5],
      [7, 11],
      [12, 14.4],
      [17, 14.6],
    ],
    4.1,
    colour,
  );
}
