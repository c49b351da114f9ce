// The light that the wizard gathers in the star of his staff, and the comet that he throws.
import { draw_on, type Layer } from '../../tools/painting.ts';
import type { Point } from '../../tools/shapes.ts';
import { spot, stroke } from '../../tools/strokes.ts';
import { GLOW } from './cloth.ts';

/** Number of pictures in which the light gathers. */
export const GATHERING = 14;

/** Rays that run together into the star: `step` 0 is wide and pale, the last one small and white. */
export function gathering_light(layer: Layer, [x, y]: Point, step: number) {
  const share = Math.min(1, step / 9);
  const reach = 55 - 16 * share;
  draw_on(layer, (pen) => {
    spot(pen, x, y, reach, reach, '#2f8cf0', 0.3 + 0.35 * share);
    spot(pen, x, y, reach * 0.62, reach * 0.62, GLOW, 0.35 + 0.5 * share);
    const rays = 10;
    for (let ray = 0; ray < rays; ray++) {
      const angle = (ray / rays) * Math.PI * 2 + step * 0.16;
      const long = ray % 2 ? 0.72 : 1;
      const at = (far: number, turn = 0): Point => [
        x + Math.cos(angle + turn) * far * reach * long,
        y + Math.sin(angle + turn) * far * reach * long,
      ];
      // The rays come in from outside and reach the middle of the star about halfway through.
      const from = Math.max(0, 0.7 - share * 1.1);
      stroke(
        pen,
        [at(from), at((from + 0.96) / 2, 0.12), at(0.96, 0.3)],
        2.2 + 2.6 * share,
        '#dff8ff',
        0.85,
        [1, 0],
      );
    }
    const core = 5 + 12 * share + (step > 9 ? (step % 2) * 3 : 0);
    spot(pen, x, y, core * 1.5, core * 1.5, '#ffffff', 0.5 + 0.5 * share);
    spot(pen, x, y, core, core, '#ffffff', 1);
  });
}

/** A comet that flies to the right. */
export function comet(layer: Layer, [x, y]: Point) {
  draw_on(layer, (pen) => {
    spot(pen, x, y, 22, 17, '#2f6cf0', 0.7);
    for (const [tail, bend, width, colour] of [
      [-62, 0, 17, '#2f8cf0'],
      [-50, 7, 8, GLOW],
      [-46, -8, 7, GLOW],
      [-38, 1, 8, '#dff8ff'],
    ] as const)
      stroke(
        pen,
        [
          [x + tail, y + bend],
          [x + tail * 0.45, y + bend * 0.8],
          [x + 6, y],
        ],
        width,
        colour,
        0.75,
        [0, 1],
      );
    spot(pen, x, y, 13, 12, GLOW, 1);
    for (let ray = 0; ray < 8; ray++) {
      const angle = (ray / 8) * Math.PI * 2 + 0.2;
      const far = ray % 2 ? 9 : 17;
      stroke(
        pen,
        [
          [x, y],
          [x + Math.cos(angle) * far * 0.5, y + Math.sin(angle) * far * 0.5],
          [x + Math.cos(angle) * far, y + Math.sin(angle) * far],
        ],
        3,
        '#ffffff',
        0.9,
        [1, 0],
      );
    }
    spot(pen, x, y, 7, 7, '#ffffff', 1);
  });
}
