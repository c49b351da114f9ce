// The wizard's light: along the staff, around the star, and as a comet on its way.
import type { ExtraPicture } from '../../tools/figure.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import type { Point } from '../../tools/shapes.ts';
import { type Pen, spot, stroke } from '../../tools/strokes.ts';
import { light_run, orb, rays, ring, type Size, sizes, wake } from '../shared/glow.ts';
import { star } from '../shared/robes/cloth.ts';
import { HERO, STAFF, STAR } from './rig.ts';
import { staff } from './staff.ts';

/**
 * The blue serves for wide, soft light, the pale one for the brighter core within it.
 */
const BLUE = '#46b4ff';
const PALE = '#c8f4ff';

/** How brightly the staff shines in each picture: it heats up, then cools down. */
const HEAT = [0, 0.3, 0.6, 1, 0.85, 0.6, 0.3, 0];
/**
 * The eight steps of heat become pictures 25 to 32, and shine() in motions.ts counts on these
 * numbers. A ninth step would take 33, where the bursts begin.
 */
export const shining_staff: Record<number, ExtraPicture> = Object.fromEntries(
  HEAT.map((heat, step) => [
    25 + step,
    {
      shown_by: 'weapon',
      room: [0, -240, 110, 10],
      draw: (layer: Layer) =>
        draw_within(layer, HERO, () => {
          // The glow is painted before the staff and so shines out from behind it. Its width and
          // strength grow with the heat: at 0.6 the stroke is 13.2 wide with a strength of 0.21.
          // At heat 0 there is nothing to paint.
          if (heat) {
            draw_within(layer, STAFF, () =>
              draw_on(layer, (pen) => {
                stroke(pen, '0,80 0,20 0,-40', 22 * heat, BLUE, 0.35 * heat, [0.2, 0.8]);
                spot(pen, 2, -62, 26 * heat, 26 * heat, BLUE, 0.8);
              }),
            );
          }
          staff(layer);
          // The second light goes on top of the staff. Because of source-atop it colours just what
          // is already painted and leaves the empty surroundings empty.
          draw_within(layer, STAFF, () =>
            draw_on(
              layer,
              (pen) => {
                pen.globalAlpha = heat;
                stroke(pen, '0,90 0,20 0,-40', 6, PALE, 0.55, [0, 0.8]);
                spot(pen, 2, -62, 20, 26, '#ffffff', 0.8);
              },
              'source-atop',
            ),
          );
        }),
    } satisfies ExtraPicture,
  ]),
);

/**
 * A step of 2.4 radians is close to the golden angle, so the nine stars scatter without forming
 * spokes. Distance repeats after four stars and size after three: index 5 gets 0.45 + 0.12 = 0.57
 * of the way out and size 3 + 3.2 = 6.2. The blue star beneath is half as large again and leaves a
 * coloured rim.
 */
function little_stars(pen: Pen, half_width: number, half_height: number, turn: number) {
  for (let index = 0; index < 9; index++) {
    const angle = turn + index * 2.4;
    const away = 0.45 + (index % 4) * 0.12;
    const size = 3 + (index % 3) * 1.6;
    const [x, y] = [Math.cos(angle) * half_width * away, Math.sin(angle) * half_height * away];
    star(pen, x, y, size * 1.5, '#3a9ce0', 4, 0.22);
    star(pen, x, y, size, '#ffffff', 4, 0.24);
  }
}

/**
 * The shot plays twelve of these from picture 47 on, so the list has to stay that long.
 */
const FLASHES: readonly Size[] = [[12, 17], [42, 52], ...sizes(10, [70, 88], [14, 18])];

/** Bursts around the star, then small flashes. */
export const bursts = {
  ...light_run(
    33,
    sizes(14, [102, 105], [213, 206]),
    'magia',
    STAR,
    (pen, half_width, half_height, share, step) => {
      // While the soft light weakens from 0.7 to 0.45 over a share of 0 to 1, the ring widens from
      // 0.4 to 0.95 of the size and the white star shrinks from 0.5 to 0.3.
      spot(pen, 0, 0, half_width, half_height, BLUE, 0.7 - share * 0.25);
      rays(pen, half_width * 0.9, half_height * 0.9, 12, step * 0.11, '#9a7cff', 0.5 - share * 0.2);
      ring(pen, half_width * (0.4 + 0.55 * share), half_height * (0.4 + 0.55 * share), 6, PALE, 0.8);
      spot(pen, 0, 0, half_width * 0.36, half_height * 0.36, '#ffffff', 0.7 - share * 0.4);
      star(pen, 0, 0, half_width * (0.5 - 0.2 * share), '#ffffff', 4, 0.12);
      little_stars(pen, half_width, half_height, step * 0.25);
    },
  ),
  ...light_run(47, FLASHES, 'udar', STAR, (pen, half_width, half_height, _, step) => {
    rays(pen, half_width, half_height, 8, step * 0.3, BLUE, 0.8);
    orb(pen, half_width * 0.7, half_height * 0.7, { glow: BLUE, body: PALE });
  }),
};

/** A comet: a star with a long tail. */
export const comet =
  ([x, y]: Point) =>
  (layer: Layer) =>
    draw_on(layer, (pen) => {
      // The two shifts add up: for a comet at x 100 the tail is drawn from 70, and the second
      // shift brings the head back to 100.
      pen.translate(x - 30, y);
      wake(pen, 40, 24, BLUE, 0.9);
      pen.translate(30, 0);
      rays(pen, 26, 26, 8, 0.2, '#9a7cff', 0.6);
      orb(pen, 20, 20, { glow: BLUE, body: PALE });
      star(pen, 0, 0, 18, '#ffffff', 4, 0.2);
    });
