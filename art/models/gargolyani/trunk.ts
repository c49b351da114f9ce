// The gargoyle's hunched back with a row of thorns, its breast with a rune, and a tail like a barbed arrow.

import { mix } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import {
  type CurvePoint,
  line_through,
  outline,
  type Point,
  place,
  type SpinePoint,
  tube,
} from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { BRONZE, carve, DARK, GLOW, STONE } from './stone.ts';

export function tail(layer: Layer) {
  const spine: SpinePoint[] = [
    [-30, -50, 24],
    [-56, -30, 18],
    [-86, -20, 14],
    [-114, -26, 10],
    [-134, -44, 7],
    [-140, -62, 5],
  ];
  const line = line_through(
    spine.map(([x, y]): CurvePoint => [x, y]),
    6,
  );
  carve(layer, tube(spine), {
    roundness: 7,
    relief_height: 4,
    chips: 5,
    relief: (pen) =>
      line.forEach(([x, y], index) => {
        if (index % 2)
          stroke(
            pen,
            [
              [x - 8, y - 8],
              [x + 1, y],
              [x + 6, y + 9],
            ],
            1.8,
            SUNK,
            0.7,
            [1, 1],
          );
      }),
    green: [
      [-62, -34, 16, 5],
      [-98, -27, 12, 4],
    ],
  });
  carve(layer, outline('-138,-54 -152,-58,1 -148,-72 -146,-92,1 -134,-78 -126,-66,1 -134,-62'), {
    colour: DARK,
    roundness: 5,
    relief_height: 3,
    relief: (pen) => stroke(pen, '-138,-56 -141,-72 -146,-90', 2.4, RAISED, 1),
    chips: 2,
  });
}

export function torso(layer: Layer) {
  // Plates along the hunched spine.
  for (const [x, y, turn, size] of [
    [-40, -66, -1.25, 0.8],
    [-35, -84, -1, 1],
    [-24, -101, -0.75, 1.15],
    [-9, -115, -0.45, 1.2],
    [8, -123, -0.2, 1.1],
  ]) {
    draw_within(layer, place(x, y, turn, size), () =>
      carve(layer, outline('-8,6 -6,-4 -2,-16,1 5,-5 8,6'), {
        colour: DARK,
        roundness: 4,
        outline: 1,
        chips: 1,
      }),
    );
  }
  carve(
    layer,
    outline(
      '40,-124 18,-127 -4,-118 -24,-100 -38,-74 -42,-52 -32,-36 -10,-34 8,-44 22,-60 38,-70 50,-88 52,-108',
    ),
    {
      colour: mix(STONE, DARK, 0.8),
      exposure: -0.04,
      roundness: 24,
      relief_height: 9,
      relief_blur: 0.9,
      chips: 4,
      relief: (pen) => {
        spot(pen, 34, -90, 16, 15, RAISED, 0.9, 0.5);
        spot(pen, 12, -92, 15, 14, RAISED, 0.6);
        stroke(pen, '24,-110 22,-90 12,-72', 3, SUNK, 0.8, [0.4, 0.4]);
        stroke(pen, '48,-84 32,-72 14,-74', 3, SUNK, 0.9);
        for (const [x, y] of [
          [-2, -70],
          [-8, -60],
          [-12, -50],
        ])
          stroke(
            pen,
            [
              [x - 12, y - 14],
              [x, y - 4],
              [x + 22 - (y + 70) * 0.3, y],
            ],
            3,
            SUNK,
            0.75,
          );
        stroke(pen, '-32,-78 -16,-92 2,-104', 4, RAISED, 0.6);
      },
      paint: (pen) => {
        spot(pen, 8, -52, 30, 16, '#33345c', 0.6);
        spot(pen, -16, -104, 26, 14, '#cfc5b0', 0.45, -0.7);
      },
      green: [
        [-26, -92, 13, 10],
        [0, -112, 14, 6],
      ],
      cracks: ['-20,-70 -12,-66 -10,-58 -2,-55 0,-48'],
    },
  );
  // A rune that the wizards cut into the breast.
  draw_on(layer, (pen) => rune(pen, 38, -88, 8), 'source-atop');
}

/** A crescent with three rays, cut into the stone. */
function rune(pen: Pen, x: number, y: number, size: number) {
  spot(pen, x, y, size * 2.6, size * 2.6, GLOW, 0.45);
  for (const [colour, width] of [
    ['#1c5a80', 3.6],
    [GLOW, 2.4],
    ['#f4ffff', 1],
  ] as const) {
    for (const line of [
      [
        [0.5, -1],
        [-0.5, -0.75],
        [-0.85, 0.1],
        [-0.4, 0.85],
        [0.5, 1],
      ],
      [
        [0.1, 0],
        [0.9, 0],
      ],
      [
        [0.1, -0.4],
        [0.8, -0.7],
      ],
      [
        [0.1, 0.4],
        [0.8, 0.7],
      ],
    ] as const)
      stroke(
        pen,
        line.map(([a, b]): Point => [x + a * size, y + b * size]),
        width,
        colour,
        1,
        [0.6, 0.6],
      );
  }
}

/** A bronze harness that the wizards riveted on. The better one carries the rune of light. */
export function harness(layer: Layer, level: 1 | 2) {
  const bronze = { material: 'metal', colour: level === 2 ? '#e0b050' : BRONZE, outline: 1.1 } as const;
  for (const band of ['-34,-82,10 -14,-76,11 8,-78,11 26,-92,10', '-22,-104,10 -2,-92,11 14,-76,11 20,-62,9'])
    paint_piece(layer, tube(band), {
      ...bronze,
      roundness: 4.4,
      lip: { width: 0.9, opacity: 0.5 },
      relief_height: 2.4,
      relief: (pen) => stroke(pen, band.replace(/,[\d.]+( |$)/g, ' ').trim(), 2, SUNK, 1, [1, 1]),
    });
  paint_piece(layer, outline('2,-94,1 14,-96,1 22,-84,1 16,-70,1 2,-68,1 -6,-80,1'), {
    ...bronze,
    roundness: 4,
    lip: { width: 0.9, opacity: 0.6 },
  });
  if (level === 2) draw_on(layer, (pen) => rune(pen, 9, -82, 7));
  else rivet(layer, 8, -82, 4, '#f0d090');
}
