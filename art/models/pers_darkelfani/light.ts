// Cold pink light: along the blade, drawn together from the air, a turning star, and the sickle that flies.
import type { ExtraPicture } from '../../tools/figure.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import type { Point } from '../../tools/shapes.ts';
import { type Pen, spot, stroke } from '../../tools/strokes.ts';
import { light_run, rays, ring, type Size, sizes, sparks } from '../shared/glow.ts';
import { star } from '../shared/robes/cloth.ts';
import { sickle } from '../shared/sickle.ts';
import { blade } from './blade.ts';
import { GLOW } from './colours.ts';
import { on_blade, WEAPON } from './rig.ts';

const PALE = '#ffe4f8';

/** The blade as it begins to shine, and as it cools down. */
const HEAT = [0, 0.35, 0.7, 1, 0.8, 0.55, 0.3, 0];
export const shining_blade: Record<number, ExtraPicture> = Object.fromEntries(
  HEAT.map((heat, step) => [
    25 + step,
    {
      shown_by: 'weapon',
      room: [30, -200, 232, 10],
      draw: (layer: Layer) => {
        draw_within(layer, WEAPON, () =>
          draw_on(layer, (pen) =>
            stroke(pen, '14,3 60,9 116,10 178,-2', 34 * heat + 0.1, GLOW, 0.4 * heat, [0.4, 0.2]),
          ),
        );
        blade(layer);
        draw_within(layer, WEAPON, () =>
          draw_on(
            layer,
            (pen) => stroke(pen, '10,2 60,8 116,9 184,-3', 9, PALE, 0.85 * heat, [0.6, 0.1]),
            'source-atop',
          ),
        );
      },
    } satisfies ExtraPicture,
  ]),
);

function pink_star(pen: Pen, size: number, turn: number) {
  spot(pen, 0, 0, size, size, GLOW, 0.75);
  pen.save();
  pen.rotate(turn);
  star(pen, 0, 0, size * 0.95, GLOW, 4, 0.16);
  star(pen, 0, 0, size * 0.66, '#ffffff', 4, 0.18);
  pen.restore();
}

export const MAGIC_AT = on_blade(48);
const TURNING: readonly Size[] = sizes(18, [50, 50], [53, 53]);
export const gatherings = {
  // The light of a wide ring falls into the blade.
  ...light_run(
    33,
    sizes(14, [168, 183], [34, 29]),
    'magia',
    MAGIC_AT,
    (pen, half_width, half_height, share, step) => {
      spot(pen, 0, 0, half_width, half_height, GLOW, 0.3 + share * 0.5);
      rays(pen, half_width, half_height, 18, -step * 0.16, '#b02a8c', 0.3 + share * 0.3);
      ring(pen, half_width * 0.94, half_height * 0.94, 5, GLOW, 0.9);
      sparks(pen, half_width, half_height, 14, 1 - share, GLOW);
      pink_star(pen, Math.min(half_width, half_height) * (0.3 + share * 0.6), step * 0.3);
    },
  ),
  ...light_run(47, TURNING, 'udar', MAGIC_AT, (pen, half, _, __, step) =>
    pink_star(pen, half, (step / 18) * Math.PI),
  ),
};

/** A sickle of light, its edge ahead. */
export const flying_sickle =
  ([x, y]: Point) =>
  (layer: Layer) =>
    draw_on(layer, (pen) => {
      pen.translate(x, y);
      spot(pen, 12, 0, 34, 29, GLOW, 0.6);
      pen.save();
      pen.translate(-6, 0);
      pen.scale(1.25, 0.82);
      for (const [radius, width, colour] of [
        [34, 22, '#b02a8c'],
        [34, 15, GLOW],
        [34, 8, '#ffffff'],
      ] as const) {
        pen.save();
        sickle(pen, { radius, width, angle: 0.02, reach: 1, colour, opacity: 0.95 });
        pen.scale(1, -1);
        sickle(pen, { radius, width, angle: 0.02, reach: 1, colour, opacity: 0.95 });
        pen.restore();
      }
      pen.restore();
      stroke(pen, '-44,0 -10,0 26,0', 7, GLOW, 0.5, [0, 0.6]);
    });
