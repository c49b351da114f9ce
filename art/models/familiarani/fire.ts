// The ball of fire over the imp's hand, from the size of his head down to a spark.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { type Point, place } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { flames } from '../shared/flames.ts';

/** The middle of the ball. */
export const FIRE: Point = [84, -82];

/** Widths of the pictures, in pixels; the first two are the ball flickering at its full size. */
export const WIDTHS = [64, 64, 56, 49, 42, 35, 27, 20, 13] as const;

const TONGUES = [
  [
    '0,10,26 -3,-4,19 -9,-18,9 -11,-28,0.8',
    '4,11,22 8,-4,13 6,-17,7 10,-26,0.6',
    '-5,11,18 -13,0,10 -18,-12,0.6',
    '6,11,18 15,1,9 19,-9,0.6',
  ],
  [
    '0,10,26 4,-4,19 8,-17,9 6,-28,0.8',
    '-4,11,22 -8,-4,13 -8,-16,7 -13,-24,0.6',
    '-5,11,18 -14,2,10 -20,-8,0.6',
    '6,11,18 14,0,9 18,-13,0.6',
  ],
];

export const fire = (step: number) => (layer: Layer) =>
  draw_within(layer, place(FIRE[0] + 0.7, FIRE[1] + 0.7, 0, (WIDTHS[step] - 2.4) / 64), () => {
    draw_on(layer, (pen) => spot(pen, 0.5, 0, 29, 29, '#ff8a20', 0.55));
    flames(layer, TONGUES[step % 2]);
  });
