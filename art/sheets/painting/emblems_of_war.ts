// Weapons, a boot, a shield, the burst of a blow, a pennant: each about 50 pixels large around the origin, with lines
// bold enough to be read at a glance.
import { type Colour, darker } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type CurvePoint, ellipse, outline, type Point, tube } from '../../tools/shapes.ts';
import { fill, fold, RAISED, stroke } from '../../tools/strokes.ts';
import { enamel, GOLD, GRIP, mirrored, STEEL } from './emblem_materials.ts';
import { star_shape } from './emblems_of_state.ts';

/** Paints a sword that lies along x, with its tip at the origin and its pommel at `length`. */
export function paint_sword(layer: Layer, length: number, width = 7) {
  const guard = length * 0.72;
  const half = width / 2;
  const blade: Point[] = [
    [0, 0],
    [width * 1.3, -half],
    [guard, -half * 1.15],
    [guard, half * 1.15],
    [width * 1.3, half],
  ];
  paint_piece(
    layer,
    tube(
      [
        [guard, 0, width * 0.75],
        [length - 3, 0, width * 0.66],
      ],
      6,
    ),
    GRIP,
  );
  paint_piece(layer, blade, {
    ...STEEL,
    colour: '#d3dce8',
    roundness: half * 1.1,
    edge_softness: 0.05,
    paint: (pen) =>
      fill(
        pen,
        [
          [0, 0],
          [guard, 0],
          [guard, width],
          [width, width],
        ],
        '#7f8ea8',
        0.8,
      ),
  });
  const bar = Math.min(length * 0.15, 8);
  paint_piece(
    layer,
    tube(
      [
        [guard - 2.5, -bar, width * 0.7],
        [guard, 0, width * 0.62],
        [guard - 2.5, bar, width * 0.7],
      ],
      8,
    ),
    { ...GOLD, roundness: 2.6 },
  );
  paint_piece(layer, ellipse(length - width * 0.42, 0, width * 0.46), { ...GOLD, roundness: 3 });
}

/** Paints an arrow that lies along x, with its point at the origin and its feathers at `length`. */
export function paint_arrow(layer: Layer, length: number, feathers: Colour = '#c8323a') {
  paint_piece(
    layer,
    tube(
      [
        [8, 0, 3.6],
        [length - 2, 0, 3.6],
      ],
      4,
    ),
    { ...GRIP, material: 'wood', colour: '#a87444' },
  );
  for (const side of [-1, 1]) {
    const vane: Point[] = [
      [length - 15, side * 1.4],
      [length - 10, side * 6.5],
      [length - 0.5, side * 6.5],
      [length - 4, side * 1.4],
    ];
    paint_piece(layer, vane, { material: 'cloth', colour: feathers, roundness: 2.5, outline: 1.3 });
  }
  paint_piece(
    layer,
    [
      [0, 0],
      [13, -6.4],
      [10, 0],
      [13, 6.4],
    ],
    { ...STEEL, colour: '#d3dce8', roundness: 3 },
  );
}

/** Paints a bow with its belly to the left, its string to the right and its grip at the origin. */
export function paint_bow(layer: Layer, height: number) {
  const half = height / 2;
  draw_on(layer, (pen) => {
    const string: Point[] = [
      [half * 0.46, -half * 0.94],
      [half * 0.5, 0],
      [half * 0.46, half * 0.94],
    ];
    stroke(pen, string, 3, '#2a1c26', 1, [1, 1]);
    stroke(pen, string, 1.4, '#f4ead2', 1, [1, 1]);
  });
  const limb = tube(
    [
      [half * 0.62, -half, 3.4],
      [half * 0.28, -half * 0.72, 5],
      [0, 0, 6.6],
      [half * 0.28, half * 0.72, 5],
      [half * 0.62, half, 3.4],
    ],
    10,
  );
  paint_piece(layer, limb, { material: 'wood', colour: '#a1643a', roundness: 3, outline: 1.5 });
  paint_piece(layer, tube('1,-6,7.4 0,0,7.6 1,6,7.4', 5), GRIP);
}

