// Signs for good and bad luck, for drink and for waiting, and the arrow that shows where to touch.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type CurvePoint, ellipse, outline, type Point, tube } from '../../tools/shapes.ts';
import { fill, SUNK, stroke } from '../../tools/strokes.ts';
import { enamel, GOLD, mirrored, STEEL } from './emblem_materials.ts';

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

/** Paints a horseshoe with its open end down. A broken one has lost a piece and hangs askew. */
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

/** Paints an arrow of jade in a golden rim. It lies along x with its tip at the origin. */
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
