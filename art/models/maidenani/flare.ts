// The gleam that runs over the blades, in twenty-two pictures: a star that opens, turns and closes.
import { draw_on, type Layer } from '../../tools/painting.ts';
import { outline, type Point } from '../../tools/shapes.ts';
import { fill, spot } from '../../tools/strokes.ts';

export const FLARE_STEPS = 22;

export const flare =
  ([x, y]: Point, turn: number, step: number) =>
  (layer: Layer) =>
    draw_on(layer, (pen) => {
      const time = (step + 0.7) / (FLARE_STEPS + 0.4);
      const size = Math.sin(Math.PI * time) ** 0.7;
      pen.translate(x, y);
      // The star lies along the blade, as the pictures of its part do in the atlas.
      pen.rotate(turn);
      pen.translate(-5.3, -1);
      spot(pen, 0, 0, 24 * size, 17 * size, '#ff6ad4', 0.75);
      pen.rotate(0.35 * (time - 0.5));
      const star = (across: number, down: number, colour: string, opacity: number) =>
        fill(
          pen,
          outline([
            [across, 0, 1],
            [across * 0.12, down * 0.12],
            [0, down, 1],
            [-across * 0.12, down * 0.12],
            [-across, 0, 1],
            [-across * 0.12, -down * 0.12],
            [0, -down, 1],
            [across * 0.12, -down * 0.12],
          ]),
          colour,
          opacity,
        );
      star(28 * size, 17 * size, '#ff9ae4', 0.9);
      star(20 * size, 11 * size, '#ffffff', 1);
      spot(pen, 0, 0, 7 * size, 7 * size, '#ffffff', 1);
    });
