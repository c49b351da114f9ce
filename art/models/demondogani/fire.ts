// The fire that the hound breathes, in eleven pictures: a jet that grows out of his mouth, breaks off and flies away.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { type Point, place } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { flames } from '../shared/flames.ts';

/** The middle of the pictures, in front of his mouth. */
export const FIRE: Point = [164, -60];

/** For each picture, where the jet begins and ends, and how thick it is. */
const JETS = [
  [-22, -8, 9],
  [-20, 2, 13],
  [-18, 12, 18],
  [-18, 21, 21],
  [-18, 25, 22],
  [-18, 26, 21],
  [-14, 26, 19],
  [-8, 26, 16],
  [-3, 26, 12],
  [6, 26, 9],
  [14, 26, 5],
] as const;
export const FIRE_STEPS = JETS.length;

export const fire = (step: number) => (layer: Layer) =>
  draw_within(layer, place(...FIRE), () => {
    const [from, to, width] = JETS[step];
    draw_on(layer, (pen) => spot(pen, (from + to) / 2, 0, 28 - Math.abs(from + to) / 2, 24, '#ff7a1a', 0.5));
    const long = to - from;
    const tongue = (rise: number, reach: number, thick: number) => {
      const wave = Math.sin(step * 2.1 + rise) * 2.4;
      const at = (share: number, high: number) => `${from + long * reach * share},${high}`;
      return `${at(0, 0)},${width * thick * 0.7} ${at(0.35, rise * 0.3 + wave)},${width * thick} ${at(0.7, rise * 0.8 - wave)},${width * thick * 0.6} ${at(1, rise)},0.5`;
    };
    flames(layer, [tongue(0, 1, 1), tongue(-width * 0.62, 0.86, 0.7), tongue(width * 0.55, 0.74, 0.7)], 0.8);
  });
