// Curse: a skull that burns with violet fire.
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { type CurvePoint, outline, type Point, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { apart } from '../shared/light.ts';
import { crack } from '../shared/prism.ts';
import { both_halves } from '../shared/stars.ts';

const BONE = {
  ...({ material: 'bone', colour: '#efe3c0', outline: 2.6, outline_colour: '#1c0a30' } as const),
  ...{ lip: { width: 1.4, opacity: 0.6 }, shadow: 0.5 },
};
const DARK = '#1a0828';

const socket = (side: number) =>
  outline([
    [side * 5, 9],
    [side * 7, 1, 1],
    [side * 31, -12, 1],
    [side * 33, 4],
    [side * 24, 14],
    [side * 11, 15],
  ]);

/** The skull without its jaw. */
export const skull = (layer: Layer) => {
  paint_piece(layer, both_halves('0,-46 25,-42 41,-24 42,-4 37,8,1 41,18 33,30,1 21,31 19,42,1 0,44'), {
    ...{ ...BONE, roundness: 20, relief_height: 9, relief_blur: 1.2 },
    relief(pen) {
      for (const side of [-1, 1]) {
        spot(pen, side * 19, 4, 21, 17, SUNK, 0.9);
        stroke(
          pen,
          [
            [side * 4, 0],
            [side * 20, -12],
            [side * 37, -18],
          ],
          9,
          RAISED,
          0.9,
          [0.6, 0.2],
        );
        stroke(
          pen,
          [
            [side * 40, 16],
            [side * 28, 22],
            [side * 15, 20],
          ],
          8,
          RAISED,
          0.9,
          [0.5, 0.2],
        );
        spot(pen, side * 27, 33, 10, 9, SUNK, 0.7);
      }
    },
    glaze(pen) {
      for (const side of [-1, 1]) fill(pen, socket(side), DARK);
      fill(pen, both_halves('0,12,1 7,25 4,29,1 0,25,1'), DARK);
      for (const x of [-13, -6.5, 0, 6.5, 13])
        stroke(
          pen,
          [
            [x, 33],
            [x * 1.04, 45],
          ],
          2.2,
          DARK,
          0.9,
          [0.3, 1],
        );
      const random = seeded_random(11);
      crack(pen, [-10, -44], [-19, -16], 1.6, DARK, 0.9, random);
      crack(pen, [14, -41], [9, -22], 1.2, DARK, 0.8, random);
    },
  });
};

/** The lower jaw. Its origin is where it meets the skull; the throat shows between its arms. */
export const jaw = (layer: Layer) => {
  draw_on(layer, (pen) => {
    fill(pen, outline('-31,-46,1 31,-46,1 28,-6 18,16 0,20 -18,16 -28,-6'), DARK);
    spot(pen, 0, -6, 22, 26, '#9a1fd0', 0.75);
    spot(pen, 0, 0, 10, 14, '#ff5ae0', 0.7);
  });
  for (const [x, height] of [
    [-17, 11],
    [-9.5, 8],
    [-3.2, 7],
    [3.2, 7],
    [9.5, 8],
    [17, 11],
  ]) {
    const foot = 13 - Math.abs(x) * 0.22;
    paint_piece(
      layer,
      outline([
        [x - 3.6, foot, 1],
        [x - 2.4, foot - height],
        [x + 2.4, foot - height],
        [x + 3.6, foot, 1],
      ]),
      {
        ...{ ...BONE, roundness: 3, outline: 1.6, shadow: 0 },
      },
    );
  }
  paint_piece(
    layer,
    outline(
      '-38,-46,1 -28,-46,1 -27,-12 -20,6 -10,12 0,13 10,12 20,6 27,-12 28,-46,1 38,-46,1 36,-6 27,15 14,29 0,31 -14,29 -27,15 -36,-6',
    ),
    {
      ...{ ...BONE, roundness: 8, relief_height: 4, relief_blur: 1 },
      relief: (pen) => spot(pen, 0, 19, 8, 6, RAISED, 0.8),
    },
  );
};

/** The fire that burns in the eye sockets. */
export const eyes = (layer: Layer) =>
  draw_on(layer, (pen) => {
    for (const side of [-1, 1]) {
      spot(pen, side * 20, 3, 16, 13, '#ff2fd0', 1);
      fill(
        pen,
        [
          [side * 9, 8],
          [side * 13, 2],
          [side * 29, -6],
          [side * 27, 4],
          [side * 18, 10],
        ],
        '#ff7aec',
      );
      fill(
        pen,
        [
          [side * 13, 6],
          [side * 25, -1],
          [side * 22, 5],
        ],
        '#ffffff',
      );
    }
  });

/** Tongues of fire that stream upwards, away from where the skull is going. The origin is the crown of the skull. */
export const dark_fire = (seed: 1 | -1) => (layer: Layer) => {
  const tongues: readonly (readonly [x: number, y: number, sway: number])[] = [
    [-56, -22, -9],
    [-36, -66, 9],
    [-6, -108, -12],
    [27, -72, 10],
    [55, -34, -8],
  ];
  const valleys: readonly Point[] = [
    [-47, 34],
    [-43, -4],
    [-22, -32],
    [13, -36],
    [39, -10],
    [47, 34],
  ];
  const flame = (share: number) =>
    outline(
      [
        ...tongues.flatMap(([x, y, sway], index): CurvePoint[] => {
          const [from, to] = [valleys[index], valleys[index + 1]];
          const bend = sway * seed;
          return [
            [...from, 1],
            [(from[0] + x) / 2 + bend, (from[1] + y) / 2 + 4],
            [x + bend * 0.4, y, 1],
            [(to[0] + x) / 2 + bend, (to[1] + y) / 2 + 6],
          ];
        }),
        [47, 34, 1] as const,
        [0, 52] as const,
      ].map(([x, y, corner]): CurvePoint => [x * share, 30 + (y - 30) * share, corner]),
      8,
    );
  apart(layer, { glows: [{ colour: '#6a1fd0', reach: 9, opacity: 0.7 }] }, (own) => {
    for (const [share, colour] of [
      [1, '#43108c'],
      [0.8, '#8b35ee'],
      [0.58, '#e9a2ff'],
    ] as const) {
      paint_piece(own, flame(share), {
        ...({ material: 'hair', colour, grain: 0, brush: 0.3, roundness: 7, rim: 0 } as const),
        ...{ outline: share === 1 ? 2.6 : 0, outline_colour: '#14052a', shadow: 0 },
      });
    }
  });
};

/** A drop of poison that runs down over the victim. */
export const drip = (layer: Layer) => {
  paint_piece(layer, tube('0,-44,0.6 2,-14,4 -1,12,8 0,26,12 0,33,9'), {
    ...({ material: 'leather', colour: '#5a1aa8', gloss: 1, grain: 0, roundness: 6 } as const),
    ...{ outline: 2, outline_colour: '#14052a', shadow: 0 },
  });
  draw_on(layer, (pen) => spot(pen, -2.4, 22, 3, 5, '#f3b4ff', 1));
};
