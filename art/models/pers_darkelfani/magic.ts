// The dark elf's magic: a star with four points that opens, and a moth of light that flies at the enemy.
import type { ExtraPicture, Figure } from '../../tools/figure.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { outline, type Point } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../tools/strokes.ts';
import { light_run, orb, rays, ring, sizes, sparks } from '../shared/glow.ts';
import { star } from '../shared/robes/cloth.ts';
import { weapon } from './blade.ts';
import { GLOW } from './colours.ts';
import { BLADE, POMMEL } from './rig.ts';

const DEEP = '#a414b4';
const PALE = '#ffd8f6';

/** How brightly the blade shines in each picture: it heats up, then cools down. */
const HEAT = [0, 0.35, 0.7, 1, 0.85, 0.6, 0.3, 0];
export const shining_blade: Record<number, ExtraPicture> = Object.fromEntries(
  HEAT.map((heat, step) => [
    25 + step,
    {
      shown_by: 'weapon',
      room: [30, -190, 230, 0],
      draw: (layer: Layer) => {
        const along = (draw: (pen: Pen) => void, operation?: 'source-atop') =>
          draw_within(layer, BLADE, () => draw_on(layer, draw, operation));
        if (heat)
          along((pen) => {
            for (const [width, colour, strength] of [
              [44, DEEP, 0.35],
              [30, GLOW, 0.45],
            ] as const)
              stroke(pen, '14,0 70,8 120,8 168,-6', width * heat, colour, strength * heat, [0.7, 0.3]);
          });
        weapon(layer);
        along((pen) => {
          pen.globalAlpha = heat;
          stroke(pen, '16,2 70,8 120,8 166,-8', 12, GLOW, 0.5, [0.8, 0.3]);
          stroke(pen, '20,0 60,3.4 104,4.4 140,-3', 4, '#fff4fe', 0.95, [0.7, 0.2]);
        }, 'source-atop');
      },
    } satisfies ExtraPicture,
  ]),
);

/** A burst that closes in on the pommel, and the spark that is left of it. */
export const gathering = {
  ...light_run(
    33,
    sizes(14, [168, 183], [34, 29]),
    'magia',
    POMMEL,
    (pen, half_width, half_height, share, step) => {
      spot(pen, 0, 0, half_width, half_height, DEEP, 0.55 + share * 0.3);
      rays(pen, half_width, half_height, 12, -step * 0.14, GLOW, 0.35 + share * 0.4);
      ring(pen, half_width * 0.86, half_height * 0.86, 3 + half_width * 0.05, GLOW, 0.8);
      sparks(pen, half_width, half_height, 12, 1 - share, GLOW);
      spot(pen, 0, 0, half_width * 0.5, half_height * 0.5, PALE, 0.8);
      star(pen, 0, 0, Math.min(half_width, half_height) * 0.9, '#ffffff', 4, 0.13);
    },
  ),
  ...light_run(47, sizes(18, [50, 50], [53, 53]), 'udar', POMMEL, (pen, half_width, half_height, _, step) => {
    rays(pen, half_width, half_height, 8, step * 0.26, DEEP, 0.7);
    orb(pen, half_width * 0.7, half_height * 0.7, { glow: GLOW, body: PALE });
    pen.rotate(step * 0.17);
    star(pen, 0, 0, half_width * 0.84, '#ffffff', 4, 0.18);
  }),
};

/** Four wings with eye-spots, and a long wake behind them. */
export const moth =
  ([x, y]: Point): NonNullable<Figure['parts'][string]['draw']> =>
  (layer) =>
    draw_on(layer, (pen) => {
      pen.translate(x, y);
      spot(pen, 7, 0, 39, 28.5, GLOW, 0.55);
      for (const [line, width] of [
        ['-45,0 -10,0 18,0', 13],
        ['-38,-13 -12,-9 12,-3', 5],
        ['-38,13 -12,9 12,3', 5],
      ] as const) {
        stroke(pen, line, width, DEEP, 0.6, [0, 0.8]);
        stroke(pen, line, width * 0.5, GLOW, 0.9, [0, 0.8]);
      }
      for (const side of [-1, 1]) {
        pen.save();
        pen.scale(1, side * 0.96);
        fill(pen, outline('20,-2,1 22,-16 8,-27 -16,-29,1 -8,-18 -20,-13,1 -4,-8'), DEEP);
        fill(pen, outline('19,-3,1 19,-15 7,-24 -10,-26,1 -3,-17 -12,-13,1 -2,-7'), GLOW);
        spot(pen, 7, -17, 7, 6, '#3a0848', 0.95);
        spot(pen, 8, -18, 3.4, 3, PALE, 1);
        pen.restore();
      }
      fill(pen, outline('-8,0,1 14,-4.4 34,0,1 14,4.4'), '#ffffff');
    });
