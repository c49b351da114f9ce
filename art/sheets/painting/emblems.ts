// Small things that stand for something: weapons, a boot, a skull, a heart, a banner. Each is painted around the
// origin, about 50 pixels large, with lines bold enough to be read at a glance.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type CurvePoint, ellipse, outline, type Point, tube } from '../../tools/shapes.ts';
import { fill, fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

export const STEEL: PieceStyle = { material: 'metal', colour: '#b9c4d4', roundness: 4, outline: 1.5 };
export const GOLD: PieceStyle = { material: 'metal', colour: '#eeaa42', roundness: 4, outline: 1.5 };
const GRIP: PieceStyle = { material: 'leather', colour: '#6b4028', roundness: 3, outline: 1.4 };
/** Polished stone or enamel. */
export const enamel = (colour: Colour, roundness = 5): PieceStyle => ({
  material: 'leather',
  colour,
  roundness,
  outline: 1.5,
  gloss: 0.5,
  brush: 0.3,
  grain: 0,
});

const mirrored = (points: readonly CurvePoint[]): CurvePoint[] => [
  ...points,
  ...[...points].reverse().flatMap(([x, y, corner = 0]): CurvePoint[] => (x ? [[-x, y, corner]] : [])),
];

/** Lies along x with its tip at the origin and its pommel at `length`. */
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

/** Lies along x with its point at the origin and its feathers at `length`. */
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

/** Belly to the left, the string to the right, grip at the origin. */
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
  paint_piece(
    layer,
    tube(
      [
        [1, -6, 7.4],
        [0, 0, 7.6],
        [1, 6, 7.4],
      ],
      5,
    ),
    GRIP,
  );
}

/** A boot that steps to the right. */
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

export function paint_skull(layer: Layer, size = 1) {
  const at = (points: readonly CurvePoint[]) =>
    outline(mirrored(points).map(([x, y, corner]): CurvePoint => [x * size, y * size, corner]));
  const eye = (side: number) => ellipse(side * 6.4 * size, 0, 4.9 * size, 5.4 * size, side * 0.3);
  paint_piece(
    layer,
    at([
      [0, -17],
      [11, -15],
      [16, -4],
      [14, 5],
      [9, 8, 1],
      [8.5, 16],
      [0, 17],
    ]),
    {
      material: 'bone',
      colour: '#f0e6c8',
      roundness: 9 * size,
      outline: 1.6,
      relief_height: 3,
      relief: (pen) => {
        for (const side of [-1, 1]) spot(pen, side * 6.4 * size, 0, 8 * size, 8 * size, SUNK, 0.8);
        for (const x of [-5.4, -1.8, 1.8, 5.4])
          stroke(
            pen,
            [
              [x * size, 10 * size],
              [x * size, 18 * size],
            ],
            1.5 * size,
            SUNK,
            1,
            [1, 1],
          );
      },
      glaze: (pen) => {
        for (const side of [-1, 1]) fill(pen, eye(side), '#2a1626');
        fill(
          pen,
          [
            [0, 3.6 * size],
            [2.6 * size, 8.4 * size],
            [-2.6 * size, 8.4 * size],
          ],
          '#2a1626',
        );
        for (const x of [-3.7, 0, 3.7])
          stroke(
            pen,
            [
              [x * size, 11 * size],
              [x * size, 18 * size],
            ],
            1.2 * size,
            '#4a3038',
            1,
            [1, 1],
          );
      },
    },
  );
}

/** Point upwards. */
export function paint_drop(layer: Layer, height: number, colour: Colour) {
  const half = height * 0.36;
  const shape = mirrored([
    [0, -height * 0.5, 1],
    [half * 0.5, -height * 0.16],
    [half, height * 0.17],
    [half * 0.62, height * 0.42],
    [0, height * 0.5],
  ]);
  paint_piece(layer, outline(shape), {
    ...enamel(colour, half * 0.85),
    glaze: (pen) => spot(pen, -half * 0.4, height * 0.12, half * 0.3, height * 0.15, '#ffffff', 0.75, 0.2),
  });
}

export function paint_heart(layer: Layer, width: number, colour: Colour = '#d22f3a') {
  const half = width / 2;
  const shape = mirrored([
    [0, -half * 0.46, 1],
    [half * 0.45, -half * 0.84],
    [half * 0.95, -half * 0.5],
    [half * 0.82, half * 0.06],
    [0, half * 0.86, 1],
  ]);
  paint_piece(layer, outline(shape), {
    ...enamel(colour, half * 0.5),
    glaze: (pen) => spot(pen, -half * 0.45, -half * 0.42, half * 0.26, half * 0.18, '#ffffff', 0.75, -0.6),
  });
}

