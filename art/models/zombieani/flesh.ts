// Dead flesh: its colour, its rot, its wounds, and hands that are claws.
import type { Colour } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { outline, type Point, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, spot, stroke } from '../../tools/strokes.ts';
import { DEAD_SKIN, WOUND } from '../shared/palette.ts';

export const flesh = (wishes: Partial<PieceStyle>): PieceStyle => ({
  material: 'skin',
  colour: DEAD_SKIN,
  ...wishes,
});

/** Dark and violet spots between two corners. */
export function rot(
  pen: Pen,
  left: number,
  top: number,
  right: number,
  bottom: number,
  count: number,
  seed: number,
) {
  const random = seeded_random(seed);
  for (let each = 0; each < count; each++) {
    const x = left + random() * (right - left);
    const y = top + random() * (bottom - top);
    const size = 1.5 + random() * 3;
    spot(pen, x, y, size * 1.5, size, random() < 0.5 ? '#4e5a48' : '#6c4a60', 0.75, random() * 3);
  }
}

/** An open cut, raw inside. */
export function cut(pen: Pen, points: string, width: number) {
  stroke(pen, points, width, WOUND, 0.95);
  stroke(pen, points, width * 0.4, '#c46a5c', 0.9);
}

type Knuckle = readonly [x: number, y: number];

/** A finger bent twice, with a dark nail. */
function finger(layer: Layer, joints: readonly Knuckle[], width: number, colour: Colour) {
  const shares = [0.9, 1.02, 0.86, 0.5];
  paint_piece(
    layer,
    tube(
      joints.map(([x, y], index) => [x, y, width * shares[index]] as const),
      6,
    ),
    {
      ...flesh({ colour }),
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

/** An open hand that reaches to the right; the wrist is at the origin. */
export function claw(layer: Layer, colour: Colour = DEAD_SKIN) {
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
    ...flesh({ colour }),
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
