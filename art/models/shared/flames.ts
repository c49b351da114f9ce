// Fire, and the light that it throws.
import { draw_on, type Layer } from '../../tools/painting.ts';
import { read_points, tube } from '../../tools/shapes.ts';
import { fill, type Pen, spot } from '../../tools/strokes.ts';

/**
 * Paints tongues of flame, each given as a spine with widths: a dark red edge, then orange, yellow, and a nearly white
 * heart.
 */
export function flames(layer: Layer, tongues: readonly string[], size = 1) {
  const shapes = tongues.map((tongue) => read_points<readonly [number, number, number]>(tongue));
  const drawn = (pen: Pen, share: number, shrink: number, colour: string) => {
    for (const points of shapes) {
      const [rx, ry] = points[0];
      const spine = points.map(
        ([x, y, width]) => [rx + (x - rx) * shrink, ry + (y - ry) * shrink, width * share] as const,
      );
      fill(pen, tube(spine, 10), colour);
    }
  };
  draw_on(layer, (pen) => {
    drawn(pen, 1 + 0.12 * size, 1.03, '#8a1c10');
    drawn(pen, 1, 1, '#ee4c12');
    drawn(pen, 0.74, 0.86, '#ff8a1c');
    drawn(pen, 0.5, 0.7, '#ffc63c');
    drawn(pen, 0.26, 0.5, '#fff3b4');
  });
}

/** Casts the light of something hot on what is already painted. */
export function warm_light(
  layer: Layer,
  x: number,
  y: number,
  reach: number,
  opacity = 0.5,
  colour = '#ff7a20',
) {
  draw_on(layer, (pen) => spot(pen, x, y, reach, reach, colour, opacity), 'source-atop');
}
