// The gargoyle's crouching legs: the knee stands higher than the hip.
import type { Layer } from '../../tools/painting.ts';
import { type Point, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { between, bone, carve, claw, STONE } from './stone.ts';

interface Leg {
  hip: Point;
  knee: Point;
  ankle: Point;
}
export const NEAR_LEG: Leg = { hip: [-28, -50], knee: [-1, -60], ankle: [-34, -20] };
export const FAR_LEG: Leg = { hip: [-10, -50], knee: [24, -52], ankle: [6, -21] };

/** The shin, and below the ankle a foot with three talons. */
export function shin(layer: Layer, { knee, ankle }: Leg) {
  const colour = STONE;
  const [x] = ankle;
  claw(layer, [
    [x - 4, -14, 7],
    [x - 12, -9, 5],
    [x - 17, 0, 0.8],
  ]);
  for (const [dx, dy, long] of [
    [-4, -3, 16],
    [6, -1, 20],
    [2, 2, 17],
  ] as const) {
    carve(
      layer,
      tube(
        [
          [x, -12 + dy, 13],
          [x + 10 + dx * 0.5, -9 + dy, 9],
          [x + long + dx, -3.4 + dy, 7],
        ],
        8,
      ),
      { colour, roundness: 4, outline: 0.9 },
    );
    claw(layer, [
      [x + long + dx - 1, -4 + dy, 6],
      [x + long + dx + 6, -4 + dy, 5],
      [x + long + dx + 12, 0.4 + dy, 0.8],
    ]);
  }
  carve(
    layer,
    bone(
      knee,
      ankle,
      [
        [-0.15, 8],
        [0.1, 10],
        [0.5, 7.5],
        [0.9, 6],
        [1.25, 7],
      ],
      [
        [-0.15, 8],
        [0.2, 12],
        [0.45, 11],
        [0.8, 6.5],
        [1.1, 8],
      ],
    ),
    {
      colour,
      roundness: 8,
      chips: 2,
      relief_height: 4,
      relief: (pen) => stroke(pen, [knee, between(knee, ankle, 0.5), ankle], 4, RAISED, 0.8),
    },
  );
}

export function thigh(layer: Layer, { hip, knee }: Leg) {
  const colour = STONE;
  const m = between(hip, knee, 0.5);
  carve(
    layer,
    bone(
      hip,
      knee,
      [
        [-0.45, 9],
        [-0.2, 19],
        [0.2, 22],
        [0.6, 18],
        [0.95, 12],
        [1.2, 6],
      ],
      [
        [-0.45, 9],
        [-0.2, 16],
        [0.2, 18],
        [0.6, 13],
        [0.95, 11],
        [1.2, 6],
      ],
    ),
    {
      colour,
      exposure: 0.12,
      roundness: 17,
      bulge: 1.15,
      chips: 4,
      relief_height: 7,
      relief_blur: 0.7,
      relief: (pen) => {
        stroke(
          pen,
          [
            [hip[0] - 6, hip[1] + 9],
            [m[0], m[1] + 5],
            [knee[0] + 2, knee[1] + 3],
          ],
          4.6,
          SUNK,
          0.65,
        );
        stroke(
          pen,
          [
            [hip[0] + 2, hip[1] - 9],
            [m[0] + 2, m[1] - 8],
            [knee[0], knee[1] - 4],
          ],
          8,
          RAISED,
          0.6,
        );
        spot(pen, knee[0], knee[1], 7, 7, RAISED, 0.8);
      },
      green: [[m[0] - 6, m[1] - 15, 13, 6]],
    },
  );
}