/** Tongues of fire; more of them for a greater rage. */
export function paint_flame(
  layer: Layer,
  height: number,
  tongues = 3,
  colours: readonly [Colour, Colour, Colour] = ['#c5301c', '#f07c22', '#ffe07a'],
) {
  const tongue = (x: number, share: number, colour: Colour, is_outer: boolean) => {
    const high = height * share;
    const half = high * 0.3;
    const shape: CurvePoint[] = [
      [x + half * 0.2, height * 0.5 - high, 1],
      [x + half * 0.5, height * 0.5 - high * 0.62],
      [x + half, height * 0.5 - high * 0.3],
      [x + half * 0.5, height * 0.48],
      [x - half * 0.5, height * 0.48],
      [x - half, height * 0.5 - high * 0.32],
      [x - half * 0.35, height * 0.5 - high * 0.55],
    ];
    paint_piece(layer, outline(shape), {
      ...enamel(colour, half * 0.7),
      outline: is_outer ? 1.5 : 0,
      shadow: is_outer ? 0.3 : 0,
    });
  };
  const sides = tongues > 2 ? [-1, 1] : tongues > 1 ? [1] : [];
  for (const side of sides) tongue(side * height * 0.2, 0.66, colours[0], true);
  tongue(0, 1, colours[0], true);
  for (const side of sides) tongue(side * height * 0.17, 0.42, colours[1], false);
  tongue(0, 0.66, colours[1], false);
  tongue(0, 0.36, colours[2], false);
}

/** A star of `points` rays; a low `notch` makes them thin. */
export function star_shape(points: number, radius: number, notch: number, turn = -Math.PI / 2): Point[] {
  return Array.from({ length: points * 2 }, (_, index): Point => {
    const angle = turn + (index / (points * 2)) * Math.PI * 2;
    const reach = index % 2 ? radius * notch : radius;
    return [Math.cos(angle) * reach, Math.sin(angle) * reach];
  });
}

export function paint_star(layer: Layer, radius: number, style: PieceStyle = GOLD, points = 5, notch = 0.46) {
  paint_piece(layer, star_shape(points, radius, notch), {
    ...style,
    roundness: radius * 0.5,
    edge_softness: 0.05,
  });
}

/** A pennant on its pole; `torn` hangs in rags. */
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

/** Four leaves on a stalk. */
export function paint_clover(layer: Layer, radius: number, colour: Colour = '#3fae4e') {
  paint_piece(
    layer,
    tube(
      [
        [1, 0, 3.4],
        [4, radius * 0.5, 3],
        [radius * 0.5, radius, 3.6],
      ],
      6,
    ),
    enamel(darker(colour, 0.25), 2),
  );
  for (let leaf = 0; leaf < 4; leaf++) {
    const angle = (leaf * Math.PI) / 2 - Math.PI / 4 - 0.1;
    const at = (along: number, side: number, corner = 0): CurvePoint => [
      (Math.cos(angle) * along - Math.sin(angle) * side) * radius,
      (Math.sin(angle) * along + Math.cos(angle) * side) * radius * 0.94,
      corner,
    ];
    const shape = [
      at(0.04, 0, 1),
      at(0.46, -0.42),
      at(0.86, -0.34),
      at(0.76, 0, 1),
      at(0.86, 0.34),
      at(0.46, 0.42),
    ];
    paint_piece(layer, outline(shape), {
      ...enamel(colour, radius * 0.3),
      paint: (pen) =>
        stroke(
          pen,
          [at(0.1, 0), at(0.7, 0)].map(([x, y]): Point => [x, y]),
          1.6,
          lighter(colour, 0.5, '#f4ffc0'),
          0.8,
          [1, 0.3],
        ),
    });
  }
}

/** Open end down; a broken one has lost a piece and hangs askew. */
export function paint_horseshoe(layer: Layer, radius: number, broken = false) {
  const arc = (from: number, to: number, shift: Point) => {
    const points = Array.from({ length: 7 }, (_, index): readonly [number, number, number] => {
      const angle = ((from + ((to - from) * index) / 6) * Math.PI) / 180;
      const width = radius * (0.34 + 0.1 * Math.sin((index / 6) * Math.PI));
      return [Math.cos(angle) * radius * 0.74 + shift[0], Math.sin(angle) * radius * 0.86 + shift[1], width];
    });
    paint_piece(layer, tube(points, 6, false), {
      ...STEEL,
      colour: broken ? '#8a7a74' : '#a9b5c6',
      material: broken ? 'rust' : 'metal',
    });
    for (const [x, y] of points.slice(1, 6))
      draw_on(layer, (pen) => fill(pen, ellipse(x, y, 1.7), '#1e1a2c'));
  };
  if (!broken) arc(130, 410, [0, 0]);
  else {
    arc(130, 262, [-3, 2]);
    arc(286, 410, [4, -2]);
  }
}

