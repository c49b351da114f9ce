// The archangel's great sword.

import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { sickle } from '../shared/sickle.ts';
import { GRIP, LEAN } from './arms.ts';
import { gem, INNER } from './colours.ts';

/** Levels 0 to 2: steel, gilded steel, a blade of light. */
const BLADES = [
  { steel: '#d8e2f0', hollow: '#7f92b4', line: '#ffd870' },
  { steel: '#f4ecd8', hollow: '#c89a4c', line: '#ffffff' },
  { steel: '#e8faff', hollow: '#6fb8f0', line: '#ffffff' },
] as const;

/**
 * The sword is painted upright in its own frame, with the hand at the origin, the point at y -153
 * and the pommel at y 22. `draw_within` then moves it to `GRIP` and tilts it by `LEAN`. `flame`
 * and `sweep` use the same frame, so they stay in line with the blade.
 */
export function sword(layer: Layer, level: 0 | 1 | 2) {
  const { steel, hollow, line } = BLADES[level];
  draw_within(layer, place(...GRIP, LEAN), () => {
    if (level === 2)
      draw_on(layer, (pen) => {
        // Four overlapping glows, painted before the blade so that it covers their middle. They
        // are 15 wide to each side and the blade less than 8, so a rim of light shows along both
        // edges.
        for (const y of [-40, -70, -100, -128]) spot(pen, 0, y, 15, 30, '#bfeaff', 0.5);
      });
    paint_piece(
      layer,
      outline(
        '-7.6,-17,1 -6.6,-42,1 -7.4,-96,1 -6.4,-132,1 0,-153,1 6.4,-132,1 7.4,-96,1 6.6,-42,1 7.6,-17,1',
      ),
      {
        material: 'metal',
        colour: steel,
        roundness: 7,
        edge_softness: 0.05,
        outline: 1.15,
        relief_height: 2,
        relief: (pen) => stroke(pen, '0,-24 0,-70 0,-116', 3, SUNK, 0.9, [1, 0.4]),
        paint: (pen) => {
          // Darkens only the half to the right of the centre line, which gives the blade two
          // faces.
          fill(pen, outline('0,-17,1 0,-153,1 6.4,-132,1 7.6,-17,1'), hollow, 0.75);
          // Comes after the dark half, which would otherwise tint one side of this line. It runs
          // down the groove cut in `relief`, so move the two together.
          stroke(pen, '0,-24 0,-70 0,-114', 1.6, line, 0.9, [1, 0.3]);
        },
      },
    );
    paint_piece(layer, tube('0,20,5 0,5,5.6 0,-11,5'), {
      material: 'leather',
      colour: '#7a1c28',
      roundness: 2.6,
      outline: 0.9,
      paint: (pen) => {
        // Ten slanting turns of binding, at y 20, 16.6, 13.2 and so on up to -10.6. Each rises by
        // 2 from left to right.
        for (let y = 20; y > -11; y -= 3.4) stroke(pen, `-3,${y} 3,${y - 2}`, 0.9, '#f0c070', 0.9, [1, 1]);
      },
    });
    // The guard is a pair of small wings.
    for (const side of [-1, 1])
      for (const [long, up] of [
        [21, -20],
        [17, -16.5],
        [12, -13.6],
      ] as const)
        paint_piece(
          layer,
          tube(
            [
              [0, -13, 5.4],
              [long * 0.55 * side, -13, 5],
              [long * side, up - 5, 1.4],
            ],
            8,
          ),
          { ...INNER, roundness: 2.4 },
        );
    // Painted after the feathers of the guard, which all start at (0, -13), so that the stone
    // hides the place where they meet.
    gem(layer, 0, -15, 4.2);
    paint_piece(layer, ellipse(0, 22, 4.6), { ...INNER, roundness: 4.6 });
  });
}

/** Light along the blade, from the hand to beyond the point. */
export const flame = (layer: Layer) =>
  draw_within(layer, place(...GRIP, LEAN), () =>
    draw_on(layer, (pen) => {
      // From the widest and most golden to the narrowest and white, so that the bright core lies
      // on top. Even the shortest ends at -168, beyond the sword's point at -153.
      for (const [from, to, width, colour] of [
        [34, -196, 34, '#ffd98a'],
        [24, -180, 20, '#fff0b8'],
        [10, -168, 9, '#ffffff'],
      ] as const)
        stroke(
          pen,
          [
            [0, from],
            [0, (from + to) / 2 + 20],
            [0, to],
          ],
          width,
          colour,
          0.55,
        );
    }),
  );

/** The light that a stroke leaves in the air. It grows from step to step. */
export const sweep = (layer: Layer, step: number) =>
  draw_within(layer, place(...GRIP, LEAN), () =>
    draw_on(layer, (pen) =>
      sickle(pen, {
        radius: 150,
        width: 17 + step * 2,
        angle: -Math.PI / 2,
        reach: 0.54 + step * 0.11,
        colour: '#ffdc8a',
      }),
    ),
  );