/** Paints a boot that steps to the right. */
export function paint_boot(layer: Layer, size = 1) {
  const at = (points: readonly CurvePoint[]) =>
    outline(points.map(([x, y, corner]): CurvePoint => [x * size, y * size, corner]));
  const leather: PieceStyle = { material: 'leather', colour: '#a4653a', roundness: 7 * size, outline: 1.6 };
  paint_piece(
    layer,
    at([
      [-15, -24, 1],
      [4, -24, 1],
      [5, -6],
      [10, 1],
      [22, 7],
      [24, 16, 1],
      [-16, 16, 1],
      [-17, 4],
      [-13, -8],
    ]),
    {
      ...leather,
      relief_height: 3,
      relief: (pen) => {
        fold(
          pen,
          [
            [-16 * size, -5 * size],
            [-4 * size, -2 * size],
            [7 * size, -6 * size],
          ],
          3 * size,
        );
        fold(
          pen,
          [
            [-14 * size, 2 * size],
            [-2 * size, 5 * size],
            [9 * size, 1 * size],
          ],
          3 * size,
        );
      },
      lip: { width: 1, opacity: 0.4, colour: '#ffd0a0' },
    },
  );
  paint_piece(
    layer,
    at([
      [-18, 14, 1],
      [-4, 15],
      [24, 14, 1],
      [25, 20, 1],
      [-2, 20],
      [-5, 22, 1],
      [-18, 22, 1],
    ]),
    {
      ...GRIP,
      colour: '#4a2c20',
    },
  );
  paint_piece(
    layer,
    at([
      [-18, -27, 1],
      [7, -27, 1],
      [8, -17, 1],
      [-17, -17, 1],
    ]),
    { ...leather, colour: '#d59a5c', roundness: 3 * size },
  );
}

/** Paints a pennant on its pole. With `torn` it hangs in rags. */
export function paint_pennant(layer: Layer, height: number, colour: Colour, torn = false) {
  const half = height / 2;
  paint_piece(
    layer,
    tube(
      [
        [-half * 0.62, half, 4.4],
        [-half * 0.62, -half * 0.9, 4.4],
      ],
      4,
    ),
    { ...GRIP, material: 'wood', colour: '#8a5c38' },
  );
  paint_piece(layer, ellipse(-half * 0.62, -half * 0.9, 3.4), { ...GOLD, roundness: 3 });
  const flying: CurvePoint[] = [
    [-0.56, -0.8, 1],
    [0, -0.9],
    [0.44, -0.74],
    [0.95, -0.86, 1],
    [0.66, -0.42, 1],
    [0.95, 0.02, 1],
    [0.4, 0.1],
    [0, -0.04],
    [-0.56, 0.06, 1],
  ];
  const rags: CurvePoint[] = [
    [-0.56, -0.8, 1],
    [0, -0.66],
    [0.4, -0.3, 1],
    [0.28, -0.24, 1],
    [0.62, 0.2, 1],
    [0.28, 0.08, 1],
    [0.3, 0.56, 1],
    [0, 0.2, 1],
    [-0.16, 0.5, 1],
    [-0.3, 0.1],
    [-0.56, 0.06, 1],
  ];
  const shape = (torn ? rags : flying).map(([x, y, corner]): CurvePoint => [x * half, y * half, corner]);
  paint_piece(layer, outline(shape), {
    material: 'cloth',
    colour,
    roundness: 4,
    outline: 1.5,
    relief_height: 5,
    relief_blur: 0.8,
    relief: (pen) => {
      fold(
        pen,
        [
          [-half * 0.2, -half],
          [-half * 0.1, -half * 0.4],
          [-half * 0.2, half * 0.3],
        ],
        5,
      );
      fold(
        pen,
        [
          [half * 0.4, -half],
          [half * 0.5, -half * 0.4],
          [half * 0.36, half * 0.3],
        ],
        5,
      );
    },
    lip: { width: 1, opacity: 0.4 },
  });
}

export function paint_shield(layer: Layer, height: number, colour: Colour = '#3f66b4') {
  const half = height / 2;
  const shape = (share: number) =>
    outline(
      mirrored([
        [0, -half * share],
        [half * 0.8 * share, -half * 0.86 * share, 1],
        [half * 0.76 * share, half * 0.1],
        [0, half * share, 1],
      ]),
    );
  paint_piece(layer, shape(1), { ...STEEL, roundness: 4 });
  paint_piece(layer, shape(0.76), {
    ...enamel(colour, 6),
    outline: 1,
    relief: (pen) =>
      stroke(
        pen,
        [
          [0, -half],
          [0, half],
        ],
        4,
        RAISED,
        0.8,
        [1, 1],
      ),
    paint: (pen) =>
      fill(
        pen,
        [
          [0, -half],
          [half, -half],
          [half, half],
          [0, half],
        ],
        darker(colour, 0.3),
        0.8,
      ),
  });
}

/** Paints the jagged rays of a blow that struck home. */
export function paint_burst(layer: Layer, radius: number) {
  const rays = (share: number, turn: number): Point[] =>
    star_shape(9, radius * share, 0.52, turn).map(([x, y], index): Point => {
      const uneven = index % 4 === 0 ? 1 : 0.84;
      return [x * uneven, y * uneven];
    });
  paint_piece(layer, rays(1, -1.57), enamel('#c5301c', 4));
  paint_piece(layer, rays(0.72, -1.57), { ...enamel('#f59a2a', 4), outline: 0, shadow: 0 });
  paint_piece(layer, rays(0.42, -1.57), { ...enamel('#fff0a8', 4), outline: 0, shadow: 0 });
}
