// Suffering: a sword that stands for the strength of the stack, and how it breaks.
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { apart } from '../shared/light.ts';
import { star } from '../shared/stars.ts';

const NIGHT = '#160a2c';
const BLADE: PieceStyle = {
  ...({ material: 'metal', colour: '#dcd6f8', roundness: 12, edge_softness: 0.03 } as const),
  ...{ outline: 2.8, outline_colour: NIGHT, shadow: 0, lip: { width: 1.6, opacity: 0.9 } },
};
/** The glow that sets the sword off from a stack in steel. */
const BANE = {
  glows: [
    { colour: '#3a0f7a', reach: 13, opacity: 0.75 },
    { colour: '#8a3af0', reach: 5, opacity: 0.7 },
  ],
};

/** The line of the break, from left to right. Both halves share it. */
const BREAK: readonly Point[] = [
  [-16, 6],
  [-9, -8],
  [-3, 7],
  [4, -10],
  [9, 4],
  [16, -6],
];
const TIP: readonly Point[] = [
  [14.5, -58],
  [0, -92],
  [-14.5, -58],
];
const FOOT: readonly Point[] = [
  [17, 42],
  [-17, 42],
];

const groove = (from: number, to: number) => ({
  relief_height: 4,
  relief: (pen: Parameters<typeof stroke>[0]) =>
    stroke(
      pen,
      [
        [0, from],
        [0, to],
      ],
      6,
      SUNK,
      1,
      [1, 0.3],
    ),
});

/** The glowing edge of the break. */
const wound = (layer: Layer) =>
  draw_on(
    layer,
    (pen) => {
      for (const [width, colour, opacity] of [
        [9, '#a80c38', 0.85],
        [4.6, '#ff3c48', 1],
        [2, '#ffe6c8', 1],
      ] as const) {
        for (let index = 1; index < BREAK.length; index++) {
          stroke(pen, [BREAK[index - 1], BREAK[index]], width, colour, opacity, [0.8, 0.8]);
        }
      }
    },
    'source-atop',
  );

function hilt(layer: Layer) {
  const bronze: PieceStyle = {
    material: 'metal',
    colour: '#a878c8',
    outline: 2.6,
    outline_colour: NIGHT,
    roundness: 6,
  };
  paint_piece(layer, tube('0,46,11 0,62,12 0,78,10'), {
    ...({
      material: 'leather',
      colour: '#8c2444',
      roundness: 6,
      outline: 2.6,
      outline_colour: NIGHT,
    } as const),
    relief_height: 3,
    relief(pen) {
      for (const y of [55, 63, 71])
        stroke(
          pen,
          [
            [-7, y + 2],
            [7, y - 2],
          ],
          3,
          SUNK,
          1,
          [1, 1],
        );
      for (const y of [59, 67])
        stroke(
          pen,
          [
            [-7, y + 2],
            [7, y - 2],
          ],
          3,
          RAISED,
          1,
          [1, 1],
        );
    },
  });
  paint_piece(layer, outline('-38,35,1 -33,47 -12,51 0,54 12,51 33,47 38,35,1 26,39 0,41 -26,39'), bronze);
  paint_piece(layer, ellipse(0, 84, 9.4, 8.6), { ...bronze, roundness: 9 });
  paint_piece(layer, ellipse(0, 46, 6.4, 6), { ...bronze, material: 'leather', colour: '#d81c3c', gloss: 1 });
}

/** The upper half of the sword, with the break at the origin. */
export const blade_tip = (layer: Layer) =>
  apart(layer, BANE, (own) => {
    paint_piece(own, [...BREAK, ...TIP], { ...BLADE, ...groove(0, -70) });
    wound(own);
  });

/** The lower half of the sword with guard, grip and pommel. */
export const sword_hilt = (layer: Layer) =>
  apart(layer, BANE, (own) => {
    paint_piece(own, [...BREAK, ...FOOT], { ...BLADE, ...groove(42, -4) });
    wound(own);
    hilt(own);
  });

/** The burst out of the break. */
export const burst = (layer: Layer) =>
  apart(layer, { glows: [{ colour: '#c0103c', reach: 9, opacity: 0.7 }] }, (own) =>
    draw_on(own, (pen) => {
      const points = [44, 30, 50, 26, 38, 46, 28, 42, 33];
      const shape = star(18, (corner) => (corner % 2 ? 12 : points[corner / 2]), 0.2);
      const sized = (size: number) => shape.map(([x, y]): Point => [x * size * 1.2, y * size * 0.8]);
      fill(pen, sized(1), '#7a0c34');
      fill(pen, sized(0.82), '#f0304a');
      fill(pen, sized(0.52), '#fff0d0');
      spot(pen, 0, 0, 14, 12, '#ffffff', 1);
    }),
  );

export const splinter = (seed: number) => (layer: Layer) =>
  paint_piece(
    layer,
    [
      [-10, 3 - seed],
      [-1, -8],
      [11, -2 + seed],
      [2, 8],
    ],
    { ...BLADE, roundness: 3, outline: 2.2 },
  );