export function paint_mug(layer: Layer, height: number) {
  const half = height / 2;
  paint_piece(
    layer,
    tube(
      [
        [half * 0.5, -half * 0.4, 5.4],
        [half * 1.1, -half * 0.3, 5.4],
        [half * 1.05, half * 0.5, 5.4],
        [half * 0.5, half * 0.56, 5.4],
      ],
      8,
    ),
    GOLD,
  );
  paint_piece(
    layer,
    outline([
      [-half * 0.72, -half * 0.7, 1],
      [half * 0.62, -half * 0.7, 1],
      [half * 0.7, half * 0.95, 1],
      [-half * 0.8, half * 0.95, 1],
    ]),
    {
      material: 'wood',
      colour: '#a8713e',
      roundness: half * 0.6,
      outline: 1.5,
      relief: (pen) => {
        for (const x of [-0.4, -0.05, 0.3])
          stroke(
            pen,
            [
              [x * half, -half],
              [x * half * 1.1, half],
            ],
            1.6,
            SUNK,
            1,
            [1, 1],
          );
      },
      glaze: (pen) => {
        for (const y of [-0.36, 0.62]) {
          stroke(
            pen,
            [
              [-half, y * half],
              [0, (y + 0.06) * half],
              [half, y * half],
            ],
            5,
            '#3a3044',
            1,
            [1, 1],
          );
          stroke(
            pen,
            [
              [-half, y * half - 0.6],
              [0, (y + 0.06) * half - 0.6],
              [half, y * half - 0.6],
            ],
            3,
            '#b9c4d4',
            1,
            [1, 1],
          );
        }
      },
    },
  );
  for (const [x, y, size] of [
    [-0.5, -0.78, 0.34],
    [0.42, -0.76, 0.32],
    [-0.04, -0.9, 0.4],
    [-0.66, -0.4, 0.2],
  ]) {
    paint_piece(layer, ellipse(x * half, y * half, size * half, size * half * 0.82), {
      material: 'snow',
      colour: '#fff6dc',
      roundness: 5,
      outline: 1.2,
      outline_colour: '#7a5a34',
    });
  }
}

/** Two glass bulbs in a wooden frame. */
export function paint_hourglass(layer: Layer, height: number) {
  const half = height / 2;
  const wide = half * 0.58;
  const glass = mirrored([
    [wide * 0.86, -half * 0.8, 1],
    [wide * 0.8, -half * 0.3],
    [wide * 0.12, 0],
    [wide * 0.8, half * 0.3],
    [wide * 0.86, half * 0.8, 1],
  ]);
  paint_piece(layer, outline(glass), {
    ...enamel('#bfe0ee', 5),
    paint: (pen) => {
      fill(
        pen,
        [
          [-wide, half * 0.5],
          [0, half * 0.2],
          [wide, half * 0.5],
          [wide, half],
          [-wide, half],
        ],
        '#e2b04c',
      );
      fill(
        pen,
        [
          [-wide * 0.8, -half * 0.36],
          [wide * 0.8, -half * 0.36],
          [1, 0],
          [1, half * 0.4],
          [-1, half * 0.4],
          [-1, 0],
        ],
        '#e2b04c',
      );
    },
  });
  for (const y of [-0.86, 0.86]) {
    paint_piece(
      layer,
      tube(
        [
          [-wide * 1.15, y * half, 6.5],
          [wide * 1.15, y * half, 6.5],
        ],
        4,
      ),
      { ...GOLD, roundness: 3 },
    );
  }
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

/** Jagged rays of a blow that struck home. */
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

/** Points along x with its tip at the origin: jade in a golden rim. */
export function paint_hint_arrow(layer: Layer, length: number) {
  const shape = (inset: number): Point[] => {
    const head = length * 0.52;
    const half = length * 0.43;
    const shaft = length * 0.18;
    return [
      [inset * 1.7, 0],
      [head - inset, -half + inset * 1.9],
      [head - inset, -shaft + inset],
      [length - inset, -shaft + inset],
      [length - inset, shaft - inset],
      [head - inset, shaft - inset],
      [head - inset, half - inset * 1.9],
    ];
  };
  paint_piece(layer, shape(0), {
    ...GOLD,
    colour: '#ffe09a',
    roundness: 3,
    outline: 2.2,
    outline_colour: '#1b0c05',
  });
  paint_piece(layer, shape(length * 0.05), {
    ...enamel('#3fc46f', length * 0.09),
    outline: 1,
    outline_colour: '#0d4a2c',
  });
}
