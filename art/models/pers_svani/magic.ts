// The shaman's magic: a sun that opens on his palm, and the stag of the sky that leaps out of it.
import type { ExtraPicture } from '../../tools/figure.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { type DrawLight, light_run, rays, ring, sizes, sparks } from '../shared/glow.ts';
import { sky_stag } from './drum.ts';
import { PALM } from './rig.ts';
import { bronze } from './stuff.ts';

const GLOW = '#ffb02a';
const EMBER = '#e8541c';
const PALE = '#fff2b8';

export const SUN: Point = [PALM[0] + 8, PALM[1] - 10];

/** A sun with rays like the one painted on his palm. The stag runs in its middle. */
const sun: DrawLight = (pen, half_width, half_height, share, step) => {
  const fading = Math.max(0, (share - 0.8) / 0.2);
  spot(pen, 0, 0, half_width, half_height, GLOW, 0.75 - fading * 0.4);
  rays(pen, half_width, half_height, 16, step * 0.09, EMBER, 0.6 - fading * 0.4);
  rays(pen, half_width * 0.86, half_height * 0.86, 8, -step * 0.06, GLOW, 0.8 - fading * 0.5);
  ring(pen, half_width * 0.62, half_height * 0.62, 3 + half_width * 0.06, PALE, 0.95 - fading * 0.5);
  spot(pen, 0, 0, half_width * 0.58, half_height * 0.58, PALE, 0.95 - fading * 0.5);
  sparks(pen, half_width, half_height, 12, share, GLOW);
  pen.save();
  pen.scale(half_width * 0.034, half_height * 0.034);
  sky_stag(pen, '#b03414');
  pen.restore();
};
export const suns = light_run(25, sizes(21, [34, 34], [197, 197]), 'magia', SUN, sun);

/** Where a bronze charm hovers over his fingers until he throws its power. */
const CHARM: Point = [PALM[0] + 17, PALM[1] - 29];
export const charm: Record<number, ExtraPicture> = {
  24: {
    shown_by: 'body/arrow',
    room: [CHARM[0] - 16, CHARM[1] - 16, CHARM[0] + 16, CHARM[1] + 16],
    draw: (layer: Layer) =>
      draw_within(layer, place(...CHARM, Math.PI / 4), () => {
        paint_piece(layer, ellipse(0, 1, 4.6, 5), { ...bronze, colour: '#f0c050', roundness: 3 });
        paint_piece(layer, outline('-1.6,-3,1 0,-6,1 1.6,-3,1'), {
          ...bronze,
          colour: '#fff0b8',
          roundness: 1,
        });
      }),
  },
};
