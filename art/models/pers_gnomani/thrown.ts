// The hammer in flight: it turns over and over around its heavy end.
import type { ExtraPicture } from '../../tools/figure.ts';
import { draw_within } from '../../tools/painting.ts';
import { combine, type Matrix, type Point, place } from '../../tools/shapes.ts';
import { numbers } from '../shared/whole_figure.ts';
import { weapon } from './hammer.ts';
import { HAMMER_LEAN, NEAR } from './rig.ts';

/** Where the facts put the part that flies. */
const MARKER: Point = [3, -213.7];
export const SPINNING = numbers(54, 58);

/** Turns the hammer from its place in his hand upright, with its heavy end at the origin. */
const UPRIGHT: Matrix = combine(
  place(0, 44),
  combine(place(0, 0, -HAMMER_LEAN), place(-NEAR.hand[0], -NEAR.hand[1])),
);

export const thrown_hammer: Record<number, ExtraPicture> = Object.fromEntries(
  SPINNING.map((picture, step) => [
    picture,
    {
      shown_by: 'all/arrow',
      room: [MARKER[0] - 110, MARKER[1] - 110, MARKER[0] + 110, MARKER[1] + 110],
      draw: (layer) => {
        const turn = Math.PI * (0.4 + (2 * step) / SPINNING.length);
        draw_within(layer, combine(place(...MARKER, turn), UPRIGHT), () => weapon(layer));
      },
    } satisfies ExtraPicture,
  ]),
);
