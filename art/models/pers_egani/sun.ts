// The light of the small sun: it swells, it spreads its wings, it flies.
import { draw_on, type Layer } from '../../tools/painting.ts';
import type { Point } from '../../tools/shapes.ts';
import { type Pen, spot, stroke } from '../../tools/strokes.ts';
import { light_run, orb, rays, ring, type Size, sizes, sparks } from '../shared/glow.ts';
import { SUN } from './rig.ts';

const GOLDEN = '#ffc84a';
const SEA = '#38cfc4';
const LIGHT = { glow: GOLDEN, body: '#8ff4e4' };

/** Feathers of light to both sides of the sun; `open` 1 is a level span, 0 points up. */
function wings(pen: Pen, half_width: number, half_height: number, open: number, opacity: number) {
  for (const side of [-1, 1])
    for (let feather = 0; feather < 7; feather++) {
      const share = feather / 6;
      const tip: Point = [
        side * half_width * (0.95 - share * 0.45) * (0.6 + 0.4 * open),
        half_height * (-0.9 + share * 1.2 + (open - 1) * 0.3 * (1 - share)),
      ];
      stroke(
        pen,
        [[side * half_width * 0.1, 0], [tip[0] * 0.55, tip[1] * 0.35 - half_height * 0.16], tip],
        Math.max(2.4, half_height * 0.17),
        feather % 2 ? SEA : GOLDEN,
        opacity,
        [0.5, 0.2],
      );
    }
}

const WINGS: readonly Size[] = [[116, 64], [112, 112], [107, 156], ...sizes(14, [110, 120], [75, 43])];
const FLASH: readonly Size[] = [[127, 64], [140, 86], [150, 103], ...sizes(13, [140, 100], [77, 76])];

export const sun_pictures = {
  ...light_run(
    23,
    [
      [25, 24],
      [69, 43],
    ],
    'shoot',
    SUN,
    (pen, half_width, half_height) => orb(pen, half_width, half_height, LIGHT),
  ),
  ...light_run(25, WINGS, 'magia', SUN, (pen, half_width, half_height, share) => {
    spot(pen, 0, 0, half_width, half_height, GOLDEN, 0.5 * (1 - share));
    wings(pen, half_width, half_height, Math.min(1, share * 3), 1 - share * 0.6);
    orb(pen, half_height * 0.5, half_height * 0.5, LIGHT);
  }),
  ...light_run(42, FLASH, 'shoot', SUN, (pen, half_width, half_height, share, step) => {
    rays(pen, half_width, half_height, 16, step * 0.1, GOLDEN, 0.85 - share * 0.5);
    spot(pen, 0, 0, half_width * 0.6, half_height * 0.6, '#fff8dc', 1 - share * 0.7);
    ring(pen, half_width * (0.4 + share * 0.55), half_height * (0.4 + share * 0.55), 5, SEA, 1 - share * 0.6);
    sparks(pen, half_width, half_height, 10, share, GOLDEN);
  }),
  ...light_run(
    58,
    [...sizes(5, [24, 24], [103, 103]), ...sizes(12, [101, 101], [79, 79])],
    'magia',
    SUN,
    (pen, half, _, share, step) => {
      rays(pen, half, half, 16, step * 0.12, GOLDEN, 0.8);
      if (step > 3) ring(pen, half * 0.78, half * 0.78, 4, SEA, 0.8 - share * 0.3);
      orb(pen, half * 0.66, half * 0.66, LIGHT);
    },
  ),
  // A last spark.
  ...light_run(75, [[5, 5]], 'magia', [SUN[0] + 48.4, SUN[1] + 48.4], (pen) =>
    spot(pen, 0, 0, 1, 1, '#ffffff', 1),
  ),
};

/** The sun on its way; its own point is in its middle. */
export const flying_sun = (at: Point) => (layer: Layer) =>
  draw_on(layer, (pen) => {
    pen.translate(...at);
    spot(pen, 0, 0, 40, 40, GOLDEN, 0.6);
    rays(pen, 40, 40, 24, 0.1, GOLDEN, 0.9);
    rays(pen, 27, 27, 16, 0.3, '#fff0a8', 0.95);
    orb(pen, 19, 19, { glow: SEA, body: '#8ff4e4' });
  });
